using static NuSdkManager;

/// <summary>
/// What sets one build apart from another: its store, its switches, and whom it may talk to. The members are the keys of an edition file.
/// The defaults are the game that a player downloads, which has no addresses, keys, phone, store or ads.
/// </summary>
[OutsideSnapshots]
public sealed record Edition
{
    /// <summary>Set before the boot. Read it where it is needed: a static field that keeps one of its values would outlive it in a test.</summary>
    public static Edition Current { get => Chosen.edition; set => Chosen.edition = value; }

    /// <summary>Names the folder of its saves. Only the plain game has none.</summary>
    public string name { get; init; } = "";
    public eSDKMode mode { get; init; } = eSDKMode.C_One;
    public PlayPlatform platform { get; init; } = PlayPlatform.Android;
    public string version { get; init; } = typeof(Edition).Assembly.GetName().Version!.ToString(3);
    public string versionCode { get; init; } = "1";
    public bool dataProtect { get; init; } = true;
    /// <summary>With a single one, all share their pictures, fonts and names.</summary>
    public LangMode langMode { get; init; } = LangMode.MultiLang;

    /// <summary>Empty: the store's name in lower case. Likewise the channel.</summary>
    public string sdkType { get; init; } = "";
    public string channel { get; init; } = "";
    public SDK_CHANNEL_ANDROID store { get; init; } = SDK_CHANNEL_ANDROID.EMPTY;
    public SDK_PLUGIN[] plugins { get; init; } = [];
    /// <summary>For "video", "banner", "insert" and "native": the preferred plug-in, or "" for any. A kind that is absent is off.</summary>
    public Dictionary<string, string> ads { get; init; } = [];

    public bool beta { get; init; }
    public bool contestTest { get; init; }
    public bool debug { get; init; }
    public bool payCent { get; init; }
    public int fixedUserAge { get; init; } = -1;
    public int overrideShowAd { get; init; } = -1;

    /// <summary>Leaderboards and friends.</summary>
    public bool ranking { get; init; }
    public bool contests { get; init; }
    public int championshipLevel { get; init; } = 1000;
    public bool raffle { get; init; }
    public bool otherGames { get; init; }
    public bool remoteSwitches { get; init; }

    public bool testUrls { get; init; }
    public string activityVersion { get; init; } = "";
    public string boardVersion { get; init; } = "";
    public string companyName { get; init; } = "";
    public string[] gmTitles { get; init; } = [];
    public int umengIndex { get; init; }

    /// <summary>The plug-ins' parameters: set, key, text.</summary>
    public Dictionary<string, Dictionary<string, string>> @params { get; init; } = [];
    public Addresses addresses { get; init; } = new();
    public Keys keys { get; init; } = new();

    /// <summary>A client whose address is empty does not start.</summary>
    public sealed record Addresses
    {
        public string socketMain { get; init; } = "";
        public string socketSub { get; init; } = "";
        /// <summary>A host, as is the next.</summary>
        public string probeMain { get; init; } = "";
        public string probeSub { get; init; } = "";
        public string activity { get; init; } = "";
        public string activityIos { get; init; } = "";
        public string activityTest { get; init; } = "";
        public string board { get; init; } = "";
        public string boardIos { get; init; } = "";
        public string boardTest { get; init; } = "";
        public string noticeRecv { get; init; } = "";
        public string noticeRecvTest { get; init; } = "";
        public string noticeSend { get; init; } = "";
        public string noticeSendTest { get; init; } = "";
        public string social { get; init; } = "";
        public string rank { get; init; } = "";
        public string reg { get; init; } = "";
        public string dataCollect { get; init; } = "";
        public string giftStatis { get; init; } = "";
        public string gameEntry { get; init; } = "";
        public string appleSwitch { get; init; } = "";
        public string appleTradeYangBo { get; init; } = "";
        public string appleTradeHuXin { get; init; } = "";
        public string log { get; init; } = "";

        // From here on they are bases, without a slash at the end: the game adds a path.
        public string publisher { get; init; } = "";
        public string pages { get; init; } = "";
        public string crossPromotion { get; init; } = "";
        public string points { get; init; } = "";
        public string payment { get; init; } = "";
        public string orderQuery { get; init; } = "";
        public string iosVerify { get; init; } = "";
        public string mzwUser { get; init; } = "";
        public string payNotify { get; init; } = "";
        public string qihooUser { get; init; } = "";
    }

    /// <summary>An empty key or word switches its feature off. None may reach a log.</summary>
    public sealed record Keys
    {
        /// <summary>As XML.</summary>
        public string rsaPublicKey { get; init; } = "";
        public string serviceSalt { get; init; } = "";
        public string serviceKey { get; init; } = "";
        public string meizuSecret { get; init; } = "";
        public string bundleKey { get; init; } = "";
        public string debugWord { get; init; } = "";
        public string fixedGiftCode { get; init; } = "";
        /// <summary>For experience, gold, jewels, energy and an item.</summary>
        public string[] betaWords { get; init; } = [];
        public string umengAndroid { get; init; } = "";
        public string umengIos { get; init; } = "";
        public string[] umengOlder { get; init; } = [];
        public string[] umengIds { get; init; } = [];
        public string[] dataEyeIds { get; init; } = [];

        public override string ToString() => nameof(Keys);
    }

    // An edition never changes, so snapshots pass it over; which one is in force comes and goes with them.
    static class Chosen
    {
        public static Edition edition = new();
    }
}
