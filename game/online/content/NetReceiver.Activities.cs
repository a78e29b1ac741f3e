/*
 * Takes a decoded activity reply section by section: Receive_ActivityList checks each one for
 * null, and the Apply overloads filter the larger ones and write them into the shared state of
 * User, UserInfo, ActivityInfo and NetConfig. A section that is absent leaves the held values
 * alone, but a common section without a payment bonus ends the bonus. Entries with senseless
 * figures are dropped singly, and the rest of their list still counts. ActivityListAct is called
 * last, when all of it is in place.
 */
using System.Globalization;

// The activity reply: each list that it carries replaces the one that the game holds.
public sealed partial class NetReceiver
{
    // Beyond these a figure is nonsense, and sums with it could overflow.
    const int HighestPrice = 10_000, LargestAmount = 10_000_000, MostDays = 3650;

    public void Receive_ActivityList(string strTransCode, PA0001Response rs)
    {
        if (rs.activitys is { } activities)
        {
            Replace(Commondata_Activitys.Itemlist, activities.Select(Entry));
            // Listeners hear this before the promotions, prices and common data are applied, and
            // not at all when the reply has no activity list.
            EventManager.Notify(strTransCode, activities.Count > 0);
        }
        if (rs.payactivitys is { } promotions)
            Apply(promotions);
        if (rs.autumnactivitys is { } switches)
        {
            Replace(User.m_ListAutumnAc, switches);
            WorkbenchPopup.RefreshOpen();
        }
        if (rs.giftprice is { } prices)
            Replace(User.m_ListGiftPrice, prices.Where(entry => IsPrice(entry.price) && IsPrice(entry.oldPrice)));
        if (rs.DailySignAndQuest is { } days)
        {
            // Once on, the quest doubling stays on whatever later replies say, while the sign-in
            // doubling follows the latest reply.
            User.m_bDailyQuestDouble |= days.QuestDoubleDay != 0;
            User.m_bDailySignDouble = days.SignDoubleDay != 0;
        }
        if (rs.activityCommon is { } common)
            Apply(common);
        ActivityListAct?.Invoke(rs.activitys is [_, ..]);
    }

    static bool IsPrice(float price) => price is >= 0 and <= HighestPrice;
    static bool IsAmount(int count) => count is > 0 and <= LargestAmount;

    /// <summary>
    /// Refills the held list in place, so whoever keeps a reference to it sees the new entries. The
    /// received sequence may be lazy and must not read from the held list, which is emptied first.
    /// </summary>
    static void Replace<T>(List<T> held, IEnumerable<T> received)
    {
        held.Clear();
        held.AddRange(received);
    }

    static ActivityItemData Entry(PA0001Response.Activity activity) => new()
    {
        order = activity.sort,
        ShowLevel_Min = activity.showLevel.minLevel,
        ShowLevel_Max = activity.showLevel.maxLevel,
        Participatelevel_Min = activity.joinLevel.minLevel,
        Participatelevel_Max = activity.joinLevel.maxLevel,
        apkVersions = activity.versionLimit.Values(),
        channelids = activity.channelLimit.Values(),
        picturename = activity.icon,
        title = activity.title,
        content = activity.content,
        status = activity.status,
        returnenum = activity.nextFunction,
        starttime = activity.startTime,
        overtime = activity.endTime,
        WebUrl = "http://" + activity.nextNet,
    };

    static void Apply(List<PA0001Response.PayActivity> promotions)
    {
        // A new set of promotions gives all first-purchase bonuses back.
        if (promotions is [var first, ..] && first.version != Player.m_iActivityVersion)
        {
            UserInfo.RevertPaySign();
            Player.m_iActivityVersion = first.version;
        }
        // The picture has to move into the icon here, for the base type ListPayActive has no
        // newSign.
        promotions.ForEach(promotion => promotion.icon = promotion.newSign ?? promotion.icon);
        // IsPrice lets 0 through, so a promotion needs the further check that it costs something.
        Replace(User.m_ListPayAc, promotions.Where(promotion => promotion.price > 0 && IsPrice(promotion.price) && IsAmount(promotion.addCount)));
        User.PayActivitysCount = User.m_ListPayAc.Count;
        if (User.PayActivitysCount > 0)
            MarkMgr.Instance._SetMarkNewActive(NumMarkType.Activity, true);
    }

