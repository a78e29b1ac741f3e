/// <summary>A player's first minutes with every step drawn: the usual frame, and the longest one at each first sight of something.</summary>
static class FrameBench
{
    /// <summary>The game catches up three steps. A longer frame loses time, and that is felt.</summary>
    const double HitchBudget = 3 * 1000.0 / Clock.StepsPerSecond;
    const double PlaceBudget = 1.5;
    const float WatchSeconds = 3, FightSeconds = 12;

    public static Reading[] Measure()
    {
        using var game = Session.Begin("rich");
        var log = new FrameLog(Window.Step);
        game.Hand = log;
        log.During("start", () => game.Until(() => Session.IsPlayable));
        UserInfo.UserData.m_nBagSlot *= 2;
        game.Wait(1);
        var spot = log.During("spot", () => game.Wait(WatchSeconds));

        int first = log.All.Count;
        log.During("cast", () => game.Hook(StepBench.Fish));
        log.During("first run", game.Tame);
        var fight = log.During("fight", () => StepBench.Reel(game, FightSeconds));
        log.During("stun", () => Stun(game));
        log.During("landing", () => Land(game));
        var caught = log.During("catch", () => game.Wait(WatchSeconds));
        log.During("selling", game.TakeCatch);
        var cast = log.All.Skip(first).ToList();

        first = log.All.Count;
        OpenScreens(game, log);
        var screens = log.All.Skip(first).ToList();
        double loading = Travel(game, log);
        var (tankLoading, tank) = VisitFullTank(game, log);
        var winter = VisitNewYearLake(game, log);
        return
        [
            FrameLog.Median("frame at the fishing spot", spot),
            FrameLog.Median("frame at the New Year lake", winter),
            FrameLog.Median("frame in a fight", fight),
            FrameLog.Median("frame of the catch screen", caught),
            FrameLog.Median("frame in a full tank", tank),
            Longest("longest frame of the first cast", cast),
            Longest("longest frame of screens opened first", screens),
            FrameLog.Garbage("frames allocate, at the spot", spot),
            FrameLog.Garbage("frames allocate, in a fight", fight),
            FrameLog.Garbage("frames allocate, on the catch screen", caught),
            FrameLog.Garbage("frames allocate, in a full tank", tank),
            FrameLog.Garbage("frames allocate, at the New Year lake", winter),
            new("load of the aquarium", tankLoading, PlaceBudget, "s", "until the twentieth fish swims"),
            new("load of a fishing place", loading, PlaceBudget, "s", "until the loading screen has gone"),
        ];
    }

    static List<FrameLog.Frame> VisitNewYearLake(Session game, FrameLog log)
    {
        game.LeaveAquarium();
        game.SetLevel(MapInfo.PlaceAt(MapInfo.MapNum - 1).m_iRequireLv);
        game.ReturnToSpot();
        game.TravelTo(MapInfo.MapNum - 1);
        game.ReturnToSpot();
        return log.During("New Year lake", () => game.Wait(FightSeconds));
    }

    static Reading Longest(string what, List<FrameLog.Frame> frames)
    {
        var longest = frames.MaxBy(frame => frame.Milliseconds);
        return new(what, longest.Milliseconds, HitchBudget, "ms", $"{longest.Doing}; {frames.Sum(frame => frame.Bytes) / 1e6:0.0} MB of garbage in all");
    }

    static void Stun(Session game)
    {
        var gauge = InGameUICtrl.GetCtrl_Tension;
        gauge.DizzyDamage(1000);
        game.Fight(until: () => gauge.GetDizzyState() == POWER_STATE.WaitForUnlock);
        game.Press(Session.ReelButton);
        game.Move(new(0, 80));
        game.Release();
        StepBench.Reel(game, WatchSeconds);
    }

    static void Land(Session game)
    {
        TargetFishInfo.m_fVirDist = FishDefData.LandingDistance / 2;
        game.Fight();
        game.Until(() => Endings.Catch.Node.Active);
        game.Wait(1);
    }

    static void OpenScreens(Session game, FrameLog log)
    {
        (string, Action)[] screens =
        [
            ("bag", () => game.OpenBag()),
            ("chests", () => game.OpenChests()),
            ("fish book", () => game.TapAndSettle(game.OpenBook()._listMainHandBook[0])),
            ("gold shop", () => game.OpenShop<GoldValue, ViewTiny_BuyGod>()),
            ("settings", () => game.TapAndSettle(ViewInner_CommonTop.Instance.m_btnAvatar)),
        ];
        foreach (var (name, open) in screens)
        {
            log.During(name, open);
            log.During(name, game.ClosePopups);
        }
        log.During("map", () => game.OpenMap());
        log.During("place panel", () => game.OpenPlace(1));
    }

    static double Travel(Session game, FrameLog log)
    {
        game.Tap(ViewTiny_PassStart.Instance.m_btnGoScene);
        game.Until(() => View_Loading.Run);
        return SecondsUntil(game, log, () => !View_Loading.Run);
    }

    /// <summary>With the strip and the list open, and a coin above every fish.</summary>
    static (double Loading, List<FrameLog.Frame> Frames) VisitFullTank(Session game, FrameLog log)
    {
        game.Until(() => Session.IsPlayable);
        game.Wait(1);
        game.ReturnToSpot();
        Session.FillMainTank();
        game.Tap(InGameUICtrl.InGameAction.m_btnAqua);
        double loading = SecondsUntil(game, log, () => UISceneManager.IsInAqua && !AquaCoreCtrl.Instance.IsLoading);
        game.Wait(1);
        return (loading, log.During("tank", () => game.Wait(WatchSeconds)));
    }

    /// <summary>As a player sees it: with the waits for the background, and no frame shorter than the display's beat.</summary>
    static double SecondsUntil(Session game, FrameLog log, Func<bool> arrived)
    {
        List<FrameLog.Frame> frames = [];
        double seconds = Budgets.Seconds(() => frames = log.During("travel", () => game.Until(arrived)));
        return seconds + frames.Sum(frame => Math.Max(1.0 / Clock.StepsPerSecond - frame.Milliseconds / 1000, 0));
    }
}
