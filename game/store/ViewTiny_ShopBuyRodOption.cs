/// <summary>Presents a new rod or reel and reveals its options one by one. Each use takes a new one, sets its fields and calls Show.</summary>
public class ViewTiny_ShopBuyRodOption : PrizePopup
{
    public enum ViewType { Shop, ShopTutorial, ChestOneAgain, ChestTen, Baptize, LimitShopBuy, LimitShopSure }

    /// <summary>
    /// A slide outlasts the wait before the next option, 0.5 s against 0.3 s, so neighbouring
    /// slides overlap.
    /// </summary>
    const float FirstOptionAfter = 0.3f, SlideSeconds = 0.5f, NextOptionAfter = 0.3f;

    /// <summary>The newest one.</summary>
    public static ViewTiny_ShopBuyRodOption Instance;

    public OnclickEnhance m_btnYes;
    /// <summary>Durability, damage.</summary>
    public Label[] m_lblItemDesArr = [];
    public Label m_lblCompare;
    /// <summary>
    /// Its length caps how many options are shown; Fill drops the rest.
    /// </summary>
    public Label[] m_lblRodOptionArr = [];
    /// <summary>Below the options: that they are an example, and the level that the item needs.</summary>
    public Label m_lblNotes;
    /// <summary>Hidden until the last option stands.</summary>
    public Node m_goButtons;
    public Node m_objQuestMark;
    /// <summary>The height of the lines above the options, of each option, and of each note.</summary>
    public float m_fFactsHeight, m_fOptionHeight, m_fNoteHeight;

    public string m_item_id = "", m_rodoption = "";
    public StoreBaseItem m_storeBaseItem = null!;
    public ViewType m_ViewType;
    /// <summary>True from the yes button, false from every other way out.</summary>
    public ActionGeneric<bool>? m_delegateEvent;
    public ActionDefault? m_actHide;

    /// <summary>The pedlar presents a rod before anybody has bought it.</summary>
    bool IsOwned => m_ViewType != ViewType.LimitShopBuy;
    /// <summary>The options that count for its power. Those of an example are not the buyer's.</summary>
    string SureOptions => IsOwned ? m_rodoption : "";

    string YesKey => m_ViewType switch
    {
        ViewType.Shop or ViewType.ShopTutorial => "_Shop_Equip",
        ViewType.ChestOneAgain => "_Btn_Again",
        ViewType.ChestTen or ViewType.LimitShopSure => "_Btn_Sure",
        ViewType.Baptize => "_Shop_Baptize",
        ViewType.LimitShopBuy => "_Buy",
        _ => "_Confirm",
    };

    /// <summary>Opens one for an item that has no upgrades yet.</summary>
    public static ViewTiny_ShopBuyRodOption Present(string itemId, string options, ViewType use, ActionGeneric<bool>? answer)
    {
        var reveal = SingleView<ViewTiny_ShopBuyRodOption>.New;
        reveal.m_item_id = itemId;
        reveal.m_storeBaseItem = StoreBaseItem.CreateStoreItemData(itemId);
        reveal.m_rodoption = options;
        reveal.m_ViewType = use;
        reveal.m_delegateEvent = answer;
        reveal.Show();
        // m_actHide is read only when the player answers, so the caller can still set it on the
        // returned object.
        return reveal;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        m_btnYes.onClick = _ =>
        {
            Answer(true);
            // Runs after the answer has been passed on. It is skipped for the button that draws
            // again and for a rod not yet bought.
            if (m_ViewType != ViewType.ChestOneAgain && IsOwned)
                AchievementInfo.RefreshAchvItem(m_item_id);
        };
    }

    /// <summary>
    /// Fill writes the texts at once and its count tells Reveal how many labels to bring in, so the
    /// item, options and view type must be set before the first frame.
    /// </summary>
    protected override void OnFirstFrame() => StartRoutine(Reveal(Fill()));

    public void Show() => PopUp();

    public void ChestTranCtrl(ViewTiny_Chest chest)
    {
        if (!UISceneManager.IsTreasureChest)
            return;
        ShowChestDesc(chest.m_CurrChestType);
        OfferNextDraw(chest);
    }

    public override void OnTinyEscape() => Answer(false);

    void Answer(bool yes)
    {
        // The answer goes out before m_actHide, and both run before Out starts to close it.
        m_delegateEvent?.Invoke(yes);
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        m_actHide?.Invoke();
        Out();
    }

