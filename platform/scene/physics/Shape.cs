namespace Platform;

/// <summary>Something that rays can hit. It is measured in its node's units, and turns and grows with it.</summary>
public abstract class Shape : Component
{
    public Vector3 Centre;

    /// <summary>How far along the ray it begins; 0 from inside, none when the ray misses.</summary>
    public float? Distance(Ray ray) => Matrix4x4.Invert(Node.World, out var toLocal)
        ? Entry(Vector3.Transform(ray.Origin, toLocal) - Centre, Vector3.TransformNormal(ray.Direction, toLocal))
        : null;

    /// <summary>The same in its own space, in multiples of the direction.</summary>
    protected abstract float? Entry(Vector3 origin, Vector3 direction);

    protected internal override void OnEnabled() => Physics.Shapes.Add(this);
    protected internal override void OnDisabled() => Physics.Shapes.Remove(this);
}
