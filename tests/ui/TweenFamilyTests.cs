/// <summary>
/// Checks the tween components, their curves, number helpers and Bezier chains against values
/// worked out by hand. Most tests put tweens on one shared node, set them going, advance the stage
/// by a fixed number of steps and read the node or widget they drive. Sixty steps make a second, so
/// 30 steps bring a tween of duration 1 to its middle. The formula tests need no stage time and
/// call the helpers directly.
/// </summary>
public class TweenFamilyTests : FreshStage
{
    /// <summary>
    /// Peaks at 1.2 half way and ends at 1, so a value read in the middle shows whether a tween
    /// follows its curve past the end or stops there.
    /// </summary>
    readonly Curve overshoot = Curve.Parse("0 0, 0.5 1.2, 1 1");
    readonly Node node;

    public TweenFamilyTests() => node = new("moved");

    [Fact]
    public void Each_tween_carries_its_property_and_knows_its_ends()
    {
        // The sprite has its own node because the rotation and the Euler angle tween both write a
        // node's angles and would overwrite each other on one.
        var (shade, sprite, sound) = (node.Add<Shade>(), new Node("sprite").Add<Sprite>(), node.Add<SoundSource>());
        float reported = 0;
        var colour = node.Add(new NuTweenColor { from = Colour.Black, to = Colour.White });
        NuTweenSingleBase[] tweens =
        [
            colour, node.Add<NuTweenVolume>(), node.Add(new NuTweenSize { to = new(100, 10) }),
            node.Add(new NuTweenRotation { from = Quaternion.Identity, to = Turn.Of(new(0, 0, 90)) }),
            sprite.Node.Add(new NuTweenFillAmount { to = 0.5f }),
            sprite.Node.Add(new NuTweenEulerAngle { to = new(0, 0, 90) }), sprite.Node.Add(new NuTweenScale { from = Vector3.One, to = new(2) }),
        ];
        var number = node.Add(new NuTweenFloat { to = 10, onValueChange = value => reported = value });
        foreach (var tween in tweens.Append(number))
        {
            (tween.duration, tween.Curve) = (1, overshoot);
            // Everything but the leader itself is linked to it, so one call on the colour tween
            // drives the whole group.
            if (tween != colour)
                colour.AddLinkTween(tween);
        }

        colour.ResetToBegin();
        Assert.All(tweens, tween => Assert.True(tween.isFrom && !tween.isTo));
        colour.PlayFoward();
        Stage.Step(30);
        // Colour, volume and rotation stop at their end; the others follow the curve beyond it.
        Assert.Equal([1, 1, 90, 120, 0.6, 108, 2.2, 12], new[]
        {
            shade.Colour.R, sound.Volume, node.Angles.Z, shade.Width, sprite.FillAmount, sprite.Node.Angles.Z, sprite.Node.Scale.X, reported,
        }.Select(value => Math.Round(value, 2)));
        // At 12 the number has passed its end of 10 but has not finished, so it counts as being at
        // neither end.
        Assert.False(number.isFrom || number.isTo);
        Stage.Step(40);
        Assert.All(tweens, tween => Assert.True(tween.isTo && !tween.isPlaying));

        // Once unlinked, the number keeps its 10 while the volume still follows the leader to 0.
        // After all links are cleared, even the volume stays where it is.
        colour.RemoveLinkTween(number);
        colour.ResetToBegin();
        Assert.Equal((10, 0), (reported, sound.Volume));
        colour.ClearLineTween();
        colour.ResetToEnd();
        Assert.Equal(0, sound.Volume);
    }

    [Fact]
    public void A_tween_works_on_another_widget_until_it_is_sent_back()
    {
        var (own, other) = (node.Add<Shade>(), new Node("other").Add<Shade>());
        var (alpha, colour, size) = (node.Add(new NuTweenAlpha { to = 0.5f }), node.Add(new NuTweenColor { to = Colour.Black }), node.Add(new NuTweenSize { to = new(7, 7) }));
        var volume = node.Add(new NuTweenVolume { to = 0.5f, mPlayer = other.Node.Add<SoundSource>() });
        alpha.mSprite = colour.mSprite = size.mSprite = other;
        // Resetting writes the end value at once, without a play or a step of the stage.
        Array.ForEach<NuTweenBase>([colour, alpha, size, volume], tween => tween.ResetToEnd());
        Assert.Equal((0.5f, 0, 7, 0.5f), (other.Alpha, other.Colour.R, other.Width, volume.mPlayer.Volume));
        Assert.NotEqual((0.5f, 0, 7), (own.Alpha, own.Colour.R, own.Width));

        // Each tween goes back to the widget on its own node.
        Array.ForEach<Action>([alpha.ResetSprites, colour.ResetSprites, size.ResetSprites], sendBack => sendBack());
        Assert.Equal([own, own, own], [alpha.mSprite, colour.mSprite, size.mSprite]);
    }

