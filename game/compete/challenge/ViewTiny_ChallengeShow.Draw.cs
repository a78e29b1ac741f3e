// The prize of a place: one line from each of its pools.
public partial class ViewTiny_ChallengeShow
{
    const string NoItem = "Empty";

    /// <summary>Null when the pick gives no item.</summary>
    public static GachaItemData? IFeelLucky(List<GachaItemData> entries) =>
        entries.Count > 0 && entries[Chance.Weighted([.. entries.Select(entry => entry.m_fRatio)])] is { m_strItemID: not NoItem } picked ? picked : null;

    static List<GachaItemData> _GetGachaList(string poolId) =>
        GameData.GetAllChallengeGachaData().FindLast(pool => pool.m_strID == poolId)?.m_listItem ?? [];

    static GeneralProp? _GetNewChallengeReq(string poolId)
    {
        if (IFeelLucky(_GetGachaList(poolId)) is not { } picked)
            return null;
        var item = StoreBaseItem.CreateStoreItemData(picked.m_strItemID);
        bool wears = UserInfo.IsRodOrReel(picked.m_strItemID);
        var line = new GeneralProp
        {
            m_strPropID = picked.m_strItemID,
            m_nCount = wears ? item.m_nBuyAmount : Chance.Range(picked.m_iMinCount, picked.m_iMaxCount),
            m_strAttr = wears ? PropCommon.GetRandomRodOption(item.m_nGrade, 0, null, null, false) : "",
        };
        if (BetaMode.IsBeta)
            Journal.Write($"{item.m_strQuanCheng}数量:{line.m_nCount}");
        return line;
    }

    /// <summary>Things go into the bag at once. Gold and jewels are owed until the pop-up is answered.</summary>
    static List<GeneralProp> _JudgeChallengeReward()
    {
        List<GeneralProp> lines = [.. GameData.m_DicRewardName[Shown.Id].Select(_GetNewChallengeReq).OfType<GeneralProp>()];
        foreach (var line in lines)
        {
            if (GameData.IsGold(line.m_strPropID) || GameData.IsCash(line.m_strPropID))
                ChallengeDebt.Of(line.m_strPropID).Add(line.m_nCount);
            else
                User.AddItem_Enhance(new() { m_strPropID = line.m_strPropID, m_nCount = line.m_nCount, m_strAttr = line.m_strAttr });
        }
        return lines;
    }

    /// <param name="draws">More than one for testers, who see only the last.</param>
    void _GetReward(int draws = 1)
    {
        for (int i = 1; i < draws; i++)
            _JudgeChallengeReward();
        var lines = _JudgeChallengeReward();
        UserInfo.SaveNow("ChallengeReward");
        OnJudge();
        ViewTiny_ChallengeReward.Instance.Init(lines);
    }
}
