using System.Globalization;

// Rewards for a video, rationed by a count a day and by seconds between them. A count or an interval of 0 is no limit.
public sealed partial class AdvertisingSDK
{
    const string DayIsUsedUp = "每日只可以领取{0}次奖励", TooSoon = "每次领取的时间间隔为{0}秒，尚未达到条件";
    // Of the older offers.
    const int intervalSeconds = 180, canClickTimes = 4, canClickTimes_Ios = 5, mRewardCount = 10;
    const string mRewardId = "Ie_jewel_01";

    static readonly DateTime Epoch = new(2018, 1, 1);

    /// <summary>What the last check of a count has found, whichever offer it was for.</summary>
    static bool mIsHaveGetTimes = true;

    /// <summary>Under which the rewards of that offer are counted today.</summary>
    public static string GetCurrentDayKey(string recordKey) => $"{recordKey}_{VemuUtil.SafeDate8(Clock.Now)}";

    /// <summary>A video, and then these goods.</summary>
    public static void ShowIosAd_CanGetReward_2(string recordKey, List<exchangeitem> rewardItemList, int times, int interval) =>
        ShowAd_CanGetReward(recordKey, _ => GetRewardList(recordKey, rewardItemList), times, interval);

    /// <param name="rewardCallback">Once, when the video was watched. It grants, and counts the day's rewards.</param>
    public static void ShowAd_CanGetReward(string recordKey, Action<int> rewardCallback, int times, int interval)
    {
        // Asked first: an offer that cannot be played must not use up the interval.
        if (!CanShowVideo || !HasTimesLeft(times, recordKey) || !HasWaited(interval, recordKey))
            return;
        bool rewarded = false;
        ShowAndroidVideoAd_2(result =>
        {
            if (rewarded)
                return;
            rewarded = true;
            rewardCallback(result);
        });
    }

    /// <summary>An older offer: its ad cannot tell whether it was watched, so the reward comes at once.</summary>
    public static void ShowInterstitialActivity_CanGetReward(string recordKey)
    {
        if (!PassesOlderChecks(canClickTimes, recordKey))
            return;
        ShowRwdVdAd();
        GetReward();
    }

    /// <summary>An older offer of which only the checks are left.</summary>
    public static void ShowIosAd_CanGetReward(string recordKey) => PassesOlderChecks(canClickTimes_Ios, recordKey);

    public static void GetReward() => Present([new() { id = mRewardId, total = mRewardCount }]);
    public static void GetReward_2(int temp) => GetReward();

    /// <summary>Passing starts the next interval, whether the video is then watched or not.</summary>
    public static bool JudgeTimeConditions(int intervalTime, string recordKey)
    {
        if (intervalTime == 0)
            return true;
        double now = (Clock.Now - Epoch).TotalSeconds;
        bool tooSoon = double.TryParse(Preferences.GetText(recordKey), CultureInfo.InvariantCulture, out double last) && now - last < intervalTime;
        // One that lies ahead counts as now.
        if (!tooSoon || last - now > PastDate.Leeway.TotalSeconds)
            Preferences.Set(recordKey, now.ToString(CultureInfo.InvariantCulture));
        return !tooSoon;
    }

    public static bool JudgeTimesConditions(int canClickTims, string recordKey) =>
        mIsHaveGetTimes = canClickTims == 0 || Preferences.GetInt(GetCurrentDayKey(recordKey)) < canClickTims;

    /// <summary>Money, energy and experience; other lines are passed over.</summary>
    public static void RewardItem(List<exchangeitem> itemList)
    {
        using var trade = UserInfo.OneTrade();
        var player = MsgManager.Instance;
        foreach (var item in itemList)
        {
            _ = item.id switch
            {
                "Ie_gold_01" => player.AddGold("成功领取金币奖励", item.total),
                "Ie_jewel_01" or "Ie_jewel_02" => player.AddJewel("成功领取钻石奖励", item.total),
                "Ie_vit_01" => player.AddEnergy("成功领取体力奖励", item.total),
                "Ie_exp_01" => player.AddExp(item.total),
                _ => false,
            };
        }
        UserInfo.SaveNow("Video");
    }

    static void GetRewardList(string recordKey, List<exchangeitem> goods)
    {
        CountUp(GetCurrentDayKey(recordKey));
        Present(goods);
    }

    static void Present(List<exchangeitem> goods)
    {
        if (FaHuoXiTong.IsAtEase)
        {
            Winnings.Keep(goods);
            ViewTiny_CDKShow.Instance.Show(goods, () => Winnings.Settle(goods, by: () => RewardItem(goods)));
            return;
        }
        // The list waits for the fight to end. The goods do not, for the game may end first.
        RewardItem(goods);
        FaHuoXiTong.Instance.WhenAtEase(() => ViewTiny_CDKShow.Instance.Show(goods));
    }

    static bool PassesOlderChecks(int times, string recordKey) =>
        Holds(mIsHaveGetTimes, DayIsUsedUp, times) && HasWaited(intervalSeconds, recordKey) && HasTimesLeft(times, recordKey);

    static bool HasTimesLeft(int times, string recordKey) => Holds(JudgeTimesConditions(times, recordKey), DayIsUsedUp, times);
    static bool HasWaited(int interval, string recordKey) => Holds(JudgeTimeConditions(interval, recordKey), TooSoon, interval);

    /// <summary>When it does not, the player is told the limit.</summary>
    static bool Holds(bool condition, string otherwise, int limit)
    {
        if (!condition)
            ViewTiny_Common.InstantiateSimple(otherwise, null, limit);
        return condition;
    }
}
