/// <summary>The answer to a chest draw. Unlike in other trades, -2 is gold here and -3 is jewels.</summary>
public class FishingResGacha : TradeAnswer
{
    public const int ReturnCode_Fail_DB = -1;
    public const int ReturnCode_Fail_NotEnough_Gold = -2, ReturnCode_Fail_NotEnough_Cash = -3;
    /// <summary>Too few copper, silver, king keys.</summary>
    public const int ReturnCode_Fail_NotEnough_GachaTicket = -4, ReturnCode_Fail_NotEnough_GachaGoldTicket = -5, ReturnCode_Fail_NotEnough_GachaCashTicket = -6;
    /// <summary>The paid opens of the player's level band are used up.</summary>
    public const int ReturnCode_Fail_NotEnough_ChestNum = -7;
}
