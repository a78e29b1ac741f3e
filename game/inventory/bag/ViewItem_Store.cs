/// <summary>A row of the bag or of the shop: an item, or one of the slots after the last item.</summary>
public class ViewItem_Store : IViewItem
{
    public Sprite m_sprGround, m_starBg;
    public IconItem m_icon;
    public Label m_name, m_duration;
    public ItemStar m_itemStar;
    /// <summary>What only an item has: its stars, name and count.</summary>
    public Node m_goItem;

    // In the bag.
    public Node m_new, m_bgOnBuySlot, m_goPlus, m_btnChoose, m_tDui;
    public Label m_lblSlot, m_lblFree;
    public OnclickEnhance _btnEquip;
    public Colour m_colourUsedUp;

    // In the shop.
    public Node m_bgOnLock, m_goCosts, m_goCost2;
    public Sprite m_sprCost1_Icon, m_sprCost1_LockIcon;
    public Label m_lblLockLevel, m_lblCost1_Price, m_lblCost2_Price;

    /// <summary>
    /// BagList assigns it before each UpdateOnce, and reuses the cell for other items, so a redraw
    /// must set everything that depends on it.
    /// </summary>
    public StoreBaseItem m_data = null!;
    public ActionGeneric<ViewItem_Store>? ActJudge;
    /// <summary>Puts the quests' badges on a cell that was just drawn.</summary>
    public ActionGeneric<ViewItem_Store>? ActMark;

    public bool isChoose { get; private set; }
    /// <summary>The shop does not sell it yet, and does not open its row.</summary>
    public bool m_etcLocked { get; private set; }
    /// <summary>Its detail area is open.</summary>
    public bool IsOpen { get; set; }
    public bool IsItem => m_data.m_shopPlace == BagSlotType.Item;
    public bool IsEquipped => ViewTiny_Bag.IsEquipped(m_data);

    static int PlayerLevel => Player.m_nLevel;
    bool InShop => m_data.m_viewType == BagViewType.Shop;

    protected override void OnCreated()
    {
        // A cell may be built without an equip button, in which case there is nothing to wire.
        if (_btnEquip != null)
            _btnEquip.onClick = _ => ViewTiny_Bag.Ask(BagDetailEvent.EquipIt, m_data);
    }

    public void OnClick()
    {
        // Locked rows ignore the click, and so does every row while the player is choosing what to
        // sell.
        if (!m_etcLocked && !ViewTiny_Bag.Instance.isKeyToSell)
            ActJudge?.Invoke(this);
    }

    public void _ChooseClick() => _SetDuiState(!isChoose);

    /// <summary>While the player chooses what to sell, a box takes the place of the equip button. Only what is in use keeps it.</summary>
    public void _SetChooseBtnState(bool choosing)
    {
        // Entering or leaving the choice drops an earlier tick, so none carries over.
        _SetDuiState(false);
        m_btnChoose.Active = choosing && ViewTiny_Bag.CanSell(m_data);
        // Items whose slot kind is PT_Default cannot be equipped and never show the button.
        _btnEquip.Node.Active = UserInfo.SlotKindOf(m_data.m_strPropID) != PropType.PT_Default && (!choosing || IsEquipped);
    }

    public void UpdateOnce()
    {
        SetBaseAttr();
        SetCount();
        if (InShop)
        {
            // Decides m_etcLocked, which the background below reads, so it has to run before that.
            SetCost();
        }
        else
        {
            SetOnEquipOrNew();
            SetBuySlot();
            // A redraw puts the row back to its normal buttons and unticks it, even if the player
            // was choosing.
            _SetChooseBtnState(false);
        }
        m_sprGround.SpriteName = IsOpen ? "parts/row-selected" : m_etcLocked ? "parts/row-locked" : "parts/row";
        // Runs last, so the badges go by the finished state of the cell.
        ActMark?.Invoke(this);
    }

    /// <summary>
    /// Keeps the flag and the visible tick in step; change isChoose only through here.
    /// </summary>
    void _SetDuiState(bool state) => m_tDui.Active = isChoose = state;

    static string LevelText(int level) => LocalizationFish.Get("_LvShow", level);

    void SetBaseAttr()
    {
        m_goItem.Active = IsItem;
        m_icon.spriteName = IsItem ? m_data.m_strTuBiao : "Nil";
        m_name.Text = PropCommon.DisplayPropName(m_data.m_strPropID, m_data.m_nUpg);
        SetStarGrade();
    }

    void SetStarGrade()
    {
        m_starBg.SpriteName = IsItem ? StoreInfo.GradeSprite(m_data.m_nGrade) : "parts/cell-empty";
        m_name.Colour = StoreInfo.GradeColor(m_data.m_nGrade);
        // An entry with a negative m_nPropUID gets one star, whatever its grade.
        m_itemStar.Star(m_data.m_nPropUID < 0 ? 1 : m_data.m_nGrade);
    }

