/// <summary>A panel that lives inside other screens. Out of sight it stays active.</summary>
public abstract class IViewInner : IView
{
    static readonly Vector3 Parked = new(0, 8006, 0);
    static readonly Vector3 Dismissed = new(0, 8005, 0);

    public static IViewInner InstantiateIt(string name) => UI_ViewPool.Instance.GiveInnerUI(name);

    public override void SetParent(Node? parent) => Park(parent != null ? parent : UI_Root.IViewTiny, Parked);

    public override void In()
    {
        Node.Position = Vector3.Zero;
        Node.Active = true;
        // A view without a panel is only moved and switched on; it gets neither the two hooks in
        // _In nor the change of alpha.
        if (mPanel != null)
            UI_Root.Run(_In());
    }

    public override void Out() => DisMissTo(Dismissed);

    Steps _In()
    {
        BeforeBringIn();
        yield return NextFrame;
        // The alpha rests at 0.98 for one frame, so the step to 1 is a real change, and
        // AfterBringIn comes two frames after BeforeBringIn.
        mPanel.Alpha = 0.98f;
        yield return NextFrame;
        mPanel.Alpha = 1;
        AfterBringIn();
    }
}
