// The talk with the payment server.
public sealed partial class HttpPaymentCtrl
{
    public const string OrderPath = "/androidPayment/order/api.htm";
    const int NoLimit = int.MaxValue;
    /// <summary>Seconds that an answer may take, and the least between two attempts.</summary>
    const double AttemptSeconds = 3.1;

    static bool HasServer => Edition.Current.addresses.payment != "";

    /// <summary>"2.5" is 2005, and "2.15" is 2015.</summary>
    public static int GetIntApkVer(string version) =>
        version.Split('.') is [var major, var minor, ..] && int.TryParse($"{major}0{minor.PadLeft(2, '0')}", out int number) ? number : 0;

    /// <summary>Without a code the record goes bare.</summary>
    public static string WriteReqCommon(string code, ReqRes content) => RecordJson.Write(code == "" ? content : new HttpReq { code = code, content = content });

    /// <summary>Sends a request until its judge is content or its repeats are spent. Without a server it ends at once.</summary>
    /// <param name="actUseRes">Gets the reply, or null for none that can be read; true asks again.</param>
    /// <param name="iWhileCount">How many attempts may follow the first.</param>
    public static Steps Req_RunIt<T>(string code, ReqRes req, Func<T?, bool> actUseRes, int iWhileCount, string path = OrderPath) where T : ReqRes
    {
        for (int left = iWhileCount; HasServer && left >= 0; left--)
        {
            double due = Clock.RealTime + AttemptSeconds - 0.001;
            (bool answered, T? reply) = (false, null);
            var request = PostRequest(path, WriteReqCommon(code, req), text => (answered, reply) = (true, text == null ? null : RecordJson.Read<HttpRes<T>>(text)?.content));
            yield return Until(() => answered || Clock.RealTime >= due);
            request.Drop();
            if (answered)
            {
                if (!actUseRes(reply) || left == 0)
                    yield break;
                yield return Until(() => Clock.RealTime >= due);
            }
            else if (left == 0)
            {
                Journal.Write("Res->TimeOut(3s). nullAct  reqCode:" + code);
                actUseRes(null);
            }
            else
                Journal.Write("Res->TimeOut(3s). AutoReTry->Go reqCode:" + code);
        }
    }

    static Request PostRequest(string path, string body, Action<string?> callback) =>
        Web.Post(Edition.Current.addresses.payment + path, Web.Json(body), (ok, text) => callback(ok ? text : null));

    static Func<T?, bool> UntilAnswered<T>(Action<T> use) where T : ReqRes => reply =>
    {
        if (reply != null)
            use(reply);
        return reply == null;
    };

    /// <summary>Tells the server that an order is delivered.</summary>
    /// <param name="type">The carrier that has billed it; 0 for none.</param>
    void _UpdateOrderState(string orderId, int price, string productId, int state, int type = 0) => StartRoutine(Req_RunIt<HttpPayRes03>("PP0003", new HttpPayReq03
    {
        appVersion = GetIntApkVer(BuildManager.GetVersion()),
        level = Player.m_nLevel,
        orderId = orderId,
        price = price,
        productId = productId,
        smsId = type,
        state = state,
    }, _ => false, NoLimit));
}
