/*
 * Puts the running window through real mouse, keyboard and window-manager events, then compares
 * the game's state with what a player should see. Handle does most of it at the spot and in one
 * long fight; the acts after it change the clock, put the process to sleep and end it by signal.
 * Input goes out through RealHand or xdotool, and nothing is checked until an Await has seen it
 * arrive. Acts follow one another on one save, so a coin added at the end of one is a matter for
 * the next start.
 */
using System.Diagnostics;
using static Angling;
using static Playthrough;

/// <summary>What players do to a window: mouse and keys, its size, other windows, every way to end it, and the computer's clock.</summary>
public static class AtTheWindow
{
    /// <summary>
    /// Rename types this with one character more and takes that back with Backspace, so the field
    /// has to count characters and not bytes.
    /// </summary>
    const string NewName = "湖边小鹿";

    /// <summary>
    /// The third act's body is a failure by design: EndWhileLoading has to close the game before
    /// the start is over, so reaching the body means the signal was missed. The empty last act
    /// gives the coin from ReturnToThePast a next start.
    /// </summary>
    public static readonly Playthrough Script = new("window", "angler", "zh",
        new Act(Handle) { WhileLoading = LeaveAndReturn },
        new Act(PlayInRealTime) { HasSoundCard = true },
        new Act(_ => Expect(false, "the end during the start")) { WhileLoading = EndWhileLoading },
        new Act(ReturnToThePast) { HasSoundCard = true, EndsWithScreen = true },
        new Act(_ => { }))
    { IsAboutTheWindow = true };

    /// <summary>Sizes of the window, and of the picture in it.</summary>
    static readonly (int Width, int Height, int PictureWidth, int PictureHeight)[] sizes =
        [(360, 640, 360, 640), (1280, 720, 405, 720), (450, 1200, 450, 800), (1080, 1920, 1080, 1920), (540, 960, 540, 960)];

    static ViewInner_InGameAction Spot => ViewInner_InGameAction.Instance;
    static bool IsReeling => InGameUICtrl.GetCtrl_Main.m_bReelBtnDn;

    /// <summary>
    /// The cast throws when the session has another kind of hand, so what calls this can run only
    /// in a play-through driven by a RealHand.
    /// </summary>
    static RealHand Real(this Session game) => (RealHand)game.Hand;

    /// <summary>
    /// The order matters: CastWithinAPicture hooks the one fish that UseTheKeys, ResizeWhileReeling
    /// and Interrupt all go on fighting, and the list, the name and the map button can be reached
    /// only before that.
    /// </summary>
    static void Handle(Session game)
    {
        game.Wait(1);
        ReleaseOutside(game);
        DragAList(game);
        Rename(game);
        StartTwice();
        // The last entry, 540x960, is the size that stays for the steps after the loop.
        foreach (var size in sizes)
        {
            Resize(game, size, "spot");
            game.Aim();
            game.Escape();
            game.Wait(1);
        }

        CastWithinAPicture(game);
        UseTheKeys(game);
        foreach (var size in sizes)
            ResizeWhileReeling(game, size);
        Interrupt(game, "other-window", () => VisitAnotherWindow(game));
        Interrupt(game, "minimised", () => MinimiseAWhile(game));
        FindACoin();
    }

    /// <summary>No save has seen it: it is there at the next start only if the way out saves.</summary>
    static void FindACoin() => Player.m_nGold++;

    /// <summary>
    /// A press on the map button that is let go left of the window must count as no tap, yet the
    /// release must still arrive, or the pointer would stay held.
    /// </summary>
    static void ReleaseOutside(Session game)
    {
        game.Press(Spot.m_btnMap);
        game.Move(new(-300, 0));
        Expect(Pointer.Position.X < 0);
        game.Release();
        game.Wait(1.5f);
        Expect(OpenPopups.Top == null && !Pointer.Held);
    }

