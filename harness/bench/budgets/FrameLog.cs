using System.Diagnostics;

/// <summary>Makes the steps of a session and notes what each took. A drawn one ends when its picture stands in the window.</summary>
sealed class FrameLog(Action step) : Hand
{
    public const double FrameBudget = 16;
    /// <summary>The game catches up three steps. A longer frame loses time, and that is felt.</summary>
    const double HitchBudget = 3 * 1000.0 / Clock.StepsPerSecond;

    /// <summary>Once a minute the game asks for the time, and by its rules keeps the answer as a text.</summary>
    const int ClockBytes = 320;

    /// <param name="OfAllCores">Milliseconds of the processor, which hardly depend on what else it does.</param>
    /// <param name="Bytes">Allocated on the main thread.</param>
    public readonly record struct Frame(string Doing, float Milliseconds, float OfAllCores, long Bytes, bool ReadClock);

    readonly List<Frame> frames = [];
    string doing = "";

    public IReadOnlyList<Frame> All => frames;

    /// <summary>The frames that it took.</summary>
    public List<Frame> During(string what, Action act)
    {
        int first = frames.Count;
        doing = what;
        act();
        doing = "";
        return frames[first..];
    }

    public static Reading Median(string what, IEnumerable<Frame> frames)
    {
        float[] times = [.. frames.Select(frame => frame.Milliseconds)];
        return new(what, times.Median(), FrameBudget, "ms", $"95 % under {times.Quantile(0.95f):0.0}; all cores together work {frames.Average(frame => frame.OfAllCores):0}");
    }

    public static Reading Longest(string what, IEnumerable<Frame> frames)
    {
        var longest = frames.GroupBy(frame => frame.Doing).Select(doing => doing.MaxBy(frame => frame.Milliseconds))
            .OrderByDescending(frame => frame.Milliseconds).Take(3).ToList();
        return new(what, longest[0].Milliseconds, HitchBudget, "ms", string.Join(", ", longest.Select(frame => $"{frame.Doing} {frame.Milliseconds:0}")));
    }

    public static Reading Garbage(string what, List<Frame> frames)
    {
        int looks = frames.Count(frame => frame.ReadClock);
        return new(what, frames.Sum(frame => frame.Bytes), looks * ClockBytes, "B",
            $"in {frames.Count(frame => frame.Bytes > 0)} of {frames.Count}{(looks > 0 ? "; the budget is for the minute's look at the clock" : "")}");
    }

    public override void Step()
    {
        Errands.Finish();
        var told = VemuUtil.ServerDateTime;
        var worked = Environment.CpuUsage.TotalTime;
        long allocated = GC.GetAllocatedBytesForCurrentThread();
        long began = Stopwatch.GetTimestamp();
        step();
        float took = (float)Stopwatch.GetElapsedTime(began).TotalMilliseconds;
        long bytes = GC.GetAllocatedBytesForCurrentThread() - allocated;
        frames.Add(new(doing, took, (float)(Environment.CpuUsage.TotalTime - worked).TotalMilliseconds, bytes, told != VemuUtil.ServerDateTime));
    }
}
