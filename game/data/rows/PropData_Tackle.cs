/// <summary>What rods and reels have in common: they wear, and can be repaired, upgraded and refitted.</summary>
public abstract class PropData_Tackle : PropData
{
    public int m_nGoldSell;
    public int m_nJewelBuy;
    public int m_nGoldRepair;
    /// <summary>Full durability; 0 never wears out.</summary>
    public int m_nMaxNaiJiu;
    public bool m_bRepairable;
    /// <summary>Offered only while the king chest of the player's level holds it.</summary>
    public bool m_bLinkChest;
    /// <summary>Its extra attributes can be refitted.</summary>
    public bool m_bBaptize;
    public int m_iBapPrice;
}
