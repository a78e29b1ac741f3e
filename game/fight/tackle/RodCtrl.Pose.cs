// How the model follows what the states ask for. The fight reads none of it.
public sealed partial class RodCtrl
{
    // Loads: 0 is a straight rod, 1 one that is bent as far as it goes.
    const float RestLoad = 0.12f, LeastLoad = 0.2f, JumpLoad = 0.5f, ReelingLoad = 0.1f, WhipBack = -0.9f;
    const float Stiffness = 330, Damping = 11, BiteKick = 14;
    /// <summary>Above this tension the tip trembles more and more.</summary>
    const float StrainsFrom = 0.75f;
    const float Tremble = 0.6f, StrainTremble = 3, TrembleRate = 25;

    /// <summary>Its size from the throw to the end of the fight.</summary>
    const float CastReach = 1.3f;
    const float ThrowFollowRate = 45, FollowRate = 11;
    const float PullInRate = 0.72f, m_fReleaseSpeed = 6;
    /// <summary>For each degree that the fish lies aside, the rod twists, turns and is lowered by so many.</summary>
    const float Twist = 1.2f, Yaw = 1.1f, Dip = 0.45f;
    /// <summary>The tip of a bent rod bows inwards: the hand makes up for it, so that the line falls to the fish.</summary>
    const float SwingOut = 11;
    /// <summary>From the fish's turn upwards until it breaks the surface.</summary>
    const float RiseSeconds = 0.4f;
    const float SwayDegrees = 0.5f, SwayRate = 1.1f;
    /// <summary>Degrees a second that the handle spins back while line runs out.</summary>
    const float Unwinding = 700;
    /// <summary>A phone's pitch, in radians and counted from PitchZero, turns the rod by TiltDegrees each.</summary>
    const float PitchZero = 3.4736843f, LeastPitch = 0.95f, MostPitch = 1.7f, TiltDegrees = 44;
    const float FarthestLeft = -0.3f, TiltRate = 7;

    /// <summary>At rest it is held further out, so that the reel shows above the bag's porthole.</summary>
    static readonly Vector3 RestLift = new(0, 0.055f, 0.12f);
    static readonly Vector3 SwungLeft = new(70, -16, 0), SwungRight = new(62, 24, 0);
    /// <summary>In a fight it is held up, and bows over the fish. While that jumps it is lifted aside, so that it does not cover it.</summary>
    static readonly Vector3 HeldUp = new(-12, 11, 0), OutOfTheWay = new(-16, 17, 0);

    Node[] m_tmBone = [];
    Node handle;
    Quaternion pose = Turn.Of(SpecialData.vRodInitRot);
    Vector3 m_vOldAccel = Device.Tilt;
    float load, reach = 1;
    float bend, bendSpeed;
    /// <summary>How far it has been lifted out of a jumping fish's way, 0 to 1.</summary>
    float lifted;
    /// <summary>How far reeling has drawn the rod towards the angler, 0 to 1.</summary>
    float m_fPullCurrT;

    bool HoldsFish => m_eRodState is ROD_STATE.Pulling or (>= ROD_STATE.Straighten and <= ROD_STATE.PostJerking);

    void FindJoints()
    {
        m_tmGuide = [.. Enumerable.Range(1, SpecialData.nRodGuideNum).Select(i => Node.FindBelow($"Dummy_guide{i:000}"))];
        m_tmBone = [.. Enumerable.Range(1, SpecialData.nRodBoneNum).Select(i => Node.FindBelow($"Bone rod {i:00}"))];
        AnglersHands.Take(Node);
        (Node.Position, Node.Rotation) = (SpecialData.vRodInitPos, pose);
    }

    void RodRest()
    {
        pose = Turn.Of(SpecialData.vRodInitRot);
        load = RestLoad;
        reach = 1;
    }

    /// <summary>The angles at which the phone holds the rod. A desktop always answers with those of rest.</summary>
    Vector3 FollowTilt()
    {
        m_vOldAccel = Vector3.Lerp(m_vOldAccel, Device.Tilt with { X = MathF.Max(Device.Tilt.X, FarthestLeft) }, Clock.Delta * TiltRate);
        float pitch = MathF.Atan2(MathF.Min(m_vOldAccel.Z, -0.001f), m_vOldAccel.Y) + PitchZero;
        return new Vector3(Math.Clamp(pitch, LeastPitch, MostPitch), 0, m_vOldAccel.X * -0.5f) * TiltDegrees;
    }

