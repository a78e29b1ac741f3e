/// <summary>A reel.</summary>
public sealed class PropData_Reel : PropData_Tackle
{
    public string m_strReelModel = "";
    public int m_nReelMaxUpgNum;

    /// <summary>
    /// Sets the fields of all three levels of the class, its own, those of PropData_Tackle and
    /// those of PropData, because neither base reads any column itself.
    /// </summary>
    public override void ReadProp(Json.Value row)
    {
        m_ePropType = PropType.PT_Reel;
        // A reel's id is in t1 but a rod's is in t3, so the two readers cannot share column
        // numbers.
        m_strID = row["t1"].str;
        m_nLv = row["t2"].i;
        m_nShopOrder = row["t3"].i;
        m_nShowOrder = row["t4"].i;
        m_strIcon = row["t5"].str;
        m_nGoldBuy = row["t6"].i;
        m_nGoldSell = row["t7"].i;
        m_nJewelBuy = row["t8"].i;
        m_nStar = row["t9"].i;
        m_fDMG = row["t10"].f;
        m_strReelModel = row["t11"].str;
        m_nGoldRepair = row["t13"].i;
        m_nMaxNaiJiu = row["t14"].i;
        m_bRepairable = row["t15"].b;
        m_nGoldUPG = row["t16"].i;
        m_nJewelUPG = row["t17"].i;
        m_bLinkChest = row["t18"].b;
        m_nOpenChestLv = row["t19"].i;
        m_bBaptize = row["t20"].b;
        m_iBapPrice = row["t21"].i;
        // Read by column name, as for rods.
        m_nReelMaxUpgNum = row["MaxUpgNum"].i;
    }
}
