using System.Globalization;

namespace Platform;

/// <summary>Keys in the order of their times, joined by cubic pieces and held outside the ends.</summary>
public sealed class Curve(params Curve.Key[] keys)
{
    /// <summary>In and Out are the slopes before and after the key.</summary>
    public readonly record struct Key(float Time, float Value, float In = 0, float Out = 0);

    public IReadOnlyList<Key> Keys => keys;

    public static Curve Linear(float start, float from, float end, float to)
    {
        float slope = (to - from) / (end - start);
        return new(new Key(start, from, slope, slope), new Key(end, to, slope, slope));
    }

    public static Curve EaseInOut(float start, float from, float end, float to) => new(new Key(start, from), new Key(end, to));

    /// <summary>Keys apart by commas, each "time value [slope [slope after]]": "0 0 2, 1 1 0".</summary>
    public static Curve Parse(string text) => new([.. text.Split(',').Select(key =>
    {
        float[] n = [.. key.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(word => float.Parse(word, CultureInfo.InvariantCulture))];
        return n.Length is < 2 or > 4
            ? throw new FormatException($"'{key}' is no key of a curve")
            : new Key(n[0], n[1], n.ElementAtOrDefault(2), n.Length > 2 ? n[^1] : 0);
    })]);

    public float At(float time)
    {
        if (keys.Length == 0)
            return 0;
        if (time <= keys[0].Time)
            return keys[0].Value;
        for (int i = 1; i < keys.Length; i++)
        {
            var (a, b) = (keys[i - 1], keys[i]);
            if (time >= b.Time)
                continue;
            float span = b.Time - a.Time, t = (time - a.Time) / span, rest = 1 - t;
            return rest * rest * ((1 + 2 * t) * a.Value + t * span * a.Out) + t * t * ((3 - 2 * t) * b.Value - rest * span * b.In);
        }
        return keys[^1].Value;
    }
}
