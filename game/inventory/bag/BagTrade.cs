/// <summary>How the bag pays for anything.</summary>
public static class BagTrade
{
    /// <summary>Sends the trade. When it is refused, the player is told why and <paramref name="paid"/> does not run.</summary>
    public static void Pay(ReqData_TradeIn req, Action<ResData_TradeIn> paid) => StandardTrade.Instance.Judge_BuyItem(req, false, res =>
    {
        if (!res.IsCodeFail)
            paid(res);
        else if (res.IsCodeEqual(TradeResultState.Code_TradeEnoughJewel))
            ViewTiny_Common.FastType_NotEnoughCash(req.m_iJewelPrice - UserInfo.UserData.m_nJewel);
        else if (res.IsCodeEqual(TradeResultState.Code_TradeEnoughGold))
            ViewTiny_Common.FastType_NotEnoughGold();
        else
            ViewTiny_Common.InstantiateSimple("_BuyFail");
    });

    public static void Repair(StoreBaseItem item, Action<ResData_TradeIn> paid) => Pay(new()
    {
        m_strTradeType = "repairItem",
        m_nItemUID = item.m_nPropUID,
        m_iItemCount = item.m_nMaxNaiJiu,
        m_iGoldPrice = item.m_nAllPriceGoldFix,
    }, paid);
}
