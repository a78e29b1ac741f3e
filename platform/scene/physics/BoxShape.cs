/*
 * Narrows the ray to the stretch between each pair of faces in turn; it hits if a stretch is left.
 */
namespace Platform;

public sealed class BoxShape : Shape
{
    public Vector3 Size = Vector3.One;

    protected override float? Entry(Vector3 origin, Vector3 direction)
    {
        // Starting at 0 ignores what lies behind the origin and gives 0 from inside.
        float enter = 0, leave = float.MaxValue;
        for (int axis = 0; axis < 3; axis++)
        {
            float half = Size[axis] / 2;
            // Parallel to these faces, the division below would fail, so only the origin decides.
            if (direction[axis] == 0)
            {
                if (MathF.Abs(origin[axis]) > half)
                    return null;
                continue;
            }
            float one = (-half - origin[axis]) / direction[axis], other = (half - origin[axis]) / direction[axis];
            enter = MathF.Max(enter, MathF.Min(one, other));
            leave = MathF.Min(leave, MathF.Max(one, other));
        }
        return enter <= leave ? enter : null;
    }
}
