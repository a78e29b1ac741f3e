using static QuestAndAchievementCommon;

/// <summary>A player who reads the quest strip and the daily list, and does what they ask. He never skips.</summary>
public sealed class Follower(Session game, Shopper shopper, Keeper keeper)
{
    /// <summary>After so many casts for one quest he no longer stays at a place for its sake.</summary>
    const int Patience = 30;
    /// <summary>The lamps that he aims at for a short cast and for a long one.</summary>
    const int ShortCast = 3, LongCast = 8;

    /// <summary>The presents that call a fish of so many stars.</summary>
    static readonly Dictionary<string, string> lures = new() { ["3"] = "Bait_0011_01", ["4"] = "Bait_0012_01" };

    readonly Dictionary<string, int> castsFor = [];

    /// <summary>The quest asks for room in the tanks, and he could not pay it.</summary>
    public bool Saves => Main?.Data is { m_strCategory: QuestType_Aquarium, m_strPerformCondition: not QuestCondition_Add } quest && castsFor.GetValueOrDefault(quest.m_strID) < Patience;
    public int MostCasts => castsFor.Values.DefaultIfEmpty().Max();

    public static int QuestsDone => MapInfo.Journey.SelectMany(RenwuSystemManager.Instance.TryGetQuestList_ByMapID).Count(quest => quest.IsComplete_AtFlag);
    public static bool WantsFishKept => Main?.Is(QuestType_Aquarium, QuestCondition_Add) == true;

    static RenwuItem? Main => RenwuSystemManager.Instance.TryGetQuestRunning_AtMapId(MapInfo.CurPlace.m_strID);
    /// <summary>The main one first.</summary>
    static List<RenwuItem> Open => [.. RenwuSystemManager.Instance.GetQuestList_CurrDaily()!.Prepend(Main).OfType<RenwuItem>().Where(quest => !quest.IsComplete)];

    /// <summary>How he fishes for the first quest that asks for a certain way.</summary>
    public static Angler Adapt(Angler angler) => Open.Select(quest => (quest.Data.m_strCategory, quest.Data.m_strPerformCondition) switch
    {
        (QuestType_MeterInside or QuestType_SecUnder, _) => angler with { LeastLamps = 0, MostLamps = ShortCast },
        (QuestType_MeterOutside, _) => angler with { LeastLamps = LongCast },
        (QuestType_SecOver, _) => angler with { LeastLamps = LongCast, Dawdles = Number(quest.Data.m_strPerformParam) },
        (QuestType_Stun, QuestCondition_InvSuccess) => angler with { Up = 0 },
        _ => null,
    }).FirstOrDefault(way => way != null) ?? angler;

    /// <summary>The place has a quest that has not tired him.</summary>
    public bool IsWantedAt(int place) =>
        RenwuSystemManager.Instance.TryGetQuestRunning_AtMapId(MapInfo.Journey[place]) is { } quest && castsFor.GetValueOrDefault(quest.Id) < Patience;

    public void CountCast()
    {
        if (Main is { } quest)
            castsFor[quest.Id] = castsFor.GetValueOrDefault(quest.Id) + 1;
    }

    /// <summary>All that needs no cast. One quest may lead to the next.</summary>
    public void RunErrands()
    {
        RenwuItem? before;
        do
        {
            before = Main;
            foreach (var quest in Open.Where(quest => !quest.IsComplete))
                Try(quest.Data);
            game.AnswerQuests();
        }
        while (Main != before);
    }

    void Try(QuestData quest)
    {
        switch (quest.m_strCategory, quest.m_strPerformCondition)
        {
            case (QuestType_Item, QuestCondition_Buy):
                shopper.TryBuy(PropCommon.TryData(quest.m_strPerformTarget));
                break;
            case (QuestType_Item, QuestCondition_Equip):
                if ((User.FindItem(quest.m_strPerformTarget) ?? shopper.TryBuy(PropCommon.TryData(quest.m_strPerformTarget))) is { } item)
                    shopper.Equip(item);
                break;
            case (QuestType_Item, QuestCondition_Upgrade):
                shopper.UpgradeOnce();
                break;
            case (QuestType_Aquarium, QuestCondition_Buy or QuestCondition_Extension):
                keeper.GetRoom(newTank: quest.m_strPerformCondition == QuestCondition_Buy);
                break;
            case (QuestType_RareUp, _) when lures.TryGetValue(quest.m_strPerformTarget, out string? id) && User.FindItem(id) is { m_nCount: > 0 } lure:
                shopper.Equip(lure);
                break;
            case (QuestType_Box, var chest):
                shopper.TryOpen(chest == QuestCondition_BoxlKey ? ChestType.Copper : chest == QuestCondition_BoxGoldKey ? ChestType.Silver : ChestType.King, mayPay: true);
                break;
        }
    }
}
