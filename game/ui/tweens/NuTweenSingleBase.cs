/// <summary>A tween of one value, shaped by a curve.</summary>
public abstract class NuTweenSingleBase : NuTweenBase
{
    /// <summary>The curve's value itself counts, or moves the start by a delta; the end value is not used.</summary>
    public bool fixedValue;
    public Action? onFinished;

    Curve? curve;

    public Curve Curve
    {
        get => curve ??= NuCurveStor.GetCurve(curveName);
        set => curve = value;
    }

    public void SetCurve(string name)
    {
        curveName = name;
        curve = null;
    }

    public override void Clone(NuTweenBase target)
    {
        base.Clone(target);
        if (target is NuTweenSingleBase single)
            Curve = single.Curve;
    }

    protected abstract void UpdateValue(float percent);

    protected override void OnFrame()
    {
        if (pause || !isPlaying)
            return;
        bool forward = isForwardPlaying;
        if (Advance())
        {
            UpdateValue(Curve.At(timer));
            CheckEvent();
        }
        if (forward ? timer >= 1 : timer <= 0)
            EndPass(forward);
        InvokeSavedEvents();
    }

    void EndPass(bool wasForward)
    {
        StopPlay();
        if (playType == PlayType.Clamp || --currentRemainTimes == 0)
        {
            onFinished?.Invoke();
            return;
        }
        bool forward = playType == PlayType.Circle ? wasForward : !wasForward;
        playIndex = forward ? Direction.Forward : Direction.Backward;
        timer = forward ? 0 : 1;
    }
}
