namespace Platform;

/// <summary>Draws a mesh where its node stands.</summary>
public class MeshRenderer : Drawable
{
    public Mesh? Mesh;
    /// <summary>What a template sets; other renderers may use the same object. Change it through Material.</summary>
    public Material? Shared;
    Material? own;

    /// <summary>This renderer's own copy of the shared one. A material that is set here stays that very object.</summary>
    public Material Material
    {
        get
        {
            if (own is null || own != Shared)
                Shared = own = Shared?.Copy() ?? new Material("Lit");
            return own;
        }
        set => Shared = own = value;
    }

    public override int Queue => Shared?.Queue ?? Opaque;

    protected internal override Vector3 Middle => Mesh is null ? Node.WorldPosition : Vector3.Transform((Mesh.Low + Mesh.High) / 2, Node.World);

    /// <summary>0, 2 or 4 more draws that soften its outline where the window does not.</summary>
    protected virtual int Fringe => 0;

    /// <summary>Just before it is drawn, and never without a window: the place for work that only the eye needs.</summary>
    protected virtual void Prepare() { }

    // A copy of a running renderer must not follow the later changes of its original.
    protected internal override void OnCreated()
    {
        if (Shared is not null)
            _ = Material;
    }

    protected internal override void Draw(Camera camera)
    {
        Prepare();
        if (Mesh is null || Shared is null)
            return;
        Gpu.Draw(Mesh, Shared, Node.World);
        Gpu.DrawFringe(Mesh, Shared, Node.World, Fringe);
    }
}
