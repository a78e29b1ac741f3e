/// <summary>The one top bar: the counters, and left of them either the player or the back button.</summary>
public partial class ViewInner_CommonTop : IViewInner
{
    const int HomeDepth = 6;
    const float AvatarLock = 0.3f;
    const float NameGap = 8;

    static ViewInner_CommonTop _instance;

    /// <summary>The part that slides, and the marks between which it does.</summary>
    public Node m_tmTopBar, m_tmTopBarIn, m_tmTopBarOut;
    public Node m_tmWithHead, m_tmWithBack;
    public OnclickEnhance m_btnAvatar, m_btnBack;
    public Sprite m_sprAvatar;
    public Label m_lblName;
    public EnergyValue currEnergy;
    public ExpValue m_exp;

    Tween? _cacheTweener;

    public static ViewInner_CommonTop Instance => SingleView<ViewInner_CommonTop>.Instance;

    /// <summary>The player's name and level are in sight, and stand still.</summary>
    public bool ShowsPlayer => m_tmWithHead.ActiveInTree && m_tmTopBar.Position == m_tmTopBarIn.Position;

    bool Sliding => _cacheTweener is { Done: false };

    protected override void OnCreated()
    {
        base.OnCreated();
        _instance = this;
        m_btnBack.onClick = _ => _Exit();
        m_btnAvatar.onClick = _ => OpenSettings();
        UserInfo.SetData.OnAvatarChange += OnProfileChange;
        UserInfo.SetData.OnNameChange += OnProfileChange;
        ShowRoleInfo();
    }

    protected override void OnDestroyed()
    {
        UserInfo.SetData.OnAvatarChange -= OnProfileChange;
        UserInfo.SetData.OnNameChange -= OnProfileChange;
    }

    /// <summary>Brings the bar in just above a panel of that depth.</summary>
    public void TryIn(int panelDepth, TopInMode eInMode)
    {
        SetPanelDepth(false, panelDepth);
        ResetTopBar(eInMode == TopInMode.With_Head);
        ShowRoleInfo();
        iphoneXAdapter.HangBelowNotch(mPanel.Node);
        Node.Position = Vector3.Zero;
        Node.Active = true;
    }

    public void ShowRoleInfo()
    {
        UpdateFishMode(UserInfo.SetData.m_strAvatar);
        m_lblName.Text = UserInfo.SetData.m_strName;
        m_exp.MakeRoom(m_lblName.Node.Position.X + m_lblName.TextSize.X + NameGap);
    }

    public void UpdateFishMode(string fishid) => m_sprAvatar.SpriteName = fishid;

    /// <param name="bMain">True: the player. False: the back button.</param>
    public void ResetTopBar(bool bMain)
    {
        m_tmWithHead.Active = bMain;
        m_tmWithBack.Active = !bMain;
        m_btnBack.isEnabled = true;
    }

    /// <summary>For a full screen: the bar, with its back button, stands just above a panel of that depth.</summary>
    public void LendTo(int panelDepth)
    {
        SetPanelDepth(false, panelDepth);
        ResetTopBar(bMain: false);
    }

    public void SetPanelDepth(bool bInit, int depthBase) => mPanel.Depth = bInit ? HomeDepth : depthBase + 1;
    public void ResetPanelDepth() => mPanel.Depth = HomeDepth;
    public void SetTopBarActive(bool bActive) => Node.Active = bActive;

    /// <summary>At once: slides in or out as bShow says. Otherwise it slides out and comes back, with the player if bShow.</summary>
    public void SwitchTopBar(bool bShow, bool bAtOnce, bool bGap)
    {
        if (bAtOnce)
            SwitchTopBar_AtOnce(bShow, false);
        else
            UI_Root.Run(_SwitchTopBar(!bShow, bGap));
    }

    /// <summary>One slide, after the one that is under way.</summary>
    /// <param name="bMain">Change the left part too: to the back button on the way in, to the player on the way out.</param>
    public void SwitchTopBar_AtOnce(bool bIn, bool bMain)
    {
        if (Sliding)
            UI_Root.Run(_WaitToNext(bIn, bMain));
        else
            _cacheTweener = Slide(bIn, bMain);
    }

    /// <param name="bShow">True: it comes back with the back button.</param>
    public Steps _SwitchTopBar(bool bShow, bool bGap)
    {
        yield return Slide(bIn: false);
        ResetTopBar(!bShow);
        if (bGap)
            yield return Seconds(TimeAnimaCtrl.m_fTimeTopBtmGap);
        yield return Slide(bIn: true);
    }

    void OnProfileChange(string _) => ShowRoleInfo();

    static void OpenSettings()
    {
        if (ViewMask.IsLock || ViewInner_InGameAction.IsCasting)
            return;
        ViewMask.LockSecond(AvatarLock);
        SingleView<ViewTiny_Setting>.Instance.Show();
    }

    Steps _WaitToNext(bool bIn, bool bMain)
    {
        yield return _cacheTweener!;
        Slide(bIn, bMain);
    }

    Tween Slide(bool bIn, bool bMain = false)
    {
        if (bMain)
            ResetTopBar(!bIn);
        return bIn
            ? m_tmTopBar.MoveYTo(m_tmTopBarIn.Position.Y, TimeAnimaCtrl.m_fTimeTopBarIn)
            : m_tmTopBar.MoveYTo(m_tmTopBarOut.Position.Y, TimeAnimaCtrl.m_fTimeTopBarOut);
    }
}
