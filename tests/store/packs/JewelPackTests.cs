/*
 * Plays the packs that cost jewels through a booted game and checks which one the spot shows, what
 * it charges and delivers, and how pack data from the server changes it. Each case sets static
 * fields of Player, User or ActivityInfo, opens a pack from its icon or through PackOffers, and
 * taps on as a player would. What is owned is read before the purchase and again after it. All of
 * that state is static, so a case needs the fresh boot of its own Session.
 */
using static GiftStatisPlace;

/// <summary>The packs that a player without a store meets.</summary>
public sealed class JewelPackTests : IDisposable
{
    /// <summary>
    /// xUnit builds this class anew for each case, so the boot runs before it and Dispose after it.
    /// </summary>
    readonly Session game = Session.Boot("rich");

    /// <summary>
    /// Read anew at each use, so it follows the current Instance even after a restart.
    /// </summary>
    static ViewInner_InGameAction Spot => ViewInner_InGameAction.Instance;
    static IEnumerable<string> Captions => Spot.m_gridOffers.Node.AllBelow<OnclickEnhance>().Select(icon => icon.Text.Text);

    public void Dispose() => game.Dispose();

    /// <summary>Pieces; of a rod or reel, durability.</summary>
    public static int Owned(string id) =>
        GameData.IsGold(id) ? Player.m_nGold
        : GameData.IsCash(id) ? Player.m_nJewel
        : GameData.IsKey(id) ? Player.m_iBoxKey_King + Player.m_iBoxKey_Silver + Player.m_iBoxKey_Copper
        : Player.m_listProp.Where(item => item.m_strPropID == id).Sum(item => item.m_nCount);

    /// <summary>
    /// Popup hands back the pack that the tap has opened, so the icon must be on show before the
    /// call.
    /// </summary>
    PackPopup Open(OnclickEnhance icon)
    {
        game.Tap(icon);
        return game.Popup<PackPopup>();
    }

    /// <summary>
    /// The levels stand on both sides of each border: nothing at 15, a pack from 16 to 30, another
    /// at 31. The whole list is compared, so a second icon fails the case as well; a null caption
    /// stands for an empty list.
    /// </summary>
    [Theory]
    [InlineData(15, false, null)]
    [InlineData(16, false, "_Offer_Captain")]
    [InlineData(30, true, "_FailChest_ProductTitle2")]
    [InlineData(31, false, "_FailChest_ProductTitle3")]
    public void The_spot_shows_one_pack_for_jewels_or_none(int level, bool hasCaptainsBox, string? caption)
    {
        Player.m_bViruZizoTwoGift = hasCaptainsBox;
        game.SetLevel(level);
        Assert.Equal(caption == null ? [] : [LocalizationFish.Get(caption)], Captions);
    }

    [Theory]
    [InlineData(16, false, 240)]
    [InlineData(30, true, 80)]
    [InlineData(31, true, 880)]
    public void A_pack_costs_and_gives_what_it_shows_and_is_then_gone_for_good(int level, bool comeback, int price)
    {
        Player.m_bViruZizoTwoGift = comeback;
        game.SetLevel(level);
        var pack = Open(comeback ? Spot.m_btnFailedGift : Spot.m_btnViruZizoGift);
        Assert.Contains($" {price} ", pack.m_NowPrice.Text);
        var (caption, gold) = (Captions.Single(), Player.m_nGold + pack.Pack.Data.ItemGoldCount);
        // Holds the totals expected after the purchase, so it must be built before the first tap
        // on the button. ToDictionary throws on a repeated ID, so a pack may list each ID once.
        var due = pack.m_listItemData.ToDictionary(item => item.m_strPropID, item => Owned(item.m_strPropID) + item.m_nBuyAmount);

        (Player.m_nJewel, Player.m_nBagSlot) = (price - 1, Player.m_listProp.Count);
        var before = Wealth.Now;
        game.Tap(pack.m_btnBuy);
        game.Wait(1.1f);
        // One jewel is missing and the bag is full too, yet the same pack must still lie on top:
        // no purchase has happened and no other popup has come.
        Assert.Equal((before, pack), (Wealth.Now, OpenPopups.Top));

        (Player.m_nJewel, Player.m_nBagSlot) = (price, 100);
        game.Tap(pack.m_btnBuy);
        game.Popup<ViewTiny_Common>();
        // The restart comes before the checks, so the goods, the gold and the missing icon must
        // have survived it.
        game.Restart();
        Assert.Equal((0, gold), (Player.m_nJewel, Player.m_nGold));
        Assert.All(due, goods => Assert.Equal(goods.Value, Owned(goods.Key)));
        Assert.DoesNotContain(caption, Captions);
    }

