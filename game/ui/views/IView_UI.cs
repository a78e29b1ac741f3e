/// <summary>The one full screen of a scene.</summary>
public abstract class IView_UI : IView
{
    const int Depth = 1;
    const float InLock = 0.15f;
    const float OutLock = 0.1f;
    static readonly Vector3 Parked = new(0, 0, 8000);

    public static IView_UI InstantiateIt(string name) => UI_ViewPool.Instance.GiveSceneUI(name);

    public override void SetParent(Node? parent)
    {
        // Sets the depth outright, whatever the view file holds, where a pop-up adds BaseDepth to
        // its own. The pool calls this with null right after building.
        if (mPanel != null)
            mPanel.Depth = Depth;
        Park(parent != null ? parent : UI_Root.IViewScene, Parked);
    }

    public override void In()
    {
        // Without a panel the screen is only moved into place and the lack logged; BringIn and the
        // lock are skipped.
        if (mPanel == null)
        {
            Node.Position = Vector3.Zero;
            Journal.Write("Panel not exists! -->" + Node.Name);
            return;
        }
        BringIn();
        // LockSecond replaces the time that is left, so coming after BringIn this 0.15 s is what
        // counts, unless a counted lock is held.
        ViewMask.LockSecond(InLock);
    }

    public override void Out()
    {
        DisMiss();
        ViewMask.LockSecond(OutLock);
    }

    /// <summary>The Back key, while no pop-up is open.</summary>
    public virtual void OnSceneEscape() { }
}
