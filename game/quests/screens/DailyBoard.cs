/// <summary>The day's quests, under the three chests that they lead to.</summary>
public class DailyBoard : Component
{
    /// <summary>
    /// Added to the screen's own depth, so that the reward panel lies above it.
    /// </summary>
    const int RewardAbove = 25;

    /// <summary>
    /// The place in the array is the tier that DailyTiers is asked about.
    /// </summary>
    public DailyChest[] btns = [];
    /// <summary>
    /// A fixed set of rows: quests beyond its length are not shown, and rows beyond the quests are
    /// switched off.
    /// </summary>
    public ViewInner_DailyItem[] _listDailyItem = [];
    public Grid grid;
    public Label lbl_complate;
    public Sprite progress;
    public ViewInner_DailyReward _dailyReward;
    /// <summary>The claimed ones in figures, and what stands there once the day is over.</summary>
    public Node m_goToday, m_goNextStart;
    /// <summary>In place of the quests while the server's day is not known.</summary>
    public Node m_goOnTheWay;

    ISubscriber? subRefresh;

    protected override void OnCreated()
    {
        foreach (var (tier, chest) in btns.Index())
        {
            // Each handler keeps the tier of its own chest, as the loop variable is new in every
            // round.
            chest.m_btn.onPress = (_, isPress) => _OnDailyPress(tier, isPress);
            chest.m_btn.onClick = _ => _OnDailyReward(tier);
        }
    }

    /// <summary>
    /// Listens only while enabled, and OnDisabled ends it, so a hidden board is not redrawn. Open
    /// draws it afresh.
    /// </summary>
    protected override void OnEnabled() => subRefresh = U.L(RenwuSystemManager.RefreshEvent, _ => UpdateGift());

    protected override void OnDisabled() => subRefresh?.Unsubscribe();

    /// <param name="depth">That of the screen on which it stands.</param>
    public void Open(int depth)
    {
        _dailyReward.Node.Get<Panel>("Panel").Depth = depth + RewardAbove;
        _dailyReward.Out();
        UpdateGift();
    }

    public void UpdateGift()
    {
        // No list yet counts as an empty one, which brings up m_goOnTheWay below.
        var quests = RenwuSystemManager.Instance.GetQuestList_CurrDaily() ?? [];
        foreach (var (index, cell) in _listDailyItem.Index())
        {
            cell.Node.Active = index < quests.Count;
            if (cell.Node.Active)
                cell.Init(quests[index], index);
        }
        // Must follow Init, which gives the rows the names they are sorted by.
        grid.Arrange();
        m_goOnTheWay.Active = quests.Count == 0;
        m_goNextStart.Active = RenwuSystemManager.Instance.AreYesterdays;
        m_goToday.Active = !m_goNextStart.Active;

        int claimed = RenwuSystemManager.Instance.DailyClaimed;
        lbl_complate.Text = $"{claimed} / {RenwuSystemManager.QuestsADay}";
        // Without the cast the division would drop the fraction and leave the bar empty until the
        // last quest.
        progress.FillAmount = (float)claimed / RenwuSystemManager.QuestsADay;
        foreach (var (tier, chest) in btns.Index())
            chest.Show(tier);
    }

    void _OnDailyPress(int tier, bool isPress)
    {
        _dailyReward.InitData(DailyTiers.Row(tier));
        // Claimed is asked before reached, because a chest that has been claimed would otherwise
        // still read as one to claim.
        _dailyReward.m_lblPeek.Text = LocalizationFish.Get(DailyTiers.IsClaimed(tier) ? "_DailyReward_03" : DailyTiers.IsReached(tier) ? "_DailyReward_01" : "_DailyReward_02");
        _dailyReward.PressCheck(isPress);
    }

    void _OnDailyReward(int tier)
    {
        // A refused claim ends here, without sound, refresh or panel.
        if (!DailyTiers.Claim(tier))
            return;
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.BookGetItem);
        // Reaches UpdateGift through the subscription, so the chests are redrawn before the panel
        // comes in.
        EventManager.Notify(RenwuSystemManager.RefreshEvent);
        _dailyReward.InitData(DailyTiers.Row(tier), DailyTiers.Factor);
        _dailyReward.m_lblTitle.Text = LocalizationFish.Get("_DailyReward_01");
        _dailyReward.In();
    }
}
