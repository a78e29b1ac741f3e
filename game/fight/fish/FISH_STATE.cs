/// <summary>
/// Steps of a fish's fight; FishCtrl compares ranges, such as Landing to PostHanging, so the order
/// matters.
/// </summary>
public enum FISH_STATE
{
    InvalidState = -1,
    Ready, Idle, Hooking, RunAway, PreFighting, Fighting, PreJumping, Jumping, PostJumping, PreLanding, Struggling,
    Landing, Lifting, WhiteOut, Hanging, PostHanging,
    LineBreaking, Teasing, TeasingRecursive, TeasingPreJump, TeasingJump, TeasingPostJump, Retry, GiveUp, Flee, PostFlee, NamedPreLineBreaking,
}
