/// <summary>The sessions of one tier, yesterday's first.</summary>
public sealed class ViewTiny_GameEntryInfo : OncePopup
{
    public Label m_lblTier, m_lblGameTitle;
    public Sprite m_spTop;
    public LongList m_list;

    public List<GameEntryInfo> m_ListGameInfo { get; private set; } = [];

    /// <summary>The session that is open, or else the next, or else the last.</summary>
    public int NowOpenGameIdx => m_ListGameInfo.FindIndex(session => session.GameState is 0 or 1) is >= 0 and var open ? open : m_ListGameInfo.Count - 1;

    /// <param name="title">Where the back end takes the player to be.</param>
    public void Init(string title, List<GameEntryInfo> info)
    {
        int tier = (int)TUI_WorldSphere.m_GameEntryType;
        m_lblTier.Text = GameEntry.NameOf(tier);
        m_spTop.SpriteName = GameEntry.m_gameName[tier];
        m_lblGameTitle.Text = RivalRow.Tidy(LocalizationFish.Get(title), characters: 24);
        // False sorts before true, which puts yesterday's sessions ahead of today's; within a day
        // the session number decides.
        m_ListGameInfo = [.. info.OrderBy(session => session.IsToday).ThenBy(session => session.Session)];
        if (info.FindLast(session => session.GameState == 0) is { } open)
            NoteClosing(open.Closing);
        m_list.Show<GameEntryInfoItem>(info.Count, (row, index) => row.Init(m_ListGameInfo[index]));
        // NowOpenGameIdx is a position in the sorted list, so m_ListGameInfo must be set before
        // this; it is -1 when there are no sessions.
        m_list.Value = m_list.ValueOf(NowOpenGameIdx);
    }

    public void Show(ActionDefault? act)
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
        ViewEffectCtrl.Show_TinyA1(this, act);
    }

    protected override void OnPause(bool paused)
    {
        // The time may have moved on during the pause; without an answer the pop-up closes instead
        // of showing sessions whose state may be stale.
        if (!paused)
            Contest.AskTime(noAnswer: CloseIfThere);
    }

    /// <summary>
    /// Notes when the open session closes. Once that moment has passed, it is also taken as the end
    /// of the player's game; until then m_strGameEndTime is left alone.
    /// </summary>
    static void NoteClosing(DateTime closing)
    {
        User.m_strGameOverTime = VemuUtil.DateToStr(closing);
        if (Contest.Now > closing)
            User.m_strGameEndTime = User.m_strGameOverTime;
    }

    void CloseIfThere()
    {
        if (this != null)
            Close();
    }
}
