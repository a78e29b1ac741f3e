using System.Text.Json;
using System.Text.Json.Nodes;

namespace Workshop.Places;

/// <summary>Reads the look of a place and spells out what it leaves to others: to the place it is "like", and to the common moods.</summary>
static class PlaceFile
{
    public const string Moods = "content/looks/moods.json";

    static readonly JsonDocumentOptions Lenient = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    /// <summary>What a place may say of itself. Of an hour it may say what some hour of <see cref="Moods"/> says.</summary>
    static readonly string[] words =
        ["name", "like", "seed", "waves", "clear", "flow", "always", .. PlaceLook.Hours, "clouds", "shore", "layers", "things", "life", "own boat"];

    public static string PathOf(string id) => $"content/looks/places/{id}.json";

    public static JsonObject Read(string id, IEnumerable<string> hours)
    {
        var place = WithKin(id);
        var common = Parse(Moods);
        string[] moodWords = [.. common.SelectMany(mood => mood.Value!.AsObject()).Select(one => one.Key)];
        RefuseUnknown(id, place, words);
        foreach (string hour in PlaceLook.Hours.Append("always"))
            RefuseUnknown(id, place[hour]?.AsObject() ?? [], moodWords);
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
        HashSet<string> kins = [];
        for (string? kin = id; kin is not null; kin = Like(kin))
            yield return kins.Add(kin) ? PathOf(kin) : throw new ContentError(PathOf(id), 0, "in the end it is like itself");
    }

    public static JsonObject Parse(string file)
    {
        try { return JsonNode.Parse(File.ReadAllText(House.At(file)), null, Lenient)!.AsObject(); }
        catch (JsonException error) { throw new ContentError(file, (int)(error.LineNumber + 1 ?? 0), error.Message); }
    }

    static string? Like(string id)
    {
        string? kin = (string?)Parse(PathOf(id))["like"];
        return kin is null || File.Exists(House.At(PathOf(kin))) ? kin : throw new ContentError(PathOf(id), 0, $"it cannot be like '{kin}'");
    }

    static void RefuseUnknown(string id, JsonObject said, string[] known)
    {
        if (said.Select(one => one.Key).Except(known).FirstOrDefault() is { } word)
            throw new ContentError(PathOf(id), 0, $"unknown word '{word}'");
    }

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
