/*
 * Works the friends screen against the scripted back end and checks FriendCtrl's lists, the toasts
 * and the requests sent. Befriend comes before OpenFriends, so that the first reply already holds
 * the friends. Gifts are marked at once but sent later in a batch, so the tests vary what happens
 * in between: a wait, an ordinary close or a kill. The cache of recommendations is tested on its
 * own, through its file.
 */
using Partner;

public class FriendTests : AmongPartners
{
    static FriendCtrl Ctrl => FriendCtrl.Instance;

    [Fact]
    public void Gifts_go_in_one_request_and_each_is_collected_once_a_day()
    {
        partners.Befriend(2, 3, 4);
        var list = game.OpenFriends().m_list;
        Assert.Equal([36, 25, 7], Ctrl.m_listFriendData.Select(friend => friend.Level));
        // Two applications stand in rows 0 and 1, so the three friends begin at row 2.
        for (int row = 2; row < 5; row++)
        {
            game.Tap(list.Reveal<ViewItem_FriendInfo>(row).m_btnEnergySend);
            // The pause between taps is shorter than the delay of the batch, so the three gifts
            // still share one request.
            game.Wait(0.6f);
        }
        game.Wait(2);
        Assert.Contains("""{"5004":1,"5003":1,"5005":1}""", Assert.Single(partners.HeardOf("sendEnergy")).Text);

        // Killed before the back end hears of it: it still offers the gift, which has been paid.
        Player.m_nEnergy = 500;
        game.Tap(list.Reveal<ViewItem_FriendInfo>(2).m_btnEnergyGet);
        game.Restart(quit: false);
        game.Settle().OpenFriends();
        // No request got out before the kill, so only the game's own record can refuse the second
        // collection. The energy stays at 500 + 5.
        Assert.Empty(partners.HeardOf("getEnergy"));
        Assert.False(Ctrl.AddToGetEnergy(Ctrl.m_listFriendData[0]));
        Assert.Equal(505, Player.m_nEnergy);
    }

    [Fact]
    public void A_gift_that_waits_for_its_batch_goes_out_when_the_game_is_closed()
    {
        partners.Befriend(2);
        game.Tap(game.OpenFriends().m_list.Reveal<ViewItem_FriendInfo>(2).m_btnEnergySend);
        // There is no wait after the tap, so the gift can only go out as part of closing.
        game.Restart();
        Assert.Single(partners.HeardOf("sendEnergy"));
    }

    [Fact]
    public void Players_are_marked_by_their_ids_until_the_next_reply()
    {
        partners.Befriend(2, 3);
        game.OpenFriends();

        // Id 1 belongs to none of the friends and must be passed over without harm.
        Ctrl.UpdateFriendEnergy_AlreadyGet([Ctrl.m_listFriendData[0].UID, 1]);
        Ctrl.UpdateFriendEnergy_SendMark(Ctrl.m_listFriendData[1].UID);
        Ctrl.UpdateRecommendApply_SendMark(Ctrl.m_listRecommendsData[0].UID);

        Assert.Equal(["GetEnd Nil", "Nil Sended"], Ctrl.m_listFriendData.Select(friend => $"{friend.energyGetState} {friend.energySendState}"));
        Assert.Equal(Go.Social.FriendRecommendApplyState.AlreadySend, Ctrl.m_listRecommendsData[0].applyState);
    }

