/// <summary>What counts for a quest, how it reads, and what a new day does.</summary>
public sealed class QuestRuleTests : IDisposable
{
    readonly Session game = Session.Boot("angler");

    static RenwuSystemManager Quests => RenwuSystemManager.Instance;
    static List<RenwuItem> Dailies => Quests.GetQuestList_CurrDaily()!;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Q01001 takes any fish but neither an egg nor a key, and Q01002 only the fish it names.
    /// Q02001 gets nothing from the very fish that gives Q01001 one, because it belongs to another
    /// place.
    /// </summary>
    [Theory]
    [InlineData("Q01001", "Fish_01_01_03", 1)]
    [InlineData("Q01001", "painEgg_01_01", 0)]
    [InlineData("Q01001", "Key_01_01_01", 0)]
    [InlineData("Q01002", "Fish_01_01_02", 1)]
    [InlineData("Q01002", "Fish_01_01_03", 0)]
    [InlineData("Q02001", "Fish_01_01_03", 0)]
    public void A_catch_counts_for_the_quest_of_its_place_that_wants_it(string id, string fish, int counted)
    {
        User.AppendFirstEnter(MapInfo.Place1_2);
        var quest = Session.BeginQuest(id);

        game.Land(fish);

        Assert.Equal(counted, quest.Progress);
    }

    /// <summary>
    /// For Q01004 both Rod_0002_01 and the higher Rod_0005_01 serve, but not the lower rod, nor an
    /// item with another prefix. D01006 accepts only the lure it names.
    /// </summary>
    [Theory]
    [InlineData("Q01004", "Rod_0002_01", true)]
    [InlineData("Q01004", "Rod_0005_01", true)]
    [InlineData("Q01004", "Rod_0001_01", false)]
    [InlineData("Q01004", "Sr_0005_01", false)]
    [InlineData("D01006", "Bait_0002_01", true)]
    [InlineData("D01006", "Bait_0003_01", false)]
    public void A_better_rod_serves_but_another_lure_does_not(string id, string bought, bool counts)
    {
        // Daily ids are found among today's quests. A main quest id is not, so Find gives null and
        // the quest is begun instead.
        var quest = Dailies.Find(daily => daily.Id == id) ?? Session.BeginQuest(id);

        Quests.Refresh_ItemBuy(bought);

        Assert.Equal(counts, quest.IsClaimable);
    }

    [Fact]
    public void More_of_a_stack_counts_as_bought_at_once_but_an_upgraded_rod_does_not()
    {
        Player.m_nGold = 100_000;
        // Both items are owned before the quests start, so what is counted at the end comes from
        // the taps.
        foreach (string id in (string[])["Bait_0002_01", "Rod_0005_01"])
            User.AddItem_Enhance(new() { m_strPropID = id, m_nCount = 5 });
        // The first daily quest is turned into D01006 on the next line by changing its id, so the
        // test does not depend on which quests the day drew.
        var (rod, lure) = (Session.BeginQuest("Q01004"), Dailies[0]);
        (lure.m_param.m_strQuestID, lure.Progress) = ("D01006", 0);

        game.OpenBag();
        game.Tap(game.OpenRow("Rod_0005_01").m_btnUpgrade);
        game.Tap(game.Popup<ViewTiny_Upgrade>().m_btnNormal.m_btn);
        game.CloseUpTo<ViewTiny_Bag>();
        game.Tap(ViewTiny_Bag.Instance.m_btnMenus[(int)BagViewItemType.Lure]);
        game.Tap(game.OpenRow("Bait_0002_01").m_btnBuyMore);
        game.TapAndSettle(game.Popup<ViewTiny_ShopBuy>().m_btnBuyGold);

        // The upgrade adds nothing to the rod quest, while buying more of a lure already owned
        // counts once.
        Assert.Equal((0, 1), (rod.Progress, lure.Progress));
    }

