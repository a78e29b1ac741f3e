/// <summary>
/// Follows the routes into the shops and back: from the counters on top of a screen, from a trade
/// that gold does not cover, and from a cast without energy. Where a shortage opens a shop, the
/// dialog or smith that asked stays beneath it and is used again afterwards. The last tests deal
/// with the toasts, which run on their own clock: a shop that follows one must not break into a
/// cast or another screen, and gains that come together must queue. Waits therefore matter as much
/// as taps here.
/// </summary>
public class WaysToShopsTests : AtTheShops
{
    [Theory]
    [InlineData("spot")]
    [InlineData("bag")]
    [InlineData("map")]
    [InlineData("book")]
    [InlineData("chests")]
    [InlineData("catch")]
    public void Each_counter_opens_its_shop_in_front_and_both_ways_out_lead_back(string screen)
    {
        GoTo(screen);
        // Remembered before a shop opens, as the popup that each way out must uncover; null if
        // there is none.
        var below = OpenPopups.Top;
        void BackAgain()
        {
            // Lets the shop close and the guard against a double click run out before the next
            // counter is tapped.
            game.Wait(1.1f);
            Assert.True(OpenPopups.Top == below);
        }

        game.Tap(game.OpenShop<EnergyValue, ViewTiny_BuyCharge>().close);
        BackAgain();
        game.Tap(game.OpenShop<GoldValue, ViewTiny_BuyGod>().close);
        BackAgain();
        game.OpenShop<GoldValue, ViewTiny_BuyGod>();
        game.Escape();
        BackAgain();
        // Tapping the goods opens a further popup above the shop, so the first Escape may close
        // only that one and the second closes the shop.
        game.Tap(game.OpenShop<JewelValue, ViewTiny_LimitShop>().m_listNomalItem[0]);
        game.Wait(1);
        game.Escape();
        game.Popup<ViewTiny_LimitShop>();
        game.Escape();
        BackAgain();
    }

    [Fact]
    public void A_repair_that_is_too_dear_leads_to_the_gold_shop_and_can_then_be_paid()
    {
        var rod = User.GetProp(Player.m_EquipOnEquip.m_nRodUID)!;
        // The rod is worn out before its repair price is read, and the purse is then set one gold
        // below that price.
        rod.m_nCount = 0;
        var worn = StoreBaseItem.Owned(rod);
        Player.m_nGold = worn.m_nAllPriceGoldFix - 1;
        game.Tap(ViewInner_InGameAction.Instance.m_equipArr[0]);
        var dialog = game.Popup<ViewTiny_ShopBuy>();

        game.Tap(dialog.m_btnBuyGold);
        var shop = game.Popup<ViewTiny_BuyGod>();
        game.Tap(shop.once);
        game.Tap(game.Popup<ViewTiny_promptGoldOnce>().btnClose);
        game.Tap(shop.close);
        // Read after the gold shop, so that the difference below is the repair alone.
        int gold = Player.m_nGold;
        // The same dialog as before, which must have survived the visit to the gold shop.
        game.Tap(dialog.m_btnBuyGold);
        game.Until(() => dialog == null);

        Assert.Equal((worn.m_nMaxNaiJiu, gold - worn.m_nAllPriceGoldFix), (rod.m_nCount, Player.m_nGold));
    }

    [Fact]
    public void An_upgrade_that_is_too_dear_leads_to_the_gold_shop_and_its_price_then_looks_affordable()
    {
        game.OpenBag();
        var rod = User.GetProp(Player.m_EquipOnEquip.m_nRodUID)!;
        var detail = game.OpenRow(rod.m_strPropID);
        Player.m_nGold = 0;
        game.Tap(detail.m_btnUpgrade);
        var smith = game.Popup<ViewTiny_Upgrade>();
        Assert.StartsWith("[FFB8AC]", smith.m_btnNormal.m_lblPrice.Text);

        game.Tap(smith.m_btnNormal.m_btn);
        var shop = game.Popup<ViewTiny_BuyGod>();
        game.Tap(shop.ten);
        game.Tap(game.Popup<ViewTiny_promptGold>().btnClose);
        game.Escape();

        // The colour tag that began the price at 0 gold must be gone, so the smith has to refresh
        // its label after the gold arrives.
        Assert.DoesNotContain("[", game.Popup<ViewTiny_Upgrade>().m_btnNormal.m_lblPrice.Text);
    }

