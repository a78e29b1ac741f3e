/// <summary>How to fish, in five pages. It opens at the fourth.</summary>
public class ViewTiny_Guide : IView_Tiny
{
    /// <summary>
    /// Zero-based, so the label starts at "4/5" with five pages. The index only ever goes up, so
    /// the pages before it are not shown.
    /// </summary>
    const int FirstPage = 3;
    const float TurnSeconds = 0.5f, ButtonSeconds = 0.2f, CloseLock = 1.25f;

    public Widget[] m_arrGoPage = [];
    public OnclickEnhance m_btnIsee, m_btnClose;
    public Label m_lblProgress;

    int _iPageIdx = FirstPage;

    public void ShowIt() => ViewEffectCtrl.Show_TinyA2(this);

    public void CloseIt()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        // Tested before the flag is cleared below, so only the close that ends the first guide
        // asks for the 1.25-second lock.
        if (PreStart.FirstGuide)
            ViewMask.LockSecond(CloseLock);
        PreStart.FirstGuide = false;
        ViewEffectCtrl.Close_TinyA3(this, InGameUICtrl.InGameAction.m_btnReGuide.Node.WorldPosition);
    }

    public override void In()
    {
        base.In();
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
        foreach (var (index, page) in m_arrGoPage.Index())
            page.Alpha = index == _iPageIdx ? 1 : 0;
        ShowProgress();
        NameButton();
    }

    public override void OnTinyEscape()
    {
        if (!PreStart.FirstGuide)
            CloseIt();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnIsee.onClick = _ => _GuideNext();
        m_btnClose.onClick = _ => CloseIt();
        // During the first guide the way out is m_btnIsee on the last page, since OnTinyEscape
        // refuses then too.
        m_btnClose.Node.Active = !PreStart.FirstGuide;
    }

    void _GuideNext()
    {
        if (_iPageIdx == m_arrGoPage.Length - 1)
            CloseIt();
        else
            StartRoutine(Turn());
    }

    /// <summary>
    /// Both pages cross-fade while the button fades out, and only the button's fade is awaited. It
    /// stays disabled for that half second, so a second tap cannot start another turn and push the
    /// index past the last page. Its text changes while it is invisible.
    /// </summary>
    Steps Turn()
    {
        m_arrGoPage[_iPageIdx].FadeTo(0, TurnSeconds);
        m_arrGoPage[++_iPageIdx].FadeTo(1, TurnSeconds);
        ShowProgress();
        m_btnIsee.isEnabled = false;
        yield return m_btnIsee.Sprite.FadeTo(0, TurnSeconds);
        m_btnIsee.isEnabled = true;
        NameButton();
        m_btnIsee.Sprite.FadeTo(1, ButtonSeconds);
    }

    void ShowProgress() => m_lblProgress.Text = $"{_iPageIdx + 1}/{m_arrGoPage.Length}";

    /// <summary>
    /// The number is padded to two digits: index 3 gives "_Guide_04".
    /// </summary>
    void NameButton() => m_btnIsee.SetText($"_Guide_{_iPageIdx + 1:D2}");
}
