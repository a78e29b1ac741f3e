// What greets the player at the fishing spot: the day's sign-in, and now and then a pack.
public sealed partial class FishAdHelper
{
    /// <summary>Seconds within which a second arrival is the same one.</summary>
    const float ArrivalGap = 2;
    const float CalmBeforeOffer = 0.3f;
    /// <summary>How long the sign-in waits for the date.</summary>
    const float SignPatience = 2;

    /// <summary>From the question whether today can be signed until the sign-in has closed. The quests wait for that.</summary>
    public static bool signIsOpen;

    int attachMainTimes;
    Routine? offering;
    bool isCanSet = true, isPauseShowGift;

    /// <param name="isFirst">The place has just loaded; otherwise the reel has come back.</param>
    public void SetGotoMain(bool isFirst)
    {
        if (!isCanSet)
            return;
        isCanSet = false;
        StartRoutine(SetGotoMainCor());
        StartRoutine(SignOrNot(isFirst));
    }

    Steps SetGotoMainCor() => PreStart.WaitNet(() => isCanSet = true, ArrivalGap);

    /// <summary>The next arrival offers nothing, for the player has just seen an offer.</summary>
    public void PauseShowGift() => isPauseShowGift = true;

    Steps SignOrNot(bool isFirst)
    {
        if (isFirst && !signIsOpen && !FishDemoCtrl.skipSignIn)
            yield return StartRoutine(OfferSignIn());
        CountArrival();
    }

    static Steps OfferSignIn()
    {
        signIsOpen = true;
        bool? canSign = null;
        ViewTiny_signIn.GetIsCanSign(answer => canSign = answer);
        for (float waited = 0; canSign == null && waited < SignPatience; waited += Clock.Delta)
            yield return NextFrame;
        if (canSign == true)
            yield return Until(() => Arrival.IsUndisturbed);
        // He may have been quicker, with the button.
        if (canSign == true && !SignBook.IsCheckSign)
        {
            var signIn = SingleView<ViewTiny_signIn>.Instance;
            signIn.Open();
            yield return Until(() => signIn == null);
        }
        signIsOpen = false;
    }

    void CountArrival()
    {
        bool counts = giftEnterTimes >= 1 && Player.isDoneUpgrateQuest && !isPauseShowGift;
        isPauseShowGift = false;
        if (counts && attachMainTimes++ % giftEnterTimes == 0 && offering is not { Done: false })
            offering = StartRoutine(OfferInTurn());
    }

    /// <summary>An offer covers nothing and interrupts no cast: news that was waiting for the reel comes first.</summary>
    static Steps OfferInTurn()
    {
        for (float calm = 0; calm < CalmBeforeOffer; calm += Clock.Delta)
        {
            yield return NextFrame;
            if (!UISceneManager.IsInGame)
                yield break;
            if (!Arrival.IsUndisturbed)
                calm = 0;
        }
        OfferPack();
    }

    /// <summary>Opens the pack that suits the player.</summary>
    public void OpenGift()
    {
        if (UserInfo.IsBeginner && !Player.m_GiftBuy_FristGift && !Player.m_GiftBuy_TyrantGift)
        {
            if (PackOffers.IsOffered(Packs.Tyrant))
                PackOffers.ShowTyrant(GiftStatisPlace.InGamePress);
        }
        else if (PackOffers.IsOffered(Packs.Lucky))
            PackOffers.ShowLucky(GiftStatisPlace.InGamePress, fromBoard: false);
    }

    static void OfferPack()
    {
        if (UserInfo.IsBeginner && !Player.m_GiftBuy_FristGift && PackOffers.IsOffered(Packs.Tyrant))
            PackOffers.ShowTyrant(GiftStatisPlace.CallBoradAutoShow);
        else if (PackOffers.IsSecondLuckyOn || PackOffers.IsOffered(Packs.ViruZizo) && User.ViruZizoGiftShowCtrl(true))
            PackOffers.ShowLucky(GiftStatisPlace.CallBoradAutoShow);
    }
}
