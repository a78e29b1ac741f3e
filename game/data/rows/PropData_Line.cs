/// <summary>A line.</summary>
public sealed class PropData_Line : PropData
{
    /// <summary>How many one purchase gives.</summary>
    public int m_nCnt;
    public float m_fLineTension;
    public float m_fLen;
    public string m_strModel = "";
    public int m_nGoldSell;
    public int m_nCashBuy;
    public int m_nLineColor;
    public int m_nPriority;

    /// <summary>
    /// The constructor takes no row, so until this has run the strings are empty, the numbers 0 and
    /// the type PT_Default.
    /// </summary>
    public override void ReadProp(Json.Value row)
    {
        // The type is set here and does not come from the row, so a line row must be read by this
        // class.
        m_ePropType = PropType.PT_Line;
        m_strID = row["t2"].str;
        m_nLv = row["t3"].i;
        m_nCnt = row["t4"].i;
        m_fLineTension = row["t5"].f;
        m_fLen = row["t6"].f;
        m_nShopOrder = row["t7"].i;
        m_nShowOrder = row["t8"].i;
        m_strModel = row["t9"].str;
        m_strIcon = row["t10"].str;
        m_nGoldBuy = row["t11"].i;
        m_nGoldSell = row["t12"].i;
        // Gold and cash prices are separate fields, each with its own column.
        m_nCashBuy = row["t13"].i;
        m_nLineColor = row["t14"].i;
        m_nStar = row["t15"].i;
        m_nPriority = row["t16"].i;
        m_nOpenChestLv = row["t17"].i;
    }
}
