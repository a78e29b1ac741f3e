/// <summary>A screen or a part of one. It is built once, parked far away, and shown by moving it to the origin.</summary>
public abstract class IView : Component
{
    static readonly Vector3 Aside = new(7000, 0, 0);

    /// <summary>"FPG" lets a pop-up drop in from above.</summary>
    public string? Tag;
    public bool bDestroyOnClose;
    public Panel mPanel;
    public Node mBgCollider;

    /// <summary>How it last appeared or went.</summary>
    internal Routine? Effect;
    /// <summary>What is to follow that effect, until it has run.</summary>
    internal ActionDefault? AfterEffect;

    ActionDefault? _actOnceBringInAfter, _actOnceDisMissAfter;

    public event ActionDefault? _evtBringInBefore, _evtBringInAfter, _evtDisMissBefore, _evtDisMissAfter;

    public bool RunningByActive => Node.ActiveInTree;
    public bool RunningByPosition => Node.Position == Vector3.Zero;
    public bool RunningByScale => Node.Scale.X == 1;
    public bool RunningByAlpha => mPanel == null || mPanel.Alpha > 0;
    /// <summary>On screen, at its full size.</summary>
    public bool Running => RunningByActive && RunningByPosition && RunningByScale && RunningByAlpha;

    protected override void OnCreated()
    {
        if (mPanel == null)
            mPanel = Node.Get<Panel>("Panel");
        if (mPanel == null)
            mPanel = Node.Get<Panel>();
        if (mBgCollider == null)
            mBgCollider = Node.Find("Panel/bgCollider");
    }

    public virtual void In() { }
    public virtual void Out() { }

    /// <summary>Parks the view below a parent; none means the root for its kind.</summary>
    public virtual void SetParent(Node? parent) { }

    public bool CheckBgCollider() => mBgCollider != null;
    public Panel GetPanel() => mPanel;

    public void BringIn()
    {
        BeforeBringIn();
        Node.Active = true;
        Node.Position = Vector3.Zero;
        AfterBringIn();
    }

    public void DisMiss()
    {
        BeforeDisMiss();
        if (bDestroyOnClose)
            Node.Destroy();
        else
            Node.Active = false;
        AfterDisMiss();
    }

    /// <summary>Out of sight, but still active.</summary>
    public void DisMissUsePos() => DisMissTo(Aside);

    public void Suicide() => Node.Destroy();

    public void SetOnceAct_BringIn(ActionDefault? act) => _actOnceBringInAfter = act;
    public void SetOnceAct_DisMissAfter(ActionDefault? act) => _actOnceDisMissAfter = act;

    /// <summary>False when nothing was waiting.</summary>
    internal bool RunAfterEffect()
    {
        bool waits = AfterEffect != null;
        RunOnce(ref AfterEffect);
        return waits;
    }

    protected void Park(Node parent, Vector3 position)
    {
        Node.Parent = parent;
        Node.Position = position;
        Node.Scale = Vector3.One;
    }

    protected void DisMissTo(Vector3 position)
    {
        BeforeDisMiss();
        Node.Position = position;
        AfterDisMiss();
    }

    private protected virtual void BeforeBringIn() => _evtBringInBefore?.Invoke();
    private protected virtual void BeforeDisMiss() => _evtDisMissBefore?.Invoke();

    private protected void AfterBringIn()
    {
        _evtBringInAfter?.Invoke();
        RunOnce(ref _actOnceBringInAfter);
    }

    void AfterDisMiss()
    {
        _evtDisMissAfter?.Invoke();
        RunOnce(ref _actOnceDisMissAfter);
    }

    static void RunOnce(ref ActionDefault? act)
    {
        var run = act;
        act = null;
        run?.Invoke();
    }
}
