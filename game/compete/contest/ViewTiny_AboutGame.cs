/// <summary>The rules and the prizes of one session.</summary>
public sealed class ViewTiny_AboutGame : OncePopup
{
    public Label m_lblTitle;
    public OnclickEnhance m_btnGoIt, m_btnShowInfo, m_btnShowNomal;
    public Node m_objInfo, m_objNomal;
    /// <summary>By reward tier; the first wears a cup in place of its ranks.</summary>
    public ContestPrize[] m_prizes = [];
    public Label[] m_lblRanks = [];

    GameEntryInfo NomalData = null!;
    /// <summary>The player's time is over, and the ranking is being settled.</summary>
    bool bFawait;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_btnShowInfo.onClick = _ => SetShowState(true);
        m_btnShowNomal.onClick = _ => SetShowState(false);
        m_btnGoIt.onClick = _ => _ShowInfo();
    }

    public void Show(GameEntryInfo data)
    {
        NomalData = data;
        bFawait = data is { GameState: 0, IsToday: true } && Contest.Now > Contest.End && Contest.Now < Contest.End.AddHours(data.RewardDelay);
        Init(data.GameState < 0 ? "_GameEntry_Result" : data.GameState > 0 ? "_GameEntry_NoneOpen" : bFawait ? "_GameEntry_LookRank" : "_GameEntry_NowGoIt");
        m_lblTitle.Text = data.Title;
        UpdateItem();
        SetShowState(true);
        PopUp();
    }

    /// <param name="lbl">What the action is called.</param>
    public void Init(string lbl) => m_btnGoIt.SetText(lbl);

    /// <param name="state">True for the prizes, false for the rules.</param>
    public void SetShowState(bool state)
    {
        m_objInfo.Active = m_btnShowInfo.Node.Find("on").Active = m_btnShowNomal.Node.Find("off").Active = state;
        m_objNomal.Active = m_btnShowNomal.Node.Find("on").Active = m_btnShowInfo.Node.Find("off").Active = !state;
    }

    void UpdateItem()
    {
        int[] bounds = ContestPrize.RankScore;
        foreach (var (tier, prize) in m_prizes.Index())
        {
            prize.Show(ContestPrize.Of(NomalData, tier));
            m_lblRanks[tier].Text = tier == 0 ? "" : LocalizationFish.Get(tier + 1 < bounds.Length ? "_Rank_Num" : "_Rank_ForWard", bounds[tier - 1], bounds[tier]);
        }
    }

    void _ShowInfo()
    {
        Contest.Act(NomalData, bFawait, noRanking: "_GameEntry_NoneData");
        if (NomalData.GameState != 0 || !Contest.IsUsedUp)
            Close();
    }
}
