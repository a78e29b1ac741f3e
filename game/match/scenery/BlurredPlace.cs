/// <summary>While its node is active, the main camera shows a blurred still of the place without its boat, in stronger colours, and what stands before it in studio light.</summary>
public sealed class BlurredPlace : Component
{
    const float Radius = 14;

    public Camera Camera = null!;
    public SceneBlur Still = null!;

    Matrix4x4 takenFrom;

    static int Hidden => Layers.Mask(FishingLevel.SceneryLayer, FishingLevel.BoatLayer);

    public static Node Build(Node parent, Camera camera)
    {
        var node = new Node("BlurredPlace", parent) { Active = false };
        var still = node.Add(new SceneBlur { Sees = Layers.Mask(FishingLevel.SceneryLayer), Radius = Radius });
        var backdrop = new Material("Scenery/Blurred") { Texture = still.Picture };
        backdrop.Set("rays", Resources.Load<Texture>("Pictures/art/burst"));
        node.Add(new MeshRenderer { Mesh = Mesh.Quad(2, 2), Material = backdrop });
        node.Add(new BlurredPlace { Camera = camera, Still = still });
        return node;
    }

    protected override void OnEnabled() => Camera.Sees &= ~Hidden;
    protected override void OnDisabled() => Camera.Sees |= Hidden;

    // The camera may come to rest a frame after the catch screen has opened.
    protected override void OnLate()
    {
        if (takenFrom == Camera.Node.World)
            return;
        takenFrom = Camera.Node.World;
        Still.Refresh();
    }
}
