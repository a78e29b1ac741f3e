// Building the place, one step a frame, and the flight down to the boat that ends it.
public sealed partial class InGameCoreCtrl
{
    const float TitleLingers = 0.1f, HandOverLock = 0.1f;
    const float ReelAppearsBeforeRest = 0.8f, ReelFade = 0.5f, ReelFadeWait = 0.6f, IntroTail = 0.2f;
    const float Unseen = 0.001f, TargetDelay = 0.7f;
    /// <summary>How long the loading screen stays while a place is dressed for a feast.</summary>
    public const float ThemeSeconds = 2;

    readonly ActionDefault[] m_delLoadingFunc = new ActionDefault[(int)LOADING_STATE.Max];
    LOADING_STATE _eLoadingState;
    Routine? intro, greeting, themeWait;

    /// <summary>The match has taken over.</summary>
    public bool m_bLoadingEnd { get; private set; }
    /// <summary>The player comes back from the aquarium: no flight this time.</summary>
    public bool m_AquaOut_AnimClose { get; set; }

    static Widget ReelFace => InGameUICtrl.GetCtrl_Main.m_widgetAll;

    bool HasFlight => !TUI_WorldSphere.sm_bChallenge && !m_AquaOut_AnimClose;

    public InGameCoreCtrl()
    {
        Array.Fill(m_delLoadingFunc, NextStep);
        (LOADING_STATE, ActionDefault)[] steps =
        [
            (LOADING_STATE.LoadInGameCamera, LoadCamera),
            (LOADING_STATE.LoadSound, LoadSound),
            (LOADING_STATE.LoadWater, LoadingWaterReq),
            (LOADING_STATE.LoadMap, LoadingMap),
            (LOADING_STATE.LoadRod, LoadRod),
            (LOADING_STATE.LoadReel, LoadReel),
            (LOADING_STATE.LoadLure, LoadLure),
            (LOADING_STATE.LoadEffect, LoadEffect),
            (LOADING_STATE.LoadLine, LoadFishLine),
            (LOADING_STATE.LoadEtc, LoadingOther),
        ];
        // Moving on comes first, so a step that fails is logged and passed:
        // a place with something missing is better than a bar that never ends.
        foreach (var (state, work) in steps)
            m_delLoadingFunc[(int)state] = () =>
            {
                NextStep();
                work();
            };
        m_delLoadingFunc[(int)LOADING_STATE.LoadWaterWaiting] = m_delLoadingFunc[(int)LOADING_STATE.LoadMapWaiting] = () => { };
        m_delLoadingFunc[(int)LOADING_STATE.LoadOther] = LoadingEnd;
        m_delLoadingFunc[(int)LOADING_STATE.LoadChristmasActivities] = LoadChristmasActivities;
        m_delLoadingFunc[(int)LOADING_STATE.PostLoadComplete] = PostLoadingComplete;
    }

    public void Start()
    {
        m_bLoadingEnd = false;
        intro = themeWait = null;
        _eLoadingState = LOADING_STATE.LoadTimeQuest;
        LocalMsg.Instance.Init();
        Resume();
        EquipUtil.SetEquipInfo();
        m_tmParentForInGame = new Node("InGameParent");
        m_SceneObject = Stage.FindTag("SceneObject").Get<SceneObject>();
        m_ParticleCtrl = m_SceneObject.m_tmEffectCtrl.Get<ParticleEffManager>();
    }

    public void Update()
    {
        // A timed lock, for screens release counted ones as they come in.
        ViewMask.LockSecond(HandOverLock);
        m_delLoadingFunc[(int)_eLoadingState]();
    }

    void NextStep()
    {
        _eLoadingState++;
        UpdateProgressRate();
    }

    void UpdateProgressRate()
    {
        float share = (float)_eLoadingState / (int)LOADING_STATE.PostLoadComplete;
        View_Loading.Instance.ValueTo(share);
        if (share >= 1)
            FishAdHelper.instance.Login();
        var title = View_GameStartLoading.Instance;
        if (title == null)
            return;
        title.SetPercent((1 + share) / 2);
        if (share >= 1)
            title.Node.Destroy(TitleLingers);
    }

    void LoadCamera()
    {
        m_CamMain = m_SceneObject.m_tmCameraMain.Get<CameraCtrl_Main>();
        m_CamMain.SetMainCamState(MAIN_CAM_STATE.Idle);
    }

    void LoadSound()
    {
        var node = new Node("SoundForInGame");
        m_SoundObject = node.Add<VoiceCtrl_Etc>();
        m_SoundObject.Init(SCENE_PROC.InGame, node);
        // Heard behind the loading screen, so that no silence follows the place that was left.
        PlayEnvirSound();
    }

