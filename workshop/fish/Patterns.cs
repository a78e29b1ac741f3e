namespace Workshop.Fish;

/// <summary>How much of a pattern's colour lies on one place of the skin.</summary>
static class Patterns
{
    /// <param name="u">0 to 1 from front to rear.</param>
    /// <param name="v">0 to 1 from back to belly, or from the root of a fin to its tip.</param>
    /// <param name="length">What u = 1 means in body lengths; sizes count in them, so that nothing smears at head and tail.</param>
    /// <param name="height">The same for v = 1.</param>
    public static float Cover(Layer l, float u, float v, float length, float height)
    {
        float x = u * length, y = (v - 0.5f) * height;
        float middleU = (l.T[0] + l.T[1]) / 2, middleV = (l.V[0] + l.V[1]) / 2;
        float halfU = (l.T[1] - l.T[0]) / 2, halfV = (l.V[1] - l.V[0]) / 2;
        float du = (u - middleU) / halfU, dv = (v - middleV) / halfV;
        var grain = l.Rough > 0 ? Noise.Cloud(x * 14, y * 14, l.Seed) - 0.5f : 0;

        switch (l.Kind)
        {
            case "patch":
                return Step(1 - MathF.Sqrt(du * du + dv * dv) + grain * l.Rough * 2.5f, l.Soft);
            case "fill":
                return Step(1 - MathF.Max(MathF.Abs(du) - l.Slant * dv * MathF.Sign(du), MathF.Abs(dv)) + grain * l.Rough * 1.5f, l.Soft);
            case "row":
                if (MathF.Abs(du) > 1)
                    return 0;
                var along = (du + 1) / 2 * l.Count;
                var dx = (along - MathF.Floor(along) - 0.5f) / l.Count * halfU * 2 * length;
                var dy = (v - middleV) * height;
                return Step(1 - MathF.Sqrt(dx * dx + dy * dy) / l.Size * 2, l.Soft * 2);
        }
        float edge = MathF.Max(MathF.Abs(du), MathF.Abs(dv));
        float sx = x / l.Size, sy = y / l.Size;
        if (l.Kind is "spots" or "rings")
        {
            // The middle of a spot decides whether it is inside, so that none is cut in half.
            var (d, _, toX, toY) = Noise.Cells(sx, sy, l.Seed, l.Rough);
            if (MathF.Abs(du + toX * l.Size / length / halfU) > 1 || MathF.Abs(dv + toY * l.Size / height / halfV) > 1)
                return 0;
            return l.Kind == "spots" ? Step(l.Width * 0.5f - d, l.Soft * 0.5f)
                : Step(l.Width * 0.16f - MathF.Abs(d - l.Width * 0.42f), l.Soft * 0.5f);
        }
        if (edge > 1.02f)
            return 0;

        switch (l.Kind)
        {
            case "bars":
                // A bar narrows towards the ends of its range.
                return Math.Clamp((1 - MathF.Abs(du)) * l.Count * 2, 0, 1)
                    * Bar((du + 1) / 2 * l.Count + l.Slant * dv + grain * l.Rough * 3, l.Width * Taper(dv), l.Soft);
            case "lines":
                return Bar((dv + 1) / 2 * l.Count + l.Slant * du + grain * l.Rough * 3, l.Width * Taper(du), l.Soft);
        }

        var inside = Math.Clamp((1 - edge) * 8, 0, 1);
        switch (l.Kind)
        {
            case "net":
            case "cells":
                var (first, second, _, _) = Noise.Cells(sx, sy, l.Seed, 0.25f + l.Rough);
                var line = Step(l.Width * 0.4f - (second - first), l.Soft);
                return inside * (l.Kind == "net" ? line : 1 - line);
            case "mottle":
                return inside * Step(Noise.Cloud(sx, sy, l.Seed) - (0.75f - 0.5f * l.Width), l.Soft * 0.6f);
            case "spiral":
                // Round the middle of the range, for shells: y counts from the middle of the back.
                float px = (u - middleU) / l.Size, py = v * 2.2f / l.Size;
                var turn = MathF.Sqrt(px * px + py * py) + MathF.Atan2(py, px) / MathF.Tau;
                return inside * Bar(turn, l.Width, l.Soft);
            case "maze":
                var wave = Noise.At(sx, sy, l.Seed) * 4 + Noise.At(sx * 2, sy * 2, l.Seed + 3) * 0.8f;
                return inside * Bar(wave, l.Width, l.Soft);
            default:
                throw new InvalidDataException($"no pattern is called '{l.Kind}'");
        }
    }

    static float Taper(float d) => MathF.Sqrt(MathF.Max(0, 1 - d * d * d * d));

    static float Bar(float at, float width, float soft) =>
        Step(width - MathF.Abs(at - MathF.Floor(at) - 0.5f) * 2, soft);

    static float Step(float d, float soft) => Noise.Edge(-0.5f, 0.5f, d / MathF.Max(soft, 0.02f));
}
