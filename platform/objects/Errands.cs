namespace Platform;

/// <summary>Answers that arrive on the main thread, at the start of a later step; those that are ready, in the order asked.</summary>
public static class Errands
{
    static readonly List<(Func<bool> Ready, Action Answer, int Asked)> open = [];
    static readonly List<Task> loads = [];

    public static void NextStep(Action answer) => When(static () => true, answer);

    /// <summary>Answers when the work has ended, well or badly.</summary>
    public static void After(Task work, Action answer)
    {
        loads.Add(work);
        When(() => work.IsCompleted, answer);
    }

    /// <summary>For a game that is stepped by hand: waits for the loads in the background, which only a window has.</summary>
    public static void Finish()
    {
        if (Window.IsOpen)
            Task.WaitAny(Task.WhenAll(loads));
    }

    internal static void When(Func<bool> ready, Action answer) => open.Add((ready, answer, Clock.Frame));

    internal static void Step()
    {
        loads.RemoveAll(static work => work.IsCompleted);
        for (int i = 0, left = open.Count; left > 0; left--)
        {
            var (ready, answer, asked) = open[i];
            // A click comes earlier in its step than the answers do.
            if (asked == Clock.Frame || !ready())
            {
                i++;
                continue;
            }
            open.RemoveAt(i);
            Journal.Guard(answer);
        }
    }
}
