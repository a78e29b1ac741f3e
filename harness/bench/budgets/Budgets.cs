using System.Diagnostics;

/// <summary>./bench: each figure beside its budget. Every trial has a process of its own, as cold as a player's.</summary>
public static class Budgets
{
    public const string Command = "trial";
    public const int Width = 540, Height = 960;
    /// <summary>Others use more than this share of the cores: times swing.</summary>
    const double Loaded = 0.15;

    /// <summary>Each is told the timestamp at which its process was started.</summary>
    static readonly Dictionary<string, Func<long, Reading[]>> trials = new()
    {
        ["start"] = StartBench.Measure,
        ["frames"] = _ => InWindow(FrameBench.Measure),
        ["screens"] = _ => InWindow(ScreenBench.Measure),
        ["list"] = _ => InWindow(() => [ListBench.Measure()]),
        ["bag"] = _ => InWindow(BagBench.Measure),
        ["steps"] = _ => StepBench.Measure(),
        ["memory"] = _ => MemoryBench.Measure(),
        ["bake"] = _ => BakeBench.Measure(),
    };

    public static IEnumerable<string> Trials => trials.Keys;

    public static bool Knows(string trial) => trials.ContainsKey(trial);

    /// <summary>Fails only when a trial does: on a shared machine a time that is over its budget proves nothing.</summary>
    /// <param name="wanted">None: all.</param>
    public static int Run(string[] wanted)
    {
        // The budgets are those of a machine without a graphics card.
        Environment.SetEnvironmentVariable("LIBGL_ALWAYS_SOFTWARE", "1");
        Console.WriteLine($"{$"{Environment.ProcessorCount} cores, window of {Width} x {Height}",-45}measured     budget");
        bool failed = false;
        foreach (string trial in wanted.Length > 0 ? wanted : [.. trials.Keys])
        {
            // A start is measured as on every day, a first sight as on the first: before the driver has kept any compiled shader.
            Environment.SetEnvironmentVariable("MESA_SHADER_CACHE_DISABLE", trial == "start" ? "false" : "true");
            double before = Machine.BusyShare();
            var answer = Workers.Ask<Reading[]>([[Command, trial, Stopwatch.GetTimestamp().ToString()]]);
            double busy = Math.Max(before, Machine.BusyShare());
            failed |= answer is null;
            foreach (var reading in answer?[0] ?? [])
                reading.Print();
            if (busy > Loaded)
                Console.WriteLine($"  (the machine is loaded: others kept {busy * 100:0} % of the cores busy, so these times are too long)");
        }
        return failed ? 1 : 0;
    }

    public static int Answer(string trial, long started) => Workers.Answer(trial, () => trials[trial](started));

    public static double Seconds(Action work)
    {
        long began = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(began).TotalSeconds;
    }

    /// <summary>The player's own program, from its start to its end.</summary>
    public static void Play(Func<string, Launch> program)
    {
        var folder = Directory.CreateTempSubdirectory("yangbo-");
        try
        {
            if (program(folder.FullName).Run() != 0)
                throw new InvalidOperationException("The game did not start.");
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    static Reading[] InWindow(Func<Reading[]> measure)
    {
        Warmup.Begin(typeof(PreStart).Assembly);
        Window.Open(Lang.Title, Width, Height);
        try { return measure(); }
        finally { Window.Close(); }
    }
}
