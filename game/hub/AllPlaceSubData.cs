/// <summary>The place that has been chosen, as area and spot from 0, and its id in each mode of play.</summary>
public static class AllPlaceSubData
{
    public static int nSelGPlaceIdx, nSelLPlaceIdx;

    public static string GetPlaceName() => ScenePlaceData.GetMapName(nSelGPlaceIdx, nSelLPlaceIdx);
    public static string GetChallengePlaceName() => ScenePlaceData.GetChallengeMapName(nSelGPlaceIdx, nSelLPlaceIdx);
}
