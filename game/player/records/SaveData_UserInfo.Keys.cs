// The format of the main save file.
public partial class SaveData_UserInfo
{
    public override void DataSetFromJson(JSONObject json)
    {
        // Has to come first: the lines below correct the values that the reading puts into the
        // fields.
        base.DataSetFromJson(json);
        // Map fills _Level directly and so passes by the m_nLevel setter, which otherwise keeps
        // the cap in step. A level of 0 counts as 1 here and gives a cap of 75.
        UserInfo.DefaultEnergy = EnergyCapAt(Math.Max(_Level, 1));
        // The same floor as in the setters, but written to the field, so the correction raises no
        // event.
        _Energy = Math.Max(_Energy, 0);
        _ChristmasEnergy = Math.Max(_ChristmasEnergy, 0);
        _strdateLastTime = OrToday(_strdateLastTime);
        _strdateChristmasLastTime = OrToday(_strdateChristmasLastTime);
        // Checks the form of the date too, whereas Dated only replaces an empty one.
        if (VemuUtil.IsDateFormatError(m_strLastPlayAdDate))
            m_strLastPlayAdDate = VemuUtil.DefaultDateStr;
        // A 0 has to be caught before the setter, which would clamp it to 1 instead of starting at
        // 121. Other values are only clamped: 500 becomes 121 and -3 becomes 1.
        m_iSilverChestNum = _iSilverChestNum == 0 ? ChestOpensAtStart : _iSilverChestNum;
        m_iKingChestNum = _iKingChestNum == 0 ? ChestOpensAtStart : _iKingChestNum;
        // This flag has no key in Map. It lives in the preferences and is fetched again with each
        // load.
        m_bDuanWuGift = Preferences.GetInt("GetDuanWuGift") == 1;
        // A save without ch1 gets the starting chip values. This has to follow the reading, which
        // would overwrite them, and which also supplies championshapeIsOpen for the base hit.
        if (!json.IsExists("ch1"))
            SetDefaultChips();
    }

