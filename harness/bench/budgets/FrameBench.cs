/// <summary>A player's first minutes with every step drawn: the usual frame, and the longest one of the first cast, and the loads.</summary>
static class FrameBench
{
    /// <summary>
    /// Seconds for each of the three loads. Measure compares them after Travel and VisitNewYearLake
    /// have taken off the fixed waits.
    /// </summary>
    const double PlaceBudget = 1.5;
    /// <summary>No steady state: each picture and letter that shows for the first time is made once, and kept.</summary>
    const int FirstSightBytes = 10_000;
    /// <summary>
    /// Seconds of the game's clock. The longer one also sets how long the New Year lake is watched.
    /// </summary>
    const float WatchSeconds = 3, FightSeconds = 12;

    /// <summary>
    /// The order of the calls counts. FightAgain needs the place that the first cast left, and
    /// VisitFullTank ends inside the aquarium, which VisitNewYearLake then leaves first.
    /// </summary>
    public static Reading[] Measure()
    {
        using var game = Session.Begin("rich");
        var log = new FrameLog(Window.Step);
        // From here on the session's steps go through the log, and During cuts its lists out of
        // what the log has noted.
        game.Hand = log;
        log.During("start", () => game.Until(() => Session.IsPlayable));
        Player.m_nBagSlot *= 2;
        StepBench.FillEnergy();
        game.Wait(1);
        var spot = log.During("spot", () => game.Wait(WatchSeconds));

        // Marks where the cast begins, so that the longest frame is sought from the hook to the
        // sale, without the start and the quiet spot.
        int first = log.All.Count;
        log.During("cast", () => game.Hook(StepBench.Fish));
        log.During("first run", game.Tame);
        var fight = log.During("fight", () => StepBench.Reel(game, FightSeconds));
        log.During("stun", () => Stun(game));
        log.During("landing", () => Land(game));
        log.During("catch screen", () => game.Wait(WatchSeconds));
        var caught = log.During("catch", () => game.Wait(WatchSeconds));
        log.During("selling", game.TakeCatch);
        var cast = log.All.Skip(first).ToList();

        var later = FightAgain(game, log);
        double loading = Travel(game, log, 1);
        var (tankLoading, tank) = VisitFullTank(game, log);
        var (winterLoading, winter) = VisitNewYearLake(game, log);
        return
        [
            FrameLog.Median("frame at the fishing spot", spot),
            FrameLog.Median("frame at the New Year lake", winter),
            FrameLog.Median("frame in a fight", fight),
            FrameLog.Median("frame of the catch screen", caught),
            FrameLog.Median("frame in a full tank", tank),
            FrameLog.Longest("longest frame of the first cast", cast),
            FrameLog.Garbage("frames allocate, at the spot", spot),
            FrameLog.Garbage("frames allocate, in the first fight", fight) with { Budget = FirstSightBytes },
            FrameLog.Garbage("frames allocate, in the next one", later),
            FrameLog.Garbage("frames allocate, on the catch screen", caught),
            FrameLog.Garbage("frames allocate, in a full tank", tank),
            FrameLog.Garbage("frames allocate, at the New Year lake", winter),
            new("load of the aquarium", tankLoading, PlaceBudget, "s", "until the twentieth fish swims"),
            new("load of a fishing place", loading, PlaceBudget, "s", "until the loading screen has gone, without fixed waits"),
            new("load of the New Year lake", winterLoading, PlaceBudget, "s", "likewise"),
        ];
    }

    /// <summary>
    /// The same fish once more. What the first fight had to make exists by now, so Measure leaves
    /// this reading the strict budget of Garbage: nothing beyond the looks at the clock.
    /// </summary>
    static List<FrameLog.Frame> FightAgain(Session game, FrameLog log)
    {
        game.Hook(StepBench.Fish);
        game.Tame();
        // The gauge writes once how long the line is now.
        game.Step();
        var frames = log.During("next fight", () => StepBench.Reel(game, FightSeconds));
        Land(game);
        game.TakeCatch();
        return frames;
    }

    static (double Loading, List<FrameLog.Frame> Frames) VisitNewYearLake(Session game, FrameLog log)
    {
        // Relies on VisitFullTank having run just before, since that leaves the game in the
        // aquarium.
        game.LeaveAquarium();
        // Places count from 0, so MapNum - 1 is the last one. The level is raised to what it
        // requires before Travel picks it on the map.
        game.SetLevel(MapInfo.PlaceAt(MapInfo.MapNum - 1).m_iRequireLv);
        game.ReturnToSpot();
        // Travel has already taken off the time of the full bar. This place has a fixed wait of
        // its own, ThemeSeconds, which comes off as well.
        double loading = Travel(game, log, MapInfo.MapNum - 1) - InGameCoreCtrl.ThemeSeconds;
        return (loading, log.During("New Year lake", () => game.Wait(FightSeconds)));
    }

    static void Stun(Session game)
    {
        var gauge = InGameUICtrl.GetCtrl_Tension;
        // Damage in one blow, so that the fight soon reaches the state in which the stun waits to
        // be unlocked. The press, the move by 80 and the release then answer it.
        gauge.DizzyDamage(1000);
        game.Fight(until: () => gauge.GetDizzyState() == POWER_STATE.WaitForUnlock);
        game.Press(Session.ReelButton);
        game.Move(new(0, 80));
        game.Release();
        StepBench.Reel(game, WatchSeconds);
    }

    static void Land(Session game)
    {
        // Half the landing distance puts the fish well inside it, so the fight can end in a catch
        // without reeling in the whole line.
        TargetFishInfo.m_fVirDist = FishDefData.LandingDistance / 2;
        game.Fight();
        game.Until(() => Endings.Catch.Node.Active);
        game.Wait(1);
    }

    /// <summary>The seconds until the loading screen has gone, without the time for which it shows its full bar.</summary>
    static double Travel(Session game, FrameLog log, int place)
    {
        game.OpenMap();
        game.Tap(game.OpenPlace(place).m_btnGoScene);
        // Two waits, run from left to right. Right after the tap the loading screen may not be up
        // yet, and a lone wait for its absence would then end at once and measure nothing.
        double seconds = SecondsUntil(game, log, () => View_Loading.Run) + SecondsUntil(game, log, () => !View_Loading.Run);
        // Lies outside the measured seconds: the game has to be playable before it can go back to
        // the spot.
        game.Until(() => Session.IsPlayable);
        game.Wait(1);
        game.ReturnToSpot();
        return seconds - View_Loading.EndSeconds;
    }

    /// <summary>With the strip and the list open, and a coin above every fish.</summary>
    static (double Loading, List<FrameLog.Frame> Frames) VisitFullTank(Session game, FrameLog log)
    {
        // The fish must be in the tank before the tap, as the load to be measured is that of a
        // full one.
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
        // The clock runs round the whole wait, so it also counts Errands.Finish, which the log
        // leaves out of a frame's own milliseconds.
        double seconds = Budgets.Seconds(() => frames = log.During("travel", () => game.Until(arrived)));
        // Nothing sleeps here, so the missing time is added by sum. With a beat of 20 ms, a frame
        // of 5 ms adds 15 ms and one of 30 ms adds nothing.
        return seconds + frames.Sum(frame => Math.Max(1.0 / Clock.StepsPerSecond - frame.Milliseconds / 1000, 0));
    }
}
