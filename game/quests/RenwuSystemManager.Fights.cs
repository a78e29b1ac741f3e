/*
 * Turns a finished fight into quest progress. The static skill counters fill up during the fight;
 * UpdateOnFightingEnd then takes every running quest that counts at the current place through the
 * catch, skill-used and skill-not-used rules, and hands the list to _ToCompleteList. The counters
 * are only read here, so ClearOf_QuestSkillCount must run after that and before the next fight's
 * skills are counted.
 */
using static QuestAndAchievementCommon;

// What a won fight counts for: the catch, and the skills that were used.
public partial class RenwuSystemManager
{
    /// <summary>It does not pop up over the very first catches: whatever the player does with the fish finishes it.</summary>
    const string FirstQuest = "Q01001";

    // Skills used since the last cast; the fight counts them.
    public static int UseStun_Count, UseDragging_Count;
    public static readonly int[] UseComboSuccess_Arr = new int[5];

    static FishData Landed => TargetFishInfo.CurFishData;

    public static void ClearOf_QuestSkillCount()
    {
        UseStun_Count = UseDragging_Count = 0;
        Array.Clear(UseComboSuccess_Arr);
    }

    /// <summary>
    /// A size that ComboSizes does not list gives -1 from IndexOf, which is raised to 0, so such a
    /// target reads the first slot.
    /// </summary>
    public static int GetSpinComboCheckIdx(int target) => Math.Max(Array.IndexOf(RenwuItemJudge.ComboSizes, target), 0);

    public void UpdateOnFightingEnd()
    {
        // The running list is null while quests are suspended, and then nothing is counted.
        if (TUI_WorldSphere.sm_bTutorial || TryGetQuestList_Running(haveDaily: true) is not { } running)
            return;
        if (InGameInfo.IsNormalMode())
            foreach (var quest in running.Where(CountsHere))
            {
                UpdateQuest_CatchAny(quest);
                UpdateQuest_SkillUse(quest);
                UpdateQuest_SkillNotUse(quest);
            }
        if (TryGetQuestRunning_AtMapId(MapInfo.CurPlace.m_strID)?.Id != FirstQuest)
            _ToCompleteList(running);
    }

    static void UpdateQuest_CatchAny(RenwuItem quest)
    {
        // Null leaves the quest untouched, while false still calls Advance with 0, so a wrong
        // catch marks the quest as seen without moving it.
        if (Landed.m_iLandingType != FishData.LandsAsKey && quest.Data.m_strPerformCondition == QuestCondition_Catch && CatchCounts(quest) is { } counts)
            Advance(quest, counts ? 1 : 0);
    }

    /// <summary>Null for a category that is not about catches.</summary>
    static bool? CatchCounts(RenwuItem quest)
    {
        float target = Decimal(quest.Data.m_strPerformTarget), goal = Decimal(quest.Data.m_strPerformParam);
        bool wanted = Wants(quest, Landed.m_strID);
        // Size and rarity compare with the target and accept any fish; distance and time need the
        // wanted fish and compare with the parameter. Bounds are inclusive: a goal of 20 is met by
        // exactly 20 both ways.
        return quest.Data.m_strCategory switch
        {
            QuestType_Fish => quest.IsSame_TargetAll() ? Landed.IsFish : wanted,
            QuestType_FishSize => TargetFishInfo.m_fFishWeight >= target,
            QuestType_RareUp => Landed.m_iRareRate >= target,
            QuestType_RareDown => Landed.m_iRareRate <= target,
            QuestType_MeterInside => wanted && TargetFishInfo.m_fMaxVirDist <= goal,
            QuestType_MeterOutside => wanted && TargetFishInfo.m_fMaxVirDist >= goal,
            QuestType_SecOver => wanted && TargetFishInfo.m_fHookTotalTime >= goal,
            QuestType_SecUnder => wanted && TargetFishInfo.m_fHookTotalTime <= goal,
            _ => null,
        };
    }

    static void UpdateQuest_SkillUse(RenwuItem quest)
    {
        bool wanted = Wants(quest, Landed.m_strID);
        // Combo and Skills quests ignore which fish was landed. Two drags and one stun give a
        // Skills quest 3, a Dragging quest 2 and a Stun quest 1, the last two only for a wanted
        // fish.
        int used = (quest.Data.m_strCategory, quest.Data.m_strPerformCondition) switch
        {
            (QuestType_Combo, QuestCondition_Success) => UseComboSuccess_Arr[GetSpinComboCheckIdx(Number(quest.Data.m_strPerformTarget))],
            (QuestType_Skills, QuestCondition_Success) => UseDragging_Count + UseStun_Count,
            (QuestType_Dragging, QuestCondition_Success) when wanted => UseDragging_Count,
            (QuestType_Stun, QuestCondition_Success) when wanted => UseStun_Count,
            _ => 0,
        };
        if (used > 0)
            quest.Progress += used;
    }

    static void UpdateQuest_SkillNotUse(RenwuItem quest)
    {
        // One step per fight, and only when not a single stun was counted.
        if (UseStun_Count == 0 && quest.Is(QuestType_Stun, QuestCondition_InvSuccess) && Wants(quest, Landed.m_strID))
            quest.Progress++;
    }
}
