/// <summary>The jewel counter.</summary>
public class JewelValue : RoleValue
{
    public override void ChangeValue() => Show(VemuUtil.GetJewelI32(UserInfo.UserData.m_nJewel));

    protected override void OnBtnEvt(Node go) => OpenShop(BuyType.Jewel);
}
