/// <summary>Two things at nearly the same time, each of which is right alone.</summary>
public sealed class SeamTests : IDisposable
{
    readonly Session game = Session.Boot("rich");

    /// <summary>
    /// Gives the spot a second to settle before every test.
    /// </summary>
    public SeamTests() => game.Wait(1);

    static ViewInner_InGameAction Spot => ViewInner_InGameAction.Instance;
    static ViewInner_CommonTop Top => ViewInner_CommonTop.Instance;
    /// <summary>
    /// Sorted by name, so the expected arrays must be in that order too, whatever order the views
    /// were opened in.
    /// </summary>
    static string[] Open => [.. Overseer.OpenViews().Select(view => view.GetType().Name).Order()];

    public void Dispose() => game.Dispose();

    [Theory, InlineData(true), InlineData(false)]
    public void The_top_bar_opens_nothing_while_it_slides_away_from_a_cast(bool avatar)
    {
        game.Aim();
        game.Tap(avatar ? Top.m_btnAvatar : Top.currEnergy.m_btnToEvt);
        // Half a second is enough for a screen to show if the tap on the sliding bar had been
        // taken.
        game.Wait(0.5f);
        Assert.Empty(Open);
    }

    [Fact]
    public void The_remedy_of_a_refused_cast_does_not_open_beside_a_screen_that_is_on_its_way()
    {
        // Without bait the cast is refused, and some time later the game offers a remedy by
        // itself. The chest is tapped within that time, and the remedy has to give way to it.
        Player.m_EquipOnEquip.m_nBaitUID = 0;
        game.Tap(Session.ReelButton);
        game.Wait(1.3f);
        game.Tap(Spot.m_btnChest);
        game.Wait(2);
        Assert.Equal([nameof(ViewTiny_Chest)], Open);
    }

    [Fact]
    public void The_failure_popup_takes_no_taps_while_the_bag_is_on_its_way()
    {
        game.Lose("Fish_01_01_01");
        game.Tap(Endings.Loss.btn_line);
        // The second tap comes while the bag is called but not yet there. Only the bag may join
        // the failure popup.
        game.Tap(Session.MiddleOf(Endings.Loss.btn_equip.Node));
        game.Wait(2);
        Assert.Equal([nameof(ViewInGame_FailV2), nameof(ViewTiny_Bag)], Open);
    }

    [Fact]
    public void A_popup_closed_as_it_appears_does_not_flare_up_again()
    {
        game.Tap(Top.currEnergy.m_btnToEvt);
        // Two steps in, the shop is still appearing; it has to be caught here because Escape is
        // about to take it off the top.
        game.Step(2);
        var shop = OpenPopups.Top;
        game.Escape();
        game.Until(() => !ViewMask.IsLock);
        game.Step();
        // The variable is not assigned again; the loop ends when the closed popup has been
        // destroyed and so compares equal to null. Until then it must stay invisible in every
        // step.
        for (; shop != null; game.Step())
            Assert.Equal(0, shop.mPanel.Alpha);
    }

    [Fact]
    public void A_popup_reopened_as_it_fades_stays()
    {
        var pier = game.OpenChests();
        game.TapAndSettle(pier.showAwardList);
        game.Escape();
        // Six steps after Escape the popup is still fading. Opening it now must win over the
        // closing that is under way.
        game.Step(6);
        game.TapAndSettle(pier.showAwardList);
        Assert.IsType<ViewTiny_ChestAwardList>(OpenPopups.Top);
    }

    [Fact]
    public void The_way_from_the_pedlar_to_the_bag_closes_every_screen_below_him()
    {
        // As many slots as items make the bag full, which brings up the prompt at the pedlar's.
        Player.m_nBagSlot = Player.m_listProp.Count;
        game.OpenMap();
        game.TapAndSettle(game.OpenPlace(0).m_goBookHand);
        game.Tap(Trades.AtThePedlar(game));
        game.Tap(game.Popup<ViewTiny_BagFull>().m_btnYes2);
        game.Wait(5);
        // The map, the place and the pedlar were open beneath the prompt, and none of them may be
        // left.
        Assert.Equal([nameof(ViewTiny_Bag)], Open);
    }

    [Fact]
    public void Slots_bought_at_the_pedlar_show_in_the_bag_below_him()
    {
        Monkey.FillBag(free: 0);
        var bag = game.OpenBag();
        // The bag was opened before the purchase, so its label changes only if it hears of the new
        // slots while it lies below.
        string full = bag.m_lblSpace.Text;
        game.Tap(Trades.AtThePedlar(game));
        game.TapAndSettle(game.Popup<ViewTiny_BagFull>().m_btnYes1);
        Assert.NotEqual(full, bag.m_lblSpace.Text);
    }

    [Fact]
    public void A_screen_that_has_closed_does_not_release_the_lock_of_the_next()
    {
        game.OpenBag();
        game.Escape();
        // The test takes its own lock only when the game has let go of every other, so a lock lost
        // afterwards was released by the closed bag.
        game.Until(() => Spot.IsAtRest && !ViewMask.IsLock);
        using (ViewMask.Hold())
        {
            game.Wait(1);
            Assert.True(ViewMask.IsLock);
        }
    }

