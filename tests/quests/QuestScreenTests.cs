/// <summary>Quests on their screens: when they pop up, and that each thing is paid once.</summary>
public sealed class QuestScreenTests : IDisposable
{
    /// <summary>Each goes to its screen, and answers the button that pays and the jewels that it brings.</summary>
    static readonly Dictionary<string, Func<Session, (Component Button, int Jewels)>> claims = new()
    {
        ["a claim"] = game =>
        {
            // Three is the whole count, so the popup comes by itself and nothing has to be tapped
            // before the claim.
            Session.BeginQuest("Q01006", progress: 3);
            return (game.Popup<ViewTiny_Quest>().m_btnMainReward, 2);
        },
        ["a skip"] = game =>
        {
            Session.BeginQuest("Q01006");
            game.Tap(game.OpenQuest().m_btnSkip);
            // The question's button takes 14 jewels and the quest then pays its 2, so a purse of
            // 100 ends at 88.
            return (game.Popup<ViewTiny_Common>().m_btnA, 2 - 14);
        },
        ["a daily quest"] = game =>
        {
            Dailies[2].Progress = 3;
            return (game.OpenDailies()._listDailyItem[2]._reward, 2);
        },
        ["a chest"] = game => (AtTheFirstChest(game), 5),
        ["a doubled chest"] = game =>
        {
            // The flag turns the chest's 5 jewels into 10, while the claim still adds just one
            // mark in OnDisk.
            User.m_bDailyQuestDouble = true;
            return (AtTheFirstChest(game), 10);
        },
        ["an achievement"] = game => (game.OpenAchievements().Cells[0].receiveButton, 3),
    };

    /// <summary>
    /// xUnit builds a new instance for each case, so each case boots its own game and Dispose ends
    /// it. The entries of claims are static and therefore get the session handed in.
    /// </summary>
    readonly Session game = Session.Boot("angler");

    /// <summary>
    /// Just the names travel as test data, since xUnit can serialise strings but not delegates; the
    /// test looks the delegate up again by name.
    /// </summary>
    public static TheoryData<string> Claims => [.. claims.Keys];

    static List<RenwuItem> Dailies => RenwuSystemManager.Instance.GetQuestList_CurrDaily()!;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Gathers the states that a kill could leave on disk during one claim and allows two of them,
    /// the one before and the one after. Jewels saved without their claim mark, or the mark without
    /// its jewels, would show up as a third. Setting the slots to the number of items held makes
    /// the bag full.
    /// </summary>
    [Theory, MemberData(nameof(Claims))]
    public void It_is_paid_once_with_a_double_tap_a_full_bag_midnight_and_a_kill_at_any_step(string claim)
    {
        (Player.m_nJewel, Player.m_nBagSlot) = (100, Player.m_listProp.Count);
        var (button, jewels) = claims[claim](game);
        // Saved first, so that the purse and bag set above and the work of the preparation belong
        // to the state before.
        UserInfo.SaveNow();
        var before = OnDisk();
        HashSet<object> found = [before];
        Stage.Begun += () => found.Add(OnDisk());
        // Forces a save at the very moment the jewels change. By then the claim must be marked and
        // the sum final, for the skip its price and its reward together.
        Player.OnJewelChange += _ =>
        {
            UserInfo.SaveNow();
            found.Add(OnDisk());
        };
        // The clock stands at 23:59:59.99, so the date turns while the claim is handled, after its
        // button was found on the old day's screen.
        Clock.Now = Clock.Now.Date.AddDays(1).AddSeconds(-0.01);

        // Fetched before the tap, because the tap may take the button away; the loop stops once
        // this compares equal to null.
        var tapped = button.Node.Get<ClickDad>();
        game.Tap(button);
        for (int again = 0; again < 3 && tapped != null; again++)
        {
            // With the guard cleared, the extra clicks reach the handler, and the payment itself
            // has to refuse them.
            tapped.ClearRepeatGuard();
            tapped.CallClick();
            game.Step();
        }
        game.Wait(2);

        var after = OnDisk();
        Assert.Equal([before, after], found);
        Assert.Equal((100 + jewels, before.Claims + 1), (after.Wealth.Jewels, after.Claims));
        Assert.Equal(Wealth.Now, after.Wealth);
        // Q01006 also pays three of this item, and they must arrive although the bag is full.
        // After the other claims the lookup finds none and gives null.
        Assert.Equal(claim is "a claim" or "a skip" ? 3 : null, User.FindItem("Drink_0002_01")?.m_nCount);
    }

