/// <summary>The icons of items and fish. Each is kept once it has been read.</summary>
public sealed class IconManager : Component
{
    public const string ICONPATH_ITEM = "Icon/Item/";

    readonly Dictionary<string, Texture?> _dicIconResources = [];

    protected override void OnCreated() => SingleMono<IconManager>.Register(this);

    public void SetIt(IconItem icon, string texName) => icon.SetIcon(TryIconFromResources(texName));
    public void SetIt(Node go, string texName) => SetIt(go.GetOrAdd<IconItem>(), texName);

    /// <summary>Null after a logged reason when there is no such icon.</summary>
    public Texture? TryIconFromResources(string texName) => _dicIconResources[texName] = _dicIconResources.GetValueOrDefault(texName)
        ?? Resources.Load<Texture>((texName.StartsWith("Fish", StringComparison.Ordinal) ? "Icon/Fish/" : ICONPATH_ITEM) + texName);

    /// <summary>Gives their memory back. An icon that is still on show is read again.</summary>
    public void ClearCache()
    {
        foreach (var icon in _dicIconResources.Values)
            icon?.Release();
        _dicIconResources.Clear();
        GC.Collect();
    }
}
