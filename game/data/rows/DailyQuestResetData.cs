/// <summary>What it costs to draw the daily quests anew, from a level on.</summary>
public sealed class DailyQuestResetData(Json.Value row)
{
    public readonly string m_strID = row["t1"].str;
    public readonly int m_iLevel = row["t2"].i;
    public readonly string m_strItemID = row["t3"].str;
    public readonly int m_iCount = row["t4"].i;
}
