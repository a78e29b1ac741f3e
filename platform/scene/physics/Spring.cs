namespace Platform;

/// <summary>Pulls its node's body and another towards each other while they are farther apart than the slack. It adds the body if there is none.</summary>
public sealed class Spring : Component
{
    /// <summary>None: it hangs on nothing and does not pull.</summary>
    public Body? Other;
    public float Strength = 10;
    public float Damper = 0.2f;
    public float Slack;

    public Body Body => field != null ? field : field = Node.Get<Body>() is { } body ? body : Node.Add<Body>();

    protected internal override void OnCreated() => _ = Body;
    protected internal override void OnEnabled() => Physics.Springs.Add(this);
    protected internal override void OnDisabled() => Physics.Springs.Remove(this);

    internal void Pull()
    {
        var body = Body;
        if (Other == null || !Other.ActiveAndEnabled || !body.ActiveAndEnabled)
            return;
        var way = Other.Place - body.Place;
        float distance = way.Length();
        if (distance <= Slack)
            return;
        way /= distance;
        var force = way * (Strength * (distance - Slack) + Damper * Vector3.Dot(Other.Velocity - body.Velocity, way));
        body.Pull += force;
        Other.Pull -= force;
    }
}
