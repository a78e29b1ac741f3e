// Straight on for a while, then a turn. Headings are those of a compass: 0 looks into the tank, 90 to the right.
public abstract partial class AquaSwimmer
{
    const float m_fMinTimeNextRot = 1, m_fMaxTimeNextRot = 3;
    /// <summary>The share of a turn that is taken in a frame.</summary>
    const float Easing = 0.1f;
    /// <summary>Degrees. No fish stands on its head to get to its centre.</summary>
    const float SteepestClimb = 18;

    /// <summary>By <see cref="FISH_ROTATE"/>.</summary>
    static readonly (Action<AquaSwimmer> Enter, Action<AquaSwimmer> Run)[] turning =
    [
        (fish => fish.m_fRotContinueTime = Chance.Range(m_fMinTimeNextRot, m_fMaxTimeNextRot), fish => fish.Go()),
        (fish => fish.AimAlong(fish.m_eFishDir == FISH_DIR.Left ? FISH_DIR.Right : FISH_DIR.Left), fish => fish.TurnBy(Easing)),
        (fish => fish.AimAlong(fish.m_eFishDir), fish => fish.TurnBy(1)),
        (fish => fish.ChooseNewCentre(), fish => fish.SwingRound()),
        (fish => fish.AimAtCentre(), fish => fish.TurnBy(1)),
    ];

    FISH_DIR m_eFishDir = FISH_DIR.Left;
    float m_fRotTime, m_fRotContinueTime, m_fRotAngle;
    Quaternion m_rotFrom, m_rotTo;
    (float Least, float Most) rightward, leftward;

    public FISH_ROTATE m_eFishState { get; private set; }

    bool TurnIsOver => m_fRotTime >= m_fRotContinueTime;

    /// <summary>The height of a new centre: rather on the other side of the middle.</summary>
    protected abstract float NextCentreHeight(bool isAbove);

    /// <summary>Between which headings it turns to the right, and to the left.</summary>
    public void SetActRad(float minRight, float maxRight, float minLeft, float maxLeft) => (rightward, leftward) = ((minRight, maxRight), (minLeft, maxLeft));

    protected void SetRotState(FISH_ROTATE state)
    {
        (m_eFishState, m_fRotTime) = (state, 0);
        turning[(int)state].Enter(this);
    }

    protected void TurnEitherWay() => SetRotState(Chance.Range(0, 2) == 0 ? FISH_ROTATE.Short_turn : FISH_ROTATE.Big_turn);

    void Steer()
    {
        turning[(int)m_eFishState].Run(this);
        Node.Rotation = Turn.Slerp(Node.Rotation, Turn.Towards(Node.Forward), Easing);
        m_fRotTime += Clock.Delta;
    }

    void Go()
    {
        MeasureView(Node.Position.Z);
        if (!TurnIsOver)
            return;
        if (IsOutOfView())
            SetRotState(FISH_ROTATE.U_turn_pre);
        else if (SwimType == FISH_SWIM.Big)
            SetRotState(FISH_ROTATE.Big_turn);
        else
            TurnEitherWay();
    }

    void AimAlong(FISH_DIR side)
    {
        m_eFishDir = side;
        var (least, most) = side == FISH_DIR.Right ? rightward : leftward;
        float heading = Chance.Range(least, most);
        (m_rotFrom, m_rotTo) = (Node.Rotation, Turn.Of(Chance.Range(0, 10), heading, 0));
        m_fRotContinueTime = SecondsFor(heading);
    }

    void TurnBy(float share)
    {
        if (TurnIsOver)
            SetRotState(FISH_ROTATE.Go);
        else
            Node.Rotation = Turn.Slerp(Node.Rotation, Turn.Slerp(m_rotFrom, m_rotTo, m_fRotTime / m_fRotContinueTime), share);
    }

    void ChooseNewCentre() => HeadFor(Chance.Range(-m_vWorldPosMax.X, m_vWorldPosMax.X), NextCentreHeight(Node.Position.Y > 0));

    /// <summary>Back along its own lane: with a new height at every turn, all fish would end up in the middle.</summary>
    void TurnAtGlass(float otherSide, float height)
    {
        (m_eFishState, m_fRotTime) = (FISH_ROTATE.U_turn_pre, 0);
        HeadFor(otherSide, height + Chance.Range(-0.5f, 0.5f));
    }

    void HeadFor(float x, float y)
    {
        m_PosCenter = new(x, y, m_PosCenter.Z);
        var way = m_PosCenter - Node.Position;
        float angle = Turn.Between(Node.Forward, way);
        m_fRotAngle = Vector3.Cross(Node.Forward, way).Y >= 0 ? angle / 2 : -angle / 2;
        m_fRotContinueTime = SecondsFor(angle);
        SetSpeedState(FISH_SPEED.Up);
    }

    /// <summary>The first half of the way round.</summary>
    void SwingRound()
    {
        if (TurnIsOver)
            SetRotState(FISH_ROTATE.U_turn);
        else
            Node.Rotate(Vector3.UnitY, m_fRotAngle / m_fRotContinueTime * Clock.Delta);
    }

    void AimAtCentre()
    {
        var angles = Turn.AnglesOf(Turn.Towards(m_PosCenter - Node.Position));
        (m_rotFrom, m_rotTo) = (Node.Rotation, Turn.Of(Math.Clamp(Turn.Difference(0, angles.X), -SteepestClimb, SteepestClimb), angles.Y, 0));
        m_eFishDir = angles.Y < 180 ? FISH_DIR.Right : FISH_DIR.Left;
    }

    float SecondsFor(float degrees) => degrees / 90 * m_tmAniFish.Scale.X / m_fVelocity;
}