    /// <summary>
    /// The drag has to scroll the list without choosing the row under the pointer, which is why
    /// goItemCache must still be null. The sideways move takes the pointer away from the list
    /// before the release.
    /// </summary>
    static void DragAList(Session game)
    {
        var list = game.OpenBag(BagViewItemType.Rod, BagViewType.Shop).CurrentList;
        game.Wait(1);
        var row = list.Cells.First().Node;
        float top = row.WorldPosition.Y;
        game.Press(new Vector2(0, -200));
        game.Move(new(0, 300));
        game.Move(new(500, 0));
        game.Release();
        game.Until(() => !list.m_scrollView.Moving);
        Expect(row.WorldPosition.Y > top && ViewTiny_Bag.Instance.goItemCache == null);

        // Taken once the list has come to rest, for otherwise leftover motion could pass for the
        // turn of the wheel.
        float dragged = row.WorldPosition.Y;
        game.Hand.MoveTo(Screen.FromUi(Vector2.Zero));
        // X reports one notch of the wheel upwards as button 4, so the rows must move down again.
        Xdotool.Run("click 4");
        AwaitStepping(game, () => row.WorldPosition.Y < dragged);
        game.Shoot("dragged");
        game.ReturnToSpot();
    }

    static void Rename(Session game)
    {
        game.TapAndSettle(ViewInner_CommonTop.Instance.m_btnAvatar);
        game.TapAndSettle(SingleView<ViewTiny_Setting>.Instance.m_btnModifyName);
        var popup = SingleView<ViewTiny_ModifyInfo>.Instance;
        var field = popup.m_strInput;
        game.Tap(field);
        while (field.Text != "")
            game.Strike(Key.Backspace);
        // Five characters go in and one Backspace leaves the four of NewName, which is what must
        // be stored.
        Xdotool.Type(NewName + "呀");
        AwaitStepping(game, () => field.Text == NewName + "呀");
        game.Strike(Key.Backspace);
        game.Shoot("typed");
        game.TapAndSettle(popup.m_btnOK);
        Expect(UserInfo.SetData.m_strName == NewName);
        game.ReturnToSpot();
    }

    /// <summary>
    /// A second copy has to give up by itself with exit code 1. It is started in English because
    /// the check looks for English words, whatever language this play-through uses.
    /// </summary>
    static void StartTwice()
    {
        var start = Program.Again(["--language", "en"]);
        start.RedirectStandardError = true;
        using var second = Process.Start(start)!;
        // Noted before Kill, so that a copy which had to be killed still fails the check.
        bool ended = second.WaitForExit(Desktop.Patience);
        second.Kill();
        Expect(ended && second.ExitCode == 1 && second.StandardError.ReadToEnd().Contains("already open"));
    }

    /// <summary>The main loop stands still while xdotool runs, so both press and release fall between two pictures.</summary>
    static void CastWithinAPicture(Session game)
    {
        game.Wait(1);
        // Moving and clicking go out in a single xdotool run; two runs could let a picture fall
        // between them.
        Xdotool.Run(game.Real().Way(Screen.FromUi(Session.ReelButton)) + " click 1");
        game.Real().Await(() => Pointer.IsChanging);
        game.Until(() => !Spot.IsAtRest && !ViewMask.IsLock, seconds: 1);
        game.Wait(1);
        Xdotool.Run("key space");
        game.Real().Await(() => Keys.IsChanging);
        game.Until(() => Session.Match == STATE_INGAME.Casting, seconds: 3);
        // The bite comes while another window has the focus, so the pause must be up on the way
        // back, and GoOnFishing relies on finding it.
        using (var other = OpenAnotherWindow(game))
        {
            game.Bite(EasyFish);
            other.Kill();
        }
        ComeBack(game);
        GoOnFishing(game);
        // It must stay on the hook through all that follows.
        game.Tame();
        // No fish darts while the power skill is armed.
        FishCtrl.s_facCurr._fRageAddSpeed = FightingInfo.m_fCurStunDMG = 0;
        PlayTheFish(game, () => EquipInfo.m_fCurTensRate is > 0.45f and < 0.6f);
    }

    /// <summary>Reels in and lets go until the condition holds. The fish is kept away from the boat.</summary>
    static void PlayTheFish(Session game, Func<bool> until)
    {
        const float distance = 40;
        game.Fight(until: () =>
        {
            // Written at each check of the condition, so that reeling cannot add up to a landing
            // however long the condition takes.
            TargetFishInfo.m_fVirDist = distance;
            return until();
        });
        Expect(Session.Match == STATE_INGAME.Fighting, $"a fight, not {Session.Match} ({TargetFishInfo.m_lastLineBreakWhy})");
    }

