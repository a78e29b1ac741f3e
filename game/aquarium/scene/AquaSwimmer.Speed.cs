// It speeds up and slows down in turn, and darts away from a tap.
public abstract partial class AquaSwimmer
{
    const float SlowestClip = 0.2f;

    /// <summary>By <see cref="FISH_SPEED"/>.</summary>
    static readonly (Action<AquaSwimmer> Enter, FISH_SPEED Next)[] speeds =
    [
        (fish => fish.Cruise(fish.MiddleRatio, fish.m_fMaxVelRatio), FISH_SPEED.Down),
        (fish => fish.Cruise(fish.m_fMinVelRatio, fish.MiddleRatio), FISH_SPEED.Up),
        (fish => fish.Dart(), FISH_SPEED.Down),
    ];

    float m_fMinVelRatio = 0.5f, m_fMaxVelRatio = 3, m_fMinSpeedDurationTime = 2, m_fMaxSpeedDurationTime = 4;
    float m_fTargetVel, m_fDeltaVelocity, m_fSpeedTime, m_fNextSpeedTime;

    public float DefaultVel { get; private set; } = 0.3f;
    public float m_fVelocity { get; private set; } = 0.3f;
    public FISH_SPEED m_eFishSpeedState { get; private set; }

    /// <summary>How fast its swimming clip runs while it keeps its speed.</summary>
    public float AnimSpeed { get; set => PlaySwim(field = value); }

    ClipState SwimClip => anim[FishAni.Of(FISH_ANI_TYPE.Swim)];
    float MiddleRatio => (m_fMinVelRatio + m_fMaxVelRatio) / 2;

    /// <summary>Its slowest and its fastest, as parts of its usual speed.</summary>
    public void SetVelRat(float least, float most) => (m_fMinVelRatio, m_fMaxVelRatio) = (least, most);

    /// <summary>Seconds from one change of speed to the next.</summary>
    public void SetSpeedDurationTime(float least, float most) => (m_fMinSpeedDurationTime, m_fMaxSpeedDurationTime) = (least, most);

    protected void SetSpeedState(FISH_SPEED state)
    {
        (m_eFishSpeedState, m_fSpeedTime) = (state, 0);
        speeds[(int)state].Enter(this);
    }

    void ChangeSpeed()
    {
        if (m_fSpeedTime < m_fNextSpeedTime)
            m_fVelocity = Maths.Approach(m_fVelocity, m_fTargetVel, MathF.Abs(m_fDeltaVelocity) * Clock.Delta);
        else
        {
            m_fVelocity = m_fTargetVel;
            SetSpeedState(speeds[(int)m_eFishSpeedState].Next);
        }
        m_fSpeedTime += Clock.Delta;
    }

    void Cruise(float leastRatio, float mostRatio)
    {
        m_fTargetVel = DefaultVel * Chance.Range(leastRatio, mostRatio);
        m_fNextSpeedTime = Chance.Range(m_fMinSpeedDurationTime, m_fMaxSpeedDurationTime);
        m_fDeltaVelocity = (m_fTargetVel - m_fVelocity) / m_fNextSpeedTime;
        PlaySwim(MathF.Max(AnimSpeed * (1 + m_fDeltaVelocity), SlowestClip));
    }

    void Dart()
    {
        bool big = SwimType == FISH_SWIM.Big;
        float fastest = DefaultVel * 3 * m_fMaxVelRatio;
        // Each tap multiplies a large fish's speed: it must end somewhere.
        m_fTargetVel = big ? MathF.Min(m_fVelocity * Esc_Velocity_Ratio, fastest) : Chance.Range(fastest / 2, fastest);
        m_fNextSpeedTime = Chance.Range(0.5f, 1);
        m_fDeltaVelocity = (m_fTargetVel - m_fVelocity) / (big ? m_fNextSpeedTime : Chance.Range(0.5f, 1) * m_fMinSpeedDurationTime);
        string struggle = FishAni.Of(FISH_ANI_TYPE.Struggling);
        (anim[struggle].Loop, anim[struggle].Speed) = (true, UsualClipSpeed);
        anim.CrossFade(struggle);
    }
}
