namespace Platform;

/// <summary>Answers that arrive on the main thread, at the start of a later step.</summary>
public static class Errands
{
    static readonly List<(Task Work, Action Answer)> open = [];

    public static void NextStep(Action answer) => After(Task.CompletedTask, answer);

    /// <summary>Answers when the work has ended, well or badly.</summary>
    public static void After(Task work, Action answer) => open.Add((work, answer));

    internal static void Step()
    {
        for (int i = 0, left = open.Count; left > 0; left--)
        {
            var (work, answer) = open[i];
            if (!work.IsCompleted)
            {
                i++;
                continue;
            }
            open.RemoveAt(i);
            Journal.Guard(answer);
        }
    }
}
