/// <summary>The fish in the water.</summary>
public sealed class SwimmingTests : IDisposable
{
    const string Carp = "Fish_01_01_02";

    /// <summary>
    /// xUnit makes a new instance of the class for each test, so every test boots its own session
    /// and Dispose ends it afterwards.
    /// </summary>
    readonly Session game = Session.Boot("rich");

    /// <summary>
    /// Read anew at each use, so after a restart it follows whatever save is then loaded.
    /// </summary>
    static string Main => UserInfo.AquaData.m_strMainAquaID;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Every_kind_stays_upright_behind_the_glass_and_gets_about()
    {
        game.VisitAquarium();
        // The last chunk may hold fewer than MostFish kinds, so the counts below go by
        // kinds.Length.
        foreach (var kinds in GameData.ListAquaFish.Chunk(TankId.MostFish))
        {
            // Emptied before stocking, or the fish of the chunk before would stay and the count
            // below would be too high.
            Data_AquaCur.Fishes.Clear();
            Session.Stock(Main, kinds.Select(kind => kind.m_strFishID), TimeSpan.FromDays(30));
            Reload();
            Assert.Equal(kinds.Length, Session.Swimmers.Count);
            // Keyed by the swimmers themselves, so it must be built after Reload; a swimmer that
            // joined later would not be watched.
            var seen = Session.Swimmers.ToDictionary(fish => fish, _ => new List<float>());
            for (int look = 0; look < 80; look++)
            {
                // Eighty waits of 0.4 come to 32 in all, with a tap at every tenth look, eight
                // taps per chunk.
                game.Wait(0.4f);
                // Frightened ones too.
                if (look % 10 == 0)
                    game.Tap(Session.Swimmers.ElementAt(look % kinds.Length).OnScreen with { X = -100 });
                foreach (var (fish, across) in seen)
                {
                    across.Add(fish.OnScreen.X);
                    // For a unit vector, an up of more than 0.8 allows a lean of about 37 degrees.
                    // The bounds are checked at every look, so one slip between taps is enough to
                    // fail.
                    Assert.True(fish.OnScreen is { X: > -300 and < 300, Y: > -380 and < 500 } && fish.Node.Up.Y > 0.8f,
                        $"{fish.m_faAqua.m_strFishID} is at {fish.OnScreen}, up {fish.Node.Up}");
                }
            }
            // A fish that hovers in one place passes the bounds above, so the widest spread of its
            // looks must also exceed 120.
            Assert.All(seen.Values, across => Assert.True(across.Max() - across.Min() > 120));
        }
    }

    [Fact]
    public void Coins_come_by_the_hour_and_are_paid_once()
    {
        Data_AquaCur.m_strCurAquaID = Session.GiveLargestTank(1);
        // The last fish is dated 500 minutes ahead, as after a clock set back, and must not count
        // as ready. The second, at 120 minutes, is left out of the flags below, which is why one
        // or two payments are accepted.
        foreach (int minutes in (int[])[310, 120, 30, -500])
            Session.Stock(Main, [Carp], TimeSpan.FromMinutes(minutes));
        game.VisitAquarium();
        Assert.Equal((true, false, false), (Data_AquaCur.Fishes[0].m_bForward, Data_AquaCur.Fishes[2].m_bForward, Data_AquaCur.Fishes[3].m_bForward));

        int gold = Player.m_nGold, paid = game.TapReadyFish();
        // The reload comes between two rounds of tapping, so a fish whose payment was not noted
        // would pay again and show up in the total.
        Reload();
        paid += game.TapReadyFish();
        Assert.InRange(paid, 1, 2);
        // The restart makes the flag and the gold come from the save and not from memory.
        game.Restart();
        game.VisitAquarium();
        Assert.False(Data_AquaCur.Fishes[0].m_bForward);
        // The taps return a number of fish, each worth 1200: with two paid, the gold must have
        // risen by exactly 2400.
        Assert.Equal(gold + paid * 1200, Player.m_nGold);
    }

