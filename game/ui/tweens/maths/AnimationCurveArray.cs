/// <summary>A curve for each axis. One that is not given eases in and out.</summary>
public abstract record AnimationCurveArray
{
    protected static Curve Eased => Curve.EaseInOut(0, 0, 1, 1);
}

public sealed record AnimationCurveArray2(Curve x, Curve y) : AnimationCurveArray
{
    public AnimationCurveArray2() : this(Eased, Eased) { }

    public static implicit operator AnimationCurveArray3(AnimationCurveArray2 flat) => new(flat.x, flat.y);
    public static implicit operator AnimationCurveArray2(AnimationCurveArray3 deep) => new(deep.x, deep.y);
}

public sealed record AnimationCurveArray3(Curve x, Curve y, Curve z) : AnimationCurveArray
{
    public AnimationCurveArray3() : this(Eased, Eased) { }
    public AnimationCurveArray3(Curve x, Curve y) : this(x, y, Eased) { }
}

public sealed record AnimationCurveArray4(Curve x, Curve y, Curve z, Curve w) : AnimationCurveArray
{
    public AnimationCurveArray4() : this(Eased, Eased, Eased, Eased) { }
}
