/// <summary>The fish met at one place, and the three rewards that come with them, one after the other.</summary>
/// <param name="place">Its index on the journey.</param>
public sealed class PlaceCollection(int place)
{
    public const int Tiers = 3;
    /// <summary>The rows before it are the tiers of the daily quests. Builds for several stores or carriers pay by those.</summary>
    const int StarRows = 30;

    /// <summary>Tackle that is given already upgraded. For upgrades that nobody paid for, no sale gives gold back.</summary>
    public static readonly Dictionary<string, int> Upgrades = new() { ["Rod_0017_01"] = 3, ["Rod_0018_01"] = 3, ["Sr_0017_01"] = 6, ["Sr_0018_01"] = 6 };

    public List<QuestDataPeck> _ListCurrPeckData { get; } = RowsOf(place, BetaMode.SDKMode is eSDKMode.C_One or eSDKMode.C_IOS ? StarRows : 0);

    /// <summary>How many of its fish have been caught.</summary>
    public int iAlreadyComplete => HandBookInfo.Instance.GetPlaceDGradeComplete(GameData.ListHandBook[place].m_strHandBookID, out _);
    /// <summary>On the map, in every build.</summary>
    public int Stars => Reached(RowsOf(place, StarRows));
    /// <summary>How many rewards have been earned.</summary>
    public int Earned => Reached(_ListCurrPeckData);
    /// <summary>How many rewards have been taken.</summary>
    public int Claimed => Player.m_listCollectReward.Find(record => record.m_strMapID == PlaceId)?.m_iCollectionNum ?? 0;
    /// <summary>Fish that are missing for the next reward; 0 once all three are earned.</summary>
    public int Missing => Earned < Tiers ? _ListCurrPeckData[Earned].taskProgress - iAlreadyComplete : 0;

    string PlaceId => MapInfo.Journey[place];

    public bool CanClaim(int tier) => tier == Claimed && tier < Earned;

    /// <summary>Grants the reward and saves. False when it is not this tier's turn.</summary>
    public bool Claim(int tier)
    {
        if (!CanClaim(tier))
            return false;
        var row = _ListCurrPeckData[tier];
        using (UserInfo.OneTrade())
        {
            ParseData_CollectRewardRecord(tier + 1);
            S_Reward.Judge([GetNewItem(row.taskRewardId1, row.taskRewardCount1), GetNewItem(row.taskRewardId2, row.taskRewardCount2)]);
            UserInfo.SaveNow("StageBookReward");
        }
        return true;
    }

    static List<QuestDataPeck> RowsOf(int place, int first) => GameData.questPecka.GetRange(first + Tiers * place, Tiers);

    int Reached(List<QuestDataPeck> rows) => rows.Count(row => iAlreadyComplete >= row.taskProgress);

    void ParseData_CollectRewardRecord(int claimed) =>
        User.BookCollectReward(new BookCollectReward { m_strMapID = PlaceId, m_iCollectionNum = claimed });

    /// <summary>What can be equipped, and gold, jewels and experience. Anything else gives nothing.</summary>
    public static RewardItem GetNewItem(string ItemId, int iCount)
    {
        var line = S_Reward.Line(ItemId, iCount);
        if (line.m_eRewardType == RewardType.energy || (line.m_eRewardType == RewardType.EtcItem && UserInfo.SlotKindOf(ItemId) == PropType.PT_Default))
        {
            Journal.Write("数据表异常", Severity.Error);
            return new();
        }
        line.m_iUpgrade = Upgrades.GetValueOrDefault(ItemId);
        return line;
    }
}
