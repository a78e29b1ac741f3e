/*
 * Feeds made-up activity entries to a booted game and checks which are listed, in what order and
 * where a press leads. Entry starts from an activity that is running and changes what the test is
 * about; game.OpenActivities shows the entries and returns their cells. The last two tests leave
 * the list aside and check how switches, channels and versions are matched and how the shop file
 * is read back.
 */
using static Commondata_Activitys;

/// <summary>The server's activities and switches.</summary>
public sealed class ActivityTests : IDisposable
{
    /// <summary>
    /// xUnit builds the class anew for every test, so each gets its own game. The constructor ends
    /// the quests and closes the popups, which would otherwise lie over the screens under test.
    /// </summary>
    readonly Session game = Session.Boot("rich", new Edition { name = "till", debug = true });

    public ActivityTests()
    {
        Session.EndQuests();
        game.ClosePopups();
    }

    public void Dispose() => game.Dispose();

    static ActivityItemData Entry(int leadsTo, Action<ActivityItemData>? change = null)
    {
        var data = Session.RunningActivity(leadsTo);
        change?.Invoke(data);
        return data;
    }

    [Fact]
    public void The_list_shows_what_is_running_for_this_player_in_its_order()
    {
        Player.m_GiftBuy_FristGift = true;
        // Three of the nine entries remain. The first gift counts as bought, the two level limits
        // shut out a player of level 18, and the last three have not begun, are over, or end
        // before they start. "second" and "third" share order 2 and keep the sequence in which
        // they were given.
        var cells = game.OpenActivities(
            Entry(13, data => (data.title, data.order) = ("second", 2)), Entry(13, data => (data.title, data.order) = ("third", 2)),
            Entry(13, data => (data.title, data.order) = ("first", 1)), Entry(ActivityItem.FirstGift),
            Entry(13, data => data.ShowLevel_Min = 19), Entry(13, data => data.ShowLevel_Max = 17),
            Entry(13, data => data.starttime = data.overtime - 60), Entry(13, data => data.overtime = data.starttime + 60),
            Entry(13, data => (data.starttime, data.overtime) = (int.MaxValue, int.MinValue)));
        Assert.Equal(["first", "second", "third"], cells.Select(cell => cell.TitleLb.Text));

        game.TapAndSettle(ViewTiny_Activity.Instance.GoShopBtn);
        game.Popup<ViewTiny_BuyJewel>();
        Assert.False(SingleView<ViewTiny_Activity>.IsLifeOn(false));
    }

    /// <summary>
    /// The last two rows stay on the list: one leads nowhere, the other asks for level 30, which
    /// the player has not reached.
    /// </summary>
    [Theory]
    [InlineData(ActivityItem.FirstGift, 1, typeof(ViewTiny_NewHandGift))]
    [InlineData(ActivityItem.JewelShop, 1, typeof(ViewTiny_BuyJewel))]
    [InlineData(ActivityItem.Challenge, 1, typeof(ViewTiny_Challenge))]
    [InlineData(ActivityItem.Board, 1, typeof(Viewtiny_CallBoard))]
    [InlineData(ActivityItem.Nowhere, 1, typeof(ViewTiny_Activity))]
    [InlineData(ActivityItem.Challenge, 30, typeof(ViewTiny_Activity))]
    public void A_press_leads_where_the_entry_says(int leadsTo, int level, Type screen)
    {
        game.Tap(game.OpenActivities(Entry(leadsTo, data => data.Participatelevel_Min = level))[0].ReturnToActivitySceneBtn);
        game.Wait(1.5f);
        Assert.IsType(screen, OpenPopups.Top);
        // Where another screen has opened, the list must either be gone or lie below it, or it
        // would cover the new screen.
        Assert.True(OpenPopups.Top is ViewTiny_Activity || !SingleView<ViewTiny_Activity>.IsLifeOn(false)
            || OpenPopups.Top!.mPanel.Depth > ViewTiny_Activity.Instance.m_scrollView.Panel.Depth);
    }

    [Fact]
    public void Only_a_page_with_a_host_opens_and_an_unknown_aim_is_an_error()
    {
        List<Uri> opened = [];
        // Takes the place of the real browser and collects the addresses instead.
        Device.Browser = opened.Add;
        game.ExpectsErrors = true;
        var cells = game.OpenActivities(
            Entry(ActivityItem.Page, data => data.WebUrl = "http://"), Entry(ActivityItem.Page, data => data.WebUrl = "http://127.0.0.1/stories"), Entry(9));
        foreach (var cell in cells)
            game.TapAndSettle(cell.ReturnToActivitySceneBtn);
        Assert.Equal("/stories", Assert.Single(opened).AbsolutePath);
        Assert.Equal(["ActivityItem ReturnAnotherScene Failed"], game.Errors);
    }

    [Fact]
    public void Switches_channels_and_versions_are_compared_exactly()
    {
        User.m_ListAutumnAc.AddRange([new() { name = "Baptize" }, new() { name = "Baptize", button = true }, new() { name = "bgoldone", button = true }]);
        // Only the name "bgoldone" is asked for in the very spelling that is switched on. The two
        // constants answer false, although one of the entries called Baptize is on.
        Assert.Equal([false, false, true], new[] { AutumnActivityData.Baptize, AutumnActivityData.BGold1, "bgoldone" }.Select(AutumnActivityData.AO));

        (CurChannelId, CurVersion) = ("10035", VersionMatch("1.5.2"));
        // "all" admits any channel. It has no such meaning among versions, and an entry that lists
        // no channels admits none.
        Assert.True(DealChannelIdResult(new() { channelids = ["10009", "10035"] }) && DealChannelIdResult(new() { channelids = ["all"] }));
        Assert.True(DealApkVersionResult(new() { apkVersions = ["1005"] }));
        Assert.False(DealApkVersionResult(new() { apkVersions = ["1004", "all"] }) || DealChannelIdResult(new()));
    }

    [Fact]
    public void The_limited_shops_file_is_read_back_unless_it_is_damaged()
    {
        var info = ActivityInfo.Instance;
        info.SaveLimitShopData("""[{"m_strItemIdx":"Rod_0003_01","m_strItemAttr":"","m_bBuyOver":true}]""");
        info.ReadLimitShopData();
        // Broken JSON on purpose. Reading it must leave the list from the first read standing, so
        // the rod is still there at the end.
        info.SaveLimitShopData("[{");
        info.ReadLimitShopData();
        Assert.True(info.m_listDataOfItem is [{ m_strItemIdx: "Rod_0003_01", m_bBuyOver: true }]);
    }
}
