/// <summary>A gift of the fish book: so many of an item.</summary>
public record struct stHandBookReward(string m_strRewardID, int m_nRewardCount);
