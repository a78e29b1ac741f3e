/// <summary>The name of a state of a lesson. ADHS is the lesson of the power skill.</summary>
public enum VeMu_TutorialEvent
{
    /// <summary>
    /// Must stay first, with the value 0. GetOutputState returns the enum's default for a rule it
    /// does not hold, and PerformTutorialRule reads that default as "stay where you are".
    /// </summary>
    VeMu_NullTutorialEvent,
    /// <summary>
    /// The order matches VeMu_TutorialRule member for member, so a new name belongs at the same
    /// place in both enums. VeMu_TutorialClickReelEvent is 4 here, and VeMu_TutorialClickReelRule
    /// is 4 there.
    /// </summary>
    VeMu_TutorialIdleEvent, VeMu_TutorialReadyEvent, VeMu_TutorialStartEvent, VeMu_TutorialClickReelEvent, VeMu_TutorialTaskOneEvent,
    VeMu_TutorialTaskTwoEvent, VeMu_TutorialMinEvent, VeMu_TutorialMidEvent, VeMu_TutorialMaxEvent, VeMu_TutorialEndEvent,
    /// <summary>
    /// In this lesson Min comes before Start: 13, then 14.
    /// </summary>
    VeMu_TutorialSTRIdleEvent, VeMu_TutorialSTRReadyEvent, VeMu_TutorialSTRMinEvent, VeMu_TutorialSTRStartEvent, VeMu_TutorialSTRMaxEvent,
    VeMu_TutorialSTREndEvent,
    VeMu_TutorialADHSIdleEvent, VeMu_TutorialADHSReadyEvent, VeMu_TutorialADHSStartEvent, VeMu_TutorialADHSCastingEvent,
    VeMu_TutorialADHSHookingEvent, VeMu_TutorialADHSNPCEvent, VeMu_TutorialADHSTaskOneMinEvent, VeMu_TutorialADHSTaskOneEvent,
    VeMu_TutorialADHSTaskOneMaxEvent, VeMu_TutorialADHSTaskTwoMinEvent, VeMu_TutorialADHSTaskTwoEvent, VeMu_TutorialADHSTaskTwoMaxEvent,
    VeMu_TutorialADHSDoubleHitMinEvent, VeMu_TutorialADHSDoubleHitEvent, VeMu_TutorialADHSDoubleHitMaxEvent, VeMu_TutorialADHSSkillMinEvent,
    VeMu_TutorialADHSSkillEvent, VeMu_TutorialADHSSkillMaxEvent, VeMu_TutorialADHSAngerEvent, VeMu_TutorialADHSGroggyEvent,
    VeMu_TutorialADHSWearyEvent, VeMu_TutorialADHSEndMinEvent, VeMu_TutorialADHSEndEvent, VeMu_TutorialADHSEndMaxEvent,
    VeMu_ProtectIdleEvent, VeMu_ProtectMinEvent, VeMu_ProtectNormalEvent, VeMu_ProtectMaxEvent,
}
