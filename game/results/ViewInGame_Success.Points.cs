// What a notable catch pays into the raffle's account.
public partial class ViewInGame_Success
{
    const float BillFlight = 1.5f, BillRest = 1;
    const int BillCoins = 10;

    /// <summary>
    /// A big fish or a new record alone earns nothing here, and several of these stamps together
    /// still make one point.
    /// </summary>
    bool isAddBill => Stamps.Any(stamp => stamp is FishStampType.FishReward_Boss or FishStampType.FishReward_New or FishStampType.FishReward_Special);

    void ShowBillEffect()
    {
        if (!isAddBill || FishBillManager.billState == FishBillManager.Off || ViewInner_InGameAction.InLessons)
            return;
        var spot = InGameUICtrl.InGameAction;
        // Started before the point is added, which is harmless: the routine reads jfpoint only
        // after the flight and the rest.
        if (FishBillManager.billState == FishBillManager.Collecting)
            PreStart.GoCoroutine(ShowBillPointEffectCR(BillFlight));
        spot.UnfoldBill();
        FishBillManager.jfpoint = Math.Clamp(FishBillManager.jfpoint + 1, 0, FishBillManager.billPointLimit);
        FishBillManager.RequestUpdateGold(_iFishGold, 1, isFromCdk: false);
        spot.ShowBillGold(m_lblGold.Node.WorldPosition, BillFlight, BillCoins, _iFishGold);
    }

    /// <summary>It outlives the screen, or a quick sale would leave the star in the air.</summary>
    static Steps ShowBillPointEffectCR(float duration)
    {
        yield return PreStart.GoCoroutine(InGameUICtrl.InGameAction.ShowBillStar(duration));
        yield return Seconds(BillRest);
        // With a limit of 10, the catch that lifts jfpoint from 9 to 10 raises this event, once
        // its star has landed and rested.
        if (FishBillManager.jfpoint >= FishBillManager.billPointLimit)
            FishBillManager.billStateChange?.Invoke(false);
    }
}
