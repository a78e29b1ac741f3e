// What the extra attributes of an owned rod or reel are worth, in numbers and in words.
public static partial class PropCommon
{
    const string DamageKey = "D_", BigFishKey = "B_", RarityKey = "R_";

    /// <summary>The damage line of a rod or reel.</summary>
    /// <param name="showTotal">With its damage attribute, which is reckoned from the base damage.</param>
    public static string AttrText_RodReel(PropType kind, StoreBaseItem item, int level, bool showTotal)
    {
        if (GetPropItem(kind, item.m_strPropID) is not { } row)
            return "";
        float share = showTotal ? AnalysisExtraAttr(item.m_strPropAttr).FindLast(attribute => attribute._key == DamageKey)?.m_extraAttrVal ?? 0 : 0;
        string label = LocalizationFish.Get(kind == PropType.PT_Rod ? "*B1_Info_RodHarm" : "*B1_Info_ReelHarm");
        return $"{label}{CalcPropUpgDMG(row, level) + (int)MathF.Ceiling(share * row.m_fDMG):n0}";
    }

    public static string DisPlayPropAttr(WenbenType style, RodOptionValue attribute, StoreBaseItem item)
    {
        string name = LocalizationFish.Get("_Shop_OptionJustName_" + attribute._key);
        string value = Written(attribute._key, AmountOf(attribute, item));
        return style switch
        {
            WenbenType.WT_MingZi => name,
            WenbenType.WT_ShuZhi => value,
            WenbenType.WT_All => $"{name} +{value}",
            WenbenType.WT_Key => attribute._key,
            _ => "",
        };
    }

    /// <summary>What an upgrade to this level adds to the amount that is shown.</summary>
    public static string GainText(RodOptionValue attribute, int level, StoreBaseItem item) =>
        "+" + Written(attribute._key, AmountOf(new() { _key = attribute._key, _UPGNum = level }, item) - AmountOf(attribute, item));

    /// <summary>Of the rod or reel in use: 1 when it brings big fish, 2 rare ones, 3 both.</summary>
    public static int CurPropAttr_bBigRare(PropType kind) => (Equipped(kind, BigFishKey) != null ? 1 : 0) + (Equipped(kind, RarityKey) != null ? 2 : 0);
    public static float MyPropAttr_Big(PropType kind) => Equipped(kind, BigFishKey)?.m_extraAttrVal ?? 0;

    /// <summary>The others add a share of the item's damage.</summary>
    static bool IsPercentOption(string key) => key is "X_" or "U_" or BigFishKey or "G_" or RarityKey;

    static float AmountOf(RodOptionValue attribute, StoreBaseItem item) => IsPercentOption(attribute._key)
        ? attribute.m_extraAttrVal * 100
        : MathF.Ceiling(attribute.m_extraAttrVal * (AnyRow(item.m_strPropID)?.m_fDMG ?? 0));

    static string Written(string key, float amount) => IsPercentOption(key) ? $"{amount:0.#}%" : $"{amount:n0}";

    static RodOptionValue? Equipped(PropType kind, string key) =>
        AnalysisExtraAttr(EquipInfo.GetCurEquipAttr(kind == PropType.PT_Rod ? kind : PropType.PT_Reel)).Find(attribute => attribute._key == key);
}
