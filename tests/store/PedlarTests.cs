/// <summary>
/// Trades with the pedlar, whose shop opens from the jewel counter and shows six goods chosen by
/// the player's level. Offered puts a known item into the first cell, so that a test does not
/// depend on the draw, and Buy taps its price and confirms. What comes next depends on gold and
/// bag: the bought goods, the gold shop or the notice of a full bag, and each test picks up that
/// popup itself. A bag is made full by setting its slots to the number of entries held.
/// </summary>
public class PedlarTests : AtTheShops
{
    const string Rod = "Rod_0020_01", Lures = "Bait_0011_01";

    /// <summary>
    /// Adds up counts, not entries. A new rod's count is its m_nMaxNaiJiu, so for rods the result
    /// is no number of rods and only growth can be tested.
    /// </summary>
    static int Owned(string id) => Player.m_listProp.Where(item => item.m_strPropID == id).Sum(item => item.m_nCount);

    ViewTiny_LimitShop Open() => game.OpenShop<JewelValue, ViewTiny_LimitShop>();

    /// <summary>Opens the shop with this item in its first cell.</summary>
    LimitShopItem Offered(string id)
    {
        var cell = Open().m_listNomalItem[0];
        // Single throws if the id is missing from the rows for level 16 or stands there twice.
        cell.Init(GameData.GetLimitShopData(ViewTiny_LimitShop.Group, 16).Single(row => row.m_strItemIdx == id));
        return cell;
    }

    /// <summary>
    /// Returns right after confirming, without waiting for an outcome.
    /// </summary>
    void Buy(LimitShopItem cell)
    {
        TapAgain(cell.m_btnPrice);
        game.Tap(game.Popup<PrizePopup>().m_btnBuy);
    }

    [Theory]
    [InlineData(15, 1)]
    [InlineData(16, 16)]
    [InlineData(30, 16)]
    [InlineData(31, 32)]
    public void He_shows_six_different_goods_of_the_players_band(int level, int band)
    {
        // Set before the shop opens, because the goods are chosen by level: 16 and 30 share the
        // rows marked 16, while 31 already gets those marked 32.
        Player.m_nLevel = level;
        var rows = Open().m_listNomalItem.ConvertAll(cell => cell.ItemData);

        Assert.Equal(6, rows.Distinct().Count());
        Assert.All(rows, row => Assert.Equal(band, row.m_iLevel));
    }

    [Fact]
    public void New_goods_cost_two_jewels_and_without_them_the_old_ones_stay()
    {
        // Pays for one refresh and leaves 1 jewel, so the second refresh is one short.
        Player.m_nJewel = 3;
        var shop = Open();
        var first = shop.m_listNomalItem.ConvertAll(cell => cell.ItemData);

        game.Tap(shop.m_btbnRefrsh);
        var second = shop.m_listNomalItem.ConvertAll(cell => cell.ItemData);
        TapAgain(shop.m_btbnRefrsh);

        Assert.NotEqual(first, second);
        Assert.Equal(second, shop.m_listNomalItem.Select(cell => cell.ItemData));
        // Six cells in the grid show that the refresh replaced the old ones instead of adding to
        // them.
        Assert.Equal((1, 6), (Player.m_nJewel, shop.m_uigGrid.Node.Count));
        Assert.StartsWith("Jewels short: 1.", Session.Toast);
    }

    [Fact]
    public void A_rod_comes_unworn_with_the_options_that_are_revealed_and_is_on_the_disk_at_once()
    {
        var (gold, jewels) = Purse;
        Buy(Offered(Rod));
        // Read before the restart, to be compared with the options on the saved rod.
        string revealed = game.Popup<ViewTiny_ShopBuyRodOption>().m_rodoption;
        game.Restart(quit: false);

        var rod = Player.m_listProp.Last(item => item.m_strPropID == Rod);
        Assert.Equal((PropCommon.GetPropRod(Rod).m_nMaxNaiJiu, revealed), (rod.m_nCount, rod.m_strAttr));
        Assert.Equal((gold - 58000, jewels), Purse);
    }

