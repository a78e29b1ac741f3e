/// <summary>The prize of a finished session. It is paid the moment the pop-up is filled.</summary>
public sealed class ViewTiny_GameEntryGetReward : OncePopup
{
    const string Reason = "GameEntryGet";
    const int LastRankShown = 99_999;

    public Label m_lblMyName, m_lblTitle;
    /// <summary>The digits of the rank, the highest first.</summary>
    public Sprite[] m_spNumList = [];
    public ContestPrize m_prize;

    public void Init(int myRankNum, GameEntryInfo session)
    {
        var prize = ContestPrize.Of(session, ContestPrize.ReturnIdx(myRankNum));
        MsgManager.Instance.AddJewel(Reason, prize.Jewels);
        MsgManager.Instance.AddGold(Reason, prize.Gold);
        m_prize.Show(prize);
        m_lblMyName.Text = RivalRow.Tidy(UserInfo.SetData.m_strName);
        var day = Contest.Now.AddDays(session.IsToday ? 0 : -1);
        m_lblTitle.Text = LocalizationFish.Get("_Contest_OfDay", session.Title, day.Month, day.Day);
        SetNumList(myRankNum);
    }

    public void Show() => PopUp();

    void SetNumList(int rank)
    {
        foreach (var (sprite, digit) in m_spNumList.Zip($"{Math.Clamp(rank, 0, LastRankShown):00000}"))
            sprite.SpriteName = $"reward_{digit}";
    }
}
