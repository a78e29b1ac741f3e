using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace Partner;

/// <summary>The game server on the web: activities, announcements, and the marquee's lines. It has none of its own unless the day is eventful.</summary>
public sealed class GameContent : Party
{
    const int LinesKept = 20;

    static readonly Notice[] usualLines =
    [
        new("全湖注意！ 湖边小鹿 钓到了超大的 鲤鱼！", 7),
        new("本周强化、改装和换金币都有折扣，圣诞钓场也开放了，快去地图上看看吧！", 8),
        new("Wow! Otter found a legendary rod in a chest!", 9),
    ];

    public sealed record Notice(string notice, int uid);

    public sealed class Broadcasts
    {
        public List<Notice> Lines = [];
    }

    /// <summary>What is answered in place of the usual, whatever the day. A test may set them before the boot.</summary>
    public JsonNode? Activities { get; set; }
    public JsonNode? Board { get; set; }

    /// <summary>One of the two files beside this class, dated around today: "@+3" is a date three days on, "#+3" the same in seconds.</summary>
    public static JsonNode Eventful(string name)
    {
        using var file = new StreamReader(typeof(GameContent).Assembly.GetManifestResourceStream($"gameserver/{name}")!);
        return JsonNode.Parse(Regex.Replace(file.ReadToEnd(), "\"([@#])([+-][0-9]+)\"", found =>
        {
            var day = Now.Date.AddDays(int.Parse(found.Groups[2].Value));
            return found.Groups[1].Value == "@" ? $"\"{day:yyyy-MM-dd HH:mm:ss}\"" : $"{new DateTimeOffset(day).ToUnixTimeSeconds()}";
        }))!;
    }

    protected internal override void Open()
    {
        const string activity = "activity activityIos activityTest", board = "board boardIos boardTest", lines = "noticeRecv noticeRecvTest";
        Partners.NameCalls($"{activity} {board} {lines}", call =>
            Shape.OfPost(call, call.Body, "channelId:text code:text version:text?").GetProperty("code").GetString()!);
        Partners.OnWeb(activity, "PA0001", call => Answer(call, Partners.Edition.activityVersion, Activities ?? Usual("activities")));
        Partners.OnWeb(board, "PAM0001", call => Answer(call, Partners.Edition.boardVersion, Board ?? Usual("board")));
        Partners.OnWeb(lines, "PN0001", call => Answer(call, null, JsonSerializer.SerializeToNode(
            (Partners.Eventful ? usualLines : []).Concat(Partners.Memory<Broadcasts>().Lines).TakeLast(LinesKept))!));
        Partners.NameCalls("noticeSend noticeSendTest", _ => "broadcast");
        Partners.OnWeb("noticeSend noticeSendTest", "broadcast", Spread);
    }

    static WebReply Answer(WebCall call, string? version, JsonNode reply)
    {
        var envelope = JsonNode.Parse(call.Body)!;
        Require(int.TryParse((string?)envelope["channelId"], out _) && (string?)envelope["version"] == version);
        return call.Refuses ? "closed" : $" {reply.ToJsonString()}\r\n";
    }

    JsonNode Usual(string name) => Partners.Eventful ? Eventful(name) : new JsonObject();

    WebReply Spread(WebCall call)
    {
        var record = Shape.OfPost(call, call.Body, "notice:text uid:0 obj:0 action:0 value:0");
        Require(record.GetProperty("obj").GetInt32() is >= 1 and <= 4);
        var lines = Partners.Memory<Broadcasts>().Lines;
        lines.Add(record.Deserialize<Notice>()!);
        lines.RemoveRange(0, Math.Max(lines.Count - LinesKept, 0));
        return "ok";
    }
}
