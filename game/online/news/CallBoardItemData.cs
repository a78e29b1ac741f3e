/// <summary>What an announcement is, and what its second button does.</summary>
public enum CallBoardCSProtocal
{
    Min, TextBtn_One, TextBtn_Two, ImageBtn_One, ImageBtn_Two, ImageAndTextBtn_One, ImageAndTextBtn_Two,
    FirstPayGift, JewelStore, ActivityList, KingHandBook, WeixinNumber, GoUrl, CompenSation,
    FailedGift, SuperGift, DailyGift, ExperienceGift, ViruZizoGift, ViruZizoTwoGift, Null,
}

/// <summary>One announcement. For a text that is empty the board has its own.</summary>
public sealed class CallBoardItemData
{
    public CallBoardCSProtocal CurrentUIEnum, NexUIEnum;
    public string title = "", text_content = "", Button_Name_1 = "", Button_Name_2 = "";
    public int ShowLevel_Min, ShowLevel_Max = 100;

    /// <summary>The server has no field for it, so it is the first page that the text names.</summary>
    public string WebUrl => text_content.Split().FirstOrDefault(word => Address.OfPage(word) != null) ?? "";
}
