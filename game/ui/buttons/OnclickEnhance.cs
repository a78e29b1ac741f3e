/// <summary>The usual button: it clicks when the finger is lifted over it, however far it has wandered.</summary>
public class OnclickEnhance : ClickDad
{
    public static OnclickEnhance Get(Node go) => go.GetOrAdd<OnclickEnhance>();

    public override void OnPress(bool pressed)
    {
        base.OnPress(pressed);
        if (pressed || col == null || Touches.Under != col)
            return;
        ClickJudge();
        OnDoubleClick();
    }
}
