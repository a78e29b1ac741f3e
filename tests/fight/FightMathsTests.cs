/*
 * Sets the fight's static state by hand, runs a single update of FightingUtil and compares the
 * tension, distance or damage with a worked value. The constructor loads the tables and a fish,
 * then puts round numbers over the fish, the tackle and the tuning, on which all expected values
 * depend. Each test next picks a cycle and a starting value and calls the update directly, without
 * stepping the stage again. As the state is static, a test has to set whatever it relies on beyond
 * the constructor.
 */
using static FIGHTING_LOOPSTATE;

/// <summary>One step of the fight against values worked out by hand. The reel turns a tenth of a turn, a step is 1/60 s.</summary>
public sealed class FightMathsTests : LoadedPlayer
{
    /// <summary>
    /// Reeling is in degrees, 36 of 360 for the tenth of a turn. Close is the tolerance for float
    /// sums, small enough to tell a change of 0.0048 from none.
    /// </summary>
    const float Reeling = 36, Close = 0.0005f;

    public FightMathsTests()
    {
        Load();
        Stage.Step();
        // The fish comes first and the hand-picked numbers after it, because loading its data
        // would otherwise put the table's values back over them.
        TargetFishInfo.SetFishData("Fish_01_01_01");
        (TargetFishInfo.m_fPower, TargetFishInfo.m_bJump) = (6, false);
        (EquipInfo.m_fPower, EquipInfo.m_fTensCount, EquipInfo.m_fReelDist, EquipInfo.m_fInvReelDist) = (20, 100, 2, 3);
        FishCtrl.s_facCurr = new() { _fTenAddSpeed = 2, _fTenLoseSpeed = 3, _fEscapeSpeed = 4, _fZoomInNormal = 5, _fZoomInSpecial = 7, _fZoomInDizzy = 6 };
        SetTension(50);
    }

    /// <summary>
    /// The line's limit is 100 here, so the rate is the tension divided by 100. Both fields are set
    /// together because they describe one state, and the tests check both after an update.
    /// </summary>
    static void SetTension(float tension) => (EquipInfo.m_fCurTensCalc, EquipInfo.m_fCurTensRate) = (tension, tension / 100);

    /// <summary>
    /// In the first cycle the same turn adds 0.96 to an empty line but 0.6 at 50, so the gain
    /// depends on the tension already there. Nil changes nothing even when reeling, and the last
    /// row shows the line losing 2.5 in one step when the reel stands still.
    /// </summary>
    [Theory]
    [InlineData(Fighting1StepCycle, 0, Reeling, 0.96f)]
    [InlineData(Fighting1StepCycle, 50, Reeling, 50.6f)]
    [InlineData(Fighting2StepCycle, 50, Reeling, 54.4f)]
    [InlineData(Fighting3StepCycle, 50, Reeling, 54.4f)]
    [InlineData(DizzyCycle, 50, Reeling, 50.18f)]
    [InlineData(TempGroggyCycle, 50, Reeling, 50.02f)]
    [InlineData(StunCycle, 50, Reeling, 50.0048f)]
    [InlineData(JerkingFail1Cycle, 50, Reeling, 54)]
    [InlineData(JerkingFail2Cycle, 50, Reeling, 55)]
    [InlineData(RunAwayCycle, 50, Reeling, 54.2f)]
    [InlineData(DirectionalJumpCycle, 50, Reeling, 54.6f)]
    [InlineData(Nil, 50, Reeling, 50)]
    [InlineData(Fighting2StepCycle, 50, 0, 47.5f)]
    public void Tension(FIGHTING_LOOPSTATE cycle, float before, float angle, float after)
    {
        TargetFishInfo.m_eCycleState = cycle;
        SetTension(before);
        FightingUtil.UpdatePull(angle);
        Assert.Equal(after, EquipInfo.m_fCurTensCalc, Close);
        Assert.Equal(after / 100, EquipInfo.m_fCurTensRate, Close);
    }

