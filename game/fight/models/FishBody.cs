/// <summary>
/// The movement of a fish model. Its clips write the numbers; from them it places the figure and the mouth point,
/// seen or not, because the fight reads the mouth. The shader bends the skin by the same formula.
/// </summary>
public sealed class FishBody : Component
{
    /// <summary>Where the line holds a hanging fish.</summary>
    static readonly Vector3 Hook = new(0, 0, 0.5f);
    /// <summary>The body curls about this place, in body lengths from the snout.</summary>
    const float Waist = 0.35f;
    /// <summary>A root that points upwards more steeply than this begins to hang; at 1 it hangs.</summary>
    const float HangsFrom = 0.7f;
    /// <summary>Behind glass it rolls over while less than this of its heading goes sideways.</summary>
    const float RollsWithin = 0.8f;

    public Node Skin, Mouth;
    public Vector3 MouthAtRest;
    /// <summary>Angles of the figure that show a ray from above or let a boot hang by its shaft.</summary>
    public Vector3 BestSide, HangingTurn;
    /// <summary>For fish on show: seen from the side, the figure turns to its best side.</summary>
    public bool ShowsBestSide;
    /// <summary>The same for a fish that turns freely: it rolls from one best side to the other.</summary>
    public bool SwimsBehindGlass;
    /// <summary>It hangs by its mouth, wherever its root points.</summary>
    public bool Hangs;

    /// <summary>The sideways wave: reach, beats a second, waves along the body, share that the head takes part in.</summary>
    public float Reach, Beats, Waves, Head;
    /// <summary>Bends: to one side, to and fro, upwards.</summary>
    public float Curl, Swing, Arch;
    /// <summary>Wing beat of rays, breath of jellies, flutter of fins.</summary>
    public float Wing, Pulse, Flap;
    /// <summary>The whole figure: up, forward, degrees nose up, degrees of nodding.</summary>
    public float Rise, Travel, Pitch, Nod;
    /// <summary>1: Rise and Travel are the path of the mouth, and the body follows it.</summary>
    public float MouthLeads;

    /// <summary>A running sum, so that a change of pace never makes the tail jump.</summary>
    public float Phase { get; private set; }
    public float SideBend => Curl + Swing * MathF.Cos(Phase);

    protected override void OnCreated() => Node.Get<ClipPlayer>().Posed += Pose;

    void Pose(float seconds)
    {
        // Fins flutter at 1.3 and 1.7 times the beat: all waves meet again after ten turns.
        Phase = (Phase + seconds * Beats * MathF.Tau) % (10 * MathF.Tau);
        Mouth.Position = Bent(MouthAtRest);

        float hanging = Hangs ? 1 : Maths.Share(HangsFrom, 1, Node.Forward.Y);
        var swimming = Turn.Of(-Pitch - Nod * MathF.Sin(Phase / 2), 0, 0) * ShownSide();
        var turn = Quaternion.Slerp(swimming, Turn.Of(HangingTurn), hanging);
        var mouth = Vector3.Transform(Skin.Position + Mouth.Position * Skin.Scale, turn);

        var figure = Skin.Parent!;
        figure.Rotation = turn;
        figure.Position = Vector3.Lerp(new Vector3(0, Rise, Travel) - mouth * MouthLeads, Hook - mouth, hanging);
    }

    // A fish that looks to the left shows its other flank, and the mirror image of the turn.
    Quaternion ShownSide()
    {
        if (!ShowsBestSide && !SwimsBehindGlass)
            return Quaternion.Identity;
        float toRight = SwimsBehindGlass ? Maths.Share(-RollsWithin, RollsWithin, Node.Forward.X) : Node.Forward.X >= 0 ? 1 : 0;
        return Quaternion.Slerp(Turn.Of(BestSide * new Vector3(1, -1, -1)), Turn.Of(BestSide), toRight);
    }

    /// <summary>For points in the middle plane of the body.</summary>
    Vector3 Bent(Vector3 point)
    {
        float t = -point.Z, q = MathF.Max(t, 0);
        float far = (q - Waist) * (q - Waist) + 2 * Waist * (q - t);
        float side = Reach * (Head + (1 - Head) * q * q) * MathF.Sin(Waves * t - Phase) + SideBend * far;
        float breath = 1 + Pulse * MathF.Sin(Phase - 2 * t);
        return new(side, point.Y * breath + Arch * far, point.Z);
    }
}
