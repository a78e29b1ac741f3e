/// <summary>A gift for a whole page of the fish book.</summary>
public sealed class BookSubGradeData(Json.Value row)
{
    public readonly string m_strSubBookGradeID = row["t1"].str;
    public readonly stHandBookReward Reward = new(row["t2"].str, row["t3"].i);
}
