public class SpaceTests : FreshStage
{
    [Theory]
    [InlineData(30, 0, 0)]
    [InlineData(-20, 200, 75)]
    [InlineData(-90, 40, 0)]
    [InlineData(90, 310, 0)]
    public void Angles_come_back_from_a_rotation(float x, float y, float z)
    {
        var node = new Node("n") { Rotation = Turn.Of(x, y, z) };
        var off = new Vector3(Turn.Difference(x, node.Angles.X), Turn.Difference(y, node.Angles.Y), Turn.Difference(z, node.Angles.Z));
        Assert.InRange(off.Length(), 0, 0.05f);
    }

    [Fact]
    public void A_node_may_change_its_parent_and_stay_where_it_is()
    {
        var parent = new Node("parent") { Position = new(1, 2, 3), Angles = new(10, 70, 0), Scale = new(2) };
        var node = new Node("n") { Position = new(4, 0, 1) };
        node.LookAt(new(4, 3, 5));
        node.MoveBelow(parent);
        Assert.InRange(Vector3.Distance(node.ToWorld(new(0, 0, 5)), new(4, 3, 5)), 0, 0.001f);
    }

    [Fact]
    public void A_turning_tween_counts_whole_turns()
    {
        var node = new Node("wheel");
        node.TurnTo(new(0, 0, 1180), 1).With(Ease.Linear);
        Stage.Step(30);
        Assert.Equal(590, node.PlainAngles.Z, 0.1f);
        Stage.Step(30);
        Assert.Equal(100, node.Angles.Z);
    }
}
