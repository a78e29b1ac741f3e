/// <summary>A tween of a share from 0 to 1. A curve that overshoots does not carry it beyond its ends.</summary>
public abstract class NuTweenShare : NuTweenValue<float>
{
    const float Near = 0.1f;

    protected NuTweenShare() => to = 1;

    protected override void UpdateValue(float percent) => Value = fixedValue ? percent : float.Lerp(from, to, Math.Clamp(percent, 0, 1));
    protected override bool IsAt(float end) => Math.Abs(Value - end) < Near;
}

/// <summary>Fades a widget.</summary>
public class NuTweenAlpha : NuTweenShare
{
    /// <summary>The one on its own node, unless another is given.</summary>
    public Widget mSprite { get => field != null ? field : field = Node.Get<Widget>(); set; }

    public float Alpha { get => mSprite.Alpha; set => mSprite.Alpha = value; }

    protected override float Value { get => Alpha; set => Alpha = value; }

    public void ResetSprites() => mSprite = null!;
}

/// <summary>Fades a sound source.</summary>
public class NuTweenVolume : NuTweenShare
{
    /// <inheritdoc cref="NuTweenAlpha.mSprite"/>
    public SoundSource mPlayer { get => field != null ? field : field = Node.Get<SoundSource>(); set; }

    public float Volume { get => mPlayer.Volume; set => mPlayer.Volume = value; }

    protected override float Value { get => Volume; set => Volume = value; }
}

/// <summary>Fills or empties the picture on its node. This one follows a curve that overshoots.</summary>
public class NuTweenFillAmount : NuTweenShare
{
    public float fillAmount { get => Node.Get<Artwork>().FillAmount; set => Node.Get<Artwork>().FillAmount = value; }

    protected override float Value { get => fillAmount; set => fillAmount = value; }

    protected override void UpdateValue(float percent) => Value = fixedValue ? percent : float.Lerp(from, to, percent);
}
