using static CallBoardCSProtocal;
using static CallBorad_QueueAndData;

// The announcements that open an offer. One that is not for this player, or needs a store that is not there, is passed over.
public sealed partial class Viewtiny_CallBoard
{
    const GiftStatisPlace Place = GiftStatisPlace.CallBoradAutoShow;
    const int LastExperienceLevel = 20;

    static bool WantsFirstLucky => !Player.m_bViruZizoGift && UserInfo.IsBeginner;

    /// <summary>A kind that it does not know ends the walk.</summary>
    void Offer(CallBoardCSProtocal kind)
    {
        if (kind is FailedGift or SuperGift && SinglePay.Instance.bChannelOneMM)
            return;
        if (kind is JewelStore or DailyGift && !HttpPaymentCtrl.HasStore)
            WalkOn();
        else if (kind == JewelStore)
            OpenJewelShop();
        else if (kind == DailyGift)
            OpenDailyGift();
        else if (kind is >= FailedGift and <= ViruZizoTwoGift)
            WalkOnAfter(OpenPack(kind));
    }

    static PackPopup? OpenPack(CallBoardCSProtocal kind) => kind switch
    {
        SuperGift when !Player.m_GiftBuy_FristGift => PackOffers.IsOffered(Packs.NewHand) ? PackOffers.ShowFirstPurchase(Place, fromBoard: true) : null,
        SuperGift or FailedGift when !PackOffers.IsFailedPackBought && PackOffers.IsOffered(Packs.Failed) => OpenFailedPack(),
        FailedGift or ViruZizoGift when WantsFirstLucky => OpenLuckyPack(),
        FailedGift or ViruZizoTwoGift when PackOffers.IsSecondLuckyOn => OpenLuckyPack(),
        ExperienceGift when !Player.m_GiftBuy_ExperienceGift && Player.m_nLevel <= LastExperienceLevel && PackOffers.IsOffered(Packs.Experience) =>
            PackOffers.ShowExperience(Place),
        _ => null,
    };

    static ViewTiny_ViruZizoGift? OpenLuckyPack() => PackOffers.IsOffered(Packs.Lucky) ? PackOffers.ShowLucky(Place) : null;

    static ViewTiny_FailedChest OpenFailedPack()
    {
        var pack = SingleView<ViewTiny_FailedChest>.Instance;
        pack.Open(Place, bAutomatic: true);
        return pack;
    }

    /// <summary>After a purchase the delivery takes the walk up again.</summary>
    void WalkOnAfter(PackPopup? pack)
    {
        if (pack == null)
        {
            WalkOn();
            return;
        }
        CurrentBoardQueueIndex++;
        pack.actOut = () =>
        {
            if (!pack.IsBought)
                GoOnSoon();
        };
    }

    void OpenJewelShop()
    {
        var shop = SingleView<ViewTiny_BuyJewel>.Instance;
        shop.Show();
        shop.m_actFromBoardClose = GoOnSoon;
        CurrentBoardQueueIndex++;
    }

    void OpenDailyGift()
    {
        var gift = SingleView<ViewTiny_FirstPayGift>.Instance;
        gift.Show();
        gift.m_actFromBoardClose = GoOnSoon;
        CurrentBoardQueueIndex++;
    }

    /// <summary>Only when the offer has gone, with all that it has led to: the next one may be the same pop-up.</summary>
    void GoOnSoon() => UI_Root.Run(AfterPause(BetweenPages, () => OpenUIByIndex(CurrentBoardQueueIndex)));
}
