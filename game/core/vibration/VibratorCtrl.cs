/// <summary>Shakes the device at the telling moments of a fight, where it can shake and the player has not switched it off.</summary>
public sealed class VibratorCtrl : Component
{
    const long Pulse = 50;

    readonly Vibrator _vibrator = new();
    float _fTensionValue, _fLastInterval;

    public static VibratorCtrl Instance => field != null ? field : field = new Node("VibrationSingleton") { KeptAlive = true }.Add<VibratorCtrl>();

    /// <summary>The tension that the pulses follow, 0 to 1; below 0 they are off.</summary>
    public static void TesionValueTo(float tension) => Instance._fTensionValue = tension;

    static bool IsOn => UserInfo.SetData.m_bVIB;

    protected override void OnPause(bool paused) => _vibrator.Cancel();
    protected override void OnQuit() => _vibrator.Cancel();

    public void Vibe(long milliseconds)
    {
        if (IsOn)
            _vibrator.Vibrate(milliseconds);
    }

    /// <param name="pattern">Milliseconds of rest and of shaking, in turn.</param>
    /// <param name="repeat">Where to start over; -1 plays it once.</param>
    public void VibePattern(long[] pattern, int repeat)
    {
        if (IsOn)
            _vibrator.VibratePattern(pattern, repeat);
    }

    /// <summary>Once in each frame of reeling: the tighter the line, the faster it pulses.</summary>
    public void VibrateWithTension()
    {
        if (_fTensionValue < 0)
            return;
        _fLastInterval += Clock.Delta;
        float gap = 1 - _fTensionValue;
        if (_fLastInterval <= gap * (gap is > 0.15f and < 0.8f ? 2.5f : 2) || !IsOn)
            return;
        Vibe(Pulse);
        _fLastInterval = 0;
    }
}
