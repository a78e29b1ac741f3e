/// <summary>The clock and the ranking at a contest's water. When the time is up, it cuts the line and sends the player home.</summary>
public sealed class ViewInner_GameEntryInGame : IViewInner
{
    const float SlideSeconds = 0.35f, ListOut = -640, RetrySeconds = 10;

    public OnclickEnhance m_btnSwitchState;
    public LongList m_list;
    /// <summary>The part that slides out for a cast.</summary>
    public Node m_ListObjTm;
    public Node m_objNomalTime, m_objFightTime;
    public Label m_lblTimer, m_lblFightTimer;

    /// <summary>A page may be asked for: none is on its way, and none has failed.</summary>
    bool CnagO = true;
    /// <summary>The box at the end has been shown.</summary>
    bool bFirst;
    /// <summary>
    /// Set when the time request after a pause gets no answer, so that the closing box speaks of a
    /// time error; each return from a pause clears it first.
    /// </summary>
    bool ReturnTimeErro;
    string? shownTime;
    /// <summary>
    /// The User.info list last drawn, compared by reference. Rankings fetched by the button or a
    /// pull do not touch it, so OnFrame leaves them alone until User.info is another list.
    /// </summary>
    List<DataGameEntryRes>? lastHeard;

    public static ViewInner_GameEntryInGame Instance => SingleView<ViewInner_GameEntryInGame>.Instance;

    /// <summary>The ranking from the top, not the part around the player.</summary>
    public bool bShowAll { get; private set; } = true;
    public List<DataGameEntryRes> AllList { get; private set; } = [];

    protected override void OnCreated()
    {
        m_btnSwitchState.onClick = _ => _ClickGetAll();
        m_list.Pulled = AskPage;
    }

    protected override void OnFirstFrame() => StartRoutine(SendWhatWaits());

    public void Show(Node anchor)
    {
        Park(anchor, Vector3.Zero);
        CountDown();
        SetTimeObjState(true);
        Slide(0);
    }

    public void Close()
    {
        SetTimeObjState(false);
        Slide(ListOut);
    }

    /// <param name="bShow">False for the small clock of a fight.</param>
    public void SetTimeObjState(bool bShow) => (m_objNomalTime.Active, m_objFightTime.Active) = (bShow, !bShow);

    protected override void OnFrame()
    {
        if (!Contest.IsPlayed)
        {
            SingleView<ViewInner_GameEntryInGame>.TryKill();
            return;
        }
        if (shownTime != User.m_strGameTime)
            CountDown();
        if (lastHeard != User.info)
            SetRankList(lastHeard = User.info);
        // Runs on each frame after the time is up, until SetCommonInfo sets bFirst.
        if (!VemuUtil.bCanGoFish && !bFirst)
            TimeOut();
    }

    protected override void OnPause(bool paused)
    {
        if (paused)
            return;
        ReturnTimeErro = false;
        Contest.AskTime(noAnswer: () =>
        {
            User.m_strGameEndTime = User.m_strGameTime = "";
            ReturnTimeErro = true;
        });
    }

    /// <summary>A catch that was not counted goes up with the next one. There may be none, so it also goes by itself.</summary>
    Steps SendWhatWaits()
    {
        while (true)
        {
            yield return RealSeconds(RetrySeconds);
            if (Contest.IsOwed && Contest.ResetGameOver)
                Contest.Upload(0, bShowAll);
        }
    }

    void Slide(float x)
    {
        // Show and Close may follow each other within 0.35 seconds; without this, two tweens would
        // pull the node towards 0 and -640 together.
        Tween.KillAll(m_ListObjTm);
        m_ListObjTm.MoveXTo(x, SlideSeconds).With(Ease.OutCubic);
    }

    void CountDown()
    {
        Contest.PlanEnd();
        shownTime = User.m_strGameTime;
        // The first four entries fill the clock, so 0, 4, 3, 2 reads 04:32.
        var digits = VemuUtil.TimeLockInChose(Contest.End, Contest.Now);
        m_lblTimer.Text = m_lblFightTimer.Text = $"{digits[0]}{digits[1]}:{digits[2]}{digits[3]}";
    }