    static void UseTheKeys(Session game)
    {
        // Hold only sends the key; the two steps after it let the game take the event in before
        // the reel is looked at.
        game.Real().Hold(Key.Space, down: true);
        game.Step(2);
        Expect(IsReeling);
        game.Real().Hold(Key.Space, down: false);
        game.Step(2);
        Expect(!IsReeling);

        // Jumps are allowed only until one opens the time for a swipe, and are then forbidden
        // again so that no second one disturbs the later checks.
        TargetFishInfo.m_bAllowFishJump = FishCtrl.s_facCurr._bJumpCtrl = true;
        PlayTheFish(game, () => InGameInfo.m_bInDragTime);
        TargetFishInfo.m_bAllowFishJump = FishCtrl.s_facCurr._bJumpCtrl = false;
        // The arrow must point the way the fish moves, as a swipe would.
        game.Strike(TargetFishInfo.m_bMoveRight ? Key.Right : Key.Left);
        Expect(InGameInfo.m_bUseDargOk);

        var gauge = InGameUICtrl.GetCtrl_Tension;
        PlayTheFish(game, () => !InGameInfo.m_bUseDargOk);
        // Gives back the rage speed that CastWithinAPicture had set to zero.
        FishCtrl.s_facCurr._fRageAddSpeed = 1;
        gauge.DizzyDamage(1000);
        PlayTheFish(game, () => gauge.GetDizzyState() == POWER_STATE.WaitForUnlock);
        game.Strike(Key.Up);
        game.Until(() => gauge.IsStunActive, seconds: 0.5f);
        game.Shoot("stunned");
        PlayTheFish(game, () => !InGameInfo.m_bUseStunOk);
    }

    /// <summary>
    /// Waits for the size of the picture, which keeps to 9:16 and so may differ from the window's.
    /// In 1280x720 the height decides and the width is 720 * 9 / 16 = 405; in 450x1200 the width
    /// decides and the height is 450 * 16 / 9 = 800.
    /// </summary>
    static void Resize(Session game, (int Width, int Height, int PictureWidth, int PictureHeight) size, string shot)
    {
        game.Real().Frame.Resize(size.Width, size.Height);
        game.Real().Await(() => Screen.Width == size.PictureWidth && Screen.Height == size.PictureHeight);
        game.Shoot($"{shot}-{size.Width}x{size.Height}");
    }

    /// <summary>
    /// The button is pressed before the size changes and let go after, so a resize that drops the
    /// held pointer or ends the fight shows up at once.
    /// </summary>
    static void ResizeWhileReeling(Session game, (int, int, int, int) size)
    {
        HoldTheReel(game);
        Resize(game, size, "fight");
        Expect(IsReeling && Session.Match == STATE_INGAME.Fighting);
        game.Release();
    }

    /// <summary>Presses at a tension that leaves some time either way.</summary>
    static void HoldTheReel(Session game)
    {
        PlayTheFish(game, () => EquipInfo.m_fCurTensRate is > 0.45f and < 0.6f && !ViewMask.IsLock);
        game.Press(Session.ReelButton);
        Expect(IsReeling);
    }

    /// <summary>With the button held: the fight waits behind the pause, and goes on with the reel let go.</summary>
    static void Interrupt(Session game, string shot, Action goAway)
    {
        HoldTheReel(game);
        goAway();
        // Read after the return, since the fish may still swim until the pause falls. From here on
        // three seconds must not change it at all, hence the exact comparison.
        float distance = TargetFishInfo.m_fVirDist;
        // The real button has to come up before GoOnFishing can tap with it.
        game.Release();
        game.Wait(3);
        game.Shoot(shot);
        Expect(Clock.Scale == 0 && TargetFishInfo.m_fVirDist == distance);
        GoOnFishing(game);
        Expect(Session.Match == STATE_INGAME.Fighting && !IsReeling);
    }

    static void GoOnFishing(Session game)
    {
        game.Tap(game.Popup<ViewTiny_GamePause>().m_btnContinue);
        game.Until(() => OpenPopups.Top == null, seconds: 1);
        Expect(Clock.Scale == 1);
    }

    static void VisitAnotherWindow(Session game)
    {
        using var other = OpenAnotherWindow(game);
        other.Kill();
        ComeBack(game);
    }

    /// <summary>
    /// Returns only once the game has lost the focus. The caller owns the process and has to kill
    /// and dispose it. Output is redirected to keep the events xev prints out of the harness's own.
    /// </summary>
    static Process OpenAnotherWindow(Session game)
    {
        var other = Process.Start(new ProcessStartInfo("xev", "-name other -event property") { RedirectStandardOutput = true })!;
        _ = new XWindow("--name other");
        game.Real().Await(() => !Window.IsFocused);
        return other;
    }

