/// <summary>
/// Follows the player over the map: choosing a place, being refused, buying a ticket, travelling,
/// and collecting the rewards and coupon warnings that are tied to it. Maps, panels and
/// MapInfo.Journey count places from zero, so place 1 is MapInfo.Place1_2. A trip usually goes from
/// OpenMap over OpenPlace to the panel's button, and its result is read from MapInfo.CurPlace and
/// ScenePlaceData. Restarts show what was saved, and those with quit set to false show what was
/// saved without a regular end.
/// </summary>
public class MapTests
{
    [Fact]
    public void A_new_level_leads_over_the_map_to_the_second_place_and_a_restart_finds_the_player_there()
    {
        using var game = Session.Boot("trader");
        game.Wait(1);
        // The player is left one point short of the next level, so that the coming catch is sure
        // to raise it.
        MsgManager.Instance.AddExp(GameData.GetMaxExp(Player.m_nLevel) - Player.m_iExp - 1);
        game.Land("Fish_01_01_01");
        // The order is fixed by the popups: selling the catch brings the new level, its button
        // brings the news of the place, and that one's button opens the map.
        game.Tap(Endings.Catch.m_btnSell);
        game.TapAndSettle(game.Popup<ViewTiny_LevelUp>().m_btnYes);
        game.Tap(Assert.IsType<ViewTiny_StageUp>(OpenPopups.Top).m_btnGo);
        game.Until(() => ViewInner_CommonTop.Instance.m_eCurrUI == CurrUIView.Map);
        var map = ViewTiny_Map.Instance;
        Assert.True(map.blueHand.Active);
        Assert.Equal(map.maps[1].Node.Position.X, map.blueHand.Position.X);

        game.Go(game.OpenPlace(1));

        Assert.Equal((MapInfo.Place1_2, 1), (MapInfo.CurPlace.m_strID, ScenePlaceData.PlaceIndex));
        Assert.True(OpenPopups.Top == null && ViewInner_CommonTop.Instance.m_tmWithHead.ActiveInTree);
        game.Hook();
        // The hooked fish must come from the new place's waters, not from those of the place just
        // left.
        Assert.StartsWith("Fish_01_02", TargetFishInfo.CurFishData.m_strID);
        game.Restart();
        Assert.Equal(MapInfo.Place1_2, MapInfo.CurPlace.m_strID);
    }

    [Fact]
    public void Travelling_round_and_round_leaves_nothing_behind_and_a_restart_is_at_the_farthest_place()
    {
        using var game = Session.Boot("master");
        int[] counts = new int[3];
        // Screens that are kept are built in the first round, so its count may be lower. Only the
        // second and third rounds are compared, where growth means that something was left behind.
        for (int round = 0; round < counts.Length; round++)
        {
            // The journey runs from the farthest place back to the first. The player therefore
            // stands at the first place before the restart, and finding Place4_1 afterwards shows
            // that the farthest one is chosen, not the last visited.
            for (int place = MapInfo.MapNum - 1; place >= 0; place--)
            {
                game.TravelTo(place);
                Assert.Equal(MapInfo.Journey[place], MapInfo.CurPlace.m_strID);
            }
            // Objects that are removed with a delay need this time to go, or they would be counted
            // as leftovers.
            game.Wait(3);
            counts[round] = Stage.Root.AllBelow<Component>(inactiveToo: true).Count;
        }

        Assert.Equal(counts[1], counts[2]);
        Assert.Empty(game.Warnings);
        game.Restart();
        Assert.Equal(MapInfo.Place4_1, MapInfo.CurPlace.m_strID);
    }

