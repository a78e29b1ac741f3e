/// <summary>The game in a window, in real time. The package is open and the edition chosen.</summary>
public sealed class Launch
{
    public const int BadOptions = 2;
    const int Width = 540, Height = 960;
    /// <summary>Of the monitor's height, for a player's window.</summary>
    const float ShareOfMonitor = 0.85f;

    /// <summary>An edition has a folder of its own, so it never touches the player's save.</summary>
    public static string UsualFolder => UserFolder.Usual(Edition.Current.name == "" ? "yangbo" : $"yangbo-{Edition.Current.name}");

    /// <summary>A language's tag; without one, the last one chosen or the system's.</summary>
    public string? Language { get; init; }
    public string Folder { get; init; } = UsualFolder;
    /// <summary>A place to start at instead of the player's own.</summary>
    public string? Place { get; init; }
    /// <summary>Runs once the folder is this process's alone, before the game reads it.</summary>
    public Action? Prepare { get; init; }
    /// <summary>Plays in place of a person.</summary>
    public Action? Script { get; init; }

    /// <summary>Is told why the game does not start, after the terminal.</summary>
    public static event Action<string>? Refused;

    /// <summary>Answers the exit code.</summary>
    public int Run()
    {
        AppDomain.CurrentDomain.UnhandledException += (_, crash) => TellOfCrash((Exception)crash.ExceptionObject);
        Lang.Choose(Language, null, Device.Language);
        if (Window.Obstacle is { } obstacle)
            return Refuse($"{(obstacle.Contains("GLIBC") ? Refusals.OldLinux : Refusals.Damaged)}\n({obstacle})");
        IDisposable? claim;
        try
        {
            UserFolder.Open(Folder);
            Lang.Choose(Language, Preferences.GetText(Lang.PreferenceKey), Device.Language);
            claim = UserFolder.Claim();
            if (claim is not null)
                UserInfo.AssureReadable();
        }
        catch (UnreadableException file)
        {
            return Refuse($"{Refusals.Unreadable}\n({file.Path})");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return Refuse($"{Refusals.NoFolder}\n({Folder})");
        }
        if (claim is null)
            return Refuse(Refusals.AlreadyOpen);
        using (claim)
            Play();
        return 0;
    }

    void Play()
    {
        Window.CannotOpen = why => Refuse($"{Refusals.NoGraphics}\n({why})");
        Clock.Now = DateTime.Now;
        Prepare?.Invoke();
        Warmup.Begin(typeof(PreStart).Assembly);
        var reading = Task.Run(MainLevel.ReadAhead);
        Window.Open(Lang.Title, Width, Height, hidden: true);
        if (Script is null)
            Window.FitMonitor(ShareOfMonitor);
        reading.Wait();
        Window.SetIcon(Resources.Load<Texture>("Pictures/title/icon"));
        MainLevel.Build(Place);
        Window.Run(Script);
        if (Script is null && UserInfo.LastSaveFailed && !Window.WasTerminated)
            SaveAgain();
    }

    /// <summary>The window is gone, but the game is still in memory: whoever makes room on the disk now loses nothing.</summary>
    static void SaveAgain()
    {
        string why = $"{Refusals.NotSaved}\n({UserFolder.Path})";
        Console.Error.WriteLine(why);
        while (UserInfo.LastSaveFailed && Alert.Ask(Lang.Title, why, Refusals.TryAgain, Refusals.CloseUnsaved))
            UserInfo.SaveNow("Quit");
    }

    static void TellOfCrash(Exception error)
    {
        Journal.Write(error);
        Refuse($"{Refusals.Crashed}\n({UserFolder.Path})");
    }

    /// <summary>Puts the edition in force that the options name. False, after telling why, when its file is bad.</summary>
    public static bool ChooseEdition(Dictionary<string, string> options)
    {
        try
        {
            if (options.TryGetValue(Options.Edition, out string? file))
                Edition.Current = EditionFile.Read(file);
            return true;
        }
        catch (InvalidDataException bad)
        {
            Refuse(bad.Message);
            return false;
        }
    }

    /// <summary>Tells why the game does not start, and answers the exit code.</summary>
    public static int Refuse(string why, int code = 1)
    {
        Console.Error.WriteLine(why);
        Refused?.Invoke(why);
        return code;
    }

    /// <summary>For the journal: what has gone wrong also goes to the terminal.</summary>
    public static void Print(Severity severity, string text, string stack)
    {
        if (severity >= Severity.Warning)
            Console.Error.WriteLine($"{severity}: {(severity == Severity.Exception ? stack : text)}");
    }
}