    void SetCount()
    {
        // For tackle the number is durability; for other goods it is the amount sold in the shop,
        // or the amount owned in the bag.
        int count = ItemLines.IsTackle(m_data) ? m_data.m_nNaiJiu : InShop ? m_data.m_nBuyAmount : m_data.m_nHaveAmount;
        // Only something that can be used up turns to the warning colour at 0.
        m_duration.Colour = count > 0 || !m_data.m_bXiaoHaoPin ? Colour.White : m_colourUsedUp;
        // The order decides: what wears and can be mended shows "12/30"; other consumables that
        // are not tackle show a count; everything else, such as tackle that cannot be mended, gets
        // the text of ItemLines.Amount.
        m_duration.Text = m_data switch
        {
            { m_bXiaoHaoPin: true, m_bFix: true } => $"{count}/{m_data.m_nMaxNaiJiu}",
            { m_bXiaoHaoPin: true } when !ItemLines.IsTackle(m_data) => VemuUtil.Times(count),
            _ => ItemLines.Amount(m_data, owned: !InShop),
        };
    }

    void SetOnEquipOrNew()
    {
        m_new.Active = m_data.m_bNewProp;
        // What is in use is judged before the level. An Etc item in use can be released, while
        // tackle in use leaves the button disabled, as it can only be replaced by another.
        var (text, enabled) = IsEquipped switch
        {
            true when m_data.m_viewItemType == BagViewItemType.Etc => ("_BagRelease", true),
            true => ("_Shop_Equiped", false),
            false when PlayerLevel < m_data.m_nLv => (LocalizationFish.Get("_LvNotEnough", m_data.m_nLv), false),
            false => ("_Shop_Equip", true),
        };
        _btnEquip.SetText(text);
        _btnEquip.isEnabled = enabled;
        // Only the open row's button is the warm one.
        string face = IsOpen && !IsEquipped ? "parts/btn-s-primary" : "parts/btn-s-secondary";
        _btnEquip.Sprite.SpriteName = enabled ? face : _btnEquip.m_strDisable;
        _btnEquip.m_strPress = face + "-pressed";
    }

    void SetBuySlot()
    {
        var slot = m_data.m_shopPlace;
        // Cleared on other rows, since the cell may have shown a free slot before.
        m_lblFree.Text = slot == BagSlotType.NilMerge ? m_data.m_strQuanCheng : "";
        m_bgOnBuySlot.Active = slot is BagSlotType.Extend or BagSlotType.Max;
        m_goPlus.Active = slot == BagSlotType.Extend;
        m_lblSlot.Text = LocalizationFish.Get(slot == BagSlotType.Max ? "_BagSlotMax" : "_ExpandBagSpace");
    }

    void SetCost()
    {
        // Tackle is never locked this way; its row still opens, and a level that is too low shows
        // in place of the price.
        m_etcLocked = !ItemLines.IsTackle(m_data) && PlayerLevel < m_data.m_nOpenChestLv;
        m_bgOnLock.Active = m_etcLocked;
        m_goCosts.Active = !m_etcLocked;
        m_lblLockLevel.Text = LocalizationFish.Get("*LevelLimit_Available", m_data.m_nOpenChestLv);

        var (gold, jewels) = (m_data.m_nGoldPrice, m_data.m_nJewelPrice);
        // An item from a chest is measured by the chest's level, not its own.
        int level = m_data.m_bLinkBox ? m_data.m_nBoxLv : m_data.m_nLv;
        // False for chest items at any level, so their first label shows the chest's level instead
        // of a price.
        bool priced = !m_data.m_bLinkBox && PlayerLevel >= level;
        bool free = ViewTiny_Bag.IsQuestGift(m_data);
        m_sprCost1_LockIcon.Node.Active = PlayerLevel < level;
        // Gold goes first when there are two prices: 500 gold and 20 jewels put 500 here and 20 in
        // the second place. With jewels alone, the 20 stands here and the second place is hidden.
        m_sprCost1_Icon.SpriteName = m_data.m_bLinkBox ? "com_icon_jhz" : gold > 0 ? PriceTag.Gold : PriceTag.Jewels;
        m_sprCost1_Icon.Node.Active = priced || m_data.m_bLinkBox;
        // A gift only counts as free once it is priced; below its level the label still names the
        // level.
        if (priced && !free)
            PriceLabel.Write(m_lblCost1_Price, gold > 0 ? gold : jewels, m_sprCost1_Icon.SpriteName);
        else
            m_lblCost1_Price.Text = priced ? LocalizationFish.Get("_Quest_ShopFree") : LevelText(level);
        m_goCost2.Active = priced && gold > 0 && jewels > 0;
        PriceLabel.Write(m_lblCost2_Price, free ? 0 : jewels, PriceTag.Jewels);
    }
}
