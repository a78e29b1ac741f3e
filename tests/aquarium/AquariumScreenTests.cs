/// <summary>The strip, the list and their pop-ups, and the ways in.</summary>
public class AquariumScreenTests
{
    const string Carp = "Fish_01_01_02", First = "Aq_0001_01", Second = "Aq_0002_01";

    static UserAquaData Tanks => UserInfo.AquaData;
    static bool IsWatching => Session.Strip._eWatchMode == ViewInner_Aquarium.WatchMode.WM1_FullScreen;

    [Fact]
    public void Full_tanks_refuse_the_cast_and_offer_room_on_the_spot()
    {
        using var game = Session.Boot();
        // Twelve fish fill the first tank, the only one a new player has, so the next cast is
        // refused.
        Session.Stock(First, Enumerable.Repeat(Carp, 12));
        game.Tap(RefusedCast(game).m_btnAquaA);
        game.Tap(game.Popup<ViewTiny_BuyAqua>().btnYes);
        game.ReturnToSpot();
        Assert.Equal([First, Second], Tanks.m_ListUser);
        // A new player has 10,000 gold and the second tank costs 5,500, so 4,500 must be left.
        Assert.Equal((10_000 - 5500, true), (Player.m_nGold, UserInfo.VeMu_AquaTutBuyOwarida));
        // A check as well: Aim waits for the cast meter, which runs only if the new tank has made
        // room.
        game.Aim();
    }

