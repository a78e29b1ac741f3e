/// <summary>The gauge at the top of a fight. This half shows the tension of the line; the other is the power bar below it.</summary>
public sealed partial class SubCtrl_Tension : VeMu_SingletonVT<SubCtrl_Tension>
{
    const float RockSpeed = 0.15f, RockReach = 0.007f;
    /// <summary>The gauge comes back so many times faster than it sinks.</summary>
    const float RiseRate = 4;
    const float BurstSwell = 1.15f, BurstSwellSeconds = 0.36f, BurstShakeSeconds = 0.3f, BurstFrameSeconds = 0.04f, BurstFadeSeconds = 0.28f;

    /// <summary>
    /// The first is in degrees a second: 3105 and 3735, or about 8.6 and 10.4 swings. The unequal
    /// speeds keep the shake from running along one straight line.
    /// </summary>
    static readonly Vector2 m_vAngleIncVal = new Vector2(69, 83) * 45, ReelShake = new(1.5f, 0.7f), BurstShake = new(10, 7);
    /// <summary>Where the gauge has sunk to after a second of reeling.</summary>
    static readonly Vector3 vReelOnMax = new(0, -60, 0);
    static readonly Vector3 BurstDrop = new(0, -21.4f, 0);
    static readonly string[] burstPictures =
        ["Atlas_FishStrike_2", "Atlas_FishStrike_3", "Atlas_FishStrike_4", "Atlas_FishStrike_5", "Atlas_FishStrike_6"];

    public SubCtrl_BendValue2 m_sprTension;
    public Widget m_widgetAll, m_widgetTensioBar;
    public Node mTmShake;
    public Sprite m_sprBoom;
    public ParticleEmitter m_splinters;

    Vector2 m_vAngle;
    float fReelRotTime, _fRockFloat, _fCurrTensionRatio, _fCurrTensionAlphaTime;
    bool m_bVibUp = true, _bTensionAlphaUp = true, _bOnWaitOutTime;

    public float TensionValue
    {
        get => m_sprTension.ValueTo;
        set => m_sprTension.ValueTo = value;
    }

    static InGameCoreCtrl _InGamCoreCtrl => InGameCoreCtrl.Instance;

    protected override void OnFrame()
    {
        if (m_ePowerState == POWER_STATE.Invalid)
            return;
        powerFrames[m_ePowerState](this);
        // The power bar above runs even while the gauge bursts. Reel and pulse are held back, for
        // they would write over the shake and the alpha that Burst sets.
        if (_bOnWaitOutTime || (_InGamCoreCtrl.m_ElementCtrl_Fish != null && _InGamCoreCtrl.m_ElementCtrl_Fish.IsPauseForBeginner))
            return;
        FollowReel();
        PulseFill();
    }

    /// <summary>Shows the ratio; the float rocks a little round it.</summary>
    public void TensionValueTo(float ratio)
    {
        RockTensionValue();
        TensionValue = ratio + _fRockFloat;
        // The ratio is kept without the rocking, so that the pulse of the fill does not tremble
        // with it.
        _fCurrTensionRatio = ratio;
        VibratorCtrl.TesionValueTo(ratio);
    }

    void RockTensionValue()
    {
        _fRockFloat += (m_bVibUp ? RockSpeed : -RockSpeed) * Clock.Delta;
        if (MathF.Abs(_fRockFloat) > RockReach)
        {
            // The side that was reached sets the direction, and the value is put back on the
            // limit, so the next step leads inwards: 0.0085 becomes 0.007 and turns down.
            m_bVibUp = _fRockFloat < 0;
            _fRockFloat = MathF.CopySign(RockReach, _fRockFloat);
        }
    }

    public void Ready()
    {
        // A burst may be stopped halfway. Its fade is killed before the alpha is set back, and
        // EndBurst is called here for the steps that the routine did not reach.
        StopRoutines();
        Tween.KillAll(m_widgetAll);
        ResetPower();
        TensionValue = 0;
        fReelRotTime = 0;
        m_widgetAll.Alpha = 1;
        EndBurst();
    }

    /// <summary>The line has snapped: the gauge bursts and fades.</summary>
    public void Out() => StartRoutine(Burst());

    void FollowReel()
    {
        bool turning = _InGamCoreCtrl.GetReelRotAngle() > 0;
        // A full second of reeling is undone in a quarter of one. The clamped value scales both
        // shake and sinking: half a second puts the gauge 30 units down.
        fReelRotTime = Maths.Clamp01(fReelRotTime + (turning ? 1 : -RiseRate) * Clock.Delta);
        if (turning)
            _ShakeBar(ReelShake * fReelRotTime);
        Node.Position = vReelOnMax * fReelRotTime;
    }

    void PulseFill()
    {
        _fCurrTensionAlphaTime = Maths.Clamp01(_fCurrTensionAlphaTime + (_bTensionAlphaUp ? 2 : -1) * Clock.Delta);
        // The clamp lands exactly on 0 or 1, so the comparison holds. The way up takes half a
        // second, the way down a whole one.
        if (_fCurrTensionAlphaTime == (_bTensionAlphaUp ? 1 : 0))
            _bTensionAlphaUp = !_bTensionAlphaUp;
        // At a ratio of 0.5 the alpha swings between 0.1 and 0.9.
        m_widgetTensioBar.Alpha = _fCurrTensionRatio * 0.2f + 0.8f * _fCurrTensionAlphaTime;
    }

    void _ShakeBar(Vector2 reach)
    {
        m_vAngle += m_vAngleIncVal * Clock.Delta;
        m_vAngle = new(m_vAngle.X % 360, m_vAngle.Y % 360);
        mTmShake.Position = new(Vector2.Sin(m_vAngle * Maths.Radians) * reach, 0);
    }

    Steps Burst()
    {
        _bOnWaitOutTime = true;
        TensionValue = 1;
        m_splinters.Play();
        m_widgetAll.Alpha = m_widgetTensioBar.Alpha = 1;
        m_sprTension.Node.MoveTo(BurstDrop, BurstSwellSeconds);
        m_sprTension.Node.ScaleTo(BurstSwell, BurstSwellSeconds);
        for (float passed = 0; passed < BurstShakeSeconds; passed += Clock.Delta)
        {
            _ShakeBar(BurstShake);
            // The first 0.04 s show no picture, as the index is -1. At 0.09 s it is 1, the second
            // picture; from 0.24 s on the list is used up.
            int frame = (int)(passed / BurstFrameSeconds) - 1;
            m_sprBoom.SpriteName = frame >= 0 && frame < burstPictures.Length ? burstPictures[frame] : "";
            yield return NextFrame;
        }
        // The alpha stays at 0 after the fade; Ready brings the gauge back.
        yield return m_widgetAll.FadeTo(0, BurstFadeSeconds);
        EndBurst();
    }

    void EndBurst()
    {
        m_sprTension.Node.ResetPose();
        m_sprBoom.SpriteName = "";
        _bOnWaitOutTime = false;
    }
}
