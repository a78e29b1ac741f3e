/// <summary>The rows of all items by kind, and the rules that follow from them. The kind of an id is the table that holds it.</summary>
public static partial class PropCommon
{
    public const string StarterRod = "Rod_0001_01", StarterLine = "Line_0001_01", StarterLure = "Bait_0001_01", StarterReel = "Sr_0001_01";
    /// <summary>The id of an empty drink slot. It has no row.</summary>
    public const string NoDrink = "Drink_0000_01";
    const float TensionToPercent = 100_000;

    public static readonly Dictionary<string, PropData_Rod> m_dicPropRod = [];
    public static readonly Dictionary<string, PropData_Reel> m_dicPropReel = [];
    public static readonly Dictionary<string, PropData_Lure> m_dicPropLure = [];
    public static readonly Dictionary<string, PropData_Line> m_dicPropLine = [];
    public static readonly Dictionary<string, PropData_Other> m_dicPropOther = [];
    public static readonly List<PropData_Rod> m_listPropRod = [];
    public static readonly List<PropData_Reel> m_listPropReel = [];
    public static readonly List<PropData_Lure> m_listPropLure = [];
    public static readonly List<PropData_Line> m_listPropLine = [];
    public static readonly List<PropData_Other> m_listPropOther = [], m_listPropCouponUpgrade = [];
    /// <summary>Begins with null, for "no coupon".</summary>
    public static readonly List<PropData_Other> m_listPropCouponBox = [];

    /// <summary>The starter tackle, which never wears out and never runs out.</summary>
    public static readonly string[] m_arrDefaultProp = [StarterRod, StarterLine, StarterLure, StarterReel];
    public static readonly string[] m_arrDrinkId =
    [
        "Drink_0001_01", "Drink_0002_01", "Drink_0003_01", "Drink_0004_01", "Drink_0005_01", "Drink_0006_01", "Drink_0007_01", "Drink_0008_01",
        "Drink_1001_01", "Drink_1002_01", "Drink_1003_01",
    ];
    public static readonly PropType[] m_arrPropType_drug = [PropType.PT_Rod, PropType.PT_Reel, PropType.PT_Lure, PropType.PT_Line, PropType.PT_Drug];
    public static readonly PropType[] m_arrPropType_shop = [PropType.PT_Rod, PropType.PT_Reel, PropType.PT_Lure, PropType.PT_Line, PropType.PT_Other];

    // Null for an id that the table lacks.
    public static PropData_Rod GetPropRod(string? id) => m_dicPropRod.GetValueOrDefault(id ?? "")!;
    public static PropData_Reel GetPropReel(string? id) => m_dicPropReel.GetValueOrDefault(id ?? "")!;
    public static PropData_Lure GetPropLure(string? id) => m_dicPropLure.GetValueOrDefault(id ?? "")!;
    public static PropData_Line GetPropLine(string? id) => m_dicPropLine.GetValueOrDefault(id ?? "")!;
    public static PropData_Other GetPropOther(string? id) => m_dicPropOther.GetValueOrDefault(id ?? "")!;
    public static bool HavePropLine(string? id) => GetPropLine(id) != null;
    public static bool HavePropLure(string? id) => GetPropLure(id) != null;

    /// <summary>Null also for drinks: their rows are those of <see cref="PropType.PT_Other"/>.</summary>
    public static PropData GetPropItem(PropType kind, string? id) => kind switch
    {
        PropType.PT_Rod => GetPropRod(id),
        PropType.PT_Reel => GetPropReel(id),
        PropType.PT_Lure => GetPropLure(id),
        PropType.PT_Line => GetPropLine(id),
        PropType.PT_Other => GetPropOther(id),
        _ => null!,
    };

    public static bool IsExistProp(PropType kind, string? id) => kind == PropType.PT_Drug
        ? m_arrDrinkId.Contains(id, StringComparer.OrdinalIgnoreCase)
        : GetPropItem(kind, id) != null;

    static PropData? AnyRow(string? id) => GetPropRod(id) ?? GetPropReel(id) ?? GetPropLure(id) ?? GetPropLine(id) ?? (PropData?)GetPropOther(id);

    /// <summary>The row of an id of any kind, or null. A drink's row reports <see cref="PropType.PT_Drug"/> from then on.</summary>
    public static PropData TryData(string? id)
    {
        var row = AnyRow(id);
        if (row is PropData_Other && IsExistProp(PropType.PT_Drug, id))
            row.m_ePropType = PropType.PT_Drug;
        return row!;
    }

