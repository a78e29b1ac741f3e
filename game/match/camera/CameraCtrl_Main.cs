/// <summary>
/// Moves the main camera: after the flying lure, back to rest, after the hooked fish, and up to the landed one.
/// Others only set its state and a few flags.
/// </summary>
public sealed partial class CameraCtrl_Main : BaseCamera
{
    const float RestFov = SceneEnvConfig.fMainCamInitFov, CloseFov = 37;
    /// <summary>Degrees that count as arrived.</summary>
    const float Near = 0.01f;

    const float CastRiseRate = 0.9f, CastBowRate = 1, CastZoomRate = 2.5f;
    const float LevelRate = 1.5f, ChallengeLevelRate = 2.3f, WaitWidenRate = 0.1f;

    public MAIN_CAM_STATE m_eMainCamState;
    public Camera m_MainCamera;
    /// <summary>Holds the flight with which a visit begins; it ends in the rest pose.</summary>
    public ClipPlayer MainCamera_ZoomIn;

    readonly Action?[] ActMainCamUpdate = new Action?[(int)MAIN_CAM_STATE.NamedFailZoomInOut + 1];

    static InGameCoreCtrl Core => SingletonClass<InGameCoreCtrl>.Instance;

    /// <summary>From -180 to 180, so that a hair below zero is not taken for a full turn.</summary>
    Vector3 SignedAngles => new(Turn.Difference(0, Node.Angles.X), Turn.Difference(0, Node.Angles.Y), Turn.Difference(0, Node.Angles.Z));

    bool IsLevel => MathUtil.IsFloatValueEqual(Node.Angles.X, SceneEnvConfig.vMainCamInitRot.X, Near);

    protected override void OnCreated()
    {
        (MAIN_CAM_STATE, Action)[] handlers =
        [
            (MAIN_CAM_STATE.Ready, SetPrepare),
            (MAIN_CAM_STATE.CastLookUp, SetRiseCast),
            (MAIN_CAM_STATE.CastLookDown, SetBowCast),
            (MAIN_CAM_STATE.Waiting, _DoWait),
            (MAIN_CAM_STATE.PostWaiting, SetPostDelay),
            (MAIN_CAM_STATE.FishChase, SetPursueFish),
            (MAIN_CAM_STATE.PostFishChase, SetPursuePostFish),
            (MAIN_CAM_STATE.ZoomInOut, SetCamToOut),
            (MAIN_CAM_STATE.Landing, SetAshore),
            (MAIN_CAM_STATE.LandingLookDown, SetBowAshore),
            (MAIN_CAM_STATE.LandingLookUp, SetRiseAshore),
            (MAIN_CAM_STATE.Retry, SetAgain),
        ];
        foreach (var (state, handler) in handlers)
            ActMainCamUpdate[(int)state] = handler;
        InitMainCamera();
    }

    protected override void OnFrame()
    {
        if (m_eMainCamState != MAIN_CAM_STATE.InvalidState)
            ActMainCamUpdate[(int)m_eMainCamState]?.Invoke();
    }

    public void SetMainCamState(MAIN_CAM_STATE state) => m_eMainCamState = state;

    /// <summary>Back to the rest pose at once, whatever the state.</summary>
    public void InitMainCamera()
    {
        SetCamProp();
        InitMainCam();
    }

    void SetCamProp()
    {
        m_bDelayAction = false;
        m_bZoomIn = true;
        m_fPursueVSpeed = InGameData.fChaseSoftVSpeed;
        ResetWobbleValue();
    }

    void InitMainCam()
    {
        m_MainCamera.FieldOfView = RestFov;
        Node.Angles = SceneEnvConfig.vMainCamInitRot;
    }

    void SetPrepare()
    {
        InitMainCamera();
        m_eMainCamState = MAIN_CAM_STATE.Idle;
    }

    void SetAgain() => m_eMainCamState = MAIN_CAM_STATE.Ready;

    void SetRiseCast()
    {
        var toLure = Core.m_ElementCtrl_Lure.GetPosition() - Node.WorldPosition;
        if (Vector3.Cross(toLure, Node.Forward).X < 0)
        {
            m_eMainCamState = MAIN_CAM_STATE.CastLookDown;
            return;
        }
        PitchUp(toLure, CastRiseRate);
        EaseFov(CloseFov, CastZoomRate);
    }

    void SetBowCast()
    {
        EaseToRest(CastBowRate);
        EaseFov(CloseFov, CastZoomRate);
    }

    /// <summary>The wait for a bite begins only when the camera has come to rest.</summary>
    void _DoWait()
    {
        if (IsLevel)
        {
            Node.Angles = SceneEnvConfig.vMainCamInitRot;
            if (InGameUICtrl.GetCtrl_CastPower.State_Success != CASTING_SUCCESS_STATE.Retry)
                InGameStateCtrl.SETCurrent = STATE_INGAME.Waiting;
            m_eMainCamState = MAIN_CAM_STATE.PostWaiting;
            return;
        }
        bool hurried = TUI_WorldSphere.sm_bChallenge && InGameStateCtrl.GETCurrent != STATE_INGAME.Retry;
        EaseToRest(hurried ? ChallengeLevelRate : LevelRate);
        EaseFov(RestFov, WaitWidenRate);
    }

    void SetPostDelay()
    {
        if (!IsLevel)
            EaseToRest(LevelRate);
        EaseFov(RestFov, WaitWidenRate);
    }

    void PitchUp(Vector3 towards, float rate) => Node.Rotate(new Vector3(-Ease(0, Turn.Between(towards, Node.Forward), rate), 0, 0));
    void EaseToRest(float rate) => Node.Angles = MathUtil.VectorNearTo(SignedAngles, SceneEnvConfig.vMainCamInitRot, Clock.Delta, rate);
    void EaseFov(float target, float rate) => m_MainCamera.FieldOfView = Ease(m_MainCamera.FieldOfView, target, rate);

    static float Ease(float value, float target, float rate) => MathUtil.FloatNearTo(value, target, Clock.Delta, rate);
}
