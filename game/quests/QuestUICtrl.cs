/// <summary>Decides when a main quest pops up: a finished one, a new one, or one under way when the player comes back to its place.</summary>
public class QuestUICtrl : Component
{
    const float CatchUpSeconds = 2, UpgradeSeconds = 0.8f, HandOverLock = 0.15f;
    /// <summary>A pop-up that has closed may be followed by another, or by the map: the quest lets that come first.</summary>
    const float SecondsAfterPopup = 0.4f;

    public static QuestUICtrl Instance;

    /// <summary>The quest last handed over. While there is one, no new one is looked for.</summary>
    RenwuItem? CurrentQuest;
    /// <summary>The last water of the journey. Whoever comes back to it from the tanks, a challenge or a contest has never left it.</summary>
    MapData? water;
    bool hasArrived;
    bool _bReEnterScene, isFirstInGame = true, bShow = true;
    double disturbedAt = double.NegativeInfinity;

    /// <summary>Set when the fishing place has been loaded.</summary>
    public static bool m_bReEnterScene
    {
        set
        {
            Instance._bReEnterScene = value;
            if (!value)
                return;
            ViewX_QQQuest.MainQuestTag(XQuestState.Nil);
            Instance.NoteWater();
            ListFinished();
        }
    }

    /// <summary>The running main quest of the place where the player is.</summary>
    public static RenwuItem? Here => Quests.TryGetQuestRunning_AtMapId(MapInfo.CurPlace.m_strID);

    static RenwuSystemManager Quests => RenwuSystemManager.Instance;

    /// <summary>The screens on which quests are done are no pop-ups to wait for.</summary>
    static bool IsDisturbed => OpenPopups.Top != null && OpenPopups.Top is not (ViewTiny_Bag or ViewTiny_Chest or ViewTiny_Upgrade);

    protected override void OnCreated() => Instance = this;

    protected override void OnFirstFrame() => StartRoutine(CatchUp());

    protected override void OnFrame()
    {
        if (IsDisturbed)
            disturbedAt = Clock.RealTime;
    }

    public static void ClearCurrOnSceneLoad() => Instance.CurrentQuest = null;

    public void OnCompleteMain() => CurrentQuest = null;

    /// <summary>The queue of pop-ups asks in every frame in which it has nothing to show.</summary>
    public static void TryShow()
    {
        if (Instance == null || View_Loading.Run || !Instance.MayInterrupt())
            return;
        if (UISceneManager.IsInMain || UISceneManager.IsInAqua || UISceneManager.IsBagOrStore || UISceneManager.IsTreasureChest)
            Instance.CheckElsewhere();
        else if (UISceneManager.IsInGame && !ViewTiny_Map.isShow)
            Instance.CheckAtTheWater();
    }

    /// <summary>The player asks for the place's quest.</summary>
    public void ViewTo_Main()
    {
        if ((CurrentQuest = Here) is not { } quest)
            return;
        MarkRead(quest);
        HandOver(quest);
    }

    /// <summary>From now on it is no new one.</summary>
    public static void MarkRead(RenwuItem quest)
    {
        if (User.IsAlreadyEnter(quest.Id))
            return;
        User.AppendFirstEnter(quest.Id);
        UserInfo.SaveNow("QuestGet");
    }

    static Steps CatchUp()
    {
        yield return Seconds(CatchUpSeconds);
        yield return Until(() => UserInfo.LoadEnd);
        ListFinished();
    }

    /// <summary>The list of finished quests is not saved, and a challenge adds nothing to it.</summary>
    static void ListFinished()
    {
        foreach (var quest in Quests.TryGetQuestList_Running(haveDaily: false) ?? [])
            if (quest.IsComplete)
                Quests.CompleteOnce(quest);
    }

    void NoteWater()
    {
        hasArrived = false;
        if (TUI_WorldSphere.InOtherMode || TUI_WorldSphere.sm_bTutorial)
            return;
        hasArrived = water != MapInfo.CurPlace;
        water = MapInfo.CurPlace;
    }

