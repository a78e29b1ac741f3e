namespace Partner;

/// <summary>The phone shakes; that is only heard.</summary>
public sealed class Vibration : Party
{
    protected internal override void Open() => Partners.OnPhone(Partners.AnyTarget, "vibrate VibratePattern vibrateCancel");
}
