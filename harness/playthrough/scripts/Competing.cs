/*
 * Plays two contests, each in two acts that share a save. In the challenge one target fish is lost
 * on purpose, five are landed for the prize, and the second act moves the clock on a day to open a
 * new round. In the championship points are earned until the first award, and the second act
 * spends them on the chip and uses it on one cast.
 */
using static Angling;
using static Endings;
using static Playthrough;

/// <summary>A challenge from its first fish to the next day's new round, and an evening at a championship.</summary>
public static class Competing
{
    public static readonly Playthrough Challenge = new("challenge", "rich", "zh", new Act(WinAPlace), new Act(ResetNextDay));

    public static readonly Playthrough Championship = new("championship", "rich", "en", new Act(ReachAThreshold), new Act(UseTheChip)) { Edition = "online" };

    static ChallengeStage First => new(0);

    /// <summary>Until the hours of the championships.</summary>
    public static void WaitForEvening() => Clock.Now = Clock.Now.Date.AddHours(19);

    static void WinAPlace(Session game)
    {
        // Kept because the challenge moves the player elsewhere, and GoHome must bring back
        // exactly this place.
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
        var (gold, jewels) = (Player.m_nGold, Player.m_nJewel);
        game.TapAndSettle(panel.m_btnPlaces);
        game.Shoot("prize");
        game.TapAndSettle(game.Popup<ViewTiny_ChallengeReward>().m_btnSure);
        game.Wait(1);
        Expect(Player.m_nGold > gold && Player.m_nJewel > jewels && new ChallengeStage(1).IsUnderWay);
        game.GoHome();
        game.Shoot("home");
        Expect(!TUI_WorldSphere.InOtherMode && MapInfo.CurPlace == home);
    }

    /// <summary>
    /// Tension never reaches 2, so with both limits there the reel is never let go and the line
    /// snaps. A lost fish must leave the count at zero.
    /// </summary>
    static void LoseOne(Session game)
    {
        game.HookTarget();
        game.Fight(low: 2, high: 2);
        game.Until(() => Loss.Running && !ViewMask.IsLock);
        game.Wait(1);
        game.Shoot("lost");
        game.GiveUp();
        Expect(First.Landed == 0);
    }

    /// <returns>True after the fifth.</returns>
    static bool LandTarget(Session game)
    {
        // Read before the cast, because landing the fish moves the stage on to its next target.
        string target = First.Target.m_strFishID;
        game.HookTarget();
        Expect(TargetFishInfo.CurFishData.m_strID == target);
        if (game.Win())
            game.Sell();
        return !First.IsUnderWay;
    }

    static void ResetNextDay(Session game)
    {
        // The fifth fish left the stage waiting for a reset, and that must have survived the
        // restart. Only then is the date moved on.
        Expect(First.State == FiveFishState.Reset);
        Clock.Now = Clock.Now.AddDays(1);
        game.OpenChallenges();
        game.ResetChallenge(game.OpenStage(0));
        game.Shoot("new-round");
        Expect(First.State == FiveFishState.FishOne && UserInfo.ResetTimeAll == AllResetTime.NotTime);
        game.GoHome();
    }

    static void ReachAThreshold(Session game)
    {
        WaitForEvening();
        game.StartChampionship();
        game.Shoot("rules");
        game.ReturnToSpot();
        Persist("a threshold", () =>
        {
            game.Hook();
            if (game.FightItOut())
            {
                game.AwaitCatch();
                game.Shoot("catch");
                game.TakeCatch();
            }
            else
                game.GiveUp();
            // Asked after a lost fish too; the cast then just counts as one of the tries.
            return ChampionshapesSaveDate.IsGettedAward(0);
        });
        game.GoHome();
        Expect(!TUI_WorldSphere.InOtherMode && Player.championshapesIntegral > 0);
    }

    static void UseTheChip(Session game)
    {
        int points = Player.championshapesIntegral;
        game.OpenMap();
        game.TapAndSettle(game.OpenGate<ViewTiny_Chip>("_Gate_Chip").str_normal.m_btn);
        game.Shoot("strengthened");
        Expect(Player.chipStrLevel1 == 2 && Player.championshapesIntegral < points);
        game.ReturnToSpot();

        // Measured before arming, so that the chip's extra hit is the whole difference.
        float power = EquipInfo.CurrSelfDamage;
        game.Tap(InGameUICtrl.GetCtrl_Main.chipBtn);
        game.TapAndSettle(game.Popup<ViewTiny_ChipUse>().btn_sure);
        game.Shoot("armed");
        Expect(EquipInfo.CurrSelfDamage == power + Player.chipExtraHit);
        game.Hook();
        // Hooking a fish uses the chip up: it is no longer armed, and the full cooldown starts
        // whether or not the fish is landed.
        Expect(!ChipData.isChipUse && ViewTiny_ChipUse.MinutesLeft == Player.chipBaseCd);
        if (game.Win())
            game.Sell();
        game.ReturnToSpot();
    }
}
