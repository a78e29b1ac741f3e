/// <summary>The iOS purchases whose transaction the game finishes itself: only once the goods are saved, or the receipt is refused.</summary>
public sealed partial class AppleTrade : SingletonComponent<AppleTrade>
{
    // The states of a purchase, and the server's codes.
    const int Purchased = 1, Faild = 2, InDeal = 3;
    const int BadReceipt = 2, GivenBefore = 5;
    const float AnswerSeconds = 5, LostCheckDelay = 2, NextCheckDelay = 30;
    const int LostPayType = 12;

    Routine? nextCheck;

    public string strUrlSerDes => IosProjPlugin.GetProjName == IosProjectName.HuXinYuePian ? URL.AppleTrade_HuXin : URL.AppleTrade_YangBo;

    public static void LockFalse() => ViewMask.LockCircle(false);

    public void LoadAppleProduct() => AppleProducts.InitAppleProducts(AppleProducts.Ids);

    public void IosPayCallBack(string text)
    {
        var purchase = OutsideJson.Read(text);
        if (purchase.Whole("state") is Faild or InDeal)
            LockFalse();
        else if (purchase.Whole("state") == Purchased)
            StartIosVerifyReq(new(purchase.Whole("type") ?? 0, purchase.Text("data") ?? "", purchase.Text("productId") ?? "", purchase.Whole("amount") ?? 0));
    }

    public void IosNetState(string text)
    {
        if (OutsideJson.Read(text).Whole("netState") == 1)
            StartRoutine(PreStart.WaitNet(_CheckOrderLost, LostCheckDelay));
    }

    /// <summary>The store may not have spoken of a purchase by then, or a server not have settled a receipt.</summary>
    public void CheckAgainLater()
    {
        StopRoutine(nextCheck);
        nextCheck = StartRoutine(PreStart.WaitNet(() =>
        {
            HttpPayVerify_Ios.AskAgain();
            _CheckOrderLost();
        }, NextCheckDelay));
    }

    /// <summary>No answer has settled a receipt. The player is told so once in a run.</summary>
    public void Await(Receipt receipt, string message)
    {
        if (!receipt.isTold)
            FaHuoXiTong.Instance.TellThatItWaits(message);
        receipt.isTold = true;
        CheckAgainLater();
    }

    /// <summary>The store has taken money, and its server denies it.</summary>
    public static void TellOfRefusal() => FaHuoXiTong.Instance.WhenAtEase(() => ViewTiny_Common.InstantiateSimple("_PayError_FishHeadach"));

    public void StartIosVerifyReq(IosVerifyReq req) => StartRoutine(Verify(req));

    public void TestIosVerifyReq() => StartIosVerifyReq(new(2, "sample", AppleProducts.Product_Jewel_0, 1));

    /// <summary>The editor has no store, and delivers at once.</summary>
    public void PayResult_Test(IosPayType type) => StartRoutine(FaHuoXiTong.Instance.GivePayResult_Ios(type switch
    {
        IosPayType.ChaoJi_6 => AppleProducts.Product_Tuhao,
        IosPayType.Tuhao_30 => AppleProducts.Product_Jewel_Shibai1,
        IosPayType.TiYanGift => AppleProducts.Product_Gift_Experience,
        IosPayType.ViruZizoGift => AppleProducts.Product_Gift_ViruZizo,
        _ => AppleProducts.JewelIds[(int)type],
    }));

    static void _CheckOrderLost() =>
        SingleIOSPlugin.ApplePay_Query(new() { m_strProductId = "lost", m_nPayType = LostPayType, m_iBuyRMB = -1, m_strProductDesc = "漏单" });

    Steps Verify(IosVerifyReq req)
    {
        // The store speaks of lost orders as soon as the game starts.
        if (!FishAdHelper.isInGame)
            yield return Until(() => FishAdHelper.isInGame);
        ApplePayTrack._UploadToServer(ApplePayTrack.StrEncode, "");
        var receipt = Receipt.Of(req.strEncode, req.strProductId, inTransaction: true);
        // A later check has no spinner of its own.
        if (!receipt.isTold)
            LockFalse();
        bool sentBefore = receipt.IsKept;
        // A yes to what only this run knows of could get lost for good. Unsent, the store brings it up again.
        if (!receipt.Keep())
        {
            Await(receipt, "_PayError_NotUninstall");
            yield break;
        }
        double due = Clock.Time + AnswerSeconds + 0.001;
        Web.Post(strUrlSerDes, Web.Json(req.ToJson()), (ok, text) =>
        {
            if (ok && Clock.Time <= due)
                Settle(req, receipt, RecordJson.Read<IosVerifyRes>(text) ?? new(false, 0), sentBefore);
            else
                Await(receipt, "_PayError_NotUninstall");
        });
    }

    static void Settle(IosVerifyReq req, Receipt receipt, IosVerifyRes answer, bool sentBefore)
    {
        if (answer.success || (answer.code == GivenBefore && sentBefore && receipt.IsKept))
            Accept(req, receipt);
        else if (answer.code is BadReceipt or GivenBefore)
        {
            if (answer.code == BadReceipt)
                TellOfRefusal();
            // Its goods may be among what the disk refuses.
            if (receipt.Drop())
                SingleIOSPlugin.FinishIosTranscation(req.iProductId);
            ApplePayTrack._UploadToServer(answer.code == BadReceipt ? ApplePayTrack.StrGiveFailedCode2 : ApplePayTrack.StrGiveFailedCode5, "");
        }
        else
        {
            ApplePayTrack._UploadToServer(ApplePayTrack.StrGiveFailedCodeOther, "");
            Instance.Await(receipt, "_PayError_FishHeadach");
        }
    }

    static void Accept(IosVerifyReq req, Receipt receipt)
    {
        UserInfo.SetData.m_iPayVersion++;
        if (!receipt.SendTheGoods())
            return;
        SingleIOSPlugin.FinishIosTranscation(req.iProductId);
        ApplePayTrack._UploadToServer(ApplePayTrack.StrGiveSuc, $"{req.iProductId}");
    }

    sealed record IosVerifyRes(bool success, int code);
}
