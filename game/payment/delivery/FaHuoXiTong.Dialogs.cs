// What the player is told and asked when goods have come.
public sealed partial class FaHuoXiTong
{
    const long NotInBag = -9999;
    const float CouponFlightSeconds = 2.5f, WaitNoticeSeconds = 5;
    const string SmallCoupon = "Coupon_box_0001", LargeCoupon = "Coupon_box_0002";

    /// <summary>Runs when the player leaves the bag to which the cheap or the monthly pack has led him.</summary>
    public ActionDefault? act_gobag;

    ViewTiny_Common _viewWaitService;
    Routine? waitService;

    static bool InMatch => UISceneManager.IsInGame && UI_InGame.Instance != null;
    static bool FishIsLost => InMatch && UI_InGame.Instance.m_fail.Node.Active;

    /// <summary>No place is loading, and no cast is aimed, under way or about to be told as lost.</summary>
    public static bool IsAtEase => View_GameStartLoading.Instance == null && !View_Loading.Run
        && (!InMatch || InGameStateCtrl.GETCurrent switch
        {
            STATE_INGAME.Ready => !ViewInner_InGameAction.IsCasting,
            STATE_INGAME.LineBreaking => FishIsLost && UI_InGame.Instance.m_fail.Running,
            var other => other == STATE_INGAME.Landing,
        });

    /// <summary>Stores and servers answer when they like; their dialogs must not cost the player a fish.</summary>
    public void WhenAtEase(Action show) => StartRoutine(ShowAtEase(show));

    /// <summary>A payment has no answer yet, or none that can be used.</summary>
    public void TellThatItWaits(string message = "_PayError_NotUninstall") =>
        WhenAtEase(() => ViewTiny_Common.InstantiateSimple(message).Btn1Text("_PayError_BtnName"));

    /// <summary>"All yours": use the new tackle at once, if that helps, or look at it in the bag.</summary>
    /// <param name="bFromCallBoard">The offer came from the board, which goes on afterwards.</param>
    public void SetCommonText(List<RewardItem> goods, bool bFromCallBoard) => Ask(goods,
        equip: () =>
        {
            Equip(goods);
            if (FishIsLost)
                BackToLostFish(giftOut: true);
        },
        toBag: () => GoToBag(goods, bFromCallBoard),
        close: () =>
        {
            if (FishIsLost)
                BackToLostFish(User.m_bGiftOut);
            if (bFromCallBoard)
                ReopenBoard();
        });

    /// <summary>In the autumn activity the pack after a lost fish may hold a chest coupon, which flies in before the dialog.</summary>
    public void FailChestCouponReward(List<RewardItem> listRewardItem, bool bFromCallBoard)
    {
        bool small = Chance.Range(0, 100) < GiftPriceData.FGC100(GiftPriceData.FailGiftCoupon_100);
        bool large = Chance.Range(0, 100) < GiftPriceData.FGC200(GiftPriceData.FailGiftCoupon_200);
        if (!small && !large)
        {
            SetCommonText(listRewardItem, bFromCallBoard);
            return;
        }
        string coupon = small ? SmallCoupon : LargeCoupon;
        S_Reward.Judge(S_Reward.Line(coupon, 1));
        GetRewardAnimation.ShowRewardAnitmation(1, RewardType_.Bag, RewardSource.ChestBox, coupon, null);
        StartRoutine(showAnim(listRewardItem, bFromCallBoard));
    }

    /// <summary>The store has the money. If the goods take long, the player is told that they are on their way.</summary>
    public void SDKPayOK_WaitServiceOK()
    {
        StopRoutine(waitService);
        waitService = StartRoutine(_WaitService());
    }

    public void CloseWaitService()
    {
        StopRoutine(waitService);
        if (_viewWaitService != null)
            _viewWaitService.Hide();
    }

