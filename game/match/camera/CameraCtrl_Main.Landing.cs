// The landing: once the fish rises above the line of sight, the camera lifts, rolls and zooms after it.
public sealed partial class CameraCtrl_Main
{
    const float CentreRate = 10;
    const float LandingFov = 40, LandingZoomRate = 3.5f;

    /// <summary>
    /// SetCamBow picks these once, as the camera turns to LandingLookUp; SetRiseAshore then eases
    /// towards them on each call.
    /// </summary>
    float m_fLiftRotZ, m_fSpeedLiftRotZ, m_fSpeedLift;

    /// <summary>Towards the fish's mouth, as if it were straight ahead.</summary>
    Vector3 ToMouth => (m_FishObject.GetLureDummyPosition() - Node.WorldPosition) with { X = 0 };

    /// <summary>
    /// Takes hold of the fish first, because ToMouth in the next step reads its position.
    /// </summary>
    void SetAshore()
    {
        m_FishObject = Core.m_ElementCtrl_Fish;
        m_eMainCamState = MAIN_CAM_STATE.LandingLookDown;
    }

    void SetBowAshore()
    {
        // The sign tells whether the mouth is above the line of sight. Looking along (0, 0, 1) at
        // a mouth at (0, 1, 5), X is 0*5 - 1*1 = -1, so the lift begins. Until then the camera
        // only slides sideways towards X = 0.
        if (Vector3.Cross(Node.Forward, ToMouth).X < 0)
        {
            SetCamBow();
            m_eMainCamState = MAIN_CAM_STATE.LandingLookUp;
        }
        else
            Node.WorldPosition = Node.WorldPosition with { X = Ease(Node.WorldPosition.X, 0, CentreRate) };
    }

    void SetCamBow()
    {
        // Serves as the weight between each Min and Max: 0 gives Min, 0.5 the middle, 1 Max.
        // float.Lerp does not clamp, so a share beyond 1 would overshoot Max.
        float size = FishDefData.LiftShare(TargetFishInfo.m_fAfterJumpScale);
        if (TargetFishInfo.m_bSpecial)
        {
            m_fLiftRotZ = float.Lerp(FishDefData.fCamRotLongMinZ, FishDefData.fCamRotLongMaxZ, size);
            m_fSpeedLiftRotZ = float.Lerp(FishDefData.fCamRotSpeedLongMinZ, FishDefData.fCamRotSpeedLongMaxZ, size);
            m_fSpeedLift = float.Lerp(FishDefData.fLiftCamSpeedLongMin, FishDefData.fLiftCamSpeedLongMax, size);
        }
        else
        {
            m_fLiftRotZ = float.Lerp(FishDefData.fCamRotShortMinZ, FishDefData.fCamRotShortMaxZ, size);
            m_fSpeedLiftRotZ = float.Lerp(FishDefData.fCamRotSpeedShortMinZ, FishDefData.fCamRotSpeedShortMaxZ, size);
            m_fSpeedLift = float.Lerp(FishDefData.fLiftCamSpeedShortMin, FishDefData.fLiftCamSpeedShortMax, size);
        }
    }

    void SetRiseAshore()
    {
        // The pitch changes only while X lies strictly between 0 and 90; at 0 or 355 it is left
        // alone, while roll and zoom carry on.
        if (Node.Angles.X is > 0 and < 90)
            PitchUp(ToMouth, m_fSpeedLift);
        // Read after PitchUp, so that writing all three angles back keeps the new pitch.
        var angles = SignedAngles;
        Node.Angles = angles with { Z = Ease(angles.Z, m_fLiftRotZ, m_fSpeedLiftRotZ) };
        EaseFov(LandingFov, LandingZoomRate);
        ViewInGame_Success.m_bUnLock = false;
    }
}
