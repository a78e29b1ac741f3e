namespace Platform;

/// <summary>Plays clips. It keeps its own time, so it behaves the same without a sound card; without a clip every call is harmless.</summary>
public sealed class SoundSource : Component
{
    double ends;

    /// <summary>Told of every clip that starts, also without a sound card.</summary>
    public static event Action<SoundClip>? Started;

    /// <summary>Setting another clip stops the source.</summary>
    public SoundClip? Clip
    {
        get;
        set
        {
            if (field != value)
                Stop();
            field = value;
        }
    }

    public bool Loop;
    public float Volume = 1;
    public float Pitch = 1;
    /// <summary>0 is the most important; when all voices are busy the highest number gives way.</summary>
    public int Priority = 128;
    public bool PlayWhenEnabled;
    /// <summary>Seconds in which it swells at its start and dies away at its stop.</summary>
    public float Fade;
    /// <summary>Seconds of the clip that a loop leaves out the first time.</summary>
    public float Entrance;

    public bool IsPlaying => Clock.RealTime < ends;

    /// <summary>From the beginning, also when it was playing.</summary>
    public void Play()
    {
        Stop();
        Start(Clip, Loop);
    }

    /// <summary>On top of whatever is playing.</summary>
    public void PlayOnce(SoundClip? clip) => Start(clip, loop: false);

    public void Stop()
    {
        ends = 0;
        Speaker.Stop(this);
    }

    protected internal override void OnEnabled()
    {
        if (PlayWhenEnabled)
            Play();
    }

    protected internal override void OnDisabled() => Stop();

    void Start(SoundClip? clip, bool loop)
    {
        if (clip is null || !ActiveAndEnabled)
            return;
        ends = Math.Max(ends, loop ? double.PositiveInfinity : Clock.RealTime + clip.Seconds / Pitch);
        Speaker.Play(this, clip, loop);
        Journal.Guard(Started, clip);
    }
}
