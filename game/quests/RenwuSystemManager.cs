using static QuestAndAchievementCommon;

/// <summary>All quests of the player. This file keeps the chain of each place, and the quests whose reward waits.</summary>
public partial class RenwuSystemManager : SingletonClass<RenwuSystemManager>
{
    public const string ExTarget_All = "all", ExTarget_None = "none", QuestComplete_Flag = "c";

    /// <summary>The kinds of finished quests that may pop up over the catch screen, and those that may outside a match.</summary>
    public static readonly string[] List_JudgeStateLanding =
    [
        QuestType_Fish, QuestType_FishSize, QuestType_MeterInside, QuestType_MeterOutside, QuestType_RareUp, QuestType_RareDown, QuestType_SecOver,
        QuestType_SecUnder, QuestType_Dragging, QuestType_Stun, QuestType_Combo, QuestType_Skills, QuestType_Consume, QuestType_PlayGold, QuestType_SellFish,
    ];
    public static readonly string[] List_JudgeEtc = [QuestType_Gold, QuestType_Item, QuestType_Aquarium, QuestType_Box];

    readonly Dictionary<string, List<RenwuItem>> Dic_QuestOfMap = [];
    readonly List<RenwuItem> _list_AlreadyComplete = [], _list_MainComplete = [], completeHere = [];

    /// <summary>The winter feast knows no quests.</summary>
    static bool Suspended => TUI_WorldSphere.sm_bChristmasActivities;

    public void Load()
    {
        _list_AlreadyComplete.Clear();
        _list_MainComplete.Clear();
        BuildChains(UserInfo.ListQuestParam);
        ForgetDailyQuests();
        RefreshAt_QuestDailyParam();
    }

    public List<RenwuItem> TryGetQuestList_ByMapID(string mapId) => Dic_QuestOfMap.GetValueOrDefault(mapId) ?? [];

    /// <summary>The first of a place's chain that is not claimed.</summary>
    public RenwuItem? TryGetQuestRunning_AtMapId(string mapId) => TryGetQuestRunning_AtMapId(mapId, out _, out var running) ? running : null;

    /// <summary>When the chain is done, both are its last quest.</summary>
    public bool TryGetQuestRunning_AtMapId(string mapId, out RenwuItem? pre, out RenwuItem? curr)
    {
        pre = curr = null;
        if (!Dic_QuestOfMap.TryGetValue(mapId, out var chain))
            return false;
        foreach (var quest in chain)
        {
            curr = quest;
            if (!quest.IsComplete_AtFlag)
                return true;
            pre = quest;
        }
        return false;
    }

    /// <summary>The daily ones first, then one for each place that the player may enter.</summary>
    public List<RenwuItem>? TryGetQuestList_Running(bool haveDaily)
    {
        if (Suspended)
            return null;
        var running = haveDaily ? _listQuestDaily.FindAll(quest => !quest.IsComplete_AtFlag) : [];
        foreach (var place in GameData.m_listPlace.Where(User.IsAllowStage))
            if (TryGetQuestRunning_AtMapId(place.m_strID) is { } quest)
                running.Add(quest);
        return running;
    }

    public List<RenwuItem> GetQuestList_AlreadyComplete() => _list_AlreadyComplete;
    public List<RenwuItem> GetQuestList_MainComplete() => _list_MainComplete;

    /// <summary>Asked in every idle frame, so the answer is always the same list.</summary>
    public List<RenwuItem> GetQuestList_MainCompleteOfStage()
    {
        completeHere.Clear();
        foreach (var quest in _list_MainComplete)
            if (quest.Data.m_strMap == MapInfo.CurPlace.m_strID)
                completeHere.Add(quest);
        return completeHere;
    }

    /// <summary>Every report ends here.</summary>
    public void _ToCompleteList(List<RenwuItem> quests)
    {
        if (Suspended)
            return;
        foreach (var quest in quests.Where(quest => quest.IsClaimable))
        {
            quest.IsWaitReward = true;
            quest.m_param.m_bIsComplete |= quest.m_eQuestType == RenwuType.Daily;
            CompleteOnce(quest);
        }
        TryMark();
    }

    public void CompleteOnce(RenwuItem quest)
    {
        if (TUI_WorldSphere.sm_bChallenge || Suspended || _list_AlreadyComplete.Exists(other => Alike(other.Id, quest.Id)))
            return;
        _list_AlreadyComplete.Add(quest);
        if (quest.m_eQuestType == RenwuType.Main)
            _list_MainComplete.Add(quest);
    }

    public void RemoveByCompleteList(RenwuItem quest)
    {
        _list_AlreadyComplete.RemoveAll(other => other.Id == quest.Id);
        _list_MainComplete.RemoveAll(other => other.Id == quest.Id);
    }

    /// <summary>Brings the quest marks up to date.</summary>
    public void TryMark()
    {
        if (Suspended)
            return;
        QuestMarkCtrl.Refresh();
        ViewX_QQQuest.Refresh();
        if (!UISceneManager.IsBagOrStore && !UISceneManager.IsInAqua && UISceneManager.IsTreasureChest)
            ViewTiny_Chest.Instance.TryMark();
        if (UI_MainMenu.Instance != null)
            UI_MainMenu.Instance.TryMark();
    }

    /// <summary>The chains follow the save's order. A new player gets a record for every quest of the table.</summary>
    void BuildChains(List<FishingQuestParam> saved)
    {
        if (saved.Count == 0)
            saved.AddRange(GameData.GetMainQuestList().Select(row => new FishingQuestParam { m_strQuestID = row.m_strID }));
        HashSet<string> seen = [];
        saved.RemoveAll(record => !seen.Add(record.m_strQuestID));

        Dic_QuestOfMap.Clear();
        foreach (var chain in Known(saved, RenwuType.Main).GroupBy(quest => quest.Data.m_strMap))
            Dic_QuestOfMap[chain.Key] = [.. chain];
    }

    /// <summary>A record whose row has left the table stays in the save, but is no quest.</summary>
    static IEnumerable<RenwuItem> Known(IEnumerable<FishingQuestParam> records, RenwuType type) =>
        records.Where(record => GameData.IsQuest(record.m_strQuestID)).Select(record => new RenwuItem(record) { m_eQuestType = type });
}
