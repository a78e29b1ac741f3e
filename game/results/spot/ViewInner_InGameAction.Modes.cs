// The way into the challenge, and the way out of any other mode, which takes the place of the map.
public sealed partial class ViewInner_InGameAction
{
    const float StageDelay = 0.3f, FireworkDelay = 0.05f;

    public OnclickEnhance m_btnChallenge, m_btnLeave;
    public Node m_goChallengeLock;
    public Label m_lblChallengeLevel;
    public Node m_tmGameEntryParent, m_tmAboveBag;
    public Node ChristmasTexture_1, ChristmasTexture_2;

    public void Decorate(bool feast) => ChristmasTexture_1.Active = ChristmasTexture_2.Active = feast;

    /// <summary>From a challenge's water back to its chapters; from any other mode to the ordinary place.</summary>
    public void LeaveMode()
    {
        if (!IsAtRest || !TUI_WorldSphere.InOtherMode)
            return;
        if (!TUI_WorldSphere.sm_bChallenge)
        {
            UI_MainMenu.Instance.GoHome();
            return;
        }
        if (UI_MainMenu.Instance.GoChanllenge() && ViewInGame_Success.sm_bChallengeWait)
            PreStart.GoCoroutine(CelebrateStage());
    }

    static Steps CelebrateStage()
    {
        yield return Seconds(StageDelay);
        ViewTiny_Challenge.Instance._GoChallengeGameScene(ViewTiny_ChallengeShow.m_sIPlace);
        yield return Seconds(FireworkDelay);
        ViewTiny_ChallengeShow.PlayFireWork(true);
    }

    void BindModes()
    {
        m_btnChallenge.onClick = _ => _BtnChallengeClick();
        m_btnLeave.onClick = _ => LeaveMode();
        m_lblChallengeLevel.Text = LocalizationFish.Get("_LvShow", UserInfo.ChallengeOpenLevel);
        Player.OnLevelChange += ShowLocks;
        SignBadge(NumMarkType.Challenge, m_btnChallenge);
        // The column holds seven: with a video among them the challenge stands on the other side.
        if (mADBtn.Node.Active)
            m_btnChallenge.Node.Parent = m_tmAboveBag;
    }

    protected override void OnDestroyed() => Player.OnLevelChange -= ShowLocks;

    /// <summary>What the level still closes says so before somebody presses in vain.</summary>
    void ShowLocks(int level)
    {
        m_goChallengeLock.Active = level < UserInfo.ChallengeOpenLevel;
        UpdateEquipItem();
    }

    void _BtnChallengeClick()
    {
        if (Player.m_nLevel < UserInfo.ChallengeOpenLevel)
            CommonUIReminder.ShowCommonMark("_Level_Open", arg: UserInfo.ChallengeOpenLevel);
        else if (IsAtRest)
            UI_MainMenu.Instance.GoChanllenge();
    }

    void GameEntryAnchorIn() => ViewInner_GameEntryInGame.Instance.Show(m_tmGameEntryParent);

    static void GameEntryAnchorOut()
    {
        if (SingleView<ViewInner_GameEntryInGame>.IsLifeOn(needRunning: false))
            ViewInner_GameEntryInGame.Instance.Close();
    }

    static void HideModes()
    {
        ViewTiny_TiggerStartFishShow.Close();
        GameEntryAnchorOut();
    }

    void ShowModes()
    {
        m_btnLeave.Node.Active = TUI_WorldSphere.InOtherMode;
        m_btnMap.Node.Active = m_btnChallenge.Node.Active = !TUI_WorldSphere.InOtherMode;
        ShowLocks(Player.m_nLevel);
        // A contest's ranking takes the room of the offers.
        m_gridOffers.Node.Active = !Contest.IsPlayed;
        if (Contest.IsPlayed)
            GameEntryAnchorIn();
        // While the place loads, the loader chooses the moment.
        if (InGameCoreCtrl.Instance.m_bLoadingEnd)
            ViewTiny_TiggerStartFishShow.FirstShow();
    }
}
