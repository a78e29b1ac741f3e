/// <summary>
/// The smith: one more level for a rod or reel, for gold and with luck, or for jewels and for sure.
/// The opener calls RefreshData and Show, and both again from its ActRefresh after each blow.
/// </summary>
public class ViewTiny_Upgrade : WorkbenchPopup
{
    const int SureRate = 100, PoorRate = 50;
    /// <summary>The hammer's clip lands after this time; only then does the result show.</summary>
    const float SwingSeconds = 0.25f;
    const float PressLock = 0.5f;

    public ItemTile m_tileNow, m_tileNext;
    public Label m_lblName, m_lblLevelNow, m_lblLevelNext, m_lblRateNormal, m_lblRateHigh, m_lblRefund, m_lblRemark, m_lblStamp;
    /// <summary>The damage, then the options.</summary>
    public UpgradeLine[] m_lines = [];
    public Widget m_boxLines;
    public Node m_tmFirstLine;
    public float m_fLineHeight, m_fBoxRim;
    public PriceTag m_btnNormal, m_btnHigh;
    /// <summary>What goes at the top level, and what comes.</summary>
    public Node[] m_goBelowMax = [];
    public Node m_goMax;
    public Colour m_colourRate, m_colourPoorRate;

    public ClipPlayer m_hammer, m_cheer, m_banner;
    public Node m_goSparks, m_goQuestMark;
    public Sprite m_widgetResult;

    public ActionDefault? ActRefresh;
    /// <summary>When the player closes the dialog.</summary>
    public ActionDefault? m_actCloseDefu;

    StoreBaseItem _currData = null!;
    /// <summary>
    /// The item's entry in the prop table, from which damage, prices and the top level are worked
    /// out; RefreshData must have set it before anything is drawn.
    /// </summary>
    PropData row = null!;
    int _MaxUpgradeNum, _currUpLevel, _nextUpLevel;
    /// <summary>A quest leads the player here and pays.</summary>
    bool _isUpgradeQuest;

    public static ViewTiny_Upgrade Instance => SingleView<ViewTiny_Upgrade>.Instance;

    public bool m_bUpgradeSuccess { get; private set; }

    bool IsAtTop => _currUpLevel >= _MaxUpgradeNum;

    /// <summary>Where there are videos, every few levels the blow for gold is free and sure, but comes only after one.</summary>
    bool IsForceVideo => !_isUpgradeQuest && FishDemoCtrl.Instance.forceVideoLevel is >= 1 and var every && _currUpLevel >= every && _currUpLevel % every == 0
        && FishAdHelper.instance.HasVideo(FishAdHelper.VideoTarget.Upgrade) >= 1;

    protected override void OnCreated()
    {
        base.OnCreated();
        // Only the blow for gold can go by way of a video; the one for jewels goes straight to
        // ActJudge.
        m_btnNormal.m_btn.onClick = _ => _NormalUpgrade();
        m_btnHigh.m_btn.onClick = _ => ActJudge(UpgradeType.High);
        _Language();
    }

    void _Language()
    {
        m_lblRateHigh.Text = LocalizationFish.Get("_Upgrade_SucRate", SureRate);
        m_lblRefund.Text = LocalizationFish.Get("_Sell_BackGold", ViewTiny_Bag.UpgradeRefund * 100);
    }

    /// <summary>
    /// Takes over the item and its levels but draws nothing; Show does that. The levels are copies,
    /// so after a blow the dialog goes on with the old level and price until this is called again.
    /// </summary>
    public void RefreshData(bool isRod, StoreBaseItem data)
    {
        _currData = data;
        row = PropCommon.GetPropItem(isRod ? PropType.PT_Rod : PropType.PT_Reel, data.m_strPropID);
        _MaxUpgradeNum = PropCommon._GetMaxUpgradeNum(row);
        _currUpLevel = data.m_nUpg;
        // Stops at the top: level 9 of 10 leads to 10, and level 10 stays 10, so next and current
        // are then equal.
        _nextUpLevel = Math.Min(_currUpLevel + 1, _MaxUpgradeNum);
        _isUpgradeQuest = !TUI_WorldSphere.sm_bChristmasActivities && QuestMarkCtrl.AskCareOf_EquipUpgrade(data.m_strPropID);
    }

