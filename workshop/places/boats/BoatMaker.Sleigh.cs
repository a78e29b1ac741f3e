/*
 * Builds the sleigh from one table of ribs, so that floor, walls and trim follow the same curve.
 * Sleigh lays a sheet of points across the ribs, closes both sides with quads and calls Runner
 * once for each side. Present adds a wrapped box, measured from the point it stands on. All shapes
 * go into the builder that the class shares.
 */
namespace Workshop.Places;

// The sleigh of the Christmas feast, and its load.
sealed partial class BoatMaker
{
    static readonly Vector3 Gilt = Rgb.Parse("FFD04A");

    /// <summary>From the back to the lip of the dashboard: distance, height of the floor, height of the sides, half the width.</summary>
    static readonly Vector4[] SleighRibs =
    [
        new(0.4f, 0.7f, 1.5f, 1), new(1.2f, 0.7f, 1.3f, 1), new(1.8f, 0.7f, 1.22f, 0.98f), new(2.3f, 0.75f, 1.3f, 0.93f), new(2.52f, 1.2f, 1.38f, 0.89f),
        new(2.58f, 1.25f, 1.41f, 0.88f), new(2.85f, 1.25f, 1.5f, 0.8f), new(3.06f, 1.26f, 1.55f, 0.72f), new(3.14f, 1.3f, 1.57f, 0.68f),
        new(3.2f, 1.45f, 1.59f, 0.65f), new(3.24f, 1.59f, 1.6f, 0.63f),
    ];

    void Sleigh(Vector3 lacquer)
    {
        const int Across = 9, ShelfEnds = 7;
        var cushion = Rgb.Parse("246A52");
        var (floor, inward) = (new Vector3[SleighRibs.Length, Across], new Vector3[SleighRibs.Length, Across]);
        foreach (var (i, rib) in SleighRibs.Index())
        {
            // The direction from the rib before to the rib after; at both ends the rib itself
            // stands in for the missing neighbour. Turned by a right angle it gives the inward
            // side: up over a level floor, backwards where the floor climbs.
            var slope = SleighRibs[Math.Min(i + 1, SleighRibs.Length - 1)] - SleighRibs[Math.Max(i - 1, 0)];
            for (int k = 0; k < Across; k++)
            {
                // The dashboard bows away and rises in the middle.
                float u = k * 2f / (Across - 1) - 1, bow = (1 - u * u) * Noise.Edge(2.9f, 3.24f, rib.X);
                floor[i, k] = new(u * rib.W, rib.Y + bow * 0.08f, rib.X + bow * 0.16f);
                inward[i, k] = new(-u * 0.2f * slope.Y, slope.X, -slope.Y);
            }
        }
        // Ribs 4 to 7 are the cushioned shelf. The floor behind it is darkened, and the dashboard
        // keeps the full lacquer.
        shapes.Sheet(floor, inward, (i, _) => i is > 3 and <= ShelfEnds ? cushion : lacquer * (i <= 3 ? 0.55f : 1));
        shapes.Tube([.. Enumerable.Range(0, Across).Select(k => floor[SleighRibs.Length - 1, k])], 0.06f, Vector3.One);
        shapes.Tube([floor[4, 0], floor[4, Across - 1]], 0.03f, Gilt);
        foreach (int side in new[] { -1, 1 })
        {
            // The bow is 0 where u is -1 or 1, so these plain rib edges meet the edge of the floor
            // sheet.
            Vector3 Edge(Vector4 rib, float height) => new(side * rib.W, height, rib.X);
            foreach (var (near, far) in SleighRibs.Zip(SleighRibs[1..]))
                shapes.Quad(Edge(near, near.Z), Edge(far, far.Z), Edge(far, far.Y), Edge(near, near.Y), new(-side, 0.5f, 0), lacquer, second: lacquer * 0.7f);
            shapes.Tube([.. SleighRibs.Select(rib => Edge(rib, rib.Z))], 0.045f, Gilt);
            shapes.Ball(Edge(SleighRibs[^1], SleighRibs[^1].Z), new(0.085f), Gilt);
            Runner(side);
        }
    }

    /// <summary>It rises before the dashboard and rolls outwards, so that the driver sees its scroll.</summary>
    void Runner(int side)
    {
        const int Steps = 22;
        // The angle runs to 21 * 0.42 = 8.8, about 1.4 turns, while the radius shrinks from 0.24
        // to 0.057. The scroll begins 0.76 from the middle, close to the 0.8 where the runner's
        // last point lies.
        var scroll = Enumerable.Range(0, Steps).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * 0.42f);
            float radius = 0.24f * (1 - 0.8f * i / Steps);
            return new Vector3(side * (1.0f - cos * radius), 1.25f, 3.7f) + Card.Lean(new(0, sin * radius, 0));
        });
        shapes.Tube([new(side * 0.95f, 0.08f, 0.5f), new(side * 0.92f, 0.08f, 3.3f), new(side * 0.9f, 0.3f, 3.55f), new(side * 0.8f, 0.8f, 3.68f), .. scroll],
            0.055f, Gilt, endRadius: 0.03f);
    }

    void Present(Vector3 foot, float size, float turn, Vector3 paper, Vector3 ribbon)
    {
        var half = new Vector3(size, size * 0.8f, size) / 2;
        var middle = foot + Vector3.UnitY * half.Y;
        shapes.Box(middle, half, paper, turn: turn);
        // The ribbons stand 3 percent proud of the paper; with equal sizes their faces would
        // coincide with it and flicker.
        shapes.Box(middle, half * new Vector3(0.2f, 1.03f, 1.03f), ribbon, turn: turn);
        shapes.Box(middle, half * new Vector3(1.03f, 1.03f, 0.2f), ribbon, turn: turn);
        foreach (int side in new[] { -1, 1 })
            shapes.Ball(middle + new Vector3(side * size * 0.16f, half.Y + size * 0.1f, 0), new Vector3(0.17f, 0.11f, 0.1f) * size, ribbon);
    }
}
