/// <summary>The winter night, the Christmas feast, the list of activities and the points widget.</summary>
static class SeasonScenes
{
    [PictureScene("new-year", EveryLanguage = false)]
    static void NewYear(Studio studio)
    {
        // The last place of the journey, where the theme is expected to run already.
        using var game = Session.Boot("rich", place: MapInfo.Journey[^1]);
        Session.EndQuests();
        game.ClosePopups();
        List<(string, Texture)> cells = [("spot", studio.Capture())];
        // Runs the tower's time out, so that it is gone by the next picture.
        ChristmasThemeCtrl.Instance.m_CTModel.timer = 0;
        // Hook, DrawIn and AwaitCatch split a catch into stages, which leaves room for a picture
        // in between.
        game.Hook();
        game.Wait(0.5f);
        cells.Add(("without the tower", studio.Capture()));
        game.DrawIn();
        game.AwaitCatch();
        cells.Add(("catch", studio.Capture()));
        // As many columns as cells, so the pictures stand in one row at full size.
        studio.Sheet("", cells, cells.Count, 1);
    }

    [PictureScene("christmas")]
    static void Christmas(Studio studio)
    {
        using var game = Session.Boot("angler", place: MapInfo.Place1_1, language: studio.Language);
        game.ClosePopups();
        // Christmas is opened before the map, so that the map is drawn with it; the feast at the
        // spot is started separately below.
        Session.OpenChristmas();
        game.OpenMap();
        studio.Shoot("map");
        game.ReturnToSpot();
        game.StartChristmas();
        // Santa Claus moves across the scene, so the wait is for his position and not for a fixed
        // time, with a limit of 60 seconds. His node must exist by then.
        game.Until(() => ChristmasThemeCtrl.Instance.m_CTModel.SantaClaus.Node!.Position.X > -0.6f, seconds: 60);
        studio.Shoot("spot");
        game.TapAndSettle(ViewX_QQQuest.Instance.m_btnChristmas);
        studio.Shoot("rules");
        game.Escape();
        game.Wait(1);
        game.Hook(Angling.EasyFish);
        // The button is held down through the picture and let go before DrawIn takes over the
        // fight.
        game.Press(Session.ReelButton);
        game.Wait(0.2f);
        studio.Shoot("reel");
        game.Release();
        game.DrawIn();
        game.AwaitCatch();
        studio.Shoot("catch");
    }

    [PictureScene("points")]
    static void Points(Studio studio)
    {
        using var partners = Partners.Start("online");
        using var game = Session.Boot(null, partners, place: MapInfo.Place1_1, language: studio.Language);
        game.ClosePopups();
        // The account is filled before the widget is opened, so its first picture already has
        // these amounts.
        game.FillPointsAccount(gold: 12800, points: 2, credit: 12.5m);
        game.TapAndSettle(InGameUICtrl.InGameAction.m_btnBill);
        studio.Shoot("collecting");
        game.Hook(Angling.EasyFish);
        game.DrawIn();
        // The star appears at some point after the catch, so its appearance is awaited and the 0.9
        // seconds count from there.
        game.Until(() => InGameUICtrl.InGameAction.billStar.Active);
        game.Wait(0.9f);
        studio.Shoot("catch");
    }

    [PictureScene("activities")]
    static void Activities(Studio studio)
    {
        using var game = Session.Boot("angler", place: MapInfo.Place1_1, language: studio.Language);
        game.ClosePopups();
        (string Icon, string Title, string Content)[] news =
        [
            ("art/red-cap", "_Gate_Christmas", "_Points_Collect"), ("icons/jewel", "_Offer_Grand", "Gift_Activity_Content"),
            ("icons/challenge", "_Spot_Challenge", "Fish_91_01_14_BookDesc"), ("icons/fishbook", "_FishBool_Title", "Fish_91_01_10_BookDesc"),
            ("icons/sun", "_Offer_Summer", "Gift_Activity_Content"),
        ];
        game.OpenActivities([.. news.Select((entry, index) =>
        {
            var data = Session.RunningActivity(ActivityItem.Nowhere);
            (data.picturename, data.title, data.content) = (entry.Icon, LocalizationFish.Get(entry.Title), LocalizationFish.Get(entry.Content));
            // Spreads the three statuses over the five entries: they come out as 2, 3, 1, 2 and 3.
            data.status = 1 + (index + 1) % 3;
            return data;
        })]);
        studio.Shoot();
    }
}
