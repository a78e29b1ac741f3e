/// <summary>The one view of class T, built from the view file of that name when it is first asked for.</summary>
public static class SingleView<T> where T : IView
{
    static T view;

    static SingleView() => Snapshot.Include(typeof(SingleView<T>));

    public static T Instance
    {
        get
        {
            if (view == null)
                view = Build(fresh: false);
            return view;
        }
    }

    /// <summary>One more, for views of which several can be open at once.</summary>
    public static T New => Build(fresh: true);

    public static bool IsLifeOn(bool needRunning) => view != null && (!needRunning || view.Running);

    public static bool TryKill()
    {
        if (view == null)
            return false;
        view.Suicide();
        view = null!;
        return true;
    }

    static T Build(bool fresh)
    {
        var pool = UI_ViewPool.Instance;
        string name = typeof(T).Name;
        IView built;
        if (typeof(T).IsAssignableTo(typeof(IView_Tiny)))
            built = fresh ? pool.GiveTinyUI_OnceUse(name) : pool.GiveTinyUI(name);
        else if (typeof(T).IsAssignableTo(typeof(IViewInner)))
            built = fresh ? pool.GiveInner_OnceUse(name) : pool.GiveInnerUI(name);
        else
            built = fresh ? pool.GiveSceneUI_OnceUse(name) : pool.GiveSceneUI(name);
        return (built as T)!;
    }
}
