/*
 * Follows one player through the loop of the game: catches give levels and gold, gold gives a
 * better rod, and the rod beats a boss that got away before. Grow runs the steps in an order they
 * depend on, since each uses the money, level or tackle left by the one before. Most steps note a
 * value, act, and expect it to have changed the right way. ComeBack then opens the bought rod
 * after a restart.
 */
using static Angling;
using static Endings;
using static Playthrough;

/// <summary>A player just below level 4 turns catches into tackle, and tackle into a fish that was too strong and a new place.</summary>
public static class Growing
{
    const string Boss = "Fish_01_01_14", FirstRod = "Rod_0001_01", BetterRod = "Rod_0005_01";
    const int NextLevel = 4, NextPlace = 1;

    public static readonly Playthrough Script = new("growing", "trader", "id", new Act(Grow), new Act(ComeBack));

    /// <summary>
    /// Looks up the rod in use afresh each time, so after a purchase it gives the new one.
    /// </summary>
    static GeneralProp Rod => User.GetProp(Player.m_EquipOnEquip.m_nRodUID)!;
    /// <summary>
    /// Compares with the fish last on the hook, so it means something only after a bite.
    /// </summary>
    static bool IsTooWeak => EquipInfo.CurrSelfDamage < TargetFishInfo.CurrMapFishData.m_RDGM;

    static void Grow(Session game)
    {
        // Their rewards would make him too strong for the boss.
        Session.EndQuests();
        LevelUp(game);
        LoseTheBoss(game);
        BuyARod(game);
        WinTheBoss(game);

        // One detail panel serves repair, refit and upgrade, which is why each of them closes its
        // windows only as far as the bag.
        game.OpenBag();
        var detail = game.OpenRow(BetterRod);
        Repair(game, detail);
        Refit(game, detail);
        // The old rod is tried only if the new one reached its top without a failure followed by a
        // success.
        Expect(Upgrade(game, detail) || Upgrade(game, game.OpenRow(FirstRod)));
        game.ReturnToSpot();

        OpenChests(game);
        Travel(game);
        ClaimAReward(game);
    }

    static void LevelUp(Session game)
    {
        Persist("the next level", () =>
        {
            // Goes back at the start of a try and not at its end: after the deciding sale the
            // level-up windows must stay open for the steps below.
            game.ReturnToSpot();
            game.CatchAFish();
            game.Sell();
            return Player.m_iExp >= GameData.GetMinExp(NextLevel);
        });
        game.CloseUpTo<ViewTiny_LevelUp>();
        game.Shoot("level-up");
        game.CloseUpTo<ViewTiny_StageUp>();
        game.Shoot("new-place");
        game.ReturnToSpot();
        Expect(Player.m_nLevel == NextLevel);
    }

    /// <summary>Only the bite is arranged, for the boss comes once in hundreds of casts.</summary>
    static bool FightTheBoss(Session game)
    {
        game.Hook(Boss, grade: 1);
        return game.FightItOut();
    }

    static void LoseTheBoss(Session game)
    {
        // The boss may be landed by luck even with the weak rod. Such a fish is taken off the hook
        // and another try made, until one is lost.
        Persist("a boss that gets away", () =>
        {
            bool won = FightTheBoss(game);
            if (won)
                game.TakeCatch();
            return !won;
        });
        game.Until(() => Loss.Running && !ViewMask.IsLock);
        game.Wait(1);
        game.Shoot("too-strong");
        Expect(IsTooWeak);
        game.GiveUp();
    }

    static void BuyARod(Session game)
    {
        int gold = Player.m_nGold;
        game.OpenBag(BagViewItemType.Rod, BagViewType.Shop);
        var detail = game.OpenRow(BetterRod);
        game.Shoot("shop");
        game.Tap(detail.m_btnBuyGold);
        var reveal = game.Popup<ViewTiny_ShopBuyRodOption>();
        game.Wait(2);
        game.Shoot("new-rod");
        game.Tap(reveal.m_btnYes);
        game.ReturnToSpot();
        // The new rod must be in the hand without a further tap, as WinTheBoss fights with it
        // next.
        Expect(Rod.m_strPropID == BetterRod && Player.m_nGold < gold);
    }

    static void WinTheBoss(Session game)
    {
        Persist("the boss", () =>
        {
            bool won = FightTheBoss(game);
            if (!won)
                game.GiveUp();
            return won;
        });
        Expect(!IsTooWeak);
        game.AwaitCatch();
        game.Shoot("boss");
        game.Sell();
        game.ReturnToSpot();
    }

