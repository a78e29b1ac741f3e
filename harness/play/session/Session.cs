using System.Reflection;
using System.Runtime.CompilerServices;

/// <summary>
/// The real game, stepped by hand, in a folder of its own: for tests, pictures and measuring.
/// The game's state is static, so a new session ends the one before. A logged error throws from the step that logged it.
/// </summary>
public sealed partial class Session : IDisposable
{
    const float Patience = 30;

    static readonly Assembly game = typeof(PreStart).Assembly;
    static readonly Dictionary<(string?, string?, string), Booted> booted = [];
    static Snapshot? empty;

    readonly string language;

    /// <summary>A game that has just reached its fishing place, with the files that it had by then.</summary>
    sealed record Booted(Snapshot State, Dictionary<string, byte[]> Files);

    Session(string language, string? folder = null)
    {
        this.language = language;
        Folder = folder ?? Directory.CreateTempSubdirectory("yangbo-").FullName;
    }

    public string Folder { get; }
    /// <summary>None for the game that a player downloads.</summary>
    public Edition? Edition { get; private init; }
    /// <summary>The other side of the doors, if the game was booted with one.</summary>
    public Partners? Partners { get; private init; }
    public Hand Hand { get; set; } = new();
    public List<string> Errors { get; } = [];
    /// <summary>Among them, everything that the package was asked for and lacks.</summary>
    public List<string> Warnings { get; } = [];
    /// <summary>For tests of failures: errors are only collected.</summary>
    public bool ExpectsErrors { get; set; }
    /// <summary>From the next restart on, the sign-in opens by itself, as it does for a newcomer.</summary>
    public bool MeetsSignIn { get; set; }

    /// <summary>The place has loaded, nothing covers it and input is free.</summary>
    public static bool IsPlayable =>
        UISceneManager.IsInGame && View_GameStartLoading.Instance == null && !View_Loading.Run && !UISceneManager.EscapeLock && !ViewMask.IsLock;

    /// <summary>A game that is ready to be played. With no doors and no window, the second call with the same wishes takes milliseconds.</summary>
    /// <param name="player">A sample of content/players, or SamplePlayer.Newcomer; none for a fresh player who has finished the lessons.</param>
    /// <param name="place">The id of a place; none for the player's own.</param>
    public static Session Boot(string? player = null, Doors? doors = null, string? place = null, string language = "zh")
    {
        if (doors == null && booted.TryGetValue((player, place, language), out var known))
            return new Session(language) { MeetsSignIn = player == SamplePlayer.Newcomer }.Resume(known);
        var session = Begin(player, doors, place, language).UntilPlayable();
        if (doors == null && !Window.IsOpen)
            booted[(player, place, language)] = session.Remember();
        return session;
    }

    /// <summary>The same before its first frame.</summary>
    public static Session Begin(string? player = null, Doors? doors = null, string? place = null, string language = "zh") =>
        new Session(language) { Edition = doors?.Edition, Partners = doors?.Partners }.Build(player, place);

    /// <summary>The game that lies in this folder, whoever has left it there.</summary>
    public static Session Open(string folder, Partners? partners)
    {
        var session = new Session("zh", folder) { Edition = partners?.Edition, Partners = partners };
        ClearStage();
        session.Attach();
        MainLevel.Build();
        return session.UntilPlayable();
    }

    /// <summary>Takes over the game that this process has started in its window. It ends with the process.</summary>
    public static Session Join(Hand hand, string language, Partners? partners = null)
    {
        var session = new Session(language, UserFolder.Path) { Hand = hand, Edition = partners?.Edition, Partners = partners };
        Journal.Written += session.Note;
        return session;
    }

    /// <summary>Back to a baked package and a game in which nothing has happened yet.</summary>
    public static void ClearStage()
    {
        if (Package.Folder == "" && !Program.Bake())
            throw new InvalidDataException("The content does not bake.");
        empty ??= new Snapshot(game);
        empty.Restore();
        Chance.Seed(1);
    }

    /// <summary>Ends the game and starts it again from the same folder. The date goes on.</summary>
    /// <param name="quit">False pulls the plug: nothing more is saved.</param>
    /// <param name="away">How long the game stays closed.</param>
    public void Restart(bool quit = true, TimeSpan away = default)
    {
        if (quit)
            Stage.Quit();
        var now = Clock.Now + away;
        ClearStage();
        Clock.Now = now;
        Attach();
        MainLevel.Build();
        UntilPlayable();
    }

    /// <summary>Through the loading, and past a start notice.</summary>
    public Session UntilPlayable()
    {
        Until(() => IsPlayable || GameStartNotice.Instance.bg.Active);
        if (GameStartNotice.Instance.bg.Active)
            Tap(MiddleOf(GameStartNotice.Instance.btnSure.Node));
        Until(() => IsPlayable);
        return this;
    }

    /// <summary>Steps without drawing.</summary>
    public void Step(int times = 1)
    {
        for (int i = 0; i < times; i++)
        {
            Hand.Step();
            ThrowErrors();
        }
    }

    public void Wait(float seconds) => Step((int)MathF.Ceiling(seconds * Clock.StepsPerSecond));

    /// <summary>Steps until the condition holds, and answers how many seconds of the game that took.</summary>
    public float Until(Func<bool> condition, float seconds = Patience, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        double began = Clock.RealTime;
        while (!condition())
        {
            if (Clock.RealTime - began > seconds)
                throw new TimeoutException($"Not within {seconds} s: {what}\n{string.Join('\n', Warnings.Concat(Errors))}");
            Step();
        }
        return (float)(Clock.RealTime - began);
    }

    /// <summary>Leaves the stage empty and deletes the folder.</summary>
    public void Dispose()
    {
        ClearStage();
        Directory.Delete(Folder, recursive: true);
        ThrowErrors();
    }

    Session Build(string? player, string? place)
    {
        ClearStage();
        MeetsSignIn = player == SamplePlayer.Newcomer;
        Attach();
        SamplePlayer.Install(player);
        MainLevel.Build(place);
        return this;
    }

    void ThrowErrors()
    {
        if (Errors.Count == 0 || ExpectsErrors)
            return;
        string told = string.Join('\n', Errors);
        Errors.Clear();
        throw new InvalidOperationException("The game logged an error:\n" + told);
    }

    void Attach()
    {
        UserFolder.Open(Folder);
        SafeFile.WaitsForDisk = false;
        Outside.InStep = true;
        FishDemoCtrl.skipSignIn = !MeetsSignIn;
        Edition.Current = Edition ?? new();
        Partners?.Attach();
        Lang.Choose(language);
        Journal.Written += Note;
    }

    void Note(Severity severity, string text, string stack)
    {
        if (severity >= Severity.Warning)
            (severity == Severity.Warning ? Warnings : Errors).Add(severity == Severity.Exception ? stack : text);
    }

    Booted Remember()
    {
        Preferences.Save();
        // This session's ear must not be part of what later ones start from.
        Journal.Written -= Note;
        var state = new Snapshot(game);
        Journal.Written += Note;
        return new(state, Directory.GetFiles(Folder, "*", SearchOption.AllDirectories).ToDictionary(file => Path.GetRelativePath(Folder, file), File.ReadAllBytes));
    }

    Session Resume(Booted from)
    {
        foreach (var (name, bytes) in from.Files)
        {
            string file = Path.Combine(Folder, name);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllBytes(file, bytes);
        }
        from.State.Restore();
        Attach();
        // The way of writing numbers belongs to the thread, of which the snapshot knows nothing.
        LocalizationFish.ChangeLocalization();
        return this;
    }
}
