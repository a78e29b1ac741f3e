using System.Text.Json;
using System.Text.Json.Nodes;

namespace Workshop.Fish;

/// <summary>What a look file says. Lengths are parts of the body length; t runs from snout (0) to tail root (1), v from back (0) to belly (1).</summary>
public sealed class FishLook
{
    /// <summary>No animal: the thing of this name in looks/things hangs on the line as its icon shows it. Of the rest only moves, pose and hang count.</summary>
    public string Thing { get; set; } = "";
    public Shape Body { get; set; } = new();
    /// <summary>back, side, belly, fin, tip, mark, eye. Parts and layers may name these or give RRGGBB.</summary>
    public Dictionary<string, string> Colours { get; set; } = [];
    public Eye Eye { get; set; } = new();
    public Mouth Mouth { get; set; } = new();
    public Dictionary<string, Fin> Fins { get; set; } = [];
    public Dictionary<string, Limb> Limbs { get; set; } = [];
    public Layer[] Layers { get; set; } = [];
    /// <summary>fish, eel, ray, drift or crawl: see FishClips.</summary>
    public string Moves { get; set; } = "fish";
    /// <summary>Degrees about the y, x and z axis that show the animal best, for pictures in the book.</summary>
    public float[] Pose { get; set; } = [0, 0, 0];
    /// <summary>The same for hanging on the line, with the hook on top.</summary>
    public float[] Hang { get; set; } = [14, 0, 90];
    /// <summary>0: the hook sits in the snout; 1: at the other end, for animals that hang upright.</summary>
    public float Hook { get; set; }

    static readonly JsonSerializerOptions Options = new(JsonSerializerDefaults.Web)
    {
        UnmappedMemberHandling = System.Text.Json.Serialization.JsonUnmappedMemberHandling.Disallow,
    };

    /// <summary>Reads a look and everything that it is like.</summary>
    public static FishLook Load(string file)
    {
        var whole = new JsonObject();
        foreach (var source in Sources(file).Reverse())
            Merge(whole, Read(source));
        whole.Remove("like");
        return whole.Deserialize<FishLook>(Options)!;
    }

    /// <summary>The file, then what it is like, and so on: each a file beside it, or one in bodies/.</summary>
    public static string[] Sources(string file)
    {
        var sources = new List<string> { file };
        while (Read(file)["like"] is { } like)
        {
            var folder = Path.GetDirectoryName(file)!;
            var parent = Path.Combine(folder, like + ".json");
            if (!File.Exists(parent))
                parent = Path.Combine(folder, "bodies", like + ".json");
            if (!File.Exists(parent) || sources.Contains(parent))
                throw new ContentError(file, 0, $"it cannot be like '{like}'");
            sources.Add(file = parent);
        }
        return [.. sources];
    }

    static JsonObject Read(string file) => LookFile.Use(file, () => JsonNode.Parse(File.ReadAllText(file))!.AsObject());

    // Objects are joined, everything else is replaced, null takes a part away.
    static void Merge(JsonObject into, JsonObject from)
    {
        foreach (var (key, value) in from)
        {
            if (value is null)
                into.Remove(key);
            else if (value is JsonObject change && into[key] is JsonObject old)
                Merge(old, change);
            else
                into[key] = value.DeepClone();
        }
    }
}
