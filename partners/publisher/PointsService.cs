/*
 * Keeps gold, raffle points and credit for a single account and answers five signed operations on
 * it. Serve wraps each one with the same path check, signature check and reply format, so the
 * methods see only JSON and return a record. Update fills the account, Draw spends it on a box,
 * and GiveCredit adds to the credit once a day. The balances live in Partners.Memory and are
 * fetched anew at each use.
 */
using System.Text.Json;

namespace Partner;

/// <summary>The publisher's points service. It keeps one account, and draws for the raffle.</summary>
public sealed class PointsService : Party
{
    public const string AccountName = "lake-4711";
    public const int PointsForADraw = 3;
    const int Success = 101, Refused = 100, ClaimedToday = 220;
    const int Credit = 1, Jewels = 2, Gold = 3;

    /// <summary>From box 1 on.</summary>
    static readonly (int Cost, (int Type, decimal Value)[] Awards)[] boxes =
    [
        (200, [(Credit, 0.5m), (Jewels, 5), (Jewels, 2), (Gold, 500), (Gold, 200)]),
        (2000, [(Credit, 1), (Jewels, 15), (Jewels, 8), (Gold, 3000), (Gold, 1500)]),
        (10000, [(Credit, 2), (Jewels, 30), (Jewels, 20), (Gold, 15000), (Gold, 8000)]),
        (50000, [(Credit, 5), (Jewels, 100), (Jewels, 60), (Gold, 80000), (Gold, 40000)]),
    ];

    public sealed class Balances
    {
        public int Gold, Points;
        /// <summary>Yuan.</summary>
        public decimal Credit;
        public DateTime LastGift;
    }

    public Balances Account => Partners.Memory<Balances>();
    /// <summary>Which of a box's five awards is drawn; by chance when there is none.</summary>
    public int? Draws { get; set; }

    protected internal override void Open()
    {
        Serve("login", SignIn);
        Serve("updgold", Update);
        Serve("getdy2config", Describe);
        Serve("openbox", Draw);
        Serve("qd", GiveCredit);
    }

    /// <summary>
    /// For the operations that touch the balances: the request must have the account and the given
    /// members, and name the one account there is.
    /// </summary>
    static JsonElement OfTheAccount(string json, string members)
    {
        var request = Shape.Of(json, "account:text " + members);
        Require(request.GetProperty("account").GetString() == AccountName);
        return request;
    }

    static object SignIn(string json)
    {
        // Adds an optional member to the expected shape only when the request has it. With openid
        // alone the shape becomes "zibappid:text platform:0 openid:text".
        string IfThere(string member) => json.Contains($"\"{member}\":") ? $" {member}:text" : "";
        var request = Shape.Of(json, "zibappid:text platform:0" + IfThere("openid") + IfThere("account"));
        // The last test turns down a request in which a member is sent as an empty text.
        Require(request.GetProperty("zibappid").GetString() == SignedCall.GameId && request.GetProperty("platform").GetInt32() == 0 && !json.Contains(":\"\""));
        return new { code = Success, result = new { account = AccountName, jfmax = PointsForADraw } };
    }

    static object Describe(string json)
    {
        Require(json == "{}");
        // Ids run on from box to box: the third award of box 2 has i = 1 and k = 2, so 5 * 1 + 2 +
        // 1 = 8. This needs exactly five awards in each box, or ids would collide or leave gaps.
        // Values are written with a decimal point on every system.
        var rows = boxes.SelectMany((box, i) => box.Awards.Select((award, k) =>
            new { boxid = 5 * i + k + 1, boxindex = $"{i + 1}", awardtype = $"{award.Type}", awardval = FormattableString.Invariant($"{award.Value}"), cost = $"{box.Cost}" }));
        return new { code = Success, result = rows };
    }

    /// <summary>
    /// Path and signature are checked even for a call that is to be refused. The answer is not run
    /// then, so the balances stay as they were.
    /// </summary>
    void Serve(string operation, Func<string, object> answer) => Partners.OnWeb("points", operation, call =>
    {
        Require(call.Path == "zibsdk/user/" + operation);
        string json = SignedCall.Text(call, Partners.Edition.keys.serviceKey);
        return SignedCall.Bare(call.Refuses ? new { code = Refused } : answer(json));
    });

    object Update(string json)
    {
        var request = OfTheAccount(json, "gold:0 jfpoint:0");
        int gold = request.GetProperty("gold").GetInt32(), points = request.GetProperty("jfpoint").GetInt32();
        Require(gold >= 0 && points >= 0);
        // Added as long, because two large int amounts would wrap to a negative sum; the result
        // stops at int.MaxValue.
        Account.Gold = (int)Math.Min((long)Account.Gold + gold, int.MaxValue);
        // Points beyond one draw are lost: 2 held and 2 sent make 3.
        Account.Points = Math.Min(Account.Points + points, PointsForADraw);
        return new { code = Success, result = new { gold = $"{Account.Gold}", jfpoint = $"{Account.Points}", amount = FormattableString.Invariant($"{Account.Credit}") } };
    }

    object Draw(string json)
    {
        int box = OfTheAccount(json, "boxindex:0").GetProperty("boxindex").GetInt32();
        Require(box >= 1 && box <= boxes.Length);
        var (cost, awards) = boxes[box - 1];
        // Too few points or too little gold is an ordinary refusal that changes nothing, while a
        // box outside 1 to 4 fails the check above.
        if (Account.Points < PointsForADraw || Account.Gold < cost)
            return new { code = Refused };
        // Draws counts from 0, so 0 to 4 pick an award of the box.
        var (type, value) = awards[Draws ?? Partners.Chance.Next(awards.Length)];
        // A draw empties the account whatever the box costs: 900 gold spent on the 200 box leaves
        // 0. Only a Credit award is added to the balances; jewels and gold are just named in the
        // reply.
        Account.Gold = Account.Points = 0;
        Account.Credit += type == Credit ? value : 0;
        return new { code = Success, result = new { gold = 0, jfpoint = 0, lottery = new { awardtype = $"{type}", awardval = FormattableString.Invariant($"{value}") } } };
    }

    object GiveCredit(string json)
    {
        decimal amount = OfTheAccount(json, "amount:0.0").GetProperty("amount").GetDecimal();
        // Compared by value, so 5 and 5.0 both pass.
        Require(amount is 0.5m or 5);
        // LastGift starts at the default date, so the first gift goes through. A second on the
        // same day leaves the credit unchanged.
        if (Account.LastGift == Now.Date)
            return new { code = ClaimedToday };
        (Account.LastGift, Account.Credit) = (Now.Date, Account.Credit + amount);
        return new { code = Success };
    }
}
