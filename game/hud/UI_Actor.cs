/// <summary>Switches the effects and the message strip as the match moves on.</summary>
public sealed class UI_Actor : Component
{
    /// <summary>The last state that the match has told.</summary>
    public static UI_STATE_INGAME m_stateInGame;

    ISubscriber? m_subInGameMain;

    /// <summary>Null outside the fishing level.</summary>
    public static UI_Actor? Instance
    {
        get
        {
            // Searches the stage at each call and finds an inactive actor too. If there is none,
            // it logs an error and returns null, so callers must be ready for that.
            var actor = Stage.First<UI_Actor>(inactiveToo: true);
            if (actor == null)
                Journal.Write("演员尚未就绪,少侠别闹！", Severity.Error);
            return actor;
        }
    }

    static UI_InGame_SomeEffectCtrl m_SomeEffectCtrl => UI_InGame.Instance.m_SomeEffectCtrl;
    static SubCtrl_Combo m_ComboCtrl => ViewInner_InGameFighting.Instance.combo;

    public void Init()
    {
        // Subscribes only once, however often Init is called. The handler is simply set again.
        m_subInGameMain ??= EventManager.Subscribe(UIEvent_Actor.INGAME_MAIN);
        m_subInGameMain.Handler = OnUIEvent_InGameMain;
    }

    /// <summary>
    /// Ends the subscription with the component. The null check covers an actor that was destroyed
    /// without Init.
    /// </summary>
    protected override void OnDestroyed() => m_subInGameMain?.Unsubscribe();

    /// <summary>
    /// The first argument must be the new state. It is recorded in every case, but only the states
    /// listed below touch the effects and the strip.
    /// </summary>
    static void OnUIEvent_InGameMain(object[] args)
    {
        m_stateInGame = (UI_STATE_INGAME)args[0];
        switch (m_stateInGame)
        {
            case UI_STATE_INGAME.Idle or UI_STATE_INGAME.Retry:
                m_SomeEffectCtrl.Idle();
                m_ComboCtrl.Idle();
                break;
            // A strike only pops up its message. The combo strip stays as Idle left it.
            case UI_STATE_INGAME.Hooking:
                m_SomeEffectCtrl.Action_Popup_FishStrike();
                break;
            case UI_STATE_INGAME.Success or UI_STATE_INGAME.Fail:
                m_ComboCtrl.InActive();
                m_SomeEffectCtrl.InActive();
                break;
        }
    }
}
