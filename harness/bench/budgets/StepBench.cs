/// <summary>The game without a window: its tables, its step, and an hour of fishing.</summary>
static class StepBench
{
    public const string Fish = "Fish_01_01_01";
    public const double Hour = 3600;
    const double TablesBudget = 0.2, StepBudget = 0.08, HourBudget = 5;
    const float WatchSeconds = 60;

    public static Reading[] Measure()
    {
        Session.ClearStage();
        double tables = Budgets.Seconds(() =>
        {
            OtherBundle.TryGameData(text => GameData.LoadData(text!));
            Stage.Step();
        });
        using var game = Session.Boot("angler");
        int casts = 0;
        double hour = Budgets.Seconds(() =>
        {
            for (double end = Clock.RealTime + Hour; Clock.RealTime < end; casts++)
            {
                Outfit.Steps[0].PutOn();
                Cast.Play(game, Angler.Average);
            }
        });

        var log = new FrameLog(Stage.Step);
        game.Hand = log;
        game.Wait(WatchSeconds);
        var spot = log.During("spot", () => game.Wait(WatchSeconds));
        game.Hook(Fish);
        game.Tame();
        // The gauge writes once how long the line is now.
        game.Step();
        FillEnergy();
        var fight = log.During("fight", () => Reel(game, WatchSeconds));
        return
        [
            new("design tables load", tables, TablesBudget, "s"),
            new("step at the spot", spot.Average(step => step.Milliseconds), StepBudget, "ms", "mean"),
            new("step in a fight", fight.Average(step => step.Milliseconds), StepBudget, "ms", "mean"),
            FrameLog.Garbage("steps allocate, at the spot", spot),
            FrameLog.Garbage("steps allocate, in a fight", fight),
            new("one hour of fishing without a window", hour, HourBudget, "s", $"{casts} casts"),
        ];
    }

    /// <summary>Energy that comes back is an event, and no steady state.</summary>
    public static void FillEnergy() => Player.m_nEnergy = 999;

    /// <summary>Works the reel for so long, and keeps the fish from the boat.</summary>
    public static void Reel(Session game, float seconds)
    {
        const float nearest = 15;
        double end = Clock.RealTime + seconds;
        game.Fight(until: () =>
        {
            TargetFishInfo.m_fVirDist = MathF.Max(TargetFishInfo.m_fVirDist, nearest);
            return Clock.RealTime >= end;
        });
        if (Clock.RealTime < end)
            throw new InvalidOperationException("The fight ended early.");
    }
}
