public class DisplayTests : FreshInterface
{
    [Theory]
    [InlineData(SpriteAnim.PlayStyle.Loop, "2345123451")]
    [InlineData(SpriteAnim.PlayStyle.Pingpong, "2345432123")]
    public void ALoopShowsItsFramesInTurn(SpriteAnim.PlayStyle style, string frames)
    {
        var film = Film("chests/light-");
        film.playStyle = style;
        film.PlayLoop();
        Stage.Step(3);
        Assert.Equal(frames, string.Concat(frames.Select(_ =>
        {
            Wait(0.1f);
            return film.sprite.SpriteName[^1];
        })));
    }

    [Theory]
    [InlineData("chests/light-", "chests/light-5")]
    [InlineData("no such frames", "")]
    public void ASinglePlayEndsAlsoWithoutFrames(string prefix, string last)
    {
        var film = Film(prefix);
        bool over = false;
        film.PlayOnce(() => over = true, isReverse: false);
        Wait(0.5f);
        Assert.Equal((true, false, last), (over, film.Node.Active, film.sprite.SpriteName));
    }

    [Theory]
    [InlineData(80, "2d 23h 58m 40s", 58)]
    [InlineData(4260 * 60 + 50, "59m 10s", 59)]
    [InlineData(4319 * 60 + 30, "30s", 0)]
    [InlineData(4320 * 60, "as it was", -1)]
    public void ACountdownDropsThePartsThatHaveRunOut(int secondsPassed, string text, int minutes)
    {
        var label = new Node("time").Add(new Label { Text = "as it was" });
        CountBackWardsTimer.CountBackWards(4320, label, VemuUtil.GetLeftTimeDateStr(secondsPassed), out int left);
        Assert.Equal((text, minutes), (label.Text, left));
    }

    [Fact]
    public void JewelsFlyInTellWhenTheyRiseAndLeaveNothingBehind()
    {
        var host = Resources.Make("UI/ITiny/Viewtiny_GetRewardAnimation", UI_Root.IViewTiny);
        double began = Clock.Time, rose = 0;
        host.Add(new GiveJewelAnimation { Act_PlayOverThen = () => rose = Clock.Time - began }).Init(25000, null, new() { Remain_Time = 0.6f }, false);
        Assert.Equal("25,000", host.GetBelow<Label>().Text);
        Wait(3.4f);
        Assert.InRange(rose, 2.25, 2.35);
        Assert.True(host == null);
    }

    static SpriteAnim Film(string prefix) => new Node("film").Add<Sprite>().Node.Add(new SpriteAnim { namePrefix = prefix });
}
