// Progress in the ten challenge stages, kept as text pairs in the main record.
public partial class UserInfo
{
    const string OpenChallenge = "openChallenge", InFirst = "inFirst", AllPass = "allPass", ResetTime = "resettime";
    public const int ChallengeOpenLevel = 7;
    /// <summary>The first stage of the second half, which opens by itself once the stage before it has been reset.</summary>
    const int SixthStage = 5;

    static readonly string[] StageNames = ["one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "Ten"];
    // A stored value is the state's position here.
    static readonly FiveFishState[] StoredStages =
    [
        FiveFishState.Complete, FiveFishState.FishOne, FiveFishState.FishTwo, FiveFishState.FishThree,
        FiveFishState.FishFour, FiveFishState.FishFive, FiveFishState.Reset,
    ];
    static readonly AllResetTime[] StoredResets = [AllResetTime.OneTime, AllResetTime.NotTime];

    public List<FiveFishState> m_listChallengeState = [];
    public List<ResetPassState> m_listResetState = [];

    public static bool IsOpenChallenge { get; set; }
    public static bool InFirstChallenge { get; set; }
    public static bool AllPassChallenge { get; set; }
    public static AllResetTime ResetTimeAll { get; set; }

    /// <summary>Testers begin with everything open.</summary>
    static bool OpenAllChallenge => BetaMode.IsBeta;

    public void LoadChallengState()
    {
        IsOpenChallenge = OpenAllChallenge || ChallengeValue(OpenChallenge) == "1";
        InFirstChallenge = OpenAllChallenge || ChallengeValue(InFirst) == "1";
        AllPassChallenge = OpenAllChallenge || ChallengeValue(AllPass) == "1";
    }

    public void LoadFishState() => m_listChallengeState = [.. StageNames.Select((name, stage) =>
        StateAt(StoredStages, ChallengeValue(name + "Pass"), stage == 0 || OpenAllChallenge ? FiveFishState.FishOne : FiveFishState.NullFish))];

    public void LoadPassReset() => m_listResetState = [.. StageNames.Select(name =>
        OpenAllChallenge || ChallengeValue(name + "Reset") == "0" ? ResetPassState.CanInto : ResetPassState.FirstCant)];

    public void LoadAllResetTime() => ResetTimeAll = StateAt(StoredResets, ChallengeValue(ResetTime));

    /// <summary>Opens what the player's level allows.</summary>
    public void LoadLevelOpenChallenge()
    {
        if (UserData.m_nLevel >= ChallengeOpenLevel)
            ChallengeOpenSave(1, true);
        if (m_listResetState[SixthStage - 1] != ResetPassState.FirstCant && m_listChallengeState[SixthStage] == FiveFishState.NullFish)
            StateSaveChanllenge(SixthStage, FiveFishState.FishOne);
        if (UserData.m_nLevel >= ChampionshapesDate.championshapeOpenLevel && !UserData.championshapeIsOpen)
            UserData.championshapeIsOpen = UserData.championshapeFirstOpen = true;
    }

    /// <summary>A prize, a new round or the first visit waits.</summary>
    public bool HasChallengeNews => m_listChallengeState.Contains(FiveFishState.Complete)
        || ResetTimeAll == AllResetTime.OneTime && m_listChallengeState.Contains(FiveFishState.Reset)
        || UserData.m_nLevel >= ChallengeOpenLevel && !InFirstChallenge;

    /// <summary>The daily check: a new day brings its reset, and the badge tells what waits.</summary>
    /// <returns>The number of completed stages.</returns>
    public int ChallengeResetData()
    {
        if (m_strNowTime != "")
            GrantReset(VemuUtil.StringToDate(m_strNowTime).Date);
        if (HasChallengeNews && MarkMgr.Instance != null)
            MarkMgr.Instance.ShowMarkNew_Yes(NumMarkType.Challenge);
        return m_listChallengeState.Count(state => state == FiveFishState.Complete);
    }

    public void StateSaveChanllenge(int idx, FiveFishState eState)
    {
        if (idx < 0 || idx >= StageNames.Length)
            return;
        m_listChallengeState[idx] = eState;
        if (ValueOf(StoredStages, eState) is { } value)
            AppendChallengeEnter(StageNames[idx] + "Pass", value);
    }

    public void ResetSaveChanllenge(int idx, ResetPassState eState)
    {
        if (idx < 0 || idx >= StageNames.Length)
            return;
        m_listResetState[idx] = eState;
        if (eState == ResetPassState.CanInto)
            AppendChallengeEnter(StageNames[idx] + "Reset", "0");
    }

    /// <param name="idx">1 the mode is open, 2 it has been entered, 3 all stages are passed.</param>
    public void ChallengeOpenSave(int idx, bool eState)
    {
        if (!eState || idx is < 1 or > 3)
            return;
        IsOpenChallenge |= idx == 1;
        InFirstChallenge |= idx == 2;
        AllPassChallenge |= idx == 3;
        AppendChallengeEnter(idx switch { 1 => OpenChallenge, 2 => InFirst, _ => AllPass }, "1");
    }

    public void SaveAllResetTime(int idx, AllResetTime eState)
    {
        if (idx != 0)
            return;
        ResetTimeAll = eState;
        if (ValueOf(StoredResets, eState) is { } value)
            AppendChallengeEnter(ResetTime, value);
    }

    public static string? ChallengeValue(string key) => UserData.m_listChallengeCtrl.FindLast(entry => entry.m_strID == key)?.m_strValue;

    void GrantReset(DateTime today)
    {
        UserData.m_strChallengeResetDate = PastDate.Mended(UserData.m_strChallengeResetDate);
        if (VemuUtil.StringToDate(UserData.m_strChallengeResetDate) < today)
            SaveAllResetTime(0, AllResetTime.OneTime);
    }

    /// <summary>The state whose position a stored text names.</summary>
    static T StateAt<T>(T[] stored, string? value, T otherwise = default) where T : struct, Enum =>
        int.TryParse(value, out int position) && position >= 0 && position < stored.Length ? stored[position] : otherwise;

    /// <summary>None for a state that lives only in memory.</summary>
    static string? ValueOf<T>(T[] stored, T state) => Array.IndexOf(stored, state) is >= 0 and var position ? position.ToString() : null;
}
