using System.Reflection;

// What pictures and tests of the packs set up.
public sealed partial class Session
{
    /// <summary>At once, without the gifts and pop-ups of the levels between.</summary>
    public void SetLevel(int level)
    {
        (Player.m_nLevel, Player.m_iExp) = (level, GameData.GetMinExp(level));
        // The game refuses to save less experience than it has loaded.
        typeof(UserInfo).GetField("m_iStartExp", BindingFlags.NonPublic | BindingFlags.Instance)!.SetValue(User, 0);
        ViewInner_InGameAction.Instance.UpdateGiftState();
        Step();
    }

    /// <summary>Up to the moment in which the pop-up of the loss stands, with whatever opens over it.</summary>
    public void LoseARareFish()
    {
        Hook("Fish_01_01_14");
        Tame();
        InGameStateCtrl.SETCurrent = STATE_INGAME.LineBreaking;
        Until(() => Endings.Loss.Running && !ViewMask.IsLock);
        Wait(PopupTime);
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

    /// <summary>The sheet of the recharge bonus over the spot. Each step gives ten jewels.</summary>
    public FullGiftActivity ShowRechargeBonus(params int[] steps)
    {
        RewardItemConfig jewels = new() { m_iRewardType = (int)RewardType.jewel, m_strItemId = Recipes.JewelId, m_iCount = 10 };
        RewardItemConfig rod = new() { m_iRewardType = (int)RewardType.EtcItem, m_strItemId = "Rod_0010_01", m_iCount = 1, m_iUpgrade = 5 };
        UserInfo.FullGift = new()
        {
            content = LocalizationFish.Get("Gift_Activity_Content"),
            startTime = VemuUtil.DateToStr(Clock.Now.Date),
            endTime = VemuUtil.DateToStr(Clock.Now.Date.AddDays(7)),
            listGiftReward = [.. steps.Select((yuan, step) => new FullGiftReward { index = step, money = yuan, listPropReward = [jewels, rod] })],
        };
        return ShowSheet<FullGiftActivity>("UI/Store/FullGiftActivity");
    }
}
