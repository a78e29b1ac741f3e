/*
 * Plays a newcomer's first day and the start of the second, with nothing arranged but the fishing
 * itself. Begin goes through the lessons and the sign-in, then fishes until the quests, the daily
 * chest and an achievement have been earned by those same catches. ComeBack starts a day later and
 * looks for the second sign-in and fresh daily quests. FishUntil is the engine of it, and its
 * conditions are read from the game's own quest lists.
 */
using static Angling;
using static Playthrough;

/// <summary>From an empty folder, with nothing given: the lessons, the sign-in, three quests, daily quests and their chest, an achievement, and the next day.</summary>
public static class FirstHour
{
    /// <summary>
    /// Counts fish caught in one call of FishUntil; CatchAFish may need several casts for each.
    /// </summary>
    const int MostCasts = 25;
    const string FourthQuest = "Q01004";

    public static readonly Playthrough Script = new("first-hour", SamplePlayer.Newcomer, "en", new Act(Begin), new Act(ComeBack) { Away = TimeSpan.FromDays(1) });

    /// <summary>
    /// Null when no quest is running at the first place.
    /// </summary>
    static string? Quest => RenwuSystemManager.Instance.TryGetQuestRunning_AtMapId(MapInfo.Place1_1)?.Id;
    static List<RenwuItem> Dailies => RenwuSystemManager.Instance.GetQuestList_CurrDaily()!;

    static void Begin(Session game)
    {
        Learn(game);
        SignIn(game, day: 1);
        game.ReturnToSpot();
        game.OpenQuest();
        game.Shoot("first-quest");
        game.ReturnToSpot();
        game.Shoot("spot");
        // The fourth quest runs only when the three before it are done, so its id stands for all
        // three.
        FishUntil(game, () => Quest == FourthQuest);
        Expect(Player.m_bFirstShowGuideInGame);
        game.Shoot("fourth-quest");
        EarnChest(game);
        Achieve(game);
    }

    static void ComeBack(Session game)
    {
        SignIn(game, day: 2);
        game.ReturnToSpot();
        Expect(Quest != null && Player.m_iSignKeeypDay == 2 && !Dailies.Exists(quest => quest.IsClaimable));
        game.OpenDailies();
        game.Shoot("new-dailies");
        game.ReturnToSpot();
    }

    static void Learn(Session game)
    {
        var pupil = new Pupil(game, Pupil.Way.AsTold);
        // Minus infinity makes the first step count as long shown, so it is shot at once. A new
        // step sets the present time and waits 0.7 seconds; after the shot plus infinity keeps the
        // difference below that until the step changes again.
        var (step, since) = (Lesson.Step, double.NegativeInfinity);
        pupil.Until(() =>
        {
            if (Lesson.Step != step)
                (step, since) = (Lesson.Step, Clock.RealTime);
            // Once the banner of a step stands.
            if (Clock.RealTime - since > 0.7)
            {
                since = double.PositiveInfinity;
                game.Shoot($"lesson-{(int)step}");
            }
            return Pupil.IsAtReward;
        });
        foreach (string message in (string[])["reward", "welcome"])
        {
            var friend = game.Popup<ViewTiny_TutComplete>();
            game.Shoot(message);
            game.Tap(friend.m_btnSure);
        }
        Expect(Player is { m_nGold: 12_000, m_nJewel: 10 });
    }

    static void SignIn(Session game, int day)
    {
        var signIn = game.Popup<ViewTiny_signIn>();
        game.Shoot($"sign-in-{day}");
        game.TapAndSettle(signIn.m_btnSign);
        game.Shoot($"signed-{day}");
        game.Tap(signIn.m_btnClose);
    }

    static void FishUntil(Session game, Func<bool> done)
    {
        // The condition comes first, so nothing is caught when earlier fishing has already met it.
        for (int cast = 0; !done(); cast++)
        {
            Expect(cast < MostCasts);
            game.CatchAFish();
            game.Sell();
            game.ReturnToSpot();
        }
    }

    static void EarnChest(Session game)
    {
        int Finished() => Dailies.Count(quest => quest.IsClaimable);
        FishUntil(game, () => Finished() >= DailyTiers.Thresholds[0]);
        game.OpenDailies();
        game.Shoot("dailies");
        game.ReturnToSpot();
        int jewels = Player.m_nJewel;
        game.ClaimDailies();
        // At least five, as the claimed quests may pay jewels besides the chest. None may be left
        // to claim.
        Expect(Player.m_nJewel >= jewels + 5 && Finished() == 0);
        game.OpenDailies();
        game.Shoot("chest-taken");
        game.ReturnToSpot();
    }

    static void Achieve(Session game)
    {
        // Nothing here earns the achievement: it must have come from the fishing before, so this
        // runs last.
        Expect(AchievementInfo.GetNeedGotRewardNum() > 0);
        game.OpenAchievements();
        game.Shoot("achievements");
        game.ReturnToSpot();
        game.ClaimAchievements();
        Expect(AchievementInfo.GetNeedGotRewardNum() == 0);
    }
}
