// Where chance alone would not get it: into a fight, to a catch, and back to the spot.
public sealed partial class Monkey
{
    /// <summary>
    /// Both are in seconds. LongestWayHome bounds the walk home and also HoldOn; Settle is the
    /// pause for a screen to stand, multiplied or divided where more or less is wanted.
    /// </summary>
    const float LongestWayHome = 90, Settle = 1.2f;
    /// <summary>
    /// Two limits with a gap between them: at a tension of 0.4 the reel is pressed, at 0.8 it is
    /// let go, and at 0.6 the pointer stays as it was.
    /// </summary>
    const float HoldBelow = 0.5f, LetGoAbove = 0.75f;

    /// <summary>Taps that lead from the spot to the corners of the game. A route ends where its next button cannot be touched.</summary>
    static readonly Func<Component?>[][] routes =
    [
        [() => Spot.m_equipArr[0].m_btn, () => Detail.m_btnUpgrade],
        [() => Spot.m_equipArr[1].m_btn, () => Detail.m_btnPropBap],
        [() => Spot.m_equipArr[0].m_btn, () => Detail.m_viewInnerInfo.m_btnRodRepair],
        [() => Spot.m_btnShop, () => Bag.m_btnKeyToSell, () => Bag.CurrentList.Cells.FirstOrDefault(cell => cell.m_btnChoose.Active), () => Bag.m_btnSure],
        [() => Spot.m_btnShop, () => Bag.m_btnStore, () => Bag.CurrentList.Cells.FirstOrDefault(cell => Overseer.CanTouch(cell.Node.Get<HitBox>()))],
        [() => ViewX_QQQuest.Instance.m_btnMain, () => InFront<ViewTiny_Quest>(quest => quest.m_btnSkip), () => InFront<ViewTiny_Common>(box => box.m_btnA)],
        [() => ViewX_QQQuest.Instance.m_btnDaily, () => InFront<ViewTiny_DailyQuest>(day => day.m_board._listDailyItem.MinBy(row => row.Node.Name)!._reward)],
        [() => Spot.m_btnAch, () => InFront<ViewTiny_Achievement>(goals => goals.Cells.MinBy(cell => cell.Node.Name)!.receiveButton)],
        [() => Spot.m_btnChest, () => InFront<ViewTiny_Chest>(chests => chests.m_btnBuy10.m_btn)],
        [() => Spot.m_btnChest, () => InFront<ViewTiny_Chest>(chests => chests.m_btnBuy1.m_btn)],
        [() => Spot.m_btnViruZizoGift, PackButton],
        [() => Spot.m_btnFailedGift, PackButton],
        [() => Spot.m_btnMap, () => InFront<ViewTiny_Map>(map => map.maps[0].button), () => InFront<ViewTiny_PassStart>(place => place.m_goBookHand), JewelPlus, Ware],
        [() => Spot.m_btnAqua, FirstFish, () => FishFacts.SaleClick],
        [() => Spot.m_btnAqua, FirstFish, () => FishFacts.MoveToClick],
        [() => Spot.m_btnAqua, () => UISceneManager.IsInAqua ? Session.Strip.Cells[1].m_btnCell : null, () => InFront<ViewTiny_BuyAqua>(offer => offer.btnYes)],
        [() => Spot.m_btnChallenge, () => ViewTiny_Challenge.Instance.m_arrChallengePlaces[0].button, () => ViewTiny_ChallengeShow.Instance.m_btnPlaces],
        [() => Spot.m_btnMap, () => Gate("_Gate_Championship"), () => ViewTiny_Championshapes.Instance.Cells.FirstOrDefault()],
        [() => Spot.m_btnMap, () => Gate("_Gate_Christmas")],
        [() => Spot.m_btnMap, () => Gate("_Gate_Chip"), () => ViewTiny_Chip.Instance.str_jewel],
        [() => Spot.m_btnMap, () => InFront<ViewTiny_Map>(map => map.tutorBtn)],
        [() => Spot.m_btnSign, () => SingleView<ViewTiny_signIn>.Instance.m_btnSign],
        [() => Spot.m_btnMap, () => InFront<ViewTiny_Map>(map => map.maps[1].button), () => InFront<ViewTiny_PassStart>(place => place.m_btnGoScene)],
    ];

    static ViewTiny_Bag Bag => ViewTiny_Bag.Instance;
    static ViewInner_BagItemInfo Detail => Bag.m_BagItemDetailInfo;
    static ViewInner_InformaBar FishFacts => SingleView<ViewInner_InformaBar>.Instance;
    static ViewInner_InGameAction Spot => ViewInner_InGameAction.Instance;
    /// <summary>
    /// Three states count as one fight, so the loops that ask for it go on through braking and the
    /// warning about the line.
    /// </summary>
    static bool IsFighting => Session.Match is STATE_INGAME.Braking or STATE_INGAME.Fighting or STATE_INGAME.LineBreakingNoti;

