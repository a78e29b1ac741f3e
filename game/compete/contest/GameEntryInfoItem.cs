/// <summary>One session in the list. A tap beside its button opens the details.</summary>
public sealed class GameEntryInfoItem : IViewItem
{
    public Label m_lblTitle, m_lblTime, m_lblState, m_lblTimer;
    public Sprite m_uspIcon, m_uspPlace;
    public OnclickOriginal m_btnRow, m_btnGo, m_btnInfo;

    /// <summary>
    /// Null until Init. OnFrame gets by before that because awaited is null as well.
    /// </summary>
    GameEntryInfo session = null!;
    /// <summary>What it counts down to: the closing, or the prizes.</summary>
    DateTime? awaited;
    /// <summary>
    /// The game time at the last drawing, which lets OnFrame skip frames in which the clock hasn't
    /// moved.
    /// </summary>
    string? shownTime;

    /// <summary>Finished, with the prizes still to come.</summary>
    bool bFawait => session.GameState < 0 && awaited != null;

    protected override void OnCreated()
    {
        m_btnRow.onClick = _ => SingleView<ViewTiny_AboutGame>.Instance.Show(session);
        // Both buttons do the same: Contest.Act decides by the state at the time of the press.
        m_btnGo.onClick = m_btnInfo.onClick = _ => Contest.Act(session, bFawait, noRanking: Contest.NetError);
    }

    public void Init(GameEntryInfo data)
    {
        session = data;
        // A closing at 12:00 with a delay of 30 puts the prizes at 12:30. Only a session finished
        // today can still wait for them.
        var prizes = data.Closing.AddMinutes(data.RewardDelay);
        (string ground, string state, awaited) = data.GameState switch
        {
            0 => ("ing", "_GameEntry_GameIng", data.Closing),
            > 0 => ("noneOpen", "_GameEntry_NoneOpen", null),
            _ when data.IsToday && Contest.Now < prizes => ("ing", "_GameEntry_GameOver", prizes),
            _ => ("overBg", "_GameEntry_GameOver", (DateTime?)null),
        };
        m_uspIcon.SpriteName = ground;
        // An unknown kind gets the jewel icon, just as ContestPrize.Read counts it as jewels.
        m_uspPlace.SpriteName = data.GameIcon is ContestPrize.OnlyGold or ContestPrize.Both ? data.GameIcon : ContestPrize.OnlyJewels;
        m_lblTitle.Text = data.Title;
        m_lblState.Text = LocalizationFish.Get(state);
        // The hours give way to the countdown while there is one.
        m_lblTime.Text = awaited == null ? GameEntry.Hours(data.IsToday, data.StartTime, data.EndTime) : "";
        m_btnInfo.SetText(data.GameState < 0 ? "_GameEntry_Result" : "_GameEntry_LookFor");
        ShowTime();
    }

    protected override void OnFrame()
    {
        if (awaited != null && shownTime != User.m_strGameTime)
            ShowTime();
    }

    void ShowTime()
    {
        shownTime = User.m_strGameTime;
        m_lblTimer.Text = awaited is not { } moment ? ""
            : LocalizationFish.Get(bFawait ? "_Contest_PrizesIn" : "_Contest_ClosesIn", VemuUtil.TimeLock(moment, Contest.Now, inMatch: false));
        // Worked out again whenever the clock moves, so that entering gives way to the ranking
        // once the player's own minutes are used up. A session still to come shows neither button.
        m_btnGo.Node.Active = session.GameState == 0 && !Contest.IsUsedUp;
        m_btnInfo.Node.Active = session.GameState <= 0 && !m_btnGo.Node.Active;
    }
}
