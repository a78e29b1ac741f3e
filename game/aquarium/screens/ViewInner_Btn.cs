/// <summary>The two ways to sell many fish, at the foot of the tank's list.</summary>
public sealed class ViewInner_Btn : IViewInner
{
    public OnclickEnhance btnSallBig, btnSallAll;

    public void Show() => ViewEffectCtrl.Show_TinyA2(this);

    public void GoOut() => ViewEffectCtrl.Close_TinyA2(this);

    protected override void OnCreated()
    {
        base.OnCreated();
        btnSallBig.onClick = _ => Sell(onlyGrown: true);
        btnSallAll.onClick = _ => Sell(onlyGrown: false);
    }

    static void Sell(bool onlyGrown)
    {
        SingleView<ViewTiny_SaleAll>.Instance.Init(onlyGrown);
        SingleView<ViewTiny_SaleAll>.Instance.Open();
        ViewInner_InAqua.Instance.CloseButtonClick();
    }
}
