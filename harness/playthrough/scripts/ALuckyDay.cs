/*
 * A gift code is redeemed in the first act and refused in the second, after which points are spent
 * on a raffle. The refusal depends on the partners' memory: Sitting keeps it in a folder that its
 * acts share, and PlayWithoutWindow keeps the same partners over the restart.
 */
using Partner;
using static Angling;
using static Playthrough;

/// <summary>A gift code that works once, also across a restart, and a draw in the raffle.</summary>
public static class ALuckyDay
{
    const int GiftJewels = 100, GiftGold = 5000;
    const int SecondBox = 3200, JewelRow = 1, PrizeJewels = 15;

    public static readonly Playthrough Script = new("codes", "rich", "en", new Act(Redeem), new Act(Draw)) { Edition = "online" };

    static void Redeem(Session game)
    {
        game.ClosePopups();
        var (jewels, gold) = (Player.m_nJewel, Player.m_nGold);
        Enter(game, GiftCodeService.Welcome);
        // Both sums must match exactly and together: from 40 jewels and 1000 gold, the wait ends
        // at 140 and 6000.
        game.Until(() => (Player.m_nJewel, Player.m_nGold) == (jewels + GiftJewels, gold + GiftGold));
        game.Wait(0.6f);
        game.Shoot("gift");
        game.ReturnToSpot();
    }

    static void Draw(Session game)
    {
        game.ClosePopups();
        // This count serves twice: the refused code must leave it unchanged, and the raffle must
        // then raise it by PrizeJewels.
        int jewels = Player.m_nJewel;
        Enter(game, GiftCodeService.Welcome);
        Expect(game.Notice() == LocalizationFish.Get("激活码已使用") && Player.m_nJewel == jewels);
        game.Shoot("used");
        game.ReturnToSpot();

        // The row is fixed before the raffle starts, so that the prize is known beforehand and can
        // be checked to the jewel.
        game.Partners!.Party<PointsService>().Draws = JewelRow;
        game.FillPointsAccount(SecondBox);
        var spot = ViewInner_InGameAction.Instance;
        game.Tap(spot.m_btnBill);
        game.Wait(1);
        game.Tap(spot.m_btnShowBillPopup);
        var list = game.Popup<ViewTiny_BillList>();
        game.Shoot("boxes");
        game.PickCard(game.StartRaffle(list).cards[2]);
        game.Shoot("cards");
        game.Until(() => Player.m_nJewel == jewels + PrizeJewels);
        Expect(FishBillManager.billState == FishBillManager.Collecting);
        game.ReturnToSpot();
        game.Shoot("prize");
    }

    static void Enter(Session game, string code)
    {
        var row = game.OpenGiftCodes();
        game.Tap(row.m_Input);
        Keys.Type(code);
        // The code is confirmed only once the field holds all of it, or an unfinished one could be
        // sent.
        game.Until(() => row.m_Input.Text == code);
        game.Tap(row.m_sure);
    }
}
