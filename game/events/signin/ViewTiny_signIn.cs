/// <summary>The daily sign-in: seven days with a gift each, and then the same again.</summary>
public class ViewTiny_signIn : IView_Tiny
{
    const float StampSeconds = 0.58f, BagLock = 0.4f, BagDelay = 0.15f, QueueDelay = 0.25f;

    public SignCell[] m_arrSignItem = [];
    public OnclickEnhance m_btnSign, m_btnClose;

    DailySignData[] m_arrData = [];
    BtnState btnstate = BtnState.Sign;
    int m_today;
    /// <summary>None until the server has answered.</summary>
    DateTime? ServiceTime;
    bool videoDouble, btnFreeze, wasRefused, closing;
    /// <summary>The points account was there at the opening: what the cells show then is what is given.</summary>
    bool hasAccount;

    enum BtnState { Confirm, Sign }

    public override ClickDad EnterButton => m_btnSign.isEnabled ? m_btnSign : m_btnClose;

    /// <summary>Answers once whether today can be signed; never, when the server does not.</summary>
    public static void GetIsCanSign(ActionGeneric<bool> callback)
    {
        if (SignBook.IsCheckSign)
        {
            callback(false);
            return;
        }
        GoUtil.TryServerTime(text => callback(SignBook.Open(VemuUtil.StringToDate(text))));
    }

    public void Open() => ViewEffectCtrl.Show_TinyA1(this);

    /// <summary>Opens it once the queue of pop-ups is empty. Input is locked until then.</summary>
    public Steps Act_QueueIn()
    {
        Node.Active = true;
        mPanel.Alpha = 0;
        using (ViewMask.Hold())
        {
            yield return Seconds(QueueDelay);
            yield return Until(() => TinyPanelMgr.QueueSize < 1);
            Open();
            yield return NextFrame;
        }
    }

    public override void In()
    {
        base.In();
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
        // It may be asked for again while it fades.
        videoDouble = closing = false;
        FishAdHelper.instance.ShowBanner();
    }

    public void Close()
    {
        // No gift is taken by a tap into its fading.
        closing = true;
        FadeAway();
        FishAdHelper.instance.HideBanner();
    }

    /// <summary>Takes the gift first if it can, so that nobody loses a day by a reflex. It offers no video, which Back would close again.</summary>
    public override void OnTinyEscape()
    {
        if (m_btnSign.isEnabled && !wasRefused && ServiceTime != null)
            DoSign();
        else
            Close();
    }

