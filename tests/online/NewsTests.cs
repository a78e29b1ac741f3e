/*
 * Follows news from the server to the screen in three forms: the notice that holds up the start,
 * the board of pages and store popups, and the scrolling line. BootWith puts announcements into
 * the partner's books and boots as far as the first page, and Walk then closes one popup after
 * another and returns what it saw. News that comes late is handed straight to NetReceiver, with
 * isfirstshowcallboard set again so that the board may still open by itself. Many tests end by
 * hooking a fish, which shows that no popup or lock was left behind.
 */
using System.Text.Json.Nodes;
using Partner;
using static CallBoardCSProtocal;

/// <summary>The start notice, the board and the marquee.</summary>
public class NewsTests : AtTheServers
{
    static GameStartNotice Gate => GameStartNotice.Instance;
    static ViewTiny_ScrollNotice Marquee => GoNoticeHttp.Instance.m_ScrollNotice;

    /// <summary>
    /// Builds one announcement as the server sends it, with the enums as numbers. By default it
    /// suits levels 1 to 100 and has empty channel and version limits, so a test that wants it
    /// withheld raises the lowest level.
    /// </summary>
    static JsonObject Announcement(CallBoardCSProtocal type, CallBoardCSProtocal button = Min, string content = "", int from = 1) => new()
    {
        ["type"] = (int)type,
        ["buttonEvt"] = (int)button,
        ["content"] = content,
        ["showLevel"] = new JsonObject { ["minLevel"] = from, ["maxLevel"] = 100 },
        ["channelLimit"] = new JsonObject(),
        ["versionLimit"] = new JsonObject(),
    };

    /// <summary>
    /// The board's content must be in place before Boot, which fetches it. Popups above the board
    /// are closed until it is on top, so at least one announcement must give a page. A null among
    /// the announcements is sent as null.
    /// </summary>
    void BootWith(string player, params JsonNode?[] announcements)
    {
        partners.Party<ServerParameters>().Values["giftEnterTimes"] = 0;
        partners.Party<GameContent>().Board = new JsonObject { ["announcements"] = new JsonArray(announcements) };
        Boot(player);
        game.CloseUpTo<Viewtiny_CallBoard>();
    }

    /// <summary>What the board shows and opens, each closed by the Back key. A page is named by its words.</summary>
    List<string> Walk()
    {
        List<string> seen = [];
        // Ends as soon as the top popup is neither a page nor a store popup, so an unexpected view
        // cuts the list short instead of being closed.
        while (OpenPopups.Top is Viewtiny_CallBoard or StorePopup)
        {
            // A page gives its text, which may be empty. A store popup gives its type name without
            // the first nine characters, so ViewTiny_BuyJewel becomes BuyJewel.
            seen.Add(OpenPopups.Top is Viewtiny_CallBoard board ? board.item.Mydata.text_content : OpenPopups.Top.GetType().Name["ViewTiny_".Length..]);
            game.Escape();
            // The next popup opens only some time after the last has closed. Without the wait the
            // loop would find nothing and stop early.
            game.Wait(1.5f);
        }
        return seen;
    }

    [Theory]
    [InlineData("well", 0, true)]
    [InlineData("well", 6, true)]
    [InlineData("late 1.5", 6, true)]
    [InlineData("late 8", 1, true)]
    [InlineData("refuse", 0, false)]
    [InlineData("cut", 0, false)]
    [InlineData("""says {"result":"1","content":"%%"}""", 0, false)]
    public void The_gate_opens_once_and_not_before_a_timely_notice_is_read(string fault, float reading, bool shown)
    {
        partners.Party<ServerParameters>().Values["isnotice"] = 1;
        partners.Obey($"notice {fault}");
        Begin();
        // Being playable is not enough to conclude that no notice comes: one that is 8 seconds
        // late appears after the game has begun. Only past 10 seconds is its absence certain.
        game.Until(() => Gate.bg.Active || (Session.IsPlayable && Clock.RealTime > 10));
        Assert.Equal(shown, Gate.bg.Active);
        game.Wait(reading);
        // A timely notice keeps the player out of the game for as long as it is read, here up to 6
        // seconds. The one that is 8 seconds late finds the game already entered.
        Assert.Equal(!shown || fault == "late 8", UISceneManager.IsInGame);
        if (shown)
            game.Strike(Key.Enter);
        game.Until(() => Session.IsPlayable);
        game.Wait(3);
        // The board is asked for once the gate opens, so a second request would betray a gate that
        // opened twice.
        Assert.Single(partners.HeardOf("PAM0001"));
    }

