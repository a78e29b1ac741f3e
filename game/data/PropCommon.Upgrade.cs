// Single precision in just this order: prices that players know depend on where it rounds.
public static partial class PropCommon
{
    const float UpgradePriceScale = 3.3f;

    /// <summary>By stage, from 1 and without a gap.</summary>
    public static readonly Dictionary<int, UpgradeData> m_dicUPG = [];

    /// <summary>Damage at an upgrade level.</summary>
    public static int CalcPropUpgDMG(PropData? item, int level)
    {
        float gain = 0;
        for (int stage = 1; stage <= level && m_dicUPG.TryGetValue(stage, out var upgrade); stage++)
            gain += upgrade.m_fPlusDMG;
        return item == null ? 0 : (int)((1 + gain) * item.m_fDMG);
    }

    public static int AttrInt_RodReel(PropType kind, string? id, int level) => CalcPropUpgDMG(GetPropItem(kind, id), level);

    /// <summary>The price of one stage.</summary>
    public static int CalcUpgMoney(PropData item, int stage, UpgradeType kind)
    {
        if (stage == 0 || item.m_nGoldUPG == 0)
            return 0;
        int basePrice = kind switch
        {
            UpgradeType.Normal => item.m_nGoldUPG,
            UpgradeType.High => item.m_nJewelUPG,
            _ => 0,
        };
        return (int)MathF.Ceiling(Math.Max(StagePrice(stage, basePrice), 1));
    }

    /// <summary>The gold that all stages up to a level have cost.</summary>
    public static int UpgToCurrNeedMoney(PropData item, int level)
    {
        float gold = 0;
        for (int stage = 1; stage <= level && m_dicUPG.ContainsKey(stage); stage++)
            gold += StagePrice(stage, item.m_nGoldUPG);
        return (int)MathF.Ceiling(gold);
    }

    static float StagePrice(int stage, int basePrice) => m_dicUPG[stage].m_fPlusPrice * UpgradePriceScale * basePrice;

    public static bool IsAbleUpg(string? id, int stage) =>
        m_dicUPG.ContainsKey(stage) && AnyRow(id) is PropData_Tackle item && CalcUpgMoney(item, stage, UpgradeType.Normal) > 0;

    public static int _GetMaxUpgradeNum(PropData item) => GetPropReel(item.m_strID)?.m_nReelMaxUpgNum ?? GetPropRod(item.m_strID)?.m_nRodMaxUpgNum ?? 0;

    /// <summary>The last stage of the table.</summary>
    public static int GetMaxUpgCnt()
    {
        int last = 0;
        while (m_dicUPG.ContainsKey(last + 1))
            last++;
        return last;
    }
}
