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

    public abstract void ReadProp(Json.Value row);
}

public enum PropType { PT_Default, PT_Rod, PT_Reel, PT_Lure, PT_Line, PT_Drug, PT_Other }
