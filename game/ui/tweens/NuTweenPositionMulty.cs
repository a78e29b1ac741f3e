/// <summary>Moves its node evenly from start to end, and on each axis aside by a curve of its own: an arc, a wave.</summary>
public class NuTweenPositionMulty : NuTweenMultyBase
{
    public Vector3 from, to;
    /// <summary>How far aside it stands where a curve is 1.</summary>
    public Vector3 delta;
    /// <summary>These come back whenever the tween is switched on.</summary>
    public Curve selfUseX = new(), selfUseY = new(), selfUseZ = new();
    public bool changeGlobal;

    public AnimationCurveArray3 Curves
    {
        get => curves is [var x, var y, var z] ? new(x, y, z) : Curves = new();
        set => curves = [value.x, value.y, value.z];
    }

    public void SetCurveX(Curve curve) => Curves = Curves with { x = curve };
    public void SetCurveY(Curve curve) => Curves = Curves with { y = curve };
    public void SetCurveZ(Curve curve) => Curves = Curves with { z = curve };
    public void SetCurveX(string name) => SetCurveX(GetCurve(name));
    public void SetCurveY(string name) => SetCurveY(GetCurve(name));
    public void SetCurveZ(string name) => SetCurveZ(GetCurve(name));

    public override void Clone(NuTweenBase target)
    {
        base.Clone(target);
        if (target is NuTweenPositionMulty other)
            (from, delta, to, changeGlobal, Curves) = (other.from, other.delta, other.to, other.changeGlobal, other.Curves);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Curves = new(selfUseX, selfUseY, selfUseZ);
    }

    protected override void UpdateValue(ReadOnlySpan<float> deltaValues, float time) => Put(Vector3.Lerp(from, to, time) + delta * new Vector3(deltaValues));
    protected override void PutAt(bool end) => Put(end ? to : from);

    void Put(Vector3 point)
    {
        if (changeGlobal)
            Node.WorldPosition = point;
        else
            Node.Position = point;
    }
}
