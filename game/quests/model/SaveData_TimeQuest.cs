/// <summary>The timed catch quests of a save, one to a place.</summary>
public class SaveData_TimeQuest
{
    readonly Dictionary<string, ResData_TimeQuest> m_dicTimeQuest = [];

    public void RefreshData(ResData_TimeQuest quest) => m_dicTimeQuest[quest.m_strPlaceId] = quest;
    public void RemoveComplete(string placeId) => m_dicTimeQuest.Remove(placeId);
    public ResData_TimeQuest? TryData(string placeId) => m_dicTimeQuest.GetValueOrDefault(placeId);

    /// <summary>The file holds them as an array.</summary>
    public void Map(SavedKeys keys, string key)
    {
        List<ResData_TimeQuest> quests = [.. m_dicTimeQuest.Values];
        keys.Map(key, quests);
        quests.ForEach(RefreshData);
    }
}
