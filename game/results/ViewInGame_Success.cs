/// <summary>The catch screen. This file charges the landing, works out the result and writes it into the widgets.</summary>
public partial class ViewInGame_Success : Component
{
    const int LandingEnergy = 4;
    /// <summary>The best grade that the marquee keeps quiet about.</summary>
    const int LastQuietGrade = 5;

    static readonly string[] GradeSprites = ["D", "C", "B", "A", "S", "SS"];

    public Node m_goEnter, m_tmInfoParent;
    public List<Node> m_ChristmasTexture = [];
    public Widget _widgeInfo;
    public Sprite m_sprGradeS1;
    public Sprite[] m_sprArrRareStar = [];
    public Label m_lblFishName, m_lblFishIntroduction, m_lblFishWeight, m_lblExp, m_lblGold;

    public int _iFishGrade;

    ISubscriber? m_subDropItem;
    string _strFishID = "";
    float _fFishWeight;
    int _iFishExp, _iFishGold;
    bool _IsNewfish, _IsNewRecord, _IsBigFish, _IsBossFish, _IsRare;

    /// <summary>Queued pop-ups may open over the screen.</summary>
    public static bool m_bUnLock { get; set; } = true;

    static FishData Landed => TargetFishInfo.CurFishData;
    static int _iFishRare => Landed.m_iRareRate;
    static bool IsFish => Landed.IsFish;
    static bool _bTargetTypeIsKey => Landed.m_iLandingType == FishData.LandsAsKey;
    static bool _bTargetTypeIsSpecialItem => Landed.m_iLandingType == FishData.LandsAsLitter;
    /// <summary>A lesson, a challenge or the winter feast: they run their own course.</summary>
    static bool InStagedPlay => TUI_WorldSphere.sm_bTutorial || TUI_WorldSphere.sm_bChallenge || TUI_WorldSphere.sm_bChristmasActivities;

    /// <summary>Opens the screen for the fish that hangs on the line.</summary>
    public void LoadResult()
    {
        UserInfo.iFailedAha = 0;
        // Ends whatever is left of an earlier reveal.
        Node.Active = false;
        Node.Active = true;
        LocalMsg.Instance.CheckSuccessFish();
        LocalMsg.Instance.ClearBossRatio();
        using (UserInfo.OneTrade(isPaidAhead: true))
        {
            ChargeLanding();
            TakeResult(UserInfo.m_lastFishRes!);
            ToturialKBCtrl();
            SetButtonMode();
            _ChampionshapeSave();
        }
        _TryMark();
        _InfoLoad();
        _TryRank();
        ActionGoGoGo();
        if (!ViewInner_InGameAction.InLessons)
            InGameUICtrl.InGameAction.ShowBill();
        UploadToContest();
        ShowLuckDrawPanel();
    }

    protected override void OnCreated()
    {
        m_subDropItem = U.L("TouchFish", _ => CollectDrop());
        BindButtons();
        BindDrop();
    }

    protected override void OnDestroyed() => m_subDropItem?.Unsubscribe();

    protected override void OnFrame()
    {
        ReadKeys();
        if (m_bUnLock && !InStagedPlay)
            ViewQueue.BiliBili();
    }

    static void ChargeLanding()
    {
        if (!TUI_WorldSphere.sm_bTutorial && !TUI_WorldSphere.sm_bChristmasActivities)
            MsgManager.Instance.AddEnergy("钓鱼成功", -LandingEnergy);
        StandardTrade.CountConsumed(LandingEnergy);
    }

    /// <summary>The lessons of the first key and the first boot end with the next catch at an ordinary water.</summary>
    static void ToturialKBCtrl()
    {
        if (TUI_WorldSphere.sm_bTutorial || TUI_WorldSphere.InOtherMode)
            return;
        // The boot comes first when both are due.
        if (UserInfo.VeMu_BootsOn)
            User.SaveTutorialKBK(2, LessonLifeCycle.Owarida);
        else if (UserInfo.VeMu_BronzeKeyOn)
            User.SaveTutorialKBK(1, LessonLifeCycle.Owarida);
    }

    void TakeResult(ResData_TryFish result)
    {
        bool isThing = _bTargetTypeIsKey || _bTargetTypeIsSpecialItem;
        _strFishID = result.m_strFishID;
        _fFishWeight = result.m_fFishWeight;
        _iFishGrade = result.m_iFishGrade;
        _iFishExp = isThing ? 0 : result.m_iRewardExp;
        _iFishGold = isThing ? 0 : result.m_iRewardGold;

        bool counts = !(TUI_WorldSphere.sm_bChallenge || TUI_WorldSphere.sm_bChampionshapes || TUI_WorldSphere.sm_bTutorial || TUI_WorldSphere.InContest);
        bool stamped = counts && IsFish;
        float heaviest = User.GetFishMaxWeight(_strFishID);
        _IsNewfish = stamped && heaviest == 0;
        _IsNewRecord = stamped && heaviest != 0 && _fFishWeight > heaviest;
        _IsBigFish = stamped && TargetFishInfo.m_bBig;
        _IsRare = stamped && TargetFishInfo.m_bSpecial;
        _IsBossFish = counts && TargetFishInfo.m_bBoss;
    }

    void _InfoLoad()
    {
        bool feast = TUI_WorldSphere.sm_bChristmasActivities;
        string shownId = feast ? TargetFishInfo.ShownId : _strFishID;
        _GradeInit(_iFishGrade);
        m_lblFishName.Text = LocalizationFish.Get(shownId);
        m_lblFishName.Colour = feast ? Colour.White : TargetFishInfo.FishNameColor(_iFishGrade);
        _SetIntroduction(shownId);
        m_lblFishWeight.Text = LocalizationFish.Get("_Catch_Weight", LocalizationFish.GetFishWeight(_fFishWeight, postFix: false));
        // The feast's fish are not weighed, and they bring gold only.
        m_ChristmasTexture.ForEach(node => node.Active = feast);
        m_lblFishWeight.Node.Parent!.Active = !feast;
        int gold = _bTargetTypeIsSpecialItem ? LitterGold : _iFishGold;
        m_lblExp.Text = $"+{_iFishExp:N0}";
        m_lblGold.Text = $"{gold:N0}";
        // What a catch does not bring has no field.
        m_lblExp.Node.Parent!.Active = _iFishExp > 0 && !feast;
        m_lblGold.Node.Parent!.Active = gold > 0;
        if (_iFishGrade > LastQuietGrade)
            GoNoticeHttp.SendAllEvent("_Play_Bulletin04", _strFishID, 1, 0, _iFishGrade, isTest: false);
    }

    void _GradeInit(int grade) =>
        m_sprGradeS1.SpriteName = TUI_WorldSphere.sm_bChristmasActivities ? "CH" : GradeSprites.ElementAtOrDefault(grade - 1) ?? "";

    void _SetIntroduction(string fishId) => m_lblFishIntroduction.Text = LocalizationFish.Get(
        _bTargetTypeIsSpecialItem ? "painegg_desc" : _bTargetTypeIsKey ? "key_desc" : fishId + "_BookDesc");
}
