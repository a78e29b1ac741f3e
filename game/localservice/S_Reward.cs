/// <summary>Grants reward lines, in their order, as one trade.</summary>
public static class S_Reward
{
    /// <summary>
    /// An empty list opens and closes a trade without granting anything. A line that throws keeps
    /// those after it from being granted.
    /// </summary>
    public static void Judge(List<RewardItem> lines)
    {
        using (UserInfo.OneTrade())
            lines.ForEach(RewardTo);
    }

    public static void Judge(RewardItem line) => Judge([line]);

    /// <summary>
    /// Opens no trade of its own; callers that want one go through Judge. Counts are added as they
    /// stand, with no balance check. A kind without a case below is passed over silently.
    /// </summary>
    public static void RewardTo(RewardItem line)
    {
        var service = MsgManager.Instance;
        switch (line.m_eRewardType)
        {
            case RewardType.gold:
                service.AddGold(line.m_strEvtDesc, line.m_iCount);
                break;
            case RewardType.jewel:
                service.AddJewel(line.m_strEvtDesc, line.m_iCount);
                break;
            case RewardType.exp:
                service.AddExp(line.m_iCount);
                break;
            case RewardType.energy:
                service.AddEnergy(line.m_strEvtDesc, line.m_iCount);
                break;
            // Line gives this kind to whatever id is no currency, energy or experience. With a
            // null or empty id the case does not match, so the line grants nothing and the next
            // one follows.
            case RewardType.EtcItem when !string.IsNullOrEmpty(line.m_strItemId):
                User.AddItem_EnhanceV2(line);
                break;
        }
    }

    /// <summary>The line for a reward that a table names by its id, be it a currency or an item.</summary>
    public static RewardItem Line(string id, int count, string reason = "") => new()
    {
        m_eRewardType = GameData.IsGold(id) ? RewardType.gold
            : GameData.IsCash(id) ? RewardType.jewel
            : GameData.IsEnergy(id) ? RewardType.energy
            : GameData.IsExp(id) ? RewardType.exp
            : RewardType.EtcItem,
        m_strItemId = id,
        m_iCount = count,
        m_strEvtDesc = reason,
    };
}
