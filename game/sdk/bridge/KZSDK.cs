/// <summary>The publisher's own ads, for the older stores that bring none. Its reply comes to the boot node.</summary>
public sealed class KZSDK : Component
{
    static readonly ActivityClient publisher = new(typeof(KZSDK)) { IsInEveryBuild = true };

    public static void InitAd() => publisher.Call("InitAd");
    public static void ShowADWin() => publisher.Call("ShowADWin");
    public static void ShowADInterval() => publisher.Call("ShowADInterval");
    public static void ShowADBanner() => publisher.Call("ShowADBanner");
    public static void RemoveADBanner() => publisher.Call("RemoveADBanner");
    public static void ShowAdVideo(Action<int>? action) => publisher.ShowVideo("adVideoShow", action);

    public void ShowAdVideoCallback(string result) => publisher.VideoEnded(result);
}
