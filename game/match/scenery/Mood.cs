/// <summary>The colours of light, sky and water at one hour of a place.</summary>
public readonly record struct Mood
{
    public Mood(string hour, Recipe colours)
    {
        Vector3[] sky = colours.Colours("sky"), cloud = colours.Colours("cloud"), water = colours.Colours("water");
        Hour = hour;
        (SkyTop, SkyMiddle, SkyLow) = (sky[0], sky[1], sky[2]);
        (CloudLight, CloudDark) = (cloud[0], cloud[1]);
        (WaterDeep, WaterShallow) = (water[0], water[1]);
        Haze = colours.Colours("haze")[0];
        Tint = colours.Point("tint");
        Sun = colours.Range("sun");
        SunSize = colours.Number("sunSize");
        SunGlow = colours.Number("sunGlow", 1);
        SunColour = colours.Colours("sunColour")[0];
        IsMoon = colours.Number("moon") > 0;
        Stars = colours.Number("stars");
        Glitter = colours.Number("glitter");
        Lamps = colours.Number("lamps");
        (Key, Fill, Ground) = (colours.Point("key"), colours.Point("fill"), colours.Point("ground"));
    }

    public string Hour { get; }
    public Vector3 SkyTop { get; }
    public Vector3 SkyMiddle { get; }
    public Vector3 SkyLow { get; }
    public Vector3 CloudLight { get; }
    public Vector3 CloudDark { get; }
    public float Stars { get; }
    public bool IsMoon { get; }
    /// <summary>Place of sun or moon on the backdrop.</summary>
    public Vector2 Sun { get; }
    public float SunSize { get; }
    public float SunGlow { get; }
    public Vector3 SunColour { get; private init; }
    /// <summary>Multiplies every painted colour: the one rule that makes a picture hang together.</summary>
    public Vector3 Tint { get; private init; }
    public Vector3 Haze { get; private init; }
    public Vector3 WaterDeep { get; private init; }
    public Vector3 WaterShallow { get; private init; }
    public float Glitter { get; private init; }
    /// <summary>0 to 1: how much lamps and windows shine.</summary>
    public float Lamps { get; private init; }
    /// <summary>Light on boat and fish from the sun.</summary>
    public Vector3 Key { get; private init; }
    /// <summary>Light from the sky.</summary>
    public Vector3 Fill { get; private init; }
    /// <summary>Light from below.</summary>
    public Vector3 Ground { get; private init; }

    /// <summary>Light and water between two hours. Sun and moon do not travel: one fades where it stands while the other appears.</summary>
    public static Mood Mix(in Mood from, in Mood to, float t) => (t < 0.5f ? from : to) with
    {
        Glitter = (t < 0.5f ? from : to).Glitter * MathF.Abs(1 - 2 * t),
        Lamps = float.Lerp(from.Lamps, to.Lamps, t),
        SunColour = Rgb.Mix(from.SunColour, to.SunColour, t),
        Tint = Rgb.Mix(from.Tint, to.Tint, t),
        Haze = Rgb.Mix(from.Haze, to.Haze, t),
        WaterDeep = Rgb.Mix(from.WaterDeep, to.WaterDeep, t),
        WaterShallow = Rgb.Mix(from.WaterShallow, to.WaterShallow, t),
        Key = Rgb.Mix(from.Key, to.Key, t),
        Fill = Rgb.Mix(from.Fill, to.Fill, t),
        Ground = Rgb.Mix(from.Ground, to.Ground, t),
    };
}
