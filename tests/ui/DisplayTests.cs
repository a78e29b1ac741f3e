/// <summary>
/// Checks what the display components show after a given time or input: frame animations, state
/// sprites, star rows, icons, a countdown text and the jewel reward. Most tests build a bare node,
/// add the component beside the sprite or picture it paints on, and read the result back from that
/// widget. Time passes through Wait and Stage.Step, so the expected frames follow from step counts
/// and not from real time.
/// </summary>
public class DisplayTests : FreshInterface
{
    [Theory]
    [InlineData(SpriteAnim.PlayStyle.Loop, "2345123451")]
    [InlineData(SpriteAnim.PlayStyle.Pingpong, "2345432123")]
    public void A_loop_shows_its_frames_in_turn(SpriteAnim.PlayStyle style, string frames)
    {
        var film = Film("chests/light-");
        film.playStyle = style;
        film.PlayLoop();
        // Shifts the samples three steps past the multiples of 0.1 s, away from the moment a frame
        // changes.
        Stage.Step(3);
        // The expected string also sets the number of samples, one for each character. Pingpong
        // turns without repeating its end frames: 5 is followed by 4, and 1 by 2.
        Assert.Equal(frames, string.Concat(frames.Select(_ =>
        {
            Wait(0.1f);
            return film.sprite.SpriteName[^1];
        })));
    }

    [Theory]
    [InlineData("chests/light-", "chests/light-5")]
    [InlineData("no such frames", "")]
    public void A_single_play_ends_also_without_frames(string prefix, string last)
    {
        var film = Film(prefix);
        bool over = false;
        // With a prefix that matches nothing, the callback must still run and the node must still
        // hide, or whoever waits for the end would hang.
        film.PlayOnce(() => over = true, isReverse: false);
        Wait(0.5f);
        Assert.Equal((true, false, last), (over, film.Node.Active, film.sprite.SpriteName));
    }

    [Fact]
    public void A_loop_rests_where_it_turns_and_takes_another_film_at_once()
    {
        var film = Film("chests/light-");
        // The pause comes on top of the last frame: 5 is reached by 0.5 s, still stands at 0.9 s,
        // and 1 is back at 1.2 s.
        film.interval = 0.5f;
        film.PlayLoop();
        Wait(0.5f);
        Assert.Equal('5', film.sprite.SpriteName[^1]);
        Wait(0.4f);
        Assert.Equal('5', film.sprite.SpriteName[^1]);
        Wait(0.3f);
        Assert.Equal('1', film.sprite.SpriteName[^1]);
        // No step runs between this and the assertion, so the setter itself has to change the
        // sprite.
        film.namePrefix = "parts/btn-l-";
        Assert.StartsWith("parts/btn-l-", film.sprite.SpriteName);
    }

    [Fact]
    public void Textures_flip_once_and_hide()
    {
        Texture[] frames = [.. Enumerable.Range(0, 3).Select(_ => new Texture(1, 1, [0, 0, 0, 0]))];
        var film = new Node("film").Add<Picture>().Node.Add(new TextureAnim { textures = frames });
        // Reversed, it starts on frames[2] at once and ends hidden on frames[0]; a null callback
        // is accepted.
        film.PlayOnce(null, isReverse: true);
        Assert.Same(frames[2], film.tex.Texture);
        Wait(0.3f);
        Assert.Equal((frames[0], false), (film.tex.Texture, film.Node.Active));
    }

    [Fact]
    public void A_sprite_has_a_picture_for_each_state()
    {
        var states = new Node("lamp").Add<Sprite>().Node.Add<UISpriteStates>();
        // Without any state names the call must leave the sprite name empty and not throw.
        states.SetState(1);
        Assert.Equal("", states.mSprite.SpriteName);
        (states.stateNames, states.makePixelPerfect) = (["off", "parts/badge-dot"], true);
        // 7 lies beyond the two names and must still give the second one, at its natural size.
        states.SetState(7);
        Assert.Equal(("parts/badge-dot", states.mSprite.NaturalSize), (states.mSprite.SpriteName, states.mSprite.Size));
    }

