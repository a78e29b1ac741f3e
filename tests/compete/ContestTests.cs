/*
 * Plays the timed contests against a scripted back end and checks prizes, weighed catches,
 * rankings and the ways out. Next queues answers for the coming calls of a named request, Always
 * sets a lasting one, and HeardOf returns the requests received. Faults are queued just before the
 * step that meets them, so their order follows the order of the game's requests. Most tests join
 * the Silver tier, land a fish of a chosen weight and read the total from the panel's first row.
 */
using Partner;

/// <summary>
/// English is fixed because some tests compare button labels with literal text.
/// </summary>
public class ContestTests() : AmongPartners(language: "en")
{
    /// <summary>
    /// Index into m_tiers, so this is the second tier of the screen.
    /// </summary>
    const int Silver = 1;
    const string Fish = "Fish_02_03_06";

    /// <summary>
    /// Asks for the instance at each use, so no test holds on to a panel from before a restart.
    /// </summary>
    static ViewInner_GameEntryInGame Panel => ViewInner_GameEntryInGame.Instance;

    /// <summary>Two finished sessions on the first of March, and the given entries.</summary>
    static Fault Standing(int canGoIt, params string[] entries) => Fault.Says($$"""
        { "CanGoIt": {{canGoIt}}, "GameTime": "2026-03-01 20:00:00", "UserIP": "山西太原", "GameUserInfoM": [{{string.Join(',', entries)}}], "GameEntryInfos": [
          { "DateTime": "t", "GameIcon": "AllIcon", "GameRewardList": ["50_20000", "7_x"], "GameState": -1, "GameType": 2, "Session": 1 },
          { "DateTime": "y", "GameIcon": "goldIcon", "GameRewardList": ["900", "300"], "GameState": -1, "GameType": 2, "Session": 1 }] }
        """);

    /// <summary>
    /// One finished registration as JSON. The day is written as month and day, and flag names the
    /// property that is set to true, IsReward or CanReward, which the payment treats differently.
    /// </summary>
    static string Entry(string day, int rank, string flag = "IsReward") =>
        $$"""{ "{{flag}}": true, "GameName": "HuaBei_1_0", "GameOver": true, "StartTime": "2026-{{day}}T10:00:00", "UserRankScore": {{rank}} }""";

    /// <summary>
    /// Checks that a contest has been left completely: the place is the given one, both contest
    /// times are empty, fishing is allowed and the panel is gone. A time string left behind would
    /// fail here even if the place were right.
    /// </summary>
    static void AssertAtHome(string place)
    {
        Assert.Equal((false, place, "", "", true), (TUI_WorldSphere.InOtherMode, MapInfo.CurPlace.m_strID, User.m_strGameTime,
            User.m_strGameEndTime, VemuUtil.bCanGoFish));
        Assert.False(SingleView<ViewInner_GameEntryInGame>.IsLifeOn(needRunning: false));
    }

    (int Jewels, int Gold) WonAt(Fault standing)
    {
        // Needs the contests screen to be open. The wealth is read before the door is tapped, so
        // the result is only what this one visit paid, and calls can follow one another.
        var (jewels, gold) = (Player.m_nJewel, Player.m_nGold);
        partners.Next("getUserInfo", standing);
        game.TapAndSettle(ViewTiny_Contests.Instance.m_tiers[Silver].m_btnGoIn);
        game.CloseUpTo<ViewTiny_Contests>();
        return (Player.m_nJewel - jewels, Player.m_nGold - gold);
    }

    [Fact]
    public void Provinces_name_regions_and_ranks_name_prizes()
    {
        // The first characters decide the region: 陕西 and 山西 look alike but give 4 and 3. An empty
        // or unknown place falls back to 2.
        Assert.Equal([1, 1, 4, 3, 2, 2], new[] { "广东深圳", "香港", "陕西", "山西", "", "Paris" }.Select(place => (int)GameEntry.GiveUserTicket(place)));
        Assert.Equal((7, 0), ContestPrize.Read(ContestPrize.OnlyJewels, "7"));
        // Rank 1 has index 0 and ranks 2 to 9 share index 1; 10 starts index 2 and 1000 index 5.
        // Rank 0 and 100,000,000 are out of range and give -1.
        Assert.Equal([-1, 0, 1, 1, 2, 4, 5, -1], new[] { 0, 1, 2, 9, 10, 999, 1000, 100_000_000 }.Select(ContestPrize.ReturnIdx));
    }

