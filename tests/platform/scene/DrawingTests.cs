/// <summary>What only a real window can show. Where there is no screen these tests have nothing to look at.</summary>
public class DrawingTests : FreshStage
{
    static readonly Colour Red = new(1, 0, 0), Green = new(0, 1, 0), Blue = new(0, 0, 1);

    sealed class Sheet : MeshRenderer
    {
        protected override bool IsSheet => true;
    }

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
    public void AModelBetweenTwoSheetsHasADepthOfItsOwn()
    {
        Window.Open("test", 180, 320);
        new Node("camera").Add(new Camera { Orthographic = true });
        Put<MeshRenderer>(Colour.White, 2000, new(0, 0, 1), 9);
        Put<Sheet>(Colour.Black, 3010, new(0, 0, 1), 9, "UnlitTransparent");
        Put<MeshRenderer>(Red, 3050, new(0, 0, 5), 0.2f).Node.Scale = new(-1, 1, 1);
        Put<MeshRenderer>(Green, 3051, new(0, 0, 6), 0.8f);
        Put<Sheet>(Blue, 3100, new(0.4f, 0, 1), 0.4f, "UnlitTransparent");

        var picture = Window.Capture();

        Assert.Equal([Colour.Black, Green, Red, Blue], ((int[])[5, 45, 90, 135]).Select(x => At(picture, x, 160)));
        Assert.Empty(Errors);
    }

    [WindowFact]
    public void ATextureIsDrawnUprightWithAlphaAndGivenBackWhenReleased()
    {
        Window.Open("test", 180, 320);
        var camera = new Node("camera").Add(new Camera { Orthographic = true, Background = Colour.Clear, Enabled = false });
        var solid = Put<MeshRenderer>(Red, 2000, new(0.5f, 0.5f, 1), 1);
        Put<MeshRenderer>(Green with { A = 0.4f }, 3000, new(-0.5f, -0.5f, 1), 1, "UnlitTransparent");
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
            Put<MeshRenderer>(Red, 2000, new(0, 0, 5), 1, Workshop.House.Short(file, "content/shaders")[..^".glsl".Length]);

        Window.Step();

        Assert.Empty(Errors);
    }

    static T Put<T>(Colour colour, int queue, Vector3 place, float size, string shader = "Unlit") where T : MeshRenderer, new() =>
        new Node("quad") { Position = place }.Add(new T { Mesh = Mesh.Quad(size, size), Shared = new Material(shader) { Colour = colour, Queue = queue } });

    static Colour At(Texture picture, int x, int y)
    {
        var pixel = picture.Pixels().AsSpan((y * picture.Width + x) * 4, 4);
        return new(pixel[0] / 255f, pixel[1] / 255f, pixel[2] / 255f, pixel[3] / 255f);
    }
}
