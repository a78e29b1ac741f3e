/// <summary>
/// Every trade, made through its screens. At whatever moment the game is saved and killed, the disk holds the state before it or the state after it.
/// </summary>
public sealed class KilledTradeTests : IDisposable
{
    const string SpareRod = "Rod_0002_01", Lure = "Bait_0002_01";

    /// <summary>Each goes to its screen, and answers the button that makes the trade.</summary>
    static readonly Dictionary<string, Func<Session, Component>> trades = new()
    {
        ["buy a rod"] = game => Row(game, BagViewItemType.Rod, BagViewType.Shop, SpareRod).m_btnBuyGold,
        ["buy lures"] = game => Row(game, BagViewItemType.Lure, BagViewType.Shop, Lure).m_btnBuyGold,
        ["buy slots"] = game => Through<ViewTiny_BuyBag>(game, game.OpenBag().m_btnMoreSpace).m_btnJudge,
        ["buy gold"] = game => game.OpenShop<GoldValue, ViewTiny_BuyGod>().ten,
        ["buy energy"] = game => game.OpenShop<EnergyValue, ViewTiny_BuyCharge>().sure,
        ["buy from the pedlar"] = AtThePedlar,
        ["buy a pack"] = game => Through<PackPopup>(game, ViewInner_InGameAction.Instance.m_btnViruZizoGift).m_btnBuy,
        ["buy a ticket"] = AtTheTicket,
        ["sell"] = game => Through<ViewTiny_ShopBuy>(game, Row(game, BagViewItemType.Rod, BagViewType.Bag, SpareRod).m_btnSell).m_btnBuyGold,
        ["sell many"] = AtTheSaleOfAll,
        ["repair in the bag"] = game => Through<ViewTiny_ShopBuy>(game, RodInHand(game).m_viewInnerInfo.m_btnRodRepair).m_btnBuyGold,
        ["repair at the spot"] = game => Through<ViewTiny_ShopBuy>(game, ViewInner_InGameAction.Instance.m_equipArr[0].m_btn).m_btnBuyGold,
        ["upgrade for gold"] = game => Through<ViewTiny_Upgrade>(game, RodInHand(game).m_btnUpgrade).m_btnNormal.m_btn,
        ["upgrade for jewels"] = game => Through<ViewTiny_Upgrade>(game, RodInHand(game).m_btnUpgrade).m_btnHigh.m_btn,
        ["refit"] = game => Through<ViewTiny_Baptize>(game, RodInHand(game).m_btnPropBap).m_btnBiptize.m_btn,
        ["draw with a key"] = game => game.OpenChests(ChestType.Copper).m_btnBuy1.m_btn,
        ["draw ten for gold"] = game => game.OpenChests(ChestType.Silver).m_btnBuy10.m_btn,
        ["draw ten for jewels"] = game => game.OpenChests().m_btnBuy10.m_btn,
        ["buy a tank"] = InAquarium(game => Through<ViewTiny_BuyAqua>(game, Session.Strip.CellOf("Aq_0002_01").m_btnCell).btnYes),
        ["enlarge a tank"] = InAquarium(game => Through<ViewTiny_BuyAqua>(game, Session.TankList.m_btnIncrease).btnYes),
        ["sell a kept fish"] = InAquarium(game => Through<ViewTiny_SaleFish>(game, game.LookAtFish(1).SaleClick).btnSale),
        ["sell all kept fish"] = InAquarium(game => Through<ViewTiny_SaleAll>(game, SingleView<ViewInner_Btn>.Instance.btnSallAll).btnSale),
        ["move a fish"] = InAquarium(game =>
        {
            UserInfo.AquaData.BuyAqua("Aq_0002_01");
            return Through<ViewTiny_MoveToOther>(game, game.LookAtFish(0).MoveToClick).Cells[0].move;
        }),
        ["claim a fish's reward"] = AtAWaitingFish,
        ["claim a place's reward"] = AtAPlaceChest,
    };

    readonly Session game = Session.Boot("rich");

    public static TheoryData<string> Trades => [.. trades.Keys];

    static SaveData_UserInfo Player => UserInfo.UserData;
    static GeneralProp Rod => UserInfo.Instance.GetProp(Player.m_EquipOnEquip.m_nRodUID)!;

    public void Dispose() => game.Dispose();

