using System.Collections.Concurrent;
using System.Diagnostics;
using System.Reflection;
using Workshop;

/// <summary>./playthrough [--live] [NAME ...]: plays in real windows, each on a desktop of its own, and leaves screenshots in out/playthrough.</summary>
public static class Playthroughs
{
    public const string Live = "--live";
    const int SheetColumns = 6;
    /// <summary>The exit codes of a process that has had the ninth signal, and of one that has lost its X server.</summary>
    const int Killed = 128 + 9, Dropped = 1;
    const float SheetScale = 0.5f;

    public static readonly string Folder = House.At("out/playthrough");
    /// <summary>Every public static field named Script.</summary>
    public static readonly Playthrough[] All =
    [
        .. typeof(Playthrough).Assembly.GetTypes()
            .Select(type => type.GetField("Script")?.GetValue(null))
            .OfType<Playthrough>().OrderBy(one => one.Name),
    ];

    static readonly TimeSpan longestAct = TimeSpan.FromMinutes(15);

    public static int Run(string[] args)
    {
        string[] names = [.. args.Where(word => word != Live)];
        if (names.Except(All.Select(one => one.Name)).Any())
            return Launch.Refuse($"./playthrough [{Live}] [{string.Join('|', All.Select(one => one.Name))} ...]", Launch.BadOptions);
        // Each is a game, a screen and a window manager.
        int failures = Partitioner.Create(All.Where(one => names.Length == 0 || names.Contains(one.Name)), EnumerablePartitionerOptions.NoBuffering)
            .AsParallel().WithDegreeOfParallelism(Math.Max(Environment.ProcessorCount / 2, 1))
            .Count(one => !Holds(one, args.Contains(Live) && !one.IsAboutTheWindow));
        return failures == 0 ? 0 : 1;
    }

    static bool Holds(Playthrough play, bool live)
    {
        var took = Stopwatch.StartNew();
        string shots = Path.Combine(Folder, play.Name);
        if (Directory.Exists(shots))
            Directory.Delete(shots, recursive: true);
        Directory.CreateDirectory(shots);

        using var desktop = new Desktop();
        bool holds = Enumerable.Range(0, play.Acts.Length).All(act => Holds(desktop, play, act, live));

        var cells = Directory.GetFiles(shots).Order().Select(file => (Path.GetFileNameWithoutExtension(file), PictureFile.Read(file))).ToList();
        if (cells.Count > 0)
            PictureFile.Write(ContactSheet.Of(cells, SheetColumns, SheetScale), shots + ".png");
        Console.WriteLine($"{play.Name}: {(holds ? "holds" : "FAILED")}, {took.Elapsed.TotalSeconds:0} s, {House.Short(shots)}.png");
        return holds;
    }

    static bool Holds(Desktop desktop, Playthrough play, int act, bool live)
    {
        var start = Program.Again([Sitting.Command, play.Name, $"{act}", desktop.Home, live ? Live : "stepped"]);
        start.RedirectStandardError = true;
        var game = desktop.Start(start, play.Acts[act].HasSoundCard);
        game.ErrorDataReceived += (_, said) =>
        {
            // The sound library lists every card that it does not find.
            if (said.Data is { } line && !line.StartsWith("ALSA lib"))
                Console.Error.WriteLine($"{play.Name}: {line}");
        };
        game.BeginErrorReadLine();
        int expected = play.Acts[act] switch { { EndsKilled: true } => Killed, { EndsWithScreen: true } => Dropped, _ => 0 };
        return game.WaitForExit(longestAct) && game.ExitCode == expected;
    }
}
