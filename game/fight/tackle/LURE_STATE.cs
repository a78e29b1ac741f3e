/// <summary>
/// From Ready on, values index LureCtrl's update table, in its order.
/// </summary>
public enum LURE_STATE { InvalidState = -1, Ready, Idle, Casting, PostCasting, EmitParticle, Waiting, StopAnimate, Retry }
