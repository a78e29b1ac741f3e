/// <summary>A hand that taps twice and swipes to the left, again and again while its node is on.</summary>
public class PageTurnHandScript : Component
{
    const float Fade = 0.4f, Nod = 0.2f, Swipe = 1, Rest = 0.5f;
    const float Up = 11, FadesFrom = 0.6f, FillRate = 2, EndX = -170;
    static readonly Vector3 Start = new(169, -35, 0);

    public Sprite Hand, Line;

    protected override void OnEnabled() => StartRoutine(PageTurnHandAnim());

    Steps PageTurnHandAnim()
    {
        while (true)
        {
            // The sideways move below is not waited for, so a tween left from an earlier run could
            // still pull the hand away from Start.
            Tween.KillAll(Hand.Node);
            Hand.Node.Position = Start;
            Line.FillAmount = 0;
            yield return FadeBoth(1);
            foreach (float y in (float[])[Up, Start.Y, Up, Start.Y])
                yield return Hand.Node.MoveYTo(y, Nod);
            // Runs beside the line: at a rate of 2 the line needs about 0.3 seconds to reach 0.6,
            // where the fade begins, and 0.2 more to fill.
            Hand.Node.MoveXTo(EndX, Swipe);
            yield return StartRoutine(FillTo(FadesFrom));
            FadeBoth(0);
            yield return StartRoutine(FillTo(1));
            yield return Seconds(Rest);
        }
    }

    Steps FillTo(float amount)
    {
        for (; Line.FillAmount < amount; Line.FillAmount += FillRate * Clock.Delta)
            yield return NextFrame;
    }

    /// <summary>
    /// Both fades last equally long, so waiting for the hand's tween covers the line's too.
    /// </summary>
    Tween FadeBoth(float alpha)
    {
        Line.FadeTo(alpha, Fade);
        return Hand.FadeTo(alpha, Fade);
    }
}
