/// <summary>The hub's own work: keys of places, the check at their doors, and what the Back key does over it.</summary>
public class HubTests
{
    static TUI_WorldSphere Hub => TUI_WorldSphere.Instance;

    /// <summary>
    /// Indices count from zero, keys from one. The other modes put a 7 or an 8 before the last
    /// digit of the area number: area 1 becomes 71 and 81, area 12 becomes 172 and 182. The second
    /// row tells this apart from adding 70, which would give 82.
    /// </summary>
    [Theory]
    [InlineData(0, 2, "Map_0001_03", "Map_0071_03", "Map_0081_03")]
    [InlineData(11, 0, "Map_0012_01", "Map_0172_01", "Map_0182_01")]
    public void Every_mode_has_keys_of_its_own_for_area_and_spot(int area, int spot, string ordinary, string challenge, string contest)
    {
        (AllPlaceSubData.nSelGPlaceIdx, AllPlaceSubData.nSelLPlaceIdx) = (area, spot);
        Assert.Equal((ordinary, challenge, contest),
            (AllPlaceSubData.GetPlaceName(), AllPlaceSubData.GetChallengePlaceName(), AllPlaceSubData.GetGameEntryPlaceName()));
    }

    [Fact]
    public void A_locked_place_asks_once_however_often_one_tries()
    {
        using var game = Session.Boot("trader");
        game.Wait(1);

        TUI_WorldSphere.Select(2);
        // Tuple items are evaluated from left to right, so the second attempt comes while the
        // first question is pending. A single Escape then has to leave no popup, which proves that
        // the question was not queued twice.
        Assert.Equal((false, false), (Hub.DelegateMapInfoJudge(), Hub.DelegateMapInfoJudge()));
        game.Popup<ViewTiny_Common>();
        game.Escape();
        game.Wait(1);
        Assert.Null(OpenPopups.Top);

        TUI_WorldSphere.Select(1);
        // Here a ticket is offered, and the second attempt returns true although the first
        // question is unanswered. Callers can't read true as proof that the place has been bought.
        Assert.Equal((false, true), (Hub.DelegateMapInfoJudge(), Hub.DelegateMapInfoJudge()));
        game.Popup<ViewTiny_Buy>();
        game.Escape();
        game.Wait(1);
        Assert.Null(OpenPopups.Top);
    }

    [Fact]
    public void The_back_key_asks_before_the_game_ends_but_in_a_lesson_it_shows_the_way()
    {
        using var game = Session.Boot();
        game.OpenMap();
        TUI_WorldSphere.sm_bTutorial = true;
        Hub.OnSceneEscape();
        Assert.True(VeMu_LeadTutorial.Instance.Spotlight.VeMu_Draw_Begin);
        // The flag is static, so it has to be taken back before the same key is tried outside a
        // lesson.
        TUI_WorldSphere.sm_bTutorial = false;

        Hub.OnSceneEscape();
        game.Until(() => OpenPopups.Top == null && InGameUICtrl.InGameAction.IsAtRest, 3);
    }

    [Fact]
    public void The_contests_test_edition_keeps_the_other_waters_shut()
    {
        using var game = Session.Boot("rich");
        // The edition is replaced after the boot, so the game itself starts under the ordinary
        // one.
        Edition.Current = new() { contestTest = true };

        UI_MainMenu.Instance.GoChampionshapes();
        // Both parts must be false: the call refuses, and the refusal leaves no other mode
        // switched on.
        Assert.False(UI_MainMenu.Instance.GoChanllenge() || TUI_WorldSphere.InOtherMode);

        Assert.Equal(LocalizationFish.Get("比赛测试包、无法进入钓场"), Session.Toast);
    }

    [Fact]
    public void A_new_place_is_announced_only_at_its_level_and_closes_once()
    {
        using var game = Session.Boot();
        // Popups from the boot would make the check for an empty screen below meaningless.
        game.ClosePopups();
        int told = 0;
        var news = ViewTiny_StageUp.Instance;
        news.ActHide = () => told++;
        // The second place is beyond a fresh player's level, so Init opens nothing and the
        // callback stays silent.
        news.Init(null, GameData.GetPlace(MapInfo.Place1_2));
        game.Wait(1);
        Assert.Null(OpenPopups.Top);

        news.Init(null, GameData.GetPlace(MapInfo.Place1_1));
        game.Popup<ViewTiny_StageUp>();
        // The second Escape comes before the closing can finish; the callback must still run just
        // once.
        news.OnTinyEscape();
        news.OnTinyEscape();
        game.Until(() => ViewTiny_Map.isShow, 3);
        Assert.Equal(1, told);
    }

    [Fact]
    public void The_spots_buttons_lead_to_what_quests_want_and_else_to_a_use_for_a_voucher()
    {
        using var game = Session.Boot("master");
        game.Wait(1);
        User._NewCouponData("Coupon_refit_0001", VemuUtil.DateToStr(Clock.Now.AddDays(1)), CouponType.Coupon_Refit, "5");
        Session.EndQuests();
        Assert.Equal([MarkMgr.CouponMark, null, null], Marks());

        // These three quests together mark all three buttons. On the shop button the quest mark
        // has to take the coupon's place, not join it.
        foreach (string quest in (string[])["Q01007", "Q02005", "Q07005"])
            Session.BeginQuest(quest);
        Assert.Equal([VemuUtil.QuestMark, VemuUtil.QuestMark, VemuUtil.QuestMark], Marks());

        // Ending the quests during a fight and then returning to the spot shows that the marks are
        // worked out anew on arrival.
        game.Hook();
        Session.EndQuests();
        game.GiveUp();
        game.ReturnToSpot();
        Assert.Equal([MarkMgr.CouponMark, null, null], Marks());

        static IEnumerable<string?> Marks()
        {
            var spot = InGameUICtrl.InGameAction;
            // SingleOrDefault throws if a button carries both marks at once, so this also checks
            // that they exclude each other.
            foreach (var button in (OnclickEnhance[])[spot.m_btnShop, spot.m_btnChest, spot.m_btnAqua])
                yield return ((string[])[VemuUtil.QuestMark, MarkMgr.CouponMark]).SingleOrDefault(name => button.Node.Find(name) != null);
        }
    }
}
