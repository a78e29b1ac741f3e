/// <summary>The saved achievements, and where the game reports what counts for them. Nothing counts yet: every report is dropped.</summary>
public class AchievementInfo : StandardDataBase
{
    /// <summary>The claimed ones.</summary>
    public readonly List<FishingAchvment> m_ListData = [];
    /// <summary>
    /// Holds one entry per row of GameData.m_listAchivData in a new record; a loaded record gets
    /// its entries from the save instead.
    /// </summary>
    public readonly List<FishingAchvmentLast> m_ListDataLast = [];

    /// <summary>
    /// UserInfo.LoadRecord calls this on a fresh instance, and an exception thrown here is logged
    /// there and marks the text as unreadable.
    /// </summary>
    public void Read(JSONObject json) => DataSetFromJson(json);

    public void Write(JSONObject json) => DataToJson(json);

    /// <summary>
    /// Appends without clearing, so it belongs on a fresh, empty record: a second call would list
    /// each achievement twice. LoadRecord runs it only when no saved text could be read.
    /// </summary>
    public void SetDefaltData() => m_ListDataLast.AddRange(GameData.m_listAchivData.Select(row => new FishingAchvmentLast { m_strAchvId = row.m_strCjId }));

    public static int GetNeedGotRewardNum() => 0;

    public static void ClssifyAchvData() { }
    public static void RefreshAchvKingBoxTen() { }
    public static void RefreshAchvSliverBoxTen() { }
    public static void RefreshAchvPayMoney() { }
    public static void RefreshAchvRemoveFish() { }
    public static void RefreshAchvPlayGold(int num) { }
    public static void RefreshAchvSellEquipGetGold(int goldNum) { }
    public static void RefreshAchvBuyAqua() { }
    public static void RefreshAchvStun() { }
    public static void RefreshAchvDragging() { }
    public static void RefreshAchvCombo(AchvCombo hit) { }
    public static void RefreshAchvRareUp() { }
    public static void RefreshAchvItem(string itemId) { }
    public static void RefreshAchvGold(int nHoldGold) { }
    public static void RefreshAchvDamageUp(int upNum) { }
    public static void RefreshAchvAquaFish() { }

    protected override void Map(SavedKeys keys)
    {
        // The key strings are part of the save format: renaming one would leave that list unread
        // in existing saves.
        keys.Map("Data", m_ListData);
        keys.Map("LastData", m_ListDataLast);
    }
}
