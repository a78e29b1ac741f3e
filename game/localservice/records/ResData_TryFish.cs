/// <summary>The fish that bites, and what landing it will pay.</summary>
public class ResData_TryFish : TradeAnswer
{
    public string m_strFishID = "";
    public float m_fFishLength, m_fFishWeight;
    /// <summary>The length that sizes its hit points.</summary>
    public float m_fFishLengthForHP;
    public int m_iFishGrade;
    public int m_iRewardGold, m_iRewardExp, m_iRewardScore;
    /// <summary>Without the loadout's bonuses.</summary>
    public int m_iRewardGoldBefore, m_iRewardExpBefore;
    public string m_strDropItemID = "";
    public int m_iDropItemCount;

    // The match reads these; the local service leaves them empty.
    public int m_nPlayMode;
    public string m_strRewardItemID = "";
}
