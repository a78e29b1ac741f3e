/// <summary>The thanks for a piece of litter: three of the four gifts of its row.</summary>
public static class LitterPrize
{
    const string Reason = "钓鱼成功奖励";
    const int Entries = 4, Slots = 3;
    const int MostDraws = 50;

    public readonly record struct Gift(string Id, int Count);

    /// <summary>Draws the prize.</summary>
    public static List<Gift> random(PropAwardData propdata)
    {
        string leftOut = propdata.Propinfo(DrawLeftOut(propdata)).m_propID;
        return [.. Enumerable.Range(0, Entries).Select(propdata.Propinfo)
            .Where(entry => entry.m_propID != leftOut && entry.m_propID != "")
            .Select(entry => new Gift(entry.m_propID, Chance.Range(entry.m_propIDMinNum, entry.m_propIDMaxNum)))];
    }

    /// <summary>False when a gift found no room in the bag. The others are still given.</summary>
    public static bool RewardItem(List<Gift> prize)
    {
        using var trade = UserInfo.OneTrade();
        int given = prize.Count(Give);
        UserInfo.Save();
        return given == prize.Count;
    }

    /// <summary>The last gift is always given. A row whose others all insist on staying loses any of them.</summary>
    static int DrawLeftOut(PropAwardData row)
    {
        int entry;
        int draws = 0;
        do
            entry = Chance.Range(0, Slots);
        while (Chance.Range(0, 100) <= row.Propinfo(entry).m_propIDProbability && ++draws < MostDraws);
        return entry;
    }

    static bool Give(Gift gift)
    {
        var (id, count) = gift;
        if (GameData.IsGold(id))
        {
            MsgManager.Instance.AddGold(Reason, count);
            GoUtil.Money(count, 0, "Environment");
        }
        else if (GameData.IsCash(id))
        {
            MsgManager.Instance.AddJewel(Reason, count);
            GoUtil.Money(0, count, "Environment");
        }
        else if (GameData.IsEnergy(id))
            MsgManager.Instance.AddEnergy(Reason, count);
        else
            return GiveItem(id, count);
        return true;
    }

    static bool GiveItem(string id, int count)
    {
        bool stacks = UserInfo.SlotKindOf(id) is PropType.PT_Drug or PropType.PT_Lure or PropType.PT_Line;
        if (stacks && User.FindItem(id) == null && Player.m_listProp.Count > Player.m_nBagSlot)
            return false;
        if (stacks || GameData.IsKey(id) || GameData.IsCoupon(id))
            User.AddItem_Enhance(new GeneralProp { m_strPropID = id, m_nCount = count });
        else
            Journal.Write("奖励物品不在允许范围,GG.", Severity.Error);
        return true;
    }
}
