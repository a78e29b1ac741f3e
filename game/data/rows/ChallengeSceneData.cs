/// <summary>The prizes of a challenge.</summary>
public sealed class ChallengeSceneData(Json.Value row)
{
    public readonly string m_strMap = row["map"].str;
    /// <summary>"item@count|item@count"</summary>
    public readonly string m_strShowReward = row["showReward"].str;
    /// <summary>The boxes that are drawn from: "box|box".</summary>
    public readonly string m_strReward = row["Reward"].str;
}
