/// <summary>For each spot, all that can be caught there.</summary>
public class FishManager : SingletonClass<FishManager>
{
    readonly List<List<string>> m_MultipData = [];

    /// <summary>At the start of a match: challenge mode has spots of its own under the same numbers.</summary>
    public void Init()
    {
        m_MultipData.Clear();
        foreach (string spotId in TUI_WorldSphere.sm_bChallenge ? ScenePlaceData.ChallengeIds : ScenePlaceData.PlaceIds)
            m_MultipData.Add([.. GameData.ListFish.Where(fish => fish.m_strHabitat.Contains(spotId)).Select(fish => fish.m_strID)]);
    }

    /// <summary>The ids of the selected spot, in the order of the table; null for a spot beyond the last.</summary>
    public List<string>? GetCurListData() => m_MultipData.ElementAtOrDefault(ScenePlaceData.PlaceIndex);

    public List<string> GetFishList() => [.. GetCurListData() ?? []];

    /// <summary>Without keys, boots and other things.</summary>
    public List<string> GetOnlyFishList() => GetFishList().FindAll(id => id.StartsWith("Fish", StringComparison.Ordinal));

    public string GetStrModel(string strFishID) => GameData.GetFish(strFishID)?.m_strModel ?? "";
}
