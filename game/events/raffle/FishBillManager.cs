/// <summary>The player's account at the publisher's points service, which owns the balances. Nothing is retried, and a reply that cannot be read changes nothing.</summary>
public sealed class FishBillManager : Component
{
    /// <summary>Values of billState.</summary>
    public const int Off = 0, Ready = 1, Collecting = 2;
    /// <summary>Values of waitingSignState.</summary>
    public const int SignFailed = 0, SignWaits = 1, SignGranted = 2, SignClaimedBefore = 3;
    /// <summary>Yuan.</summary>
    public const float exchangeBillStill = 50;
    public const string NoNetwork = "网络连接失败";
    const string AccountKey = "FISHBILLACCOUNT";
    /// <summary>What the account has earned and surely never heard of.</summary>
    const string UnsentGold = "FISHBILLGOLD", UnsentPoints = "FISHBILLPOINTS";
    const int Success = 101, AlreadyClaimed = 220;
    const int LongestAccount = 128;

    public static FishBillManager instance;
    /// <summary>Raffle gold, bonus fish, and how many of those a draw needs.</summary>
    public static int gold, jfpoint, billPointLimit = 3;
    /// <summary>Phone credit in yuan.</summary>
    public static float bill;
    public static bool isGetUserBillInfo;
    public static int waitingSignState;
    /// <summary>Hears true when the balances are to be written anew as well.</summary>
    public static Action<bool>? billStateChange;

    static string account = "";
    static bool isLost;

    public static int billState =>
        !isGetUserBillInfo || !Device.HasNetwork() || !(FishAdHelper.isOpenBill || NuSdkManager.Instance.isDebug) ? Off
        : jfpoint < billPointLimit ? Collecting
        : Ready;

    static bool IsThere => Edition.Current is { addresses.points: not "", keys.serviceKey: not "" };

    public static string Yuan(float amount) => LocalizationFish.Get("{0}元", BillAwards.Plain(amount));

    public static void Toast(string text) => NuSdkManager.Instance.ShowMessage(text, 1);

    /// <summary>Signs in.</summary>
    /// <param name="userId">The store's; may be empty.</param>
    public static void Request(string userId)
    {
        if (!FishAdHelper.isOpenBill || !IsThere || NuSdkManager.Instance.sdkChannel != NuSdkManager.SDK_CHANNEL.ANDROID)
            return;
        account = Preferences.GetText(AccountKey);
        var request = new Dictionary<string, object> { ["zibappid"] = FishTools.gameID, ["platform"] = 0 };
        if (!string.IsNullOrEmpty(userId))
            request["openid"] = userId;
        if (account != "")
            request["account"] = account;
        AskForResult("user/login", request, Responeload);
    }

    /// <summary>Reports what a catch has earned, and takes the balances that the service answers.</summary>
    public static void RequestUpdateGold(int gold, int jfpoint, bool isFromCdk)
    {
        var (sumOfGold, sumOfPoints) = (gold + Preferences.GetInt(UnsentGold), jfpoint + Preferences.GetInt(UnsentPoints));
        // Taken out before it is sent: an answer that never comes may have counted.
        KeepUnsent(0, 0);
        AskForResult("user/updgold", new { account, gold = sumOfGold, jfpoint = sumOfPoints }, result => TakeBalances(result, isFromCdk),
            () => KeepUnsent(sumOfGold + Preferences.GetInt(UnsentGold), sumOfPoints + Preferences.GetInt(UnsentPoints)));
    }

    /// <summary>On the disk at once, or a sudden end of the game would lose it, or send it twice.</summary>
    static void KeepUnsent(int gold, int points)
    {
        Preferences.Set(UnsentGold, gold);
        Preferences.Set(UnsentPoints, points);
        Preferences.Save();
    }

