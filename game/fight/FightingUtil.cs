using static FIGHTING_LOOPSTATE;

/// <summary>
/// The maths of a fight, one step at a time: damage, tension and distance, from the degrees that the reel turned in that step.
/// The tables are balanced against these formulas.
/// </summary>
public static class FightingUtil
{
    /// <summary>Less tension than this is none.</summary>
    const float NoTension = 0.001f;
    /// <summary>A step that adds less than this share of the capacity enters the power zone gently.</summary>
    const float GentleEntry = 0.13f;
    const float LoosenRate = 7;
    /// <summary>Metres a second that a dizzy fish drifts off near the boat.</summary>
    const float DizzyDrift = 3;

    /// <summary>Dizzy, groggy or stunned: it neither jumps nor fights.</summary>
    public static bool IsFishHelpless => enumState is DizzyCycle or TempGroggyCycle or StunCycle;

    static FIGHTING_LOOPSTATE enumState => TargetFishInfo.m_eCycleState;
    static ref float fCurHp => ref TargetFishInfo.m_fCurHP;
    static ref float fDist => ref TargetFishInfo.m_fVirDist;
    static float fEqPow => EquipInfo.m_fPower;
    /// <summary>What the line bears, what is on it, the share of the two, and the seconds at its limit.</summary>
    static float fCount => EquipInfo.m_fTensCount;
    static ref float fGage => ref EquipInfo.m_fCurTensCalc;
    static ref float fRotRate => ref EquipInfo.m_fCurTensRate;
    static ref float fTime => ref EquipInfo.m_fOverTensTime;
    /// <summary>What the last step of reeling added to the tension.</summary>
    static ref float fFrameTensAdd => ref FightingInfo.m_fTensionFrameAdd;
    /// <summary>How fast this fish is reeled in, and how fast it escapes.</summary>
    static ref float fShouxianArg => ref EquipInfo.m_fReelDist;
    static ref float fTaoPaoArg => ref EquipInfo.m_fInvReelDist;

    public static float SetRotCricle(float fRot) => fRot * MathUtil.m_fInv360;

    /// <summary>Once a bite: how this tackle and this fish pull at each other.</summary>
    public static void SetTargetFishFighting()
    {
        fTaoPaoArg = TargetFishInfo.m_fTaoPaoFishArg * (EquipInfo.m_fTaoPaoArg * TargetFishInfo.m_fRunAwayDist);
        fShouxianArg = EquipInfo.m_fShouXianArg * TargetFishInfo.m_fLeftRunAwayDist;
        fGage = fCount * 0.5f;
    }

    public static void ReduceFishHp(float fHP) => fCurHp -= fHP;

    public static void ChangeFishHp(float fRotAng)
    {
        float damage = UpdateDamage(fRotAng);
        ReduceFishHp(damage);
        FightingProcData.fDamage += damage;
        if (BetaMode.IsBeta)
            InGameUICtrl.InGameAction.ReadOutDamage(damage, SetRotCricle(fRotAng));
    }

    /// <summary>Tires the fish without the reel, but never out.</summary>
    public static void UpdateHp()
    {
        const float ShareASecond = 0.1f, Low = 0.15f, Floor = 0.14f;
        ReduceFishHp(TargetFishInfo.m_fHP * ShareASecond * Clock.Delta);
        if (fCurHp < TargetFishInfo.m_fHP * Low)
            fCurHp = TargetFishInfo.m_fHP * Floor;
    }

    /// <summary>Brings the fish nearer without the reel, but never in.</summary>
    public static void SetTutReelVirDist(float fMeterPerSec)
    {
        const float Floor = 10.4f;
        fDist -= fMeterPerSec * Clock.Delta;
        if (fDist < FishDefData.NearZone)
            fDist = Floor;
    }