    /// <summary>
    /// The rows at 10 and 10.5 pin down the edge of the near zone: from 10.5 the first cycle still
    /// gains the full 0.45, from exactly 10 only a third of it, 0.15. The row that starts at 8 ends
    /// at 10.5, so a helpless fish reeled in during a jump is kept at least that far out.
    /// </summary>
    [Theory]
    // Far out, reeling with a weight of 3.
    [InlineData(Fighting1StepCycle, 30, Reeling, false, 29.55f)]
    [InlineData(Fighting2StepCycle, 30, Reeling, false, 29.958f)]
    [InlineData(Fighting3StepCycle, 30, Reeling, false, 29.965f)]
    [InlineData(DizzyCycle, 30, Reeling, false, 27)]
    [InlineData(TempGroggyCycle, 30, Reeling, false, 24)]
    [InlineData(StunCycle, 30, Reeling, false, 25.5f)]
    [InlineData(JerkingFail1Cycle, 30, Reeling, false, 30)]
    [InlineData(RunAwayCycle, 30, Reeling, false, 30)]
    [InlineData(DirectionalJumpCycle, 30, Reeling, false, 29.65f)]
    // In a jump only a helpless fish comes nearer.
    [InlineData(Fighting1StepCycle, 30, Reeling, true, 30)]
    [InlineData(DizzyCycle, 30, Reeling, true, 24)]
    [InlineData(TempGroggyCycle, 8, Reeling, true, 10.5f)]
    // Near the boat.
    [InlineData(Fighting1StepCycle, 10.5f, Reeling, false, 10.05f)]
    [InlineData(Fighting1StepCycle, 10, Reeling, false, 9.85f)]
    [InlineData(DizzyCycle, 10, Reeling, false, 9.847f)]
    [InlineData(JerkingFail2Cycle, 10, Reeling, false, 9.95f)]
    [InlineData(RunAwayCycle, 10, Reeling, false, 10)]
    // Letting go.
    [InlineData(Fighting1StepCycle, 30, 0, false, 30.3f)]
    [InlineData(Fighting2StepCycle, 30, 0, true, 31.1f)]
    [InlineData(Fighting3StepCycle, 30, 0, false, 32)]
    [InlineData(DizzyCycle, 30, 0, false, 30.2f)]
    [InlineData(DirectionalJumpCycle, 30, 0, false, 30.6f)]
    [InlineData(JerkingFail2Cycle, 30, 0, false, 30)]
    [InlineData(RunAwayCycle, 30, 0, false, 30)]
    [InlineData(Fighting3StepCycle, 10, 0, false, 10.075f)]
    [InlineData(DizzyCycle, 10, 0, false, 10.05f)]
    public void Distance(FIGHTING_LOOPSTATE cycle, float before, float angle, bool jumps, float after)
    {
        (TargetFishInfo.m_eCycleState, TargetFishInfo.m_fVirDist, TargetFishInfo.m_bJump) = (cycle, before, jumps);
        FightingUtil.UpdateFishDist(angle, 3);
        Assert.Equal(after, TargetFishInfo.m_fVirDist, Close);
    }

