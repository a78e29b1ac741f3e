/// <summary>The jewel counter.</summary>
public class JewelValue : RoleValue
{
    public override void ChangeValue() => Show(VemuUtil.GetJewelI32(Player.m_nJewel));

    protected override void OnCreated()
    {
        base.OnCreated();
        // Without a store nobody sells jewels.
        if (m_tmContent.Find("plus") is var plus && plus != null)
            plus.Active = HttpPaymentCtrl.HasStore;
    }

    protected override void OnBtnEvt(Node go) => OpenShop(BuyType.Jewel);
}
