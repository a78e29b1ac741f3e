/// <summary>What bites at one step of luck: weights of the five rarities, of three objects and of a prize.</summary>
public sealed class CreateFishRareData(Json.Value row)
{
    public readonly float m_fRare1 = row["t1"].f;
    public readonly float m_fRare2 = row["t2"].f;
    public readonly float m_fRare3 = row["t3"].f;
    public readonly float m_fRare4 = row["t4"].f;
    public readonly float m_fRare5 = row["t5"].f;
    public readonly float m_fRare6 = row["t6"].f;
    public readonly float m_fRare7 = row["t7"].f;
    public readonly float m_fRare8 = row["t8"].f;
    public readonly float m_fRare9 = row["t9"].f;

    /// <summary>Fish only, as in contests.</summary>
    public float GameWeight() => m_fRare1 + m_fRare2 + m_fRare3 + m_fRare4 + m_fRare5;
    public float Weight() => GameWeight() + m_fRare6 + m_fRare7 + m_fRare8 + m_fRare9;
}
