/*
 * Answers the calls for registration, the time, gifts and the data collection, by checking the
 * shape of each record and replying with a short word. Open names the calls first, "gettime" for a
 * GET and otherwise the text before the "=", and then binds a handler to each name. Record cuts
 * that name off and has Shape check the JSON behind it; Contests, Friends and Leaderboards use it
 * too. Of these handlers only Register stores anything: the map from device to user id.
 */
using System.Text.Json;

namespace Partner;

/// <summary>The studio's back end: user ids, the time, and the records of play and money.</summary>
public sealed class BackEnd : Party
{
    public const int FirstId = 1001;

    /// <summary>
    /// Both "regv2" and "ex" use this shape: ExWhy must be null in the first and a text that is not
    /// empty in the second.
    /// </summary>
    const string Registration = "ApkVer:0 ChannelID:0 ClientTime:date ExWhy:text? IMEI:text Level:0 PayID:0 RealIMEI:text UID:0";
    const string Player = "PlayerBase:{ApkVer:0,ChannelID:0,Level:0,PayID:0,UID:0}";
    const string Fight = "CastingCnt:0,CatchCnt:0,DmgNeed:0,DmgSelf:0,Drop:text,Duration:0.0,FishID:text,GotchTime:date,IsWin:bool,Level:0,LoseWhy:0,Weight:0.0";
    const string Gift = "ChannelID:0 ClientTime:date IMEI:text Level:0 PayID:0 Place:text Process:0 ProductID:text RealIMEI:text SeverTime:null UID:0";

    /// <summary>
    /// Open makes a handler of each entry, and that handler reads PlayerBase.ApkVer, so an entry
    /// without Player would fail there.
    /// </summary>
    static readonly Dictionary<string, string> records = new()
    {
        ["login"] = $"ClientTime:date {Player}",
        ["logout"] = $"ClientTime:date OnlineMinutes:0.0 {Player}",
        ["evt"] = $"ClientTime:date Key:text {Player} Value:text",
        ["levelup"] = $"ClientTime:date Level:0 {Player}",
        ["fr"] = $"List:[{Fight}] {Player}",
        ["money"] = $"List:[AddCash:0,AddGold:0,ClientTime:date,NowCash:0,NowGold:0,UseWhy:text] {Player}",
        ["pay"] = $"List:[ClientTime:date,ProductId:text,RMB:0] {Player}",
        ["equip"] = $"Attrs:texts? ClientTime:date EquipID:text NowDamage:0 {Player} UpLevel:0",
        ["refit"] = $"Attrs:texts ClientTime:date EquipID:text {Player} UpLevel:0",
    };

    public sealed class Users
    {
        public Dictionary<string, int> ByDevice = [];
    }

    /// <summary>How far its clock is ahead of the device's.</summary>
    public TimeSpan Ahead { get; set; }

    /// <summary>The record of a request "code=JSON", for the other parties of this back end too.</summary>
    /// <param name="members">See <see cref="Shape"/>.</param>
    public static JsonElement Record(WebCall call, string members) => Shape.OfPost(call, call.Body.Split('=', 2)[1], members);

    protected internal override void Open()
    {
        // Contests, Friends and Leaderboards bind their handlers to gameEntry, social and rank by
        // the names given here, and name no calls themselves.
        Partners.NameCalls("social rank reg dataCollect giftStatis gameEntry", call => call.Method == "GET" ? "gettime" : call.Body.Split('=')[0]);
        Partners.OnWeb("dataCollect", "gettime", call => call.Refuses ? "busy" : $"{new DateTimeOffset(Now + Ahead).ToUnixTimeMilliseconds()}");
        Partners.OnWeb("reg", "regv2", Register);
        Partners.OnWeb("reg", "ex", call => Keep(call, Record(call, Registration).GetProperty("ExWhy").GetString() is { Length: > 0 }));
        Partners.OnWeb("giftStatis", "giftUp", call => Keep(call, Record(call, Gift).GetProperty("UID").GetInt32() > 0));
        foreach (var (code, members) in records)
            Partners.OnWeb("dataCollect", code, call => Keep(call, Record(call, members).GetProperty("PlayerBase").GetProperty("ApkVer").GetInt32() > 0));
    }

    static WebReply Keep(WebCall call, bool makesSense)
    {
        // The check comes before the refusal, so a record is examined even when the answer will be
        // "no".
        Require(makesSense);
        return call.Refuses ? "no" : "ok";
    }

    WebReply Register(WebCall call)
    {
        var record = Record(call, Registration);
        string device = record.GetProperty("IMEI").GetString()!;
        Require(device != "" && record.GetProperty("UID").GetInt32() == 0 && record.GetProperty("ExWhy").ValueKind == JsonValueKind.Null);
        // A refused device gets "0" and is not stored, so it can still get an id later.
        if (call.Refuses)
            return "0";
        var users = Partners.Memory<Users>().ByDevice;
        // TryAdd leaves a known device its id. The first device gets 1001 and the second 1002; ids
        // stay unique only as long as nothing is taken out of the map.
        users.TryAdd(device, FirstId + users.Count);
        return $"{users[device]}";
    }
}
