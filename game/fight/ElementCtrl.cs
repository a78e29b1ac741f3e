/// <summary>One of the four players of a match: rod, lure, line or fish.</summary>
public abstract class ElementCtrl : Component
{
    protected static InGameCoreCtrl _InGamCoreCtrl => SingletonClass<InGameCoreCtrl>.Instance;

    /// <summary>Called right after the element was attached.</summary>
    public abstract void Init(params object[] args);

    protected override void OnDestroyed()
    {
        if (GameElementCtrl.Instance != null)
            GameElementCtrl.Instance.Remove_One(this);
    }
}
