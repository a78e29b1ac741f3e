// A pack for jewels never meets the payment service: it is paid and given on the spot.
public abstract partial class PackPopup
{
    /// <summary>The numbers by which the statistics know a purchase, and one that failed for want of jewels.</summary>
    protected readonly record struct JewelReport(string Product, int Bought, int Short);

    /// <summary>Price, goods and the mark of the purchase are saved as one.</summary>
    protected void BuyForJewels(JewelReport report, bool fromBoard, ActionDefault markBought)
    {
        int price = (int)shownPrice, gold = Pack.Data.ItemGoldCount;
        Report(report.Product, LocalMsg.Jewel < price ? report.Short : report.Bought);
        MsgManager.Instance.BuyGold(gold, price, () =>
        {
            GoUtil.Money(gold, -price, "UseCashBuyGift");
            var given = GiveGift();
            UmengSDK.Instance.UseVirtualMoney("BuyFailGiftBag_jewel", 1, price);
            markBought();
            PackOffers.RefreshSpot();
            SuccessPrompt(given, fromBoard);
            Close();
        });
    }

    List<RewardItem> GiveGift()
    {
        var given = m_listItemData.ConvertAll(item => S_Reward.Line(item.m_strPropID, item.m_nBuyAmount));
        S_Reward.Judge(given);
        return given;
    }

    static void SuccessPrompt(List<RewardItem> given, bool fromBoard)
    {
        FaHuoXiTong.Instance.SetCommonText(given, fromBoard);
        RoleValueCtrl.PlayFireWork(true);
        User.firstInGame = false;
    }
}
