/// <summary>The fishing spot, as a player some days in and a new one find it.</summary>
static class SpotScenes
{
    [PictureScene("spot")]
    static void Spot(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        game.Wait(1);
        studio.Shoot();
    }

    /// <summary>The buttons that lead to what quests want, and to a use for a voucher.</summary>
    [PictureScene("spot-marks")]
    static void Marks(Studio studio)
    {
        using var game = Session.Boot("master", place: MapInfo.Place1_2, language: studio.Language);
        game.Wait(1);
        // The voucher runs out one day after the game's own clock, so it is still valid when shot.
        User._NewCouponData("Coupon_upgrade_0001", VemuUtil.DateToStr(Clock.Now.AddDays(1)), CouponType.Coupon_Upgrade, "5");
        // Ending the quests first keeps their marks out of the voucher's picture; three are then
        // begun for the second.
        Session.EndQuests();
        studio.Shoot("voucher");
        foreach (string quest in (string[])["Q01007", "Q02005", "Q07005"])
            Session.BeginQuest(quest);
        studio.Shoot("quests");
    }

    [PictureScene("spot-beta")]
    static void Beta(Studio studio)
    {
        using var game = Session.Boot("angler", new Edition { name = "beta", beta = true }, language: studio.Language);
        game.ClosePopups();
        game.TapAndSettle(ViewInner_InGameAction.Instance.m_btnTestSound);
        studio.Shoot();
        game.Hook();
        // Fights only until two seconds have been counted, so that the picture falls in the middle
        // of the fight.
        game.Fight(until: () => TargetFishInfo.m_fCurrTime_Fighting > 2);
        studio.Shoot("fight");
    }

    [PictureScene("spot-first-day")]
    static void FirstDay(Studio studio)
    {
        // No player is named, so the session starts as a new one.
        using var game = Session.Boot(language: studio.Language);
        game.Wait(1);
        studio.Shoot();
        // At the bare spot this brings up the question about quitting, which must be closed again
        // before a fish can be hooked.
        game.Escape();
        game.Wait(1);
        studio.Shoot("quit");
        game.ClosePopups();
        game.Hook();
        studio.Shoot("guarded");
    }

    /// <summary>Rod, boat and panel together, by day and by night.</summary>
    [PictureScene("spot-everywhere", EveryLanguage = false)]
    static void Everywhere(Studio studio)
    {
        List<(string, Texture)> days = [], nights = [];
        foreach (string place in MapInfo.Journey)
        {
            // Declared inside the loop, so each place's session ends before the next one boots.
            using var game = Session.Boot("master", place: place);
            game.Wait(2);
            days.Add((place, studio.Capture()));
            // Switched off only after the day picture, so that the two changes below are the only
            // ones on the way to night.
            SceneEnvCtrlV2.Instance.m_bAutoSwitch = false;
            PlaceScenes.NextHour(studio);
            PlaceScenes.NextHour(studio);
            nights.Add((place, studio.Capture()));
        }
        // Both lists were filled in the same order, so a place has the same cell on both sheets.
        studio.Sheet("day", days, columns: 5, scale: 0.5f);
        studio.Sheet("night", nights, columns: 5, scale: 0.5f);
    }

    /// <summary>Spot, bag and fight in a small window and a large one.</summary>
    [PictureScene("window-sizes")]
    static void Sizes(Studio studio)
    {
        foreach (var (width, height) in new[] { (360, 640), (1080, 1920) })
        {
            // The window is resized before the session boots, so the game lays itself out in the
            // new size from the start.
            Window.Resize(width, height);
            using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
            // The new size does not have to arrive at once, so steps are run until the screen
            // reports it.
            while (Screen.Width != width)
                Window.Step();
            game.Wait(1);
            // The captures are kept until the fight is reached, because the three go side by side
            // on one sheet named by the width.
            var spot = studio.Capture();
            game.OpenBag();
            game.OpenRow("Rod_0010_01");
            var bag = studio.Capture();
            // The bag must be closed and the spot back before a fish can be hooked.
            game.Escape();
            game.Wait(2);
            game.Hook();
            game.Wait(0.5f);
            studio.Sheet($"{width}", [("spot", spot), ("bag", bag), ("fight", studio.Capture())], columns: 3);
        }
    }

    [PictureScene("spot-night", EveryLanguage = false)]
    static void Night(Studio studio)
    {
        using var game = Session.Boot("rich", language: studio.Language);
        // The bait on the hook is used up before the restart, so the game comes back without it.
        // The player must have bait equipped for the lookup to succeed.
        User.GetProp(Player.m_EquipOnEquip.m_nBaitUID)!.m_nCount = 0;
        // No hour is switched by hand in this scene: the seven minutes away and the wait that
        // follows bring it to the hour that is shot.
        game.Restart(away: TimeSpan.FromMinutes(7));
        game.Wait(30);
        studio.Shoot();
        // Tapped after the first picture, so that the same spot is seen with the buttons unfolded
        // and folded.
        game.Tap(ViewInner_InGameAction.Instance.m_btnRight);
        game.Wait(1);
        studio.Shoot("folded");
    }
}
