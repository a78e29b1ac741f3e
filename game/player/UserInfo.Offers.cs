// What decides which offers may show, and the first-purchase bonuses.
public partial class UserInfo
{
    const int TimeChestPauseDays = 7;
    const string FirstDoubleType = "FirstDoubleType";

    /// <summary>Preference keys, in the order of <see cref="AllJewelSign"/>. 1: the bonus is still to be had; 2: it has been used.</summary>
    static readonly string[] PayLocalSigns =
    [
        "FirstPay", "jewel_6_sms", "jewel_15_sms", "jewel_29_sms",
        "jewel_6_ol", "jewel_29_ol", "jewel_60_ol", "jewel_128_ol", "jewel_328_ol", "jewel_558_ol",
        "jewel_6_ios", "jewel_30_ios", "jewel_60_ios", "jewel_128_ios", "jewel_328_ios", "jewel_648_ios", FirstDoubleType,
    ];

    /// <summary>One entry of the server's price list.</summary>
    public class ListGiftPrice
    {
        public string name = "", payCode = "", productId = "";
        public float price, oldPrice;
    }

    /// <summary>A named activity switch of the server.</summary>
    public class ListAutumnActive
    {
        public string name = "";
        public bool button;
    }

    public List<ListPayActive> m_ListPayAc = [];
    public List<ListGiftPrice> m_ListGiftPrice = [];
    public List<ListAutumnActive> m_ListAutumnAc = [];
    /// <summary>-1 until the server's activity list has arrived.</summary>
    public int PayActivitysCount = -1;

    // The rotations of offers at the hub and after a lost fish: a digit an offer, and a cursor.
    public string m_strGiftShowIndex = "6", m_strFailGiftShowIndex = "1", m_strGiftId = "TuHao";
    public int m_iGiftShowIndex, m_iFailGiftShowIndex;
    public bool bCanShowSessionGift, m_bGiftOut, IsLastGiftShow;
    /// <summary>Nothing has been bought and no board shown since the start.</summary>
    public bool firstInGame = true;
    /// <summary>The hub's prompt about coupons that run out; it follows the offers.</summary>
    public ActionDefault? ActCouponDue;

    /// <summary>Fights lost since the last catch or offer.</summary>
    public static int iFailedAha { get; set; }

    /// <summary>Only beginners are offered packs for money by the rotations.</summary>
    public static bool IsBeginner => UserData.m_nLevel < LevelBand.Middle;

    /// <summary>Whether the experience gift may be offered; the first yes starts its countdown.</summary>
    public bool NonePayUser(bool automatic)
    {
        if (BetaMode.SDKMode == eSDKMode.C_IOS)
        {
            if (DebugSwitch.IosLog)
                Journal.Write("是否显示腾龙体验礼包： False");
            return false;
        }
        if (!automatic || !bCanShowSessionGift || UserData.m_GiftBuy_ExperienceGift || !IsBeginner)
            return false;
        if (UserData.m_strExperiencePoppingDate == "")
            UserData.m_strExperiencePoppingDate = VemuUtil.GetLeftTimeDateStr(0);
        return true;
    }

    public bool ViruZizoGiftShowCtrl(bool automatic) => automatic && IsBeginner && !UserData.m_bViruZizoGift
        && (UserData.m_GiftBuy_ExperienceGift ? UserData.m_CanOpenTenglGift : !bCanShowSessionGift);

    public void RefreshData_Popup() =>
        UserData.m_bTimeChestAlreadyBuy = (Clock.Now.Date - VemuUtil.StringToDate(UserData.m_TimeChestLastBuyDate)).Days < TimeChestPauseDays;

    public static void InitLocalPaySign()
    {
        foreach (string key in PayLocalSigns)
            if (!Preferences.Has(key))
                Preferences.Set(key, 1);
    }

    /// <summary>A new round of the server's pay activities gives all bonuses back.</summary>
    public static void RevertPaySign() => Array.ForEach(PayLocalSigns, key => Preferences.Set(key, 1));

    /// <summary>Asks for, or uses, the first-purchase gift or the double bonus of a jewel pack.</summary>
    public static bool _LoadDoublePay(AllJewelSign sign, bool justCheck, bool canCollect)
    {
        InitLocalPaySign();
        if (sign == AllJewelSign.Null)
            return false;
        string key = PayLocalSigns[(int)sign];
        if (sign == AllJewelSign.PaySign)
            return UseFirstPay(key, justCheck, canCollect);
        if (Preferences.GetInt(key) != 1)
            return false;
        if (justCheck)
            return true;
        if (Preferences.GetInt(FirstDoubleType) == 1)
            Preferences.Set(FirstDoubleType, (int)sign + 1);
        Preferences.Set(key, 2);
        return false;
    }

    // 1 nothing bought yet, 2 the gift is waiting, 3 it has been collected.
    static bool UseFirstPay(string key, bool justCheck, bool canCollect)
    {
        int state = Preferences.GetInt(key);
        if (state == 1 && !justCheck && canCollect)
            Preferences.Set(key, state = 2);
        else if (state == 2 && !justCheck && !canCollect)
            Preferences.Set(key, state = 3);
        return state == 2;
    }
}
