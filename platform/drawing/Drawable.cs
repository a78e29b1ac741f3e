namespace Platform;

/// <summary>Something in the render queue: a mesh, particles, a panel of widgets.</summary>
public abstract class Drawable : Component
{
    public const int Opaque = 2000, Transparent = 3000;

    internal static readonly List<Drawable> All = [];

    /// <summary>Lower queues draw first.</summary>
    public abstract int Queue { get; }

    /// <summary>The viewport is the picture (or the camera's texture); the rest of the state is the drawable's own business.</summary>
    protected internal abstract void Draw(Camera camera);

    protected internal override void OnEnabled() => All.Add(this);
    protected internal override void OnDisabled() => All.Remove(this);
}
