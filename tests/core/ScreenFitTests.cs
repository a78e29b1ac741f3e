/*
 * Checks how the interface adapts to the shape of the screen. The ratio of height to width picks
 * the FitOption, the helpers scale and move nodes to match, and tall screens get a shade and a
 * lowered bar. Fit mode and screen size are static, so they are set before a node is fitted.
 */
using static FitOption;

public class ScreenFitTests : FreshInterface
{
    /// <summary>
    /// The iPad width is 960 times width over height with the fraction cut: 520 by 1000 gives 499.
    /// The notch begins at a ratio of exactly 2, so 2159 has none and 2160 has one.
    /// </summary>
    [Theory]
    [InlineData(720, 1280, Aspect_Universal, 540, false)]
    [InlineData(600, 1000, Aspect_Universal, 576, false)]
    [InlineData(520, 1000, Aspect_Universal, 499, false)]
    [InlineData(640, 960, Aspect_High, 640, false)]
    [InlineData(700, 1000, Aspect_High, 672, false)]
    [InlineData(768, 1024, Aspect_Higher, 720, false)]
    [InlineData(1080, 2159, Aspect_Full, 480, false)]
    [InlineData(1080, 2160, Aspect_Full, 480, true)]
    public void Screens_are_sorted_by_their_shape(int width, int height, FitOption option, int ipadWidth, bool notch)
    {
        FitMode.DecideFitMode(width, height);
        Assert.Equal((option, ipadWidth, notch), (FitMode.eFitOption, FitMode.m_iIpadWidth, DeviceInfo.isLiuHai(width, height)));
        var picture = new Node("ground").Add<Picture>();
        View_GameStartLoading.FitSize(picture);
        Assert.Equal(option == Aspect_Higher ? new Vector2(720, 960) : new(640, 1138), picture.Size);
        FitMode.FitAspectHighScale(picture.Node);
        // At 720 by 1280 this comes to about 1.001, so a 16:9 picture keeps nearly its own size.
        Assert.Equal(0.563f * height / width, picture.Node.Scale.Y, 4);
    }

    [Fact]
    public void Helpers_change_only_their_axes()
    {
        var picture = new Node("ground") { Position = new(1, 2, 3) }.Add<Picture>();
        FitMode.FitPosXY(picture.Node, 4, 5);
        FitMode.FitScale(picture.Node, 2);
        FitMode.FitScaleX(picture.Node, 3);
        FitMode.FitScaleY(picture.Node, 4);
        FitMode.FitScreenSizeW(picture);
        FitMode.ScaleToScreenSize(picture);
        // The scale helpers multiply what is there: 2 times 3 gives 6 across, 2 times 4 gives 8
        // up, and z keeps the 2.
        Assert.Equal((new Vector3(4, 5, 3), new Vector3(6, 8, 2), 640), (picture.Node.Position, picture.Node.Scale, picture.Width));
        Assert.Equal((new Vector3(1, 6, 1), new Vector2(1, 6)), (iphoneXAdapter.GetiphoneXCompentPos(Vector3.One, 5), iphoneXAdapter.GetiphoneXCompentAbsolute(Vector2.One, 5)));
        Assert.True(DeviceInfo.isNotLiuHai("OPPO R11s Plus") && !DeviceInfo.isNotLiuHai());
    }

    /// <summary>
    /// At 540 by 960 nothing is shaded or lifted. At 1200, answer 0 leaves the shade on, while 1
    /// and 2 take it away. Answer 2 also changes the lift from 82 to 142.
    /// </summary>
    [Theory]
    [InlineData(960, 0, false, 0)]
    [InlineData(1200, 0, true, 82)]
    [InlineData(1200, 1, false, 82)]
    [InlineData(1200, 2, false, 142)]
    public void A_tall_screen_is_shaded_until_the_store_has_answered(int height, int answer, bool shaded, int lift)
    {
        Screen.Shape = 540f / height;
        Screen.Fit(540, height);
        // The answer has to be in place before the shade and the bar are made.
        NuSdkManager.isSdkLiuhai = answer;
        var shade = Resources.Make("UI/Common/IphoneX_Shade", UiRoot.Current.Node).Get<IphoneX_Shade>();
        var bar = new Node("bar");
        iphoneXAdapter.HangBelowNotch(bar);
        Stage.Step(3);
        Assert.Equal((shaded, lift), (shade.mBg_top.Node.ActiveInTree, (int)bar.Position.Y));
        // The ratio is a whole percentage: 1200 * 100 / 540 gives 222.
        Assert.Equal((height * 100 / 540, height / 960f), (DeviceInfo.CurrentScreenRatio(), MathF.Round(FishDemoCtrl.UISCALE.Y, 2)));
    }
}