    /// <summary>No hand is quite still.</summary>
    void HoldAtEase(Vector3 angles)
    {
        float phase = (float)(Clock.Time * SwayRate % (10 * Math.Tau));
        pose = Turn.Of(angles + new Vector3(MathF.Sin(phase), MathF.Sin(phase * 0.7f), 0) * SwayDegrees);
    }

    void FishRodRotating()
    {
        // As the angler sees it, for the rod turns with his look.
        var toFish = Node.Parent!.ToLocal(_InGamCoreCtrl.m_ElementCtrl_Fish.GetPosition()) - SpecialData.vRodInitPos;
        float aside = MathF.Atan2(toFish.X, toFish.Z) * Maths.Degrees;
        lifted = Maths.Approach(lifted, TargetFishInfo.m_bJump ? 1 : 0, Clock.Delta / RiseSeconds);
        if (TargetFishInfo.m_bJump)
            load = Maths.Approach(load, JumpLoad, Clock.Delta / RiseSeconds);
        var towardsFish = HeldUp + new Vector3(-Dip * aside, Yaw * aside + SwingOut * bend, 0);
        var held = Vector3.Lerp(towardsFish, OutOfTheWay, lifted);
        pose = Turn.Of(SpecialData.vRodCastEndRot + held) * Turn.Of(0, aside * Twist, 0);
    }

    void RodRotAndPos()
    {
        bool throws = m_eRodState is ROD_STATE.WindUp or ROD_STATE.Casting or ROD_STATE.PostCasting;
        bool pulls = HoldsFish && IsReeling;
        m_fPullCurrT = MathUtil.FloatNearTo(m_fPullCurrT, pulls ? 1 : 0, Clock.Delta, pulls ? PullInRate : m_fReleaseSpeed);
        Node.Position = Vector3.Lerp(SpecialData.vRodInitPos, SpecialData.vRodPullOffset, m_fPullCurrT)
            + RestLift * Maths.Share(CastReach, 1, Node.Scale.X);
        Node.Rotation = Turn.Slerp(Node.Rotation, pose, Clock.Delta * (throws ? ThrowFollowRate : FollowRate));
        Node.Scale = new(MathUtil.FloatNearTo(Node.Scale.X, reach, Clock.Delta, FollowRate));
        Bend();
        TurnHandle();
    }

    void Bend()
    {
        bendSpeed += ((load - bend) * Stiffness - bendSpeed * Damping) * Clock.Delta;
        bend += bendSpeed * Clock.Delta;
        float strain = Maths.Share(StrainsFrom, 1, EquipInfo.m_fCurTensRate);
        float tremble = HoldsFish ? (float)Math.Sin(Clock.Time * TrembleRate) * float.Lerp(Tremble, StrainTremble, strain) : 0;
        float[] light = SpecialData.fRodBonePullStartRot, heavy = SpecialData.fRodBonePullEndRot;
        for (int i = 0; i < m_tmBone.Length; i++)
        {
            float straight = i == 0 ? light[0] : 0;
            float angle = bend < LeastLoad
                ? float.Lerp(straight, light[i], bend / LeastLoad)
                : float.Lerp(light[i], heavy[i], (bend - LeastLoad) / (1 - LeastLoad));
            m_tmBone[i].Angles = new(0, 0, angle + (i == m_tmBone.Length / 2 ? tremble : 0));
        }
    }

    void TurnHandle()
    {
        if (!HoldsFish && m_eRodState != ROD_STATE.PostCasting)
            return;
        // The reel is mounted after the rod, and may be changed without it.
        if (handle == null)
            handle = GetReelGuide().FindBelow("Handle");
        if (handle != null)
            handle.Angles += new Vector3(0, 0, IsReeling ? -_InGamCoreCtrl.GetReelRotAngle() : Unwinding * Clock.Delta);
    }
}
