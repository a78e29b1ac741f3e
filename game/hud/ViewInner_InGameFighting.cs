// SOON
public enum FISHINFO_STATE { Nil, In, Out, Down }
public enum LINE_STYLE { Nil, Up, Down, Shake, End }

public class ViewInner_InGameFighting : IViewInner
{
    public void HpBarState(FISHINFO_STATE s) { }
    public void LineStyle(LINE_STYLE s) { }
    public static ViewInner_InGameFighting Instance => SingleView<ViewInner_InGameFighting>.Instance;
    public SubCtrl_Tension tension = null!;
    public SubCtrl_TensionCaution tensionCaution = null!;
    public void JudgeState_ActiveTopBar(bool active) { }
    public void Msg_Combo(FIGHTING_MSG msg) { }
}

public enum Tension_CautionState { Nil, Safety, Low, High, Out }
public enum LeftOrRight { Null, Left, Right, Expend }
public enum UI_STATE_INGAME { Idle, Hooking = 4, Fighting, Success, Fail, Retry = 9 }

public class SubCtrl_TensionCaution : Component
{
    public void JudgeState(Tension_CautionState s) { }
}

public class ViewInGame_CountDown : Component
{
    public void StartCounting() { }
    public void ResetIt() { }
}

public class UI_Actor : Component
{
    public void Init() { }
}

public class ViewTiny_GamePause : IView_Tiny
{
    public void Show() { }
}

public class ProtectPlayer3
{
    public static ProtectPlayer3 Instance => new();
    public void Show(LeftOrRight side) { }
}
