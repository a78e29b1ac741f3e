using System.Globalization;

/// <summary>The player's fifteen minutes in a session: their clock, the way in, and the weighing of each catch.</summary>
public static class Contest
{
    public const int PageLength = 20;
    public const string NetError = "_GameEntry_NetErro";
    const int SessionMinutes = 15;
    /// <summary>Kilograms that the back end has surely not counted, and the session that they belong to.</summary>
    const string CarriedScore = "userScore", CarriedFor = "userScoreSession";
    const string Refused = "upInfofail", Separators = "\",*#";

    /// <summary>By tier: the place of the journey that lends its boat and its sounds.</summary>
    static readonly int[] scenes = [7, 4, 0];

    public static string UserId => $"{GoUtil.UID}";
    public static DateTime Now => VemuUtil.StringToDate(User.m_strGameTime);
    public static DateTime End => VemuUtil.StringToDate(User.m_strGameEndTime);
    public static bool HasStarted => User.m_strGameStartTime != "";
    /// <summary>His time is running.</summary>
    public static bool ResetGameOver => End > Now;
    public static bool IsUsedUp => HasStarted && !ResetGameOver;
    /// <summary>At its water. The tier is set earlier, as soon as its button is pressed.</summary>
    public static bool IsPlayed => TUI_WorldSphere.InContest && UI_MainMenu.Instance.IsAway;
    /// <summary>A catch of this session has not reached the scales.</summary>
    public static bool IsOwed => CarriedIn(Session) > 0;

    static string Session => $"{VemuUtil.SafeDate8(Now)}_{TUI_WorldSphere.GameEntryName()}";

    public static string WeightText(string? kilograms) => LocalizationFish.GetFishWeight(
        float.TryParse(kilograms, CultureInfo.InvariantCulture, out float weight) && weight is > 0 and < 1e9f ? weight : 0);

    /// <summary>The rank after which the page before this row begins.</summary>
    public static int PageBefore(DataGameEntryRes first) => Math.Max(first.UserRankScore, PageLength + 1) - PageLength - 1;

    public static void ClearClock()
    {
        User.m_strGameTime = User.m_strGameStartTime = User.m_strGameEndTime = User.m_strGameOverTime = "";
        User.info = [];
        VemuUtil.bCanGoFish = true;
    }

    /// <summary>Until the first press on the reel, all fifteen minutes lie ahead.</summary>
    public static void PlanEnd()
    {
        if (HasStarted || User.m_strGameTime == "")
            return;
        var (full, closing) = (Now.AddMinutes(SessionMinutes), VemuUtil.StringToDate(User.m_strGameOverTime));
        User.m_strGameEndTime = VemuUtil.DateToStr(full < closing ? full : closing);
    }

    public static void StampStart()
    {
        if (HasStarted || !IsPlayed || User.m_strGameTime == "")
            return;
        GoUtil.TrySendGameEntryZhuCe();
        PlanEnd();
        User.m_strGameStartTime = User.m_strGameTime;
    }

    public static void Resume(DateTime start) =>
        (User.m_strGameStartTime, User.m_strGameEndTime) = (VemuUtil.DateToStr(start), VemuUtil.DateToStr(start.AddMinutes(SessionMinutes)));

    /// <summary>The clock has stood still with the game.</summary>
    public static void AskTime(Action noAnswer)
    {
        var hear = Spinner.Until<string>(now =>
        {
            if (!TUI_WorldSphere.InContest)
                return;
            if (string.IsNullOrEmpty(now))
                noAnswer();
            else
                User.m_strGameTime = now;
        });
        GoUtil.TryServerTime(now => hear(now));
    }

    /// <summary>What a session's button does: it shows the ranking, or enters while there is time left.</summary>
    /// <param name="isSettling">The prizes are being worked out.</param>
    /// <param name="noRanking">The message for that.</param>
    public static void Act(GameEntryInfo session, bool isSettling, string noRanking)
    {
        if (session.GameState < 0 || session.GameState == 0 && IsUsedUp)
            GetInfo(session, isSettling, noRanking);
        else if (session is { GameState: 0, Session: > 0 })
            GoFish(session);
    }

