/// <summary>The way from the match to the parts of its screen.</summary>
public static class InGameUICtrl
{
    /// <summary>
    /// Each property asks UI_InGame.Instance anew and stores nothing, so callers get the parts of
    /// the present screen. The screen has to exist before the first call.
    /// </summary>
    public static ViewInGame_MainCtrl GetCtrl_Main => UI_InGame.Instance.m_mainCtrl;
    public static SubCtrl_CastPower GetCtrl_CastPower => UI_InGame.Instance.m_castPower;
    public static ViewInGame_CountDown GetCtrl_CountDown => UI_InGame.Instance.m_CountDownCtrl;
    public static UI_InGame_SomeEffectCtrl GetCtrl_SomeEffect => UI_InGame.Instance.m_SomeEffectCtrl;
    public static ViewInGame_Success GetCtrl_Success => UI_InGame.Instance.m_success;
    public static ViewInGame_FailV2 GetCtrl_Fail => UI_InGame.Instance.m_fail;
    public static ViewInner_InGameAction InGameAction => UI_InGame.Instance.m_actionCtrl;
    public static ViewInner_InGameFighting InGameFighting => UI_InGame.Instance.m_fighingCtrl;
    /// <summary>
    /// The tension gauge and its caution belong to the fighting view, so both are reached through
    /// InGameFighting and depend on that view being set.
    /// </summary>
    public static SubCtrl_Tension GetCtrl_Tension => InGameFighting.tension;
    public static SubCtrl_TensionCaution GetCtrl_TensionCaution => InGameFighting.tensionCaution;
}
