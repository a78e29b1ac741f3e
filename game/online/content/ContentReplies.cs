// The game server's replies, with its own names. What a reply leaves out is null here, and stays as the last one left it.

public sealed class PA0001Response
{
    public Common? activityCommon;
    public List<Activity>? activitys;
    public List<UserInfo.ListAutumnActive>? autumnactivitys;
    public Daily? DailySignAndQuest;
    public List<UserInfo.ListGiftPrice>? giftprice;
    public List<PayActivity>? payactivitys;

    public sealed class Activity
    {
        public ChannelLimit channelLimit = new();
        public VersionLimit versionLimit = new();
        public LevelRange joinLevel = new(), showLevel = new();
        public string title = "", content = "", icon = "";
        /// <summary>Seconds since 1970.</summary>
        public int startTime, endTime;
        public int sort, status, nextFunction;
        /// <summary>A page, without its scheme.</summary>
        public string nextNet = "";
    }

    public sealed class Common
    {
        /// <summary>The channels with the experience pack, with "/" between them.</summary>
        public string? channelIdList;
        public List<CouponDrop>? couponsdrop;
        public List<CouponVailed>? couponValid;
        public FullGift? fullGift;
        public FailGiftData? GiftData16, GiftData31;
        public List<StoreGiftInfo>? listGiftStoreInfo;
    }

    public sealed class CouponDrop
    {
        public string type = "", discount = "";
        public float propbility;
    }

    /// <summary>Anything but 0 doubles the day's rewards.</summary>
    public sealed class Daily
    {
        public int QuestDoubleDay, SignDoubleDay;
    }

    public sealed class PayActivity : ListPayActive
    {
        /// <summary>A picture that takes the icon's place.</summary>
        public string? newSign;
    }
}

public sealed class PAM0001Response
{
    public List<Border>? announcements;
    public Config? config;

    /// <summary>An announcement.</summary>
    public sealed class Border
    {
        public ChannelLimit? channelLimit;
        public VersionLimit? versionLimit;
        public LevelRange? showLevel;
        public string title = "", content = "", buttonText = "";
        public int type, buttonEvt;
    }

    public sealed class Config
    {
        public AD? ADShow;
        public GiftShow? announcementGiftShow;
        public CustomerService? customerService;
    }

    public sealed class AD
    {
        public int ShowBanner, ShowBtnX, ShowExit, ShowInterstitialPause, ShowInterstitialPay;
        public int ShowSetting, ShowSplash, ShowVideoCopper, ShowVideoFailV2, ShowVideoTUI;
    }

    public sealed class GiftShow
    {
        public string FailGiftShowIndex = "", GiftId = "", GiftShowIndex = "";
    }

    public sealed class CustomerService
    {
        public string telephone = "";
    }
}

/// <summary>A line for the marquee, and whose feat it tells of.</summary>
public sealed class PN0001Response
{
    public string notice = "";
    public int uid;
}

/// <summary>The bonus for all that a player pays within its time. A new tag starts it anew.</summary>
public sealed class FullGift
{
    public string content = "", startTime = "", endTime = "";
    public List<FullGiftReward> listGiftReward = [];
    public int tag;
}

public sealed class FullGiftReward
{
    public int index, money;
    public List<RewardItemConfig> listPropReward = [];
}

public sealed class LevelRange
{
    public int minLevel, maxLevel;
}

public abstract class Limit
{
    const int OneValue = 3;

    public int type;

    protected string[] ValuesOf(string text) => type == OneValue ? [text] : text.Split(',');
}

public sealed class ChannelLimit : Limit
{
    public string channelIds = "";

    public string[] Values() => ValuesOf(channelIds);
}

public sealed class VersionLimit : Limit
{
    public string apkVersion = "";

    public string[] Values() => ValuesOf(apkVersion);
}
