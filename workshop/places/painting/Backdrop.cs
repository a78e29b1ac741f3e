namespace Workshop.Places;

/// <summary>The card that stands where the water ends, painted for one hour.</summary>
sealed class Backdrop
{
    const int PixelsWide = 2048, PixelsHigh = 1024;
    /// <summary>Card pixels to one pixel of the mirror, and to one step of the skyline.</summary>
    const int Shrink = PixelsHigh / Card.MirrorRows;
    /// <summary>Rows that the mirror goes on below the water line, so that a blurred read never meets the mirror of another hour.</summary>
    const int Margin = 16;

    public const int MirrorWide = PixelsWide / Shrink;

    readonly Canvas picture = new(PixelsWide, PixelsHigh, PixelsWide / Card.Wide, -Card.Wide / 2);

    /// <param name="parts">Clouds and shore, from far to near.</param>
    public Backdrop(IEnumerable<Recipe> parts, Mood mood, int seed, bool withSun = true)
    {
        var painter = new Painter(picture, mood, seed);
        painter.Sky(withSun);
        foreach (var part in parts)
            painter.Paint(part);
        // A breath of mist where land meets water hides the seam.
        picture.Each(-Card.Wide / 2, 0, Card.Wide / 2, 0.14f, (c, r, _, y) => picture.Cover(c, r, mood.Haze, 0.3f * Noise.Edge(0.14f, 0, y)));
        Skyline = [.. painter.Skyline.Chunk(Shrink).Select(heights => MathF.Round(heights.Max(), 2))];
    }

    public float[] Skyline { get; }

    public Texture ToTexture() => picture.ToTexture();

    /// <summary>A small copy, smeared up and down: what rough water makes of the picture.</summary>
    public byte[] Mirror()
    {
        var small = Shrunk();
        var mirror = new Canvas(MirrorWide, Card.MirrorRows, 1, 0);
        for (int row = 0; row < mirror.Height; row++)
        {
            int height = Math.Abs(mirror.Height - 1 - Margin - row);
            int middle = small.Height - 1 - height;
            // Higher things are smeared more.
            int reach = 1 + height / 14;
            for (int from = middle - reach; from <= middle + reach; from++)
                for (int column = 0; column < MirrorWide; column++)
                    mirror[column, row] += small[column, Math.Clamp(from, 0, small.Height - 1)] / (2 * reach + 1);
        }
        return mirror.ToBytes();
    }

    Canvas Shrunk()
    {
        var small = new Canvas(MirrorWide, Card.MirrorRows, 1, 0);
        for (int row = 0; row < PixelsHigh; row++)
            for (int column = 0; column < PixelsWide; column++)
                small[column / Shrink, row / Shrink] += picture[column, row] / (Shrink * Shrink);
        return small;
    }
}
