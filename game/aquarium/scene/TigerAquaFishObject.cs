/// <summary>A fish of a challenge in the small tank. It keeps one pace, and nobody taps it.</summary>
public sealed class TigerAquaFishObject : AquaSwimmer
{
    const int WildPlace = 3;
    const float UsualPace = 2, WildPace = 15;
    const float Band = 6.1f, ScaleAtSpot = 4, FarOutsideAquarium = 20;
    /// <summary>The figure inside the root, so that five of them fill the picture.</summary>
    const float FigureScale = 1.8f;

    /// <summary>The alpha is how much of it covers a fish that is still to be caught.</summary>
    static readonly Colour Shadow = Colour.Hex(0x0B3B52) with { A = 0.92f };

    public float m_TiggerFishVelocity { get; private set; }
    /// <summary>False: only its shape is seen.</summary>
    public bool IsKnown { get; private set; }

    protected override float Pace => m_TiggerFishVelocity;

    public static TigerAquaFishObject SetUp(Node model, string fishId, Camera viewer, float depth, int place, bool known)
    {
        var row = RowOf(fishId);
        var fish = model.Add(new TigerAquaFishObject
        {
            IsKnown = known,
            lane = Chance.Range(0f, 1f),
            m_TiggerFishVelocity = place == WildPlace ? WildPace : UsualPace,
            m_fMaxModelScale = UISceneManager.IsInGame ? ScaleAtSpot : row.m_fFishScale,
            glass = (Near: depth - 2, Far: depth + 2, Floor: 0.9f, Surface: 0.9f),
        });
        if (!UISceneManager.IsInAqua)
            fish.m_fFar = FarOutsideAquarium;
        fish.Init(viewer.Node, viewer, row);
        fish.m_tmAniFish.Scale = new(FigureScale);
        fish.skin.Material.Set(Haze, known ? Colour.Clear : Shadow);
        model.SetLayerBelow(VemuUtil.Layer_Fish);
        fish.CenterPos = new(0, Chance.Range(-Band, Band), depth);
        fish.SetRandomPlacement();
        return fish;
    }

    protected override float NextCentreHeight(bool isAbove) => isAbove ? Chance.Range(-1f, 2) : Chance.Range(-2f, 1);
}
