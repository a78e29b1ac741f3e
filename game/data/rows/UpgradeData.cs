/// <summary>One stage of upgrading a rod or reel.</summary>
public sealed class UpgradeData(Json.Value row)
{
    public readonly int m_nStage = row["t1"].i;
    /// <summary>As a share of the base damage.</summary>
    public readonly float m_fPlusDMG = row["t2"].f;
    public readonly float m_fPlusPrice = row["t3"].f;
}
