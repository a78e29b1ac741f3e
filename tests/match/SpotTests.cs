/// <summary>The panel at the fishing spot, and the ways that lead from it.</summary>
public class SpotTests
{
    /// <summary>
    /// Positions in m_equipArr, so they have to follow the order of the cells on the panel.
    /// </summary>
    const int Rod = 0, Reel = 1, Lure = 3;

    static ViewInner_InGameAction Spot => ViewInner_InGameAction.Instance;
    static SaveData_EquipOnEquip Slots => Player.m_EquipOnEquip;

    /// <summary>
    /// Hands out the player's own item, so a count written to it is what the panel and the game see
    /// next. Needs something in that slot.
    /// </summary>
    static GeneralProp Equipped(PropType kind) => User.GetProp(Slots.UidOf(kind))!;

    /// <summary>
    /// A closed popup alone is not enough: the panel must have come to rest and the mask must no
    /// longer lock input.
    /// </summary>
    static void WaitForSpot(Session game) => game.Until(() => Spot.IsAtRest && !ViewMask.IsLock && OpenPopups.Top == null, seconds: 3);

    [Fact]
    public void Screen_and_top_bar_are_found_by_their_names()
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1);
        // Each lookup must hand back the instance that is already there, not a second one.
        IView[] found = [UI_ViewPool.Instance.GiveSceneUI(SCENEType.UI_InGame), IView_UI.InstantiateIt(nameof(UI_InGame)),
            IViewInner.InstantiateIt(nameof(ViewInner_CommonTop))];
        Assert.Equal([UI_InGame.Instance, UI_InGame.Instance, ViewInner_CommonTop.Instance], found);
    }

    [Fact]
    public void Every_entry_opens_a_screen_from_which_Escape_leads_back_to_a_cast()
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1);
        var top = ViewInner_CommonTop.Instance;
        foreach (var entry in (OnclickEnhance[])[Spot.m_btnChest, Spot.m_btnHandBook, Spot.m_btnDiamondShop, Spot.m_btnShop, Spot.m_btnMap,
            Spot.m_equipArr[Rod].m_btn, Spot.m_sodaArr[2].m_btn])
        {
            game.Tap(entry);
            game.Until(() => OpenPopups.Top != null, seconds: 1);
            game.ClosePopups();
            WaitForSpot(game);
            game.Wait(1);
            Assert.True(top.m_tmWithHead.ActiveInTree);
            Assert.Equal(top.m_tmTopBarIn.Position, top.m_tmTopBar.Position);
        }
        game.Hook();
    }

    /// <summary>
    /// An argument that is no number must not keep the third errand from its shelf.
    /// </summary>
    [Theory]
    [InlineData(InGameActionEntry.EntryShop, "", BagViewType.Shop, BagViewItemType.Rod)]
    [InlineData(InGameActionEntry.FailChestOpenRod, "", BagViewType.Bag, BagViewItemType.Rod)]
    [InlineData(InGameActionEntry.OpenBySoda1, "no number", BagViewType.Bag, BagViewItemType.Etc)]
    public void An_errand_from_elsewhere_opens_the_bag_at_its_shelf(InGameActionEntry entry, string argument, BagViewType side, BagViewItemType shelf)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1);
        UI_InGame.Instance.JudgeInGameAction(entry, argument);
        var bag = game.Popup<ViewTiny_Bag>();
        Assert.Equal((side, shelf), (ViewTiny_Bag.VIEWTYPE, ViewTiny_Bag.ITEMTYPE));

        // With the bag open, a plain EntryBag changes neither side nor shelf and opens no second
        // bag.
        UI_InGame.Instance.JudgeInGameAction(InGameActionEntry.EntryBag);
        game.Wait(1);
        Assert.Equal((side, shelf, bag), (ViewTiny_Bag.VIEWTYPE, ViewTiny_Bag.ITEMTYPE, OpenPopups.Top));
    }

    [Fact]
    public void The_last_lure_leaves_a_warning_in_its_cell()
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1);
        Equipped(PropType.PT_Lure).m_nCount = 1;
        Assert.Equal(("42/50", "+3"), (Spot.m_equipArr[Rod].m_duration.Text, Spot.m_equipArr[Rod].m_upgrade.Text));

        game.Hook();
        game.Fight(low: -1);
        game.GiveUp();

        // The lost line costs the last lure, and the rod a point of wear, from 42 to 41.
        Assert.Equal(("41/50", "x0"), (Spot.m_equipArr[Rod].m_duration.Text, Spot.m_equipArr[Lure].m_duration.Text));
        Assert.Equal([false, false, false, true], Spot.m_equipArr.Select(cell => cell.m_RedWarning.Active));
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(3, false)]
    public void A_drink_for_a_later_level_leaves_its_cell_locked(int level, bool locked)
    {
        using var game = Session.Boot();
        User.AddItem_Enhance(new GeneralProp { m_strPropID = "Drink_0002_01", m_nCount = 1 });
        Player.m_nLevel = level;
        // The cell is redrawn by hand after level and stock were set directly. Level 3 is the
        // first that unlocks this drink.
        Spot.m_sodaArr[0].Show(null);
        Assert.Equal((locked, !locked), (Spot.m_sodaArr[0].m_goLock.Active, Spot.m_sodaArr[0].m_ShadowIcon.Active));
    }

    [Fact]
    public void Tackle_changed_in_the_bag_is_in_hand_and_saved_on_return()
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1);
        game.Tap(Spot.m_btnShop);
        game.Wait(1);
        long starter = UserInfo.StarterUID(PropType.PT_Rod);
        // Equips past the bag's own buttons, while it is open; the rod in the scene has to follow
        // once the way back to the spot is done.
        User.EquipItem(starter);
        game.ClosePopups();
        WaitForSpot(game);

        Assert.StartsWith("Rod_0001_01", InGameCoreCtrl.Instance.m_goRod.Name);
        game.Hook();
        game.Restart(quit: false);
        Assert.Equal(starter, Slots.m_nRodUID);
    }

    [Fact]
    public void A_worn_rod_is_offered_its_repair_and_the_worn_reel_after_it()
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1);
        Equipped(PropType.PT_Rod).m_nCount = Equipped(PropType.PT_Reel).m_nCount = 0;
        // Taken after the wear was set and before the purchase, so it is the price for a rod at 0.
        int gold = Player.m_nGold, price = UI_InGame.Instance.GetIItem(PropType.PT_Rod)!.m_nAllPriceGoldFix;

        game.Tap(Spot.m_equipArr[Rod].m_btn);
        game.Wait(1);
        game.Tap(((ViewTiny_ShopBuy)OpenPopups.Top).m_btnBuyGold);
        game.Wait(2);

        Assert.Equal(gold - price, Player.m_nGold);
        Assert.Equal(("50/50", "0/50"), (Spot.m_equipArr[Rod].m_duration.Text, Spot.m_equipArr[Reel].m_duration.Text));
        // The top popup is a purchase again although the rod's was paid: it is now the turn of the
        // reel, which still stands at 0/50.
        Assert.IsType<ViewTiny_ShopBuy>(OpenPopups.Top);
    }

    [Fact]
    public void The_folded_tray_keeps_its_handle_in_reach()
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1);
        game.Tap(Spot.m_btnRight);
        game.Wait(0.6f);
        // X is measured from the middle of the screen, so half the width is its right edge. Even
        // the left edge of the star has to lie beyond it while the tray is folded.
        Assert.True(UiRoot.ToUi(Spot.m_equipArr[Rod].Node.WorldPosition).X - Spot.m_equipArr[Rod].m_star.Width / 2 > Screen.UiWidth / 2);

        game.Tap(Spot.m_btnRight);
        Assert.True(Spot.isBarEquipShow);
    }
}
