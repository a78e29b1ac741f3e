using System.Diagnostics;
using System.Runtime;
using Workshop;

/// <summary>Bakes what is stale, then does what the first word asks; without one, plays.</summary>
public static class Program
{
    public static int Main(string[] args)
    {
        if (args is [] or [['-', ..], ..] or [Budgets.Command, "start", _])
            CompileAsLastTime();
        Journal.Written += Launch.Print;
        if (args is [Pictures.SittingCommand, var language, .. var names])
            return Pictures.Sit(language, names);
        if (args is [Trader.Command, var kind, var folder])
            return Trader.Run(kind, folder);
        if (args is [MonkeysBench.Command, var firstGame, var games])
            return Workers.Answer($"The monkeys from {firstGame} on", () => MonkeysBench.Play(int.Parse(firstGame), int.Parse(games)));
        if (args is [ChallengeStay.Command, var stage, var tries])
            return Workers.Answer($"The challenge of index {stage}", () => ChallengeStay.Play(int.Parse(stage), int.Parse(tries)));
        if (args is [Stay.Command, var place, var casts])
            return Workers.Answer($"The stay at place index {place}", () => Stay.Play(int.Parse(place), int.Parse(casts)));
        if (args is [Month.Command, var angler, var luck, var days])
            return Workers.Answer($"The {angler}'s month", () => Month.Live(Angler.Named(angler), int.Parse(luck), int.Parse(days)));
        if (args is [BakeBench.Command, var package, .. var changed])
            return BakeBench.Bake(package, changed);
        // The looks for stale content belong to a start, and to no other figure.
        if (args is [Budgets.Command, not "start" and var trial, var begun])
            return Budgets.Answer(trial, long.Parse(begun));
        if (args is ["ship", "try"])
            return ShippedPlay.Run();
        if (args is ["ship", .. var systems])
            return Shipping.Run(systems);
        if (!Bake())
            return 1;
        return args switch
        {
            ["bake"] => 0,
            ["bench", .. var trials] when trials.All(Budgets.Knows) => Budgets.Run(trials),
            [Budgets.Command, "start", var started] => Budgets.Answer("start", long.Parse(started)),
            ["bench", "casts"] => CastsBench.Run(CastsBench.UsualCount),
            ["bench", "casts", var number] when int.TryParse(number, out int count) && count > 0 => CastsBench.Run(count),
            ["playthrough", .. var wanted] => Playthroughs.Run(wanted),
            [Sitting.Command, var name, var act, var notes, var pace] => Sitting.Run(name, int.Parse(act), notes, pace),
            ["bench", "days"] => DaysBench.Run(firstSeed: 1),
            ["bench", "days", var number] when int.TryParse(number, out int seed) => DaysBench.Run(seed),
            ["bench", "kills", .. var words] when Share(words, KillsBench.UsualCount) is var (count, first) => KillsBench.Run(count, first),
            ["bench", "monkeys", .. var words] when Share(words, MonkeysBench.UsualCount) is var (count, first) => MonkeysBench.Run(count, first),
            ["pictures", .. var wanted] => Pictures.Run(wanted),
            _ => Play.Run(args),
        };
    }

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

    /// <summary>Reads "[COUNT [FIRST]]"; null for anything else.</summary>
    static (int Count, int First)? Share(string[] words, int usual) => Array.ConvertAll(words, word => int.TryParse(word, out int number) ? number : -1) switch
    {
        [] => (usual, 0),
        [> 0 and var count] => (count, 0),
        [> 0 and var count, >= 0 and var first] => (count, first),
        _ => null,
    };

    /// <summary>The runtime notes which methods a start needs, and at the next one compiles them ahead on another core.</summary>
    static void CompileAsLastTime()
    {
        ProfileOptimization.SetProfileRoot(AppContext.BaseDirectory);
        ProfileOptimization.StartProfile("start.profile");
    }
}
