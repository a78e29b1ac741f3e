/// <summary>The colours of the five item grades, light enough for a dark ground. Any other grade looks like the first.</summary>
public static class StoreInfo
{
    public const int GradeNormal = 1, GradeRare = 2, GradeNamed = 3, GradeSpecial = 4, GradeLegend = 5;

    // Colour tags for labels: the grades in order, and a value that is better or worse than the equipped one.
    public const string strNormal = "[DCDCDC]", strRare = "[7CF26B]", strEpic = "[9FE2FF]", strLegend = "[F2C2FF]", strLuxury = "[FFC878]";
    public const string strDiffPlus = "[68fe3f]", strDiffMinus = "[FFB8AC]";

    public static readonly string[] arrStrGradeBg = ["dk_1", "dk_2", "dk_3", "dk_4", "dk_5"];

    static readonly string[] Tags = [strNormal, strRare, strEpic, strLegend, strLuxury];
    static readonly string[] TagsOnBright = ["[55656A]", "[1D7014]", "[0B62A8]", "[8E1FB0]", "[A84A05]"];
    static readonly Colour[] Colours = [.. Tags.Select(tag => Colour.Parse(tag[1..^1]))];
    static readonly Colour colorOutline = Colour.Hex(0x808080);

    public static Colour GradeColor(int grade) => Colours[IndexOf(grade)];

    public static Colour GradeColorOutline(int grade) => IndexOf(grade) == 0 ? colorOutline : GradeColor(grade);

    public static string GradeColorStr(int grade) => Tags[IndexOf(grade)];

    public static string GradeColorOnBrightStr(int grade) => TagsOnBright[IndexOf(grade)];

    public static string GradeSprite(int grade) => arrStrGradeBg[IndexOf(grade)];

    static int IndexOf(int grade) => grade is >= GradeRare and <= GradeLegend ? grade - 1 : 0;
}
