namespace Platform;

/// <summary>
/// The space of the widgets. Below it everything is in UI units: 640 across, the screen's centre at 0, y up.
/// It has the camera that draws them and a panel of depth 0 for widgets that stand in no other.
/// </summary>
public sealed class UiRoot : Component
{
    public const float UnitsPerWorldUnit = 480;
    /// <summary>Between the main camera's 0 and the second camera's 12.</summary>
    public const float CameraOrder = 5;
    /// <summary>How far the camera sees before and behind the widgets, in world units.</summary>
    internal const float Reach = 10;

    internal static readonly List<UiRoot> All = [];

    public Camera Camera = null!;
    public Panel Panel = null!;

    public static Vector3 Centre => new(0, 1000, 0);

    /// <summary>The first that is running, or null.</summary>
    public static UiRoot Current => All.Count > 0 ? All[0] : null!;

    /// <summary>The screen in UI units.</summary>
    public static Vector2 Size => new(Screen.UiWidth, Screen.UiHeight);

    public static UiRoot Create(string name = "UI Root") => new Node(name) { KeptAlive = true }.Add<UiRoot>();

    public static Vector2 ToUi(Vector3 world) => (world - Centre).AsVector2() * UnitsPerWorldUnit;
    public static Vector3 FromUi(Vector2 units) => Centre + new Vector3(units / UnitsPerWorldUnit, 0);

    /// <summary>From pixels of the picture, counted from its lower left corner, to UI units.</summary>
    public static Vector2 FromScreen(Vector2 pixels) => Screen.ToUi(pixels);
    public static Vector2 ToScreen(Vector2 units) => Screen.FromUi(units);

    protected internal override void OnCreated()
    {
        Node.Layer = Layers.UI;
        Node.Position = Centre;
        Node.Scale = new(1 / UnitsPerWorldUnit);
        Panel = Node.Add<Panel>();
        Camera = new Node("Camera", Node) { Layer = Layers.UI }.Add(new Camera
        {
            Order = CameraOrder,
            Orthographic = true,
            Near = -Reach,
            Far = Reach,
            Clear = CameraClear.Depth,
            Sees = 1 << Layers.UI,
        });
        OnLate();
    }

    protected internal override void OnEnabled() => All.Add(this);
    protected internal override void OnDisabled() => All.Remove(this);
    protected internal override void OnLate() => Camera.Size = Size.Y / 2 / UnitsPerWorldUnit;
}
