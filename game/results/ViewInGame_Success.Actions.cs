// What the buttons do with the catch, and the way back to the next cast.
public partial class ViewInGame_Success
{
    const string SaleReason = "钓鱼成功出售鱼";
    /// <summary>
    /// The two fades and the slide of the way out use the first value, the wait for the top bar the
    /// second. RecordLock blocks input after the catch has been recorded.
    /// </summary>
    const float _fTimeInfoOut = 1, TopBarOut = 0.25f, RecordLock = 1;
    const float OffRight = 1500;

    /// <summary>A fish offers the pair; a key, litter, a lesson and a contest have one way on, in the middle.</summary>
    public OnclickEnhance m_btnSell, m_btnPutInAqua, m_btnTake, m_btnRelease, m_btnNextForTut;
    public Widget m_buttons;
    public Node m_goGrowth, m_goContestNote;
    public Sprite m_sprGrowthMoney;
    public Label m_lblMaxGrowth, m_lblThingNote;

    /// <summary>
    /// One object serves catch after catch, so _TryMark must kill its old mark before placing a new
    /// one.
    /// </summary>
    readonly RenwuMarkDetail keepMark = new();
    /// <summary>
    /// Set by the first answer, whether a button or a quit, and cleared in Hide. While it is set, a
    /// second tap cannot pay for the same catch again.
    /// </summary>
    bool m_bBtnEventLimit;

    /// <summary>
    /// A plain sale hands its closing to OfferDoubleSale. The other buttons pass nothing and so
    /// close through ResetTheWorld. Releasing and the championship's next button also run Sell,
    /// because _OnSellOrAqua decides by mode what is really paid.
    /// </summary>
    void BindButtons()
    {
        Bind(m_btnSell, Sell, OfferDoubleSale);
        Bind(m_btnRelease, Sell);
        Bind(m_btnChampionshapesNext, Sell);
        Bind(m_btnPutInAqua, () => _OnSellOrAqua(isSell: false));
        Bind(m_btnTake, () => _OnSellOrAqua(isSell: false));
        Bind(m_btnNextForTut, _OnTutNext);
    }

    /// <summary>Closing the window answers as the main button would: the catch has been paid for.</summary>
    protected override void OnQuit()
    {
        // Nothing is owed when the screen is not showing or an answer has already been given, and
        // a lesson's catch is not paid for on quitting.
        if (!Node.ActiveInTree || m_bBtnEventLimit || TUI_WorldSphere.sm_bTutorial)
            return;
        m_bBtnEventLimit = true;
        using var trade = UserInfo.OneTrade();
        // The cover without an open drop means that the reveal was cut short before _OnPlayFinish.
        // Running it now updates the quests and either lifts the cover or opens the drop, and
        // GiveDropUnseen reads that state next.
        if (m_btnDropCollider.Node.Active && !m_bDropOpen)
            _OnPlayFinish();
        GiveDropUnseen();
        if (m_btnNextForTut.Node.Active)
            _OnTutNext();
        else
            _OnSellOrAqua(isSell: true);
        // SendFishReward saves from a callback, so the quit does its own save here at once.
        UserInfo.SaveNow("Quit");
    }

    /// <summary>One answer a catch, and all that it pays is saved together.</summary>
    /// <param name="close">In place of closing the screen at once.</param>
    void Bind(OnclickEnhance button, Action answer, Action? close = null) => button.onClick = _ =>
    {
        if (m_bBtnEventLimit)
            return;
        m_bBtnEventLimit = true;
        // The trade ends with the try block, before the screen starts to close. The finally
        // matters because the flag above is already set: if an answer threw and nothing closed the
        // screen, its buttons would stay dead.
        try
        {
            using var trade = UserInfo.OneTrade();
            EquipInfo.RefreshUserDamage();
            answer();
        }
        finally
        {
            (close ?? ResetTheWorld)();
        }
    };

    void SetButtonMode()
    {
        // Exactly one of these five is true, since each excludes those before it. A key landed in
        // a contest is a thing, so Take is shown and Release is not; a fish landed there gives
        // Release.
        bool staged = TUI_WorldSphere.sm_bTutorial || TUI_WorldSphere.sm_bChristmasActivities;
        bool thing = !staged && (_bTargetTypeIsKey || _bTargetTypeIsSpecialItem);
        bool release = !staged && !thing && TUI_WorldSphere.InContest;
        bool scored = !staged && !thing && TUI_WorldSphere.sm_bChampionshapes;
        bool choice = !staged && !thing && !release && !scored;

        m_btnNextForTut.Node.Active = staged;
        m_btnChampionshapesNext.Node.Active = scored;
        m_goLessonHand.Active = TUI_WorldSphere.sm_bTutorial;
        m_btnTake.Node.Active = thing;
        m_btnTake.SetText(_bTargetTypeIsKey ? "_Landing_Take" : "_Tut_Recover");
        m_btnTake.Node.Get<Sprite>("icon").SpriteName = _bTargetTypeIsKey ? "icons/key" : "icons/sprout";
        m_lblThingNote.Text = thing ? LocalizationFish.Get(_strFishID + "_BookDesc") : "";
        m_btnRelease.Node.Active = m_goContestNote.Active = release;
        m_btnSell.Node.Active = m_btnPutInAqua.Node.Active = choice;
        // Even in the free choice the catch may not be a fish. It can then be sold but not kept,
        // and the growth note is hidden.
        m_btnPutInAqua.isEnabled = IsFish;
        m_goGrowth.Active = choice && IsFish;
        SetAquaGrowthInfo();
    }

