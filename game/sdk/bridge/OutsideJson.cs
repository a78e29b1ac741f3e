using System.Globalization;
using System.Text.Json;

/// <summary>A JSON object from outside, read strictly: what is missing, broken or of another kind is null.</summary>
public readonly struct OutsideJson(JsonElement root)
{
    public static OutsideJson Read(string? text)
    {
        try { return new(JsonSerializer.Deserialize<JsonElement>(text ?? "")); }
        catch (JsonException) { return default; }
    }

    public string? Text(string key)
    {
        // Half a surrogate pair passes the parser and fails only here.
        try { return Member(key) is { ValueKind: JsonValueKind.String } text ? text.GetString() : null; }
        catch (InvalidOperationException) { return null; }
    }

    public int? Whole(string key) => Member(key) is { ValueKind: JsonValueKind.Number } number && number.TryGetInt32(out int whole) ? whole : null;
    public int? WholeInText(string key) => int.TryParse(Text(key), out int whole) ? whole : null;
    public float? NumberInText(string key) => float.TryParse(Text(key), CultureInfo.InvariantCulture, out float number) && float.IsFinite(number) ? number : null;
    public OutsideJson Part(string key) => new(Member(key));
    public OutsideJson[] Items(string key) => Member(key) is { ValueKind: JsonValueKind.Array } list ? [.. list.EnumerateArray().Select(item => new OutsideJson(item))] : [];
    public bool Has(string key) => Member(key).ValueKind != JsonValueKind.Undefined;

    JsonElement Member(string key)
    {
        // Half a surrogate pair can also stand in a name.
        try { return root.ValueKind == JsonValueKind.Object && root.TryGetProperty(key, out var member) ? member : default; }
        catch (InvalidOperationException) { return default; }
    }
}
