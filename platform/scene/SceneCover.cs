namespace Platform;

/// <summary>Put it on a widget in the screen's middle that lets nothing through: while that stands in place, the scene below is not drawn.</summary>
public sealed class SceneCover : Component
{
    static readonly List<SceneCover> all = [];

    protected internal override void OnEnabled() => all.Add(this);
    protected internal override void OnDisabled() => all.Remove(this);

    internal static bool Hides(Camera camera)
    {
        foreach (var cover in all)
            if (camera.Target is null && cover.Fills(out var root) && camera.Order < root.Camera.Order)
                return true;
        return false;
    }

    // A view that slides, shrinks or fades leaves a gap.
    bool Fills(out UiRoot root) => Placement.TryFind(Node, out var placement, out root)
        && placement.Below(Node) is { Alpha: >= 1, ToUi: { M11: >= 1, M22: >= 1, M31: 0, M32: 0 } };
}
