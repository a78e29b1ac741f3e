/// <summary>Opens and closes every screen of the game that a player downloads, each for the first time, with every step drawn.</summary>
static class ScreenBench
{
    const GiftStatisPlace Here = GiftStatisPlace.InGamePress;

    public static Reading[] Measure()
    {
        using var game = Session.Begin("rich");
        var log = new FrameLog(Window.Step);
        game.Hand = log;
        game.Until(() => Session.IsPlayable);
        // Lets the game come to rest first, so that what is left of the start is not charged to
        // the first screen.
        game.Settle();
        // Frames before this index belong to the start, and the reading skips them.
        int first = log.All.Count;
        foreach (var (name, visit) in Visits(game))
            log.During(name, () =>
            {
                visit();
                // Closing runs under the same name as opening, so a slow close counts against its
                // screen too. It also clears the way for the next visit.
                game.ClosePopups();
            });
        return [FrameLog.Longest("longest frame of screens opened first", log.All.Skip(first))];
    }

    /// <summary>
    /// Building the array opens nothing: each action runs when the loop in Measure reaches it. The
    /// order matters at the end, where the last two visits need the tank that "aquarium" has filled
    /// and entered. Names should differ, because FrameLog.Longest keeps one frame for each name.
    /// </summary>
    static (string, Action)[] Visits(Session game) =>
    [
        ("bag", () => game.OpenBag()),
        ("chests", () => game.OpenChests()),
        ("fish book", () => game.TapAndSettle(game.OpenBook()._listMainHandBook[0])),
        ("gold shop", () => game.OpenShop<GoldValue, ViewTiny_BuyGod>()),
        ("settings", () => game.TapAndSettle(ViewInner_CommonTop.Instance.m_btnAvatar)),
        ("quest", () => game.OpenQuest()),
        ("dailies", () => game.OpenDailies()),
        ("achievements", () => game.OpenAchievements()),
        ("sign-in", game.SignIn),
        ("lucky pack", () => PackOffers.ShowLucky(Here)),
        ("comeback pack", () => PackOffers.ShowFailed(Here)),
        ("challenge", () =>
        {
            game.OpenChallenges();
            game.OpenStage(0);
        }),
        ("map", () =>
        {
            game.OpenMap();
            game.OpenPlace(1);
        }),
        ("aquarium", () =>
        {
            Session.FillMainTank();
            game.VisitAquarium();
        }),
        ("fish of a tank", () => game.LookAtFish(0)),
        ("sale of a tank", game.SellGrownFish),
    ];
}
