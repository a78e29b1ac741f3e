/// <summary>One flash of a widget: it waits, fades up and fades down.</summary>
public sealed class FrameStyle(Widget widget, float fWaitTime, float fUpTime, float fDownTime)
{
    float fCurrTime;

    public bool Run { get; private set; }

    public void Begin()
    {
        Stop();
        Run = true;
    }

    public void Stop()
    {
        widget.Alpha = fCurrTime = 0;
        Run = false;
    }

    public void Update()
    {
        if (!Run)
            return;
        fCurrTime += Clock.Delta;
        float peak = fWaitTime + fUpTime;
        // The rise less the fall: with 1 s of waiting, 2 s up and 4 s down, the alpha is 0.5 - 0
        // at 2 s, 1 - 0 at 3 s and 1 - 0.5 at 5 s.
        widget.Alpha = Maths.Share(fWaitTime, peak, fCurrTime) - Maths.Share(peak, peak + fDownTime, fCurrTime);
        Run = fCurrTime < peak + fDownTime;
    }
}
