namespace Platform;

public enum ParticleFacing { Camera, Velocity, Flat }

/// <summary>
/// Throws small pictures. Lengths are in its node's units, so it serves in the scene and among widgets; a pair of numbers is
/// a range to draw from. Particles are only born when somebody looks, and their places follow from their age:
/// an emitter costs nothing in a step.
/// </summary>
public sealed partial class ParticleEmitter : Drawable
{
    public ParticleCell Cell;
    /// <summary>Towards the camera, stretched along its way, or lying level.</summary>
    public ParticleFacing Facing;
    public bool Additive;
    public int RenderQueue = Transparent;

    /// <summary>So many at the beginning of each round.</summary>
    public int Burst;
    /// <summary>So many a second while a round lasts.</summary>
    public float Rate;
    /// <summary>Seconds of a round.</summary>
    public float Duration = 1;
    public bool Loop;
    /// <summary>Begins as if it had been looping for long.</summary>
    public bool Warm;
    public float Delay;
    public bool PlayOnEnable = true;
    /// <summary>Living particles move, turn and grow with the node.</summary>
    public bool Follow;

    public Vector2 Life = Vector2.One;
    /// <summary>Width at birth. Small ones are more common than large ones.</summary>
    public Vector2 Size = Vector2.One;
    public Vector2 Speed;
    /// <summary>Degrees at birth, and degrees a second.</summary>
    public Vector2 Angle, Spin;

    /// <summary>They are born in a box of these half sizes.</summary>
    public Vector3 Area;
    /// <summary>And this far along their way.</summary>
    public float Radius;
    public Vector3 Direction = Vector3.UnitY;
    /// <summary>Degrees by which their way may differ from the direction; 180 is all round.</summary>
    public float Spread;
    /// <summary>They spread in the node's x and y only, as among widgets.</summary>
    public bool Planar;

    public Vector3 Gravity;
    /// <summary>Share of their speed that they lose in a second.</summary>
    public float Drag;
    /// <summary>Their last size over their first; most of the change comes early.</summary>
    public float Grow = 1;
    /// <summary>Seconds of their way that particles facing along it are drawn longer.</summary>
    public float Stretch = 0.03f;
    /// <summary>Falling ones vanish below this height in the world.</summary>
    public float Floor = float.NegativeInfinity;

    public Colour Colour = Colour.White;
    /// <summary>When it is set, each gets a colour between the two.</summary>
    public Colour? OtherColour;
    /// <summary>Shares of their life.</summary>
    public float FadeIn, FadeOut = 0.4f;

    double began, ends = double.NegativeInfinity, earlierDie = double.NegativeInfinity;

    public override int Queue => RenderQueue;

    /// <summary>Until the last particle of this emitter and of those below it has died.</summary>
    public bool IsPlaying => AnyBelow(Node, static emitter => Clock.Time < emitter.LastDeath);

    double LastDeath => Math.Max(earlierDie, ends + Math.Max(Life.X, Life.Y));

    /// <summary>A new round here and below; living particles stay. A loop that is running just goes on.</summary>
    public void Play() => EachBelow(static emitter => emitter.Begin());

    /// <summary>No more are born here and below; the living ones live out.</summary>
    public void Stop() => EachBelow(static emitter => emitter.ends = Math.Min(emitter.ends, Clock.Time));

    /// <summary>Stops, and the living ones vanish too.</summary>
    public void Clear() => EachBelow(static emitter => emitter.Wipe());

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        if (PlayOnEnable)
            Begin();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        Wipe();
    }

    void Begin()
    {
        if (!ActiveAndEnabled || double.IsPositiveInfinity(ends))
            return;
        earlierDie = LastDeath;
        began = Clock.Time + Delay - (Warm && Loop ? Life.Y : 0);
        ends = Loop ? double.PositiveInfinity : began + (Rate > 0 ? Duration : 0);
        bornUntil = double.NegativeInfinity;
    }

    void Wipe()
    {
        ends = earlierDie = double.NegativeInfinity;
        brood = 0;
    }

    void EachBelow(Action<ParticleEmitter> act) => EachBelow(Node, act);

    static void EachBelow(Node node, Action<ParticleEmitter> act)
    {
        foreach (var component in node.Components)
            if (component is ParticleEmitter emitter)
                act(emitter);
        for (int i = 0; i < node.Count; i++)
            EachBelow(node[i], act);
    }

    static bool AnyBelow(Node node, Predicate<ParticleEmitter> fits)
    {
        foreach (var component in node.Components)
            if (component is ParticleEmitter emitter && fits(emitter))
                return true;
        for (int i = 0; i < node.Count; i++)
            if (AnyBelow(node[i], fits))
                return true;
        return false;
    }
}
