using static NuSdkManager;

/// <summary>The screens' one door to the store layer: the login, payments, videos and the banner.</summary>
public sealed partial class FishAdHelper : Component
{
    /// <summary>Seconds in which orders that are confirmed late gather for one pass.</summary>
    const float BudanGap = 0.3f;

    public static FishAdHelper instance;
    /// <summary>The first place has loaded.</summary>
    public static bool isInGame;
    /// <summary>The login has been started, however it ends.</summary>
    public static bool isLogin;

    readonly List<string> budanIds = [];
    Routine? budanCR;

    /// <summary>These stores allow no telephone number of the game's own.</summary>
    public bool needHideTelNumber => Sdk.sdkChannel == SDK_CHANNEL.ANDROID && Sdk.sdkChannelAndroid is SDK_CHANNEL_ANDROID.HUAWEI or SDK_CHANNEL_ANDROID.MI;

    static NuSdkManager Sdk => NuSdkManager.Instance;

    protected override void OnCreated() => instance = this;

    protected override void OnFirstFrame()
    {
        if (Publisher.IsThere)
            Reuestload(AndroidRequest(Sdk.GetChannelStr(), BuildManager.GetVersion(), "0"));
        if (IsOverridden)
            NuSdkManager.isShowAd = isShowAd = overrideShowAd == 1;
        Sdk.onPayAdditional = Budan;
        Node.Add<FishBillManager>();
    }

    /// <summary>Once in a run.</summary>
    public void Login()
    {
        isInGame = true;
        if (isLogin)
            return;
        loginResult = OnLogin;
        Sdk.Login();
        if (Sdk.sdkChannelAndroid == SDK_CHANNEL_ANDROID.EMPTY)
            FishBillManager.Request("");
        isLogin = true;
    }

    /// <param name="callBack">Gets one of the states of PayInfo, and the id of the order.</param>
    public void Pay(PayAttr att, Action<int, string> callBack)
    {
        Journal.Write("FishAdHelper --- Pay");
        if (BetaMode.IsBeta)
        {
            callBack(PayInfo.Paid, att.strOrderId);
            return;
        }
        if (string.IsNullOrEmpty(att.productDescription))
            att.productDescription = "钻石";
        Sdk.Pay(new PayInfo
        {
            amount = att.amount,
            price = att.price,
            description = att.productDescription,
            productName = att.productDescription,
            productId = att.strOrderId,
            goodsId = att.strProductId,
            callBack = callBack,
        });
    }

    /// <summary>The store has confirmed an order late.</summary>
    public void Budan(string orderId)
    {
        if (!budanIds.Contains(orderId))
            budanIds.Add(orderId);
        if (budanCR is not { Done: false })
            budanCR = StartRoutine(BudanLater());
    }

    Steps BudanLater() => PreStart.WaitNet(BeginBudan, BudanGap);

    /// <summary>Hands over all late orders of this run, the earlier ones again: they may have come before the open orders were read.</summary>
    public void BeginBudan()
    {
        if (QueryOrderCtrl.GetInstance() != null)
            budanIds.ForEach(QueryOrderCtrl.GetInstance().CompensationOrder);
    }

    void OnLogin(bool ok, string userId)
    {
        if (!ok && isForceLogin)
            FaHuoXiTong.Instance.WhenAtEase(() => ViewTiny_Common.InstantiateSimple("请登录帐号后继续游戏！", Sdk.Login));
        else
            FishBillManager.Request(ok ? userId : "");
    }
}