    static bool TakeBalances(OutsideJson result, bool isFromCdk)
    {
        if (result.WholeInText("gold") is not (>= 0 and var pool) || result.WholeInText("jfpoint") is not (>= 0 and var points)
            || result.NumberInText("amount") is not (>= 0 and <= BillData.LargestAward and var credit))
            return false;
        bool isNew = !isGetUserBillInfo || isLost;
        (FishBillManager.gold, FishBillManager.jfpoint, bill, isGetUserBillInfo, isLost) = (pool, points, credit, true, false);
        billStateChange?.Invoke(isNew || isFromCdk);
        if (isFromCdk)
            Toast("兑换成功");
        return true;
    }

    /// <summary>A draw has had no answer and may have been paid for: until the service says what is left, nothing is.</summary>
    public static void LoseBalances()
    {
        (gold, jfpoint, isLost) = (0, 0, true);
        billStateChange?.Invoke(true);
        RequestUpdateGold(0, 0, isFromCdk: false);
    }

    /// <summary>The rows are taken whatever the code of the reply.</summary>
    public static void RequestConfig() => Ask("user/getdy2config", new { }, reply =>
    {
        foreach (var row in reply.Items("result"))
            BillData.Read(row)?.InitInfo();
        if (reply.Whole("code") != Success)
            NoteFailure("user/getdy2config");
    });

    /// <param name="callBack">Gets the type and the value of the award; nothing when the draw fails.</param>
    public static void RequestOpenBox(int boxIndex, Action<int, float> callBack) => AskForResult("user/openbox", new { account, boxindex = boxIndex }, result =>
    {
        if (result.Whole("gold") is not (>= 0 and var pool) || result.Whole("jfpoint") is not (>= 0 and var points)
            || BillData.ReadAward(result.Part("lottery")) is not var (type, value))
            return false;
        (gold, jfpoint) = (pool, points);
        callBack(type, value);
        if (type == BillData.Credit)
            bill += value;
        billStateChange?.Invoke(true);
        return true;
    });

    /// <summary>Asks for the day's gift of phone credit. The outcome is waitingSignState.</summary>
    public static void RequestSign(float amount)
    {
        waitingSignState = SignWaits;
        Ask("user/qd", new { account, amount }, reply =>
        {
            waitingSignState = reply.Whole("code") switch { Success => SignGranted, AlreadyClaimed => SignClaimedBefore, _ => SignFailed };
            if (waitingSignState != SignGranted)
            {
                Toast(waitingSignState == SignFailed ? NoNetwork : "已领取");
                return;
            }
            bill += amount;
            billStateChange?.Invoke(true);
            ViewTiny_BillGet.Announce(amount);
        });
    }

    protected override void OnCreated() => instance = this;

    static bool Responeload(OutsideJson result)
    {
        if (result.Text("account") is not { Length: > 0 and <= LongestAccount } name)
            return false;
        if (name != account)
            KeepUnsent(0, 0);
        Preferences.Set(AccountKey, account = name);
        if (result.Whole("jfmax") is >= 0 and var limit)
            billPointLimit = limit;
        RequestUpdateGold(0, 0, isFromCdk: false);
        RequestConfig();
        return true;
    }

    /// <param name="take">False when the result is of no use.</param>
    static void AskForResult(string operation, object request, Func<OutsideJson, bool> take, Action? notSent = null) => Ask(operation, request, reply =>
    {
        if (reply.Whole("code") != Success || !take(reply.Part("result")))
            NoteFailure(operation);
    }, notSent);

    /// <summary>A request that fails is answered with a reply without members.</summary>
    /// <param name="notSent">First, when the service has surely heard nothing.</param>
    static void Ask(string operation, object request, Action<OutsideJson> answer, Action? notSent = null) => Web.Get(
        Publisher.Signed(Edition.Current.addresses.points, "/zibsdk/" + operation, Edition.Current.keys.serviceKey, RecordJson.Write(request)),
        (arrived, reply) =>
        {
            if (!arrived && reply == Web.NotSent)
                notSent?.Invoke();
            answer(OutsideJson.Read(arrived ? Publisher.FromBase64(reply) : ""));
        });

    // Not the reply, which holds the account.
    static void NoteFailure(string operation) => Journal.Write("request failed: " + operation, Severity.Warning);
}
