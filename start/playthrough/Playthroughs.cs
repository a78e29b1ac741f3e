/*
 * Runs the chosen play-throughs side by side and answers 0 when all hold, 1 when one fails and 2
 * when a name is unknown. Run starts one task for each play; its Holds empties the folder of
 * shots, starts the acts one after the other as processes of their own through the second Holds,
 * and joins the pictures into one sheet. The acts of a play share one desktop and its home, so
 * their order counts.
 */
using System.Diagnostics;
using Workshop;

/// <summary>./playthrough [--live] [NAME ...]: plays in real windows, each on a desktop of its own, and leaves screenshots in out/playthrough.</summary>
public static class Playthroughs
{
    public const string Live = "--live";
    const int SheetColumns = 6;
    const float SheetScale = 0.5f;

    public static readonly string Folder = House.At("out/playthrough");
    public static readonly Playthrough[] All = [AnOuting.Script, FirstCasts.Script, Growing.Script, AtTheWindow.Script];

    /// <summary>
    /// The limit for a single act; a play of several acts may take longer.
    /// </summary>
    static readonly TimeSpan longestAct = TimeSpan.FromMinutes(15);

    public static int Run(string[] args)
    {
        string[] names = [.. args.Where(word => word != Live)];
        if (names.Except(All.Select(one => one.Name)).Any())
        {
            Console.Error.WriteLine($"./playthrough [{Live}] [{string.Join('|', All.Select(one => one.Name))} ...]");
            return 2;
        }
        // The query is lazy: the tasks start when WhenAll runs through it, all of them before
        // Result blocks. Each blocks for minutes on its processes, hence LongRunning, which keeps
        // them from using up the pool's threads.
        var plays = All.Where(one => names.Length == 0 || names.Contains(one.Name))
            .Select(one => Task.Factory.StartNew(() => Holds(one, args.Contains(Live)), TaskCreationOptions.LongRunning));
        return Task.WhenAll(plays).Result.Contains(false) ? 1 : 0;
    }

    static bool Holds(Playthrough play, bool live)
    {
        var took = Stopwatch.StartNew();
        string shots = Path.Combine(Folder, play.Name);
        // The sheet takes in whatever lies in this folder, so shots of an earlier run would get
        // into it.
        if (Directory.Exists(shots))
            Directory.Delete(shots, recursive: true);
        Directory.CreateDirectory(shots);

        using var desktop = new Desktop(soundCard: play.IsAboutTheWindow);
        // All stops at the first act that fails, and the later ones are not started.
        bool holds = Enumerable.Range(0, play.Acts.Length).All(act => Holds(desktop, [Sitting.Command, play.Name, $"{act}", desktop.Home, live ? Live : "stepped"]));

        // Reached after a failure too, so the sheet shows how far the play came. The shots stand
        // in the order of their names.
        var cells = Directory.GetFiles(shots).Order().Select(file => (Path.GetFileNameWithoutExtension(file), PictureFile.Read(file))).ToList();
        if (cells.Count > 0)
            PictureFile.Write(ContactSheet.Of(cells, SheetColumns, SheetScale), shots + ".png");
        Console.WriteLine($"{play.Name}: {(holds ? "holds" : "FAILED")}, {took.Elapsed.TotalSeconds:0} s, {House.Short(shots)}.png");
        return holds;
    }

    static bool Holds(Desktop desktop, string[] act)
    {
        var start = Program.Again(act);
        start.RedirectStandardError = true;
        var game = desktop.Start(start);
        game.ErrorDataReceived += (_, said) =>
        {
            // The sound library lists every card that it does not find.
            if (said.Data is { } line && !line.StartsWith("ALSA lib"))
                Console.Error.WriteLine($"{act[1]}: {line}");
        };
        // Has to come before the wait: an act whose error pipe is full and unread would hang until
        // the limit.
        game.BeginErrorReadLine();
        // After a timeout the && leaves ExitCode unread, which would throw while the process still
        // runs.
        return game.WaitForExit(longestAct) && game.ExitCode == 0;
    }
}
