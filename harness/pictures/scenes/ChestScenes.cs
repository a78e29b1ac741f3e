/// <summary>The treasure pier, the smith and the refit, with what comes out of them.</summary>
static class ChestScenes
{
    const string FiveStarRod = "Rod_0021_01";

    [PictureScene("chests")]
    static void Chests(Studio studio)
    {
        using var game = Session.Boot("rich", language: studio.Language);
        // Set before the draws, since the scene goes on to take one prize and then ten more.
        Player.m_nBagSlot = 60;
        User._NewCouponData("Coupon_box_0001", Tomorrow, CouponType.Coupon_Chest, "10");
        var pier = game.OpenChests();
        studio.Shoot("pier");
        game.Tap(pier.showAwardList);
        game.Popup<ViewTiny_ChestAwardList>();
        studio.Shoot("awards");
        game.Escape();
        game.Wait(0.5f);
        game.Tap(pier.m_btnBuy1.m_btn);
        // The first wait catches the chest while it opens; only then is the prize pop-up asked for
        // and given time to finish.
        game.Wait(0.8f);
        studio.Shoot("opening");
        game.Popup<PrizePopup>();
        game.Wait(2);
        studio.Shoot("one");
        game.Escape();
        game.Tap(pier.m_btnBuy10.m_btn);
        game.WatchTenDraws();
        game.Wait(1);
        studio.Shoot("ten");
        game.Escape();
        game.Tap(pier.m_goArrBoxBtn[(int)ChestType.Copper]);
        game.Wait(1);
        studio.Shoot("copper");

        // The level is raised before the King chest is chosen, and after the shots that should
        // show the lower level.
        game.SetLevel(31);
        game.Tap(pier.m_goArrBoxBtn[(int)ChestType.King]);
        game.Wait(1);
        studio.Shoot("best");
        game.Tap(pier.showAwardList);
        game.Popup<ViewTiny_ChestAwardList>();
        studio.Shoot("best-awards");
    }

    [PictureScene("prizes")]
    static void Prizes(Studio studio)
    {
        using var game = Session.Boot("rich", language: studio.Language);
        var rod = GiveRod();
        ViewTiny_ShopBuyRodOption.Present(rod.m_strPropID, rod.m_strPropAttr, ViewTiny_ShopBuyRodOption.ViewType.Shop, null);
        game.Wait(3);
        studio.Shoot("options");
        game.Escape();
        game.Step();
        ViewTiny_ChestAwardList.Preview(rod);
        game.Wait(1);
        studio.Shoot("preview");
    }

    [PictureScene("upgrade")]
    static void Upgrade(Studio studio)
    {
        using var game = Session.Boot("rich", language: studio.Language);
        User._NewCouponData("Coupon_upgrade_0001", Tomorrow, CouponType.Coupon_Upgrade, "8");
        var rod = GiveRod();
        Player.m_nGold = 9_000_000;
        // The stored rod is fetched by its number, because the top level is later written straight
        // into it.
        var owned = User.GetProp(rod.m_nPropUID)!;
        var smith = ViewTiny_Upgrade.Instance;
        // Serves as the smith's own refresh and is also called by the scene. It builds the item
        // from the stored rod each time, so a changed level shows up at the next call.
        smith.ActRefresh = () =>
        {
            smith.RefreshData(true, StoreBaseItem.Owned(owned));
            smith.Show();
        };
        smith.ActRefresh();
        game.Wait(1);
        studio.Shoot("ready");
        game.Tap(smith.m_btnHigh.m_btn);
        game.Wait(0.26f);
        studio.Shoot("blow");
        game.Wait(0.5f);
        studio.Shoot("good");
        // How many tries it takes is open: the loop goes on until one fails, and the screen then
        // shows that failure. The large sum of gold above is there to pay for them.
        do
        {
            game.Wait(1.5f);
            game.Tap(smith.m_btnNormal.m_btn);
            game.Wait(0.8f);
        }
        while (smith.m_bUpgradeSuccess);
        studio.Shoot("bad");
        // Written directly instead of being earned, with the limit read from the rod's own data;
        // the refresh after it brings the new level to the screen.
        owned.m_nUpgrade = PropCommon.GetPropRod(FiveStarRod).m_nRodMaxUpgNum;
        smith.ActRefresh();
        game.Wait(2);
        studio.Shoot("top");
    }

    [PictureScene("refit")]
    static void Refit(Studio studio)
    {
        using var game = Session.Boot("rich", language: studio.Language);
        User._NewCouponData("Coupon_refit_0001", Tomorrow, CouponType.Coupon_Refit, "8");
        var refit = ViewTiny_Baptize.Instance;
        refit.m_dataProp = GiveRod();
        // Redraws from m_dataProp, which is therefore set first.
        refit.m_delEvent = _ => refit.RefreshData(true, refit.m_dataProp);
        refit.Show();
        game.Wait(1);
        // Locks the first and third of the rod's five options, so the roll below shows locked and
        // unlocked ones side by side.
        game.Tap(refit.m_arrItemRollOption[0].m_btnLock);
        game.Tap(refit.m_arrItemRollOption[2].m_btnLock);
        game.Wait(1);
        studio.Shoot("locks");
        game.Tap(refit.m_btnBiptize.m_btn);
        game.Wait(0.3f);
        studio.Shoot("rolling");
    }

    /// <summary>
    /// Twenty hours from now and worked out at each use. Early in the day it is still the same
    /// date: at 02:00 it gives 22:00.
    /// </summary>
    static string Tomorrow => VemuUtil.DateToStr(Clock.Now.AddHours(20));

    /// <summary>
    /// Adds the rod to the player's things and returns it wrapped for the screens. The number 7 is
    /// fixed, so call it once in a session; each scene boots its own.
    /// </summary>
    static StoreBaseItem GiveRod()
    {
        var rod = new GeneralProp { m_nPropUID = 7, m_strPropID = FiveStarRod, m_nCount = 46, m_nUpgrade = 6, m_strAttr = "R_O6/DlO6/U_O6/MSO6/X_O6/" };
        User.AddItem_Enhance(rod);
        return StoreBaseItem.Owned(rod);
    }
}
