/// <summary>The real game at the fishing spot, with a player who can afford things.</summary>
public abstract class AtTheShops : IDisposable
{
    protected readonly Session game = Session.Boot("rich", place: MapInfo.Place1_1, language: "en");

    protected static (int Gold, int Jewels) Purse => (Player.m_nGold, Player.m_nJewel);

    public void Dispose()
    {
        game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void GoTo(string screen)
    {
        var spot = ViewInner_InGameAction.Instance;
        Dictionary<string, OnclickEnhance> entries = new()
        {
            ["bag"] = spot.m_btnShop,
            ["map"] = spot.m_btnMap,
            ["book"] = spot.m_btnHandBook,
            ["chests"] = spot.m_btnChest,
        };
        if (entries.TryGetValue(screen, out var entry))
            game.Tap(entry);
        else if (screen == "catch")
        {
            game.Hook();
            game.Fight();
        }
        game.Wait(screen == "catch" ? 8 : 2);
    }

    /// <summary>Waits out the guard against a double click.</summary>
    protected void TapAgain(Component button)
    {
        game.Wait(1.1f);
        game.Tap(button);
    }
}
