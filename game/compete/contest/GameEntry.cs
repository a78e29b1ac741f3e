/// <summary>The button of one tier, and the check at its door: who may enter, what he has won, and where he left off.</summary>
public sealed class GameEntry : Component
{
    const string RewardLog = "GameEntryRewardList.wtf";

    public static readonly string[] m_gameName = ["copperLbl", "sliverLbl", "goldenLbl"];
    /// <summary>
    /// By tier, both ends included and without gaps: level 16 belongs to the first, 17 to the
    /// second. The last has no upper end.
    /// </summary>
    static readonly (int Least, int Most)[] brackets = [(1, 16), (17, 31), (32, int.MaxValue)];
    static readonly (MyPlaceType Region, string Provinces)[] regions =
    [
        (MyPlaceType.HuaBei, "北京 天津 河北 山西 内蒙古"),
        (MyPlaceType.HuaNan, "广东 广西 海南 台湾 香港 澳门"),
        (MyPlaceType.HuaDong, "山东 江苏 安徽 浙江 福建 上海"),
        (MyPlaceType.HuaZhong, "湖北 湖南 河南 江西"),
        (MyPlaceType.DongBei, "辽宁 吉林 黑龙江"),
        (MyPlaceType.XiBu, "四川 云南 贵州 西藏 重庆 宁夏 新疆 青海 陕西 甘肃"),
    ];

    /// <summary>
    /// The tier, from 0. SetBg sets it, and it picks the level bracket, the names and the prize,
    /// and goes to the back end as the name asked for.
    /// </summary>
    public int m_idx;
    public OnclickEnhance m_btnGoIn;
    public Sprite m_spGameName, m_spBg, m_texGameEntryFirst;
    public Label m_lblName, m_lblLevels, m_lblTime, m_lblGameEntryFirstReward;
    public Node m_objLoading;

    bool FitsLevel => Player.m_nLevel >= brackets[m_idx].Least && Player.m_nLevel <= brackets[m_idx].Most;

    public static string NameOf(int tier) => LocalizationFish.Get(ScenePlaceData.ContestIds[tier] + "_Name");

    public static string Hours(bool today, string start, string end) =>
        LocalizationFish.Get("_Contest_Hours", LocalizationFish.Get(today ? "_GameEntry_Today" : "_GameEntry_YesToday"), RivalRow.Tidy(start, 5), RivalRow.Tidy(end, 5));

    /// <summary>
    /// The first region with a fitting name wins: an address that begins with 广东 gives HuaNan. One
    /// that fits nowhere counts as HuaZhong.
    /// </summary>
    public static MyPlaceType GiveUserTicket(string myPlace) => regions
        .Where(one => IsType(one.Provinces.Split(' '), myPlace))
        .Select(one => one.Region).FirstOrDefault(MyPlaceType.HuaZhong);

    /// <summary>It begins with one of these names.</summary>
    static bool IsType(string[] placeType, string myPlace) => placeType.Any(name => myPlace.StartsWith(name, StringComparison.Ordinal));

    protected override void OnCreated() => m_btnGoIn.onClick = _ => _GoFishing();

    public void SetBg(int idx)
    {
        m_idx = idx;
        m_spGameName.SpriteName = m_gameName[idx];
        m_spBg.SpriteName = FitsLevel ? "parts/row-selected" : "parts/row";
        m_lblName.Text = NameOf(idx);
        // The last tier gets a text of its own, since its upper bound is only int.MaxValue.
        m_lblLevels.Text = LocalizationFish.Get(idx + 1 < brackets.Length ? "_Contest_Levels" : "_Contest_LevelsFrom", brackets[idx].Least, brackets[idx].Most);
        InitNull();
        // Must follow InitNull, whose Show turns the mark off. It then stays on until Init or
        // InitNull brings the outcome.
        m_objLoading.Active = true;
    }

    public void Init(DataGameEntryOfBase data)
    {
        // One entry per tier, joined by "-". With both kinds of prize, "100_5-200_8-300_9" gives
        // the second tier 200 jewels and 8 gold, of which the button shows the jewels. A missing
        // entry shows 0.
        var (jewels, gold) = ContestPrize.Read(data.GameIcon, data.GameRewardList.Split('-').ElementAtOrDefault(m_idx));
        var (icon, prize) = data.GameIcon == ContestPrize.OnlyGold ? ("Ie_gold_01", gold) : ("Ie_jewel_01", jewels);
        Show(Hours(today: true, data.StartTime, data.EndTime), icon, $"{prize:n0}");
    }

    /// <summary>The back end has not answered.</summary>
    public void InitNull() => Show("-------", "", RivalRow.Nobody);

    void Show(string hours, string icon, string firstPrize)
    {
        m_objLoading.Active = false;
        m_lblTime.Text = hours;
        m_texGameEntryFirst.SpriteName = icon;
        m_lblGameEntryFirstReward.Text = firstPrize;
    }

