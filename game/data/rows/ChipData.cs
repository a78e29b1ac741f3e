/// <summary>One level of a slot of the chip.</summary>
public sealed class ChipData(Json.Value row)
{
    public readonly int id = row["t2"].i;
    public readonly int level = row["t3"].i;
    public readonly int hit = row["t4"].i;
    public readonly int cd = row["t5"].i;
    public readonly int extraHit = row["t6"].i;
    public readonly int cost_inte = row["t7"].i;
    public readonly int cost_jewel = row["t8"].i;

    public const int refreshTimes = 3, unlockLevel2 = 25, unlockLevel3 = 40;
    public const int baseHit = 50, baseCd = 600, baseExtraHit = 500, advanceActiveCost = 300;

    /// <summary>The highest level of each slot, by its id.</summary>
    public static readonly int[] limitlevels = new int[4];
    /// <summary>It is armed for the next fight.</summary>
    public static bool isChipUse;

    /// <summary>The first row of the table when there is no such level.</summary>
    public static ChipData GetData(int id, int level) =>
        GameData.ListChips.Find(chip => chip.id == id && chip.level == level) ?? GameData.ListChips[0];
}
