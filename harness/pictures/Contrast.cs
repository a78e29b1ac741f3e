/// <summary>Measures in a picture how well the coloured letters of a label stand out from their ground.</summary>
public static class Contrast
{
    public const float Least = 4.5f;
    /// <summary>An outline this wide is the ground of its letters; a thinner one serves only where they stand out from it strongly.</summary>
    const float WideOutline = 3, ThinOutline = 2, Strong = 7;
    const float SameColour = 0.04f, White = 0.94f;

    /// <summary>The worst of the label's colours that can be seen in the picture; null when none is, as behind a pop-up.</summary>
    public static (Colour Ink, float Ratio)? Worst(Label label, Texture picture)
    {
        var around = PixelsOf(label, picture);
        var seen = label.Inks.Where(ink => !IsWhite(ink) && IsSeen(ink, around.Inside)).ToList();
        if (seen.Count == 0 || around.Rim.Count == 0)
            return null;
        var ground = around.Rim.OrderBy(Luminance).ElementAt(around.Rim.Count / 2);
        seen.RemoveAll(ink => label.OutlineWidth == 0 && IsVeiled(ink, ground, around.Inside));
        return seen.Count == 0 ? null : seen.Select(ink => (ink, MathF.Max(Ratio(ink, ground), OnOutline(ink, label)))).MinBy(one => one.Item2);
    }

    static float OnOutline(Colour ink, Label label) =>
        Ratio(ink, label.OutlineColour) is var ratio && label.OutlineWidth >= (ratio >= Strong ? ThinOutline : WideOutline) ? ratio : 0;

    static float Ratio(Colour a, Colour b) => (MathF.Max(Luminance(a), Luminance(b)) + 0.05f) / (MathF.Min(Luminance(a), Luminance(b)) + 0.05f);

    static float Luminance(Colour colour) => 0.2126f * Linear(colour.R) + 0.7152f * Linear(colour.G) + 0.0722f * Linear(colour.B);

    static float Linear(float share) => share <= 0.04045f ? share / 12.92f : MathF.Pow((share + 0.055f) / 1.055f, 2.4f);

    static bool IsWhite(Colour ink) => MathF.Min(ink.R, MathF.Min(ink.G, ink.B)) > White;

    /// <summary>Letters cover a part of their box. More of one colour than that is something that lies on top.</summary>
    static bool IsSeen(Colour ink, List<Colour> pixels) =>
        pixels.Count(pixel => Vector4.Distance(pixel.ToVector(), (ink with { A = 1 }).ToVector()) < SameColour) / (float)pixels.Count is > 0.015f and < 0.45f;

    /// <summary>Under a veil the ground may come to look like the ink; then the letters stand out from it more than that ink could.</summary>
    static bool IsVeiled(Colour ink, Colour ground, List<Colour> pixels) =>
        pixels.Count(pixel => Ratio(pixel, ground) > 1.25f * Ratio(ink, ground)) > 0.05f * pixels.Count;

    static (List<Colour> Inside, List<Colour> Rim) PixelsOf(Label label, Texture picture)
    {
        Vector2 At(Vector2 corner) => Screen.FromUi(UiRoot.ToUi(Vector3.Transform(new Vector3(corner, 0), label.Node.World)));
        var margin = new Vector2(label.OutlineWidth + 1);
        var (low, high) = (At(label.TextBox.Low - margin), At(label.TextBox.High + margin));
        var (left, right, bottom, top) = ((int)low.X, (int)high.X, (int)low.Y, (int)high.Y);
        byte[] bytes = picture.Pixels();
        List<Colour> inside = [], rim = [];
        for (int y = Math.Max(bottom, 0); y <= Math.Min(top, picture.Height - 1); y++)
        {
            for (int x = Math.Max(left, 0); x <= Math.Min(right, picture.Width - 1); x++)
            {
                int at = ((picture.Height - 1 - y) * picture.Width + x) * 4;
                (x == left || x == right || y == bottom || y == top ? rim : inside).Add(new(bytes[at] / 255f, bytes[at + 1] / 255f, bytes[at + 2] / 255f));
            }
        }
        return (inside, rim);
    }
}
