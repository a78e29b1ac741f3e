/// <summary>Jewels fly to their counter.</summary>
public class GiveJewelAnimation : GiveGiftAnimation
{
    /// <summary>Called when the amount starts to rise.</summary>
    public ActionDefault? Act_PlayOverThen;

    public override void Init(int count, string? texturename, SerialClass? sc, bool chestBox)
    {
        // OnScreen subtracts InitPanelPosition, so that has to be set by now: from a start at
        // (100, 30) the target is (90, 500).
        Position_RewardTo = OnScreen(190, 530);
        Position_NumberFrom = OnScreen(235, 450);
        Position_NumberTo = OnScreen(235, 540);
        base.Init(count, "Ie_jewel_01", sc, chestBox);
    }

    protected override Steps DoMove(SerialClass sc)
    {
        yield return StartRoutine(FlyCurrency(sc, hangScale: 0.48f, endScale: 0.3f));
        Act_PlayOverThen?.Invoke();
        // Rise and fade follow each other, 0.6 s and then 0.4 s, so the amount does not fade while
        // it rises.
        yield return RewardCountObj.Node.MoveTo(Position_NumberTo, FlightTime);
        yield return RewardCountObj.FadeTo(0, 0.4f);
    }
}
