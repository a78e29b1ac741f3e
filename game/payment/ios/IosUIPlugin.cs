/// <summary>Adds the iOS build's own buttons to the screens.</summary>
public sealed class IosUIPlugin : SingletonComponent<IosUIPlugin>
{
    public IosMenu? _iosMenu;

    /// <summary>Its view says where on the spot's panel it stands.</summary>
    public void _MountIosMenu() => _iosMenu = Resources.Make("UI/Ios/IosMenu", ViewInner_InGameAction.Instance.Node).Get<IosMenu>();
}
