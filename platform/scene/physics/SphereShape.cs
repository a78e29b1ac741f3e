/*
 * Finds where the ray passes closest to the centre, then goes back half the chord to the entry.
 */
namespace Platform;

public sealed class SphereShape : Shape
{
    public float Radius = 0.5f;

    protected override float? Entry(Vector3 origin, Vector3 direction)
    {
        float nearest = -Vector3.Dot(origin, direction) / direction.LengthSquared();
        float inside = Radius * Radius - (origin + direction * nearest).LengthSquared();
        if (inside < 0)
            return null;
        float half = MathF.Sqrt(inside / direction.LengthSquared());
        // An exit behind the origin is a miss; from inside, the negative entry becomes 0.
        return nearest + half < 0 ? null : MathF.Max(0, nearest - half);
    }
}
