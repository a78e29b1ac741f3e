namespace Workshop.Things;

/// <summary>A thing as it sits for its icon: in full detail, turned to its best side, in the middle of a square.</summary>
public static class ThingIcon
{
    /// <summary>The side of that square. The reflections in metal are tuned to it.</summary>
    public const float Side = 3.72f;

    const int ArcSteps = 24;
    const float RodThickness = 1.12f;

    public static Node Build(string file) => LookFile.Use(file, () =>
    {
        var look = ThingLook.Load(file);
        IEnumerable<Piece> pieces = ThingBuilder.Build(look.AllParts(), detail: 1);
        // Without its droop, line and float a rod is a stick.
        if (look.Kind == "rod")
            pieces = [.. pieces.Select(piece => piece.Moved(Droop)), .. ThingBuilder.Build([LineAndFloat()], detail: 1)];
        pieces = [.. pieces.Select(piece => piece.Moved(BestSide(look)))];

        var (low, high) = Piece.Bounds(pieces);
        var fit = Matrix4x4.CreateTranslation(-(low + high) / 2) * Matrix4x4.CreateScale(Side / Math.Max(high.X - low.X, high.Y - low.Y));
        var root = ModelFile.NewRoot(Path.GetFileNameWithoutExtension(file));
        ThingModel.Dress(root, pieces.Select(piece => piece.Moved(fit)), outdoors: false);
        return root;
    });

    static Matrix4x4 BestSide(ThingLook look)
    {
        var view = Maths.Radians * (look.View.Length == 3 ? new Vector3(look.View) : look.Kind switch
        {
            "rod" => new(0, 0, -45),
            "reel" => new(12, -28, 0),
            "spool" => new(22, 0, 8),
            "chest" => new(20, -24, 0),
            _ => new(14, -20, 0),
        });
        return Matrix4x4.CreateRotationZ(view.Z) * Matrix4x4.CreateRotationY(view.Y) * Matrix4x4.CreateRotationX(view.X);
    }

    static float Lean(float height) => -0.1f + 0.5f * MathF.Pow(Math.Clamp(height / Rod.IconLength, 0, 1), 2);

    static Vector3 OnArc(float height)
    {
        var point = Vector3.Zero;
        for (int i = 0; i < ArcSteps; i++)
        {
            var (sin, cos) = MathF.SinCos(Lean(height * (i + 0.5f) / ArcSteps));
            point += new Vector3(sin, cos, 0) * height / ArcSteps;
        }
        return point;
    }

    static Matrix4x4 Droop(Vector3 point) => Matrix4x4.CreateTranslation(0, -point.Y, 0)
        * Matrix4x4.CreateScale(RodThickness) * Matrix4x4.CreateRotationZ(-Lean(point.Y)) * Matrix4x4.CreateTranslation(OnArc(point.Y));

    /// <summary>They hang straight down once the rod is turned by 45 degrees.</summary>
    static Part LineAndFloat()
    {
        const float Long = 2.7f;
        var tip = OnArc(Rod.IconLength);
        return new Part
        {
            Shape = "group",
            At = [tip.X + 0.12f, tip.Y, 0],
            Turn = [0, 0, 45],
            Parts =
            [
                new Part { Shape = "tube", Points = [[0, 0, 0], [-0.12f, -Long / 2, 0], [0, -Long, 0]], Radius = [0.045f], Colour = "FFFFFF", Finish = "satin" },
                new Part { Size = [0.4f, 0.44f, 0.4f], At = [0, -Long - 0.3f, 0], Colour = "FFFFFF F0483E", Pattern = "layers", Count = [1, 0] },
                new Part { Shape = "tube", Points = [[0, -Long + 0.35f, 0], [0, -Long - 1, 0]], Radius = [0.09f], Colour = "F0483E" },
            ],
        };
    }
}