    void _GoFishing()
    {
        if (UserInfo.VeMu_KioskOn)
            VeMu_LeadTutorial.Instance.VeMu_OriginalSimple();
        // Comes before the mode and the tier are set, so that a refusal here leaves both as they
        // were.
        if (!GoUtil.REGOK)
        {
            ViewTiny_Common.InstantiateSimple(Contest.NetError);
            return;
        }
        UI_MainMenu.Instance.PrepareMode();
        // Contest.GoFish later takes the tier, and with it the water, from here.
        TUI_WorldSphere.m_GameEntryType = (GameEntryType)m_idx;
        var spinner = Spinner.Optional(() => OnAnswer(null));
        GoUtil.TrySendGameEntryInfo((ok, reply) =>
        {
            // If the wait was already given up, OnAnswer has run with null, and this late reply is
            // dropped.
            if (spinner.End())
                OnAnswer(ok ? RecordJson.Read<GameEntryInfoList>(reply as string) : null);
        }, "getUserInfo", new UserInfoM { GameName = $"{m_idx}", UserID = Contest.UserId });
    }

    void OnAnswer(GameEntryInfoList? standing)
    {
        // A failed, unreadable or missing reply ends here. The time has to parse because
        // Contest.Now will read it again and again. After this, 1 in CanGoIt admits at any level,
        // while 0 asks for the bracket.
        if (standing == null || !VemuUtil.TryParseDate(standing.GameTime, out var now) || !IsPlausible(now))
            ViewTiny_Common.InstantiateSimple(Contest.NetError);
        else if (standing.CanGoIt is not (0 or 1))
            ViewTiny_Common.InstantiateSimple("_GameEntry_HaveOtherGame");
        else if (standing.CanGoIt == 0 && !FitsLevel)
            ViewTiny_Common.InstantiateSimple("_GameEntry_LevelNotEnough");
        else
            Admit(standing);
    }

    /// <summary>Minutes and days are added to it.</summary>
    static bool IsPlausible(DateTime date) => date.Year is > 2000 and < 3000;

    static void Admit(GameEntryInfoList standing)
    {
        // Set first: Contest.Now reads it, and the list and the prizes are worked out from that.
        User.m_strGameTime = standing.GameTime;
        TUI_WorldSphere.m_TypeMyPlace = GiveUserTicket(standing.UserIP);
        // The latest entry in the list that is not over gives back its old clock. Begun at 12:00,
        // it ends at 12:15: at 12:10 five minutes are left, at 12:20 the time is used up.
        if (standing.GameUserInfoM.FindLast(entry => !entry.GameOver && IsPlausible(entry.StartTime)) is { } unfinished)
            Contest.Resume(unfinished.StartTime);
        var list = SingleView<ViewTiny_GameEntryInfo>.Instance;
        list.Init(standing.UserIP, standing.GameEntryInfos);
        list.Show(() => PayPrizes(standing));
    }

    /// <summary>All at once, each saved together with its mark; they are shown one after the other.</summary>
    static void PayPrizes(GameEntryInfoList standing)
    {
        ViewTiny_GameEntryGetReward? before = null;
        foreach (var entry in standing.GameUserInfoM)
        {
            // Start and session name together tell the entries apart, and the mark on this device
            // is kept under them.
            string key = $"{VemuUtil.DateToStr(entry.StartTime)}_{entry.GameName}";
            // CanReward pays despite the mark, IsReward only without it. An entry whose session
            // isn't listed is passed over unmarked, so a later visit can still pay it.
            if (!(entry.CanReward || entry.IsReward && Preferences.GetInt(key) != 1) || SessionOf(entry, standing) is not { } session)
                continue;
            // A new notice for each prize, as several may be waiting at once.
            var prize = SingleView<ViewTiny_GameEntryGetReward>.New;
            Ledger.AsOne(() =>
            {
                Preferences.Set(key, 1);
                prize.Init(entry.UserRankScore, session);
            });
            NoteInLog(key);
            // Three prizes make a chain: the first shows at once, the second when the first is
            // dismissed, the third after the second.
            if (before == null)
                prize.Show();
            else
                before.SetOnceAct_DisMissAfter(prize.Show);
            before = prize;
        }
    }

    /// <summary>
    /// The name has exactly three parts, region, tier and number, the last two counted from 0,
    /// while GameType and Session count from 1. So "HuaBei_1_0" finds GameType 2, Session 1. Null
    /// for any other form, an unknown region or a session not in the list.
    /// </summary>
    static GameEntryInfo? SessionOf(UserInfoM entry, GameEntryInfoList standing)
    {
        if (entry.GameName.Split('_') is not [var region, var tier, var number] || !Enum.GetNames<MyPlaceType>().Contains(region))
            return null;
        bool today = ComPareTime(Contest.Now, entry.StartTime);
        return standing.GameEntryInfos.FindLast(one => one.DateTime == (today ? "t" : "y") && $"{one.GameType - 1}" == tier && $"{one.Session - 1}" == number);
    }

    /// <summary>The same day of any year.</summary>
    static bool ComPareTime(DateTime now, DateTime old) => (now.Month, now.Day) == (old.Month, old.Day);

    /// <summary>
    /// Without a file, or with text that yields no record, the log starts anew, so the caller never
    /// gets null.
    /// </summary>
    static GameRewardList GetRewardBaseLoad() =>
        (SafeFile.Read(UserInfo.SaveRootPath() + RewardLog) is { } text ? RecordJson.Read<GameRewardList>(text) : null) ?? new();

    /// <summary>
    /// Reads the whole log, adds one key and writes it all back, once for each prize.
    /// </summary>
    static void NoteInLog(string key)
    {
        var log = GetRewardBaseLoad();
        log.m_strkey.Add(key);
        SideFile.Write(RewardLog, RecordJson.Write(log));
    }
}