    [Fact]
    public void A_lure_on_the_hook_a_larger_tank_and_a_second_one_count_for_quests_that_begin_later()
    {
        game.SetLevel(MapInfo.PlaceAt(2).m_iRequireLv);
        var corn = new GeneralProp { m_strPropID = "Bait_0003_01", m_nCount = 5 };
        User.AddItem_Enhance(corn);
        // EquipItem answers null when it refuses an item, so this makes sure the corn is really on
        // the hook before the day changes.
        Assert.NotNull(User.EquipItem(corn.m_nPropUID));
        // The lure was put on the day before. Exactly one of the new quests, D03007, must be
        // claimable without any further act.
        game.Restart(away: TimeSpan.FromDays(1));
        Assert.Equal("D03007", Assert.Single(Dailies, quest => quest.IsClaimable).Id);

        game.SetLevel(MapInfo.PlaceAt(3).m_iRequireLv);
        // Both tank changes are made before the quests that ask for them begin.
        UserInfo.AquaData.IncreaseAquaSize("Aq_0001_01");
        UserInfo.AquaData.BuyAqua("Aq_0002_01");
        // The expected id skips a number: after Q02004 comes Q02006, since the quest between them
        // is already met by the tanks. Q04004 leads to Q04006 in the same way.
        foreach (var (place, before, after) in ((int, string, string)[])[(1, "Q02004", "Q02006"), (3, "Q04004", "Q04006")])
        {
            game.TravelTo(place);
            // A progress of 1000 finishes the quest outright, and the return to the spot then
            // moves the chain on.
            Session.BeginQuest(before, progress: 1000);
            game.ReturnToSpot();
            Assert.Equal(after, QuestUICtrl.Here!.Id);
        }
    }

    [Fact]
    public void What_is_bought_between_two_fish_of_a_challenge_counts_for_the_day()
    {
        game.SetLevel(UserInfo.ChallengeOpenLevel);
        Player.m_nGold = 1000;
        // The challenge has to be running before the purchase, as the test is about what is bought
        // during one.
        game.StartChallenge(0);
        game.Buy("Bait_0002_01");
        Assert.True(Dailies.Find(daily => daily.Id == "D01006")!.IsClaimable);
    }