    /// <summary>Of the last bag item with that id.</summary>
    public static long GetBuyItemUidSp(string itemId) => Player.m_listProp.FindLast(item => item.m_strPropID == itemId)?.m_nPropUID ?? NotInBag;

    /// <summary>Of the first bag item that is the last reward of that kind.</summary>
    public static long GetBuyItemUid(List<RewardItem> listRewardItem, PropType kind) =>
        listRewardItem.FindLast(line => PropCommon.IsExistProp(kind, line.m_strItemId)) is { } reward
            ? User.FindItem(reward.m_strItemId)?.m_nPropUID ?? NotInBag
            : NotInBag;

    /// <summary>The place in the bag, from 1, of the last item with that id; 0 for none, and for what is no tackle.</summary>
    public static int GetBuyFirstItemIdx(string itemId) =>
        PropCommon.TryType(itemId) == PropType.PT_Other ? 0 : Player.m_listProp.FindLastIndex(item => item.m_strPropID == itemId) + 1;

    /// <summary>For the cheap and the monthly pack.</summary>
    void AskEquipOrBag(List<RewardItem> goods) => Ask(goods,
        equip: () =>
        {
            ScrollBagTo(goods);
            Equip(goods);
        },
        toBag: () =>
        {
            AfterBag(act_gobag);
            act_gobag = null;
            if (InMatch)
                UI_InGame.Instance.JudgeInGameAction(InGameActionEntry.FailChestOpenRod);
            else
                PackOffers.OpenBag(BagViewItemType.Rod);
        },
        close: () => { });

    void Ask(List<RewardItem> goods, Action equip, Action toBag, Action close) => StartRoutine(AskAtEase(goods, equip, toBag, close));

    static Steps AskAtEase(List<RewardItem> goods, Action equip, Action toBag, Action close)
    {
        if (!MayAsk())
            yield return Until(MayAsk);
        var box = ViewTiny_Common.InstantiateIt();
        box.TitleText("_BuyComplete");
        box.ContentText("_Gift_BuySuc");
        box.ShowAquaButtons("_Key_Equipment", "_Bag_Goto");
        EquipInfo.RefreshUserDamage();
        if (!WorthPuttingOn(goods).Any())
            box.LeaveAquaB();
        // Escape only hides a message box, and must count as its close button.
        var chosen = close;
        box.ActAquaJudge = _ => Choose(equip);
        box.ActJudge1 = (_, wantsBag) => Choose(wantsBag ? toBag : close);
        box.ActHide = _ =>
        {
            chosen();
            RoleValueCtrl.PlayFireWork(false);
        };
        box.Show();

        void Choose(Action answer)
        {
            chosen = answer;
            box.Hide();
        }
    }

    /// <summary>The question leads to the bag, which cannot open over another full screen, nor over one that is on its way.</summary>
    static bool MayAsk() => IsAtEase && !ViewMask.IsHeld
        && !OpenPopups.Here.Any(popup => popup is ViewTiny_Map or ViewTiny_Chest or UI_FishBook or ViewTiny_Achievement or ViewTiny_DailyQuest or ViewTiny_Challenge);

    static void Equip(List<RewardItem> goods)
    {
        foreach (var item in WorthPuttingOn(goods))
        {
            User.EquipItem(item.m_nPropUID);
            EquipInfo.ResetEquipAttrSet();
        }
        PackOffers.RefreshSpot();
        ShowInBag(goods.Select(line => line.m_strItemId));
        TellWhatWaits(goods);
    }

    /// <summary>Each is judged when its turn comes, by what is then in hand.</summary>
    static IEnumerable<StoreBaseItem> WorthPuttingOn(List<RewardItem> goods)
    {
        var items = goods.Select(line => User.GetProp(GetBuyItemUidSp(line.m_strItemId))).OfType<GeneralProp>().Select(StoreBaseItem.Owned).ToList();
        // One lure, for a second would take its place, and never the magnet, which no fish takes.
        var lure = items.Find(item => item.m_viewItemType == BagViewItemType.Lure && item.m_strPropID != LocalMsg.KeyLure);
        return items.Where(item => (item.m_viewItemType != BagViewItemType.Lure || item == lure) && IsWorthPuttingOn(item));
    }

