/// <summary>The energy counter. Gifts may lift the energy above its cap. At Christmas it counts red caps, which no shop sells.</summary>
public class EnergyValue : RoleValue
{
    bool showsCaps;

    public override void ChangeValue()
    {
        if (showsCaps != TUI_WorldSphere.sm_bChristmasActivities)
            ShowCaps(!showsCaps);
        Show(showsCaps
            ? $"{Player.m_nChristmasEnergy}/{UserInfo.DefaultChristmasEnergy}"
            : $"{Player.m_nEnergy}/{UserInfo.DefaultEnergy}");
    }

    protected override void OnBtnEvt(Node go) => OpenShop(BuyType.Energy);

    void ShowCaps(bool caps)
    {
        showsCaps = caps;
        m_tmContent.Get<Sprite>("icon").SpriteName = caps ? "art/red-cap" : "icons/energy";
        if (m_btnToEvt != null)
            m_tmContent.Find("plus").Active = m_btnToEvt.col.Enabled = !caps;
    }
}
