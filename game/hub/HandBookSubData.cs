/// <summary>A fish of the fish book, and the gift for catching it first.</summary>
public sealed class HandBookSubData(Json.Value row)
{
    public readonly string m_strSubBookFishID = row["t1"].str;
    public readonly string m_strRewardID = row["t2"].str;
    public readonly int m_iRewardCount = row["t3"].i;

    public stHandBookReward Reward => new(m_strRewardID, m_iRewardCount);
}
