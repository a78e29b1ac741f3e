/// <summary>
/// Plays keyed clips on a child node and reads the node back after a counted number of frames. The
/// constructor runs anew for each test and builds a root, its child and a player holding a
/// one-second "slide" and a looping "rest". Sixty steps make one second, so "slide" moves X by 1
/// per step.
/// </summary>
public class ClipTests : FreshStage
{
    readonly Node child;
    readonly ClipPlayer player;

    public ClipTests()
    {
        var root = new Node("root");
        child = new Node("child", root);
        player = root.Add(new ClipPlayer
        {
            PlayOnEnable = false,
            Clips =
            [
                new("slide", 1, false, new Track("child", "position.x", Curve.Linear(0, 0, 1, 60))),
                new("rest", 1, true, new Track("child", "position.x", 130)),
            ],
        });
    }

    [Fact]
    public void Plays_once_to_its_exact_end_also_while_hidden()
    {
        player.Play();
        player.Node.Active = false;

        Stage.Step(59);
        Assert.True(player.IsPlaying("slide"));
        Stage.Step();

        Assert.False(player.Playing);
        Assert.Equal(60, child.Position.X);
    }

    /// <summary>
    /// 90 steps are 1.5 s. At speed 0.5 the clip stands at 0.75 and X at 45; at speed 1 it wraps to
    /// 0.5; at -0.5 it runs back from 0 and wraps to 0.25, which gives 15.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 1, 45)]
    [InlineData(1, 1, 30)]
    [InlineData(-0.5f, 1, 15)]
    [InlineData(1, 0, 0)]
    public void Loops_at_its_speed_on_scaled_time(float speed, float timeScale, float x)
    {
        player["slide"].Loop = true;
        player["slide"].Speed = speed;
        Clock.Scale = timeScale;
        player.Play("slide");

        Stage.Step(90);

        Assert.Equal(x, child.Position.X, 0.01f);
    }

    [Fact]
    public void Cross_fades_from_the_present_pose()
    {
        player.Play("slide");
        Stage.Step(30);

        player.CrossFade("rest", 0.5f);
        Stage.Step(15);
        player.CrossFade("rest", 0.5f);

        // The fade starts from the pose frozen at 30, so halfway X is 30 + (130 - 30) / 2 = 80.
        // The second call must not restart the fade, or 16 more steps would not finish it.
        Assert.Equal(80, child.Position.X, 0.01f);
        Stage.Step(16);
        Assert.Equal(130, child.Position.X);
    }

    [Fact]
    public void Moves_values_of_components_and_materials_without_garbage()
    {
        var camera = child.Add<Camera>();
        var renderer = child.Add<MeshRenderer>();
        var ramp = Curve.Linear(0, 0, 1, 1);
        string[] properties = ["Camera.FieldOfView", "Camera.Background.G", "Drawable.Enabled", "Material._Blend", "active"];
        player.Add(new Clip("", 1, false, [.. properties.Select(property => new Track("child", property, ramp))]), "all");

        player.Play("all");
        // Play applies the first frame at once, and the ramp is 0 there.
        Assert.False(child.Active || renderer.Enabled);
        // Whatever is allocated on first use must be over before the count is taken.
        Stage.Step(40);
        long before = GC.GetAllocatedBytesForCurrentThread();
        Stage.Step(20);

        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
        Assert.Equal((1, 1, 1, true), (camera.FieldOfView, camera.Background.G, renderer.Material.GetFloat("_Blend"), renderer.ActiveAndEnabled));
    }

    [Fact]
    public void A_copy_plays_its_default_on_its_own_nodes_whenever_it_is_shown()
    {
        player.PlayOnEnable = true;
        var copy = player.Node.Copy();
        // Showing the copy again starts its clip from 0, so X is 10 and not 40.
        Stage.Step(30);
        copy.Active = false;
        copy.Active = true;
        Stage.Step(10);

        Assert.Equal(10, copy[0].Position.X, 0.01f);
        Assert.Equal(0, child.Position.X);
    }

    [Fact]
    public void Unknown_clips_and_destroyed_targets_are_harmless()
    {
        player.Play("slide");
        player["missing"].Speed = 2;
        child.DestroyNow();
        Stage.Step();

        Assert.False(player.Play("missing"));
        Assert.Equal(0, player.Length("missing"));
        Assert.True(player.IsPlaying("slide"));
        Assert.Empty(Errors);
    }
}
