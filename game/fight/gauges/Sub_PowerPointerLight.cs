/// <summary>The three marks on the power bar. When the bar passes one, that one and those before it flash.</summary>
public sealed class Sub_PowerPointerLight : Component
{
    const float UpSeconds = 0.2f, HoldSeconds = 0.2f, DownSeconds = 0.5f, AllSeconds = UpSeconds + HoldSeconds + DownSeconds;

    public Widget[] m_lights = [];

    int _iPowerPoint;
    float _fCalcuAlpha = AllSeconds;

    protected override void OnFrame()
    {
        if (_fCalcuAlpha < AllSeconds)
            Show(_fCalcuAlpha + Clock.Delta);
    }

    /// <summary>How many marks the bar has passed.</summary>
    public void Reach(int points)
    {
        if (points > _iPowerPoint)
            _fCalcuAlpha = 0;
        _iPowerPoint = points;
    }

    public void Reset()
    {
        _iPowerPoint = 0;
        Show(AllSeconds);
    }

    void Show(float seconds)
    {
        _fCalcuAlpha = seconds;
        float alpha = Maths.Share(0, UpSeconds, seconds) - Maths.Share(UpSeconds + HoldSeconds, AllSeconds, seconds);
        for (int i = 0; i < m_lights.Length; i++)
            m_lights[i].Alpha = i < _iPowerPoint ? alpha : 0;
    }
}
