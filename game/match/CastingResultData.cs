/// <summary>What the last cast earned on the cast gauge.</summary>
public static class CastingResultData
{
    /// <summary>Bonus on the rarity of the fish that bites.</summary>
    public static float fAdjustAddition { get; set; }
    /// <summary>Bonus on its weight.</summary>
    public static float fAdjustWeightAddition { get; set; }
}
