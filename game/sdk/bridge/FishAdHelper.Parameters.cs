// What the publisher allows: asked for once in a run. Until it has answered there are no ads.
public sealed partial class FishAdHelper
{
    const string DayKey = "fish_ad_help_day";
    /// <summary>No count from outside goes beyond it.</summary>
    const int Plenty = 1000;

    public bool isShowAd;
    /// <summary>A failed login must be repeated.</summary>
    public bool isForceLogin;

    // Videos a day.
    public static int adSellFishTimes { get; set; }
    public static int adReverseTimes { get; set; }
    public static int adAquaSellFishTimes { get; set; }
    public static int adChargeTimes { get; set; }
    /// <summary>The energy for one video.</summary>
    public static int adChargeCount { get; set; }
    /// <summary>A pack is offered after so many lost fish; 0 is never.</summary>
    public static int giftFailTimes { get; set; }
    /// <summary>A pack is offered after so many arrivals; 0 is never.</summary>
    public static int giftEnterTimes { get; set; }
    public static bool isOpenBill => Edition.Current.raffle;

    /// <summary>In a debug build, 1 and 0 take the place of the publisher's switch.</summary>
    public int overrideShowAd => Edition.Current.overrideShowAd;
    bool IsOverridden => Sdk.isDebug && overrideShowAd >= 0;

    public static string AndroidRequest(string channel, string version, string city)
    {
        Journal.Write("Request version: " + version);
        return Publisher.Signed(Edition.Current.addresses.publisher, "/hwpn_version_manager/getServerParameter", Edition.Current.keys.serviceSalt,
            Publisher.Content(("appId", FishTools.gameID), ("channel", channel), ("version", version), ("city", city), ("uid", Device.InstallId)));
    }

    public static string UtilJson(string text) => Publisher.Unwrap(text);

    void Reuestload(string url) => Web.Get(url, (ok, text) =>
    {
        if (ok)
            Responeload(text);
        else
            Journal.Write($"{text}: {Address.ForLog(url)}", Severity.Warning);
    });

    public void Responeload(string text)
    {
        string record = UtilJson(text);
        if (record is "" or "{}")
        {
            Journal.Write("Content is null!!", Severity.Warning);
            return;
        }
        if (!TakeValues(OutsideJson.Read(record)))
            return;
        if (CheckIsNewDay())
            RefreshOnNewDay();
        if (IsOverridden)
        {
            isShowAd = overrideShowAd == 1;
            TestAd();
        }
        NuSdkManager.isShowAd = isShowAd;
    }

    /// <summary>Whether the last reply came on another day. Asking marks today.</summary>
    public bool CheckIsNewDay()
    {
        bool isNew = !Preferences.GetText(DayKey).StartsWith(VemuUtil.SafeDate8(VemuUtil.ServerDateTime));
        Preferences.Set(DayKey, ChampionshapesDate.GetNowDateString());
        return isNew;
    }

    public void RefreshOnNewDay() => SetAllowances(adReverseTimes, adSellFishTimes, adAquaSellFishTimes, adChargeTimes);
    public void TestAd() => SetAllowances(Plenty, Plenty, Plenty, Plenty);

    /// <summary>False at the first value that is no whole number; those before it stay.</summary>
    bool TakeValues(OutsideJson record)
    {
        (string Key, Action<int> Take)[] values =
        [
            ("isTapAd", value => isShowAd = value == 1),
            ("isForceLogin", value => isForceLogin = value == 1),
            ("AdSellFishTimes", value => adSellFishTimes = value),
            ("AdReverseTimes", value => adReverseTimes = value),
            ("AdAquaSellFishTimes", value => adAquaSellFishTimes = value),
            ("AdChargeTimes", value => adChargeTimes = value),
            ("AdChargeCount", value => adChargeCount = value),
            ("giftFailTimes", value => giftFailTimes = value),
            ("giftEnterTimes", value => giftEnterTimes = value),
            ("isOpenAntiAddiction", value => NuSdkManager.useAntiAddiction = value == 1),
        ];
        foreach (var (key, take) in values)
        {
            if (record.Whole(key) is not { } value)
            {
                Journal.Write($"The publisher's \"{key}\" cannot be read.", Severity.Warning);
                return false;
            }
            take(Math.Clamp(value, 0, Plenty));
        }
        return true;
    }

    static void SetAllowances(int reverse, int sellFish, int aquaSellFish, int charge)
    {
        Preferences.Set(saveStr + VideoTarget.Reverse, reverse);
        Preferences.Set(saveStr + VideoTarget.SellFish, sellFish);
        Preferences.Set(saveStr + VideoTarget.AuqaSellFish, aquaSellFish);
        Preferences.Set(saveStr + VideoTarget.Charge, charge);
    }
}