    /// <summary>Keeps the fish from running out of line.</summary>
    public static void UpdateTutLimitDist()
    {
        const float MostTakenBack = 5;
        if (fDist >= EquipInfo.m_fLineTotalLen)
            fDist = EquipInfo.m_fLineTotalLen - Chance.Range(0, MostTakenBack);
    }

    public static float UpdateDamage(float fRotAng)
    {
        var set = EquipInfo.GetCurEquip;
        var bonus = Vector2.Max(ConditionBonus(set), Vector2.Zero);
        float drinks = MathF.Max(set.m_fBreadDMG, 0) + (InGameInfo.IsNormalMode() ? 0 : MathF.Max(set.m_fBreadAssignAddDMG, 0));
        float extra = (bonus.X + drinks / 100) * set.m_nRodBaseDMGNoUPG + (bonus.Y + drinks / 100) * set.m_nReelBaseDMGNoUPG;
        return (fEqPow + set.m_fLineBaseTension * extra) * SpecialData.fDamageConst * SetRotCricle(fRotAng);
    }

    public static void UpdatePull(float fRotAng)
    {
        if (EquipInfo.m_bLoseTens)
            fGage = MathUtil.FloatNearTo(fGage, EquipInfo.m_fLoseTensVal, Clock.Delta, LoosenRate);
        else if (fRotAng != 0)
        {
            UpdateReelTen(fRotAng);
            VibratorCtrl.Instance.VibrateWithTension();
        }
        else if (!VeMu_TutorialOneController.HoldsTension)
            UpdateReleTen();

        if (fGage / fCount >= InGameData.fPowerZoneRatio)
            StayInPowerZone();
        else
        {
            FightingInfo.m_bShowAnimaPZ = false;
            if (fGage < NoTension)
                fGage = 0;
        }
        fTime = fGage > fCount ? fTime + Clock.Delta : 0;
        fGage = MathF.Min(fGage, fCount);
        fRotRate = fGage / fCount;
    }

    /// <param name="fRotAngWeight">Grows with the turns since the button went down.</param>
    public static void UpdateFishDist(float fRotAng, float fRotAngWeight)
    {
        if (enumState == Nil)
            return;
        float before = fDist;
        if (fRotAng > 0)
            UpdateReelDist(fRotAng, fRotAngWeight);
        else
            UpdateReleDist();
        if (BetaMode.IsBeta)
            InGameUICtrl.InGameAction.ReadOutDistance(fDist - before, reeled: fRotAng > 0);
    }

    /// <summary>What water, size and hour add: x for the rod, y for the reel.</summary>
    static Vector2 ConditionBonus(EquipAbilityInfo set)
    {
        var water = MapInfo.IsOceanWater ? new Vector2(set.m_fRodOceanDMG, set.m_fReelOceanDMG)
            : MapInfo.IsLakeWater ? new Vector2(set.m_fRodLakeDMG, set.m_fReelLakeDMG)
            : MapInfo.IsRiverWater ? new Vector2(set.m_fRodRiverDMG, set.m_fReelRiverDMG)
            : Vector2.Zero;
        var size = TargetFishInfo.m_fFishLen <= FishDefData.fLittleFishLen
            ? new Vector2(set.m_fRodLittleFishDMG, set.m_fReelLittleFishDMG)
            : new Vector2(set.m_fRodBigFishDMG, set.m_fReelBigFishDMG);
        var hour = SceneEnvCtrlV2.Instance == null ? Vector2.Zero : SceneEnvCtrlV2.Instance.m_eCurrDayState switch
        {
            SceneEnvCtrlV2.DayState.baitian => new Vector2(set.m_fRodRaysunDMG, set.m_fReelRaysunDMG),
            SceneEnvCtrlV2.DayState.wanshang => new Vector2(set.m_fRodSkylightDMG, set.m_fReelSkylightDMG),
            _ => Vector2.Zero,
        };
        return water + size + hour + Vector2.Max(new Vector2(set.m_fRodAdditionDMG, set.m_fReelAdditionDMG), Vector2.Zero);
    }