    /// <summary>
    /// A claimed chest is marked both in the save and in the preferences. Deleting the second mark
    /// and restarting without a quit plays a kill between the two writes, and the save alone must
    /// keep the chest from waiting again.
    /// </summary>
    [Fact]
    public void A_chest_stays_claimed_when_the_game_dies_between_save_and_preferences()
    {
        game.TapAndSettle(AtTheFirstChest(game));
        Preferences.Delete("dailyReward3");
        Preferences.Save();

        game.Restart(quit: false);

        Assert.False(DailyTiers.Waits(0));
    }

    [Fact]
    public void Back_takes_the_receipt_of_a_chest_first_and_a_running_gold_quest_leads_to_the_gold_shop()
    {
        // Changes the quest in place before the board is opened, so that the fourth row asks for
        // gold.
        Dailies[3].m_param.m_strQuestID = "D03005";
        game.TapAndSettle(AtTheFirstChest(game));
        var board = ViewTiny_DailyQuest.Instance.m_board;
        Assert.True(board._dailyReward.AwaitsAnswer);
        // This Escape answers the receipt and leaves the board open under it.
        game.Escape();
        game.Wait(1);
        Assert.False(board._dailyReward.AwaitsAnswer);

        // The quest is not finished, so its button leads to the shop instead of paying; Escape
        // there must uncover the board again.
        game.Tap(board._listDailyItem[3]._reward);
        game.Popup<ViewTiny_BuyGod>();
        game.Escape();
        game.Wait(1);
        Assert.IsType<ViewTiny_DailyQuest>(OpenPopups.Top);
    }

    /// <summary>
    /// The first row's fish bites here, so its progress has no separator. The second row's fish
    /// lives in the water at index 3, so its count is followed by that name, as in "0/2 · name".
    /// </summary>
    [Fact]
    public void The_board_names_the_water_of_a_fish_that_does_not_bite_here()
    {
        (Dailies[0].m_param.m_strQuestID, Dailies[1].m_param.m_strQuestID) = ("D01005", "D04005");
        var rows = game.OpenDailies()._listDailyItem;
        string water = LocalizationFish.GetMapName(MapInfo.PlaceAt(3));
        Assert.Equal((false, $"0/2 · {water}"), (rows[0]._progress.Text.Contains('·'), rows[1]._progress.Text));
    }

    [Fact]
    public void A_finished_quest_comes_again_after_a_restart_and_a_finished_chain_says_so()
    {
        Session.BeginQuest("Q01002", progress: 9);
        game.Restart();
        Assert.Equal("Q01002", game.Popup<ViewTiny_Quest>().CurrentQuest.Id);
        game.ReturnToSpot();

        // With no quest left, the strip's button tells the level that the next water requires.
        Session.EndQuests();
        game.Tap(ViewX_QQQuest.Instance.m_btnMain);
        Assert.Equal(LocalizationFish.Get("_Quest_NextWater", MapInfo.PlaceAt(1).m_iRequireLv), game.Notice());
        game.ReturnToSpot();

        // MapNum - 1 is the index of the last water. At its level there is no further one to name,
        // so the notice changes.
        game.SetLevel(MapInfo.PlaceAt(MapInfo.MapNum - 1).m_iRequireLv);
        game.Tap(ViewX_QQQuest.Instance.m_btnMain);
        Assert.Equal(LocalizationFish.Get("_Quest_NoneLeft"), game.Notice());
        game.ReturnToSpot();

        Session.BeginQuest("Q02001");
        game.Tap(ViewX_QQQuest.Instance.m_btnMain);
        Assert.Equal(LocalizationFish.Get("_Quest_Accomplish"), game.Notice());
    }

    /// <summary>
    /// The game starts with 10 jewels and the skip costs 14, so the first answer must change
    /// neither the purse nor the quest.
    /// </summary>
    [Fact]
    public void A_skip_needs_its_jewels_and_is_not_offered_again()
    {
        var popup = game.OpenQuest();
        game.Tap(popup.m_btnSkip);
        var question = game.Popup<ViewTiny_Common>();
        game.TapAndSettle(question.m_btnA);
        Assert.Equal((10, false), (Player.m_nJewel, popup.CurrentQuest.IsComplete));
        Assert.Contains("[B8321F]14[-]", question.m_lblContent.Text);

        // The purse is filled while the question stays open, so its text has to follow without
        // being opened again. No bracket means that the colour markup around the price has gone.
        Player.m_nJewel = 50;
        game.Wait(0.1f);
        Assert.DoesNotContain("[", question.m_lblContent.Text);
        game.TapAndSettle(question.m_btnA);

        Assert.True(popup.CurrentQuest.IsComplete_AtFlag && popup.m_goCompleteTag.Active && popup.m_btnMainConfirm.Node.Active);
        Assert.False(popup.m_btnSkip.Node.Active || popup.m_btnMainReward.Node.Active);
    }

