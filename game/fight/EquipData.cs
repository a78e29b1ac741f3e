/// <summary>The constants that turn a loadout into the values of a fight.</summary>
public static class EquipData
{
    // How much the reel adds to the tension when the line is slack (max) and when it is taut (min).
    public const float F1MaxTensConst = 0.19f, F1MinTensConst = 0.01f;
    public const float fGroggyMaxTensConst = 0.17f, fGroggyMinTensConst = 0.01f;

    // The factors of reeling in and of escaping, at the weakest and the strongest power.
    public const float fGearRatioMin = 0.001f, fGearRatioMax = 0.005f;
    public const float fInvGearRatioMin = 0.1f, fInvGearRatioMax = 3;
    public const float fSecPowerMin = 0.0198f, fSecPowerMax = 54221;

    /// <summary>Tension that the line bears for each unit of power.</summary>
    public const float fTensionConst = 5;
}
