namespace Platform;

/// <summary>One number of one node over time.</summary>
public sealed class Track
{
    /// <summary>From the player's node, as "a/b"; empty for that node itself.</summary>
    public string Path = "";
    /// <summary>
    /// position.x, angles.y, scale.z and their kin, scale, active; a component's "Camera.FieldOfView" or "Light.Colour.R";
    /// or a renderer's "Material._Blend".
    /// </summary>
    public string Property = "";
    /// <summary>Over the clip's seconds. Without one the track holds Constant.</summary>
    public Curve? Curve;
    public float Constant;

    public Track() { }

    public Track(string path, string property, Curve curve) : this(path, property, 0) => Curve = curve;

    public Track(string path, string property, float constant)
    {
        Path = path;
        Property = property;
        Constant = constant;
    }

    /// <summary>Whether the node and the property exist below a player's node.</summary>
    public bool Fits(Node player) => Channel.Bind(player, this) is not null;

    internal float At(float time) => Curve?.At(time) ?? Constant;
}
