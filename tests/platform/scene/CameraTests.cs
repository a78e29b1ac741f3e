public class CameraTests : FreshStage
{
    static Camera Angler() => new Node("camera") { Position = new(0, 4, 0), Angles = new(30, 0, 0) }.Add<Camera>();

    [Fact]
    public void The_picture_is_not_mirrored_and_its_horizon_lies_on_the_upper_edge()
    {
        var camera = Angler();

        var middle = camera.WorldToViewport(new(0, 0, 4 * MathF.Sqrt(3)));

        Assert.True(Vector3.Distance(new(0.5f, 0.5f, 8), middle) < 1e-4f, $"{middle}");
        Assert.True(camera.WorldToViewport(new(1, 0, 7)).X > 0.5f);
        Assert.Equal(1, camera.WorldToViewport(new(0, 4, 50)).Y, 1e-4f);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Screen_points_rays_and_matrices_agree(bool orthographic)
    {
        var camera = Angler();
        camera.Orthographic = orthographic;
        camera.Node.Angles = new(30, -20, 10);
        camera.Node.Scale = new(3);
        var point = new Vector3(-1.5f, 0.7f, 6);

        var screen = camera.WorldToScreen(point);
        var ray = camera.ScreenToRay(screen.AsVector2());
        var projected = Vector4.Transform(point, camera.View * camera.Projection);

        Assert.True(Vector3.Distance(point, camera.ScreenToWorld(screen)) < 1e-3f);
        Assert.True(Vector3.Distance(point, ray.At(Vector3.Distance(ray.Origin, point))) < 1e-3f);
        Assert.True(Vector2.Distance(screen.AsVector2(), (projected.AsVector2() / projected.W + Vector2.One) / 2 * camera.Pixels) < 0.01f);
    }

    [Fact]
    public void Draws_by_queue_then_opaque_from_near_and_transparent_from_far()
    {
        var camera = new Node("camera").Add<Camera>();
        var late = Put("late", "Lit", 1);
        Put("near glass", "LitTransparent", 2);
        Put("far glass", "LitTransparent", 9);
        Put("far rock", "Lit", 8);
        Put("near rock", "Lit", 3);
        Put("twin rock", "Lit", 3);
        Put("off", "Lit", 3).Enabled = false;
        Put("unseen", "Lit", 3).Node.Layer = Layers.UI;
        late.Material.Queue = 3200;

        Assert.Equal(["near rock", "twin rock", "far rock", "far glass", "near glass", "late"], camera.DrawOrder().Select(one => one.Node.Name));

        static MeshRenderer Put(string name, string shader, float z) =>
            new Node(name) { Position = new(0, 0, z) }.Add(new MeshRenderer { Shared = new Material(shader) });
    }

    [Fact]
    public void A_cover_hides_earlier_cameras_only_while_it_stands_in_place()
    {
        var scene = Angler();
        var ui = UiRoot.Create().Camera;
        var above = new Node("above").Add(new Camera { Order = 12 });
        var view = new Node("view", UiRoot.Current.Node).Add<Panel>();
        new Node("background", view.Node).Add<SceneCover>();
        var drawn = new List<Camera>();
        Stage.Draw += drawn.Add;

        Stage.Step();
        view.Alpha = 0.9f;
        Stage.Step();
        view.Alpha = 1;
        view.Node.Position = new(0, 8005, 0);
        Stage.Step();

        Assert.Equal([ui, above, scene, ui, above, scene, ui, above], drawn);
    }
}
