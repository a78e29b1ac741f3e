/// <summary>Tells screens what the running quests want of them. There are no quests yet, so nothing is wanted.</summary>
public static class QuestMarkCtrl
{
    /// <summary>The running quests of a category with a goal; null when there is none.</summary>
    public static List<RenwuItem>? AskCare_ExsitList(RenwuTypeState t, RenwuGoalState g) => null;

    public static bool AskCare_TypeAndGoal(RenwuTypeState t, RenwuGoalState g, bool bIngame) => false;

    public static bool AskCareOf_EquipEquip(string itemId) => false;
    public static bool AskCareOf_EquipUpgrade(string itemId) => false;
}
