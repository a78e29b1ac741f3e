// Coupons that a fish may carry, and keys that are caught like fish.
public partial class StandardTrade
{
    /// <summary>Decides the drop of one fish; empty and 0 when it has none.</summary>
    public void RandomDropItem(FishData fishData, out string itemId, out int itemCount)
    {
        (itemId, itemCount) = ("", 0);
        // A catch that is not a fish returns before the roll, so the coupon state in User stays as
        // it was.
        if (!fishData.IsFish)
            return;
        // The result is kept in User because JudgeGetDropItem later reads the coupon type and the
        // discount text from there.
        User.CurCouponData = RollDrop();
        // No drop gives a null type, which falls to CouponType.Null like an unlisted type name,
        // and the second switch then yields empty and 0.
        User.ECouponType = User.CurCouponData?.strCouponType switch
        {
            "Coupon_box" => CouponType.Coupon_Chest,
            "upgrade" => CouponType.Coupon_Upgrade,
            "refit" => CouponType.Coupon_Refit,
            _ => CouponType.Null,
        };
        (itemId, itemCount) = User.ECouponType switch
        {
            CouponType.Coupon_Chest => _RandomChestCoupon(),
            CouponType.Coupon_Upgrade => (GameData.ListDiscountCouponData[0].m_strItemID, 1),
            CouponType.Coupon_Refit => (GameData.ListDiscountCouponData[1].m_strItemID, 1),
            _ => ("", 0),
        };
    }

    /// <summary>Hands over the drop of the last fish and shows it.</summary>
    public void JudgeGetDropItem()
    {
        if (GiveDropItem() is not { } item)
            return;
        // The "or" belongs to the pattern, so IsCoupon must hold for both types. Upgrade and refit
        // coupons show their discount text, while a chest coupon or plain item shows its own
        // attribute.
        bool isDiscount = GameData.IsCoupon(item.m_strPropID) && User.ECouponType is CouponType.Coupon_Upgrade or CouponType.Coupon_Refit;
        ShowDrop(item.m_strPropID, item.m_nCount, isDiscount ? User.CurCouponData?.strDiscountNum ?? "" : item.m_strAttr);
    }

    /// <summary>Hands it over unseen; null when the last fish had none.</summary>
    public GeneralProp? GiveDropItem()
    {
        // A null reply, an empty id or a count of 0 fails this pattern, so the code below can rely
        // on a named item and a positive count.
        if (UserInfo.m_lastFishRes is not { m_iDropItemCount: > 0, m_strDropItemID: not "" } reply)
        {
            Journal.Write("并没有奖励道具可以领取");
            return null;
        }
        var item = new GeneralProp { m_strPropID = reply.m_strDropItemID, m_nCount = reply.m_iDropItemCount };
        // A rod or reel gets its random option, drawn by its star, before it enters the bag.
        if (UserInfo.IsRodOrReel(item.m_strPropID))
            item.m_strAttr = PropCommon.GetRandomRodOption(PropCommon.GetPropStar(item.m_strPropID), 0, null, null, false);
        User.AddItem_Enhance(item);
        return item;
    }

    public void JudgeGotAKey(string strKeyId) => User.AddKeys(strKeyId, 1);

    /// <summary>
    /// Walks the drops with one roll, taking off each chance in percent until nothing is left. With
    /// chances of 5 and 3, a roll of 4 gives the chest coupon, 6 gives the second drop (6 - 5 - 3 =
    /// -2), and 50 runs through both and gives null.
    /// </summary>
    static CouponDropData? RollDrop()
    {
        var chest = new CouponDropData { strCouponType = "Coupon_box", strDiscountNum = "10", fPropbility = ChestCouponChance() };
        float left = Chance.Range(0, 100);
        foreach (var drop in User.m_ListCouponDropData.Prepend(chest))
        {
            left -= drop.fPropbility;
            if (left <= 0)
                return drop;
        }
        return null;
    }

    /// <summary>In percent.</summary>
    static float ChestCouponChance() => TUI_WorldSphere.sm_bChristmasActivities
        ? LevelBand.Pick(GiftPriceData.ACTDPCV1(GiftPriceData.ACTDPC_Lv1), GiftPriceData.ACTDPCV2(GiftPriceData.ACTDPC_Lv2), GiftPriceData.ACTDPCV3(GiftPriceData.ACTDPC_Lv3))
        : LevelBand.Pick(GiftPriceData.DPCV1(GiftPriceData.DPC_Lv1), GiftPriceData.DPCV2(GiftPriceData.DPC_Lv2), GiftPriceData.DPCV3(GiftPriceData.DPC_Lv3));

    /// <summary>None for a player who could not spend it.</summary>
    static (string Id, int Count) _RandomChestCoupon()
    {
        // The second condition also covers a level without a coupon row and an empty list, so the
        // weighted pick below has at least one entry.
        if (!Sells(ChestType.King, TenDraws) || GameData.GetCoupon_box(Player.m_nLevel)?.m_listCouponInBox is not { Count: > 0 } coupons)
            return ("", 0);
        // Weighted returns an index into coupons, so the ratios must stay in the order of the
        // rows.
        var coupon = coupons[Chance.Weighted([.. coupons.Select(row => row.m_fRatio)])];
        return (coupon.m_strItemID, Chance.Range(coupon.m_iMinCount, coupon.m_iMaxCount));
    }

    /// <summary>
    /// The action that stops the fireworks is set before the screen opens, and they start once it
    /// is in.
    /// </summary>
    static void ShowDrop(string itemId, int count, string text)
    {
        var show = ViewTiny_ItemShow.Instance;
        show.ActJudge = _ => RoleValueCtrl.PlayFireWork(false);
        show.Init(itemId, count, 0, text, ItemShow.Bag);
        show.In();
        RoleValueCtrl.PlayFireWork(true);
    }
}
