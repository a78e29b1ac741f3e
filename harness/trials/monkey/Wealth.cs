/// <summary>What trades move: the three means of payment, and a fingerprint of all that can be had for them.</summary>
public readonly record struct Wealth(int Gold, int Jewels, int Keys, int Goods)
{
    public static Wealth Now => Of(Player);

    /// <param name="tanks">None: those of the running game.</param>
    public static Wealth Of(SaveData_UserInfo player, UserAquaData? tanks = null)
    {
        tanks ??= UserInfo.AquaData;
        var goods = new HashCode();
        // Used-up lures and lines are thrown away some time later.
        foreach (var item in player.m_listProp)
            if (item.m_nCount > 0 || UserInfo.IsRodOrReel(item.m_strPropID))
                goods.Add((item.m_nPropUID, item.m_strPropID, item.m_nCount, item.m_nUpgrade, item.m_upgradeNum, item.m_strAttr));
        foreach (var record in player.m_listRecord)
            goods.Add(record.m_bRewardDone);
        foreach (var reward in player.m_listCollectReward)
            goods.Add(reward.m_iCollectionNum);
        foreach (var tank in tanks.m_ListData)
            goods.Add((tank.m_strAquaID, tank.m_listAquaFish.Count));
        goods.Add(tanks.m_ListUser.Count);
        goods.Add((player.m_nBagSlot, player.m_listEventComplete.Count));
        return new(player.m_nGold + ChallengeDebt.Gold.Amount, player.m_nJewel + ChallengeDebt.Jewels.Amount, player.m_iBoxKey_Copper + player.m_iBoxKey_Silver + player.m_iBoxKey_King, goods.ToHashCode());
    }
}