    /// <summary>Sends the fish just landed, in kilograms whatever the language.</summary>
    public static void Upload(float weight, bool wantsAll)
    {
        var line = new DataGameEntryZhuce(TUI_WorldSphere.GameEntryName(), UserId);
        string session = Session;
        float sum = weight + CarriedIn(session);
        // Taken out before it is sent: an answer that never comes may have counted.
        Carry(0, session);
        line.GameUserInfo.UserHead = UserInfo.SetData.m_strAvatar;
        line.GameUserInfo.UserName = string.Concat(UserInfo.SetData.m_strName.Where(letter => !Separators.Contains(letter)));
        line.GameUserInfo.UserScore = sum.ToString("0.00", CultureInfo.InvariantCulture);
        Send(isLastTry: false);

        void Send(bool isLastTry) => GoUtil.TrySendGameEntryInfo((ok, reply) =>
        {
            bool isHere = session == Session;
            // It may never have heard that his time has begun.
            if (reply is Refused && isHere && ResetGameOver && !isLastTry)
                GoUtil.TrySendGameEntryZhuCe((_, _) => Send(isLastTry: true));
            else if (reply is null or Refused)
            {
                Carry(sum + CarriedIn(session), session);
                if (isHere && !ResetGameOver)
                    Complain("_GameEntry_NetLinkErro");
                // Else he knows that a catch waits.
                else if (isHere && sum == weight)
                    Complain("_Contest_WeighedWithNext");
            }
            else if (isHere)
                OnWeighed(ok ? reply as string : null);
        }, wantsAll ? "upInfoAll" : "upInfoMy", line);
    }

    static float CarriedIn(string session) => Preferences.GetText(CarriedFor) == session ? Preferences.GetFloat(CarriedScore) : 0;

    /// <summary>On the disk at once, or a sudden end of the game would lose the catch, or count it twice.</summary>
    static void Carry(float weight, string session)
    {
        Preferences.Set(CarriedScore, weight);
        Preferences.Set(CarriedFor, session);
        Preferences.Save();
    }

    static void OnWeighed(string? reply)
    {
        if (reply == null)
        {
            Complain("_GameEntry_NetLinkErro");
            return;
        }
        User.info = GoUtil.ReadRanking(reply);
        if (User.info.Count == 0)
            Complain(NetError);
    }

    /// <summary>A late answer must not cover the next cast.</summary>
    static void Complain(string message)
    {
        if (InGameStateCtrl.GETCurrent == STATE_INGAME.Landing)
            ViewTiny_Common.InstantiateSimple(message);
        else
            CommonUIReminder.ShowCommonMark(message);
    }

    static void AskFirstPage(GameEntryInfo session, bool goScene, Action<DataGameEntryWithMe?> hear)
    {
        TUI_WorldSphere.m_GameEntrySessionType = (GameEntrySessionType)(Math.Abs((long)session.Session) - 1);
        GoUtil.TrySendGameEntryGetAll(Spinner.Until(hear), 0, goScene || session.IsToday, goScene);
    }

    static void GetInfo(GameEntryInfo session, bool isSettling, string noRanking) => AskFirstPage(session, goScene: false, page =>
    {
        if (page == null)
        {
            ViewTiny_Common.InstantiateSimple(noRanking);
            return;
        }
        var ranking = SingleView<ViewTiny_GameEntrySession>.Instance;
        ranking.Init(page, session, isOver: session.GameState < 0, isReward: !isSettling);
        ranking.Show();
    });

    static void GoFish(GameEntryInfo session) => AskFirstPage(session, goScene: true, page =>
    {
        int tier = (int)TUI_WorldSphere.m_GameEntryType;
        User.info = page?.ResUserInfo ?? [];
        User.m_strGameOverTime = VemuUtil.DateToStr(session.Closing);
        ScenePlaceData.PlaceIndex = scenes[tier];
        AllPlaceSubData.nSelGPlaceIdx = AllPlaceSubData.nSelLPlaceIdx = tier;
        MapInfo.SetPlaceDataByID = AllPlaceSubData.GetGameEntryPlaceName();
        TUI_WorldSphere.sm_bNewYearActivities = View_Loading.QuestTryShow = false;
        UI_MainMenu.Instance.SetOut();
        TUI_WorldSphere.Instance.GoNextScene();
        SingleView<ViewTiny_GameEntryInfo>.Instance.Close();
        ViewTiny_Contests.Instance.CloseWithMap();
    });
}
