/// <summary>
/// Plays a half-second move from 0 to 100 and reads X after a counted number of steps, 60 to the
/// second. Repeats, events, delay, reversal and paused time are each checked on that one tween.
/// </summary>
public class TweenTests : FreshStage
{
    readonly NuTweenPosition tween;

    public TweenTests() => tween = new Node("moved").Add(new NuTweenPosition { to = new(100, 0, 0), duration = 0.5f });

    float X => tween.Node.Position.X;

    /// <summary>
    /// Clamp makes one pass whatever the repeats. For ping-pong each direction is a pass, so two of
    /// them end at 0.
    /// </summary>
    [Theory]
    [InlineData(PlayType.Clamp, 3, 1, 100)]
    [InlineData(PlayType.Circle, 3, 3, 100)]
    [InlineData(PlayType.PingPong, 1, 1, 100)]
    [InlineData(PlayType.PingPong, 2, 2, 0)]
    public void A_play_has_its_passes_and_an_event_in_each(PlayType type, int repeats, int passes, float end)
    {
        int events = 0, ends = 0;
        (tween.playType, tween.repeatTimes) = (type, repeats);
        tween.AddEvent(0.5f, () => Assert.Fail("replaced"));
        // An event at the same time takes the place of the earlier one, whose handler would fail
        // the test.
        tween.AddEvent(0.5f, () => events++);
        tween.onFinished = () => ends++;
        tween.Play();
        Stage.Step(200);
        Assert.Equal((passes, 1, end, false), (events, ends, X, tween.isPlaying));
    }

    [Fact]
    public void It_waits_its_delay_and_turns_where_it_stands()
    {
        tween.Play(0.5f);
        // The delay is 30 steps, so after 29 nothing has moved. Sixteen more put the tween about
        // half way, near 50.
        Stage.Step(29);
        Assert.Equal(0, X);
        Stage.Step(16);
        Assert.InRange(X, 46, 54);
        tween.PlayReverse();
        // Six steps back are a fifth of the way, from about 50 to about 30.
        Stage.Step(6);
        Assert.InRange(X, 26, 34);
        Stage.Step(12);
        Assert.True(tween.isFrom && !tween.isPlaying);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 100)]
    public void Only_an_unscaled_tween_moves_in_a_pause(bool useTimeScale, float end)
    {
        tween.useTimeScale = useTimeScale;
        Clock.Scale = 0;
        tween.Play();
        Stage.Step(40);
        Assert.Equal(end, X);
    }

    [Fact]
    public void A_cubic_path_bends_towards_its_control_points() => Assert.Equal(
        new Vector3(-213.75f, 50, 0), BezierCurve.GetBezierPos(new(-270, -350, 0), new(-400, 100, 0), new(-80, 150, 0), Vector3.Zero, 0.5f));
}
