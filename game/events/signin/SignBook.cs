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
    public static bool Waits => GameEntryTime.IsGetNowTime && !IsCheckSign && CanSign(VemuUtil.ServerDateTime);
    public static int KeptDays => Math.Clamp(Player.m_iSignKeeypDay, 0, Days - 1);

    static DateTime LastSigned => VemuUtil.StringToDate(Player.m_strLastSignDate);

    public static bool CanSign(DateTime now) => now.Date > LastSigned;

    /// <summary>Opens the book at a day: one before the last sign-in begins the week anew, and can itself be signed only when the book is opened again.</summary>
    /// <returns>Whether it can be signed now.</returns>
    public static bool Open(DateTime now)
    {
        bool canSign = CanSign(now);
        if (now.Date < LastSigned.Date)
            (Player.m_iSignKeeypDay, Player.m_strLastSignDate) = (0, "");
        return canSign;
    }

    public static void Check(DateTime now) => checkedDay = now.Date;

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
