/// <summary>From the cast button to the throw, through the pointer and the keys.</summary>
public class CastButtonTests
{
    static ViewInGame_MainCtrl Reel => InGameUICtrl.GetCtrl_Main;
    static SubCtrl_CastPower Meter => InGameUICtrl.GetCtrl_CastPower;

    /// <summary>
    /// Waits until the spot is at rest and unlocked, then two steps more, so that a press right
    /// afterwards is not swallowed by the lock.
    /// </summary>
    static Session AtTheSpot()
    {
        var game = Session.Boot("angler");
        game.Until(() => ViewInner_InGameAction.Instance.IsAtRest && !ViewMask.IsLock);
        game.Step(2);
        return game;
    }

    /// <summary>
    /// The weight shown is two thirds of the rarity as a whole percentage: 0.05 * 2 / 3 is 0.033,
    /// shown as 3%.
    /// </summary>
    [Theory]
    [InlineData(0, 0f, "img_juesuan_normal", "+ 0%")]
    [InlineData(3, 0.02f, "img_juesuan_normal", "+ 1%")]
    [InlineData(6, 0.05f, "img_juesuan_great", "+ 3%")]
    [InlineData(10, 0.09f, "img_juesuan_perfect", "+ 6%")]
    public void The_lamps_decide_distance_bonus_and_grade(int lamps, float rarity, string grade, string weightShown)
    {
        using var game = AtTheSpot();
        game.Aim();
        game.Until(() => Meter._iIdx == lamps);
        game.Press(Session.ReelButton);

        // Ten is the least distance, and each lamp adds a tenth of the rod's reach: a reach of 20
        // with 3 lamps gives 10 + 6 = 16.
        Assert.Equal(10 + EquipInfo.m_fRodCastDist * lamps / 10, EquipInfo.m_fCurCastedDist, 3);
        Assert.Equal(rarity, CastingResultData.fAdjustAddition);
        Assert.Equal(rarity * 2 / 3, CastingResultData.fAdjustWeightAddition);
        game.Wait(1);
        var bonus = Stage.First<ViewInner_Additional>();
        Assert.Equal(grade, bonus.m_sprCastAddState.SpriteName);
        Assert.EndsWith(weightShown, bonus.weightLabel.Text);
        game.Wait(2);
        // The bonus was still there one second after the press and must be gone after three.
        Assert.True(bonus == null);
    }

    [Fact]
    public void A_cast_that_was_taken_back_can_be_begun_again_within_a_second()
    {
        using var game = AtTheSpot();
        game.Aim();
        game.Escape();
        game.Until(() => !ViewMask.IsLock);
        Assert.False(Meter.Node.Active || Reel.sprThrown.Active);

        // No wait stands between the end of the lock and this press, so a leftover delay from the
        // cancelled cast would fail the test.
        game.Press(Session.ReelButton);
        Assert.Equal(REEL_STATE.Pointer_Hit, Reel.m_eReelState);
    }

    [Theory]
    [InlineData(4, false)]
    [InlineData(5, true)]
    public void A_cast_needs_five_energy(int energy, bool begins)
    {
        using var game = AtTheSpot();
        Player.m_nEnergy = energy;
        game.Tap(Session.ReelButton);
        Assert.Equal(begins ? REEL_STATE.Pointer_Hit : REEL_STATE.ReadyToCast, Reel.m_eReelState);
        if (!begins)
            game.Until(() => OpenPopups.Top is ViewTiny_BuyCharge, seconds: 5);
    }

    [Fact]
    public void A_full_bag_refuses_the_cast_and_leads_to_the_bag()
    {
        using var game = AtTheSpot();
        // As many slots as there are items makes the bag exactly full, whatever the sample player
        // carries.
        Player.m_nBagSlot = Player.m_listProp.Count;
        game.Tap(Session.ReelButton);
        game.Wait(1);
        game.Tap(ViewTiny_BagFull.Instance.m_btnYes2);

        game.Until(() => OpenPopups.Top is ViewTiny_Bag, seconds: 3);
        Assert.Equal(REEL_STATE.ReadyToCast, Reel.m_eReelState);
    }

    [Fact]
    public void Space_casts_but_not_under_a_lock_or_a_pop_up()
    {
        using var game = AtTheSpot();
        ViewMask.LockSecond(0.1f);
        game.Strike(Key.Space);
        // The box comes after the first strike, so that one meets the lock alone. The second
        // strike comes a second later, when the 0.1 second lock has run out, and meets the box
        // alone.
        var box = ViewTiny_Common.InstantiateSimple("_Tips");
        game.Wait(1);
        game.Strike(Key.Space);
        Assert.Equal(REEL_STATE.ReadyToCast, Reel.m_eReelState);

        box.Hide();
        game.Wait(1);
        // The first strike starts the pointer and the second, half a second later, throws.
        game.Strike(Key.Space);
        game.Wait(0.5f);
        game.Strike(Key.Space);
        game.Until(() => Session.Match == STATE_INGAME.Casting, seconds: 1);
    }
}
