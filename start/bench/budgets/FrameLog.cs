using System.Diagnostics;

/// <summary>Makes the steps of a session and notes what each took. A drawn one ends when its picture stands in the window.</summary>
sealed class FrameLog(Action step) : Hand
{
    public const double FrameBudget = 16;

    /// <param name="Bytes">Allocated on the main thread.</param>
    public readonly record struct Frame(string Doing, float Milliseconds, long Bytes);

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
        return new(what, times.Median(), FrameBudget, "ms", $"95 % under {times.Quantile(0.95f):0.0}");
    }

    public static Reading Garbage(string what, IReadOnlyCollection<Frame> frames) =>
        new(what, frames.Count == 0 ? double.NaN : frames.Percent(frame => frame.Bytes > 0), 0, "%", $"{frames.Sum(frame => frame.Bytes)} bytes in {frames.Count}");

    public override void Step()
    {
        Errands.Finish();
        long allocated = GC.GetAllocatedBytesForCurrentThread();
        long began = Stopwatch.GetTimestamp();
        step();
        float took = (float)Stopwatch.GetElapsedTime(began).TotalMilliseconds;
        frames.Add(new(doing, took, GC.GetAllocatedBytesForCurrentThread() - allocated));
    }
}
