using System.Collections.ObjectModel;

/// <summary>The place where the player is fishing.</summary>
public static class MapInfo
{
    public const string Place1_1 = "Map_0001_01", Place1_2 = "Map_0001_02", Place1_3 = "Map_0001_03";
    public const string Place2_1 = "Map_0002_01", Place2_2 = "Map_0002_02", Place2_3 = "Map_0002_03";
    public const string Place3_1 = "Map_0003_01", Place3_2 = "Map_0003_02", Place3_3 = "Map_0003_03";
    public const string Place4_1 = "Map_0004_01";
    public const int MapNum = 10, MapDailyStage = 3;

    /// <summary>The places in the order of the journey.</summary>
    public static readonly ReadOnlyCollection<string> Journey =
        new([Place1_1, Place1_2, Place1_3, Place2_1, Place2_2, Place2_3, Place3_1, Place3_2, Place3_3, Place4_1]);

    static MapData? m_dataPlace;

    public static MapData CurPlace
    {
        get => m_dataPlace ??= GameData.GetPlace(Place1_1);
        set => m_dataPlace = value;
    }

    /// <summary>An id that is no place is logged, and changes nothing.</summary>
    public static string SetPlaceDataByID
    {
        set
        {
            if (GameData.GetPlace(value) is { } place)
                m_dataPlace = place;
            else
                Journal.Write($"There is no place '{value}'", Severity.Warning);
        }
    }

    /// <param name="index">On the journey, from 0.</param>
    public static MapData PlaceAt(int index) => GameData.GetPlace(Journey[index]);

    /// <summary>-1 for what is no place of the journey.</summary>
    public static int IndexOf(string? id) => Journey.IndexOf(id!);

    /// <summary>The name of its sprite.</summary>
    public static string PictureOf(MapData place) => "place/" + place.m_strID;

    public static bool IsLakeWater => CurPlace.m_strWaterType == "Lake";
    public static bool IsOceanWater => CurPlace.m_strWaterType == "Ocean";
    public static bool IsRiverWater => CurPlace.m_strWaterType == "River";

    /// <summary>The place after the current one, within the first three areas; else null.</summary>
    public static MapData? NextPlaceLevel => GameData.GetPlace(Journey.SkipLast(1).SkipWhile(id => id != CurPlace.m_strID).ElementAtOrDefault(1));

    /// <summary>The farthest place that the player's level has opened, as long as the player has not been there; else null.</summary>
    public static MapData? NextOpenPlace
    {
        get
        {
            // The iOS build does not announce the last place.
            var farthest = Journey.Skip(1).SkipLast(BuildManager.OnPlatform() == PlayPlatform.IOS ? 1 : 0).Select(GameData.GetPlace).LastOrDefault(place => place.m_iRequireLv <= Player.m_nLevel);
            return farthest != null && User.GetFirstEnter(farthest.m_strID) == null ? farthest : null;
        }
    }
}
