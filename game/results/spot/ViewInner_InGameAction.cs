/// <summary>All that stands around the water while nobody fishes, and the pause and return buttons of a cast.</summary>
public sealed partial class ViewInner_InGameAction : IViewInner
{
    const float EntryLock = 0.5f;
    const float ReelAfterScreen = 0.98f, ReelScaleSeconds = 0.5f;
    const float CatchBarDelay = 0.1f;
    const int AboveMask = 8;
    const float m_fActionEntriesDuration = 0.35f, m_fBarEquipDuration = 0.55f;
    /// <summary>How far each bar goes to be out of sight.</summary>
    const float fBarActionEntriesOut_X = -548, BottomOut = -200, fBarEquipOut_x = 325;

    public enum FunctionType { Open, Close }

    public Node m_tmBarActionEntries, m_tmBarBottom, _tmBarEquipParent, m_tmTopEdge;
    public OnclickEnhance m_btnChest, m_btnHandBook, m_btnDiamondShop, m_btnShop, m_btnMap;
    public OnclickEnhance m_btnSign, m_btnPause, m_btnReturn, kzButton;
    public Panel m_panelReturn;
    public Node m_goProtect3Mark;
    public Label m_lblProtect3Text;

    public static ViewInner_InGameAction Instance => SingleView<ViewInner_InGameAction>.Instance;

    public FunctionType eFunctionType { get; private set; } = FunctionType.Close;
    /// <summary>The catch screen is up.</summary>
    public bool _bActiveOnSuccess { get; private set; }
    /// <summary>The bars are out: for a cast, or for another screen.</summary>
    public bool _bInAtiveOnPlay { get; private set; }

    /// <summary>The player stands at the spot and does nothing.</summary>
    public bool IsAtRest => !_bInAtiveOnPlay && !_bActiveOnSuccess && InGameStateCtrl.GETCurrent == STATE_INGAME.Ready;

    /// <summary>At rest, with nothing open or on its way: a prompt that has waited may come.</summary>
    public bool IsUndisturbed => IsAtRest && !IsCasting && OpenPopups.Top == null && !ViewMask.IsLock && !View_Loading.Run;
    /// <summary>From the first press on the reel until the fish is landed or lost.</summary>
    public static bool IsCasting => InGameStateCtrl.GETCurrent switch
    {
        STATE_INGAME.Ready => InGameUICtrl.GetCtrl_Main.m_eReelState is not (REEL_STATE.Ready or REEL_STATE.ReadyToCast),
        >= STATE_INGAME.Casting and <= STATE_INGAME.Fighting or STATE_INGAME.LineBreakingNoti or STATE_INGAME.Retry => true,
        STATE_INGAME.LineBreaking => InGameUICtrl.GetCtrl_Fail.IsAnswered,
        _ => false,
    };

