/// <summary>The challenge, the championships and the chip, reached as a player reaches them.</summary>
static class CompeteScenes
{
    [PictureScene("challenge")]
    static void Challenge(Studio studio)
    {
        using var game = Session.Boot("rich", language: studio.Language);
        // Stage 0 gets Reset, 1 Complete and 2 FishThree. The scene opens them in this order, and
        // the same button leads to the reset question, to the prize and to the water.
        foreach (var (index, state) in ((FiveFishState[])[FiveFishState.Reset, FiveFishState.Complete, FiveFishState.FishThree]).Index())
            User.StateSaveChanllenge(index, state);
        game.Wait(1);
        studio.Shoot("spot");
        game.OpenChallenges();
        studio.Shoot("chapters");
        game.TapAndSettle(game.OpenStage(0).m_btnPlaces);
        studio.Shoot("reset");
        game.TapAndSettle(game.Popup<ViewTiny_ChallengeReset>().m_btnClose);
        game.TapAndSettle(ViewTiny_ChallengeShow.Instance.m_btnClose);
        game.TapAndSettle(game.OpenStage(1).m_btnPlaces);
        game.Wait(1.5f);
        studio.Shoot("prize");
        // Accepts the prize; the wait gives the screen time to come back before the next stage is
        // opened.
        game.TapAndSettle(game.Popup<ViewTiny_ChallengeReward>().m_btnSure);
        game.Wait(2);
        var panel = game.OpenStage(2);
        studio.Shoot("stage");
        game.TapAndSettle(panel.m_listChallengeRewardShow[3].m_btn);
        studio.Shoot("item");
        game.TapAndSettle(ViewTiny_ItemShow.Instance.m_btnClose);
        // Goes to the water for real, so the last shot shows the target at the spot.
        game.Depart(panel.m_btnPlaces);
        game.Wait(1);
        studio.Shoot("target");
    }

    [PictureScene("challenge-far")]
    static void FarChapters(Studio studio)
    {
        using var game = Session.Boot("rich", language: studio.Language);
        // Fills the whole first page, with stage 4 alone complete: its prize is the one collected
        // below, and stage 3 serves for the "tomorrow" shot.
        for (int index = 0; index < ViewTiny_Challenge.PlacesOnPage; index++)
            User.StateSaveChanllenge(index, index == 4 ? FiveFishState.Complete : FiveFishState.Reset);
        User.SaveAllResetTime(0, AllResetTime.NotTime);
        // Written together with the reset state and before the chapters are opened, so that they
        // are drawn with both.
        Player.m_strChallengeResetDate = VemuUtil.SafeDate8Seprate();
        var chapters = game.OpenChallenges();
        game.OpenStage(3);
        studio.Shoot("tomorrow");
        game.TapAndSettle(ViewTiny_ChallengeShow.Instance.m_btnClose);
        game.CollectPrize(game.OpenStage(4));
        // The hint moves, so the shot waits for its line to be a little over half full. A step
        // that jumps over this narrow range does not count, and the wait goes on.
        game.Until(() => chapters.m_PageTurnHand.Line.FillAmount is > 0.5f and < 0.6f);
        studio.Shoot("hint");
        game.TapAndSettle(chapters.m_btnNextPage);
        studio.Shoot("page");
        game.OpenStage(5);
        studio.Shoot("too-early");
        game.GoHome();
        // Called directly, at home, so the notice does not have to fall due.
        ViewTiny_ChallengeOpen.Instance.Init();
        game.Wait(1);
        studio.Shoot("notice");
    }

    [PictureScene("championship")]
    static void Championship(Studio studio)
    {
        using var game = Session.Boot("rich", new Edition { championshipLevel = 10 }, language: studio.Language);
        game.OpenMap();
        studio.Shoot("map");
        // Visited before the evening for the closed picture. After WaitForEvening the same gate
        // leads to a list that can be entered, so the two visits cannot change places.
        game.OpenGate<ViewTiny_Championshapes>("_Gate_Championship");
        studio.Shoot("closed");
        game.TapAndSettle(ViewInner_CommonTop.Instance.m_btnBack);
        Session.WaitForEvening();
        var list = game.OpenGate<ViewTiny_Championshapes>("_Gate_Championship");
        studio.Shoot("list");
        game.Depart(list.Cells[0].button);
        game.ReturnToSpot();
        // The callback sets the weight in the reply, so the fish is 31.5 on every run.
        game.Land("Fish_02_03_12", reply => reply.m_fFishWeight = 31.5f);
        game.Wait(1);
        studio.Shoot("catch");
        game.TakeCatch();
        studio.Shoot("spot");
        ViewTiny_ChampionshapeDetail.Instance.ShowDetail();
        game.Wait(1);
        studio.Shoot("rules");
        game.ReturnToSpot();
        // Sets the tries used to all that the event allows, so the next tap on the reel asks to
        // buy more. It needs currentData, which is why the event is entered first.
        Player.championshapeUsedTimes = ChampionshapesSaveDate.currentData!.times;
        game.Tap(Session.ReelButton);
        game.Wait(1);
        studio.Shoot("buy");
    }

    [PictureScene("chip")]
    static void Chip(Studio studio)
    {
        using var game = Session.Boot("rich", new Edition { championshipLevel = 10 }, language: studio.Language);
        // The points are set before the gate is opened, so that the chip's screen shows them.
        Player.championshapesIntegral = 1240;
        game.OpenMap();
        game.OpenGate<ViewTiny_Chip>("_Gate_Chip");
        studio.Shoot("screen");
        game.ReturnToSpot();
        var button = InGameUICtrl.GetCtrl_Main.chipBtn;
        game.TapAndSettle(button);
        studio.Shoot("ready");
        // Confirms the pop-up and arms the chip; the next tap on the same button acts on the armed
        // chip.
        game.TapAndSettle(ViewTiny_ChipUse.Instance.btn_sure);
        studio.Shoot("armed");
        game.TapAndSettle(button);
        // Moves the last use to two hours ago, after the taps that arm and use the chip. The tap
        // that follows then finds it resting, with part of the time gone.
        Player.chipLastUseTime = ChampionshapesDate.GetDateString(Clock.Now.AddHours(-2));
        game.TapAndSettle(button);
        studio.Shoot("resting");
        game.ReturnToSpot();
        var notice = ViewTiny_ChampionshapsOpen.Instance;
        notice.Init();
        game.Wait(1);
        studio.Shoot("notice");
        // The notice of the championships leads on to the one of the chip, so the second is
        // reached by a tap and not called up.
        game.TapAndSettle(notice.m_btnGo);
        game.Popup<ViewTiny_ChipOpen>();
        studio.Shoot("chip-notice");
    }
}
