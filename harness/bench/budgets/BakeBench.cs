using System.Diagnostics;
using Workshop;

/// <summary>Bakes into a scratch folder, each time in a new process: from nothing, then as if one file after the other had changed.</summary>
static class BakeBench
{
    public const string Command = "scratch-bake";
    const double WholeBudget = 60, ChangeBudget = 2;

    public static Reading[] Measure()
    {
        (string Kind, string File)[] changes =
        [
            ("view", "content/views/UI/IUI/UI_InGame.xml"),
            ("table", "content/tables/FishData.csv"),
            ("fish", House.Files("content/looks/fish", "Fish*")[0]),
        ];
        var folder = Directory.CreateTempSubdirectory("yangbo-");
        try
        {
            List<string> command = [Command, folder.FullName];
            List<Reading> readings = [new("bake from nothing", Time(command), WholeBudget, "s")];
            foreach (var (kind, file) in changes)
            {
                command.Add(file);
                readings.Add(new($"bake after one {kind} changed", Time(command), ChangeBudget, "s"));
            }
            return [.. readings];
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    /// <summary>No content is touched: a job that reads a changed file gets it as an input once more, which makes it stale.</summary>
    public static int Bake(string folder, string[] changed)
    {
        var files = changed.Select(House.At).ToHashSet();
        var bakery = new Bakery(folder);
        var errors = bakery.Bake(Bakery.AllJobs().Select(job => job with { Inputs = job.Inputs.Concat(job.Inputs.Where(file => files.Contains(House.At(file)))) }));
        return errors.Count == 0 && bakery.Made > 0 ? 0 : 1;
    }

    static double Time(List<string> command) => Budgets.Seconds(() =>
    {
        using var process = Process.Start(Program.Again(command))!;
        process.WaitForExit();
        if (process.ExitCode != 0)
            throw new InvalidOperationException($"It baked nothing, or failed: {command[^1]}");
    });
}
