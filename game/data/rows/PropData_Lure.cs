/// <summary>A lure.</summary>
public sealed class PropData_Lure : PropData
{
    public int m_nNO;
    /// <summary>How many one purchase gives.</summary>
    public int m_nCnt;
    public string m_strModel = "";
    public int m_nGoldSell;
    public int m_nJewelBuy;
    /// <summary>Bonuses in percent points.</summary>
    public float m_fFishRareAdd;
    public float m_fFishWeightAdd;

    /// <summary>
    /// Fills an object that was built empty; column numbers differ from those of lines, so a row of
    /// another kind would land in the wrong fields without an error here.
    /// </summary>
    public override void ReadProp(Json.Value row)
    {
        m_ePropType = PropType.PT_Lure;
        m_nNO = row["t1"].i;
        m_strID = row["t2"].str;
        m_nLv = row["t3"].i;
        m_nCnt = row["t4"].i;
        m_nShopOrder = row["t5"].i;
        m_nShowOrder = row["t6"].i;
        m_strModel = row["t7"].str;
        m_strIcon = row["t8"].str;
        m_nGoldBuy = row["t9"].i;
        m_nGoldSell = row["t10"].i;
        m_nJewelBuy = row["t11"].i;
        // The star is in t16: t12 to t15 are not read, so the numbering does not run on from the
        // jewel price.
        m_nStar = row["t16"].i;
        m_fFishRareAdd = row["t17"].f;
        m_fFishWeightAdd = row["t18"].f;
        m_nOpenChestLv = row["t22"].i;
    }
}
