// SOON
public enum POWER_STATE { Invalid = -1, Idle, Increase, Decrease, Full, WaitForUnlock, WaitForFire, FireOn, Enable, End }

/// <summary>
/// Holds no state: the dizzy state reads Idle whatever was set, and TensionValueTo leaves
/// everything as it is.
/// </summary>
public class SubCtrl_Tension : Component
{
    public bool IsStunActive => false;
    public POWER_STATE GetDizzyState() => POWER_STATE.Idle;
    public void SetDizzyState(POWER_STATE s) { }
    public void TensionValueTo(float ratio) { }
}
