/// <summary>Asks the player of the iOS build for a rating: at most once a day, and never again after a yes or a no.</summary>
public sealed class AppleEvaluate : SingletonComponent<AppleEvaluate>
{
    // The saved state, and the player's answers.
    const int NotRated = 0, Rated = 1, Declined = 2;
    const int Now = 0, Later = 1;
    const int FirstAskingCatch = 5;

    int m_iSuccessTime;

    /// <summary>A catch has been sold, kept or taken.</summary>
    public static void CountCatch()
    {
        if (Instance != null && ++Instance.m_iSuccessTime >= FirstAskingCatch)
            Instance.ReqShow();
    }

    protected override void OnFirstFrame() => InitEvaluate();

    public void InitEvaluate() => SingleIOSPlugin.InitIosEvaluta(Node.Name, nameof(EvaluateCallBack));

    public void ReqShow()
    {
        if (Player.m_iEvaluateState != NotRated)
            return;
        int days = (VemuUtil.ServerDateTime - VemuUtil.StringToDate(Player.m_strLastGuideEvaluateDate)).Days;
        if (days < 0)
            GoUtil.TryServerTime(null);
        else if (days > 0 && UserInfo.SetData.m_bShowCdkAndPingLun)
            SingleIOSPlugin.Evaluate();
    }

    public void EvaluateCallBack(string text)
    {
        int answer = OutsideJson.Read(text).Whole("evaluate") ?? Now;
        Player.m_iEvaluateState = answer switch { Now => Rated, Later => NotRated, _ => Declined };
        if (answer == Later)
            Player.m_strLastGuideEvaluateDate = VemuUtil.strServerDateTime;
    }
}
