/// <summary>A break in the fight: time stands still until the player goes on or lets the fish go.</summary>
public sealed class ViewTiny_GamePause : IView_Tiny
{
    const string GiveUpQuestion = "    进行中的鱼会逃跑\n        确定退出吗？";
    const float CloseSeconds = 0.2f;

    public OnclickEnhance m_btnContinue, m_btnStop;
    public Sprite m_sprFish;
    public NuTweenScale m_tweenScale;

    /// <summary>
    /// Set by the first Close and not cleared again, because the view is destroyed once it has
    /// closed.
    /// </summary>
    bool closing;

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnContinue.onClick = _ => _ContinueClick();
        m_btnStop.onClick = _ => _StopClick();
    }

    public void Show()
    {
        // Stops the clock for the whole game, so every way out has to pass through Close, which
        // sets it back to 1 and not to an earlier value.
        Clock.Scale = 0;
        m_sprFish.SpriteName = (TargetFishInfo.CurFishData.IsFish ? "specimen/" : "") + TargetFishInfo.ShownId;
        m_tweenScale.PlayForward();
        ViewEffectCtrl.Show_TinyPause(this);
    }

    public override void In()
    {
        base.In();
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.Pause);
    }

    public override void OnTinyEscape() => _ContinueClick();

    /// <summary>Lets time run again. With bContinue the line is drawn over the widgets, as in a fight.</summary>
    public void Close(bool bContinue)
    {
        if (closing)
            return;
        closing = true;
        Clock.Scale = 1;
        // The continue button stays live during the fade, but a tap on it ends at the closing
        // check above.
        m_btnStop.col.Enabled = false;
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        if (bContinue)
            CameraSub.SetDepth(InGameStateCtrl.LineBeforeWidgets);
        StartRoutine(_Close());
    }

    /// <summary>
    /// The line comes to the front only if the match is in Fighting; in any other state the camera
    /// depth stays as it is.
    /// </summary>
    void _ContinueClick() => Close(InGameStateCtrl.GETCurrent == STATE_INGAME.Fighting);

    void _StopClick()
    {
        var box = ViewTiny_Common.InstantiateIt();
        box.TitleText("提示");
        box.ContentText(GiveUpQuestion);
        box.m_btnClose.Node.Active = false;
        box.ShowAquaButtons("取消", "确定");
        box.m_btnAquaB.Takes = true;
        // Refusing hides only the question: Close is not called, so the clock stays at 0 and the
        // pause view remains.
        box.ActAquaJudge = _ => box.Hide(isPause: true);
        box.ActJudge1 = (_, _) =>
        {
            box.Hide(isPause: true);
            GiveUp();
        };
        box.PauseShow();
        if (ProtectPlayer3.IsShown)
        {
            ProtectPlayer3.Instance.Exit();
            CameraSub.SetDepth(InGameStateCtrl.LineBehindWidgets);
        }
    }

    void GiveUp()
    {
        // Closes first, so that the clock already runs when the match enters LineBreaking.
        Close(false);
        InGameStateCtrl.SETCurrent = STATE_INGAME.LineBreaking;
    }

    Steps _Close()
    {
        m_tweenScale.PlayReverse();
        mPanel.FadeTo(0, CloseSeconds);
        // Waits exactly as long as the fade takes, so the view is removed only when it can no
        // longer be seen.
        yield return Seconds(CloseSeconds);
        ViewEffectCtrl.Close_TinyPause(this);
    }
}
