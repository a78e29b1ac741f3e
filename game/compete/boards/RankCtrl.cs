using static Go.Rank;

/// <summary>The client of the leaderboards: for every fish one of the world, and one of the player's friends.</summary>
public sealed class RankCtrl : SingletonComponent<RankCtrl>
{
    public const string CatchEvent = "rank_one", BookEvent = "rank_book";
    const string LastPlace = "f_lastRankIdx", LastCount = "f_lastCount";
    const float BookPatience = 1.5f;

    /// <summary>For as long as the fish book is open.</summary>
    Dictionary<string, ResBookRank> _dicCacheBookRank = [];
    ReqRank? newestCatch;
    ResRankData? _data;
    Go.Rank self = null!;

    /// <summary>Submits a catch. The answer to an earlier one is no longer told.</summary>
    public static void GoGoGo(ReqRank request)
    {
        if (Instance == null)
            return;
        Instance.newestCatch = request;
        Ask<ResRankData>("world", request, args =>
        {
            if (ReferenceEquals(Instance.newestCatch, request))
                EventManager.Notify(CatchEvent, args);
        });
    }

    /// <summary>The friends and the player by weight, numbered anew. Without a catch he is left out.</summary>
    public static List<Go.Rank> FriendsBoard(List<Go.Rank> friends, Go.Rank own)
    {
        List<Go.Rank> board = [.. friends.Concat(own.Weight > 0 ? [own] : []).OrderByDescending(entry => entry.Weight)];
        foreach (var (index, entry) in board.Index())
            entry.RankIdx = index + 1;
        return board;
    }

    /// <summary>Shows the boards of the fish just landed.</summary>
    /// <param name="parent">Of the small panel.</param>
    /// <param name="actEndJudge">When the catch screen may go on; false when there was nothing to show.</param>
    public void Load(ResRankData? data, Node parent, Action<bool> actEndJudge)
    {
        _data = data;
        if (data is not { WTop.Count: >= 2 })
        {
            actEndJudge(false);
            return;
        }
        bool climbed = _IsFriendUp(data.Self.Weight, data.F, out var friend1);
        SingleView<ViewInner_InGameRank>.Instance.Init(data.WTop[0], friend1, parent);
        if (data.S == 1 || climbed)
            Filled().ShowUpView(actEndJudge);
        else
            actEndJudge(true);
    }

    public void View(bool isWorld)
    {
        if (_data == null)
            X.Msg("加载失败...", X.Red);
        else
            Filled().Show(isWorld);
    }

    /// <summary>The catch screen has ended.</summary>
    public void Clear()
    {
        (_data, newestCatch) = (null, null);
        SingleView<ViewInner_InGameRank>.TryKill();
        SingleView<ViewTiny_Rank>.TryKill();
    }

    /// <summary>A late answer is only kept, for the next tap.</summary>
    public void BookRank(string fishID, bool isWorld)
    {
        var cache = _dicCacheBookRank;
        if (cache.TryGetValue(fishID, out var known))
        {
            View3D_BookRank.Show(fishID, known, isWorld);
            return;
        }
        var spinner = new Spinner(patience: BookPatience);
        Ask<ResBookRank>("book", new ReqBookRank(fishID, GoUtil.UID), args =>
        {
            EventManager.Notify(BookEvent, args);
            bool inTime = spinner.End();
            if (args is [ResBookRank boards])
                cache[fishID] = boards;
            if (inTime && cache.TryGetValue(fishID, out var known))
                View3D_BookRank.Show(fishID, known, isWorld);
            else if (inTime)
                X.Msg("排行榜获取失败...", X.Red);
        });
    }

    protected override void OnFirstFrame()
    {
        U.L("bookclose", _ => ClearBookRank());
        U.L("bookfishopen", args =>
        {
            if (args is [var fishId, Node parent])
                SingleView<ViewInner_BookRank>.New.Init($"{fishId}", parent);
        });
    }

    void ClearBookRank() => _dicCacheBookRank = [];

    /// <param name="hear">Gets no list for a failure, else a list of the record, which is null when it cannot be read.</param>
    static void Ask<T>(string code, object body, Action<object[]?> hear) where T : class => GoUtil.TrySend(new()
    {
        p = GoProtocol.rank,
        code = code,
        o = body,
        actEndJudge = (ok, reply) => hear(ok && reply is string text and not GoUtil.Timeout ? [RecordJson.Read<T>(text)!] : null),
    });

    ViewTiny_Rank Filled()
    {
        var popup = SingleView<ViewTiny_Rank>.Instance;
        popup.LoadData(_data!, self);
        return popup;
    }

    bool _IsFriendUp(float selfMaxWeight, List<Go.Rank> friends, out Go.Rank friendTop)
    {
        float landed = TargetFishInfo.m_fFishWeight;
        self = new() { Weight = Math.Max(landed, selfMaxWeight), PlayerInfo = GoUtil.Get_PlayerInfo() };
        var board = FriendsBoard(friends, self);
        friendTop = board.FirstOrDefault(self);
        var (lastPlace, lastCount) = (Preferences.GetInt(LastPlace), Preferences.GetInt(LastCount));
        Preferences.Set(LastPlace, self.RankIdx);
        Preferences.Set(LastCount, board.Count);
        bool climbed = landed >= selfMaxWeight && (friends.Count == 0 || self.RankIdx < board.Count);
        bool isOldNews = lastPlace is not (1 or 2) and <= 3 && board.Count == lastCount && self.RankIdx <= lastPlace;
        return climbed && !isOldNews;
    }
}
