/// <summary>The tanks, their screens and their pop-ups.</summary>
static class AquariumScenes
{
    /// <summary>
    /// Handed to Session.Stock as the time span of a batch. The reef scene stocks one batch with
    /// this and another with only 170 minutes, so that both sorts swim in one tank.
    /// </summary>
    static readonly TimeSpan Grown = TimeSpan.FromDays(30);

    /// <summary>Between them they hold each of the 140 kinds once.</summary>
    [PictureScene("tanks", EveryLanguage = false)]
    static void Tanks(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        // Count is read once, before the first tank is handed out, so the numbers run from 1 to
        // the count at the start. The spread into an array matters: the ids are walked twice
        // below, and a lazy query would call GiveLargestTank again on the second walk.
        string[] tanks = [.. Enumerable.Range(1, UserInfo.AquaData.m_ListData.Count).Select(Session.GiveLargestTank)];
        // Chunk cuts the list of kinds into groups of at most MostFish, and Zip gives the first
        // group to the first tank and so on. Zip stops at the shorter side, so kinds that find no
        // tank would be left out without an error.
        foreach (var (tank, kinds) in tanks.Zip(GameData.ListAquaFish.Chunk(TankId.MostFish)))
            Session.Stock(tank, kinds.Select(kind => kind.m_strFishID), Grown);
        // Has to come after the stocking, as it stamps only fish that are already in the lists.
        UserInfo.AquaData.m_ListData.ForEach(tank => tank.m_listAquaFish.ForEach(fish => fish.m_strUpdateDate = VemuUtil.GetDate8Now()));
        game.VisitAquarium();
        foreach (string tank in tanks)
        {
            game.EnterTank(tank);
            game.TapAndSettle(Session.Strip.m_btnFullScreen);
            game.Wait(12);
            // Named by the tank's number, which keeps the shots of this loop apart.
            studio.Shoot($"{TankId.Number(tank)}");
        }
    }

    [PictureScene("aquarium")]
    static void Screens(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        const string Reef = "Aq_0004_01";
        // The reef is bought first, because both calls of Stock and all the taps below address it
        // by this id.
        UserInfo.AquaData.BuyAqua(Reef);
        Session.BeginQuest("Q02005");
        Session.BeginQuest("Q04005");
        // 4 * i gives the kinds 04, 08 and 12. The next line takes the odd ones, 01 to 11, so the
        // nine fish are nine different kinds.
        Session.Stock(Reef, Enumerable.Range(1, 3).Select(i => $"Fish_02_03_{4 * i:00}"), Grown);
        Session.Stock(Reef, Enumerable.Range(0, 6).Select(i => $"Fish_02_03_{2 * i + 1:00}"), TimeSpan.FromMinutes(170));
        game.VisitAquarium();
        game.TapTank(Reef);
        // Taken before the wait, to catch the moment right after the tap; the shot without a name
        // follows once the wait is over.
        studio.Shoot("door");
        game.Wait(4);
        studio.Shoot();
        game.TapReadyFish();
        game.TapTank(Reef);
        studio.Shoot("buttons");

        game.Tap(Session.Strip.CellOf(Reef).m_btnExpand);
        Shoot<ViewTiny_BuyAqua>(game, studio, "enlarge");
        game.TapTank("Aq_0003_01");
        Shoot<ViewTiny_BuyAqua>(game, studio, "buy");
        var bar = game.LookAtFish(3);
        studio.Shoot("fish");
        game.Tap(bar.SaleClick);
        Shoot<ViewTiny_SaleFish>(game, studio, "sell");
        // Set by hand before the fish is looked at again, so that its sale pop-up opens with the
        // flag on. The earlier sale pop-up was closed by Escape, so the fish are still there to be
        // indexed.
        Data_AquaCur.Fishes[2].m_bForward = true;
        game.Tap(game.LookAtFish(2).SaleClick);
        Shoot<ViewTiny_SaleFish>(game, studio, "sell-grown");
        game.Tap(SingleView<ViewInner_InformaBar>.Instance.MoveToClick);
        Shoot<ViewTiny_MoveToOther>(game, studio, "move");
        game.Escape();
        game.Tap(SingleView<ViewInner_Btn>.Instance.btnSallAll);
        Shoot<ViewTiny_SaleAll>(game, studio, "sell-all");
    }

    [PictureScene("aquarium-full")]
    static void Full(Studio studio)
    {
        using var game = Session.Boot(place: MapInfo.Place1_1, language: studio.Language);
        // Twelve kinds go into the main tank before the reel is tapped; the pop-up that follows
        // depends on what the tank holds.
        Session.Stock(UserInfo.AquaData.m_strMainAquaID, GameData.ListAquaFish.Take(12).Select(kind => kind.m_strFishID));
        game.Wait(1);
        game.Tap(Session.ReelButton);
        var box = game.Popup<ViewTiny_Common>();
        studio.Shoot();
        game.Tap(box.m_btnAquaB);
        game.Wait(4);
        studio.Shoot("lesson");
        game.LeaveAquarium();

        // The gold is lowered only after the first round, so the same tap on the reel leads to the
        // "poor" picture. The pop-up is fetched anew, and this time m_btnA is tapped instead of
        // m_btnAquaB.
        Player.m_nGold = 1500;
        game.Wait(1);
        game.Tap(Session.ReelButton);
        box = game.Popup<ViewTiny_Common>();
        studio.Shoot("poor");
        game.Tap(box.m_btnA);
        game.Wait(4);
        studio.Shoot("sell");
    }

    /// <summary>One of every build, shown large.</summary>
    [PictureScene("aquarium-close-ups", EveryLanguage = false)]
    static void CloseUps(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        Session.FillMainTank(6);
        game.VisitAquarium();
        // The query is lazy: each fish is looked at and captured only when Sheet asks for its
        // entry. The look must stay before the capture, or a picture would carry the id of the
        // wrong fish.
        studio.Sheet("", Data_AquaCur.Fishes.Select((fish, slot) =>
        {
            game.LookAtFish(slot);
            return (fish.m_strFishID, Window.Capture());
        }), columns: 7, scale: 0.4f);
    }

    /// <summary>
    /// Expects that the tap before it has opened a pop-up of type T. Escape closes it without
    /// touching its buttons, so the caller goes on with the same gold and fish.
    /// </summary>
    static void Shoot<T>(Session game, Studio studio, string name) where T : IView_Tiny
    {
        game.Popup<T>();
        studio.Shoot(name);
        game.Escape();
        game.Wait(1);
    }
}
