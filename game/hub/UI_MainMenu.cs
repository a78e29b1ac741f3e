/// <summary>The ways into the other modes of fishing, and the one way home from all of them. It has no widgets: its buttons, which it marks, stand at the spot and on the map.</summary>
public class UI_MainMenu : Component
{
    const float EnterDelay = 0.2f;

    /// <summary>The ordinary place from which the player set out.</summary>
    SavedPlaceInfo home;
    readonly List<Node> marks = [];

    public static UI_MainMenu Instance { get; private set; }

    /// <summary>The scene on screen is a mode's, so the way home is a journey.</summary>
    public bool IsAway { get; private set; }

    protected override void OnCreated() => Instance = this;

    /// <summary>From the spot to the chapters of the challenge. False in a build that keeps all waters shut.</summary>
    public bool GoChanllenge()
    {
        if (IsShut())
            return false;
        UI_InGame.Instance.ReelActive(false);
        InGameUICtrl.InGameAction.ActiveOnReady(false);
        PrepareMode();
        TUI_WorldSphere.sm_bChallenge = true;
        var chapters = SingleView<ViewTiny_Challenge>.Instance;
        PreStart.GoCoroutine(chapters._InChallengeBtnCtrl());
        PreStart.GoCoroutine(WaitToEnter_B(chapters));
        if (!UserInfo.InFirstChallenge)
            User.ChallengeOpenSave(2, true);
        return true;
    }

    /// <summary>From the map, which stays open below the list.</summary>
    public void GoChampionshapes()
    {
        if (IsShut())
            return;
        PrepareMode();
        TUI_WorldSphere.sm_bChampionshapes = true;
        Player.championshapeFirstOpen = false;
        PreStart.GoCoroutine(WaitToEnter_B(SingleView<ViewTiny_Championshapes>.Instance));
    }

    public void GoChip() => PreStart.GoCoroutine(WaitToEnter_B(SingleView<ViewTiny_Chip>.Instance));

    public void GoContests() => PreStart.GoCoroutine(WaitToEnter_B(ViewTiny_Contests.Instance));

    /// <summary>Marks the spot's buttons that lead to what a quest wants, and the bag also for a voucher of its two crafts.</summary>
    public void TryMark()
    {
        marks.ForEach(NuUtil.DestroyImmediate);
        marks.Clear();
        // The buttons' return asks again, so that no report from a fight builds marks that nobody sees.
        if (!UISceneManager.IsInGame || TUI_WorldSphere.sm_bChristmasActivities || InGameUICtrl.InGameAction._bInAtiveOnPlay)
            return;
        var spot = InGameUICtrl.InGameAction;
        if (Wants(RenwuTypeState.equip, RenwuGoalState.upgradeit) || Wants(RenwuTypeState.equip, RenwuGoalState.equipit))
            Mark(spot.m_btnShop);
        else
            marks.Add(MarkMgr.Instance.Ask_CouponMark(spot.m_btnShop.Node, FreeCorner(spot.m_btnShop)));
        if (QuestMarkCtrl.AskCare_TypeState(RenwuTypeState.box))
            Mark(spot.m_btnChest);
        if (Wants(RenwuTypeState.aquarium, RenwuGoalState.buyit) || Wants(RenwuTypeState.aquarium, RenwuGoalState.extensionit))
            Mark(spot.m_btnAqua);
    }

    /// <summary>Before a mode sets its flag: notes the way home, and ends any other mode.</summary>
    public void PrepareMode()
    {
        if (!TUI_WorldSphere.InOtherMode)
            (home, IsAway) = (SavedPlaceInfo.Now, false);
        TUI_WorldSphere.EndModes();
    }

    /// <summary>A mode has begun the journey to its water.</summary>
    public void SetOut() => IsAway = true;

    /// <summary>Ends the mode and selects the ordinary place again, without going there.</summary>
    public void EndMode()
    {
        if (!TUI_WorldSphere.InOtherMode)
            return;
        TUI_WorldSphere.EndModes();
        TUI_WorldSphere.LeaveChristmas();
        home.Restore();
    }

    /// <summary>Ends the mode. True when that takes a journey, which has then begun.</summary>
    public bool GoHome()
    {
        EndMode();
        if (!IsAway)
            return false;
        IsAway = false;
        // What has queued up during the mode belongs to the place of arrival.
        View_Loading.QuestTryShow = false;
        TUI_WorldSphere.Instance.GoNextScene();
        return true;
    }

    static bool Wants(RenwuTypeState category, RenwuGoalState goal) => QuestMarkCtrl.AskCare_TypeAndGoal(category, goal, bIngame: false);

    /// <summary>Opposite the place of its badge.</summary>
    static Vector3 FreeCorner(OnclickEnhance button) => button.Node.Find("mark").Position * new Vector3(-1, 1, 1);

    void Mark(OnclickEnhance button) => marks.Add(VemuUtil.LoadQuestMark(button.Node, FreeCorner(button)));

    static bool IsShut()
    {
        if (DebugSwitch.bGameEntryTest)
            CommonUIReminder.ShowCommonMark("比赛测试包、无法进入钓场");
        return DebugSwitch.bGameEntryTest;
    }

    static Steps WaitToEnter_B(ModeScreen screen)
    {
        ViewInner_CommonTop.SetCurrToLock();
        yield return Seconds(EnterDelay);
        screen.In();
        screen.InitTopInfo();
    }
}
