/// <summary>The panel of one challenge place: its five fish, its prizes, and one button whose meaning follows the place's state.</summary>
public partial class ViewTiny_ChallengeShow : IView_Tiny
{
    const int TestDraws = 100;
    const float CloseLock = 0.2f, Blink = 0.05f;
    /// <summary>A request for the time that fails is never answered.</summary>
    const float TimePatience = 5;

    /// <summary>The challenge place being shown or played, from 0.</summary>
    public static int m_sIPlace;

    /// <summary>
    /// StateNull has no case in Act, so a tap in that state does nothing, while CantReset still
    /// answers with a reminder.
    /// </summary>
    public enum StateBtn { StateNull, StateChallenge, StateComplete, StateReset, CantReset }

    public OnclickEnhance m_btnPlaces, m_btnClose, m_btnReward;
    public Label m_titleName, m_uiTitlePass, m_uiInfoPass, m_uiDescribe, m_lblRDMG, m_lblDamage;
    public List<ChallengeRewardShow> m_listChallengeRewardShow = [];
    public Picture AquaFishViewTexture;
    public Node m_objAutoEffect, m_goFireWork;

    /// <summary>
    /// Set by whichever way out comes first, closing or entering the water. After that Act and
    /// OnJudge do nothing, and a _ResetClick that is still waiting gives up.
    /// </summary>
    bool closing;

    /// <summary>Null while none is open.</summary>
    public static ViewTiny_ChallengeShow Instance { get; private set; }

    /// <summary>
    /// Written only by _InitBtnPlaces and read by Act, so a tap follows the state that was last
    /// drawn. Call _InitBtnPlaces again after the stage changes, or the button keeps its old
    /// meaning.
    /// </summary>
    public StateBtn _eStateBtn { get; private set; }

    /// <summary>
    /// Looks the selection up at each use, so after a new Select every later read here concerns the
    /// new place.
    /// </summary>
    static ChallengeStage Shown => ChallengeStage.Selected;
    static ViewTiny_Challenge _challenge => ViewTiny_Challenge.Instance;

