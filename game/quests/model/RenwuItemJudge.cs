/*
 * Decides whether a quest is complete and puts it into words. Completion has two signs: the saved
 * text is the claimed flag, or the number in it has reached what Needed asks of the row. The
 * wording goes by the row's category and condition, which Describe turns into a localized sentence
 * and GetDescAndGoal joins with the count. It keeps no state of its own, and RenwuItem passes its
 * questions on to the single instance.
 */
using static QuestAndAchievementCommon;

/// <summary>Whether a quest is complete, and how it reads.</summary>
public class RenwuItemJudge : SingletonClass<RenwuItemJudge>
{
    /// <summary>The combo sizes that a quest can ask for, by tier. The player knows the first as level 2.</summary>
    public static readonly int[] ComboSizes = [5, 9, 12, 14, 15];

    /// <summary>
    /// The level shown for the first entry of ComboSizes; the later entries follow one by one.
    /// </summary>
    const int FirstComboLevel = 2;

    /// <summary>
    /// Both signs are needed, because claiming overwrites the saved number with the flag, and the
    /// number can then no longer be relied on.
    /// </summary>
    public bool IsQuestComplete(RenwuItem quest) => IsQuestComplete_AtFlag(quest) || IsQuestComplete_AtParam(quest);

    /// <summary>
    /// The check for null covers an id that the table does not know; such a quest is never
    /// complete.
    /// </summary>
    public bool IsQuestComplete_AtFlag(RenwuItem quest) => quest.Data != null && quest.m_param.m_strParam == RenwuSystemManager.QuestComplete_Flag;

    /// <summary>
    /// Stays true from the moment the goal is reached, and more than the goal also counts.
    /// RenwuItem.IsClaimable combines it with the missing flag.
    /// </summary>
    public bool IsQuestComplete_AtParam(RenwuItem quest) => quest.Data != null && quest.Progress >= Needed(quest.Data);

    /// <summary>From 0 to 1, for a bar.</summary>
    public float Share(RenwuItem quest) => quest.IsComplete ? 1 : (float)quest.Progress / Needed(quest.Data);

    /// <param name="goal">Reads like 1/3.</param>
    public void GetDescAndGoal(RenwuItem quest, bool bComplete, out string desc, out string goal)
    {
        // Null means that the row has no wording, and then both results are empty. An empty
        // sentence is different: the goal is still shown.
        string? words = Describe(quest);
        // A one-shot row holds metres or seconds in m_strPerformParam, which would make no sense
        // as a count, so it reads 0/1 or 1/1.
        int needed = IsOneShot(quest.Data) ? 1 : Number(quest.Data.m_strPerformParam);
        desc = words ?? "";
        // A complete quest shows the goal on both sides, since its progress may lie above the goal
        // or have given way to the flag: 3/3, not 4/3. The n0 format groups thousands in the
        // player's culture.
        goal = words == null ? "" : $"{(bComplete ? needed : quest.Progress):n0}/{needed:n0}";
    }

    /// <summary>
    /// Goes by the category alone, unlike Describe, and puts the goal into the sentence itself. A
    /// category without a daily sentence gives "".
    /// </summary>
    public string GetDesc_DailyQuest(RenwuItem quest)
    {
        string target = quest.Data.m_strPerformTarget, goal = quest.Data.m_strPerformParam;
        return quest.Data.m_strCategory switch
        {
            QuestType_Gold => Text("_QuestDesc_Gold", Number(goal)),
            QuestType_Fish or QuestType_Challenge => Text("_QuestDesc_CatchAny", goal),
            QuestType_FishSize => Text("_QuestDesc_FishSizeCatchAny", Weight(target), goal),
            QuestType_Aquarium => Text("_QuestDesc_Aqua", goal),
            QuestType_RareUp => Text("_QuestDesc_RareUp", target, goal),
            QuestType_RareDown => Text("_QuestDesc_RareDown", target, goal),
            QuestType_Dragging => Text("_QuestDesc_Dragging", goal),
            QuestType_Combo => Text("_QuestDesc_Combo", ComboLevel(target), goal),
            QuestType_Stun => Text("_QuestDesc_StunSkill", goal),
            _ => "",
        };
    }

    /// <summary>Its goal is metres or seconds, and one catch meets it.</summary>
    static bool IsOneShot(QuestData row) => row.m_strCategory is QuestType_MeterInside or QuestType_MeterOutside or QuestType_SecOver or QuestType_SecUnder;

    /// <summary>
    /// How much progress completes the row. A catch within 30 metres needs a progress of 1, not 30,
    /// and a box quest needs one box whatever its param says.
    /// </summary>
    static int Needed(QuestData row) => IsOneShot(row) || row.m_strCategory == QuestType_Box ? 1 : Number(row.m_strPerformParam);

    /// <summary>
    /// Turns a combo size into the level that the player knows: 5 is found at 0 and gives 2, 12 at
    /// 2 gives 4, 15 at 4 gives 6. A size outside the list, such as 7, is shown as it stands.
    /// </summary>
    static int ComboLevel(string target) => Array.IndexOf(ComboSizes, Number(target)) is >= 0 and var tier ? FirstComboLevel + tier : Number(target);