    static void UpdateReelTen(float fRotAng)
    {
        float turns = SetRotCricle(fRotAng);
        float factor = enumState == Nil ? 0 : FishDefData.fReelTensConst[(int)enumState];
        float reel = fEqPow * turns, fish = TargetFishInfo.m_fPower * factor * Clock.Delta;
        fFrameTensAdd = enumState switch
        {
            Nil => 0,
            Fighting1StepCycle => reel * float.Lerp(EquipData.F1MaxTensConst, EquipData.F1MinTensConst, fRotRate) + fish,
            DizzyCycle => reel * float.Lerp(EquipData.fGroggyMaxTensConst, EquipData.fGroggyMinTensConst, fRotRate) * factor,
            TempGroggyCycle or StunCycle => reel * EquipData.fGroggyMinTensConst * factor,
            JerkingFail1Cycle => fCount * TargetFishInfo.CurFishData.m_fJerkingFail_1_Tension * turns,
            JerkingFail2Cycle => fCount * TargetFishInfo.CurFishData.m_fJerkingFail_2_Tension * turns,
            _ => reel + fish,
        };
        fGage += fFrameTensAdd * FishCtrl.s_facCurr._fTenAddSpeed;
    }

    static void UpdateReleTen() => fGage = MathUtil.FloatNearTo(fGage, NoTension, Clock.Delta, FishCtrl.s_facCurr._fTenLoseSpeed);

    static void StayInPowerZone()
    {
        if (!FightingInfo.m_bShowAnimaPZ)
        {
            FightingInfo.m_bAnimaOverTens = true;
            if (fFrameTensAdd / fCount < GentleEntry)
                FightingInfo.m_bAvoidBreakLine = FightingInfo.m_bShowAnimaPZ = true;
        }
        if (FightingInfo.m_bAnimaOverTens && SingleView<ViewInner_InGameFighting>.IsLifeOn(needRunning: true))
            ViewInner_InGameFighting.Instance.JudgeBegin_TensionEffect();
        FightingInfo.m_bAnimaOverTens = false;
    }

    static void UpdateReelDist(float fRotAng, float fRotAngWeight)
    {
        float pull = SetRotCricle(fRotAng) * fShouxianArg, far = pull * FishDefData.fReelingDistConst[(int)enumState];
        float steady = far * FishCtrl.s_facCurr._fZoomInNormal * fRotAngWeight;
        if (TargetFishInfo.m_bJump)
        {
            if (IsFishHelpless)
                fDist = fDist > FishDefData.NearZone ? fDist - steady : FishDefData.NearZone;
        }
        else if (fDist < FishDefData.NearZone)
            fDist -= enumState == RunAwayCycle ? 0 : pull * FishDefData.fRealZoneReelingDistConst[(int)enumState];
        else
            fDist = enumState switch
            {
                Fighting1StepCycle or TempGroggyCycle or StunCycle => fDist - steady,
                Fighting2StepCycle or Fighting3StepCycle or DirectionalJumpCycle => fDist - far * FishCtrl.s_facCurr._fZoomInSpecial,
                DizzyCycle => MathUtil.FloatNearTo(fDist, 0, Clock.Delta, FishCtrl.s_facCurr._fZoomInDizzy),
                _ => fDist,
            };
    }

    static void UpdateReleDist()
    {
        if (fDist < FishDefData.NearZone)
            fDist += (enumState == DizzyCycle ? DizzyDrift : fTaoPaoArg * FishDefData.fReleDistConst[0]) * Clock.Delta;
        else if (enumState is not (JerkingFail1Cycle or JerkingFail2Cycle or RunAwayCycle))
            fDist += fTaoPaoArg * FishDefData.fReleDistConst[(int)enumState] * Clock.Delta * FishCtrl.s_facCurr._fEscapeSpeed;
    }
}