    [Fact]
    public void A_place_two_steps_ahead_points_to_the_one_before_and_leaving_the_map_keeps_the_old_place()
    {
        using var game = Session.Boot("trader");
        var map = game.OpenMap();
        Assert.Equal((false, true), (map.maps[0].lockParent.Active, map.maps[2].lockParent.Active));
        // The drag starts on a place's button. It must turn the map's page without also counting
        // as a tap, so the map has to remain the top popup.
        game.Press(map.maps[1].button);
        game.Move(new(-300, 0));
        game.Release();
        game.Wait(1);
        Assert.Equal((1, map), (map.bg.Page, OpenPopups.Top));

        game.TapAndSettle(game.OpenPlace(2).m_btnGoScene);
        Assert.Contains(LocalizationFish.Get("Map_0001_02_Name"), Assert.IsType<ViewTiny_Common>(OpenPopups.Top).m_lblContent.Text);
        // Three layers are open: the message, the place's panel and the map. Each Escape closes
        // one of them.
        for (int open = 3; open > 0; open--)
        {
            game.Escape();
            game.Wait(1);
        }

        // Choosing a locked place must not stick: everything points to the first place again, for
        // which m_iMapIdx is 1 and PlaceIndex is 0.
        Assert.Equal((MapInfo.Place1_1, 1, 0), (MapInfo.CurPlace.m_strID, User.m_iMapIdx, ScenePlaceData.PlaceIndex));
        Assert.Same(map.maps[0], Assert.Single(map.maps, item => item.isSelect));
        Assert.False(ViewTiny_Map.isShow);
        game.Hook();
    }

    [Fact]
    public void A_ticket_needs_its_jewels_is_sold_once_and_survives_a_pulled_plug()
    {
        using var game = Session.Boot("trader");
        int price = GameData.GetPlace(MapInfo.Place1_2).m_iReqJewel;
        // One jewel is missing, which is also the number that the toast names below.
        Player.m_nJewel = price - 1;
        game.OpenMap();
        game.TapAndSettle(game.OpenPlace(1).m_btnGoScene);
        var ticket = Assert.IsType<ViewTiny_Buy>(OpenPopups.Top);

        game.TapAndSettle(ticket.m_btnBuy);
        Assert.Equal((price - 1, false), (Player.m_nJewel, TUI_WorldSphere.IsOpen(MapInfo.CurPlace)));
        Assert.Equal(LocalizationFish.Get("_Jewel_NotEnough", 1), Session.Toast);

        // With three times the price in hand, one sale leaves two. A second charge, or a sale
        // forgotten by the restart, would show as another sum.
        Player.m_nJewel = 3 * price;
        game.TapAndSettle(ticket.m_btnBuy);
        Assert.False(ViewTiny_Map.Instance.maps[1].lockParent.Active);
        game.Go(ViewTiny_PassStart.Instance);
        Assert.Equal(MapInfo.Place1_2, MapInfo.CurPlace.m_strID);

        game.Restart(quit: false);
        Assert.Equal((2 * price, MapInfo.Place1_2), (Player.m_nJewel, MapInfo.CurPlace.m_strID));
    }

    [Fact]
    public void Collection_rewards_are_claimed_in_order_once_and_only_when_earned()
    {
        using var game = Session.Boot("rich");
        var rows = new PlaceCollection(1)._ListCurrPeckData;
        int jewels = Player.m_nJewel;
        game.OpenMap();
        var panel = game.OpenPlace(1);
        var chests = panel.m_arrGoBookReward;

        // The second chest is tapped before the first has been claimed, so it must pay nothing
        // yet.
        game.TapAndSettle(chests[1]);
        Assert.Equal(jewels, Player.m_nJewel);
        for (int tier = 0; tier < 2; tier++)
        {
            game.TapAndSettle(chests[tier]);
            // Each claim opens a popup that would cover the next chest.
            game.Escape();
            game.Wait(1);
        }
        // The third tier has not been earned; the expected sum therefore holds the first two rows
        // only.
        game.TapAndSettle(chests[2]);
        jewels += rows[0].taskRewardCount1 + rows[1].taskRewardCount1;
        Assert.Equal(jewels, Player.m_nJewel);

        game.Restart(quit: false);
        game.OpenMap();
        chests = game.OpenPlace(1).m_arrGoBookReward;
        // The claimed chest is tapped once more after the restart. The jewels and the item count
        // below would show a second payment.
        game.Tap(UiRoot.ToUi(chests[0].Node.WorldPosition));
        Assert.Equal([true, true, false], chests.Select(chest => chest.forward.Active));
        Assert.Equal((jewels, rows[0].taskRewardCount2), (Player.m_nJewel, User.FindItem(rows[0].taskRewardId2)!.m_nCount));
    }

