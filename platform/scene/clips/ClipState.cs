namespace Platform;

/// <summary>How one player plays one clip.</summary>
public sealed class ClipState
{
    internal readonly Clip Clip;
    internal Channel?[]? Channels;

    internal ClipState(Clip clip)
    {
        Clip = clip;
        Loop = clip.Loop;
    }

    /// <summary>Below 0 it plays backwards, from the end.</summary>
    public float Speed { get; set; } = 1;
    public bool Loop { get; set; }
    /// <summary>Seconds into the clip.</summary>
    public float Time { get; set; }
    public float Length => Clip.Length;

    /// <summary>False when a clip that plays once has reached its end.</summary>
    internal bool Advance(float seconds)
    {
        Time += seconds;
        if (Loop)
        {
            Time = Length > 0 ? Time - MathF.Floor(Time / Length) * Length : 0;
            return true;
        }
        float end = Speed < 0 ? 0 : Length;
        if ((Speed < 0 ? Time - end : end - Time) > Clock.Rounding)
            return true;
        Time = end;
        return false;
    }
}
