/// <summary>A link in a lesson's chain, which leads only to the next. It steers the fight by writing into the match's records.</summary>
public abstract class LessonState(VeMu_TutorialEvent name) : VeMu_TutorialFSM(name)
{
    /// <summary>Shares of the line's capacity.</summary>
    protected const float Loose = 0.3f, Taut = InGameData.fPowerZoneRatio;
    /// <summary>From here on the banner would hide the fish.</summary>
    const float NearlyLanded = 8;
    /// <summary>
    /// The fish is put 1.5 metres beyond the limit, so it has some way to come before it is pushed
    /// again: 31 becomes 32.6.
    /// </summary>
    const float NearestHeld = 31.1f, PushedBackTo = 32.6f;

    Lesson lesson;
    VeMu_TutorialRule rule;

    protected static STATE_INGAME Match => InGameStateCtrl.GETCurrent;
    protected static bool IsFighting => Match == STATE_INGAME.Fighting;
    protected static bool IsStrike => UI_Actor.m_stateInGame == UI_STATE_INGAME.Hooking;
    protected static ViewInGame_MainCtrl Reel => InGameUICtrl.GetCtrl_Main;
    protected static bool IsReelHeld => Reel.m_bReelOnPress;

    /// <summary>
    /// Converts between the stored tension and its share of the line's capacity: with a capacity of
    /// 200, a stored 60 reads as 0.3, and setting 0.3 stores 60. The capacity must not be zero when
    /// this is read.
    /// </summary>
    protected static float Tension
    {
        get => EquipInfo.m_fCurTensCalc / EquipInfo.m_fTensCount;
        set => EquipInfo.m_fCurTensCalc = value * EquipInfo.m_fTensCount;
    }

    protected LessonPointers Show => lesson.Pointers;
    protected SloganBanner Banner => lesson.Pointers.Banner;

    protected virtual bool IsPassed => false;

    /// <summary>
    /// Has to run before the state is stepped, since Show, Banner and Change_Rule all need the
    /// lesson. The rule takes its number from the next event, so the null rule and the null event
    /// must share theirs; the last state is recognised by it.
    /// </summary>
    public void Link(Lesson owner, VeMu_TutorialEvent next)
    {
        (lesson, rule) = (owner, (VeMu_TutorialRule)next);
        if (next != VeMu_TutorialEvent.VeMu_NullTutorialEvent)
            AddTutorialRuleAndEvent(rule, next);
    }

    /// <summary>
    /// OnPassed runs while this state is still the current one, and only then does the chain move
    /// on. A lesson that waves through skips the condition but not OnPassed, so the next state
    /// finds the screen prepared.
    /// </summary>
    public sealed override void Change_Rule()
    {
        if (rule == VeMu_TutorialRule.VeMu_NullTutorialRule || !(IsPassed || lesson.WavesThrough))
            return;
        OnPassed();
        lesson.VeMu_Tutorial_TutorialRule_Controller(rule);
    }

    public override void Execute_Event() { }

    protected virtual void OnPassed() { }

    /// <summary>One text from two rows of the table.</summary>
    protected static string Lines(string first, string second) => LocalizationFish.Get(first) + "\n" + LocalizationFish.Get(second);

    protected static void Praise() => InGameCoreCtrl.SafePlayEffectSound(INGAME_EFFECT_SOUND.Excellent03);

    /// <summary>
    /// Only ever raises: with a floor of 400, 250 becomes 400 and 500 stays.
    /// </summary>
    protected static void KeepAlive(float hitPoints) => TargetFishInfo.m_fCurHP = Math.Max(TargetFishInfo.m_fCurHP, hitPoints);

    protected static void KeepWithin(float metres)
    {
        // Acts only at the limit plus the leeway, so a fish hovering at the limit is not pulled
        // back in every frame.
        if (TargetFishInfo.m_fVirDist >= metres + Lesson.Leeway)
            TargetFishInfo.m_fVirDist = metres;
    }

    protected static void KeepAway()
    {
        if (TargetFishInfo.m_fVirDist <= NearestHeld)
            TargetFishInfo.m_fVirDist = PushedBackTo;
    }

    protected void ClearViewWhenNear()
    {
        if (TargetFishInfo.m_fVirDist <= NearlyLanded)
            Banner.SlideOut();
    }
}
