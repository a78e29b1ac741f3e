// The offers that follow the start: a digit an offer, and each digit is looked at once in a run.
public partial class UserInfo
{
    public const int LuckyOffer = 1, FailedOffer = 2, FirstOffer = 3, CheapOffer = 4, SecondLuckyOffer = 5, FestivalOffer = 6;
    const GiftStatisPlace AfterStart = GiftStatisPlace.ReturnMain;
    const string NudgeDay = "Day_Index";

    /// <summary>The offer at the cursor of the hub's rotation; 0 at its end.</summary>
    public int GetIndex() => m_strGiftShowIndex.ElementAtOrDefault(m_iGiftShowIndex) is >= '0' and <= '9' and var digit ? digit - '0' : 0;

    /// <summary>The day's nudge towards the jewel shop, if it is due, then the next offer. Carriers allow neither.</summary>
    public void ShowGift(string giftId)
    {
        if (Carrier is >= PayType_SanWang.mm and <= PayType_SanWang.telcom)
            return;
        int today = VemuUtil.ServerDateTime.DayOfYear;
        if (!HttpPaymentCtrl.HasStore || HttpActivityVok._instance.isactivity2 != 1 || Preferences.GetInt(NudgeDay) == today)
        {
            GiftIndexCtrlShow(GetIndex());
            return;
        }
        Preferences.Set(NudgeDay, today);
        var nudge = SingleView<ViewTiny_SendDiamond>.Instance;
        nudge.callback = () => GiftIndexCtrlShow(GetIndex());
        nudge.Open();
    }

    /// <summary>Shows the first offer, from this one on, that the player may get. The coupon warning comes after it, or at the end.</summary>
    public void GiftIndexCtrlShow(int offer)
    {
        var then = IsLastGiftShow ? ActCouponDue : null;
        for (m_iGiftShowIndex++; offer is >= LuckyOffer and <= FestivalOffer; m_iGiftShowIndex++)
        {
            if (TryOffer(offer) is var pack && pack != null)
            {
                pack.actOut = then;
                return;
            }
            if (EndsRotation(offer))
                break;
            offer = GetIndex();
        }
        then?.Invoke();
    }

    bool EndsRotation(int offer) => offer == FestivalOffer
        || offer == LuckyOffer && HttpPaymentCtrl.HasStore && !IsBeginner && !bCanShowSessionGift && !UserData.m_GiftBuy_ExperienceGift;

    PackPopup? TryOffer(int offer) => offer switch
    {
        LuckyOffer when PackOffers.IsOffered(Packs.Experience) && NonePayUser(true) => PackOffers.ShowExperience(AfterStart),
        LuckyOffer when PackOffers.IsOffered(Packs.ViruZizo) && ViruZizoGiftShowCtrl(true) => ShowLucky(),
        FailedOffer when PackOffers.IsOffered(Packs.Failed) && !PackOffers.IsFailedPackBought => PackOffers.ShowFailed(AfterStart),
        FirstOffer when PackOffers.IsOffered(Packs.NewHand) && !UserData.m_GiftBuy_FristGift => PackOffers.ShowFirstPurchase(AfterStart, fromBoard: false),
        CheapOffer when PackOffers.IsCheapOn => PackOffers.ShowCheap(AfterStart),
        SecondLuckyOffer when PackOffers.IsSecondLuckyOn => ShowLucky(),
        FestivalOffer when IsBeginner && PackOffers.FestivalComesByItself => PackOffers.ShowFestival(AfterStart),
        _ => null,
    };

    static ViewTiny_ViruZizoGift ShowLucky()
    {
        var pack = PackOffers.ShowLucky(AfterStart);
        pack.CloseCallback = PreStart.Instance.DelayOpenFestivalGiftPanel;
        return pack;
    }
}
