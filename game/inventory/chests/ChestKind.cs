/// <summary>What tells the three chests apart.</summary>
/// <param name="Currency">The sprite of what pays when there is no key; the copper chest takes only keys.</param>
/// <param name="GradeBound">A single draw gives no rod or reel of this grade or above.</param>
public sealed record ChestKind(ChestType Type, string KeyId, string Currency, int GradeBound, Func<int, GachaData> BoxAt)
{
    static readonly ChestKind[] kinds =
    [
        new(ChestType.King, GameData.KingKey, PriceTag.Jewels, 5, GameData.GetBoxData_King),
        new(ChestType.Silver, GameData.SilverKey, PriceTag.Gold, 4, GameData.GetBoxData_Silver),
        new(ChestType.Copper, GameData.CopperKey, "", 6, GameData.GetBoxData_Copper),
    ];

    public bool PaysWithKey => Type == ChestType.Copper || Keys > 0;
    public int Keys => PriceLabel.Held(KeyId);

    /// <summary>The player's points towards this chest's luck pool. The copper chest has none.</summary>
    public float Luck
    {
        get => Type switch { ChestType.King => Player.m_fPointCount1, ChestType.Silver => Player.m_fPointCount2, _ => float.MinValue };
        set
        {
            if (Type == ChestType.King)
                Player.m_fPointCount1 = value;
            else if (Type == ChestType.Silver)
                Player.m_fPointCount2 = value;
        }
    }

    public static ChestKind Of(ChestType type) => kinds[(int)type];

    /// <summary>The best tackle. No single draw gives it.</summary>
    public bool ComesOnlyInTens(string itemId) => UserInfo.IsRodOrReel(itemId) && PropCommon.GetPropStar(itemId) >= GradeBound;

    /// <summary>What comes only in tens is out of reach once the last ten is sold.</summary>
    public bool StillGives(string itemId) => !ComesOnlyInTens(itemId) || StandardTrade.Sells(Type, StandardTrade.TenDraws);
}
