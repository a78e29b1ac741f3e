namespace Platform;

// Where a node stands. The local values are the stored truth: what was set reads back exactly.
public sealed partial class Node
{
    Matrix4x4 world;
    Quaternion rotation = Quaternion.Identity;
    bool settled;

    public Vector3 Position { get; set { field = value; Unsettle(); } }
    public Vector3 Scale { get; set { field = value; Unsettle(); } } = Vector3.One;

    /// <summary>Degrees about z first, then x, then y. Written in any range, read from 0 to 360.</summary>
    public Vector3 Angles
    {
        get => Turn.Wrap(PlainAngles);
        set
        {
            PlainAngles = value;
            rotation = Turn.Of(value);
            Unsettle();
        }
    }

    /// <summary>The angles as they were written: -8 stays -8, three turns stay 1080.</summary>
    public Vector3 PlainAngles { get; private set; }

    public Quaternion Rotation
    {
        get => rotation;
        set
        {
            rotation = value;
            PlainAngles = Turn.AnglesOf(value);
            Unsettle();
        }
    }

    public Matrix4x4 World
    {
        get
        {
            if (settled)
                return world;
            world = Matrix4x4.CreateScale(Scale) * Matrix4x4.CreateFromQuaternion(rotation);
            world.Translation = Position;
            if (Parent is not null)
                world *= Parent.World;
            settled = true;
            return world;
        }
    }

    public Vector3 WorldPosition
    {
        get => World.Translation;
        set => Position = Parent is null ? value : Parent.ToLocal(value);
    }

    public Quaternion WorldRotation
    {
        get => Parent is null ? rotation : Parent.WorldRotation * rotation;
        set => Rotation = Parent is null ? value : Quaternion.Inverse(Parent.WorldRotation) * value;
    }

    public Vector3 WorldAngles
    {
        get => Turn.AnglesOf(WorldRotation);
        set => WorldRotation = Turn.Of(value);
    }

    /// <summary>The product of all scales above; exact as long as no turned parent is scaled unevenly.</summary>
    public Vector3 WorldScale => Parent is null ? Scale : Parent.WorldScale * Scale;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, WorldRotation);
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, WorldRotation);
    public Vector3 Up => Vector3.Transform(Vector3.UnitY, WorldRotation);

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, World);
    public Vector3 ToLocal(Vector3 point) => Matrix4x4.Invert(World, out var inverse) ? Vector3.Transform(point, inverse) : point;

    /// <summary>Turns its z axis towards a point of the world.</summary>
    public void LookAt(Vector3 point) => WorldRotation = Turn.Towards(point - WorldPosition);

    /// <summary>Turns on by so many degrees about its own axes.</summary>
    public void Rotate(Vector3 angles) => Rotation = Quaternion.Normalize(rotation * Turn.Of(angles));

    /// <summary>Turns on about an axis of the world.</summary>
    public void Rotate(Vector3 axis, float degrees) => WorldRotation = Quaternion.Normalize(Turn.About(axis, degrees) * WorldRotation);

    /// <summary>Moves below another parent and stays where it is in the world.</summary>
    public void MoveBelow(Node? parent)
    {
        var (position, turn, size) = (WorldPosition, WorldRotation, WorldScale);
        Parent = parent;
        (WorldPosition, WorldRotation) = (position, turn);
        var above = Parent!.WorldScale;
        if (above.X * above.Y * above.Z != 0)
            Scale = size / above;
    }

    /// <summary>Origin, no turn, scale 1.</summary>
    public void ResetPose() => (Position, Angles, Scale) = (Vector3.Zero, Vector3.Zero, Vector3.One);

    // Below a node that nobody has asked since its last move, nobody was asked either.
    void Unsettle()
    {
        if (!settled)
            return;
        settled = false;
        foreach (var child in children)
            child.Unsettle();
    }
}
