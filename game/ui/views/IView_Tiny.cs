/// <summary>A pop-up: a small box, or a full screen such as the bag.</summary>
public abstract class IView_Tiny : IView, IOvOI
{
    /// <summary>Room for the lists and the top bar of the screen below.</summary>
    const int DepthOverLists = 10;

    /// <summary>Added to the depth of the view file, so that every pop-up lies above the scene's own panels.</summary>
    public const int BaseDepth = 25;
    const float InLock = 0.15f;
    static readonly Vector3 Parked = new(0, 8001, 0);

    internal bool m_bAdjustChildPanelDepth { get; private set; }

    /// <summary>False for banners and other passers-by, which leave the Back key to what lies below them.</summary>
    public virtual bool TakesEscape => true;

    /// <summary>What the Enter key presses while this is the topmost pop-up, unless it costs jewels or money.</summary>
    public virtual ClickDad? EnterButton => MainButton.Below(Node);

    /// <summary>True for one that comes late or by itself: what the player has opened meanwhile stays behind it.</summary>
    protected virtual bool ComesInFront => false;

    public static IView_Tiny InstantiateIt(string name) => UI_ViewPool.Instance.GiveTinyUI(name);

    public override void SetParent(Node? parent)
    {
        var root = parent != null ? parent : UI_Root.IViewTiny;
        if (Node.Parent == root)
            return;
        if (mPanel != null)
            mPanel.Depth += BaseDepth;
        Park(root, Parked);
    }

    public override void In()
    {
        if (mPanel == null && Tag is null)
        {
            Node.Position = Vector3.Zero;
            return;
        }
        ViewMask.LockSecond(InLock);
        Node.Active = true;
        BringIn();
    }

    /// <param name="time">How long its entrance takes; input is locked for half of that.</param>
    public void In(float time)
    {
        if (mPanel == null)
        {
            Node.Position = Vector3.Zero;
            return;
        }
        ViewMask.LockSecond(time / 2);
        BringIn();
    }

    public override void Out() => DisMiss();

    /// <param name="bUsePos">It leaves the screen, but stays active.</param>
    public void Out(bool bUsePos)
    {
        if (bUsePos)
            DisMissUsePos();
        else
            Out();
    }

    /// <summary>The Back key, while this is the topmost pop-up.</summary>
    public virtual void OnTinyEscape() => Out();

    /// <summary>Its scrolling list follows the depth that <see cref="TinyPanelMgr"/> deals out.</summary>
    public void EnableAdjustChildPanel(bool bEnable) => m_bAdjustChildPanelDepth = bEnable;

    /// <summary>Puts the panel of a scrolling list just above the pop-up's own. Call it after changing the depth.</summary>
    public void AdjustChildPanelDepth()
    {
        var child = Node.AllBelow<Panel>(inactiveToo: true).Find(panel => panel != mPanel);
        if (child != null)
            child.Depth = mPanel.Depth + 1;
    }

    /// <summary>The usual way in, with its sound.</summary>
    protected void PopUp()
    {
        ViewEffectCtrl.Show_TinyA1(this);
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicIn);
    }

    /// <summary>The usual way out, with its sound.</summary>
    protected void FadeAway()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.PublicOut);
        ViewEffectCtrl.Close_TinyA1(this);
    }

    private protected override void BeforeBringIn()
    {
        if (ComesInFront)
            mPanel.Depth = DepthOnTop(mPanel.Depth);
        OpenPopups.Add(this);
        base.BeforeBringIn();
    }

    private protected override void BeforeDisMiss()
    {
        OpenPopups.Remove(this);
        base.BeforeDisMiss();
    }

    /// <summary>The depth for a pop-up that must cover all open ones.</summary>
    protected static int DepthOnTop(int least) => OpenPopups.Here.Select(popup => popup.mPanel.Depth + DepthOverLists).Append(least).Max();
}
