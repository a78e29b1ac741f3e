/// <summary>
/// One cast after the other: ready, cast, wait, hook, run-away, fight, and its end.
/// Rod, camera, fish and screens move it on through <see cref="SETCurrent"/>.
/// </summary>
public sealed partial class InGameStateCtrl : SingletonClass<InGameStateCtrl>
{
    /// <summary>Seconds after which a state that waits for nobody counts as stuck.</summary>
    const float Patience = 15;

    /// <summary>
    /// Indexed by the state's number, so Retry must stay the highest one or the size must follow.
    /// States that the constructor leaves out, such as Init, keep an empty entry and do nothing.
    /// </summary>
    readonly Handlers[] handlers = new Handlers[(int)STATE_INGAME.Retry + 1];
    /// <summary>
    /// Enter sets it back to zero, and so does each Update in which the match waits for the player.
    /// </summary>
    float secondsUnattended;

    readonly record struct Handlers(ActionDefault? Enter = null, ActionDefault? Frame = null, ActionDefault? Exit = null);

    public static STATE_INGAME GETCurrent { get; private set; } = STATE_INGAME.Nil;

    /// <summary>Also the current state is left and entered anew.</summary>
    public static STATE_INGAME SETCurrent
    {
        set => Instance.Enter(value);
    }

    static InGameCoreCtrl _InGamCoreCtrl => InGameCoreCtrl.Instance;
    static ViewInGame_MainCtrl m_mainCtrl => InGameUICtrl.GetCtrl_Main;
    static SubCtrl_Tension m_tensionCtrl => InGameUICtrl.GetCtrl_Tension;
    static ViewInner_InGameFighting Gauges => InGameUICtrl.InGameFighting;
    static ViewInner_InGameAction Spot => InGameUICtrl.InGameAction;

    Handlers Current => HandlersOf(GETCurrent);

    /// <summary>
    /// States missing here, such as Waiting or Braking, must move on within Patience, unless the
    /// result is on show; otherwise Update calls Recover.
    /// </summary>
    static bool WaitsForPlayer =>
        GETCurrent is STATE_INGAME.Ready or STATE_INGAME.Fighting or STATE_INGAME.LineBreakingNoti || UI_InGame.Instance.ShowsResult;

    public InGameStateCtrl()
    {
        handlers[(int)STATE_INGAME.Ready] = new(EnterReady, UpdateReady);
        handlers[(int)STATE_INGAME.Casting] = new(EnterCasting);
        handlers[(int)STATE_INGAME.Waiting] = new(EnterWaiting, UpdateWaiting, ExitWaiting);
        handlers[(int)STATE_INGAME.Loading] = new(EnterLoading);
        handlers[(int)STATE_INGAME.Hooking] = new(EnterHooking, UpdateHooking);
        // The "Breaking" pair belongs to Braking, the run of the hooked fish; a snapped line has
        // EnterLineBreaking.
        handlers[(int)STATE_INGAME.Braking] = new(EnterBreaking, UpdateBreaking);
        handlers[(int)STATE_INGAME.Fighting] = new(EnterFighting, UpdateFighting, ExitFighting);
        handlers[(int)STATE_INGAME.Landing] = new(EnterLanding, Exit: ExitLanding);
        handlers[(int)STATE_INGAME.PostLanding] = new(Frame: UpdatePostLanding);
        handlers[(int)STATE_INGAME.LineBreaking] = new(EnterLineBreaking);
        handlers[(int)STATE_INGAME.LineBreakingNoti] = new(EnterLineBreakingNoti);
        handlers[(int)STATE_INGAME.Retry] = new(EnterRetry);
    }

    public void Enter(STATE_INGAME next)
    {
        // The old state's exit action still sees the old GETCurrent.
        Exit(GETCurrent);
        // Set before the entry action, which may read it: PlaceLine, called by EnterFighting,
        // raises the line only if Fighting is already current. An entry action may also call Enter
        // itself, so the state can differ from "next" on return.
        GETCurrent = next;
        secondsUnattended = 0;
        Current.Enter?.Invoke();
    }

    /// <summary>Does what leaving that state brings with it, and leaves none.</summary>
    public void Exit(STATE_INGAME state) => HandlersOf(state).Exit?.Invoke();

    public void Update()
    {
        secondsUnattended = WaitsForPlayer ? 0 : secondsUnattended + Clock.Delta;
        // At 14.99 s a frame of 0.02 s gives 15.01 and triggers recovery, which replaces that
        // frame's action.
        if (secondsUnattended > Patience)
            Recover();
        else
            Current.Frame?.Invoke();
    }

    /// <summary>
    /// Nil is -1 and would fall outside the array; it gets an empty set of actions instead.
    /// </summary>
    Handlers HandlersOf(STATE_INGAME state) => state == STATE_INGAME.Nil ? default : handlers[(int)state];

    void Recover()
    {
        // Written first, because Enter below overwrites the state that the message names.
        Journal.Write($"The match stood in {GETCurrent} for {Patience} s and returns to Ready.", Severity.Error);
        _InGamCoreCtrl.Resume();
        _InGamCoreCtrl.m_SceneObject.Blurred = false;
        _InGamCoreCtrl.m_ParticleCtrl.StopAll();
        InGameCoreCtrl.SafeStopAllEffectSound();
        EndFight();
        Enter(STATE_INGAME.Ready);
        // EndFight has put the reel away, so it is brought back last.
        m_mainCtrl.TweenReelActive(true);
    }

    static void Announce(UI_STATE_INGAME state) => EventManager.Notify(UIEvent_Actor.INGAME_MAIN, state);
}
