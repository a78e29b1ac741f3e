namespace Workshop.Things;

/// <summary>The templates of reels, lures and chests.</summary>
static class ThingModel
{
    const float Detail = 0.33f;
    const float ReelScale = 0.85f * RodModel.Unit, LureSize = SpecialData.LureModelSize, ChestScale = 0.4f;
    const float LidOpen = 105, OpeningSeconds = 0.5f;

    /// <summary>Faces -z with its foot upwards; "Handle" turns about z.</summary>
    public static Node BuildReel(string name, ThingLook look) => Hinged(name, look, ReelScale, "handle", "Handle", Vector3.Zero);

    /// <summary>One unit wide, its lock towards -z; the clip "open" lifts "Lid".</summary>
    public static Node BuildChest(string name, ThingLook look)
    {
        var root = Hinged(name, look, ChestScale, "lid", "Lid", Chest.HingeAt);
        var open = new Clip("open", OpeningSeconds, false, new Track("Lid", "angles.x", Curve.EaseInOut(0, 0, OpeningSeconds, LidOpen)));
        root.Add(new ClipPlayer { Clips = [open], Default = open.Name, PlayOnEnable = false });
        return root;
    }

    /// <summary>Tied on at its root and lying along x: the game turns it by -90 degrees about z to let it hang.</summary>
    public static Node BuildLure(string name, ThingLook look)
    {
        var pieces = ThingBuilder.Build(look.AllParts(), Detail);
        var (low, high) = Piece.Bounds(pieces);
        var middle = (low + high) / 2;
        var knot = look.Tie.Length == 2 ? new Vector3(look.Tie[0], look.Tie[1], 0) : new Vector3(middle.X, high.Y - 0.1f, 0);
        var hang = Matrix4x4.CreateTranslation(-knot) * Matrix4x4.CreateRotationZ(-MathF.Atan2(middle.Y - knot.Y, middle.X - knot.X));

        var root = ModelFile.NewRoot(name);
        var shape = new Node("Shape", root) { Scale = new(LureSize / Math.Max(high.X - low.X, high.Y - low.Y)) };
        // One renderer, so that one switch hides it. Glass comes last in the mesh and blends over the rest.
        var whole = Piece.Joined([.. pieces.OrderBy(piece => piece.Clear)]);
        Dress(shape, [whole.Moved(hang)], outdoors: true);
        return root;
    }

    static Node Hinged(string name, ThingLook look, float scale, string piece, string hingeName, Vector3 pivot)
    {
        var pieces = ThingBuilder.Build(look.AllParts(), Detail).ToLookup(p => p.Name == piece);
        var root = ModelFile.NewRoot(name);
        bool outdoors = look.Kind == "reel";
        Dress(new Node("Shape", root) { Scale = new(scale) }, pieces[false], outdoors);
        var hinge = new Node(hingeName, root) { Position = Piece.InGame(pivot) * scale, Scale = new(scale) };
        Dress(hinge, pieces[true].Select(p => p.Moved(Matrix4x4.CreateTranslation(-pivot))), outdoors);
        return root;
    }

    public static void Dress(Node node, IEnumerable<Piece> pieces, bool outdoors)
    {
        foreach (var piece in pieces)
            node.Add(new MeshRenderer { Mesh = piece.ToMesh(), Shared = Paint("Thing", piece, outdoors) });
    }

    /// <param name="outdoors">It grows dark with the evening.</param>
    public static Material Paint(string shader, Piece piece, bool outdoors)
    {
        var material = new Material(shader) { Queue = piece.Clear ? 3000 : 2000 };
        material.Set("outdoors", outdoors ? 1f : 0f);
        return material;
    }
}