    /// <summary>
    /// Works on the private fields and not on the properties, so a load raises no change events and
    /// applies no limits; DataSetFromJson makes up for the limits it needs.
    /// </summary>
    protected override void Map(SavedKeys keys)
    {
        keys.Map("t1", ref _Level);
        keys.Map("t2", ref _Exp);
        keys.Map("t3", ref _Jewel);
        keys.Map("t4", ref _Gold);
        keys.Map("t5", ref _Energy);
        keys.Map("t6", ref m_nBagSlot);
        keys.Map("t7", ref _iBoxKey_Copper);
        keys.Map("t8", ref _iBoxKey_Silver);
        keys.Map("t9", ref _iBoxKey_King);
        keys.Map("t10", ref _strdateLastTime);
        keys.Map("t12", ref m_iSignKeeypDay);
        keys.Map("tsign", ref m_TodaySign);
        // Dated fills an empty field with the default date and returns a reference to that same
        // field. On writing, no empty date gets into the save; on reading, the stored text then
        // replaces the default, and the getter repairs it if it is empty.
        keys.Map("t13", ref Dated(ref _strLastSignDate));
        keys.Map("t14", ref m_bFirstChestBuy);
        keys.Map("t15", ref m_bGiftBuy_GameFail_1);
        keys.Map("t16", ref m_bGiftBuy_GameFail_16);
        keys.Map("t17", ref m_bFirstStagePresent);
        keys.Map("t18", ref Dated(ref _strTimeChestLastBuyDate));
        keys.Map("t19", ref m_bTimeChestAlreadyBuy);
        keys.Map("t20", ref m_GiftBuy_tyrantGift_6);
        keys.Map("t21", ref m_GiftBuy_JewelGift);
        keys.Map("t22", ref m_bFirstShowGuideInGame);
        keys.Map("t23", ref m_fPointCount1);
        keys.Map("t24", ref m_fPointCount2);
        keys.Map("t25", ref m_GiftBuy_FristGift);
        keys.Map("t26", ref m_GiftComponAtion);
        keys.Map("t27", ref m_bCanRewardComponAtion);
        keys.Map("t28", ref m_iActivityVersion);
        keys.Map("t29", ref m_bGiftCheap);
        keys.Map("t30", ref m_bGiftUnionMonth);
        keys.Map("t31", ref m_bGiftBuy_GameFail_31);
        keys.Map("t32", ref m_iUpGradeCount);
        keys.Map("t33", ref m_strUpGradeId);
        keys.Map("t34", ref m_strBuyId);
        keys.Map("t35", ref m_bChestGuide);
        keys.Map("t36", ref m_strOpenChestId);
        keys.Map("t37", ref m_strComeAquaTime);
        keys.Map("t38", ref m_eFirstPayState);
        keys.Map("t39", ref m_bViruZizoGift);
        keys.Map("t40", ref m_GiftCanPop_NewPlayerGift);
        keys.Map("t41", ref m_GiftBuy_TyrantGift);
        keys.Map("t42", ref m_GiftBuy_TimeGift);
        // The set is read into the existing object, so references to m_EquipOnEquip stay good
        // after a load.
        keys.Map("t50", m_EquipOnEquip);
        m_TimeQuest.Map(keys, "t51");
        keys.Map("t53", m_listQuestParam);
        keys.Map("t54", m_listQuestDailyParam);
        keys.Map("t55", m_listProp);
        keys.Map("t56", m_listRecord);
        keys.Map("t57", m_listHandBook);
        keys.Map("t58", m_listAchvDone);
        keys.Map("t59", m_listFirstEnter);
        keys.Map("t60", m_listEventComplete);
        keys.Map("t62", m_listCollectReward);
        keys.Map("t63", ref m_fExpPercent);
        keys.Map("t64", ref m_bNewPlayerTag);
        keys.Map("t65", ref Dated(ref _strLastPlayAdDate));
        keys.Map("t66", ref m_iPlayedAdAmount);
        keys.Map("t67", ref m_iEvaluateState);
        keys.Map("t68", ref Dated(ref _strLastGuideEvaluateDate));
        keys.Map("EnAdCnt", ref m_iPlayedEnergyAdAmount);
        keys.Map("t70", ref Dated(ref _strChallengeResetDate));
        keys.Map("t71", m_listChallengeCtrl);
        // Uses the raw counts and not the clamped properties, so that DataSetFromJson can still
        // tell a stored 0 from a 1.
        keys.Map("t72", ref _iSilverChestNum);
        keys.Map("t73", ref _iKingChestNum);
        keys.Map("t74", ref m_GiftBuy_ExperienceGift);
        keys.Map("t75", ref m_iSpecialRepairsTime);
        keys.Map("t77", ref m_strExperiencePoppingDate);
        keys.Map("t78", ref m_CanOpenTenglGift);
        keys.Map("t79", ref m_bViruZizoTwoGift);
        keys.Map("t80", m_listCouponData);
        keys.Map("t81", ref _strdateChristmasLastTime);
        keys.Map("t82", ref _ChristmasEnergy);
        keys.Map("g1", ref isDoneUpgrateQuest);
        // Also the mark by which DataSetFromJson knows that the chips below have been saved.
        // Without this line, each load would put the chips back to their starting values.
        keys.Map("ch1", ref championshapeTime);
        keys.Map("ch2", ref championshapeWeight);
        keys.Map("ch3", ref championshapeIsOpen);
        keys.Map("ch4", ref championshapeFirstOpen);
        keys.Map("ch5", ref championshapeUsedTimes);
        keys.Map("ch6", ref championshapeGettedAwards);
        keys.Map("ch7", ref championshapesBuyTimes);
        keys.Map("ch8", ref championshapesIntegral);
        keys.Map("ch11", ref chipStrLevel1);
        keys.Map("ch12", ref chipStrLevel2);
        keys.Map("ch13", ref chipStrLevel3);
        keys.Map("ch14", ref chipRefreshTimes);
        keys.Map("ch15", ref chipLastUseTime);
        keys.Map("ch16", ref chipBaseHit);
        keys.Map("ch17", ref chipBaseCd);
        keys.Map("ch18", ref chipExtraHit);
        keys.Map("ch19", ref chipRefreshTime);
        keys.Map("hp1", ref mapIndex);
    }
}
