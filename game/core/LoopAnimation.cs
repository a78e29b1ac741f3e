/// <summary>A value that climbs from 0 to 1 and falls back, over and over, in real time. Its owner steps it once a frame.</summary>
public sealed class LoopAnimation(float max, ActionGeneric<float>? onValue = null)
{
    ActionGeneric<float>? m_delegateAni = onValue;
    ActionDefault? m_delegateLoopAfter;
    float m_time_cur;
    double m_time_last;
    bool rising = true;

    public static LoopAnimation Empty => new(1);

    public bool IsPlay { get; private set; }
    /// <summary>Seconds for one way.</summary>
    public float Max { get; set; } = max;
    public float Value => m_time_cur / Max;

    /// <summary>Goes on from where it stood, rising.</summary>
    public void Play()
    {
        IsPlay = rising = true;
        m_time_last = Clock.RealTime;
    }

    public void Stop() => IsPlay = false;
    public void Reset() => m_time_cur = 0;
    public void SetAni(ActionGeneric<float>? onValue) => m_delegateAni = onValue;
    public void SetAni(ActionGeneric<float>? onValue, ActionDefault? afterLoop) => (m_delegateAni, m_delegateLoopAfter) = (onValue, afterLoop);

    public void Step()
    {
        if (!IsPlay)
            return;
        float passed = (float)(Clock.RealTime - m_time_last);
        m_time_last = Clock.RealTime;
        m_time_cur = Math.Clamp(m_time_cur + (rising ? passed : -passed), 0, Max);
        if (rising)
            rising = m_time_cur < Max;
        else if (m_time_cur <= 0)
        {
            rising = true;
            m_delegateLoopAfter?.Invoke();
        }
        m_delegateAni?.Invoke(Value);
    }
}