    void LoadingWaterReq() => m_SceneObject.LoadWater(NextStep);

    void LoadingMap()
    {
        m_SceneObject.LoadBackdrop(NextStep);
        m_objBoat = m_SceneObject.SetBoat();
    }

    void LoadEffect()
    {
        m_TwinkleObject = new Node(nameof(TwinkleObject), m_tmParentForInGame).Add<TwinkleObject>();
        m_TwinkleObject.Init();
        RehearseFirstCast();
    }

    /// <summary>The first sight of these would otherwise halt the fight and the landing.</summary>
    void RehearseFirstCast()
    {
        m_SceneObject.m_blur.Get<BlurredPlace>().Rehearse();
        Rehearsal.Add(m_goLure, intoTexture: true);
        Rehearsal.AddWidgets(InGameUICtrl.InGameFighting.Node);
        Rehearsal.AddWidgets(InGameUICtrl.GetCtrl_SomeEffect.Node);
        CreateFish.Rehearse(PlainFish);
    }

    void LoadingOther()
    {
        ChangeSoundVolume();
        ScenePlaceData.LastEnterStageIdx = ScenePlaceData.PlaceIndex + 1;
        QuestUICtrl.m_bReEnterScene = true;
        InGameStateCtrl.SETCurrent = STATE_INGAME.Ready;
    }

    void LoadingEnd()
    {
        bool themed = !TUI_WorldSphere.sm_bChallenge && (TUI_WorldSphere.sm_bChristmasActivities || TUI_WorldSphere.sm_bNewYearActivities);
        if (themed)
        {
            _eLoadingState = LOADING_STATE.LoadChristmasActivities;
            UpdateProgressRate();
        }
        else
            EndLoading();
        QuestUICtrl.ClearCurrOnSceneLoad();
        if (PreStart.FirstGuide || TUI_WorldSphere.sm_bTutorial)
            VeMu_LeadTutorial.Instance.VeMu_Original();
    }

    void LoadChristmasActivities()
    {
        if (themeWait is not null)
            return;
        themeWait = PreStart.GoCoroutine(_ChristmasWait());
        var themes = m_SceneObject.Node.GetOrAdd<ThemeManagerCtrl>();
        themes.m_themeManagerModel.themeCreator = new ChristmasCreator();
        themes.Initialize();
    }

    Steps _ChristmasWait()
    {
        yield return Seconds(ThemeSeconds);
        EndLoading();
    }

    void EndLoading()
    {
        _eLoadingState = LOADING_STATE.PostLoadComplete;
        UpdateProgressRate();
        DressWidgets();
        // Both begin behind the loading screen, so that the first picture of the place is no jump.
        if (HasFlight)
            m_CamMain.MainCamera_ZoomIn.Play();
        ReelFace.Alpha = HasFlight ? Unseen : 1;
    }

    /// <summary>Reel and spot outlive the scene, and with it the feast.</summary>
    static void DressWidgets()
    {
        InGameUICtrl.InGameAction.Decorate(false);
        InGameUICtrl.GetCtrl_Main.m_faces.ForEach(face => face.Show(false));
        if (TUI_WorldSphere.sm_bChristmasActivities && ChristmasThemeCtrl.Instance != null)
            ChristmasThemeCtrl.Instance.ReelIconChange();
    }

    void PostLoadingComplete()
    {
        if (intro is not null || View_Loading.Instance.Node.Active)
            return;
        if (TUI_WorldSphere.sm_bChallenge)
            PreStart.GoCoroutine(LoadChallengeFish());
        intro = PreStart.GoCoroutine(MainFishingCtrl());
    }

    /// <summary>The target shows once the eye has found the new water.</summary>
    static Steps LoadChallengeFish()
    {
        yield return Seconds(TargetDelay - View_Loading.EndSeconds);
        if (InGameUICtrl.InGameAction.IsAtRest)
            ViewTiny_TiggerStartFishShow.FirstShow();
    }

    Steps MainFishingCtrl()
    {
        if (!HasFlight)
        {
            m_AquaOut_AnimClose = false;
            TakeOver();
            yield break;
        }
        using (ViewMask.Hold())
        {
            var flight = m_CamMain.MainCamera_ZoomIn;
            yield return Seconds(flight.Length() - ReelAppearsBeforeRest - View_Loading.EndSeconds);
            ReelFace.FadeTo(1, ReelFade);
            yield return Seconds(ReelFadeWait);
            TakeOver();
            yield return Seconds(IntroTail);
            yield return Until(() => !flight.Playing);
        }
    }

    void TakeOver()
    {
        m_bLoadingEnd = true;
        greeting = PreStart.GoCoroutine(Arrival.Greet());
    }
}
