/// <summary>
/// Values index RodCtrl's update table; HoldsFish needs Straighten to PostJerking contiguous.
/// </summary>
public enum ROD_STATE
{
    Nil = -1,
    Ready, Idle, WindUp, Casting, PostCasting, Waiting, Hooking, Pulling, Landing, LineBreaking,
    Straighten, Vibrating, PostVibrating, ContinuePulling, ReleasePulling, Jerking, PostJerking, Retry,
}
