/// <summary>What the tackle in use adds up to.</summary>
public class ViewInner_UserBaseInfo : Component
{
    public Label m_lblDamage, m_lblLineLength, m_lblWeightAdd, m_lblRareAdd;

    /// <summary>
    /// Rounds up to a whole number, so 12.1 shows as 13.
    /// </summary>
    protected static long Damage => (long)MathF.Ceiling(EquipInfo.CurrSelfDamage);

    protected override void OnEnabled()
    {
        // Draws at once, because changes made while the view was disabled were not reported to it.
        // OnDisabled must remove the same handler.
        UpdateInfo();
        EquipInfo.RegisterRefreshEvt(UpdateInfo);
    }

    protected override void OnDisabled() => EquipInfo.RemoveRefreshEvt(UpdateInfo);

    public virtual void UpdateInfo()
    {
        var loadout = EquipInfo.GetCurEquip;
        m_lblDamage.Text = $"{Damage:n0}";
        m_lblLineLength.Text = LocalizationFish.GetLengthOfLineDistanceInt(loadout.m_nLineBaseLen + GameData.GetLevelBonusLength(Player.m_nLevel));
        // The rod and reel's share is a fraction, the others are already percentages: 0.05 * 100 +
        // 3 + 2 gives "10%".
        m_lblWeightAdd.Text = $"{loadout.m_fRodReelWeightAdd * 100 + loadout.m_fLureWeightAdd + loadout.m_fBreadWeightAdd:0.#}%";
        m_lblRareAdd.Text = $"{loadout.m_fBreadRare + loadout.m_fLureRareAdd + loadout.m_fRodReelRareAdd * 100:0.#}%";
    }
}
