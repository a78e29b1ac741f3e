/// <summary>Warns before a line is lost: the screen's edge turns blue when it is slack; when it is tight, red, and the line creaks.</summary>
public sealed class SubCtrl_TensionCaution : Component
{
    /// <summary>From here on the line is too tight.</summary>
    public const float HighLimit = 0.85f;
    const float NoTension = 0.001f, LowLimit = 0.2f;
    /// <summary>Alpha for each unit of the ratio beyond a limit.</summary>
    const float PictureGain = 10, ScreenGain = 7;
    /// <summary>Good players ride the power zone, so the creak is repeated only above it.</summary>
    const float CreakAgainAbove = 0.94f, CreakSeconds = 0.75f;

    public Widget m_sprLow, m_sprHigh, m_sprScreen;
    public Colour m_colourLow, m_colourHigh;

    Tension_CautionState _eCautionState;
    double lastCreak = double.NegativeInfinity;

    protected override void OnFrame()
    {
        float ratio = EquipInfo.m_fCurTensRate;
        switch (_eCautionState)
        {
            case Tension_CautionState.Safety when !TUI_WorldSphere.sm_bTutorial:
                Watch(ratio);
                break;
            case Tension_CautionState.Low:
                Warn(m_sprLow, m_colourLow, LowLimit - ratio);
                break;
            case Tension_CautionState.High:
                Warn(m_sprHigh, m_colourHigh, ratio - HighLimit);
                if (ratio > CreakAgainAbove && InGameStateCtrl.GETCurrent != STATE_INGAME.LineBreakingNoti)
                    Creak();
                break;
            case Tension_CautionState.Out:
                EquipInfo.m_fCurTensRate = 0;
                break;
        }
    }

    public void JudgeState(Tension_CautionState s)
    {
        if (s == _eCautionState)
            return;
        _eCautionState = s;
        if (s == Tension_CautionState.Nil)
            return;
        m_sprLow.Node.Active = s == Tension_CautionState.Low;
        m_sprHigh.Node.Active = s == Tension_CautionState.High;
        m_sprScreen.Node.Active = s is Tension_CautionState.Low or Tension_CautionState.High;
        m_sprLow.Alpha = m_sprHigh.Alpha = m_sprScreen.Alpha = 0;
    }

    void Watch(float ratio)
    {
        if (ratio is > NoTension and < LowLimit)
        {
            JudgeState(Tension_CautionState.Low);
        }
        else if (ratio > HighLimit)
        {
            JudgeState(Tension_CautionState.High);
            Creak();
        }
    }

    void Warn(Widget picture, Colour colour, float beyond)
    {
        if (beyond < 0)
        {
            JudgeState(Tension_CautionState.Safety);
            return;
        }
        picture.Alpha = Math.Min(beyond * PictureGain, 1);
        m_sprScreen.Colour = colour with { A = Math.Min(beyond * ScreenGain, 1) };
    }

    void Creak()
    {
        if (Clock.Time - lastCreak < CreakSeconds)
            return;
        lastCreak = Clock.Time;
        InGameCoreCtrl.Instance.PlayEffectSound(INGAME_EFFECT_SOUND.TensionWarning);
    }
}
