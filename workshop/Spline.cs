using System.Numerics;

namespace Workshop;

/// <summary>A smooth curve through points.</summary>
public static class Spline
{
    /// <summary>Between two of them, which the ones before and after bend.</summary>
    /// <param name="t">0 at the first, 1 at the second.</param>
    public static Vector3 Through(Vector3 before, Vector3 a, Vector3 b, Vector3 after, float t) =>
        0.5f * (2 * a + (b - before) * t + (2 * before - 5 * a + 4 * b - after) * t * t + (3 * a - before - 3 * b + after) * t * t * t);
}
