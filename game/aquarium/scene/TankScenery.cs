/// <summary>
/// The world of one tank: its painted water, moved and lit by a shader, and the plants and bubbles of its file in content/views/Aquarium.
/// </summary>
public sealed class TankScenery : Component
{
    /// <summary>The painting stands behind the farthest fish.</summary>
    const float PaintingDepth = 30;
    /// <summary>Ripples and shafts of light are worked out at the corners of so many cells, not for each pixel.</summary>
    const int Columns = 48, Rows = 20;
    /// <summary>Of the painting's width: enough for a window that is enlarged during the visit.</summary>
    const int LeastPixels = 800;

    static readonly Uniform Veil = "veil";
    static (string? Path, Texture? Picture) unpacked;

    /// <summary>What lies between the eye and a far fish.</summary>
    public Colour Water;
    /// <summary>The shafts from above and the net of light on the ground; alpha is their strength.</summary>
    public Colour Shafts, Shimmer;
    /// <summary>Where the ground ends, in UI units from the screen's middle.</summary>
    public float Ground = -300;

    Material painting = null!;

    public string Tank { get; private set; } = "";

    public static TankScenery Build(string tankId, Camera camera, Node parent)
    {
        var scenery = Resources.Make($"Aquarium/Tank{TankId.Number(tankId)}", parent).Get<TankScenery>();
        scenery.Tank = tankId;
        scenery.Paint(new Node("GUIBk", scenery.Node) { Position = new(0, 0, PaintingDepth) });
        // Each child is laid out like a screen, and stands as far from the camera as its z says.
        foreach (var sheet in scenery.Node)
        {
            sheet.Scale = new(2 * camera.HalfHeightAt(sheet.Position.Z) / Screen.UiHeight);
            sheet.Position += camera.Node.WorldPosition;
        }
        scenery.Node.SetLayerBelow(Layers.Default);
        return scenery;
    }

    /// <summary>Readies the shaders of the tanks and of a challenge's small tank, one a frame.</summary>
    public static Steps Rehearse()
    {
        (Material Material, bool IntoTexture)[] all =
        [
            (new("Tank/Water") { Texture = Rehearsal.Painting }, false), (new("Tank/Shimmer"), false), (new("Tank/Weed"), false),
            (new("Unlit") { Texture = Rehearsal.Painting }, true), (ParticleEmitter.NewMaterial(), true),
        ];
        foreach (var (material, intoTexture) in all)
        {
            Rehearsal.Add(material, intoTexture);
            yield return NextFrame;
        }
    }

    /// <summary>Ends when the tank's painting is unpacked, which takes too long for one frame.</summary>
    public static Wait Prepare(string tankId)
    {
        string path = Vray_AquaCamera.GetAquaBgName(tankId);
        unpacked = default;
        Resources.LoadPainting(path, Math.Max(Screen.Width, LeastPixels), picture => unpacked = (path, picture));
        return Until(() => unpacked.Path == path);
    }

    static Texture? PaintingOf(string tankId)
    {
        string path = Vray_AquaCamera.GetAquaBgName(tankId);
        var picture = unpacked.Path == path ? unpacked.Picture : Resources.Load<Texture>(path);
        unpacked = default;
        return picture;
    }

    protected override void OnLate() => painting.Set(Veil, Water with { A = 0.55f * AquaFishInfoCamera.Instance.Focus });

    protected override void OnDestroyed() => painting.Texture?.Release();

    void Paint(Node sheet)
    {
        // A little more than the screen, whose shape varies by a pixel or two.
        var size = UiRoot.Size * 1.01f;
        painting = new Material("Tank/Water") { Texture = PaintingOf(Tank), Colour = Shafts };
        sheet.Add(new MeshRenderer { Mesh = Cells(size), Material = painting });
        float height = size.Y / 2 + Ground;
        new Node("Ground", sheet) { Position = new(0, Ground - height / 2, -1) }
            .Add(new MeshRenderer { Mesh = Mesh.Quad(size.X, height), Material = new Material("Tank/Shimmer") { Colour = Shimmer } });
    }

    static Mesh Cells(Vector2 size)
    {
        const int Line = Columns + 1;
        Vector2[] uvs = [.. Enumerable.Range(0, Line * (Rows + 1)).Select(i => new Vector2(i % Line / (float)Columns, i / Line / (float)Rows))];
        var corners = Enumerable.Range(0, Columns * Rows).Select(cell => cell + cell / Columns)
            .SelectMany(i => (int[])[i, i + Line, i + Line + 1, i, i + Line + 1, i + 1]);
        return new([.. uvs.Select(uv => new Vector3(new Vector2(uv.X - 0.5f, 0.5f - uv.Y) * size, 0))], [.. corners.Select(i => (ushort)i)], uvs: uvs);
    }
}