    /// <summary>
    /// In the first row the rod's bonuses give 3.5 times 100 and the drink 0.1 times 300, together
    /// 380; times 0.02 that is 7.6, and with the 20 it makes 27.6. The reel's lake bonus of -1
    /// takes nothing away there, but lowers the big-fish bonus from 4 to 3 in the second row. A
    /// length of exactly 0.6 still counts as little. Outside the normal mode the drink's two
    /// bonuses add up, 10 and 30 per cent.
    /// </summary>
    [Theory]
    [InlineData(0.6f, GAME_MODE.Normal, 20 + 0.02f * ((0.5f + 2 + 1) * 100 + 0.1f * 300))]
    [InlineData(0.61f, GAME_MODE.Normal, 20 + 0.02f * ((0.5f + 2) * 100 + (4 - 1) * 200 + 0.1f * 300))]
    [InlineData(0.6f, GAME_MODE.Other, 20 + 0.02f * ((0.5f + 2 + 1) * 100 + 0.4f * 300))]
    public void Damage_counts_water_size_and_drinks(float length, GAME_MODE mode, float damage)
    {
        // The worked sums use the lake bonuses, so the place has to be a lake; the ocean bonus of
        // 9 is set to show that it is left out.
        Assert.True(MapInfo.IsLakeWater);
        var set = EquipInfo.GetCurEquip;
        (set.m_fLineBaseTension, set.m_nRodBaseDMGNoUPG, set.m_nReelBaseDMGNoUPG) = (0.02f, 100, 200);
        (set.m_fRodLakeDMG, set.m_fReelLakeDMG, set.m_fRodOceanDMG, set.m_fRodAdditionDMG) = (0.5f, -1, 9, 2);
        (set.m_fRodLittleFishDMG, set.m_fReelBigFishDMG, set.m_fBreadDMG, set.m_fBreadAssignAddDMG) = (1, 4, 10, 30);
        (TargetFishInfo.m_fFishLen, TargetFishInfo.m_fCurHP, InGameInfo.m_eGameMode) = (length, 10, mode);

        FightingUtil.ChangeFishHp(Reeling);

        // The damage exceeds the 10 hit points in every row, so the result is negative: the first
        // row ends at -17.6. This method does not stop at zero.
        Assert.Equal(10 - damage, TargetFishInfo.m_fCurHP, Close);
        Assert.Equal(damage, FightingProcData.fDamage, Close);
    }

    [Fact]
    public void Only_unbroken_overload_counts_towards_a_snap()
    {
        TargetFishInfo.m_eCycleState = Fighting2StepCycle;
        SetTension(99);
        FightingUtil.UpdatePull(Reeling);
        FightingUtil.UpdatePull(Reeling);
        // The tension is held at the limit of 100 instead of passing it, and both steps count as
        // overload, even the first, which began at 99.
        Assert.Equal((100, 1), (EquipInfo.m_fCurTensCalc, EquipInfo.m_fCurTensRate));
        Assert.Equal(2 / 60f, EquipInfo.m_fOverTensTime, Close);

        // One step without reeling takes the line below its limit, and that alone wipes out the
        // time gathered so far.
        FightingUtil.UpdatePull(0);
        Assert.Equal(0, EquipInfo.m_fOverTensTime);
    }

    [Theory]
    [InlineData(Reeling, true)]
    [InlineData(Reeling * 7, false)]
    public void A_gentle_entry_into_the_power_zone_is_praised_once(float angle, bool praised)
    {
        TargetFishInfo.m_eCycleState = Fighting2StepCycle;
        // The start at 88 is still outside the power zone. A tenth of a turn enters it gently,
        // seven tenths in one step do not.
        SetTension(88);
        FightingUtil.UpdatePull(angle);
        Assert.Equal(praised, FightingInfo.m_bAvoidBreakLine);

        // The flag is cleared by hand so that a second praise would show. The tension is now
        // inside the zone already, and only the entry counts.
        FightingInfo.m_bAvoidBreakLine = false;
        FightingUtil.UpdatePull(angle);
        Assert.False(FightingInfo.m_bAvoidBreakLine);
    }

    [Fact]
    public void A_slack_line_ignores_the_reel()
    {
        (EquipInfo.m_bLoseTens, EquipInfo.m_fLoseTensVal) = (true, 20);
        FightingUtil.UpdatePull(Reeling);
        // The same turn of the reel never lowers the tension in the table above; with the line
        // slack it falls by 3.5 from the constructor's 50.
        Assert.Equal(46.5f, EquipInfo.m_fCurTensCalc, Close);
    }
}
