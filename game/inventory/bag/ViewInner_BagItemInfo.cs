/// <summary>The detail area under an open row. It shows an item and what can be done with it; the bag does it.</summary>
public class ViewInner_BagItemInfo : IViewInner
{
    /// <summary>
    /// Null until OnCreated has run.
    /// </summary>
    public static ViewInner_BagItemInfo Instance;

    public ViewInner_ItemInfo m_viewInnerInfo;
    public OnclickEnhance m_btnBuyMore, m_btnSell, m_btnBuyCash, m_btnBuyGold, m_btnGoChest;
    public ItemTile m_tile;
    public ItemStar m_itemStar;
    public Node m_goRodOptionParent;
    public Label[] m_lblRodOptionArr = [], m_lblRodOptionValues = [];

    /// <summary>
    /// Set this and m_viewType before In or UpdateUI; while it is null a refresh does nothing.
    /// </summary>
    public StoreBaseItem m_data = null!;
    public BagViewType m_viewType;
    /// <summary>After each refresh.</summary>
    public ActionGeneric<ViewInner_BagItemInfo>? ActAskMark;

    public OnclickEnhance m_btnUpgrade => m_viewInnerInfo.m_btnRodUpgrade;
    public OnclickEnhance m_btnPropBap => m_viewInnerInfo.m_btnBaptize;

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        // The handlers read m_data when clicked, so wiring them once serves whatever item is shown
        // later.
        m_btnBuyMore.onClick = _ => ViewTiny_Bag.Ask(BagDetailEvent.BuyMore, m_data);
        m_btnSell.onClick = _ => ViewTiny_Bag.Ask(BagDetailEvent.SellIt, m_data);
        m_btnBuyCash.onClick = _ => ViewTiny_Bag.Ask(BagDetailEvent.BuyCash, m_data);
        m_btnBuyGold.onClick = _ => ViewTiny_Bag.Ask(BagDetailEvent.BuyGold, m_data);
        m_btnGoChest.onClick = _ => ViewTiny_Bag.Ask(BagDetailEvent.GoChest, m_data);
    }

    public override void In() => UpdateUI();

    public void UpdateUI()
    {
        if (m_data == null)
            return;
        // Comes first because it may write new attributes into m_data, which RefreshPropOption
        // reads further down.
        if (ItemLines.IsTackle(m_data))
            RollMissingOptions();
        m_tile.Show(m_data);
        SetStarByGrade(m_data.m_nGrade);
        m_viewInnerInfo.Set(m_data, m_viewType);
        // Must follow Set, which blanks the difference labels. The cases below write only where
        // there is something to compare, and rely on the rest being empty.
        ShowDifferences();
        // Both button groups are refreshed in either view, since a false argument is what hides
        // the buttons of the other one.
        ShowBagButtons(m_viewType == BagViewType.Bag);
        ShowShopButtons(m_viewType == BagViewType.Shop);
        RefreshPropOption();
        ActAskMark?.Invoke(this);
    }

    void SetStarByGrade(int grade)
    {
        // Items of kind Etc hide the whole star row. For the others a grade of 0 still draws one
        // star.
        m_itemStar.Node.Parent!.Active = m_data.m_viewItemType != BagViewItemType.Etc;
        m_itemStar.Star(Math.Max(grade, 1));
    }

    void ShowDifferences()
    {
        var now = EquipInfo.GetCurEquip;
        var shown = EquipAbilityInfo.Of(m_data);
        var labels = m_viewInnerInfo.m_lblDifferences;
        switch (m_data.m_viewItemType)
        {
            // The guard compares base damage without upgrades, but the text shows the difference
            // in PowerOf. A rod with the same base as the one in use therefore shows nothing, even
            // if their upgrades differ.
            case BagViewItemType.Rod when shown.m_nRodBaseDMGNoUPG != now.m_nRodBaseDMGNoUPG:
                labels[0].Text = DamageDifference(PropType.PT_Rod, shown, now);
                break;
            case BagViewItemType.Reel when shown.m_nReelBaseDMGNoUPG != now.m_nReelBaseDMGNoUPG:
                labels[0].Text = DamageDifference(PropType.PT_Reel, shown, now);
                break;
            case BagViewItemType.Line:
                labels[0].Text = Difference(shown.m_nLineBaseLen - now.m_nLineBaseLen, LocalizationFish.GetLengthOfLineDistanceInt);
                break;
            case BagViewItemType.Lure:
                labels[0].Text = Difference(shown.m_fLureWeightAdd - now.m_fLureWeightAdd, Percent);
                labels[1].Text = Difference(shown.m_fLureRareAdd - now.m_fLureRareAdd, Percent);
                break;
        }
    }

    static string Percent(float value) => $"{value:0.#}%";

    static string DamageDifference(PropType kind, EquipAbilityInfo shown, EquipAbilityInfo now) =>
        Difference(shown.PowerOf(kind) - now.PowerOf(kind), value => $"{value:n0}");

    /// <summary>
    /// A negative number brings its own sign, so only the gain needs a plus. With Percent, 2.5 ends
    /// in "+2.5%" and -2.5 in "-2.5%", each after its prefix; 0 gives an empty text.
    /// </summary>
    static string Difference(float by, Func<float, string> written) => by switch
    {
        > 0 => $"{StoreInfo.strDiffPlus}+{written(by)}",
        < 0 => $"{StoreInfo.strDiffMinus}{written(by)}",
        _ => "",
    };

    void ShowBagButtons(bool inBag)
    {
        var info = m_viewInnerInfo;
        bool ownTackle = inBag && ItemLines.IsTackle(m_data);
        m_btnSell.Node.Active = inBag && ViewTiny_Bag.CanSell(m_data);
        // Only goods other than tackle can be bought again from the bag, and only if they have a
        // price in gold or jewels.
        m_btnBuyMore.Node.Active = inBag && !ownTackle && (m_data.m_nGoldPrice > 0 || m_data.m_nJewelPrice > 0);
        m_btnBuyMore.isEnabled = Player.m_nLevel >= m_data.m_nLv;
        // Reads the isEnabled set just above, so the order matters: the text offers the amount, or
        // names the level that is missing.
        m_btnBuyMore.SetText(m_btnBuyMore.isEnabled
            ? LocalizationFish.Get("*B1_BuyMoreNumber", m_data.m_nBuyAmount) : LocalizationFish.Get("_LvNotEnough", m_data.m_nLv), false);

        bool isLucky = m_data.m_strPropID is Packs.SpecialRod or Packs.SpecialReel;
        // The two special packs get this button in place of the ordinary repair, as long as the
        // special repairs are sold.
        info.m_btnSpecialRepairs.Node.Active = ownTackle && isLucky && ViewTiny_SpecialRepairs.IsSold;
        info.m_btnSpecialRepairs.isEnabled = ViewTiny_SpecialRepairs.AnyLeft;
        // Depends on the special button's state set above, so that the two never show together.
        // When special repairs are not sold, a special pack shows this button, but disabled.
        info.m_btnRodRepair.Node.Active = ownTackle && m_data.m_nPriceGoldSell > 0 && !info.m_btnSpecialRepairs.Node.Active;
        // Needs wear to mend: at 29/30 the button works, at 30/30 it does not.
        info.m_btnRodRepair.isEnabled = m_data is { m_bFix: true, m_bXiaoHaoPin: true } && m_data.m_nNaiJiu < m_data.m_nMaxNaiJiu && !isLucky;
        m_btnUpgrade.Node.Active = m_btnPropBap.Node.Active = ownTackle;
        // Asks about the level to come: an item at upgrade 3 is checked for 4.
        m_btnUpgrade.isEnabled = PropCommon.IsAbleUpg(m_data.m_strPropID, m_data.m_nUpg + 1);
        m_btnPropBap.isEnabled = m_data.m_bBaptize;
        // Indonesian has no badge for a discount.
        bool badges = LocalizationFish.ELan != Language.Lan_Indonesia;
        info.m_goDiscountUpgrade.Active = badges && m_btnUpgrade.isEnabled
            && (AutumnActivityData.AO(AutumnActivityData.UpGradeG) || AutumnActivityData.AO(AutumnActivityData.UpGradeJ));
        info.m_goDiscountBaptize.Active = badges && m_data.m_bBaptize && AutumnActivityData.AO(AutumnActivityData.Baptize);
    }

    void ShowShopButtons(bool inShop)
    {
        int level = Player.m_nLevel;
        // An item from a chest, or one above the player's level, passes a price of 0 to both
        // buttons, and that hides them.
        bool forSale = inShop && !m_data.m_bLinkBox && level >= m_data.m_nLv;
        ShowPrice(m_btnBuyCash, forSale ? m_data.m_nJewelPrice : 0, PriceTag.Jewels);
        ShowPrice(m_btnBuyGold, forSale ? m_data.m_nGoldPrice : 0, PriceTag.Gold);
        m_btnGoChest.Node.Active = inShop && m_data.m_bLinkBox;
        // The chest has a level limit of its own, apart from the item's m_nLv.
        m_btnGoChest.isEnabled = level >= m_data.m_nBoxLv;
    }

    void ShowPrice(OnclickEnhance button, int price, string currency)
    {
        // Visibility goes by the real price, while the label of a quest gift is written with 0.
        // Testing the written price instead would hide the button of a gift.
        button.Node.Active = price > 0;
        PriceLabel.Write(button.Text, ViewTiny_Bag.IsQuestGift(m_data) ? 0 : price, currency);
    }

    void RefreshPropOption()
    {
        m_goRodOptionParent.Active = ItemLines.IsTackle(m_data);
        if (!m_goRodOptionParent.Active)
            return;
        var options = PropCommon.AnalysisExtraAttr(m_data.m_strPropAttr);
        // In the shop an item has as many lines as its grade, at least; outside it only the known
        // attributes count.
        int hidden = m_viewType == BagViewType.Shop ? m_data.m_nGrade : 0;
        m_goRodOptionParent.Active = options.Count + hidden > 0;
        // Goes through all labels to clear those of the item before. Known attributes come first
        // and hidden ones fill up to the grade: a shop item of grade 3 with one known attribute
        // shows that one, two lines with "?", then blanks. Both label arrays must be equally long.
        for (int i = 0; i < m_lblRodOptionArr.Length; i++)
            (m_lblRodOptionArr[i].Text, m_lblRodOptionValues[i].Text) = options.ElementAtOrDefault(i) switch
            {
                { } option => (InWords(WenbenType.WT_MingZi, option), "+" + InWords(WenbenType.WT_ShuZhi, option)),
                null when i < hidden => (ItemLines.HiddenOption(i), "?"),
                null => ("", ""),
            };
    }

    string InWords(WenbenType part, RodOptionValue option) => PropCommon.DisPlayPropAttr(part, option, m_data);

    /// <summary>A rod or reel that came without attributes gets them at the first look. The starters never do.</summary>
    void RollMissingOptions()
    {
        // Goods that the player does not own have no record to fill, so they leave here too. The
        // check for existing attributes keeps a later look from rolling again.
        if (User.GetProp(m_data.m_nPropUID) is not { } owned
            || PropCommon.m_arrDefaultProp.Contains(owned.m_strPropID)
            || PropCommon.AnalysisExtraAttr(owned.m_strAttr).Count > 0)
            return;
        // The record and the shown copy get the same roll, so the panel agrees with what the
        // player owns. The reset afterwards lets the equipment's figures take in the new
        // attributes if this item is in use.
        m_data.m_strPropAttr = owned.m_strAttr = PropCommon.GetRandomRodOption(m_data.m_nGrade, 0);
        EquipInfo.ResetEquipAttrSet();
    }
}