    protected override bool ComesInFront => true;

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        bDestroyOnClose = true;
        m_btnPlaces.onClick = _ => Act();
        m_btnClose.onClick = _ => OnJudge();
        Btn_RewardCtrl();
    }

    /// <summary>
    /// The fish are drawn by a shared scene outside this panel, so it has to be hidden when the
    /// panel goes.
    /// </summary>
    protected override void OnDestroyed() => CreateAquaScene.Instance.Hide();

    /// <summary>For the place that was tapped last, which is the selected one from now on.</summary>
    public void Open()
    {
        // Comes first because it selects the stage; the titles, the fish and the button below all
        // read it through Shown.
        _InteChallengeRewardShow();
        m_titleName.Text = LocalizationFish.GetMapName(Shown.Place);
        // Places count from 0 but their text keys from 1 with two digits, so place 0 reads
        // _ChallengeChapter_01.
        m_uiTitlePass.Text = LocalizationFish.Get($"_ChallengeChapter_{m_sIPlace + 1:00}");
        m_uiDescribe.Text = LocalizationFish.Get(Shown.Id + "_Desc");
        InitFish();
        _InitBtnPlaces();
        PopUp();
    }

    public void InitFish()
    {
        CreateAquaScene.Instance.Show([.. Shown.Fish.Select(fish => fish.m_strFishID)], Shown.State, Shown.ResetState, m_sIPlace, m_sIPlace, null);
        AquaFishViewTexture.Texture = CreateAquaScene.Instance.Picture;
    }

    /// <summary>
    /// Turns the stage's state into the button's meaning, word and look. The order of the two Reset
    /// arms matters: the one with the NotTime condition must be tried before the plain one, or
    /// CantReset would never be reached. Any state not named means going on with the round, and
    /// gets StateChallenge only while the stage is under way.
    /// </summary>
    public void _InitBtnPlaces()
    {
        (_eStateBtn, string word) = Shown.State switch
        {
            FiveFishState.FishOne => (StateBtn.StateChallenge, "_StartChallenge"),
            FiveFishState.Complete => (StateBtn.StateComplete, "_GetReward"),
            FiveFishState.Reset when UserInfo.ResetTimeAll == AllResetTime.NotTime => (StateBtn.CantReset, "_NotResetChallenge"),
            FiveFishState.Reset => (StateBtn.StateReset, "_ResetChallenge"),
            _ => (Shown.IsUnderWay ? StateBtn.StateChallenge : StateBtn.StateNull, "_GoOnChallenge"),
        };
        // Only starting or going on is held back by the place's level, not the prize or the reset.
        // The state stays StateChallenge, so a tap still reaches EnterFishing, which names the
        // level needed.
        bool tooEarly = _eStateBtn == StateBtn.StateChallenge && !TUI_WorldSphere.IsOpen(Shown.Place);
        m_btnPlaces.SetText(LocalizationFish.Get(tooEarly ? "_LvShow" : word, Shown.Place.m_iRequireLv), fromLocalization: false);
        m_btnPlaces.Node.Get<Sprite>("icon").SpriteName = _eStateBtn == StateBtn.StateComplete ? "icons/gift" : "icons/challenge";
        // It looks switched off, but a tap still tells why.
        bool off = tooEarly || _eStateBtn == StateBtn.CantReset;
        m_btnPlaces.Sprite.SpriteName = off ? "parts/btn-l-disabled" : "parts/btn-l-primary";
        m_btnPlaces.m_strPress = off ? "" : "parts/btn-l-primary-pressed";
        m_objAutoEffect.Active = _eStateBtn == StateBtn.StateComplete;
        m_uiInfoPass.Text = $"({Shown.Landed}/{ChallengeStage.FishCount})";
        // Refreshes the player's damage before the last label reads it. Both damage labels round
        // up, so 120.1 is shown as 121.
        EquipInfo.RefreshUserDamage();
        m_lblRDMG.Text = $"{LocalizationFish.Get("_RecommendDemage")} {MathF.Ceiling(Shown.Target.m_RDGM):n0}";
        m_lblDamage.Text = $"{LocalizationFish.Get("_MyDemage")} {MathF.Ceiling(EquipInfo.CurrSelfDamage):n0}";
    }

    public static void PlayFireWork(bool isPlay)
    {
        if (Instance == null)
            return;
        // Switched off first, so that a node which is still active from an earlier firework is
        // activated afresh. With isPlay false it simply stays off.
        Instance.m_goFireWork.Active = false;
        Instance.m_goFireWork.Active = isPlay;
        if (isPlay)
            VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.Firework);
    }

    /// <summary>After a reset: the panel blinks, and shows the new round.</summary>
    public Steps ChallengeShowAnim()
    {
        // Shrinks to nothing first, so the fish and the button change while the panel can't be
        // seen.
        yield return Node.ScaleTo(0, Blink);
        InitFish();
        _InitBtnPlaces();
        yield return Node.ScaleTo(1, Blink);
    }

    /// <summary>
    /// Besides the close button and Escape, _GetReward calls this, so the panel is already leaving
    /// when the reward pop-up opens. It also refreshes the buttons of the chapter screen behind.
    /// </summary>
    public void OnJudge()
    {
        if (closing)
            return;
        closing = true;
        FadeAway();
        ViewMask.LockSecond(CloseLock);
        _challenge._InitAllBtnState();
        _challenge._BtnAnim();
    }

    public override void OnTinyEscape() => OnJudge();

    static void CantResetMark() => CommonUIReminder.ShowCommonMark("_Challenge_TimeOver");

    /// <summary>Testers may draw as often as they like.</summary>
    void Btn_RewardCtrl()
    {
        m_btnReward.Node.Active = BetaMode.IsBeta;
        m_btnReward.onClick = _ => _GetReward(TestDraws);
    }

    /// <summary>Makes the place the current one, and promises its prizes.</summary>
    void _InteChallengeRewardShow()
    {
        // Takes the place from the chapter screen. Select must run before the loop, whose Shown.Id
        // would otherwise name the prizes of the place selected before.
        new ChallengeStage(_challenge.m_iChanllengPlace).Select();
        foreach (var (slot, itemId) in m_listChallengeRewardShow.Zip(GameData.m_DicRewardShowID[Shown.Id]))
            slot.Reward(itemId);
    }

    void Act()
    {
        if (closing)
            return;
        switch (_eStateBtn)
        {
            case StateBtn.StateChallenge:
                EnterFishing();
                break;
            case StateBtn.StateComplete:
                Collect();
                break;
            case StateBtn.StateReset:
                StartRoutine(_ResetClick());
                break;
            case StateBtn.CantReset:
                CantResetMark();
                break;
        }
    }

    void EnterFishing()
    {
        // Checked before closing is set, so that after a refusal the panel stays open and its
        // buttons still work.
        if (!TUI_WorldSphere.IsOpen(Shown.Place))
        {
            CommonUIReminder.ShowCommonMark("_Level_Open", arg: Shown.Place.m_iRequireLv);
            return;
        }
        // Leaves without OnJudge, since the chapter screen goes away too and needs no refresh. The
        // flag keeps a second tap from entering twice.
        closing = true;
        UI_MainMenu.Instance.SetOut();
        TUI_WorldSphere.Instance.GoNextScene();
        // Started on PreStart, as this panel itself goes out on the next line.
        PreStart.GoCoroutine(_challenge.OutBehindLoading());
        Out();
    }

    void Collect()
    {
        // Lives to the end of the method, so the stage's Collect, the draw with its save, and the
        // opening of the reward pop-up all fall within one trade.
        using var trade = UserInfo.OneTrade();
        Shown.Collect();
        _GetReward();
    }

    /// <summary>The day that allows the reset must be the server's.</summary>
    Steps _ResetClick()
    {
        string? time = null;
        // Real time, so a tap at second 100 stops waiting after second 105. An answer that comes
        // later only fills the local variable and opens nothing.
        double deadline = Clock.RealTime + TimePatience;
        // Keeps a second tap from sending another request while this one waits. It is switched on
        // again before any of the exits below.
        m_btnPlaces.col.Enabled = false;
        GoUtil.TryServerTime(answer => time = answer);
        yield return Until(() => time != null || Clock.RealTime > deadline);
        m_btnPlaces.col.Enabled = true;
        // The panel may have been closed during the wait, and then neither a message nor the
        // question should appear.
        if (closing)
            yield break;
        // Null means that no answer came in time; an empty answer is treated the same way.
        if (string.IsNullOrEmpty(time))
            Tell("Please_ChangeNetWork");
        else if (!VemuUtil.bModifyTime(VemuUtil.StringToDate(time), VemuUtil.ServerDateTime))
            Tell("NetTimeCompereFail_CanNotReset");
        else
            ViewTiny_ChallengeReset.Instance.Open();

        static void Tell(string key) => SingleView<ViewTiny_ChargeShow>.Instance.Show(LocalizationFish.Get(key), true);
    }
}