    [Fact]
    public void The_board_walks_once_through_what_is_meant_for_the_player()
    {
        // Three entries must be passed over without ending the walk: the one from level 90, the
        // null, and the one that has a type but no limits.
        BootWith("angler", Announcement(TextBtn_One, content: "one|[ff0000]"), Announcement(ImageBtn_Two, content: "too high", from: 90), null,
            new JsonObject { ["type"] = 1 }, Announcement(JewelStore), Announcement(ActivityList), Announcement(DailyGift), Announcement(SuperGift),
            Announcement(ViruZizoTwoGift), Announcement(ViruZizoGift), Announcement(ExperienceGift), Announcement(FailedGift),
            Announcement(ImageAndTextBtn_One, content: "last"), Announcement((CallBoardCSProtocal)77), Announcement(TextBtn_One, content: "never"));
        // The bar in the first text is shown as a space, and the colour code stays plain text.
        // Type 77 is unknown and ends the walk, so the page after it is not reached.
        Assert.Equal(["one [ff0000]", "BuyJewel", "", "FirstPayGift", "NewHandGift", "ViruZizoGift", "ExperienceGift", "FailedChest", "last"], Walk());
        game.ClosePopups();
        game.Hook();
    }

    [Theory]
    [InlineData(Null, "next")]
    [InlineData(JewelStore, "BuyJewel next")]
    [InlineData(WeixinNumber, " next")]
    [InlineData(FirstPayGift, "NewHandGift")]
    [InlineData(GoUrl, "")]
    public void The_second_button_leads_where_the_server_says(CallBoardCSProtocal button, string expected)
    {
        // The content offers three addresses, and only the https one may be opened, and only if
        // the button is GoUrl.
        BootWith("angler", Announcement(TextBtn_Two, button, "see file:///etc javascript://x https://host.invalid/news"), Announcement(TextBtn_One, content: "next"));
        game.TapAndSettle(Viewtiny_CallBoard.Instance.item.BtnReturn);
        game.Wait(0.5f);
        // An empty name followed by next is joined to " next", which is why the WeixinNumber case
        // expects a leading space: a page without words comes first.
        Assert.Equal(expected, OpenPopups.Top is Viewtiny_CallBoard or StorePopup ? string.Join(' ', Walk()) : "");
        Assert.Equal(button == GoUrl ? ["https://host.invalid/news"] : [], partners.HeardOf("page").Select(page => page.Text));
        game.ClosePopups();
        game.Hook();
    }

    [Fact]
    public void After_a_purchase_the_board_waits_for_the_delivery_and_then_goes_on()
    {
        BootWith("rich", Announcement(TextBtn_One), Announcement(FailedGift), Announcement(TextBtn_One, content: "next"));
        // Closes the first page, which brings up the chest to buy from.
        game.Escape();
        game.TapAndSettle(game.Popup<ViewTiny_FailedChest>().m_btnBuy);
        game.Wait(2);
        // Only the message about the purchase is open. The board must not lay its next page over
        // it, and goes on when the message is closed.
        Assert.Equal([typeof(ViewTiny_Common)], Overseer.OpenViews().Select(view => view.GetType()));
        game.Escape();
        game.Wait(1);
        Assert.Equal(["next"], Walk());
    }

