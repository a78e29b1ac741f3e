/*
 * News is followed from the loading screen into play. SeeTheNotice runs as the act's WhileLoading
 * step, before the game is playable; Read then pages through the boards, sends a marquee message
 * and buys gold at a discount. The edition must be eventful, as the notice and the boards are news
 * from its partners.
 */
using static Angling;
using static Playthrough;

/// <summary>A day on which the servers have news: the start notice, the board, the marquee, and a discount that is really given.</summary>
public static class ANewsDay
{
    const int DiscountedGold = 8;

    public static readonly Playthrough Script = new("news", "rich", "zh", new Act(Read) { WhileLoading = SeeTheNotice }) { Edition = "online", IsEventful = true };

    static void SeeTheNotice(Session game)
    {
        game.Until(() => GameStartNotice.Instance.Alive && GameStartNotice.Instance.bg.Active);
        game.Wait(3);
        Expect(!UISceneManager.IsInGame);
        game.Shoot("notice");
    }

    static void Read(Session game)
    {
        game.CloseUpTo<Viewtiny_CallBoard>();
        // Closing one board may bring up the next, so the loop ends when something else, or
        // nothing, is on top. The page number only names the screenshots.
        for (int page = 1; OpenPopups.Top is Viewtiny_CallBoard board; page++)
        {
            game.Shoot($"board-{page}");
            // A board shows one of two close buttons, depending on whether its CanReturnUI is
            // active.
            game.TapAndSettle(board.item.CanReturnUI.Active ? board.item.BtnClose : board.item.BtnCloset_Only);
            game.Wait(0.5f);
        }
        Expect(CallBorad_QueueAndData.CurrentBoardQueueIndex > 3);
        game.Shoot("offer");
        game.ClosePopups();
        Expect(!User.firstInGame);

        var marquee = GoNoticeHttp.Instance.m_ScrollNotice;
        GoNoticeHttp.SendAllEvent("_Play_Bulletin04", EasyFish, 1, 0, 6, isTest: false);
        game.Until(() => marquee.m_lblMain.Text.Contains(LocalizationFish.Get(EasyFish)) && marquee.m_lblMain.Alpha == 1);
        game.Shoot("marquee");
        // The message must also have reached the partners, and just once.
        Expect(game.Partners!.HeardOf("broadcast").Length == 1);

        int jewels = Player.m_nJewel;
        var shop = game.OpenShop<GoldValue, ViewTiny_BuyGod>();
        game.Shoot("discount");
        game.TapAndSettle(shop.once);
        // The exact price is checked, not merely a fall: 50 jewels must become 42.
        Expect(Player.m_nJewel == jewels - DiscountedGold);
        game.ReturnToSpot();
    }
}
