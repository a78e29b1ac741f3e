/// <summary>What the openers of packs have in common.</summary>
public static class PackOffers
{
    /// <summary>A pack for money needs a store that sells it. Every opener asks first, and goes on as if the pack were bought.</summary>
    public static bool IsOffered(Pack? pack) => pack != null && (pack.ForJewels || HttpPaymentCtrl.HasStore && IsSold(pack));

    /// <summary>The player can get the festival pack, and does not have it.</summary>
    public static bool IsFestivalLeft => IsOffered(Packs.Festival) && !Player.m_bDuanWuGift;
    public static bool IsFestival => IsFestivalLeft && HttpActivityVok._instance.festivalActivity == 1;
    public static bool FestivalComesByItself => IsFestival && HttpActivityVok._instance.autoPopGift;

    public static bool IsSecondLuckyOn => Packs.Lucky == Packs.ViruZizoTwo && !Player.m_bViruZizoTwoGift;
    public static bool IsCheapOn => IsOffered(Packs.Cheap) && TUI_WorldSphere.m_isCheapShow && !Player.m_bGiftCheap;

    /// <summary>Of the player's band of levels.</summary>
    public static bool IsFailedPackBought => LevelBand.Pick(Player.m_bGiftBuy_GameFail_1, Player.m_bGiftBuy_GameFail_16, Player.m_bGiftBuy_GameFail_31);

    /// <summary>The grand pack on iOS, else the beginner's.</summary>
    public static PackPopup ShowFirstPurchase(GiftStatisPlace place, bool fromBoard) =>
        JewelOffers.IsIos ? ShowTyrant(place, fromBoard) : ShowNewHand(place, fromBoard);

    public static PackPopup ShowNewHand(GiftStatisPlace place, bool fromBoard = false) => Shown<ViewTiny_NewHandGift>(pack => pack.Show(place, fromBoard));
    public static PackPopup ShowTyrant(GiftStatisPlace place, bool fromBoard = false) => Shown<ViewTiny_TyrantGift>(pack => pack.Show(place, fromBoard));
    public static PackPopup ShowExperience(GiftStatisPlace place) => Shown<ViewTiny_ExperienceGift>(pack => pack.Show(place, true));
    public static PackPopup ShowCheap(GiftStatisPlace place) => Shown<ViewTiny_CheapGift>(pack => pack.Show(place));
    public static PackPopup ShowFailed(GiftStatisPlace place) => Shown<ViewTiny_FailedChest>(pack => pack.Open(place, bAutomatic: false));
    public static ViewTiny_ViruZizoGift ShowLucky(GiftStatisPlace place, bool fromBoard = true) =>
        Shown<ViewTiny_ViruZizoGift>(pack => pack.Show(place, fromBoard, 0));
    public static PackPopup ShowFestival(GiftStatisPlace place) =>
        Shown<ViewTiny_ViruZizoGift>(pack => pack.Show(place, true, ViewTiny_ViruZizoGift.FestivalStyle));

    /// <summary>After a purchase the tackle in hand, the tray and the icons at the spot follow.</summary>
    public static void RefreshSpot()
    {
        if (!UISceneManager.IsInGame)
            return;
        // A cast that is under way takes up new tackle at its end.
        if (InGameCoreCtrl.Instance.m_bLoadingEnd && InGameStateCtrl.GETCurrent == STATE_INGAME.Ready)
            UI_InGame.Instance._ReCheckEquipInfo();
        ViewInner_InGameAction.Refresh(force: true);
        ViewInner_InGameAction.Instance.UpdateGiftState();
    }

    public static void OpenBag(BagViewItemType filter)
    {
        if (UISceneManager.IsInGame && !UISceneManager.IsBagOrStore)
            PreStart.GoCoroutine(UI_InGame.Instance._GoShopWithMyBag(ViewTiny_Bag.NoItem, filter));
        else
            ViewTiny_Bag.Instance.ShowGotoInMy(ViewTiny_Bag.NoItem, filter);
    }

    static bool IsSold(Pack pack) => JewelOffers.IsIos ? pack.Ios != null
        : !pack.LacksCarrierCode || NuSdkManager.Instance.sdkChannelAndroid != NuSdkManager.SDK_CHANNEL_ANDROID.EMPTY;

    static T Shown<T>(Action<T> show) where T : PackPopup
    {
        var pack = SingleView<T>.Instance;
        show(pack);
        return pack;
    }
}
