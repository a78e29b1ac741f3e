/*
 * One act enters the Christmas feast, fishes until a fight is won, takes the catch and goes home.
 * Figures noted before the feast show afterwards what the cast cost and that the player is back
 * where they started.
 */
using static Angling;
using static Playthrough;

/// <summary>The server opens the Christmas feast: a cast from the sleigh, and home again.</summary>
public static class AChristmasEve
{
    public static readonly Playthrough Script = new("christmas", "rich", "en", new Act(CastAndGoHome)) { Edition = "online", IsEventful = true };

    static void CastAndGoHome(Session game)
    {
        game.ClosePopups();
        var (home, energy, caps) = (MapInfo.CurPlace, Player.m_nEnergy, Player.m_nChristmasEnergy);
        game.StartChristmas();
        game.Shoot("sleigh");
        Persist("a fish of the feast", () =>
        {
            // A won fight ends the loop with its catch still untaken, which the steps after it
            // rely on; a lost one is given up first, so that the next round can cast again.
            game.Hook();
            if (game.FightItOut())
                return true;
            game.GiveUp();
            return false;
        });
        game.AwaitCatch();
        game.Shoot("catch");
        int gold = Player.m_nGold;
        game.TakeCatch();
        game.ReturnToSpot();
        // The cast must be paid from the Christmas energy, while the ordinary energy may not fall.
        Expect(Player.m_nGold > gold && Player.m_nChristmasEnergy < caps && Player.m_nEnergy >= energy);

        game.GoHome();
        game.Shoot("home");
        Expect(!TUI_WorldSphere.sm_bChristmasActivities && MapInfo.CurPlace == home && ChristmasThemeCtrl.Instance == null);
    }
}
