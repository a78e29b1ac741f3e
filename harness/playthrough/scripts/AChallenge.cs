/*
 * Two acts drive the challenge chapters, with progress read through ChallengeStage as well as from
 * the screen. The first enters stage 0, loses a fight that must not count, lands targets until the
 * stage is no longer under way, then takes the prize and goes home. The second needs the progress
 * that the first left behind: it must find the stage in its Reset state, and only then moves the
 * clock on and opens a new round.
 */
using static Angling;
using static Endings;
using static Playthrough;

/// <summary>A challenge from its first fish, with one loss on the way, to the next day's new round.</summary>
public static class AChallenge
{
    public static readonly Playthrough Script = new("challenge", "rich", "zh", new Act(WinAPlace), new Act(ResetNextDay));

    static ChallengeStage First => new(0);

    static void WinAPlace(Session game)
    {
        var home = MapInfo.CurPlace;
        game.OpenChallenges();
        game.Shoot("chapters");
        var panel = game.OpenStage(0);
        game.Shoot("stage");
        game.Depart(panel.m_btnPlaces);
        game.Shoot("target");
        LoseOne(game);
        Persist("five fish", () => LandTarget(game));

        panel = game.Popup<ViewTiny_ChallengeShow>();
        game.Shoot("won");
        // Read while the prize is still unpaid, so that the growth checked below can come only
        // from the taps in between.
        var (gold, jewels) = (Player.m_nGold, Player.m_nJewel);
        game.TapAndSettle(panel.m_btnPlaces);
        game.Shoot("prize");
        game.TapAndSettle(game.Popup<ViewTiny_ChallengeReward>().m_btnSure);
        game.Wait(1);
        // Besides the payment, stage 1 must now be under way, which shows that finishing stage 0
        // opened the next.
        Expect(Player.m_nGold > gold && Player.m_nJewel > jewels && new ChallengeStage(1).IsUnderWay);
        game.GoHome();
        game.Shoot("home");
        Expect(!TUI_WorldSphere.InOtherMode && MapInfo.CurPlace == home);
    }

    static void LoseOne(Session game)
    {
        game.HookTarget();
        // Tackle this strong would win a tug of war, so the reel is left alone.
        game.Fight(low: -1, high: -1);
        game.Until(() => Loss.Running && !ViewMask.IsLock);
        game.Wait(1);
        game.Shoot("lost");
        game.GiveUp();
        Expect(First.Landed == 0);
    }

    /// <returns>True after the fifth.</returns>
    static bool LandTarget(Session game)
    {
        // Kept before the hook, so that the fish on the line can be compared with the one the
        // stage asked for.
        string target = First.Target.m_strFishID;
        game.HookTarget();
        Expect(TargetFishInfo.CurFishData.m_strID == target);
        if (game.Win())
            game.Sell();
        return !First.IsUnderWay;
    }

    static void ResetNextDay(Session game)
    {
        Expect(First.State == FiveFishState.Reset);
        // The day must change before the challenges are opened, as the reset is done from the
        // stage opened there.
        Clock.Now = Clock.Now.AddDays(1);
        game.OpenChallenges();
        game.ResetChallenge(game.OpenStage(0));
        game.Shoot("new-round");
        Expect(First.State == FiveFishState.FishOne && UserInfo.ResetTimeAll == AllResetTime.NotTime);
        game.GoHome();
    }
}
