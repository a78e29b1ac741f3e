/// <summary>The ranking of one session. A pull past either end fetches the next twenty ranks; sixty are kept.</summary>
public sealed class ViewTiny_GameEntrySession : OncePopup
{
    const int MostHeld = 3 * Contest.PageLength;

    public Label m_lblTitle, m_lblDesc;
    public OnclickEnhance m_btnGo;
    public LongList m_list;
    /// <summary>The player's own line.</summary>
    public ItemScore item;

    GameEntryInfo GameInfoData = null!;
    /// <summary>A page may be asked for: none is on its way, and none has failed.</summary>
    bool CnagO = true;

    public List<DataGameEntryRes> AllList { get; private set; } = [];

    protected override void OnCreated()
    {
        base.OnCreated();
        m_btnGo.onClick = _ => Close();
        m_list.Pulled = AskPage;
    }

    public void Init(DataGameEntryWithMe info, GameEntryInfo data, bool isOver, bool isReward)
    {
        // Set before Hold, whose row callback reads it.
        GameInfoData = data;
        m_lblTitle.Text = data.Title;
        // isOver wins over isReward when both are true.
        m_lblDesc.Text = LocalizationFish.Get(isOver ? "_GameEntry_GameOverWithNone" : isReward ? "_GameEntry_GamePauseWithMe" : "_GameEntry_GameOverWithMe");
        var me = UserInfo.SetData;
        item.Init(new() { UserID = Contest.UserId, UserName = me.m_strName, UserHead = me.m_strAvatar, UserRankScore = info.MyRankScore, UserScore = info.MyScore }, data);
        Hold(info.ResUserInfo);
        m_list.Value = 0;
    }

    public void Show() => PopUp();

    /// <summary>
    /// Replaces the held rows, sorted by rank, and draws at least a page of them; places without a
    /// row get null.
    /// </summary>
    void Hold(IEnumerable<DataGameEntryRes> rows)
    {
        AllList = [.. rows.OrderBy(row => row.UserRankScore)];
        m_list.Show<ItemScore>(Math.Max(AllList.Count, Contest.PageLength), (row, index) => row.Init(AllList.ElementAtOrDefault(index), GameInfoData));
    }

    void AskPage(bool next)
    {
        if (!CnagO || !next && AllList[0].UserRankScore <= 1)
            return;
        // Only Merge sets it again, and only for a page it accepts, so a null or refused page ends
        // the paging in both directions.
        CnagO = false;
        GoUtil.TrySendGameEntryGetAll(Spinner.Until<DataGameEntryWithMe>(page =>
        {
            if (this != null && page != null)
                Merge(page.ResUserInfo, next);
        }), next ? AllList[^1].UserRankScore : Contest.PageBefore(AllList[0]), GameInfoData.IsToday, goScene: false);
    }

    /// <summary>The row at the seam stays in sight.</summary>
    void Merge(List<DataGameEntryRes> page, bool next)
    {
        // A page below must start at least a page after the first held rank: with rank 1 on top,
        // one that starts at 15 is refused. The sum is made in long so that it cannot overflow.
        if (next && page[0].UserRankScore < AllList[0].UserRankScore + (long)Contest.PageLength)
            return;
        // Taken before Hold replaces AllList.
        var seam = next ? AllList[^1] : AllList[0];
        // Where ranks overlap, DistinctBy keeps the row already held, so the seam can still be
        // found afterwards.
        var rows = AllList.Concat(page).DistinctBy(row => row.UserRankScore).OrderBy(row => row.UserRankScore);
        // With 1 to 60 held, a page of 61 to 80 leaves 21 to 80, and the seam, rank 60, moves to
        // index 39.
        Hold(next ? rows.TakeLast(MostHeld) : rows.Take(MostHeld));
        m_list.Value = m_list.ValueOf(AllList.IndexOf(seam));
        CnagO = true;
    }
}
