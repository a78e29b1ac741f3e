// Following the hooked fish: the camera looks at a point that trails it, zooms in on jumps, and shakes.
public sealed partial class CameraCtrl_Main
{
    // Turned this far, it no longer follows a fish that is still further out on that side.
    const float LeftmostYaw = 355.0197f - 360, LeftmostFish = -1.179421f;
    const float RightmostYaw = 5.007409f, RightmostFish = 0.655578f;

    const float ZoomInRate = 7, ZoomOutRate = 0.5f, ChaseWidenRate = 7;
    const float SlowMotion = 0.7f;

    /// <summary>Degrees a frame.</summary>
    const float m_fIncAng = 63;
    /// <summary>The boat is so near that a wider shake would throw it out of the picture.</summary>
    const float WidestShake = 0.22f;
    const float ShakeByLength = 0.1f, LeastShake = 0.001f;
    const float ShakeFadeEvery = 0.07f, ShakeFadeRate = 11;

    FishCtrl m_FishObject;
    Vector3 m_vAngCur, m_vFishPosCur;
    /// <summary>The point that trails the fish; what it moves, the point that is looked at moves too.</summary>
    Vector3 m_vPosCur;
    Vector3 m_vVirtTarget;
    float m_fPursueVSpeed;
    bool m_bZoomIn, m_bDelayAction;
    /// <summary>The fish has been out of the water since the zoom began.</summary>
    bool m_bBackWater;

    bool m_bWobble;
    float m_fVibAmp, m_fWobbleVal, m_fAddTime;

    public void SetPursueVSpeed(float speed) => m_fPursueVSpeed = speed;
    public void SetZoomIn(bool zoomIn) => m_bZoomIn = zoomIn;
    public void SetDelayAct(bool delay) => m_bDelayAction = delay;
    public void SetbCamWobble(bool wobble) => m_bWobble = wobble;
    public void SetbVibAmp(float amplitude) => m_fVibAmp = MathF.Min(amplitude, WidestShake);

    /// <summary>Zooms in on the fish, in slow motion, until it has been out of the water and is back.</summary>
    public void PlayCamToOut()
    {
        m_bBackWater = false;
        m_bZoomIn = true;
        m_eMainCamState = MAIN_CAM_STATE.ZoomInOut;
        Core.PlayEffectSound(INGAME_EFFECT_SOUND.CameraZoomIn);
        m_bDelayAction = true;
        m_FishObject = Core.m_ElementCtrl_Fish;
        m_FishObject.SetAniSpeed(SlowMotion);
    }

    /// <summary>Ends the shake. The next one is as wide as the fish is long.</summary>
    public void ResetWobbleValue()
    {
        m_bWobble = false;
        m_fAddTime = m_fWobbleVal = 0;
        SetbVibAmp(TargetFishInfo.m_fFishLen * ShakeByLength);
        Node.Position = SceneEnvConfig.vMainCamInitPos;
    }

    public void SetMainCameraWobble()
    {
        if (!m_bWobble)
            return;
        if (MathUtil.IsFloatValueEqual(m_fVibAmp, 0, LeastShake))
        {
            ResetWobbleValue();
            return;
        }
        m_fWobbleVal += m_fIncAng;
        m_fAddTime += Clock.Delta;
        if (m_fAddTime > ShakeFadeEvery)
        {
            m_fAddTime = 0;
            m_fVibAmp = Ease(m_fVibAmp, 0, ShakeFadeRate);
        }
        Node.Position = Node.Position with { X = m_fVibAmp * (MathF.Sin(m_fWobbleVal * Maths.Radians) + 0.5f) * Node.Right.X };
    }

    void SetPursueFish()
    {
        ResetWobbleValue();
        m_FishObject = Core.m_ElementCtrl_Fish;
        m_vAngCur = SignedAngles;
        m_vFishPosCur = SpecialData.vWatingLurePos;
        MathUtil.IntersectLinePlane(out m_vVirtTarget, Node.WorldPosition, Node.Forward, new Plane(Vector3.UnitZ, -m_vFishPosCur.Z));
        SetPursue();
        m_eMainCamState = MAIN_CAM_STATE.PostFishChase;
    }

    void SetPursuePostFish()
    {
        SetPosAndAng();
        if (!MathUtil.IsFloatValueEqual(m_MainCamera.FieldOfView, RestFov, Near))
            EaseFov(RestFov, ChaseWidenRate);
    }

    void SetCamToOut()
    {
        SetPosAndAng();
        if (!m_bZoomIn)
        {
            if (m_bWobble)
                ResetWobbleValue();
            SetFishSpeed(1);
            EaseFov(RestFov, ZoomOutRate);
            return;
        }
        if (m_vFishPosCur.Y > 0)
            m_bBackWater = true;
        else if (m_bBackWater)
        {
            m_bZoomIn = false;
            SetFishSpeed(SlowMotion);
            return;
        }
        EaseFov(CloseFov, ZoomInRate);
        EaseFov(RestFov, ZoomOutRate);
    }

    void SetFishSpeed(float speed)
    {
        if (m_bDelayAction)
            m_FishObject.SetAniSpeed(speed);
    }

    void SetPosAndAng()
    {
        m_vAngCur = SignedAngles;
        m_vFishPosCur = m_FishObject.GetPosition();
        SetPursue();
        Node.LookAt(m_vVirtTarget);
        SetMainCameraWobble();
    }

    void SetPursue()
    {
        var step = new Vector3(PursueH(), PursueV(), 0);
        m_vVirtTarget += step;
        m_vPosCur += step;
    }

    float PursueV()
    {
        bool lowEnough = m_vAngCur.X > SceneEnvConfig.vMainCamInitRot.X && m_vFishPosCur.Y < InGameData.fUnderWaterDepth;
        return lowEnough ? 0 : Ease(0, m_vFishPosCur.Y - m_vPosCur.Y, 1) * m_fPursueVSpeed;
    }

    float PursueH()
    {
        bool farLeft = m_vAngCur.Y < LeftmostYaw && m_vFishPosCur.X < LeftmostFish;
        bool farRight = m_vAngCur.Y > RightmostYaw && m_vFishPosCur.X > RightmostFish;
        return farLeft || farRight ? 0 : Ease(0, m_vFishPosCur.X - m_vPosCur.X, 1) * InGameData.fChaseHSpeed;
    }
}
