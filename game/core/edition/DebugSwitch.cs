/// <summary>Which areas of the game write to the log. Ask before building the message.</summary>
public static class DebugSwitch
{
    public const bool IosLog = true, IsOpenSDKLog = true, NewYearLog = true, PayLog = true;

    public const bool bOn = false, GameLog = false, CALog = false, AchvLog = false, AquaLog = false, BagLog = false, ChestLog = false;
    public const bool CouponLog = false, HandBookLog = false, JewelLog = false, JianRongLog = false, LessonLog = false, LessonLogByZ = false;
    public const bool LocalizeLog = false, MapLog = false, MarkLog = false, PropLog = false, QuestLog = false, ServLog = false;
    public const bool sm_bAttributeLog = false, sm_bChallengeLog = false, SphereLog = false, TutorialLog = false, UrlLog = false;
    public const bool UserLog = false, resourceLoadLog = false;

    // These two are named like the others, but open features.
    public static bool GameEntryLog => Edition.Current.contests;
    public static bool bGameEntryTest => Edition.Current.contestTest;
}
