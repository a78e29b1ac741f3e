/*
 * Moves quests on events outside the fight: purchases, equipping, upgrades, tanks, chests, gold
 * and daily totals. Each public method picks a category, a condition and a way to move, and most
 * end in the last Report overload, which walks the running quests, moves those concerned and
 * passes the whole list to _ToCompleteList. CountWhatIsThere goes the other way and looks at what
 * the player already owns. Serves and ServesAsTank decide whether something better than the named
 * item or tank will do.
 */
using static QuestAndAchievementCommon;

// What shops, bag, tanks and counters report, and which quests that moves.
public partial class RenwuSystemManager
{
    static readonly PropType[] itemKinds = [PropType.PT_Rod, PropType.PT_Reel, PropType.PT_Lure, PropType.PT_Line, PropType.PT_Drug];

    /// <summary>Noted by the trade, and counted when a screen reports the purchase.</summary>
    public string LastBuyItemId { get; set; } = "";

    /// <summary>
    /// The switch binds tighter than ==, so the key is first mapped to its condition and then
    /// compared with the quest's. An unknown or null key maps to null.
    /// </summary>
    public static bool CheckQuest_TreasureChest(RenwuItem quest, string? keyId) => quest.Data.m_strPerformCondition == keyId switch
    {
        GameData.CopperKey => QuestCondition_BoxlKey,
        GameData.SilverKey => QuestCondition_BoxGoldKey,
        GameData.KingKey => QuestCondition_BoxCashKey,
        _ => null,
    };

    public void Refresh_ItemBuy(string itemId)
    {
        // The id noted by the trade wins over the one the screen passes.
        string bought = LastBuyItemId != "" ? LastBuyItemId : itemId;
        if (TUI_WorldSphere.sm_bTutorial || Suspended || bought == "")
            return;
        CountOne(QuestType_Item, QuestCondition_Buy, quest => quest.Data.m_strPerformTarget == bought || Serves(bought, quest, betterLineToo: true));
        // Cleared once counted, or the next report would count this purchase again in place of its
        // own item.
        LastBuyItemId = "";
        UserInfo.SaveNow("UpdateQuestItemBuy");
    }

    public void UpdateQuest_ItemEquip(string itemId) => CountOne(QuestType_Item, QuestCondition_Equip, quest => Serves(itemId, quest, betterLineToo: false));

    /// <summary>For quests that have just begun: what they want may be in hand or among the tanks already, and nobody has to pay for it twice.</summary>
    public void CountWhatIsThere()
    {
        // Only untouched quests are taken, so progress already made is not set back to 1. FindAll
        // makes a new list, and null while suspended becomes an empty one.
        var met = (TryGetQuestList_Running(haveDaily: true) ?? []).FindAll(quest => quest.Progress == 0 && IsThere(quest));
        met.ForEach(quest => quest.Progress = 1);
        _ToCompleteList(met);
    }

    /// <summary>Any upgrade counts, whatever item the quest names.</summary>
    public void UpdateQuest_ItemUpgrade(string itemId) => Report(QuestType_Item, QuestCondition_Upgrade, quest =>
    {
        quest.Progress++;
        if (!User.IsAlreadyEnter(quest.Id))
            User.AppendFirstEnter(quest.Id);
        // The blow is paid and saved by now.
        UserInfo.SaveNow("UpdateQuestItemUpgrade");
    });

    public void UpdateQuest_AquaBuy(string tankId) => CountOne(QuestType_Aquarium, QuestCondition_Buy, quest => ServesAsTank(tankId, quest));

    public void UpdateQuest_AquaAddSlot(string tankId) => CountOne(QuestType_Aquarium, QuestCondition_Extension, quest => Wants(quest, tankId));

    /// <summary>
    /// Another fish than the wanted one advances by 0, which still marks the quest as seen.
    /// </summary>
    public void UpdateQuest_AquaPushFish(string fishId) => Report(QuestType_Aquarium, QuestCondition_Add, quest =>
    {
        if (CountsHere(quest))
            Advance(quest, Wants(quest, fishId) ? 1 : 0);
    });

    /// <summary>
    /// Progress is set to 1, not raised, so opening more chests does not push it further.
    /// </summary>
    public void UpdateQuest_TreasureChest(string keyId) =>
        Report(quest => quest.Data.m_strCategory == QuestType_Box && CheckQuest_TreasureChest(quest, keyId), quest => quest.Progress = 1);