    /// <summary>
    /// The stars stay at 2 in each build, while the tiers earned for the same catches depend on the
    /// store mode. Rewards therefore can't be worked out from the stars.
    /// </summary>
    [Theory]
    [InlineData(eSDKMode.C_One, 2)]
    [InlineData(eSDKMode.C_IOS, 2)]
    [InlineData(eSDKMode.A_MergeAll, 3)]
    public void Builds_for_several_stores_reward_other_numbers_of_fish_but_show_the_same_stars(eSDKMode mode, int earned)
    {
        using var game = Session.Boot("rich");
        Edition.Current = new() { mode = mode };
        var collection = new PlaceCollection(1);
        Assert.Equal((2, earned), (collection.Stars, collection.Earned));
    }

    /// <summary>
    /// A rod arrives at upgrade 3 and the Sr item at 6, the others at 0. The last two rows end as
    /// energy with a count of 0, so the five requested pieces are not paid.
    /// </summary>
    [Theory]
    [InlineData("Rod_0017_01", RewardType.EtcItem, 3)]
    [InlineData("Sr_0018_01", RewardType.EtcItem, 6)]
    [InlineData("Drink_0001_01", RewardType.EtcItem, 0)]
    [InlineData("Ie_exp_01", RewardType.exp, 0)]
    [InlineData("Ie_vit_01", RewardType.energy, 0)]
    [InlineData("Key_0101_10", RewardType.energy, 0)]
    public void A_collection_pays_only_what_can_be_used_at_the_water(string id, RewardType type, int upgrade)
    {
        using var game = Session.Boot();
        game.ExpectsErrors = true;
        var line = PlaceCollection.GetNewItem(id, 5);
        Assert.Equal((type, upgrade, type == RewardType.energy ? 0 : 5), (line.m_eRewardType, line.m_iUpgrade, line.m_iCount));
    }

    /// <summary>
    /// Each digit is the number of a coupon type, so "13" creates one coupon of type 1 and one of
    /// type 3. A single type has a text of its own, while mixtures get a common one that depends on
    /// which types meet.
    /// </summary>
    [Theory]
    [InlineData("", null)]
    [InlineData("1", "_CouponTimeDue_Chest")]
    [InlineData("13", "_CouponTimeDue_All")]
    [InlineData("23", "_CouponTimeDue_InBag")]
    public void The_warning_about_coupons_names_what_ends(string types, string? text)
    {
        using var game = Session.Boot("trader");
        game.Wait(1);
        foreach (char type in types)
            User._NewCouponData("Coupon", VemuUtil.DateToStr(Clock.Now.AddHours(5)), (CouponType)(type - '0'), "8");

        User.ActCouponDue!();
        game.Wait(1);

        // Without a message box on top the result is null, which is what the row without coupons
        // expects.
        Assert.Equal(text == null ? null : LocalizationFish.Get(text, 1), OpenPopups.Top is ViewTiny_Common box ? box.m_lblContent.Text : null);
    }

    [Fact]
    public void Coupons_that_end_within_a_day_are_counted_anew_each_time_and_lead_to_the_bag()
    {
        using var game = Session.Boot("trader");
        game.Wait(1);
        // Coupons ending in 5 and 23 hours fall within the day, the one in 25 hours does not, so
        // the warning says 2.
        foreach (int hours in new[] { 5, 23, 25 })
            User._NewCouponData("Coupon", VemuUtil.DateToStr(Clock.Now.AddHours(hours)), CouponType.Coupon_Upgrade, "8");

        Warn();
        game.TapAndSettle(ViewTiny_Common.Instance.m_btnClose);
        // The second warning must say 2 again; a counter that was not reset would say 4.
        Warn();
        game.TapAndSettle(ViewTiny_Common.Instance.m_btnA);
        game.Until(() => UISceneManager.IsBagOrStore);

        void Warn()
        {
            User.ActCouponDue!();
            game.Wait(1);
            Assert.Equal(LocalizationFish.Get("_CouponTimeDue_Upgrade", 2), ViewTiny_Common.Instance.m_lblContent.Text);
        }
    }
}
