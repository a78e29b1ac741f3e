/*
 * Starts the game from the command line with a sample player, a place or partners of the
 * developer's choice. The public Run checks the options, settles the edition and picks the folder
 * for the save; the private Run turns these into a Launch. Without any of the three extra options
 * the usual folder is played.
 */
using Workshop;

/// <summary>./run: the player's program, and what a developer may ask of it besides.</summary>
public static class Play
{
    const string Player = "--player", Place = "--place", WithPartners = "--partners";

    static string Usage => $"./run [--language zh|en|id] [--edition FILE] [{WithPartners} [{string.Join('|', Partners.Editions)}]]"
        + $" [{Player} {string.Join('|', SamplePlayer.Names)}] [{Place} {MapInfo.Place1_1} ... {MapInfo.Place4_1}]";

    public static int Run(string[] args)
    {
        // Knows judges only the three options declared here; the language and the edition are left
        // to Options.Read.
        if (Options.Read(args, Knows) is not { } options)
            return Launch.Refuse(Usage, Launch.BadOptions);
        if (!Launch.ChooseEdition(options))
            return Launch.BadOptions;
        if (!options.TryGetValue(WithPartners, out string? name))
            return Run(options, TrialFolder(options));

        // An edition given by file wins over the name after --partners. An empty name means the
        // option stood alone, and picks the usual one.
        var edition = options.ContainsKey(Options.Edition) ? Edition.Current : Partners.ReadyMade(name == "" ? Partners.UsualEdition : name);
        string home = House.At($"out/players/partners-{edition.name}");
        // Lives until the game returns, since the launch below runs inside this scope. Its memory
        // lies beside the saves of the same edition.
        using var partners = Partners.Start(edition, memory: Path.Combine(home, "partners"));
        partners.Eventful = true;
        partners.Attach();
        partners.ListenToTerminal();
        return Run(options, Path.Combine(home, options.GetValueOrDefault(Player, "new")));
    }

    static int Run(Dictionary<string, string> options, string? folder)
    {
        // A sample is installed only into a folder that does not exist yet, so a second run
        // continues the first. With --place alone Install gets null and makes the fresh player;
        // with --partners alone nothing is installed.
        bool installs = folder != null && !Directory.Exists(folder) && (options.ContainsKey(Player) || options.ContainsKey(Place));
        return new Launch
        {
            Language = options.GetValueOrDefault(Options.Language),
            Place = options.GetValueOrDefault(Place),
            Folder = folder ?? Launch.UsualFolder,
            Prepare = installs ? () => SamplePlayer.Install(options.GetValueOrDefault(Player)) : null,
        }.Run();
    }

    /// <summary>Trying out a sample or a place never touches a real save. The sample lives on until its folder is deleted.</summary>
    static string? TrialFolder(Dictionary<string, string> options) => options.ContainsKey(Player) || options.ContainsKey(Place)
        ? House.At($"out/players/{options.GetValueOrDefault(Player, "new")}-{Edition.Current.name}".TrimEnd('-'))
        : null;

    static bool Knows(string option, string value) => option switch
    {
        Player => SamplePlayer.Names.Contains(value),
        Place => MapInfo.Journey.Contains(value),
        WithPartners => value == "" || Partners.Editions.Contains(value),
        _ => false,
    };
}
