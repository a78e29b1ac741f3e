/*
 * Serves two requests: the notice, signed and wrapped in an envelope, and the iOS switches, a
 * plain GET answered with bare JSON. Notice is read at each call, so a new text reaches the next
 * reply.
 */
using System.Text.Json;

namespace Partner;

/// <summary>The publisher's notice at the start, and his switches for iOS.</summary>
public sealed class StartNotices : Party
{
    public string Notice { get; set; } = "亲爱的钓友，欢迎回到湖边！\n\n本周是折扣周，圣诞钓场也已开放。祝你竿竿不落空。";

    protected internal override void Open()
    {
        Partners.OnWeb("publisher", "notice", call =>
        {
            var asked = SignedCall.Content(call, Partners.Edition.keys.serviceSalt, "appId version channel");
            Require(call.Path == "hwpn_version_manager/notice" && asked["appId"] == SignedCall.GameId && asked["version"] == Partners.Edition.version);
            return SignedCall.Envelope(call.Refuses ? null : JsonSerializer.Serialize(new[] { new { weight = 1, notice = Notice } }));
        });
        Partners.OnWeb("appleSwitch", "appleSwitch", call =>
        {
            // There is no signature here; the whole raw query is compared, including the order of
            // its fields.
            Require(call.Method == "GET" && call.RawQuery == $"appId={SignedCall.GameId}&channel=appstore&version={Partners.Edition.version}");
            // A refusal keeps the usual two entries and only turns pinglun of the second to 0.
            return JsonSerializer.Serialize(new[] { new { pinglun = 0, tilisp = -1 }, new { pinglun = call.Refuses ? 0 : 1, tilisp = 3 } });
        });
    }
}