    /// <summary>It takes no drink's place, and makes the player no weaker. Worn-out tackle gives way to any that works.</summary>
    static bool IsWorthPuttingOn(StoreBaseItem item)
    {
        var kind = UserInfo.SlotKindOf(item.m_strPropID);
        if (kind == PropType.PT_Default || User.IsEquipOn(kind, item.m_nPropUID))
            return false;
        return kind == PropType.PT_Drug
            ? Player.m_EquipOnEquip.DrinkUIDs.Contains(0)
            : item.m_nLv <= Player.m_nLevel && (User.IsUnusable(Player.m_EquipOnEquip.UidOf(kind)) || EquipInfo.PowerWith(item) >= EquipInfo.CurrSelfDamage);
    }

    /// <summary>A late delivery may find the bag open. Jewels alone leave its rows as they are.</summary>
    static void ShowInBag(IEnumerable<string> ids)
    {
        if (ids.Any(IsTackle))
            ViewTiny_Bag.ShowArrivals();
    }

    /// <summary>A pack may hold tackle for a later level, which stays in the bag. Its rod and reel wait for the same one.</summary>
    static void TellWhatWaits(List<RewardItem> goods)
    {
        var waits = goods.Select(line => line.m_strItemId).Where(IsTackle).Select(PropCommon.TryData).Where(row => row.m_nLv > Player.m_nLevel)
            .GroupBy(row => row.m_nLv, row => LocalizationFish.Get(row.m_strID)).FirstOrDefault();
        if (waits != null)
            CommonUIReminder.ShowCommonMark("_Equip_Waits", arg: [string.Join(LocalizationFish.Get("_And"), waits), waits.Key]);
    }

    void GoToBag(List<RewardItem> goods, bool bFromCallBoard)
    {
        ScrollBagTo(goods);
        bool giftOut = User.m_bGiftOut;
        AfterBag(() =>
        {
            if (bFromCallBoard)
                ReopenBoard();
            if (giftOut && FishIsLost)
                BackToLostFish(giftOut);
        });
        PackOffers.OpenBag(BagViewItemType.All);
    }

    static void ScrollBagTo(List<RewardItem> goods)
    {
        var bag = ViewTiny_Bag.Instance;
        if (goods is [var first, ..])
            bag.m_actInEnter = () => bag.MoveItemGo(GetBuyFirstItemIdx(first.m_strItemId) - 1);
    }

    // The bag keeps its actions, and this one is for one visit.
    static void AfterBag(ActionDefault? act)
    {
        var bag = ViewTiny_Bag.Instance;
        bag.SpecialAct_Out = () =>
        {
            bag.SpecialAct_Out = null;
            act?.Invoke();
        };
    }

    static void BackToLostFish(bool giftOut)
    {
        var screen = UI_InGame.Instance.m_fail;
        screen.UpdateFishObj(true);
        if (giftOut)
            screen._GiftOut();
    }

    static void ReopenBoard() => Viewtiny_CallBoard.Instance.OpenUIByIndex(CallBorad_QueueAndData.CurrentBoardQueueIndex);

    static Steps ShowAtEase(Action show)
    {
        if (!IsAtEase)
            yield return Until(() => IsAtEase);
        show();
    }

    Steps showAnim(List<RewardItem> listRewardItem, bool bFromCallBoard) =>
        PreStart.WaitNet(() => SetCommonText(listRewardItem, bFromCallBoard), CouponFlightSeconds);

    Steps _WaitService()
    {
        yield return Seconds(WaitNoticeSeconds);
        _viewWaitService = ViewTiny_Common.InstantiateSimple("_Pay_SucWaitGive");
        _viewWaitService.Btn1Text("_IGotIt");
    }
}
