/// <summary>The icons of items and fish. The package keeps each once it has been read.</summary>
public sealed class IconManager : Component
{
    public const string ICONPATH_ITEM = "Icon/Item/";

    protected override void OnCreated() => SingleMono<IconManager>.Register(this);

    public void SetIt(IconItem icon, string texName) => icon.SetIcon(TryIconFromResources(texName));

    /// <summary>Null after a logged reason when there is no such icon.</summary>
    public Texture? TryIconFromResources(string texName) =>
        Resources.Load<Texture>((texName.StartsWith("Fish", StringComparison.Ordinal) ? "Icon/Fish/" : ICONPATH_ITEM) + texName);
}
