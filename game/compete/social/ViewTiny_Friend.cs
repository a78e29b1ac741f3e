/// <summary>The friends with their gifts of energy; on its other two pages they are removed, and found.</summary>
public sealed class ViewTiny_Friend : OncePopup
{
    const int ApplicantsShown = 3;

    public enum ViewState { Main, MainOfDelete, Recommend }

    public LongList m_list;
    public ViewItem_FriendInfo m_self;
    public TextField m_inputFindUserId;
    public Label m_lblFriendCount, m_lblTodayEnergySendCount;
    public Node m_goFindInfo, m_goBtnParentNormal, m_goBtnParentDelete, m_goLonely;
    public OnclickEnhance m_btnAddFriend, m_btnBackAdd, m_btnFindAndApply, m_btnDeleteFriend, m_btnDeleteEnsure, m_btnDeleteCancel;

    public static ViewTiny_Friend Instance => SingleView<ViewTiny_Friend>.Instance;

    /// <summary>
    /// Changes only in TurnTo, which redraws at once, so the state and the widgets stay in step.
    /// </summary>
    public ViewState _eViewState { get; private set; }
    /// <summary>The ids of the friends who are marked for removal.</summary>
    public HashSet<long> Marked { get; } = [];

    static FriendCtrl Friends => FriendCtrl.Instance;

    /// <summary>
    /// Assigning onClick replaces the handler the button had, and the sound comes before the act.
    /// </summary>
    public static void Bind(ClickDad button, Action act) => button.onClick = _ =>
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.CloseUI1);
        act();
    };

    /// <summary>A request that is not batched.</summary>
    /// <param name="done">What is said when it has worked.</param>
    public static void Send(string code, IEnumerable<long> target, string done)
    {
        // The spinner starts before the request and is ended by the last callback, apart from the
        // outcome. A state other than Success or Unsent shows no message here.
        var spinner = new Spinner();
        SocialCtrl.GoGoGo(code, target, state =>
        {
            if (state == SocialCtrl.Success)
                X.Msg(done, X.Green);
            else if (state == SocialCtrl.Unsent)
                X.Msg(Contest.NetError, X.Red);
        }, () => spinner.End());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Bind(m_btnAddFriend, () => TurnTo(ViewState.Recommend, isInit: true));
        Bind(m_btnBackAdd, () => TurnTo(ViewState.Main, isInit: true));
        Bind(m_btnDeleteFriend, BeginRemoving);
        // Leaving the removal page this way keeps the scroll position, whereas the back key
        // returns to the top.
        Bind(m_btnDeleteCancel, () => TurnTo(ViewState.Main, isInit: false));
        Bind(m_btnDeleteEnsure, RemoveMarked);
        // Set without Bind, so no click sound is played; the button and submitting the text field
        // share one path.
        m_btnFindAndApply.onClick = _ => ApplyById();
        m_inputFindUserId.Submitted += _ => ApplyById();
    }

    public void Show()
    {
        // The page is reset and filled before it pops up, so a reopened window does not start on
        // the page it was left on.
        TurnTo(ViewState.Main, isInit: true);
        PopUp();
    }

    public override void Out()
    {
        base.Out();
        EventManager.Notify("friendclose");
    }

    public override void OnTinyEscape()
    {
        if (_eViewState == ViewState.Main)
            Close();
        else
            TurnTo(ViewState.Main, isInit: true);
    }

    /// <param name="isInit">Scrolls back to the top.</param>
    public void RefreshCurrView(bool isInit)
    {
        // Every refresh drops the marks, even one that keeps the scroll position, so RemoveMarked
        // sends only what was marked since.
        Marked.Clear();
        ShowRows();
        if (isInit)
            m_list.Value = 0;
        m_self.InitSelf(GoUtil.Get_PlayerInfo());
        RefreshLimitInfo();
        m_goFindInfo.Active = m_btnBackAdd.Node.Active = _eViewState == ViewState.Recommend;
        m_self.Node.Active = !m_goFindInfo.Active;
        m_goBtnParentNormal.Active = _eViewState == ViewState.Main;
        m_goBtnParentDelete.Active = _eViewState == ViewState.MainOfDelete;
        // Needs ShowRows to have run, as it reads the new row count. A waiting applicant is a row
        // too, so it hides this even when there are no friends.
        m_goLonely.Active = m_list.Count == 0 && _eViewState != ViewState.Recommend;
    }

    /// <summary>
    /// Callable alone when only the counters change: rows, marks and scroll position stay as they
    /// are.
    /// </summary>
    public void RefreshLimitInfo()
    {
        m_lblTodayEnergySendCount.Text = LocalizationFish.Get("今日还可以送出体力: [6fe8ff]{0}[ffffff]/{1}次", Friends.remainSendEnergy, Friends.maxSendEnergy);
        m_lblFriendCount.Text = LocalizationFish.Get("好友上限:{0}", FriendCtrl.maxFriend);
    }

    void TurnTo(ViewState state, bool isInit)
    {
        _eViewState = state;
        RefreshCurrView(isInit);
    }

    void ShowRows()
    {
        var (applicants, friends, strangers) = (Friends.m_listNewApplyData, Friends.m_listFriendData, Friends.m_listRecommendsData);
        // With 5 applicants and 10 friends, asking is 3 and the list has 13 rows: rows 0 to 2 are
        // applicants, and row 3 shows friends[0], numbered 4.
        int asking = Math.Min(applicants.Count, ApplicantsShown);
        if (_eViewState == ViewState.Recommend)
            m_list.Show<ViewItem_FriendInfo>(strangers.Count, (row, i) => row.InitForRecommend(strangers[i], i + 1));
        else if (_eViewState == ViewState.MainOfDelete)
            m_list.Show<ViewItem_FriendInfo>(friends.Count, (row, i) => row.InitForDelete(friends[i], i + 1));
        else
            m_list.Show<ViewItem_FriendInfo>(asking + friends.Count, (row, i) =>
            {
                if (i < asking)
                    row.InitForNewApply(applicants[i], i + 1);
                else
                    row.InitForMyFriend(friends[i - asking], i + 1);
            });
    }

    void BeginRemoving()
    {
        if (Friends.m_listFriendData.Count == 0)
            X.Msg("您还没有好友呢!", X.Red);
        else
            TurnTo(ViewState.MainOfDelete, isInit: false);
    }

    void RemoveMarked()
    {
        if (Marked.Count == 0)
            X.Msg("请选择需要删除的好友!", X.Red);
        else
            Send("remove", Marked, "已处理");
    }

    void ApplyById()
    {
        // Empty text, letters or a number too large for a long end here without a message.
        if (!long.TryParse(m_inputFindUserId.Text, out long uid))
            return;
        // The first match decides the message, and only an id that passes all three tests is sent.
        // The whole applicant list is searched, including those beyond the three on display.
        if (uid == GoUtil.UID)
            X.Msg("无法申请自己为好友", X.Red);
        else if (Friends.m_listNewApplyData.Exists(one => one.UID == uid))
            X.Msg("您已收到对方的好友请求", X.Red);
        else if (Friends.m_listFriendData.Exists(one => one.UID == uid))
            X.Msg("对方已经是你的好友", X.Red);
        else
            Send("apply", [uid], "申请已发送");
    }
}
