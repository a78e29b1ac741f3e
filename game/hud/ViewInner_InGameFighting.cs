// SOON
public enum FISHINFO_STATE { Nil, In, Out, Down }
public enum LINE_STYLE { Nil, Up, Down, Shake, End }

public class ViewInner_InGameFighting : Component
{
    public void HpBarState(FISHINFO_STATE s) { }
    public void LineStyle(LINE_STYLE s) { }
}
