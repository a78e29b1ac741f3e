/*
 * A championship is fished until its first award threshold is reached, and the points must outlive
 * the restart, because the second act spends them. That act strengthens the chip, arms it and
 * hooks a fish, checking the damage and the cooldown at each stage.
 */
using static Angling;
using static Playthrough;

/// <summary>An evening at a championship, whose points strengthen the chip for the next fight.</summary>
public static class AChampionship
{
    public static readonly Playthrough Script = new("championship", "rich", "en", new Act(ReachAThreshold), new Act(UseTheChip)) { Edition = "online" };

    static void ReachAThreshold(Session game)
    {
        Session.WaitForEvening();
        game.StartChampionship();
        game.Shoot("rules");
        game.ReturnToSpot();
        Persist("a threshold", () =>
        {
            game.Hook();
            if (game.FightItOut())
            {
                game.AwaitCatch();
                game.Shoot("catch");
                game.TakeCatch();
            }
            else
                game.GiveUp();
            return ChampionshapesSaveDate.IsGettedAward(0);
        });
        game.GoHome();
        Expect(!TUI_WorldSphere.InOtherMode && Player.championshapesIntegral > 0);
    }

    static void UseTheChip(Session game)
    {
        // Points from the act before; strengthening must lower them and bring the chip to level 2.
        int points = Player.championshapesIntegral;
        game.OpenMap();
        game.TapAndSettle(game.OpenGate<ViewTiny_Chip>("_Gate_Chip").str_normal.m_btn);
        game.Shoot("strengthened");
        Expect(Player.chipStrLevel1 == 2 && Player.championshapesIntegral < points);
        game.ReturnToSpot();

        // Taken after strengthening and before arming, so that the difference is the chip's extra
        // hit alone: with a power of 100 and an extra hit of 20, exactly 120 must follow.
        float power = EquipInfo.CurrSelfDamage;
        game.Tap(InGameUICtrl.GetCtrl_Main.chipBtn);
        game.TapAndSettle(game.Popup<ViewTiny_ChipUse>().btn_sure);
        game.Shoot("armed");
        Expect(EquipInfo.CurrSelfDamage == power + Player.chipExtraHit);
        game.Hook();
        // The hook itself uses the chip up. The cooldown is compared with its full length, so this
        // check has to come straight after the hook.
        Expect(!ChipData.isChipUse && ViewTiny_ChipUse.MinutesLeft == Player.chipBaseCd);
        if (game.Win())
            game.Sell();
        game.ReturnToSpot();
    }
}
