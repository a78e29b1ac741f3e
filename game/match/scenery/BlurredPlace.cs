/// <summary>
/// While its node is active, the main camera shows a blurred still of the place without its boat, in stronger colours,
/// and what stands before it in studio light.
/// </summary>
public sealed class BlurredPlace : Component
{
    const float Radius = 14, ShadowRadius = 22;
    /// <summary>The shadow is so soft that it may lag, and each new one draws the catch once more.</summary>
    const int StepsAShadow = 6;

    public Camera Camera;
    public SceneBlur Still, Shadow;

    Matrix4x4 takenFrom;
    int steps;

    static int Hidden => Layers.Mask(FishingLevel.SceneryLayer, FishingLevel.BoatLayer);

    public static Node Build(Node parent, Camera camera)
    {
        var node = new Node("BlurredPlace", parent) { Active = false, Layer = Layers.Of("Backdrop") };
        var still = node.Add(new SceneBlur { Sees = Layers.Mask(FishingLevel.SceneryLayer), Radius = Radius });
        var shadow = node.Add(new SceneBlur { Sees = camera.Sees & ~Hidden & ~Layers.Mask("Backdrop"), Radius = ShadowRadius });
        var backdrop = new Material("Scenery/Blurred") { Texture = still.Picture };
        backdrop.Set("shadow", shadow.Picture);
        backdrop.Set("rays", Resources.Load<Texture>("Pictures/art/burst"));
        node.Add(new MeshRenderer { Mesh = Mesh.Quad(2, 2), Material = backdrop });
        node.Add(new BlurredPlace { Camera = camera, Still = still, Shadow = shadow });
        return node;
    }

    public void Rehearse()
    {
        Rehearsal.Add(Node);
        Still.Rehearse();
        Shadow.Rehearse();
    }

    protected override void OnEnabled() => Camera.Sees &= ~Hidden;
    protected override void OnDisabled() => Camera.Sees |= Hidden;

    // The camera may come to rest a frame after the catch screen has opened.
    protected override void OnLate()
    {
        if (++steps % StepsAShadow == 0)
            Shadow.Refresh();
        if (takenFrom == Camera.Node.World)
            return;
        takenFrom = Camera.Node.World;
        Still.Refresh();
    }
}
