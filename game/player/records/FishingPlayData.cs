/// <summary>Lifetime counters: for the beginner's help in a fight, and for the achievements.</summary>
public class FishingPlayData : StandardDataBase
{
    /// <summary>Casts outside the tutorial; the first three have their line protected.</summary>
    public int m_nCastingCnt;
    /// <summary>
    /// Saved under t4, apart from the casts, which are under t2; the order of declaration says
    /// nothing about the order of the keys.
    /// </summary>
    public int m_nCatchCnt;

    public int m_nAchv9ComboX110, m_nAchv15ComboX1k, m_nAchvStunSkillX1k, m_nAchvDragX1k, m_nBreakFishViolentCnt;
    public int m_nAchvHookFishX1w, m_nAchvHookLv4FishX5k, m_nDamageUpCnt;
    public int m_nAchvGold100w, m_nBuyGoldCnt, m_nSellEquipGetGoldCnt, m_nPayMoneySucCnt, m_nKingBoxTenSuc, m_nSliverBoxTenSuc;
    public int m_nAchvPutAquaX1k, m_nBuyAquaCnt, m_nRemoveFishCnt;
    /// <summary>
    /// Flags rather than counts: each is stored as a bool under its own key, so there is no partial
    /// progress to read from them.
    /// </summary>
    public bool m_bAchvEquip3StarFish, m_bAchvEquip4StarFish, m_bAchvEquip5StarFish, m_bSecondDayLoginSuc, m_bRotateEarthACirleSuc;

    // The boss of each of the nine places has been put into a tank.
    public bool m_bPutBoss_YINGGUANG, m_bPutBoss_TAIYANG, m_bPutBoss_MANYUE;
    public bool m_bPutBoss_BEIJIAER, m_bPutBoss_ANJIALA, m_bPutBoss_KUSUGUER;
    public bool m_bPutBoss_TianYaHaiJiao, m_bPutBoss_YaLongWan, m_bPutBoss_WuQiZhouDao;

    // Only carried from one save to the next.
    public float m_fTotalPlayTime;
    /// <summary>
    /// These two have to stay in Map although they are only carried: the save is written from the
    /// fields, so a value without a key would be gone after the next save.
    /// </summary>
    public int m_nStrengthFailCnt, m_nSkillCnt;

    /// <summary>
    /// The key numbers have gaps, for instance from t4 to t7 and from t10 to t14. A new counter
    /// needs a key that is not in this list: with a shared key, the later line would overwrite the
    /// earlier one on writing, and both fields would read the same value.
    /// </summary>
    protected override void Map(SavedKeys keys)
    {
        keys.Map("t1", ref m_fTotalPlayTime);
        keys.Map("t2", ref m_nCastingCnt);
        keys.Map("t3", ref m_nStrengthFailCnt);
        keys.Map("t4", ref m_nCatchCnt);
        keys.Map("t7", ref m_nAchv9ComboX110);
        keys.Map("t10", ref m_nAchv15ComboX1k);
        keys.Map("t14", ref m_nAchvGold100w);
        // The keys do not follow the number of stars: t15 is five stars, t16 three and t17 four.
        // Sorting them would swap the flags of existing saves.
        keys.Map("t15", ref m_bAchvEquip5StarFish);
        keys.Map("t16", ref m_bAchvEquip3StarFish);
        keys.Map("t17", ref m_bAchvEquip4StarFish);
        keys.Map("t22", ref m_nAchvStunSkillX1k);
        keys.Map("t27", ref m_nAchvDragX1k);
        keys.Map("t32", ref m_nAchvPutAquaX1k);
        keys.Map("t38", ref m_nAchvHookFishX1w);
        keys.Map("t44", ref m_nAchvHookLv4FishX5k);
        // The nine bosses take t45 to t53 in the order in which their fields are declared.
        keys.Map("t45", ref m_bPutBoss_YINGGUANG);
        keys.Map("t46", ref m_bPutBoss_TAIYANG);
        keys.Map("t47", ref m_bPutBoss_MANYUE);
        keys.Map("t48", ref m_bPutBoss_BEIJIAER);
        keys.Map("t49", ref m_bPutBoss_ANJIALA);
        keys.Map("t50", ref m_bPutBoss_KUSUGUER);
        keys.Map("t51", ref m_bPutBoss_TianYaHaiJiao);
        keys.Map("t52", ref m_bPutBoss_YaLongWan);
        keys.Map("t53", ref m_bPutBoss_WuQiZhouDao);
        keys.Map("t54", ref m_nSkillCnt);
        keys.Map("t55", ref m_nBuyGoldCnt);
        keys.Map("t56", ref m_nBuyAquaCnt);
        keys.Map("t57", ref m_nRemoveFishCnt);
        keys.Map("t58", ref m_nSellEquipGetGoldCnt);
        keys.Map("t59", ref m_nBreakFishViolentCnt);
        keys.Map("t60", ref m_nPayMoneySucCnt);
        keys.Map("t61", ref m_bSecondDayLoginSuc);
        keys.Map("t62", ref m_bRotateEarthACirleSuc);
        keys.Map("t63", ref m_nDamageUpCnt);
        keys.Map("t64", ref m_nKingBoxTenSuc);
        keys.Map("t65", ref m_nSliverBoxTenSuc);
    }
}
