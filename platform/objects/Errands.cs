namespace Platform;

/// <summary>Answers that arrive on the main thread, at the start of a later step.</summary>
public static class Errands
{
    static readonly List<(Task Work, Action Answer, int Asked)> open = [];

    public static void NextStep(Action answer) => After(Task.CompletedTask, answer);

    /// <summary>Answers when the work has ended, well or badly.</summary>
    public static void After(Task work, Action answer) => open.Add((work, answer, Clock.Frame));

    /// <summary>For a game that is stepped by hand: waits for the loads in the background, which only a window has.</summary>
    public static void Finish()
    {
        for (int i = 0; i < open.Count && Window.IsOpen; i++)
            Task.WaitAny(open[i].Work);
    }

    internal static void Step()
    {
        for (int i = 0, left = open.Count; left > 0; left--)
        {
            var (work, answer, asked) = open[i];
            // A click comes earlier in its step than the answers do.
            if (!work.IsCompleted || asked == Clock.Frame)
            {
                i++;
                continue;
            }
            open.RemoveAt(i);
            Journal.Guard(answer);
        }
    }
}
