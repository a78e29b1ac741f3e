// The warning about coupons that end within a day. It comes at the end of the offers that follow the start.
public partial class TUI_WorldSphere
{
    static readonly Dictionary<CouponType, string> DueTexts = new()
    {
        [CouponType.Coupon_Chest] = "_CouponTimeDue_Chest",
        [CouponType.Coupon_Upgrade] = "_CouponTimeDue_Upgrade",
        [CouponType.Coupon_Refit] = "_CouponTimeDue_Refit",
    };

    /// <summary>Lets the thrifty pack into the rotations of offers.</summary>
    public static bool m_isCheapShow;

    /// <summary>Starts the chain of offers, if it has one left.</summary>
    public void SpecliGiftShow(bool bFromCallboard)
    {
        // The chain is used up once the index reaches the list's length; during a challenge it
        // does not start at all.
        if (sm_bChallenge || User.m_iGiftShowIndex >= User.m_strGiftShowIndex.Length)
            return;
        User.IsLastGiftShow = bFromCallboard;
        User.ShowGift(User.m_strGiftId);
    }

    /// <summary>
    /// In() hands this to User.ActCouponDue. With nothing due it returns before any box is made.
    /// </summary>
    static void _CouponsExpiring_local()
    {
        if (!_IsShowCouponDueUI_FuncAdd(out var due))
            return;
        bool forChests = due.ContainsKey(CouponType.Coupon_Chest);
        var box = ViewTiny_Common.InstantiateIt();
        box.TitleText("_CouponTimeDue");
        box.Btn1Text(forChests ? "_GoToChest" : "_GoToBag");
        // Counts kinds, not coupons: three chest coupons alone give Count 1, and the text gets the
        // 3. Two kinds or more get a general text without a number.
        if (due.Count == 1)
            box.ContentText(DueTexts.GetValueOrDefault(due.Keys.Single(), ""), true, due.Values.Single());
        else
            box.ContentText(forChests ? "_CouponTimeDue_All" : "_CouponTimeDue_InBag");
        // Only a mix with chest coupons needs two ways out: the aqua button leads to the bag, the
        // first button to the chests.
        if (due.Count > 1 && forChests)
            box.ShowAquaButtons("_GoToBag", "_GoToChest");
        box.ActAquaJudge = _ => GoSpendCoupons(box, onChests: false);
        box.ActJudge1 = (_, yes) =>
        {
            if (yes)
                GoSpendCoupons(box, forChests);
            else
                box.Hide();
        };
        box.Show();
    }

    /// <summary>
    /// Tallies by kind, so two upgrade coupons and one refit coupon give Upgrade 2, Refit 1. The
    /// result is empty while IsGetNowTime is false. Chest coupons count only while the ten draws of
    /// the King chest, on which they depend here, are on sale.
    /// </summary>
    static bool _IsShowCouponDueUI_FuncAdd(out Dictionary<CouponType, int> due)
    {
        due = !GameEntryTime.IsGetNowTime ? [] : User.DirtyData()
            .Where(coupon => VemuUtil.IsTimeComingDue(coupon.m_strOverDueTime))
            .Where(coupon => coupon.m_iCouponType != (int)CouponType.Coupon_Chest || StandardTrade.Sells(ChestType.King, StandardTrade.TenDraws))
            .CountBy(coupon => (CouponType)coupon.m_iCouponType)
            .ToDictionary();
        return due.Count > 0;
    }

    static void GoSpendCoupons(ViewTiny_Common box, bool onChests)
    {
        box.Hide();
        var spot = UI_InGame.Instance;
        // PreStart runs the coroutine, so it does not hang on the box that has just been hidden.
        // The bag opens on the rods with no item chosen.
        PreStart.GoCoroutine(onChests ? spot.GoBox() : spot._GoShopWithMyBag(ViewTiny_Bag.NoItem, BagViewItemType.Rod));
    }
}
