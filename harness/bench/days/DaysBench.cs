using static Figures;

/// <summary>./bench days: five average anglers and one of each other kind live thirty days. It fails when the game does, or a goal is missed.</summary>
public static class DaysBench
{
    const int AverageLives = 5;

    /// <summary>What a month notes, beside the goals.</summary>
    static readonly string[] figures =
    [
        "first catch after s", "casts won %", "minutes a day", "casts a day",
        .. new[] { 4, 5, 7, 11, 16, 21, 26, 31, 38 }.Select(Month.LevelFigure), .. Enumerable.Range(2, 9).Select(Month.PlaceFigure),
        "level at the end", "greatest power", "fish in the book", "main quests done", "most casts for one quest",
        "challenges mastered", "challenge prizes", "challenge casts won %", "places in tanks",
        "gold from fish in thousands", "gold from tanks in thousands", "gold for repairs in thousands", "jewels from tanks", "energy bought", "chests opened",
        "evenings with idle gold %", Month.ShortOfRepair, Month.NoWayOn,
    ];

    /// <summary>For the median of the average anglers, or for every single life.</summary>
    static readonly (string Figure, float Least, float Most, bool ForAll)[] goals =
    [
        (Month.LevelFigure(4), 0, 25, false), (Month.LevelFigure(7), 40, 60, false), (Month.PlaceFigure(10), 22, 28, false),
        (Month.ShortOfRepair, 0, 0, true), (Month.NoWayOn, 0, 0, true),
    ];

    public static int Run(int firstSeed)
    {
        Angler[] others = [Angler.Child, Angler.Careful, Angler.Expert];
        var births = Enumerable.Range(firstSeed, AverageLives).Select(seed => (Angler.Average, seed)).Concat(others.Select(angler => (angler, firstSeed)));
        if (Workers.Ask<Dictionary<string, float>>(births.Select(birth => (string[])[Month.Command, birth.Item1.Name, $"{birth.Item2}", $"{Month.Days}"])) is not { } lives)
            return 1;

        // What a life never reached comes after all that it did.
        float[] Of(string figure) => [.. lives.Select(life => life.GetValueOrDefault(figure, float.PositiveInfinity))];
        static string Cell(float value) => Whole(float.IsFinite(value) ? value : float.NaN);

        Row("Thirty days", ["average", "least", "most", .. others.Select(angler => angler.Name)]);
        foreach (string figure in figures)
        {
            float[] average = Of(figure)[..AverageLives];
            Row(figure, ((float[])[average.Median(), average.Min(), average.Max(), .. Of(figure)[AverageLives..]]).Select(Cell));
        }

        Console.WriteLine();
        Row("Goals", "measured", "least", "most");
        bool allMet = true;
        foreach (var (figure, least, most, forAll) in goals)
        {
            float measured = forAll ? Of(figure).Max() : Of(figure)[..AverageLives].Median();
            bool met = measured >= least && measured <= most;
            Row(figure, Cell(measured), Cell(least), Cell(most), met ? "met" : "MISSED");
            allMet &= met;
        }
        return allMet ? 0 : 1;
    }
}
