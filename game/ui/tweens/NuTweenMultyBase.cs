/// <summary>A tween with a curve for each of its values. It makes one pass, and only forward.</summary>
public abstract class NuTweenMultyBase : NuTweenBase
{
    protected Curve[] curves = [];

    public override void Clone(NuTweenBase target)
    {
        base.Clone(target);
        if (target is NuTweenMultyBase multy)
            curves = multy.curves;
    }

    protected abstract void UpdateValue(ReadOnlySpan<float> deltaValues, float time);

    protected override void OnFrame()
    {
        if (pause || !isForwardPlaying || !Advance())
            return;
        Span<float> deltaValues = stackalloc float[curves.Length];
        for (int i = 0; i < curves.Length; i++)
            deltaValues[i] = curves[i].At(timer);
        UpdateValue(deltaValues, timer);
        CheckEvent();
        if (timer >= 1)
            StopPlay();
        InvokeSavedEvents();
    }
}