    static void Apply(PA0001Response.Common common)
    {
        var info = ActivityInfo.Instance;
        User.bLinkNet = true;
        // Whole ids are compared: "12/120" holds channel 12 but not channel 2. A match is kept
        // through later replies.
        User.bCanShowSessionGift |= common.channelIdList?.Split('/').Contains($"{BuildManager.GetChannelId()}") == true;
        Apply(common.GiftData16, ref info.m_dataGift16);
        Apply(common.GiftData31, ref info.m_dataGift31);
        if (common.couponValid is { } days)
        {
            // The last entry of a coupon counts, so its earlier ones need not pile up.
            days.RemoveAll(entry => entry.ValidTime is < 1 or > MostDays);
            // Bad durations are already gone, so an entry with 0 days cannot push out a good one
            // that is held. Coupons that the reply does not name keep theirs.
            info.m_listCouponVailed.RemoveAll(old => days.Exists(entry => entry.CouponID == old.CouponID));
            info.m_listCouponVailed.AddRange(days);
        }
        // With "8.5" the player pays 85 percent. "0", "11" and "8,5" are refused, and "10" is the
        // highest that passes.
        if (common.couponsdrop is { } drops)
            Replace(User.m_ListCouponDropData, drops.Where(IsSound)
                .Select(drop => new CouponDropData { strCouponType = drop.type, strDiscountNum = drop.discount, fPropbility = drop.propbility }));
        Apply(common.fullGift);
        if (common.listGiftStoreInfo is { } packs)
            NetConfig.Instance.ListGiftStoreInfo = packs;
    }

    /// <summary>A discount is the tenths of the price that are left to pay.</summary>
    static bool IsSound(PA0001Response.CouponDrop drop) => drop is { type: "upgrade" or "refit", propbility: >= 0 and <= 100 }
        && decimal.TryParse(drop.discount, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out decimal tenths) && tenths is > 0 and <= 10;

    /// <summary>
    /// Without a price from 1 to LargestAmount the held gift stays whole. Otherwise it is replaced,
    /// and a missing goods list becomes an empty one.
    /// </summary>
    static void Apply(FailGiftData? received, ref FailGiftData held)
    {
        if (received == null || !IsAmount(received.m_iNowPrice))
            return;
        held = received;
        held.m_listOfGiftData = [.. (held.m_listOfGiftData ?? []).Where(IsSound)];
        User.bHaveGiftInfo = held.m_listOfGiftData.Count > 0;
    }

    static bool IsSound(FailGiftItemData goods) =>
        IsAmount(goods.m_iItemCnt) && goods.m_iUpGradeCnt >= 0 && StoreGiftInfo.ParseStoreItem(goods.m_strItemIdx ?? "") != null;

    static void Apply(FullGift? bonus)
    {
        // Before the shops' clock is set it would read as long ago, and the player would lose what he has paid towards the bonus.
        var now = GameEntryTime.Instance.BestGuess;
        UserInfo.IsFullGiftActivity = bonus != null && VemuUtil.StringToDate(bonus.startTime) < now && now < VemuUtil.StringToDate(bonus.endTime);
        // The same tag keeps what has been paid so far; another tag, or no running bonus, clears
        // it. The clearing comes before the new tag and bonus are stored, since the comparison
        // needs the old tag.
        if (!UserInfo.IsFullGiftActivity || User.Tag != bonus!.tag)
            User.ClearFullGiftData();
        if (UserInfo.IsFullGiftActivity)
            (User.Tag, UserInfo.FullGift) = (bonus!.tag, bonus);
    }
}
