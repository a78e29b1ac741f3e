/// <summary>A chest, from a player level on.</summary>
public sealed class GachaData(Json.Value row)
{
    public readonly string m_strID = row["t1"].str;
    public readonly int m_iType = row["t2"].i;
    public readonly int m_iMinLevel = row["t3"].i;
    public readonly int m_iJewelPrice = row["t4"].i;
    public readonly int m_iJewelPriceTen = row["t5"].i;
    public readonly int m_iGoldPrice = row["t6"].i;
    public readonly int m_iGoldPriceTen = row["t7"].i;
    public readonly int m_iKeyPrice = row["t8"].i;
    /// <summary>Points from which the lucky pool is drawn.</summary>
    public readonly float m_fPcount = row["t9"].f;

    public readonly List<GachaItemData> m_listItem = [];
    public readonly List<ItemCouponData> m_listCouponInBox = [];
}
