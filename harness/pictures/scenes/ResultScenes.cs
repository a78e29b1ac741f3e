/// <summary>How a cast ends, and what may follow it.</summary>
static class ResultScenes
{
    const string Bluegill = "Fish_01_01_06", Koi = "Fish_01_01_11";

    [PictureScene("catch")]
    static void Catch(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        // Emptied so that no earlier catch stands against this one.
        Player.m_listRecord.Clear();
        // Prize rewrites the reply that describes the fish, while the last callback sets the marks
        // on the fish itself.
        game.Land(Bluegill, Prize, () => TargetFishInfo.m_bBig = TargetFishInfo.m_bSpecial = true);
        game.Wait(0.2f);
        studio.Shoot();

        static void Prize(ResData_TryFish fish) => (fish.m_iFishGrade, fish.m_fFishWeight, fish.m_iRewardExp, fish.m_iRewardGold) = (5, 1.18f, 64, 420);
    }

    /// <summary>The longest figures that the card must hold.</summary>
    [PictureScene("catch-giant")]
    static void Giant(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place2_1, language: studio.Language);
        game.Land("Fish_02_01_14", fish => (fish.m_fFishWeight, fish.m_iRewardExp, fish.m_iRewardGold) = (780_000, 88_888, 188_888));
        game.Wait(0.2f);
        studio.Shoot();
    }

    /// <summary>From the flash to the next cast, with every stamp that one fish can earn.</summary>
    [PictureScene("catch-strip", EveryLanguage = false)]
    static void CatchStrip(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place2_1, language: studio.Language);
        Player.m_listRecord.Clear();
        // The film starts straight after Lift, with no wait between, so that the first moments are
        // on it.
        game.Lift("Fish_02_01_14", fish => fish.m_iFishGrade = 6, () => TargetFishInfo.m_bBoss = TargetFishInfo.m_bBig = TargetFishInfo.m_bSpecial = true);
        var cells = new List<(string, Texture)>();
        // The gaps add up to pictures at 0.1, 0.25, 0.4, 0.75, 1.35 and 2.55 seconds.
        Film("", 0.1f, 0.15f, 0.15f, 0.35f, 0.6f, 1.2f);
        game.Tap(Endings.Catch.m_btnSell);
        // Six gaps again, so the sale fills the second row of the six-column sheet. Its captions
        // count from the sale and end at 1.95 seconds.
        Film("sold ", 0.1f, 0.3f, 0.6f, 0.6f, 0.25f, 0.1f);
        studio.Sheet("", cells, columns: 6, scale: 0.4f);

        void Film(string caption, params float[] waits)
        {
            // Taken anew on each call, so the captions give the time since that part of the film
            // began.
            double began = Clock.Time;
            // Not proofread: texts slide in and out.
            foreach (float wait in waits)
            {
                game.Wait(wait);
                cells.Add(($"{caption}{Clock.Time - began:0.00} s", Window.Capture()));
            }
        }
    }

    [PictureScene("catch-litter")]
    static void Litter(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        game.Land("painEgg_01_01");
        // This tap goes to a point on the screen; the later one goes to a named target, after the
        // first picture.
        game.Tap(new Vector2(0, -476));
        game.Wait(1);
        studio.Shoot();
        game.Tap(Endings.Catch.m_hitDrop);
        game.Wait(2);
        studio.Shoot("prize");
    }

    [PictureScene("catch-key")]
    static void KeyAtNight(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        // The hour must not move by itself, or the two changes below could end somewhere other
        // than night.
        SceneEnvCtrlV2.Instance.m_bAutoSwitch = false;
        PlaceScenes.NextHour(studio);
        PlaceScenes.NextHour(studio);
        game.Land("Key_01_01_02");
        game.Wait(0.5f);
        studio.Shoot();
    }

    [PictureScene("lost")]
    static void Lost(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        game.Lose(Koi, fish => fish.m_iFishGrade = 4);
        studio.Shoot();
    }

    [PictureScene("lost-causes")]
    static void LostCauses(Studio studio)
    {
        // The first two cases use the same player and differ in the title; the third shares the
        // second's title but has a weaker player.
        foreach (var (name, player, cause) in new[] { ("slack", "rich", "01"), ("length", "rich", "02"), ("weak", "trader", "02") })
        {
            using var game = Session.Boot(player, place: MapInfo.Place2_1, language: studio.Language);
            game.Lose("Fish_02_01_01");
            // The loss itself is the same in each case, so the title's sprite is chosen by hand:
            // cause 01 gives diaoyu_jieguo01. It replaces whatever the loss had put there.
            Endings.Loss.SetTitleSp("diaoyu_jieguo" + cause);
            Endings.Loss.Shit();
            game.Wait(1);
            studio.Shoot(name);
        }
    }

    [PictureScene("lost-shapes", EveryLanguage = false)]
    static void LostShapes(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        var cells = new List<(string, Texture)>();
        string[] shapes = [Bluegill, "Fish_01_01_14", "Fish_02_01_14", "Fish_03_03_12", "Key_01_01_01", "painEgg_01_01", "painEgg_02_01", "painEgg_05_01"];
        foreach (string id in shapes)
        {
            game.Lose(id);
            cells.Add((id, studio.Capture()));
            // The loss has to be left, and the spot needs a second, before the next fish can be
            // lost in the same session.
            game.Escape();
            game.Wait(1);
        }
        studio.Sheet("", cells, columns: 4, scale: 0.5f);
    }

    [PictureScene("level-up")]
    static void LevelUp(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        // Adds exactly what is missing: if the next level starts at 500 and the player has 420,
        // this gives 80.
        MsgManager.Instance.AddExp(GameData.GetMinExp(Player.m_nLevel + 1) - Player.m_iExp);
        // Waits for the view to be running and not merely present, then half a second more before
        // the picture.
        game.Until(() => SingleView<ViewTiny_LevelUp>.IsLifeOn(needRunning: true));
        game.Wait(0.5f);
        studio.Shoot();
    }

    [PictureScene("energy-shop")]
    static void EnergyShop(Studio studio)
    {
        using var game = Session.Boot("rich", place: MapInfo.Place1_1, language: studio.Language);
        game.OpenShop<EnergyValue, ViewTiny_BuyCharge>();
        studio.Shoot();
        game.ReturnToSpot();
        // The daily quests are pushed to 1000 between two openings of the same shop, so that it is
        // shot before and after they are fulfilled.
        RenwuSystemManager.Instance.GetQuestList_CurrDaily()!.ForEach(quest => quest.Progress = 1000);
        game.OpenShop<EnergyValue, ViewTiny_BuyCharge>();
        studio.Shoot("waits");
    }

    [PictureScene("guard-ends")]
    static void GuardEnds(Studio studio)
    {
        using var game = Session.Boot(language: studio.Language);
        // The view is opened directly, so no guard has to run out first.
        SingleView<ViewTiny_TutComplete>.Instance.ShowProtect3End();
        game.Wait(1);
        studio.Shoot();
    }
}
