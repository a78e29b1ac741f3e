/// <summary>Offers a video for a reward. Every use makes a new one.</summary>
public sealed class ViewTiny_AdSellFish : IView_Tiny
{
    const int Depth = 100;

    /// <summary>The newest.</summary>
    public static ViewTiny_AdSellFish Instance;

    public Label m_lblTitle, m_lblContent, m_lblRemain;
    public OnclickEnhance m_btnVideo, m_btnCancel;

    /// <summary>The player wants the video.</summary>
    public ActionGeneric<ViewTiny_AdSellFish>? ActJudge;
    /// <summary>He does without it. The Back key says so only where BackDeclines; elsewhere it takes the question away.</summary>
    public ActionGeneric<ViewTiny_AdSellFish>? ActHide;
    /// <summary>When it has gone.</summary>
    public ActionDefault? m_actDefultHide;

    public bool BackDeclines;

    bool closing;

    public static ViewTiny_AdSellFish InstantiateIt() => SingleView<ViewTiny_AdSellFish>.New;

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        bDestroyOnClose = true;
        m_btnVideo.onClick = _ => ActJudge?.Invoke(this);
        m_btnCancel.onClick = _ =>
        {
            Hide();
            ActHide?.Invoke(this);
        };
    }

    public void TitleText(string text) => m_lblTitle.Text = LocalizationFish.Get(text);
    public void ContentText(string text) => m_lblContent.Text = LocalizationFish.Get(text);
    public void RemainTimes(int times) => m_lblRemain.Text = times < 0 ? "" : LocalizationFish.Get("剩余 [00ff00]{0}[-] 次", times);

    public void Show()
    {
        mPanel.Depth = Depth;
        ViewEffectCtrl.Show_TinyA1(this);
    }

    /// <summary>While the game's time stands still.</summary>
    public void PauseShow()
    {
        mPanel.Depth = Depth;
        ViewEffectCtrl.Show_TinyPause(this);
    }

    public void Hide(bool isPause = false)
    {
        if (!closing)
            PreStart.GoCoroutine(Close(isPause));
    }

    public override void OnTinyEscape()
    {
        if (BackDeclines)
            m_btnCancel.CallClick();
        else
            Hide();
    }

    public override void Out()
    {
        base.Out();
        m_actDefultHide?.Invoke();
    }

    Steps Close(bool isPause)
    {
        closing = true;
        // One answer only.
        m_btnVideo.col.Enabled = m_btnCancel.col.Enabled = false;
        yield return NextFrame;
        if (isPause)
            ViewEffectCtrl.Close_TinyPause(this);
        else
            ViewEffectCtrl.Close_TinyA1(this);
    }
}
