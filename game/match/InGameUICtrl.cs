// SOON
public class InGameUICtrl
{
    public static SubCtrl_CastPower GetCtrl_CastPower { get; } = new();
    public static ViewInGame_MainCtrl GetCtrl_Main { get; } = new();
    public static SubCtrl_Tension GetCtrl_Tension { get; } = new();
    public static ViewInner_InGameFighting InGameFighting { get; } = new();
    public static UI_InGame_SomeEffectCtrl GetCtrl_SomeEffect { get; } = new();
    public static ViewInGame_Success GetCtrl_Success { get; } = new();
    public static ViewInGame_FailV2 GetCtrl_Fail { get; } = new();
}
