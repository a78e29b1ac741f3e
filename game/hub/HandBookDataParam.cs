/// <summary>Where one fish of the book stands.</summary>
public class HandBookDataParam
{
    public string m_strMainBookID = "";
    public FishGrade m_eFishGrade;
    public bool m_bHBComplete, m_bRewardComplete;
}
