/// <summary>Takes the game from scene to scene, and hands the Back and Enter keys to whoever is in front.</summary>
public sealed class UISceneManager : Component
{
    const float SettleSeconds = 0.2f;

    IView_UI? m_currUI;
    Node? worldObj;
    bool m_bFirstInGame = true;

    public static UISceneManager Instance { get; private set; }
    /// <summary>Held by the loading screen.</summary>
    public static bool EscapeLock { get; set; }

    public static bool IsInMain => SceneType.SceneName == "Main";
    public static bool IsInGame => SceneType.SceneName == "InGame";
    public static bool IsInAqua => SceneType.SceneName == "Aqua";
    public static bool IsBagOrStore => UI_ViewPool.IsLifeOn("ViewTiny_Bag", needRunning: true);
    public static bool IsChallenge => UI_ViewPool.IsLifeOn("ViewTiny_Challenge", needRunning: true);
    /// <summary>Not while the pedlar covers the chests: his goods would be taken for draws, and offer a paid next one.</summary>
    public static bool IsTreasureChest => UI_ViewPool.IsLifeOn("ViewTiny_Chest", needRunning: true) && !UI_ViewPool.IsLifeOn<ViewTiny_LimitShop>(needRunning: false);

    /// <summary>The scene being entered or shown.</summary>
    public SCENEType m_CurrSceneType { get; private set; }
    /// <summary>The target of the last change that has ended.</summary>
    public SCENEType m_PreSceneType { get; private set; }

    protected override void OnCreated() => Instance = this;

    protected override void OnFrame()
    {
        if (MainButton.IsAsked && OpenPopups.Top != null)
            MainButton.Press(OpenPopups.Top.EnterButton);
        if (!Keys.Pressed(Key.Escape) || EscapeLock || TextField.Typing || Spinner.Escape() || ViewMask.IsLock || OpenPopups.Escape())
            return;
        if (Manager_AquaUI.Instance != null)
            Manager_AquaUI.Instance.OnSceneEscape();
        else if (m_currUI != null)
            m_currUI.OnSceneEscape();
    }

    protected override void OnLate() => TapSeries.Follow();

    /// <summary>Returns at once; input is locked until the change has ended, well or badly.</summary>
    public void ChangeScene(SCENEType targetSceneType) => StartRoutine(Change(targetSceneType));

    Steps Change(SCENEType target)
    {
        using (ViewMask.Hold())
        {
            yield return NextFrame;
            m_CurrSceneType = target;
            yield return Cover(target);
            while (TUI_WorldSphere.IsLeavingChristmas)
                yield return NextFrame;
            var view = ViewOf(target);
            yield return NextFrame;
            if (LevelOf(target) is { } level)
                Stage.LoadLevel(level);
            yield return NextFrame;
            if (Swap(view))
                yield return Seconds(SettleSeconds);
            m_PreSceneType = target;
        }
    }

    /// <summary>What must happen before the old scene goes.</summary>
    Wait Cover(SCENEType target)
    {
        if (target == SCENEType.View_AquariumTop)
        {
            VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.GoAqua);
            return TankScenery.Prepare(Data_AquaCur.m_strCurAquaID);
        }
        if (target == SCENEType.UI_Main)
            TUI_WorldSphere.LeaveChristmas();
        else if (target == SCENEType.UI_InGame && IsInAqua)
            View_Loading.Instance.YieldPreReady();
        // The title picture still covers the first way to the water.
        else if (target == SCENEType.UI_InGame && !m_bFirstInGame)
            return View_Loading.Instance.Ready();
        m_bFirstInGame &= target != SCENEType.UI_InGame;
        return NextFrame;
    }

    static string? LevelOf(SCENEType target) => target switch
    {
        SCENEType.UI_InGame => FishingLevel.Name,
        SCENEType.View_AquariumTop => AquariumLevel.Name,
        _ => null,
    };

    IView_UI? ViewOf(SCENEType target)
    {
        if (target == SCENEType.UI_InGame)
            return UI_InGame.Instance;
        if (target != SCENEType.UI_Main)
            return null;
        // The hub has nothing to show: whoever comes back to it goes on to the water again.
        if (worldObj != null)
            return worldObj.Get<TUI_WorldSphere>();
        worldObj = new Node(nameof(TUI_WorldSphere)) { KeptAlive = true };
        return worldObj.Add<TUI_WorldSphere>();
    }

    /// <summary>False when the loading screen takes over and brings the new view in at its end.</summary>
    bool Swap(IView_UI? view)
    {
        TakeOut(m_currUI);
        m_currUI = view;
        TinyPanelMgr.PopAll();
        if (View_Loading.Run)
        {
            TakeOut(view);
            if (view != null)
                View_Loading.Instance.m_EndCall = view.In;
            return false;
        }
        if (view != null)
            view.In();
        return true;
    }

    static void TakeOut(IView_UI? view)
    {
        if (view != null && view.Node.Active)
            view.Out();
    }
}
