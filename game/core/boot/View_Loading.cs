/// <summary>Covers every later way to a fishing place: the title picture, with a tip, and one of that place's fish swimming at the end of the bar.</summary>
public sealed class View_Loading : IViewInner
{
    const int LeastDepth = 280;
    const int FishOfAPlace = 14;
    /// <summary>How long the full bar stays.</summary>
    public const float EndSeconds = 0.55f;
    const float Full = 0.99f;
    const float UsualFishSize = 320;
    public const int Tips = 21;

    static View_Loading _instance;

    public LoadingBar m_bar;
    public Label m_lblDesc, m_lblDes;
    public FishOnShow m_tmFishParent;

    bool m_bLoadingEndRun;

    /// <summary>Queued pop-ups and quests may show. Cleared when the screen comes in, set when the place is ready.</summary>
    public static bool QuestTryShow { get; set; }

    public static View_Loading Instance
    {
        get
        {
            if (_instance == null && !Stage.Quitting)
                UI_ViewPool.Instance.GetCommonUI<View_Loading>(nameof(View_Loading)).SetParent(null);
            return _instance!;
        }
    }

    public static bool Run => _instance != null && _instance.Running;

    /// <summary>Run when the screen comes in.</summary>
    public ActionDefault? m_BeforeCall { get; set; }
    /// <summary>Run once, just before the screen goes.</summary>
    public ActionDefault? m_EndCall { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        _instance = this;
    }

    protected override void OnEnabled() => VemuUtil.SetText(m_lblDes, $"_TipLoading_{Chance.Range(1, Tips + 1):00}");
    protected override void OnDisabled() => m_tmFishParent.Clear();

    /// <summary>Locks the Back key until the place has loaded.</summary>
    public void PreReady()
    {
        mPanel.Depth = Math.Max(mPanel.Depth, LeastDepth);
        m_lblDesc.Text = LocalizationFish.GetLoadingWord(false);
        UISceneManager.EscapeLock = true;
        Node.Active = true;
    }

    /// <summary>Ends when the screen is in: with its fish, or without when there is none to be had.</summary>
    public Routine Ready() => PreStart.GoCoroutine(BringInWithFish());

    /// <summary>In at once; its fish follows.</summary>
    public void YieldPreReady()
    {
        PreReady();
        ValueTo(0);
        In();
        StartRoutine(FetchFish());
    }

    public override void In()
    {
        base.In();
        QuestTryShow = false;
        m_BeforeCall?.Invoke();
    }

    /// <summary>At the end of the bar the screen hands over and goes.</summary>
    public void ValueTo(float share)
    {
        m_bar.Fill = share;
        if (share >= Full && !m_bLoadingEndRun)
            PreStart.GoCoroutine(HandOver());
    }

    Steps BringInWithFish()
    {
        PreReady();
        yield return NextFrame;
        yield return PreStart.GoCoroutine(FetchFish());
        if (View_GameStartLoading.Instance != null)
            View_GameStartLoading.Instance.Node.Destroy();
        ValueTo(0);
        In();
        yield return NextFrame;
    }

    Steps FetchFish()
    {
        var candidates = Candidates();
        if (candidates.Count == 0)
            yield break;
        var (index, fish) = candidates[Chance.Range(0, candidates.Count)];
        Node? model = null;
        bool answered = false;
        CreateFish.Instance.LoadFish(fish.m_strID, loaded => (model, answered) = (loaded, true));
        yield return Until(() => answered);
        if (model != null)
            Show(model, fish, index);
    }

    static List<(int Index, FishData Fish)> Candidates()
    {
        bool contest = TUI_WorldSphere.sm_bChampionshapes || TUI_WorldSphere.InContest;
        int count = TUI_WorldSphere.sm_bChallenge ? ChallengeStage.FishCount : contest ? int.MaxValue : FishOfAPlace;
        var fishes = TUI_WorldSphere.sm_bChristmasActivities ? GameData.ListChristmas : MapInfo.CurPlace.m_fishes.ConvertAll(row => row.m_fishData);
        return [.. fishes.Take(count).Index().Where(entry => entry.Item?.m_strID.StartsWith("Fish", StringComparison.Ordinal) == true)];
    }

    void Show(Node model, FishData fish, int index)
    {
        bool known = !TUI_WorldSphere.sm_bChallenge || index < (int)ChallengeStage.Selected.State;
        m_tmFishParent.Place(model, fish.m_fLoadingFishSize > 0 ? fish.m_fLoadingFishSize : UsualFishSize, known);
    }

    Steps HandOver()
    {
        m_bLoadingEndRun = true;
        m_lblDesc.Text = LocalizationFish.GetLoadingWord(true);
        yield return Seconds(EndSeconds);
        var endCall = m_EndCall;
        m_EndCall = null;
        Journal.Guard(() => endCall?.Invoke());
        yield return NextFrame;
        yield return NextFrame;
        m_bLoadingEndRun = false;
        Node.Active = false;
        UISceneManager.EscapeLock = false;
    }
}
