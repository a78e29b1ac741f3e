// SOON
public enum CASTING_SUCCESS_STATE { Normal, Great, Perfect, Retry }

public class SubCtrl_CastPower : Component
{
    /// <summary>
    /// Starts as Normal, the enum's zero value, until a caller sets it.
    /// </summary>
    public CASTING_SUCCESS_STATE State_Success { get; set; }
}
