/// <summary>What a purchase in the gold shop has brought. Show it, then fill it in.</summary>
public abstract class GoldPrompt : StorePopup
{
    const int Depth = 60;
    const float UnfoldSeconds = 0.1f;

    public Label countLabel;
    /// <summary>The body, which unfolds sideways.</summary>
    public Node tf;
    public OnclickEnhance btnClose;

    protected override void OnCreated()
    {
        base.OnCreated();
        bDestroyOnClose = true;
        btnClose.onClick = _ => Out();
    }

    public void Show()
    {
        Appear(Depth);
        tf.Scale = new(0, 1, 1);
        tf.ScaleTo(1, UnfoldSeconds);
    }
}
