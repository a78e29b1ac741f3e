/*
 * Keeps a circle of friends, applicants and energy days for each user, and answers each social
 * call with a state and the whole list. Open gives On a code and an act; On checks the request,
 * runs the act for each target, and only then builds the list, so the answer shows the changes.
 * Leaderboards reads the same circles through Of.
 */
using System.Text.Json;

namespace Partner;

/// <summary>The friends' service. Two rivals have applied to every player; the others accept at once, and every gift is returned.</summary>
public sealed class Friends : Party
{
    /// <summary>
    /// Ids 5001 to 6000 can be applied to, but only the first twelve are listed as strangers.
    /// </summary>
    const int Done = 1, Limit = 20, Strangers = 12, Known = 1000;

    public sealed class Circles
    {
        public Dictionary<int, Circle> ByUser = [];
    }

    public sealed class Circle
    {
        public List<int> Friends = [], Applicants = [Rivals.FirstId, Rivals.FirstId + 1];
        /// <summary>By friend: the last day on which the player has sent energy, and collected it.</summary>
        public Dictionary<int, int> Sent = [], Collected = [];
    }

    /// <summary>
    /// A plain day count, far above 0 for today's dates, so a missing entry, read as 0, does not
    /// pass for today.
    /// </summary>
    static int Day => DateOnly.FromDateTime(Now).DayNumber;

    public Circle Of(int user)
    {
        // A user's circle is created when it is first asked for, even if only to read it.
        var all = Partners.Memory<Circles>().ByUser;
        all.TryAdd(user, new());
        return all[user];
    }

    protected internal override void Open()
    {
        On("login", null);
        On("apply", (circle, other) => other is < Rivals.FirstId or >= Rivals.FirstId + Known ? 25
            : circle.Friends.Contains(other) ? 23 : circle.Applicants.Contains(other) ? 24 : Befriend(circle, other));
        On("accpet", (circle, other) => circle.Applicants.Contains(other) ? Befriend(circle, other) : 25);
        On("remove", (circle, other) => circle.Friends.Remove(other) || circle.Applicants.Remove(other) ? Done : 25);
        On("sendEnergy", (circle, other) => !circle.Friends.Contains(other) ? 39 : Mark(circle.Sent, other) ? Done : 31);
        // Energy can be collected only on the day it was sent to that friend, and once: 32 if none
        // was sent today, 33 if it was already collected.
        On("getEnergy", (circle, other) => !IsToday(circle.Sent, other) ? 32 : Mark(circle.Collected, other) ? Done : 33);
    }

    static bool IsToday(Dictionary<int, int> days, int other) => days.GetValueOrDefault(other) == Day;

    /// <summary>
    /// True only for the first mark of a day. The comparison with 0 merely turns the assignment
    /// into a true value.
    /// </summary>
    static bool Mark(Dictionary<int, int> days, int other) => !IsToday(days, other) && (days[other] = Day) > 0;

    static int Befriend(Circle circle, int other)
    {
        // A full circle answers 21 and leaves the applicant waiting.
        if (circle.Friends.Count >= Limit)
            return 21;
        circle.Applicants.Remove(other);
        circle.Friends.Add(other);
        return Done;
    }

    /// <param name="act">For one other player; answers the state. Null for a request that names none.</param>
    void On(string code, Func<Circle, int, int>? act) => Partners.OnWeb("social", code, call =>
    {
        var record = BackEnd.Record(call, $"PlayerInfo:any Target:{(act == null ? "null" : "any")} UID:0");
        int user = record.GetProperty("UID").GetInt32();
        // Ids are read as long and then saturated to int, so 5000000001 becomes the largest int
        // and is turned down as unknown instead of wrapping round to some other id. A null target,
        // as in "login", becomes an empty map.
        var others = record.GetProperty("Target").Deserialize<Dictionary<long, int>>() ?? [];
        Require(Rivals.Read(record.GetProperty("PlayerInfo")).UID == user && others.Values.All(value => value == 1) && (act == null || others.Count > 0));
        var circle = Of(user);
        // Done is the lowest state, so one failure decides the answer: 1 and 25 give 25, though
        // the first act has taken effect. Appending Done gives Max a value when there are no
        // targets. A refused call runs no act.
        int state = call.Refuses || user < BackEnd.FirstId ? 98 : others.Keys.Select(other => act!(circle, int.CreateSaturating(other))).Append(Done).Max();
        return JsonSerializer.Serialize(new { EDay = Day, JudgeState = state, MyFriends = new { Friends = List(circle) }, UID = user });
    });

    /// <summary>
    /// A friend or applicant among the first twelve rivals appears twice, once by relation (5 or 2)
    /// and once in the strangers' part (13 or 14).
    /// </summary>
    static IEnumerable<object> List(Circle circle) =>
    [
        .. circle.Applicants.Select(other => Relation(circle, other, 2)),
        .. circle.Friends.Select(other => Relation(circle, other, 5)),
        .. Enumerable.Range(Rivals.FirstId, Strangers)
            .Select(other => Relation(circle, other, circle.Friends.Contains(other) ? 13 : circle.Applicants.Contains(other) ? 14 : 11)),
    ];

    static object Relation(Circle circle, int other, int state) => new
    {
        GetEnergy = IsToday(circle.Collected, other) ? 3 : IsToday(circle.Sent, other) ? 2 : 0,
        PlayerInfo = Rivals.At(other - Rivals.FirstId),
        SendEnergy = IsToday(circle.Sent, other) ? 1 : 0,
        State = state,
    };
}