    /// <summary>
    /// Two calls of Window.Frame while minimised must not advance Clock.Frame. The date is put back
    /// afterwards, so that the rest of the act runs as if no time had passed.
    /// </summary>
    static void MinimiseAWhile(Session game)
    {
        game.Real().Frame.Minimise();
        game.Real().Await(() => Window.IsMinimised);
        var (frame, date) = (Clock.Frame, Clock.Now);
        Window.Frame();
        Window.Frame();
        Expect(Clock.Frame == frame);
        Clock.Now = date;
        ComeBack(game);
    }

    /// <summary>
    /// Serves both ways of leaving, so it waits for the focus and for the end of being minimised.
    /// </summary>
    static void ComeBack(Session game)
    {
        game.Real().Frame.Activate();
        game.Real().Await(() => Window.IsFocused && !Window.IsMinimised);
    }

    /// <summary>
    /// Leaves twice during loading and once more as soon as the game scene is there, so that both
    /// states meet a lost window.
    /// </summary>
    static void LeaveAndReturn(Session game)
    {
        game.Step();
        MinimiseAWhile(game);
        game.Wait(1);
        VisitAnotherWindow(game);
        game.Shoot("start");
        game.Until(() => UISceneManager.IsInGame);
        MinimiseAWhile(game);
    }

    /// <summary>By the computer's own clock, which is then set back by more than a day. The computer sleeps before the bite, and the system ends it in the fight.</summary>
    static void PlayInRealTime(Session game)
    {
        // Signs are reversed in the Etc zones: this one is 14 hours ahead of UTC, and Etc/GMT+12
        // is 12 hours behind. The change goes back 26 hours, so the date falls at any time of day:
        // noon on the 10th becomes 10:00 on the 9th.
        SetTimeZone("Etc/GMT-14");
        game.Real().Live = true;
        game.Step();
        game.Real().Await(() => Speaker.Voices > 0);
        game.ReturnToSpot();

        var before = Clock.Now;
        SetTimeZone("Etc/GMT+12");
        game.Step();
        Expect(Clock.Now.Date < before.Date);
        game.ThrowAfter(1);
        game.Shoot("clock-set-back");
        Sleep(game, seconds: 3);
        game.Until(() => Clock.Scale == 0);
        game.Tap(game.Popup<ViewTiny_GamePause>().m_btnContinue);
        FindACoin();
        Terminate(game);
    }

    /// <summary>
    /// A stopped process cannot wake itself, so a shell sends STOP, waits, and sends CONT. The
    /// waiting loop below is frozen as well and sees the shell's end only after waking.
    /// </summary>
    static void Sleep(Session game, int seconds)
    {
        int id = Environment.ProcessId;
        using var alarm = Process.Start("sh", ["-c", $"kill -STOP {id}; sleep {seconds}; kill -CONT {id}"]);
        game.Real().Await(() => alarm.HasExited);
    }

    static void SetTimeZone(string zone)
    {
        Environment.SetEnvironmentVariable("TZ", zone);
        // .NET keeps the local zone once it has read it; without this the new TZ would go
        // unnoticed.
        TimeZoneInfo.ClearCachedData();
    }

    /// <summary>
    /// Half a second lets loading begin, but the signal must come before it is done, or the act's
    /// failing body would run.
    /// </summary>
    static void EndWhileLoading(Session game)
    {
        game.Wait(0.5f);
        Terminate(game);
    }

    static void Terminate(Session game)
    {
        Desktop.Terminate(Environment.ProcessId);
        game.Real().Await(() => Window.IsClosing);
    }

    /// <summary>The save was written by the real date, and this act plays on the harness's, which is long past.</summary>
    static void ReturnToThePast(Session game)
    {
        // The last save lies in the future here, so the time gone by is negative. It must neither
        // drain the energy nor lift it over the default.
        Expect(Player.m_nEnergy > 0 && Player.m_nEnergy <= UserInfo.DefaultEnergy);
        game.Wait(1);
        game.Shoot("in-the-past");
        game.CatchAFish();
        game.Sell();
        FindACoin();
    }

    /// <summary>For input that only a step shows. The game's time does not count, as the X server keeps its own.</summary>
    static void AwaitStepping(Session game, Func<bool> condition) => game.Real().Await(() =>
    {
        // The step comes before the look, so that each look sees input that has just been taken
        // in.
        game.Step();
        return condition();
    });
}
