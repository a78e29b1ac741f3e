using static Angling;
using static Endings;
using static Playthrough;

/// <summary>With a store behind it: the login comes back, a video doubles a sale, and the next start remembers that it was watched.</summary>
public static class Videos
{
    const int SalesADay = 5;

    public static readonly Playthrough Script = new("videos", "rich", "zh", new Act(DoubleASale), new Act(CountWhatIsLeft)) { Edition = "online" };

    static int SalesLeft => FishAdHelper.instance.HasVideo(FishAdHelper.VideoTarget.SellFish);

    static void DoubleASale(Session game)
    {
        // The guard of minors is told only of a login that has worked.
        game.Until(() => game.Partners!.HeardOf("openRealName").Length == 1);
        game.Settle();
        game.CatchAFish();
        int price = UserInfo.m_lastFishRes!.m_iRewardGold;
        game.Tap(Catch.m_btnSell);
        game.CloseUpTo<ViewTiny_AdSellFish>();
        game.Shoot("offer");
        int gold = Player.m_nGold;
        game.Tap(ViewTiny_AdSellFish.Instance.m_btnVideo);
        game.Until(() => Player.m_nGold != gold);
        Expect(Player.m_nGold == gold + price);
        game.Wait(0.6f);
        game.Shoot("doubled");
        game.ReturnToSpot();
    }

    static void CountWhatIsLeft(Session game) => Expect(SalesLeft == SalesADay - 1);
}
