// The festival pack follows the first lucky pack of a run.
public sealed partial class PreStart
{
    const float FestivalDelay = 0.3f;

    public void DelayOpenFestivalGiftPanel()
    {
        if (PackOffers.FestivalComesByItself)
            StartRoutine(WaitNet(OpenFestivalGift, FestivalDelay));
    }

    public void OpenFestivalGift() => PackOffers.ShowFestival(GiftStatisPlace.ReturnMain);
}
