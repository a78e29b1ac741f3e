/// <summary>./bench kills [each | COUNT [FIRST]]: so many kills, spread over all kinds of trade, of which none may cost anything.</summary>
public static class KillsBench
{
    public const int UsualCount = 1000;

    public static int Run(int count, int first)
    {
        // The game warns of every file that the trial has damaged.
        Journal.Written -= Launch.Print;
        var kills = Kill.All(Enumerable.Range(first, count));
        Figures.Row("Killed while he would", "kills", "in a write", "trade kept", "faults");
        foreach (var kind in kills.GroupBy(kill => kill.Kind))
            Row(kind.Key, [.. kind]);
        Row("all", kills);
        foreach (var kill in kills.Where(kill => kill.Fault != null))
            Console.Error.WriteLine($"FAULT {kill.Fault}\n");
        return kills.Any(kill => kill.Fault != null) ? 1 : 0;
    }

    static void Row(string heading, Kill[] kills) => Figures.Row(heading,
        $"{kills.Length}", $"{kills.Count(kill => kill.FellIntoWrite)}", $"{kills.Count(kill => kill.IsKept)}", $"{kills.Count(kill => kill.Fault != null)}");
}