    [Fact]
    public void Each_prize_is_paid_once_and_never_marked_unpaid()
    {
        string[] both = [Entry("03-01", rank: 1), Entry("02-28", rank: 7)];
        game.OpenContests();
        // The same entries pay nothing while CanGoIt is 2, and pay on the next visit when it is 0.
        Assert.Equal((0, 0), WonAt(Standing(canGoIt: 2, both)));
        // Rank 1 on 1 March reads "50_20000", 50 jewels and 20,000 gold. Rank 7 on 28 February
        // falls in the second band of the other session, "300", which is gold alone. Together that
        // makes 50 and 20,300.
        Assert.Equal((50, 20300), WonAt(Standing(canGoIt: 0, both)));
        var wealth = (Player.m_nJewel, Player.m_nGold);

        // The kill leaves only what is on disk, so wealth and the record of paid prizes must both
        // have been saved when the prizes were paid.
        game.Restart(quit: false);
        game.Settle().OpenContests();
        Assert.Equal(wealth, (Player.m_nJewel, Player.m_nGold));
        Assert.Equal((0, 0), WonAt(Standing(canGoIt: 0, both)));
        // Flagged CanReward, the session of 1 March pays although it has paid before. Rank 2 reads
        // "7_x": 7 jewels, and the part that is no number counts as 0 gold.
        Assert.Equal((7, 0), WonAt(Standing(canGoIt: 0, Entry("03-01", rank: 2, "CanReward"))));
        // The record's key is the start time, with a blank in place of the T, then an underscore
        // and the game name.
        Assert.Contains("2026-02-28 10:00:00_HuaBei_1_0", File.ReadAllText(UserInfo.SaveRootPath() + "GameEntryRewardList.wtf"));
    }

    [Fact]
    public void The_door_refuses_with_a_reason_and_every_spinner_ends()
    {
        string home = MapInfo.CurPlace.m_strID;
        var tiers = game.OpenContests().m_tiers;
        // Text that is no JSON, an object without the expected fields and an answer seven seconds
        // late all end in the same network message. Each round must return to the contests screen
        // for the next tap.
        foreach (var (tier, fault, message) in new[]
        {
            (0, Fault.Well, "_GameEntry_LevelNotEnough"), (2, Fault.Well, "_GameEntry_LevelNotEnough"), (1, Fault.Refuse, "_GameEntry_HaveOtherGame"),
            (1, Fault.Says("<html>"), Contest.NetError), (1, Fault.Says("{}"), Contest.NetError), (1, Fault.Late(7), Contest.NetError),
        })
        {
            partners.Next("getUserInfo", fault);
            game.TapAndSettle(tiers[tier].m_btnGoIn);
            game.Wait(3);
            AssertNotice(message);
            game.CloseUpTo<ViewTiny_Contests>();
        }

        partners.Next("getUserInfo", Fault.Late(2));
        game.Tap(tiers[Silver].m_btnGoIn);
        game.Escape();
        // The lock must go soon after Escape, not only when the answer arrives two seconds after
        // the request. The longer wait below outlasts that answer, which must then open nothing.
        game.Wait(0.2f);
        Assert.False(ViewMask.IsLock);
        game.Wait(6);
        Assert.IsType<ViewTiny_Contests>(OpenPopups.Top);
        game.ReturnToSpot();
        AssertAtHome(home);
    }

    [Fact]
    public void The_details_of_a_session_show_its_prizes_and_lead_where_their_button_says()
    {
        game.OpenContests();
        var list = game.OpenTier(Silver);
        int open = list.NowOpenGameIdx;
        ViewTiny_AboutGame Open(int row)
        {
            game.TapAndSettle(list.m_list.Reveal<GameEntryInfoItem>(row).m_btnRow);
            return game.Popup<ViewTiny_AboutGame>();
        }
        // Rows after the open one have yet to begin and rows before it are finished. The open row
        // is left by Escape, because its button would join the contest. The label is read before
        // the tap, while the pop-up is still there.
        string[] said = [.. ((int[])[open + 1, open, open - 1]).Select(row =>
        {
            var details = Open(row);
            string label = details.m_btnGoIt.Text.Text;
            if (row == open)
                game.Escape();
            else
                game.Tap(details.m_btnGoIt);
            game.Wait(1);
            return $"{label}: {OpenPopups.Top.GetType().Name}";
        })];
        Assert.Equal(["Not yet: ViewTiny_GameEntryInfo", "Join in: ViewTiny_GameEntryInfo", "Results: ViewTiny_GameEntrySession"], said);
        game.CloseUpTo<ViewTiny_GameEntryInfo>();

        // His quarter of an hour is over, and its prizes are being worked out.
        Contest.Resume(Contest.Now.AddMinutes(-20));
        // A start twenty minutes ago lies beyond the fifteen the player has, so the row that said
        // "Join in" now says "Weighing…".
        var late = Open(open);
        Assert.Equal(("Weighing…", "100", "From rank 2"), (late.m_btnGoIt.Text.Text, late.m_prizes[0].m_lblJewels.Text, late.m_lblRanks[1].Text));
        game.TapAndSettle(late.m_btnShowNomal);
        Assert.True(late.m_objNomal.Active && !late.m_objInfo.Active);
        partners.Next("getTitle", Fault.Refuse);
        game.Tap(late.m_btnGoIt);
        AssertNotice("_GameEntry_NoneData");
    }

