using System.Text.Json;
using System.Text.Json.Serialization;

namespace Platform;

/// <summary>Tells what each sprite name shows. The pictures themselves are ordinary textures, read when first drawn.</summary>
public sealed class Atlas(Dictionary<string, AtlasEntry> entries) : Asset
{
    public const string MainPath = "Atlas/ui";

    static readonly JsonSerializerOptions format = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
    };

    /// <summary>The one that a sprite uses unless it is given another.</summary>
    public static Atlas Main
    {
        get => field ??= Resources.Load<Atlas>(MainPath) ?? new Atlas([]);
        set;
    }

    /// <summary>In plain character order.</summary>
    public IReadOnlyList<string> Names => field ??= [.. entries.Keys.Order(StringComparer.Ordinal)];

    public bool Has(string name) => entries.ContainsKey(name);

    /// <summary>Null for a name that it does not know.</summary>
    public AtlasEntry? Find(string? name) => name is null ? null : entries.GetValueOrDefault(name);

    /// <summary>All of this one's names; what the other has too, it shows.</summary>
    public Atlas With(Atlas other)
    {
        var both = new Dictionary<string, AtlasEntry>(entries);
        foreach (string name in other.Names)
            both[name] = other.Find(name)!;
        return new(both);
    }

    /// <summary>Of a picture that comes in several heights, the one that suits best.</summary>
    internal AtlasEntry? Nearest(AtlasEntry choice, float height)
    {
        AtlasEntry? best = null;
        foreach (string name in choice.ByHeight)
            if (entries.TryGetValue(name, out var entry) && (best is null || MathF.Abs(entry.Size.Y - height) < MathF.Abs(best.Size.Y - height)))
                best = entry;
        return best;
    }

    public static Atlas Read(string file) => new(JsonSerializer.Deserialize<Dictionary<string, AtlasEntry>>(File.ReadAllBytes(file), format)!);

    public static void Write(string file, Dictionary<string, AtlasEntry> entries) =>
        File.WriteAllBytes(file, JsonSerializer.SerializeToUtf8Bytes(entries, format));
}
