namespace Platform;

/// <summary>
/// The first drawing of a thing unpacks its pictures and compiles its shaders, which takes several frames' time; without a
/// graphics card a shader is compiled once for the screen and once for textures. A rehearsal draws it unseen, at a moment when nobody minds.
/// </summary>
[OutsideSnapshots]
public static class Rehearsal
{
    static readonly List<(Mesh Mesh, Material Material, bool IntoTexture)> waiting = [];
    static readonly List<Node> views = [];
    static readonly Mesh quad = Mesh.Quad(1, 1);
    static readonly RenderTexture scrap = new(2, 2);

    /// <summary>Stands in for a large painting: a shader is compiled for the kind of a texture, not for its pixels.</summary>
    public static Texture Painting { get; } = new(3, 3, new byte[3 * 3 * 4]);

    /// <summary>With the next picture. It may be hidden or a template: none of its hooks run.</summary>
    public static void Add(Node? model, bool intoTexture = false)
    {
        if (!Window.IsOpen || model == null)
            return;
        foreach (var renderer in model.AllBelow<MeshRenderer>(inactiveToo: true))
            if (renderer is { Mesh: { } mesh, Shared: { } material })
                waiting.Add((mesh, material, intoTexture));
    }

    public static void Add(Material material, bool intoTexture = false)
    {
        if (Window.IsOpen)
            waiting.Add((quad, material, intoTexture));
    }

    /// <summary>Every widget below it, also the hidden ones, in the size that it has at rest.</summary>
    public static void AddWidgets(Node view)
    {
        if (Window.IsOpen)
            views.Add(view);
    }

    /// <summary>While a camera draws to the screen.</summary>
    internal static void Hold()
    {
        foreach (var (mesh, material, intoTexture) in waiting)
        {
            Gpu.Aim(intoTexture ? scrap : null);
            try { Gpu.DrawUnseen(mesh, material); }
            catch (Exception error) { Journal.Write(error); }
            Gpu.Aim(null);
        }
        waiting.Clear();
        if (views.Count > 0)
            PaintViews();
    }

    static void PaintViews()
    {
        var nowhere = Placement.Whole with { Alpha = 0, Clip = default };
        Brush.Begin();
        foreach (var widget in views.Where(view => view != null).SelectMany(view => view.AllBelow<Widget>(inactiveToo: true)))
            Journal.Guard(() => widget.Draw(nowhere));
        Brush.End();
        views.Clear();
    }
}
