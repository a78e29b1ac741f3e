/// <summary>Every kind of trade, claim and delivery, as the rich sample player makes it through its screens.</summary>
public static class Trades
{
    /// <summary>
    /// Prepare puts SpareRod in the bag, and the sales look up its row by this id, so the two must
    /// agree. Fish is what AtACatch lands and AboutToScore hooks.
    /// </summary>
    const string SpareRod = "Rod_0002_01", Lure = "Bait_0002_01", Fish = "Fish_01_01_02";
    /// <summary>More than any goal or price.</summary>
    const int Plenty = 100_000;

    /// <summary>Each goes to its screen, and answers the button that makes the trade; none, where it is about to happen by itself.</summary>
    static readonly Dictionary<string, Func<Session, Component?>> trades = new()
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
            // The second tank is bought straight in the data, without its offer, so that the
            // pop-up has somewhere to move the fish to. It must be there before MoveToClick is
            // tapped, for Cells[0] is read as soon as the pop-up is open.
            UserInfo.AquaData.BuyAqua("Aq_0002_01");
            return Through<ViewTiny_MoveToOther>(game, game.LookAtFish(0).MoveToClick).Cells[0].move;
        }),
        ["claim a fish's reward"] = AtAWaitingFish,
        ["claim a place's reward"] = AtAPlaceChest,
        ["sell a catch"] = game => AtACatch(game).m_btnSell,
        ["keep a catch"] = game => AtACatch(game).m_btnPutInAqua,
        ["claim a quest"] = AtAFinishedQuest,
        ["claim a daily quest"] = AtAFinishedDaily,
        ["claim the day's chest"] = AtTheDailyChest,
        ["claim an achievement"] = game => game.OpenAchievements().Cells[0].receiveButton,
        ["sign in"] = game => Through<ViewTiny_signIn>(game, ViewInner_InGameAction.Instance.m_btnSign).m_btnSign,
        ["take the lessons' reward"] = AtTheLessonsReward,
        ["take a challenge's prize"] = AtTheChallengePrize,
        ["take the wheel's prize"] = AtTheWheelsPrize,
        ["score in a championship"] = AboutToScore,
        ["buy a championship's cast"] = AtTheLastCast,
        ["strengthen the chip for points"] = game => AtTheChip(game).str_normal.m_btn,
        ["strengthen the chip for jewels"] = game => AtTheChip(game).str_jewel.m_btn,
    };

    /// <summary>Those that need somebody behind the doors, each in a ready-made edition.</summary>
    static readonly Dictionary<string, (string Edition, Func<Session, Component?> Way)> deliveries = new()
    {
        ["redeem a gift code"] = ("online", AtTheGiftCode),
        ["pay a store for jewels"] = ("online", AtTheJewels),
        ["pay by a signed order"] = ("uc", AtTheJewels),
        ["pay a carrier for a pack"] = ("carrier", AtTheBeginnersPack),
        ["pay in an iOS transaction"] = ("ios", AtTheBeginnersPack),
    };

    /// <summary>
    /// Static initialisers run in the order of the text, so this must stay below both dictionaries,
    /// or it would read them while they are null. A name belongs in one of them alone: GoTo asks
    /// trades first and would not reach a delivery of the same name.
    /// </summary>
    public static string[] Kinds { get; } = [.. trades.Keys, .. deliveries.Keys];

    /// <summary>
    /// Looked up afresh at each use by the UID of the rod in hand, so it still holds after a
    /// restart. A rod must be equipped, for the null check is waived.
    /// </summary>
    static GeneralProp Rod => User.GetProp(Player.m_EquipOnEquip.m_nRodUID)!;
    static List<RenwuItem> Dailies => RenwuSystemManager.Instance.GetQuestList_CurrDaily()!;

    /// <summary>Null for the game that a player downloads.</summary>
    public static string? EditionOf(string kind) => deliveries.GetValueOrDefault(kind).Edition;

    /// <summary>From the spot to the last moment before the trade.</summary>
    public static Component? GoTo(string kind, Session game) => (trades.GetValueOrDefault(kind) ?? deliveries[kind].Way)(game);

    /// <summary>Something to sell, to repair and to claim, and a coupon of every kind.</summary>
    public static Session Prepare(Session game)
    {
        // No durability left, so that both repairs have something to mend. Ways that fish, such as
        // AtACatch and JoinChampionship, first set it back to 10.
        Rod.m_nCount = 0;
        Player.m_listRecord[0].m_bRewardDone = false;
        Player.m_listCollectReward.Clear();
        Player.m_nBagSlot += 10;
        // Comes after the slots have grown, so that there is room for it. Here m_nCount is the
        // durability, 5, and not a number of rods.
        User.AddItem_Enhance(new GeneralProp { m_strPropID = SpareRod, m_nCount = 5, m_strAttr = "D_O0/" });
        Monkey.GiveKeysAndCoupons();
        // The restart comes after all the changes to the player, so that the game starts up with
        // them.
        game.Restart();
        game.Wait(1);
        return game;
    }

    /// <summary>
    /// Wraps a way without running it: the visit happens when GoTo calls the result, not while the
    /// dictionary is being filled. The inner way can then count on the strip, the tank list and the
    /// fish.
    /// </summary>
    static Func<Session, Component> InAquarium(Func<Session, Component> way) => game =>
    {
        game.VisitAquarium();
        return way(game);
    };

    /// <summary>
    /// Filter and tab decide which list is shown, so they must suit the item: SpareRod is bought
    /// from its row under Shop and sold from its row under Bag.
    /// </summary>
    static ViewInner_BagItemInfo Row(Session game, BagViewItemType filter, BagViewType tab, string itemId)
    {
        game.OpenBag(filter, tab);
        return game.OpenRow(itemId);
    }

    static ViewInner_BagItemInfo RodInHand(Session game) => Row(game, BagViewItemType.Rod, BagViewType.Bag, Rod.m_strPropID);

    /// <summary>
    /// T is the pop-up that the tap must bring; it is asked for straight after the tap.
    /// </summary>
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
        // Counts the open places before the first closed one, which is also that one's index: with
        // places 0 and 1 open and 2 closed it is 2. TakeWhile stops there, so an open place
        // further on does not matter. At least one place must still be closed.
        int closed = MapInfo.Journey.TakeWhile(id => TUI_WorldSphere.IsOpen(GameData.GetPlace(id))).Count();
        return Through<ViewTiny_Buy>(game, game.OpenPlace(closed).m_btnGoScene).m_btnBuy;
    }

    static Component AtTheSaleOfAll(Session game)
    {
        var bag = game.OpenBag();
        // The selling mode must be on before the cells are gone through, since the loop takes
        // those whose m_btnChoose is active. The cells it taps are then offered together by
        // m_btnSure.
        game.TapAndSettle(bag.m_btnKeyToSell);
        foreach (var cell in bag.CurrentList.Cells.Where(cell => cell.m_btnChoose.Active))
            game.Tap(game.ScrollToRow(cell.m_data.m_strPropID));
        return Through<ViewTiny_ShopKeyToSell>(game, bag.m_btnSure).m_btnBuyGold;
    }

    static Component AtAWaitingFish(Session game)
    {
        var book = game.OpenBook();
        game.TapAndSettle(book._listMainHandBook[0].m_btnEnter);
        // First throws when no fish waits, so this relies on the list of collected rewards that
        // Prepare has emptied.
        return book._listSubBook.First(cell => cell.Waits).m_box;
    }

    static Component AtAPlaceChest(Session game)
    {
        game.OpenMap();
        return game.OpenPlace(0).m_arrGoBookReward[0].box;
    }

    static ViewInGame_Success AtACatch(Session game)
    {
        Rod.m_nCount = 10;
        game.Land(Fish);
        return Endings.Catch;
    }

    static Component AtAFinishedQuest(Session game)
    {
        // The first one's experience would raise the level, which is a trade of its own.
        Session.BeginQuest(RenwuSystemManager.Instance.TryGetQuestList_ByMapID(MapInfo.Journey[ScenePlaceData.PlaceIndex])[1].Id, Plenty);
        // The quest was begun with Plenty of progress, more than its goal, so the pop-up comes
        // without a tap and its reward is ready.
        return game.Popup<ViewTiny_Quest>().m_btnMainReward;
    }

    static Component AtAFinishedDaily(Session game)
    {
        Dailies[0].Progress = Plenty;
        return game.OpenDailies()._listDailyItem[0]._reward;
    }

    static Component AtTheDailyChest(Session game)
    {
        // Finishes as many quests as the first threshold says: were it 3, quests 0, 1 and 2. The
        // range makes a new list, but of the same quest objects, so the quests themselves change.
        Dailies[..DailyTiers.Thresholds[0]].ForEach(quest => quest.ParamToCompleteFlag());
        return game.OpenDailies().btns[0];
    }

    static Component AtTheLessonsReward(Session game)
    {
        User.SaveTutorialKBK(ViewTiny_TutComplete.Number, LessonLifeCycle.Begin);
        SingleView<ViewTiny_TutComplete>.Instance.ShowTutComplete();
        return game.Popup<ViewTiny_TutComplete>().m_btnSure;
    }

    static Component AtTheChallengePrize(Session game)
    {
        User.StateSaveChanllenge(0, FiveFishState.Complete);
        game.OpenChallenges();
        return game.OpenStage(0).m_btnPlaces;
    }

    static Component AtTheWheelsPrize(Session game)
    {
        // A draw is earned before the raffle is run. The wheel's own method is called in place of
        // a spin, and what remains is to confirm the prize in ViewTiny_CDKShow.
        LuckDrawData.EarnDraw();
        SingleView<ViewTiny_LuckyDraw>.Instance.SendARafflePrize();
        return game.Popup<ViewTiny_CDKShow>().m_sure;
    }

    static void JoinChampionship(Session game)
    {
        Rod.m_nCount = 10;
        Monkey.OpenChampionships();
        // The hours until the evening bring energy.
        game.Restart();
        game.StartChampionship();
        game.ReturnToSpot();
    }

    static Component? AboutToScore(Session game)
    {
        JoinChampionship(game);
        game.Hook(Fish);
        // The fight is skipped by setting the state to Landing with the fish on the hook. Two
        // steps bring the game to the brink of scoring, which needs no button, hence the null.
        InGameStateCtrl.SETCurrent = STATE_INGAME.Landing;
        game.Step(2);
        return null;
    }

    static Component AtTheLastCast(Session game)
    {
        JoinChampionship(game);
        // With as many casts used as the championship allows, the tap on the reel brings the offer
        // of another. JoinChampionship must come first, because currentData is taken to be set.
        Player.championshapeUsedTimes = ChampionshapesSaveDate.currentData!.times;
        game.Tap(Session.ReelButton);
        return game.Popup<ViewTiny_ChampionshapeBuyChance>().btnSure;
    }

    static ViewTiny_Chip AtTheChip(Session game)
    {
        (Player.championshapeIsOpen, Player.championshapesIntegral) = (true, Plenty);
        // The flag and the points are set before the map opens, so that the gate and the chip's
        // screen find them.
        game.OpenMap();
        return game.OpenGate<ViewTiny_Chip>("_Gate_Chip");
    }

    static Component AtTheGiftCode(Session game)
    {
        var entry = game.OpenGiftCodes();
        entry.m_Input.Text = Partner.GiftCodeService.Welcome;
        return entry.m_sure;
    }

    /// <summary>
    /// Serves two deliveries that differ only in their edition. The monkey's second till route taps
    /// the same third pack.
    /// </summary>
    static Component AtTheJewels(Session game) => game.OpenShop<JewelValue, ViewTiny_BuyJewel>().m_packs[2].bgBtn;

    static Component AtTheBeginnersPack(Session game)
    {
        PackOffers.ShowNewHand(GiftStatisPlace.InGamePress);
        return game.Popup<ViewTiny_NewHandGift>().m_btnBuy;
    }
}
