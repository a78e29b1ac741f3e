namespace Platform;

/// <summary>A point mass that moves its node. Nothing collides. Setting the node's position puts it there.</summary>
public sealed class Body : Component
{
    public float Mass = 1;
    /// <summary>Share of its speed that it loses in a second.</summary>
    public float Drag;
    public bool Gravity = true;
    /// <summary>Moved by code alone; springs may hang on it.</summary>
    public bool Kinematic;
    public Vector3 Velocity;

    internal Vector3 Place, Pull;
    Vector3 push;
    int pushSteps;

    /// <summary>A force that acts for one fixed step and is gone then.</summary>
    public void Push(Vector3 force)
    {
        push = push * pushSteps / Physics.InnerSteps + force;
        pushSteps = Physics.InnerSteps;
    }

    protected internal override void OnEnabled() => Physics.Bodies.Add(this);
    protected internal override void OnDisabled() => Physics.Bodies.Remove(this);

    internal void Advance(float seconds)
    {
        if (pushSteps > 0)
        {
            pushSteps--;
            Pull += push;
        }
        if (Kinematic)
            Velocity = default;
        else
        {
            Velocity += (Pull / Mass + (Gravity ? Physics.Gravity : default)) * seconds;
            Velocity *= MathF.Max(0, 1 - Drag * seconds);
            Place += Velocity * seconds;
        }
        Pull = default;
    }
}
