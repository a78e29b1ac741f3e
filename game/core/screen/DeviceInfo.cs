/// <summary>What the model and the shape of the screen tell about a notch.</summary>
public static class DeviceInfo
{
    static readonly string[] tallWithoutNotch = ["OPPO R11s", "vivo X20A", "16 X"];

    public static string CurrentDeviceModel() => Device.Model;
    /// <summary>The height in percent of the width.</summary>
    public static int CurrentScreenRatio() => Screen.Height * 100 / Screen.Width;
    public static bool Flag_ExternScreen() => isLiuHai(Screen.Width, Screen.Height);

    /// <summary>A screen at least twice as high as wide is taken to have one.</summary>
    public static bool isLiuHai(int width, int height) => width > 0 && height / width > 1;
    public static bool isNotLiuHai(string? model = null) => tallWithoutNotch.Any((model ?? CurrentDeviceModel()).Contains);
}
