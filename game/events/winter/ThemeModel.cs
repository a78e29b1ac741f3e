/// <summary>Pictures, places and timers of the winter dress. Places are those on the card of the scene.</summary>
public sealed class ThemeModel
{
    public const float TowerPeriod = 120, FlightPeriod = 120, FirstFlight = 20, PassSeconds = 65;
    /// <summary>The moon's picture with its halo, and the tower's, as they were cut from the card: left, foot, right, top.</summary>
    public static readonly Vector4 MoonCut = new(-3, 0, 1, 3.75f), TowerCut = new(0.75f, 0, 2.75f, 3), NearCut = new(-8, 0, 8, 2.25f);
    /// <summary>One length of the band of clouds; it repeats sideways.</summary>
    public static readonly Vector4 CloudCut = new(-4, 1.25f, 4, 3.25f);
    const int CloudLengths = 4;

    // From far to near.
    public readonly ThemePlane BG_1 = new("BG_1", Card.NewMesh(), new Material("Scenery/Card"));
    public readonly ThemePlane Moon = ThemePlane.Before("Moon", MoonCut, layer: 0);
    public readonly ThemePlane Clouds = ThemePlane.Before("Clouds", CloudCut, layer: 1, CloudLengths);
    public readonly ThemePlane Tower = ThemePlane.Before("Tower", TowerCut, layer: 2);
    public readonly ThemePlane SantaClaus = ThemePlane.Before("SantaClaus", new(-6.4f, 1.7f, -4.2f, 2.525f), layer: 3);
    public readonly ThemePlane BG_2 = ThemePlane.Before("BG_2", NearCut, layer: 4);
    /// <summary>No theme has a picture for it.</summary>
    public readonly ThemePlane Shadow = ThemePlane.Before("Shadow", NearCut, layer: 5);
    public readonly ThemePlane Snow = new("Snow", Snowfall.NewMesh(), new Material("Scenery/Snow"));
    public Node? Sleigh;

    public readonly Moon_Creator moon = new();
    public readonly Tower_Creator tower = new();
    public readonly Sleigh_Creator sleigh = new();
    public readonly SantaClaus_Creator santaClaus = new();
    public readonly Tower_Product towerP = new();
    public readonly SantaClaus_Product santaClausP = new();

    /// <summary>The reel's face. Left and right share a picture.</summary>
    public Texture? EarleftTexture, EyesleftTexture, LightEyesleftTexuture, NoseTexture, NoseRedTexture, CapTexture;

    public float timer = TowerPeriod, originalTimer = TowerPeriod;
    public ThemeState towerState = ThemeState.State_1;

    public float santaClausTimer = FirstFlight, santaClausOriginalTimer = FlightPeriod;
    public ThemeState santaClausState = ThemeState.State_1;
    public List<Texture> SantaClausTextureList = [];
    public float inittime_SantaClaus, lasttime_SantaClaus, spacetime_SantaClaus = 0.2f;
    public int pictureindex_SantaClaus;
}

/// <summary>In the first state the next turn takes a thing away, in the second it brings it back.</summary>
public enum ThemeState { NullState, State_1, State_2, State_3, Expand }
