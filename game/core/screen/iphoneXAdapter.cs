/// <summary>Keeps the top edge of the interface clear of a notch.</summary>
public static class iphoneXAdapter
{
    const int NotchHeight = 60, StoreSaysNoNotch = 2;
    const float LayoutHeight = Screen.UiWidth * 16 / 9;

    public static int shadeOffset => NuSdkManager.isSdkLiuhai == StoreSaysNoNotch ? 0 : NotchHeight;

    public static bool IsFlag_ExternScreen() => DeviceInfo.Flag_ExternScreen();
    public static Vector3 GetiphoneXCompentPos(Vector3 position, float offset) => position with { Y = position.Y + offset };

    /// <param name="edge">Of an <see cref="Anchor"/>: relative, then absolute.</param>
    public static Vector2 GetiphoneXCompentAbsolute(Vector2 edge, float offset) => edge with { Y = edge.Y + offset };

    /// <summary>On a tall screen, moves a node that stands at the centre so that the top edge of its layout lies just below the notch.</summary>
    public static void HangBelowNotch(Node node)
    {
        if (IsFlag_ExternScreen())
            FitMode.FitPosY(node, (Screen.UiHeight - LayoutHeight) / 2 - shadeOffset);
    }
}
