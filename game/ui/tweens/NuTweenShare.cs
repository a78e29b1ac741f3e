/// <summary>A tween of a share from 0 to 1. A curve that overshoots does not carry it beyond its ends.</summary>
public abstract class NuTweenShare : NuTweenValue<float>
{
    const float Near = 0.1f;

    protected NuTweenShare() => to = 1;

    protected override void UpdateValue(float percent) => Value = fixedValue ? percent : float.Lerp(from, to, Math.Clamp(percent, 0, 1));
    protected override bool IsAt(float end) => Math.Abs(Value - end) < Near;
}

/// <summary>Fades the widget on its node.</summary>
public class NuTweenAlpha : NuTweenShare
{
    public float Alpha { get => mSprite.Alpha; set => mSprite.Alpha = value; }

    protected override float Value { get => Alpha; set => Alpha = value; }

    Widget mSprite => field != null ? field : field = Node.Get<Widget>();
}

/// <summary>Fades the sound source on its node.</summary>
public class NuTweenVolume : NuTweenShare
{
    protected override float Value { get => Node.Get<SoundSource>().Volume; set => Node.Get<SoundSource>().Volume = value; }
}

/// <summary>Fills or empties the picture on its node. This one follows a curve that overshoots.</summary>
public class NuTweenFillAmount : NuTweenShare
{
    protected override float Value { get => Node.Get<Artwork>().FillAmount; set => Node.Get<Artwork>().FillAmount = value; }

    protected override void UpdateValue(float percent) => Value = fixedValue ? percent : float.Lerp(from, to, percent);
}
