/// <summary>The three chests of a day, for three, five and eight claimed daily quests.</summary>
public static class DailyTiers
{
    public static readonly int[] Thresholds = [3, 5, 8];

    public static QuestDataPeck Row(int tier) => GameData.questPecka[User.MaxStageIdx() * Thresholds.Length + tier];

    /// <summary>An event of the server can double what they hold.</summary>
    public static int Factor => User.m_bDailyQuestDouble ? 2 : 1;

    public static bool IsReached(int tier) => RenwuSystemManager.Instance.DailyClaimed >= Thresholds[tier];

    // The claim is noted in the save as well: the preferences reach the disk after the pay does.
    public static bool IsClaimed(int tier) => Preferences.GetInt(Key(tier)) == 1 || User.IsAlreadyEnter(Key(tier));

    public static bool Waits(int tier) => IsReached(tier) && !IsClaimed(tier);

    /// <summary>Pays and saves. False when it is not due.</summary>
    public static bool Claim(int tier)
    {
        if (!Waits(tier))
            return false;
        var row = Row(tier);
        using var trade = UserInfo.OneTrade();
        Preferences.Set(Key(tier), 1);
        User.AppendFirstEnter(Key(tier));
        S_Reward.Judge([Amount(RewardType.jewel, row.taskRewardCount1), Amount(RewardType.gold, row.taskRewardCount2)]);
        GoUtil.Money(row.taskRewardCount2, row.taskRewardCount1, "QuestDailyComplete");
        UserInfo.SaveNow("QuestDailyComplete");
        return true;
    }

    public static void Reset()
    {
        for (int tier = 0; tier < Thresholds.Length; tier++)
        {
            Preferences.Delete(Key(tier));
            User.RemoveFirstEnter(Key(tier));
        }
    }

    static string Key(int tier) => "dailyReward" + Thresholds[tier];

    static RewardItem Amount(RewardType type, int count) => new() { m_eRewardType = type, m_iCount = count * Factor, m_strEvtDesc = "每日任务" };
}
