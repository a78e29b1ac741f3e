/// <summary>One enlargement of the bag.</summary>
public sealed class InvenExtendData(Json.Value row)
{
    public readonly string m_strID = row["t1"].str;
    /// <summary>
    /// A row holds both ends of one step, so the gain is the after size minus this.
    /// </summary>
    public readonly int m_iBeforeBagSize = row["t2"].i;
    public readonly int m_iAfterBagSize = row["t3"].i;
    public readonly int m_iGoldPrice = row["t4"].i;
    public readonly int m_iCashPrice = row["t5"].i;
}
