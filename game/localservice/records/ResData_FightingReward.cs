/// <summary>The answer type of a catch report. The local service calls back without one.</summary>
public class ResData_FightingReward : TradeAnswer
{
    public int m_iCash, m_iExp, m_iGold, m_iItemCount, m_iItemUpgrade;
    public long m_nAquaFishUID, m_nItemUID;
    public string m_strItemID = "", m_strItemAttr = "";
    public bool m_bContestTimeover, m_bNewMail;

    /// <summary>
    /// Each key is tied to one field of this answer, and the numbers have gaps, so they cannot be
    /// derived from the field order. They are not shared with other answers either: m8 is the cash
    /// here but the item count in FishingResGacha.
    /// </summary>
    protected override void Map(SavedKeys keys)
    {
        keys.Map("m1", ref m_iReturnCode);
        keys.Map("m8", ref m_iCash);
        keys.Map("m10", ref m_strItemID);
        keys.Map("m12", ref m_iGold);
        keys.Map("m13", ref m_iExp);
        keys.Map("m14", ref m_iItemCount);
        keys.Map("m15", ref m_nAquaFishUID);
        keys.Map("m16", ref m_nItemUID);
        keys.Map("m26", ref m_bContestTimeover);
        keys.Map("m27", ref m_bNewMail);
        keys.Map("m28", ref m_iItemUpgrade);
        keys.Map("m29", ref m_strItemAttr);
    }
}
