/// <summary>What the interface keeps for the whole run: the two roots of all views, and the services that show them.</summary>
public class UI_Root : Component
{
    static UI_Root instance;

    /// <summary>Parent of the scenes' full screens.</summary>
    public static Node IViewScene { get; private set; }
    /// <summary>Parent of pop-ups, inner panels and toasts.</summary>
    public static Node IViewTiny { get; private set; }

    /// <summary>Builds the widget root with its camera, and on it pool, queue, show effects, badges, input mask and dim layer.</summary>
    public static UI_Root Build() => UiRoot.Create(nameof(UI_Root)).Node.Add<UI_Root>();

    /// <summary>For a routine that must outlive the view that starts it.</summary>
    public static Routine Run(Steps steps) => instance.StartRoutine(steps);

    protected override void OnCreated()
    {
        instance = this;
        IViewScene = new Node(nameof(IViewScene), Node) { Layer = Layers.UI };
        IViewTiny = new Node(nameof(IViewTiny), Node) { Layer = Layers.UI };
        Node.Add<UI_ViewPool>();
        Node.Add<ViewQueue>();
        Node.Add<ViewEffectCtrl>();
        Node.Add<MarkMgr>();
        Node.Add<NuCurveStor>();
        Resources.Make("UI/Common/ViewMask", Node);
        Resources.Make("UI/Common/ViewGrayBg", Node);
    }
}
