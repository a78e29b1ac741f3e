/// <summary>What only a real window can show. Where there is no screen these tests have nothing to look at.</summary>
public class DrawingTests : FreshStage
{
    static readonly Colour Red = new(1, 0, 0), Green = new(0, 1, 0), Blue = new(0, 0, 1);

    /// <summary>On macOS only the main thread may open a window, and tests run on others.</summary>
    sealed class WindowFactAttribute : FactAttribute
    {
        /// <summary>
        /// A null Skip lets the test run; a text skips it and is shown as the reason.
        /// </summary>
        public WindowFactAttribute() => Skip = Window.CanOpen && !OperatingSystem.IsMacOS() ? null : "There is no screen.";
    }

    /// <summary>
    /// Each test opens a window of its own, so one left open must be closed before the next test.
    /// </summary>
    public override void Dispose()
    {
        if (Window.IsOpen)
            Window.Close();
        base.Dispose();
    }

    /// <summary>
    /// The screen is 640 units wide on 180 pixels, so column 45 is x = -160 and column 135 is x =
    /// 160. White lies nearest but has the lowest queue, so the black sheet covers it. Red is drawn
    /// before green yet stays in front because its z is smaller, and blue covers green by panel
    /// depth. Red is mirrored to show that a negative scale does not make it vanish.
    /// </summary>
    [WindowFact]
    public void A_model_between_two_panels_has_a_depth_of_its_own()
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

    /// <summary>
    /// The camera sees -1 to 1 both ways on 16 pixels, so the quad at (0.5, 0.5) has its centre
    /// near column 12, row 4, counted from the top. Green keeps its alpha of 0.4 in the target, as
    /// it is blended over nothing.
    /// </summary>
    [WindowFact]
    public void A_texture_is_drawn_upright_with_alpha_and_given_back_when_released()
    {
        Window.Open("test", 180, 320);
        var camera = new Node("camera").Add(new Camera { Orthographic = true, Background = Colour.Clear, Enabled = false });
        var solid = Put(Red, 2000, new(0.5f, 0.5f, 1), 1);
        Put(Green with { A = 0.4f }, 3000, new(-0.5f, -0.5f, 1), 1, "UnlitTransparent");
        var target = new RenderTexture(16, 16);

        camera.Render(target);

        Assert.Equal([Colour.Clear, Red, Green with { A = 0.4f }], [At(target, 4, 4), At(target, 12, 4), At(target, 4, 12)]);
        // The target and the mesh count as one object each, so releasing both must lower the count
        // by exactly 2.
        int before = Gpu.Objects;
        target.Release();
        solid.Mesh!.Release();
        Assert.Equal(before - 2, Gpu.Objects);
    }

    /// <summary>
    /// The quad fills the view, so each of the 4 by 4 pixels covers 18 by 8.25 texels. A single
    /// sample would give pure red or pure blue; only averaging gives 0.25 red and 0.75 blue.
    /// </summary>
    [WindowFact]
    public void A_picture_far_away_has_the_mean_of_its_colours()
    {
        const int wide = 72, high = 33;
        Window.Open("test", 180, 320);
        var camera = new Node("camera").Add(new Camera { Orthographic = true, Background = Colour.Clear, Enabled = false });
        // One column in four is red, the others are blue.
        byte[] stripes = [.. Enumerable.Range(0, wide * high).SelectMany(i => i % wide % 4 == 1 ? (byte[])[255, 0, 0, 255] : [0, 0, 255, 255])];
        Put(Colour.White, 2000, new(0, 0, 1), 2).Shared!.Texture = new Texture(wide, high, stripes) { Mipmaps = true };
        var target = new RenderTexture(4, 4);

        camera.Render(target);

        Assert.All(Enumerable.Range(0, 16), i => Assert.True(Vector4.Distance(new(0.25f, 0, 0.75f, 1), At(target, i % 4, i / 4).ToVector()) < 0.03f));
    }

    /// <summary>
    /// The 640 wide picture fills the screen's width, rows 70 to 250. Red takes its upper right
    /// quarter, with the centre at (135, 115), and (135, 205) below it shows the backdrop. The
    /// layers keep each quad to one camera, and the second camera clears depth only, so the widget
    /// stays visible round the green quad.
    /// </summary>
    [WindowFact]
    public void A_camera_in_a_pop_up_shows_its_backdrop_and_model_in_a_widget_and_another_draws_in_perspective_above_it()
    {
        Window.Open("test", 180, 320);
        var popUp = new Node("pop-up", UiRoot.Create().Node);
        var (inside, above) = (Layers.Of("Inside"), Layers.Of("Above"));
        var target = new RenderTexture(32, 32);
        popUp.Add(new Picture { Texture = target, Size = new(640) });
        var camera = new Node("camera", popUp).Add(new Camera { Orthographic = true, Sees = 1 << inside, Target = target, Backdrop = Plain(Blue) });
        new Node("perspective", popUp).Add(new Camera { Order = UiRoot.CameraOrder + 1, Clear = CameraClear.Depth, Sees = 1 << above });
        Put(Red, 2000, camera.Node.WorldPosition + new Vector3(0.5f, 0.5f, 1), 1).Node.Layer = inside;
        Put(Green, 2000, camera.Node.WorldPosition + new Vector3(0, 0, 10), 1).Node.Layer = above;

        var picture = Window.Capture();
        Assert.Equal([Red, Blue, Green], [At(picture, 135, 115), At(picture, 135, 205), At(picture, 90, 160)]);

        // The quads are not below the pop-up and stay active. They vanish because both cameras go
        // with it, so the centre must match a corner.
        popUp.Active = false;
        picture = Window.Capture();
        Assert.Equal(At(picture, 1, 1), At(picture, 90, 160));
        Assert.Empty(Errors);
    }

