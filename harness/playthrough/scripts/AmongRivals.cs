/*
 * Four acts share one online edition. A contest is fished until it closes, and its prize is
 * fetched in the next act, so the partners must remember the entry over the restart. The last two
 * acts make a friend who exchanges energy, and land a fish that must appear on the world, friends
 * and book boards. Where an effect on the partners matters, the script asks them what they have
 * heard instead of trusting the screen.
 */
using Partner;
using static Angling;
using static Playthrough;

/// <summary>An evening in company: a contest to its end and its prize, a new friend, and a record on the boards.</summary>
public static class AmongRivals
{
    public static readonly Playthrough Script = new("rivals", "captain", "en", new Act(FishAContest), new Act(FetchThePrize),
        new Act(MakeAFriend), new Act(SetARecord))
    { Edition = "online" };

    static void FishAContest(Session game)
    {
        Session.WaitForEvening();
        // Set before joining, so that the end comes within the act. The wait for it further down
        // allows 130 seconds, a little more than these two minutes.
        game.Partners!.Party<Contests>().CloseIn(minutes: 2);
        game.JoinContest(tier: 0);
        game.Shoot("water");
        Persist("a weighed fish", () =>
        {
            game.Hook();
            if (game.FightItOut())
                game.TakeCatch();
            else
                LetItGo(game);
            // A landed fish is not enough: the loop goes on until the partners have received a
            // weighing.
            return game.Partners.HeardOf("upInfoAll").Length > 0;
        });
        game.TapAndSettle(ViewInner_GameEntryInGame.Instance.m_btnSwitchState);
        game.Shoot("ranked");
        Expect(ViewInner_GameEntryInGame.Instance.AllList.Exists(row => row.UserID == Contest.UserId));
        game.Until(() => OpenPopups.Top is ViewTiny_Common, seconds: 130);
        game.Wait(1);
        game.Shoot("time");
        game.ClosePopups();
        game.Until(() => Session.IsPlayable);
        game.ReturnToSpot();
        Expect(!TUI_WorldSphere.InOtherMode && User.m_strGameTime == "");
    }

    static void FetchThePrize(Session game)
    {
        Session.WaitForEvening();
        Clock.Now += TimeSpan.FromMinutes(10);
        game.OpenContests();
        // Noted before the tier is opened, because the prize is paid without any tap on its popup.
        int jewels = Player.m_nJewel;
        game.OpenTier(0);
        game.Popup<ViewTiny_GameEntryGetReward>();
        game.Shoot("prize");
        Expect(Player.m_nJewel > jewels);
        game.ReturnToSpot();
    }

    static void MakeAFriend(Session game)
    {
        var screen = game.OpenFriends();
        game.TapAndSettle(screen.m_btnAddFriend);
        game.TapFriend(0, row => row.m_btnApplyRecommend);
        game.TapAndSettle(screen.m_btnBackAdd);
        // Friends are listed after the new applications, so this count is the index of the first
        // friend: with two applications in rows 0 and 1, it is row 2.
        int below = FriendCtrl.Instance.m_listNewApplyData.Count;
        game.TapFriend(below, row => row.m_btnEnergySend);
        // Read between sending and getting, so that only the received gift counts. More than the
        // gift is accepted, less is not.
        int energy = Player.m_nEnergy;
        game.TapFriend(below, row => row.m_btnEnergyGet);
        game.Shoot("friends");
        Expect(Player.m_nEnergy >= energy + FriendCtrl.GiftEnergy && game.Partners!.HeardOf("getEnergy").Length == 1);
        game.ReturnToSpot();
    }

    static void SetARecord(Session game)
    {
        game.TravelTo(1);
        game.ReturnToSpot();
        game.Partners!.Party<Leaderboards>().RivalCount = 70;
        // Only a real fish ends the loop, and its catch is left open because the rank buttons are
        // tapped there. Anything else landed is taken, and the loop goes on.
        Persist("a fish on the boards", () =>
        {
            game.Hook();
            if (!game.FightItOut())
                LetItGo(game);
            else if (TargetFishInfo.CurFishData.IsFish)
                return true;
            else
                game.TakeCatch();
            return false;
        });
        // Kept because the book is opened by this name after the catch has been taken.
        string fish = TargetFishInfo.CurFishData.m_strID;
        game.AwaitCatch();
        var cards = SingleView<ViewInner_InGameRank>.Instance;
        foreach (var (name, button) in new[] { ("world", cards.m_btnWorld), ("among-friends", cards.m_btnFriend) })
        {
            game.TapAndSettle(button);
            Expect(game.Popup<ViewTiny_Rank>().Lines.Exists(IsOwn));
            game.Shoot(name);
            game.ClosePopups();
        }
        game.TakeCatch();
        game.TapAndSettle(game.OpenBookBoards(fish).m_btnWorld);
        game.Shoot("book");
        Expect(game.Popup<View3D_BookRank>().Lines.Exists(IsOwn));
        game.ReturnToSpot();
    }

    /// <summary>A pack may be offered over the loss.</summary>
    static void LetItGo(Session game)
    {
        // The loss must be running before popups are closed, and the pause gives an offer time to
        // appear; only then can the fail view be reached and given up.
        game.Until(() => Endings.Loss.Running);
        game.Wait(2);
        game.CloseUpTo<ViewInGame_FailV2>();
        game.GiveUp();
    }

    static bool IsOwn(Go.Rank line) => line.PlayerInfo.UID == GoUtil.UID;
}
