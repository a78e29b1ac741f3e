using static VeMu_AngerDoubleHitSkillController;
using static VeMu_TutorialEvent;

// The chain of the second lesson, in its order.

sealed class VeMu_ADHSStartState() : LessonState(VeMu_TutorialADHSStartEvent)
{
    protected override bool IsPassed => Match == STATE_INGAME.Ready;

    protected override void OnPassed() => Show.HandOnReel();
}

sealed class VeMu_ADHSHookingState() : LessonState(VeMu_TutorialADHSHookingEvent)
{
    protected override bool IsPassed => IsStrike;

    protected override void OnPassed() => sm_FishJump = true;

    public override void Execute_Event()
    {
        if (ViewInner_InGameAction.IsCasting)
            Show.Invite(false);
    }
}

/// <summary>The fish shows itself in a jump. Until then there is nothing to do, and no gauge.</summary>
sealed class VeMu_ADHSNPCState() : LessonState(VeMu_TutorialADHSNPCEvent)
{
    protected override bool IsPassed => !sm_FishJump;

    protected override void OnPassed()
    {
        Show.FadeGaugesIn();
        Show.LeaveOnly(powerBar: true);
        Show.AimAt(Taut);
        Show.VeMu_InitMessageTeachPanel("VeMu_AngerValue", LessonPointers.Gauge.m_barStunDamage);
        Show.Invite(true);
        Banner.SlideIn(Lines("[ffffffff]长按[00ffffff]卷线轮[ffffffff]拉紧鱼线", "至[00ffffff]紧绷[ffffffff]获得[00ffffff]怒气[ffffffff]"), "_Keys_Hold");
        Reel.Grey(false);
    }

    public override void Execute_Event()
    {
        Tension = Loose;
        KeepAlive(TightenState.LeastHitPoints);
        // Combos would fill the power bar, and with a full one it does not jump.
        Array.Fill(FightingInfo.m_bReelCombo, true);
        // Too near, it would not jump.
        if (IsFighting)
            KeepAway();
        Reel.Grey(true);
    }
}

/// <summary>Tighten the line until it is taut, then let go.</summary>
abstract class TightenState(VeMu_TutorialEvent name, FIGHTING_LOOPSTATE mood, float easedAt) : LessonState(name)
{
    public const float LeastHitPoints = 400;
    protected const float Eased = 0.85f;

    bool wasTaut;

    protected override bool IsPassed => wasTaut && IsFighting && Tension <= easedAt;

    public override void Execute_Event()
    {
        TargetFishInfo.m_eCycleState = mood;
        KeepAlive(LeastHitPoints);
        Array.Fill(FightingInfo.m_bReelCombo, true);
        if (wasTaut || !IsFighting || Tension < Taut)
            return;
        wasTaut = true;
        Show.AimAt(Eased);
        Show.Invite(false);
        Banner.BigSloganAnimCtrl(LocalizationFish.Get("做的很好,先松开[00ffffff]卷线轮[ffffff]"), "_Keys_Release");
    }
}

sealed class VeMu_ADHSTaskOneState() : TightenState(VeMu_TutorialADHSTaskOneEvent, FIGHTING_LOOPSTATE.Fighting3StepCycle, easedAt: Taut)
{
    protected override void OnPassed()
    {
        Show.AimAt(Taut);
        Show.Invite(true);
        Banner.BigSloganAnimCtrl(Lines("[ffffffff]再次长按[00ffffff]卷线轮[ffffffff]", "获得更多[00ffffff]怒气[ffffffff]"), "_Keys_Hold");
    }
}

sealed class VeMu_ADHSTaskTwoState() : TightenState(VeMu_TutorialADHSTaskTwoEvent, FIGHTING_LOOPSTATE.Fighting2StepCycle, easedAt: Eased)
{
    protected override void OnPassed()
    {
        Array.Clear(FightingInfo.m_bReelCombo);
        Show.StopAiming();
        Show.Invite(true);
        Banner.BigSloganAnimCtrl(Lines("[ffffffff]这条鱼[00ff00ff]疲惫[ffffffff]了", "[ffffffff]长按卷线轮[00ffffff]制造连击[ffffffff]"), "_Keys_Hold");
    }
}

/// <summary>Combos, until the power bar is full.</summary>
sealed class VeMu_ADHSDoubleHitState() : LessonState(VeMu_TutorialADHSDoubleHitEvent)
{
    public const float LeastHitPoints = 320;

    protected override bool IsPassed => LessonPointers.Gauge.PowerValue >= 1;

    protected override void OnPassed()
    {
        Praise();
        Show.Invite(false);
        Show.HushPowerPrompt();
        Banner.BigSloganAnimCtrl(Lines("[00ffffff]怒气值[ffffffff]已集满", "向上滑动,释放怒技"), "_Keys_Up");
    }

    public override void Execute_Event()
    {
        TargetFishInfo.m_eCycleState = FIGHTING_LOOPSTATE.Fighting1StepCycle;
        KeepAlive(LeastHitPoints);
    }
}

sealed class VeMu_ADHSSkillState() : LessonState(VeMu_TutorialADHSSkillEvent)
{
    protected override bool IsPassed => LessonPointers.Gauge.PowerValue <= 0;

    protected override void OnPassed()
    {
        Show.HideMessage();
        Show.ReturnGauges();
        Banner.SlideIn(Lines("练习[00ffffff]怒气的运用[ffffff]", "把鱼钓上来吧"), "_Lesson_Green");
    }

    public override void Execute_Event()
    {
        KeepAlive(VeMu_ADHSDoubleHitState.LeastHitPoints);
        // The heave has that room. Until then the line waits with whoever reads: no warning may take the order back.
        if (InGameInfo.m_bUseStunOk)
            Banner.SlideOut();
        else
            Tension = Math.Max(Tension, Loose);
    }
}

sealed class VeMu_ADHSEndState() : LessonState(VeMu_TutorialADHSEndEvent)
{
    const float Farthest = 84.6f;

    public override void Execute_Event()
    {
        KeepWithin(Farthest);
        ClearViewWhenNear();
        // Who was waved through may heave only now, and its shout has that room.
        if (InGameInfo.m_bUseStunOk && LessonPointers.Gauge.PowerValue > 0)
            Banner.SlideOut();
    }
}