    /// <summary>What the aquarium will pay: for the finer fish that is jewels.</summary>
    void SetAquaGrowthInfo()
    {
        // Built from the same values as the fish in Keep, so the worth shown belongs to the fish
        // that would go into the tank.
        var (inJewels, amount) = UserAquaData.WorthWhenGrown(FishingAquaFish.Landed(Landed, _fFishWeight, _iFishGrade, _iFishGold));
        m_sprGrowthMoney.SpriteName = inJewels ? "icons/jewel" : "art/coin";
        m_lblMaxGrowth.Text = $"{amount:N0}";
    }

    /// <summary>Marks the button that keeps the fish while the place's quest asks for that.</summary>
    void _TryMark()
    {
        // Comes before the early return, or the mark of an earlier catch would stay on a button
        // that no longer deserves it.
        keepMark.KillMark();
        if (!IsFish || InStagedPlay || QuestUICtrl.Here is not { IsComplete: false, Data.m_strPerformCondition: QuestAndAchievementCommon.QuestCondition_Add })
            return;
        (keepMark.m_goTarget, keepMark.m_vMarkOffset) = (m_btnPutInAqua.Node, new(m_btnPutInAqua.Sprite.Size / 2 - new Vector2(12), 0));
        // The offset is half the button's sprite less 12 on each axis: a sprite of 200 by 80 gives
        // (88, 28).
        VemuUtil.LoadMarkOfQuest(keepMark);
    }

    void Sell()
    {
        VoiceCtrl_UI.Instance.PlayUISound(UI_SOUND.ShopInSell);
        _OnSellOrAqua(isSell: true);
    }

    /// <summary>
    /// Settles the catch by kind and mode. Keys and litter go to Take and earn no experience, a
    /// championship stops before any pay, and the rest earn experience and are then sold or kept.
    /// Closing the screen is left to the caller.
    /// </summary>
    void _OnSellOrAqua(bool isSell)
    {
        // Stands before the early returns, so things and championship fish are counted too.
        AppleEvaluate.CountCatch();
        if (_bTargetTypeIsKey || _bTargetTypeIsSpecialItem)
        {
            Take();
            return;
        }
        // A championship pays in points.
        if (TUI_WorldSphere.sm_bChampionshapes)
            return;
        MsgManager.Instance.AddExp(_iFishExp);
        if (isSell)
            PayOut();
        else
            Keep();
        // Follows the payment on both ways, so a kept fish moves the challenge on just as a sold
        // one does.
        if (TUI_WorldSphere.sm_bChallenge)
            _ChallengeComplete();
    }

    /// <summary>
    /// Also reached from Keep when no tank has room, so it must not assume that the player chose to
    /// sell.
    /// </summary>
    void PayOut()
    {
        MsgManager.Instance.AddGold(SaleReason, _iFishGold);
        if (TUI_WorldSphere.sm_bChallenge)
            GoUtil.Money(_iFishGold, 0, "ChallengeComplete");
        // No record is kept of a contest's fish, so nothing else would save its gold.
        if (TUI_WorldSphere.InContest)
            UserInfo.SaveNow("FightingEnd");
        else
            SendFishReward(iAquaOk: false);
    }

    void Keep()
    {
        string tank = MsgManager.Instance.GetPutAquaID();
        // Only a challenge casts with full tanks. Its fish is sold then, not lost.
        if (tank == "")
        {
            ViewTiny_Common.InstantiateSimple("_Aqua_SoldInstead");
            PayOut();
            return;
        }
        var fish = FishingAquaFish.Landed(Landed, _fFishWeight, _iFishGrade, _iFishGold);
        fish.m_strAquaID = tank;
        MsgManager.Instance.RequesetPutAqua(tank, fish);
        MarkMgr.Instance.m_bShowAquaNew = true;
        MarkMgr.Instance.ShowMarkNew_Yes(NumMarkType.Aquarium);
        // Outside normal mode a staged catch ends here: the fish is in its tank, but no result is
        // reported and the achievement is not refreshed. Both conditions must hold.
        if (!InGameInfo.IsNormalMode() && InStagedPlay)
            return;
        SendFishReward(iAquaOk: true);
        AchievementInfo.RefreshAchvAquaFish();
    }

    void Take()
    {
        if (_bTargetTypeIsKey)
            TakeKey();
        else
            TakeLitter(LitterGold);
        SendFishReward(iAquaOk: false);
    }

