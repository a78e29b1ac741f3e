/// <summary>
/// The refit: new options for a rod or reel, for jewels. Locked lines keep theirs and raise the price.
/// The opener sets m_dataProp and calls Show; its m_delEvent answers the button by calling RefreshData.
/// </summary>
public class ViewTiny_Baptize : WorkbenchPopup
{
    /// <summary>By the number of locked lines.</summary>
    static readonly float[] _BiptizeFactor = [1, 1.5f, 3, 4.5f, 6, 0];

    public ItemTile m_tile;
    public Label m_lblEquipName, m_lblBapDesc;
    /// <summary>Durability, damage.</summary>
    public Label[] m_lblItemDesArr = [];
    /// <summary>
    /// Holds all the rows the dialog has; SetPropOptionText switches on as many from the top as the
    /// item has options, and code that counts or rolls goes through lines instead.
    /// </summary>
    public ItemRollOption[] m_arrItemRollOption = [];
    public Widget m_boxLines;
    public Node m_tmFirstLine;
    public float m_fLineHeight, m_fBoxRim;
    public PriceTag m_btnBiptize;

    public StoreBaseItem m_dataProp = null!;
    /// <summary>With true, when the refit button is pressed.</summary>
    public ActionGeneric<bool>? m_delEvent;
    /// <summary>Once the new options are in m_strPropOption.</summary>
    public ActionDefault? m_actBaptize;

    /// <summary>As many as the item has options.</summary>
    ItemRollOption[] lines = [];

    public static ViewTiny_Baptize Instance => SingleView<ViewTiny_Baptize>.Instance;

    /// <summary>
    /// Keeps the options as last confirmed: read from the item in In and replaced only by an
    /// accepted answer, so it still holds the old ones while a request is under way.
    /// </summary>
    public string m_strPropOption { get; private set; } = "";

