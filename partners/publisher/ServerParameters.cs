/*
 * Answers the game's request for its server parameters. The handler checks the signed fields,
 * merges Values with the extra switches when Partners.Eventful is set, and sends the result as an
 * array holding one object. The merge happens at each call, so a change to Values shows in the
 * next reply.
 */
using System.Text.Json;

namespace Partner;

/// <summary>The publisher's switches and allowances.</summary>
public sealed class ServerParameters : Party
{
    /// <summary>A test may change them before the boot.</summary>
    public Dictionary<string, object> Values { get; } = new()
    {
        ["isTapAd"] = 1,
        ["isForceLogin"] = 1,
        ["AdSellFishTimes"] = 5,
        ["AdReverseTimes"] = 3,
        ["AdAquaSellFishTimes"] = 3,
        ["AdChargeTimes"] = 3,
        ["AdChargeCount"] = 20,
        ["giftFailTimes"] = 3,
        ["giftEnterTimes"] = 3,
        ["isOpenAntiAddiction"] = 1,
    };

    /// <summary>What an eventful day adds.</summary>
    static readonly Dictionary<string, object> switches = new()
    {
        ["isclose"] = 1,
        ["isnotice"] = 1,
        ["isactivity2"] = 1,
        ["isoppogg"] = 1,
        ["isvivogg"] = 1,
        ["issharegg"] = 1,
        ["isoppogg_2"] = 1,
        ["isvivogg_2"] = 1,
        ["issharegg_2"] = 1,
        ["tidai1"] = 1,
        ["IsFishingFailedRetryAtVideoAd"] = 1,
        ["FishingSuccessTime"] = 3,
        ["d3"] = 2,
    };

    protected internal override void Open() => Partners.OnWeb("publisher", "getServerParameter", call =>
    {
        // The channel must be present in its place, but its value is not compared.
        var asked = SignedCall.Content(call, Partners.Edition.keys.serviceSalt, "appId channel version city uid");
        Require(call.Path == "hwpn_version_manager/getServerParameter");
        Require(asked["appId"] == SignedCall.GameId && asked["version"] == Partners.Edition.version && asked["city"] == "0" && asked["uid"] != "");
        // UnionBy keeps the first entry of a key, so Values wins: with "isclose" set to 0 there,
        // an eventful day still sends 0. The merged copy leaves both sources unchanged.
        var all = Values.UnionBy(Partners.Eventful ? switches : [], one => one.Key).ToDictionary();
        return SignedCall.Envelope(call.Refuses ? null : JsonSerializer.Serialize(new[] { all }));
    });
}
