/// <summary>The effects of a match; each has an object of its name in the level.</summary>
public enum ParticleEffType
{
    /// <summary>Lure or fish falls into the water.</summary>
    FallInWater,
    /// <summary>Rings round the waiting lure.</summary>
    Circlewise,
    /// <summary>The spray of a fish that fights hard.</summary>
    MoveHor,
    /// <summary>The wake of any hooked fish.</summary>
    SmallMoveHor,
    /// <summary>A fish thrashes at the surface.</summary>
    Rewind,
    /// <summary>A fish leaves the water.</summary>
    Jump,
    /// <summary>The landed fish carries a drop.</summary>
    Diaoluo,
}
