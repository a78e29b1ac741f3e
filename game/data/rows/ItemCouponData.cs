/// <summary>A coupon that may drop.</summary>
public sealed class ItemCouponData(Json.Value row)
{
    /// <summary>A box id, or a class of its own.</summary>
    public readonly string m_strCouponType = row["t1"].str;
    public readonly string m_strItemID = row["t2"].str;
    public readonly int m_iMinCount = row["t3"].i;
    public readonly int m_iMaxCount = row["t4"].i;
    public readonly float m_fRatio = row["t5"].f;
}
