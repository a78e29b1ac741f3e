/// <summary>Applies the game server's replies to the game. What makes no sense in one is passed over.</summary>
public sealed partial class NetReceiver : SingletonClass<NetReceiver>
{
    const int LongestWord = 40;

    /// <summary>Each hears, when its reply has been applied, whether it had entries.</summary>
    public ActionGeneric<bool>? ActivityListAct, CallBoardListAct, NoticeListAct;

    /// <summary>
    /// Each bar becomes one space, so the text keeps its length.
    /// </summary>
    public static string SetContent(string data) => data.Replace('|', ' ');

    /// <summary>
    /// Listeners get the error itself as the payload when there is one, with false, and otherwise
    /// the response with true.
    /// </summary>
    public void DogReceive_CDKFind(string strTransCode, exchangeResponse resp, ErrorBeans? error) =>
        EventManager.Notify(strTransCode, error == null, (object?)error ?? resp);

    public void Receive_CallBoardList(string strTransCode, PAM0001Response rs)
    {
        // The limit counts entries as they arrive, so incomplete ones use up places too. The list
        // is built once here, because its count is needed again below.
        var announcements = (rs.announcements ?? []).Take(GoUtil.MostUnsent).Select(Announcement).OfType<CallBoardItemData>().ToList();
        foreach (var announcement in announcements)
        {
            CallBorad_QueueAndData.CallBoardDatas.Add(announcement);
            Viewtiny_CallBoard.Instance.SpecialIn();
        }
        // This can only turn the flag off: a reply without a usable announcement ends the
        // first-entry state, and none turns it on.
        User.firstInGame &= announcements.Count > 0;
        if (rs.config is { } config)
            Apply(config);
        // HttpBorad cleared this when it sent the request; it is set again only after the
        // announcements and the config are in place.
        HttpBorad.bCanGetGiftState = true;
        CallBoardListAct?.Invoke(announcements.Count > 0);
    }

    public void Receive_NoticeList(string strTransCode, List<PN0001Response> rs)
    {
        var (marquee, lines) = (GoNoticeHttp.Instance.m_ScrollNotice, User.m_strScrollNoticeList);
        lines.Clear();
        // The player's own feats are left out because PlayOwn has already queued them on this
        // device. Of too many lines the last ones stay.
        lines.AddRange(rs.Where(line => line.uid != GoUtil.UID && line.notice != "").Select(line => line.notice).TakeLast(GoUtil.MostUnsent));
        // If the reply held only the player's own or empty lines, a marquee that is running is
        // neither stopped nor started anew.
        if (rs.Count == 0)
            marquee.Stop();
        else if (lines.Count > 0 && !ViewTiny_ScrollNotice.m_PlayAnim)
        {
            // During a fight the panel is not faded in, but the lines still run through.
            if (!UISceneManager.IsInGame || InGameStateCtrl.GETCurrent != STATE_INGAME.Fighting)
                marquee.TweenIn();
            marquee.Play();
        }
        NoticeListAct?.Invoke(false);
    }

    /// <summary>
    /// Gives null, which the caller filters out, when the levels, version or channel section is
    /// missing. The type and button numbers are cast straight to the enum, so its order is part of
    /// the server's format: 1 is TextBtn_One and 8 is JewelStore. A member inserted in between
    /// would shift the meaning of those after it.
    /// </summary>
    static CallBoardItemData? Announcement(PAM0001Response.Border border) =>
        border is not { showLevel: { } levels, versionLimit: not null, channelLimit: not null } ? null : new()
        {
            ShowLevel_Min = levels.minLevel,
            ShowLevel_Max = levels.maxLevel,
            CurrentUIEnum = (CallBoardCSProtocal)border.type,
            NexUIEnum = (CallBoardCSProtocal)border.buttonEvt,
            title = Word(border.title),
            text_content = SetContent(border.content),
            Button_Name_1 = Word(border.buttonText),
            Button_Name_2 = Word(border.buttonText),
        };

    static void Apply(PAM0001Response.Config config)
    {
        if (config.announcementGiftShow is { } gifts)
            (User.m_strGiftShowIndex, User.m_strFailGiftShowIndex, User.m_strGiftId) = (gifts.GiftShowIndex, gifts.FailGiftShowIndex, gifts.GiftId);
        // The switches are replaced as a set, so one that the section leaves out becomes 0 and
        // does not keep its earlier value.
        if (config.ADShow is { } ads)
            User.ADShow = new()
            {
                m_iShowVideoTUI = ads.ShowVideoTUI,
                m_iShowVideoCopper = ads.ShowVideoCopper,
                m_iShowVideoFailV2 = ads.ShowVideoFailV2,
                m_iShowInterstitialPause = ads.ShowInterstitialPause,
                m_iShowInterstitialPay = ads.ShowInterstitialPay,
                m_iShowBanner = ads.ShowBanner,
                m_iShowSplash = ads.ShowSplash,
                m_iShowExit = ads.ShowExit,
                m_iShowSetting = ads.ShowSetting,
                m_iShowBtnX = ads.ShowBtnX,
            };
        if (config.customerService is { } service)
            User.m_strCSTelephone = Word(service.telephone);
    }

    static string Word(string text) => OutsideText.Cut(text, LongestWord);
}
