/// <summary>Decides at the start through which carrier and which shop this build takes money.</summary>
public class SinglePay : SingletonClass<SinglePay>
{
    const float PayLock = 2;

    /// <summary>
    /// Matched by exact text and only against the channel, not the pay type: "nearme.gamecenter"
    /// becomes "oppo", which GetTypeFromFile can then find.
    /// </summary>
    static readonly (string Alias, string Name)[] channelAliases = [("nearme.gamecenter", "oppo"), ("dj.wdj", "wdj"), ("dj.mzw", "mzw"), ("yq", "pyw")];

    /// <summary>
    /// The pay name decides in the iOS and single builds, the channel name the shop in the merged
    /// ones.
    /// </summary>
    PaySDKType_WithFile _eTypeChannelFromFile, _eTypePayFromFile;
    PayType_Online _eTypeOnline;
    PayType_SanWang _eTypeSanWang;

    public bool IsCanDanjiPay => _eTypeSanWang != PayType_SanWang.nil;
    /// <summary>
    /// Says only that no shop was found: with both types nil it is true while IsCanDanjiPay is
    /// false.
    /// </summary>
    public bool IsOnlyDanjiPay => _eTypeOnline == PayType_Online.nil;
    public bool IsChannelOneCm => _eTypeSanWang == PayType_SanWang.cm && BetaMode.SDKMode == eSDKMode.C_One;
    public bool bChannelOneMM => _eTypeSanWang == PayType_SanWang.mm && BetaMode.SDKMode == eSDKMode.C_One;
    public bool bShowCheseSprite => BetaMode.SDKMode != eSDKMode.C_IOS;
    public bool isMi => _eTypeOnline == PayType_Online.mi;
    public bool IsUc => _eTypeOnline == PayType_Online.uc;
    public bool IsTel => _eTypeSanWang == PayType_SanWang.telcom;
    /// <summary>
    /// Also true when there is no carrier, since telcom alone makes it false.
    /// </summary>
    public bool IsOneCent => !IsTel;
    public bool IsEditor => false;
    public bool IsSDKCharge => false;
    public PayType_Online OnlinePayType => _eTypeOnline;

    /// <summary>
    /// Only names are compared, so "CM" gives cm, while null, an unknown name or a number such as
    /// "3" gives max.
    /// </summary>
    public static PaySDKType_WithFile GetTypeFromFile(string? text) => Enum.GetValues<PaySDKType_WithFile>()
        .FirstOrDefault(type => $"{type}".Equals(text, StringComparison.OrdinalIgnoreCase), PaySDKType_WithFile.max);

    /// <summary>
    /// Both names must be parsed before the mode's method runs, because that method reads them from
    /// the fields.
    /// </summary>
    public void Init(string strSDKType, string strSDKChannel)
    {
        _eTypePayFromFile = GetTypeFromFile(strSDKType);
        // Without an alias the default tuple has a null Name, so the channel's own text is kept.
        _eTypeChannelFromFile = GetTypeFromFile(channelAliases.FirstOrDefault(one => one.Alias == strSDKChannel).Name ?? strSDKChannel);
        Action choose = BetaMode.SDKMode switch
        {
            eSDKMode.C_IOS => _Init_IOS,
            eSDKMode.C_One => _Init_AOne,
            eSDKMode.A_MergeOne => _Init_A_MergeOne,
            _ => _Init_A_MergeAll,
        };
        choose();
        // Comes after the choice, so that the plugin is given the final pair and not the initial
        // values.
        if (BuildManager.OnPlatform() != PlayPlatform.IOS)
            SingleAndroidPluginSdk.Instance.InitPayType(_eTypeSanWang, _eTypeOnline);
    }

    /// <summary>Charges a billing index by SMS.</summary>
    /// <param name="CallBack">Gets 0 for paid.</param>
    public void Pay(int payIdx, Action<int> CallBack)
    {
        // In the editor the callback gets 0 before this method returns, and the SDK is not called.
        ViewMask.LockSecond(PayLock);
        if (BuildManager.IsEditor())
            CallBack(0);
        else
            SDK.Instace.Pay(payIdx, CallBack);
    }

    public void _Init_IOS() => (_eTypeSanWang, _eTypeOnline) = (PayType_SanWang.nil, Namesake<PayType_Online>(_eTypePayFromFile));

    /// <summary>
    /// Sets the carrier alone and leaves the shop as it was.
    /// </summary>
    public void LoadType_All() => _eTypeSanWang = Namesake<PayType_SanWang>(GetSanWangType_FromAll());

    // The name is a carrier's or a shop's, so one of the two stays nil.
    void _Init_AOne()
    {
        (_eTypeSanWang, _eTypeOnline) = (Namesake<PayType_SanWang>(_eTypePayFromFile), Namesake<PayType_Online>(_eTypePayFromFile));
        if (_eTypePayFromFile is PaySDKType_WithFile.all or PaySDKType_WithFile.max && DebugSwitch.PayLog)
            Journal.Write("单包sdk类型解析发现 , allSDKType.");
    }

    // One carrier is built in, and serves only its own customers.
    void _Init_A_MergeOne()
    {
        // The range leans on the enum's order, where cm, mm, union and telcom are neighbours; a
        // name inserted among them would pass too. Any other name leaves both types untouched, the
        // shop included.
        if (_eTypePayFromFile is not (>= PaySDKType_WithFile.cm and <= PaySDKType_WithFile.telcom))
            return;
        // A cm build keeps cm when the phone reports "123"; with "456" the carrier is nil, and the
        // shop is still set below.
        _eTypeSanWang = _eTypePayFromFile == GetSanWangType_FromAll() ? Namesake<PayType_SanWang>(_eTypePayFromFile) : PayType_SanWang.nil;
        _eTypeOnline = Namesake<PayType_Online>(_eTypeChannelFromFile);
    }

    void _Init_A_MergeAll()
    {
        // The pay name plays no part here: the carrier comes from the SIM card alone.
        LoadType_All();
        _eTypeOnline = Namesake<PayType_Online>(_eTypeChannelFromFile);
    }

    /// <summary>The carrier of the phone's SIM card.</summary>
    static PaySDKType_WithFile GetSanWangType_FromAll()
    {
        // Stays null if the guarded call assigns nothing, and the switch then answers nil.
        string? segment = null;
        PhoneGuard.Try("GetPhoneModel", () => segment = SingleAndroidPluginSdk.Instance.AndriodPluginSdk.GetPhoneModel());
        Journal.Write("获取到的手机号段:" + segment);
        return segment switch
        {
            "123" => PaySDKType_WithFile.cm,
            "456" => PaySDKType_WithFile.union,
            "789" => PaySDKType_WithFile.telcom,
            _ => PaySDKType_WithFile.nil,
        };
    }

    /// <summary>Nil where there is none.</summary>
    static T Namesake<T>(PaySDKType_WithFile type) where T : struct, Enum => Enum.TryParse($"{type}", out T same) ? same : default;
}