    /// <summary>
    /// Used by Take and by the feast, whose single button hides Take.
    /// </summary>
    void TakeKey()
    {
        StandardTrade.Instance.JudgeGotAKey(_strFishID);
        MarkMgr.Instance.ShowMarkNew_Yes(NumMarkType.TreasureChest);
        // The key has been handed over by now; a later key only skips the two first-time entries.
        if (User.IsAlreadyEnter("First_KeyArrow"))
            return;
        User.AppendFirstEnter("First_KeyArrow");
        User.AppendFirstEnter("First_GotKey");
    }

    /// <summary>What cleaning up pays.</summary>
    static int LitterGold => UserInfo.m_lastFishRes!.m_iRewardGold;

    static void TakeLitter(int gold)
    {
        // With no gold the balance is left alone, but the call below still receives the 0.
        if (gold > 0)
            MsgManager.Instance.AddGold("金币产出-环保奖励", gold);
        GoUtil.Money(gold, 0, "SellSpeliceItem");
    }

    void _OnTutNext()
    {
        MsgManager.Instance.AddGold(SaleReason, _iFishGold);
        GoUtil.Money(_iFishGold, 0, "TutNext");
        // No record is kept of a catch of the feast, so nothing else would save its present.
        if (TUI_WorldSphere.sm_bChristmasActivities)
        {
            if (_bTargetTypeIsKey)
                TakeKey();
            UserInfo.SaveNow("FightingEnd");
        }
        // PassLesson may begin the next lesson. FollowBeginner looks at Lesson.Running once the
        // screen has gone, and leaves the tutorial if there is none.
        if (TUI_WorldSphere.sm_bTutorial)
            PassLesson();
    }

    /// <summary>
    /// The report is filled mostly from TargetFishInfo, not from this screen's own fields, so the
    /// gold and experience that a championship sets to zero here do not change it.
    /// </summary>
    void SendFishReward(bool iAquaOk)
    {
        var report = new ReqData_TryFishReward
        {
            m_strFishID = Landed.m_strID,
            m_fFightingTime = TargetFishInfo.m_fHookTotalTime,
            m_fFishLength = TargetFishInfo.m_fFishLen,
            m_fFishWeight = TargetFishInfo.m_fFishWeight,
            m_fFishScore = TargetFishInfo.m_nFishScore,
            m_iAddExp = TargetFishInfo.m_nFishExp,
            m_iAddGold = TargetFishInfo.m_nFishGold,
            m_iFishGrade = TargetFishInfo.m_nFishGrade,
            m_bStampBoss = _IsBossFish,
            m_bStampSpecial = _IsRare,
            m_bStampBigFish = _IsBigFish,
            m_bStampNewRecord = _IsNewRecord,
            m_bStampNewFish = _IsNewfish,
        };
        // The quest is updated before the save, so that its progress is part of what is saved. A
        // sold or taken catch skips the update.
        StandardTrade.Instance.Judge_FishingResult(report, _ =>
        {
            if (iAquaOk)
                RenwuSystemManager.Instance.UpdateQuest_AquaPushFish(_strFishID);
            UserInfo.Save();
            ViewMask.LockSecond(RecordLock);
        });
    }

    /// <summary>Closes the screen; the match is ready again when it has gone.</summary>
    public void ResetTheWorld()
    {
        m_bUnLock = false;
        ClearRank();
        GoNoticeHttp.Instance.m_ScrollNotice.TweenIn();
        // Runs on PreStart, as the screen may be gone before the routine ends.
        PreStart.GoCoroutine(_ResetTheWorld());
    }

    /// <summary>
    /// Takes about 1.25 seconds: the slide of 1 and the top bar's 0.25. The fades run beside the
    /// slide and are not waited for.
    /// </summary>
    Steps _ResetTheWorld()
    {
        CameraSub.SetDepth(InGameStateCtrl.LineBehindWidgets);
        yield return NextFrame;
        foreach (var stamp in m_tmListMark)
            stamp.Alpha = 0;
        InGameCoreCtrl.Instance.m_ElementCtrl_Fish.HoistTrophy();
        m_drips.FadeTo(0, _fTimeInfoOut);
        _widgeInfo.FadeTo(0, _fTimeInfoIn);
        yield return m_goEnter.MoveXTo(OffRight, _fTimeInfoOut);
        ViewInner_CommonTop.Instance.SwitchTopBar_AtOnce(false, false);
        yield return Seconds(TopBarOut);
        if (this == null)
            yield break;
        // If _OnEnd throws, Hide still runs. Otherwise the emptied screen would stay active with
        // its answer flag set, and the next catch could not be answered.
        try
        {
            _OnEnd();
        }
        finally
        {
            Hide();
        }
        _ChallengeComOut();
        FollowBeginner();
    }

    static void _OnEnd()
    {
        InGameStateCtrl.SETCurrent = STATE_INGAME.Ready;
        UI_InGame.Instance.LandingAfterEquipChange();
    }

    void Hide()
    {
        Node.Active = false;
        m_bBtnEventLimit = false;
        // Undoes the false set by ResetTheWorld, or by _OnPlayFinish when a drop opened.
        m_bUnLock = true;
        InGameCoreCtrl.Instance.m_SceneObject.Blurred = false;
    }
}
