/*
 * Turns a clip element into a Clip on the node's ClipPlayer: Add has Tracks read each child into
 * paths, properties and curves, takes the length from the last keys if none is written, and
 * refuses a clip with a track that does not fit the node.
 */
using System.Globalization;

namespace Platform;

/// <summary>Reads a clip element: its tracks name a node by path and give keys time:value for each property.</summary>
static class ViewClips
{
    static readonly Dictionary<string, string> properties = new()
    {
        ["x"] = "position.x",
        ["y"] = "position.y",
        ["z"] = "position.z",
        ["angle"] = "angles.z",
    };

    public static void Add(Node node, ViewElement element)
    {
        var player = node.Get<ClipPlayer>();
        if (player == null)
            player = node.Add(new ClipPlayer { PlayOnEnable = false });
        string name = element.Need("name").Text;
        // ToList runs Tracks just once. It takes path out of the element as it goes, so a second
        // pass would find none and aim at the node itself.
        var tracks = element.Children.SelectMany(track => Tracks(node, track)).ToList();
        float length = element["length"] is { } given ? float.Parse(given, CultureInfo.InvariantCulture) : tracks.Max(one => one.Curve.Keys[^1].Time);
        player.Clips.Add(new Clip(name, length, element["loop"] == "true", [.. tracks.Select(one => new Track(one.Path, one.Property, one.Curve))]));
        if (player.Clips[^1].Tracks.FirstOrDefault(track => !track.Fits(node)) is { } stray)
            throw new FormatException($"there is nothing to move at {stray.Path} {stray.Property}");
        // The first clip is the default until one with play="true" takes its place. PlayOnEnable
        // is only switched on here, so a later clip without play leaves it as it was.
        if (player.Clips.Count == 1 || element["play"] == "true")
            player.Default = name;
        player.PlayOnEnable |= element["play"] == "true";
    }

    static IEnumerable<(string Path, string Property, Curve Curve)> Tracks(Node node, ViewElement track)
    {
        // With path taken out, the attributes left are the properties to move. A null target
        // implies a written path, so the error below has a place to name.
        string path = track.Take("path", out var written) ? written.Text : "";
        var target = path == "" ? node : node.Find(path);
        if (target == null)
            throw written.Error($"there is no node {path}");
        foreach (var (name, keys) in track.Attributes)
        {
            string property = name == "alpha" ? Alpha(target, keys) : properties.GetValueOrDefault(name, name);
            yield return (path, property, ViewValues.CurveOf(keys.Text));
        }
    }

    static string Alpha(Node target, ViewValue keys) =>
        target.Get<Panel>() != null ? "Panel.Alpha"
        : target.Get<Widget>() != null ? "Widget.Alpha"
        : throw keys.Error($"{target.Name} is no widget or panel, and has no alpha");
}
