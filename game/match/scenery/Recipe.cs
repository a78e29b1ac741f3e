using System.Text.Json;
using System.Text.Json.Nodes;

/// <summary>
/// One entry of a place file, for example a row of houses. A number may also be a pair: then anything between is meant.
/// Read once and never changed, so any thread may ask.
/// </summary>
public sealed class Recipe
{
    readonly Dictionary<string, float[]> numbers = [];
    readonly Dictionary<string, string[]> texts = [];
    readonly Dictionary<string, Vector3[]> colours = [];
    readonly Dictionary<string, float[][]> lists = [];

    public Recipe(JsonObject json)
    {
        foreach (var (key, value) in json)
        {
            var values = value is JsonArray array ? [.. array] : new[] { value };
            switch (values.FirstOrDefault()?.GetValueKind())
            {
                case JsonValueKind.Number:
                    numbers[key] = Numbers(values);
                    break;
                case JsonValueKind.Array:
                    lists[key] = [.. values.Select(v => Numbers(v!.AsArray()))];
                    break;
                case JsonValueKind.String:
                    texts[key] = [.. values.Select(v => (string)v!)];
                    if (texts[key].All(t => t.Length == 6 && t.All(char.IsAsciiHexDigit)))
                        colours[key] = [.. texts[key].Select(Rgb.Parse)];
                    break;
            }
        }
        Name = Text("draw") ?? Text("kind") ?? Text("part") ?? "";
    }

    static float[] Numbers(IEnumerable<JsonNode?> values) => [.. values.Select(v => (float)v!)];

    public string Name { get; }
    public bool Has(string key) => numbers.ContainsKey(key) || texts.ContainsKey(key) || lists.ContainsKey(key);
    public string? Text(string key) => texts.TryGetValue(key, out var t) ? t[0] : null;
    public float Number(string key, float otherwise = 0) => numbers.TryGetValue(key, out var n) ? n[0] : otherwise;
    public int Count(int otherwise) => (int)Number("count", otherwise);
    public Vector2 Range(string key, float otherwise = 0) => numbers.TryGetValue(key, out var n) ? new Vector2(n[0], n[^1]) : new Vector2(otherwise);
    public Vector3 Point(string key) => numbers.TryGetValue(key, out var n) && n.Length == 3 ? new Vector3(n[0], n[1], n[2]) : default;

    /// <summary>A list of lists of numbers, such as hill tops or a path.</summary>
    public float[][] Lists(string key) => lists.TryGetValue(key, out var l) ? l : [];
    public Vector3[] Colours(string key, params string[] otherwise) => colours.TryGetValue(key, out var c) ? c : [.. otherwise.Select(Rgb.Parse)];

    /// <summary>Entries may say "only": they then exist at these hours alone.</summary>
    public bool IsThereAt(string hour) => !texts.TryGetValue("only", out var hours) || hours.Contains(hour);
}
