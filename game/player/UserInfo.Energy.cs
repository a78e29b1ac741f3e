public partial class UserInfo
{
    public const int SecondsPerEnergy = 180;
    const int InitEnergy = 75, ChristmasEnergyCap = 7;

    readonly EnergyRefill energyRefill = new(SecondsPerEnergy), christmasRefill = new(secondsPerPoint: 7200);

    /// <summary>The energy cap; it grows with the level.</summary>
    public static int DefaultEnergy { get; set; } = InitEnergy;
    public static int DefaultChristmasEnergy { get; set; } = ChristmasEnergyCap;
    /// <summary>Seconds gathered towards the next point.</summary>
    public static int EnergySceond => Instance.energyRefill.Seconds;

    /// <returns>1 the energy is full, 2 time was counted, 3 less than a second has passed.</returns>
    public int RefreshEnergy()
    {
        var result = energyRefill.Count(DefaultEnergy - UserData.m_nEnergy, out int points);
        if (points > 0)
        {
            UserData.m_nEnergy += points;
            Save();
        }
        return (int)result;
    }

    public void RefreshChristmasEnergy()
    {
        christmasRefill.Count(DefaultChristmasEnergy - UserData.m_nChristmasEnergy, out int points);
        if (points > 0)
        {
            UserData.m_nChristmasEnergy += points;
            Save();
        }
    }
}
