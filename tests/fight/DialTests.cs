/// <summary>The small gauges and sums of a fight, each by itself.</summary>
public class DialTests : FreshStage
{
    readonly Node root;

    public DialTests() => root = new("dials");

    Node Child() => new("part", root);

    /// <summary>
    /// Runs whole steps without rendering a time of its own: the loop goes on while the step number
    /// is below seconds times the step rate, so a fraction of a step costs one more step and zero
    /// seconds costs none.
    /// </summary>
    static void Wait(float seconds)
    {
        for (int step = 0; step < seconds * Clock.StepsPerSecond; step++)
            Stage.Step();
    }

    [Fact]
    public void Sums()
    {
        Assert.Equal([1, 3, 2], ((float[])[0, 5, 2]).Select(value => MathUtil.Clamp(value, 1, 3)));
        // From height 2 the direction (0, -1, 1) sinks one unit for each unit forward, so it meets
        // the water at height 0 after two, at (0, 0, 2). The level direction on the next line has
        // no such point and gives false.
        Assert.True(MathUtil.IntersectLineWaterPlane(out var point, new(0, 2, 0), new(0, -1, 1)) && point == new Vector3(0, 0, 2));
        Assert.False(MathUtil.IntersectLineWaterPlane(out _, new(0, 2, 0), Vector3.UnitX));
        // Time 0.1 times speed 5 covers half of the way. The angle 270 counts as -90, so half of
        // it is -45 and not 135, while 2 simply becomes 1.
        Assert.Equal(new Vector3(-45, 1, 0), MathUtil.VectorNearTo(new(270, 2, 0), Vector3.Zero, 0.1f, 5));
        Assert.False(MathUtil.IsVector3ValueEqual(Vector3.Zero, new(0, 0.001f, 0)));
        RodOptionValue first = new() { _No = 1 }, second = new() { _No = 2 };
        Assert.Equal((-1, 0, 1), (RodOptionValue.ExtraAttrSort(first, second), RodOptionValue.ExtraAttrSort(first, first), RodOptionValue.ExtraAttrSort(second, first)));
        // The expected set is -8 to 8 without 0, so a value is shifted by 0.0001 to 0.0008 either
        // way and never left alone. The many draws are there so that all sixteen results turn up.
        Assert.Equal(Enumerable.Range(-8, 17).Except([0]), Enumerable.Range(0, 500).Select(_ => (int)MathF.Round(MathUtil.ChangeFloatValue(0) * 10000)).Distinct().Order());
    }

    [Fact]
    public void Bars_and_pointers_follow_their_values()
    {
        var turning = root.Add<SubCtrl_BendValue>();
        (turning.Handle, turning.Target, turning.m_fRotationSpan) = (Child(), Child(), -80);
        // Three quarters lies 0.25 past the middle, and 0.25 of the span of -80 is -20: the target
        // turns by that and the handle by the opposite.
        turning.ValueTo = 0.75f;
        var blood = root.Add<SubCtrl_BendBlood>();
        (blood.sprite, blood.minValue) = (Child().Add<Sprite>(), 0.5f);
        // With a minimum of 0.5, half of the remaining 0.5 is added, which fills the sprite to
        // 0.75.
        blood.ValueTo = 0.5f;
        var mirror = Child().Add<Sub_TensionPointer>();
        (mirror.tmTarget, mirror.fishIcon) = (Child(), Child().Add<Sprite>());
        mirror.tmTarget.Position = new(200, 0, 0);
        var leaning = root.Add<Sub_PosPointer>();
        (leaning.tmThis, leaning.tmAngleParent, leaning.tmInnerContent, leaning.tmPointer) = (mirror.tmTarget, Child(), Child(), Child());
        var arc = root.Add<TestHpBar>();
        (arc.maskBg, arc.point, arc.bar, arc.curHp) = (Child(), Child(), Child(), 0.5f);
        Wait(0.1f);

        (float Expected, float Is)[] cases =
        [
            (20, turning.Handle.PlainAngles.Z), (-20, turning.Target.PlainAngles.Z), (0.75f, blood.sprite.FillAmount),
            (-200, mirror.Node.Position.X), (0.5f, mirror.fishIcon.Alpha), (18.75f, leaning.tmPointer.PlainAngles.Z), (-37.5f, leaning.tmInnerContent.PlainAngles.Z),
            (55, arc.maskBg.PlainAngles.Z), (0, arc.point.PlainAngles.Z), (-55, arc.bar.PlainAngles.Z),
        ];
        Assert.All(cases, one => Assert.Equal(one.Expected, one.Is, 0.01f));
        (turning.ValueTo, blood.ValueTo) = (1.3f, -1);
        // No step runs between setting and reading, so the limits of 0 and 1 hold as soon as a
        // value is set.
        Assert.Equal((1, 0), (turning.ValueTo, blood.ValueTo));
    }

    [Fact]
    public void An_actor_that_is_not_on_stage_is_reported()
    {
        // Asking for the missing actor returns null instead of throwing, and leaves exactly one
        // entry in the error list.
        Assert.Null(UI_Actor.Instance);
        Assert.Single(Errors);
    }

    [Fact]
    public void A_combo_counts_from_five_and_is_lost_after_a_second()
    {
        var combo = root.Add<Sub_Combo>();
        (combo.panel, combo.counts) = (root.Add<Panel>(), [Child().Add<Label>(), Child().Add<Label>()]);
        // The pauses of 0.9 s stay just under the second. By the last check 1.8 s have gone since
        // the count of 5, so the 12 must have started the time afresh.
        foreach (var (count, pause, shown) in new[] { (4, 0.1f, 0), (5, 0.9f, 5), (12, 0.9f, 12) })
        {
            combo.Combo(count);
            Wait(pause);
            Assert.Equal(shown, combo.Count);
        }
        // Single fails unless exactly one of the two labels can be seen.
        Assert.Equal("12", combo.counts.Single(label => label.Alpha > 0).Text);
        // This brings the time since the last count to 1.6 s, enough for the combo to lapse and
        // the panel to fade out completely.
        Wait(0.7f);
        Assert.Equal((0, 0f), (combo.Count, combo.panel.Alpha));
    }

    [Fact]
    public void A_spark_keeps_clear_of_the_centre_and_drifts_three_units()
    {
        var spark = root.Add<FishPoint>();
        root.Add<Sprite>();
        (spark.tp, spark.mta, spark.ta) = (root.Add<NuTweenPosition>(), root.Add<NuTweenAlpha>(), root.Add<NuTweenAlpha>());
        spark.Reset(new(100, 0, 0), isCenter: true);
        // Taken after Reset has scattered the spark and before Bright sets it moving, so it serves
        // both the check on the scatter and the one on the drift.
        var born = root.Position;
        Assert.InRange(Math.Abs(born.X - 100), 8, 40);
        spark.Bright();
        Wait(1.1f);
        Assert.Equal(3, Vector3.Distance(born, root.Position), 0.1f);
    }
}
