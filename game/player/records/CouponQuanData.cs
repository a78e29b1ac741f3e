/// <summary>A coupon that the player holds.</summary>
public class CouponQuanData : StandardDataBase
{
    public string m_strCouponID = "";
    public int m_iCouponNum;
    public string m_strOverDueTime = "";
    /// <summary>A <see cref="CouponType"/>, never Null.</summary>
    public int m_iCouponType = (int)CouponType.Coupon_Chest;
    public string m_strDiscountNum = "";

    protected override void Map(SavedKeys keys)
    {
        keys.Map("t1", ref m_strCouponID);
        keys.Map("t2", ref m_iCouponNum);
        keys.Map("t3", ref m_strOverDueTime);
        keys.Map("t4", ref m_iCouponType);
        keys.Map("t5", ref m_strDiscountNum);
        // A stored type of 0 is Null, so it becomes Coupon_Chest, 1, once t4 has been read. The
        // order matters: placed before the reading, the correction would be overwritten by the
        // value from the save.
        if (m_iCouponType == (int)CouponType.Null)
            m_iCouponType = (int)CouponType.Coupon_Chest;
    }
}
