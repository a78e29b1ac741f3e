using static Workshop.Noise;

namespace Workshop;

/// <summary>Paints the pictures of all particles: white, with colours multiplied by alpha.</summary>
public static class ParticleSheet
{
    const int CellSize = 128, Size = CellSize * ParticleEmitter.SheetColumns;

    /// <summary>How much covers a point; x and y run from -1 to 1, y up, and r is the distance from the middle.</summary>
    delegate float Cover(float x, float y, float r);

    static readonly Dictionary<ParticleCell, Cover> cells = new()
    {
        [ParticleCell.Glow] = (_, _, r) => MathF.Pow(Edge(1, 0, r), 1.6f),
        [ParticleCell.Drop] = (x, y, r) => Edge(0.9f, 0.6f, r) * (0.7f + 0.3f * Spot(x + 0.2f, y - 0.25f, 0.5f)),
        [ParticleCell.Ring] = (x, y, r) => (Band(r, 0.84f, 0.09f) + 0.45f * Band(r, 0.62f, 0.07f)) * (0.55f + 0.6f * At(x * 3 + 9, y * 3 + 9)),
        [ParticleCell.Bubble] = (x, y, r) => Edge(0.92f, 0.86f, r) * (0.1f + 0.75f * MathF.Pow(r / 0.9f, 6)) + Spot(x + 0.34f, y - 0.4f, 0.26f),
        [ParticleCell.Star] = (x, y, r) => Edge(1, 0.88f, MathF.Pow(MathF.Abs(x), 0.55f) + MathF.Pow(MathF.Abs(y), 0.55f)) + 0.45f * Spot(x, y, 0.7f),
        [ParticleCell.Puff] = (x, y, r) => Edge(1, 0.15f, r + 0.7f * (Cloud(x * 2.5f + 9, y * 2.5f + 9, 1) - 0.35f)),
        [ParticleCell.Foam] = Foam,
        [ParticleCell.Ray] = (x, y, _) => Edge(0.5f * MathF.Abs(y) + 0.03f, 0, MathF.Abs(x)) * Edge(1, 0.1f, MathF.Abs(y)),
        [ParticleCell.Spark] = (x, y, _) => Spot(x * 3, y, 1) + 0.35f * Spot(x * 1.4f, y, 1),
        [ParticleCell.Confetti] = (x, y, _) => Edge(0.5f, 0.44f, MathF.Abs(x)) * Edge(0.85f, 0.79f, MathF.Abs(y)),
        [ParticleCell.Disc] = (_, _, r) => Edge(0.92f, 0.84f, r),
    };

    static readonly string[] Makers =
        ["workshop/pictures/ParticleSheet.cs", Sources.Noise, Sources.Textures, .. House.Files("platform/scene/particles", "*.cs")];

    public static IEnumerable<Job> Jobs() =>
    [
        new(ParticleEmitter.SheetResource, Makers, output => Paint().Write(output.Resource(ParticleEmitter.SheetResource + ".tex"))),
    ];

    static Texture Paint()
    {
        byte[] pixels = new byte[Size * Size * 4];
        foreach (var (cell, cover) in cells)
        {
            var (row, column) = Math.DivRem((int)cell, ParticleEmitter.SheetColumns);
            for (int i = 0; i < CellSize * CellSize; i++)
            {
                var (down, across) = Math.DivRem(i, CellSize);
                float x = (across + 0.5f) / CellSize * 2 - 1, y = 1 - (down + 0.5f) / CellSize * 2;
                // An empty border keeps the neighbours out of the small mipmaps.
                float border = Edge(1, 0.93f, MathF.Max(MathF.Abs(x), MathF.Abs(y)));
                float alpha = Math.Clamp(cover(x, y, float.Hypot(x, y)), 0, 1) * border;
                pixels.AsSpan(((row * CellSize + down) * Size + column * CellSize + across) * 4, 4).Fill((byte)(alpha * 255 + 0.5f));
            }
        }
        return new Texture(Size, Size, pixels) { Mipmaps = true, Premultiplied = true };
    }

    /// <summary>A net of walls between bubbles, closed in the middle and torn at the edge.</summary>
    static float Foam(float x, float y, float r)
    {
        var (first, second, _, _) = Cells(x * 4.5f + 9, y * 4.5f + 9, 2, 1);
        float thick = Edge(1, 0.1f, r + 0.5f * (Cloud(x * 2 + 5, y * 2 + 5, 4) - 0.4f));
        return thick * (0.25f + 0.75f * Edge(0.08f + 0.4f * thick, 0, second - first));
    }

    static float Spot(float x, float y, float radius) => Edge(radius, 0, float.Hypot(x, y));
    static float Band(float r, float middle, float width) => Edge(width, 0, MathF.Abs(r - middle));
}
