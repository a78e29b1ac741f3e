/// <summary>
/// The message box. Every use makes a new one: set its texts and answers, then Show. It stays until an answer calls Hide.
/// </summary>
public class ViewTiny_Common : IView_Tiny
{
    const int Depth = 100;
    const float PairOffset = 118;

    /// <summary>The newest box.</summary>
    public static ViewTiny_Common Instance;

    public Label m_lblTitle, m_lblContent, m_lblWarning;
    public OnclickEnhance m_btnA, m_btnB, m_btnClose;
    /// <summary>A second pair, hidden until a caller shows it: A is the warm one on the right.</summary>
    public OnclickEnhance m_btnAquaA, m_btnAquaB;
    /// <summary>A picture above the text, for the question before leaving.</summary>
    public Node m_goFarewell;
    public PaperFit m_paper;

    /// <summary>True from m_btnA and m_btnAquaB, false from the close button.</summary>
    public ActionGeneric<ViewTiny_Common, bool>? ActJudge1;
    /// <summary>From m_btnB.</summary>
    public ActionGeneric<ViewTiny_Common>? ActJudge2;
    /// <summary>From m_btnAquaA.</summary>
    public ActionGeneric<ViewTiny_Common>? ActAquaJudge;
    /// <summary>When it starts to close.</summary>
    public ActionGeneric<ViewTiny_Common>? ActHide;
    /// <summary>When it has gone.</summary>
    public ActionDefault? m_actDefultHide;

    bool isNotice, closing;

    public static ViewTiny_Common InstantiateIt() => SingleView<ViewTiny_Common>.New;

    /// <summary>A notice with one button, shown at once.</summary>
    public static ViewTiny_Common InstantiateSimple(string text, ActionDefault? disMissAfterOnce = null, params object[]? para)
    {
        var box = InstantiateIt();
        box.isNotice = true;
        box.ContentText(text, true, para);
        box.m_btnClose.Node.Active = false;
        box.ActJudge1 = (_, _) =>
        {
            disMissAfterOnce?.Invoke();
            box.Hide();
        };
        box.Show();
        return box;
    }

    public static void FastType_NotEnoughGold() => PreStart.Instance.VeMu_GoldMark();
    public static void FastType_NotEnoughCash(int count) => PreStart.Instance.VeMu_JewelMark(count);
    public static void FastType_NotChestNum() => CommonUIReminder.ShowCommonMark("宝箱购买次数耗尽!");

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        bDestroyOnClose = true;
        m_btnClose.onClick = _ => ActJudge1?.Invoke(this, false);
        m_btnA.onClick = m_btnAquaB.onClick = _ => ActJudge1?.Invoke(this, true);
        m_btnB.onClick = _ => ActJudge2?.Invoke(this);
        m_btnAquaA.onClick = _ => ActAquaJudge?.Invoke(this);
        BtnType(isOnce: true);
    }

    public void TitleText(string key, bool isLocalize = true) => m_lblTitle.Text = isLocalize ? LocalizationFish.Get(key) : key;

    public void ContentText(string key, bool isLocalize = true, params object[]? arg) =>
        m_lblContent.Text = isLocalize ? LocalizationFish.Get(key, arg) : key;

    /// <summary>Asks whether so many jewels may be spent.</summary>
    /// <param name="key">A text with a gap for the price.</param>
    public void ContentPrice(string key, int jewels)
    {
        PriceLabel.Write(m_lblContent, jewels, PriceTag.Jewels, price => LocalizationFish.Get(key, price));
        m_btnA.Costs = true;
    }

    public void Btn1Text(string key, bool isLocalize = true) => m_btnA.SetText(key, isLocalize);
    public void Btn2Text(string key, bool isLocalize = true) => m_btnB.SetText(key, isLocalize);
    public void AquaBtnLeftText(string key, bool isLocalize = true) => m_btnAquaA.SetText(key, isLocalize);
    public void AquaBtnRightText(string key, bool isLocalize = true) => m_btnAquaB.SetText(key, isLocalize);

    /// <summary>One button in the middle, or m_btnB on its left.</summary>
    public void BtnType(bool isOnce)
    {
        m_btnA.Node.Active = true;
        m_btnA.Node.Position = new(isOnce ? 0 : PairOffset, 0, 0);
        m_btnB.Node.Active = !isOnce;
    }

    /// <summary>The second pair takes the place of the usual buttons.</summary>
    public void ShowAquaButtons(string keyA, string keyB)
    {
        m_btnA.Node.Active = m_btnB.Node.Active = false;
        m_btnAquaA.Node.Active = m_btnAquaB.Node.Active = true;
        AquaBtnLeftText(keyA);
        AquaBtnRightText(keyB);
    }

    /// <summary>Of the second pair only B: warm, and in the middle.</summary>
    public void LeaveAquaB()
    {
        m_btnAquaA.Node.Active = false;
        m_btnAquaB.Node.Position = Vector3.Zero;
        m_btnAquaB.SetFace("parts/btn-l-primary");
    }

    public void Show()
    {
        mPanel.Depth = DepthOnTop(Depth);
        ViewEffectCtrl.Show_TinyA1(this);
    }

    /// <summary>For a box that opens while the game's time stands still.</summary>
    public void PauseShow()
    {
        mPanel.Depth = DepthOnTop(Depth);
        ViewEffectCtrl.Show_TinyPause(this);
    }

    public void Hide(bool isPause = false)
    {
        if (!closing)
            UI_Root.Run(_Hide(isPause));
    }

    public override void In()
    {
        m_lblWarning.Node.Active = m_lblWarning.Text != "";
        m_paper.Arrange();
        base.In();
    }

    public override void Out()
    {
        base.Out();
        m_actDefultHide?.Invoke();
    }

    /// <summary>A notice leaves no choice, so what was to follow it still follows.</summary>
    public override void OnTinyEscape()
    {
        if (isNotice && !closing && !m_btnClose.Node.Active)
            m_btnA.CallClick();
        Hide();
    }

    Steps _Hide(bool isPause)
    {
        closing = true;
        ActHide?.Invoke(this);
        // No second answer, and no button that turns grey while the box fades.
        foreach (var button in Node.AllBelow<ClickDad>())
            button.col.Enabled = false;
        yield return NextFrame;
        if (isPause || Clock.Scale == 0)
            ViewEffectCtrl.Close_TinyPause(this);
        else
            ViewEffectCtrl.Close_TinyA1(this);
    }
}
