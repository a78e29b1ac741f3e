/*
 * Answers the publisher's gift code request with a state and a reward. Open adds the edition's own
 * code to Codes and registers the web handler, which checks the signed query before Redeem looks
 * the code up. Uses are kept in Spent, apart from Codes, so an entry stays Valid there after it
 * has been redeemed.
 */
using System.Text.Json;

namespace Partner;

/// <summary>The publisher's gift codes. Each is good once.</summary>
public sealed class GiftCodeService : Party
{
    public const string Welcome = "welcome26";
    const int Valid = 1, Unknown = -1, Used = -2, UsedUp = -3, BatchUsed = -4, Expired = -5;

    public sealed class Spent
    {
        /// <summary>Who has used each code.</summary>
        public Dictionary<string, string> Users = [];
    }

    /// <summary>A test may add its own.</summary>
    public Dictionary<string, (int State, string Reward)> Codes { get; } = new()
    {
        [Welcome] = (Valid, "1;100;2;5000"),
        ["pack101"] = (Valid, "101;3"),
        ["pack102"] = (Valid, "102;1"),
        ["pack103"] = (Valid, "103;1"),
        ["pack104"] = (Valid, "104;1"),
        ["allgone"] = (UsedUp, ""),
        ["oneeach"] = (BatchUsed, ""),
        ["lastyear"] = (Expired, ""),
    };

    protected internal override void Open()
    {
        // The indexer replaces an entry already held under this code, where Add would throw.
        Codes[Partners.Edition.keys.fixedGiftCode] = (Valid, "Ie_gold_01;800;Bait_0011_01;2;Rod_0010_01;1");
        Partners.OnWeb("publisher", "xctg", call =>
        {
            var asked = SignedCall.Content(call, Partners.Edition.keys.serviceSalt, "key appId uid");
            Require(call.Path == "hwpn_single_cdk/xctg" && asked["appId"] == SignedCall.GameId && asked["key"] != "" && asked["uid"] != "");
            return SignedCall.Envelope(call.Refuses ? null : Redeem(asked["key"], asked["uid"]));
        });
    }

    string Redeem(string code, string user)
    {
        // The lookup is case-sensitive: "Pack101" comes back as Unknown with an empty reward.
        var (state, reward) = Codes.GetValueOrDefault(code, (Unknown, ""));
        // TryAdd both tests and records the use, and runs only for a Valid code. The key is the
        // code alone, so a second request gets Used, whichever user sends it.
        if (state == Valid && !Partners.Memory<Spent>().Users.TryAdd(code, user))
            (state, reward) = (Used, "");
        return JsonSerializer.Serialize(new { state, reward, gradeId = "1", giftDesc = "" });
    }
}
