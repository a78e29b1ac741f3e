/// <summary>An achievement that was completed in this run.</summary>
public record CompleteAchieveInfo(string m_strAchvId, string m_strAchvDate);