    [Fact]
    public void Of_five_rewards_the_last_takes_the_fourth_cell()
    {
        // Five rewards come with the counts 1 to 5, but the popup has four cells. The fifth is
        // written over the fourth, so x4 is the one that is missing.
        GameData.dicQuest["New"] = new(new Json.Value(
            """{"t1":"New","t4":1,"t5":2,"t6":3,"t7":"Bait_0001_01","t8":"4","t9":"Line_0002_01","t10":"5","t12":"Map_0001_01","t13":"gold","t14":"getin","t16":"9"}"""));
        SingleView<ViewTiny_Quest>.Instance.ShowIt_Main(new(new() { m_strQuestID = "New" }));

        Assert.Equal(["x1", "x2", "x3", "x5"], game.Popup<ViewTiny_Quest>().m_tmRewardItem.Select(cell => cell.m_lblCount.Text));
    }

    [Fact]
    public void Level_new_place_map_and_next_quest_take_turns()
    {
        // One point short of level 4, so that the reward of the quest lifts the player over it and
        // sets off the news.
        Player.m_iExp = GameData.GetMinExp(4) - 1;
        game.ReturnToSpot();
        Session.BeginQuest("Q01001", progress: 2);
        // A type is added when it differs from the last entry. A popup that stays for many steps
        // thus counts once, and the quest's can return at the end.
        List<Type> turns = [];
        Stage.Begun += () =>
        {
            Assert.InRange(Overseer.OpenViews().Count(), 0, 1);
            if (OpenPopups.Top != null && turns.LastOrDefault() != OpenPopups.Top.GetType())
                turns.Add(OpenPopups.Top.GetType());
        };

        game.Popup<ViewTiny_Quest>();
        game.ReturnToSpot();

        Assert.Equal([typeof(ViewTiny_Quest), typeof(ViewTiny_LevelUp), typeof(ViewTiny_StageUp), typeof(ViewTiny_Map), typeof(ViewTiny_Quest)], turns);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void News_of_a_water_opens_the_map_after_the_quests_reward_and_not_over_a_challenge(bool toChallenge)
    {
        game.SetLevel(UserInfo.ChallengeOpenLevel);
        game.ReturnToSpot();
        ViewTiny_StageUp.Instance.Init(null, GameData.GetPlace(MapInfo.Place1_1));
        game.Popup<ViewTiny_StageUp>();
        // The quest is finished while the news of the water is still open, so its popup has to
        // wait for the Escape.
        var quest = Session.BeginQuest("Q01001", progress: 2);
        game.Escape();
        if (toChallenge)
        {
            // Leaves for the challenge in the gap between two popups; the map that is still due
            // must not open over it.
            game.Until(() => OpenPopups.Top == null);
            game.Tap(InGameUICtrl.InGameAction.m_btnChallenge);
            game.Popup<ViewTiny_Challenge>();
            game.Depart(game.OpenStage(0).m_btnPlaces);
            game.Wait(2);
            Assert.Null(OpenPopups.Top);
            return;
        }
        game.Tap(game.Popup<ViewTiny_Quest>().m_btnMainReward);
        game.Popup<ViewTiny_Map>();
        Assert.True(quest.IsComplete_AtFlag);
    }

    [Fact]
    public void A_finished_quest_lets_a_cast_be_and_Escape_takes_its_reward()
    {
        // While the player aims, a finished quest has to wait. The first Escape gives up the aim
        // and lets the popup in, the second takes the reward and does not merely close it.
        game.Aim();
        var quest = Session.BeginQuest("Q01001", progress: 2);
        game.Wait(2);
        Assert.Null(OpenPopups.Top);

        game.Escape();
        game.Popup<ViewTiny_Quest>();
        game.Escape();
        game.Step(2);

        Assert.True(quest.IsComplete_AtFlag);
    }

    [Fact]
    public void The_strip_opens_what_the_mode_offers_but_nothing_under_a_finger_that_leaves_it_during_a_cast()
    {
        var strip = ViewX_QQQuest.Instance;
        Try<ViewTiny_Quest>(strip.m_btnMain);
        Try<ViewTiny_DailyQuest>(strip.m_btnDaily);
        TUI_WorldSphere.sm_bChristmasActivities = true;
        Try<ViewTiny_CouponOptionDesc>(strip.m_btnChristmas);

        void Try<T>(OnclickEnhance button) where T : IView_Tiny
        {
            // Refreshed for each button, so that the strip shows the Christmas one after its flag
            // was set.
            ViewX_QQQuest.Refresh();
            game.Wait(1);
            game.Press(button);
            // The key starts a cast while the finger still holds the button, so the release must
            // open nothing. After the Escape the same button has to work again.
            game.Strike(Key.Space);
            game.Release();
            game.Wait(1);
            Assert.Null(OpenPopups.Top);

            game.Escape();
            game.Wait(1);
            game.TapAndSettle(button);
            game.Wait(1);
            Assert.IsType<T>(OpenPopups.Top);
            game.ReturnToSpot();
        }
    }

    [Fact]
    public void The_landing_holds_a_finished_quest_back_until_the_catch_screen_has_gone()
    {
        var quest = Session.BeginQuest("Q01002");
        // One short of the count, so that the landed fish itself finishes the quest.
        quest.Progress = int.Parse(quest.Data.m_strPerformParam) - 1;
        game.Land(quest.Data.m_strPerformTarget);
        game.Wait(2);
        // The quest can be claimed already, but the catch screen is still up and nothing may cover
        // it.
        Assert.True(quest.IsClaimable && OpenPopups.Top == null);

        game.Tap(Session.WayOutOfCatch);

        Assert.Equal((quest, false), (game.Popup<ViewTiny_Quest>().CurrentQuest, UI_InGame.Instance.ShowsResult));
    }

    [Theory]
    [InlineData("Q01002", true)]
    [InlineData("Q01003", false)]
    public void Over_the_catch_only_a_quest_about_fishing_may_come(string id, bool comes)
    {
        game.Land("Fish_01_01_03");
        Session.BeginQuest(id, progress: 300);

        // Asks the queue directly, with the catch screen still open, and the answer is read
        // without a step in between.
        ViewQueue.BiliBili();

        Assert.Equal(comes, SingleView<ViewTiny_Quest>.IsLifeOn(needRunning: false));
    }

    [Fact]
    public void The_second_rod_is_free_once_and_counts_as_put_on_when_it_was_taken_in_hand_at_once()
    {
        Player.m_iExp = GameData.GetMinExp(2);
        game.ReturnToSpot();
        Session.BeginQuest("Q01004");
        game.OpenQuest();
        game.ReturnToSpot();
        Assert.NotNull(ViewInner_InGameAction.Instance.m_equipArr[0].Node.Find(VemuUtil.QuestMark));
        // The rod is bought with the gold button, yet this sum must be unchanged afterwards.
        int gold = Player.m_nGold;

        game.OpenBag(BagViewItemType.Rod, BagViewType.Shop);
        game.Tap(game.OpenRow("Rod_0002_01").m_btnBuyGold);
        game.Wait(2);
        game.Tap(game.Popup<ViewTiny_ShopBuyRodOption>().m_btnYes);
        game.Popup<ViewTiny_Quest>();
        Assert.True(UISceneManager.IsBagOrStore && Player.m_nGold == gold);
        game.ReturnToSpot();

        // Putting the rod on at once carries the chain from Q01004 to Q01006, with no stop at
        // Q01005. The empty id shows that the free rod has been used up.
        Assert.Equal(("Q01006", ""), (QuestUICtrl.Here!.Id, Player.m_strBuyId));
        Assert.Null(ViewInner_InGameAction.Instance.m_equipArr[0].Node.Find(VemuUtil.QuestMark));
    }

    /// <summary>
    /// Neither the tanks nor a challenge counts as travel, although both leave the spot and return
    /// to it. Going to another water and back does, and it greets once: the last look at the tanks
    /// shows nothing.
    /// </summary>
    [Fact]
    public void A_quest_under_way_greets_who_travels_to_its_water_and_nobody_who_only_looked_elsewhere()
    {
        game.SetLevel(new ChallengeStage(0).Place.m_iRequireLv);
        User.StateSaveChanllenge(0, FiveFishState.FishOne);
        var quest = Session.BeginQuest("Q01006", progress: 1);
        game.Settle();

        Assert.DoesNotContain(quest, ShownDuring(LookAtTheTanks));
        Assert.DoesNotContain(quest, ShownDuring(() =>
        {
            game.StartChallenge(0);
            game.GoHome();
        }));
        Assert.Contains(quest, ShownDuring(() =>
        {
            game.TravelTo(1);
            game.TravelTo(0);
        }));
        Assert.DoesNotContain(quest, ShownDuring(LookAtTheTanks));
    }

    [Fact]
    public void A_new_quest_is_offered_until_it_was_read_and_its_free_rod_outlasts_the_quests_of_other_waters()
    {
        game.SetLevel(MapInfo.PlaceAt(1).m_iRequireLv);
        var quest = Session.BeginQuest("Q01004");
        // Takes away the mark that the quest was read, so the first trip offers it. That showing
        // sets the mark again, and the second trip stays quiet.
        User.RemoveFirstEnter(quest.Id);
        Assert.Contains(quest, ShownDuring(LookAtTheTanks));
        Assert.DoesNotContain(quest, ShownDuring(LookAtTheTanks));

        game.TravelTo(1);
        game.OpenQuest();
        game.ReturnToSpot();
        Assert.Equal("Rod_0002_01", Player.m_strBuyId);
    }

    [Fact]
    public void The_badge_counts_finished_quests_and_chests_until_they_are_taken()
    {
        // The three flagged quests count no more themselves but fill the first chest. With the
        // fourth, finished and not yet claimed, that makes 1 + 1 = 2.
        Dailies[..3].ForEach(quest => quest.ParamToCompleteFlag());
        Dailies[3].Progress = 100;
        ViewX_QQQuest.Refresh();
        Assert.Equal("2", ViewX_QQQuest.Instance.m_lblDailyCompleteNum.Text);
        game.ClaimDailies();
        Assert.False(ViewX_QQQuest.Instance.m_goDailyBadge.Active);
    }

    [Theory]
    [InlineData("Rod_0002_01", true)]
    [InlineData("Rod_0005_01", false)]
    public void A_new_rod_is_marked_only_when_a_quest_names_it(string rod, bool marked)
    {
        Session.BeginQuest("Q01005");

        var reveal = ViewTiny_ShopBuyRodOption.Present(rod, "", ViewTiny_ShopBuyRodOption.ViewType.Shop, null);
        game.Wait(1);

        Assert.Equal(marked, reveal.m_objQuestMark.ActiveInTree);
    }

    [Fact]
    public void A_daily_claim_turns_an_open_quest_into_the_days_board()
    {
        var popup = game.OpenQuest();
        Dailies[0].Progress = 5;

        // Sent while the quest's popup is open; the board must then appear below that popup's own
        // node, where the next line looks for it.
        EventManager.Notify(RenwuSystemManager.RefreshEvent, RenwuSystemManager.DailyRefresh);
        game.Step();
        game.TapAndSettle(popup.Node.GetBelow<DailyBoard>()._listDailyItem[0]._reward);
        game.TapAndSettle(popup.m_btnCloseBoard);

        Assert.True(Dailies[0].IsComplete_AtFlag && popup == null);
    }

    void LookAtTheTanks()
    {
        game.VisitAquarium();
        game.LeaveAquarium();
    }

    /// <summary>
    /// Samples the top popup at each step, so a quest that stays open is listed many times; callers
    /// should ask whether it is contained and not how often.
    /// </summary>
    List<RenwuItem> ShownDuring(Action journey)
    {
        List<RenwuItem> shown = [];
        void Look() => shown.AddRange(OpenPopups.Top is ViewTiny_Quest popup ? [popup.CurrentQuest] : []);
        Stage.Begun += Look;
        journey();
        // Gives a popup that comes late, after the journey, time to be seen.
        game.Wait(2);
        // Taken off before the way back to the spot, so that popups met while clearing up are not
        // counted.
        Stage.Begun -= Look;
        game.ReturnToSpot();
        return shown;
    }

    /// <summary>
    /// Marks three quests as taken, which pays no jewels, and so fills the first chest. Returns its
    /// button, untapped.
    /// </summary>
    static Component AtTheFirstChest(Session game)
    {
        Dailies[..3].ForEach(quest => quest.ParamToCompleteFlag());
        return game.OpenDailies().btns[0];
    }

    /// <summary>
    /// Reads the save file and not the memory, so it sees what a killed game would find. Claims
    /// adds up flagged quests of both lists, achievements done and chest marks, so one claim of
    /// whatever kind raises it by one.
    /// </summary>
    static (Wealth Wealth, int Claims) OnDisk()
    {
        var saved = SamplePlayer.Saved<SaveData_UserInfo>(UserInfo.SaveRootPath() + UserInfo._strSaveFileName_Main);
        int quests = saved.m_listQuestParam.Concat(saved.m_listQuestDailyParam).Count(record => record.m_strParam == RenwuSystemManager.QuestComplete_Flag);
        return (Wealth.Of(saved), quests + saved.m_listAchvDone.Count + saved.m_listFirstEnter.Count(mark => mark.m_strID.StartsWith("dailyReward")));
    }
}
