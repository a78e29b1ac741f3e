/// <summary>What else goes on while we measure.</summary>
static class Machine
{
    const string Counters = "/proc/stat";
    const int WatchedMilliseconds = 250;

    /// <summary>The share of all cores that works while this process sleeps for a moment. 0 where the system does not tell.</summary>
    public static double BusyShare()
    {
        if (!File.Exists(Counters))
            return 0;
        var before = Ticks();
        Thread.Sleep(WatchedMilliseconds);
        var after = Ticks();
        return 1 - (after.Idle - before.Idle) / Math.Max(after.All - before.All, 1.0);
    }

    static (long Idle, long All) Ticks()
    {
        const int idle = 3, waiting = 4, kinds = 8;
        long[] ticks = [.. File.ReadLines(Counters).First().Split(' ', StringSplitOptions.RemoveEmptyEntries).Skip(1).Take(kinds).Select(long.Parse)];
        return (ticks[idle] + ticks[waiting], ticks.Sum());
    }
}
