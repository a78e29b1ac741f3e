/// <summary>A drink, key, coupon or currency. Level 7 marks a chest coupon, level 8 an upgrade coupon.</summary>
public sealed class PropData_Other : PropData
{
    public int m_nNO;
    /// <summary>How many one purchase gives.</summary>
    public int m_nCnt;
    public string m_strModel = "";
    public int m_nJewelBuy;
    /// <summary>
    /// The drink effects are plain numbers copied from t12 to t18; this class neither scales nor
    /// applies them.
    /// </summary>
    public float m_fDrugExp;
    public float m_fDrugGold;
    public float m_fDrugRare;
    public float m_fDrugDMG;
    public float m_fDrugSize;
    public float m_fDrugStun;
    public float m_fDrugAssignDMG;

    public override void ReadProp(Json.Value row)
    {
        // Drinks get PT_Other as well, not PT_Drug, so the type alone does not tell a drink from a
        // key or a coupon.
        m_ePropType = PropType.PT_Other;
        m_nNO = row["t1"].i;
        m_strID = row["t2"].str;
        // For coupons this is a marker and not a player level: 7 or 8 here decides which kind it
        // is.
        m_nLv = row["t3"].i;
        m_nCnt = row["t4"].i;
        m_nShopOrder = row["t5"].i;
        m_nShowOrder = row["t6"].i;
        m_strModel = row["t7"].str;
        m_strIcon = row["t8"].str;
        m_nGoldBuy = row["t9"].i;
        m_nJewelBuy = row["t10"].i;
        m_nStar = row["t11"].i;
        m_fDrugExp = row["t12"].f;
        m_fDrugGold = row["t13"].f;
        m_fDrugRare = row["t14"].f;
        m_fDrugDMG = row["t15"].f;
        m_fDrugSize = row["t16"].f;
        m_fDrugStun = row["t17"].f;
        m_fDrugAssignDMG = row["t18"].f;
        m_nOpenChestLv = row["t19"].i;
    }
}
