/// <summary>Which days are signed, and the gift for one. It counts sign-ins, so a missed day costs nothing. All dates are the server's.</summary>
public static class SignBook
{
    public const int Days = 7;
    const string Reason = "签到", MoneyReason = "SignClick";
    const int RodDurability = 20;

    /// <summary>The last day that this run has found signed.</summary>
    static DateTime checkedDay;

    /// <summary>This run knows that today is signed. Midnight ends that.</summary>
    public static bool IsCheckSign => VemuUtil.ServerDateTime.Date <= checkedDay;
    /// <summary>For the badge.</summary>
    public static bool Waits => GameEntryTime.IsGetNowTime && !IsCheckSign && VemuUtil.ServerDateTime.Date > LastSigned;
    public static int KeptDays => Math.Clamp(Player.m_iSignKeeypDay, 0, Days - 1);

    static DateTime LastSigned => VemuUtil.StringToDate(Player.m_strLastSignDate);

    /// <summary>A date before the last sign-in begins the week anew, and gives nothing this time.</summary>
    public static bool CanSign(DateTime now)
    {
        var last = LastSigned;
        if (now.Date < last.Date)
            (Player.m_iSignKeeypDay, Player.m_strLastSignDate) = (0, "");
        return VemuUtil.RevertTodayTime(now) > last;
    }

    public static void Check(DateTime now) => checkedDay = now.Date;

    public static bool NeedsSlot(string id) => UserInfo.SlotKindOf(id) switch
    {
        PropType.PT_Rod => true,
        PropType.PT_Drug or PropType.PT_Lure or PropType.PT_Line => User.FindItem(id) == null,
        _ => false,
    };

    /// <summary>The gift and the mark reach the disk together.</summary>
    public static void Sign(DateTime now, string id, int count)
    {
        using var trade = UserInfo.OneTrade();
        Give(id, count);
        Mark(now);
    }

    public static void Mark(DateTime now)
    {
        Player.m_iSignKeeypDay = (KeptDays + 1) % Days;
        Player.m_strLastSignDate = VemuUtil.DateToStr(now);
        Check(now);
        UserInfo.SaveNow("SignIn");
    }

    static void Give(string id, int count)
    {
        var kind = UserInfo.SlotKindOf(id);
        if (GameData.IsGold(id))
        {
            MsgManager.Instance.AddGold(Reason, count);
            GoUtil.Money(count, 0, MoneyReason);
        }
        else if (GameData.IsCash(id))
        {
            MsgManager.Instance.AddJewel(Reason, count);
            GoUtil.Money(0, count, MoneyReason);
        }
        else if (GameData.IsEnergy(id))
            MsgManager.Instance.AddEnergy(Reason, count);
        else if (kind == PropType.PT_Rod)
            AddItem(id, RodDurability, PropCommon.GetRandomRodOption(PropCommon.GetPropStar(id), level: 0));
        else if (kind is PropType.PT_Drug or PropType.PT_Lure or PropType.PT_Line || GameData.IsKey(id))
            AddItem(id, count);
        else
            Journal.Write("奖励物品不在允许范围,GG.", Severity.Error);
    }

    static void AddItem(string id, int count, string traits = "") =>
        User.AddItem_Enhance(new GeneralProp { m_strPropID = id, m_nCount = count, m_strAttr = traits });
}
