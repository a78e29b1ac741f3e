/// <summary>The thanks for the day's first purchase. Until there has been one, its button leads to the jewel shop.</summary>
public class ViewTiny_FirstPayGift : StorePopup
{
    /// <summary>The saved states. Held over: it waits from an earlier day.</summary>
    public const int NotPaid = 0, Waits = 1, Taken = 2, HeldOver = 3, TwoWait = 4;
    const int Depth = 40;

    static readonly (string Id, int Count)[] bundle = [("Line_0012_01", 2), ("Bait_0011_01", 2), ("Bait_0012_01", 2), ("Bait_0013_01", 2)];

    public OnclickEnhance m_btnSure, m_btnClose;
    public Node m_btnParticle;
    public PackGoods m_goods;
    /// <summary>In this order, when it starts to close.</summary>
    public ActionDefault? actOut, m_actFromBoardClose;

    /// <summary>
    /// A ref to the saved field itself, so assigning State changes the player's data at once and
    /// there is no copy to keep in step.
    /// </summary>
    static ref int State => ref Player.m_eFirstPayState;
    static bool CanReward => State is Waits or HeldOver or TwoWait;

    public void Show()
    {
        m_goods.Show(bundle.Select(goods => PackGoods.ItemOf(goods.Id, goods.Count)));
        m_btnSure.SetText(CanReward ? "Daily_Get" : State == Taken ? "_DailyReward_03" : "_FirstPay_Go");
        // Taken alone switches the button off. With NotPaid it stays live, because a tap then
        // leads to the shop.
        m_btnSure.isEnabled = m_btnParticle.Active = State != Taken;
        Appear(Depth);
    }

    public void Close()
    {
        // When Leave returns false, neither callback runs.
        if (!Leave())
            return;
        actOut?.Invoke();
        m_actFromBoardClose?.Invoke();
    }

    public override void OnTinyEscape() => Close();

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        m_btnSure.onClick = _ => _SureClick();
        m_btnClose.onClick = _ => Close();
    }

    void _SureClick()
    {
        if (!isShow)
            return;
        // The state is read once, before GiveGift changes it, so one tap gives at most one bundle.
        // Close follows in each case, also when there is no store to open.
        if (CanReward)
            GiveGift();
        else if (State == NotPaid && HttpPaymentCtrl.HasStore)
            OpenShop();
        Close();
    }

    static void OpenShop()
    {
        var shop = SingleView<ViewTiny_BuyJewel>.Instance;
        shop.Show();
        shop.bShowDailyGift = true;
        // The pop-up that led to the shop is told to close and is set to be destroyed, so it is
        // fetched anew here. Show reads the state again, and the button follows it.
        shop.m_actClose = () => SingleView<ViewTiny_FirstPayGift>.Instance.Show();
    }

    static void GiveGift()
    {
        foreach (var (id, count) in bundle)
            User.AddItem_Enhance(new GeneralProp { m_strPropID = id, m_nCount = count });
        // One bundle uses up one claim: TwoWait (4) becomes Waits (1), and the next claim makes
        // that Taken (2). HeldOver goes straight to Taken.
        State = State == TwoWait ? Waits : Taken;
        UserInfo.Save();
        SuccessPrompt();
    }

    static void SuccessPrompt()
    {
        PackOffers.RefreshSpot();
        var box = ViewTiny_Common.InstantiateIt();
        box.TitleText("购买完成");
        box.ContentText("礼包购买完成,\n是否前往背包装备道具？");
        box.Btn1Text("_Bag_Goto");
        box.ActJudge1 = (_, bGotoBag) =>
        {
            box.Hide();
            if (bGotoBag)
                PackOffers.OpenBag(BagViewItemType.Lure);
            if (!User.m_bGiftOut || !UISceneManager.IsInGame)
                return;
            var failure = UI_InGame.Instance.m_fail;
            // If the player goes to the bag, the failure screen's _GiftOut is handed to the bag;
            // otherwise it runs at once.
            if (bGotoBag)
                ViewTiny_Bag.Instance.m_actGiftOut = failure._GiftOut;
            else
                failure._GiftOut();
        };
        box.Show();
        RoleValueCtrl.PlayFireWork(true);
        User.firstInGame = false;
    }
}