    [Theory, MemberData(nameof(Trades))]
    public void The_disk_never_holds_half_a_trade(string trade)
    {
        Prepare();
        var button = trades[trade](game);
        UserInfo.SaveNow();
        var before = OnDisk();
        HashSet<object> found = [];

        // A save can come at any time: between two steps when the window is minimised, within one from a listener.
        void SaveAndLook()
        {
            found.Add(OnDisk());
            UserInfo.SaveNow();
            found.Add(OnDisk());
        }
        Player.OnGoldChange += _ => SaveAndLook();
        Player.OnJewelChange += _ => SaveAndLook();
        Player.OnEnergyChange += _ => SaveAndLook();
        Stage.Begun += SaveAndLook;
        game.Tap(button);
        game.Wait(2);
        var after = State(Player, UserInfo.AquaData);
        game.Restart(quit: false);

        Assert.NotEqual(before, after);
        Assert.Equal([before, after], found);
        Assert.Equal(after, State(Player, UserInfo.AquaData));
    }

    static (Wealth Wealth, int Energy, int Coupons, int Draws) State(SaveData_UserInfo player, UserAquaData tanks) =>
        (Wealth.Of(player, tanks), player.m_nEnergy, player.m_listCouponData.Count, player.m_iKingChestNum + player.m_iSilverChestNum);

    static (Wealth Wealth, int Energy, int Coupons, int Draws) OnDisk() =>
        State(Saved<SaveData_UserInfo>(UserInfo._strSaveFileName_Main), Saved<UserAquaData>(UserInfo._strSaveFileName_Aqua));

    static T Saved<T>(string file) where T : StandardDataBase, new()
    {
        var saved = new T();
        saved.DataSetFromJson(new JSONObject(DataProtect.DecryptTextStr(File.ReadAllText(UserInfo.SaveRootPath() + file))!));
        return saved;
    }

    static Func<Session, Component> InAquarium(Func<Session, Component> way) => game =>
    {
        game.VisitAquarium();
        return way(game);
    };

    /// <summary>Something to sell, to repair and to claim, and a coupon of every kind.</summary>
    void Prepare()
    {
        Rod.m_nCount = 0;
        Player.m_listRecord[0].m_bRewardDone = false;
        Player.m_listCollectReward.Clear();
        Player.m_nBagSlot += 5;
        UserInfo.Instance.AddItem_Enhance(new GeneralProp { m_strPropID = SpareRod, m_nCount = 5, m_strAttr = "D_O0/" });
        Monkey.GiveKeysAndCoupons();
        game.Restart();
        game.Wait(1);
    }

    static ViewInner_BagItemInfo Row(Session game, BagViewItemType filter, BagViewType tab, string itemId)
    {
        game.OpenBag(filter, tab);
        return game.OpenRow(itemId);
    }

    static ViewInner_BagItemInfo RodInHand(Session game) => Row(game, BagViewItemType.Rod, BagViewType.Bag, Rod.m_strPropID);

    static T Through<T>(Session game, Component button) where T : IView_Tiny
    {
        game.Tap(button);
        return game.Popup<T>();
    }

    public static Component AtThePedlar(Session game)
    {
        game.TapAndSettle(game.OpenShop<JewelValue, ViewTiny_LimitShop>().m_listNomalItem[0].m_btnPrice);
        return game.Popup<PrizePopup>().m_btnBuy;
    }

    static Component AtTheTicket(Session game)
    {
        game.OpenMap();
        int closed = MapInfo.Journey.TakeWhile(id => TUI_WorldSphere.IsOpen(GameData.GetPlace(id))).Count();
        return Through<ViewTiny_Buy>(game, game.OpenPlace(closed).m_btnGoScene).m_btnBuy;
    }

    static Component AtTheSaleOfAll(Session game)
    {
        var bag = game.OpenBag();
        game.TapAndSettle(bag.m_btnKeyToSell);
        foreach (var cell in bag.CurrentList.Cells.Where(cell => cell.m_btnChoose.Active))
            game.Tap(game.ScrollToRow(cell.m_data.m_strPropID));
        return Through<ViewTiny_ShopKeyToSell>(game, bag.m_btnSure).m_btnBuyGold;
    }

    static Component AtAWaitingFish(Session game)
    {
        var book = game.OpenBook();
        game.TapAndSettle(book._listMainHandBook[0].m_btnEnter);
        return book._listSubBook.First(cell => cell.Waits).m_box;
    }

    static Component AtAPlaceChest(Session game)
    {
        game.OpenMap();
        return game.OpenPlace(0).m_arrGoBookReward[0].box;
    }
}
