/// <summary>A kind of coupon that a catch may drop.</summary>
public class CouponDropData
{
    /// <summary>Chance in percent.</summary>
    public float fPropbility;
    /// <summary>"upgrade" or "refit".</summary>
    public string strCouponType = "";
    public string strDiscountNum = "";
}
