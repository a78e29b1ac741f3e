/// <summary>Tells of the player's rare feats: in his own marquee, and through the game server in everybody's.</summary>
public sealed class GoNoticeHttp : SingletonComponent<GoNoticeHttp>
{
    const int LongestName = 6, ShortenedName = 4;

    public ViewTiny_ScrollNotice m_ScrollNotice;

    /// <param name="obj">What it is about: 1 a fish, 2 an upgrade, 3 a coupon, 4 a chest.</param>
    sealed record GoNoticeList(string notice, int uid, int obj, int action, int value);

    /// <param name="eventDesc">The key of the line.</param>
    /// <param name="tempvalue">A grade, or a coupon's figure.</param>
    public static void SendAllEvent(string eventDesc, string itemOrFishID, int tempobject, int tempaction, int tempvalue, bool isTest)
    {
        string line = LocalizationFish.Get(eventDesc, NamePart(UserInfo.SetData.m_strName), ItemPart(itemOrFishID, tempvalue));
        if (Instance.Alive)
            Instance.m_ScrollNotice.PlayOwn(line);
        if (URL.GetNoticeSendUrl != "")
            Web.Post(URL.GetNoticeSendUrl, Web.Json(RecordJson.Write(new GoNoticeList(line, GoUtil.UID, tempobject, tempaction, tempvalue))), (_, _) => { });
    }

    public void TryScrollNotice()
    {
        HttpNotice.TryNotice();
        m_ScrollNotice.m_RefreshNotice = true;
    }

    static string NamePart(string name)
    {
        string start = OutsideText.Cut(name, LongestName);
        return start == OutsideText.Cut(name, LongestName + 1) ? $" {start} " : $"  {OutsideText.Cut(name, ShortenedName)}... ";
    }

    static string ItemPart(string id, int value) =>
        GameData.IsCoupon(id) && User.ECouponType is CouponType.Coupon_Upgrade or CouponType.Coupon_Refit
            ? ItemLines.Discount($"{id}_01", FormattableString.Invariant($"{value / 10m}"))
            : LocalizationFish.Get(id);
}
