/*
 * Keeps a list of catches for each fish, at most one per player, and answers with extracts from
 * it. Submit fills an empty list with rivals scaled to the landed weight, replaces the player's
 * catch if the new one is heavier, and then ranks. The stored catches have no order and RankIdx 0;
 * Board makes a sorted, numbered copy, so it must be called again after a change. Friends supplies
 * the circle that picks out the friends' rows.
 */
using System.Globalization;
using System.Text.Json;

namespace Partner;

/// <summary>The best catch of each player and fish. The rivals' catches lie around the first one that it hears of.</summary>
public sealed class Leaderboards : Party
{
    const int Top = 3, BookTop = 10, Near = 2;

    public sealed class Book
    {
        public Dictionary<string, List<Catch>> ByFish = [];
    }

    public sealed record Catch(string Date, Rivals.Player PlayerInfo, int RankIdx, double Weight);

    /// <summary>How many rivals have caught each fish. On a quiet day none, so that no board comes between a test and its catch.</summary>
    public int? RivalCount { get; set; }

    protected internal override void Open()
    {
        Partners.OnWeb("rank", "world", Submit);
        Partners.OnWeb("rank", "book", call =>
        {
            var record = BackEnd.Record(call, "FishID:text UID:0");
            var (board, user) = (Board(record), record.GetProperty("UID").GetInt32());
            // A player without a catch gets an empty one with rank 0 as Self, and a fish without
            // catches gives null for WTop, not an empty list.
            return call.Refuses ? "timeout" : JsonSerializer.Serialize(new
            {
                F = FriendsOn(board, user),
                Self = board.Find(one => one.PlayerInfo.UID == user) ?? new("", new("", 0, 0, "", user), 0, 0),
                WTop = board.Count == 0 ? null : board.Take(BookTop),
            });
        });
    }

    static string DateOf(DateTime day) => day.ToString("yyyy/MM/dd", CultureInfo.InvariantCulture);

    List<Catch> Catches(JsonElement record)
    {
        string fish = record.GetProperty("FishID").GetString()!;
        Require(fish.StartsWith("Fish_"));
        var all = Partners.Memory<Book>().ByFish;
        all.TryAdd(fish, []);
        return all[fish];
    }

    /// <summary>
    /// Copies each catch with its place and leaves the stored ones alone. Of two equal weights the
    /// one stored earlier ranks higher.
    /// </summary>
    List<Catch> Board(JsonElement record) => [.. Catches(record).OrderByDescending(one => one.Weight).Select((one, i) => one with { RankIdx = i + 1 })];

    List<Catch> FriendsOn(List<Catch> board, int user) => board.FindAll(one => Partners.Party<Friends>().Of(user).Friends.Contains(one.PlayerInfo.UID));

    WebReply Submit(WebCall call)
    {
        var record = BackEnd.Record(call, "Best:bool FishID:text RankInfo:{Date:null,PlayerInfo:any,RankIdx:0,Weight:0.0} UID:0");
        var entry = record.GetProperty("RankInfo");
        // The date is this side's own; the request has to leave its Date null.
        var landed = new Catch(DateOf(Now), Rivals.Read(entry.GetProperty("PlayerInfo")), 0, entry.GetProperty("Weight").GetDouble());
        int user = landed.PlayerInfo.UID;
        Require(user >= BackEnd.FirstId && user == record.GetProperty("UID").GetInt32() && landed.Weight >= 0);
        if (call.Refuses)
            return "timeout";
        var catches = Catches(record);
        // Rival i weighs 1.5 / (1 + 0.06 * i) times the landed catch. For a catch of 2.0 the first
        // has 3.0; with 70 rivals nine are heavier, so the player starts in tenth place. Each
        // rival's date lies a day before the last one's.
        if (catches.Count == 0)
            catches.AddRange(Enumerable.Range(0, RivalCount ?? (Partners.Eventful ? 70 : 0))
                .Select(i => new Catch(DateOf(Now.AddDays(-i)), Rivals.At(i), 0, Math.Round(landed.Weight * 1.5 / (1 + 0.06 * i), 4))));
        // An equal weight does not count as climbing. Removing the old catch before adding the new
        // one keeps one per player, on which Single below relies.
        bool climbed = !catches.Exists(one => one.PlayerInfo.UID == user && one.Weight >= landed.Weight);
        if (climbed)
        {
            catches.RemoveAll(one => one.PlayerInfo.UID == user);
            catches.Add(landed);
        }
        var board = Board(record);
        var own = board.Single(one => one.PlayerInfo.UID == user);
        // WNear leaves out the top three and the player himself: at rank 5 it holds ranks 4, 6 and
        // 7.
        return JsonSerializer.Serialize(new
        {
            F = FriendsOn(board, user),
            S = climbed ? 1 : 0,
            Self = own,
            UpTop = own.RankIdx <= Top,
            WNear = board.Skip(Top).Where(one => one != own && Math.Abs(one.RankIdx - own.RankIdx) <= Near),
            WTop = board.Take(Top),
        });
    }
}