    static ViewInner_CommonTop _Top => ViewInner_CommonTop.Instance;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_btnChest.onClick = _ => _OnInGameAction(InGameActionEntry.EntryBox);
        m_btnHandBook.onClick = _ => _OnInGameAction(InGameActionEntry.EntryHandBook);
        m_btnDiamondShop.onClick = _ => UIBuyManager.Instance.ShowChargeUI(BuyType.Jewel);
        if (!HttpPaymentCtrl.HasStore)
        {
            m_btnDiamondShop.SetText("_LimitShop_Title");
            m_btnDiamondShop.Node.Get<Sprite>("icon").SpriteName = "art/cart";
        }
        m_btnShop.onClick = _ => _OnInGameAction(InGameActionEntry.EntryBag);
        m_btnMap.onClick = _ => OnMapClick();
        BindAdButton();
        BindAquarium();
        kzButton.onClick = _ => OpenOtherGames();
        m_btnSign.onClick = _ => OpenSignIn();
        SignBadge(NumMarkType.Sign, m_btnSign);
        BindEquipment();
        BindQuests();
        BindOffers();
        BindModes();
        BindBill();
        BindTestTools();
        iphoneXAdapter.HangBelowNotch(m_tmTopEdge);
        m_btnPause.onClick = _ =>
        {
            if (TryPause())
                ShowIntertitialAd();
        };
        m_btnReturn.onClick = _ => StepBack();
        SignBadge(NumMarkType.HandBook, m_btnHandBook);
        SignBadge(NumMarkType.TreasureChest, m_btnChest);
    }

    public override void In()
    {
        base.In();
        ReEnter();
        FishAdHelper.instance.HideBanner();
        BeginLessons();
    }

    public void ReEnter() => StartRoutine(BringTopBar());

    public override void Out()
    {
        base.Out();
        ViewTiny_TiggerStartFishShow.Close();
        Node.Active = false;
    }

    public void ActiveOnReady(bool b)
    {
        _bActiveOnSuccess = false;
        // Elsewhere the arrow comes from below the top bar, which is still on its way out.
        m_panelReturn.Depth = IsReplay ? AboveMask : mPanel.Depth;
        // A lesson has no bars to bring back.
        if (TUI_WorldSphere.sm_bTutorial)
            (_bInAtiveOnPlay, m_btnReturn.Node.Active) = (false, IsReplay);
        else
            Active(b);
    }

    public void ActiveOnCast() => Active(false);

    /// <summary>Over the catch only the counters come back; their back button leads nowhere.</summary>
    public void ActiveOnSuccess()
    {
        _bActiveOnSuccess = true;
        _Top.ResetTopBar(false);
        _Top.m_btnBack.isEnabled = false;
        Tween.Pause(this, CatchBarDelay).Then(() => Active(true));
    }

    public void Active(bool b)
    {
        _bInAtiveOnPlay = !b;
        Node.Active |= b;
        if (b)
            TryTweenIn();
        else
            TryTweenOut();
    }

    public void TryTweenIn()
    {
        _Top.SwitchTopBar_AtOnce(true, false);
        if (_bActiveOnSuccess)
            return;
        kzButton.Node.Active = ViewTiny_KZGameList.IsOffered;
        UpdateGiftState();
        SlideBars(0, 0, 0);
        ShowModes();
        SlideQuests(show: true);
        _Top.ResetTopBar(true);
        _Top.ResetPanelDepth();
        RefreshBadges();
        ShowBill();
        OnBillStateChange(update: true);
    }

    public void TryTweenOut()
    {
        _Top.SwitchTopBar_AtOnce(false, false);
        SlideBars(fBarActionEntriesOut_X, BottomOut, fBarEquipOut_x);
        HideModes();
        SlideQuests(show: false);
        HideBill();
    }

    public void AllInfo_GO_Show(bool show) => m_tmBarActionEntries.Active = m_tmBarQuest.Active = m_tmBarBottom.Active = _tmBarEquipParent.Active = show;

    /// <summary>A full screen has closed. Until the next press the reel stands a little back.</summary>
    public void OpenFunc()
    {
        eFunctionType = FunctionType.Open;
        ScaleReel(ReelAfterScreen);
        if (User.m_iMarkNewShowCount > 0)
            MarkMgr.Instance.RefreshMarkNew();
    }

    public void CloseFunc()
    {
        eFunctionType = FunctionType.Close;
        ScaleReel(1);
    }

    public void _ShowFunctionClick()
    {
        if (eFunctionType == FunctionType.Open)
            CloseFunc();
        else if (UISceneManager.IsInGame)
            OpenFunc();
    }

    /// <summary>For a full screen that closes. Nothing happens over a lost fish or in a contest.</summary>
    public static void OpenFuncAfter(float seconds)
    {
        if (UISceneManager.IsInGame && !UI_InGame.Instance.m_fail.Node.Active && !TUI_WorldSphere.InContest)
            Tween.Pause(Instance, seconds).Then(Instance.OpenFunc);
    }

    public void _OnInGameAction(InGameActionEntry entry)
    {
        if (_bInAtiveOnPlay)
            return;
        ViewMask.LockSecond(EntryLock);
        UI_InGame.Instance.JudgeInGameAction(entry);
        CloseFunc();
    }

    public void OnMapClick()
    {
        if (_bInAtiveOnPlay)
            return;
        _OnInGameAction(InGameActionEntry.EnterMap);
        UI_InGame.ShowKZGameList(ViewTiny_KZGameList.Strip);
    }

    /// <summary>Opens the pause box. False when no fight runs, or something lies over it already.</summary>
    public bool TryPause()
    {
        if (!m_btnPause.Node.ActiveInTree || OpenPopups.Top != null)
            return false;
        CameraSub.SetDepth(InGameStateCtrl.LineBehindWidgets);
        SingleView<ViewTiny_GamePause>.Instance.Show();
        return true;
    }

    /// <summary>Where the arrow in the corner leads, and Escape with it.</summary>
    public void StepBack()
    {
        if (TUI_WorldSphere.sm_bTutorial)
            Exit();
        else
            ExitFight();
    }

    /// <summary>Takes back the cast that is being aimed.</summary>
    public void ExitFight()
    {
        HidePlayButtons();
        InGameStateCtrl.SETCurrent = STATE_INGAME.Ready;
        UI_InGame.Instance.LandingAfterEquipChange();
    }

    public void HidePlayButtons() => m_btnPause.Node.Active = m_btnReturn.Node.Active = false;

    void OpenSignIn()
    {
        if (IsAtRest && AppleTestMode.bTestMode)
            SingleView<ViewTiny_SpecialRepairs>.Instance.Show(GiftStatisPlace.CastingFailShow);
        else if (IsAtRest)
            SingleView<ViewTiny_signIn>.Instance.Open();
    }

    void OpenOtherGames()
    {
        if (IsAtRest)
            UI_InGame.ShowKZGameList(ViewTiny_KZGameList.Sheet);
    }

    static void SignBadge(NumMarkType type, OnclickEnhance entry) =>
        MarkMgr.Instance.SignMarkNew(new MarkAttr_New { m_eType = type, m_goParent = entry.Node.Find("mark") });

    static void RefreshBadges()
    {
        MarkMgr.Instance.RefreshMarkNew();
        MarkMgr.Instance.RefreshMarkChestKey();
    }

    static void Slide(Node bar, Vector3 to, float seconds)
    {
        Tween.KillAll(bar);
        bar.MoveTo(to, seconds).With(Ease.OutCubic);
    }

    static void ScaleReel(float scale)
    {
        var reel = UI_InGame.Instance.m_tmReelCtrl;
        if (reel.Scale.X != scale)
            reel.ScaleTo(scale, ReelScaleSeconds);
    }

    void SlideBars(float entriesX, float bottomY, float equipX)
    {
        Slide(m_tmBarActionEntries, new(entriesX, 0, 0), m_fActionEntriesDuration);
        Slide(m_tmBarBottom, new(0, bottomY, 0), m_fActionEntriesDuration);
        Slide(_tmBarEquipParent, new(equipX, 0, 0), m_fBarEquipDuration);
    }

    Steps BringTopBar()
    {
        yield return Until(() => View_GameStartLoading.Instance == null);
        ViewInner_CommonTop.SetCurrUI(CurrUIView.Main);
        _Top.TryIn(mPanel.Depth, IsReplay ? TopInMode.With_Back : TopInMode.With_Head);
        _Top.ResetPanelDepth();
    }
}
