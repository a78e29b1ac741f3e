/*
 * Plays the contests, friends and leaderboards by tapping through them against partners that
 * answer for the servers. In each scene the partners start before the session that is booted on
 * them, and being declared first they are disposed of last. Changes to the partners' side, such as
 * friends or the number of rivals, are made before the views that show them are opened. Where a
 * state would take too long to reach, a scene writes it into the game or moves the clock.
 */
using Partner;

/// <summary>Contests, friends and leaderboards, against the partners.</summary>
static class RivalScenes
{
    const string Fish = "Fish_02_03_06";

    [PictureScene("contest")]
    static void Contest(Studio studio)
    {
        using var partners = Rivalry.Partners();
        using var game = Session.Boot("rich", partners, language: studio.Language).Settle();
        // The time is moved before the map opens, so that the tiers and sessions are read in the
        // evening.
        Session.WaitForEvening();
        game.OpenMap();
        studio.Shoot("map");
        game.OpenGate<ViewTiny_Contests>("_Gate_Contest");
        studio.Shoot("tiers");
        var row = Session.OpenSession(game.OpenTier(1));
        studio.Shoot("sessions");
        game.TapAndSettle(row.m_lblTitle);
        studio.Shoot("prizes");
        var details = game.Popup<ViewTiny_AboutGame>();
        game.TapAndSettle(details.m_btnShowNomal);
        studio.Shoot("rules");
        game.Depart(details.m_btnGoIt);
        // The fight is over by the time Land returns, so its picture is taken from the callback at
        // the hook.
        game.Land(Fish, reply => reply.m_fFishWeight = 31.5f, onHook: () => studio.Shoot("fight"));
        game.Wait(1);
        studio.Shoot("catch");
        game.TakeCatch();
        game.ReturnToSpot();
        game.TapAndSettle(ViewInner_GameEntryInGame.Instance.m_btnSwitchState);
        // The rank is written into the row by hand, to show how it holds a large number.
        ViewInner_GameEntryInGame.Instance.m_list.Reveal<InGameItem>(0).SetRankIdx(10_000);
        studio.Shoot("spot");
        game.GoHome();
        // The clock jumps after the player has left the water. Opening the contests again then
        // finds the one just fished finished, with its reward due.
        Clock.Now += TimeSpan.FromHours(2);
        game.OpenContests();
        var list = game.OpenTier(1);
        game.Wait(1);
        studio.Shoot("reward");
        game.CloseUpTo<ViewTiny_GameEntryInfo>();
        // The row before the one now open is the contest that was fished: if index 5 is open,
        // index 4 is shown.
        game.TapAndSettle(list.m_list.Reveal<GameEntryInfoItem>(list.NowOpenGameIdx - 1).m_btnInfo);
        studio.Shoot("ranking");
    }

    [PictureScene("contest-waters", EveryLanguage = false)]
    static void Waters(Studio studio)
    {
        // The position in the list is the tier, so trader fishes tier 0, rich tier 1 and master
        // tier 2.
        foreach (var (tier, player) in ((string[])["trader", "rich", "master"]).Index())
        {
            // Only tier 1 has the raffle, and only there is the bill button tapped below.
            using var partners = Rivalry.Partners(raffle: tier == 1);
            using var game = Session.Boot(player, partners).Settle();
            game.JoinContest(tier);
            if (tier == 1)
                game.TapAndSettle(InGameUICtrl.InGameAction.m_btnBill);
            studio.Shoot($"{tier}");
        }
    }

    [PictureScene("friends")]
    static void Friends(Studio studio)
    {
        using var partners = Rivalry.Partners();
        using var game = Session.Boot("rich", partners, language: studio.Language).Settle();
        // The friends are made after the session has settled and before their screen is opened.
        partners.Befriend(2, 3, 4, 7);
        var screen = game.OpenFriends();
        game.TapFriend(2, row => row.m_btnEnergySend);
        game.Wait(2);
        // The mark is set in the data behind the list, so the current view must be refreshed
        // before it can show.
        FriendCtrl.Instance.m_listFriendData[1].isNewFriend = true;
        screen.RefreshCurrView(isInit: false);
        studio.Shoot("list");
        game.TapAndSettle(screen.m_btnDeleteFriend);
        // A friend is picked for removal only for the picture; the cancel tapped afterwards leaves
        // the friend in the list.
        game.TapFriend(1, row => row.m_btnSelectToDelete);
        studio.Shoot("remove");
        game.TapAndSettle(screen.m_btnDeleteCancel);
        game.TapAndSettle(screen.m_btnAddFriend);
        game.Tap(screen.m_list.Reveal<ViewItem_FriendInfo>(0).m_btnApplyRecommend);
        game.Wait(0.6f);
        studio.Shoot("find");
    }

    [PictureScene("boards")]
    static void Boards(Studio studio)
    {
        using var partners = Rivalry.Partners();
        // Set before the session boots, so the game meets the full board from its first request.
        partners.Party<Leaderboards>().RivalCount = 70;
        using var game = Session.Boot("rich", partners, language: studio.Language).Settle();
        partners.Befriend(2, 3, 20);
        // Lift is used because the ranking comes up before the catch can be taken. The popups are
        // closed down to it, and once it is shot and closed the catch is left.
        game.Lift("Fish_01_01_06");
        game.CloseUpTo<ViewTiny_Rank>();
        game.Wait(4);
        studio.Shoot("climbed");
        game.ClosePopups();
        game.Wait(3);
        studio.Shoot("catch");
        game.TakeCatch();
        game.ReturnToSpot();
        // The drawer opens on the page of the fish just caught; the friends button then switches
        // it for the second picture.
        var drawer = game.OpenBookBoards("Fish_01_01_06");
        studio.Shoot("page");
        game.TapAndSettle(drawer.m_btnFriend);
        studio.Shoot("book");
    }
}
