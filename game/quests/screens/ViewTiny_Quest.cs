/*
 * Shows one main quest as a queued pop-up and carries out its claim or its skip. ShowIt_Main
 * stores the quest and joins ViewQueue, whose turn runs Act_QueueIn to fill the view and let it
 * appear. Claim and skip both go through QuestClaim.Send, and their callbacks call Finish to
 * record the result before the view closes or is redrawn. Out then invokes Act_QueueOut and
 * refreshes the screen below. These steps share CurrentQuest, so ShowIt_Main has to come before
 * them.
 */
using static QuestAndAchievementCommon;

/// <summary>One main quest in its giver's words: to read, to claim, or to skip for jewels.</summary>
public partial class ViewTiny_Quest : StorePopup, QueueTiny
{
    const int Depth = 40;
    const float ShowAfter = 0.2f, CloseAfter = 0.5f, SkipLock = 0.5f;
    const float StampAfter = 0.6f, StampAfterSkip = 0.3f, StampLock = 0.1f;
    const string CopperKeyQuest = "Q01010", BootsQuest = "Q01006";
    const int CopperKeyLesson = 1, BootsLesson = 2;

    public OnclickEnhance m_btnMainReward, m_btnMainConfirm, m_btnClose, m_btnSkip, m_btnCloseBoard;
    public Node m_goViewMain, m_goViewDaily, m_goCompleteTag;

    ViewTiny_Common m_viewConfirm;
    ISubscriber? subRefresh;

    public RenwuItem CurrentQuest { get; private set; } = null!;
    public ActionDefault? Act_QueueOut { get; set; }

