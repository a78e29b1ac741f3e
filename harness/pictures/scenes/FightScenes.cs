/// <summary>Strips of frames from casts of the real game: rod, float, line and fish at each moment.</summary>
static class FightScenes
{
    const string Player = "angler", Place = MapInfo.Place1_1, Sunfish = "Fish_01_01_06";

    /// <summary>One of each build: slim, round, long, flat, with claws, with arms, and things that are no fish.</summary>
    static readonly string[] Builds =
    [
        "Fish_01_01_01", "Fish_03_01_11", "Fish_04_01_14", "Fish_02_02_14", "Fish_01_01_07", "Fish_02_01_13",
        "Fish_03_01_13", "Fish_02_03_11", "Fish_02_03_03", "Fish_03_02_12", "Key_01_01_01", "painEgg_01_01",
    ];

    static readonly (string Place, SceneEnvCtrlV2.DayState Hour, string Fish)[] TourBites =
    [
        ("Map_0001_02", SceneEnvCtrlV2.DayState.bangwan, "Fish_01_02_01"), ("Map_0001_03", SceneEnvCtrlV2.DayState.wanshang, "Fish_01_03_14"),
        ("Map_0002_01", SceneEnvCtrlV2.DayState.wanshang, "Key_01_01_02"), ("Map_0002_02", SceneEnvCtrlV2.DayState.baitian, "Fish_02_02_14"),
        ("Map_0002_03", SceneEnvCtrlV2.DayState.bangwan, "painEgg_01_01"), ("Map_0003_01", SceneEnvCtrlV2.DayState.baitian, "Fish_03_01_13"),
        ("Map_0003_02", SceneEnvCtrlV2.DayState.wanshang, "Fish_03_02_05"), ("Map_0003_03", SceneEnvCtrlV2.DayState.baitian, "Fish_03_03_14"),
        ("Map_0004_01", SceneEnvCtrlV2.DayState.bangwan, "Fish_04_01_14"), ("Map_0001_01", SceneEnvCtrlV2.DayState.wanshang, "Fish_01_01_07"),
    ];

    [PictureScene("fishing-cast", EveryLanguage = false)]
    static void Cast(Studio studio)
    {
        using var game = Session.Boot(Player, place: Place, language: studio.Language);
        var strip = new Strip(studio, game);
        game.Wait(1);
        strip.Shoot("rest");
        game.Aim();
        game.Wait(1);
        strip.Shoot("aim");
        game.Tap(Session.ReelButton);
        game.Until(() => InGameCoreCtrl.Instance.m_ElementCtrl_Rod.m_eRodState == ROD_STATE.Casting);
        strip.Film("throw", 0, 0.08f, 0.2f, 0.45f, 0.5f);
        strip.Film("splash", 0.35f, 1.2f);
        game.Until(() => Session.Match == STATE_INGAME.Waiting);
        strip.Film("wait", 1);
        game.Bite(Sunfish);
        strip.Film("bite", 0.12f, 0.5f);
        strip.Save();
    }

    [PictureScene("fishing-fight", EveryLanguage = false)]
    static void Fight(Studio studio)
    {
        using var game = Session.Boot(Player, place: Place, language: studio.Language);
        var strip = new Strip(studio, game);
        game.Hook(Sunfish);
        game.Tame();
        game.Until(() => EquipInfo.m_fCurTensRate is > 0 and < 0.2f);
        strip.Shoot("slack");
        game.Press(Session.ReelButton);
        foreach (float tension in new[] { 0.6f, 0.95f })
        {
            game.Until(() => EquipInfo.m_fCurTensRate > tension);
            strip.Shoot($"tension {tension}");
        }
        game.Release();
        (TargetFishInfo.m_fVirDist, TargetFishInfo.m_fJumpOdds) = (30, 100);
        game.Fight(until: () => Session.Fish.m_eFishState == FISH_STATE.Jumping);
        strip.Film("jump", 0.15f, 0.35f, 0.4f);
        (TargetFishInfo.m_fJumpOdds, TargetFishInfo.m_bAllowFishJump, FishCtrl.s_facCurr._bJumpCtrl) = (0, true, true);
        game.Fight(until: () => !TargetFishInfo.m_bJump);
        game.Fight(until: () =>
        {
            (TargetFishInfo.m_fVirDist, FightingInfo.m_fCurStunDMG) = (30, 0);
            return Session.Fish.m_eFishState == FISH_STATE.Jumping;
        });
        game.Press(Session.ReelButton);
        strip.Film("close jump", 0.1f, 0.3f, 0.3f, 0.35f, 0.35f, 0.25f);
        strip.Save();
    }

    [PictureScene("fishing-landing", EveryLanguage = false)]
    static void Landing(Studio studio)
    {
        using var game = Session.Boot(Player, place: Place, language: studio.Language);
        var strip = new Strip(studio, game);
        game.Hook(Sunfish, grade: 5);
        game.Tame();
        (TargetFishInfo.m_fVirDist, TargetFishInfo.m_fCurHP) = (12, 0);
        foreach (float metres in new[] { 8.5f, 6.5f, 4.8f })
        {
            game.Fight(until: () => Session.Fish.m_eFishState == FISH_STATE.Struggling && TargetFishInfo.m_fVirDist < metres);
            strip.Shoot($"{metres} m");
        }
        game.Fight();
        strip.Film("lift", 0.06f, 0.12f, 0.25f, 0.6f, 0.9f);
        game.Until(() => Session.Fish.m_eFishState == FISH_STATE.PostHanging);
        strip.Film("hanging", 0.6f, 2.5f);
        game.Tap(new Vector2(30, 200));
        strip.Film("tapped", 0.4f, 1);
        strip.Save();
    }

