// One-time facts: places entered or opened, lessons, items not yet looked at.
public partial class UserInfo
{
    /// <summary>The places of the first three areas.</summary>
    static readonly string[] Stages = [.. MapInfo.Journey.SkipLast(1)];

    public void AppendFirstEnter(string key, string value = "")
    {
        // Store reports true only when an existing entry got a different value, so a newly added
        // mark stays in memory until a later Save.
        if (Store(UserData.m_listFirstEnter, key, value))
            Save();
    }

    public void AppendChallengeEnter(string key, string value)
    {
        if (Store(UserData.m_listChallengeCtrl, key, value))
            Save();
    }

    /// <summary>
    /// Does not save, whatever Store reports; that is left to a later Save.
    /// </summary>
    public void AppendEvent(string key, string value) => Store(UserData.m_listEventComplete, key, value);

    public bool RemoveFirstEnter(string key) => Entry(UserData.m_listFirstEnter, key) is { } entry && UserData.m_listFirstEnter.Remove(entry);

    /// <summary>
    /// Looks only at the first list, so a place that MarkOpenPlaces has marked as an event is found
    /// by GetFirstEnter but not here.
    /// </summary>
    public bool IsAlreadyEnter(string key) => Entry(UserData.m_listFirstEnter, key) != null;

    /// <summary>One level-up can open several places, and the day's quests and chests go by the unbroken run of marks.</summary>
    public void MarkOpenPlaces()
    {
        foreach (string id in MapInfo.Journey)
            if (GameData.GetPlace(id).m_iRequireLv <= Player.m_nLevel && GetFirstEnter(id) == null)
                AppendEvent(id, "");
    }

    public string? GetFirstEnter(string key) => Entry(UserData.m_listFirstEnter, key)?.m_strValue ?? GetEventComplete(key);

    public string? GetEventComplete(string key) => Entry(UserData.m_listEventComplete, key)?.m_strValue;

    public bool IsNewProp(long uid) => GetFirstEnter(uid.ToString()) != null;

    public void GiveNewItem(long uid)
    {
        // Starter items have negative UIDs and 0 stands for an empty slot, so neither gets a mark.
        if (uid < 1 || IsNewProp(uid))
            return;
        AppendFirstEnter(uid.ToString());
        // Needed because AppendFirstEnter does not save a mark it has just added.
        Save();
    }

    public void DeleteNewItem(long uid)
    {
        RemoveFirstEnter(uid.ToString());
        Save();
    }

    public bool IsAllowStage(MapData? place) =>
        place != null && UserData != null && (UserData.m_nLevel >= place.m_iRequireLv || IsAllowStage(place.m_strID));

    public bool IsAllowStage(string placeId) => GetFirstEnter(placeId) != null;

    /// <summary>The last place of the unbroken run of reached places.</summary>
    public string MaxStageId() => Stages[MaxStageIdx()];

    /// <summary>
    /// Counts marks from the second place on and stops at the first gap; the first place needs no
    /// mark. With the second, third and fifth marked the result is 2, the index of the third. The
    /// level is not consulted, as the ids bind to the string overload of IsAllowStage.
    /// </summary>
    public int MaxStageIdx() => Stages.Skip(1).TakeWhile(IsAllowStage).Count();

    static GeneralKV? Entry(List<GeneralKV> list, string key)
    {
        foreach (var entry in list)
            if (entry.m_strID == key)
                return entry;
        return null;
    }

    /// <returns>Whether an existing entry changed.</returns>
    static bool Store(List<GeneralKV> list, string key, string value)
    {
        var entry = Entry(list, key);
        if (entry == null)
        {
            list.Add(new GeneralKV { m_strID = key, m_strValue = value });
            return false;
        }
        // Compared before the overwrite, as afterwards the two values would be equal.
        bool changed = entry.m_strValue != value;
        entry.m_strValue = value;
        return changed;
    }
}
