/// <summary>The raffle's account at the spot.</summary>
public sealed class PointsWidgetTests
{
    /// <summary>
    /// Evaluated on each use, so after a rebuild of the screen it yields the new view; a test that
    /// needs the former one must keep it in a local.
    /// </summary>
    static ViewInner_InGameAction Spot => InGameUICtrl.InGameAction;

    [Fact]
    public void Without_an_account_there_is_no_widget()
    {
        using var game = Session.Boot("rich");
        Assert.False(Spot.m_barRightTop.Active);
    }

    [Fact]
    public void The_card_unfolds_for_ten_seconds_and_opens_the_raffle_and_the_exchange()
    {
        using var partners = Partners.Start("online");
        using var game = Session.Boot("rich", partners);
        Session.EndQuests();
        game.ClosePopups();
        game.FillPointsAccount(gold: 5000, credit: 2.5m);
        // FillPointsAccount leaves three points when none are named, so this makes four, and the
        // card must still read 3/3. The field is changed directly, hence the explicit call that
        // redraws the widget.
        FishBillManager.jfpoint++;
        Spot.OnBillStateChange(update: true);
        Assert.Equal(("5,000", "3/3", "2.5 元"), (Spot.billGoldPool.Text, Spot.billFishProgress.Text, Spot.billAmount.Text));

        game.Tap(Spot.m_btnBill);
        game.Until(() => Spot.billMoveTp.isTo);
        Assert.True(Spot.billBlueHand.ActiveInTree);
        // Until returns the seconds that passed, so the card may fold itself between 10.2 and 10.4
        // seconds after it was fully open.
        Assert.Equal(10.3f, game.Until(() => Spot.billMoveTp.isFrom), 0.1f);

        // Taps one and three unfold the card and tap two folds it. The odd count leaves it open,
        // which the buttons tapped next depend on.
        for (int taps = 1; taps <= 3; taps++)
        {
            game.TapAndSettle(Spot.m_btnBill);
            Assert.Equal(taps % 2 == 1, Spot.billMoveTp.isTo);
        }
        // Offline, the raffle list must refuse to open while the exchange still does.
        Device.HasNetwork = () => false;
        game.TapAndSettle(Spot.m_btnShowBillPopup);
        Assert.Null(OpenPopups.Top);
        game.Tap(Spot.btnBillExchange);
        game.Popup<ViewTiny_BilExchange>();
        Device.HasNetwork = () => true;
        game.ClosePopups();
        game.Tap(Spot.m_btnShowBillPopup);
        Assert.True(game.Popup<ViewTiny_BillList>().blueHand.Active);
        Assert.Equal((1, false), (Preferences.GetInt("isGuideBillTouch"), Spot.billBlueHand.Active));
    }

    [Fact]
    public void An_open_card_and_news_of_the_account_survive_a_change_of_language()
    {
        using var partners = Partners.Start("online");
        using var game = Session.Boot("rich", partners);
        Session.EndQuests();
        game.ClosePopups();
        game.FillPointsAccount(gold: 5000);
        game.TapAndSettle(Spot.m_btnBill);
        // This local is not assigned again, so it compares equal to null once the view it holds
        // has been destroyed.
        var old = Spot;
        LanguageChange.To("en");
        game.Until(() => old == null);
        // Reported after the old view is gone and before the new one is playable: 5000 + 7 must
        // show as 5,007.
        FishBillManager.RequestUpdateGold(7, 0, isFromCdk: true);
        game.UntilPlayable();
        // Longer than the ten seconds an open card stays unfolded.
        game.Wait(11);
        Assert.Equal(("5,007", true), (Spot.billGoldPool.Text, Spot.m_barRightTop.Active));
    }

    [Fact]
    public void A_new_fish_pays_its_gold_and_a_point_and_the_same_fish_again_does_not()
    {
        using var partners = Partners.Start("online");
        using var game = Session.Boot(null, partners);
        Session.EndQuests();
        game.ClosePopups();
        // Two points, so the one from the new fish completes 3/3.
        game.FillPointsAccount(gold: 100, points: 2);
        game.Hook(Angling.EasyFish);
        game.DrawIn();
        game.AwaitCatch();
        int pool = 100 + UserInfo.m_lastFishRes!.m_iRewardGold;
        game.Wait(4);
        Assert.Equal(($"{pool}", "3/3", true), (Spot.billGoldPool.Text, Spot.billFishProgress.Text, Spot.billState1[0].ActiveInTree));
        game.TakeCatch();
        game.ReturnToSpot();

        game.Hook(Angling.EasyFish);
        (TargetFishInfo.m_bSpecial, TargetFishInfo.m_bBoss) = (false, false);
        game.DrawIn();
        game.AwaitCatch();
        // Read from the server's side: the repeated fish has added nothing to 100 plus the first
        // reward.
        Assert.Equal(pool, partners.Party<Partner.PointsService>().Account.Gold);
    }
}
