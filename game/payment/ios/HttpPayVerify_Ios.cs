/// <summary>Has the receipt of a purchase checked, and the goods delivered when it is good.</summary>
public static class HttpPayVerify_Ios
{
    const int LongestVerdict = 20;

    public static string mUrl => Edition.Current.addresses.iosVerify is not "" and var host ? host + "/ios/verify.jsp?" : "";

    /// <param name="productId">The store's id.</param>
    public static void OrderValidation_Ios(string returnData, string productId) => RequestQueryOrder(Receipt.Of(returnData, productId, inTransaction: false));

    /// <summary>About those to which no answer has come, of this run and earlier ones.</summary>
    public static void AskAgain() => Ledger.Open.receipts.FindAll(receipt => !receipt.inTransaction).ForEach(RequestQueryOrder);

    static void RequestQueryOrder(Receipt receipt)
    {
        bool sentBefore = receipt.IsKept;
        // It goes out also when the disk refuses it: nobody else knows of it.
        receipt.Keep();
        var form = new FormUrlEncodedContent([new("data", receipt.data), new("appId", FishTools.gameID)]);
        Web.Post(mUrl, form, (ok, text) =>
        {
            if (!ok)
                Journal.Write("获取数据失败error = " + text);
            QueryOrderCallback(ok ? text : "", receipt, sentBefore);
        });
    }

    static void QueryOrderCallback(string reply, Receipt receipt, bool sentBefore)
    {
        Journal.Write("The receipt's verdict: " + OutsideText.Cut(reply, LongestVerdict));
        if (reply == "success" || (reply == "repeat" && sentBefore && receipt.IsKept))
            receipt.SendTheGoods();
        else if (reply is "repeat" or "error")
        {
            receipt.Drop();
            if (reply == "error")
                AppleTrade.TellOfRefusal();
        }
        else
            AppleTrade.Instance.Await(receipt, "_PayError_NotUninstall");
    }
}