    [WindowFact]
    public void Widgets_look_the_same_after_the_sheet_has_filled_up_and_begun_anew()
    {
        Window.Open("test", 180, 320);
        var ui = UiRoot.Create().Node;
        new Node("turned", ui) { Angles = new(0, 0, 20) }.Add(new Picture { Texture = Plain(Red), Size = new(200) });
        new Node("words", ui).Add(new Label { Text = "鱼 fish", FontSize = 90, OutlineWidth = 6 });
        byte[] before = Window.Capture().Pixels();

        var filler = new Node("filler", ui).Add(new Picture { Size = new(500) });
        // A new texture in each frame cannot reuse the room of the last one, so the sheet has to
        // run full. The turned picture and the words must then be put back into it without a
        // changed byte.
        for (int i = 0; i < 300; i++)
        {
            filler.Texture = Plain(Green);
            Window.Step();
        }
        filler.Enabled = false;

        Assert.Equal(before, Window.Capture().Pixels());
    }

    /// <summary>
    /// Readings counts how often the picture's pixels are fetched: once for the first frame, not at
    /// all during the 20 size changes, and once more when the size has been steady for a while.
    /// </summary>
    [WindowFact]
    public void While_the_window_is_dragged_pictures_are_stretched_and_then_cut_once()
    {
        Window.Open("test", 180, 320);
        var texture = new Counted();
        new Node("left half", UiRoot.Create().Node) { Position = new(-160, 0, 0) }.Add(new Picture { Texture = texture, Size = new(320) });
        Window.Step();
        for (int width = 189; width <= 360; width += 9)
        {
            Raylib_cs.Raylib.SetWindowSize(width, width * 16 / 9);
            Window.Step();
        }
        // The system may apply a new size some frames late, so this waits for it, but not forever.
        for (int i = 0; i < 1000 && Screen.Width < 360; i++)
            Window.Step();

        // At 360 pixels the picture's right edge lies at column 180, so columns 176 and 184 stand
        // on either side of it.
        var picture = Window.Capture();
        Assert.Equal((Colour.White, At(picture, 1, 1), 1), (At(picture, 176, 320), At(picture, 184, 320), texture.Readings));
        for (int i = 0; i < 30; i++)
            Window.Step();
        Assert.Equal(2, texture.Readings);
    }

    sealed class Counted() : Texture(4, 4)
    {
        public int Readings;

        /// <summary>
        /// Counts the call and hands out 4 by 4 white pixels in place of the texture's own.
        /// </summary>
        public override byte[] Pixels()
        {
            Readings++;
            return Plain(Colour.White).Pixels();
        }
    }

    /// <summary>
    /// 64 bytes are 16 pixels of four channels, and i % 4 picks red, green, blue or alpha in turn.
    /// </summary>
    static Texture Plain(Colour colour) => new(4, 4, [.. Enumerable.Range(0, 64).Select(i => (byte)(colour.ToVector()[i % 4] * 255))]);

    [WindowFact]
    public void Every_shader_compiles()
    {
        Window.Open("test", 180, 320);
        new Node("camera").Add<Camera>();
        // A shader is named by its path below the folder without the ending. Each gets a quad in
        // view, so that the one step below has to use it.
        foreach (string file in Workshop.House.Files("content/shaders", "*.glsl"))
            Put(Red, 2000, new(0, 0, 5), 1, Workshop.House.Short(file, "content/shaders")[..^".glsl".Length]);

        Window.Step();

        Assert.Empty(Errors);
    }

    /// <summary>
    /// The material is set as Shared, so tests can reach the very one made here, for instance to
    /// give it a texture.
    /// </summary>
    static MeshRenderer Put(Colour colour, int queue, Vector3 place, float size, string shader = "Unlit") =>
        new Node("quad") { Position = place }.Add(new MeshRenderer
        {
            Mesh = Mesh.Quad(size, size),
            Shared = new Material(shader) { Colour = colour, Queue = queue },
        });

    /// <summary>
    /// Pixels are four bytes each, in rows from the top. In a picture 180 wide, (135, 160) begins
    /// at byte (160 * 180 + 135) * 4 = 115740. Each call fetches the whole picture, and x and y
    /// must lie inside it.
    /// </summary>
    static Colour At(Texture picture, int x, int y)
    {
        var pixel = picture.Pixels().AsSpan((y * picture.Width + x) * 4, 4);
        return new(pixel[0] / 255f, pixel[1] / 255f, pixel[2] / 255f, pixel[3] / 255f);
    }
}
