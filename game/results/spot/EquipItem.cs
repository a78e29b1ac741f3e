/// <summary>The tray's cell for a rod, reel, line or lure.</summary>
public sealed class EquipItem : TrayCell
{
    public Node m_RedWarning;
    public Label m_upgrade;

    /// <param name="owned">Null when the last one of this id has been used up.</param>
    public void Show(string id, GeneralProp? owned)
    {
        var item = StoreBaseItem.CreateStoreItemData(id);
        bool wears = UserInfo.IsRodOrReel(id);
        bool counted = owned == null ? !wears : item.m_bXiaoHaoPin;
        int count = owned?.m_nCount ?? 0;
        SetEquipIt(item.m_strTuBiao, item.m_nGrade, idle: TUI_WorldSphere.sm_bChallenge && item.m_viewItemType == BagViewItemType.Lure);
        m_duration.Text = !counted ? "" : !wears ? VemuUtil.Times(count) : item.m_bFix ? $"{count}/{item.m_nMaxNaiJiu}" : $"{count}";
        m_upgrade.Text = owned is { m_nUpgrade: > 0 } ? $"+{owned.m_nUpgrade}" : "";
        m_RedWarning.Active = counted && count < 1;
    }
}
