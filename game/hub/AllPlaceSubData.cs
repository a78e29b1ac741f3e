/// <summary>The place that has been chosen, as area and spot from 0.</summary>
public static class AllPlaceSubData
{
    public static int nSelGPlaceIdx, nSelLPlaceIdx;

    public static string GetPlaceName() => ScenePlaceData.GetMapName(nSelGPlaceIdx, nSelLPlaceIdx);
}
