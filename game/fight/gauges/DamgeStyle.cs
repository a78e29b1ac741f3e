/// <summary>One damage number: thrown up and to a side, it falls back and fades.</summary>
public sealed class DamgeStyle(Label text)
{
    const float LeastDrift = 10, MostDrift = 160, Throw = 300, Gravity = 1200;
    const float FadeInEnd = 0.2f, FadeOutStart = 0.5f, Life = 0.75f;

    float drift, timeAdd;

    /// <summary>
    /// Resets all that Update changes, so one label can be thrown again and again.
    /// </summary>
    public void Begin(long damage, float scale)
    {
        text.Write($"-{damage}");
        text.Alpha = timeAdd = 0;
        text.Node.Position = Vector3.Zero;
        text.Node.Scale = new(scale, scale, 1);
        text.Node.Active = true;
        drift = Chance.Range(LeastDrift, MostDrift) * (Chance.Range(0, 2) == 0 ? 1 : -1);
    }

    public void Stop() => text.Node.Active = false;

    public void Update()
    {
        if (!text.Node.Active)
            return;
        timeAdd += Clock.Delta;
        // It rises for 0.25 seconds, to about 37, and is back at its starting height after 0.5,
        // just as the fading begins.
        text.Node.Position += new Vector3(drift, Throw - Gravity * timeAdd, 0) * Clock.Delta;
        // The first share climbs to 1 by 0.2 seconds; the second takes it away again between 0.5
        // and 0.75.
        text.Alpha = Maths.Share(0, FadeInEnd, timeAdd) - Maths.Share(FadeOutStart, Life, timeAdd);
        if (timeAdd > Life)
            Stop();
    }
}
