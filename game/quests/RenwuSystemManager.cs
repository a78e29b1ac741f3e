/// <summary>Where the game reports what may move a quest. There are no quests yet: none runs, and every report is dropped.</summary>
public class RenwuSystemManager : SingletonClass<RenwuSystemManager>
{
    // Skills used since the last cast; the fight counts them.
    public static int UseStun_Count, UseDragging_Count;
    public static readonly int[] UseComboSuccess_Arr = new int[5];

    public string LastBuyItemId { get; set; } = "";

    public static void ClearOf_QuestSkillCount()
    {
        UseStun_Count = UseDragging_Count = 0;
        Array.Clear(UseComboSuccess_Arr);
    }

    public RenwuItem? TryGetQuestRunning_AtMapId(string mapId) => null;
    public List<RenwuItem>? TryGetQuestList_Running(bool haveDaily) => [];

    public void Load() { }
    public void TryMark() { }

    public void UpdateOnFightingEnd() { }
    public void Refresh_ItemBuy(string itemId) { }
    public void UpdateQuest_ItemEquip(string itemId) { }
    public void UpdateQuest_ItemUpgrade(string itemId) { }
    public void UpdateQuest_AquaBuy(string tankId) { }
    public void UpdateQuest_AquaAddSlot(string tankId) { }
    public void UpdateQuest_AquaPushFish(string fishId) { }
    public void UpdateQuest_TreasureChest(string keyId) { }
    public void UpdateQuest_CollectGold(int gained) { }
    public void UpdateQuest_BuyGold(int exchangesToday) { }
    public void UpdateQuest_Consume(int energyToday) { }
    public void UpdateQuest_SellFish(int count) { }
    public void UpdateQuest_FishingChallenge(int count) { }
}
