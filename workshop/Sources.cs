namespace Workshop;

/// <summary>The code that makers share. A job names what its maker uses of it, so that a change there makes its output anew.</summary>
static class Sources
{
    public const string Noise = "workshop/Noise.cs", Spline = "workshop/Spline.cs", Csv = "workshop/Csv.cs";
    public const string Textures = "platform/drawing/Texture.File.cs";

    /// <summary>Reading a PNG or JPEG into a texture.</summary>
    public static readonly string[] Pictures = ["workshop/pictures/PictureFile.cs", Textures];

    /// <summary>The model format, and the sums that place and bend what is stored in it.</summary>
    public static readonly string[] Models =
        [Spline, .. House.Files("platform/scene/models", "*.cs"), "platform/maths/Maths.cs", "platform/maths/Turn.cs", "platform/motion/Curve.cs", Textures];

    /// <summary>How the file of a place or boat is read, and the measures of the scene that it is made for.</summary>
    public static readonly string[] Places =
    [
        "workshop/places/PlaceFile.cs", "workshop/places/painting/Rough.cs", Noise, Textures,
        .. ((string[])["Card", "Mood", "PlaceLook", "Recipe", "Rgb"]).Select(name => $"game/match/scenery/{name}.cs"),
    ];

    public static readonly string[] Json = House.Files("game/core", "JSONObject*.cs");
}