    /// <summary>A drink counts as <see cref="PropType.PT_Other"/>, an unknown id as a rod.</summary>
    public static PropType TryType(string? id) => AnyRow(id) switch
    {
        null => PropType.PT_Rod,
        PropData_Other => PropType.PT_Other,
        var row => row.m_ePropType,
    };

    public static int GetPropStar(string? id) => AnyRow(id)?.m_nStar ?? -1;
    public static int PropStarNum(string? id) => AnyRow(id)?.m_nStar ?? 1;

    /// <summary>Knows also the keys that have no row.</summary>
    public static int GetPropStar_ByPrefix(string? id) => TryData(id)?.m_nStar ?? id switch
    {
        _ when !GameData.IsKey(id) => 1,
        _ when GameData.IsKey_Copper(id) => 2,
        _ when GameData.IsKey_Silver(id) => 3,
        _ when GameData.IsKey_King(id) => 4,
        _ => 1,
    };

    /// <summary>The item wears out or is used up.</summary>
    public static bool IsXiaoHaoPin(string? id) => !m_arrDefaultProp.Contains(id) && AnyRow(id) switch
    {
        PropData_Tackle tackle => tackle.m_nMaxNaiJiu > 0,
        _ => true,
    };

    /// <summary>Of two items of a kind, the one with the greater value is the better.</summary>
    public static int GetPropCompareValue(PropType kind, string? id) => kind switch
    {
        PropType.PT_Rod or PropType.PT_Reel => (int)(GetPropItem(kind, id)?.m_fDMG ?? 0),
        PropType.PT_Lure => GetPropLure(id)?.m_nNO ?? 0,
        PropType.PT_Line => (int)(GetPropLine(id)?.m_fLen ?? 0),
        PropType.PT_Drug when IsExistProp(kind, id) => GetPropOther(id)?.m_nNO ?? 0,
        _ => 0,
    };

    public static int ComparePropValue(bool bPropTypeOk, string? id, PropType kind) => bPropTypeOk
        ? GetPropCompareValue(kind, id)
        : m_arrPropType_drug.Select(any => GetPropCompareValue(any, id)).FirstOrDefault(value => value != 0);

    public static bool IsByondCurProp(PropType kind, string? challenger, string? current) =>
        IsExistProp(kind, challenger) && IsExistProp(kind, current) && GetPropCompareValue(kind, challenger) > GetPropCompareValue(kind, current);

    public static int SortLinePriority(PropData_Line a, PropData_Line b) => a.m_nPriority.CompareTo(b.m_nPriority);

    /// <summary>"+3 Bamboo Rod"</summary>
    public static string DisplayPropName(string id, int upgrade) => string.Concat(DisplayPropSplitName(id, upgrade));
    public static string[] DisplayPropSplitName(string id, int upgrade) => [upgrade >= 1 ? $"+{upgrade} " : "", LocalizationFish.Get(id)];

    public static float BaitAttrValue(PropData_Lure? lure, BaitAttr which) => (which == BaitAttr.WeightAdd ? lure?.m_fFishWeightAdd : lure?.m_fFishRareAdd) ?? 0;

    public static string BaitAttrText(string id, BaitAttr which)
    {
        string label = LocalizationFish.Get(which == BaitAttr.WeightAdd ? "*B1_Info_BigFish_Prob" : "*B1_Info_FishRarity");
        return $"{label} {BaitAttrValue(GetPropLure(id), which):0.#}%";
    }

    public static float LineAttrValue(PropData_Line? line, LineAttr which) => (which == LineAttr.LA_Tension ? line?.m_fLineTension : line?.m_fLen) ?? 0;

    public static string LineAttrText(string id, LineAttr which)
    {
        float value = LineAttrValue(GetPropLine(id), which);
        return which == LineAttr.LA_Tension
            ? $"{LocalizationFish.Get("*B1_Info_FishWire_Effic")} {value * TensionToPercent:G7}%"
            : $"{LocalizationFish.Get("*B1_Info_Fish_WireLength")} {LocalizationFish.GetLengthOfLineDistanceInt(value)}";
    }

    /// <summary>The number that a drink's description names: its first effect.</summary>
    public static int PropDrugAttrValue(PropData_Other drink)
    {
        float[] effects = [drink.m_fDrugGold, drink.m_fDrugExp, drink.m_fDrugSize, drink.m_fDrugDMG, drink.m_fDrugRare, drink.m_fDrugStun];
        return (int)MathF.Ceiling(effects.FirstOrDefault(effect => effect > 0));
    }

    public static string PropDrugAttr(string id)
    {
        string key = "_Shop_SellInfo_" + id;
        return LocalizationFish.IsExists(key) ? LocalizationFish.Get(key, PropDrugAttrValue(GetPropOther(id))) : "";
    }
}