    [Fact]
    public void A_game_that_comes_back_asks_for_the_time_and_closes_the_list_without_an_answer()
    {
        game.OpenContests();
        var list = game.OpenTier(Silver);
        // The clock moves between pause and return, so the game can learn of the gap only by
        // asking. The six seconds leave room for the request to end.
        void Return(TimeSpan away)
        {
            Stage.Pause(true);
            Clock.Now += away;
            Stage.Pause(false);
            game.Wait(6);
        }
        var before = Contest.Now;
        Return(TimeSpan.FromMinutes(10));
        // The upper bound allows 18 seconds on top of the ten minutes for the waits in the test
        // itself.
        Assert.InRange((Contest.Now - before).TotalMinutes, 10, 10.3);
        Assert.Equal(list, OpenPopups.Top);

        partners.Always("gettime", Fault.Refuse);
        Return(TimeSpan.FromMinutes(1));
        Assert.IsType<ViewTiny_Contests>(OpenPopups.Top);
    }

    [Fact]
    public void Catches_go_up_in_kilograms_and_the_clock_cuts_the_last_fight()
    {
        string home = MapInfo.CurPlace.m_strID;
        // The name holds marks that also separate fields and rows in a ranking reply. It must come
        // back as plain "Ann", or it would break the row it stands in.
        UserInfo.SetData.m_strName = "A*n,n#\"";
        // Must be set before joining, so that the session joined is the one that ends in three
        // minutes.
        partners.Party<Contests>().CloseIn(minutes: 3);
        game.JoinContest(Silver);
        Assert.Equal(("Map_0082_02", "HuaDong_1_1"), (MapInfo.CurPlace.m_strID, TUI_WorldSphere.GameEntryName()));
        foreach (float weight in (float[])[100, 60.5f])
        {
            game.Land(Fish, reply => reply.m_fFishWeight = weight);
            game.TakeCatch();
        }
        // 100 and 60.5 add up to 160.50, and both catches share a single registration.
        Assert.Equal(("Ann", "160.50", 1), (Panel.AllList[0].UserName, Panel.AllList[0].UserScore, partners.HeardOf("UserZhuce").Length));
        // The first tap turns bShowAll off and the second turns it on again; the player leads in
        // both views.
        foreach (bool all in (bool[])[false, true])
        {
            game.TapAndSettle(Panel.m_btnSwitchState);
            game.Wait(1);
            Assert.Equal((all, "Ann"), (Panel.bShowAll, Panel.AllList[0].UserName));
        }
        partners.Next("upInfoAll", Fault.Cut);
        game.Land(Fish);
        AssertNotice("_GameEntry_NetLinkErro");
        game.ClosePopups();
        game.TakeCatch();

        game.Hook();
        // Setting the game time to the end lets the time run out during the fight without waiting
        // for it. The line must break within two steps.
        User.m_strGameTime = User.m_strGameEndTime;
        game.Step(2);
        Assert.Equal(STATE_INGAME.LineBreaking, Session.Match);
        game.GiveUp();
        game.Until(() => !TUI_WorldSphere.InContest && Session.IsPlayable);
        AssertAtHome(home);
    }

    /// <summary>
    /// The total must be 100 + 200 + 400 + 800 = 1500. A catch sent twice would put it above that,
    /// a lost one below.
    /// </summary>
    [Fact]
    public void What_was_surely_not_counted_goes_up_with_the_next_catch_and_a_lost_answer_is_not_sent_again()
    {
        game.JoinContest(Silver);
        void Land(float weight)
        {
            game.Land(Fish, reply => reply.m_fFishWeight = weight);
            game.ClosePopups();
            game.TakeCatch();
        }
        game.Wait(30);
        // Half a minute after joining the timer still shows the full fifteen minutes, so joining
        // alone does not start it.
        Assert.Equal("15:00", Panel.m_lblTimer.Text);
        // The two refusals meet the first catch and its repeat, which leaves it waiting. The cut
        // then meets the next sending, where the game cannot tell from the answer whether the
        // weight was counted.
        partners.Next("upInfoAll", Fault.Refuse, Fault.Refuse, Fault.Cut);
        Land(100);
        partners.Always("gettime", Fault.Status(500));
        Land(200);
        Land(400);
        partners.Always("gettime", Fault.Well);
        game.Wait(20);
        Land(800);
        Assert.Equal("1500.00", Panel.AllList[0].UserScore);
    }

