/// <summary>A bolt and its flash, each time somewhere else.</summary>
sealed class LifeLightning(Recipe entry, int seed) : Life
{
    const float Lasts = 0.45f;
    const int Kinks = 9;

    readonly Vector2 across = entry.Range("x");
    readonly float every = entry.Number("every", 8), y = entry.Number("y"), high = entry.Number("size", 2);
    readonly Vector3 colour = entry.Colours("colours", "C8D8FF")[0];

    public override void Draw(LifeBatch batch, float time)
    {
        // The shift must come before both age and bolt are taken, so that a new bolt number always
        // starts with age 0. At a shifted time of 16.2 and every 8, bolt 2 is 0.2 seconds old.
        time += seed % 5;
        float age = Maths.Repeat(time, every);
        if (age > Lasts)
            return;
        int bolt = (int)(time / every);
        float x = Pick(across, LotX(bolt));
        float light = (age < 0.1f ? 1 : 0.6f) * (1 - age / Lasts);
        batch.Upright(new Vector3(x, y + high * 0.8f, Far), 5, 3, LifeSheet.Cell(LifeSprite.Glow), Paint(colour, light * 0.5f, 1));
        var paint = Paint(colour, light, 0.6f);
        for (int i = 0; i < Kinks; i++)
        {
            // The foot of one piece is the top of the next, and a kink depends only on place and
            // bolt number, so the bolt has no gaps and holds its shape while it fades. Half its
            // width shrinks from 0.049 to 0.009.
            Vector3 top = Kink(x, i, bolt), foot = Kink(x, i + 1, bolt), side = new(0.045f * (1.2f - (i + 1f) / Kinks), 0, 0);
            batch.Put(top - side, top + side, foot + side, foot - side, LifeSheet.Cell(LifeSprite.Flake), paint, paint, Far);
        }
    }

    Vector3 Kink(float x, int i, int bolt) => new(x + 0.3f * (Wander(i * 1.7f, bolt) - 0.5f), y + high * (1 - i / (float)Kinks), Far);
}
