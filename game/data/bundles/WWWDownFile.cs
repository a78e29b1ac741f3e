public static class WWWDownFile
{
    /// <summary>Loads a bundle of the package by its address. Always answers, in a later frame; any other address gives null.</summary>
    public static void DownLoadFileFromNative(string strResPath, Action<Bundle?>? CallBack) =>
        Bundle.Load(strResPath.Replace(AssetBundleConfig.PacketBase, ""), bundle => CallBack?.Invoke(bundle));
}
