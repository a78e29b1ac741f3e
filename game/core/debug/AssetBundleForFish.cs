/// <summary>For those who work on the fish: one model, and a button for each of its moves, named like the clip.</summary>
public sealed class AssetBundleForFish : Component
{
    const int AboveItsGround = 3299;

    public string fishName = "Fish_01_01_01";
    public Node stand;
    public OnclickEnhance[] buttons = [];

    protected override void OnFirstFrame() =>
        WWWDownFile.DownLoadFileFromNative(FilePath.GetFileURL(EFileVersion.Packet, FileType.Fishes, fishName.Replace("Fish", "newfish"), false), Show);

    void Show(Bundle? bundle)
    {
        if (bundle == null || stand == null)
            return;
        var fish = bundle.Main<Node>().Copy(stand);
        VemuUtil.LayerToUI(fish);
        VemuUtil.RenderUpTo(fish, AboveItsGround);
        var clips = fish.GetBelow<ClipPlayer>();
        foreach (var button in buttons)
            button.onClick = node => clips.Play(node.Name);
    }
}
