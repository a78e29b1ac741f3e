// What the back end says about contests, and is told. Names and order are its own.

/// <summary>The player's standing in one tier.</summary>
public sealed class GameEntryInfoList
{
    /// <summary>1 admits, 0 leaves it to the level; anything else: he is in another contest.</summary>
    public int CanGoIt;
    public List<GameEntryInfo> GameEntryInfos = [];
    public string GameTime = "";
    public List<UserInfoM> GameUserInfoM = [];
    /// <summary>Where he lives, beginning with the province.</summary>
    public string UserIP = "";
}

/// <summary>One session of today ("t") or yesterday ("y").</summary>
public sealed class GameEntryInfo
{
    public string DateTime = "", EndTime = "", GameIcon = "", GameName = "";
    public List<string> GameRewardList = [];
    /// <summary>Below 0 finished, 0 open, above 0 still to come.</summary>
    public int GameState;
    public int GameType;
    public string GetRewardTime = "";
    public int Session;
    public string StartTime = "";

    public bool IsToday => DateTime == "t";
    public string Title => RivalRow.Tidy(LocalizationFish.Get(GameName), characters: 24);
    public DateTime Closing => VemuUtil.GameTimeToDate(Contest.Now, EndTime);
    public int RewardDelay => Math.Clamp(U.i2s(GetRewardTime), 0, short.MaxValue);
}

/// <summary>One entry of the player.</summary>
public sealed class UserInfoM
{
    /// <summary>Pay, even if it was paid before.</summary>
    public bool CanReward;
    public string? GameIP;
    public string GameName = "";
    public bool GameOver;
    /// <summary>Pay, once on this device.</summary>
    public bool IsReward;
    public DateTime StartTime;
    public string UserID = "";
    public int UserRankScore;
}

/// <summary>Asks for a page of the ranking, or registers.</summary>
public sealed class DataGameEntryInt(string session, string user)
{
    public string GameName = session;
    public bool IsGoScene, IsToday;
    /// <summary>The page begins after this rank.</summary>
    public int ListLimitMin;
    public string UserID = user;
}

/// <param name="GameRewardList">The first prizes of the tiers, joined by "-".</param>
public sealed record DataGameEntryOfBase(string StartTime, string EndTime, string GameIcon, string GameRewardList);

/// <summary>One row of a ranking.</summary>
public sealed class DataGameEntryRes
{
    public string? GameName, UserHead, UserID, UserName;
    public int UserRankScore;
    /// <summary>Kilograms.</summary>
    public string? UserScore;
}

/// <summary>A page of a ranking, with the player's own result.</summary>
public sealed record DataGameEntryWithMe(string MyScore, int MyRankScore, List<DataGameEntryRes> ResUserInfo);

/// <summary>The player's own line.</summary>
public sealed class DataGameEntryZhuce(string session, string user)
{
    public string GameName = session;
    public string? GamePlace;
    public DataGameEntryRes GameUserInfo = new() { UserID = user };
}

/// <summary>The log of the prizes that were paid. Nothing is decided by it.</summary>
public sealed class GameRewardList
{
    public List<string> m_strkey = [];
}
