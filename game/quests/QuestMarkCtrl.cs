/// <summary>Tells screens what the unfinished main quests want of them. Placing the marks is the screens' own work.</summary>
public class QuestMarkCtrl : Component
{
    static QuestMarkCtrl _instance;

    readonly Dictionary<(RenwuTypeState Category, RenwuGoalState Goal), List<RenwuItem>> _dicRenwu_Target = [];
    readonly Dictionary<string, string> m_strRenwuID = [];

    public static QuestMarkCtrl Instance => _instance;

    protected override void OnCreated() => _instance = this;

    /// <summary>At the first two places the spot's tray points at what a quest wants.</summary>
    public static bool IsGuided(string mapId) => mapId is MapInfo.Place1_1 or MapInfo.Place1_2;

    public static void Refresh()
    {
        if (_instance != null)
            _instance._RefreshRunningQuestRelated();
    }

    /// <summary>Null when there is none.</summary>
    public static List<RenwuItem>? AskCare_ExsitList(RenwuTypeState t, RenwuGoalState g) => _instance != null ? _instance._dicRenwu_Target.GetValueOrDefault((t, g)) : null;

    public static bool AskCare_TypeState(RenwuTypeState t) => _instance != null && _instance._dicRenwu_Target.Keys.Any(pair => pair.Category == t);

    /// <param name="bIngame">The first such quest must be this place's.</param>
    public static bool AskCare_TypeAndGoal(RenwuTypeState t, RenwuGoalState g, bool bIngame) =>
        AskCare_ExsitList(t, g) is [var first, ..] && (!bIngame || first.Data.m_strMap == MapInfo.CurPlace.m_strID);

    public static bool AskCareOf_AquaBuy(string id) => _AskIt(id, RenwuTypeState.aquarium, RenwuGoalState.buyit);
    public static bool AskCareOf_AquaExtension(string id) => _AskIt(id, RenwuTypeState.aquarium, RenwuGoalState.extensionit);
    public static bool AskCareOf_EquipEquip(string id) => _AskIt(id, RenwuTypeState.equip, RenwuGoalState.equipit);
    public static bool AskCareOf_EquipUpgrade(string id) => _AskIt(id, RenwuTypeState.equip, RenwuGoalState.upgradeit);

    /// <summary>The target of the last unfinished quest that a guided place had.</summary>
    public string RenwuId(string mapId) => m_strRenwuID.GetValueOrDefault(mapId, "");

    static bool _AskIt(string itemId, RenwuTypeState t, RenwuGoalState g) =>
        AskCare_ExsitList(t, g)?.Exists(quest => quest.Data.m_strPerformTarget == itemId || quest.Data.m_strPerformTarget == RenwuSystemManager.ExTarget_None) == true;

    void _RefreshRunningQuestRelated()
    {
        _dicRenwu_Target.Clear();
        foreach (var quest in RenwuSystemManager.Instance.TryGetQuestList_Running(haveDaily: false) ?? [])
        {
            var row = quest.Data;
            if (quest.IsComplete || !Enum.TryParse(row.m_strCategory, out RenwuTypeState category) || !Enum.TryParse(row.m_strPerformCondition, out RenwuGoalState goal))
                continue;
            _dicRenwu_Target.TryAdd((category, goal), []);
            _dicRenwu_Target[(category, goal)].Add(quest);
            if (IsGuided(row.m_strMap))
                m_strRenwuID[row.m_strMap] = row.m_strPerformTarget;
        }
    }
}
