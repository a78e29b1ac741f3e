using System.Text.Json;
using System.Text.Json.Nodes;

namespace Workshop.Places;

/// <summary>Reads the look of a place and spells out what it leaves to others: to the place it is "like", and to the common moods.</summary>
static class PlaceFile
{
    public const string Moods = "content/looks/moods.json";

    static readonly JsonDocumentOptions Lenient = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    public static string PathOf(string id) => $"content/looks/places/{id}.json";

    public static JsonObject Read(string id, IEnumerable<string> hours)
    {
        var place = WithKin(id);
        var common = Parse(Moods);
        foreach (string hour in PlaceLook.Hours)
        {
            var mood = common[hour]!.DeepClone().AsObject();
            Merge(mood, place["always"]);
            Merge(mood, place[hour]);
            place.Remove(hour);
            if (hours.Contains(hour))
                place[hour] = mood;
        }
        place.Remove("always");
        return place;
    }

    /// <summary>The files that a place is made from.</summary>
    public static IEnumerable<string> Sources(string id)
    {
        yield return Moods;
        for (string? kin = id; kin is not null; kin = Like(kin))
            yield return PathOf(kin);
    }

    public static JsonObject Parse(string file)
    {
        try { return JsonNode.Parse(File.ReadAllText(House.At(file)), null, Lenient)!.AsObject(); }
        catch (JsonException error) { throw new ContentError(file, (int)(error.LineNumber + 1 ?? 0), error.Message); }
    }

    static string? Like(string id) => (string?)Parse(PathOf(id))["like"];

    static JsonObject WithKin(string id)
    {
        var place = Like(id) is { } kin ? WithKin(kin) : [];
        Merge(place, Parse(PathOf(id)));
        return place;
    }

    /// <summary>Later words win; a key that ends in + adds to the list instead of replacing it.</summary>
    static void Merge(JsonObject into, JsonNode? from)
    {
        foreach (var (key, value) in from?.AsObject() ?? [])
        {
            if (key.EndsWith('+') && into[key[..^1]] is JsonArray list)
                into[key[..^1]] = new JsonArray([.. list.Concat(value!.AsArray()).Select(item => item!.DeepClone())]);
            else if (value is JsonObject && into[key] is JsonObject old)
                Merge(old, value);
            else
                into[key] = value?.DeepClone();
        }
    }
}
