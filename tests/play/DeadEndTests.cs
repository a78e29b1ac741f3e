/// <summary>A player who has lost everything, at a place far down the road, still finds a way to the next fish.</summary>
public class DeadEndTests : IDisposable
{
    static readonly PropType[] slots = [PropType.PT_Rod, PropType.PT_Reel, PropType.PT_Line, PropType.PT_Lure];

    /// <summary>
    /// Booted anew for every test, since xUnit builds a new instance of the class for each, and
    /// before the constructor body changes the player.
    /// </summary>
    readonly Session game = Session.Boot("angler", place: MapInfo.Journey[3]);

    public DeadEndTests()
    {
        Outfit.Steps[3].PutOn();
        Player.m_nGold = Player.m_nJewel = 0;
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Looks up whatever fills the slot at the moment of the call. After a starter has been put on
    /// it returns the starter, so a test that still needs the old item must fetch it first.
    /// </summary>
    static GeneralProp Used(PropType kind) => User.GetProp(Player.m_EquipOnEquip.UidOf(kind))!;
    static GeneralProp Starter(PropType kind) => User.GetProp(UserInfo.StarterUID(kind))!;

    /// <summary>
    /// A refusal shows in two ways: the tap on the reel button brings up a popup, and once the
    /// popups are closed the action is at rest, so no cast has begun behind them.
    /// </summary>
    void AssertCastIsRefused()
    {
        game.Wait(1);
        game.Tap(Session.ReelButton);
        game.Until(() => OpenPopups.Top != null);
        game.ClosePopups();
        Assert.True(InGameUICtrl.InGameAction.IsAtRest);
    }

    [Fact]
    public void With_everything_used_up_the_starters_earn_gold_at_the_first_place_and_never_wear_out()
    {
        // One use is left in each slot, so the single cast that follows spends the last of it.
        foreach (var kind in slots)
            Used(kind).m_nCount = 1;
        Cast.Play(game, Angler.Expert);
        // Takes away what that cast earned; gold found at the end can then only come from the
        // starters.
        Player.m_nGold = 0;
        AssertCastIsRefused();

        foreach (var kind in slots)
            game.Equip(Starter(kind));
        game.TravelTo(0);
        // Three casts in a row with the same four starters would be refused part of the way if
        // they wore out.
        for (int i = 0; i < 3; i++)
            Cast.Play(game, Angler.Expert);
        Assert.True(Player.m_nGold > 0);
    }

    [Fact]
    public void The_worn_rod_pays_for_the_repair_of_its_reel()
    {
        var (rod, reel) = (Used(PropType.PT_Rod), Used(PropType.PT_Reel));
        rod.m_nCount = reel.m_nCount = 0;
        game.Equip(Starter(PropType.PT_Rod));
        // The player begins without gold, so the price of the rod is the only money for the
        // repair. The starter has taken its slot before it is sold.
        game.Sell(rod);
        game.Repair(reel);
        Assert.Equal(PropCommon.GetPropReel(reel.m_strPropID).m_nMaxNaiJiu, reel.m_nCount);
        Cast.Play(game, Angler.Expert);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Without_energy_and_jewels_a_cast_comes_back_in_a_quarter_of_an_hour(bool closedMeanwhile)
    {
        var wait = TimeSpan.FromMinutes(15);
        Player.m_nEnergy = 0;
        AssertCastIsRefused();
        // Both ways let 900 seconds pass, once across a restart and once in the running game, and
        // must give the same 5 energy, one for every 180 seconds.
        if (closedMeanwhile)
            game.Restart(away: wait);
        else
            game.Wait((float)wait.TotalSeconds);
        Assert.Equal(5, Player.m_nEnergy);
        Cast.Play(game, Angler.Expert);
    }

    [Fact]
    public void A_bag_in_which_nothing_can_be_sold_grows_for_nothing()
    {
        // The starters go on first; otherwise the removal that follows would leave slots pointing
        // at items that are gone.
        foreach (var kind in slots)
            game.Equip(Starter(kind));
        Player.m_listProp.RemoveAll(item => !PropCommon.m_arrDefaultProp.Contains(item.m_strPropID));
        Player.m_nBagSlot = UserInfo.SlotSizeMin;
        foreach (var drink in PropCommon.m_listPropOther.Where(row => row.m_strID.StartsWith("Drink")))
            User.AddItem_Enhance(new GeneralProp { m_strPropID = drink.m_strID, m_nCount = 1 });
        game.Wait(1);
        game.Tap(Session.ReelButton);
        var prompt = game.Popup<ViewTiny_BagFull>();
        // The prompt has to show a full bag, 15 of 15, and the word for free in place of a price,
        // as the player owns neither gold nor jewels.
        Assert.Equal((StoreInfo.strDiffMinus + "15/15", LocalizationFish.Get("_Free")), (prompt.m_lblNowSlot.Text, prompt.m_lblBuyCost.Text));
        game.TapAndSettle(prompt.m_btnYes1);
        game.ClosePopups();
        // The bag had no room before, so the free purchase has added five slots.
        Assert.Equal(5, BagExtension.FreeSlots);
        Cast.Play(game, Angler.Expert);
    }

    [Fact]
    public void A_bag_that_is_full_of_drinks_opens_again_when_the_tackle_is_sold()
    {
        // Take reads the number of free slots once, before the first drink goes in, so the
        // shrinking number does not cut the list short.
        foreach (var drink in PropCommon.m_listPropOther.Where(row => row.m_strID.StartsWith("Drink")).Take(BagExtension.FreeSlots).ToList())
            User.AddItem_Enhance(new GeneralProp { m_strPropID = drink.m_strID, m_nCount = 1 });
        AssertCastIsRefused();

        var line = Used(PropType.PT_Line);
        game.Equip(Starter(PropType.PT_Line));
        game.Sell(line);
        // Only the line has left the bag, hence exactly one free slot, and that is enough for the
        // next cast.
        Assert.Equal(1, BagExtension.FreeSlots);
        Cast.Play(game, Angler.Expert);
    }
}
