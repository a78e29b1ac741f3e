/// <summary>A counter of hits. Each count slides in over the last, and a second without one wipes it away.</summary>
public sealed class Sub_Combo : Component
{
    const int LeastShown = 5;
    const float DigitSeconds = 0.07f, PulseScale = 1.2f, FadeInSeconds = 0.1f, FadeOutSeconds = 0.2f, WipeSeconds = 0.25f, LostAfter = 1;
    const float fInBeginPosX = -90, SecondDigit = 80;

    /// <summary>It clips, for the wipe.</summary>
    public Panel panel;
    /// <summary>Two, which take turns.</summary>
    public Label[] counts = [];
    public float fInEndPosX;

    int turn;
    Routine? losing;

    /// <summary>0 once the combo is lost.</summary>
    public int Count { get; private set; }

    public void Combo(int count)
    {
        if (count < LeastShown)
            return;
        Count = count;
        StopRoutine(losing);
        Tween.KillAll(panel);
        panel.ClipCentre = Vector2.Zero;
        panel.FadeTo(1, FadeInSeconds);
        counts[turn].FadeTo(0, DigitSeconds);
        turn = 1 - turn;
        SlideIn(counts[turn]);
        losing = StartRoutine(Lose());
    }

    void SlideIn(Label number)
    {
        number.SetNumber(Count);
        number.Node.Position = new(fInBeginPosX - (Count > 9 ? SecondDigit : 0), 0, 0);
        number.Node.MoveXTo(fInEndPosX, DigitSeconds);
        number.FadeTo(1, DigitSeconds);
        Tween.Sequence(number.Node.ScaleTo(PulseScale, DigitSeconds), number.Node.ScaleTo(1, DigitSeconds));
    }

    Steps Lose()
    {
        for (float waited = 0; waited < LostAfter + WipeSeconds; waited += Clock.RealDelta)
        {
            panel.ClipCentre = new(panel.ClipSize.X * Maths.Share(LostAfter, LostAfter + WipeSeconds, waited), 0);
            yield return NextFrame;
        }
        yield return panel.FadeTo(0, FadeOutSeconds);
        Count = 0;
    }
}
