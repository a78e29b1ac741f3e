/// <summary>The short way to the older stores' door and to its bridge.</summary>
public static class SDK
{
    public static SingleAndroidPluginSdk Instace => SingleAndroidPluginSdk.Instance;
    public static AndroidPluginSdk Android => Instace.AndriodPluginSdk;
}
