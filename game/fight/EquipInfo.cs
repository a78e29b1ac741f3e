/// <summary>The player's loadout as the match sees it, and the tackle's values in the running fight.</summary>
public static class EquipInfo
{
    /// <summary>What the line bears, what is on it now, and the share of the two.</summary>
    public static float m_fTensCount, m_fCurTensCalc, m_fCurTensRate;
    /// <summary>Seconds at full tension without a break.</summary>
    public static float m_fOverTensTime;
    /// <summary>While set, the tension is drawn towards m_fLoseTensVal and does not follow the reel.</summary>
    public static bool m_bLoseTens;
    public static float m_fLoseTensVal;
    public static float m_fPower;
    /// <summary>The factors of reeling in and of escaping: of the loadout, and of the fish on the hook.</summary>
    public static float m_fShouXianArg, m_fTaoPaoArg, m_fReelDist, m_fInvReelDist;
    public static float m_fRodCastDist, m_fCurCastedDist = 10, m_fLineTotalLen;
    /// <summary>Turns a second while the reel button is held.</summary>
    public static float m_fReelSpeed = 3;
    /// <summary>The one number that tells the player how strong the loadout is.</summary>
    public static float CurrSelfDamage;

    public static EquipAbilityInfo m_lastEquipAttrSet = new();
    static readonly SaveData_EquipOnEquip m_lastEquipment = new();

    public static event ActionDefault? EvtRefreshEquipAttr;

    /// <summary>Follows a change of slots by itself. After an upgrade or a refit, call <see cref="ResetEquipAttrSet"/>.</summary>
    public static EquipAbilityInfo GetCurEquip
    {
        get
        {
            if (!m_lastEquipment.HoldsSameAs(Slots))
                ResetEquipAttrSet();
            return m_lastEquipAttrSet;
        }
    }

    public static PropData_Other[] GetCurDrugProps =>
        [.. Slots.DrinkUIDs.Select(uid => PropCommon.GetPropOther(User.GetProp(uid)?.m_strPropID)).OfType<PropData_Other>()];

    public static string m_strLastRodID => Slots.m_strLastRodID;
    public static string m_strLastReelID => Slots.m_strLastReelID;
    public static string m_strLastLureID => Slots.m_strLastBaitID;
    public static string m_strLastLineID => Slots.m_strLastLineID;

    /// <summary>What the championship chips add to the damage.</summary>
    public static int ChipHit => Player.chipBaseHit + (ChipData.isChipUse ? Player.chipExtraHit : 0);

    static SaveData_EquipOnEquip Slots => Player.m_EquipOnEquip;

    public static void RegisterRefreshEvt(ActionDefault handler) => EvtRefreshEquipAttr += handler;

    public static void RemoveRefreshEvt(ActionDefault handler) => EvtRefreshEquipAttr -= handler;

    /// <summary>The row of the equipped rod, reel, lure or line.</summary>
    public static PropData? GetCurProp(PropType type) =>
        Equipped(type) is { } item && PropCommon.IsExistProp(type, item.m_strPropID) ? PropCommon.GetPropItem(type, item.m_strPropID) : null;

    public static string GetCurEquipAttr(PropType type) => Equipped(type)?.m_strAttr ?? "";

    public static int GetCurEquipUPG(PropType type) => Equipped(type)?.m_nUpgrade ?? 0;

    public static void ResetEquipAttrSet()
    {
        m_lastEquipAttrSet = Loadout();
        m_lastEquipment.EquipSelf(Slots);
        ReCalcuSelfDamage();
        EvtRefreshEquipAttr?.Invoke();
    }

    public static void RefreshUserDamage() => ReCalcuSelfDamage();

    public static void ReCalcuSelfDamage()
    {
        CurrSelfDamage = PowerOf(GetCurEquip);
        AchievementInfo.RefreshAchvDamageUp((int)CurrSelfDamage);
    }

    /// <summary>What the number would be with this rod, reel or line in hand.</summary>
    public static float PowerWith(StoreBaseItem item) => PowerOf(Loadout(item));

    /// <param name="instead">Takes the place of what is equipped of its kind.</param>
    static EquipAbilityInfo Loadout(StoreBaseItem? instead = null)
    {
        var loadout = new EquipAbilityInfo();
        foreach (var kind in (PropType[])[PropType.PT_Rod, PropType.PT_Reel, PropType.PT_Line, PropType.PT_Lure])
            if (instead != null && kind == (PropType)instead.m_viewItemType)
                loadout.EquipItem(instead);
            else
                loadout.EquipProp(GetCurProp(kind), GetCurEquipAttr(kind), GetCurEquipUPG(kind));
        foreach (var drink in GetCurDrugProps)
            loadout.EquipProp(drink, "", 0);
        return loadout;
    }

    static float PowerOf(EquipAbilityInfo loadout)
    {
        float damage = GameData.GetLevelBonusDamage(Player.m_nLevel) + loadout.m_nRodBaseDMG + loadout.m_nReelBaseDMG;
        if (loadout.m_fLineBaseTension > 0)
            damage *= loadout.m_fLineBaseTension * 1000;
        damage += Math.Max(loadout.m_fBreadDMG, 0) / 100 * damage;
        damage += Math.Max(loadout.m_fRodAdditionDMG, 0) * loadout.m_nRodBaseDMGNoUPG;
        damage += Math.Max(loadout.m_fReelAdditionDMG, 0) * loadout.m_nReelBaseDMGNoUPG;
        return damage + ChipHit;
    }

    static GeneralProp? Equipped(PropType type) => Slots.UidOf(type) is not 0 and var uid ? User.GetProp(uid) : null;
}
