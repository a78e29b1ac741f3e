/// <summary>The treasure pier: three chests, and below them what the chosen one holds and costs.</summary>
public partial class ViewTiny_Chest : IView_Tiny
{
    const float FadeSeconds = 0.5f, PanelOutSeconds = 0.35f, PanelInSeconds = 0.45f;
    const float ChooseLock = 0.15f, LeaveLock = 0.4f, LeaveSeconds = 0.15f, SpotReturnsAfter = 0.1f;

    /// <summary>In the order of <see cref="ChestType"/>.</summary>
    public PierChest[] m_goArrBoxBtn = [];
    /// <summary>
    /// In casts this to a ChestType and opens the pier on that chest, so it has to be set before In
    /// runs.
    /// </summary>
    public int m_nEntryIdxFromBoxBtn;
    public Node m_goBoxSelectLight;
    public SceneBlur m_blur;
    public Picture m_backdrop;
    public SpriteAnim buyLightAnim;

    public Widget m_panelInner;
    public Label m_lblBoxType, m_lblBoxRewardDesc;
    public OnclickEnhance showAwardList;
    /// <summary>The rarest things of the chest.</summary>
    public ItemTile[] m_previews = [];
    /// <summary>At the foot of each.</summary>
    public Label[] m_previewNotes = [];
    public PriceTag m_btnBuy1, m_btnBuy10;
    /// <summary>Where the button for one draw stands, beside that for ten or alone.</summary>
    public float m_fBuy1Beside, m_fBuy1Alone;

    /// <summary>Set by the opener; runs when the player leaves, also by way of the bag.</summary>
    public ActionDefault? ActOut;
    /// <summary>Not while the chosen one is being opened.</summary>
    public bool m_bDrawFishLine = true;

    /// <summary>
    /// The running SwitchPanel, kept so that the next choice can stop it.
    /// </summary>
    Routine? switching;

    public static ViewTiny_Chest Instance => SingleView<ViewTiny_Chest>.Instance;

    public ChestType m_CurrChestType { get; private set; } = ChestType.Nil;
    /// <summary>
    /// Usable only after Choose has run: until then m_CurrChestType is Nil. In calls Choose before
    /// anything else there needs the chest.
    /// </summary>
    public PierChest Chosen => m_goArrBoxBtn[(int)m_CurrChestType];

    protected override void OnCreated()
    {
        base.OnCreated();
        m_blur.Sees = Layers.Mask(FishingLevel.SceneryLayer);
        m_backdrop.Texture = m_blur.Picture;
        foreach (var (index, chest) in m_goArrBoxBtn.Index())
            chest.m_btn.onClick = _ => OnBoxBtn((ChestType)index);
        // The awards are read at the tap, not here, so a tile previews the chest chosen at that
        // moment. The index stays in range because ShowPreviews hides every tile that has no
        // award.
        foreach (var (index, preview) in m_previews.Index())
            preview.Node.Get<OnclickEnhance>().onClick = _ => ViewTiny_ChestAwardList.Preview(_GetCurrData()[index]);
        m_btnBuy1.m_btn.onClick = _ => OnClickOnce(playAnim: true);
        m_btnBuy10.m_btn.onClick = _ => OnSecondButton();
        m_btnBuy1.m_btn.SetText(LocalizationFish.Get("_Chest_PlayTime", 1), fromLocalization: false);
        m_btnBuy10.m_btn.SetText(InTens, fromLocalization: false);
        showAwardList.onClick = _ => ShowAwardList();
    }