    static void Repair(Session game, ViewInner_BagItemInfo detail)
    {
        var (gold, worn) = (Player.m_nGold, Rod.m_nCount);
        game.Tap(detail.m_viewInnerInfo.m_btnRodRepair);
        var dialog = game.Popup<ViewTiny_ShopBuy>();
        game.Wait(0.5f);
        game.Shoot("repair");
        game.Tap(dialog.m_btnBuyGold);
        game.CloseUpTo<ViewTiny_Bag>();
        Expect(Rod.m_nCount > worn && Player.m_nGold < gold);
    }

    /// <summary>True when a blow has failed and a later one has worked. With much luck the top comes first.</summary>
    static bool Upgrade(Session game, ViewInner_BagItemInfo detail)
    {
        game.Tap(detail.m_btnUpgrade);
        var smith = game.Popup<ViewTiny_Upgrade>();
        var rod = User.FindItem(ViewTiny_Bag.Instance.goItemCache.m_data.m_strPropID)!;
        // The order is part of the check: a failure has to come first, and the success after it
        // shows that the rod can still be improved.
        bool done = StrikeUntil(works: false, "upgrade-fails") && StrikeUntil(works: true, "upgrade-works");
        game.CloseUpTo<ViewTiny_Bag>();
        return done;

        // Strikes until a blow ends as wanted. At stage 2 a success gives 3 and a failure leaves
        // 2, so with works false a rise to 3 is passed over and the next blow starts from there.
        // False means the rod reached its highest stage first.
        bool StrikeUntil(bool works, string shot)
        {
            while (rod.m_nUpgrade < PropCommon.GetPropRod(rod.m_strPropID).m_nRodMaxUpgNum)
            {
                var (gold, stage) = (Player.m_nGold, rod.m_nUpgrade);
                game.Wait(1);
                game.Tap(smith.m_btnNormal.m_btn);
                game.Wait(0.6f);
                Expect(Player.m_nGold < gold);
                if (rod.m_nUpgrade != (works ? stage + 1 : stage))
                    continue;
                game.Shoot(shot);
                return true;
            }
            return false;
        }
    }

    static void Refit(Session game, ViewInner_BagItemInfo detail)
    {
        var (jewels, options) = (Player.m_nJewel, Rod.m_strAttr);
        game.Tap(detail.m_btnPropBap);
        game.TapAndSettle(game.Popup<ViewTiny_Baptize>().m_btnBiptize.m_btn);
        game.Shoot("refit");
        Expect(Player.m_nJewel < jewels && Rod.m_strAttr != options);
        game.CloseUpTo<ViewTiny_Bag>();
    }

    static void OpenChests(Session game)
    {
        var pier = game.OpenChests(ChestType.Silver);
        game.Shoot("pier");
        Draw(pier.m_btnBuy1, () => game.Popup<PrizePopup>(), "one-chest");
        game.CloseUpTo<ViewTiny_Chest>();
        game.TapAndSettle(pier.m_goArrBoxBtn[(int)ChestType.King]);
        Draw(pier.m_btnBuy10, () => game.WatchTenDraws(), "ten-chests");
        game.ReturnToSpot();

        // Adds up gold, jewels and silver keys, so any of them may pay. Goods are summed by count
        // and not by entry, for a prize already owned may only raise its count.
        void Draw(PriceTag price, Action watch, string shot)
        {
            var (money, goods) = (Player.m_nGold + Player.m_nJewel + Player.m_iBoxKey_Silver, Player.m_listProp.Sum(item => item.m_nCount));
            game.Tap(price.m_btn);
            watch();
            game.Wait(1);
            game.Shoot(shot);
            Expect(Player.m_nGold + Player.m_nJewel + Player.m_iBoxKey_Silver < money && Player.m_listProp.Sum(item => item.m_nCount) > goods);
        }
    }

    static void Travel(Session game)
    {
        game.OpenMap();
        game.Shoot("map");
        var panel = game.OpenPlace(NextPlace);
        game.Shoot("place");
        game.Go(panel);
        game.ReturnToSpot();
        game.Shoot("arrived");
        Expect(MapInfo.CurPlace.m_strID == MapInfo.Place1_2);
    }

    static void ClaimAReward(Session game)
    {
        // The number of rewards waiting in the book; claiming one must lower it by exactly one.
        // First throws below if no cell waits, so the earlier catches must have left a reward.
        int waiting = UI_FishBook.PopBookNew();
        var book = game.OpenBook();
        game.TapAndSettle(book._listMainHandBook[0]);
        game.Wait(1);
        game.Shoot("book");
        game.TapAndSettle(book._listSubBook.First(cell => cell.Waits));
        Expect(UI_FishBook.PopBookNew() == waiting - 1);
        game.ReturnToSpot();
    }

    static void ComeBack(Session game)
    {
        game.Wait(1);
        game.Shoot("again");
        game.OpenBag();
        // Finding this row again shows that the purchase outlived the restart.
        game.OpenRow(BetterRod);
        game.Shoot("bag");
    }
}
