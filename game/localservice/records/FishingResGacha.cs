/// <summary>The answer to a chest draw. Unlike in other trades, -2 is gold here and -3 is jewels.</summary>
public class FishingResGacha : TradeAnswer
{
    public const int ReturnCode_Fail_DB = -1;
    public const int ReturnCode_Fail_NotEnough_Gold = -2, ReturnCode_Fail_NotEnough_Cash = -3;
    /// <summary>Too few copper, silver, king keys.</summary>
    public const int ReturnCode_Fail_NotEnough_GachaTicket = -4, ReturnCode_Fail_NotEnough_GachaGoldTicket = -5, ReturnCode_Fail_NotEnough_GachaCashTicket = -6;
    /// <summary>The paid opens of the player's level band are used up.</summary>
    public const int ReturnCode_Fail_NotEnough_ChestNum = -7;

    public readonly List<GeneralProp> m_listItem = [];
    /// <summary>Balances: jewels, gold, and copper, silver and king keys.</summary>
    public int m_iCash, m_iGold, m_iGachaTicket, m_iGachaGoldTicket, m_iGachaCashTicket;
    public int m_iAddCash, m_iAddGold, m_iAddItemCount, m_iItemCount, m_iItemUpgrade;
    public long m_nItemUID;
    public string m_strAction = "", m_strItemID = "", m_strItemAttr = "";

    protected override void Map(SavedKeys keys)
    {
        keys.Map("m1", ref m_iReturnCode);
        keys.Map("m2", ref m_iCash);
        keys.Map("m3", ref m_iGold);
        keys.Map("m4", ref m_iGachaTicket);
        keys.Map("m5", ref m_nItemUID);
        keys.Map("m6", ref m_strItemID);
        keys.Map("m7", ref m_iItemUpgrade);
        keys.Map("m8", ref m_iItemCount);
        keys.Map("m9", ref m_strItemAttr);
        keys.Map("m10", ref m_iGachaGoldTicket);
        keys.Map("m11", ref m_iGachaCashTicket);
        keys.Map("m12", ref m_iAddGold);
        keys.Map("m13", ref m_iAddCash);
        keys.Map("m14", ref m_strAction);
        keys.Map("m15", ref m_iAddItemCount);
        keys.Map("m16", m_listItem);
    }
}
