/// <summary>
/// Sends taps, drags and keys through the simulated pointer and keyboard and checks which box gets
/// them. Button puts up a box that writes its events to Heard, while Press, Drag, Release and Tap
/// act at places measured from the screen's centre. Where only the choice of box matters,
/// Touches.At is asked directly.
/// </summary>
public class TouchTests : WidgetStage
{
    [Fact]
    public void A_tap_presses_releases_and_clicks_and_a_second_one_double_clicks()
    {
        Button("a");
        Tap(0, 0);
        Tap(0, 0);
        // After a second's pause the next tap counts as a first one again.
        Stage.Step(60);
        Tap(0, 0);
        Assert.Equal("a down,a up,a click,a down,a up,a click,a double,a down,a up,a click", string.Join(',', Heard));
    }

    /// <summary>
    /// A box that heard "down" must hear "up" exactly once, whatever happens to it in between, or
    /// it would stay pressed. Neither the box that the finger ends on nor a mask that appears above
    /// may hear anything.
    /// </summary>
    [Theory]
    [InlineData("outside")]
    [InlineData("masked")]
    [InlineData("hidden")]
    [InlineData("disabled")]
    [InlineData("focus lost")]
    public void The_release_always_comes_but_no_click(string how)
    {
        var box = Button("a");
        Press(0, 0);
        switch (how)
        {
            case "outside": Button("b", y: 300); Drag(0, 300); break;
            case "masked": Button("mask", Put(new Panel { Depth = 300 }).Node); break;
            case "hidden": box.Node.Active = false; break;
            case "disabled": box.Enabled = false; break;
            case "focus lost": Pointer.Cancel(); break;
        }
        Release();
        Assert.Equal(["a down", "a up"], Heard);
    }

    [Fact]
    public void Drag_steps_go_to_the_held_box_scaled_to_a_screen_of_1920()
    {
        var steps = new List<Vector2>();
        Button("a").Dragged += steps.Add;
        Press(0, 0);
        // A quarter of the screen's height must be reported as 1920 / 4 = 480, whatever height the
        // stage has. The step without a move adds no second report.
        Drag(0, UiRoot.Size.Y / 4);
        Stage.Step();
        Assert.Equal(480, Assert.Single(steps).Y, 0.1f);
        Assert.True(Touches.Caught);
    }

    [Fact]
    public void Depth_then_order_then_the_tree_decide()
    {
        var high = Put(new Panel { Depth = 2 });
        var inHigh = Button("high", high.Node);
        var first = Button("first");
        var second = Button("second");
        Assert.Same(inHigh, Touches.At(default));
        // The panel falls below the root's own, so the boxes there come first. Of those the later
        // one in the tree wins, until Order lifts the other above it.
        high.Depth = -1;
        Assert.Same(second, Touches.At(default));
        first.Node.Get<Widget>().Order = 1;
        Assert.Same(first, Touches.At(default));
        Assert.Equal(["second", "first"], Root.Panel.DrawOrder().Select(widget => widget.Node.Name));
    }

    [Fact]
    public void Panels_of_one_depth_are_touched_as_they_are_drawn()
    {
        var panels = new[] { Put(new Panel { Depth = 5 }), Put(new Panel { Depth = 5 }) };
        foreach (var panel in panels)
            Button("", panel.Node);
        // Hiding and showing a panel may change its place among equals. Which of the two ends on
        // top is left open; drawing and touching only have to agree.
        panels[0].Node.Active = false;
        panels[0].Node.Active = true;
        Assert.Same(Root.Camera.DrawOrder()[^1], Touches.At(default).Node.GetAbove<Panel>());
    }

    /// <summary>
    /// A clear widget still takes touches, so an unseen button works, but a clear panel takes none.
    /// The tap is at x = 80: the clip reaches only to 50, and the turned box stands upright and is
    /// too narrow there.
    /// </summary>
    [Theory]
    [InlineData("clear widget", true)]
    [InlineData("clear panel", false)]
    [InlineData("scale 0", false)]
    [InlineData("far away", false)]
    [InlineData("clipped", false)]
    [InlineData("turned", false)]
    public void What_is_put_away_takes_no_touch(string how, bool caught)
    {
        var panel = Put(new Panel());
        var node = Button("a", panel.Node).Node;
        switch (how)
        {
            case "clear widget": node.Get<Widget>().Alpha = 0; break;
            case "clear panel": panel.Alpha = 0; break;
            case "scale 0": node.Scale = Vector3.Zero; break;
            case "far away": node.Position = new(0, 0, 9999); break;
            case "clipped": panel.ClipSize = new(100); break;
            case "turned": node.Angles = new(0, 0, 90); break;
        }
        Tap(80, 0);
        Assert.Equal(caught, Touches.Caught);
    }

    [Fact]
    public void A_failing_handler_does_not_keep_the_click_from_the_next()
    {
        var box = Button("a");
        box.Clicked += () => throw new InvalidOperationException();
        box.Clicked += () => Heard.Add("last");
        Tap(0, 0);
        Assert.Equal(["a down", "a up", "a click", "last"], Heard);
        // The exception is reported instead of stopping the remaining handlers.
        Assert.Single(Errors);
    }

    [Fact]
    public void A_field_takes_Chinese_edits_at_the_caret_and_lets_go_on_a_press_elsewhere()
    {
        var field = Button("field").Node.Add(new TextField { Label = Put(new Label()), MaxLength = 5 });
        Tap(0, 0);
        // The line break is dropped, and Left puts the caret before the last character. Backspace
        // then removes the one before it, which leaves three. With a limit of 5 only two of the
        // next three characters get in, at the caret. The steps between keep the edits in order.
        Keys.Type("湖边\n小鹿");
        Keys.Press(Key.Left);
        Stage.Step();
        Keys.Press(Key.Backspace);
        Stage.Step();
        Keys.Type("的大鱼");
        Stage.Step();
        Assert.Equal("湖边的大鹿", field.Label.Text);
        Assert.True(TextField.Typing);
        Tap(0, 400);
        Assert.False(TextField.Typing);
    }

    [Fact]
    public void Toggles_of_a_group_take_turns_and_a_slider_follows_the_finger()
    {
        var first = Button("first").Node.Add(new Toggle { Group = 1, IsOn = true });
        var second = Button("second", y: 200).Node.Add(new Toggle { Group = 1 });
        var slider = Button("slider", y: -200).Node.Add<Slider>();
        Tap(0, 200);
        // A second tap must not turn off the one that is on, as the group would then have none.
        Tap(0, 200);
        Press(0, -200);
        // The finger leaves the slider's height but still holds it. The slider spans -100 to 100,
        // so 50 is 0.75.
        Drag(50, 0);
        Assert.Equal((false, true), (first.IsOn, second.IsOn));
        Assert.Equal(0.75f, slider.Value, 0.001f);
    }
}
