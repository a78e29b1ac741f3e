// A cast takes two presses: the first starts the meter, the second stops it.
public sealed partial class ViewInGame_MainCtrl
{
    /// <summary>A cast takes one of it, landing the fish the rest.</summary>
    const int EnergyToCast = 5;

    public OnclickEnhance m_btnReady;
    /// <summary>Tells how to aim, between the two presses.</summary>
    public Node sprThrown;
    /// <summary>The word on the cap.</summary>
    public Label m_lblWord;

    static ViewInner_InGameAction SpotPanel => InGameUICtrl.InGameAction;

    /// <summary>A press and its release.</summary>
    public void ReadyBtnClick() => StartRoutine(PressAndRelease());

    public static Steps WaitForNextSound(float duration)
    {
        yield return Seconds(duration);
        Core.PlayEffectSound(INGAME_EFFECT_SOUND.CastA);
    }

    public void ShowNotEnoughEnergy()
    {
        // Another notice, such as the one from CheckTackle, keeps the shop from opening on top of
        // it.
        if (!m_bOnPopInfo)
            ShowEnergyShop();
    }

    static void ShowEnergyShop() => UIBuyManager.Instance.ShowChargeUI(BuyType.Energy, "钓鱼游戏中-体力不够自动弹出");

    /// <summary>True when the bag is full; the player is then told so.</summary>
    public bool CheckBagFullSlot() => ViewTiny_BagFull.Stops(() => UI_InGame.Instance.JudgeInGameAction(InGameActionEntry.EntryBag));

    /// <summary>
    /// The press and the release fall on either side of the frame's end. The second call passes
    /// true instead of a release if the button is really held and the game has already left its
    /// Ready state.
    /// </summary>
    Steps PressAndRelease()
    {
        OnReelPress(null, true);
        yield return EndOfFrame;
        OnReelPress(null, IsHeld && InGameStateCtrl.GETCurrent != STATE_INGAME.Ready);
    }

    /// <summary>
    /// Picks the meaning of a press from the reel's state; in states other than these two it does
    /// nothing. The shaking case must be tested first, or ConfirmCast would take that press.
    /// </summary>
    void JudgeCastPress()
    {
        if (m_eReelState == REEL_STATE.Pointer_Hit && VeMu_Shaking)
            StartRoutine(VeMu_DidShaking());
        else if (m_eReelState == REEL_STATE.Pointer_Hit)
            ConfirmCast();
        else if (m_eReelState == REEL_STATE.ReadyToCast && MayCast())
            BeginCast();
    }

    bool MayCast()
    {
        // A lesson outside a challenge skips every check, so a full bag or missing energy cannot
        // block it.
        if (TUI_WorldSphere.sm_bTutorial && !TUI_WorldSphere.sm_bChallenge)
            return true;
        // The checks stop at the first that fails, so one press brings up one notice. Their order
        // decides which.
        return CheckChampionship() && !CheckBagFullSlot() && CheckTackle() && CheckEnergy() && CheckTanks();
    }

    bool CheckTackle()
    {
        if (!ViewTiny_CastingFail.IsDue())
            return true;
        // Stays set until the view calls ActJudge, and holds back ShowNotEnoughEnergy meanwhile.
        m_bOnPopInfo = true;
        ViewTiny_CastingFail.ActJudge = () => m_bOnPopInfo = false;
        SingleView<ViewTiny_CastingFail>.Instance.ShowIt();
        return false;
    }

    bool CheckEnergy()
    {
        // The Christmas event needs 1 of its own energy, even in a lesson. Otherwise a lesson
        // passes freely, and a normal cast needs 5: 4 is refused. Nothing is deducted here.
        bool enough = TUI_WorldSphere.sm_bChristmasActivities
            ? Player.m_nChristmasEnergy >= 1
            : TUI_WorldSphere.sm_bTutorial || Player.m_nEnergy >= EnergyToCast;
        if (enough)
            return true;
        PreStart.Instance.VeMu_EnergyMark();
        m_bReelBtnDn = false;
        return false;
    }

    /// <summary>
    /// The first press. A challenge has no meter, so it goes straight to PressActive and returns;
    /// any other cast waits in Pointer_Show.
    /// </summary>
    void BeginCast()
    {
        m_btnReady.Node.Active = chipBtn.Node.Active = m_tweenChipDetail.Node.Active = false;
        m_tmReelButton.Active = true;
        ShowAiming(!TUI_WorldSphere.sm_bChallenge);
        if (TUI_WorldSphere.sm_bChallenge)
        {
            ThrowAtOnce();
            return;
        }
        SpotPanel.m_btnReturn.Node.Active = !TUI_WorldSphere.sm_bTutorial;
        m_eReelState = REEL_STATE.Pointer_Show;
    }

    void ThrowAtOnce()
    {
        InGameUICtrl.GetCtrl_CountDown.StartCounting();
        SetState(REEL_STATE.PressActive);
        Core.PlayEffectSound(INGAME_EFFECT_SOUND.CastB);
        Core.m_ElementCtrl_Rod.SetRodState(ROD_STATE.WindUp);
        SpotPanel.ActiveOnCast();
    }

    /// <summary>
    /// The second press. A championship cast is counted here and not in BeginCast, so the first
    /// press alone uses up none. The way back is hidden from now on.
    /// </summary>
    void ConfirmCast()
    {
        m_eReelState = REEL_STATE.Cast_Ok;
        if (TUI_WorldSphere.sm_bChampionshapes)
            Player.championshapeUsedTimes++;
        ShowAiming(false);
        SpotPanel.m_btnReturn.Node.Active = false;
    }

    void ShowAiming(bool aiming)
    {
        // In the first lesson the banner says it.
        sprThrown.Active = aiming && !VeMu_TutorialOneController.IsOn;
        m_lblWord.Text = LocalizationFish.Get(aiming ? "_Spot_Throw" : "_Fight_Wait");
    }

    void Pointer_Show()
    {
        Core.PlayEffectSound(INGAME_EFFECT_SOUND.Excellent01 + Chance.Range(0, 4));
        SpotPanel.ActiveOnCast();
        _bReelScaleUp = true;
        StartRoutine(StartMeter());
        // Set without waiting for StartMeter, which needs two more frames. JudgeCastPress takes
        // the next press as the second one from here on.
        m_eReelState = REEL_STATE.Pointer_Hit;
    }

    /// <summary>
    /// The mask is held until the meter has begun, and is released even if the routine fails inside
    /// the block. The callback given to the meter moves the reel to PressActive.
    /// </summary>
    Steps StartMeter()
    {
        using (ViewMask.Hold())
        {
            yield return NextFrame;
            EventManager.Notify(UIEvent_Actor.INGAME_MAIN, UI_STATE_INGAME.Ready);
            yield return NextFrame;
            InGameUICtrl.GetCtrl_CastPower.Begin(() => SetState(REEL_STATE.PressActive));
        }
    }

    static void Cast_Ok()
    {
        // The meter may not be running, and then there is nothing to judge.
        if (InGameUICtrl.GetCtrl_CastPower.ActiveAndEnabled)
            InGameUICtrl.GetCtrl_CastPower.EndJudge();
    }
}
