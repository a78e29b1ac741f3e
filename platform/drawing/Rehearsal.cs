namespace Platform;

/// <summary>
/// The first drawing of a model uploads its textures and compiles its shaders, which takes several frames' time.
/// A rehearsal draws it once unseen, at a moment when nobody minds.
/// </summary>
[OutsideSnapshots]
public static class Rehearsal
{
    static readonly List<(Mesh Mesh, Material Material)> waiting = [];

    /// <summary>With the next picture. It may be hidden or a template: none of its hooks run.</summary>
    public static void Add(Node? model)
    {
        if (!Window.IsOpen || model == null)
            return;
        foreach (var renderer in model.AllBelow<MeshRenderer>(inactiveToo: true))
            if (renderer is { Mesh: { } mesh, Shared: { } material })
                waiting.Add((mesh, material));
    }

    /// <summary>While a camera draws.</summary>
    internal static void Hold()
    {
        foreach (var (mesh, material) in waiting)
        {
            try { Gpu.DrawUnseen(mesh, material); }
            catch (Exception error) { Journal.Write(error); }
        }
        waiting.Clear();
    }
}
