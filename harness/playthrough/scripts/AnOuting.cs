/*
 * Three fights in a row cover selling, a paid retry and keeping a fish, each leaving the game in
 * the state that the next one starts from. LoseAndRetry stops in the middle of its second try, and
 * Fish finishes that fight. The second act only looks and hooks again, since the comparison of
 * belongings over the restart is made by whoever runs the acts.
 */
using static Angling;
using static Endings;
using static Playthrough;

/// <summary>A player who knows the ropes wins, sells, loses, tries again, keeps a fish, and finds it all the next time.</summary>
public static class AnOuting
{
    public static readonly Playthrough Script = new("outing", "angler", "zh", new Act(Fish), new Act(ComeBack));

    static void Fish(Session game)
    {
        game.Wait(1);
        game.Shoot("spot");
        WinAndSell(game);
        LoseAndRetry(game);
        // Ends the fight that the retry began. If it is lost, another fish is caught, so a catch
        // is on show either way.
        if (!game.Win())
            game.CatchAFish();

        var (gold, kept) = (Player.m_nGold, FishKept);
        game.Shoot("to-keep");
        game.Tap(Catch.m_btnPutInAqua);
        game.Until(() => Session.Match == STATE_INGAME.Ready);
        // Keeping must add one fish and pay nothing, which tells it from a sale.
        Expect(FishKept == kept + 1 && Player.m_nGold == gold);
        game.ReturnToSpot();
        game.Shoot("kept");
    }

    static void WinAndSell(Session game)
    {
        // The stages are walked one by one here, instead of with Hook, to photograph each.
        game.Aim();
        game.Wait(1);
        game.Shoot("aim");
        game.Tap(Session.ReelButton);
        game.Until(() => Session.Match == STATE_INGAME.Waiting);
        game.Shoot("wait");
        game.Until(() => Session.Match == STATE_INGAME.Braking);
        game.Fight(until: () => Session.Match == STATE_INGAME.Fighting);
        game.Shoot("fight");
        if (!game.Win())
            game.CatchAFish();
        game.Shoot("to-sell");
        game.Sell();
        game.ReturnToSpot();
    }

    static void LoseAndRetry(Session game)
    {
        game.HoldTooLong();
        game.Shoot("lost");
        var (fish, jewels) = (TargetFishInfo.CurFishData, Player.m_nJewel);
        game.Tap(Loss.m_btnAgain);
        game.Until(() => Session.Match == STATE_INGAME.Retry);
        game.Wait(1.5f);
        game.Shoot("retry");
        game.Until(() => Session.Match == STATE_INGAME.Braking);
        // The retry must bring back the same fish and cost jewels.
        Expect(TargetFishInfo.CurFishData == fish && Player.m_nJewel < jewels);
    }

    static void ComeBack(Session game)
    {
        game.Wait(1);
        game.Shoot("again");
        game.Hook();
    }
}
