/*
 * Carries what Physics.Cast met; after a miss Shape is null and Node throws.
 */
namespace Platform;

public readonly record struct RayHit(Shape Shape, Vector3 Point, float Distance)
{
    public Node Node => Shape.Node;
}
