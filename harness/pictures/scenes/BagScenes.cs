/// <summary>The bag and the equipment shop.</summary>
static class BagScenes
{
    [PictureScene("bag")]
    static void Bag(Studio studio)
    {
        using var game = Session.Boot("rich", language: studio.Language);
        var bag = game.OpenBag();
        game.OpenRow("Rod_0010_01");
        studio.Shoot();
        // The menu buttons are indexed by the value of BagViewItemType, so the order of the array
        // and of the enum must agree.
        game.Tap(bag.m_btnMenus[(int)BagViewItemType.Lure]);
        game.OpenRow("Bait_0006_01");
        studio.Shoot("lure");
        // Back to the full list first: the scene was left on the lures, and the row to be ticked
        // is a rod.
        game.Tap(bag.m_btnMenus[(int)BagViewItemType.All]);
        game.Tap(bag.m_btnKeyToSell);
        game.Tap(game.ScrollToRow("Rod_0006_01").m_btnChoose);
        studio.Shoot("sell-many");
        // Opens the question and leaves it unanswered, so the ticked rod is still in the bag when
        // the scene ends.
        game.Tap(bag.m_btnSure);
        game.Wait(1);
        studio.Shoot("sell-question");
    }

    [PictureScene("bag-shop")]
    static void Shop(Studio studio)
    {
        using var game = Session.Boot("trader", language: studio.Language);
        var bag = game.OpenBag(BagViewItemType.All);
        // Taken before the store button is tapped, so this is still the player's own bag; the
        // later shots show the shop.
        studio.Shoot("free-slots");
        game.Tap(bag.m_btnStore);
        game.OpenRow("Rod_0003_01");
        studio.Shoot();
        game.Tap(bag.m_btnMenus[(int)BagViewItemType.Lure]);
        game.Wait(1);
        studio.Shoot("lures");
        game.Tap(bag.m_btnMenus[(int)BagViewItemType.Etc]);
        game.OpenRow("Drink_0001_01");
        studio.Shoot("drinks");
    }

    [PictureScene("bag-dialogs")]
    static void Dialogs(Studio studio)
    {
        using var game = Session.Boot("rich", language: studio.Language);
        var bag = game.OpenBag();
        Ask(game.OpenRow("Rod_0010_01").m_btnSell, "sell");
        game.TapAndSettle(bag.m_btnMenus[(int)BagViewItemType.Lure]);
        var lure = game.OpenRow("Bait_0006_01");
        Ask(lure.m_btnSell, "sell-stack");
        Ask(lure.m_btnBuyMore, "more");
        game.TapAndSettle(bag.m_btnStore);
        // The menu is chosen again after the switch to the store, so that the Bait row is looked
        // for among the lures on sale.
        game.TapAndSettle(bag.m_btnMenus[(int)BagViewItemType.Lure]);
        Ask(game.OpenRow("Bait_0003_01").m_btnBuyGold, "equip");
        game.TapAndSettle(bag.m_btnMenus[(int)BagViewItemType.Rod]);
        game.OpenRow("Rod_0012_01");
        // Shot without Ask, since the opened row itself is the picture and there is no button to
        // tap or pop-up to close.
        studio.Shoot("too-early");
        ViewTiny_BagFull.Instance.Show();
        game.Wait(1);
        Ask(ViewTiny_BagFull.Instance.m_btnYes1, "enlarged");

        // Taps, shoots and leaves by Escape, so the question is never confirmed. The wait lets the
        // screen settle before the next row is looked for.
        void Ask(Component button, string name)
        {
            game.TapAndSettle(button);
            studio.Shoot(name);
            game.Escape();
            game.Wait(1);
        }
    }

    [PictureScene("bag-full")]
    static void Full(Studio studio)
    {
        using var game = Session.Boot("rich", language: studio.Language);
        var bag = game.OpenBag();
        game.Tap(bag.m_btnMoreSpace);
        game.Wait(1);
        studio.Shoot("larger");
        game.Escape();
        ViewTiny_BagFull.Instance.Show();
        game.Wait(1);
        studio.Shoot();
        game.Escape();
        // Puts the bag at the size reached after the last purchase. It is set while the pop-up is
        // closed, so that the next Show meets the new size.
        Player.m_nBagSlot = GameData.GetLastBuySlot().m_iAfterBagSize;
        ViewTiny_BagFull.Instance.Show();
        game.Wait(1);
        studio.Shoot("largest");
    }

    [PictureScene("bag-coupons")]
    static void Coupons(Studio studio)
    {
        using var game = Session.Boot("rich", language: studio.Language);
        // Index yields the position first, so hours is 0 to 3 and discount the text. With 3 + 20 *
        // hours the coupon "9.8" ends in 3 hours, "8" in 23, "5" in 43 and "7" in 63: four
        // different ends, and the best discount is neither first nor last.
        foreach (var (hours, discount) in ((string[])["9.8", "8", "5", "7"]).Index())
            User._NewCouponData("Coupon_upgrade_0001", VemuUtil.DateToStr(Clock.Now.AddHours(3 + 20 * hours)), CouponType.Coupon_Upgrade, discount);
        game.OpenBag();
        var detail = game.OpenRow("Rod_0010_01");
        studio.Shoot("badge");
        game.Tap(detail.m_btnUpgrade);
        game.Wait(1);
        game.Tap(ViewInner_Coupon.Instance.m_btnArrow);
        game.Wait(1);
        studio.Shoot();
    }
}
