using System.Globalization;

/// <summary>Colours held as red, green, blue from 0 to 1.</summary>
public static class Rgb
{
    public static Vector3 Parse(string hex)
    {
        int n = int.Parse(hex, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return new Vector3((n >> 16) & 255, (n >> 8) & 255, n & 255) / 255f;
    }

    public static Vector3 Mix(Vector3 a, Vector3 b, float t) => a + (b - a) * Math.Clamp(t, 0, 1);

    /// <summary>Darker colours lean to blue: shadows in open air are never grey.</summary>
    public static Vector3 Dark(Vector3 c, float amount = 0.45f) =>
        Mix(c, new Vector3(c.X * 0.30f, c.Y * 0.36f, c.Z * 0.55f + 0.03f), amount);

    /// <summary>Lighter colours lean to yellow, as if the sun were on them.</summary>
    public static Vector3 Light(Vector3 c, float amount = 0.35f) =>
        Mix(c, new Vector3(1f, 0.98f, 0.80f), amount);

    /// <summary>More than 1 makes a colour stronger without making it lighter.</summary>
    public static Vector3 Rich(Vector3 c, float amount)
    {
        float grey = c.X * 0.30f + c.Y * 0.59f + c.Z * 0.11f;
        return Vector3.Clamp(new Vector3(grey) + (c - new Vector3(grey)) * amount, Vector3.Zero, Vector3.One);
    }
}