    /// <summary>
    /// A new array on every read, in the order of the rows, so that index i tells whether option i
    /// of m_strPropOption stays.
    /// </summary>
    bool[] m_arrBapLockState => Array.ConvertAll(lines, line => line.Locked);
    int m_iBapLockNum => lines.Count(line => line.Locked);
    /// <summary>
    /// The fraction is cut off: a base price of 15 with one lock gives 15 * 1.5 = 22.5, so 22. The
    /// factors end at five locks, so a sixth locked line would throw here.
    /// </summary>
    int m_iFinalPrice => (int)(m_dataProp.m_iBapPrice * _BiptizeFactor[m_iBapLockNum]);
    /// <summary>
    /// Coupon and activity never add up. A chosen coupon wins and is taken from the full price: of
    /// 1000, an activity alone leaves 800, and a coupon with share 0.5 leaves 500, activity or not.
    /// </summary>
    int _iPriceCur =>
        !_bCouponDiscount && AutumnActivityData.AO(AutumnActivityData.Baptize) ? PriceTag.OnActivity(m_iFinalPrice) : WithCoupon(m_iFinalPrice);

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnBiptize.m_btn.onClick = _ => m_delEvent?.Invoke(true);
        // Wires all the rows, because lines is still empty at creation. Each pass has its own line
        // variable, so a button keeps to its own row.
        foreach (var line in m_arrItemRollOption)
        {
            line.m_btnLock.onClick = _ => SetLock(line, true);
            line.m_btnUnlock.onClick = _ => SetLock(line, false);
        }
    }

    public void Show() => PopUp();

    public override void In()
    {
        base.In();
        m_strPropOption = m_dataProp.m_strPropAttr;
        var colour = StoreInfo.GradeColor(m_dataProp.m_nGrade);
        m_tile.Show(m_dataProp);
        _SetPropTitle(colour);
        _SetDuration();
        _SetDamageLbl();

        // Fills lines, which the price counts. It must come before the coupon panel, whose
        // callback calls RefreshUI, and after m_strPropOption is set above.
        SetPropOptionText(colour);
        _AddInner_Coupon(CouponType.Coupon_Refit);
        m_paper.Arrange();
        RefreshUI();
    }

    void _SetPropTitle(Colour colour)
    {
        m_lblEquipName.Text = m_dataProp.m_strQuanCheng;
        m_lblEquipName.Colour = colour;
    }

    void _SetDuration() => m_lblItemDesArr[0].Text = LocalizationFish.Get("_Shop_Duration_Rod", m_dataProp.m_nNaiJiu, m_dataProp.m_nMaxNaiJiu);

    void SetPropOptionText(Colour colour)
    {
        var options = PropCommon.AnalysisExtraAttr(m_strPropOption);
        // Options beyond the number of rows are dropped, so lines.Length is the smaller of the two
        // counts.
        lines = [.. m_arrItemRollOption.Take(options.Count)];
        foreach (var (line, option) in lines.Zip(options))
        {
            line.Node.Active = true;
            line.m_panel.Depth = mPanel.Depth + 2;
            line.Fill(Words(option), colour);
        }
        m_boxLines.Height = m_fBoxRim + lines.Length * m_fLineHeight;
        // Centres the block of lines: with four lines of height 40 the first one sits 3 * 40 / 2 =
        // 60 above the middle.
        m_tmFirstLine.Position = new(0, (lines.Length - 1) * m_fLineHeight / 2, 0);
    }

    public override void OnTinyEscape() => FadeAway();

    public override void RefreshUI()
    {
        int locked = m_iBapLockNum;
        // False when all lines are locked, and also for an item without options, since 0 < 0
        // fails; the button is then dead and shows dashes for a price.
        bool canRoll = locked < lines.Length;
        DescAndBtnBiptize_Ctrl(locked, canRoll);
        _SetBapCostLbl(canRoll);
    }

    void DescAndBtnBiptize_Ctrl(int locked, bool canRoll)
    {
        m_lblBapDesc.Text = LocalizationFish.Get(!canRoll ? "_Baptize_AllAttrLock" : locked == 0 ? "_Baptize_ResetAllAttr" : "_Baptize_AttrLockNum", locked);
        m_btnBiptize.m_btn.isEnabled = canRoll;
    }

    void _SetBapCostLbl(bool canRoll)
    {
        if (canRoll)
            m_btnBiptize.Show(PriceTag.Jewels, _iPriceCur, m_iFinalPrice);
        else
            m_btnBiptize.ShowWords(PriceTag.Jewels, "- -");
    }

    /// <summary>The refit itself. The new options travel with the request, so that they and the price reach the disk together.</summary>
    public void RefreshData(bool bRod, StoreBaseItem data)
    {
        // Comes first because the price in the request is worked out from m_dataProp.
        m_dataProp = data;
        string drawn = PropCommon.GetPropBaptizeOption(lines.Length, m_strPropOption, m_arrBapLockState, data.m_nUpg);
        var request = new ReqData_TradeIn
        {
            m_strTradeType = "baptizeItem",
            m_nItemUID = data.m_nPropUID,
            m_strItemID = data.m_strPropID,
            m_strItemAttr = PropCommon.UpgradeExtraAttr(drawn, data.m_nUpg),
            m_iJewelPrice = _iPriceCur,
            m_bCouponDiscount = _bCouponDiscount,
        };
        Trade(request, success: false, DataEyeSDKType.Baptize, answer => OnAnswer(answer, request));
    }

    void OnAnswer(ResData_TradeIn answer, ReqData_TradeIn request)
    {
        if (BagTrade.Refused(answer, request))
            return;
        // Must run before the next line, while m_strPropOption still holds the options from before
        // the refit.
        GoUtil.Refit(request.m_strItemID, m_strPropOption, m_arrBapLockState, m_dataProp.m_nUpg);
        m_strPropOption = m_dataProp.m_strPropAttr = answer.m_strItemAttr;
        EquipInfo.ResetEquipAttrSet();
        m_actBaptize?.Invoke();
        RefreshUI();
        TapSeries.Forget();
        // Starts after m_strPropOption has been replaced, because the roll reads its new texts
        // from there.
        StartRoutine(_PlayAbleRollLbl());
    }

    /// <summary>
    /// Starts the rolls of all unlocked lines first and only then waits for each, so they run side
    /// by side and the wait lasts as long as the longest. The mask is held until the end, and the
    /// damage is written last so that it does not give the result away.
    /// </summary>
    Steps _PlayAbleRollLbl()
    {
        using (ViewMask.Hold())
        {
            List<Routine> rolls = [];
            foreach (var (line, option) in lines.Zip(PropCommon.AnalysisExtraAttr(m_strPropOption)))
                if (!line.Locked)
                    rolls.Add(line.PlayRollAnima(Words(option), ProductOptions(option._key), clicks: rolls.Count == 0));
            foreach (var roll in rolls)
                yield return roll;
            _SetDamageLbl();
        }
    }

    /// <summary>
    /// Lists what may pass in the roll, without the option that will land. PlayRollAnima takes
    /// entries out of the list, so each line needs its own, with at least one entry for every
    /// rolling label but the last.
    /// </summary>
    List<string> ProductOptions(string exceptKey) =>
    [
        .. PropCommon.m_listRodOption.Where(other => other.m_strKey != exceptKey)
            .Select(other => Words(new() { _key = other.m_strKey, _UPGNum = m_dataProp.m_nUpg })),
    ];

    string Words(RodOptionValue option) => ItemLines.Option(option, m_dataProp);

    void _SetDamageLbl() => m_lblItemDesArr[1].Text = PropCommon.AttrText_RodReel(PropCommon.TryType(m_dataProp.m_strPropID), m_dataProp, m_dataProp.m_nUpg, true);

    void SetLock(ItemRollOption changed, bool locked)
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.DuiDui);
        changed._SetBapBtnState(locked);
        int count = 0;
        // Recounts from the top, as one change can shift the turn of all locks below it: with rows
        // 1, 3 and 4 locked, row 3 gets the crab, and once row 1 is opened, row 4 does.
        foreach (var line in lines)
            line.ShowHolder(byCrab: line.Locked && ++count % 2 == 0);
        RefreshUI();
    }
}
