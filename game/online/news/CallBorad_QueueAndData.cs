/// <summary>The announcements of this run, and how far the board has got through them.</summary>
public static class CallBorad_QueueAndData
{
    public static readonly List<CallBoardItemData> CallBoardDatas = [];
    /// <summary>Those for the player's level.</summary>
    public static List<CallBoardItemData> CanUseBoardDatas = [];
    public static int CurrentBoardQueueIndex;

    public static void CreatNewListData() => CanUseBoardDatas = CallBoardDatas.FindAll(DealShowLevelResult);

    public static bool DealShowLevelResult(CallBoardItemData data) =>
        data.ShowLevel_Min <= Player.m_nLevel && Player.m_nLevel <= data.ShowLevel_Max;
}