    /// <summary>
    /// Follows the button that _BtnsInfo has left visible, so Enter claims a claimable quest and
    /// otherwise closes.
    /// </summary>
    public override ClickDad? EnterButton => m_btnMainReward.Node.Active ? m_btnMainReward : m_btnMainConfirm;

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnMainReward.onClick = _ => _OnReward();
        m_btnMainConfirm.onClick = m_btnClose.onClick = m_btnCloseBoard.onClick = _ => CloseIt();
        m_btnSkip.onClick = _ => _OnQuestSkip();
        // Only a refresh whose first argument equals DailyRefresh swaps the view. An empty
        // argument list or another first value is ignored.
        subRefresh = U.L(RenwuSystemManager.RefreshEvent, args =>
        {
            if (args is [RenwuSystemManager.DailyRefresh, ..])
                _DailyQuestClick();
        });
    }

    protected override void OnDestroyed() => subRefresh?.Unsubscribe();

    /// <summary>It waits its turn, and only once.</summary>
    public void ShowIt_Main(RenwuItem data)
    {
        if (CurrentQuest != null)
            return;
        CurrentQuest = data;
        ViewQueue.Add(this);
    }

    public Steps Act_QueueIn()
    {
        using (ViewMask.Hold())
        {
            yield return NextFrame;
            _ViewSetOfMain();
            // The stamp waits 0.6 s and the view 0.2 s, so the stamp lands about 0.4 s after the
            // pop-up has appeared.
            if (CurrentQuest.IsComplete)
                StartRoutine(PlayAnima(StampAfter));
            yield return Seconds(ShowAfter);
        }
        // The pop-up may have been destroyed during the waits above, and must not appear then.
        if (this != null)
            Appear(Depth);
    }

    public override void In()
    {
        base.In();
        FishAdHelper.instance.ShowBanner();
    }

    public override void Out()
    {
        base.Out();
        Act_QueueOut?.Invoke();
        FishAdHelper.instance.HideBanner();
        ViewX_QQQuest.MainQuestTag(CurrentQuest.IsComplete ? XQuestState.Null : XQuestState.WaitComplete);
        if (CurrentQuest.IsComplete)
            QuestUICtrl.Instance.OnCompleteMain();
        ShowWhatIsWanted();
    }

    /// <summary>A finished quest leaves no choice: it would only come again.</summary>
    public override void OnTinyEscape()
    {
        // Once the daily board has taken the quest's place, m_goViewMain is inactive and escape
        // only closes.
        if (CurrentQuest.IsClaimable && m_goViewMain.Active)
            _OnReward();
        else
            CloseIt();
    }

    void CloseIt()
    {
        // When Leave refuses, nothing is written: neither the hints nor the read mark.
        if (!Leave())
            return;
        LeaveHints();
        QuestUICtrl.MarkRead(CurrentQuest);
    }

    void _OnReward()
    {
        if (!CurrentQuest.IsClaimable)
            return;
        QuestClaim.Send(CurrentQuest, 0, "QuestFinish", () =>
        {
            Finish();
            StartRoutine(_WaitClose());
        });
    }

    Steps _WaitClose()
    {
        using (ViewMask.Hold())
        {
            yield return Seconds(CloseAfter);
        }
        CloseIt();
    }

    void _OnQuestSkip()
    {
        // An open confirm box or a finished quest blocks another skip, which would ask for the
        // price again.
        if (m_viewConfirm != null || CurrentQuest.IsComplete)
            return;
        int price = CurrentQuest.Data.m_iCompleteByCash;
        m_viewConfirm = ViewTiny_Common.InstantiateIt();
        m_viewConfirm.ContentPrice("_TaskSkip", price);
        m_viewConfirm.ActJudge1 = (box, yes) =>
        {
            if (!yes)
            {
                box.Hide();
                return;
            }
            ViewMask.LockSecond(SkipLock);
            QuestClaim.Send(CurrentQuest, price, "QuestSkip", _OnQuestSkipComplete);
        };
        m_viewConfirm.Show();
    }

    void _OnQuestSkipComplete()
    {
        m_viewConfirm.Hide();
        Finish();
        // The pop-up stays open after a skip, so its words, rewards and buttons are written anew
        // for the completed quest.
        _ViewSetOfMain();
        StartRoutine(_CompleteEffect());
    }

    /// <summary>All that is saved together with the pay.</summary>
    void Finish()
    {
        // Each lesson begins with its own quest, and only while the user info does not yet report
        // it as done.
        if (CurrentQuest.Id == CopperKeyQuest && !UserInfo.VeMu_BronzeKeyOwarida)
            User.SaveTutorialKBK(CopperKeyLesson, LessonLifeCycle.Begin);
        if (CurrentQuest.Id == BootsQuest && !UserInfo.VeMu_BootsOwarida)
            User.SaveTutorialKBK(BootsLesson, LessonLifeCycle.Begin);
        User.AppendFirstEnter(CurrentQuest.Id);
        // The quest is complete by now, so this clears the hints that it left while running.
        LeaveHints();
        RenwuSystemManager.Instance.CountWhatIsThere();
    }

    /// <summary>Tells shop, smith and chests what the quest asks for. The first two give it for free. What another water's quest has left there stays.</summary>
    void LeaveHints()
    {
        var row = CurrentQuest.Data;
        bool runs = !CurrentQuest.IsComplete;
        // A running quest writes its target, a finished one an empty string. For an upgrade quest
        // whose parameter is 3, the count is 3 while it runs and 0 afterwards. A quest that fits
        // none of the three branches touches no hint.
        string wanted = runs ? row.m_strPerformTarget : "";
        if (CurrentQuest.Is(QuestType_Item, QuestCondition_Buy))
            Player.m_strBuyId = wanted;
        else if (CurrentQuest.Is(QuestType_Item, QuestCondition_Upgrade))
            (Player.m_strUpGradeId, Player.m_iUpGradeCount) = (wanted, runs ? Number(row.m_strPerformParam) : 0);
        else if (row.m_strCategory == QuestType_Box)
            (Player.m_bChestGuide, Player.m_strOpenChestId) = (runs, runs ? row.m_strPerformCondition : "");
    }

    /// <summary>The screen below has new goods, and new marks.</summary>
    void ShowWhatIsWanted()
    {
        RenwuSystemManager.Instance.TryMark();
        if (UISceneManager.IsBagOrStore)
            ViewTiny_Bag.Instance.RefreshViewChange();
        if (!UISceneManager.IsInGame || !ViewInner_InGameAction.Instance.IsAtRest)
            return;
        var spot = ViewInner_InGameAction.Instance;
        spot.UpdateEquipItem();
        if (CurrentQuest is { IsComplete: false, Data.m_strPerformCondition: QuestCondition_Buy })
            spot.GuideInGameShow(CurrentQuest.Id);
        else
            spot.TryMark();
    }

    Steps PlayAnima(float after)
    {
        yield return Seconds(after);
        m_goCompleteTag.Active = true;
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.Record);
    }

    Steps _CompleteEffect()
    {
        using (ViewMask.Hold())
        {
            // Waits for the stamp at 0.3 s and then 0.1 s more, so the mask is held for about 0.4
            // s.
            yield return StartRoutine(PlayAnima(StampAfterSkip));
            yield return Seconds(StampLock);
        }
    }

    /// <summary>A daily quest was claimed while this was open: the day's board takes the quest's place, and keeps itself up to date.</summary>
    void _DailyQuestClick()
    {
        // Later daily refreshes end here; without this each of them would make a further board.
        if (!m_goViewMain.Active)
            return;
        (m_goViewMain.Active, m_goViewDaily.Active) = (false, true);
        Resources.Make("UI/Quests/DailyBoard", m_goViewDaily.Find("board")).Get<DailyBoard>().Open(mPanel.Depth);
    }
}
