namespace Platform;

/// <summary>What all doors share: their answers come on the main thread, at the start of a later step, in the order asked.</summary>
public static class Outside
{
    static readonly TimeSpan longestExchange = TimeSpan.FromSeconds(10);
    static readonly List<(Func<bool> Ready, Action Answer, int Asked)> awaited = [];

    /// <summary>Lockstep, for a game that is stepped by hand: a door does its exchange inside the call that asks, while the clock stands.</summary>
    public static bool InStep { get; set; }

    internal static void When(Func<bool> ready, Action answer) => awaited.Add((ready, answer, Clock.Frame));

    /// <summary>In lockstep, waits for something that another thread brings about.</summary>
    internal static void Await(Func<bool> done, string what)
    {
        if (InStep && !SpinWait.SpinUntil(done, longestExchange))
            throw new TimeoutException($"Lockstep waited in vain for {what}.");
    }

    internal static void Step()
    {
        for (int i = 0, left = awaited.Count; left > 0; left--)
        {
            var (ready, answer, asked) = awaited[i];
            // A click comes earlier in its step than the answers do.
            if (asked == Clock.Frame || !ready())
            {
                i++;
                continue;
            }
            awaited.RemoveAt(i);
            Journal.Guard(answer);
        }
        SocketLine.StepAll();
    }
}
