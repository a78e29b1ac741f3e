/// <summary>
/// Drives the first button of an opened box with simulated pointer and clock, and checks which
/// gestures count as a click and which sprite is left afterwards. The constructor opens the box and
/// installs the counting handler before each test, so clicks starts at zero. The last two tests
/// take and return ViewMask locks instead, and watch when touches get through again.
/// </summary>
public class ButtonTests : FreshInterface
{
    readonly ViewTiny_Common box;
    int clicks;

    public ButtonTests()
    {
        box = OpenBox();
        Button.onClick = _ => clicks++;
    }

    OnclickEnhance Button => box.m_btnA;

    [Theory]
    [InlineData(0.5f, 1, 1)]
    [InlineData(1.2f, 1, 2)]
    [InlineData(1.2f, 0, 2)]
    public void A_second_tap_counts_after_a_real_second(float gap, float timeScale, int expected)
    {
        // With scale 0 and a 1.2 s gap both taps must count, so the gap is measured in time that
        // ignores the scale.
        Clock.Scale = timeScale;
        Tap(Button);
        Wait(gap);
        Tap(Button);
        Assert.Equal(expected, clicks);
    }

    [Fact]
    public void Letting_go_elsewhere_is_no_click()
    {
        Press(Button);
        PointAt(box.m_lblContent);
        Release();
        Assert.Equal((0, "parts/btn-l-primary"), (clicks, Button.Sprite.SpriteName));
    }

    [Fact]
    public void Switched_off_it_is_stone_and_afterwards_as_good_as_new()
    {
        Press(Button);
        Button.isEnabled = false;
        Release();
        Tap(Button);
        Assert.Equal((0, "parts/btn-l-disabled"), (clicks, Button.Sprite.SpriteName));
        Button.isEnabled = true;
        Press(Button);
        Assert.Equal("parts/btn-l-primary-pressed", Button.Sprite.SpriteName);
        Release();
        Assert.Equal((1, "parts/btn-l-primary"), (clicks, Button.Sprite.SpriteName));
    }

    [Fact]
    public void A_second_listener_hears_all_clicks_and_a_missing_label_is_reported()
    {
        int heard = 0;
        Button.onClick_Act += _ => heard++;
        Button.onDoubleClick_Act += _ => heard += 10;
        Button.CallClick();
        // One call leaves heard at 1; the second, right after it, adds 10 and makes 11.
        Button.OnDoubleClick();
        Assert.Equal((1, 1), (clicks, heard));
        Button.OnDoubleClick();
        Assert.Equal(11, heard);

        var bare = OnclickOriginal.Get(new Node("bare"));
        Assert.Same(bare, OnclickOriginal.Get(bare.Node));
        bare.SetText("_Tips");
        bare.isEnabled = true;
        Assert.False(bare.isEnabled);
        Assert.Contains("btnName:bare", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void The_mask_keeps_touches_away_until_its_last_holder_lets_go()
    {
        // Releasing with no holder must leave the count at 0; at -1 the two locks would reach 1
        // and the next release would already free the button.
        ViewMask.Lock(false);
        ViewMask.Lock(true);
        ViewMask.Lock(true);
        ViewMask.LockSecond(5);
        ViewMask.Lock(false);
        Tap(Button);
        Assert.Equal(0, clicks);
        ViewMask.Lock(false);
        Tap(Button);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void A_timed_lock_outlasts_a_counted_one_and_runs_out_in_a_pause()
    {
        Clock.Scale = 0;
        ViewMask.LockSecond(2);
        // The later 0.5 s replaces the 2 s: still locked after 0.4 s, free after 0.55 s.
        ViewMask.LockSecond(0.5f);
        ViewMask.Lock(true);
        ViewMask.Lock(false);
        Wait(0.4f);
        Assert.True(ViewMask.IsLock);
        Wait(0.15f);
        Assert.False(ViewMask.IsLock);
    }
}
