/// <summary>
/// Checks what happens when the reel button is tapped with tackle that is used up. Each test boots
/// at the water, sets the count of the equipped things to zero, waits half a second and taps; then
/// it reads the toast and the popup that follows, or fishes on. The slots are looked up through
/// Player on each use, so they belong to the game that runs.
/// </summary>
public class RefusedCastTests
{
    static SaveData_EquipOnEquip Slots => Player.m_EquipOnEquip;

    [Theory]
    [InlineData("_Lure_NotEnough", PropType.PT_Lure)]
    [InlineData("_Line_NotEnough", PropType.PT_Lure, PropType.PT_Line)]
    [InlineData("_Reel_NotEnough", PropType.PT_Lure, PropType.PT_Reel)]
    [InlineData("_Equip_NotEnough", PropType.PT_Reel, PropType.PT_Rod)]
    public void Used_up_tackle_is_named_and_a_way_on_follows(string reminder, params PropType[] usedUp)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1);
        // Several kinds can be empty at once, which settles whose name wins: lure and line give
        // the line's text, reel and rod the common one.
        foreach (var kind in usedUp)
            User.SetItemCount(Slots.UidOf(kind), 0);
        game.Wait(0.5f);
        game.Tap(Session.ReelButton);
        Assert.Equal(LocalizationFish.Get(reminder), Session.Toast);

        game.Wait(4);
        Assert.Equal(STATE_INGAME.Ready, Session.Match);
        Assert.True(OpenPopups.Top is ViewTiny_Bag or ViewTiny_ShopBuy);
    }

    [Theory]
    [InlineData(PropType.PT_Rod)]
    [InlineData(PropType.PT_Reel)]
    public void Who_cannot_pay_for_a_repair_is_led_to_the_starter_and_fishes_on(PropType worn)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1);
        User.SetItemCount(Slots.UidOf(worn), 0);
        (Player.m_nGold, Player.m_nJewel) = (10, 9);
        game.Wait(0.5f);
        game.Tap(Session.ReelButton);
        var bag = game.Popup<ViewTiny_Bag>();
        // A row that still slides would not be under the pointer when the tap lands.
        game.Until(() => bag.goItemCache != null && !bag.RowsAreMoving);
        game.Tap(bag.goItemCache._btnEquip);
        game.Escape();
        game.Hook();
    }

    [Theory]
    [InlineData(Packs.SpecialRod, 20, "_NoneNaijiu_ChangeEquip")]
    [InlineData(Packs.SpecialRod, 10, "_NoneNaijiu_ExpersionEquip")]
    public void A_lucky_rod_that_has_done_its_time_is_only_named(string rod, int level, string reminder)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1);
        // The level picks the reminder for the same rod: at 20 it is to be changed, at 10 it has
        // expired.
        game.SetLevel(level);
        (User.GetProp(Slots.m_nRodUID)!.m_strPropID, Slots.m_strLastRodID) = (rod, rod);
        User.SetItemCount(Slots.m_nRodUID, 0);
        game.Wait(0.5f);
        game.Tap(Session.ReelButton);
        Assert.Equal(LocalizationFish.Get(reminder), Session.Toast);
        var refusal = SingleView<ViewTiny_CastingFail>.Instance;
        // Escape must not close the refusal early; it goes by itself within the four seconds below
        // and then clears m_bOnPopInfo.
        refusal.OnTinyEscape();
        Assert.True(refusal.Alive && InGameUICtrl.GetCtrl_Main.m_bOnPopInfo);

        game.Wait(4);
        Assert.True(OpenPopups.Top == null && !InGameUICtrl.GetCtrl_Main.m_bOnPopInfo);
    }
}
