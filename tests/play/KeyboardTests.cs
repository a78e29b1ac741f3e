/// <summary>Whoever plays with keys gets from cast to cast without the mouse, and never spends a jewel by it.</summary>
public class KeyboardTests
{
    [Theory]
    [InlineData(Key.Enter)]
    [InlineData(Key.Space)]
    public void A_key_sells_the_catch(Key key)
    {
        using var game = Session.Boot("rich");
        game.Land("Fish_01_01_01");
        // A key struck before the buttons stand would not sell, so the test waits for them.
        game.Until(() => Endings.Catch.ButtonsStand);
        int gold = Player.m_nGold;
        game.Strike(key);
        game.Strike(key);
        // Further popups may follow the sale; the last assertion is made once Enter has cleared
        // them and the spot is at rest.
        StrikeEnterUntilAtRest(game);
        Assert.True(Player.m_nGold > gold);
    }

    [Fact]
    public void Enter_neither_pays_for_a_lost_fish_nor_lets_it_go()
    {
        using var game = Session.Boot("rich");
        game.Lose("Fish_01_01_01");
        int jewels = Player.m_nJewel;
        game.Strike(Key.Enter);
        game.Wait(1);
        // The failure popup is still on top and the jewels are all there, so Enter chose neither
        // of its ways out. Escape then does.
        Assert.Equal((jewels, Endings.Loss), (Player.m_nJewel, OpenPopups.Top));
        game.Escape();
        game.ReturnToSpot();
    }

    [Fact]
    public void Enter_buys_nothing_for_jewels_and_answers_a_notice_once()
    {
        using var game = Session.Boot("rich");
        game.OpenShop<GoldValue, ViewTiny_BuyGod>();
        int jewels = Player.m_nJewel, answers = 0;
        game.Strike(Key.Enter);
        ViewTiny_Common.InstantiateSimple("_Tips", () => answers++);
        game.Popup<ViewTiny_Common>();
        // The first Enter answers the notice. The other strikes reach the shop beneath it and must
        // neither buy nor close anything.
        for (int i = 0; i < 120; i++)
            game.Strike(Key.Enter);
        Assert.Equal((jewels, 1), (Player.m_nJewel, answers));
        Assert.IsType<ViewTiny_BuyGod>(OpenPopups.Top);
    }

    /// <summary>
    /// Until asks the condition again and again, and every asking strikes Enter once more.
    /// </summary>
    static void StrikeEnterUntilAtRest(Session game) => game.Until(() =>
    {
        game.Strike(Key.Enter);
        return OpenPopups.Top == null && ViewInner_InGameAction.Instance.IsAtRest;
    });
}
