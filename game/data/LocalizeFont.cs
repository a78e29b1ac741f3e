/// <summary>Small changes to a label, for languages whose words need more room or another look.</summary>
public static class LocalizeFont
{
    public const int iSpace1 = 1;
    const float OutlineWidth = 3;
    const int SignSize = 22, SignHeight = 48;

    /// <summary>By role: numbers and headings are black, running text is bold.</summary>
    static readonly string[] fonts = ["black", "black", "black", "bold", "bold"];

    public static void SetFont(Label? lbl, LocalizeFontType fontType)
    {
        if (lbl != null && Enum.IsDefined(fontType))
            lbl.FontName = fonts[(int)fontType];
    }

    public static void SetLblMakePixelPerfect(Label lbl) => lbl.TakeNaturalSize();
    public static void SetLblOutLine(Label lbl) => lbl.OutlineWidth = OutlineWidth;
    public static void SetLblSpace(Label lbl, int iSpace) => lbl.LetterSpacing = iSpace;

    /// <summary>Its box follows its text.</summary>
    public static void SetLblOverFlow(Label lbl)
    {
        lbl.Overflow = Overflow.Grow;
        lbl.TakeNaturalSize();
    }

    public static void SetLblSize(Label lbl, int iSize)
    {
        lbl.FontSize = iSize;
        lbl.TakeNaturalSize();
    }

    public static void SetLblSizeW(Label lbl, int iWidth, bool bPerfect) => SetWidth(lbl, iWidth, bPerfect);

    public static void SetLblPos(Node tm, Vector3 vec3) => tm.Position = vec3;

    public static void SetLblPos(Label lbl, Vector3 vec3, bool bNaturalSize)
    {
        lbl.Node.Position = vec3;
        if (bNaturalSize)
            SetLblOverFlow(lbl);
    }

    public static void SetBtnLbl(Label lbl)
    {
        SetLblOverFlow(lbl);
        SetLblSpace(lbl, iSpace1);
        SetLblOutLine(lbl);
    }

    /// <param name="iFontSize">0 keeps the size.</param>
    public static void SetBtnLbl(ClickDad btn, int iFontSize)
    {
        SetLblOverFlow(btn.Text);
        SetLblSpace(btn.Text, iSpace1);
        if (iFontSize != 0)
            btn.Text.FontSize = iFontSize;
    }

    /// <summary>The title of a day in the sign-in.</summary>
    public static void SetSignLbl(Label lbl)
    {
        (lbl.OutlineWidth, lbl.Drop, lbl.FontSize) = (0, 0, SignSize);
        lbl.Node.Position = new(0, SignHeight, 0);
        lbl.Overflow = Overflow.Grow;
    }

    public static void SetSprPos(Sprite spr, Vector3 vec3)
    {
        spr.Node.Position = vec3;
        spr.TakeNaturalSize();
    }

    public static void SetSprSizeW(Sprite spr, int iWidth, bool bPerfect) => SetWidth(spr, iWidth, bPerfect);

    /// <summary>After its natural size, a new width leaves the height.</summary>
    internal static void SetWidth(Widget widget, int width, bool natural)
    {
        if (natural)
            widget.Size = widget.NaturalSize;
        widget.Width = width;
    }
}
