/// <summary>
/// Drives one coupon row in a booted game through choosing, expiry and use, then checks what it
/// reported through its discount callback and which coupons the player still holds. The callback
/// has to be attached before the first Show, because that first report belongs to the expected
/// list.
/// </summary>
public class CouponRowTests
{
    const int HostDepth = 40;

    static void Give(string discount, CouponType type, TimeSpan life) =>
        User._NewCouponData("Coupon_upgrade_0001", VemuUtil.DateToStr(Clock.Now + life), type, discount);

    [Fact]
    public void The_best_coupon_is_chosen_and_exactly_one_goes_when_it_is_used_or_expires()
    {
        using var game = Session.Boot();
        Give("8", CouponType.Coupon_Upgrade, TimeSpan.FromDays(1));
        Give("8", CouponType.Coupon_Upgrade, TimeSpan.FromDays(1));
        Give("3", CouponType.Coupon_Refit, TimeSpan.FromDays(1));
        // Lives five seconds against the seven waited below, so it is chosen first and then runs
        // out.
        Give("5", CouponType.Coupon_Upgrade, TimeSpan.FromSeconds(5));
        var row = Resources.Make("UI/IInner/ViewInner_Coupon", UI_Root.IViewTiny).Get<ViewInner_Coupon>();
        List<string> told = [];
        row.ActDiscount = told.Add;

        row.Show(HostDepth, CouponType.Coupon_Upgrade);
        row.DD(ViewInner_Coupon.StrSelectItemName);
        game.Wait(7);
        row.DetachChild(ViewInner_Coupon.StrSelectItemName);
        row.Show(HostDepth, CouponType.Coupon_Upgrade);
        game.Tap(row.m_btnArrow);
        game.Wait(1);
        game.Tap(row.m_tmItemParent[1]);
        row.DetachChild(ViewInner_Coupon.StrSelectItemName);

        Assert.Equal(["5", "8", "8", "8", ViewInner_Coupon.StrNotDiscount], told);
        // Of four coupons, the expired 5 and one of the two equal 8s are gone; the refit coupon
        // stays.
        Assert.Equal(["3", "8"], Player.m_listCouponData.Select(coupon => coupon.m_strDiscountNum));
    }
}
