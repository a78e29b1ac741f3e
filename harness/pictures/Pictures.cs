/*
 * Runs the picture command on two levels. Run picks the scenes and views, splits them into
 * sittings and starts this program again for each, several at a time; the started process does its
 * share in Sit, draws through a Studio and answers with its exit code. The two sides share no
 * memory: the pictures reach the parent only as files in the folders of the languages, where
 * Gather finds them and builds the sheets.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Reflection;
using Workshop;

/// <summary>
/// ./pictures [NAME ...]: draws scenes and bare views into out/pictures, a folder a language, and puts the languages side by side.
/// A name may end in *. The game's state is static, so every scene is drawn by a process of its own in each language.
/// </summary>
public static class Pictures
{
    public const string SittingCommand = "sitting";
    const int Width = 640, Height = 1136, SheetColumns = 10;
    const float SheetScale = 0.3f;
    static readonly TimeSpan patience = TimeSpan.FromMinutes(10);

    /// <summary>
    /// Found by reflection, so a new scene needs only the attribute and the signature (Studio
    /// studio). Names must be unique, as ToDictionary throws on a second one.
    /// </summary>
    static readonly Dictionary<string, (PictureSceneAttribute Scene, MethodInfo Method)> scenes = typeof(Pictures).Assembly.GetTypes()
        .SelectMany(type => type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
        .SelectMany(method => method.GetCustomAttributes<PictureSceneAttribute>().Select(scene => (scene, method)))
        .ToDictionary(one => one.scene.Name);

    public static int Run(string[] wanted)
    {
        // On-demand scenes are left out only when no name was given; a pattern such as * reaches
        // them too.
        bool IsWanted(string name) => wanted.Length > 0 ? wanted.Any(pattern => Matches(pattern, name)) : !IsOnDemand(name);
        string[] chosen = [.. scenes.Keys.Where(IsWanted).Union(BareViews.Names(IsWanted))];
        // A pattern that matches nothing ends the run here, before any process is started, even if
        // the other patterns are good.
        if (wanted.FirstOrDefault(pattern => !chosen.Any(name => Matches(pattern, name))) is { } unknown)
        {
            Console.Error.WriteLine($"There is no view or scene {unknown}. The scenes are: {string.Join(' ', scenes.Keys.Order())}");
            return 1;
        }
        // Gather takes only files written since this moment, which keeps shots of earlier runs out
        // of the sheets. The second taken off leaves room for file times that are coarser than the
        // clock.
        var began = DateTime.Now.AddSeconds(-1);
        // Without buffering, sittings are handed out one at a time, so a short one does not wait
        // in a batch behind a long one while another worker is idle.
        int failures = Partitioner.Create(Sittings(chosen), EnumerablePartitionerOptions.NoBuffering)
            .AsParallel().WithDegreeOfParallelism(Environment.ProcessorCount).Count(Fails);
        Gather(began, withContactSheets: wanted.Length == 0);
        return failures == 0 ? 0 : 1;
    }

    static bool Matches(string pattern, string name) => pattern is [.. var start, '*'] ? name.StartsWith(start, StringComparison.Ordinal) : name == pattern;

    static bool IsOnDemand(string name) => scenes.TryGetValue(name, out var one) && one.Scene.OnDemand;

    /// <summary>Each is a language, then one scene or all the bare views.</summary>
    static IEnumerable<string[]> Sittings(string[] names)
    {
        // Whatever is not a scene is a bare view. These share one process for each language, while
        // scenes get one each.
        string[] views = [.. names.Where(name => !scenes.ContainsKey(name))];
        foreach (string language in Views.Languages)
        {
            if (views.Length > 0)
                yield return [language, .. views];
            foreach (string name in names.Except(views))
                if (language == Views.Languages[0] || scenes[name].Scene.EveryLanguage)
                    yield return [language, name];
        }
    }

    /// <summary>
    /// True when the sitting ran out of time or ended with a code other than 0. The language goes
    /// along twice, as an argument and in the environment.
    /// </summary>
    static bool Fails(string[] sitting)
    {
        var start = Program.Again([SittingCommand, .. sitting]);
        start.Environment["LANGUAGE"] = sitting[0];
        using var process = Process.Start(start)!;
        if (process.WaitForExit(patience) && process.ExitCode == 0)
            return false;
        process.Kill();
        Console.Error.WriteLine($"{sitting[1]} ({sitting[0]}) failed");
        return true;
    }

    static void Gather(DateTime began, bool withContactSheets)
    {
        // Sorted by language first, since GroupBy keeps that order: the columns of each comparison
        // sheet then follow Views.Languages.
        var fresh = House.Files("out/pictures", "*.png")
            .Select(file => (File: file, Language: Path.GetFileName(Path.GetDirectoryName(file))!, Name: Path.GetFileNameWithoutExtension(file)))
            .Where(shot => Views.Languages.Contains(shot.Language) && File.GetLastWriteTime(shot.File) >= began)
            .OrderBy(shot => Array.IndexOf(Views.Languages, shot.Language))
            .ToList();
        Parallel.ForEach(fresh.GroupBy(shot => shot.Name), shots =>
        {
            if (shots.Count() == 1)
                File.Copy(shots.First().File, Announced(shots.Key), overwrite: true);
            else
                PictureFile.Write(ContactSheet.Of([.. shots.Select(shot => (shot.Language, PictureFile.Read(shot.File)))], shots.Count()), Announced(shots.Key));
        });
        if (!withContactSheets)
            return;
        Parallel.ForEach(fresh.GroupBy(shot => shot.Language), shots =>
        {
            // False sorts before true, so shots as wide as the window come first and set the cell
            // size: 640 × 1136 at 0.3 gives cells of 192 × 341. The sort is stable and leaves the
            // rest in order.
            var cells = shots.Select(shot => (shot.Name, Picture: PictureFile.Read(shot.File))).OrderBy(cell => cell.Picture.Width != Width).ToList();
            PictureFile.Write(ContactSheet.Of(cells, SheetColumns, SheetScale), Announced("all-" + shots.Key));
        });
    }

    static string Announced(string name)
    {
        string file = Path.Combine(Studio.Folder, name + ".png");
        Console.WriteLine(House.Short(file));
        return file;
    }

    /// <summary>The work of one process. It fails when an error was logged or a label is at fault.</summary>
    public static int Sit(string language, string[] names)
    {
        bool failed = false;
        // Attached before Prepare, so that errors logged while the package opens count as well.
        Journal.Written += (severity, _, _) => failed |= severity >= Severity.Error;
        // A new user folder for each process keeps parallel sittings from sharing saved data; it
        // is deleted even after an exception.
        string folder = Directory.CreateTempSubdirectory("yangbo-").FullName;
        try
        {
            Prepare(language, folder);
            foreach (string name in names)
                failed |= !Draw(name, new Studio(name, language));
        }
        catch (Exception error) { Journal.Write(error); }
        finally { Directory.Delete(folder, recursive: true); }
        return failed ? 1 : 0;
    }

    static void Prepare(string language, string folder)
    {
        Package.Open(House.Package);
        UserFolder.Open(folder);
        // The same seed for each sitting, so that a scene does not draw other random numbers from
        // run to run.
        Chance.Seed(1);
        Lang.Choose(language);
        Window.Open(Lang.Title, Width, Height);
    }

    static bool Draw(string name, Studio studio)
    {
        if (scenes.TryGetValue(name, out var scene))
            scene.Method.CreateDelegate<Action<Studio>>()(studio);
        else
            BareViews.Draw(name, studio);
        // Covers scenes that only set something up. On-demand scenes are exempt, as they may have
        // no picture to show.
        if (studio.Shots == 0 && !IsOnDemand(name))
            studio.Shoot();
        return studio.Faults == 0;
    }
}
