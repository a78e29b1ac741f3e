/// <summary>Values for those who work on the game. It also starts the log.</summary>
public sealed class FishDemoCtrl : SingletonComponent<FishDemoCtrl>
{
    /// <summary>Above 0, in a debug build, every fish has these hit points.</summary>
    public float overrideFishHP = -1;
    /// <summary>Where there are videos, one comes with every so many upgrades.</summary>
    public int forceVideoLevel = 3;
    /// <summary>The id of a place that the game opens at, whatever the player's level.</summary>
    public string? startPlace;
    /// <summary>The sign-in does not open by itself, for scripts that are about something else.</summary>
    public static bool skipSignIn;

    /// <summary>Stretches what is laid out for 640 by 1136 over the whole screen.</summary>
    public static Vector3 UISCALE => (float)Screen.Width / Screen.Height / (640 / 1136f) is var wider && wider >= 1 ? new(wider, 1, 1) : new(1, 1 / wider, 1);

    protected override void OnCreated()
    {
        base.OnCreated();
        OutLog.InitLogger();
    }
}
