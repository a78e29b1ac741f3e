/// <summary>
/// Coupons are saved by these numbers, so existing members keep their order.
/// </summary>
public enum CouponType { Null, Coupon_Chest, Coupon_Upgrade, Coupon_Refit }
