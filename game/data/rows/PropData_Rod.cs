/// <summary>A rod. Its length is how far it casts.</summary>
public sealed class PropData_Rod : PropData_Tackle
{
    public float m_fLen;
    public string m_strModel = "";
    public int m_nRodMaxUpgNum;

    /// <summary>
    /// Fills the shared tackle fields from other columns than the reel does, so a new tackle column
    /// must be added to both readers.
    /// </summary>
    public override void ReadProp(Json.Value row)
    {
        m_ePropType = PropType.PT_Rod;
        m_strID = row["t3"].str;
        m_nLv = row["t4"].i;
        m_fLen = row["t5"].f;
        m_nShopOrder = row["t6"].i;
        m_nShowOrder = row["t7"].i;
        m_strModel = row["t8"].str;
        m_strIcon = row["t9"].str;
        m_nGoldBuy = row["t10"].i;
        m_nGoldSell = row["t11"].i;
        m_nJewelBuy = row["t12"].i;
        m_nStar = row["t13"].i;
        m_fDMG = row["t14"].f;
        m_nGoldRepair = row["t15"].i;
        m_nMaxNaiJiu = row["t16"].i;
        m_bRepairable = row["t17"].b;
        m_nGoldUPG = row["t18"].i;
        m_nJewelUPG = row["t19"].i;
        m_bLinkChest = row["t20"].b;
        m_nOpenChestLv = row["t21"].i;
        // t22 to t25 are passed over; the refit flag and its price follow in t26 and t27.
        m_bBaptize = row["t26"].b;
        m_iBapPrice = row["t27"].i;
        // The upgrade limit belongs to the row, so it can differ from rod to rod.
        m_nRodMaxUpgNum = row["MaxUpgNum"].i;
    }
}
