// What the lessons ask of the reel.
public sealed partial class ViewInGame_MainCtrl
{
    /// <summary>The first lesson takes no cast with so few lamps.</summary>
    const int WeakLamps = 4;
    const float RefusalSeconds = 0.7f, ResumeSeconds = 0.2f;

    bool VeMu_flag;

    static bool VeMu_Shaking => VeMu_TutorialOneController.IsOn && InGameUICtrl.GetCtrl_CastPower._iIdx <= WeakLamps;

    public void ShowReelButtonInTutorial(ActionDefault delShowAfter)
    {
        m_widgetAll.Node.Active = _reelCollider.Enabled = true;
        if (Node.ActiveInTree)
            StartRoutine(PreStart.WaitNet(delShowAfter, 0));
        else
            delShowAfter();
    }

    public void HideReelButtonInTutorial()
    {
        m_widgetAll.Node.Active = _reelCollider.Enabled = false;
        OnReelPress(null, false);
    }

    public void ActiveReelButtonInTutorial()
    {
        ResetReelButtonPos();
        m_tmReelButton.Active = true;
    }

    public void ResetReelButtonPos()
    {
        ResetReelPosition();
        m_widgetAll.Node.Active = _reelCollider.Enabled = true;
    }

    public void Grey(bool grey) => Fade(grey ? IdleAlpha : 1);

    /// <summary>The reel shakes its head, and the meter stands still for a moment.</summary>
    Steps VeMu_DidShaking()
    {
        if (VeMu_flag || Lesson.Running == null)
            yield break;
        var (meter, banner) = (InGameUICtrl.GetCtrl_CastPower, Lesson.Running.Pointers.Banner);
        (VeMu_flag, meter.m_bRunning) = (true, false);
        InGameCoreCtrl.SafePlayEffectSound(INGAME_EFFECT_SOUND.TensionWarning);
        banner.Write(LocalizationFish.Get("_CastAgain"));
        BeginShake(amplitude: 15, decrement: 3, phase: 30, increment: 80);
        for (float passed = 0; passed < RefusalSeconds; passed += Clock.Delta)
        {
            Shake(Vector3.UnitX);
            yield return NextFrame;
        }
        ResetReelPosition();
        yield return Seconds(ResumeSeconds);
        banner.Write(LocalizationFish.Get("_CastAtPowerMax_Color"));
        meter.m_bRunning = true;
        // Else a finger that drums would stop the meter again before it has moved.
        yield return Until(() => !VeMu_Shaking);
        VeMu_flag = false;
    }
}
