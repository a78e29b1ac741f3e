using Workshop;

/// <summary>./run: the game in a window, in real time.</summary>
public static class Play
{
    const int Width = 540, Height = 960;

    public static string UsualFolder => UserFolder.Usual("yangbo");

    /// <param name="script">Plays in place of a person.</param>
    /// <param name="folder">For the save, in place of the usual one.</param>
    public static int Run(string[] args, Action? script = null, string? folder = null)
    {
        if (Options(args) is not { } options)
        {
            string players = string.Join('|', SamplePlayer.Names);
            Console.Error.WriteLine($"./run [--language zh|en|id] [--player {players}] [--place {MapInfo.Place1_1} ... {MapInfo.Place4_1}]");
            return 2;
        }
        var (player, place) = (options.GetValueOrDefault("--player"), options.GetValueOrDefault("--place"));
        // Trying out a sample or a place never touches the real save. The sample lives on until its folder is deleted.
        folder ??= player == null && place == null ? UsualFolder : House.At("out/players/" + (player ?? "new"));
        bool fresh = !Directory.Exists(folder);
        UserFolder.Open(folder);
        Lang.Choose(options.GetValueOrDefault("--language"), Preferences.GetText(Lang.PreferenceKey), Device.Language);
        using var claim = UserFolder.Claim();
        if (claim is null)
        {
            Console.Error.WriteLine(AlreadyOpen);
            return 1;
        }
        Clock.Now = DateTime.Now;
        if (player != null && fresh)
            SamplePlayer.Install(player);
        Warmup.Begin(typeof(PreStart).Assembly);
        var reading = Task.Run(MainLevel.ReadAhead);
        Window.Open(Program.Title, Width, Height);
        reading.Wait();
        Window.SetIcon(Resources.Load<Texture>("Pictures/title/icon"));
        MainLevel.Build(place);
        Window.Run(script);
        return 0;
    }

    static string AlreadyOpen => Lang.eLan switch
    {
        Language.Lan_English => "The game is open already, in another window.",
        Language.Lan_Indonesia => "Gim sudah terbuka di jendela lain.",
        _ => "游戏已经在另一个窗口里开着了。",
    };

    /// <summary>Null when an option or its value is unknown.</summary>
    static Dictionary<string, string>? Options(string[] args)
    {
        Dictionary<string, string> options = [];
        foreach (string[] pair in args.Chunk(2))
        {
            bool known = pair switch
            {
                ["--language", var code] => Lang.FromTag(code) != null,
                ["--player", var name] => SamplePlayer.Names.Contains(name),
                ["--place", var id] => MapInfo.Journey.Contains(id),
                _ => false,
            };
            if (!known)
                return null;
            options[pair[0]] = pair[1];
        }
        return options;
    }
}
