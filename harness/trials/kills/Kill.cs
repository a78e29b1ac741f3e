using System.Diagnostics;

/// <summary>
/// A real process is killed while it makes a trade, and the game is started again. It must hold what it held before the trade or what it holds after it;
/// the latter, once the trade was saved or a store has taken money.
/// </summary>
public sealed class Kill
{
    /// <summary>The first time, a trade's step takes about so long; and a write, once it has begun.</summary>
    static readonly TimeSpan stepTime = TimeSpan.FromMilliseconds(60), writeTime = TimeSpan.FromMilliseconds(4), patience = TimeSpan.FromSeconds(2);

    readonly string folder;
    readonly Rehearsal rehearsal;
    readonly Random dice;
    bool wasSaved;

    /// <summary>The trade as it goes when nobody interferes.</summary>
    /// <param name="States">Before each of its steps.</param>
    sealed record Rehearsal(string[] States, string? Fault = null)
    {
        public int StepOfTrade => Array.FindLastIndex(States, state => state == States[0]);
    }

    Kill(int number, string kind, string start, Rehearsal rehearsal) =>
        (Number, Kind, folder, this.rehearsal, dice) = (number, kind, CopyOf(start), rehearsal, new(number));

    public int Number { get; }
    public string Kind { get; }
    public bool FellIntoWrite { get; private set; }
    /// <summary>The next start has found the trade made.</summary>
    public bool IsKept { get; private set; }
    public string? Fault { get; private set; }

    string Saves => $"{folder}/{UserInfo.PlayerUID}";
    bool IsWriting => File.Exists($"{Saves}/{FileSet.Pending}.tmp") || File.Exists($"{Saves}/{FileSet.Pending}");

    /// <summary>The number tells the kind of trade and the moment. Half the cores trade.</summary>
    public static Kill[] All(IEnumerable<int> numbers)
    {
        using var start = Trades.Prepare(Session.Boot("rich"));
        Stage.Quit();
        Dictionary<string, Rehearsal> rehearsals = [];
        Kill[] kills = [.. numbers.Select(number =>
        {
            string kind = Trades.Kinds[number % Trades.Kinds.Length];
            return new Kill(number, kind, start.Folder, rehearsals[kind] = rehearsals.GetValueOrDefault(kind) ?? Rehearse(kind, start.Folder));
        })];
        Parallel.ForEach(kills, new() { MaxDegreeOfParallelism = Workers.Count }, kill => kill.Try(kill.Strike));
        Array.ForEach(kills, kill => kill.Try(kill.Examine));
        return kills;
    }

    static Rehearsal Rehearse(string kind, string start)
    {
        List<string> states = [];
        try
        {
            using var trader = new Trader(kind, CopyOf(start));
            trader.Trade(_ => states.Add(trader.State));
            Assert.True(states.Distinct().Count() == 2, "It is not one change:\n" + string.Join('\n', states.Distinct()));
            return new([.. states]);
        }
        catch (Exception fault)
        {
            return new([], $"The rehearsal fails: {fault.Message}");
        }
    }

    static string CopyOf(string folder)
    {
        string copy = Directory.CreateTempSubdirectory("yangbo-").FullName;
        Folders.Copy(folder, copy);
        return copy;
    }

    static void Spin(TimeSpan time, Func<bool>? until = null)
    {
        for (long began = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(began) < time && until?.Invoke() != true;)
            Thread.Yield();
    }

    void Try(Action stage)
    {
        try { stage(); }
        catch (Exception fault) { Fault ??= $"Kill {Number} ({Kind}): {fault.Message}"; }
    }

    /// <summary>Mostly in the very step of the trade, and there mostly in a write.</summary>
    void Strike()
    {
        Assert.True(rehearsal.Fault == null, rehearsal.Fault);
        int last = rehearsal.States.Length - 1, step = -1;
        int wanted = dice.Next(5) == 0 ? dice.Next(Math.Min(2 * rehearsal.StepOfTrade, last) + 1) : rehearsal.StepOfTrade;
        bool aimsAtWrite = wanted == rehearsal.StepOfTrade && dice.Next(3) > 0;
        var start = Program.Again([Trader.Command, Kind, folder]);
        start.RedirectStandardInput = start.RedirectStandardOutput = true;
        using var trader = Process.Start(start)!;
        while (step < wanted)
            step = int.Parse(trader.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The trader has ended by itself."));
        if (aimsAtWrite)
            Spin(patience, until: () => IsWriting);
        Spin((aimsAtWrite ? writeTime : stepTime) * dice.NextDouble());
        trader.Kill();
        while (trader.StandardOutput.ReadLine() is { } line)
            step = int.Parse(line);
        trader.WaitForExit();
        (wasSaved, FellIntoWrite) = (step == last, IsWriting);
    }

    void Examine()
    {
        if (dice.Next(2) == 0)
            Damage.OneFile(Saves, dice);
        using var trader = new Trader(Kind, folder);
        trader.AwaitMakeUps();
        var (before, after, found) = (rehearsal.States[0], rehearsal.States[^1], trader.State);
        IsKept = found == after;
        bool isOwed = wasSaved || trader.IsCharged;
        Assert.True(IsKept || found == before && !isOwed, $"{(found == before ? "It is lost" : "It is half done")}.\nbefore {before}\nafter  {after}\nfound  {found}");
    }
}
