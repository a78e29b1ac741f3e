// The pack that may follow a lost fish, and the advice that leads to one. All of them cost money, so without a store there is none.
public partial class ViewInGame_FailV2
{
    const GiftStatisPlace AfterFailure = GiftStatisPlace.FightFailAutoShow;
    const int RotationOver = 99, NewPlayerOfferAt = 2;
    const int RareFrom = 4;
    const float AdviceWidthOfThree = 168;

    public OnclickEnhance btn_gift;

    /// <summary>The last step of the rotation showed nothing: at its end it does not start again.</summary>
    bool FialIndexBreak = true;
    int failCountOpenNew;

    /// <summary>Back from a pack that was bought: its tackle may be in hand by now.</summary>
    public void _GiftOut()
    {
        User.m_bGiftOut = false;
        if (Node.Active && !IsAnswered)
            JudgeRefreshEquipInfo();
    }

    void BindGiftAdvice()
    {
        btn_gift.onClick = _ => AdviseGift();
        if (HttpPaymentCtrl.HasStore)
            btn_equip.Sprite.Width = btn_line.Sprite.Width = AdviceWidthOfThree;
    }

    static bool IsGrandPackLeft => UserInfo.IsBeginner && !Player.m_GiftBuy_FristGift;
    static bool IsAnyPackLeft => HttpPaymentCtrl.HasStore && (IsGrandPackLeft || User.ViruZizoGiftShowCtrl(true));

    static void AdviseGift()
    {
        if (IsGrandPackLeft)
            PackOffers.ShowTyrant(GiftStatisPlace.FailPress);
        else
            PackOffers.ShowLucky(GiftStatisPlace.FailPress);
        User.m_bGiftOut = true;
    }

    void _TryFailedChest()
    {
        if (!_IsTiemToShowFailedChest() || !HttpPaymentCtrl.HasStore)
            return;
        FishAdHelper.instance.PauseShowGift();
        if (GiftIndexCtrlShow(GetIndex()) is var pack && pack != null)
            pack.actOut = () => User.m_bGiftOut |= pack.IsBought;
    }

    /// <summary>After every rare fish; after ordinary ones as often as the server says.</summary>
    static bool _IsTiemToShowFailedChest()
    {
        int every = FishAdHelper.giftFailTimes;
        bool rare = TargetFishInfo.CurFishData.m_iRareRate >= RareFrom || TargetFishInfo.m_nFishGrade >= RareFrom;
        bool due = ++UserInfo.iFailedAha >= every && every > 0 || rare;
        if (due)
            UserInfo.iFailedAha = 0;
        return due;
    }

    int GetIndex()
    {
        string digits = User.m_strFailGiftShowIndex;
        if (User.m_iFailGiftShowIndex >= digits.Length)
        {
            if (FialIndexBreak || digits == "")
                return RotationOver;
            User.m_iFailGiftShowIndex = 0;
        }
        return digits[User.m_iFailGiftShowIndex] is >= '0' and <= '9' and var digit ? digit - '0' : 0;
    }

    /// <summary>Shows the first offer, from this digit on, that the player may get. It goes round once at most.</summary>
    PackPopup? GiftIndexCtrlShow(int offer)
    {
        User.m_iFailGiftShowIndex++;
        if (Player.m_GiftCanPop_NewPlayerGift)
            return ++failCountOpenNew == NewPlayerOfferAt ? Offered(ShowNewPlayerPack()) : null;
        if (!UserInfo.IsBeginner)
            return PackOffers.IsFestivalLeft ? Offered(PackOffers.ShowFestival(AfterFailure)) : null;
        for (int left = User.m_strFailGiftShowIndex.Length; left > 0 && !EndsRotation(offer); left--)
        {
            if (TryOffer(offer) is var pack && pack != null)
                return Offered(pack, isLast: pack is ViewTiny_ViruZizoGift);
            // The lucky pack may still fall due, so passing it over keeps the rotation alive.
            FialIndexBreak = !(offer == UserInfo.LuckyOffer && Player.m_GiftBuy_ExperienceGift);
            offer = GetIndex();
            User.m_iFailGiftShowIndex++;
        }
        return null;
    }

    static bool EndsRotation(int offer) => offer is < UserInfo.LuckyOffer or > UserInfo.SecondLuckyOffer
        || offer == UserInfo.LuckyOffer && UserInfo.Carrier is PayType_SanWang.mm or PayType_SanWang.union or PayType_SanWang.telcom;

    static PackPopup? TryOffer(int offer) => offer switch
    {
        UserInfo.LuckyOffer when User.NonePayUser(true) => PackOffers.ShowExperience(AfterFailure),
        UserInfo.LuckyOffer when Player.m_GiftBuy_ExperienceGift && User.ViruZizoGiftShowCtrl(true) => PackOffers.ShowLucky(AfterFailure),
        UserInfo.FailedOffer when !PackOffers.IsFailedPackBought => ShowComebackPack(),
        UserInfo.FirstOffer when !Player.m_GiftBuy_FristGift => PackOffers.ShowFirstPurchase(AfterFailure, fromBoard: false),
        UserInfo.CheapOffer when PackOffers.IsCheapOn => PackOffers.ShowCheap(AfterFailure),
        _ => null,
    };

    static PackPopup ShowNewPlayerPack()
    {
        Player.m_GiftCanPop_NewPlayerGift = false;
        return PackOffers.ShowNewHand(AfterFailure);
    }

    static PackPopup ShowComebackPack()
    {
        ViewTiny_FailedChest.m_bGiftBuy = false;
        return PackOffers.ShowFailed(AfterFailure);
    }

    /// <param name="isLast">Once was enough: the rotation does not start again after it.</param>
    PackPopup Offered(PackPopup pack, bool isLast = false)
    {
        FialIndexBreak = isLast;
        return pack;
    }
}