    [Fact]
    public void Friends_are_accepted_ignored_found_and_removed()
    {
        var screen = game.OpenFriends();
        game.TapFriend(0, row => row.m_btnApplyAccept);
        game.TapFriend(0, row => row.m_btnApplyIgnore);
        game.TapAndSettle(screen.m_btnAddFriend);
        // The four answers are the player's own id, the friend just accepted, an id too large for
        // a 32-bit integer, which must count as not found, and a stranger.
        foreach (var (typed, said) in new[] { ("1001", "无法申请自己为好友"), ("5001", "对方已经是你的好友"), ("99999999999", "未能找到这个玩家"), ("5500", "申请已发送") })
        {
            screen.m_inputFindUserId.Text = typed;
            game.Tap(screen.m_btnFindAndApply);
            game.Step(3);
            Assert.EndsWith(LocalizationFish.Get(said), Session.Toast);
            game.Wait(1.1f);
        }
        game.Escape();
        game.TapAndSettle(screen.m_btnDeleteFriend);
        // Removes 5001, so 5500 is the only friend left.
        game.TapFriend(1, row => row.m_btnSelectToDelete);
        game.TapAndSettle(screen.m_btnDeleteEnsure);
        Assert.Equal((5500, 0), (Assert.Single(Ctrl.m_listFriendData).UID, Ctrl.m_listNewApplyData.Count));
    }

    [Fact]
    public void A_login_that_goes_wrong_says_so_opens_nothing_and_frees_the_input()
    {
        game.OpenMap();
        // Covers a refusal, text that is no JSON, a JudgeState of 1, a late answer and a cut
        // connection.
        foreach (var fault in (Fault[])[Fault.Refuse, Fault.Says("timeout"), Fault.Says("?"), Fault.Says("""{"JudgeState":1,"UID":7}"""), Fault.Late(6), Fault.Cut])
        {
            partners.Next("social/login", fault);
            game.Tap(ViewTiny_Map.Instance.GateButton("_Gate_Friends"));
            game.Step(3);
            // After three steps only the late answer is still awaited, so only then is the input
            // locked.
            Assert.Equal(fault.Kind == Fault.Kinds.Late, ViewMask.IsLock);
            game.Until(() => CommonUIReminder.m_Obj != null, seconds: 6);
            // Outlasts the six-second answer, which must not open the screen any more.
            game.Wait(7);
            Assert.True(OpenPopups.Top is ViewTiny_Map && !ViewMask.IsLock);
        }
    }

    [Fact]
    public void Five_hundred_friends_scroll_with_a_handful_of_rows()
    {
        partners.Befriend(Enumerable.Range(2, 500));
        var list = game.OpenFriends().m_list;
        // Index 501 is the last row, 500 friends after two applications, and its label counts from
        // 1.
        Assert.Equal("502", list.Reveal<ViewItem_FriendInfo>(501).m_lblIdx.Text);
        Assert.InRange(list.Node.AllBelow<ViewItem_FriendInfo>(inactiveToo: true).Count, 1, 10);
    }

    [Fact]
    public void The_cache_of_recommendations_knows_its_day_and_only_sent_applications()
    {
        var cache = new DataCacheRecommend();
        Clock.Now = new(2026, 5, 5);
        VemuUtil.UpdateServerTime("2026-05-05 10:00:00");
        Assert.False(cache.TryLocal());
        cache.listCacheData = [.. Enum.GetValues<Go.Social.FriendRecommendApplyState>().Select(state => new Go.Social.RecommendsItemData { Name = "A\"", applyState = state })];
        cache.SaveIt();

        // A new object has nothing in memory, so what it holds must come from the file.
        cache = new();
        VemuUtil.UpdateServerTime("2027-05-05 10:00:00");
        Assert.True(cache.TryLocal());
        // Only the sent state, 12, is kept; every other state comes back as 11. The quotation mark
        // in the name survives the file.
        Assert.Equal([("A\"", 11), ("A\"", 12), ("A\"", 11), ("A\"", 11)], cache.listCacheData.Select(one => (one.Name, (int)one.applyState)));

        string file = UserInfo.SaveRootPath() + "recommend.wtf";
        File.Delete(file);
        // A directory under the file's name makes the write fail, which must end in a warning and
        // not in an exception.
        Directory.CreateDirectory(file);
        cache.SaveIt();
        Assert.Contains(game.Warnings, warning => warning.StartsWith("recommend.wtf is not kept"));
    }
}