    static Component JewelPlus() => Counter<JewelValue>();

    static Component? FirstFish() => UISceneManager.IsInAqua ? Session.TankList.Cells[0] : null;

    static Component? Gate(string text) => ViewTiny_Map.isShow ? ViewTiny_Map.Instance.GateButton(text) : null;

    /// <summary>
    /// Only the foremost pop-up counts: a screen covered by another gives null, and button is not
    /// run on the wrong type.
    /// </summary>
    static Component? InFront<T>(Func<T, Component> button) where T : IView_Tiny => OpenPopups.Top is T ? button((T)OpenPopups.Top) : null;

    /// <summary>
    /// Either shop may be in front after JewelPlus, so both are tried: the jewel packs, or else the
    /// pedlar's first ware.
    /// </summary>
    static Component? Ware() =>
        OpenPopups.Top is ViewTiny_BuyJewel shop ? shop.m_packs[0].bgBtn : InFront<ViewTiny_LimitShop>(pedlar => pedlar.m_listNomalItem[0].m_btnPrice);

    static Component? PackButton() => InFront<PackPopup>(pack => pack.m_btnBuy);

    /// <summary>Mostly does what a cast under way asks for. False leaves the move to chance.</summary>
    bool Angle()
    {
        // This tap does not end the method: the next check looks at the pop-ups afresh, so the new
        // attempt can go on at once if the screen has closed.
        if (OpenPopups.Top is ViewInGame_FailV2 loss && OneIn(4))
            Tap(loss.m_btnAgain.col);
        if (OpenPopups.Top != null || OneIn(3))
            return false;
        // The range below leans on the order of STATE_INGAME: whatever stands from Casting to
        // Hooking is treated as waiting for a bite.
        if (IsFighting)
            Reel();
        else if (Session.Match is >= STATE_INGAME.Casting and <= STATE_INGAME.Hooking)
            AwaitBite();
        else
            return false;
        return true;
    }

    void Follow(Func<Component?>[] route)
    {
        if (TUI_WorldSphere.sm_bTutorial)
            return;
        GoHome(thenAim: false);
        foreach (var next in route)
        {
            // The button is looked up only now, because its screen may not have existed before the
            // previous tap.
            var button = next();
            var box = button == null ? null : button.Node.GetBelow<HitBox>();
            if (box == null || !Overseer.CanTouch(box))
                return;
            Tap(box);
            Wait(Settle * 1.5f);
            AwaitFreeInput();
            // A quest giver may have stepped in.
            if (OpenPopups.Top is ViewTiny_Quest || (OpenPopups.Top == null && !UISceneManager.IsInAqua))
                return;
        }
        // Reached only when no step has stopped the route.
        if (OneIn(3))
            LeanOnEnter();
    }

    void GoFishing()
    {
        // staysInMode keeps it from leaving another mode, such as a championship, so that casts
        // are made there too.
        if (!TUI_WorldSphere.sm_bTutorial)
            GoHome(thenAim: false, staysInMode: true);
        for (int press = 0; press < 2; press++)
        {
            AwaitFreeInput();
            Note("tap the reel");
            Tap(Session.ReelButton);
            Wait(dice.NextSingle());
        }
    }

    /// <summary>Keys and litter are too rare to be left to the lake. In a lesson only its own fish bites.</summary>
    void AwaitBite()
    {
        Wait(1);
        if (Session.Match != STATE_INGAME.Waiting || !OneIn(12) || TUI_WorldSphere.sm_bTutorial || UserInfo.m_lastFishRes is not { } reply)
            return;
        // The draw is kept to rows whose m_iLandingType is not 1, and a place without them keeps
        // its fish. Otherwise the id in the stored reply is overwritten while the match still
        // waits for the bite.
        var things = MapInfo.CurPlace.m_fishes.FindAll(row => GameData.GetFish(row.m_strFishID).m_iLandingType != 1);
        if (things.Count > 0)
            Note("bites: " + (reply.m_strFishID = Pick(things).m_strFishID));
    }

