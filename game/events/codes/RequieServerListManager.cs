/// <summary>The standing client of the publisher's gift-code service. It serves one code at a time.</summary>
public sealed class RequieServerListManager : SingletonComponent<RequieServerListManager>
{
    const int Attempts = 3;

    /// <summary>Of the last code that was redeemed: the count for each id.</summary>
    public Dictionary<string, string> rewardDic = [];

    string _fileName = "";
    LoadCallBack? _loadHandler;
    Request? www;
    bool isStartCdn;
    int cout;

    public delegate void LoadCallBack(object[] args);

    /// <param name="callback">Runs once, and only when the code is redeemed.</param>
    public void LoadURLContent(string code, LoadCallBack callback) =>
        (cout, _fileName, _loadHandler, isStartCdn) = (0, GiftCodes.AddressFor(GiftCodes.Content(code, Device.InstallId)), callback, Publisher.IsThere);

    public List<exchangeitem> Lines(Func<string, string> itemOf) =>
        [.. rewardDic.Select(pair => new exchangeitem { id = itemOf(pair.Key), total = GiftCodes.Count(pair.Value) })];

    // A slow answer is waited for: asked a second time, the service would call the code used.
    protected override void OnFrame()
    {
        if (!isStartCdn || www != null)
            return;
        if (cout < Attempts)
            www = Web.Get(_fileName, OnAnswer);
        else
            End("服务器连接异常！请检查网络");
    }

    void OnAnswer(bool arrived, string reply)
    {
        www = null;
        if (arrived)
            Take(GiftCodes.Read(reply, needsResult: false));
        else
            cout++;
    }

    void Take(DataKZCDK? answer)
    {
        if (answer?.state != DataKZCDK.Redeemed)
        {
            End(answer == null ? "_CDK_Exception" : GiftCodes.Refusal(answer.state) ?? "");
            return;
        }
        rewardDic = [];
        foreach (var (id, count) in GiftCodes.Pairs(answer.reward))
            rewardDic[id] = count;
        var handler = _loadHandler;
        _loadHandler = null;
        End("成功激活");
        handler?.Invoke([]);
    }

    void End(string notice)
    {
        isStartCdn = false;
        FaHuoXiTong.Instance.WhenAtEase(() => ViewTiny_Common.InstantiateSimple(notice));
    }
}
