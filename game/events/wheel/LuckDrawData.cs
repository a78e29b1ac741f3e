/// <summary>The counts of the lucky wheel, and its prizes. Its days are the device's.</summary>
public static class LuckDrawData
{
    /// <summary>Videos that earn a spin, and spins after which the wheel stops coming.</summary>
    public const int CanWatchTimeADay = 5;
    public const string Videos = "LuckDraw_WatchVideoTime";
    const string Catches = "FishingSuccessTime", SpinsMade = "DrawTimeOneday", SpinsHeld = "NumberOfLuckyDraw";

    /// <summary>Clockwise round the dial.</summary>
    public static readonly (string Id, int Count, float Weight)[] Prizes =
    [
        ("Drink_0005_01", 5, 0.35f), ("Drink_0003_01", 5, 0.34f), ("Bait_0007_01", 5, 0.1f), ("Bait_0010_01", 5, 0.1f),
        ("Line_0007_01", 5, 0.05f), ("Line_0010_01", 5, 0.05f), ("Rod_0010_01", 1, 0.005f), ("Sr_0010_01", 1, 0.005f),
    ];

    public static int NumberOfLuckyDraw => Preferences.GetInt(SpinsHeld);

    /// <summary>Counts a catch, and answers whether the wheel follows it. One that could not be spun stays away.</summary>
    public static bool IsDueAfterCatch()
    {
        int catches = Add(AdvertisingSDK.GetCurrentDayKey(Catches), 1), every = HttpActivityVok._instance.FishingSuccessTime;
        return every is not (HttpActivityVok.NeverDraws or 0) && catches % every == 0
            && Preferences.GetInt(AdvertisingSDK.GetCurrentDayKey(SpinsMade)) < CanWatchTimeADay
            && NumberOfLuckyDraw >= (AdvertisingSDK.CanShowVideo ? 0 : 1);
    }

    public static int GetRewardIndex()
    {
        float left = Chance.Range(0, Prizes.Sum(prize => prize.Weight));
        for (int i = 0; i < Prizes.Length; left -= Prizes[i++].Weight)
            if (left < Prizes[i].Weight)
                return i;
        return Prizes.Length - 1;
    }

    public static void EarnDraw()
    {
        Add(AdvertisingSDK.GetCurrentDayKey(Videos), 1);
        Add(SpinsHeld, 1);
        Preferences.Save();
    }

    public static void DrawLess()
    {
        Add(SpinsHeld, -1);
        Add(AdvertisingSDK.GetCurrentDayKey(SpinsMade), 1);
    }

    static int Add(string key, int amount)
    {
        int count = Preferences.GetInt(key) + amount;
        Preferences.Set(key, count);
        return count;
    }
}
