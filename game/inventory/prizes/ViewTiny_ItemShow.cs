/// <summary>Shows one item: a reward, a drop, a draw or a preview. Take Instance, call Init, then In or Open.</summary>
public class ViewTiny_ItemShow : PrizePopup
{
    const int UpgGiftLevel = 10;
    const float CloseLock = 0.2f;
    const string AnyCount = "1~99";

    public OnclickEnhance m_btnSure;
    public ViewInner_ItemInfoSimple m_viewItemInfo;

    /// <summary>Whenever a button or the Back key closes it.</summary>
    public ActionGeneric<ViewTiny_ItemShow>? ActJudge;

    ItemShow itemShowType;
    /// <summary>Not just over the chest screen: a shop may stand between the two, and buying there must draw nothing.</summary>
    bool fromChest;

    public static ViewTiny_ItemShow Instance => SingleView<ViewTiny_ItemShow>.Instance;

    public StoreBaseItem m_data { get; private set; } = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_btnSure.onClick = _ =>
        {
            OnJudge();
            if (fromChest && itemShowType is ItemShow.Shop or ItemShow.SpecialChest)
                ViewTiny_Chest.Instance.OnClickOnce(playAnim: false);
        };
    }

    /// <param name="iCount1">Pieces, or durability; below 1 the item's usual amount.</param>
    /// <param name="iCount2">The upgrade of an UpgGift; below 1 the usual one.</param>
    /// <param name="strItemAttr">The options of a rod or reel, or a coupon's discount.</param>
    public void Init(string strItemID, int iCount1, int iCount2, string? strItemAttr, ItemShow viewType)
    {
        itemShowType = viewType;
        fromChest = OpenPopups.Top is ViewTiny_Chest or ViewTiny_ChestAwardList or ViewTiny_ItemList10;
        m_data = StoreBaseItem.CreateStoreItemData(strItemID);
        m_data.m_strPropAttr = strItemAttr ?? "";
        if (iCount1 > 0)
            m_data.m_nHaveAmount = m_data.m_nBuyAmount = m_data.m_nNaiJiu = iCount1;
        if (viewType == ItemShow.UpgGift)
            m_data.m_nUpg = iCount2 > 0 ? iCount2 : UpgGiftLevel;

        if (viewType is ItemShow.Nil or ItemShow.Bag)
            DescribeOwned();
        else
            DescribeOffered();
        bool namesLevel = m_data.m_nUpg > 0 && m_data.m_viewItemType == BagViewItemType.Rod;
        ShowItem(m_data, namesLevel ? PropCommon.DisplayPropName(strItemID, m_data.m_nUpg) : m_data.m_strQuanCheng, m_viewItemInfo.Height);
        ChestManager(viewType);
        // Its usual word would promise that the thing is handed over.
        if (viewType is ItemShow.Nil or ItemShow.Gift or ItemShow.UpgGift)
            m_btnSure.SetText("_IGotIt");
    }

    public void ShowN1(string strItemID) => Init(strItemID, -1, -1, "", ItemShow.Shop);

    /// <param name="act">Runs at once.</param>
    public void Open(ActionDefault? act = null)
    {
        ViewEffectCtrl.Show_TinyA1(this);
        act?.Invoke();
    }

    public override void In()
    {
        base.In();
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
    }

    public override void Out()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        base.Out();
    }

    public override void OnTinyEscape() => OnJudge();

    public void OnJudge()
    {
        ViewMask.LockSecond(CloseLock);
        ActJudge?.Invoke(this);
        Out();
    }

    void DescribeOwned()
    {
        if (GameData.IsCoupon(m_data.m_strPropID))
            m_data.m_strDiscount = m_data.m_strPropAttr;
        m_viewItemInfo.Set(m_data, ItemShow.Bag);
        foreach (var option in PropCommon.AnalysisExtraAttr(m_data.m_strPropAttr, true))
            m_viewItemInfo.AddLine(PropCommon.DisPlayPropAttr(WenbenType.WT_All, option, m_data), StoreInfo.GradeColor(m_data.m_nGrade));
    }

    /// <summary>A rod or reel that is not the player's yet keeps its options to itself.</summary>
    void DescribeOffered()
    {
        m_viewItemInfo.Set(m_data, itemShowType == ItemShow.Shop ? ItemShow.Shop : ItemShow.UpgGift);
        if (UserInfo.IsRodOrReel(m_data.m_strPropID))
        {
            int options = PropCommon.AnalysisExtraAttr(m_data.m_strPropAttr).Count;
            for (int i = 0; i < options; i++)
                m_viewItemInfo.AddLine("· " + ItemLines.HiddenOption(i), StoreInfo.GradeColor(m_data.m_nGrade));
        }
        else if (itemShowType == ItemShow.SpecialChest)
            m_viewItemInfo.m_lblArr[0].Text = LocalizationFish.Get("_ItemShow_Count", AnyCount);
        if (fromChest && itemShowType == ItemShow.Gift)
            DescribeAward(ViewTiny_Chest.Instance);
    }

    void DescribeAward(ViewTiny_Chest chest)
    {
        if (!UserInfo.IsRodOrReel(m_data.m_strPropID))
            m_viewItemInfo.m_lblArr[0].Text = LocalizationFish.Get("_ItemShow_Count", chest.CountOf(m_data.m_strPropID));
        if (ChestKind.Of(chest.m_CurrChestType).ComesOnlyInTens(m_data.m_strPropID))
            m_viewItemInfo.AddLine(LocalizationFish.Get("_Chest_OnlyInTens"));
    }

    void ChestManager(ItemShow mode)
    {
        if (!fromChest || mode == ItemShow.SpecialChest)
            return;
        ShowChestDesc(ViewTiny_Chest.Instance.m_CurrChestType);
        if (mode == ItemShow.Shop)
            OfferNextDraw(ViewTiny_Chest.Instance);
    }
}