    [Fact]
    public void A_line_that_is_lost_in_the_step_of_a_pause_does_not_freeze_the_game()
    {
        game.Hook("Fish_01_01_01");
        game.Tame();
        game.Press(Spot.m_btnPause);
        // The fish is put one unit beyond the whole line while the finger is still down, so losing
        // the line and releasing the pause button fall into the same step.
        TargetFishInfo.m_fVirDist = EquipInfo.m_fLineTotalLen + 1;
        game.Release();
        Assert.Equal(STATE_INGAME.LineBreaking, Session.Match);
        game.GiveUp();
        // The clock must run at its normal rate again; a pause that took hold beside the lost line
        // would have left it changed.
        Assert.Equal(1, Clock.Scale);
    }

    [Fact]
    public void A_drop_is_not_collected_through_a_shop()
    {
        // The reply is altered before the catch is shown, so that this catch surely has a drop to
        // collect.
        game.Land("Fish_01_01_01", reply => (reply.m_strDropItemID, reply.m_iDropItemCount) = ("Bait_0002_01", 1));
        game.OpenShop<GoldValue, ViewTiny_BuyGod>();
        // The tap goes to the place on the screen rather than to the button, because the shop now
        // covers it.
        game.Tap(Session.MiddleOf(Endings.Catch.m_hitDrop.Node));
        Assert.True(Endings.Catch.m_bDropOpen);
    }

    [Fact]
    public void The_prompt_for_the_reel_does_not_follow_that_for_the_rod_into_a_shop()
    {
        // With the rod and the reel both at zero two prompts are due. Closing the first would
        // bring the second, had the player not opened a shop 0.3 s later.
        User.SetItemCount(Player.m_EquipOnEquip.m_nRodUID, 0);
        User.SetItemCount(Player.m_EquipOnEquip.m_nReelUID, 0);
        game.Tap(Spot.m_equipArr[0].m_btn);
        game.Tap(game.Popup<ViewTiny_ShopBuy>().m_btnClose);
        game.Wait(0.3f);
        game.Tap(Spot.m_btnDiamondShop);
        game.Wait(2);
        Assert.Equal([nameof(ViewTiny_LimitShop)], Open);
    }

    [Fact]
    public void Input_is_never_free_between_a_level_and_the_news_of_its_place()
    {
        // The lowest level above the player's own at which the journey requires more, so that
        // rising to it brings both the level and the news of a place.
        int level = MapInfo.Journey.Select(id => GameData.GetPlace(id).m_iRequireLv).First(required => required > Player.m_nLevel);
        Player.m_iExp = GameData.GetMinExp(level);
        game.Popup<ViewTiny_LevelUp>();
        game.Escape();
        // Stops at the first moment without a lock. The news must be on top by then, or the player
        // could have tapped in between.
        game.Until(() => !ViewMask.IsLock);
        Assert.IsType<ViewTiny_StageUp>(OpenPopups.Top);
    }

    [Fact]
    public void No_shop_follows_its_toast_into_a_retry()
    {
        game.Lose("Fish_01_01_01");
        // Brings up the toast that a shop follows. The retry is tapped 1.4 s later, just before
        // the shop would open.
        PreStart.Instance.VeMu_GoldMark();
        game.Wait(1.4f);
        game.Tap(Endings.Loss.m_btnAgain);
        game.Wait(1);
        Assert.Equal(STATE_INGAME.Retry, Session.Match);
        Assert.Empty(Open);
    }

    [Fact]
    public void A_fish_that_is_let_go_at_the_bite_does_not_fight_on_behind_the_failure_popup()
    {
        game.Hook("Fish_01_01_01");
        // Keeps the fish from jumping, so that chance has no part in the test.
        TargetFishInfo.m_nJumpOdds = 0;
        game.Escape();
        game.Tap(game.Popup<ViewTiny_GamePause>().m_btnStop);
        game.Tap(game.Popup<ViewTiny_Common>().m_btnAquaB);
        // Ten seconds are checked step by step, because a fight that went on might change the
        // state only for a moment.
        for (int step = 0; step < 10 * Clock.StepsPerSecond; step++, game.Step())
            Assert.Equal(STATE_INGAME.LineBreaking, Session.Match);
    }

    [Fact]
    public void A_bag_that_went_with_its_language_listens_no_more()
    {
        int before = Overseer.Subscribers;
        game.OpenBag();
        game.Escape();
        LanguageChange.To("en");
        // Waiting for the loading to begin comes first; the old screens are still playable, so the
        // second wait alone could end at once.
        game.Until(() => View_Loading.Run);
        game.Until(() => Session.IsPlayable);
        Assert.Equal(before, Overseer.Subscribers);
    }

    [Fact]
    public void The_gift_of_a_level_survives_a_kill()
    {
        // One point short of the next level, so the catch is sure to reach it.
        Player.m_iExp = GameData.GetMinExp(Player.m_nLevel + 1) - 1;
        int jewels = Player.m_nJewel;
        game.Land("Fish_01_01_01");
        game.Tap(Endings.Catch.m_btnSell);
        game.Popup<ViewTiny_LevelUp>();
        // The game is killed while the news of the level is on the screen; the two jewels must
        // have been saved by then.
        game.Restart(quit: false);
        Assert.Equal(jewels + 2, Player.m_nJewel);
    }
}
