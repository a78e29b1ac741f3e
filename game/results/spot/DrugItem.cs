/// <summary>The tray's cell for a drink.</summary>
public sealed class DrugItem : TrayCell
{
    /// <summary>The plus that invites the player to fill the slot.</summary>
    public Node m_ShadowIcon;
    /// <summary>Stands in its place while neither the bag nor the shop has a drink for the player.</summary>
    public Node m_goLock;
    public Label m_lblLockLevel;

    /// <summary>From here on the shop sells drinks.</summary>
    static int FirstLevel => PropCommon.m_listPropOther.Where(row => row.m_nGoldBuy > 0 && IsDrink(row.m_strID)).Min(row => row.m_nLv);
    static bool HasOne => Player.m_listProp.Exists(item => item.m_nCount > 0 && IsDrink(item.m_strPropID)
        && PropCommon.GetPropOther(item.m_strPropID)?.m_nLv <= Player.m_nLevel && !Player.m_EquipOnEquip.DrinkUIDs.Contains(item.m_nPropUID));

    static bool IsDrink(string id) => UserInfo.SlotKindOf(id) == PropType.PT_Drug;

    public void Show(GeneralProp? drink)
    {
        var row = drink is { m_nCount: > 0 } ? PropCommon.GetPropOther(drink.m_strPropID) : null;
        SetEquipIt(row?.m_strIcon, row?.m_nStar ?? 0, idle: TUI_WorldSphere.sm_bChallenge);
        m_duration.Text = row == null ? "" : VemuUtil.Times(drink!.m_nCount);
        int opens = FirstLevel;
        m_goLock.Active = row == null && Player.m_nLevel < opens && !HasOne;
        m_lblLockLevel.Text = LocalizationFish.Get("_LvShow", opens);
        m_ShadowIcon.Active = row == null && !m_goLock.Active;
    }
}
