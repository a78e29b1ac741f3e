/// <summary>Which areas of the game write to the log. Ask before building the message.</summary>
public static class DebugSwitch
{
    public static bool bOn => false;
    public static bool GameLog => false;
    public static bool CALog => false;
    public static bool AchvLog => false;
    public static bool AquaLog => false;
    public static bool BagLog => false;
    public static bool ChestLog => false;
    public static bool CouponLog => false;
    public static bool GameEntryLog => Edition.Current.contests;
    public static bool HandBookLog => false;
    public static bool IosLog => true;
    public static bool JewelLog => false;
    public static bool JianRongLog => false;
    public static bool LessonLog => false;
    public static bool LessonLogByZ => false;
    public static bool LocalizeLog => false;
    public static bool MapLog => false;
    public static bool MarkLog => false;
    public static bool NewYearLog => true;
    public static bool PayLog => true;
    public static bool PropLog => false;
    public static bool QuestLog => false;
    public static bool ServLog => false;
    public static bool sm_bAttributeLog => false;
    public static bool sm_bChallengeLog => false;
    public static bool SphereLog => false;
    public static bool TutorialLog => false;
    public static bool UrlLog => false;
    public static bool UserLog => false;
    public static bool resourceLoadLog => false;
    public static bool IsOpenSDKLog => true;
    public static bool bGameEntryTest => Edition.Current.contestTest;
}