    [Fact]
    public void A_clone_shares_events_and_events_can_be_removed()
    {
        List<string> heard = [];
        var first = new NuTweenFloat { duration = 0.1f, Curve = overshoot, onEnableCallBack = _ => heard.Add("on"), onDisableCallBack = _ => heard.Add("off") };
        var second = new Node("second").Add<NuTweenFloat>();
        second.Clone(node.Add(first));
        // The events are added to the first tween after the clone was made, and the second still
        // fires them: both work on one list. The handler gets the node of the tween that plays,
        // hence the name "second". Times are parts of a pass, not seconds, as ten steps would
        // never reach 0.6 seconds.
        foreach (float time in (float[])[0.2f, 0.4f, 0.6f])
            first.AddEvent(time, (Node at) => heard.Add($"{at.Name} {time}"));
        second.RemoveEvent(0.4f);
        // A whole number is a position in the list, unlike the time 0.4 above: this takes the
        // event at 0.2 and leaves 0.6. Position 7 does not exist and is ignored.
        second.RemoveEvent(0);
        second.RemoveEvent(7);
        second.Play();
        Stage.Step(10);
        // Removing at -1 takes the event that is left, so the second play adds nothing to what was
        // heard.
        first.RemoveEvent(-1);
        second.Play();
        Stage.Step(10);
        node.Active = false;
        Assert.Equal(["on", "second 0.6", "off"], heard);
        Assert.Same(overshoot, second.Curve);
    }

    [Fact]
    public void A_helpers_tween_takes_itself_off()
    {
        int ends = 0;
        TransformTween.MoveTo(node, new(10, 0, 0), 0.2f);
        TransformTween.ScaleTo(node, Vector3.One, new(2), 0.2f, "soft", () => ends++);
        var child = new Node("child", node);
        // The target is in world space, while the parent moves to x = 10 and doubles in size. The
        // child must still end at (0, 7, 0) in the world.
        TransformTween.MoveTo(child, Vector3.Zero, new(0, 7, 0), 0.2f, "line", changeGlobo: true);
        TransformTween.ScaleTo(child, new(3), 0.2f);
        // Twenty steps are a third of a second, enough for all four tweens of 0.2 seconds to
        // finish and remove themselves.
        Stage.Step(20);
        Assert.Equal((10, 2, 1), (node.Position.X, node.Scale.X, ends));
        Near(new(0, 7, 0), child.WorldPosition);
        Assert.Equal(3, child.Scale.X);
        Assert.Empty(node.AllBelow<NuTweenBase>());
    }

    [Fact]
    public void An_arc_runs_only_forward()
    {
        var model = new Node("model").Add(new NuTweenPositionMulty { to = new(100, 0, 0), delta = new(0, 40, 0), duration = 1 });
        Array.ForEach<Action<string>>([model.SetCurveX, model.SetCurveY, model.SetCurveZ], set => set("line"));
        // Replaces the straight Y curve with one that rises and falls back, so delta lifts the
        // node in the middle and adds nothing at the end.
        model.SetCurveY(Curve.Parse("0 0, 0.5 1, 1 0"));
        var arc = node.Add<NuTweenPositionMulty>();
        arc.Clone(model);
        // A reverse play must leave the node where it is.
        arc.PlayReverse();
        Stage.Step(5);
        Assert.Equal(Vector3.Zero, node.Position);
        arc.Stop();
        arc.Play();
        Stage.Step(30);
        // Half way, X is 100 * 0.5 = 50 and Y is the delta of 40 times the curve's peak of 1.
        Near(new(50, 40, 0), node.Position);
        Stage.Step(40);
        Assert.False(arc.isPlaying);
        (arc.changeGlobal, node.Parent) = (true, new Node("moved away") { Position = Vector3.One });
        arc.ResetToEnd();
        // In world space the new parent's offset is made up for; a local end would put the node at
        // (101, 1, 1).
        Near(new(100, 0, 0), node.WorldPosition);
    }