    /// <summary>
    /// Some rows stand on either side of a price. The second tank costs 5,500 gold, so 5,499 gets
    /// no offer; the third costs 50 jewels, so 49 gets none even beside 999,999 gold, because the
    /// gold tanks named there already have their last size. With tanks 2 and 4 bought, 3,700 gold
    /// goes to a larger first tank although 999 jewels are at hand.
    /// </summary>
    [Theory]
    [InlineData("", 5500, 0, "Aq_0002_01")]
    [InlineData("", 5499, 49, null)]
    [InlineData("2", 20_000, 0, "Aq_0004_01")]
    [InlineData("2 4", 3700, 999, "Aq_0001_01")]
    [InlineData("1 2 4 6", 999_999, 49, null)]
    [InlineData("1 2 4 6", 0, 50, "Aq_0003_01")]
    public void The_room_on_offer_is_the_cheapest_for_a_fish_and_never_beyond_the_purse(string had, int gold, int jewels, string? offered)
    {
        using var game = Session.Boot();
        // The first is there from the start; named, it has its last size.
        foreach (int tank in had.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse))
            if (had.StartsWith('1'))
                Session.GiveLargestTank(tank);
            else
                Tanks.BuyAqua(Tanks.m_ListData[tank - 1].m_strAquaID);
        (Player.m_nGold, Player.m_nJewel) = (gold, jewels);
        // Best is null when the purse reaches nothing, and that matches the rows that expect null.
        Assert.Equal(offered, RoomOffer.Best?.Tank);
    }

    [Fact]
    public void A_short_purse_is_led_to_the_sale_and_not_to_a_purchase()
    {
        using var game = Session.Boot();
        Session.Stock(First, Enumerable.Repeat(Carp, 12));
        game.Tap(RefusedCast(game).m_btnAquaB);
        game.Wait(2);
        Assert.True(AquaLessons.IsOn);
        game.LeaveAquarium();
        // Too little for any room at this point, so the next box comes without its button to buy
        // and with the text that all is full.
        Player.m_nGold = 1500;
        var box = RefusedCast(game);
        Assert.Equal((false, LocalizationFish.Get("_Aqua_AllFull")), (box.m_btnAquaA.Node.Active, box.m_lblContent.Text));
        game.Tap(box.m_btnA);
        game.Wait(2);
        // The arrow shows the way to the sale, while the lesson's hand, which would lead to a
        // purchase, must be absent.
        Assert.Equal((true, true), (Session.Strip.m_texArrow.Node.Active, VeMu_LeadTutorial.Instance.VeMu_BlueHand == null));
        // Tries to enlarge all the same: the yes must end in a toast about selling fish.
        game.TapAndSettle(Session.TankList.m_btnIncrease);
        game.Tap(game.Popup<ViewTiny_BuyAqua>().btnYes);
        Assert.Contains(LocalizationFish.Get("_Gold_SellFish"), Session.Toast);
    }

    [Fact]
    public void With_nothing_left_to_buy_the_way_leads_to_the_sale()
    {
        using var game = Session.Boot("rich");
        // Seven tanks of the last size, each filled to MostFish, leave even the rich sample
        // nothing to buy.
        foreach (int number in Enumerable.Range(1, 7))
            Session.Stock(Session.GiveLargestTank(number), Enumerable.Repeat(Carp, TankId.MostFish));
        var box = RefusedCast(game);
        Assert.False(box.m_btnAquaA.Node.Active);
        game.Tap(box.m_btnA);
        game.Wait(2);
        // None of these fish is grown yet, so this sale takes nothing and the tanks stay full.
        // Only SellAllFish makes the room that Aim needs at the end.
        game.SellGrownFish();
        Assert.True(Tanks.IsFullAqua());
        game.SellAllFish();
        game.LeaveAquarium();
        game.Aim();
    }

    [Fact]
    public void The_lessons_hand_leads_to_the_second_tank_and_later_to_the_enlargement_of_the_first()
    {
        using var game = Session.Boot();
        Learn(() => UserInfo.VeMu_AquaTutBuyLife, LessonLifeCycle.Begin, LessonLifeCycle.Ready2);
        game.Wait(2);
        Assert.Equal(Second, Data_AquaCur.m_strCurAquaID);
        game.LeaveAquarium();

        // With a third tank owned, the next refused cast starts the other lesson, the one that
        // enlarges the first tank.
        Tanks.BuyAqua("Aq_0004_01");
        Learn(() => UserInfo.VeMu_AquaTutLife, LessonLifeCycle.Begin, LessonLifeCycle.Ready, LessonLifeCycle.Ready2);
        // The enlarged tank lists 14 places, where 12 fish filled it before.
        Assert.Equal(14, Session.TankList.Cells.Count);

        // Fills the tanks, enters through the box of a refused cast and follows the hand. The
        // steps are the states expected before each tap, in order, so a tap that fails to move the
        // lesson on shows at the next one. After the last, the lesson must be over and the hand
        // gone.
        void Learn(Func<LessonLifeCycle> life, params LessonLifeCycle[] steps)
        {
            // Adds only what is missing: a tank that already holds 12 gets none, one that was just
            // bought gets all 12.
            foreach (string tank in Tanks.m_ListUser)
                Session.Stock(tank, Enumerable.Repeat(Carp, 12 - Tanks.FishCount(tank)));
            game.Tap(RefusedCast(game).m_btnAquaB);
            game.Wait(2);
            foreach (var step in steps)
            {
                Assert.Equal(step, life());
                game.Tap(VeMu_LeadTutorial.Instance.VeMu_BlueHand.Parent!);
                game.Wait(1);
            }
            Assert.True(life() == LessonLifeCycle.Owarida && VeMu_LeadTutorial.Instance.VeMu_BlueHand == null);
        }
    }

    [Fact]
    public void A_short_purse_buys_nothing_and_a_full_tank_takes_nobody()
    {
        using var game = Session.Boot("rich");
        Session.Stock(Session.GiveLargestTank(2), Enumerable.Repeat(Carp, TankId.MostFish));
        // One jewel less than the third tank costs.
        Player.m_nJewel = 49;
        game.VisitAquarium();
        game.TapTank("Aq_0003_01");
        game.TapAndSettle(game.Popup<ViewTiny_BuyAqua>().btnYes);
        // The yes was tapped, yet the jewels are untouched and the player still owns just the
        // first and the second tank.
        Assert.Equal((49, 2), (Player.m_nJewel, Tanks.m_ListUser.Count));
        game.ClosePopups();

        int kept = Tanks.FishCount(First);
        game.MoveFish(2, Second);
        game.Tap(game.Popup<ViewTiny_Common>().m_btnA);
        game.TapAndSettle(game.Popup<ViewTiny_MoveToOther>().btnClose);
        // After the refused move the fish is still in its tank, its cell is still selected and the
        // camera still shows it.
        Assert.Equal((kept, true, true), (Tanks.FishCount(First), Session.TankList.Cells[2].selectSp.Active, AquaFishInfoCamera.Instance.m_bShow));
    }

    /// <summary>The clock jumps while each question is open, so that young fish grow up under it.</summary>
    [Fact]
    public void What_a_sale_shows_is_what_it_pays_with_the_coins_above_the_fish()
    {
        using var game = Session.Boot("rich");
        string[] tanks = [.. Enumerable.Range(1, 7).Select(Session.GiveLargestTank)];
        foreach (string tank in tanks)
        {
            // Two lots of six for each tank: slots 0 to 5 hold fish of 30 days, slots 6 to 11 fish
            // just put in.
            foreach (int days in (int[])[30, 0])
                Session.Stock(tank, [Carp, "Fish_01_01_14", Carp, "Fish_01_01_14", Carp, Carp], TimeSpan.FromDays(days));
            // Marks slots 0, 1, 4, 5, 8 and 9, so both lots contain fish with coins above them and
            // fish without.
            foreach (var (slot, fish) in Tanks.GetAquaData(tank)!.Index())
                fish.m_bForward = slot % 4 < 2;
        }
        game.VisitAquarium();
        foreach (string tank in tanks)
        {
            game.EnterTank(tank);
            // Goes from the highest slot down, because a sale moves up the fish behind it and
            // would change the slots still to come. Slots 11, 7 and 6 are young fish, 3, 1 and 0
            // old ones. Where the price is in jewels, the gold stands in the coin label instead.
            foreach (int slot in (int[])[11, 7, 6, 3, 1, 0])
                Sell<ViewTiny_SaleFish>(game.LookAtFish(slot).SaleClick, sale => sale.btnSale,
                    sale => sale.priceSprite.SpriteName == PriceTag.Jewels ? (Shown(sale.m_lblCoin), Shown(sale.priceLabel)) : (Shown(sale.priceLabel), 0));
            // Sells the six fish that are left, first through the button for the big ones and then
            // through the one for all; the other way round, the first would find an empty tank.
            foreach (var button in (Func<ViewInner_Btn, OnclickEnhance>[])[buttons => buttons.btnSallBig, buttons => buttons.btnSallAll])
                Sell<ViewTiny_SaleAll>(button(SingleView<ViewInner_Btn>.Instance), sale => sale.btnSale, sale => (Shown(sale.priceGoldLabel), Shown(sale.priceCashLabel)));
            Assert.Empty(Data_AquaCur.Fishes);
        }

        // Taps the question, reads the amounts that its pop-up shows, lets a day pass and only
        // then agrees. The purse must grow by exactly those amounts, so the price has to stay as
        // it was when the pop-up opened, however much the fish grew meanwhile.
        void Sell<T>(Component question, Func<T, Component> yes, Func<T, (int, int)> shown) where T : IView_Tiny
        {
            game.Tap(question);
            var popup = game.Popup<T>();
            var (gold, jewels) = shown(popup);
            (gold, jewels) = (gold + Player.m_nGold, jewels + Player.m_nJewel);
            game.LetPass(TimeSpan.FromDays(1));
            game.TapAndSettle(yes(popup));
            Assert.Equal((gold, jewels), (Player.m_nGold, Player.m_nJewel));
        }

        // A hidden label counts as 0. The commas between thousands have to go before int.Parse,
        // which accepts none by default.
        static int Shown(Label label) => label.ActiveAndEnabled ? int.Parse(label.Text.Replace(",", "")) : 0;
    }

    [Fact]
    public void The_main_tank_is_the_one_that_the_next_visit_opens()
    {
        using var game = Session.Boot("rich");
        game.VisitAquarium();
        game.BuyTank("Aq_0004_01");
        // From left to right the owned tanks come first, 1 and the new 4, then those still for
        // sale by number.
        Assert.Equal([1, 4, 2, 3, 5, 6, 7], Session.Strip.Cells.OrderBy(cell => cell.Node.Position.X).Select(cell => TankId.Number(cell.m_strAquaID)));
        game.TapTank("Aq_0004_01");
        game.TapAndSettle(Session.Strip.CellOf("Aq_0004_01").m_btnSetMain);
        game.EnlargeTank();
        // The choice and the new size have to outlast a restart.
        game.Restart(quit: false);
        game.VisitAquarium();
        // The tank's id now ends in its second size, while its light is still looked up under the
        // id of the first.
        Assert.Equal(("Aq_0004_02", Manager_AquaSceneData.DicAquaEffect["Aq_0004_01"]), (Data_AquaCur.m_strCurAquaID, AquaCoreCtrl.Instance.Light));
    }

    [Fact]
    public void A_quest_marks_the_tanks_that_will_do_until_it_is_done()
    {
        using var game = Session.Boot("rich");
        Tanks.BuyAqua(Second);
        // A tank of the last size cannot be enlarged, so the quest must not mark it.
        Session.GiveLargestTank(3);
        Session.BeginQuest("Q02005");
        game.VisitAquarium();
        Assert.Equal((true, $"{First} {Second}"), (QuestMarkCtrl.AskCare_TypeState(RenwuTypeState.aquarium), Marked()));
        // One enlargement finishes the quest, and the marks on both tanks must vanish, not just
        // the one on the enlarged tank.
        game.EnlargeTank();
        Assert.Equal((false, ""), (QuestMarkCtrl.AskCare_TypeState(RenwuTypeState.aquarium), Marked()));

        static string Marked() =>
            string.Join(' ', Session.Strip.Cells.Where(cell => cell.Node.Find(VemuUtil.QuestMark) != null).Select(cell => cell.m_strAquaID).Order());
    }

    [Fact]
    public void Who_leaves_twice_leaves_once_and_the_panels_fade_when_told()
    {
        using var game = Session.Boot("rich");
        game.VisitAquarium();
        var (bar, buttons) = (game.LookAtFish(0), SingleView<ViewInner_Btn>.Instance);
        bar.GoOut();
        buttons.GoOut();
        game.Wait(0.5f);
        Assert.False(bar.Running || buttons.Running);

        // The second call comes while the first is still under way. It must not disturb it: the
        // spot has to become playable and take a cast.
        Manager_AquaUI.Instance.Exit();
        Manager_AquaUI.Instance.Exit();
        game.Until(() => Session.IsPlayable);
        game.ReturnToSpot();
        game.Aim();
    }

    [Fact]
    public void A_dragged_strip_comes_to_rest_on_whole_cells()
    {
        using var game = Session.Boot("rich");
        game.VisitAquarium();
        game.Press(new Vector2(200, -460));
        game.Move(new(-250, 0), steps: 30);
        // The finger rests before it lets go, so the strip settles from where it was dragged to
        // and not from a fling.
        game.Wait(0.5f);
        game.Release();
        game.Wait(2);
        // A strip without cells to snap to would stop where the finger left it; here the middle of
        // the second cell has to come to -190.
        Assert.Equal(-190, Session.MiddleOf(Session.Strip.CellOf(Second).Node).X, tolerance: 1.5f);
    }

    [Fact]
    public void Left_alone_with_the_list_shut_it_shows_only_the_fish()
    {
        using var game = Session.Boot("rich");
        game.VisitAquarium();
        // Longer than the six seconds that suffice once the list is shut, which shows that an open
        // list keeps the panels in place.
        game.Wait(8);
        Assert.False(IsWatching);
        game.Tap(Session.TankList.closeButton);
        // Until answers how long it waited, so this holds the delay to six seconds, give or take a
        // tenth.
        Assert.InRange(game.Until(() => IsWatching), 5.9f, 6.1f);
        game.Wait(1);
        Assert.DoesNotContain(Overseer.HitBoxes(), Overseer.CanTouch);
        // A tap in the middle brings the panels back, without which the button for the full screen
        // could not be tapped.
        game.Tap(Vector2.Zero);
        game.Wait(1);
        game.Tap(Session.Strip.m_btnFullScreen);
        game.Wait(1);
        Assert.True(IsWatching);
        game.Escape();
        game.Wait(1);
        Assert.False(IsWatching);
        game.Tap(ViewInner_CommonTop.Instance.m_btnBack);
        game.Until(() => Session.IsPlayable);
        Assert.Equal(Vector3.Zero, ViewInner_CommonTop.Instance.Node.Position);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_visit_from_another_mode_leaves_that_mode_s_screens_behind_and_returns_to_it(bool challenge)
    {
        using var game = Session.Boot("rich", new Edition { championshipLevel = 10 });
        Session.WaitForEvening();
        game.LetPass(TimeSpan.Zero);
        if (challenge)
            game.StartChallenge(0);
        else
            game.StartChampionship();
        game.ClosePopups();
        var place = MapInfo.CurPlace;
        UI_InGame.Instance.JudgeInGameAction(InGameActionEntry.EntryAqua);
        game.Wait(3);
        // Names each view that has a hit box, once and in order. A screen of the other mode that
        // stayed open would add its name and fail the comparison.
        Assert.Equal(["ViewInner_Aquarium", "ViewInner_Btn", "ViewInner_CommonTop", "ViewInner_InAqua"],
            Overseer.HitBoxes().Select(box => box.Node.GetAbove<IView>()).Where(view => view != null).Select(view => view.GetType().Name).Distinct().Order());
        // Fish models on show are no hit boxes, so the check above would miss one that still
        // stands in the picture.
        Assert.DoesNotContain(UiRoot.Current.Node.AllBelow<FishOnShow>(), fish => fish.Model != null && fish.Model.ActiveInTree);
        game.LeaveAquarium();
        Assert.True(TUI_WorldSphere.InOtherMode && MapInfo.CurPlace == place);
    }

    [Fact]
    public void After_the_bag_the_way_back_still_leads_out()
    {
        using var game = Session.Boot("rich");
        game.VisitAquarium();
        // Opens the bag from within the aquarium. Closing it must not spoil the back button, which
        // still has to lead to the spot.
        UI_Root.Run(UI_InGame.Instance._GoShopWithMyBag(ViewTiny_Bag.NoItem, BagViewItemType.Rod));
        game.Popup<ViewTiny_Bag>();
        game.Escape();
        game.Wait(1);
        game.Tap(ViewInner_CommonTop.Instance.m_btnBack);
        game.Until(() => Session.IsPlayable);
        game.ReturnToSpot();
        game.Aim();
    }

    [Fact]
    public void A_video_doubles_gold_and_jewels_and_pays_for_a_free_tank_or_size()
    {
        using var partners = WithVideos.Partners();
        using var game = Session.Boot("rich", partners).Settle();
        Session.Stock(Session.GiveLargestTank(1), [Carp, "Fish_01_01_14"], TimeSpan.FromDays(30));
        game.VisitAquarium();
        // Sale and purse are taken down before the sale, which empties the tank that FishSale
        // counts.
        var (sale, gold, jewels) = (new FishSale(_ => true), Player.m_nGold, Player.m_nJewel);
        int coins = AquaFishObject.TapReward * Data_AquaCur.Fishes.Count(fish => fish.m_bForward);
        game.SellAllFish();
        game.Tap(game.Popup<ViewTiny_AdSellFish>().m_btnVideo);
        game.Until(() => Data_AquaCur.Fishes is []);
        Assert.True(sale is { Gold: > 0, Jewels: > 0 });
        game.ClosePopups();
        game.BuyTank(Second);
        // Puts in two records, for a larger second tank and for the third tank, that are paid for
        // with a video; the pop-ups below must show "ksp" for both.
        foreach (string free in (string[])["Aq_0002_02", "Aq_0003_01"])
            GameData.dicAquarium[free] = new Data_Aquarium(new Json.Value($$"""{"t1":"{{free}}","t2":14,"t5":"{{TankId.Tank(free)}}_01","t7":1}"""));
        game.TapTank("Aq_0003_01");
        Assert.Equal("ksp", game.Popup<ViewTiny_BuyAqua>().coinSprite.SpriteName);
        game.ClosePopups();
        game.TapAndSettle(Session.TankList.openButton);
        game.Tap(Session.TankList.m_btnIncrease);
        Assert.Equal("ksp", game.Popup<ViewTiny_BuyAqua>().coinSprite.SpriteName);
        game.Tap(game.Popup<ViewTiny_BuyAqua>().btnYes);
        // The size arrives only after the video, so the test has to wait for it.
        game.Until(() => Tanks.m_ListUser.Contains("Aq_0002_02"));
        // The video doubles the fish but not their coins, which sale.Gold includes: with 110 gold,
        // 10 of it coins, the player gets 2 * 110 - 10 = 210. The 5,500 paid for the second tank;
        // the size won by video costs nothing.
        Assert.Equal((gold + 2 * sale.Gold - coins - 5500, jewels + 2 * sale.Jewels), (Player.m_nGold, Player.m_nJewel));
    }

    [Fact]
    public void A_fish_kept_while_the_clock_was_a_year_ahead_grows_and_pays_once_it_is_right()
    {
        using var game = Session.Boot();
        game.LetPass(TimeSpan.FromDays(400));
        Session.Stock(First, [Carp]);
        string kept = Tanks.GetAquaData(First)![0].m_strStartDate;
        // The restart reads the save, so the fish has to be in it before the clock goes back.
        UserInfo.SaveNow();
        game.Restart(away: TimeSpan.FromDays(-400));
        game.VisitAquarium();
        // The fish's start now lies 400 days ahead, and its growth must read as none.
        Assert.Equal("0%", game.LookAtFish(0).m_lblPercent.Text);
        game.LeaveAquarium();
        game.Restart(away: TimeSpan.FromDays(30));
        game.VisitAquarium();
        // Thirty days on, the stored start is still some 370 days ahead and unchanged, yet the
        // fish is grown and pays. The tap stands first in the tuple and so happens before the
        // other two are read.
        Assert.Equal((1, "100%", kept), (game.TapReadyFish(), game.LookAtFish(0).m_lblPercent.Text, Tanks.GetAquaData(First)![0].m_strStartDate));
    }

    [Fact]
    public void The_growth_bar_carries_its_price_until_four_fifths()
    {
        using var game = Session.Boot("rich", language: "en");
        string tank = Session.GiveLargestTank(1);
        // Half, four fifths and far more than all of the 240 minutes that a carp needs.
        foreach (int minutes in (int[])[120, 192, 9999])
            Session.Stock(tank, [Carp], TimeSpan.FromMinutes(minutes));
        game.VisitAquarium();
        var bar = SingleView<ViewInner_GrowthSlider>.Instance;
        bar.Show();
        bar.SetMaxGrowthData(tank, 0);
        // At half growth the price stands in the middle of the bar, at x 0; at exactly four fifths
        // it is already gone.
        Assert.Equal((true, 0f), (bar.NowPrice.Active, bar.NowPrice.Position.X));
        bar.SetMaxGrowthData(tank, 1);
        Assert.False(bar.NowPrice.Active);
        bar.SetMaxGrowthData(tank, 2);
        Assert.Equal((1f, LocalizationFish.Get("_GrowthMax")), (bar.sliderSprite.FillAmount, bar.timeLabel.Text));
        // The text starts with the largest unit that is not zero and keeps the smaller ones even
        // at zero, as in "1h 0m 0s".
        Assert.Equal(["2d 3h 5m 20s", "1h 0m 0s", "45m 10s", "40s"],
            new TimeSpan[] { new(2, 3, 5, 20), new(1, 0, 0), new(0, 45, 10), new(0, 0, 40) }.Select(GrowthDisplay.RemainingTime));
    }

    /// <summary>
    /// Taps the reel button and answers the box that comes up in place of the cast meter. The tanks
    /// have to be full; Session.Aim would not do here, because it waits for the meter.
    /// </summary>
    static ViewTiny_Common RefusedCast(Session game)
    {
        game.Wait(1);
        game.Tap(Session.ReelButton);
        return game.Popup<ViewTiny_Common>();
    }
}
