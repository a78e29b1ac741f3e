// The reveal: the card slides in, grade and stars appear, and the stamps come down one by one.
public partial class ViewInGame_Success
{
    const float RevealDelay = 0.2f, RevealLock = 2;
    const float _fTimeInfoIn = 0.35f, SlideIn = 0.3f, ButtonsIn = 0.12f;
    const float StarGap = 0.1f, StampGap = 0.5f;
    const string StampClip = "gaizhang1";

    /// <summary>In the order of <see cref="FishStampType"/>, without Nil.</summary>
    public List<Widget> m_tmListMark = [];
    /// <summary>Where a stamp comes down, and where the first, the second and so on stay.</summary>
    public Node m_tmStampHit;
    /// <summary>
    /// Filled from the front by order of landing, not by type, so it needs a place for as many
    /// stamps as one catch can earn, up to five.
    /// </summary>
    public List<Node> _arrStampsPlaces = [];
    public Widget m_drips;

    /// <summary>The stamps of this catch, in the order in which they come down.</summary>
    public IEnumerable<FishStampType> Stamps => new (bool Earned, FishStampType Stamp)[]
    {
        (_IsBossFish && IsFish, FishStampType.FishReward_Boss),
        (_IsNewfish, FishStampType.FishReward_New),
        (_IsNewRecord, FishStampType.FishReward_NewRecord),
        (_IsBigFish, FishStampType.FishReward_Big),
        (_IsRare, FishStampType.FishReward_Special),
    }.Where(one => one.Earned).Select(one => one.Stamp);

    /// <summary>The reveal is over, and the player may answer.</summary>
    public bool ButtonsStand => Node.ActiveInTree && m_buttons.Alpha == 1;

    void ActionGoGoGo()
    {
        m_drips.Alpha = 1;
        m_goEnter.Position = new(OffRight, 0, 0);
        Widget[] veiled = [_widgeInfo, m_buttons, m_sprGradeS1, .. m_sprArrRareStar, .. m_tmListMark];
        foreach (var widget in veiled)
        {
            // A fade still running from the last catch would lift the alpha again after it is set
            // to 0, and ButtonsStand reads that alpha.
            Tween.KillAll(widget);
            widget.Alpha = 0;
        }
        StartRoutine(MainRun());
    }

    /// <summary>
    /// The cover goes on first and _OnPlayFinish lifts it or opens the drop, so the buttons cannot
    /// be reached before the stamps are down.
    /// </summary>
    Steps MainRun()
    {
        CoverButtons();
        yield return Seconds(RevealDelay);
        ViewMask.LockSecond(RevealLock);
        // Not waited for: the card slides in while the stamps fall. Without stamps the wait below
        // lasts only 0.5 seconds, and the lock of 2 seconds keeps the buttons back until the card
        // is complete.
        StartRoutine(Action_Step0());
        yield return StartRoutine(_ReadyToPlayStamps());
        ShowBillEffect();
        _OnPlayFinish();
        // A button that is seen must answer.
        yield return Until(() => !ViewMask.IsLock && !m_bDropOpen);
        // Comes after the drop has been collected, and the buttons wait for the boards in turn.
        if (rankListener != null || boards != null)
            yield return StartRoutine(ShowBoards());
        m_buttons.FadeTo(1, ButtonsIn);
    }

    Steps Action_Step0()
    {
        ViewInner_InGameAction.Instance.ActiveOnSuccess();
        m_goEnter.Position = Vector3.Zero;
        m_tmInfoParent.Position = new(PreStart.ScreenWidth, 0, 0);
        m_tmInfoParent.MoveXTo(0, SlideIn);
        yield return _widgeInfo.FadeTo(1, _fTimeInfoIn);
        yield return _ActionGradeIn();
        StartRoutine(_ActionRareIn());
    }

    Tween _ActionGradeIn() => m_sprGradeS1.FadeTo(1, _fTimeInfoIn);

    Steps _ActionRareIn()
    {
        // A rarity of 3 starts the first three stars at 0.1, 0.2 and 0.3 seconds, their fades
        // overlapping; a rarity of 0 shows none.
        foreach (var star in m_sprArrRareStar.Take(_iFishRare))
        {
            yield return Seconds(StarGap);
            star.FadeTo(1, _fTimeInfoIn);
        }
    }

    Steps _ReadyToPlayStamps()
    {
        foreach (var (place, stamp) in Stamps.Index())
        {
            // The boss stamp, which can only be the first, falls at once. Boss and new fish
            // together fall at 0 and 0.5 seconds, and the routine ends at 1.
            if (stamp != FishStampType.FishReward_Boss)
                yield return Seconds(StampGap);
            _PlayStampAnima(stamp, place);
        }
        yield return Seconds(StampGap);
    }

    /// <summary>
    /// Nil has no entry in the list, hence the 1 taken off. A catch that is only new and big uses
    /// places 0 and 1.
    /// </summary>
    void _PlayStampAnima(FishStampType stamp, int place) => StartRoutine(_IePlayStampBgAnima(m_tmListMark[(int)stamp - 1], _arrStampsPlaces[place]));

    Steps _IePlayStampBgAnima(Widget stamp, Node place)
    {
        const float Fall = 0.07f, Rest = 0.04f, Flight = 0.15f;
        // Holds the mask until the stamp has reached its place, which MainRun waits for. The three
        // times add up to 0.26 seconds, below StampGap; longer ones would let two stamps overlap.
        using (ViewMask.Hold())
        {
            stamp.Alpha = 1;
            stamp.Node.Position = m_tmStampHit.Position;
            stamp.Node.Angles = place.Angles;
            stamp.Node.Get<ClipPlayer>().Play(StampClip);
            yield return Seconds(Fall);
            InGameCoreCtrl.SafePlayEffectSound(INGAME_EFFECT_SOUND.RecordStamp);
            yield return Seconds(Rest);
            yield return stamp.Node.MoveTo(place.Position, Flight);
        }
    }
}
