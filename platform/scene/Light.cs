namespace Platform;

public enum LightKind { Main, Point }

/// <summary>A main light shines along its node's z; of several, the one switched on last counts.</summary>
public sealed class Light : Component
{
    public LightKind Kind;
    public Colour Colour = Colour.White;
    public float Strength = 1;
    /// <summary>A main light may bring its own ambient colours, from above and from below, for the pictures that it reaches.</summary>
    public Colour? Sky, Ground;
    /// <summary>Where a point light has faded to nothing, in world units.</summary>
    public float Range = 10;
    /// <summary>It lights the pictures of cameras that see one of these layers.</summary>
    public int Reaches = ~0;

    protected internal override void OnEnabled() => Lighting.Lights.Add(this);
    protected internal override void OnDisabled() => Lighting.Lights.Remove(this);
}