    [Fact]
    public void What_gold_does_not_cover_is_not_sold_and_leads_to_the_gold_shop()
    {
        // One gold short of the 50 asked; the callback stands for the sale and must not run.
        Player.m_nGold = 49;
        MsgManager.Instance.SpendMoney("", bCash: false, 50, () => Assert.Fail("sold"));
        game.Popup<ViewTiny_BuyGod>();
        Assert.Equal(49, Player.m_nGold);
    }

    [Fact]
    public void A_cast_without_energy_leads_to_the_energy_shop_whose_toast_leaves_by_itself()
    {
        Player.m_nEnergy = 0;
        game.Wait(1);
        game.Tap(Session.ReelButton);
        var shop = game.Popup<ViewTiny_BuyCharge>();

        game.Tap(shop.sure);
        game.Wait(1);
        var toast = SingleView<ViewTiny_ChargeShow>.Instance;
        Assert.Equal((true, "+50"), (toast.Running, toast.m_lblCount.Text));
        // Closes the shop while the toast is still running, which must then finish without it.
        game.Escape();
        game.Wait(2);

        Assert.False(toast.Running || shop != null);
        game.Hook();
    }

    [Fact]
    public void The_gold_shop_does_not_follow_its_toast_into_a_cast()
    {
        game.Wait(1);
        PreStart.Instance.VeMu_GoldMark();
        // Casts at once, so a shop still waiting behind the toast would turn up during the cast.
        game.Hook();

        Assert.False(UI_ViewPool.IsLifeOn<ViewTiny_BuyGod>(needRunning: false));
    }

    [Fact]
    public void No_shop_follows_its_toast_over_another_screen()
    {
        game.Wait(1);
        PreStart.Instance.VeMu_EnergyMark();
        PreStart.Instance.VeMu_GoldMark();
        var bag = game.OpenBag();
        game.Wait(2);
        // Two seconds are left for either shop to appear, and the bag must still be in front.
        Assert.Same(bag, OpenPopups.Top);
    }

    [Fact]
    public void Gains_that_arrive_together_are_told_one_after_another()
    {
        var toast = SingleView<ViewTiny_ChargeShow>.Instance;
        toast.Show(ViewTiny_ChargeShow.Jewels, 5);
        toast.Show(ViewTiny_ChargeShow.Gold, 3000);
        toast.Show(0, 7);

        // The readings fall at 1.5, 3.5, 5.5 and 6.5 seconds, which fits about two seconds for
        // each of the three gains and nothing after them.
        game.Wait(1.5f);
        Assert.Equal(("dia_img", "+5"), (toast.icon.SpriteName, toast.m_lblCount.Text));
        game.Wait(2);
        Assert.Equal(("gold_img", "+3,000", true), (toast.icon.SpriteName, toast.m_lblCount.Text, toast.Running));
        game.Wait(2);
        Assert.Equal(("gold_img", "+7"), (toast.icon.SpriteName, toast.m_lblCount.Text));
        game.Wait(1);
        Assert.False(toast.Running);
    }

    [Fact]
    public void Gifts_fly_in_side_by_side_and_the_fifth_starts_the_row_again()
    {
        int told = 0;
        foreach (var kind in (RewardType_[])[RewardType_.Gold, RewardType_.Jewel, RewardType_.Exp, RewardType_.Bag, RewardType_.Bag])
            GetRewardAnimation.ShowRewardAnitmation(7, kind, RewardSource.FirstPayGift, "Bait_0011_01", () => told++);

        // Five calls give four flights. The gap at 50, in a row with steps of 100, is the place of
        // the third call, Exp, and the fifth is back at -150.
        Assert.Equal([-150, -50, 150, -150], UI_Root.IViewTiny.AllBelow<GiveGiftAnimation>().Select(flight => flight.Node.Position.X));
        game.Wait(5);
        // The five calls share one callback, which has run only once when the last flight is gone.
        Assert.Equal((1, 0), (told, UI_Root.IViewTiny.AllBelow<GiveGiftAnimation>().Count));
    }
}