    void Reel()
    {
        Note("reel");
        // One time in three it begins carelessly: for up to 8 seconds the reel is either held or
        // left alone, so that the tension can run to an extreme.
        if (OneIn(3))
        {
            if (OneIn(2))
                Press(Session.ReelButton);
            Wait(8 * dice.NextSingle());
        }
        // Between 30 and 299 steps, cut short when the fight ends. A fight that outlasts them can
        // be taken up again by a later Angle.
        for (int left = dice.Next(30, 300); left > 0 && IsFighting; left--)
        {
            if (EquipInfo.m_fCurTensRate < HoldBelow)
                Press(Session.ReelButton);
            else if (EquipInfo.m_fCurTensRate > LetGoAbove)
                Pointer.Release();
            Step();
        }
        // A child's fights are seldom won, and what follows a catch must be played too.
        if (Session.Match == STATE_INGAME.Fighting && OneIn(3))
            TargetFishInfo.m_fVirDist = FishDefData.LandingDistance;
        // The loop can end with the button still down, and the next move would then start with it
        // held.
        Release();
    }

    void GoHome() => GoHome(thenAim: true);

    /// <summary>By Escape and by buttons that can be seen. At the spot everything must be in its place, and the reel must answer.</summary>
    void GoHome(bool thenAim, bool staysInMode = false)
    {
        Note("homewards");
        double began = overseer.Seconds;
        // The calm must be unbroken: false, false, true sets the count back to 0, and three more
        // are needed. Without the aim one is enough.
        for (int calm = 0; calm < (thenAim ? 3 : 1); calm = StepBack(staysInMode) ? 0 : calm + 1)
        {
            Assert.True(overseer.Seconds - began < LongestWayHome, "There is no way back to the spot.");
            Wait(thenAim ? Settle : Settle / 4);
            AwaitFreeInput();
        }
        if (!thenAim)
            return;
        overseer.LookAtSpot();
        Note("tap the reel");
        Tap(Session.ReelButton);
        Wait(Settle / 4);
        // The tap must show a result: a cast, told by the active return button, or else a pop-up
        // or a reminder.
        Assert.True(Spot.m_btnReturn.Node.Active || OpenPopups.Top != null || CommonUIReminder.m_Obj != null, "The reel neither casts nor tells why not.");
    }

    /// <summary>They can be left only at rest, so a cast is played to its end.</summary>
    void LeaveLessons()
    {
        if (OpenPopups.Top is ViewTiny_Common question)
            TapCalmly(question.m_btnAquaB.col);
        else if (IsFighting)
            HoldOn();
        else if (Session.Match == STATE_INGAME.Landing)
            Strike(Key.Enter);
        else
            Strike(Spot.IsAtRest ? Key.Escape : Key.Space);
    }

    /// <summary>Its usual reeling never makes the line as taut as the lessons ask.</summary>
    void HoldOn()
    {
        Note("hold on");
        // Step stands in the loop's head, so a frame passes after each press or release. If the
        // time limit ends the loop, GoHome, which began earlier, fails at its own next check.
        for (double began = overseer.Seconds; IsFighting && overseer.Seconds - began < LongestWayHome; Step())
            if (ProtectPlayer3.IsShown && ProtectPlayer3.Instance.m_leftOrRight == LeftOrRight.Right)
                Pointer.Release();
            else
                Press(Session.ReelButton);
        Release();
    }

    /// <summary>What answers for good does not listen to a hurried hand.</summary>
    void TapCalmly(HitBox box)
    {
        Wait(Settle);
        Tap(box);
    }

    /// <returns>False when it stands at the spot, and nothing is about to open.</returns>
    bool StepBack(bool staysInMode)
    {
        // A lesson answers true whatever was done, so no calm is counted until it has been left.
        if (TUI_WorldSphere.sm_bTutorial)
        {
            LeaveLessons();
            return true;
        }
        var screen = Endings.Catch;
        // The pop-up in front decides which buttons lead on. A ViewTiny_Common gets its own only
        // while the clock stands still; otherwise, and with no pop-up at all, the buttons of the
        // catch are tried.
        Component?[] ways = OpenPopups.Top switch
        {
            ViewTiny_GuideInGame guide => [guide.m_btnCell],
            ViewTiny_CDKShow rewards => [rewards.m_sure],
            ViewTiny_GamePause pause => [pause.m_btnStop],
            ViewTiny_Common box when Clock.Scale == 0 => [box.m_btnAquaB],
            _ => [screen.m_hitDrop, screen.m_btnSell, screen.m_btnChampionshapesNext, screen.m_btnRelease, screen.m_btnTake, screen.m_btnNextForTut],
        };
        // The order of ways is the order of preference, and the first that can be touched is
        // tapped. Failing that, Escape serves while a pop-up is open, while the spot is not at
        // rest, or in another mode that is not to be kept.
        if (ways.Select(way => way!.Node.Get<HitBox>()).FirstOrDefault(Overseer.CanTouch) is var button && button != null)
            TapCalmly(button);
        else if (OpenPopups.Top != null || !Spot.IsAtRest || TUI_WorldSphere.InOtherMode && !staysInMode)
            Strike(Key.Escape);
        else
            return CommonUIReminder.m_Obj != null;
        return true;
    }
}
