namespace Partner;

/// <summary>The game hides the phone's bars; that is only heard.</summary>
public sealed class SystemBars : Party
{
    protected internal override void Open() => Partners.OnPhone("decorView", "setSystemUiVisibility");
}
