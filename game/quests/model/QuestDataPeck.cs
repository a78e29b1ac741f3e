/// <summary>A tier of rewards, three to a place: first those of the daily quests, then those of the fish book.</summary>
public sealed class QuestDataPeck(Json.Value row)
{
    public readonly int taskProgress = row["t14"].i;
    public readonly string taskRewardId1 = row["t4"].str;
    public readonly int taskRewardCount1 = row["t5"].i;
    public readonly string taskRewardId2 = row["t6"].str;
    public readonly int taskRewardCount2 = row["t7"].i;
}