    [Fact]
    public void A_chest_opened_between_two_fish_of_a_challenge_counts_for_the_water_that_gave_its_key()
    {
        game.SetLevel(MapInfo.PlaceAt(6).m_iRequireLv);
        game.TravelTo(6);
        var quest = Session.BeginQuest("Q07005");
        Player.m_iBoxKey_Silver = 1;
        // The challenge starts only after the travel and the quest, so the key belongs to this
        // water although the chest is opened elsewhere.
        game.StartChallenge(0);
        game.Tap(game.OpenChests(ChestType.Silver).m_btnBuy1.m_btn);
        game.Popup<PrizePopup>();
        game.ReturnToSpot();
        // Still in the challenge: the quest may not be flagged as complete yet. That happens
        // below, after going home and returning to the water itself.
        Assert.False(quest.IsComplete_AtFlag);

        game.GoHome();
        game.ReturnToSpot();
        Assert.True(quest.IsComplete_AtFlag, $"{quest.Progress}");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_is_cut_off_while_a_chest_opens_does_not_owe_the_quest_another(bool ten)
    {
        game.SetLevel(MapInfo.PlaceAt(6).m_iRequireLv);
        // The line below gives one key for the single chest and a large sum of gold for the case
        // with ten.
        var quest = Session.BeginQuest("Q07005");
        (Player.m_iBoxKey_Silver, Player.m_nGold) = (1, 1_000_000);
        var pier = game.OpenChests(ChestType.Silver);
        game.Tap((ten ? pier.m_btnBuy10 : pier.m_btnBuy1).m_btn);
        // Only a tenth of a second passes between the tap and the cut-off, and quit: false
        // restarts without leaving the game properly. The progress must therefore have been saved
        // close to the tap.
        game.Wait(0.1f);
        game.Restart(quit: false);
        // The quest is looked up anew, because the restart loads the state again. The old object
        // only supplies the map id.
        Assert.True(Quests.TryGetQuestRunning_AtMapId(quest.Data.m_strMap)!.IsComplete);
    }

    [Fact]
    public void Who_is_cut_off_after_a_blow_does_not_owe_the_quest_another()
    {
        var quest = Session.BeginQuest("Q01007");
        game.OpenBag();
        game.Tap(game.OpenRow("Rod_0001_01").m_btnUpgrade);
        game.Tap(game.Popup<ViewTiny_Upgrade>().m_btnNormal.m_btn);
        // The same short wait as in the chest test, so the blow must be on disk soon after the
        // tap. Any progress above zero will do.
        game.Wait(0.1f);
        game.Restart(quit: false);
        Assert.True(Quests.TryGetQuestRunning_AtMapId(quest.Data.m_strMap)!.Progress > 0);
    }

    [Fact]
    public void Tackle_that_is_refused_counts_for_nothing()
    {
        var quest = Session.BeginQuest("Q01005");
        var tooGood = new GeneralProp { m_strPropID = "Rod_0013_01", m_nCount = 5 };
        User.AddItem_Enhance(tooGood);

        // Null means the rod was not put on, so the quest for wearing tackle must stay at 0.
        Assert.Null(User.EquipItem(tooGood.m_nPropUID));
        Assert.Equal((0, 1), (quest.Progress, AchievementInfo.GetNeedGotRewardNum()));
    }

    [Fact]
    public void A_challenge_counts_an_upgrade_once_and_the_feast_counts_nothing()
    {
        User.AppendFirstEnter(MapInfo.Place1_2);
        var quest = Session.BeginQuest("Q01007");
        // While this flag is set there is no list of daily quests at all, so the Dailies helper
        // would give null here.
        TUI_WorldSphere.sm_bChristmasActivities = true;
        Quests.UpdateQuest_ItemUpgrade("Rod_0001_01");
        Assert.Equal((0, null), (quest.Progress, Quests.GetQuestList_CurrDaily()));

        (TUI_WorldSphere.sm_bChristmasActivities, TUI_WorldSphere.sm_bChallenge) = (false, true);
        Quests.UpdateQuest_ItemUpgrade("Rod_0001_01");

        // Two upgrades have been reported, but the first fell into the feast. Only the one made in
        // the challenge counts, and it counts once.
        Assert.Equal(1, quest.Progress);
        Assert.Empty(Quests.GetQuestList_AlreadyComplete());
    }

    [Fact]
    public void Gold_goes_to_every_quest_that_wants_it_and_a_sale_to_one_that_counts_sales()
    {
        var main = Session.BeginQuest("Q01003");
        // D03005 wants gold, like the main quest. The second daily is made to count sales and
        // starts at 1, so that an addition can be told from an overwrite.
        Dailies[0].m_param.m_strQuestID = "D03005";
        (Dailies[1].Data.m_strCategory, Dailies[1].Progress) = ("sellfish", 1);

        Quests.UpdateQuest_CollectGold(70);
        Quests.UpdateQuest_SellFish(2);

        // The 70 gold reach both gold quests in full and are not shared out. The sale of two fish
        // takes the other quest from 1 to 3 and leaves the gold quests alone.
        Assert.Equal((70, 3, 70), (Dailies[0].Progress, Dailies[1].Progress, main.Progress));
    }

    /// <summary>
    /// The tank named by the quest and a dearer one both count; a cheaper one does not.
    /// </summary>
    [Theory]
    [InlineData("Aq_0003_01", "Aq_0003_01", true)]
    [InlineData("Aq_0003_01", "Aq_0005_01", true)]
    [InlineData("Aq_0006_01", "Aq_0004_01", false)]
    [InlineData("Aq_0005_01", "Aq_0003_01", false)]
    public void A_dearer_tank_serves_for_the_one_that_a_quest_names(string wanted, string bought, bool counts)
    {
        var quest = Begin("aquarium", "buyit", wanted);

        Quests.UpdateQuest_AquaBuy(bought);

        Assert.Equal(counts, quest.IsClaimable);
    }

    [Fact]
    public void Progress_outlives_a_restart_also_of_a_quest_that_was_never_opened()
    {
        Session.BeginQuest("Q01003");
        // Takes back the mark that the quest was opened, so its progress has to be kept without
        // it.
        User.RemoveFirstEnter("Q01003");
        // Earned before the restart, so the 120 in the label must come from the save.
        MsgManager.Instance.AddGold("", 120);

        game.Restart();
        game.Wait(1);

        Assert.Equal("120/300", ViewX_QQQuest.Instance.m_lblProgress.Text);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(24, true)]
    [InlineData(-48, true)]
    public void Another_day_brings_new_quests_and_shuts_the_chests(int hoursAway, bool anew)
    {
        // Noon keeps one hour ahead inside the same day, while 24 hours ahead and 48 hours back
        // both land on another date.
        Clock.Now = Clock.Now.Date.AddHours(12);
        // Three finished quests, a fourth at 2 and a claimed first tier are the traces that a new
        // day must clear and the same day must keep.
        Dailies[..3].ForEach(quest => quest.ParamToCompleteFlag());
        Dailies[3].Progress = 2;
        DailyTiers.Claim(0);

        game.Restart(away: TimeSpan.FromHours(hoursAway));

        // The day holds 8 quests either way. On another day the claims, the progress and the tier
        // are reset, even when the clock went backwards.
        Assert.Equal(anew ? (8, 0, 0, false) : (8, 3, 2, true), (Dailies.Count, Quests.DailyClaimed, Dailies[3].Progress, DailyTiers.IsClaimed(0)));
        // Only the day right after counts as a second-day login; a clock set back by two days does
        // not.
        Assert.Equal(hoursAway == 24, UserInfo.PlayData.m_bSecondDayLoginSuc);
    }

    [Fact]
    public void Who_fishes_past_midnight_goes_on_with_the_day_s_quests_and_reads_when_new_ones_come()
    {
        Session.EndQuests();
        Player.m_nEnergy = 90;
        var energy = Dailies[0];
        (energy.m_param.m_strQuestID, Clock.Now) = ("D02007", Clock.Now.Date.AddHours(23.5));
        // Counts 49 of the energy in advance, so the single catch after midnight only has to bring
        // what is still missing.
        StandardTrade.CountConsumed(49);
        var board = game.OpenDailies();
        game.LetPass(TimeSpan.FromMinutes(31));
        // Past midnight the board shows when the next quests start instead of the text for today.
        Assert.Equal((true, false), (board.m_goNextStart.Active, board.m_goToday.Active));

        game.ReturnToSpot();
        game.CatchAFish();
        game.TakeCatch();
        // The energy spent after midnight still goes to the quest of the day before, and its
        // reward can still be claimed below.
        Assert.True(energy.IsClaimable);
        game.OpenDailies();
        game.TapAndSettle(board._listDailyItem[0]._reward);
        Assert.Equal(1, Quests.DailyClaimed);
    }

    [Fact]
    public void A_day_of_last_year_and_a_save_that_lost_its_quests_do_not_leave_the_day_empty()
    {
        var today = Clock.Now;
        game.Restart(away: TimeSpan.FromDays(5));
        Dailies[0].ParamToCompleteFlag();
        // Lands at noon on today's day number, but next year. If today is day 100, the quest was
        // finished on day 105 and the new date is day 100 again, so comparing day numbers without
        // the year would mislead.
        game.Restart(away: new DateTime(today.Year + 1, 1, 1).AddDays(today.DayOfYear - 0.5) - Clock.Now);
        Assert.Equal(0, Quests.DailyClaimed);

        // The date does not change here. An empty list alone must be enough to draw eight quests
        // again.
        Player.m_listQuestDailyParam.Clear();
        game.Restart();
        Assert.Equal(8, Dailies.Count);
    }

    [Fact]
    public void Records_without_a_row_and_timed_quests_are_carried_on()
    {
        // One record names a quest that has no row and the other marks Q01001 as finished. Both
        // are placed ahead of the existing records.
        UserInfo.ListQuestParam.InsertRange(0, [new() { m_strQuestID = "Gone", m_strParam = "3" }, new() { m_strQuestID = "Q01001", m_strParam = "c" }]);
        Player.m_TimeQuest.RefreshData(new() { m_strPlaceId = "Lake", m_iCatchNum = 4, m_nReturnCode = 9 });

        game.Restart();

        Assert.Equal("Q01002", QuestUICtrl.Here!.Id);
        // One record for each row of the table, plus the one without a row, which is kept and not
        // dropped.
        Assert.Equal(GameData.ListMainQuest.Count + 1, UserInfo.ListQuestParam.Count);
        var timed = Player.m_TimeQuest.TryData("Lake")!;
        Assert.Equal((4, 9), (timed.m_iCatchNum, timed.TradeCode()));
        // A second restart follows, because the removal has to reach the save and not just the
        // memory.
        Player.m_TimeQuest.RemoveComplete("Lake");
        game.Restart();
        Assert.Null(Player.m_TimeQuest.TryData("Lake"));

        // Set before the quest without an id is asked, since that question reports errors.
        game.ExpectsErrors = true;
        Assert.False(new RenwuItem(new()).IsComplete);
        Assert.NotEmpty(game.Errors);
    }

    /// <summary>
    /// A finished quest shows its goal as full whatever its record says: an empty progress reads
    /// 1/1 and "c" reads 2/2. The unfinished one shows the stored 2 of 40.
    /// </summary>
    [Theory]
    [InlineData("Q07003", "2", false, "打出连击 x3", "2/40", "打出 40 次连击 x3")]
    [InlineData("Q06003", "", true, "和鱼周旋 15 秒以上", "1/1", "")]
    [InlineData("Q01001", "c", true, "钓鱼，什么鱼都行", "2/2", "今天钓 2 条鱼")]
    public void A_quest_reads_as_its_row_says(string id, string progress, bool complete, string desc, string goal, string line)
    {
        var quest = new RenwuItem(new() { m_strQuestID = id, m_strParam = progress });

        quest.GetDescAndGoal(complete, out string toldDesc, out string toldGoal);

        Assert.Equal((desc, goal, line), (toldDesc, toldGoal, quest.GetDesc_DailyQuest()));
    }

    /// <summary>
    /// The target can change the wording too: for raredown, 3 reads as three stars or fewer, while
    /// 1 has a phrase of its own in the description. The daily line is built separately and keeps
    /// the general form.
    /// </summary>
    [Theory]
    [InlineData("gold", "getin", "", "攒金币", "今天攒 1 金币")]
    [InlineData("aquarium", "buyit", "none", "买一个新鱼缸", "把 1 条鱼养起来")]
    [InlineData("rareup", "capture", "3", "钓 3 星以上的鱼", "钓 1 条 3 星以上的鱼")]
    [InlineData("raredown", "capture", "3", "钓 3 星以下的鱼", "钓 1 条 3 星以下的鱼")]
    [InlineData("raredown", "capture", "1", "钓一星的鱼", "钓 1 条 1 星以下的鱼")]
    [InlineData("dragging", "success", "all", "左右甩竿成功", "左右甩竿 1 次")]
    [InlineData("stun", "success", "all", "力气满了，往上一划", "满力往上划 1 次")]
    [InlineData("equip", "equipit", "Rod_9999_01", "用上任意渔具", "")]
    [InlineData("playgold", "success", "", "去金币店换金币", "")]
    [InlineData("sellfish", "success", "", "卖鱼", "")]
    [InlineData("challenge", "success", "", "", "今天钓 1 条鱼")]
    public void Kinds_that_the_table_does_not_use_have_words_all_the_same(string category, string condition, string target, string desc, string line)
    {
        var quest = Begin(category, condition, target);

        quest.GetDescAndGoal(false, out string told, out string goal);

        // The goal is 0/1 because Begin asks for one and nothing is done yet. A kind without a
        // description has no goal text either.
        Assert.Equal((desc, line, desc == "" ? "" : "0/1"), (told, quest.GetDesc_DailyQuest(), goal));
    }

    [Theory]
    [InlineData("en", "23 lb", "23 lb")]
    [InlineData("id", "10 kg", "10 kg")]
    public void A_weight_is_asked_for_in_the_unit_of_the_catch_screen(string language, string inDesc, string inLine)
    {
        // The language is chosen before the fish texts are reloaded, and the quest is read after
        // both.
        Lang.Choose(language);
        LocalizationFish.ChangeLocalization();
        var quest = new RenwuItem(new() { m_strQuestID = "Q06005" });

        quest.GetDescAndGoal(false, out string desc, out _);

        // Ten kilograms are about 22.05 pounds, and the text asks for 23, the next whole pound.
        Assert.EndsWith(inDesc, desc);
        Assert.EndsWith(inLine, quest.GetDesc_DailyQuest());
    }

    /// <summary>A daily quest of a kind that today's table may lack.</summary>
    static RenwuItem Begin(string category, string condition, string target)
    {
        // In this raw string single braces are JSON and double braces insert the arguments.
        // Assigning through the indexer replaces an earlier row named New, where Add would throw.
        GameData.dicQuest["New"] = new(new Json.Value($$"""{"t1":"New","t2":11,"t13":"{{category}}","t14":"{{condition}}","t15":"{{target}}","t16":"1"}"""));
        // The first daily quest is pointed at the new row by its id, so callers get an object that
        // is also in today's list and receives the reports.
        Dailies[0].m_param.m_strQuestID = "New";
        return Dailies[0];
    }
}
