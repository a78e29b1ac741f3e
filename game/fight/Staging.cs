/// <summary>
/// Where float and fish are shown. For the fight a fish swims 10.5 units out however long the line is: a speck below the far shore.
/// It is shown nearer and larger, on the open water before the bow, and the further out the more line it has taken. The fight never reads these places.
/// </summary>
public static class Staging
{
    /// <summary>A fish is shown this many times its size.</summary>
    public const float Magnified = 2.35f;

    /// <summary>The middle of its water lies left of the rod's tip, so that the line is seen.</summary>
    public const float Middle = -0.4f;

    const float Across = 0.45f;
    /// <summary>Leaps grow less than the fish does, or they would leave the picture.</summary>
    const float Upwards = 1.55f;
    const float Nearest = 6.1f, Farthest = 9.2f;
    /// <summary>With this much line out it is half way between the two.</summary>
    const float HalfWay = 24;

    /// <param name="point">As the fight has it; only x and y count.</param>
    /// <param name="metres">Of line that is out.</param>
    public static Vector3 Shown(Vector3 point, float metres)
    {
        float beyond = MathF.Max(metres - FishDefData.LandingDistance, 0);
        float depth = float.Lerp(Nearest, Farthest, beyond / (beyond + HalfWay - FishDefData.LandingDistance));
        return new(Middle + point.X * Across, point.Y * (point.Y > 0 ? Upwards : Magnified), depth);
    }
}