    public override void In()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.GoChest);
        m_bDrawFishLine = true;
        // A fade left over from an earlier showing or leaving would go on pulling the alpha
        // against the new one. The order below matters too: Choose sets the chest, and
        // _RefreshItemList then reads that chest's box and prices.
        Tween.KillAll(mPanel);
        mPanel.Alpha = 0;
        base.In();
        ViewMask.LockSecond(FadeSeconds);
        Choose((ChestType)m_nEntryIdxFromBoxBtn, seconds: 0);
        _RefreshItemList();
        m_panelInner.Alpha = 1;
        FadeGuides(1, 0);
        BeginLesson();

        var bar = ViewInner_CommonTop.Instance;
        bar.LendTo(mPanel.Depth);
        bar.SwitchTopBar_AtOnce(bIn: true, bMain: false);
        mPanel.FadeTo(1, FadeSeconds).Then(() => ViewInner_CommonTop.SetCurrUI(CurrUIView.Chest));
    }

    public override void Out()
    {
        EndLesson(LessonLifeCycle.Begin);
        base.Out();
        ViewInner_CommonTop.SetCurrUI(CurrUIView.InGame);
    }

    public override void OnTinyEscape() => ViewInner_CommonTop.TryExit();

    public void Exit()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        // Run by the root and not by this view, since the last step of Leave takes the view itself
        // out.
        UI_Root.Run(Leave());
    }

    /// <summary>Everything that the chest can still give, each item once, the rarest first.</summary>
    IEnumerable<GachaItemData> Awards => m_listCurrBoxChest.Where(entry => Chest.StillGives(entry.m_strItemID))
        .DistinctBy(entry => entry.m_strItemID).OrderBy(entry => entry.m_fRatio);

    /// <summary>
    /// In the order of Awards. Tiles, their notes and the tap handlers all find an item by its
    /// index here, so a different order in one place would mismatch them.
    /// </summary>
    public List<StoreBaseItem> _GetCurrData() => [.. Awards.Select(entry => StoreBaseItem.CreateStoreItemData(entry.m_strItemID))];

    /// <summary>
    /// Items and notes both come from Awards, so entry i of one belongs to entry i of the other.
    /// </summary>
    void ShowAwardList() => SingleView<ViewTiny_ChestAwardList>.Instance.ShowDetail(_GetCurrData(), [.. Awards.Select(NoteOn)]);

    /// <summary>
    /// Pressing the chest that is already chosen gives the sound and the short lock but leaves the
    /// panel alone. For another chest, Choose must come before SwitchPanel, which fills the panel
    /// from m_CurrChestType.
    /// </summary>
    void OnBoxBtn(ChestType type)
    {
        ViewMask.LockSecond(ChooseLock);
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
        if (type == m_CurrChestType)
            return;
        Choose(type, PanelOutSeconds);
        FollowLesson();
        // The lock lasts 0.15 s but the switch takes 0.35 + 0.45 = 0.8 s, so another chest can be
        // pressed halfway. Without the stop, two routines would fade the same panel. If the old
        // one is stopped before its refresh, taps stay off until the new one reaches
        // _RefreshItemList.
        StopRoutine(switching);
        switching = StartRoutine(SwitchPanel());
    }

    /// <summary>
    /// With zero seconds, as from In, chests and light are meant to stand in place at once; a
    /// switch gives them the same 0.35 s in which the panel fades out.
    /// </summary>
    void Choose(ChestType type, float seconds)
    {
        m_CurrChestType = type;
        TryMark();
        foreach (var chest in m_goArrBoxBtn)
            chest.Stand(type, seconds);
        Tween.KillAll(m_goBoxSelectLight);
        m_goBoxSelectLight.MoveXTo(Chosen.places[(int)type], seconds);
    }

    Steps SwitchPanel()
    {
        // Until the panel shows the new chest, its buttons would draw from the old one, or describe it.
        TakeTaps(false);
        FadeGuides(0, 0);
        Tween.KillAll(m_panelInner);
        yield return m_panelInner.FadeTo(0, PanelOutSeconds);
        // The contents change while the panel is invisible. This also turns the taps on again, so
        // the buttons already work during the fade in.
        _RefreshItemList();
        yield return m_panelInner.FadeTo(1, PanelInSeconds);
        FadeGuides(1, GuideSeconds);
    }

    /// <summary>
    /// Inactive boxes are included because the button for ten draws is hidden for the copper chest.
    /// Left out, it could come back for another chest still disabled.
    /// </summary>
    void TakeTaps(bool takes) => m_panelInner.Node.AllBelow<HitBox>(inactiveToo: true).ForEach(box => box.Enabled = takes);

    /// <summary>
    /// The box is looked up by the player's level here, on entering and on switching.
    /// _RefreshInnerView alone rewrites the panel without looking it up again.
    /// </summary>
    void _RefreshItemList()
    {
        _CurrBoxData = Chest.BoxAt(Player.m_nLevel);
        _RefreshInnerView();
        TakeTaps(true);
    }

    void ShowPreviews()
    {
        var awards = _GetCurrData();
        foreach (var (index, preview) in m_previews.Index())
        {
            // With two awards and three tiles the third tile is hidden. Awards beyond the last
            // tile appear only in the full list. Each tile that shows an award needs a label at
            // the same index in m_previewNotes.
            preview.Node.Active = index < awards.Count;
            if (index >= awards.Count)
                continue;
            preview.Show(awards[index]);
            m_previewNotes[index].Text = ShortNoteOn(awards[index]);
        }
    }

    /// <summary>
    /// Safe to repeat at any time: a draw calls it before paying and again on the answer, so labels
    /// and prices follow the purse. It never touches the taps, which the callers control.
    /// </summary>
    void _RefreshInnerView()
    {
        ShowPreviews();
        bool sells = m_CurrChestType != ChestType.Copper;
        // Must precede the price tags below, which show the reckoned prices.
        ReckonPrices();
        m_lblBoxType.Text = LevelNote();
        m_lblBoxRewardDesc.Text = sells ? OpensNote() : LocalizationFish.Get("Chest_copper_DESC");

        m_btnBuy1.Node.Position = m_btnBuy1.Node.Position with { X = sells ? m_fBuy1Beside : m_fBuy1Alone };
        m_btnBuy1.Show(Chest.PaysWithKey ? Chest.KeyId : Chest.Currency, iPrice1, FullPrice1);
        m_btnBuy10.Node.Active = sells;
        m_btnBuy10.Show(Chest.Currency, iPrice10, FullPrice10);
        MarkMgr.Instance.RefreshMarkKeyInner();
        MarkMgr.Instance.RefreshMarkChestKey();
    }

    Steps Leave()
    {
        ViewMask.LockSecond(LeaveLock);
        mPanel.FadeTo(0, LeaveSeconds);
        ViewInner_CommonTop.Instance.SwitchTopBar_AtOnce(bIn: false, bMain: false);
        yield return Seconds(LeaveSeconds);
        // Runs after the 0.15 s fade and before Out, while this view is still in. The 0.4 s lock
        // outlasts the fade, so no touch falls in between.
        ActOut?.Invoke();
        ViewInner_InGameAction.OpenFuncAfter(SpotReturnsAfter);
        ViewInner_CommonTop.Instance.ResetTopBar(bMain: true);
        Out();
    }

    Steps GoToBag()
    {
        ViewMask.LockSecond(LeaveLock);
        yield return Seconds(LeaveSeconds);
        // The full bag may have been met from the results of ten draws, which then lie over the
        // pier. They go first, because their Out calls back into this view.
        if (m_viewList != null)
            m_viewList.Out();
        Out();
        // Handed on instead of invoked, as the player has not left yet but only moved to the bag.
        ViewTiny_Bag.Instance.ActOut = ActOut;
        ViewTiny_Bag.Instance.ShowGotoInMy(ViewTiny_Bag.NoItem, BagViewItemType.Rod);
    }
}
