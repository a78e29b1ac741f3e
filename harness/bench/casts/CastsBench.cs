/*
 * Spreads the casts over worker processes, one stay for each place and one for each challenge, and
 * turns what they answer into tables on the console and a CSV list. Run asks for the stays first,
 * then for the challenges, and gives up with 1 if either answer is missing. Only then does it boot
 * a session of its own, because the report looks up each caught species in the game's tables. The
 * Print methods and WriteList only read the answers. The exit code of a full run depends on the
 * growth of the heap alone, not on the goals.
 */
using Workshop;
using static Figures;

/// <summary>./bench casts: the four anglers fish at all places. It fails when the game does; a missed goal is only shown.</summary>
public static class CastsBench
{
    public const int UsualCount = 10_000;
    const float Megabyte = 1 << 20;
    /// <summary>Room for the bench's own notes, and for what is made when a rare thing first happens.</summary>
    const float MostGrowth = 4 * Megabyte;
    const int BossRarity = 5;
    const string ListFile = "out/bench/casts.csv";

    /// <summary>
    /// The columns of the table of losses, in this order. A loss for another reason would have no
    /// column but still count in the base, so a row need not add up to 100.
    /// </summary>
    static readonly (string Name, LineBreak Why)[] losses = [("snapped", LineBreak.PullHigh), ("ran out", LineBreak.BeyondLineLen), ("slack", LineBreak.PullLow)];

    /// <summary>
    /// Names and goals by lineup. PrintWins and PrintFights index it with each entry of
    /// Stay.Lineups, so a lineup added there needs a row here, or the lookup throws.
    /// </summary>
    static readonly Dictionary<Stay.Lineup, (string Name, string Goal)> rows = new()
    {
        [Stay.Average] = ("average", "75 to 85"),
        [Stay.Weaker] = ("average, one step weaker", ""),
        [Stay.Stronger] = ("average, one step stronger", ""),
        [Stay.Child] = ("child", "above 55"),
        [Stay.Expert] = ("expert", "below 97"),
        [Stay.Careful] = ("careful", "75 or more"),
    };

    public static int Run(int count)
    {
        // Rounded up, so that no place gets less than its share: at ten places, 10,000 casts make
        // 1,000 each, and 10,001 make 1,001 each, or 10,010 in all.
        int each = (int)MathF.Ceiling((float)count / MapInfo.MapNum);
        if (Workers.Ask<Stay>(Enumerable.Range(0, MapInfo.MapNum).Select(place => (string[])[Stay.Command, $"{place}", $"{each}"])) is not { } stays)
            return 1;
        // About one lineup's share of a stay, rounded up to whole rounds so that each fish of a
        // challenge can have equally many tries. With 1,000 casts, six lineups and three fish:
        // 1,000 / 6 / 3 is 55.6, so 56 rounds, or 168 tries.
        int tries = ChallengeStage.FishCount * (int)MathF.Ceiling((float)each / Stay.Lineups.Length / ChallengeStage.FishCount);
        if (Workers.Ask<ChallengeStay>(Enumerable.Range(0, ChallengeStage.Count).Select(place => (string[])[ChallengeStay.Command, $"{place}", $"{tries}"])) is not { } challenges)
            return 1;
        // The report asks the tables what has bitten.
        using var game = Session.Boot();
        PrintWins(stays);
        PrintFights([.. stays.SelectMany(stay => stay.Turns)]);
        PrintTimes(stays);
        PrintChallenges(challenges);
        WriteList(stays);

        // The worst stay decides, as an average over the places could hide one that leaks.
        float growth = stays.Max(stay => stay.Growth);
        Console.WriteLine($"\n{each * stays.Length} casts without an error, a hang or a lock left on. Each is a line of {ListFile}.");
        Console.WriteLine($"In the second half of a stay the heap grew by at most {growth / Megabyte:0.00} MB; {MostGrowth / Megabyte:0} MB would fail.");
        return growth < MostGrowth ? 0 : 1;
    }

    static FishData Species(Cast cast) => GameData.GetFish(cast.Fish);

    /// <summary>Keys and litter put up no fight, and are not counted.</summary>
    static IEnumerable<Cast> Fights(IEnumerable<Stay.Turn> turns, Stay.Lineup lineup) =>
        turns.Where(turn => turn.By == lineup && Species(turn.Cast).IsFish).Select(turn => turn.Cast);

