/*
 * Holds the words that quest rows are compared with, and the helpers that read numbers and words
 * from their text. RenwuItemJudge matches a row's category and condition against the constants,
 * and RenwuItem reads its progress through Number and compares targets through Alike. The helpers
 * take null and do not throw on bad text.
 */
using System.Globalization;

/// <summary>The words in which the tables of quests and achievements say what counts.</summary>
public static class QuestAndAchievementCommon
{
    /// <summary>
    /// Categories, spelled like the members of RenwuTypeState. QuestType_Challenge also appears as
    /// a condition. They must stay const, because switch patterns use them.
    /// </summary>
    public const string QuestType_Item = "equip", QuestType_Gold = "gold", QuestType_Aquarium = "aquarium", QuestType_Box = "box";
    public const string QuestType_Fish = "fishing", QuestType_FishSize = "fishsize", QuestType_RareUp = "rareup", QuestType_RareDown = "raredown";
    public const string QuestType_MeterInside = "rangein", QuestType_MeterOutside = "rangeout", QuestType_SecOver = "timeup", QuestType_SecUnder = "timedown";
    public const string QuestType_Dragging = "dragging", QuestType_Skills = "skills", QuestType_Combo = "combo", QuestType_Stun = "stun";
    public const string QuestType_PlayGold = "playgold", QuestType_Consume = "consume", QuestType_SellFish = "sellfish", QuestType_Challenge = "challenge";

    /// <summary>
    /// Conditions, spelled like the members of RenwuGoalState and matched with regard to case.
    /// </summary>
    public const string QuestCondition_Buy = "buyit", QuestCondition_Equip = "equipit", QuestCondition_Upgrade = "upgradeit";
    public const string QuestCondition_Catch = "capture", QuestCondition_Collect = "getin", QuestCondition_Add = "putin", QuestCondition_Extension = "extensionit";
    public const string QuestCondition_BoxCashKey = "boxjewel", QuestCondition_BoxGoldKey = "boxgold", QuestCondition_BoxlKey = "boxkey";
    public const string QuestCondition_InvSuccess = "inversesuccess", QuestCondition_Success = "success";

    public const string AchvType_BuyAquarium = "buyaqua", AchvType_RemoveFish = "removefish", AchvType_SellEquipGetGold = "getgold";
    public const string AchvType_PayMoney = "paymoney", AchvType_LoginSecondDay = "secondlogin", AchvType_UpGradeDamage = "damageup";
    public const string AchvType_KingBoxTen = "kingboxten", AchvType_SliverBoxTen = "silverboxten";
    public const string AchvType_BreakFishViolent = "breakfishviolent", AchvType_RotateEarthACircle = "rotateEarth", AchvType_TimeGetNuSkill = "getskill";
    /// <summary>From this many stars on a fish is a rare one.</summary>
    public const int AchvType_RareUpStar = 4;

    /// <summary>Counts and goals are kept as text; what is no number counts as 0.</summary>
    public static int Number(string? text) => int.TryParse(text, out int number) ? number : 0;

    /// <summary>
    /// The invariant culture makes the dot the decimal sign on every device, so "2.5" is 2.5 even
    /// where players write a comma. Text that is no number gives 0.
    /// </summary>
    public static float Decimal(string? text) => float.TryParse(text, CultureInfo.InvariantCulture, out float number) ? number : 0;

    /// <summary>
    /// Ignores case; two nulls are alike, while null and "" are not.
    /// </summary>
    public static bool Alike(string? one, string? other) => string.Equals(one, other, StringComparison.OrdinalIgnoreCase);
}