    /// <summary>Null for a pair of category and condition that means nothing.</summary>
    static string? Describe(RenwuItem quest)
    {
        var row = quest.Data;
        // The target is looked up as a text key even where it is a number or "all"; only the arms
        // that speak of a named thing use the result.
        string target = row.m_strPerformTarget, goal = row.m_strPerformParam, name = Text(target);
        // Worked out for each row, though only the two metre categories use it. A goal that is no
        // number counts as 0 here.
        string distance = LocalizationFish.GetLengthOfLineDistanceInt(Decimal(goal));
        // The first is true when the target leaves the choice open, the second when the target has
        // a text of its own.
        bool any = quest.IsSame_TargetAll(), named = LocalizationFish.IsExists(target);
        // The first fitting arm wins, so the guarded arm for named equipment must stand before the
        // plain one, which takes the target's stars as a grade, with 0 as the least. An upgrade
        // whose target is neither open nor named gives "", not null, and so keeps its count on
        // screen. A new pair of category and condition needs an arm here, or the quest shows
        // neither sentence nor goal.
        return (row.m_strCategory, row.m_strPerformCondition) switch
        {
            (QuestType_Item, QuestCondition_Buy) => Text("_QuestTarget_ItemBuy", name),
            (QuestType_Item, QuestCondition_Equip) when named => Text("_QuestTarget_EquipNamed", name),
            (QuestType_Item, QuestCondition_Equip) => Text("_QuestTarget_EquipLeveUp", Text($"_Shop_ItemGrade_{Math.Max(PropCommon.GetPropStar(target), 0)}")),
            (QuestType_Item, QuestCondition_Upgrade) => any ? Text("_QuestTarget_Upgrade") : named ? Text("_QuestTarget_UpgradeNamed", name) : "",
            (QuestType_Gold, QuestCondition_Collect) => Text("_QuestTarget_Gold"),
            (QuestType_Fish, QuestCondition_Catch) => Text(any ? "_QuestTarget_CatchAny" : "_QuestTarget_Catch", name),
            (QuestType_Fish, QuestType_Challenge) => Text(any ? "_QuestTarget_challenge" : "_QuestTarget_Catch", name),
            (QuestType_FishSize, QuestCondition_Catch) => Text("_QuestTarget_FishSizeCatchAny", Weight(target)),
            (QuestType_Aquarium, QuestCondition_Buy) => Text(any ? "_QuestTarget_AquaBuyAny" : "_QuestTarget_AquaBuyNamed", name),
            (QuestType_Aquarium, QuestCondition_Add) => Text(any ? "_QuestTarget_AquaPushAny" : "_QuestTarget_AquaPushNamed", name),
            (QuestType_Aquarium, QuestCondition_Extension) => Text(any ? "_QuestTarget_AquaExtendAny" : "_QuestTarget_AquaExtendNamed", name),
            (QuestType_Box, QuestCondition_BoxCashKey) => Text("_QuestTarget_Box", Text("Chest_king")),
            (QuestType_Box, QuestCondition_BoxGoldKey) => Text("_QuestTarget_Box", Text("Chest_silver")),
            (QuestType_Box, QuestCondition_BoxlKey) => Text("_QuestTarget_Box", Text("Chest_copper")),
            (QuestType_MeterInside, QuestCondition_Catch) => Text(any ? "_QuestTarget_MeterInside" : "_QuestTarget_MeterInsideNamed", distance, name),
            (QuestType_MeterOutside, QuestCondition_Catch) => Text(any ? "_QuestTarget_MeterOutside" : "_QuestTarget_MeterOutsideNamed", distance, name),
            (QuestType_RareUp, QuestCondition_Catch) => Text("_QuestTarget_RareUp", target),
            (QuestType_RareDown, QuestCondition_Catch) => Text(target == "1" ? "_QuestTarget_RareLowest" : "_QuestTarget_RareDown", target),
            (QuestType_SecOver, QuestCondition_Catch) => Text(any ? "_QuestTarget_SecondUp" : "_QuestTarget_SecondUpNamed", goal, name),
            (QuestType_SecUnder, QuestCondition_Catch) => Text(any ? "_QuestTarget_SecondDown" : "_QuestTarget_SecondDownNamed", goal, name),
            (QuestType_Dragging, QuestCondition_Success) => Text("_QuestTarget_Skill"),
            (QuestType_Skills, QuestCondition_Success) => Text("_QuestTarget_Skill2"),
            (QuestType_Combo, QuestCondition_Success) => Text("_QuestTarget_Combo", ComboLevel(target)),
            (QuestType_Stun, QuestCondition_Success) => Text("_QuestTarget_Stun"),
            (QuestType_Stun, QuestCondition_InvSuccess) => Text(any ? "_QuestTarget_NilStun" : "_QuestTarget_NilStunNamed", name),
            (QuestType_PlayGold, QuestCondition_Success) => Text("_Gold_Buy"),
            (QuestType_Consume, QuestCondition_Success) => Text("_QuestTarget_consume"),
            (QuestType_SellFish, QuestCondition_Success) => Text("_QuestTarget_sellfish"),
            _ => null,
        };
    }

    /// <summary>
    /// Reads the kilograms with a dot as decimal sign before the weight is put into words.
    /// </summary>
    static string Weight(string kilograms) => LocalizationFish.GetWeightGoal(Decimal(kilograms));

    static string Text(string key, params object[] args) => LocalizationFish.Get(key, args);
}
