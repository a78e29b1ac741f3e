/// <summary>A quest of the journey, or a daily one.</summary>
public sealed class QuestData(Json.Value row)
{
    public readonly string m_strID = row["t1"].str;
    public readonly int m_iType = row["t2"].i;
    public readonly int m_iRewardExp = row["t4"].i;
    public readonly int m_iRewardGold = row["t5"].i;
    public readonly int m_iRewardJewel = row["t6"].i;
    public readonly string m_strRewardItem = row["t7"].str;
    public readonly string m_strRewardItemCount = row["t8"].str;
    public readonly string m_strRewardItem1 = row["t9"].str;
    public readonly string m_strRewardItemCont1 = row["t10"].str;
    public readonly string m_strNPCId = row["t11"].str;
    public string m_strMap = row["t12"].str;
    public string m_strCategory = row["t13"].str;
    public string m_strPerformCondition = row["t14"].str;
    /// <summary>An id, a number, or "all".</summary>
    public readonly string m_strPerformTarget = row["t15"].str;
    /// <summary>The goal, as a number.</summary>
    public readonly string m_strPerformParam = row["t16"].str;
    /// <summary>Price of skipping it.</summary>
    public readonly int m_iCompleteByCash = row["t17"].i;
    public readonly string m_strNextQuestID = row["t19"].str;

    public const int DailyType = 11;

    /// <summary>What it gives, in the order in which screens show it.</summary>
    public List<(string Id, int Count, int? Grade)> Rewards =>
    [
        .. new (string Id, int Count, int? Grade)[]
        {
            ("Ie_exp_01", m_iRewardExp, 2), ("Ie_gold_01", m_iRewardGold, 2), ("Ie_jewel_01", m_iRewardJewel, 3),
            (m_strRewardItem, U.i2s(m_strRewardItemCount), null), (m_strRewardItem1, U.i2s(m_strRewardItemCont1), null),
        }.Where(reward => reward.Id != "" && reward.Count != 0),
    ];

    public string m_strAcceptDialog => $"_{m_strID}_INTR";
    public string m_strCompleteDialog => $"_{m_strID}_ACHIEVE";
}
