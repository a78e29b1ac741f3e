namespace Platform;

/// <summary>What all doors share.</summary>
public static class Outside
{
    static readonly TimeSpan longestExchange = TimeSpan.FromSeconds(10);

    /// <summary>Lockstep, for a game that is stepped by hand: a door does its exchange inside the call that asks, while the clock stands.</summary>
    public static bool InStep { get; set; }

    /// <summary>In lockstep, waits for something that another thread brings about.</summary>
    internal static void Await(Func<bool> done, string what)
    {
        if (InStep && !SpinWait.SpinUntil(done, longestExchange))
            throw new TimeoutException($"Lockstep waited in vain for {what}.");
    }
}
