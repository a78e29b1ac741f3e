/// <summary>Sees to it that there is at most one element of each kind. It is enabled while it holds any.</summary>
public sealed class GameElementCtrl : Component
{
    static readonly Type[] Kinds = [typeof(RodCtrl), typeof(LureCtrl), typeof(LineCtrl), typeof(FishCtrl)];

    readonly ElementCtrl?[] _Elements = new ElementCtrl?[Kinds.Length];

    public static GameElementCtrl Instance { get; private set; }

    protected override void OnCreated() => Instance = this;

    /// <summary>Attaches a new element; the one of its kind before it is destroyed first.</summary>
    public T AddOnce<T>(Node go) where T : ElementCtrl, new()
    {
        int slot = CheckElementType(typeof(T));
        var before = _Elements[slot];
        if (before != null)
            before.DestroyNow();
        var element = go.Add<T>();
        _Elements[slot] = element;
        Enabled = true;
        return element;
    }

    /// <summary>Takes in an element that is attached already; the one of its kind before it goes at the end of the frame.</summary>
    public void SetOnce<T>(T element) where T : ElementCtrl
    {
        ref var slot = ref _Elements[CheckElementType(typeof(T))];
        if (slot != null && slot != element)
            slot.Destroy();
        slot = element;
        Enabled = true;
    }

    public void Remove_One(ElementCtrl element)
    {
        int slot = CheckElementType(element.GetType());
        if (_Elements[slot] == element)
            _Elements[slot] = null;
        Enabled = Array.Exists(_Elements, one => one != null);
    }

    static int CheckElementType(Type element) => Array.IndexOf(Kinds, element);
}
