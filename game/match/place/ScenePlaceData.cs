/// <summary>The selected place as area and spot, and the names that follow from it.</summary>
public static class ScenePlaceData
{
    public const int SpotsInArea = 3;
    public const int PlaceCount = MapInfo.MapNum;
    /// <summary>The ten challenges share two scenes.</summary>
    public const int ChallengesInScene = 5;

    /// <summary>By tier. The three share one scene.</summary>
    public static readonly string[] ContestIds = ["Map_0081_01", "Map_0082_02", "Map_0083_03"];

    static readonly int[] Boats = [6, 3, 5, 2, 1, 4, 8, 9, 7, 5];
    static readonly int[] ChallengeBoats = [2, 4, 6, 2, 4, 2, 4, 6, 2, 4];

    /// <summary>The area, from 0.</summary>
    public static int nSelMapPage;
    /// <summary>The spot within the area, from 0.</summary>
    public static int nSelLocIndex;
    /// <summary>The stage number (place index + 1) of the last place that was entered.</summary>
    public static int LastEnterStageIdx = -1;

    /// <summary>The selected place in the order of the journey, from 0.</summary>
    public static int PlaceIndex
    {
        get => nSelMapPage * SpotsInArea + nSelLocIndex;
        set => (nSelMapPage, nSelLocIndex) = Math.DivRem(value, SpotsInArea);
    }

    public static IEnumerable<string> PlaceIds => Enumerable.Range(0, PlaceCount).Select(i => GetMapName(i / SpotsInArea, i % SpotsInArea));
    public static IEnumerable<string> ChallengeIds => Enumerable.Range(0, PlaceCount).Select(i => GetChallengeMapName(i / SpotsInArea, i % SpotsInArea));

    /// <summary>The id of what the scene shows: the selected place, challenge or contest.</summary>
    public static string ShownId => TUI_WorldSphere.InContest ? ContestIds[(int)TUI_WorldSphere.m_GameEntryType]
        : TUI_WorldSphere.sm_bChallenge ? GetChallengeMapName(nSelMapPage, nSelLocIndex) : GetMapName();

    public static string GetMapName() => GetMapName(nSelMapPage, nSelLocIndex);
    public static string GetMapHouseName() => GetMapName();
    public static string GetMapName(int nMapIndex, int nChildIndex) => $"Map_{nMapIndex + 1:0000}_{nChildIndex + 1:00}";
    /// <summary>The 7 in the format is a plain character: area 1 is 0071.</summary>
    public static string GetChallengeMapName(int nMapIndex, int nChildIndex) => $"Map_{nMapIndex + 1:0070}_{nChildIndex + 1:00}";
    public static string GetMapFileName() => $"Map_{nSelMapPage + 1:0000}";
    public static string GetCurMapName() => LocalizationFish.Get(GetMapName() + "_Name");

    /// <param name="boatIdx">0, the plain raft, where the selection is no place.</param>
    public static string GetMapBoatName(out int boatIdx)
    {
        boatIdx = (TUI_WorldSphere.sm_bChallenge ? ChallengeBoats : Boats).ElementAtOrDefault(PlaceIndex);
        return $"Bo_{boatIdx:0000}";
    }

    /// <summary>Every boat is modelled where it lies in the scene.</summary>
    public static void SetBoatPosition(Node boat) => boat.ResetPose();
}
