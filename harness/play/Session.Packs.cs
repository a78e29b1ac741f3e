// What pictures and tests of the packs set up.
public sealed partial class Session
{
    /// <summary>At once, without the gifts and pop-ups of the levels between.</summary>
    public void SetLevel(int level)
    {
        (UserInfo.UserData.m_nLevel, UserInfo.UserData.m_iExp) = (level, GameData.GetMinExp(level));
        ViewInner_InGameAction.Instance.UpdateGiftState();
        Step();
    }

    /// <summary>A pack of the gift store that is on sale from yesterday until the day after tomorrow, with five of each item.</summary>
    public static StoreGiftInfo ServerPack(string id, string title, int colour, int price, bool forMoney, params string[] items) => new()
    {
        ProductId = id,
        Title = title,
        Color = colour,
        Tag = "flashSmall",
        OriginalPrice = 2 * price,
        CurrentPrice = price,
        IsRMB = forMoney ? 1 : 0,
        StartTime = VemuUtil.DateToStr(Clock.Now.AddDays(-1)),
        EndTime = VemuUtil.DateToStr(Clock.Now.AddDays(2.2)),
        ListPropRewardConfig = [.. items.Select(item => new RewardItemConfig { m_iRewardType = (int)RewardType.EtcItem, m_strItemId = item, m_iCount = 5 })],
    };
}