    /// <returns>How many options there are.</returns>
    int Fill()
    {
        var row = StoreBaseItem.CreateStoreItemData(m_item_id);
        // The row feeds the damage line, so an example's options must not reach it; the option
        // labels below are read from m_rodoption instead and show them all the same.
        row.m_strPropAttr = SureOptions;
        var kind = PropCommon.TryType(m_item_id);
        // Cut to the number of labels, so that the height below and the range in Reveal agree with
        // what is shown.
        var options = PropCommon.AnalysisExtraAttr(m_rodoption, true).Take(m_lblRodOptionArr.Length).ToList();
        foreach (var (option, label) in options.Zip(m_lblRodOptionArr))
        {
            label.Text = ItemLines.Option(option, m_storeBaseItem);
            label.Colour = StoreInfo.GradeColor(row.m_nGrade);
            // The row is switched on but its label stays transparent until Reveal fades it in.
            label.Alpha = 0;
            label.Node.Parent!.Active = true;
        }
        m_lblItemDesArr[0].Text = LocalizationFish.Get("_Shop_Duration_Rod", row.m_nMaxNaiJiu, row.m_nMaxNaiJiu);
        m_lblItemDesArr[1].Text = PropCommon.AttrText_RodReel(kind, row, 0, true);
        m_lblCompare.Text = UserInfo.IsRodOrReel(m_item_id) ? CompareWithEquipped(kind) : "";
        m_btnYes.SetText(YesKey);
        // Without a list of running quests the comparison with true gives false, and the mark
        // stays hidden.
        m_objQuestMark.Active = RenwuSystemManager.Instance.TryGetQuestList_Running(haveDaily: true)?.Exists(quest =>
            quest.Is(QuestAndAchievementCommon.QuestType_Item, QuestAndAchievementCommon.QuestCondition_Equip) && quest.IsSame_PerformTarget(m_item_id)) == true;
        float height = m_fFactsHeight + options.Count * m_fOptionHeight;
        string[] notes = [.. NotesOn(row)];
        m_lblNotes.Text = string.Join('\n', notes);
        // The notes move down by the options alone, while the frame grows by the notes too. With
        // heights of 100, 40 and 30, three options and one note shift the notes by 120 and make
        // the frame 250. The shift is relative, so a second Fill on the same object would move
        // them again.
        m_lblNotes.Node.Position -= Vector3.UnitY * (options.Count * m_fOptionHeight);
        ShowItem(row, row.m_strQuanCheng, height + notes.Length * m_fNoteHeight);
        return options.Count;
    }

    IEnumerable<string> NotesOn(StoreBaseItem item)
    {
        if (m_ViewType == ViewType.LimitShopBuy)
            yield return LocalizationFish.Get("_LimitShop_Example");
        // Only a level above the player's gets the note: an item of level 12 warns a player of
        // level 11, but not one of level 12.
        if (item.m_nLv > Player.m_nLevel)
            yield return ItemLines.NeedsLevel(item);
    }

    string CompareWithEquipped(PropType kind)
    {
        var (shown, used) = (new EquipAbilityInfo(), new EquipAbilityInfo());
        // The new item counts with upgrade 0, the equipped one with its real options and upgrades,
        // so the difference is what the player would see on swapping now.
        shown.EquipProp(PropCommon.GetPropItem(kind, m_item_id), SureOptions, 0);
        used.EquipProp(EquipInfo.GetCurProp(kind), EquipInfo.GetCurEquipAttr(kind), EquipInfo.GetCurEquipUPG(kind));
        int gain = shown.PowerOf(kind) - used.PowerOf(kind);
        return gain switch
        {
            > 0 => $"{StoreInfo.strDiffPlus}+{gain:n0}",
            < 0 => $"{StoreInfo.strDiffMinus}{gain:n0}",
            _ => "",
        };
    }

    Steps Reveal(int options)
    {
        // The mask is held only for the reveal. Leaving the block releases it before the buttons
        // appear.
        using (ViewMask.Hold())
        {
            yield return Seconds(FirstOptionAfter);
            // With no options the loop is skipped and the buttons come after the first 0.3 s; with
            // three they come after 0.3 + 3 × 0.3 = 1.2 s, while the last slide still has 0.2 s to
            // run.
            foreach (var label in m_lblRodOptionArr[..options])
            {
                label.Node.MoveTo(Vector3.Zero, SlideSeconds).With(Ease.OutBack);
                label.FadeTo(1, NextOptionAfter);
                yield return Seconds(NextOptionAfter);
                // The sound follows the wait, so it falls when the fade is complete.
                VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.RandomAttr);
            }
        }
        m_goButtons.Active = m_btnClose.Node.Active = true;
        // An item that is only offered must not refresh the quests as though it had been bought.
        if (IsOwned)
            RenwuSystemManager.Instance.Refresh_ItemBuy(m_item_id);
        if (UISceneManager.IsBagOrStore)
            ViewTiny_Bag.Instance.TryMark();
    }
}
