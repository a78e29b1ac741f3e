/// <summary>The hub. It shows nothing itself: it chooses the place to start at, and every way to a place leads through its check.</summary>
public partial class TUI_WorldSphere : IView_UI
{
    public const int EACH_PALCES = ScenePlaceData.SpotsInArea;
    public const int LessonPlace = 4;
    const int NewYearArea = 3;
    const float HeadReturnsAfter = 1, GuideLock = 0.5f;

    public static TUI_WorldSphere Instance { get; private set; }

    protected override void OnCreated()
    {
        Instance = this;
        Node.Add<UI_MainMenu>();
        _ = ViewInner_CommonTop.Instance;
    }

    public override void In()
    {
        _LockingCurPlace_FuncAdd();
        ViewInner_CommonTop.SetCurrUI(CurrUIView.Main);
        m_TypeMyPlace = MyPlaceType.Length;
        MapItem.MapInit();
        HttpActivity.TryActivity();
        User.ActCouponDue = _CouponsExpiring_local;
        TryLesson();
        int forced = MapInfo.IndexOf(FishDemoCtrl.Instance.startPlace);
        if (forced < 0)
        {
            PassStartInit(sm_bTutorial ? LessonPlace : Player.mapIndex, sm_bTutorial);
            return;
        }
        Select(forced);
        GoNextScene();
    }

    public override void OnSceneEscape()
    {
        if (!PreStart.FirstGuide && !sm_bTutorial)
            ViewInner_CommonTop.TryExit();
        else if (!UI_ViewPool.IsLifeOn<ViewTiny_TutComplete>(needRunning: true))
            VeMu_LeadTutorial.Instance.VeMu_ClickDark();
    }

    /// <summary>By the player's level, or bought.</summary>
    public static bool IsOpen(MapData place) =>
        Player.m_nLevel >= place.m_iRequireLv || User.GetEventComplete(place.m_strID) != null;

    /// <summary>Makes the place with this index the current one, without going there. Any other mode ends, and a contest's clock with it.</summary>
    public static void Select(int iPlaceId)
    {
        EndModes();
        if (UserInfo.VeMu_KioskOn)
            VeMu_LeadTutorial.Instance.VeMu_OriginalSimple();
        _TransPlaceNum(iPlaceId, out AllPlaceSubData.nSelGPlaceIdx, out AllPlaceSubData.nSelLPlaceIdx);
        User.m_iMapIdx = iPlaceId + 1;
        MapInfo.SetPlaceDataByID = AllPlaceSubData.GetPlaceName();
        ScenePlaceData.PlaceIndex = iPlaceId;
        sm_bNewYearActivities = AllPlaceSubData.nSelGPlaceIdx == NewYearArea;
        if (sm_bNewYearActivities)
            Journal.Write("新年活动开启:True");
    }

    /// <summary>Area and spot of the place with this index.</summary>
    public static void _TransPlaceNum(int placeNum, out int gPlace, out int lPlace) => (gPlace, lPlace) = Math.DivRem(placeNum, EACH_PALCES);

    public void PassStartInit(int iPlaceId, bool isTutorial)
    {
        Select(iPlaceId);
        DelegateMapInfoJudge();
    }

    public void GoNextScene()
    {
        View_Loading.Instance.PreReady();
        PreStart.GoCoroutine(_DelayToReset());
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.GoFishingScene);
        UISceneManager.Instance.ChangeScene(SCENEType.UI_InGame);
    }

    public Steps _DelayToReset()
    {
        yield return Seconds(HeadReturnsAfter);
        ViewInner_CommonTop.Instance.ResetTopBar(!ViewInner_InGameAction.IsReplay);
    }

    static void TryLesson()
    {
        if (!PreStart.FirstGuide && !sm_bTutorial)
            return;
        VeMu_LeadTutorial.Instance.PreInit();
        ViewMask.LockSecond(GuideLock);
    }

    /// <summary>Saves the place before the first locked one, even when a later one was bought.</summary>
    static void _LockingCurPlace_FuncAdd()
    {
        int open = MapInfo.Journey.TakeWhile(id => IsOpen(GameData.GetPlace(id))).Count();
        Player.mapIndex = Math.Max(open - 1, 0);
    }
}
