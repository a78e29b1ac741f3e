/// <summary>Gold flies to its counter.</summary>
public class GiveGoldAnimation : GiveGiftAnimation
{
    public override void Init(int count, string? texturename, SerialClass? sc, bool chestBox)
    {
        Position_RewardTo = OnScreen(100, 550);
        Position_NumberFrom = OnScreen(145, 440);
        Position_NumberTo = OnScreen(145, 530);
        // Comes last, for it starts the flight, which reads the three positions. The texturename
        // handed in is not used.
        base.Init(count, "Ie_gold_01", sc, chestBox);
    }

    protected override Steps DoMove(SerialClass sc)
    {
        yield return StartRoutine(FlyCurrency(sc, hangScale: 0.67f, endScale: 0.5f));
        // Not waited for: the amount rises for 0.6 s while it fades for 0.7 s.
        RewardCountObj.Node.MoveTo(Position_NumberTo, FlightTime);
        yield return RewardCountObj.FadeTo(0, 0.7f);
    }
}