    /// <summary>
    /// The headings are written out by hand while the cells follow Stay.Lineups, so the two orders
    /// must agree. "all places" pools the turns instead of averaging the rows above.
    /// </summary>
    static void PrintWins(Stay[] stays)
    {
        static string Won(IEnumerable<Stay.Turn> turns, Stay.Lineup lineup) => Whole(Fights(turns, lineup).Percent(cast => cast.Won));
        Row("Fights won, %", "average", "weaker set", "stronger", "child", "expert", "careful");
        foreach (var stay in stays)
            Row($"place {stay.Place + 1}", Stay.Lineups.Select(lineup => Won(stay.Turns, lineup)));
        Row("all places", Stay.Lineups.Select(lineup => Won(stays.SelectMany(stay => stay.Turns), lineup)));
        Row("goal", Stay.Lineups.Select(lineup => rows[lineup].Goal));
    }

    static void PrintFights(Stay.Turn[] turns)
    {
        Console.WriteLine();
        Row("Fish lost, % of the losses", losses.Select(loss => loss.Name));
        // The base is the lost fights of the lineup, not all its fights: 10 snapped out of 40 lost
        // gives 25, however many were won.
        foreach (var lineup in Stay.Lineups)
            Row(rows[lineup].Name, losses.Select(loss => Whole(Fights(turns, lineup).Where(cast => !cast.Won).Percent(cast => cast.Lost == loss.Why))));

        Console.WriteLine();
        Row("Won fights of the average, s", "count", "10 %", "50 %", "90 %", "goal");
        foreach (var (name, boss, goal) in ((string, bool, string)[])[("fish", false, "12 to 35"), ("bosses", true, "45 to 90")])
        {
            // Reads as (rarity == BossRarity) == boss. A fish of rarity 3 gives false, which
            // matches the row "fish" and not "bosses".
            float[] seconds = [.. Fights(turns, Stay.Average).Where(cast => cast.Won && Species(cast).m_iRareRate == BossRarity == boss).Select(cast => cast.Fight)];
            Row(name, $"{seconds.Length}", Whole(seconds.Quantile(0.1f)), Whole(seconds.Median()), Whole(seconds.Quantile(0.9f)), goal);
        }
    }

    static void PrintChallenges(ChallengeStay[] challenges)
    {
        // The share won counts all casts, the median only the won ones, since a lost fight breaks
        // off early and would shorten it.
        static string[] Outcome(IEnumerable<Cast> casts) => [Whole(casts.Percent(cast => cast.Won)), Whole(casts.Where(cast => cast.Won).Select(cast => cast.Fight).Median())];
        Console.WriteLine();
        Row("Challenges, average angler", "won, %", "median s", "power", "wanted");
        foreach (var stay in challenges)
            Row($"challenge {stay.Place + 1}", [.. Outcome(stay.Casts), Whole(stay.Power), Whole(stay.Wanted)]);
        Row("all ten", Outcome(challenges.SelectMany(stay => stay.Casts)));
        Row("goal", "65 to 80");
    }

    static void PrintTimes(Stay[] stays)
    {
        // A dash stands for an empty group, such as no lost casts, so that no median is taken of
        // nothing.
        static string Seconds<T>(IEnumerable<T> all, Func<T, float> time) => all.Any() ? $"{all.Select(time).Median():0.00}" : "-";
        // Keys and litter stay in here, unlike in the tables of fights, for they too take time
        // before and after.
        Cast[] casts = [.. stays.SelectMany(stay => stay.Turns).Select(turn => turn.Cast)];
        Console.WriteLine();
        Row("Beside the fight, median s", "to the bite", "after catch", "after loss");
        Row("",
            Seconds(casts, cast => cast.Before),
            Seconds(casts.Where(cast => cast.Won), cast => cast.After),
            Seconds(casts.Where(cast => !cast.Won), cast => cast.After));
        Row("Jumps, median s", "rising", "in the air", "diving");
        // False sorts before true, so "far" comes above "close up". A kind without jumps gets no
        // row.
        foreach (var jumps in stays.SelectMany(stay => stay.Jumps).GroupBy(jump => jump.Close).OrderBy(kind => kind.Key))
            Row(jumps.Key ? "close up" : "far", Seconds(jumps, jump => jump.Up), Seconds(jumps, jump => jump.Air), Seconds(jumps, jump => jump.End));
    }

    /// <summary>For whoever wants to know which fish gets away.</summary>
    static void WriteList(Stay[] stays)
    {
        // The fields must keep the order of the header below. Every turn gets a line, litter and
        // keys included.
        var lines = stays.SelectMany(stay => stay.Turns.Select(turn => string.Join(',',
            stay.Place + 1, turn.By.Angler, turn.By.Step, turn.Power, turn.LineLength,
            turn.Cast.Fish, turn.Cast.Length, turn.Cast.Metres, turn.Cast.Lost, turn.Cast.Fight)));
        Directory.CreateDirectory(Path.GetDirectoryName(House.At(ListFile))!);
        File.WriteAllLines(House.At(ListFile), lines.Prepend("place,angler,step,power,line,fish,length,metres,lost,seconds"));
    }
}
