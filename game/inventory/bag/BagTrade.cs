/// <summary>How a screen pays for a trade, and what the player is told when it is refused.</summary>
public static class BagTrade
{
    const string Failed = "_BuyFail";

    /// <summary>Sends the trade. When it is refused, the player is told why and <paramref name="paid"/> does not run.</summary>
    public static void Pay(ReqData_TradeIn req, Action<ResData_TradeIn> paid, DataEyeSDKType kind = 0, string failure = Failed) =>
        StandardTrade.Instance.Judge_BuyItem(req, false, res =>
        {
            if (!Refused(res, req, failure))
                paid(res);
        }, kind);

    /// <summary>True after showing the way on from a shortage, or the text of any other failure.</summary>
    public static bool Refused(ResData_TradeIn res, ReqData_TradeIn req, string failure = Failed)
    {
        if (res.IsCodeEqual(TradeResultState.Code_TradeEnoughJewel))
            View_BuyFail_NotEnoughCash(req.m_iJewelPrice - Player.m_nJewel);
        else if (res.IsCodeEqual(TradeResultState.Code_TradeEnoughGold))
            View_BuyFail_NotEnoughGold();
        else if (res.IsCodeFail)
            View_BuyFail(failure);
        return res.IsCodeFail;
    }

    public static void View_BuyFail(string text = Failed) => ViewTiny_Common.InstantiateSimple(text);
    public static void View_BuyFail_NotEnoughCash(int count) => ViewTiny_Common.FastType_NotEnoughCash(count);
    public static void View_BuyFail_NotEnoughGold() => ViewTiny_Common.FastType_NotEnoughGold();

    public static void Repair(StoreBaseItem item, Action<ResData_TradeIn> paid) => Pay(new()
    {
        m_strTradeType = "repairItem",
        m_nItemUID = item.m_nPropUID,
        m_iItemCount = item.m_nMaxNaiJiu,
        m_iGoldPrice = item.m_nAllPriceGoldFix,
    }, paid);
}