    public void UpdateQuest_CollectGold(int gained) => Report(QuestType_Gold, QuestCondition_Collect, quest => quest.Progress += gained);
    public void UpdateQuest_BuyGold(int exchangesToday, int added) => ReachOne(QuestType_PlayGold, exchangesToday, added);
    public void UpdateQuest_Consume(int energyToday, int added) => ReachOne(QuestType_Consume, energyToday, added);
    public void UpdateQuest_SellFish(int count) => Report(QuestType_SellFish, QuestCondition_Success, quest => quest.Progress += count);
    /// <summary>
    /// The count replaces the progress, so it has to be the total so far and not an increase.
    /// </summary>
    public void UpdateQuest_FishingChallenge(int count) => Report(QuestType_Fish, QuestType_Challenge, quest => quest.Progress = count);

    void CountOne(string category, string condition, Func<RenwuItem, bool> counts) =>
        Report(quest => quest.Is(category, condition) && counts(quest), quest => quest.Progress++);

    /// <summary>The total starts again at midnight, but yesterday's quests go on from where they were.</summary>
    void ReachOne(string category, int totalToday, int added) =>
        Report(category, QuestCondition_Success, quest => quest.Progress = Math.Max(quest.Progress + added, totalToday));

    void Report(string category, string condition, Action<RenwuItem> move) => Report(quest => quest.Is(category, condition), move);

    void Report(Func<RenwuItem, bool> concerns, Action<RenwuItem> move)
    {
        if (TryGetQuestList_Running(haveDaily: true) is not { } running)
            return;
        foreach (var quest in running.Where(concerns))
            move(quest);
        // The whole list goes on, not only the quests just moved, so one that became claimable
        // some other way is picked up too.
        _ToCompleteList(running);
    }

    /// <summary>A quest that has seen a catch is no longer a new one.</summary>
    static void Advance(RenwuItem quest, int by)
    {
        quest.Progress += by;
        User.AppendFirstEnter(quest.Id, quest.m_param.m_strParam);
    }

    /// <summary>
    /// Alike compares the quest's map with the current place; a quest for which the static
    /// IsSame_TargetAll holds counts anywhere.
    /// </summary>
    static bool CountsHere(RenwuItem quest) => RenwuItem.IsSame_TargetAll(quest) || Alike(quest.Data.m_strMap, MapInfo.CurPlace.m_strID);

    static bool Wants(RenwuItem quest, string id) => quest.IsSame_TargetAll() || quest.IsSame_PerformTarget(id);

    /// <summary>The item that the quest names, or a better rod or reel.</summary>
    static bool Serves(string itemId, RenwuItem quest, bool betterLineToo) => Array.Exists(itemKinds, kind =>
    {
        string target = quest.Data.m_strPerformTarget;
        if (!PropCommon.IsExistProp(kind, itemId) || !PropCommon.IsExistProp(kind, target))
            return false;
        int lead = PropCommon.GetPropCompareValue(kind, itemId) - PropCommon.GetPropCompareValue(kind, target);
        return lead == 0 || lead > 0 && (kind is PropType.PT_Rod or PropType.PT_Reel || kind == PropType.PT_Line && betterLineToo);
    });

    static bool IsThere(RenwuItem quest)
    {
        // The first tank of the table is passed over for purchases, so owning it does not complete
        // a quest to buy one. For extensions any grown tank will do, whatever the quest names.
        var tanks = UserInfo.AquaData.m_ListUser;
        return (quest.Data.m_strCategory, quest.Data.m_strPerformCondition) switch
        {
            (QuestType_Item, QuestCondition_Equip) => Array.Exists(itemKinds, kind => EquipInfo.GetCurProp(kind) is { } held && Serves(held.m_strID, quest, betterLineToo: false)),
            (QuestType_Aquarium, QuestCondition_Buy) => tanks.Exists(tank => !TankId.Same(tank, GameData.ListAquarium[0].m_strAquaID) && ServesAsTank(tank, quest)),
            (QuestType_Aquarium, QuestCondition_Extension) => tanks.Exists(TankId.HasGrown),
            _ => false,
        };
    }

    static bool ServesAsTank(string tankId, RenwuItem quest) =>
        Wants(quest, tankId) || CostsAtLeast(GameData.GetAquarium(tankId), GameData.GetAquarium(quest.Data.m_strPerformTarget));

    /// <summary>
    /// Being dearer in either currency is enough. The floor of 1 keeps a price of 0 from being
    /// matched by everything: against 0 cash and 500 gold, a tank of 0 cash and 300 gold fails,
    /// while 800 gold passes, and so does any cash price from 1 up. An unknown tank on either side
    /// gives false.
    /// </summary>
    static bool CostsAtLeast(Data_Aquarium? bought, Data_Aquarium? wanted) => bought != null && wanted != null
        && (bought.m_iCashCount >= Math.Max(wanted.m_iCashCount, 1) || bought.m_iGoldCount >= Math.Max(wanted.m_iGoldCount, 1));
}
