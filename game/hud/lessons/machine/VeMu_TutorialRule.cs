/// <summary>What a state of a lesson fires to move on. Each has the number of the event that it usually leads to.</summary>
public enum VeMu_TutorialRule
{
    /// <summary>
    /// Stands for no rule. AddTutorialRuleAndEvent and PerformTutorialRule both log it and stop, so
    /// it never moves a lesson on.
    /// </summary>
    VeMu_NullTutorialRule,
    /// <summary>
    /// The matching numbers are a convention only. A state's own table decides the target, so a
    /// rule may be paired with an event of another number, and nothing casts one enum to the other
    /// here.
    /// </summary>
    VeMu_TutorialIdleRule, VeMu_TutorialReadyRule, VeMu_TutorialStartRule, VeMu_TutorialClickReelRule, VeMu_TutorialTaskOneRule,
    VeMu_TutorialTaskTwoRule, VeMu_TutorialMinRule, VeMu_TutorialMidRule, VeMu_TutorialMaxRule, VeMu_TutorialEndRule,
    VeMu_TutorialSTRIdleRule, VeMu_TutorialSTRReadyRule, VeMu_TutorialSTRMinRule, VeMu_TutorialSTRStartRule, VeMu_TutorialSTRMaxRule,
    VeMu_TutorialSTREndRule,
    /// <summary>
    /// The numbers run on across the lessons: this group begins at 17, as
    /// VeMu_TutorialADHSIdleEvent does.
    /// </summary>
    VeMu_TutorialADHSIdleRule, VeMu_TutorialADHSReadyRule, VeMu_TutorialADHSStartRule, VeMu_TutorialADHSCastingRule,
    VeMu_TutorialADHSHookingRule, VeMu_TutorialADHSNPCRule, VeMu_TutorialADHSTaskOneMinRule, VeMu_TutorialADHSTaskOneRule,
    VeMu_TutorialADHSTaskOneMaxRule, VeMu_TutorialADHSTaskTwoMinRule, VeMu_TutorialADHSTaskTwoRule, VeMu_TutorialADHSTaskTwoMaxRule,
    VeMu_TutorialADHSDoubleHitMinRule, VeMu_TutorialADHSDoubleHitRule, VeMu_TutorialADHSDoubleHitMaxRule, VeMu_TutorialADHSSkillMinRule,
    VeMu_TutorialADHSSkillRule, VeMu_TutorialADHSSkillMaxRule, VeMu_TutorialADHSAngerRule, VeMu_TutorialADHSGroggyRule,
    VeMu_TutorialADHSWearyRule, VeMu_TutorialADHSEndMinRule, VeMu_TutorialADHSEndRule, VeMu_TutorialADHSEndMaxRule,
    VeMu_ProtectIdleRule, VeMu_ProtectMinRule, VeMu_ProtectNormalRule, VeMu_ProtectMaxRule,
}
