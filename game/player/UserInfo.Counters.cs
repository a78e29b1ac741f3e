// Counts that live in the preferences: of the recharge bonus, of what videos give, and of the monthly pack.
public partial class UserInfo
{
    /// <summary>The board's switches for the places of ads; 1 shows.</summary>
    public class AD
    {
        public int m_iShowBanner, m_iShowBtnX, m_iShowExit, m_iShowInterstitialPause, m_iShowInterstitialPay;
        public int m_iShowSetting, m_iShowSplash, m_iShowVideoCopper, m_iShowVideoFailV2, m_iShowVideoTUI;
    }

    public AD ADShow { get; set; } = new();

    /// <summary>The day of the month on which it was last taken.</summary>
    public int DayFreeCopperChest { get; set; }
    public int DayFreeFishing { get; set; }
    public int VideoAdCount { get; set; }
    /// <summary>0 once the monthly pack is delivered, and the month in which it was.</summary>
    public int UnionMonthGiftState, UnionMonthGiftCount;

    /// <summary>The id of the install stands in for it.</summary>
    public static string REALIMEI => Device.InstallId;

    /// <summary>Yuan paid towards the recharge bonus. Writing adds; writing 0 starts anew.</summary>
    public float RechargeAmount
    {
        get => Preferences.GetFloat("RechargeAmount");
        set
        {
            Preferences.Set("RechargeAmount", value == 0 ? 0 : RechargeAmount + value);
            Preferences.Save();
        }
    }

    /// <summary>For each step of the recharge bonus: 0 not reached, 1 reached, 2 collected.</summary>
    public int[] GiftBtnState
    {
        get => [.. Enumerable.Range(0, FullGiftActivity.GIFT_COUNT).Select(step => Preferences.GetInt("GiftBtnState" + step))];
        set
        {
            foreach (var (step, state) in value.Index())
                Preferences.Set("GiftBtnState" + step, state);
            Preferences.Save();
        }
    }

    /// <summary>Of the recharge bonus whose progress is held.</summary>
    public int Tag { get => Preferences.GetInt("Tag"); set => Keep("Tag", value); }

    public static bool CheckNetwork() => Device.HasNetwork();
    public static bool CheckWifiNetwork() => Device.OnLocalNetwork();
    public static bool CheckDataNetwork() => CheckNetwork() && !CheckWifiNetwork();

    public void ClearFullGiftData()
    {
        RechargeAmount = 0;
        GiftBtnState = new int[FullGiftActivity.GIFT_COUNT];
    }

    public void LoadDateFreeCopperChest() => DayFreeCopperChest = Preferences.GetInt("DayFreeCopperChest");
    public void LoadDateFreeFishing() => DayFreeFishing = Preferences.GetInt("DayFreeFishing");
    public void LoadVideoAdCount() => VideoAdCount = Preferences.GetInt("VideoAdCount");

    public void SaveDateFreeCopperChest(int day) => Keep("DayFreeCopperChest", DayFreeCopperChest = day);
    public void SaveDateFreeFishing(int day) => Keep("DayFreeFishing", DayFreeFishing = day);
    public void SaveVideoAdCount(int count) => Keep("VideoAdCount", VideoAdCount = count);

    public void LoadUnionGift() =>
        (UnionMonthGiftState, UnionMonthGiftCount) = (Preferences.GetInt("UnionMonthGiftState", -1), Preferences.GetInt("UnionMonthGiftCount"));

    public void SaveUnionGift(int state, int month)
    {
        Preferences.Set("UnionMonthGiftState", UnionMonthGiftState = state);
        Keep("UnionMonthGiftCount", UnionMonthGiftCount = month);
    }

    static void Keep(string key, int value)
    {
        Preferences.Set(key, value);
        Preferences.Save();
    }
}
