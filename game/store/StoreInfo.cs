/// <summary>The colours of the five item grades. Any other grade looks like the first.</summary>
public static class StoreInfo
{
    public const int GradeNormal = 1, GradeRare = 2, GradeNamed = 3, GradeSpecial = 4, GradeLegend = 5;

    // Colour tags for labels: the grades in order, and a value that is better or worse than the equipped one.
    public const string strNormal = "[C8C8C8]", strRare = "[54dd5d]", strEpic = "[1b96ff]", strLegend = "[d43fff]", strLuxury = "[ff811b]";
    public const string strDiffPlus = "[68fe3f]", strDiffMinus = "[fc1919]";
    const string NormalOnBright = "[808080]";

    public static readonly string[] arrStrGradeBg = ["dk_1", "dk_2", "dk_3", "dk_4", "dk_5"];
    public static readonly Colour colorCash_TopBar = Colour.Hex(0xBCFFB9), colorGold_TopBar = Colour.Hex(0xFFF7AF);

    static readonly string[] Tags = [strNormal, strRare, strEpic, strLegend, strLuxury];
    static readonly Colour[] Colours = [Colour.Hex(0xA9A9A9), Colour.Hex(0x2DE20F), Colour.Hex(0x1AB5F5), Colour.Hex(0xD11DF7), Colour.Hex(0xFB920B)];
    static readonly Colour colorOutline = Colour.Hex(0x808080);

    public static Colour GradeColor(int grade) => Colours[IndexOf(grade)];

    public static Colour GradeColorOutline(int grade) => IndexOf(grade) == 0 ? colorOutline : GradeColor(grade);

    public static string GradeColorStr(int grade) => Tags[IndexOf(grade)];

    public static string GradeColorOnBrightStr(int grade) => IndexOf(grade) == 0 ? NormalOnBright : GradeColorStr(grade);

    public static string GradeSprite(int grade) => arrStrGradeBg[IndexOf(grade)];

    static int IndexOf(int grade) => grade is >= GradeRare and <= GradeLegend ? grade - 1 : 0;
}
