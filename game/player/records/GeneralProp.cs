/// <summary>One entry of the bag; also the unit of trades, chest draws and rewards.</summary>
public class GeneralProp : StandardDataBase
{
    public string m_strPropID = "";
    /// <summary>Pieces of a stack, or the durability of a rod or reel.</summary>
    public int m_nCount;
    public string m_strAttr = "";
    public long m_nPropUID;
    public int m_nUpgrade;
    /// <summary>How many of its upgrades came as a gift. A sale gives no gold back for them.</summary>
    public int GivenUpgrades;
    /// <summary>Failed upgrades since the last success.</summary>
    public int m_upgradeNum;

    public long Key => m_nPropUID;

    protected override void Map(SavedKeys keys)
    {
        keys.Map("t1", ref m_strPropID);
        keys.Map("t2", ref m_nCount);
        keys.Map("t3", ref m_strAttr);
        keys.MapNumber("t4", ref m_nPropUID);
        keys.Map("t5", ref m_nUpgrade);
        keys.Map("t6", ref m_upgradeNum);
        if (keys.IsReading || GivenUpgrades > 0)
            keys.Map("t7", ref GivenUpgrades);
    }
}