    [Fact]
    public void A_fish_grows_on_screen_and_while_the_game_is_closed()
    {
        Session.Stock(Session.GiveLargestTank(1), [Carp]);
        var half = TimeSpan.FromMinutes(UserInfo.AquaData.GetAquaData(Main)![0].MinutesToGrow / 2);
        game.VisitAquarium();
        var bar = game.LookAtFish(0);
        // A fish starts at half its full size, so its share on screen is 0.5 plus half the growth:
        // 0% gives 0.5, and 50% gives 0.75.
        Assert.Equal((0.5f, "0%"), (Session.Swimmers.Single().GrownShare, bar.m_lblPercent.Text));
        game.LetPass(half);
        // The bar is the one fetched before the time passed, so its label has to follow the growth
        // without the fish being chosen again.
        Assert.Equal((0.75f, "50%"), (Session.Swimmers.Single().GrownShare, bar.m_lblPercent.Text));

        // The other half passes while the game is closed; both halves together make the full
        // growing time.
        game.Restart(away: half);
        game.VisitAquarium();
        Assert.Equal(LocalizationFish.Get("_HaveGrowUp"), game.LookAtFish(0).timeLabel.Text);
    }

    [Fact]
    public void Of_fish_kept_in_one_second_the_chosen_one_is_shown_and_sold()
    {
        // The three are stocked in one call with no age given, so their dates cannot tell them
        // apart and the choice has to go by something else.
        Session.Stock(Session.GiveLargestTank(1), [Carp, "Fish_01_01_03", "Fish_01_01_04"]);
        game.VisitAquarium();
        game.LookAtFish(0);
        game.TapAndSettle(Session.TankList.Cells[1]);
        // Single also fails when two fish are in the Show state, so the first one chosen must have
        // left it.
        Assert.Equal("Fish_01_01_03", Session.Swimmers.Single(fish => fish.m_enFishState == AquaFishState.Show).m_faAqua.m_strFishID);

        // The first tap opens the popup in which the second finds its button, so the order is
        // fixed.
        game.Tap(SingleView<ViewInner_InformaBar>.Instance.SaleClick);
        game.Tap(game.Popup<ViewTiny_SaleFish>().btnSale);
        game.Wait(4);
        Assert.Equal([Carp, "Fish_01_01_04"], Session.Swimmers.Select(fish => fish.m_faAqua.m_strFishID));
        Assert.All(Session.Swimmers, fish => Assert.InRange(fish.OnScreen.X, -300, 300));
    }

    [Fact]
    public void A_fish_that_the_tables_have_lost_locks_nothing_and_can_be_sold()
    {
        Session.Stock(Session.GiveLargestTank(2), [Carp, Carp], TimeSpan.FromDays(9));
        // Changed in the record before the visit, so that the tank is loaded with an ID the tables
        // do not know.
        var lost = UserInfo.AquaData.m_ListData[1].m_listAquaFish[0];
        (lost.m_strFishID, lost.m_bIsGoldBoos) = ("Fish_55_01_01", false);
        game.VisitAquarium();
        game.EnterTank("Aq_0002_01");
        game.LookAtFish(0);
        // Choosing the first fish must not block choosing the second; only one of the two stocked
        // fish swims, and it must end up shown.
        game.LookAtFish(1);
        Assert.Equal(AquaFishState.Show, Session.Swimmers.Single().m_enFishState);

        // Worked out before the sale, and over Data_AquaCur.Fishes instead of Swimmers, where one
        // of the two is missing. A fish with a base of 100, 20 per step and 5 steps brings 200,
        // plus TapReward if its coins are waiting.
        int gold = Player.m_nGold + Data_AquaCur.Fishes.Sum(fish =>
            fish.m_iGoldFish + fish.m_iGoldFishNeedGrow * fish.m_iGrowMax + (fish.m_bForward ? AquaFishObject.TapReward : 0));
        game.SellAllFish();
        Assert.Equal(gold, Player.m_nGold);
    }

    [Fact]
    public void A_model_that_comes_after_a_change_of_tank_stays_out()
    {
        game.VisitAquarium();
        int calls = 0;
        // The weights tell the callbacks apart: 10 means only the first ran, 11 that both did, and
        // the expected 1 that only the second did.
        AquaCoreCtrl.Instance.ChangeAquarium(Main, () => calls += 10);
        game.Step(2);
        AquaCoreCtrl.Instance.ChangeAquarium(Main, () => calls++);
        game.Wait(1);
        // A model from the overtaken load would make the parent hold more children than the tank
        // has fish.
        Assert.Equal((1, Data_AquaCur.Fishes.Count), (calls, AquaFishInfoCamera.Instance.m_tmFishParent.Count));
    }

