/// <summary>The store that wants each order signed for the player's account, and whose server is asked whether it was paid.</summary>
public sealed class Uc_Android() : Sdk_Channel_Android("Uc", login: "doLogin", exit: "doExit", age: "getPlayerAge")
{
    const int Polls = 4;
    const float PollGap = 0.1f;

    /// <summary>
    /// Empty until TakeAccount has an account id; while it is empty, Pay refuses every order.
    /// </summary>
    string accountID = "";

    public override void LoginResult(bool isSuccess, string msg)
    {
        // On success msg is sent as the sid. The game hears of the login only from TakeAccount,
        // since An_LoginSuccess leaves this store out.
        if (isSuccess)
            Ask("sidurl", Query(("sid", msg)), TakeAccount);
    }

    public override void Pay(PayInfo info)
    {
        // This must come before any PayFailed, which reaches the payer only through the table of
        // waiting orders.
        Await(info);
        if (accountID == "")
        {
            NuSdkManager.Instance.ShowMessage("登录失败", NuSdkManager.MESSAGE_LONG);
            PayFailed(info.productId);
            return;
        }
        string order = Query(
            (SDKParamKey.CALLBACK_INFO, GetParam("attach")), (SDKParamKey.AMOUNT, info.YuanText), (SDKParamKey.SIGN_TYPE, "MD5"),
            (SDKParamKey.CP_ORDER_ID, info.productId), (SDKParamKey.ACCOUNT_ID, accountID));
        Ask("signurl", order, (ok, signature) =>
        {
            if (!ok)
                DebugLogError("request sign failed: " + signature);
            // Polling starts only when the handler has taken the order. The handler gets yuan as a
            // number, 6 for 600 fen, while the signed query holds the text "6.00".
            if (ok && CallJavaMethod("pay", info.Yuan, info.productId, info.description, info.productName, accountID, signature))
                StartRoutine(Poll(info.productId));
            else
                PayFailed(info.productId);
        });
    }

    void TakeAccount(bool ok, string reply)
    {
        // A failed request or a reply without an id also clears the account of an earlier login.
        accountID = ok ? OutsideJson.Read(reply).Text("accountId") ?? "" : "";
        if (accountID == "")
            DebugLogError("request account failed: " + (ok ? "unreadable" : reply));
        else
            NuSdkManager.loginResult?.Invoke(true, accountID);
    }

    /// <summary>Without a clear yes the order goes on waiting for the phone's own word.</summary>
    Steps Poll(string orderId)
    {
        string key = GetParam("sign");
        if (IsEmptyId(key))
            yield break;
        string query = Publisher.SignedQuery(Publisher.Content(("orderid", orderId)), key);
        for (int i = 0; i < Polls; i++)
        {
            // The pause comes before each question, so four rounds wait 0.4 seconds in all,
            // besides the time of the replies.
            yield return Seconds(PollGap);
            // Null means that no answer has come. A failed request sets empty text, so that the
            // wait below ends then too.
            string? reply = null;
            Ask("orderUrl", query, (ok, text) => reply = ok ? text : "");
            yield return Until(() => reply != null);
            if (OutsideJson.Read(reply).Whole("resultCode") is not { } result)
            {
                DebugLogError("Content is null!!");
                yield break;
            }
            // A result below 1 leads to the next round, until the rounds are used up.
            if (result >= 1)
            {
                // It goes through the manager, as the phone's message does, so that the pause
                // after the order ends and the guards learn the price.
                NuSdkManager.Instance.An_PaySuccess(orderId);
                yield break;
            }
        }
    }

    /// <summary>
    /// The marker of a missing key is kept out of the address; Web.Get then gets an empty one.
    /// </summary>
    void Ask(string addressKey, string query, Action<bool, string> answer) =>
        Web.Get(GetParam(addressKey) is var address && IsEmptyId(address) ? "" : $"{address}?{query}", answer);

    /// <summary>
    /// Only values are escaped: "a&amp;b" becomes "a%26b". Keys are written as they are, in the
    /// order given.
    /// </summary>
    static string Query(params (string Key, string Value)[] pairs) => string.Join('&', pairs.Select(pair => $"{pair.Key}={Uri.EscapeDataString(pair.Value)}"));
}
