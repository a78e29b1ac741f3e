using System.Globalization;
using System.Text.Json;

namespace Partner;

/// <summary>
/// Refuses JSON that has not exactly these members in this order: "Key:text Count:0 Base:{Id:0,Weight:0.0} List:[At:date,Won:bool]".
/// The kinds are 0, 0.0, bool, text, texts, date, null and any; a "?" behind one allows null.
/// </summary>
public static class Shape
{
    /// <summary>It must also have come as a POST with both JSON headers.</summary>
    public static JsonElement OfPost(WebCall call, string json, string members)
    {
        const string type = "application/json";
        if (call.Method != "POST" || call.Headers.GetValueOrDefault("Content-Type") != type || call.Headers.GetValueOrDefault("Accept") != type)
            throw new InvalidDataException("expected a POST of JSON");
        return Of(json, members);
    }

    public static JsonElement Of(string json, string members)
    {
        var record = JsonSerializer.Deserialize<JsonElement>(json);
        return Has(record, members.Split(' ', StringSplitOptions.RemoveEmptyEntries)) ? record : throw new InvalidDataException($"expected {members}, not {json}");
    }

    static bool Has(JsonElement record, string[] members) =>
        record.ValueKind == JsonValueKind.Object && record.EnumerateObject().Count() == members.Length
        && record.EnumerateObject().Zip(members, (member, wanted) => wanted.Split(':', 2) is [var name, var kind] && member.Name == name && Is(member.Value, kind))
            .All(fits => fits);

    static bool Is(JsonElement value, string kind) => (value.ValueKind, kind.TrimEnd('?')) switch
    {
        (_, "any") => true,
        (JsonValueKind.Null, _) => kind is "null" or [.., '?'],
        (JsonValueKind.Number, "0") => value.TryGetInt64(out _),
        (JsonValueKind.Number, "0.0") or (JsonValueKind.String, "text") or (JsonValueKind.True or JsonValueKind.False, "bool") => true,
        (JsonValueKind.String, "date") => DateTime.TryParseExact(value.GetString(), "yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture, default, out _),
        (JsonValueKind.Array, "texts") => value.EnumerateArray().All(item => Is(item, "text")),
        (JsonValueKind.Array, ['[', .. var inner, ']']) => value.EnumerateArray().All(item => Has(item, inner.Split(','))),
        (JsonValueKind.Object, ['{', .. var inner, '}']) => Has(value, inner.Split(',')),
        _ => false,
    };
}
