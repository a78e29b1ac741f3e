using System.Diagnostics;

/// <summary>Makes the steps of a session and notes what each took. A drawn one ends when its picture stands in the window.</summary>
sealed class FrameLog(Action step) : Hand
{
    public const double FrameBudget = 16;

    /// <param name="OfAllCores">Milliseconds of the processor, which hardly depend on what else it does.</param>
    /// <param name="Bytes">Allocated on the main thread.</param>
    public readonly record struct Frame(string Doing, float Milliseconds, float OfAllCores, long Bytes);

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

    /// <summary>What happens once, such as a new letter or the minute's look at the clock, spares one third of the time. What goes on steadily spares none.</summary>
    public static Reading Garbage(string what, List<Frame> frames)
    {
        long least = frames.Chunk((frames.Count + 2) / 3).Min(third => third.Sum(frame => frame.Bytes));
        return new(what, least, 0, "B", $"the calmest third; in all {frames.Sum(frame => frame.Bytes)} B, in {frames.Count(frame => frame.Bytes > 0)} of {frames.Count}");
    }

    public override void Step()
    {
        Errands.Finish();
        var worked = Environment.CpuUsage.TotalTime;
        long allocated = GC.GetAllocatedBytesForCurrentThread();
        long began = Stopwatch.GetTimestamp();
        step();
        float took = (float)Stopwatch.GetElapsedTime(began).TotalMilliseconds;
        long bytes = GC.GetAllocatedBytesForCurrentThread() - allocated;
        frames.Add(new(doing, took, (float)(Environment.CpuUsage.TotalTime - worked).TotalMilliseconds, bytes));
    }
}
