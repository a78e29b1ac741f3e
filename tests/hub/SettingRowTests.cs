/*
 * Checks the settings rows that depend on platform, store and language, and what they do when
 * tapped. A session is booted, with store partners passed in where a phone is meant. Open then
 * goes through the avatar button, and the test reads or taps the fields of the view it returns.
 */
using Store = NuSdkManager.SDK_CHANNEL_ANDROID;

/// <summary>The rows of the settings that only a phone or a publisher brings.</summary>
public class SettingRowTests
{
    static ViewTiny_Setting Open(Session game)
    {
        game.TapAndSettle(ViewInner_CommonTop.Instance.m_btnAvatar);
        return game.Popup<ViewTiny_Setting>();
    }

    [Fact]
    public void A_desktop_shows_none_of_them()
    {
        using var game = Session.Boot("angler");
        var view = Open(game);
        Assert.DoesNotContain([view.m_btnVIB.Node, view.m_goChannel, view.m_tmTel, view.m_goLinks], row => row.ActiveInTree);
    }

    [Theory]
    [InlineData(Store.OPPO, "zh", true)]
    [InlineData(Store.OPPO, "en", false)]
    [InlineData(Store.HUAWEI, "zh", false)]
    public void The_help_line_shows_in_chinese_where_the_store_allows_it(Store store, string language, bool shown)
    {
        using var game = Session.Boot("angler", WithVideos.Partners(store), language: language).Settle();
        // A number is set in all three cases before the view opens, so a hidden line is the work
        // of store or language and not of a missing number.
        User.m_strCSTelephone = "400 000 0000";
        Assert.Equal(shown, Open(game).m_tmTel.Active);
    }

    [Fact]
    public void A_phone_switches_its_shaking_opens_the_pages_and_learns_its_number()
    {
        using var game = Session.Boot("angler", WithVideos.Partners(Store.OPPO)).Settle();
        List<string> pages = [];
        Device.Browser = page => pages.Add(page.AbsolutePath);
        var view = Open(game);
        game.Tap(view.m_btnVIB);
        game.Tap(view.m_btnPrivacy);
        game.Tap(view.m_btnUser);
        // The number changes while the view is already open, so the label has to follow it without
        // being opened again.
        UserInfo.SetData.IPlayerID = 4711;
        Assert.False(UserInfo.SetData.m_bVIB);
        Assert.Collection(pages, page => Assert.EndsWith("/proto/zib-privacy.html", page), page => Assert.EndsWith("/proto/zib.html", page));
        Assert.EndsWith("4711", view.m_lblID.Text);
    }

    [Fact]
    public void A_player_who_thinks_better_of_closing_the_account_goes_on()
    {
        using var game = Session.Boot("angler", WithVideos.Partners(Store.HUAWEI)).Settle();
        var view = Open(game);
        // The second round shows that the countdown starts afresh: had it run on through the two
        // seconds of waiting, the button would read less than 29.
        for (int time = 0; time < 2; time++)
        {
            game.Tap(view.m_logoutBtn);
            var box = game.Popup<ViewTiny_Common>();
            Assert.Equal((LocalizationFish.Get("确定({0}s)", 29), false), (box.m_btnAquaB.Text.Text, box.m_btnAquaB.isEnabled));
            game.Tap(box.m_btnAquaA);
            game.Wait(2);
        }
        Assert.Equal(view, OpenPopups.Top);
    }
}
