using System.Text.Json;
using System.Text.Json.Serialization;

namespace Workshop.Things;

/// <summary>A look file. A template (rod, reel, spool, chest) fills in the usual parts, "parts" adds what is special.</summary>
public sealed record ThingLook
{
    public string Kind { get; init; } = "";
    /// <summary>Degrees about x, y and z that show it best.</summary>
    public float[] View { get; init; } = [];
    /// <summary>Lures: x and y of the place where the line is tied on, unless that is the middle of the top.</summary>
    public float[] Tie { get; init; } = [];
    public Part[] Parts { get; init; } = [];

    public Part? Grip { get; init; }
    public Part? Seat { get; init; }
    public Part? Blank { get; init; }
    public Part? Wraps { get; init; }
    public Part? Guides { get; init; }

    public Part? Frame { get; init; }
    public Part? Thread { get; init; }
    public Part? Face { get; init; }
    public Part? Arm { get; init; }
    public Part? Knob { get; init; }
    public Part? Foot { get; init; }

    public Part? Wood { get; init; }
    public Part? Metal { get; init; }
    public Part? Jewel { get; init; }

    /// <summary>How each kind is put together. A rod has the length of its icon.</summary>
    static readonly Dictionary<string, Func<ThingLook, IEnumerable<Part>>> kinds = new()
    {
        ["rod"] = look => Rod.Parts(look, Rod.IconLength, Rod.IconGuides),
        ["reel"] = Reel.Parts,
        ["spool"] = Spool.Parts,
        ["chest"] = Chest.Parts,
        [""] = look => look.Parts,
    };

    /// <summary>Its own parts and those of its kind.</summary>
    public IEnumerable<Part> AllParts() => kinds[Kind](this);

    static readonly JsonSerializerOptions Options = new()
    {
        PropertyNameCaseInsensitive = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow, // a misspelt word is an error, not a missing part
        Converters = { new NumbersConverter() },
    };

    public static ThingLook Load(string file)
    {
        var look = JsonSerializer.Deserialize<ThingLook>(File.ReadAllText(file), Options)!;
        return kinds.ContainsKey(look.Kind) ? look : throw new FormatException($"unknown kind '{look.Kind}'");
    }

    /// <summary>Lets a look file say "size": 2 instead of "size": [2].</summary>
    sealed class NumbersConverter : JsonConverter<float[]>
    {
        public override float[] Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            if (reader.TokenType == JsonTokenType.Number)
                return [reader.GetSingle()];
            var numbers = new List<float>();
            while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
                numbers.Add(reader.GetSingle());
            return [.. numbers];
        }

        public override void Write(Utf8JsonWriter writer, float[] value, JsonSerializerOptions options) =>
            throw new NotSupportedException();
    }
}
