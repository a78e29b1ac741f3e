namespace Platform;

/// <summary>The one finger. The window or a script moves it; a step sees at most one press or release, so none is lost.</summary>
public static class Pointer
{
    static readonly Queue<(bool Down, Vector2 At)> changes = [];
    static Vector2 latest;
    static bool down;
    static float turned;

    /// <summary>A screen point.</summary>
    public static Vector2 Position { get; private set; }
    /// <summary>Pixels moved in this step; none in the step of a press.</summary>
    public static Vector2 Delta { get; private set; }
    public static bool Held { get; private set; }
    public static bool Pressed { get; private set; }
    public static bool Released { get; private set; }
    /// <summary>Notches of the mouse wheel in this step, up is positive.</summary>
    public static float Wheel { get; private set; }

    /// <summary>Where the finger is and whether it is down, also before a step has seen it.</summary>
    public static (Vector2 At, bool Down) Latest => (latest, down);

    /// <summary>A press or a release waits for the next step.</summary>
    public static bool IsChanging => changes.Count > 0;

    /// <summary>The next step will see it move, press or let go.</summary>
    internal static bool IsStirring => IsChanging || latest != Position || turned != 0;

    public static void MoveTo(Vector2 point) => latest = point;
    public static void Press() => Change(true);
    public static void Release() => Change(false);
    public static void TurnWheel(float notches) => turned += notches;

    /// <summary>Lets go far outside, so that nothing is clicked.</summary>
    public static void Cancel()
    {
        if (down)
            changes.Enqueue((down = false, new(-10000)));
    }

    static void Change(bool pressed)
    {
        if (down != pressed)
            changes.Enqueue((down = pressed, latest));
    }

    internal static void Step()
    {
        bool changed = changes.TryDequeue(out var change);
        var at = changed ? change.At : latest;
        (Pressed, Released) = (changed && change.Down, changed && !change.Down);
        Held = changed ? change.Down : Held;
        Delta = changed ? Vector2.Zero : at - Position;
        Position = at;
        (Wheel, turned) = (turned, 0);
    }
}