    /// <summary>
    /// While hooking, braking or fighting, the state first goes to LineBreaking, and the box waits
    /// for a later frame on which the action is undisturbed.
    /// </summary>
    void TimeOut()
    {
        if (InGameStateCtrl.GETCurrent is STATE_INGAME.Hooking or STATE_INGAME.Braking or STATE_INGAME.Fighting)
            InGameStateCtrl.SETCurrent = STATE_INGAME.LineBreaking;
        else if (InGameUICtrl.InGameAction.IsUndisturbed)
            SetCommonInfo();
    }

    void SetCommonInfo()
    {
        // Set before the box is made, since OnFrame would otherwise open another one on the next
        // frame.
        bFirst = true;
        // A time error outranks an uncounted catch, and that outranks the plain end.
        var box = ViewTiny_Common.InstantiateSimple(ReturnTimeErro ? "_GameEntry_TimeErro" : Contest.IsOwed ? "_Contest_Unweighed" : "_GameEntry_TimeOver");
        box.TitleText("提示");
        box.Btn1Text("确定");
        // At once, or a cast could begin while the box fades.
        box.ActHide = _ => UI_MainMenu.Instance.GoHome();
    }

    void SetRankList(List<DataGameEntryRes> info)
    {
        AllList = info;
        // At least a page of rows is laid out: with 3 players and a page of 20, rows 3 to 19 get
        // null and show as held by nobody.
        m_list.Show<InGameItem>(Math.Max(info.Count, Contest.PageLength), (row, index) => row.Init(info.ElementAtOrDefault(index)));
        m_list.Value = bShowAll ? 0 : m_list.ValueOf(info.FindLastIndex(row => row.UserID == Contest.UserId));
        m_btnSwitchState.SetText(bShowAll ? "查看我的排名" : "查看全部排名");
    }

    void _ClickGetAll()
    {
        // bShowAll changes only inside the replies, so a failed request leaves the list, the mode
        // and the button's text in agreement.
        if (bShowAll)
            AskMine();
        else
            AskAfter(0, rows =>
            {
                bShowAll = true;
                SetRankList(rows);
            });
    }

    void AskMine()
    {
        var hear = Spinner.Until<string>(reply =>
        {
            if (this == null)
                return;
            // A null or an empty ranking ends here; only the reply GetInfoFail is told as missing
            // data, the rest as a network error.
            if (GoUtil.ReadRanking(reply ?? "") is not { Count: > 0 } rows)
            {
                ViewTiny_Common.InstantiateSimple(reply == "GetInfoFail" ? "_GameEntry_NoneData" : Contest.NetError);
                return;
            }
            bShowAll = false;
            SetRankList(rows);
        });
        GoUtil.TrySendGameEntryInfo((ok, reply) => hear(ok ? reply as string : null), "getMyRank",
            new DataGameEntryZhuce(TUI_WorldSphere.GameEntryName(), Contest.UserId));
    }

    void AskPage(bool next)
    {
        // There is nothing to page from an empty list, in the view around the player, or above
        // rank 1.
        if (!CnagO || !bShowAll || AllList is not [var first, ..] || !next && first.UserRankScore <= 1)
            return;
        CnagO = false;
        AskAfter(next ? AllList[^1].UserRankScore : Contest.PageBefore(first), rows =>
        {
            // A page below must start past the rows held: from rank 1 with 20 rows, at 21 or
            // later. One that starts earlier is dropped and CnagO stays false, which ends the
            // paging. The cast to long keeps the sum from overflowing.
            CnagO = !next || rows[0].UserRankScore >= (long)first.UserRankScore + AllList.Count;
            if (CnagO)
                SetRankList(rows);
        });
    }

    /// <summary>
    /// A null page, or a reply to a killed view, does not reach take; after AskPage, CnagO then
    /// stays false.
    /// </summary>
    void AskAfter(int rank, Action<List<DataGameEntryRes>> take) => GoUtil.TrySendGameEntryGetAll(Spinner.Until<DataGameEntryWithMe>(page =>
    {
        if (this != null && page != null)
            take(page.ResUserInfo);
    }), rank, bToday: true, goScene: true);
}
