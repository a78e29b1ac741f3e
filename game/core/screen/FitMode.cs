/// <summary>Sorts the screen by its shape, once at the start. The screen is the picture: resizing the window never changes that shape.</summary>
public sealed class FitMode : Component
{
    /// <summary>
    /// Limits for width divided by height, except m_fAspcetUniversal, which is the reference shape
    /// that m_fScaleRadio is measured against.
    /// </summary>
    public const float m_fAspcetUniversal = 0.563f, m_fAspectHigh = 0.6f, m_fAspectHigher = 0.7f, m_fAspectFull = 0.52f;
    const int IpadHeight = 960;

    /// <summary>
    /// Until DecideFitMode has run this reads Aspect_Universal, while the scale and width below are
    /// 0, which would shrink whatever is fitted with them to nothing.
    /// </summary>
    public static FitOption eFitOption { get; private set; }
    public static float m_fScaleRadio { get; private set; }
    /// <summary>How wide a picture 960 high must be to fill the screen.</summary>
    public static int m_iIpadWidth { get; private set; }

    protected override void OnCreated() => DecideFitMode(Screen.Width, Screen.Height);

    public static void DecideFitMode(int width, int height)
    {
        // The cast matters: whole-number division would give 0 for an upright screen. Neither side
        // may be 0, as that throws nothing but yields infinite or zero results.
        float aspect = (float)width / height;
        m_iIpadWidth = (int)(aspect * IpadHeight);
        m_fScaleRadio = m_fAspcetUniversal / aspect;
        // The widest limit is tested first, as 0.75 passes both upper ones. 1536 x 2048 gives
        // 0.75, Aspect_Higher and a width of 720; 1080 x 1920 gives 0.5625, Aspect_Universal and
        // 540. A value exactly on a limit falls to the arm further down.
        eFitOption = aspect switch
        {
            > m_fAspectHigher => FitOption.Aspect_Higher,
            > m_fAspectHigh => FitOption.Aspect_High,
            < m_fAspectFull => FitOption.Aspect_Full,
            _ => FitOption.Aspect_Universal,
        };
        if (DebugSwitch.IosLog)
            Journal.Write($"FitMode : {eFitOption}  scaleRadio : {m_fScaleRadio}");
    }

    public static void FitPosX(Node node, float x) => node.Position = node.Position with { X = x };
    public static void FitPosY(Node node, float y) => node.Position = node.Position with { Y = y };
    public static void FitPosXY(Node node, float x, float y) => node.Position = node.Position with { X = x, Y = y };
    /// <summary>
    /// The scaling methods multiply the present scale, so a second call scales again.
    /// </summary>
    public static void FitScale(Node node, float factor) => node.Scale *= factor;
    public static void FitScaleX(Node node, float factor) => node.Scale *= new Vector3(factor, 1, 1);
    public static void FitScaleY(Node node, float factor) => node.Scale *= new Vector3(1, factor, 1);
    /// <summary>
    /// X alone sets the scale of all axes; differing Y and Z are lost.
    /// </summary>
    public static void FitAspectHighScale(Node node) => node.Scale = new(node.Scale.X * m_fScaleRadio);
    public static void FitScreenSizeW(Widget texture) => texture.Width = PreStart.ScreenWidth;

    public static void FitScreenSize(Widget? texture)
    {
        if (texture != null)
            PreStart.ReSizeFullScreen(texture);
    }

    /// <summary>From a layout 640 wide to the screen's width.</summary>
    public static void ScaleToScreenSize(Widget texture)
    {
        // At a screen width of 720 the factor is 1.125: a width of 320 becomes 360 and an x of 100
        // becomes 112.5. Height and y stay, and a repeated call enlarges again.
        float factor = PreStart.ScreenWidth / 640f;
        texture.Width = (int)(texture.Width * factor);
        FitPosX(texture.Node, texture.Node.Position.X * factor);
    }

    public static void FitIpadTextureSize(Widget? texture)
    {
        if (texture != null)
            texture.Size = new(m_iIpadWidth, IpadHeight);
    }

    /// <summary>
    /// Only the widest shape gets the picture 960 high, which needs DecideFitMode to have run. Null
    /// is ignored on both ways.
    /// </summary>
    public static void FitTextureSize(Widget? texture)
    {
        if (eFitOption == FitOption.Aspect_Higher)
            FitIpadTextureSize(texture);
        else
            FitScreenSize(texture);
    }
}
