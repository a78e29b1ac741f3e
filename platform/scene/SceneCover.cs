namespace Platform;

/// <summary>Put it on the root of a view that fills the screen and lets nothing through: while that stands in place, the scene below is not drawn.</summary>
public sealed class SceneCover : Component
{
    const float Tolerance = 0.001f;

    static readonly List<SceneCover> all = [];

    protected internal override void OnEnabled() => all.Add(this);
    protected internal override void OnDisabled() => all.Remove(this);

    /// <summary>Whether a later camera shows a cover over this one's picture.</summary>
    public static bool Hides(Camera camera)
    {
        if (camera.Target is not null)
            return false;
        foreach (var cover in all)
            foreach (var other in Stage.Cameras)
                if (other.Order > camera.Order && !camera.SeesLayer(cover.Node.Layer) && cover.Fills(other))
                    return true;
        return false;
    }

    // A view that slides, shrinks or fades leaves a gap.
    bool Fills(Camera camera) => camera is { ActiveAndEnabled: true, Target: null, Orthographic: true } && camera.SeesLayer(Node.Layer)
        && Vector2.Distance(Node.WorldPosition.AsVector2(), camera.Node.WorldPosition.AsVector2()) < Tolerance
        && Node.Scale is { X: >= 1, Y: >= 1 };
}