    [Fact]
    public void Fish_that_find_themselves_out_of_sight_turn_back()
    {
        Session.FillMainTank();
        game.VisitAquarium();
        for (int step = 0; step < 200; step++)
        {
            // Every swimmer is put back at X = 20 before each step, so none can swim home until
            // the loop ends; the wait after it is their time to return.
            foreach (var fish in Session.Swimmers)
                fish.CenterPos = fish.CenterPos with { X = 20 };
            game.Step();
        }
        game.Wait(6);
        Assert.All(Session.Swimmers, fish => Assert.InRange(fish.OnScreen.X, -300, 300));
    }

    /// <summary>
    /// The last value counts the known fish from the front: 2 expects true, true, false, false,
    /// false.
    /// </summary>
    [Theory]
    [InlineData(FiveFishState.FishThree, ResetPassState.FirstCant, 2)]
    [InlineData(FiveFishState.FishOne, ResetPassState.CanInto, 5)]
    [InlineData(FiveFishState.Reset, ResetPassState.Extension, 0)]
    public void The_small_tank_shows_caught_fish_and_the_shapes_of_the_others(FiveFishState state, ResetPassState reset, int known)
    {
        var tank = CreateAquaScene.Instance;
        tank.Show([.. new ChallengeStage(3).Fish.Select(fish => fish.m_strFishID)], state, reset, 3, 3, null);
        game.Wait(10);
        var (fishes, camera) = (tank.m_AquaRenderCamera.m_listLoadFish, tank.m_AquaRenderCamera.m_camera);
        Assert.Equal(Enumerable.Range(0, 5).Select(i => i < known), fishes.Select(fish => fish.IsKnown));
        // Viewport coordinates run from 0 to 1 across the picture, so this asks that each fish is
        // in view.
        Assert.All(fishes, fish => Assert.True(camera.WorldToViewport(fish.Node.WorldPosition) is { X: > 0 and < 1, Y: > 0 and < 1 }));
        tank.Hide();
        // Written with == so that an equality operator of the fish's own type can take part;
        // Assert.Null would look at the bare reference.
        Assert.True(fishes[0] == null);
    }

    [Fact]
    public void A_fish_can_be_given_another_pace_and_other_turns()
    {
        var tank = CreateAquaScene.Instance;
        tank.Show([.. new ChallengeStage(0).Fish.Select(fish => fish.m_strFishID)], FiveFishState.FishOne, ResetPassState.CanInto, 0, 0, null);
        // The fish arrive over time, and the list must be full before its first entry is taken.
        game.Until(() => tank.m_AquaRenderCamera.m_listLoadFish.Count == 5);
        var fish = tank.m_AquaRenderCamera.m_listLoadFish[0];
        fish.SetVelRat(2, 2);
        fish.SetSpeedDurationTime(0.1f, 0.1f);
        fish.SetActRad(90, 90, 90, 90);
        fish.AnimSpeed = 0.3f;
        game.Wait(10);
        // The turn is awaited before Go, so that the heading below is read after a turn has ended.
        foreach (var state in (FISH_ROTATE[])[FISH_ROTATE.Big_turn, FISH_ROTATE.Go])
            game.Until(() =>
            {
                // In the open, for the glass would turn it too.
                fish.CenterPos = new(0, 0, 12);
                return fish.m_eFishState == state;
            });
        Assert.Equal((2 * fish.DefaultVel, 0.3f), (fish.m_fVelocity, fish.Node.Get<ClipPlayer>()[FishAni.Of(FISH_ANI_TYPE.Swim)].Speed));
        // For a unit vector, 0.95 means within about 18 degrees of the X axis.
        Assert.InRange(fish.Node.Forward.X, 0.95f, 1);
    }

    void Reload()
    {
        // No callback is passed, so the end of loading is polled; reading the swimmers sooner
        // could give those of the load before.
        AquaCoreCtrl.Instance.ChangeAquarium(Main, null);
        game.Until(() => !AquaCoreCtrl.Instance.IsLoading);
    }
}
