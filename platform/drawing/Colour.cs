namespace Platform;

/// <summary>Red, green, blue and alpha from 0 to 1, not premultiplied.</summary>
public record struct Colour(float R, float G, float B, float A = 1)
{
    public static readonly Colour White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(0, 0, 0, 0);

    /// <summary>0xRRGGBB.</summary>
    public static Colour Hex(int rgb, float alpha = 1) => new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f, alpha);

    /// <summary>"RRGGBB" or "RRGGBBAA", with or without "#".</summary>
    public static Colour Parse(string text)
    {
        byte[] bytes = Convert.FromHexString(text.TrimStart('#'));
        return bytes.Length is 3 or 4
            ? new(bytes[0] / 255f, bytes[1] / 255f, bytes[2] / 255f, bytes.Length == 4 ? bytes[3] / 255f : 1)
            : throw new FormatException($"'{text}' is no colour");
    }

    /// <summary>The share is held between 0 and 1.</summary>
    public static Colour Lerp(Colour from, Colour to, float share) => Of(Vector4.Lerp(from.ToVector(), to.ToVector(), Maths.Clamp01(share)));

    public static Colour operator *(Colour a, Colour b) => Of(a.ToVector() * b.ToVector());

    public static Colour Of(Vector4 vector) => new(vector.X, vector.Y, vector.Z, vector.W);
    public readonly Vector4 ToVector() => new(R, G, B, A);
}
