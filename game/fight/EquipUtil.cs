public static class EquipUtil
{
    const float LessonDamage = 500;

    /// <summary>Works out the match's tackle values from the loadout; the tension starts at half of what the line bears.</summary>
    public static void SetEquipInfo()
    {
        var loadout = EquipInfo.GetCurEquip;
        var rod = EquipInfo.GetCurProp(PropType.PT_Rod) as PropData_Rod ?? PropCommon.GetPropRod(PropCommon.StarterRod)!;
        // The fight divides by what the line bears, so an empty slot counts as the starter line.
        var line = EquipInfo.GetCurProp(PropType.PT_Line) as PropData_Line ?? PropCommon.GetPropLine(PropCommon.StarterLine)!;
        bool inLesson = TUI_WorldSphere.sm_BaseTutorial || TUI_WorldSphere.sm_bTutorial || TUI_WorldSphere.sm_bTutorialGuide;
        int level = Player.m_nLevel;
        float damage = inLesson ? LessonDamage : GameData.GetLevelBonusDamage(level) + EquipInfo.ChipHit + loadout.m_nRodBaseDMG + loadout.m_nReelBaseDMG;

        EquipInfo.m_fOverTensTime = 0;
        EquipInfo.m_fTensCount = damage * line.m_fLineTension * EquipData.fTensionConst;
        EquipInfo.m_fCurTensCalc = EquipInfo.m_fTensCount / 2;
        EquipInfo.m_fPower = Math.Max(damage * line.m_fLineTension, EquipData.fSecPowerMin);

        float strength = Math.Min((EquipInfo.m_fPower - EquipData.fSecPowerMin) / (EquipData.fSecPowerMax - EquipData.fSecPowerMin), 1);
        EquipInfo.m_fShouXianArg = float.Lerp(EquipData.fGearRatioMin, EquipData.fGearRatioMax, strength);
        EquipInfo.m_fTaoPaoArg = float.Lerp(EquipData.fInvGearRatioMin, EquipData.fInvGearRatioMax, strength);
        EquipInfo.m_fRodCastDist = rod.m_fLen;
        EquipInfo.m_fLineTotalLen = (int)line.m_fLen + GameData.GetLevelBonusLength(level);
    }
}