    [Theory]
    [InlineData(StarFitPivot.Left, 0, 30)]
    [InlineData(StarFitPivot.Middle, -30, 0)]
    [InlineData(StarFitPivot.Right, 0, -30)]
    public void Stars_stand_in_a_row(StarFitPivot pivot, float first, float second)
    {
        // The row is measured over the 3 shown stars, not all 5 children: Middle starts at -(3 -
        // 1) * 30 / 2 = -30, where five would start at -60. Right puts the first star at 0 and
        // runs to the left.
        var row = new Node("row").Add(new ItemStar { AutoSpan = 30, Pivot = pivot, CurrStar = 3 });
        for (int i = 0; i < 5; i++)
            _ = new Node("star", row.Node);
        row.Excute();
        Assert.Equal((first, second, true, false), (row.Node[0].Position.X, row.Node[1].Position.X, row.Node[2].Active, row.Node[3].Active));
    }

    [Fact]
    public void An_icon_is_found_by_name_and_painted_like_any_picture()
    {
        var icon = new Node("icon").Add<IconItem>();
        icon.spriteName = "Bait_0001_01";
        Assert.True(icon.Picture.Texture != null);
        icon.Size(10, 20);
        (icon.color, icon.alpha) = (Colour.Black, 0.5f);
        Assert.Equal((new Vector2(10, 20), 0.5f, icon.color), (icon.Picture.Size, icon.alpha, icon.Picture.Colour));
        icon.MakePixelPerfect();
        Assert.Equal(icon.Picture.NaturalSize, icon.Picture.Size);
        // An unknown name is kept as the name while the texture becomes null.
        icon.spriteName = "Nil";
        Assert.Equal(("Nil", true), (icon.spriteName, icon.Picture.Texture == null));
    }

    [Theory]
    [InlineData(80, "2d 23h 58m 40s", 58)]
    [InlineData(4260 * 60 + 50, "59m 10s", 59)]
    [InlineData(4319 * 60 + 30, "30s", 0)]
    [InlineData(4320 * 60, "as it was", -1)]
    public void A_countdown_drops_the_parts_that_have_run_out(int secondsPassed, string text, int minutes)
    {
        var label = new Node("time").Add(new Label { Text = "as it was" });
        // The total is in minutes, the elapsed time in seconds. 4320 min less 80 s leaves 2d 23h
        // 58m 40s, and left receives the minutes part, 58, not the whole 4318. With nothing left,
        // the label stays untouched and left is -1.
        CountBackWardsTimer.CountBackWards(4320, label, VemuUtil.GetLeftTimeDateStr(secondsPassed), out int left);
        Assert.Equal((text, minutes), (label.Text, left));
    }

    [Fact]
    public void Jewels_fly_in_tell_when_they_rise_and_leave_nothing_behind()
    {
        var host = Resources.Make("UI/ITiny/Viewtiny_GetRewardAnimation", UI_Root.IViewTiny);
        double began = Clock.Time, rose = 0;
        host.Add(new GiveJewelAnimation { Act_PlayOverThen = () => rose = Clock.Time - began }).Init(25000, null, new() { Remain_Time = 0.6f }, false);
        Assert.Equal("25,000", host.GetBelow<Label>().Text);
        Wait(3.4f);
        Assert.InRange(rose, 2.25, 2.35);
        // The variable still holds its reference; the comparison is true because the node has been
        // destroyed.
        Assert.True(host == null);
    }

    /// <summary>
    /// The Sprite goes onto the node first, since the animation paints on the one beside it.
    /// </summary>
    static SpriteAnim Film(string prefix) => new Node("film").Add<Sprite>().Node.Add(new SpriteAnim { namePrefix = prefix });
}
