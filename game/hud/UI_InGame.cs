/// <summary>The screen of the fishing level. It holds the parts of the HUD, and the other screens are opened from it.</summary>
public sealed partial class UI_InGame : IView_UI
{
    static UI_InGame _instance;

    public UI_InGame_SomeEffectCtrl m_SomeEffectCtrl;
    public ViewInGame_CountDown m_CountDownCtrl;
    public ViewInGame_MainCtrl m_mainCtrl;
    public SubCtrl_CastPower m_castPower;
    public ViewInGame_Success m_success;
    public ViewInGame_FailV2 m_fail;
    /// <summary>The reel button with all that belongs to it.</summary>
    public Node m_tmReelCtrl;
    public UI_Actor actor;

    /// <summary>The tackle whose models are in the angler's hands. A pack may turn a rod or reel into another under the same UID.</summary>
    (long Rod, long Reel, long Lure, long Line, string RodId, string ReelId) tackleInHand;

    public static UI_InGame Instance => _instance != null ? _instance : SingleView<UI_InGame>.Instance;

    public ViewInner_InGameFighting m_fighingCtrl { get; private set; }
    public ViewInner_InGameAction m_actionCtrl { get; private set; }

    /// <summary>The catch screen or the failure pop-up waits for the player.</summary>
    public bool ShowsResult => m_success.Node.Active || m_fail.Node.Active;

    static SaveData_EquipOnEquip Slots => Player.m_EquipOnEquip;
    static (long, long, long, long, string, string) EquippedTackle =>
        (Slots.m_nRodUID, Slots.m_nReelUID, Slots.m_nBaitUID, Slots.m_nLineUID, Slots.m_strLastRodID, Slots.m_strLastReelID);

    protected override void OnCreated()
    {
        base.OnCreated();
        _instance = this;
        m_actionCtrl = ViewInner_InGameAction.Instance;
        m_fighingCtrl = ViewInner_InGameFighting.Instance;
        m_fighingCtrl.SetParent(Node);
        m_fighingCtrl.Node.Active = false;
    }

    protected override void OnFirstFrame()
    {
        actor.Init();
        m_fail.Out();
        m_actionCtrl.Out();
    }

    protected override void OnFocus(bool gained)
    {
        if (!gained)
            m_actionCtrl.TryPause();
    }

    protected override void OnPause(bool paused) => OnFocus(!paused);

    /// <summary>A fish that is still being lifted is landed. Its screen, which hears of the end after this one, answers for the player.</summary>
    protected override void OnQuit()
    {
        if (InGameStateCtrl.GETCurrent == STATE_INGAME.Landing && !m_success.Node.Active && !TUI_WorldSphere.sm_bTutorial)
            m_success.LoadResult();
    }

    public override void In()
    {
        base.In();
        _LogEquipInfo();
        m_fighingCtrl.Out();
        m_fail.Out();
        m_fighingCtrl.JudgeState_ActiveTopBar(false);
        m_CountDownCtrl.ResetIt();
        m_actionCtrl.In();
        m_mainCtrl.Enabled = true;
        RenwuSystemManager.Instance.TryMark();
    }

    public override void Out()
    {
        m_actionCtrl.Out();
        m_mainCtrl.Enabled = false;
        base.Out();
    }

    public override void OnSceneEscape()
    {
        if (TUI_WorldSphere.sm_bTutorialGuide || m_actionCtrl.TryPause())
            return;
        if (m_actionCtrl.m_btnReturn.Node.Active || TUI_WorldSphere.sm_bTutorial)
            m_actionCtrl.StepBack();
        else if (m_actionCtrl.IsAtRest)
            ViewInner_CommonTop.TryExit();
    }

    public void ReelActive(bool isActive) => m_mainCtrl.TweenReelActive(isActive);

    public void LandingAfterEquipChange() => _ReCheckEquipInfo();

    /// <summary>After a change of tackle: new models, new values for the fight, and a save.</summary>
    public void _ReCheckEquipInfo()
    {
        if (tackleInHand == EquippedTackle)
            return;
        _LogEquipInfo();
        InGameCoreCtrl.Instance.ReloadTackle();
        UserInfo.SaveNow("InGameCheckEquip");
    }

    void _LogEquipInfo() => tackleInHand = EquippedTackle;
}
