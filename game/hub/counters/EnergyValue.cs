/// <summary>The energy counter. Gifts may lift the energy above its cap.</summary>
public class EnergyValue : RoleValue
{
    public override void ChangeValue() => Show(TUI_WorldSphere.sm_bChristmasActivities
        ? $"{UserInfo.UserData.m_nChristmasEnergy}/{UserInfo.DefaultChristmasEnergy}"
        : $"{UserInfo.UserData.m_nEnergy}/{UserInfo.DefaultEnergy}");

    protected override void OnBtnEvt(Node go) => OpenShop(BuyType.Energy);
}
