/*
 * Runs fishing contests in three tiers with four sessions a day, over a Book of windows and
 * entries that all handlers share. A player registers for a key of region, tier and session, has
 * his catches added up by Weigh while he is fishing, and later learns from Standing that his prize
 * is due. Ranking mixes his total with computed rivals each time it is asked, so no ranking is
 * stored. Windows come into being when Day is first asked for a date, so code must reach them
 * through Day.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Partner;

/// <summary>The contests: four sessions a day, laid around the hour of its first request. A player's catches are added up.</summary>
public sealed class Contests : Party
{
    /// <summary>
    /// Day needs Sessions * SessionHours to be at most 24, or its clamp gets an upper bound below
    /// zero and throws.
    /// </summary>
    const int Sessions = 4, SessionHours = 2, PlayerMinutes = 15, PrizeMinutes = 1, Page = 20;
    const string Home = "浙江杭州", Region = "HuaDong", Kind = "AllIcon";
    const string PageRequest = "GameName:text IsGoScene:bool IsToday:bool ListLimitMin:0 UserID:text";

    /// <summary>
    /// Indexed by Window.Index, so there must be a title for each session.
    /// </summary>
    static readonly string[] titles = ["晨光赛", "浪花赛", "顺风赛", "压轴赛"];
    /// <summary>
    /// By place, for the lowest tier; PrizeOf multiplies them by tier + 1.
    /// </summary>
    static readonly (int Jewels, int Gold)[] prizes = [(50, 20000), (20, 8000), (10, 4000), (5, 2000), (2, 1000), (1, 500)];
    /// <summary>By tier: the kilograms of the best rival.</summary>
    static readonly double[] bestScores = [60, 150, 900];

    public sealed class Book
    {
        public List<Window> Windows = [];
        public List<Entry> Entries = [];
    }

    public sealed class Window
    {
        public int Index;
        /// <summary>
        /// Opens belongs to the session, Closes no longer does. CloseIn changes Closes in place.
        /// </summary>
        public DateTime Opens, Closes;
    }

    public sealed class Entry
    {
        /// <summary>
        /// Key looks like "HuaDong_1_3". Name and Head stay empty until the first catch is weighed.
        /// </summary>
        public string User = "", Key = "", Name = "", Head = "";
        public DateTime Start;
        /// <summary>
        /// The sum of the catches in kilograms, or null before the first one. Without a score an
        /// entry is not ranked and earns no prize.
        /// </summary>
        public double? Score;
        /// <summary>He has been told to take his prize.</summary>
        public bool Told;
    }

    sealed record Row(string User, string Head, string Name, double Score);

    public int RivalCount { get; set; } = 70;

    Book Memory => Partners.Memory<Book>();

    /// <summary>Brings the end of the open session forward, to a whole minute.</summary>
    public void CloseIn(int minutes) => Day(Now).First(IsOpen).Closes = Now.Date.AddMinutes((int)Now.TimeOfDay.TotalMinutes + minutes);

    protected internal override void Open()
    {
        Partners.OnWeb("gameEntry", "getBaseInfo", BaseInfo);
        Partners.OnWeb("gameEntry", "getUserInfo", Standing);
        Partners.OnWeb("gameEntry", "getTitle", RankingPage);
        Partners.OnWeb("gameEntry", "UserZhuce", Register);
        // This request carries null for portrait, name and score, where the two upInfo calls carry
        // texts. A player who is not ranked makes Around return null, and so gets "GetInfoFail".
        Partners.OnWeb("gameEntry", "getMyRank", call => Around(Line(call, "null")) is { } rows && !call.Refuses ? $"\"{rows}\"" : "GetInfoFail");
        Partners.OnWeb("gameEntry", "upInfoAll", call => Weigh(call, line => Rows(line.Key, Ranking(line.Key, Now), after: 0)));
        Partners.OnWeb("gameEntry", "upInfoMy", call => Weigh(call, Around));
    }

    static bool IsOpen(Window window) => window.Opens <= Now && Now < window.Closes;

    /// <summary>
    /// The first place of tier 2 gets 50 * 3 jewels and 20000 * 3 gold, written "150_60000".
    /// </summary>
    static string PrizeOf(int tier, int place) => $"{prizes[place].Jewels * (tier + 1)}_{prizes[place].Gold * (tier + 1)}";

    static (int Tier, int Session) Parts(string key)
    {
        // The pattern fixes one digit for tier and one for session, which is what lets the next
        // line read them by their distance from the end: "HuaDong_1_3" gives (1, 3).
        Require(Regex.IsMatch(key, $"^{Region}_[0-2]_[0-3]$"));
        return (key[^3] - '0', key[^1] - '0');
    }

    static string Text(JsonElement record, string member) => record.GetProperty(member).GetString() ?? "";

    /// <param name="kind">Of portrait, name and score.</param>
    static (string Key, JsonElement Player) Line(WebCall call, string kind)
    {
        var record = BackEnd.Record(call,
            $"GameName:text GamePlace:null GameUserInfo:{{GameName:null,UserHead:{kind},UserID:text,UserName:{kind},UserRankScore:0,UserScore:{kind}}}");
        return (Text(record, "GameName"), record.GetProperty("GameUserInfo"));
    }

    /// <summary>
    /// At most Page rows, joined by "*", with "#" between the fields. Places count on from the
    /// skipped rows: after 20 comes place 21. Skipping past the end gives an empty text.
    /// </summary>
    static string Rows(string key, List<Row> ranking, int after) => string.Join('*', ranking.Skip(after).Take(Page)
        .Select((row, i) => FormattableString.Invariant($"{row.User}#{row.Head}#{key}#{row.Name}#{row.Score:0.00}#{after + i + 1}")));

    List<Window> Day(DateTime day)
    {
        if (!Memory.Windows.Exists(window => window.Opens.Date == day.Date))
        {
            // Starts one session before the current hour, so that a session lies behind and others
            // ahead. At 15 o'clock the first opens at 13:00; at 1 o'clock the clamp gives 0, and
            // at 23 o'clock it gives 16, so that all four fit into the day. The hour is that of
            // Now even when yesterday is being laid out.
            var first = day.Date.AddHours(Math.Clamp(Now.Hour - SessionHours, 0, 24 - Sessions * SessionHours));
            // Closing a minute early leaves a gap before the next session and keeps the last one
            // within its date: 22:00 to 23:59 at the latest.
            Memory.Windows.AddRange(Enumerable.Range(0, Sessions).Select(i =>
                new Window { Index = i, Opens = first.AddHours(i * SessionHours), Closes = first.AddHours((i + 1) * SessionHours).AddMinutes(-1) }));
        }
        // The list is new but the windows are the stored ones, in session order. CloseIn relies on
        // the first, indexing by session on the second.
        return Memory.Windows.FindAll(window => window.Opens.Date == day.Date);
    }

    Window WindowOf(Entry entry) => Day(entry.Start)[Parts(entry.Key).Session];

    /// <summary>
    /// Fishing ends after PlayerMinutes or with the session, whichever comes first.
    /// </summary>
    bool IsFishing(Entry entry) => IsOpen(WindowOf(entry)) && Now < entry.Start.AddMinutes(PlayerMinutes);

    /// <summary>
    /// Register uses this to allow one entry per user, key and day, so Find has no second match to
    /// choose from.
    /// </summary>
    Entry? Today(string key, string user) => Memory.Entries.Find(entry => (entry.Key, entry.User, entry.Start.Date) == (key, user, Now.Date));

    List<Row> Ranking(string key, DateTime day)
    {
        double best = bestScores[Parts(key).Tier];
        // Weights fall with the index: in tier 0 the first three rivals have 60, 42.86 and 33.33
        // kilograms. They are the same for each session and day.
        var rivals = Enumerable.Range(0, RivalCount).Select(Rivals.At).Select((rival, i) => new Row($"{rival.UID}", rival.Avatar, rival.Name, best / (1 + 0.4 * i)));
        var players = Memory.Entries.Where(entry => entry.Key == key && entry.Start.Date == day.Date && entry.Score != null);
        // The sort is stable and the rivals come first, so a player who equals a rival stands
        // below him.
        return [.. rivals.Concat(players.Select(entry => new Row(entry.User, entry.Head, entry.Name, entry.Score ?? 0))).OrderByDescending(row => row.Score)];
    }

    WebReply BaseInfo(WebCall call)
    {
        Require(call.Body == "getBaseInfo=null");
        var today = Day(Now);
        return call.Refuses ? "GetInfoFail" : $"\"{today[0].Opens:HH:mm}*{today[^1].Closes:HH:mm}*{Kind}*{PrizeOf(0, 0)}-{PrizeOf(1, 0)}-{PrizeOf(2, 0)}\"";
    }

    /// <summary>
    /// The verdict is 2 when the call is refused or he is still fishing in another tier, 1 when an
    /// entry of his in this tier has not been told of its prize, and otherwise 0.
    /// </summary>
    WebReply Standing(WebCall call)
    {
        var record = BackEnd.Record(call, "CanReward:bool GameIP:null GameName:text GameOver:bool IsReward:bool StartTime:text UserID:text UserRankScore:0");
        // GameName is the bare tier here, "0" to "2", not a key as in the other requests.
        Require(int.TryParse(Text(record, "GameName"), out int tier) && tier is >= 0 and <= 2);
        var yesterday = Now.Date.AddDays(-1);
        // Takes his entries since yesterday's midnight and splits them into this tier and the
        // others. A lookup gives an empty sequence for a missing side, so neither needs a check.
        var his = Memory.Entries.Where(entry => entry.User == Text(record, "UserID") && entry.Start >= yesterday).ToLookup(entry => Parts(entry.Key).Tier == tier);
        // Whoever has fished here may come back for his prize, also when he has outgrown the tier.
        int verdict = call.Refuses || his[false].Any(IsFishing) ? 2 : his[true].Any(entry => !entry.Told) ? 1 : 0;
        // Describing an entry can set Told, so the verdict has to be settled before this. ToList
        // runs that step once, ahead of the serializer.
        return JsonSerializer.Serialize(new
        {
            CanGoIt = verdict,
            GameEntryInfos = Day(Now).Concat(Day(yesterday)).Select(window => Describe(window, tier)),
            GamePlace = Region,
            GameStartTime = "",
            GameTime = Now.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture),
            GameUserInfoM = his[true].Select(entry => Describe(entry, admitted: verdict == 1)).ToList(),
            UserIP = Home,
        });
    }

    static object Describe(Window window, int tier) => new
    {
        DateTime = window.Opens.Date == Now.Date ? "t" : "y",
        EndTime = $"{window.Closes:HH:mm}",
        GameIcon = Kind,
        GameName = titles[window.Index],
        GameRewardList = prizes.Select((_, place) => PrizeOf(tier, place)),
        GameState = IsOpen(window) ? 0 : Now < window.Opens ? 1 : -1,
        GameType = tier + 1,
        GetRewardTime = $"{PrizeMinutes}",
        Session = window.Index + 1,
        StartTime = $"{window.Opens:HH:mm}",
    };

    /// <summary>
    /// Not a pure description: it may mark the entry as told. His rank is 0 while he has no score,
    /// since FindIndex then gives -1.
    /// </summary>
    object Describe(Entry entry, bool admitted)
    {
        // A prize falls due a minute after the close, so a session closing at 14:59 pays from
        // 15:00. It is news only once, and only if the verdict admits him.
        bool due = entry.Score != null && Now >= WindowOf(entry).Closes.AddMinutes(PrizeMinutes), news = due && admitted && !entry.Told;
        entry.Told |= news;
        return new
        {
            CanReward = news,
            GameIP = "",
            GameName = entry.Key,
            GameOver = Now >= WindowOf(entry).Closes,
            IsReward = due,
            StartTime = entry.Start.ToString("s"),
            UserID = entry.User,
            UserRankScore = Ranking(entry.Key, entry.Start).FindIndex(row => row.User == entry.User) + 1,
        };
    }

    WebReply RankingPage(WebCall call)
    {
        var record = BackEnd.Record(call, PageRequest);
        var (key, after) = (Text(record, "GameName"), record.GetProperty("ListLimitMin").GetInt32());
        Require(after >= 0);
        var ranking = Ranking(key, Now.AddDays(record.GetProperty("IsToday").GetBoolean() ? 0 : -1));
        int own = ranking.FindIndex(row => row.User == Text(record, "UserID"));
        // His own score and place go before the rows, as in "42.86_2,". If he is not ranked that
        // day this part is left out.
        string result = own < 0 ? "" : FormattableString.Invariant($"{ranking[own].Score:0.00}_{own + 1},");
        return call.Refuses || after >= ranking.Count ? "noneUser" : $"\"{result}{Rows(key, ranking, after)}\"";
    }

    WebReply Register(WebCall call)
    {
        var record = BackEnd.Record(call, PageRequest);
        var (key, user) = (Text(record, "GameName"), Text(record, "UserID"));
        // Parts comes first and so checks the key even for a call that is then refused.
        if (!IsOpen(Day(Now)[Parts(key).Session]) || call.Refuses || user == "0" || Today(key, user) != null)
            return "fail";
        Memory.Entries.Add(new() { User = user, Key = key, Start = Now });
        return "ok";
    }

    string? Around((string Key, JsonElement Player) line)
    {
        var ranking = Ranking(line.Key, Now);
        int own = ranking.FindIndex(row => row.User == Text(line.Player, "UserID"));
        // Puts him near the middle of the page: at index 25 the rows start with place 16, while
        // anyone in the first ten sees the page from the top.
        return own < 0 ? null : Rows(line.Key, ranking, Math.Max(own - Page / 2, 0));
    }

    WebReply Weigh(WebCall call, Func<(string Key, JsonElement Player), string?> rows)
    {
        var (key, player) = Line(call, "text");
        // The name goes unescaped into a quoted answer whose rows are split by these characters,
        // so one of them in it would break the reply. The score needs two decimals, as in "3.50".
        Require(Regex.IsMatch(Text(player, "UserScore"), @"^\d+\.\d\d$") && !Text(player, "UserName").Any("\",*#".Contains));
        if (call.Refuses || Today(key, Text(player, "UserID")) is not { } entry || !IsFishing(entry))
            return "upInfofail";
        (entry.Name, entry.Head) = (Text(player, "UserName"), Text(player, "UserHead"));
        entry.Score = (entry.Score ?? 0) + double.Parse(Text(player, "UserScore"), CultureInfo.InvariantCulture);
        // The rows are built after the catch is added, so they show the new total, and Around
        // finds the entry because it now has a score.
        return $"\"{rows((key, player))}\"";
    }
}