    bool MayInterrupt() =>
        !IsDisturbed && Clock.RealTime - disturbedAt > SecondsAfterPopup && !ViewMask.IsLock && !(UISceneManager.IsInGame && ViewInner_InGameAction.IsCasting);

    /// <summary>In the bag, at the chests or among the tanks: what has just been finished there, whatever its place.</summary>
    void CheckElsewhere()
    {
        if (FirstOf(Quests.GetQuestList_MainComplete(), RenwuSystemManager.List_JudgeEtc, ofThisRun: true) is not { } quest || !bShow)
            return;
        if (quest.Data.m_strPerformCondition == QuestAndAchievementCommon.QuestCondition_Upgrade)
            StartRoutine(WaitTimeToMainDaily(UpgradeSeconds, quest));
        else
            ViewFinished(quest);
    }

    void CheckAtTheWater()
    {
        var finished = Quests.GetQuestList_MainCompleteOfStage();
        if (InGameStateCtrl.GETCurrent == STATE_INGAME.Landing && FirstOf(finished, RenwuSystemManager.List_JudgeStateLanding, ofThisRun: false) is { } landed)
            ViewFinished(landed);
        if (!ViewInner_InGameAction.Instance.IsAtRest)
            return;
        if (finished.Count > 0)
            ViewFinished(finished[0]);
        else if (CurrentQuest == null && Here is { } quest && IsNewMainQuest(quest))
            Offer(quest);
        else if (_bReEnterScene)
            Remind(Here);
    }

    static RenwuItem? FirstOf(List<RenwuItem> quests, string[] categories, bool ofThisRun)
    {
        foreach (string category in categories)
            foreach (var quest in quests)
                if (quest.Data.m_strCategory == category && (quest.IsWaitReward || !ofThisRun))
                    return quest;
        return null;
    }

    static bool IsNewMainQuest(RenwuItem quest) => !TUI_WorldSphere.sm_bTutorial && User.GetFirstEnter(quest.Id) == null;

    void Offer(RenwuItem quest)
    {
        // What was done before it was read stays done.
        if (quest.m_param.m_strParam == "")
            quest.Progress = 0;
        ViewX_QQQuest.MainQuestTag(XQuestState.WaitAccept);
        _ViewMain(quest);
    }

    void Remind(RenwuItem? quest)
    {
        _bReEnterScene = false;
        bool underWay = quest is { IsComplete: false };
        ViewX_QQQuest.MainQuestTag(underWay ? XQuestState.WaitComplete : XQuestState.Nil);
        // One that has just been read is not shown twice.
        if (underWay && hasArrived && quest!.Progress > 0 && quest != CurrentQuest)
            _ViewMain(quest);
    }

    /// <summary>The smith's blow is seen to its end first.</summary>
    Steps WaitTimeToMainDaily(float time, RenwuItem data)
    {
        bShow = false;
        yield return Seconds(time);
        bShow = true;
        if (data.IsClaimable && MayInterrupt())
            ViewFinished(data);
    }

    void ViewFinished(RenwuItem quest)
    {
        ViewX_QQQuest.MainQuestTag(XQuestState.Complete);
        _ViewMain(quest);
    }

    /// <summary>The first of a run is only noted: the game does not open with a pop-up. A finished one comes again in the next frame.</summary>
    void _ViewMain(RenwuItem data)
    {
        CurrentQuest = data;
        if (isFirstInGame)
            isFirstInGame = false;
        else if (!TUI_WorldSphere.sm_bTutorial && !TUI_WorldSphere.sm_bChampionshapes)
            HandOver(data);
    }

    static void HandOver(RenwuItem quest)
    {
        ViewMask.LockSecond(HandOverLock);
        SingleView<ViewTiny_Quest>.Instance.ShowIt_Main(quest);
    }
}
