/// <summary>Jewels fly to their counter.</summary>
public class GiveJewelAnimation : GiveGiftAnimation
{
    /// <summary>Called when the amount starts to rise.</summary>
    public ActionDefault? Act_PlayOverThen;

    public override void Init(int count, string? texturename, SerialClass? sc, bool chestBox) => base.Init(count, "Ie_jewel_01", sc, chestBox);

    protected override Steps DoMove(SerialClass sc)
    {
        yield return StartRoutine(FlyCurrency(sc, counter: OnScreen(190, 530), amount: OnScreen(235, 450), hangScale: 0.48f, endScale: 0.3f));
        Act_PlayOverThen?.Invoke();
        yield return countRow.Node.MoveTo(OnScreen(235, 540), FlightTime);
        yield return countRow.FadeTo(0, 0.4f);
    }
}