    public void OnGoBag() => PreStart.GoCoroutine(GoBag());

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        hasAccount = FishBillManager.billState != FishBillManager.Off;
        if (hasAccount)
            CreditDays.Begin();
        m_arrData = [.. Enumerable.Range(1, SignBook.Days).Select(day => DailySignData.Of(day, Player.m_nLevel))];
        foreach (var (index, cell) in m_arrSignItem.Index())
        {
            cell.SetDaily(index + 1, m_arrData[index]);
            if (CreditOf(index) is { } yuan)
                cell.SetCredit(yuan);
            cell.m_btn.onClick = _ =>
            {
                if (index == m_today && m_btnSign.isEnabled && ServiceTime != null)
                    OnSign();
            };
        }
        m_btnSign.onClick = _ => OnSign();
        m_btnClose.onClick = _ => Close();
        SetBtnState(SignBook.IsCheckSign ? BtnState.Confirm : BtnState.Sign);
        if (btnstate == BtnState.Sign)
            GoUtil.TryServerTime(TakeServiceTime);
    }

    void TakeServiceTime(string text)
    {
        if (this == null)
            return;
        var now = VemuUtil.StringToDate(text);
        ServiceTime = now;
        bool open = SignBook.Open(now);
        if (!open)
            SignBook.Check(now);
        SetBtnState(open ? BtnState.Sign : BtnState.Confirm);
        MarkMgr.Instance._SetMarkNewActive(NumMarkType.Sign, open);
    }

    void SetBtnState(BtnState state)
    {
        btnstate = state;
        m_btnSign.isEnabled = state == BtnState.Sign;
        m_btnSign.SetText(state == BtnState.Sign ? "_Sign_Take" : "_Sign_Done");
        m_today = SignBook.KeptDays;
        foreach (var (index, cell) in m_arrSignItem.Index())
            cell.Mark(complete: index < m_today, isToday: index == m_today && state == BtnState.Sign && ServiceTime != null);
    }

    void OnSign()
    {
        var ads = FishAdHelper.instance;
        if (btnFreeze || closing || ServiceTime == null || CreditOf(m_today) != null || ads.HasVideo(FishAdHelper.VideoTarget.Sign) < 1)
        {
            DoSign();
            return;
        }
        // Who is sent to the bag only after the video has to watch another.
        if (LacksRoom())
            return;
        ads.ShowVideoTips("奖励", "观看视频可获取双倍签到奖励", -1, () =>
        {
            videoDouble = true;
            DoSign();
        }, DoSign, FishAdHelper.VideoTarget.Sign);
        // A reflex must not lose the day's gift.
        ViewTiny_AdSellFish.Instance.BackDeclines = true;
    }

    void DoSign()
    {
        if (this == null || btnFreeze || closing || btnstate != BtnState.Sign || FishBillManager.waitingSignState == FishBillManager.SignWaits)
            return;
        // An earlier sheet's credit has come while this one was open.
        if (SignBook.IsCheckSign)
        {
            SetBtnState(BtnState.Confirm);
            return;
        }
        if (ServiceTime is not { } now)
        {
            CommonUIReminder.ShowCommonMark("_Net_ConnetFailed");
            return;
        }
        if (CreditOf(m_today) is { } yuan)
        {
            PreStart.GoCoroutine(SignForCredit(now, yuan));
            return;
        }
        if (LacksRoom())
            return;
        var (id, count) = m_arrData[m_today];
        btnFreeze = true;
        SignBook.Sign(now, id, User.m_bDailySignDouble || videoDouble ? 2 * count : count);
        ShowSigned();
    }

    bool LacksRoom() => wasRefused = User.NeedsSlot(m_arrData[m_today].icon) && ViewTiny_BagFull.Stops(OnGoBag);

    float? CreditOf(int day) => hasAccount ? CreditDays.YuanOf(day) : null;

    /// <summary>
    /// The credit is that day's gift. When it fails the day stays open, and Escape only closes.
    /// Its answer counts also when the sheet has closed.
    /// </summary>
    Steps SignForCredit(DateTime now, float yuan)
    {
        wasRefused = true;
        if (!Device.HasNetwork())
        {
            FishBillManager.Toast(FishBillManager.NoNetwork);
            yield break;
        }
        btnFreeze = true;
        FishBillManager.RequestSign(yuan);
        yield return Until(() => FishBillManager.waitingSignState != FishBillManager.SignWaits);
        btnFreeze = FishBillManager.waitingSignState != FishBillManager.SignFailed;
        if (!btnFreeze)
            yield break;
        SignBook.Mark(now);
        ShowSigned();
    }

    void ShowSigned()
    {
        if (hasAccount)
            CreditDays.Count();
        MarkMgr.Instance.ShowMarkNew_No(NumMarkType.Sign);
        ViewInner_InGameAction.Refresh(force: false);
        if (this != null)
            StartRoutine(SignToday());
    }

    Steps SignToday()
    {
        m_arrSignItem[m_today].Stamp();
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.DropItemGet);
        yield return Seconds(StampSeconds);
        SetBtnState(BtnState.Confirm);
        btnFreeze = false;
    }

    Steps GoBag()
    {
        ViewMask.LockSecond(BagLock);
        yield return Seconds(BagDelay);
        PackOffers.OpenBag(BagViewItemType.Rod);
        yield return NextFrame;
        if (this != null)
            Close();
    }
}
