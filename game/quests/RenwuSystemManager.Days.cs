// The eight quests of a day. They are given once a run, when the time is known: midnight takes none away.
public partial class RenwuSystemManager
{
    public const int QuestsADay = 8;
    /// <summary>The event that tells screens of a change of the daily quests, and its argument after a claim.</summary>
    public const string RefreshEvent = "QuestRefresh", DailyRefresh = "DailyRefresh";

    // Preferences, with the day of the year behind them.
    const string VisitedOn = "dailyReward__", GivenOn = "dailyrenwu";
    const int LastDayOfAYear = 366;

    readonly List<RenwuItem> _listQuestDaily = [];
    DateTime visited;

    public int DailyClaimed => _listQuestDaily.Count(quest => quest.IsComplete_AtFlag);

    static List<FishingQuestParam> SavedDailies => Player.m_listQuestDailyParam;

    /// <summary>The game has stayed open past midnight. The next start brings new ones.</summary>
    public bool AreYesterdays => User.m_strDailyQuestTime != "" && VemuUtil.StringToDate(User.m_strDailyQuestTime).Date < VemuUtil.ServerDateTime.Date;

    /// <summary>What the finished ones hold until they are claimed.</summary>
    public int EnergyThatWaits => _listQuestDaily.Where(quest => quest.IsClaimable && GameData.IsEnergy(quest.Data.m_strRewardItem))
        .Sum(quest => QuestAndAchievementCommon.Number(quest.Data.m_strRewardItemCount));

    /// <summary>The claimed ones too. Empty until the time is known.</summary>
    public List<RenwuItem>? GetQuestList_CurrDaily() => Suspended ? null : _listQuestDaily;

    /// <summary>At the start, and whenever the server has told its time.</summary>
    public void RefreshAt_QuestDailyParam()
    {
        if (Suspended)
            return;
        NoteVisit(Clock.Now);
        if (User.m_strDailyQuestTime == "")
            GoUtil.TryServerTime(BeginDay);
    }

    public static List<RenwuItem> TakeQuestDaily_RandomOfLevel(string stageId) =>
        [.. Known((GameData.GetQuestList_Daily(stageId) ?? []).Select(row => new FishingQuestParam { m_strQuestID = row.m_strID }), RenwuType.Daily)];

    void ForgetDailyQuests()
    {
        _listQuestDaily.Clear();
        User.m_strDailyQuestTime = "";
    }

    /// <summary>Asked every minute, so a day that is noted costs nothing.</summary>
    void NoteVisit(DateTime today)
    {
        if (visited == today.Date)
            return;
        visited = today.Date;
        // An open board tells that its day is over.
        EventManager.Notify(RefreshEvent);
        if (Preferences.GetInt(VisitedOn + today.DayOfYear) == 1)
            return;
        if (Preferences.GetInt(VisitedOn + today.AddDays(-1).DayOfYear) == 1 && !UserInfo.PlayData.m_bSecondDayLoginSuc)
            AchievementInfo.RefreshAchvSecondDayLogin();
        KeepOnly(VisitedOn, today.DayOfYear);
        // The gift for the first purchase goes on by days.
        Player.m_eFirstPayState = Player.m_eFirstPayState switch { 2 => 0, 1 => 3, var other => other };
    }

    void BeginDay(string serverTime)
    {
        GameEntryTime.Instance.m_strNowTime = serverTime;
        // Of several answers the first has done the work, and screens hold its quests.
        if (User.m_strNowTime == "" || User.m_strDailyQuestTime != "")
            return;
        User.m_strDailyQuestTime = User.m_strNowTime;
        int day = VemuUtil.StringToDate(User.m_strNowTime).DayOfYear;
        if (Preferences.GetInt(GivenOn + day) != 0)
            _listQuestDaily.AddRange(Known(SavedDailies.DistinctBy(record => record.m_strQuestID), RenwuType.Daily));
        // Also when the preferences have outlived the save that held today's quests.
        if (_listQuestDaily.Count == 0)
            Roll(day);
        CountWhatIsThere();
        EventManager.Notify(RefreshEvent);
    }

    void Roll(int day)
    {
        KeepOnly(GivenOn, day);
        DailyTiers.Reset();
        SavedDailies.ForEach(record => Preferences.Delete(record.m_strQuestID));
        SavedDailies.Clear();
        _listQuestDaily.AddRange(TakeQuestDaily_RandomOfLevel(User.MaxStageId()).Take(QuestsADay));
        SavedDailies.AddRange(_listQuestDaily.Select(quest => quest.m_param));
        UserInfo.SaveNow("RefreshDailyQuest");
    }

    /// <summary>The keys hold no year: one that was left would stand for the same day of the next.</summary>
    static void KeepOnly(string key, int day)
    {
        for (int other = 0; other <= LastDayOfAYear; other++)
            Preferences.Delete(key + other);
        Preferences.Set(key + day, 1);
    }
}
