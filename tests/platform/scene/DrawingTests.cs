/// <summary>What only a real window can show. Where there is no screen these tests have nothing to look at.</summary>
public class DrawingTests : FreshStage
{
    static readonly Colour Red = new(1, 0, 0), Green = new(0, 1, 0), Blue = new(0, 0, 1);

    /// <summary>On macOS only the main thread may open a window, and tests run on others.</summary>
    sealed class WindowFactAttribute : FactAttribute
    {
        public WindowFactAttribute() => Skip = Window.CanOpen && !OperatingSystem.IsMacOS() ? null : "There is no screen.";
    }

    public override void Dispose()
    {
        if (Window.IsOpen)
            Window.Close();
        base.Dispose();
    }

    [WindowFact]
    public void AModelBetweenTwoPanelsHasADepthOfItsOwn()
    {
        Window.Open("test", 180, 320);
        var ui = UiRoot.Create().Node;
        Model(Colour.White, 2000, -100, 2000);
        Sheet(Colour.Black, 10, 0, 2000);
        Model(Red, 3050, 50, 100).Scale = new(-1, 1, 1);
        Model(Green, 3051, 180, 400);
        Sheet(Blue, 100, 160, 100);

        var picture = Window.Capture();

        Assert.Equal([Colour.Black, Green, Red, Blue], ((int[])[5, 45, 90, 135]).Select(x => At(picture, x, 160)));
        Assert.Empty(Errors);

        Node Model(Colour colour, int queue, float z, float size)
        {
            var node = Put(colour, queue, new(0, 0, z), size).Node;
            (node.Parent, node.Layer) = (ui, Layers.UI);
            return node;
        }

        void Sheet(Colour colour, int depth, float x, float size) => new Node("panel", ui) { Position = new(x, 0, 0) }.Add(new Panel { Depth = depth })
            .Node.Add(new Picture { Texture = new Texture(16, 16, [.. Enumerable.Repeat<byte>(255, 1024)]), Colour = colour, Size = new(size) });
    }

    [WindowFact]
    public void ATextureIsDrawnUprightWithAlphaAndGivenBackWhenReleased()
    {
        Window.Open("test", 180, 320);
        var camera = new Node("camera").Add(new Camera { Orthographic = true, Background = Colour.Clear, Enabled = false });
        var solid = Put(Red, 2000, new(0.5f, 0.5f, 1), 1);
        Put(Green with { A = 0.4f }, 3000, new(-0.5f, -0.5f, 1), 1, "UnlitTransparent");
        var target = new RenderTexture(16, 16);

        camera.Render(target);

        Assert.Equal([Colour.Clear, Red, Green with { A = 0.4f }], [At(target, 4, 4), At(target, 12, 4), At(target, 4, 12)]);
        int before = Gpu.Objects;
        target.Release();
        solid.Mesh!.Release();
        Assert.Equal(before - 2, Gpu.Objects);
    }

    [WindowFact]
    public void EveryShaderCompiles()
    {
        Window.Open("test", 180, 320);
        new Node("camera").Add<Camera>();
        foreach (string file in Workshop.House.Files("content/shaders", "*.glsl"))
            Put(Red, 2000, new(0, 0, 5), 1, Workshop.House.Short(file, "content/shaders")[..^".glsl".Length]);

        Window.Step();

        Assert.Empty(Errors);
    }

    static MeshRenderer Put(Colour colour, int queue, Vector3 place, float size, string shader = "Unlit") =>
        new Node("quad") { Position = place }.Add(new MeshRenderer
        {
            Mesh = Mesh.Quad(size, size),
            Shared = new Material(shader) { Colour = colour, Queue = queue },
        });

    static Colour At(Texture picture, int x, int y)
    {
        var pixel = picture.Pixels().AsSpan((y * picture.Width + x) * 4, 4);
        return new(pixel[0] / 255f, pixel[1] / 255f, pixel[2] / 255f, pixel[3] / 255f);
    }
}
