/// <summary>Reports each step of an iOS purchase, so that those which stop half-way can be found.</summary>
public sealed class ApplePayTrack : SingletonComponent<ApplePayTrack>
{
    /// <summary>
    /// Each constant must keep its own case in _UploadToServer, or its step is logged as an error
    /// and not sent.
    /// </summary>
    public const string StrEncode = "encode", StrGiveSuc = "finishGiveSuc";
    public const string StrGiveFailedCode2 = "finishGivefailed2", StrGiveFailedCode5 = "finishGivefailed5", StrGiveFailedCodeOther = "finishGivefailedOther";
    const int TestSteps = 5;

    int m_iTestIosPayTime;

    public static void _UploadToServer(string? step, string productId)
    {
        // Taken at the moment of the call, so the jewel and item counts sent with "complete" and
        // with StrGiveSuc can be compared.
        var (player, jewels, items) = (UserInfo.SetData.IPlayerID, Player.m_nJewel, Player.m_listProp.Count);
        string? value = step switch
        {
            "begin" => "begin",
            "complete" => $"completeTranscation :{player}  {productId} jewel: {jewels} equipNum: {items}",
            "failed" => "failedTranscation",
            StrEncode => "encoding",
            StrGiveSuc => $"giveSuc : {player} {productId} jewel: {jewels}  equipNum: {items}",
            StrGiveFailedCode2 => "givefailed , code : 2",
            StrGiveFailedCode5 => "givefailed , code : 5",
            StrGiveFailedCodeOther => "givefailed , code : other",
            "finish" => "finishTranscation",
            _ => null,
        };
        // A missing or unknown step ends here with a warning and sends no event.
        if (value == null)
            Journal.Write("iosPay Error", Severity.Warning);
        else
            GoUtil.Evt("iosPay", value);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SingleIOSPlugin.GetIosNativePayTrack(nameof(_IosPayTrack));
    }

    /// <summary>A step of the native side.</summary>
    public void _IosPayTrack(string text)
    {
        var report = OutsideJson.Read(text);
        // The report reads the player's jewels and bag, so a step that comes before LoadEnd is
        // dropped, not kept for later. A missing id becomes empty text.
        if (UserInfo.LoadEnd)
            _UploadToServer(report.Text("step"), report.Text("id") ?? "");
    }

    /// <summary>
    /// Unlike _IosPayTrack it does not check LoadEnd, so call it only once the player's data is
    /// loaded.
    /// </summary>
    public static void IosPayTrack(string step, string productId) => _UploadToServer(step, productId);

    /// <summary>
    /// The text runs from 1 to TestSteps and starts over: a counter of 4 gives 5, and 5 gives 1.
    /// </summary>
    public void TestIosPayTrack() => _IosPayTrack($"{m_iTestIosPayTime++ % TestSteps + 1}");
}
