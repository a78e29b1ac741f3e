/// <summary>Where a match stands. Braking is the run of the freshly hooked fish.</summary>
public enum STATE_INGAME
{
    Nil = -1,
    Init,
    FirstReady,
    Ready,
    Casting,
    Waiting,
    Loading,
    Hooking,
    Braking,
    Fighting,
    Landing,
    PostLanding,
    LineBreaking,
    LineBreakingNoti,
    LooseTension,
    Retry,
}
