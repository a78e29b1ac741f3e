using System.Text.Json.Nodes;

/// <summary>What the scene must know of a place beside its pictures: water, the colours of its hours, and what moves there.</summary>
public sealed class PlaceLook
{
    /// <summary>In the order of <see cref="SceneEnvCtrlV2.DayState"/>.</summary>
    public static readonly string[] Hours = ["day", "dusk", "night"];

    readonly float[] skyline;

    /// <param name="json">A place file with every hour spelled out. A place that knows one hour only has just "day".</param>
    public PlaceLook(JsonObject json)
    {
        var place = new Recipe(json);
        Seed = (int)place.Number("seed", 1);
        Waves = place.Number("waves", 1);
        Clear = place.Number("clear", 0.3f);
        Flow = place.Number("flow");
        Moods = [.. Hours.Where(json.ContainsKey).Select(hour => new Mood(hour, new Recipe(json[hour]!.AsObject())))];
        Things = Recipes(json["things"]);
        Life = Recipes(json["life"]);
        skyline = json["skyline"] is JsonArray heights ? [.. heights.Select(height => (float)height!)] : [0];
    }

    public int Seed { get; }
    /// <summary>Height of the waves.</summary>
    public float Waves { get; }
    /// <summary>How far one sees down, 0 to 1.</summary>
    public float Clear { get; }
    /// <summary>How fast the water drifts sideways.</summary>
    public float Flow { get; }
    public Mood[] Moods { get; }
    /// <summary>What stands in the water: lotus, rocks, buoys.</summary>
    public Recipe[] Things { get; }
    public Recipe[] Life { get; }

    public static PlaceLook Load(string placeId) => new(JsonNode.Parse(Resources.Load<string>(LookPath(placeId)))!.AsObject());

    public static string LookPath(string placeId) => $"Places/{placeId}/look";
    public static string SheetPath(string placeId, string hour) => $"Places/{placeId}/life_{hour}";
    public static string BoatPath(string placeId) => $"Places/{placeId}/boat";

    public static Recipe[] Recipes(JsonNode? list) => list is JsonArray entries ? [.. entries.Select(entry => new Recipe(entry!.AsObject()))] : [];

    /// <summary>Height of the land on the card at x, without trees and houses. Lights in the sky stay behind it.</summary>
    public float Land(float x) => skyline[Math.Clamp((int)((x / Card.Wide + 0.5f) * skyline.Length), 0, skyline.Length - 1)];
}
