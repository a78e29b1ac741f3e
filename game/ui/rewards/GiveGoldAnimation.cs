/// <summary>Gold flies to its counter.</summary>
public class GiveGoldAnimation : GiveGiftAnimation
{
    public override void Init(int count, string? texturename, SerialClass? sc, bool chestBox) => base.Init(count, "Ie_gold_01", sc, chestBox);

    protected override Steps DoMove(SerialClass sc)
    {
        yield return StartRoutine(FlyCurrency(sc, counter: OnScreen(100, 550), amount: OnScreen(145, 440), hangScale: 0.67f, endScale: 0.5f));
        countRow.Node.MoveTo(OnScreen(145, 530), FlightTime);
        yield return countRow.FadeTo(0, 0.7f);
    }
}