    [Fact]
    public void A_full_bag_stops_the_purchase_and_leads_to_the_bag()
    {
        // As many slots as items means that no slot is free.
        Player.m_nBagSlot = Player.m_listProp.Count;
        var before = Wealth.Now;
        game.Tap(Open(Spot.m_btnViruZizoGift).m_btnBuy);
        game.Tap(game.Popup<ViewTiny_BagFull>().m_btnYes2);
        game.Popup<ViewTiny_Bag>();
        game.ReturnToSpot();
        Assert.Equal(before, Wealth.Now);
    }

    /// <summary>
    /// With 45 and goods the server's price holds. A price of -45 falls back to 80 while the 7
    /// baits still come; without goods the price falls back to 80 too. The unknown ID must not stop
    /// the bait beside it.
    /// </summary>
    [Theory]
    [InlineData(45, true, 45)]
    [InlineData(-45, true, 80)]
    [InlineData(45, false, 80)]
    public void The_servers_comeback_pack_counts_as_far_as_it_makes_sense(int served, bool hasGoods, int charged)
    {
        User.bHaveGiftInfo = true;
        ActivityInfo.Instance.m_dataGift16 = new()
        {
            m_iNowPrice = served,
            m_listOfGiftData = hasGoods ? [new() { m_strItemIdx = "Bait_0009_01", m_iItemCnt = 7 }, new() { m_strItemIdx = "unheard of", m_iItemCnt = 1 }] : [],
        };
        int jewels = Player.m_nJewel;
        PackOffers.ShowFailed(InGamePress);
        game.Tap(game.Popup<PackPopup>().m_btnBuy);
        Assert.Equal((charged, hasGoods ? 7 : 0), (jewels - Player.m_nJewel, Owned("Bait_0009_01")));
    }

    [Fact]
    public void The_servers_pack_gives_its_currencies_too_and_keeps_the_price_that_it_shows()
    {
        User.bHaveGiftInfo = true;
        var served = ActivityInfo.Instance.m_dataGift16 = new() { m_iNowPrice = 45, m_listOfGiftData = [new() { m_strItemIdx = Recipes.GoldId, m_iItemCnt = 700 }] };
        // The server's 700 gold comes on top of the pack's own gold, and the price is the 45
        // served at the time of opening.
        var due = (Player.m_nGold + 700 + Packs.Failed16.Data.ItemGoldCount, Player.m_nJewel - 45);
        PackOffers.ShowFailed(InGamePress);
        // Raised while the pack is open; the charge must still be 45, not 90.
        served.m_iNowPrice = 90;
        game.Tap(game.Popup<PackPopup>().m_btnBuy);
        Assert.Equal(due, (Player.m_nGold, Player.m_nJewel));
    }

    [Fact]
    public void Nothing_for_money_comes_by_itself()
    {
        bool warned = false;
        (User.m_strGiftShowIndex, User.bCanShowSessionGift, User.ActCouponDue) = ("1234", true, () => warned = true);
        (HttpActivityVok._instance.isactivity2, TUI_WorldSphere.m_isCheapShow, Player.m_GiftCanPop_NewPlayerGift) = (1, true, false);
        game.SetLevel(10);
        TUI_WorldSphere.Instance.SpecliGiftShow(true);
        FishAdHelper.instance.OpenGift();
        game.Wait(1);
        // The coupon warning must still be raised although no popup opens, so a missing pack does
        // not cut off the steps after it.
        Assert.True(warned && OpenPopups.Top == null);

        game.SetLevel(20);
        game.LoseARareFish();
        Assert.False(Assert.IsType<ViewInGame_FailV2>(OpenPopups.Top).btn_gift.Node.Active);
    }

    [Fact]
    public void A_coupon_among_rewards_is_of_its_own_kind()
    {
        // A count of 2 becomes two separate coupons, each with its own discount text.
        User.AddItem_EnhanceV2(new() { m_eRewardType = RewardType.EtcItem, m_strItemId = "Coupon_refit_0001", m_iCount = 2 });
        Assert.Equal([(CouponType.Coupon_Refit, "9.8"), (CouponType.Coupon_Refit, "9.8")],
            User.DirtyData().Select(coupon => ((CouponType)coupon.m_iCouponType, coupon.m_strDiscountNum)));
    }
}
