/// <summary>The daily nudge towards the jewel shop.</summary>
public class ViewTiny_SendDiamond : StorePopup
{
    public static ViewTiny_SendDiamond Instance;

    public OnclickEnhance btnBuy, btnClose;
    /// <summary>When it starts to close.</summary>
    public ActionDefault? ActOut;
    /// <summary>When the player has declined, or has left the shop again.</summary>
    public ActionDefault? callback;

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        btnBuy.onClick = _ => Close(then: OpenShop);
        btnClose.onClick = _ => OnTinyEscape();
    }

    public void Open() => Appear(BaseDepth);

    public override void OnTinyEscape() => Close(then: callback);

    void OpenShop()
    {
        var shop = SingleView<ViewTiny_BuyJewel>.Instance;
        shop.Show();
        shop.m_actFromBoardClose = callback;
    }

    void Close(ActionDefault? then)
    {
        if (!Leave())
            return;
        ActOut?.Invoke();
        then?.Invoke();
    }
}