    [PictureScene("fishing-loss", EveryLanguage = false)]
    static void Loss(Studio studio)
    {
        using var game = Session.Boot(Player, place: Place, language: studio.Language);
        var strip = new Strip(studio, game);
        game.Hook(Sunfish);
        game.Tame();
        game.Press(Session.ReelButton);
        game.Until(() => EquipInfo.m_fCurTensRate >= 1);
        strip.Shoot("too tight");
        game.Until(() => Session.Match == STATE_INGAME.LineBreaking);
        game.Release();
        strip.Film("snap", 0.05f, 0.1f, 0.15f);
        strip.Film("teasing", 0.3f, 0.35f, 0.4f, 0.9f, 0.4f, 0.5f);
        game.Until(() => Session.Fish.m_eFishState == FISH_STATE.PostFlee);
        strip.Film("flight", 0.2f, 0.8f);
        strip.Save();
    }

    [PictureScene("fishing-retry", EveryLanguage = false)]
    static void Retry(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place2_1, language: studio.Language);
        var strip = new Strip(studio, game);
        game.Lose("Fish_02_01_03");
        strip.Shoot("lost");
        game.Tap(Endings.Loss.m_btnAgain);
        strip.Film("retry", 0.1f, 0.15f, 0.25f, 0.5f, 0.5f, 0.6f, 1, 0.9f, 0.3f, 0.3f, 0.5f);
        strip.Save();
    }

    [PictureScene("fishing-pull", EveryLanguage = false)]
    static void Pull(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place2_1, language: studio.Language);
        var strip = new Strip(studio, game);
        game.Hook("Fish_02_01_03");
        game.Tame();
        TargetFishInfo.m_bAllowFishJump = FishCtrl.s_facCurr._bJumpCtrl = true;
        game.Fight(until: () =>
        {
            (TargetFishInfo.m_fVirDist, FightingInfo.m_fCurStunDMG) = (40, 0);
            return InGameInfo.m_bInDragTime;
        });
        game.Press(Session.ReelButton);
        strip.Film("dart", 0.3f);
        game.Move(new(TargetFishInfo.m_bMoveRight ? 200 : -200, 0));
        strip.Film("pull", 0.05f, 0.12f, 0.2f, 0.4f, 0.7f);
        strip.Save();
    }

    [PictureScene("fishing-hanging", EveryLanguage = false)]
    static void Hanging(Studio studio) => studio.Sheet("", Builds.Select((id, i) =>
    {
        using var game = Session.Boot(Player, place: Place, language: studio.Language);
        int grade = 6 - i % 6;
        game.Hook(id, grade);
        game.DrawIn();
        game.Until(() => Session.Fish.m_eFishState == FISH_STATE.PostHanging);
        game.Wait(2.9f);
        return ($"{id}, grade {grade}", studio.Capture());
    }), Strip.Columns, Strip.Scale);

    /// <summary>A row for each of these bites, from the wait to the catch.</summary>
    [PictureScene("fishing-tour", EveryLanguage = false, OnDemand = true)]
    static void Tour(Studio studio)
    {
        foreach (var (sheet, bites) in TourBites.Chunk(2).Index())
            studio.Sheet($"{sheet + 1}", bites.SelectMany(bite => Visit(studio, bite.Place, bite.Hour, bite.Fish)), Strip.Columns, Strip.Scale);
    }

    static List<(string, Texture)> Visit(Studio studio, string place, SceneEnvCtrlV2.DayState hour, string fish)
    {
        using var game = Session.Boot("master", place: place, language: studio.Language);
        var strip = new Strip(studio, game);
        (SceneEnvCtrlV2.Instance.m_bAutoSwitch, SceneEnvCtrlV2.Instance.m_eCurrDayState) = (false, hour);
        game.ThrowAfter(1);
        strip.Film(fish, 5);
        game.Bite(fish, grade: 5);
        game.Tame();
        TargetFishInfo.m_bAllowFishJump = FishCtrl.s_facCurr._bJumpCtrl = fish.StartsWith("Fish");
        double hooked = Clock.Time;
        game.Fight(until: () =>
        {
            (TargetFishInfo.m_fVirDist, FightingInfo.m_fCurStunDMG) = (30, 0);
            return TargetFishInfo.m_bAllowFishJump ? Session.Fish.m_eFishState == FISH_STATE.Jumping : Clock.Time > hooked + 1;
        });
        game.Press(Session.ReelButton);
        strip.Film("jump", 0.6f);
        game.Until(() => !EquipInfo.m_bLoseTens);
        game.Release();
        strip.Film("dive", 0.1f);
        (TargetFishInfo.m_fVirDist, TargetFishInfo.m_fCurHP) = (12, 0);
        game.Fight(until: () => Session.Fish.m_eFishState == FISH_STATE.Struggling && TargetFishInfo.m_fVirDist < 6);
        strip.Shoot("6 m");
        game.Fight();
        strip.Film("lift", 1.2f, 4.5f);
        return strip.Frames;
    }
}
