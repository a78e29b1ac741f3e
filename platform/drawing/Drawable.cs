namespace Platform;

/// <summary>Something in the render queue: a mesh, particles, a panel of widgets.</summary>
public abstract class Drawable : Component
{
    public const int Opaque = 2000, Transparent = 3000;

    internal static readonly List<Drawable> All = [];

    /// <summary>Lower queues draw first.</summary>
    public abstract int Queue { get; }

    /// <summary>Its place in the world, which orders those of one queue.</summary>
    protected internal virtual Vector3 Middle => Node.WorldPosition;

    /// <summary>A sheet over all that was drawn before: models of later queues are not hidden by those below it.</summary>
    protected internal virtual bool IsSheet => false;

    /// <summary>
    /// Draw with Gpu.Draw, Quads and Lines, or into Raylib's batch: that has the camera's matrices,
    /// blends by alpha and knows neither depth nor back faces.
    /// </summary>
    protected internal abstract void Draw(Camera camera);

    protected internal override void OnEnabled() => All.Add(this);
    protected internal override void OnDisabled() => All.Remove(this);
}
