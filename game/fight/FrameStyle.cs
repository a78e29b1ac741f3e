/// <summary>Fades a widget in and out once, after a delay. Its owner calls Update each frame while it runs.</summary>
public sealed class FrameStyle
{
    public Widget widget;

    float fWaitTime, fUpTime, fDownTime, fCurrTime, fCurrWaitTime;
    bool bUp;

    public bool Run { get; private set; }

    /// <summary>
    /// Needs widget to be set already, because its Alpha is written here.
    /// </summary>
    public void Init(float waitTime, float upTime, float downTime)
    {
        (fWaitTime, fUpTime, fDownTime) = (waitTime, upTime, downTime);
        widget.Alpha = fCurrTime = 0;
        Run = false;
    }

    public void Begin()
    {
        Run = bUp = true;
        fCurrWaitTime = fWaitTime;
    }

    public void Update()
    {
        if (fCurrWaitTime > 0)
            fCurrWaitTime -= Clock.Delta;
        else if (bUp)
        {
            fCurrTime += Clock.Delta;
            widget.Alpha = Maths.Clamp01(fCurrTime / fUpTime);
            // Starts the fade-out timer full, so alpha falls from 1: with fDownTime 2, one second
            // later it is 0.5.
            if (fCurrTime >= fUpTime)
                (bUp, fCurrTime) = (false, fDownTime);
        }
        else
        {
            fCurrTime -= Clock.Delta;
            widget.Alpha = Maths.Clamp01(fCurrTime / fDownTime);
            // Ends the run on the step that brings the timer to zero or below, where the clamp has
            // already set alpha to exactly 0.
            Run = fCurrTime > 0;
        }
    }
}
