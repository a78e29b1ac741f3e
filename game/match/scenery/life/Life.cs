/// <summary>
/// One entry of a place that moves or stands in the water. It keeps no state: the same time always gives the same picture,
/// so pauses need no care and nothing is worked out while nobody looks.
/// </summary>
public abstract class Life
{
    /// <summary>Just before the card.</summary>
    protected const float Far = Card.Distance - 0.2f;

    /// <summary>Everything that is there at one hour of a place.</summary>
    public static Life[] Of(PlaceLook place, Mood mood)
    {
        List<Life> all = [];
        // Counts on for absent entries too: nothing may jump when the hour changes.
        int seed = place.Seed;
        int cell = 0;
        foreach (var thing in place.Things)
        {
            seed += 17;
            if (!thing.IsThereAt(mood.Hour))
                continue;
            all.Add(new LifeThing(thing, seed, cell));
            cell += LifeSheet.Variants(thing);
        }
        foreach (var entry in place.Life)
        {
            seed += 17;
            if (entry.IsThereAt(mood.Hour))
                all.Add(Moving(entry, seed, place, mood.Tint));
        }
        return [.. all];
    }

    static Life Moving(Recipe entry, int seed, PlaceLook place, Vector3 tint) => entry.Name switch
    {
        "drift" => new LifeDrift(entry, seed, tint),
        "falling" => new LifeFalling(entry, seed, tint),
        "smoke" => new LifeSmoke(entry, tint),
        "birds" => new LifeBirds(entry, seed, tint),
        "twinkle" => new LifeTwinkle(entry, seed, place),
        "surf" => new LifeSurf(entry, tint),
        "beam" => new LifeBeam(entry),
        "aurora" => new LifeAurora(entry, seed, place),
        "fall" => new LifeWaterfall(entry, tint),
        "fireworks" => new LifeFireworks(entry, seed),
        "lightning" => new LifeLightning(entry, seed),
        _ => throw new InvalidDataException($"Nobody knows how \"{entry.Name}\" moves."),
    };

    public abstract void Draw(LifeBatch batch, float time);

    // Three lots from 0 to 1 for copy i. Steps that never repeat spread the copies evenly without a pattern.
    protected static float LotX(int i, float shift = 0) => (i * 0.618034f + shift) % 1;
    protected static float LotY(int i, float shift = 0) => (i * 0.569840f + shift) % 1;
    protected static float LotSize(int i) => i * 0.754877f % 1;

    protected static float Pick(Vector2 range, float lot) => float.Lerp(range.X, range.Y, lot);

    /// <summary>0 at one value, 1 at the other, without a kink at either.</summary>
    protected static float Ramp(float from, float to, float x)
    {
        float share = Maths.Share(from, to, x);
        return share * share * (3 - 2 * share);
    }

    /// <summary>0 to 1 with about one bump a unit, never quite the same twice.</summary>
    protected static float Wander(float x, int seed) =>
        0.5f + 0.22f * MathF.Sin(x * 1.9f + seed) + 0.16f * MathF.Sin(x * 3.7f + seed * 2.3f) + 0.12f * MathF.Sin(x * 7.9f + seed * 4.1f);

    /// <param name="glow">0 covers what lies behind, 1 only adds light.</param>
    protected static Vector4 Paint(Vector3 colour, float alpha, float glow) => new(colour * alpha, alpha * (1 - glow));

    protected static LifeSprite SpriteOf(Recipe entry, LifeSprite otherwise) => entry.Text("sprite") is { } name
        ? Enum.TryParse(name, out LifeSprite sprite) ? sprite : throw new InvalidDataException($"There is no sprite \"{name}\".")
        : otherwise;

    /// <summary>The entry's colours in the light of the hour.</summary>
    /// <param name="ownLight">1 for what shines by itself.</param>
    protected static Vector3[] Tinted(Recipe entry, Vector3 tint, float ownLight) =>
        [.. entry.Colours("colours", "FFFFFF").Select(colour => colour * Rgb.Mix(tint, Vector3.One, ownLight))];
}
