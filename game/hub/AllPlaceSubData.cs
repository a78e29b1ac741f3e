/// <summary>The place that has been chosen, as area and spot from 0.</summary>
public static class AllPlaceSubData
{
    public static int nSelGPlaceIdx, nSelLPlaceIdx;

    public static string GetPlaceName() => ScenePlaceData.GetMapName(nSelGPlaceIdx, nSelLPlaceIdx);
    public static string GetChallengePlaceName() => ScenePlaceData.GetChallengeMapName(nSelGPlaceIdx, nSelLPlaceIdx);
    public static string GetChampionshapePlaceName() => ChampionshapesSaveDate.currentData?.mapId ?? GetPlaceName();
    /// <summary>The 8 in the format is a plain character: the first tier of the contest is at 0081.</summary>
    public static string GetGameEntryPlaceName() => $"Map_{nSelGPlaceIdx + 1:0080}_{nSelLPlaceIdx + 1:00}";
}
