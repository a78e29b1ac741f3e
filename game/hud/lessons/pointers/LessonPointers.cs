/// <summary>What a lesson puts on the screen. Each thing is made when it is first wanted, and all go together.</summary>
public sealed class LessonPointers
{
    const string Folder = "VeMu_Tutorial/";
    /// <summary>Above the top bar, below the hints and every pop-up.</summary>
    const int HandDepth = 9;
    const float GaugeFade = 0.6f;
    /// <summary>The green of the gauge begins here.</summary>
    const float Slack = 0.6f;

    /// <summary>From the middle of the reel, on its rim.</summary>
    static readonly Vector3 Fingertip = new(-8, 104, 0);

    readonly List<Node> made = [];
    Node VeMu_BlueHand, VeMu_RedArrow, VeMu_FlickerPanel, VeMu_MessageTeachPanel;
    VeMu_GameMaskSprite VeMu_gameMaskSprite;
    SloganBanner banner;
    /// <summary>Whoever still asks for a pointer gets none.</summary>
    bool isTurialFinish;

    public static SubCtrl_Tension Gauge => InGameUICtrl.GetCtrl_Tension;

    public SloganBanner Banner => banner != null ? banner : banner = VeMu_InitBigSloganSprite();

    /// <summary>The banner is on the screen. Asking does not bring it there.</summary>
    public bool Speaks => banner != null && !banner.IsOut;

    /// <summary>The hand asks for the reel to be held.</summary>
    public bool Invites => VeMu_BlueHand != null && VeMu_BlueHand.Active;

    static ViewInner_InGameFighting Gauges => InGameUICtrl.InGameFighting;

    /// <summary>A touch beside the reel gets the spotlight for an answer, and nothing else.</summary>
    public void VeMu_InitGameMaskSprite(VeMu_GameMaskSprite.Look look)
    {
        if (VeMu_gameMaskSprite == null)
            VeMu_gameMaskSprite = Make(Folder + "VeMu_GameMaskSprite", UI_Root.IViewScene).Get<VeMu_GameMaskSprite>();
        VeMu_gameMaskSprite.Wear(look);
    }

    public void HandOnReel() => InGameUICtrl.GetCtrl_Main.ShowReelButtonInTutorial(VeMu_InitBlueHand);

    /// <summary>Hand and mask, while the reel should be held.</summary>
    public void Invite(bool invites)
    {
        VeMu_InitGameMaskSprite(invites ? VeMu_GameMaskSprite.Look.Unseen : VeMu_GameMaskSprite.Look.Away);
        if (VeMu_BlueHand != null)
            VeMu_BlueHand.Active = invites;
    }

    /// <summary>The hand stands on the reel until the float is in the green.</summary>
    public void HandWhileSlack() => VeMu_BlueHand.Active = EquipInfo.m_fCurTensRate < Slack && !ProtectPlayer3.IsShown;

    /// <summary>A frame flashes where the float should go, and an arrow beside the float points there.</summary>
    public void AimAt(float tension)
    {
        VeMu_InitFlickerPanel(Gauge.m_sprTension, tension);
        VeMu_InitRedArrow(Gauge.m_sprTension, tension);
    }

    public void StopAiming() => VeMu_FlickerPanel.Active = VeMu_RedArrow.Active = false;

    /// <summary>A caption that rides along below a bar.</summary>
    public void VeMu_InitMessageTeachPanel(string view, SubCtrl_BendValue2 bar)
    {
        if (VeMu_MessageTeachPanel != null)
            return;
        VeMu_MessageTeachPanel = Make(Folder + view, bar.Node);
        VeMu_MessageTeachPanel.Get<RidingCaption>().Ride(bar);
    }

    public void HideMessage()
    {
        if (VeMu_MessageTeachPanel != null)
            VeMu_MessageTeachPanel.Active = false;
    }

    /// <summary>One thing at a time: the caption takes the room of what is not being taught.</summary>
    public void LeaveOnly(bool powerBar) => (Gauges.m_goPowerBar.Active, Gauges.m_widgetLineBar.Alpha) = (powerBar, 0);

    public void ReturnGauges() => Gauges.m_widgetLineBar.Alpha = 1;

    public void FadeGaugesIn()
    {
        Gauges.JudgeState_ActiveTopBar(true);
        Gauge.m_widgetAll.Alpha = 0;
        Gauge.m_widgetAll.FadeTo(1, GaugeFade);
    }

    /// <summary>The banner says what its words would.</summary>
    public void HushPowerPrompt() => InGameUICtrl.GetCtrl_SomeEffect.m_goPowerWords.Active = false;

    public void Clear()
    {
        isTurialFinish = true;
        foreach (var node in made.Where(node => node != null))
            node.Destroy();
        ReturnGauges();
        Gauges.m_goPowerBar.Active = InGameUICtrl.GetCtrl_SomeEffect.m_goPowerWords.Active = true;
    }

    void VeMu_InitBlueHand()
    {
        if (isTurialFinish)
            return;
        VeMu_BlueHand = Make("UI/Common/BlueHand", UI_InGame.Instance.m_tmReelCtrl);
        VeMu_BlueHand.Get<Panel>().Depth = HandDepth;
        VeMu_BlueHand.Position = Fingertip;
    }

    void VeMu_InitFlickerPanel(SubCtrl_BendValue2 bar, float at)
    {
        if (VeMu_FlickerPanel == null)
            VeMu_FlickerPanel = Make(Folder + "VeMu_FlickerPanel", bar.Node);
        VeMu_FlickerPanel.Position = new((at - 0.5f) * bar.Target.Width, 0, 0);
    }

    void VeMu_InitRedArrow(SubCtrl_BendValue2 bar, float towards)
    {
        if (VeMu_RedArrow == null)
            VeMu_RedArrow = Make("UI/Common/ArrowRed", bar.Handle);
        VeMu_RedArrow.Angles = new(0, 0, towards > bar.ValueTo ? 0 : 180);
    }

    SloganBanner VeMu_InitBigSloganSprite() => Make(Folder + "VeMu_BigSloganSprite", UI_Root.IViewScene).Get<SloganBanner>();

    Node Make(string view, Node parent)
    {
        made.Add(Resources.Make(view, parent));
        return made[^1];
    }
}
