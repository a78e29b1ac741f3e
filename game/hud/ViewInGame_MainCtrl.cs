// SOON
public enum REEL_STATE { Nil, Ready, ReadyToCast, Pointer_Show, Pointer_Hit, Cast_Ok, Casting, HitWater, Hooking, Active, Retry = 21 }
public enum MAIN_PANEL_CTRL { LineBreak, LeftDir, RightDir, StunDir, ReelEffect }

public class ViewInGame_MainCtrl : Component
{
    public REEL_STATE m_eReelState;
    /// <summary>
    /// Stores the state as given, without checking the order of states.
    /// </summary>
    public void SetState(REEL_STATE state) => m_eReelState = state;
    public void Show(MAIN_PANEL_CTRL eDir, bool bShow) { }
    public void ResetReelPosition() { }
    public void ActiveReelEffect(bool bActive) { }
    /// <summary>
    /// The null! only quiets the compiler: the field is null until something assigns it, so it must
    /// be set before anyone reads it.
    /// </summary>
    public Widget m_sprReelIcon = null!;
    public void Ready() { }
    public void ReadyBtnClick() { }
    public void ResetIt() { }
    public void TweenReelActive(bool active) { }
    public float GetReelRotAngle() => 0;
    public float GetReelTotRotAngle() => 0;
}
