// The requests of the contests. They wait for no user id, and what cannot be read of a reply counts as nothing.
public sealed partial class GoUtil
{
    public static void TrySendGameEntryInfo(ActionGeneric<bool, object?>? actDefult, string type, object? data) =>
        UnCheckSend(new() { p = GoProtocol.gameEntry, code = type, o = data, actEndJudge = actDefult });

    public static void TrySendGameEntryBaseInfo(ActionGeneric<DataGameEntryOfBase?> actDefult) => TrySendGameEntryInfo(
        (ok, reply) => actDefult(Quoted(ok, reply)?.Split('*') is [var start, var end, var icon, var prizes, ..] ? new(start, end, icon, prizes) : null),
        "getBaseInfo", null);

    /// <param name="rewardId">The page begins after this rank.</param>
    public static void TrySendGameEntryGetAll(ActionGeneric<DataGameEntryWithMe?> actDefult, int rewardId, bool bToday, bool goScene) => TrySendGameEntryInfo(
        (ok, reply) => actDefult(ReadPage(Quoted(ok, reply))),
        "getTitle", new DataGameEntryInt(TUI_WorldSphere.GameEntryName(), Contest.UserId) { ListLimitMin = rewardId, IsToday = bToday, IsGoScene = goScene });

    public static void TrySendGameEntryZhuCe(ActionGeneric<bool, object?>? actDefult = null) =>
        TrySendGameEntryInfo(actDefult, "UserZhuce", new DataGameEntryInt(TUI_WorldSphere.GameEntryName(), Contest.UserId));

    /// <summary>The rows of a reply that holds nothing else.</summary>
    public static List<DataGameEntryRes> ReadRanking(string reply) => ReadRows(Quoted(true, reply) ?? "");

    static string? Quoted(bool ok, object? reply) => ok ? (reply as string)?.Split('"').ElementAtOrDefault(1) : null;

    static DataGameEntryWithMe? ReadPage(string? quoted)
    {
        var page = quoted?.Split(',', 2) switch
        {
            [var own, var rows] when own.Split('_') is [var score, var place] && int.TryParse(place, out int rank) => new(score, rank, ReadRows(rows)),
            not null => new DataGameEntryWithMe("0.00", -1, ReadRows(quoted)),
            null => null,
        };
        return page is { ResUserInfo.Count: > 0 } ? page : null;
    }

    /// <summary>A name with one of the separators in it spoils only its own row.</summary>
    static List<DataGameEntryRes> ReadRows(string text)
    {
        List<DataGameEntryRes> rows = [];
        foreach (string row in text.Split('*'))
            if (row.Split('#') is [var id, var head, var game, var name, var score, var place] && int.TryParse(place, out int rank))
                rows.Add(new() { UserID = id, UserHead = head, GameName = game, UserName = name, UserScore = score, UserRankScore = rank });
        return rows;
    }
}
