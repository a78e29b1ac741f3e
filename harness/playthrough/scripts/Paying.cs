/*
 * Buys with real money against simulated partners and follows the jewel balance through three
 * acts. The first act meets a refusal, buys a jewel pack and a gift pack, then is killed after
 * asking for one more. The second must be given those goods on its own, and the third must not be
 * given them again.
 */
using static Playthrough;

/// <summary>Real money: jewels, a refusal, a pack, and a game that dies between a payment and its answer.</summary>
public static class Paying
{
    const string Pay = "Android_Huawei/pay";
    /// <summary>A new player's, and those of the two packs that he pays for.</summary>
    const int AtFirst = 10, Handful = 60, Pocketful = 330;

    public static readonly Playthrough Script = new("paying", null, "en", new Act(Buy) { EndsKilled = true }, new Act(FindTheGoods), new Act(FindNoMore))
    { Edition = "online" };

    static int Jewels => Player.m_nJewel;

    static void Buy(Session game)
    {
        game.Wait(2);
        game.ClosePopups();
        var shop = game.OpenShop<JewelValue, ViewTiny_BuyJewel>();
        game.Shoot("shop");
        // Set before the tap, because it applies to the next payment request.
        game.Partners!.Next(Pay, Fault.Refuse);
        game.Tap(shop.m_packs[0].bgBtn);
        game.Wait(4.5f);
        // The shop stays on top after a refusal, so the same button serves for the second try.
        Expect(Jewels == AtFirst && OpenPopups.Top == shop);

        game.Tap(shop.m_packs[0].bgBtn);
        TakeJewels(game, "jewels");
        Expect(Jewels == AtFirst + Handful);
        BuyPack(game);

        game.Tap(game.OpenShop<JewelValue, ViewTiny_BuyJewel>().m_packs[1].bgBtn);
        // The fourth request: the refused one, the small pack, the gift pack and this one. The act
        // ends here with the balance still at 10 + 60 = 70.
        game.Until(() => game.Partners.HeardOf(Pay).Length == 4);
        Expect(Jewels == AtFirst + Handful);
    }

    static void BuyPack(Session game)
    {
        var icon = ViewInner_InGameAction.Instance.m_btnNewPlayerGift;
        game.Tap(icon);
        var pack = game.Popup<ViewTiny_NewHandGift>();
        // Read while the popup is open, to look for it in the bag afterwards.
        string reel = pack.m_listItemData[0].m_strPropID;
        game.Shoot("pack");
        game.Tap(pack.m_btnBuy);
        var dialog = game.Popup<ViewTiny_Common>();
        game.Shoot("pack-paid");
        game.Tap(dialog.m_btnAquaB);
        game.Popup<ViewTiny_Bag>();
        game.Wait(1.5f);
        game.Shoot("bag");
        game.ReturnToSpot();
        Expect(User.FindItem(reel) != null && !icon.Node.Active);
    }

    static void FindTheGoods(Session game)
    {
        TakeJewels(game, "after-the-kill");
        // 10 + 60 + 330 = 400 jewels.
        Expect(Jewels == AtFirst + Handful + Pocketful);
    }

    static void FindNoMore(Session game)
    {
        // Gives a second delivery time to show itself.
        game.Wait(5);
        Expect(Jewels == AtFirst + Handful + Pocketful && OpenPopups.Top is not ViewTiny_CDKShow);
    }

    static void TakeJewels(Session game, string shot)
    {
        var rewards = game.Popup<ViewTiny_CDKShow>();
        game.Shoot(shot);
        game.Tap(rewards.m_sure);
        game.Wait(1);
    }
}
