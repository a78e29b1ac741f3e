/// <summary>The results of ten draws, one after another. A notable rod or reel stops the row until the player has seen its options.</summary>
public class ViewTiny_ItemList10 : IView_Tiny
{
    const float CellSeconds = 0.3f, CellBornScale = 0.3f, CloseLock = 0.2f;

    public ViewItem_Award[] m_cells = [];
    public OnclickEnhance m_btnClose, m_btnJudge;
    public PriceTag m_btnKingTen;
    /// <summary>Takes all touches until the last cell stands.</summary>
    public Node m_collider;
    public Widget m_buttons;

    /// <summary>
    /// Set first in Open; Chest, the prices and the counts are all read through it.
    /// </summary>
    ViewTiny_Chest tinyChest;

    public static ViewTiny_ItemList10 Instance => SingleView<ViewTiny_ItemList10>.Instance;

    public bool IsRevealing => m_collider.Active;

    ChestKind Chest => ChestKind.Of(tinyChest.m_CurrChestType);

    protected override bool ComesInFront => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        // Nothing here hides the cells again or turns m_collider back on, so each set of results
        // relies on starting with a fresh view.
        bDestroyOnClose = true;
        m_btnClose.onClick = m_btnJudge.onClick = _ => Close();
        m_btnKingTen.m_btn.onClick = _ => OnceTenAgain();
    }

    /// <summary>
    /// Both names lead to the same code; the kind of chest comes from the pier's current choice.
    /// </summary>
    public void OpenKingBox(ViewTiny_Chest chest, List<GeneralProp> list) => Open(chest, list);
    public void OpenSilverBox(ViewTiny_Chest chest, List<GeneralProp> list) => Open(chest, list);

    /// <summary>Offers ten more draws, of the silver chest too, unless these were the last.</summary>
    public void KingBtnCtrl()
    {
        // The discounted price is the one charged: a draw asked for from a result passes playAnim
        // as false, and DrawTen then takes iPrice10_Dis.
        m_btnKingTen.Show(Chest.Currency, tinyChest.iPrice10_Dis, tinyChest.iPrice10);
        m_btnKingTen.Node.Active = StandardTrade.Sells(Chest.Type, StandardTrade.TenDraws);
        // The button that is left moves to the middle.
        if (!m_btnKingTen.Node.Active)
            m_btnJudge.Node.Position = Vector3.Zero;
    }

    public override void Out()
    {
        // Gives the pier back its taps and guides, which _OpenChest took away. Every way out of
        // the results has to pass through here, or the pier would stay dead to touch.
        tinyChest.OnCloseRewardView();
        base.Out();
    }

    public override void OnTinyEscape()
    {
        if (!IsRevealing)
            Close();
    }

    /// <summary>The best grade always, the second best when it is the player's only one. The draws are in the bag by now.</summary>
    static bool IsNotable(StoreBaseItem item) => UserInfo.IsRodOrReel(item.m_strPropID) && item.m_nGrade switch
    {
        >= StoreInfo.GradeLegend => true,
        StoreInfo.GradeSpecial => Player.m_listProp.Count(owned => owned.m_strPropID == item.m_strPropID) < 2,
        _ => false,
    };

    /// <summary>
    /// Returns the view it opened so that _Init can wait for the player to close it.
    /// </summary>
    static IView ShowLarge(GeneralProp drawn)
    {
        if (UserInfo.IsRodOrReel(drawn.m_strPropID))
            return ViewTiny_ShopBuyRodOption.Present(drawn.m_strPropID, drawn.m_strAttr, ViewTiny_ShopBuyRodOption.ViewType.ChestTen, null);
        var show = ViewTiny_ItemShow.Instance;
        show.Init(drawn.m_strPropID, drawn.m_nCount, 0, drawn.m_strAttr, ItemShow.Nil);
        show.In();
        return show;
    }

    static void GetNewItem(ViewItem_Award cell, StoreBaseItem item, GeneralProp drawn, int count)
    {
        cell.Show(item);
        // A rod or reel shows no count.
        cell.m_lblText.Text = UserInfo.IsRodOrReel(drawn.m_strPropID) ? "" : VemuUtil.Times(count);
        cell.m_goLight.Active = item.m_nGrade >= StoreInfo.GradeLegend;
        cell.m_btn.onClick = _ => ShowLarge(drawn);
        cell.Node.Active = true;
        cell.Node.Scale = new(CellBornScale);
        cell.Node.ScaleTo(1, CellSeconds).With(Ease.OutBack);
        cell.Node.Get<Widget>().FadeTo(1, CellSeconds);
    }

    void Open(ViewTiny_Chest chest, List<GeneralProp> list)
    {
        tinyChest = chest;
        // Needs tinyChest, so it cannot move above the line before.
        KingBtnCtrl();
        ViewEffectCtrl.Show_TinyA1(this);
        StartRoutine(_Init(list));
    }

    Steps _Init(List<GeneralProp> list)
    {
        // Zip ends with the shortest of the three, so a missing count or cell would silently drop
        // a result. DrawTen fills m_listItemCount before it opens this view. Each cell takes a
        // frame and 0.3 s, so ten take a little over 3 s without stops.
        foreach (var (drawn, cell, count) in list.Zip(m_cells, tinyChest.m_listItemCount))
        {
            yield return NextFrame;
            var item = StoreBaseItem.CreateStoreItemData(drawn.m_strPropID);
            GetNewItem(cell, item, drawn, count);
            if (Chest.Type == ChestType.King && item.m_nGrade >= StoreInfo.GradeLegend)
                GoNoticeHttp.SendAllEvent("_Play_Bulletin02", drawn.m_strPropID, 4, 0, item.m_nGrade, false);
            VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.ChestOpen);
            yield return Seconds(CellSeconds);
            cell.m_goSparks.Active = true;
            if (!IsNotable(item))
                continue;
            var options = ShowLarge(drawn);
            // The variable is never reassigned, so the wait relies on == reporting a closed view
            // as null. A test with "is null" ignores overloaded operators and could hold the row
            // for good.
            yield return Until(() => options == null);
        }
        // Only now do touches and the Back key work, since IsRevealing reads this node.
        m_collider.Active = false;
        m_btnClose.Node.Active = true;
        m_buttons.FadeTo(1, CellSeconds);
    }

    void Close()
    {
        ViewMask.LockSecond(CloseLock);
        Out();
    }

    void OnceTenAgain()
    {
        // Checked before closing, so that a player who cannot pay or has a full bag keeps the
        // results in view. At a price of 900 with 850 held, 50 are missing and the draw is
        // refused; with exactly 900 nothing is missing and it goes on.
        int missing = tinyChest.iPrice10_Dis - PriceLabel.Held(Chest.Currency);
        if (missing > 0 && Chest.Type == ChestType.King)
            ViewTiny_Common.FastType_NotEnoughCash(missing);
        else if (missing > 0)
            ViewTiny_Common.FastType_NotEnoughGold();
        else if (!tinyChest.CheckBagSlotFull())
        {
            // Closing comes first because Out turns the pier's taps and guides on again. After the
            // draw has begun, that could undo what _OpenChest switches off. Chest can still be
            // read below, as it goes through tinyChest.
            Close();
            if (Chest.Type == ChestType.King)
                tinyChest.OnClickKingTen(playAnim: false);
            else
                tinyChest.OnClickSilverTen(playAnim: false);
        }
    }
}
