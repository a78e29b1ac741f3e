/*
 * Plays three acts on one player, each building on what the one before left. The first keeps three
 * fish, taps the ready ones for coins and drags the close-up. The second lets days pass, sells,
 * then buys and enlarges a tank and moves the remaining fish there. The third expects those tanks
 * and that fish to be there still, so the order of the acts matters.
 */
using static Angling;
using static Playthrough;

/// <summary>Three catches go into the tank, pay coins, grow and are sold; a second tank is bought, enlarged and moved into.</summary>
public static class KeepingFish
{
    const string FirstTank = "Aq_0001_01", SecondTank = "Aq_0002_01";

    public static readonly Playthrough Script = new("aquarium", "rich", "en", new Act(KeepAndVisit), new Act(SellAndBuy), new Act(FindItAll));

    static UserAquaData Tanks => UserInfo.AquaData;

    static void KeepAndVisit(Session game)
    {
        // Counted beforehand, so the check below holds however many fish the player starts with.
        int kept = FishKept;
        for (int i = 0; i < 3; i++)
            Keep(game);
        game.LetPass(TimeSpan.FromHours(2));
        game.VisitAquarium();
        Expect(Session.Swimmers.Count == kept + 3);
        game.Shoot("tank");

        int gold = Player.m_nGold, paid = game.TapReadyFish();
        game.Wait(0.3f);
        game.Shoot("coins");
        Expect(paid > 0 && Player.m_nGold == gold + paid * AquaFishObject.TapReward);

        game.LookAtFish(kept);
        game.Press(new Vector2(-200, 100));
        game.Move(new(90, 0), steps: 8);
        game.Release();
        game.Shoot("close-up");
        game.LeaveAquarium();
        game.Shoot("back");
    }

    static void SellAndBuy(Session game)
    {
        game.LetPass(TimeSpan.FromDays(3));
        // Caught after the three days, so this one has not grown: it alone is left when the grown
        // fish are sold.
        Keep(game);
        game.VisitAquarium();
        var (gold, jewels) = (Player.m_nGold, Player.m_nJewel);
        game.SellGrownFish();
        game.Shoot("sold");
        Expect(FishKept == 1 && Player.m_nGold > gold && Player.m_nJewel > jewels);

        game.BuyTank(SecondTank);
        game.EnlargeTank();
        game.Shoot("enlarged");
        game.EnterTank(FirstTank);
        game.MoveFish(0, SecondTank);
        game.EnterTank(SecondTank);
        game.Shoot("moved");
    }

    static void FindItAll(Session game)
    {
        // The pattern wants exactly these two, in this order. Enlarging has turned the second
        // tank's ending from 01 into 02.
        Expect(Tanks.m_ListUser is [FirstTank, "Aq_0002_02"]);
        game.VisitAquarium();
        game.EnterTank(SecondTank);
        game.Tap(Session.TankList.closeButton);
        game.Until(() => Session.Strip._eWatchMode == ViewInner_Aquarium.WatchMode.WM1_FullScreen);
        game.Wait(1);
        game.Shoot("watching");
        Expect(Session.Swimmers.Count == 1);
        game.LeaveAquarium();
        game.Hook();
    }

    static void Keep(Session game)
    {
        game.ReturnToSpot();
        game.CatchAFish();
        game.TakeCatch(keep: true);
    }
}
