/// <summary>The strip at the fishing spot: the place's main quest, and the way to the daily ones. Its static calls do nothing while there is none.</summary>
public class ViewX_QQQuest : Component
{
    public static ViewX_QQQuest Instance;

    public OnclickEnhance m_btnMain, m_btnDaily, m_btnChampionshape, m_btnChristmas;
    public Node m_goLine, m_goDailyBadge;
    /// <summary>What shows only while the place has a quest.</summary>
    public Node questTitleContent;
    public Label questTitle, questAwardNum, m_lblProgress, m_lblAllDone, m_lblDailyCompleteNum;
    public Sprite questNpc, m_sprMainTag, m_sprProgress;

    ISubscriber? subRefresh;

    public XQuestState _eMainEntryState { get; private set; }

    protected override void OnCreated()
    {
        Instance = this;
        Bind(m_btnMain, _OpenMain);
        Bind(m_btnDaily, _OpenDaily);
        Bind(m_btnChampionshape, () => ViewTiny_ChampionshapeDetail.Instance.ShowDetail());
        Bind(m_btnChristmas, ChristmasWarn);
        // A quest refresh renews only the badge. Title, progress and buttons wait for a call of
        // Refresh.
        subRefresh = U.L(RenwuSystemManager.RefreshEvent, _ => DailyQuestCompleteNum());
    }

    protected override void OnDestroyed() => subRefresh?.Unsubscribe();

    public static void MainQuestTag(XQuestState state)
    {
        if (Instance != null)
            Instance.MainTagChange(state);
    }

    /// <summary>The badge counts what waits on the board: finished quests, and chests.</summary>
    public static void DailyQuestCompleteNum()
    {
        if (Instance == null)
            return;
        // A missing list counts as empty, so the chests are still counted. Two claimable quests
        // and one tier for which DailyTiers.Waits is true give 3; at zero the badge is hidden.
        var quests = RenwuSystemManager.Instance.GetQuestList_CurrDaily() ?? [];
        int waiting = quests.Count(quest => quest.IsClaimable) + Enumerable.Range(0, DailyTiers.Thresholds.Length).Count(DailyTiers.Waits);
        Instance.m_goDailyBadge.Active = waiting > 0;
        Instance.m_lblDailyCompleteNum.SetNumber(waiting);
    }

    /// <summary>What a place without a quest says, and the level that stands in it: where quests are left, else when the next water opens.</summary>
    static (string Key, int Level) AllDone()
    {
        // The order decides: the New Year flag comes before everything, then a running quest that
        // is not daily, then the first closed place of the journey. Level is 0 where the words
        // need none.
        if (TUI_WorldSphere.sm_bNewYearActivities)
            return ("_Quest_JourneyDone", 0);
        if (RenwuSystemManager.Instance.TryGetQuestList_Running(haveDaily: false) is [_, ..])
            return ("_Quest_Accomplish", 0);
        // FirstOrDefault gives null when every place of the journey is open. If the first closed
        // place requires level 12, the result is _Quest_NextWater with 12, whatever the places
        // behind it require.
        var locked = MapInfo.Journey.Select(GameData.GetPlace).FirstOrDefault(place => !TUI_WorldSphere.IsOpen(place));
        return locked == null ? ("_Quest_NoneLeft", 0) : ("_Quest_NextWater", locked.m_iRequireLv);
    }

    /// <summary>Buttons, line and badge.</summary>
    public static void Refresh()
    {
        if (Instance == null)
            return;
        Instance._QuestCtrl();
        Instance.RefreshRenwuDetail();
        DailyQuestCompleteNum();
    }

    void RefreshRenwuDetail()
    {
        var quest = QuestUICtrl.Here;
        // The quest's content and the all-done words take turns: one shows exactly when the other
        // is hidden.
        questTitleContent.Active = quest != null;
        m_lblAllDone.Node.Active = quest == null;
        questNpc.SpriteName = quest?.Data.m_strNPCId ?? "icons/quest";
        if (quest == null)
            return;
        quest.GetDescAndGoal(quest.IsComplete, out string desc, out string goal);
        (questTitle.Text, m_lblProgress.Text) = (desc, goal);
        m_sprProgress.FillAmount = RenwuItemJudge.Instance.Share(quest);
        questAwardNum.SetNumber(quest.Data.m_iRewardGold);
    }

    void _QuestCtrl()
    {
        // Each flag excludes those after it: challenge, championship, feast, then journey, which
        // also needs the tutorial to be off. If challenge and championship are both set, the daily
        // button shows and the championship button does not.
        bool challenge = TUI_WorldSphere.sm_bChallenge, championship = !challenge && TUI_WorldSphere.sm_bChampionshapes;
        bool feast = !challenge && !championship && TUI_WorldSphere.sm_bChristmasActivities;
        bool journey = !challenge && !championship && !feast && !TUI_WorldSphere.sm_bTutorial;
        m_goLine.Active = journey;
        var (words, level) = AllDone();
        // Written even while the place has a quest; RefreshRenwuDetail decides whether the label
        // shows.
        m_lblAllDone.Text = LocalizationFish.Get(words, level);
        m_btnDaily.Node.Active = journey || challenge || championship;
        m_btnChampionshape.Node.Active = championship;
        m_btnChristmas.Node.Active = feast;
    }

    void MainTagChange(XQuestState state)
    {
        _eMainEntryState = state;
        // States without a case of their own, such as Null, give an empty sprite name.
        m_sprMainTag.SpriteName = state switch
        {
            XQuestState.WaitAccept => "com_icon_gandanhao01",
            XQuestState.WaitComplete => "com_icon_wenhao01",
            XQuestState.Complete => "com_icon_wenhao02",
            _ => "",
        };
    }

    /// <summary>A finger may have rested on the button while a key began a cast.</summary>
    static void Bind(OnclickEnhance button, Action open) => button.onClick = _ =>
    {
        // Tested at each press, not when the button is bound. A press that fails the test is
        // dropped, not kept for later.
        if (ViewInner_InGameAction.Instance.IsAtRest && !ViewInner_InGameAction.IsCasting)
            open();
    };

    static void _OpenMain()
    {
        if (QuestUICtrl.Here != null)
        {
            QuestUICtrl.Instance.ViewTo_Main();
            return;
        }
        // With no quest here, the button gives the same words as the strip's label, worked out
        // anew at the press.
        var (words, level) = AllDone();
        ViewTiny_Common.InstantiateSimple(words, null, level);
    }

    static void _OpenDaily() => ViewInner_InGameAction.Instance._OnInGameAction(InGameActionEntry.EntryQuest);

    static void ChristmasWarn()
    {
        var rules = SingleView<ViewTiny_CouponOptionDesc>.Instance;
        // Words, title and feast node are filled in before Open, so the view is complete when it
        // shows.
        rules.m_lblMainDesc.Text = LocalizationFish.Get("_Christmas_Rule");
        rules.m_title.Get<Label>("text").Text = LocalizationFish.Get("_Gate_Christmas");
        rules.m_goFeast.Active = true;
        rules.Open();
    }
}
