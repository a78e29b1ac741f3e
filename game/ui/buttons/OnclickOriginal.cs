/// <summary>The button for cells of a list: a touch that scrolled the list is no click.</summary>
public class OnclickOriginal : ClickDad, IClickHandler
{
    public static OnclickOriginal Get(Node go) => go.GetOrAdd<OnclickOriginal>();

    public void OnClick()
    {
        ClickJudge();
        OnDoubleClick();
    }
}