    [Fact]
    public void A_rod_that_is_only_looked_at_or_too_dear_wins_nothing()
    {
        // The quest must be running before the attempt, or its progress would stay 0 for the wrong
        // reason.
        var quest = Session.BeginQuest("Q01004");
        (Player.m_nGold, UserInfo.PlayData.m_bAchvEquip4StarFish) = (0, false);

        Buy(Offered(Rod));

        Assert.Equal((0, false), (quest.Progress, UserInfo.PlayData.m_bAchvEquip4StarFish));
    }

    [Fact]
    public void Lures_bought_above_the_chests_start_no_draw()
    {
        game.Tap(ViewInner_InGameAction.Instance.m_btnChest);
        game.Popup<ViewTiny_Chest>();
        var (gold, jewels) = Purse;
        // The sum over the whole bag would also reveal a prize of another kind; both figures may
        // grow only by the 5 lures.
        int lures = Owned(Lures), things = Player.m_listProp.Sum(item => item.m_nCount);

        Buy(Offered(Lures));
        game.Tap(game.Popup<ViewTiny_ShopBuy>().m_btnNormal);
        game.Popup<ViewTiny_LimitShop>();
        // Gives a draw that was wrongly started time to deliver.
        game.Wait(5);

        Assert.Equal((gold, jewels - 12), Purse);
        Assert.Equal((lures + 5, things + 5), (Owned(Lures), Player.m_listProp.Sum(item => item.m_nCount)));
    }

    [Fact]
    public void A_shortage_of_gold_leads_through_the_gold_shop_and_back_to_the_purchase()
    {
        (Player.m_nGold, Player.m_nBagSlot) = (57000, Player.m_listProp.Count);
        int before = Owned(Rod);
        var cell = Offered(Rod);

        Buy(cell);
        var shop = game.Popup<ViewTiny_BuyGod>();
        // The bag is full here too, yet the lack of gold is dealt with first. The price is 58000,
        // so 1000 is missing and a single gold buy covers it.
        Assert.Equal((57000, before), (Player.m_nGold, Owned(Rod)));
        game.Tap(shop.once);
        game.Tap(game.Popup<ViewTiny_promptGoldOnce>().btnClose);
        game.Tap(shop.close);
        // Makes the slot that the rod needs, since the second attempt has the gold and would now
        // stop at the full bag.
        Player.m_nBagSlot++;
        Buy(cell);

        Assert.True(Owned(Rod) > before);
    }

    [Fact]
    public void A_full_bag_takes_more_of_what_it_holds()
    {
        // No slot is free, but lures join the entry that is already there.
        Player.m_nBagSlot = Player.m_listProp.Count;
        int before = Owned(Lures);
        Buy(Offered(Lures));
        game.Popup<ViewTiny_ShopBuy>();
        Assert.Equal(before + 5, Owned(Lures));
    }

    [Fact]
    public void From_a_catch_the_way_to_a_full_bag_leads_back_to_the_fish()
    {
        GoTo("catch");
        // Filled only after the fish is landed, so the catch itself is not disturbed.
        Player.m_nBagSlot = Player.m_listProp.Count;

        Buy(Offered(Rod));
        game.Tap(game.Popup<ViewTiny_BagFull>().m_btnYes2);
        game.Popup<ViewTiny_Bag>();
        game.Tap(ViewInner_CommonTop.Instance.m_btnBack);
        game.Wait(2);

        Assert.Equal(STATE_INGAME.Landing, Session.Match);
        // Makes room again, since the fish has yet to be taken; the Hook at the end shows that
        // play goes on.
        Player.m_nBagSlot += 2;
        game.TakeCatch();
        game.Hook();
    }

    [Theory]
    [InlineData("spot")]
    [InlineData("bag")]
    [InlineData("map")]
    [InlineData("book")]
    [InlineData("chests")]
    public void A_full_bag_buys_nothing_and_the_way_to_it_ends_at_the_spot_again(string screen)
    {
        GoTo(screen);
        Player.m_nBagSlot = Player.m_listProp.Count;
        var before = Purse;

        Buy(Offered(Rod));
        game.Tap(game.Popup<ViewTiny_BagFull>().m_btnYes2);
        game.Wait(3);
        game.Popup<ViewTiny_Bag>();
        game.Tap(ViewInner_CommonTop.Instance.m_btnBack);
        game.Wait(2);

        Assert.Equal(before, Purse);
        // Nothing is left open, whichever screen the purchase started from.
        Assert.True(OpenPopups.Top == null);
        Player.m_nBagSlot++;
        game.Hook();
    }
}
