/// <summary>The sum of all that a loadout's items, their upgrades and their extra attributes give.</summary>
public class EquipAbilityInfo
{
    /// <summary>Share of the tackle's skill damage that a strike deals.</summary>
    const float StrikeShare = 0.35f;

    /// <summary>Damage at the item's upgrade level, and damage without upgrades.</summary>
    public int m_nRodBaseDMG, m_nRodBaseDMGNoUPG, m_nReelBaseDMG, m_nReelBaseDMGNoUPG;

    // Shares of the damage without upgrades: always, by water, by night (Skylight) and day (Raysun), by the fish's size, for the two strikes.
    public float m_fRodAdditionDMG, m_fRodOceanDMG, m_fRodLakeDMG, m_fRodRiverDMG, m_fRodSkylightDMG, m_fRodRaysunDMG;
    public float m_fRodLittleFishDMG, m_fRodBigFishDMG, m_fRodDragDMG, m_fRodStunDMG;
    public float m_fReelAdditionDMG, m_fReelOceanDMG, m_fReelLakeDMG, m_fReelRiverDMG, m_fReelSkylightDMG, m_fReelRaysunDMG;
    public float m_fReelLittleFishDMG, m_fReelBigFishDMG, m_fReelDragDMG, m_fReelStunDMG;

    // Of rod and reel, as fractions.
    public float m_fNormalSkillRatio, m_fNormalGold, m_fNormalExp;
    public float m_fRodRareAdd, m_fReelRareAdd, m_fRodReelRareAdd, m_fRodWeightAdd, m_fReelWeightAdd, m_fRodReelWeightAdd;

    public float m_fLineBaseTension;
    public int m_nLineBaseLen;

    // Of the lure and the drinks, in percent.
    public float m_fLureRareAdd, m_fLureWeightAdd;
    public float m_fBreadDMG, m_fBreadAssignAddDMG, m_fBreadAddRatio, m_fBreadRare, m_fBreadWeightAdd, m_fBreadGold, m_fBreadExp;

    /// <summary>What the power skill strikes with, and what tackle adds to the sideways pull.</summary>
    public float StunStrike => Strike(m_fRodStunDMG, m_fReelStunDMG);
    public float DragStrike => Strike(m_fRodDragDMG, m_fReelDragDMG);

    /// <summary>The power of the rod or of the reel as the player reads it: with its upgrades, and the attribute that always counts.</summary>
    public int PowerOf(PropType kind) => kind == PropType.PT_Rod
        ? m_nRodBaseDMG + (int)MathF.Ceiling(m_nRodBaseDMGNoUPG * m_fRodAdditionDMG)
        : m_nReelBaseDMG + (int)MathF.Ceiling(m_nReelBaseDMGNoUPG * m_fReelAdditionDMG);

    /// <summary>The item alone: its own values do not depend on the rest of the loadout.</summary>
    public static EquipAbilityInfo Of(StoreBaseItem item)
    {
        var alone = new EquipAbilityInfo();
        alone.EquipItem(item);
        return alone;
    }

    public void EquipItem(StoreBaseItem item) => EquipProp(PropCommon.TryData(item.m_strPropID), item.m_strPropAttr, item.m_nUpg);

    /// <summary>Adds one equipped item; attributes and upgrade count only for rods and reels.</summary>
    public void EquipProp(PropData? row, string attr, int upgrade)
    {
        switch (row)
        {
            case PropData_Rod:
                (m_nRodBaseDMG, m_nRodBaseDMGNoUPG) = (PropCommon.CalcPropUpgDMG(row, upgrade), PropCommon.CalcPropUpgDMG(row, 0));
                AnalysisEquipAttr(attr, isRod: true);
                break;
            case PropData_Reel:
                (m_nReelBaseDMG, m_nReelBaseDMGNoUPG) = (PropCommon.CalcPropUpgDMG(row, upgrade), PropCommon.CalcPropUpgDMG(row, 0));
                AnalysisEquipAttr(attr, isRod: false);
                break;
            case PropData_Lure lure:
                (m_fLureRareAdd, m_fLureWeightAdd) = (lure.m_fFishRareAdd, lure.m_fFishWeightAdd);
                break;
            case PropData_Line line:
                (m_fLineBaseTension, m_nLineBaseLen) = (line.m_fLineTension, (int)line.m_fLen);
                break;
            case PropData_Other drink:
                AddDrink(drink);
                break;
        }
    }

    public void AnalysisEquipAttr(string attr, bool isRod)
    {
        foreach (var option in PropCommon.AnalysisExtraAttr(attr, false))
            AddOption(option._key, option.m_extraAttrVal, isRod);
    }

    float Strike(float rod, float reel) => (m_nRodBaseDMGNoUPG * rod + m_nReelBaseDMGNoUPG * reel) * StrikeShare;

    void AddOption(string code, float value, bool isRod)
    {
        ref float Own(ref float rod, ref float reel) => ref isRod ? ref rod : ref reel;
        _ = code switch
        {
            "D_" => Own(ref m_fRodAdditionDMG, ref m_fReelAdditionDMG) += value,
            "M1" => Own(ref m_fRodOceanDMG, ref m_fReelOceanDMG) += value,
            "M2" => Own(ref m_fRodLakeDMG, ref m_fReelLakeDMG) += value,
            "M3" => Own(ref m_fRodRiverDMG, ref m_fReelRiverDMG) += value,
            "MS" => Own(ref m_fRodSkylightDMG, ref m_fReelSkylightDMG) += value,
            "MR" => Own(ref m_fRodRaysunDMG, ref m_fReelRaysunDMG) += value,
            "Ds" => Own(ref m_fRodLittleFishDMG, ref m_fReelLittleFishDMG) += value,
            "Dl" => Own(ref m_fRodBigFishDMG, ref m_fReelBigFishDMG) += value,
            "DJ" => Own(ref m_fRodDragDMG, ref m_fReelDragDMG) += value,
            "Du" => Own(ref m_fRodStunDMG, ref m_fReelStunDMG) += value,
            "R_" => m_fRodReelRareAdd += Own(ref m_fRodRareAdd, ref m_fReelRareAdd) = value,
            "B_" => m_fRodReelWeightAdd += Own(ref m_fRodWeightAdd, ref m_fReelWeightAdd) = value,
            "U_" => m_fNormalSkillRatio += value,
            "G_" => m_fNormalGold += value,
            "X_" => m_fNormalExp += value,
            _ => 0,
        };
    }

    void AddDrink(PropData_Other drink)
    {
        m_fBreadDMG += drink.m_fDrugDMG;
        m_fBreadAssignAddDMG += drink.m_fDrugAssignDMG;
        m_fBreadAddRatio += drink.m_fDrugStun;
        m_fBreadRare += drink.m_fDrugRare;
        m_fBreadWeightAdd += drink.m_fDrugSize;
        m_fBreadGold += drink.m_fDrugGold;
        m_fBreadExp += drink.m_fDrugExp;
    }
}
