/// <summary>The phone's vibration class.</summary>
public static class Helper1
{
    const string jc = "vuv.uvurude.zuzeveridadodir.AndroidHelper";

    public static void Vibrate1(long milliseconds) => Call("vibrate", milliseconds);
    public static void VibratePattern(long[] pattern, int repeat) => Call("VibratePattern", pattern, repeat);
    public static void vibrateCancel() => Call("vibrateCancel");

    static void Call(string method, params object?[] args)
    {
        try { Phone.Call(jc, method, args); }
        catch (Exception) { /* A phone that will not shake is no reason to stop a fight. */ }
    }
}
