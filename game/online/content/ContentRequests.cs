// The three things that the game server is asked for over the web. None is asked twice when it fails.

/// <summary>Activities, prices and switches: on every way through the hub.</summary>
public static class HttpActivity
{
    public static void TryActivity()
    {
        if (BetaMode.SDKMode == eSDKMode.C_One && !SinglePay.Instance.IsChannelOneCm)
            ContentRequest.Post<PA0001Response>(URL.ForThisBuild(URL.Activity_Android, URL.Activity_iOS, URL.Activity_AndroidT), "PA0001", URL.HttpATYValue,
                reply => NetReceiver.Instance.Receive_ActivityList("AP0001", reply));
    }
}

/// <summary>The announcements and the ad switches: once, when the game opens.</summary>
public static class HttpBorad
{
    /// <summary>False while the request is under way.</summary>
    public static bool bCanGetGiftState = true;

    public static void _GetBorad()
    {
        if (SinglePay.Instance.IsChannelOneCm || BetaMode.SDKMode is eSDKMode.A_Only4 or eSDKMode.A_MergeOnly4)
            return;
        bCanGetGiftState = false;
        ContentRequest.Post<PAM0001Response>(URL.ForThisBuild(URL.Board, URL.Board_iOS, URL.Board_Test), "PAM0001", URL.HttpBODValue, Take, GoOnWithout);
    }

    static void Take(PAM0001Response reply)
    {
        NetReceiver.Instance.Receive_CallBoardList("BP0001", reply);
        UserInfo.IsRecevieBoard = true;
    }

    static void GoOnWithout() => (bCanGetGiftState, User.firstInGame, UserInfo.IsRecevieBoard) = (true, false, false);
}

/// <summary>The marquee's lines: once, at the end of loading.</summary>
public static class HttpNotice
{
    public static void TryNotice() => ContentRequest.Post<List<PN0001Response?>>(URL.GetNoticeRecvUrl, "PN0001", version: null,
        reply => NetReceiver.Instance.Receive_NoticeList("NP0001", [.. reply.OfType<PN0001Response>()]), GoNoticeHttp.Instance.m_ScrollNotice.Stop);
}

static class ContentRequest
{
    sealed record HttpReqAc(string channelId, string code, string? version);

    /// <param name="fail">Without an address it runs at once.</param>
    public static void Post<TReply>(string url, string code, string? version, Action<TReply> take, Action? fail = null) where TReply : class
    {
        if (url == "")
        {
            fail?.Invoke();
            return;
        }
        Web.Post(url, Web.Json(RecordJson.Write(new HttpReqAc($"{BuildManager.GetChannelId()}", code, version))), (arrived, text) =>
        {
            if (arrived && RecordJson.Read<TReply>(text.Trim()) is { } reply)
                take(reply);
            else
            {
                Journal.Write($"{code} has failed{(arrived ? "" : $": {text}")}");
                fail?.Invoke();
            }
        });
    }
}
