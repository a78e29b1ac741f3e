/*
 * Plays the web side of four older stores: three calls check a login token, and one makes an order
 * for vivo. Each handler first requires the exact form of the request, so a malformed one fails
 * even when the call is meant to be refused. The token checks then share Knows, and replies given
 * as text become a WebReply with status 200.
 */
using System.Text.Json;

namespace Partner;

/// <summary>The servers behind the older stores: they know the token that the phone gives, and number and sign vivo's orders.</summary>
public sealed class OlderServices : Party
{
    public const string Profile = """{"id":"42","name":"angler","avatar":"","sex":"","area":""}""";

    protected internal override void Open()
    {
        Partners.OnWeb("payment", "get.htm", MakeVivoOrder);
        Partners.OnWeb("payment", "validSession.htm", call =>
        {
            // Form turns "+" into a space before decoding, so the token "token+1" is known only if
            // it was sent as "token%2B1". Query leaves the plus alone.
            Require(call is { Method: "POST", Path: "androidPayment/meizu/validSession.htm" } && call.Form.Keys.SequenceEqual(["uid", "sessionId"]));
            return Json(new { check = Knows(call, call.Form["sessionId"]) ? "true" : "false" });
        });
        Partners.OnWeb("mzwUser", "getuser.php", call =>
        {
            Require(call is { Method: "GET", Path: "oauth2/getuser.php" } && call.Query.Keys.SequenceEqual(["token", "appkey"]));
            return Knows(call, call.Query["token"]) ? Json(new { code = 1, msg = "ok", user = new { uid = 42 } }) : Json(new { code = 0, msg = "unknown token" });
        });
        Partners.OnWeb("qihooUser", "me.json", call =>
        {
            Require(call is { Method: "POST", Path: "user/me.json", Protocol: "HTTP/1.0", Body: "" } && call.Query["fields"] == "id,name,avatar,sex,area");
            Require(call.Headers["Content-Type"] == "application/x-www-form-urlencoded" && call.Headers["User-Agent"].Contains("MSIE 6.0"));
            return Knows(call, call.Query["access_token"]) ? Profile : new WebReply([], 401);
        });
    }

    /// <summary>
    /// A refused call makes even the right token unknown, so the game sees the same answer as for a
    /// wrong one.
    /// </summary>
    static bool Knows(WebCall call, string token) => !call.Refuses && token == Stores.Token;

    static string Json(object reply) => JsonSerializer.Serialize(reply);

    static WebReply MakeVivoOrder(WebCall call)
    {
        Require(call.Path == "androidPayment/vivo/order/get.htm");
        var order = Shape.OfPost(call, call.Body, "notifyUrl:text orderAmount:0.0 orderDesc:text orderTitle:text storeOrder:text");
        string id = order.GetProperty("storeOrder").GetString()!;
        // The amount goes back as text with two decimals and a point in any culture: 6 becomes
        // "6.00". A refusal shows only in respCode, as the status stays 200.
        return call.Refuses ? Json(new { respCode = 201, respMsg = "refused" }) : Json(new
        {
            orderAmount = FormattableString.Invariant($"{order.GetProperty("orderAmount").GetDecimal():F2}"),
            respCode = 200,
            respMsg = "ok",
            signature = "signed-" + id,
            vivoOrder = "vivo-" + id,
            vivoSignature = "access-" + id,
        });
    }
}
