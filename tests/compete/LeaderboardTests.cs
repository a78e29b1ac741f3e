/// <summary>
/// Lands fish of chosen weights while the back end answers with prepared boards, and checks when
/// the ranking opens and what it shows. Land queues the reply, lifts the fish and returns null if
/// the catch went on without the pop-up; TakeCatch must follow before the next one. The last rank
/// is kept in Preferences, so the order of catches within a test matters. The book's boards come by
/// a request of their own.
/// </summary>
public class LeaderboardTests : AmongPartners
{
    const string Fish = "Fish_02_03_06";
    const string Others = """[{"PlayerInfo":{"Name":"Ten","UID":1},"RankIdx":1,"Weight":10},{"PlayerInfo":{"Name":"Six","UID":2},"RankIdx":2,"Weight":6}]""";

    static Fault Boards(int s = 0) => Fault.Says($$"""{"F":{{Others}},"S":{{s}},"Self":{"RankIdx":12000,"Weight":5},"WTop":{{Others}}}""");

    /// <returns>The pop-up, if it has opened by itself.</returns>
    ViewTiny_Rank? Land(float weight, Fault reply)
    {
        partners.Next("world", reply);
        game.Lift(Fish, fish => (fish.m_fFishWeight, fish.m_iRewardExp) = (weight, 0));
        // Waits for whichever comes: the pop-up with the input free again, or the catch's buttons
        // fully shown.
        game.Until(() => OpenPopups.Top is ViewTiny_Rank ? !ViewMask.IsLock : Endings.Catch.m_buttons.Alpha == 1);
        return OpenPopups.Top as ViewTiny_Rank;
    }

    [Fact]
    public void The_board_opens_by_itself_only_for_a_climb()
    {
        var board = Land(8, Boards())!;
        // The catch of 8 is placed between 10 and 6, giving rank 2 of 3.
        Assert.Equal([10, 8, 6], board.Lines.Select(line => line.Weight));
        Assert.Equal(("2", 2, 3), (board.m_lblSelfRank.Text, Preferences.GetInt("f_lastRankIdx"), Preferences.GetInt("f_lastCount")));
        game.TakeCatch();

        // 4 is lighter than both others and no climb, so only the small in-game ranking appears,
        // until the catch is taken.
        Assert.Null(Land(4, Boards()));
        Assert.Equal("Ten", SingleView<ViewInner_InGameRank>.Instance.m_friend1.m_lblName.Text);
        game.TakeCatch();
        Assert.False(SingleView<ViewInner_InGameRank>.IsLifeOn(needRunning: false));

        // With S at 1 the board opens for the same weight, and rank 12000 is shown as "9999+".
        Assert.Equal("9999+", Land(4, Boards(s: 1))!.m_lblSelfRank.Text);
    }

    [Fact]
    public void Without_boards_the_catch_goes_on()
    {
        foreach (var fault in (Fault[])[Fault.Well, Fault.Refuse, Fault.Says("[1"), Fault.Says("""{"WTop":[null,{"PlayerInfo":null}],"Self":null}"""), Fault.Silent])
        {
            Assert.Null(Land(8, fault));
            Assert.False(SingleView<ViewInner_InGameRank>.IsLifeOn(needRunning: false));
            game.TakeCatch();
        }
    }

    [Fact]
    public void The_older_record_skips_what_is_no_item()
    {
        var record = new ResData_FishRank();
        // The 7 in the list is no object and is skipped, and 4.0 is read as the whole number 4.
        record.DataSetFromJson(new JSONObject("""{"m1":[7,{"m1":"Fish_01_01_01","m2":2,"m3":31}],"m2":"Ann","m3":4.0,"m4":1001}"""));
        var item = Assert.Single(record.m_listItems);
        Assert.Equal(("Fish_01_01_01", 2, 31, "Ann", 4, 1001), (item.m_strFishID, item.m_iFriendRank, item.m_iWorldRank, record.m_strName, record.m_iHeadID, record.m_iUid));
    }

    [Fact]
    public void The_book_keeps_its_boards_until_it_closes()
    {
        var drawer = game.OpenBookBoards(Fish);
        partners.Next("book", Fault.Late(2));
        game.TapAndSettle(drawer.m_btnWorld);
        game.Wait(2);
        game.Tap(drawer.m_btnWorld);
        // An empty answer is kept too: the second tap repeats the toast without a second request.
        Assert.Equal((LocalizationFish.Get("这条鱼还没有被人发现"), 1), (Session.Toast, partners.HeardOf("book").Length));
        game.ReturnToSpot();

        drawer = game.OpenBookBoards(Fish);
        partners.Next("book", Boards());
        for (int time = 0; time < 2; time++)
        {
            game.TapAndSettle(drawer.m_btnFriend);
            // Here the player's own line comes from Self, with weight 5.
            Assert.Equal([10, 6, 5], game.Popup<View3D_BookRank>().Lines.Select(line => line.Weight));
            game.Tap(new Vector2(0, -520));
            game.Wait(1);
        }
        // One request for each time the book was open, however often a board was.
        Assert.Equal(2, partners.HeardOf("book").Length);
    }
}