    [Theory]
    [InlineData(1), InlineData(2), InlineData(3)]
    public void A_registration_that_was_lost_is_made_again_and_the_player_hears_once_that_a_catch_waits(int lost)
    {
        game.JoinContest(Silver);
        // Queued after joining, because the registration goes out only with the first catch. One
        // refusal is made good by a repeat without a word; two or three make the first catch wait,
        // which is told once.
        partners.Next("UserZhuce", Enumerable.Repeat(Fault.Refuse, lost).ToArray());
        var notices = ((float[])[100, 200]).Select(weight =>
        {
            game.Land(Fish, reply => reply.m_fFishWeight = weight);
            // The notice must be read before ClosePopups takes it away.
            string? notice = OpenPopups.Top is ViewTiny_Common ? game.Notice() : null;
            game.ClosePopups();
            game.TakeCatch();
            return notice;
        }).ToList();
        // Time for the waiting catch to go up by itself; 100 and 200 must then stand as 300.00.
        game.Wait(11);
        Assert.Equal([lost > 1 ? LocalizationFish.Get("_Contest_WeighedWithNext") : null, null], notices);
        Assert.Equal("300.00", Panel.AllList[0].UserScore);
    }

    [Fact]
    public void A_catch_that_waits_goes_up_by_itself_and_no_kill_loses_or_doubles_it()
    {
        void Land(bool isLost)
        {
            if (isLost)
                partners.Next("upInfoAll", Fault.Refuse, Fault.Refuse);
            game.Land(Fish, reply => reply.m_fFishWeight = 200);
        }
        game.JoinContest(Silver);
        Land(isLost: true);
        game.Wait(12);
        Assert.Equal("200.00", Panel.AllList[0].UserScore);
        // Three more catches of 200 join the first, which makes 800. The one refused in the first
        // round is followed at once by a kill, so it must have been saved to be sent after the
        // restart.
        foreach (bool isLost in (bool[])[true, false, false])
        {
            game.Restart(quit: false);
            game.Settle().JoinContest(Silver);
            Land(isLost);
        }
        Assert.Equal("800.00", Panel.AllList[0].UserScore);
    }

    [Fact]
    public void Whoever_has_no_signal_until_his_time_is_over_hears_what_was_not_weighed()
    {
        partners.Party<Contests>().CloseIn(minutes: 2);
        game.JoinContest(Silver);
        partners.Always("upInfoAll", Fault.Refuse);
        game.Land(Fish);
        // Clears the notice that the catch waits; otherwise the wait below would end on it instead
        // of on the final one.
        game.ClosePopups();
        game.TakeCatch();
        game.Until(() => OpenPopups.Top is ViewTiny_Common, 120);
        AssertNotice("_Contest_Unweighed");
    }

    [Fact]
    public void Back_calls_off_the_way_into_a_tier_and_nothing_else()
    {
        game.OpenContests();
        partners.Next("getUserInfo", Fault.Late(2));
        game.Tap(ViewTiny_Contests.Instance.m_tiers[Silver].m_btnGoIn);
        game.Wait(0.5f);
        game.Escape();
        // Outlasts the late answer, which must not lead into the tier. The single Escape leaves
        // the contests screen itself open.
        game.Wait(3);
        Assert.IsType<ViewTiny_Contests>(OpenPopups.Top);
    }

