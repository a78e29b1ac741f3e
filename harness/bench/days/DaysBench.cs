using static Figures;

/// <summary>./bench days: each angler lives thirty days. It fails when the game does; a missed goal is only shown.</summary>
public static class DaysBench
{
    /// <summary>What a month notes, and what the balance aims at.</summary>
    static readonly (string Figure, string Goal)[] figures =
    [
        ("first catch after s", "under 60"), ("casts won %", ""), ("minutes a day", "40"), ("casts a day", ""),
        ("level 4 after min", "16"), ("level 7 after min", "45"), ("level 11 after min", "90"), ("level 16 after min", "175"), ("level 21 after min", "295"),
        ("level on day 30", "38 on day 25"), ("place on day 30", "10 on day 25"), ("power on day 30", ""), ("fish in the book", ""),
        ("gold from fish in thousands", ""), ("of that for repairs %", ""), ("energy bought", ""), ("royal chests", ""),
        ("short of a repair", "never"), ("evenings with idle gold %", "few"),
    ];

    public static int Run(int seed)
    {
        if (Workers.Ask<Dictionary<string, float>>(Angler.All.Select(angler => (string[])[Month.Command, angler.Name, $"{seed}"])) is not { } lives)
            return 1;
        Row("Thirty days", [.. Angler.All.Select(angler => angler.Name), "goal"]);
        foreach (var (figure, goal) in figures)
            Row(figure, [.. lives.Select(life => Whole(life.GetValueOrDefault(figure, float.NaN))), $"  {goal}"]);
        return 0;
    }
}
