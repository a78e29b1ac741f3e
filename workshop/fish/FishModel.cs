using Workshop.Things;

namespace Workshop.Fish;

/// <summary>Turns a look into the template of an animal: nose along z, root in the middle, one unit long.</summary>
public static class FishModel
{
    const int TextureSize = 768;
    const float FineDetail = 0.85f, CoarseDetail = 0.42f, ThingDetail = 0.8f;
    /// <summary>How the game turns a fish that swims to the right, and one that has just been hung on the line.</summary>
    static readonly Vector3 Swimming = new(0, 90, 0), Hanging = new(-90, 40, 0);

    public static (Node Fine, Node Coarse) Build(string name, string file) => LookFile.Use(file, () =>
    {
        var look = FishLook.Load(file);
        if (look.Thing != "")
        {
            var thing = BuildThing(name, look);
            return (thing, thing);
        }
        var trunk = new Trunk(look.Body);
        var (fine, coarse) = (Shape(look, trunk, FineDetail), Shape(look, trunk, CoarseDetail));
        byte[] skin = new Painter(look, trunk, TextureSize).Paint();
        return (Build(name, look, HookPoint(look, trunk), fine, Skin(TextureSize, skin)),
            Build(name, look, HookPoint(look, trunk), coarse, Skin(TextureSize / 2, Halved(skin))));
    });

    static Node BuildThing(string name, FishLook look)
    {
        var thing = ThingLook.Load(ThingFile(look.Thing));
        var whole = Piece.Joined([.. ThingBuilder.Build(thing.AllParts(), ThingDetail).OrderBy(piece => piece.Clear)]);
        var (low, high) = Piece.Bounds([whole]);
        float size = Math.Max(high.X - low.X, high.Y - low.Y);
        var hook = thing.Tie.Length == 2 ? new Vector3(thing.Tie[0], thing.Tie[1], 0) : new Vector3((low.X + high.X) / 2, high.Y, 0);
        // Both drawing boards show a side view, but a thing looks out of its board and a fish to the right.
        var mesh = whole.Moved(Matrix4x4.CreateScale(1 / size) * Matrix4x4.CreateRotationY(MathF.PI / 2)).ToMesh();
        return Build(name, look, MeshBuilder.InGame(hook / size), mesh, ThingModel.Paint("Thing", whole, outdoors: false));
    }

    public static string ThingFile(string name) => House.At($"{Tackle.Looks}/{name}.json");

    static Material Skin(int size, byte[] pixels) => new("Fish") { Texture = new(size, size, pixels) { Mipmaps = true } };

    static byte[] Halved(byte[] pixels)
    {
        const int Line = TextureSize * 4;
        byte[] half = new byte[pixels.Length / 4];
        for (int i = 0; i < half.Length; i++)
        {
            int from = i / (Line / 2) * 2 * Line + i % (Line / 2) / 4 * 8 + i % 4;
            half[i] = (byte)((pixels[from] + pixels[from + 4] + pixels[from + Line] + pixels[from + Line + 4] + 2) / 4);
        }
        return half;
    }

    static Node Build(string name, FishLook look, Vector3 hook, Mesh mesh, Material material)
    {
        var size = mesh.High - mesh.Low;
        float scale = 1 / Math.Max(size.X, Math.Max(size.Y, size.Z));
        var root = ModelFile.NewRoot(name);
        var skin = new Node("Skin", new Node("Figure", root)) { Position = -(mesh.Low + mesh.High) / 2 * scale, Scale = new(scale) };
        var mouth = new Node("Dummy_mouth", skin) { Position = hook };
        var clips = FishClips.For(look.Moves);
        root.Add(new ClipPlayer { Clips = clips, Default = clips[0].Name });
        var body = root.Add(new FishBody
        {
            Skin = skin,
            Mouth = mouth,
            MouthAtRest = mouth.Position,
            Waves = look.Moves == "eel" ? 9.5f : 5,
            Head = look.Moves == "eel" ? 0.35f : 0.12f,
            BestSide = TurnThatShows(look.Pose, Swimming),
            HangingTurn = TurnThatShows(look.Hang, Hanging),
        });
        skin.Add(new FishRenderer { Mesh = mesh, Shared = material, Body = body });
        return root;
    }

    static Mesh Shape(FishLook look, Trunk trunk, float detail)
    {
        var mesh = new MeshBuilder(detail);
        trunk.Build(mesh);
        Eyes.Build(mesh, trunk, look);
        var cell = SkinLayout.EyeCell + 1;
        foreach (var fin in look.Fins.Values)
            Fins.Build(mesh, trunk, fin, cell++);
        foreach (var limb in look.Limbs.Values)
            Limbs.Build(mesh, trunk, limb, cell++);
        if (cell > SkinLayout.Cells)
            throw new InvalidDataException($"{cell} parts, but a texture has room for {SkinLayout.Cells}");
        if (look.Body.Spine is { } spine)
            mesh.Bend(spine);
        return mesh.ToMesh();
    }

    static Vector3 HookPoint(FishLook look, Trunk trunk)
    {
        var at = Math.Clamp(look.Hook, 0.01f, 0.99f);
        var point = new Vector3(-look.Hook, (trunk.Top(at) + trunk.Bottom(at)) / 2, 0);
        return MeshBuilder.InGame(look.Body.Spine is { } spine ? MeshBuilder.Bend(spine, point) : point);
    }

    /// <summary>The turn inside the model that gives the look's view while the root stands at the given angles.</summary>
    static Vector3 TurnThatShows(float[] view, Vector3 root)
    {
        // Looks turn about x, z, then y on a board whose z faces the viewer.
        var shown = Turn.Of(0, -view[0], 0) * Turn.Of(0, 0, view[2]) * Turn.Of(-view[1], 0, 0) * Turn.Of(Swimming);
        return Turn.AnglesOf(Quaternion.Inverse(Turn.Of(root)) * shown);
    }
}
