/*
 * Adds, prunes and sorts the player's coupons in UserData.m_listCouponData, where each coupon
 * given or dropped here is an entry of its own with count 1. A drop runs through DropCoupons and
 * _ToDoCoupon, which read the kind and discount from ECouponType and CurCouponData, so both must
 * be set before the coupon is added. A gift runs through GiveCoupons, which takes the kind from
 * the id, ignores those two fields and announces nothing.
 */
using System.Globalization;

public partial class UserInfo
{
    const int CouponValidDays = 1;
    const int MostCouponsAtOnce = 99;
    const string FallbackDiscount = "9.8";

    /// <summary>The drops that the server adds to the chest coupon.</summary>
    public List<CouponDropData> m_ListCouponDropData = [];
    // The drop that was decided last.
    public CouponType ECouponType;
    public CouponDropData? CurCouponData;

    /// <summary>Throws spent and expired coupons away and answers the rest, best discount first.</summary>
    public List<CouponQuanData> DirtyData()
    {
        // This is the player's own list, not a copy: it is pruned and sorted in place, and what
        // the caller does to the answer changes the saved data.
        var coupons = UserData.m_listCouponData;
        coupons.RemoveAll(coupon => coupon.m_iCouponNum <= 0 || VemuUtil.IsTimeOverDue(coupon.m_strOverDueTime));
        coupons.Sort(_CompareByDiscount);
        return coupons;
    }

    public void _NewCouponData(string couponId, string expiry, CouponType type, string discount) => CouponBoxSaveAndCtrl(new CouponQuanData
    {
        m_strCouponID = couponId,
        m_iCouponNum = 1,
        m_strOverDueTime = expiry,
        m_iCouponType = (int)type,
        m_strDiscountNum = discount,
    });

    public void CouponBoxSaveAndCtrl(CouponQuanData coupon) => UserData.m_listCouponData.Add(coupon);

    /// <summary>Grants the coupon of the last drop and announces it.</summary>
    public void _ToDoCoupon(string couponId)
    {
        bool isDiscount = ECouponType is CouponType.Coupon_Upgrade or CouponType.Coupon_Refit;
        if (ECouponType == CouponType.Null)
            Journal.Write("掉落的啥玩意！！", Severity.Error);
        else if (isDiscount && CurCouponData == null)
            Journal.Write("网络配置的为空？？", Severity.Error);
        string discount = CurCouponData?.strDiscountNum ?? (isDiscount ? FallbackDiscount : "");
        // Type Null still yields a chest coupon; the return below only leaves out the
        // announcement.
        _NewCouponData(couponId, CouponExpiry(couponId), isDiscount ? ECouponType : CouponType.Coupon_Chest, discount);
        if (ECouponType == CouponType.Null)
            return;
        // A discount is announced in tenths, "9.8" as 98, and unreadable text as 0. The invariant
        // culture keeps the point a decimal point on every device.
        int worth = isDiscount
            ? (int)(float.TryParse(discount, CultureInfo.InvariantCulture, out float factor) ? factor * 10 : 0)
            : PropCommon.m_listPropCouponBox.FindLast(row => row?.m_strID == couponId)?.m_nJewelBuy ?? 0;
        GoNoticeHttp.SendAllEvent("_Play_Bulletin03", couponId, 3, 0, worth, false);
    }

    void DropCoupons(string couponId, int count)
    {
        for (int i = 0; i < WithinReason(count); i++)
            _ToDoCoupon(couponId);
    }

    /// <summary>Coupons that are given, not dropped.</summary>
    void GiveCoupons(string couponId, int count)
    {
        var kind = GameData.KindOfCoupon(couponId);
        string discount = kind == CouponType.Coupon_Chest ? "" : FallbackDiscount;
        for (int i = 0; i < WithinReason(count); i++)
            _NewCouponData(couponId, CouponExpiry(couponId), kind, discount);
    }

    /// <summary>
    /// A count of 0 or less still gives one coupon, and 500 gives 99.
    /// </summary>
    static int WithinReason(int coupons) => Math.Clamp(coupons, 1, MostCouponsAtOnce);

    /// <summary>
    /// Compares as text: "" comes first, then "8.5", then "9.8". This matches the numeric order
    /// while one digit stands before the point.
    /// </summary>
    static int _CompareByDiscount(CouponQuanData a, CouponQuanData b) => string.CompareOrdinal(a.m_strDiscountNum, b.m_strDiscountNum);

    static string CouponExpiry(string couponId)
    {
        int days = ActivityInfo.Instance.m_listCouponVailed.FindLast(entry => entry.CouponID == couponId)?.ValidTime ?? CouponValidDays;
        return VemuUtil.DateToStr(GameEntryTime.Instance.BestGuess.AddDays(days));
    }
}
