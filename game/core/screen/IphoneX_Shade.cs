/// <summary>A dark band over the notch of a tall screen, unless the store layer has taken care of it.</summary>
public sealed class IphoneX_Shade : Component
{
    public Anchor mBg_top;

    protected override void OnFirstFrame()
    {
        mBg_top.Bottom = new(1, -iphoneXAdapter.shadeOffset);
        mBg_top.Node.Active = Node.Active = iphoneXAdapter.IsFlag_ExternScreen();
        if (Node.Active)
            StartRoutine(AskStore());
    }

    Steps AskStore()
    {
        yield return NextFrame;
        mBg_top.Node.Active = NuSdkManager.isSdkLiuhai == 0;
    }
}
