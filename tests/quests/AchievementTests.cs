/// <summary>
/// Reports game events to the achievement counters and checks which goals are reached, which are
/// toasted and how the achievement screen shows them. xUnit creates a new instance for each case,
/// so a fresh session is booted before the test body runs and disposed after it. The counters and
/// the player are static, so the tests set them directly and then read them back through
/// AchievementInfo or the screen. Reports must therefore come after the boot, which is why the
/// table of reports holds actions that run only when a test calls them.
/// </summary>
public sealed class AchievementTests : IDisposable
{
    /// <summary>
    /// InlineData takes only constants, so a case names its report by key and the test looks the
    /// action up here.
    /// </summary>
    static readonly Dictionary<string, Action> reports = new()
    {
        ["the tenth exchange"] = () => Enumerable.Repeat(1, 10).ToList().ForEach(AchievementInfo.RefreshAchvPlayGold),
        ["a jump over the goal"] = () => AchievementInfo.RefreshAchvPlayGold(15),
        ["two goals of gold at once"] = () => AchievementInfo.RefreshAchvGold(200_000),
        ["gold into an empty purse"] = () =>
        {
            // No report is called here. The goal can only be met if assigning the gold leads to
            // one by itself.
            Player.m_nGold = 0;
            Player.m_nGold = 200_000;
        },
        ["damage on the goal"] = () => AchievementInfo.RefreshAchvDamageUp(1000),
        ["damage above the goal"] = () => AchievementInfo.RefreshAchvDamageUp(1001),
        ["five big combos"] = () => Enumerable.Repeat(AchvCombo.Combo6Hit, 5).ToList().ForEach(AchievementInfo.RefreshAchvCombo),
        ["five big combos in a lesson"] = () =>
        {
            TUI_WorldSphere.sm_bTutorial = true;
            // Looks the dictionary up when called, not while it is being built, so the field is
            // set by then. The reports are the same as in the case above; only the lesson flag
            // differs.
            reports!["five big combos"]();
        },
        ["a five-star rod twice"] = () => Enumerable.Repeat("Rod_0021_01", 2).ToList().ForEach(AchievementInfo.RefreshAchvItem),
    };

    readonly Session game = Session.Boot("angler");

    static FishingPlayData Play => UserInfo.PlayData;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Reaching and toasting are separate. Ten single exchanges toast, but a jump of 15 reaches the
    /// same goal in silence; damage of 1000 reaches its goal in silence, while 1001 toasts.
    /// </summary>
    [Theory]
    [InlineData("the tenth exchange", "Achv_037", true, true)]
    [InlineData("a jump over the goal", "Achv_037", true, false)]
    [InlineData("two goals of gold at once", "Achv_002", true, true)]
    [InlineData("gold into an empty purse", "Achv_002", true, true)]
    [InlineData("damage on the goal", "Achv_044", true, false)]
    [InlineData("damage above the goal", "Achv_044", true, true)]
    [InlineData("five big combos", "Achv_016", true, true)]
    [InlineData("five big combos in a lesson", "Achv_016", false, false)]
    [InlineData("a five-star rod twice", "Achv_012", true, true)]
    public void A_report_toasts_the_goal_that_it_meets(string report, string id, bool reached, bool toasts)
    {
        reports[report]();

        Assert.Equal(reached, AchievementInfo.IsReached(GameData.GetAchivData(id)));
        // The whole list is compared, so a second goal passed at once, or the same rod reported
        // twice, may not add another entry.
        Assert.Equal(toasts ? [id] : [], User.m_listLastAchievement.Select(done => done.m_strAchvId));
        Assert.Equal(toasts, UI_ViewPool.IsLifeOn<UI_PopupAchievement>(needRunning: false));
    }

    [Fact]
    public void Kinds_that_the_table_does_not_use_are_counted_all_the_same()
    {
        string[] kinds = ["paymoney", "breakfishviolent", "rotateearth", "getskill", "consume"];
        var rows = AchievementInfo.GetAchivDataList()[..kinds.Length];
        foreach (var (row, kind) in rows.Zip(kinds))
            row.m_strKind = kind;
        // Has to follow the renaming, since it sorts the rows by kind and the reports below rely
        // on the new kinds.
        AchievementInfo.ClssifyAchvData();
        Play.m_nSkillCnt = 3;

        AchievementInfo.RefreshAchvPayMoney();
        AchievementInfo.RefreshAchvBreakFishViolent();
        AchievementInfo.RefreshAchvEarthACirle();

        // The three reports give one each, getskill takes the 3 from m_nSkillCnt, and consume
        // stays at 0 because nothing was reported for it.
        Assert.Equal([1, 1, 1, 3, 0], rows.Select(row => AchievementInfo.CollectAchvCount(row.m_strCjId)));
    }

    [Fact]
    public void The_toast_takes_no_input_and_goes_with_its_first_timer()
    {
        AchievementInfo.PopAchvComponent("Achv_001_02");
        game.Wait(0.6f);
        AchievementInfo.PopAchvComponent("Achv_004_02");
        Assert.Equal("“上钩啦”达成！", UI_PopupAchievement.GetInstance()!.m_objText.Text);
        Assert.False(ViewMask.IsLock || OpenPopups.Top != null);

        // This is 1.1 seconds after the first toast but only 0.5 after the second, so the second
        // must not have restarted the timer.
        game.Wait(0.5f);

        Assert.False(UI_ViewPool.IsLifeOn<UI_PopupAchievement>(needRunning: false));
    }

    [Fact]
    public void The_screen_sorts_by_state_and_counts_cups_when_won_and_points_when_claimed()
    {
        (Play.m_nAchvHookFishX1w, Play.m_nAchvDragX1k) = (100, 1);
        // An older save has no list of what was shown.
        UserInfo.AchvData.m_ListDataLast.Clear();
        var screen = game.OpenAchievements();
        game.Wait(1);
        Assert.Equal(["A_Achv_001", "A_Achv_004", "C_Achv_005"], Order(screen)[..3]);
        // Two goals are won but none is claimed, so the cups already read x2 while the points are
        // still 0. The claim below brings the 10 points.
        Assert.Equal(("x2", "0", "1%"), (screen.m_lblCupNum[2].Text, screen.m_lblTotalIntegral.Text, screen.Cells[23].promptCount.Text));
        game.TapAndSettle(screen.Cells[0].receiveButton);
        Assert.Equal("10", screen.m_lblTotalIntegral.Text);

        game.Restart();
        screen = game.OpenAchievements();

        // The unclaimed Achv_004 has moved from prefix A to B now that the screen has been seen,
        // and the claimed Achv_001 has gone to the end with E.
        Assert.Equal(("B_Achv_004", "E_Achv_001", "10"), (Order(screen)[0], Order(screen)[^1], screen.m_lblTotalIntegral.Text));
    }

    /// <summary>
    /// Reads the order from the positions on screen, highest first, so it does not depend on the
    /// order of the cell list.
    /// </summary>
    static string[] Order(ViewTiny_Achievement screen) => [.. screen.Cells.OrderByDescending(cell => cell.Node.Position.Y).Select(cell => cell.Node.Name)];
}
