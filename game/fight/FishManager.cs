/// <summary>For each spot, all that can be caught there.</summary>
public class FishManager : SingletonClass<FishManager>
{
    const int NCHILDCOUNT = 3, SpotCount = 10;

    readonly List<List<string>> m_MultipData = [];

    /// <summary>At the start of a match: challenge mode has spots of its own under the same numbers.</summary>
    public void Init()
    {
        string format = TUI_WorldSphere.sm_bChallenge ? "Map_{0:0070}_{1:00}" : "Map_{0:0000}_{1:00}";
        m_MultipData.Clear();
        for (int spot = 0; spot < SpotCount; spot++)
        {
            string spotId = string.Format(format, spot / NCHILDCOUNT + 1, spot % NCHILDCOUNT + 1);
            m_MultipData.Add([.. GameData.ListFish.Where(fish => fish.m_strHabitat.Contains(spotId)).Select(fish => fish.m_strID)]);
        }
    }

    /// <summary>The ids of the selected spot, in the order of the table.</summary>
    public List<string> GetFishList() => [.. m_MultipData.ElementAtOrDefault(ScenePlaceData.nSelMapPage * NCHILDCOUNT + ScenePlaceData.nSelLocIndex) ?? []];

    /// <summary>Without keys, boots and other things.</summary>
    public List<string> GetOnlyFishList() => GetFishList().FindAll(id => id.StartsWith("Fish", StringComparison.Ordinal));

    public string GetStrModel(string strFishID) => GameData.GetFish(strFishID)?.m_strModel ?? "";
}
