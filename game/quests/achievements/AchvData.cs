/// <summary>An achievement. Its id with "_01", "_02" and "_04" names its title, toast and description.</summary>
public sealed class AchvData(Json.Value row)
{
    public readonly string m_strCjId = row["c1"].str;
    public string m_strKind = row["c2"].str;
    public readonly string m_strGoalPara = row["c4"].str;
    public readonly int m_nGoalNum = row["c5"].i;
    /// <summary>"0" for none.</summary>
    public readonly string m_strRewardId = row["c6"].str;
    public readonly int m_nRewardNum = row["c7"].i;
    /// <summary>1 gold, 2 silver, 3 copper.</summary>
    public readonly int m_nCupType = row["c8"].i;
    /// <summary>Points.</summary>
    public readonly int m_nIntegral = row["c9"].i;
    /// <summary>Not 0: name or description stay a secret until it is reached.</summary>
    public readonly int m_iTitleShow = row["c10"].i;
    public readonly int m_iDescShow = row["c11"].i;
}