    [Theory]
    [InlineData("back")]
    [InlineData("language")]
    [InlineData("kill")]
    [InlineData("no clock")]
    public void Leaving_ends_at_an_ordinary_place_and_the_time_runs_on(string way)
    {
        string home = MapInfo.CurPlace.m_strID;
        game.JoinContest(Silver);
        game.Land(Fish);
        game.TakeCatch();
        // Taken after the first catch, when the player's time is running, to compare with the end
        // after he joins again.
        var end = Contest.End;
        if (way == "back")
            game.Escape();
        else if (way == "language")
            LanguageChange.To("zh");
        else if (way == "kill")
            game.Restart(quit: false);
        else
        {
            // Coming back from a pause makes the game ask for the time. Three refusals in a row
            // leave it without a clock, and it must say so before it leaves.
            partners.Next("gettime", Fault.Refuse, Fault.Refuse, Fault.Refuse);
            Stage.Pause(true);
            Stage.Pause(false);
            game.Wait(6);
            AssertNotice("_GameEntry_TimeErro");
            game.ClosePopups();
        }
        game.Until(() => !TUI_WorldSphere.InContest && Session.IsPlayable);
        game.Settle();
        AssertAtHome(home);

        game.JoinContest(Silver);
        // The same end within two seconds shows that leaving neither stops the time nor grants a
        // new quarter of an hour.
        Assert.InRange((Contest.End - end).TotalSeconds, -2, 2);
        game.GoHome();
        // Fifteen more minutes use up the player's time, so his row offers no way in and its info
        // button opens the results.
        Clock.Now += TimeSpan.FromMinutes(15);
        game.OpenContests();
        var row = Session.OpenSession(game.OpenTier(Silver));
        Assert.False(row.m_btnGo.Node.Active);
        game.TapAndSettle(row.m_btnInfo);
        game.Popup<ViewTiny_GameEntrySession>();
    }

    [Fact]
    public void News_of_a_new_place_leaves_the_contest_alone()
    {
        game.JoinContest(Silver);
        var contest = SavedPlaceInfo.Now;
        ViewTiny_StageUp.Instance.Init(null, GameData.GetPlace(MapInfo.Place1_1));
        // The button that would otherwise lead to the map must do nothing to the place during a
        // contest.
        game.TapAndSettle(game.Popup<ViewTiny_StageUp>().m_btnGo);
        game.Wait(2);
        Assert.False(ViewTiny_Map.isShow);
        Assert.Equal(contest, SavedPlaceInfo.Now);
        game.Land(Fish);
    }

    [Fact]
    public void A_ranking_of_five_hundred_pages_both_ways_with_a_handful_of_rows()
    {
        partners.Party<Contests>().RivalCount = 500;
        game.OpenContests();
        game.TapAndSettle(game.OpenTier(Silver).m_list.Reveal<GameEntryInfoItem>(0).m_btnInfo);
        var ranking = game.Popup<ViewTiny_GameEntrySession>();
        (int, int) Held() => (ranking.AllList[0].UserRankScore, ranking.AllList[^1].UserRankScore);

        // Nothing lies above the first page, so this pull must not send a request.
        game.Pull(ranking.m_list, bottom: false);
        Assert.Single(partners.HeardOf("getTitle"));
        for (int page = 1; page < 25; page++)
            game.Pull(ranking.m_list, bottom: true);
        // Twenty-four pulls after the first page reach page 25. At 20 rows a page, the 60 ranks
        // from 441 to 500 are the last three pages; pulling back adds 421 to 440 and drops 481 to
        // 500.
        Assert.Equal((441, 500), Held());
        game.Pull(ranking.m_list, bottom: false);
        Assert.Equal((421, 480), Held());
        Assert.InRange(ranking.Node.AllBelow<ItemScore>(inactiveToo: true).Count, 1, 12);

        // From the very end of the list the wheel must load the next page just as a pull does.
        ranking.m_list.Value = 1;
        Pointer.TurnWheel(-1);
        game.Wait(1);
        Assert.Equal((441, 500), Held());
    }

    [Fact]
    public void The_panel_pages_and_strange_rows_spoil_only_themselves()
    {
        game.JoinContest(Silver);
        game.Pull(Panel.m_list, bottom: true);
        Assert.Equal(21, Panel.AllList[0].UserRankScore);
        // Stars part the rows and hashes the fields. The second row has seven fields instead of
        // six and is dropped. The first survives its broken name and a score that is no number,
        // and its odd avatar is shown as "000".
        partners.Next("getTitle", Fault.Says($"\"1#art/dock#k#[FF0000]{{0}}\n{new string('W', 900)}#NaN#1*2#0#k#a#b#1#2*3#001#k#x,y#1.5#3\""));
        game.Pull(Panel.m_list, bottom: false);
        Assert.Equal([1, 3], Panel.AllList.Select(row => row.UserRankScore));
        Assert.Equal("000", Panel.m_list.Reveal<InGameItem>(0).m_iconAvatar.SpriteName);
        Assert.DoesNotContain(Proofreader.Faults(), fault => fault.Contains("who") || fault.Contains("Ranking"));

        game.TapAndSettle(Panel.m_btnSwitchState);
        AssertNotice("_GameEntry_NoneData");
    }
}
