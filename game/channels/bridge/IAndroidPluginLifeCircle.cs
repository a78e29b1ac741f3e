public interface IAndroidPluginLifeCircle
{
    void initialize(AndroidPluginSdk pluginSdk);
}