    /// <summary>
    /// The middle of a path that ends at zero. With no control point x is -270 / 2 = -135; with
    /// one, -270 / 4 - 400 / 2 = -267.5; with two, -270 / 8 - 400 * 3 / 8 - 80 * 3 / 8 = -213.75.
    /// Thus -1 works as none and 5 as two.
    /// </summary>
    [Theory]
    [InlineData(-1, -135, -175)]
    [InlineData(1, -267.5f, -37.5f)]
    [InlineData(5, -213.75f, 50)]
    public void A_path_bends_towards_its_control_points(int controls, float x, float y)
    {
        var path = node.Add(new NuTweenPositionCurve { from = new(-270, -350, 0), tangent1 = new(-400, 100, 0), tangent2 = new(-80, 150, 0), duration = 1 });
        path.controllerNums = controls;
        // Half way is the same point from either end, so playing in reverse can be checked with
        // the same numbers.
        path.PlayReverse();
        Assert.True(path.isReversePlaying);
        Stage.Step(30);
        Near(new(x, y, 0), node.Position);
    }

    [Fact]
    public void Curves_are_raised_and_mirrored_as_copies()
    {
        var tween = node.Add<NuTweenFloat>();
        // Without further flags only the inner key is raised, by 0.5, and the ends stay at 0 and
        // 1. The two flags on the next line raise the ends as well.
        Assert.Equal([0, 0.7929f, 1], tween.GetCurve("rsin", 0.5f).Keys.Select(key => MathF.Round(key.Value, 4)));
        Assert.Equal([0.5f, 1.5f], NuCurveStor.GetCurve("line", 0.5f, true, true).Keys.Select(key => key.Value));
        Assert.Equal(0.75f, tween.GetReverseCurve("line").At(0.25f), 4);
        // The mirrored curve starts at 1 while the shared one still starts at 0.
        Assert.Equal((1, 0), (tween.GetReverseCurve(NuTweenOption.CopyCurve(overshoot)).At(0), overshoot.At(0)));
        // A name that is not known gives a straight line.
        Assert.Equal(0.3f, tween.GetCurve("unknown").At(0.3f), 4);
        // Widening keeps the given curves and fills in the missing axis, which reads 0.5 half way.
        // Narrowing again keeps Y with its peak of 1.2.
        AnimationCurveArray3 deep = new AnimationCurveArray2(overshoot, overshoot);
        Assert.Equal((1.2f, 0.5f), (((AnimationCurveArray2)deep).y.At(0.5f), deep.z.At(0.5f)));
        // Without arguments an axis eases in and out: 3 * 0.25² - 2 * 0.25³ = 0.15625.
        Assert.All([new AnimationCurveArray2().y, new AnimationCurveArray3().x, new AnimationCurveArray4().w], eased => Assert.Equal(0.15625f, eased.At(0.25f), 4));
    }

    /// <summary>
    /// The third argument is the change, not the end value. Linear at 0.5 of 2 seconds is a quarter
    /// of the way: 2 + 10 * 0.25 = 4.5. Quadratic ease-in at 1 second gives 2 + 10 * 0.5² = 4.5
    /// too.
    /// </summary>
    [Theory]
    [InlineData(NuMath.TweenType.Linear, 0.5f, 4.5f)]
    [InlineData(NuMath.TweenType.Linear, 1.5f, 9.5f)]
    [InlineData(NuMath.TweenType.EaseIn_Quad, 1, 4.5f)]
    [InlineData(NuMath.TweenType.Easeout_Quad, 1, 9.5f)]
    [InlineData(NuMath.TweenType.EaseInOut_Quad, 1.5f, 10.75f)]
    [InlineData(NuMath.TweenType.Easeout_Cubic, 1, 10.75f)]
    [InlineData(NuMath.TweenType.EaseInOut_Cubic, 0.5f, 2.625f)]
    [InlineData(NuMath.TweenType.EaseIn_Quart, 1, 2.625f)]
    [InlineData(NuMath.TweenType.EaseInOut_Quart, 1.5f, 11.6875f)]
    [InlineData(NuMath.TweenType.EaseIn_Sine, 1, 1)]
    public void Easing_formulas(NuMath.TweenType type, float time, float value) => Assert.Equal(value, NuMath.GetTweenValue(time, 2, 10, 2, type), 4);