    public void Show()
    {
        RefreshUI();
        // ActRefresh calls Show again after each blow; a dialog that is already up is then only
        // redrawn, not opened a second time.
        if (!Running)
            ViewEffectCtrl.Show_TinyA1(this);
        FishAdHelper.instance.ShowBanner();
    }

    public override void In()
    {
        base.In();
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
        // The same dialog is opened again and again, so the clips are set back or the last result
        // would still be showing.
        foreach (var player in (ClipPlayer[])[m_hammer, m_cheer, m_banner])
            player.Play("rest");
        _AddInner_Coupon(CouponType.Coupon_Upgrade);
        // Needed once more after the coupon panel, because that clears the chosen discount and
        // sets the coupon row anew, which changes the prices and the layout.
        RefreshUI();
    }

    public override void Out()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        base.Out();
        Player.isDoneUpgrateQuest = true;
    }

    public override void OnTinyEscape()
    {
        // The dialog is kept, and its next opener may have nothing to be told.
        var closed = m_actCloseDefu;
        // Cleared before the call, so that a callback which sets a new one does not lose it.
        m_actCloseDefu = null;
        closed?.Invoke();
        ViewEffectCtrl.Close_TinyA1(this);
        FishAdHelper.instance.HideBanner();
    }

    public override void RefreshUI()
    {
        // News of activities or a coupon may ask for a redraw before RefreshData has supplied an
        // item.
        if (_currData == null)
            return;
        ShowItem();
        ShowLines();
        ShowPrice(m_btnNormal, UpgradeType.Normal, PriceTag.Gold);
        ShowPrice(m_btnHigh, UpgradeType.High, PriceTag.Jewels);
        int rate = _GetSuccessRate();
        m_lblRateNormal.Text = LocalizationFish.Get("_Upgrade_SucRate", rate);
        // A rate of exactly 50 still gets the normal colour; 49 gets the poor one.
        m_lblRateNormal.Colour = rate < PoorRate ? m_colourPoorRate : m_colourRate;

        _MaxUpdUICtrl();
        m_goQuestMark.Active = _isUpgradeQuest;
        // Can only hide the row, never bring it back, so a player without a coupon does not see it
        // below the top level either. It stands before Arrange, which lays out what is visible.
        m_goCouponRow.Active &= !IsAtTop;
        m_paper.Arrange();
    }

    /// <summary>
    /// Rounds up, so 33.2 is shown as 34. The number depends on the next level alone; the failures
    /// counted on the item go only into the draw in ActJudge.
    /// </summary>
    int _GetSuccessRate() => IsForceVideo ? SureRate : (int)MathF.Ceiling(StandardTrade.UpgradeRate(_nextUpLevel));

    void _MaxUpdUICtrl()
    {
        foreach (var node in m_goBelowMax)
            node.Active = !IsAtTop;
        m_goMax.Active = IsAtTop;
    }

    static bool IsOnActivity(UpgradeType type) =>
        AutumnActivityData.AO(type == UpgradeType.Normal ? AutumnActivityData.UpGradeG : AutumnActivityData.UpGradeJ);

    int FullPrice(UpgradeType type) => PropCommon.CalcUpgMoney(row, _nextUpLevel, type);

    bool IsForVideo(UpgradeType type) => type == UpgradeType.Normal && IsForceVideo;

    /// <summary>
    /// The first case that fits sets the price, and nothing adds up: free for a quest or video,
    /// then the activity, then the coupon. Of 1000, an activity asks 800 even with a coupon of
    /// share 0.5 chosen. The refit does it the other way round, with the coupon first.
    /// </summary>
    int Price(UpgradeType type) => _isUpgradeQuest || IsForVideo(type) ? 0 : IsOnActivity(type) ? PriceTag.OnActivity(FullPrice(type)) : WithCoupon(FullPrice(type));

    void ShowPrice(PriceTag tag, UpgradeType type, string currency)
    {
        // A way of upgrading without a price in the table is not offered, unless a video pays for
        // it.
        tag.Node.Active = FullPrice(type) > 0 || IsForVideo(type);
        if (_isUpgradeQuest || IsForVideo(type))
            tag.ShowWords(IsForVideo(type) ? "ksp" : currency, LocalizationFish.Get("_Free"));
        else
            tag.Show(currency, Price(type), FullPrice(type));
    }

    void ShowItem()
    {
        m_tileNow.Show(_currData);
        m_tileNext.Show(_currData);
        m_lblName.Text = LocalizationFish.Get(row.m_strID);
        m_lblName.Colour = StoreInfo.GradeColor(_currData.m_nGrade);
        m_lblLevelNow.Text = _currUpLevel > 0 ? $"+{_currUpLevel}" : "";
        m_lblLevelNext.Text = $"+{_nextUpLevel}";
        m_lblRefund.Node.Active = ViewTiny_Bag.RefundsUpgrades(_currData);
        m_lblRemark.Text = LocalizationFish.IsExists(row.m_strID + "_DESC") ? LocalizationFish.Get(row.m_strID + "_DESC") : "";
    }

    void ShowLines()
    {
        int damage = PropCommon.CalcPropUpgDMG(row, _currUpLevel);
        // The gain is the difference between two full values: 120 now and 150 at the next level
        // give +30. At the top both levels are the same, so it is left empty instead of showing
        // +0.
        string gain = IsAtTop ? "" : $"+{PropCommon.CalcPropUpgDMG(row, _nextUpLevel) - damage:n0}";
        m_lines[0].Show(LocalizationFish.Get("_Shop_SelfInfo_Damage"), $"{damage:n0}", gain, Colour.White);

        var options = PropCommon.AnalysisExtraAttr(_currData.m_strPropAttr);
        // The first line belongs to the damage, so options start at the second; Zip drops options
        // for which no line is left.
        foreach (var (option, line) in options.Zip(m_lines.Skip(1)))
        {
            string Words(WenbenType part) => PropCommon.DisPlayPropAttr(part, option, _currData);
            string more = IsAtTop ? "" : PropCommon.GainText(option, _nextUpLevel, _currData);
            line.Show(Words(WenbenType.WT_MingZi), Words(WenbenType.WT_ShuZhi), more, StoreInfo.GradeColor(_currData.m_nGrade));
        }
        // Three options and the damage make four lines, but never more than the dialog has. The
        // rest are switched off below, since the item shown before may have had more options.
        int shown = Math.Min(options.Count + 1, m_lines.Length);
        foreach (var (index, line) in m_lines.Index())
            line.Node.Active = index < shown;
        m_boxLines.Height = m_fBoxRim + shown * m_fLineHeight;
        // Centres the block: with four lines the first one sits one and a half line heights above
        // the middle.
        m_tmFirstLine.Position = new(0, (shown - 1) * m_fLineHeight / 2, 0);
    }

    void _NormalUpgrade()
    {
        if (!IsForceVideo)
        {
            ActJudge(UpgradeType.Normal);
            return;
        }
        ViewMask.LockSecond(PressLock);
        // Remembers item and level before the video starts, because RefreshData may replace both
        // while it plays.
        var (item, level) = (_currData.m_nPropUID, _currUpLevel);
        FishAdHelper.instance.ShowVideo(() =>
        {
            // The video pays for this very blow, not for what lies on the anvil by its end.
            if (this != null && Running && (item, level) == (_currData.m_nPropUID, _currUpLevel))
                ActJudge(UpgradeType.Normal);
        }, FishAdHelper.VideoTarget.Upgrade);
    }

    /// <summary>The luck is drawn, and a failure counted on the item, before the trade authority looks at the purse.</summary>
    void ActJudge(UpgradeType type)
    {
        // Works on the player's own item, found by its number, because the failure count is kept
        // there. If it is gone, nothing is drawn or paid.
        if (User.GetProp(_currData.m_nPropUID) is not { } owned)
            return;
        ViewMask.LockSecond(PressLock);
        Player.isDoneUpgrateQuest |= _isUpgradeQuest;
        bool inGold = type == UpgradeType.Normal;
        bool success = StandardTrade.CalcUpgradeSuccess(inGold, _nextUpLevel, owned.m_upgradeNum, forceSuccess: IsForVideo(type));
        // Counts the failures for gold since the last success for gold, which the draw above takes
        // in: three misses make 3, a hit makes 0. A blow for jewels leaves the count alone.
        if (inGold)
            owned.m_upgradeNum = success ? 0 : owned.m_upgradeNum + 1;
        // Names the next level even when the blow has failed; the outcome goes to Trade separately
        // as success. Only a success raises the options, and just one of the two prices can be
        // above 0.
        var request = new ReqData_TradeIn
        {
            m_strTradeType = "upgradeItem",
            m_nItemUID = owned.m_nPropUID,
            m_strItemID = owned.m_strPropID,
            m_iItemUpgrade = _nextUpLevel,
            m_strItemAttr = success ? PropCommon.UpgradeExtraAttr(owned.m_strAttr, _nextUpLevel) : owned.m_strAttr,
            m_iGoldPrice = inGold ? Price(type) : 0,
            m_iJewelPrice = inGold ? 0 : Price(type),
            // During an activity, and for a video, the coupon does not set the price, so the player keeps it.
            m_bCouponDiscount = _bCouponDiscount && !IsOnActivity(type) && !IsForVideo(type),
        };
        Trade(request, success, inGold ? DataEyeSDKType.NormalUpgrade : DataEyeSDKType.HighUpgrade, answer => OnAnswer(answer, request));
    }

    void OnAnswer(ResData_TradeIn answer, ReqData_TradeIn request)
    {
        if (BagTrade.Refused(answer, request))
            return;
        // Taken from the answer, and kept in a property because the result is shown only later, in
        // _UpgradeResult.
        m_bUpgradeSuccess = !answer.m_bItemUpgradeFail;
        // Asks the answer for the level, as _currUpLevel holds the old one until ActRefresh has
        // run.
        if (answer.m_iItemUpgrade >= _MaxUpgradeNum)
            GoNoticeHttp.SendAllEvent("_Play_Bulletin01", request.m_strItemID, 2, 0, _currData.m_nGrade, false);
        RenwuSystemManager.Instance.UpdateQuest_ItemUpgrade(request.m_strItemID);
        EquipInfo.ResetEquipAttrSet();
        StartRoutine(_UpgradeViewRefresh());
    }

    /// <summary>
    /// Lets the hammer land, then has the opener refresh the dialog through ActRefresh, and shows
    /// the result one frame later. The mask is held all the while, so no second blow can start on
    /// old levels.
    /// </summary>
    Steps _UpgradeViewRefresh()
    {
        using (ViewMask.Hold())
        {
            m_hammer.Play("blow");
            yield return Seconds(SwingSeconds);
            ActRefresh?.Invoke();
            yield return NextFrame;
            _UpgradeResult();
        }
        // Looks at the level after ActRefresh, so the message comes with the very blow that
        // reaches the top.
        if (IsAtTop)
            ViewTiny_Common.InstantiateSimple("_UpgradeHadMax", null, _currData.m_strQuanCheng);
    }

    void _UpgradeResult()
    {
        string clip = m_bUpgradeSuccess ? "good" : "bad";
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.ShopEquipChance);
        RoleValueCtrl.PlayFireWork(m_bUpgradeSuccess);
        // Switched off and on again so that the sparks start anew, even if they are still active
        // from the last blow.
        m_goSparks.Active = false;
        m_goSparks.Active = true;
        // Already the refreshed level: a success from 5 stamps +6, a failure +5.
        m_lblStamp.Text = $"+{_currUpLevel}";
        m_widgetResult.SpriteName = m_bUpgradeSuccess ? "img_cg" : "img_fail";
        m_cheer.Play(clip);
        m_banner.Play(clip);
    }
}
