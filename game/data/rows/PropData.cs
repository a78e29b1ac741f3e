/// <summary>What the rows of all items have in common. Damage and upgrade prices are 0 except for rods and reels.</summary>
public abstract class PropData
{
    public PropType m_ePropType;
    public float m_fDMG;
    public int m_nGoldUPG;
    public int m_nJewelUPG;
    /// <summary>The grade, 1 to 5; a new rod or reel gets as many extra attributes.</summary>
    public int m_nStar;
    public string m_strID = "";
    public string m_strIcon = "";
    /// <summary>The player level from which it can be used, and that below which the shop shows it locked.</summary>
    public int m_nLv, m_nOpenChestLv;
    /// <summary>Its place in the shop (-999: not sold) and in the bag.</summary>
    public int m_nShopOrder, m_nShowOrder;
    public int m_nGoldBuy;

    public abstract void ReadProp(Json.Value row);
}
