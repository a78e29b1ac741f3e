/// <summary>Where a beginner would lose the fish, the fight stands still and this hint tells what to do.</summary>
public sealed class ProtectPlayer3 : Component
{
    const float FadeSeconds = 0.2f;
    const float TightLimit = 0.96f;
    /// <summary>Shares of the capacity with which the fight goes on.</summary>
    const float AfterSlack = 0.3f, AfterTight = 0.8f, ShownAfter = 0.5f;

    static ProtectPlayer3 _instance;

    public Widget m_widget;
    public Label m_lblMainText;
    /// <summary>What points at the gauge and at the reel, for each of the two hints.</summary>
    public Node m_goPress, m_goLoosen;
    public LeftOrRight m_leftOrRight;

    public static ProtectPlayer3 Instance =>
        _instance != null ? _instance : _instance = UI_ViewPool.Instance.GetCommonUI<ProtectPlayer3>(nameof(ProtectPlayer3));

    public static bool IsShown => _instance != null && _instance.m_leftOrRight != LeftOrRight.Null;

    protected override void OnFrame()
    {
        m_widget.Alpha = Maths.Approach(m_widget.Alpha, IsShown ? 1 : 0, Clock.Delta / FadeSeconds);
        // One thing to do at a time: the prompts for swipes give way.
        InGameUICtrl.GetCtrl_SomeEffect.m_panel.Alpha = 1 - m_widget.Alpha;
        Node.Active = IsShown || m_widget.Alpha > 0;
    }

    public void Show(LeftOrRight leftOrRight)
    {
        Node.Parent = UI_Root.IViewScene;
        Node.ResetPose();
        Node.WorldPosition = ViewInner_InGameFighting.Instance.m_tmProtectContainer.WorldPosition;
        Node.Active = true;
        m_widget.Alpha = 0;
        m_leftOrRight = leftOrRight;
        m_goPress.Active = leftOrRight == LeftOrRight.Left;
        m_goLoosen.Active = !m_goPress.Active;
        m_lblMainText.Text = LocalizationFish.Get(m_goPress.Active ? "_PleasePressReel" : "_PleaseLoosenReel");
        ViewInner_InGameFighting.Instance.combo.HideShouts();

        var core = InGameCoreCtrl.Instance;
        core.m_ElementCtrl_Fish.IsPauseForBeginner = true;
        core.m_ElementCtrl_Fish.Pause();
        core.m_ElementCtrl_Rod.Pause();
    }

    public void Exit()
    {
        var core = InGameCoreCtrl.Instance;
        if (core.m_ElementCtrl_Fish != null)
        {
            core.m_ElementCtrl_Fish.IsPauseForBeginner = false;
            core.m_ElementCtrl_Fish.ResumeWithOutJump();
        }
        core.m_ElementCtrl_Rod.Resume();
        EaseTension();
        InGameStateCtrl.SETCurrent = STATE_INGAME.Fighting;
        m_leftOrRight = LeftOrRight.Null;
    }

    static void EaseTension()
    {
        if (EquipInfo.m_fCurTensRate <= InGameData.SlackRatio)
            EquipInfo.m_fCurTensCalc = AfterSlack * EquipInfo.m_fTensCount;
        else if (EquipInfo.m_fCurTensRate >= TightLimit)
            EquipInfo.m_fCurTensCalc = AfterTight * EquipInfo.m_fTensCount;
        EquipInfo.m_fCurTensRate = ShownAfter;
        ViewInner_InGameFighting.Instance.tension.TensionValueTo(ShownAfter);
    }
}
