/// <summary>
/// Compares bodies, springs, rays and a rope with results worked out by hand. Bodies move with
/// Stage.Step, while the rope must be stepped by its user.
/// </summary>
public class PhysicsTests : FreshStage
{
    [Fact]
    public void A_push_acts_for_one_fixed_step()
    {
        var body = new Node("body").Add(new Body { Mass = 0.5f });

        body.Push(new(0, 0, 180));
        Stage.Step(60);

        // The push gives 180 / 0.5 * 0.02 = 7.2 and must not act again in later steps.
        Assert.Equal(180 / 0.5f * 0.02f, body.Velocity.Z, 0.001f);
        Assert.Equal(-9.81f / 2, body.Node.Position.Y, 0.03f);
    }

    [Fact]
    public void A_light_chain_settles_and_falls_when_let_go()
    {
        var last = new Node("anchor").Add(new Body { Kinematic = true });
        var springs = new List<Spring>();
        for (int i = 1; i <= 15; i++)
        {
            springs.Add(new Node("link") { Position = new(0, 0, i * 0.6f) }.Add(new Spring { Other = last, Strength = 0.09f, Damper = 0.01f, Slack = 0.01f }));
            last = springs[^1].Body;
            (last.Mass, last.Drag) = (0.0003f, 7.9f);
        }

        // The links start in a level row and need time to swing down and come to rest. The first
        // spring carries 15 links, the last one 1, together 120, so the end hangs at about -(0.15
        // + 3.92) = -4.07.
        Stage.Step(60 * 40);

        // Each spring carries all links below it.
        Assert.Equal(-(15 * 0.01f + 120 * 0.0003f * 9.81f / 0.09f), last.Node.Position.Y, 0.02f);
        springs[0].Other = null;
        Stage.Step(300);
        // With drag alone against gravity the speed settles at 9.81 / 7.9, about 1.24, whatever
        // the mass.
        Assert.Equal(-9.81f / 7.9f, last.Velocity.Y, 0.1f);
    }

    /// <summary>
    /// The sphere has radius 1 after scaling and is met at 5 - 1 = 4. The box is turned so that its
    /// long side spans x from -2 to 2, and its face lies at 9.5. A miss leaves the distance at 0.
    /// </summary>
    [Theory]
    [InlineData(0, 100, "sphere", 4)]
    [InlineData(1.5f, 100, "box", 9.5f)]
    [InlineData(2.5f, 100, null, 0)]
    [InlineData(0, 3.9f, null, 0)]
    public void Rays_meet_the_nearest_shape(float x, float length, string? name, float distance)
    {
        new Node("box") { Position = new(0, 0, 10), Angles = new(0, 90, 0) }.Add(new BoxShape { Size = new(1, 1, 4) });
        new Node("sphere") { Position = new(0, 0, 5), Scale = new(2) }.Add<SphereShape>();
        new Node("behind") { Position = new(0, 0, -5) }.Add<SphereShape>();

        bool met = Physics.Cast(new Ray(new(x, 0, 0), Vector3.UnitZ), length, out var hit);

        Assert.Equal(name, met ? hit.Node.Name : null);
        Assert.Equal(distance, hit.Distance, 0.001f);
    }

    [Fact]
    public void A_rope_sags_but_hardly_stretches()
    {
        var rope = new Rope(20);
        Vector3 start = new(0, 3, 0), end = new(0, 3, 6);
        rope.Lay(start, end);

        for (int i = 0; i < 300; i++)
        {
            Stage.Step();
            rope.Step(start, end, 7);
        }

        Assert.Equal((start, end), (rope.Points[0], rope.Points[^1]));
        // For a shallow arc the extra length is about 8 * sag² / (3 * span). With 1 extra on a
        // span of 6 the sag is 1.5, which puts the middle near 1.5.
        Assert.InRange(rope.Points[10].Y, 1.2f, 1.6f);
        Assert.InRange(rope.Points.Zip(rope.Points.Skip(1), Vector3.Distance).Sum(), 6.99f, 7 * 1.03f);
    }
}
