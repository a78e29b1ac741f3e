// Some of the older stores sell only to a player who is logged in with them.
public sealed partial class HttpPaymentCtrl
{
    const float PaySpinnerSeconds = 2;
    /// <summary>
    /// The only code in a Muzhiwan reply that counts as a yes; any other is passed on as false.
    /// </summary>
    const int MzwTokenValid = 1;

    static string urlMZ => Address.Join(Edition.Current.addresses.payment, "/androidPayment/meizu/validSession.htm");

    /// <summary>
    /// Calling one of these asks and pays nothing yet: CheckLogin is an iterator, so its body
    /// starts only when a routine runs the returned steps.
    /// </summary>
    public static Steps SpecialMICheckLogin(PayAttr attr) => CheckLogin(PayType_Online.mi, attr);
    public static Steps SpecialQiHooCheckLogin(PayAttr attr) => CheckLogin(PayType_Online.qihoo, attr);
    public static Steps SpecialMeizuCheckLogin(PayAttr attr) => CheckLogin(PayType_Online.mz, attr);
    public static Steps SpecialHtcCheckLogin(PayAttr attr) => CheckLogin(PayType_Online.htc, attr);
    public static Steps SpecialMzwCheckLogin(PayAttr attr) => CheckLogin(PayType_Online.mzw, attr);
    public static Steps SpecialPywCheckLogin(PayAttr attr) => CheckLogin(PayType_Online.pyw, attr);
    public static Steps SpecialLtblCheckLogin(PayAttr attr) => CheckLogin(PayType_Online.ltbl, attr);
    public static Steps SpecialQQ_YYB_CheckLogin(PayAttr attr) => CheckLogin(PayType_Online.qq_yingyongbao, attr);
    public static Steps SpecialVivoCheckLogin(PayAttr attr) => CheckLogin(PayType_Online.vivo, attr);
    public static Steps HuaweiCheckLogin(PayAttr attr) => CheckLogin(PayType_Online.huawei, attr);

    /// <param name="done">Never hears anything in the editor, or of a store without accounts.</param>
    public static void TryLogin(Action<bool> done)
    {
        // Returns without calling done, so a caller that waits for it needs a time limit of its
        // own, as CheckLogin has.
        if (BuildManager.IsEditor() || OlderAccount.Of(SDK.Instace.EPayTypeOnline) is not { } account)
            return;
        account.Login((state, text) =>
        {
            // Runs for every state, the untold one too, and before done, so that what it keeps is
            // in place when the caller hears of the login.
            account.Keep?.Invoke(state, text);
            if (state != account.Untold)
                done(state == 0);
        });
    }

    public static string ConvertReqData(HttpLoginCheckMZReq request) => $"{request.uid}&{request.sessionId}";

    /// <summary>Asks the payment server whether a Meizu login is real.</summary>
    public Routine LoginCheckMZ(string uid, string sessionId, Action<bool> done) => StartRoutine(Req_RunItMZ(new() { uid = uid, sessionId = sessionId }, done));

    /// <summary>Asks the store's own service whether a Muzhiwan token is real.</summary>
    public Routine LoginCheckMzw(string token, string appkey, Action<bool> done) => StartRoutine(Req_RunItMzw(new() { token = token, appkey = appkey }, done));

    /// <summary>Pays for a player who is logged in. Any other is only logged in, and has to buy again.</summary>
    static Steps CheckLogin(PayType_Online store, PayAttr order)
    {
        // The store needs an entry in OlderAccount with IsMarked and Pay set; a null in any of
        // them throws here or just below.
        var account = OlderAccount.Of(store)!;
        if (account.IsMarked!())
        {
            ViewMask.LockCircleTime(PaySpinnerSeconds);
            account.Pay!(order, OnPayAnswer);
            yield break;
        }
        bool answered = false;
        // Real time bounds the wait: with a Wait of 10, a login begun at second 100 is given up at
        // 110.
        double due = Clock.RealTime + account.Wait;
        ViewMask.LockCircle(true);
        // Any answer ends the wait, a refusal as well, since the result is ignored and IsMarked
        // decides at the next purchase. If Try returns false, there is no wait at all.
        if (PhoneGuard.Try(nameof(TryLogin), () => TryLogin(_ => answered = true)))
            yield return Until(() => answered || Clock.RealTime >= due);
        ViewMask.LockCircle(false);

        void OnPayAnswer(int state, string orderId)
        {
            if (account.Expired is { } expired && state == expired.State)
            {
                // Must come before the new CheckLogin, which asks IsMarked again: were the mark
                // still there, the same order would go straight back to Pay with the expired
                // login.
                expired.Forget();
                PreStart.GoCoroutine(CheckLogin(store, order));
            }
            else
                Instance._SDkCallBack(state, orderId);
        }
    }

    static Steps Req_RunItMZ(HttpLoginCheckMZReq request, Action<bool> done) => AskOnce<HttpLoginCheckMZRes>(answer => PostRequestMZ(request, answer), "_Varify_LoginFailed", reply =>
    {
        // A missing or unreadable check counts as false: "True" passes, "1" does not.
        bool isReal = bool.TryParse(reply.check, out bool verdict) && verdict;
        // Stored before done is called, so the listener can already use it; a refusal leaves an
        // earlier uid as it was.
        if (isReal)
            AndroidPaymenyMeizu.MeiZuUid = request.uid;
        done(isReal);
    });

    static Steps Req_RunItMzw(HttpLoginCheckMzwReq request, Action<bool> done) => AskOnce<HttpLoginCheckMzwRes>(answer => PostRequestMzw(request, answer), "_Varify_LoginFailed", reply =>
    {
        if (reply.code == MzwTokenValid)
            AndroidPaymentMzwPlugin.MzwToken = request.token;
        done(reply.code == MzwTokenValid);
    });

    static void PostRequestMZ(HttpLoginCheckMZReq request, Action<bool, string> answer) =>
        Web.Post(urlMZ, new FormUrlEncodedContent([new("uid", request.uid), new("sessionId", request.sessionId)]), answer);

    /// <summary>
    /// The query is put together by hand, so both values are escaped: a token "a+b" goes out as
    /// "a%2Bb", and an "&amp;" cannot split it.
    /// </summary>
    static void PostRequestMzw(HttpLoginCheckMzwReq request, Action<bool, string> answer) => Web.Get(Address.Join(Edition.Current.addresses.mzwUser,
        $"/oauth2/getuser.php?token={Uri.EscapeDataString(request.token)}&appkey={Uri.EscapeDataString(request.appkey)}"), answer);
}