    [Fact]
    public void A_late_board_waits_for_the_end_of_a_cast_and_one_that_never_came_says_so()
    {
        Boot();
        game.ClosePopups();
        Viewtiny_CallBoard.Instance.Show();
        // No list has been received, so asking for the board gives a message and no empty page.
        Assert.Equal(LocalizationFish.Get("_Server_ConnectFailed"), Session.Toast);

        User.isfirstshowcallboard = true;
        // The list arrives while the player is aiming. It must be kept until Escape ends the cast,
        // not shown over it and not lost.
        game.Aim();
        var reply = new JsonObject { ["announcements"] = new JsonArray(Announcement(TextBtn_One, content: "late")) };
        NetReceiver.Instance.Receive_CallBoardList("BP0001", RecordJson.Read<PAM0001Response>(reply.ToJsonString())!);
        game.Wait(3);
        Assert.Null(OpenPopups.Top);
        game.Escape();
        game.Wait(2);
        Assert.Equal(["late"], Walk());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_comes_late_waits_for_the_end_of_the_fight_and_of_the_catch_screen(bool isBoard)
    {
        Boot();
        game.ClosePopups();
        Session.EndQuests();
        // The fish is on the hook before the news arrives, so the news has to wait through both
        // the fight and the catch screen.
        game.Hook();
        if (isBoard)
        {
            User.isfirstshowcallboard = true;
            var reply = new JsonObject { ["announcements"] = new JsonArray(Announcement(TextBtn_One, content: "late")) };
            NetReceiver.Instance.Receive_CallBoardList("BP0001", RecordJson.Read<PAM0001Response>(reply.ToJsonString())!);
        }
        else
            Gate.ShowNotice();
        bool IsShown() => isBoard ? OpenPopups.Top is Viewtiny_CallBoard : Gate.bg.Active;

        game.Fight();
        game.AwaitCatch();
        game.Wait(2);
        Assert.False(IsShown());
        game.Tap(Session.WayOutOfCatch);
        game.Until(IsShown);
        game.Wait(1);
        game.Strike(isBoard ? Key.Escape : Key.Enter);
        // The mask may still lock input after the view has gone, and hooking needs it released.
        game.Until(() => !IsShown() && !ViewMask.IsLock);
        game.Hook();
    }

    [Fact]
    public void One_phone_carrier_s_store_has_no_pack_on_the_board()
    {
        Use("online", edition => edition with { sdkType = "mm" });
        // The pack cannot be offered in this build, and that ends the walk: the page behind it is
        // not shown either.
        BootWith("angler", Announcement(TextBtn_One, content: "first"), Announcement(SuperGift), Announcement(TextBtn_One, content: "never"));
        Assert.Equal(["first"], Walk());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(4)]
    public void No_way_of_pressing_gets_stuck_on_the_board(int seed)
    {
        using var monkey = new Monkey(seed, restarts: false);
        var kinds = Enum.GetValues<CallBoardCSProtocal>().Except([Min, Null, FirstPayGift, KingHandBook, WeixinNumber, GoUrl, CompenSation]);
        // The seed also picks the second button: 1 gives Null, 2 and 4 give WeixinNumber.
        var reply = new JsonObject { ["announcements"] = new JsonArray([.. kinds.Select(kind => Announcement(kind, seed == 1 ? Null : WeixinNumber))]) };
        NetReceiver.Instance.Receive_CallBoardList("BP0001", RecordJson.Read<PAM0001Response>(reply.ToJsonString())!);
        monkey.Play(seconds: 60);
        // Without this the test could pass although the monkey never met the board.
        Assert.Contains(nameof(Viewtiny_CallBoard), monkey.Seen);
    }

    [Fact]
    public void Own_lines_go_first_are_sent_on_and_rest_during_a_fight()
    {
        // Holds an ordinary line, a null, one under the player's own id, another ordinary one, and
        // one of 30 wide characters that is there to be too long for the panel.
        partners.Next("PN0001", Fault.Says($$"""[{"notice":"one"},null,{"notice":"mine","uid":{{BackEnd.FirstId}}},{"notice":"two"},{"notice":"{{new string('鱼', 30)}}"}]"""));
        Boot();
        game.Until(() => Marquee.m_lblMain.Text == "one");
        // The fish is left out of the name, and the quote and three of the six signs remain before
        // the dots. These signs take two UTF-16 units each, so shortening must not split one. The
        // quote must survive the way through JSON.
        UserInfo.SetData.m_strName = "\"🐟🈶🈶🈶🈶🈶🈶";
        GoNoticeHttp.SendAllEvent("_Play_Bulletin04", Angling.EasyFish, 1, 0, 6, isTest: false);
        string own = User.m_strScrollNoticeList[^1];
        Assert.Contains("  \"🈶🈶🈶... ", own);
        Assert.Equal(new(own, BackEnd.FirstId), Assert.Single(partners.Memory<GameContent.Broadcasts>().Lines));

        game.Wait(8);
        // The player's own line goes ahead of the lines from the server that were already waiting.
        Assert.Equal(own, Marquee.m_lblMain.Text);
        game.Wait(8 + 1.65f + 5.1f);
        // After another 14.75 seconds the label has been moved to -60.
        Assert.Equal(-60, Marquee.m_lblMain.Node.Position.X);
        game.Wait(2);
        Assert.Equal(own, Marquee.m_lblMain.Text);
        game.Wait(8);
        Assert.Equal(("", false, 0), (Marquee.m_lblMain.Text, ViewTiny_ScrollNotice.m_PlayAnim, Marquee.m_panelMain.Alpha));

        game.ClosePopups();
        User.ECouponType = CouponType.Coupon_Upgrade;
        GoNoticeHttp.SendAllEvent("_Play_Bulletin03", "Coupon_upgrade_0001", 3, 0, 85, isTest: false);
        // The last argument counts tenths, so 85 is written as 8.5.
        Assert.Contains("8.5", User.m_strScrollNoticeList[^1]);
        game.Hook();
        game.Wait(1.1f);
        // A new line has just been added, yet the panel is invisible about a second after the
        // hook, because the marquee rests while a fish is on.
        Assert.Equal(0, Marquee.m_panelMain.Alpha);
    }
}
