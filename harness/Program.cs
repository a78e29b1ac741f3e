using System.Diagnostics;
using System.Runtime;
using Workshop;

/// <summary>Does what the first word or two ask; without one it plays.</summary>
public static class Program
{
    /// <param name="Run">With the words that follow. Null says that they do not fit the usage.</param>
    /// <param name="Usage">What may follow. None for what the program only asks of itself.</param>
    /// <param name="Bakes">First it brings the package up to date.</param>
    sealed record Command(Func<string[], int?> Run, string? Usage = null, bool Bakes = false);

    static readonly Dictionary<string, Command> commands = new()
    {
        ["bake"] = new(_ => 0, "", Bakes: true),
        ["pictures"] = new(names => Pictures.Run(names), "[NAME ...]", Bakes: true),
        ["playthrough"] = new(names => Playthroughs.Run(names), $"[{Playthroughs.Live}] [NAME ...]", Bakes: true),
        ["ship"] = new(systems => Shipping.Run(systems), "[RID ...]"),
        ["ship try"] = new(_ => ShippedPlay.Run(), "", Bakes: true),
        ["bench"] = new(trials => trials.All(Budgets.Knows) ? Budgets.Run(trials) : null, $"[{string.Join('|', Budgets.Trials)} ...]", Bakes: true),
        ["bench casts"] = new(words => Numbers(words, CastsBench.UsualCount) is [> 0 and var count] ? CastsBench.Run(count) : null, "[COUNT]", Bakes: true),
        ["bench days"] = new(words => Numbers(words, 1) is [var seed] ? DaysBench.Run(seed) : null, "[FIRST_SEED]", Bakes: true),
        ["bench kills"] = new(words => Numbers(words is ["each"] ? [$"{Trades.Kinds.Length}"] : words, KillsBench.UsualCount, 0) is [> 0 and var count, var first]
            ? KillsBench.Run(count, first) : null, "[each | COUNT [FIRST]]", Bakes: true),
        ["bench monkeys"] = new(words => Numbers(words, MonkeysBench.UsualCount, 0) is [> 0 and var count, var first]
            ? MonkeysBench.Run(count, first) : null, "[COUNT [FIRST]]", Bakes: true),

        [Pictures.SittingCommand] = new(words => Pictures.Sit(words[0], words[1..])),
        [Sitting.Command] = new(words => Sitting.Run(words[0], int.Parse(words[1]), words[2], words[3]), Bakes: true),
        [Trader.Command] = new(words => Trader.Run(words[0], words[1])),
        [BakeBench.Command] = new(words => BakeBench.Bake(words[0], words[1..])),
        [Budgets.Command] = new(words => Budgets.Answer(words[0], long.Parse(words[1]))),
        // The looks for stale content belong to a start, and to no other figure.
        [$"{Budgets.Command} start"] = new(words => Budgets.Answer("start", long.Parse(words[0])), Bakes: true),
        [MonkeysBench.Command] = new(words => Workers.Answer($"The monkeys from {words[0]} on", () => MonkeysBench.Play(int.Parse(words[0]), int.Parse(words[1])))),
        [ChallengeStay.Command] = new(words => Workers.Answer($"The challenge of index {words[0]}", () => ChallengeStay.Play(int.Parse(words[0]), int.Parse(words[1])))),
        [Stay.Command] = new(words => Workers.Answer($"The stay at place index {words[0]}", () => Stay.Play(int.Parse(words[0]), int.Parse(words[1])))),
        [Month.Command] = new(words =>
            Workers.Answer($"The {words[0]}'s month", () => Month.Live(Angler.Named(words[0]), int.Parse(words[1]), int.Parse(words[2])))),
    };

    static readonly Command play = new(words => Play.Run(words), Bakes: true);

    public static int Main(string[] args)
    {
        if (args is [] or [['-', ..], ..] or [Budgets.Command, "start", _])
            CompileAsLastTime();
        Journal.Written += Launch.Print;
        int words = 2;
        while (words > 0 && !(words <= args.Length && commands.ContainsKey(string.Join(' ', args[..words]))))
            words--;
        var command = words == 0 ? play : commands[string.Join(' ', args[..words])];
        if (command.Bakes && !Bake())
            return 1;
        return command.Run(args[words..]) ?? Launch.Refuse(UsageOf(args[0]), Launch.BadOptions);
    }

    static string UsageOf(string word) => string.Join('\n',
        commands.Where(one => one.Key.Split(' ')[0] == word && one.Value.Usage != null).Select(one => $"./{one.Key} {one.Value.Usage}"));

    /// <summary>False, after telling why, when the content breaks a rule.</summary>
    public static bool Bake(string? package = null)
    {
        var errors = new Bakery(package ?? House.Package).BakeAll();
        foreach (string error in errors)
            Console.Error.WriteLine(error);
        return errors.Count == 0;
    }

    /// <summary>How to start this program once more, in a process of its own.</summary>
    public static ProcessStartInfo Again(IEnumerable<string> args)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, args);
        if (Path.GetFileNameWithoutExtension(start.FileName) == "dotnet")
            start.ArgumentList.Insert(0, typeof(Program).Assembly.Location);
        return start;
    }

    /// <summary>The whole numbers that were given, and the usual ones for the rest. Null for anything else.</summary>
    static int[]? Numbers(string[] words, params int[] usual)
    {
        int[] given = Array.ConvertAll(words, word => int.TryParse(word, out int number) ? number : -1);
        return given.Length > usual.Length || given.Contains(-1) ? null : [.. given, .. usual[given.Length..]];
    }

    /// <summary>The runtime notes which methods a start needs, and at the next one compiles them ahead on another core.</summary>
    static void CompileAsLastTime()
    {
        ProfileOptimization.SetProfileRoot(AppContext.BaseDirectory);
        ProfileOptimization.StartProfile("start.profile");
    }
}
