/// <summary>Rockets that rise from the shore, burst and sink, each time at another place and in another colour.</summary>
sealed class LifeFireworks(Recipe entry, int seed) : Life
{
    /// <summary>
    /// Rise and bloom take 3.1 seconds together. With a period of 6 the sky then rests for 2.9; a
    /// period below 3.1 would cut the burst short.
    /// </summary>
    const float Rise = 0.9f, Bloom = 2.2f;
    /// <summary>
    /// Two sprites a spark, the flash and the mirror image make up to 86 pieces a burst, so three
    /// at once take 258 of the batch's 1024.
    /// </summary>
    const int Sparks = 42;

    readonly int count = entry.Count(3);
    readonly Vector2 across = entry.Range("x"), up = entry.Range("y", 2), sizes = entry.Range("size", 0.7f);
    readonly float period = entry.Number("every", 6);
    readonly Vector3[] colours = entry.Colours("colours", "FFFFFF");

    public override void Draw(LifeBatch batch, float time)
    {
        for (int i = 0; i < count; i++)
        {
            // The whole part of turn counts the flights and the rest is the age. At a period of 6,
            // a turn of 2.25 is an age of 1.5, which is 0.27 of the way through the bloom.
            float turn = time / period + LotY(i, seed * 0.01f), age = turn % 1 * period;
            // A number for this one flight, from which place, size and colour follow, so they hold
            // from launch to the last spark. Flight 2 of launcher 1 among three gives 2 * 3 + 1 =
            // 7.
            int rocket = (int)turn % 1000 * count + i;
            Vector3 peak = new(Pick(across, LotX(rocket)), Pick(up, LotY(rocket)), Far);
            var colour = colours[rocket % colours.Length];
            // The root slows the rocket as it climbs: after a quarter of the rise it is already at
            // half its height.
            if (age < Rise)
                batch.Upright(peak with { Y = peak.Y * MathF.Sqrt(age / Rise) }, 0.07f, 0.26f, LifeSheet.Cell(LifeSprite.Glow), Paint(Vector3.One, 0.9f, 1));
            else if (age < Rise + Bloom)
                Burst(batch, peak, Pick(sizes, LotSize(rocket)), colour, (age - Rise) / Bloom);
        }
    }

    /// <param name="age">From 0 to 1.</param>
    static void Burst(LifeBatch batch, Vector3 middle, float size, Vector3 colour, float age)
    {
        var glow = LifeSheet.Cell(LifeSprite.Glow);
        // The ring shoots out and then nearly stops: at age 0.25 it has 68 percent of its reach,
        // at 0.5 already 94.
        float reach = size * (1 - MathF.Pow(1 - age, 4)), light = Ramp(1, 0.45f, age), flash = Ramp(0.5f, 0, age);
        middle.Y -= 0.3f * age * age;
        if (flash > 0)
            batch.Upright(middle, size * 2.2f, size * 2.2f, glow, Paint(colour, 0.4f * flash, 1));
        batch.Mirrored(middle, size * 1.2f, size * 1.6f, glow, Paint(colour, 0.22f * light, 1));
        for (int spark = 0; spark < Sparks; spark++)
        {
            // An outer ring of long streaks, and a paler one inside.
            bool inner = spark % 3 == 0;
            float angle = spark * MathF.Tau / Sparks, way = reach * (inner ? 0.52f : 0.84f + 0.16f * LotX(spark));
            var (sin, cos) = MathF.SinCos(angle);
            var at = middle + new Vector3(sin * way, cos * way, 0);
            float flicker = age < 0.5f ? 1 : 0.6f + 0.4f * MathF.Sin(age * 60 + spark * 2.4f);
            // Angles run clockwise from the top while Upright turns the other way, so the minus
            // makes each streak point outwards. It shortens from 0.48 to 0.14 of the size.
            batch.Upright(at, 0.085f, size * (0.14f + 0.34f * (1 - age)), glow, Paint(inner ? Rgb.Light(colour, 0.7f) : colour, light * flicker, 0.7f), -angle);
            batch.Upright(at, 0.07f, 0.07f, glow, Paint(Vector3.One, light * flicker, 1));
        }
    }
}
