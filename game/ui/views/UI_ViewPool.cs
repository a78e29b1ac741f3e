/// <summary>Builds views from the files that bear their names, and keeps one of each. A missing file gives null and an error.</summary>
public class UI_ViewPool : Component
{
    const string SceneFolder = "UI/IUI/";
    const string TinyFolder = "UI/ITiny/";
    const string InnerFolder = "UI/IInner/";
    const string CommonFolder = "UI/Common/";

    public static UI_ViewPool Instance;

    /// <summary>In the order of <see cref="CustomPrefix"/>.</summary>
    static readonly string[] tinyFolders =
        [TinyFolder, "UI/Aquarium/", "UI/Aquarium/InAquarium/", "UI/Charge/", "UI/Friends/", "UI/RankList/", ""];
    static readonly string[] allFolders = [.. tinyFolders, SceneFolder, InnerFolder, CommonFolder];

    static readonly Type[] kinds = [typeof(IView_UI), typeof(IView_Tiny), typeof(IViewInner)];

    // The folder is no part of the key: a view stays the same wherever it is asked from next.
    readonly Dictionary<(Type Kind, string Name), IView> views = [];

    protected override void OnCreated() => Instance = this;

    public static bool IsLifeOn<T>(bool needRunning) => IsLifeOn(typeof(T).Name, needRunning);

    public static bool IsLifeOn(string name, bool needRunning)
    {
        if (Instance != null)
            foreach (var kind in kinds)
                if (Instance.views.TryGetValue((kind, name), out var view) && view != null && (!needRunning || view.Running))
                    return true;
        return false;
    }

    /// <summary>Reads one view file a frame, so that no screen has to when it first opens.</summary>
    public static Steps ReadAhead()
    {
        foreach (string folder in allFolders.Where(folder => folder != ""))
            foreach (string name in Resources.NamesIn(folder))
            {
                Resources.Load<Node>(folder + name);
                yield return NextFrame;
            }
    }

    public IView_UI GiveSceneUI(SCENEType type) => GiveSceneUI(type.ToString());
    public IView_UI GiveSceneUI(string name) => Give<IView_UI>(SceneFolder, name);
    public IView_Tiny GiveTinyUI(string name, CustomPrefix prefix = CustomPrefix.Nil) => Give<IView_Tiny>(tinyFolders[(int)prefix], name);
    public IViewInner GiveInnerUI(string name) => Give<IViewInner>(InnerFolder, name);

    public IView_Tiny GiveTinyUI(VIEWType type, CustomPrefix prefix)
    {
        var view = GiveTinyUI(type.ToString(), prefix);
        if (view != null && type is VIEWType.UI_MoveToOtherAqua or VIEWType.UI_Achievement or VIEWType.UI_InAquarium or VIEWType.UI_Aquarium)
            view.EnableAdjustChildPanel(true);
        return view!;
    }

    public void InsertToInner(string key, IViewInner inner) => views[(typeof(IViewInner), key)] = inner;

    public IView_UI GiveSceneUI_OnceUse(string name) => Build<IView_UI>(SceneFolder + name);
    public IView_Tiny GiveTinyUI_OnceUse(string name) => Build<IView_Tiny>(TinyFolder + name);
    public IViewInner GiveInner_OnceUse(string name) => Build<IViewInner>(InnerFolder + name);

    /// <summary>A new copy, not kept and without a parent.</summary>
    public T GetCommonUI<T>(string name) where T : Component => Make<T>(CommonFolder + name);

    T Give<T>(string folder, string name) where T : IView
    {
        if (views.TryGetValue((typeof(T), name), out var kept) && kept != null)
            return (T)kept;
        var view = Build<T>(folder + name);
        if (view != null)
            views[(typeof(T), name)] = view;
        return view!;
    }

    static T Build<T>(string path) where T : IView
    {
        var view = Make<T>(path);
        if (view != null)
            view.SetParent(null);
        return view!;
    }

    static T Make<T>(string path) where T : Component
    {
        if (Resources.Has(path))
            return Resources.Make(path).Get<T>();
        Journal.Write($"Resources.Load({path}) fail", Severity.Error);
        return null!;
    }
}
