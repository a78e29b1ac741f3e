/// <summary>The tray's cell for a drink.</summary>
public sealed class DrugItem : TrayCell
{
    /// <summary>The plus that invites the player to fill the slot.</summary>
    public Node m_ShadowIcon;

    public void Show(GeneralProp? drink)
    {
        var row = drink is { m_nCount: > 0 } ? PropCommon.GetPropOther(drink.m_strPropID) : null;
        SetEquipIt(row?.m_strIcon, row?.m_nStar ?? 0, idle: TUI_WorldSphere.sm_bChallenge);
        m_duration.Text = row == null ? "" : VemuUtil.Times(drink!.m_nCount);
        m_ShadowIcon.Active = row == null;
    }
}
