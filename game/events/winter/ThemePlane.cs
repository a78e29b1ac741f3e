/// <summary>One picture of the winter dress, and where it stands.</summary>
public sealed class ThemePlane(string name, Mesh mesh, Material material)
{
    const int FirstQueue = 2800;
    const float BeforeCard = 0.03f;

    public readonly Material Material = material;
    public Texture? Texture;
    public Vector3 Position, EulerAngles;
    /// <summary>None until it is built.</summary>
    public Node? Node;

    public bool Show => Node != null;

    /// <summary>A picture that leans against the card.</summary>
    /// <param name="cut">Left, foot, right and top.</param>
    /// <param name="layer">Higher ones cover lower ones.</param>
    /// <param name="lengths">How often it stands side by side.</param>
    public static ThemePlane Before(string name, Vector4 cut, int layer, int lengths = 1)
    {
        var quad = Mesh.Quad((cut.Z - cut.X) * lengths, cut.W - cut.Y);
        var mesh = new Mesh(quad.Positions, quad.Indices, quad.Normals, [.. quad.Uvs.Select(uv => uv with { X = uv.X * lengths })]);
        return new(name, mesh, new Material("Scenery/Dress") { Queue = FirstQueue + layer })
        {
            Position = Card.Lean(new((cut.X + cut.Z) / 2, (cut.Y + cut.W) / 2, Card.Distance - BeforeCard)),
            EulerAngles = new(Card.LeanDegrees, 0, 0),
        };
    }

    /// <summary>Nothing is built without a picture.</summary>
    public void Build(Node parent)
    {
        if (Texture is null)
            return;
        Material.Texture = Texture;
        Node = new Node(name, parent) { Position = Position, Angles = EulerAngles, Layer = Layers.Of(FishingLevel.SceneryLayer) };
        Node.Add(new MeshRenderer { Mesh = mesh, Material = Material });
    }

    public void Release() => mesh.Release();
}