    [Fact]
    public void Curve_formulas_and_numbers()
    {
        // At a third of the way these are the third itself, sin 30° = 0.5, 1 - cos 30° = 0.134 and
        // (1 - cos 60°) / 2 = 0.25.
        Assert.Equal([0.333, 0.5, 0.134, 0.25], Enum.GetValues<NuMath.CurveType>().Select(curve => Math.Round(NuMath.GetCurveValue(1 / 3f, curve), 3)));
        var number = NuTweenNumber.Change(new(Vector3.Zero), new Vector3(1, 2, 3));
        // The result has as many elements as the shorter operand, here 1 - 1 and 2 - 1. A text has
        // none, and a null operand makes the result null.
        Assert.Equal([0, 1], (number - new NuTweenNumber(Vector2.One))!.changeElement);
        Assert.Equal((3, 0), ((number + new NuTweenNumber(Colour.White))!.elementCount, new NuTweenNumber("text").elementCount));
        Assert.Null(number + null);
        Assert.Equal([1, 4], new[] { new NuTweenNumber(1f), new NuTweenNumber(Quaternion.Identity) }.Select(one => one.elementCount));
        Assert.Equal((new Vector2(2), new Vector3(2), new Vector4(2)),
            (NuTweenControl.Lerp(Vector2.Zero, Vector2.One, 2), NuTweenControl.Lerp(Vector3.Zero, Vector3.One, 2), NuTweenControl.Lerp(Vector4.Zero, Vector4.One, 2)));
        // Colours stop at the end value, while vectors and plain numbers run on past it.
        Assert.Equal(Colour.White, NuTweenControl.Lerp(Colour.Black, Colour.White, 2));
        Assert.Equal((30, 1.5f), (NuTweenControl.Lerp(0, 20, 1.5f), NuTweenControl.ReverseLerp(0, 20, 30)));
    }

    [Fact]
    public void Segments_of_a_chain_share_their_nodes()
    {
        var first = new BezierCurve(Vector3.Zero, new(3, 0, 0), node);
        // A straight segment from 0 to 3: its length is 3 and the slope at either end is 1.
        Near(new(3, 1, 1), new(first.length, first.startSlope, first.endSlope));
        Assert.Equal(0.4f, first.GetLinerTime(0.4f), 3);
        var last = BezierCurve.GetTail(first);
        last.start = new(3, 1, 0);
        last.startTangent = new(3, 2, 0);
        // Until the joint is set free, the tangents mirror each other through it: 2 * (3, 1, 0) -
        // (3, 2, 0) = (3, 0, 0).
        Near(new(3, 0, 0), first.endTangent);
        last.startNodeMode = BezierCurve.NodeMode.Free;
        first.endTangent = Vector3.Zero;
        Near(new(3, 2, 0), last.startTangent);

        var middle = BezierCurve.InsertCurve(last);
        // The new segment goes in before the given one, and neighbours hold the same node at their
        // joint, not equal copies.
        Assert.Equal((middle, last, middle.end, node), (first.tailNode, middle.tailNode, last.start, last.basedObject));
        // Removal closes the gap: the last segment hangs on the first again and starts at its end
        // node, so a mode set there shows on both sides.
        BezierCurve.RemoveCurve(middle, isStart: true);
        Assert.Equal((first, first.end), (last.headNode, last.start));
        first.endNodeMode = BezierCurve.NodeMode.Aligned;
        Assert.Equal(BezierCurve.NodeMode.Aligned, last.startNodeMode);
        BezierCurve.RemoveCurve(first, isStart: true);
        Assert.Null(last.headNode);
    }

    /// <summary>
    /// Compares by distance with a small tolerance, since stepped time and float sums rarely hit a
    /// point exactly.
    /// </summary>
    static void Near(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"{actual} is not {expected}");
}
