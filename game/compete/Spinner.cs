/// <summary>The spinner of one request. It ends with the answer, or after five seconds without one.</summary>
public sealed class Spinner
{
    const float Patience = 5;

    /// <summary>The one that the Back key may end.</summary>
    static Spinner? optional;

    bool ended;

    public Spinner(Action? giveUp = null, float patience = Patience)
    {
        ViewMask.LockCircle(true);
        PreStart.GoCoroutine(Watch(giveUp, patience));
    }

    /// <summary>One that the Back key ends, too. Nobody is told then.</summary>
    public static Spinner Optional(Action giveUp) => optional = new(giveUp);

    /// <summary>The Back key. True when it has ended a spinner.</summary>
    public static bool Escape() => optional?.End() == true;

    /// <summary>Spins until what it returns is called. The listener hears once: the answer, or null when none has come in time.</summary>
    public static ActionGeneric<T?> Until<T>(Action<T?> hear) where T : class
    {
        var spinner = new Spinner(() => hear(null));
        return answer =>
        {
            if (spinner.End())
                hear(answer);
        };
    }

    /// <summary>False when it has ended before: the answer comes too late.</summary>
    public bool End()
    {
        if (ended)
            return false;
        ended = true;
        ViewMask.LockCircle(false);
        return true;
    }

    Steps Watch(Action? giveUp, float patience)
    {
        yield return RealSeconds(patience);
        if (End())
            giveUp?.Invoke();
    }
}
