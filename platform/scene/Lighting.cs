namespace Platform;

/// <summary>The light that all shaders share.</summary>
public static class Lighting
{
    const int MostPoints = 4;
    // From above and behind the viewer: things that are lit from the front of the scene look dull.
    static readonly Vector3 studioDirection = Vector3.Normalize(new(-0.35f, 0.8f, -0.55f));
    static readonly Vector3 studioColour = new(0.62f, 0.58f, 0.5f);

    internal static readonly List<Light> Lights = [];
    internal static readonly Vector4[] PointPlaces = new Vector4[MostPoints], PointColours = new Vector4[MostPoints];

    /// <summary>The ambient colour on what faces up.</summary>
    public static Colour Sky { get; set; } = new(0.66f, 0.72f, 0.8f, 1);
    /// <summary>The ambient colour on what faces down.</summary>
    public static Colour Ground { get; set; } = new(0.46f, 0.5f, 0.56f, 1);

    internal static Vector3 SunDirection { get; private set; }
    internal static Vector3 SunColour { get; private set; }
    internal static Colour SkyColour { get; private set; }
    internal static Colour GroundColour { get; private set; }

    /// <summary>Finds the lights of one camera's picture. Without a main light it is a studio's, so that a model is never dark.</summary>
    internal static void Gather(Camera camera)
    {
        SunDirection = studioDirection;
        SunColour = studioColour;
        (SkyColour, GroundColour) = (Sky, Ground);
        Array.Clear(PointColours);
        Array.Fill(PointPlaces, Vector4.UnitW);
        int points = 0;
        foreach (var light in Lights)
        {
            if ((light.Reaches & camera.Sees) == 0)
                continue;
            var colour = light.Colour.ToVector().AsVector3() * light.Strength;
            if (light.Kind == LightKind.Main)
            {
                SunDirection = -light.Node.Forward;
                SunColour = colour;
                (SkyColour, GroundColour) = (light.Sky ?? Sky, light.Ground ?? Ground);
            }
            else if (points < MostPoints)
            {
                PointPlaces[points] = new Vector4(light.Node.WorldPosition, light.Range);
                PointColours[points++] = new Vector4(colour, 1);
            }
        }
    }
}
