/*
 * Leads a beginner through the first cast and fight, one condition at a time. Each state waits
 * until the match or the player has got far enough, and on passing it sets up the banner, pointers
 * and mask that the next state needs. VeMu_TutorialOneController links the states in the order in
 * which they stand here. The two tasks and the end state also steer the fight by writing tension
 * and distance. The tasks report through the controller's static flags, from which it decides
 * whether tension or reel is held.
 */
using static VeMu_TutorialEvent;
using static VeMu_TutorialOneController;

// The chain of the first lesson, in its order.

sealed class VeMu_IdleState() : LessonState(VeMu_TutorialIdleEvent)
{
    protected override bool IsPassed => Match == STATE_INGAME.Ready && InGameCoreCtrl.Instance.m_bLoadingEnd;

    protected override void OnPassed()
    {
        Show.VeMu_InitGameMaskSprite(VeMu_GameMaskSprite.Look.AroundReel);
        Banner.SlideIn(LocalizationFish.Get(ViewInner_InGameAction.IsReplay ? "_Lesson_HelloAgain" : "_Lesson_Hello"), "_Keys_Tap");
        Show.HandOnReel();
    }
}

sealed class VeMu_ReadyState() : LessonState(VeMu_TutorialReadyEvent)
{
    // The press that begins a cast is over within its frame, so it is known by what it has done.
    protected override bool IsPassed => ViewInner_InGameAction.IsCasting;

    protected override void OnPassed()
    {
        Show.Invite(false);
        Show.VeMu_InitGameMaskSprite(VeMu_GameMaskSprite.Look.AroundLamps);
        Banner.Write(LocalizationFish.Get("_CastAtPowerMax"));
        Banner.Raise();
    }
}

sealed class VeMu_StartState() : LessonState(VeMu_TutorialStartEvent)
{
    /// <summary>
    /// Any state other than Ready will do, so a match that moves on quickly cannot slip past the
    /// check.
    /// </summary>
    protected override bool IsPassed => Match != STATE_INGAME.Ready;

    protected override void OnPassed()
    {
        Banner.SlideOut();
        Show.Invite(false);
    }
}

sealed class VeMu_ClickReelState() : LessonState(VeMu_TutorialClickReelEvent)
{
    protected override bool IsPassed => IsStrike;

    protected override void OnPassed()
    {
        // This is the first lesson's flag, by the using at the top; the second lesson has its own
        // of the same name.
        sm_FishJump = true;
        Show.LeaveOnly(powerBar: false);
        Show.AimAt(Taut);
        Banner.FadeIn(Lines("_PressReel1", "_TensionToRight"), "_Keys_Hold");
        Show.Invite(true);
    }
}

/// <summary>Pull the float to the right.</summary>
sealed class VeMu_TaskOneState() : LessonState(VeMu_TutorialTaskOneEvent)
{
    /// <summary>
    /// In metres. With the leeway of KeepWithin a fish at 81 is left alone, and one at 81.2 is put
    /// back to 80.6.
    /// </summary>
    public const float Farthest = 80.6f;

    /// <summary>The float waits for the first press, so many seconds.</summary>
    float VeMu_Timer = 3;

    protected override bool IsPassed => VeMu_didTaskOne;

    protected override void OnPassed()
    {
        Show.AimAt(VeMu_TaskTwoState.Halfway);
        Show.Invite(false);
        Banner.BigSloganAnimCtrl(Lines("[ffffffff]松开[00ffffff]卷线轮", "[00ffffff]释放[ffffffff]鱼线至左侧"), "_Keys_Release");
    }

    public override void Execute_Event()
    {
        KeepWithin(Farthest);
        // Pins the float at Loose during the wait; after that it only keeps it from sinking lower
        // during the fight. The first press sets the timer to -1 and so ends the wait for good.
        if (VeMu_Timer >= 0 || (IsFighting && Tension < Loose))
            Tension = Loose;
        VeMu_Timer = IsReelHeld ? -1 : VeMu_Timer - Clock.Delta;
        if (!IsReelHeld)
            return;
        Show.VeMu_InitMessageTeachPanel("VeMu_MessageTeachPanel", LessonPointers.Gauge.m_sprTension);
        if (Tension < Taut)
            return;
        // Releases the controller's hold on the tension and starts its hold on the reel, which
        // lasts until the second task is done.
        VeMu_didTaskOne = true;
        Praise();
    }
}

/// <summary>Let it drift back to the middle, where it waits for the next press.</summary>
sealed class VeMu_TaskTwoState() : LessonState(VeMu_TutorialTaskTwoEvent)
{
    public const float Halfway = 0.5f;
    /// <summary>
    /// The float counts as arrived at 0.52 or less. The range from Least to Most is wider, so the
    /// state can still pass if the tension moves a little after the press.
    /// </summary>
    const float NearlyHalfway = 0.52f, Least = 0.05f, Most = 0.62f;
    /// <summary>The float is back sooner than the banner can be read.</summary>
    const float ReadingSeconds = 2;

    float seconds;
    bool hasArrived;

    protected override bool IsPassed => VeMu_didTaskTwo && IsFighting && Tension is > Least and <= Most;

    protected override void OnPassed() => Show.ReturnGauges();

    public override void Execute_Event()
    {
        KeepWithin(VeMu_TaskOneState.Farthest);
        KeepAway();
        TargetFishInfo.m_eCycleState = FIGHTING_LOOPSTATE.Fighting2StepCycle;
        seconds += Clock.Delta;
        if (!IsFighting || Tension > NearlyHalfway)
            return;
        // Keeps the float from drifting past the middle: 0.48 becomes 0.5, while 0.51 stays.
        Tension = Math.Max(Tension, Halfway);
        if (seconds < ReadingSeconds)
            return;
        // A press counts only after the reading time, which runs from the start of this state.
        // Once counted it stays, even if the reel is let go before the state passes.
        VeMu_didTaskTwo |= IsReelHeld;
        if (hasArrived)
            return;
        hasArrived = true;
        Show.StopAiming();
        Show.HideMessage();
        Show.Invite(true);
        Banner.BigSloganAnimCtrl(Lines("_CtrlReel", "_CtrlFishUp"), "_Lesson_Green");
    }
}

/// <summary>
/// Has no successor and no condition of its own; the lesson ends when Lesson sees the match in
/// Landing.
/// </summary>
sealed class VeMu_EndState() : LessonState(VeMu_TutorialEndEvent)
{
    public override void Execute_Event()
    {
        KeepWithin(VeMu_TaskOneState.Farthest);
        Show.HandWhileSlack();
        ClearViewWhenNear();
    }
}
