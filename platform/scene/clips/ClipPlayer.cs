namespace Platform;

/// <summary>
/// Plays named clips on its node and those below, one at a time. What it moves is game logic: it goes on without a window
/// and while hidden. A name that it does not know plays nothing and is no error.
/// </summary>
public sealed class ClipPlayer : Component
{
    static readonly List<ClipPlayer> running = [];

    public List<Clip> Clips = [];
    /// <summary>The clip that is meant where none is named. Empty: the first.</summary>
    public string Default = "";
    /// <summary>The default clip starts whenever the node is shown, unless code has started another.</summary>
    public bool PlayOnEnable = true;

    readonly Dictionary<string, ClipState> states = [];
    readonly Dictionary<(string Path, string Property), Channel?> channels = [];
    ClipState? current;
    float fade, fadeLength;
    bool listed, startedByItself;

    /// <summary>After the values of a step are written, with the clip's seconds that passed: for what follows from them in the same frame.</summary>
    public event Action<float>? Posed;

    public bool Playing => current is not null;
    /// <summary>Name of the clip that plays, or empty.</summary>
    public string Current => current?.Clip.Name ?? "";

    /// <summary>Speed, loop and time of a clip. For an unknown name it is that of an empty clip which never plays.</summary>
    public ClipState this[string name] => StateOf(name) ?? new ClipState(new Clip());

    public bool Has(string name) => StateOf(name) is not null;
    public float Length(string? name = null) => StateOf(name)?.Length ?? 0;
    public bool IsPlaying(string name) => current?.Clip.Name == name;

    /// <summary>Takes the place of a clip of the same name.</summary>
    public void Add(Clip clip, string? name = null)
    {
        name ??= clip.Name;
        Clips.RemoveAll(one => one.Name == name);
        states.Remove(name);
        Clips.Add(new Clip(name, clip.Length, clip.Loop, clip.Tracks));
    }

    /// <summary>From its beginning, also when it plays already; the first pose is taken inside the call.</summary>
    public bool Play(string? name = null) => Begin(StateOf(name), 0);

    /// <summary>Glides from the present pose into the clip. One that plays already just goes on.</summary>
    public bool CrossFade(string name, float seconds = 0.3f) => IsPlaying(name) || Begin(StateOf(name), seconds);

    /// <summary>Everything stays where it is.</summary>
    public void Stop() => current = null;

    protected internal override void OnEnabled()
    {
        if (PlayOnEnable && (!Playing || current == StateOf(null)))
            startedByItself = Play();
    }

    // It starts anew when shown, so the idle motions of hidden views cost nothing.
    protected internal override void OnDisabled()
    {
        if (startedByItself)
            Stop();
    }

    internal static void StepAll()
    {
        for (int i = 0, count = running.Count; i < count; i++)
        {
            try { running[i].Step(); }
            catch (Exception error)
            {
                running[i].Stop();
                Journal.Write(error);
            }
        }
        running.RemoveAll(static player => !(player.listed = player.Playing && player != null));
    }

    bool Begin(ClipState? state, float fadeSeconds)
    {
        if (state is null)
            return false;
        state.Channels ??= Array.ConvertAll(state.Clip.Tracks, ChannelOf);
        foreach (var channel in state.Channels)
            channel?.BeginFade();
        state.Time = state.Speed < 0 ? state.Length : 0;
        current = state;
        fade = 0;
        fadeLength = fadeSeconds;
        startedByItself = false;
        if (!listed)
            running.Add(this);
        listed = true;
        Pose(state, 0);
        return true;
    }

    void Step()
    {
        if (current is not { } state || Gone || !Enabled)
            return;
        float seconds = Clock.Delta * state.Speed;
        fade += Clock.Delta;
        if (!state.Advance(seconds))
        {
            current = null;
            fade = fadeLength;
        }
        Pose(state, seconds);
    }

    void Pose(ClipState state, float seconds)
    {
        float share = fade < fadeLength ? fade / fadeLength : 1;
        var tracks = state.Clip.Tracks;
        for (int i = 0; i < tracks.Length; i++)
            state.Channels![i]?.Write(tracks[i].At(state.Time), share);
        Journal.Guard(Posed, seconds);
    }

    ClipState? StateOf(string? name)
    {
        name ??= Default == "" && Clips.Count > 0 ? Clips[0].Name : Default;
        if (states.TryGetValue(name, out var state))
            return state;
        foreach (var clip in Clips)
            if (clip.Name == name)
                return states[name] = new ClipState(clip);
        return null;
    }

    Channel? ChannelOf(Track track)
    {
        if (channels.TryGetValue((track.Path, track.Property), out var channel))
            return channel;
        channel = Channel.Bind(Node, track);
        if (channel is null)
            Journal.Write($"A clip of {Node.Name} finds no {track.Property} at \"{track.Path}\"", Severity.Warning);
        return channels[(track.Path, track.Property)] = channel;
    }
}
