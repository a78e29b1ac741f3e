/// <summary>A fish is lost: why, which one it was, and the choice between another try and the next cast.</summary>
public partial class ViewInGame_FailV2 : IView_Tiny
{
    const float OpenDelay = 0.45f, OpenTime = 0.2f, CloseDelay = 0.15f;
    const int DefaultRetryPrice = 1;
    const string GivenUp = "_Lost_GivenUp";

    static readonly Vector3 Waiting = new(3000, 0, 0);
    static readonly Vector3 Small = new(0.85f);
    static readonly Dictionary<string, string> Titles = new()
    {
        ["diaoyu_jieguo01"] = "_Lost_Slack",
        ["diaoyu_jieguo02"] = "_Lost_Length",
        ["diaoyu_jieguo03"] = "_Lost_Tight",
    };

    public OnclickEnhance m_btnQuit, btnClose, m_btnAgain;
    /// <summary>Takes the place of m_btnAgain in a challenge.</summary>
    public OnclickEnhance m_btnAgainFree;
    public Label m_lblTitle, m_lblRetryCost, m_lblRDMG, m_lblDamage;
    public Colour _textGreen, _textRed;

    string title = GivenUp;
    int m_RetryJewel;
    bool _bOnReverse;

    /// <summary>It is on its way out, to another try or to the spot.</summary>
    public bool IsAnswered => _bOnReverse;

    static float _fDamage => EquipInfo.CurrSelfDamage;
    /// <summary>The damage that is recommended for the lost fish.</summary>
    static float _fRDGM => TargetFishInfo.CurrMapFishData.m_RDGM;

    /// <summary>Opens the pop-up, after a moment in which the loss sinks in.</summary>
    public void Shit() => PreStart.GoCoroutine(_RunForward());

    /// <summary>Names the cause. A beginner's guarded line names one too, but loses nothing.</summary>
    public void SetTitleSp(string SpName)
    {
        if (InGameStateCtrl.GETCurrent == STATE_INGAME.LineBreaking)
            title = Titles[SpName];
    }

    /// <summary>Back from the bag: other tackle is taken in hand at once.</summary>
    public void JudgeRefreshEquipInfo()
    {
        UI_InGame.Instance._ReCheckEquipInfo();
        ShowDamage();
    }

    public override void In()
    {
        base.In();
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
        UI_InGame.ShowKZGameList(ViewTiny_KZGameList.Strip, over: mPanel.Depth);
        _bOnReverse = false;
        mPanel.Node.Scale = Small;
        mPanel.Node.ScaleTo(1, OpenTime);
    }

    public override void Out()
    {
        title = GivenUp;
        UI_InGame.HideKZGameList();
        base.Out();
    }

    public override void OnTinyEscape() => _WillExit();

    protected override void OnCreated()
    {
        base.OnCreated();
        m_btnQuit.onClick = btnClose.onClick = _ => _WillExit();
        m_btnAgain.onClick = m_btnAgainFree.onClick = _ => _OnAgain();
        SetLinkWithFailBtn();
    }

    Steps _RunForward()
    {
        ViewMask.Lock(true);
        try
        {
            Node.Position = Waiting;
            Node.Active = true;
            _ReadyToRun();
            _ShowFishInfo();
            yield return Seconds(OpenDelay);
        }
        finally
        {
            // Whatever went wrong in filling it, its buttons are the only way on.
            ViewMask.Lock(false);
            if (this != null)
                In();
        }
        ViewMask.LockSecond(OpenTime);
        if (this != null)
            _TryFailedChest();
    }

    void _ReadyToRun()
    {
        bool free = TUI_WorldSphere.sm_bChallenge;
        var row = MapInfo.CurPlace.RowOf(TargetFishInfo.CurFishData.m_strID);
        m_RetryJewel = free ? 0 : row?.m_iRetryCashPrice ?? DefaultRetryPrice;
        PriceLabel.Write(m_lblRetryCost, m_RetryJewel, PriceTag.Jewels);
        m_btnAgain.Node.Active = !free;
        m_btnAgainFree.Node.Active = free;
        OfferVideos();
        m_lblTitle.Text = LocalizationFish.Get(title);
        ShowDamage();
    }

    void ShowDamage()
    {
        EquipInfo.RefreshUserDamage();
        RDGMInfo();
        UserDGMInfo();
        ShowAdvice();
    }

    void RDGMInfo() => m_lblRDMG.Text = $"{MathF.Ceiling(_fRDGM):N0}";

    void UserDGMInfo()
    {
        m_lblDamage.Text = $"{MathF.Ceiling(_fDamage):N0}";
        m_lblDamage.Colour = _fDamage < _fRDGM ? _textRed : _textGreen;
    }

    void _OnAgain()
    {
        if (_bOnReverse)
            return;
        if (TUI_WorldSphere.InContest && !VemuUtil.bCanGoFish)
            _WillExit();
        else if (RetriesAtVideoAd)
            RetryAtVideoAd();
        else
            CostJewelAgain();
    }

    void CostJewelAgain()
    {
        if (LocalMsg.Jewel < m_RetryJewel)
            ViewTiny_Common.FastType_NotEnoughCash(m_RetryJewel - LocalMsg.Jewel);
        else if (ViewTiny_CastingFail.IsDue())
            SingleView<ViewTiny_CastingFail>.Instance.ShowIt();
        else
            PreStart.GoCoroutine(_Reverse(Retry));
    }

    void _WillExit()
    {
        if (_bOnReverse)
            return;
        EquipInfo.RefreshUserDamage();
        GoNoticeHttp.Instance.m_ScrollNotice.TweenIn();
        PreStart.GoCoroutine(_Reverse(Quit));
        Out();
    }

    Steps _Reverse(Action goOn)
    {
        _bOnReverse = true;
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        ViewMask.LockSecond(CloseDelay);
        yield return Seconds(CloseDelay);
        if (this == null)
            yield break;
        Out();
        goOn();
    }

    void Retry()
    {
        using (UserInfo.OneTrade(isPaidAhead: true))
        {
            MsgManager.Instance.AddJewel("再次挑战", -m_RetryJewel);
            StandardTrade.Instance.Consumble();
        }
        GoUtil.Money(0, -m_RetryJewel, "RetryFishUserCash");
        InGameStateCtrl.SETCurrent = STATE_INGAME.Retry;
    }

    /// <summary>A quest's fish that was let go does not keep coming back.</summary>
    static void Quit()
    {
        var quest = RenwuSystemManager.Instance.TryGetQuestRunning_AtMapId(MapInfo.CurPlace.m_strID);
        if (quest?.Data?.m_strPerformTarget == TargetFishInfo.CurFishData.m_strID)
            LocalMsg.Instance.ClearQuestTargetRatio();
        InGameStateCtrl.SETCurrent = STATE_INGAME.Ready;
    }
}
