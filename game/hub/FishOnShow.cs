/// <summary>A fish that swims slowly on the spot among the widgets, just above the panel in which its node stands.</summary>
public class FishOnShow : Component
{
    const float SwimSpeed = 0.7f;
    /// <summary>A model cannot fade, so it is there while its panel is at least this opaque.</summary>
    const float SeenFrom = 0.45f;
    static readonly Colour Unknown = Colour.Hex(0x0B3850);

    /// <summary>Enlarges the size of the fish table to what the view has room for.</summary>
    public float zoom = 1;
    /// <summary>About the upright axis: -90 looks left, 90 right.</summary>
    public float heading = -90;
    /// <summary>When set, it is centred in this height and shrunk to it: a boot or a sunfish is as tall as it is long.</summary>
    public float tallest;

    Panel panel;

    /// <summary>Null until it has loaded.</summary>
    public Node Model { get; private set; }

    /// <param name="known">False: only its dark shape.</param>
    public void Show(string fishId, float size, bool known) => CreateFish.Instance.LoadFish(fishId, model =>
    {
        if (model == null)
            return;
        if (this != null)
            Place(model, size, known);
        else
            model.Destroy();
    });

    protected override void OnLate()
    {
        if (Model != null)
            Model.Active = panel.Alpha >= SeenFrom;
    }

    public void Clear()
    {
        if (Model != null)
            Model.Destroy();
    }

    /// <summary>For a model that has loaded already.</summary>
    public void Place(Node model, float size, bool known)
    {
        Clear();
        Model = model;
        panel = Node.GetAbove<Panel>();
        VemuUtil.SetParent(model, Node);
        model.Angles = new(0, heading, 0);
        model.Scale = new(size * zoom);
        model.SetLayerBelow(Layers.UI);
        VemuUtil.RenderUpTo(model, panel.Queue + 1);
        model.Get<FishBody>().ShowsBestSide = true;
        var skin = model.GetBelow<MeshRenderer>();
        skin.Material.Colour = known ? Colour.White : Unknown;
        skin.Material.Set("outdoors", 0);

        var clips = model.Get<ClipPlayer>();
        clips.Default = FishAni.strAni[0];
        clips[clips.Default].Loop = true;
        clips[clips.Default].Speed = SwimSpeed;
        clips.Play();
        if (tallest > 0)
            FitHeight(skin);
    }

    void FitHeight(MeshRenderer skin)
    {
        var world = skin.Node.World;
        float[] heights = [.. skin.Mesh!.Positions.Select(vertex => Vector3.Transform(vertex, world).Y)];
        float top = OwnHeight(heights.Max()), bottom = OwnHeight(heights.Min());
        float share = MathF.Min(1, tallest / (top - bottom));
        Model.Scale *= share;
        Model.Position = new(0, -share * (top + bottom) / 2, 0);

        float OwnHeight(float inWorld) => (inWorld - Node.WorldPosition.Y) / Node.WorldScale.Y;
    }
}
