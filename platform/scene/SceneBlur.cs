namespace Platform;

/// <summary>A blurred still of what the main camera sees, taken with the first picture after it is switched on. It is drawn tiny, so it is cheap.</summary>
public sealed class SceneBlur : Component
{
    const int Width = 135, Height = 240;

    static readonly Uniform Step = "_Step";
    static readonly List<SceneBlur> waiting = [];

    /// <summary>A mask of the layers in it. 0: those that the camera sees.</summary>
    public int Sees;
    /// <summary>About how far a point is smeared, in UI units.</summary>
    public float Radius = 10;

    readonly RenderTexture between = new(Width, Height);
    readonly Material blur = new("Blur");

    /// <summary>For a widget, or for a camera's backdrop. It is clear where nothing was seen.</summary>
    public RenderTexture Picture { get; } = new(Width, Height);

    /// <summary>Takes a new one with the next picture.</summary>
    public void Refresh()
    {
        if (ActiveAndEnabled && !waiting.Contains(this))
            waiting.Add(this);
    }

    /// <summary>Takes one although it is switched off, so that the first real one finds its shaders compiled.</summary>
    public void Rehearse()
    {
        if (Window.IsOpen)
            waiting.Add(this);
    }

    protected internal override void OnEnabled() => Refresh();

    protected internal override void OnDisabled()
    {
        waiting.Remove(this);
        Picture.Release();
        between.Release();
    }

    /// <summary>Before the cameras draw.</summary>
    internal static void TakeAll()
    {
        if (waiting.Count == 0 || Camera.Main is not { } camera)
            return;
        foreach (var one in waiting)
            one.Take(camera);
        waiting.Clear();
    }

    void Take(Camera camera)
    {
        var before = (camera.Sees, camera.Backdrop, camera.Background);
        camera.Background = camera.Background with { A = 0 };
        camera.Sees = Sees == 0 ? camera.Sees : Sees;
        camera.Backdrop = camera.Backdrop == Picture ? null : camera.Backdrop;
        camera.Render(Picture);
        (camera.Sees, camera.Backdrop, camera.Background) = before;
        Smear(Picture, between, new Vector2(Radius / Screen.UiWidth, 0));
        Smear(between, Picture, new Vector2(0, Radius / Screen.UiHeight));
        Gpu.End();
    }

    void Smear(RenderTexture from, RenderTexture to, Vector2 way)
    {
        blur.Texture = from;
        blur.Set(Step, way);
        Gpu.Aim(to);
        Gpu.Fill(blur);
    }
}
