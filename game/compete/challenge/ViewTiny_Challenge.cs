/// <summary>The chapters of the challenge: ten places on two pages. Challenge mode is on from its opening to its back step.</summary>
public class ViewTiny_Challenge : ModeScreen
{
    public const int PlacesOnPage = 5;
    const float Tiny = 0.01f, AppearFade = 0.6f, AppearGrowth = 0.5f, AppearGap = 0.1f;
    const float PulseGap = 1, PulseScale = 1.05f, PulseUp = 0.2f, PulseDown = 0.1f;
    static readonly Vector3 HandPlace = new(104, 62, 0);

    public Pager m_pages;
    public ChallengePlace[] m_arrChallengePlaces = [];
    public OnclickOriginal m_btnNextPage, m_btnPreviousPage;
    public Node m_tranHand;
    public PageTurnHandScript m_PageTurnHand;

    /// <summary>The place that was tapped last.</summary>
    public int m_iChanllengPlace;

    /// <summary>The farthest open place.</summary>
    int current;

    public static ViewTiny_Challenge Instance => SingleView<ViewTiny_Challenge>.Instance;

    /// <summary>The current place can be played: not all are done, and the player's level has opened it.</summary>
    bool Beckons => !UserInfo.AllPassChallenge && TUI_WorldSphere.IsOpen(new ChallengeStage(current).Place);

    protected override CurrUIView Current => CurrUIView.Challenge;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_btnNextPage.onClick = _ => TurnTo(1);
        m_btnPreviousPage.onClick = _ => TurnTo(0);
        m_pages.Turned += HideHint;
        // Each turn of the loop has its own index, so each button keeps the number of its place.
        foreach (var (index, place) in m_arrChallengePlaces.Index())
            place.button.onClick = _ => _GoChallengeGameScene(index);
    }

    /// <summary>
    /// The order counts: the daily reset may change the states, _InitAllBtnState finds the current
    /// place from them, and the pulse and the page depend on that place. A current place of 7 opens
    /// page 7 / 5 = 1, the second.
    /// </summary>
    public override void In()
    {
        base.In();
        // The badges rest in this mode, and with them the check for a new day.
        User.ChallengeResetData();
        _InitAllBtnState();
        _BtnAnim();
        HideHint();
        m_pages.TurnTo(current / PlacesOnPage, atOnce: true);
    }

    /// <summary>
    /// When GoHome answers true, the way out is OutBehindLoading alone. Otherwise the top bar is
    /// hidden at once, before _OnBack starts with the map's own way out.
    /// </summary>
    public override void Exit()
    {
        if (UI_MainMenu.Instance.GoHome())
        {
            PreStart.GoCoroutine(OutBehindLoading());
            return;
        }
        ViewInner_CommonTop.Instance.SwitchTopBar(bShow: false, bAtOnce: true, bGap: false);
        PreStart.GoCoroutine(_OnBack(UI_InGame.Instance._OnMapOut));
    }

    /// <summary>The places grow in, one after the other.</summary>
    public Steps _InChallengeBtnCtrl()
    {
        // All are hidden before the first one grows, or the later places would stand in full view
        // while they wait for their turn. With ten places the last starts after about 0.9 seconds.
        foreach (var place in m_arrChallengePlaces)
        {
            place.body.Alpha = 0;
            place.Node.Scale = new(Tiny);
        }
        foreach (var place in m_arrChallengePlaces)
        {
            // Other code runs during each pause, so the screen may be gone when the loop goes on.
            if (this == null)
                yield break;
            place.body.FadeTo(1, AppearFade);
            place.Node.ScaleTo(1, AppearGrowth);
            yield return Seconds(AppearGap);
        }
    }

    public void _InitAllBtnState()
    {
        // The last place that is not NullFish. When there is none, FindLastIndex gives -1 and Max
        // turns it into the first place. The result also indexes m_arrChallengePlaces, which
        // therefore needs an entry for every stage.
        current = Math.Max(User.m_listChallengeState.FindLastIndex(state => state != FiveFishState.NullFish), 0);
        if (!UserInfo.AllPassChallenge && new ChallengeStage(ChallengeStage.Count - 1).Landed == ChallengeStage.FishCount)
            User.ChallengeOpenSave(3, true);
        // Also decides the selection below: when the current place cannot be played, neither the
        // hand nor a selected place is shown.
        m_tranHand.Active = Beckons;
        m_tranHand.Position = m_arrChallengePlaces[current].Node.Position + HandPlace;
        foreach (var (index, place) in m_arrChallengePlaces.Index())
            place.Show(new(index), isCurrent: index == current && m_tranHand.Active);
    }

    public void _BtnAnim()
    {
        // Ends every routine this view has started, not just the pulse. A tween stopped halfway
        // would leave the button enlarged, so each is set back to its plain size before a new
        // pulse starts.
        StopRoutines();
        foreach (var place in m_arrChallengePlaces)
        {
            Tween.KillAll(place.button.Node);
            place.button.Node.Scale = Vector3.One;
        }
        if (Beckons)
            StartRoutine(_ienCurrBtnAnim(m_arrChallengePlaces[current].button.Node));
    }

    public void _GoChallengeGameScene(int index)
    {
        m_iChanllengPlace = index;
        SingleView<ViewTiny_ChallengeShow>.New.Open();
    }

    static Steps _ienCurrBtnAnim(Node button)
    {
        // Has no end of its own and runs until StopRoutines. One round is a pause of 1 second and
        // two beats of 0.2 + 0.1, so 1.6 seconds.
        while (true)
        {
            yield return Seconds(PulseGap);
            for (int beat = 0; beat < 2; beat++)
            {
                yield return button.ScaleTo(PulseScale, PulseUp);
                yield return button.ScaleTo(1, PulseDown);
            }
        }
    }

    void TurnTo(int page)
    {
        m_pages.TurnTo(page);
        HideHint();
    }

    void HideHint() => m_PageTurnHand.Node.Active = false;
}
