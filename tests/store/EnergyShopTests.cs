/// <summary>
/// Buys energy with jewels or a video and follows the refill countdown, checking the player's state
/// against the labels of the shop. Each test boots its own session, because the saved player
/// differs and a partner server, where one is used, has to exist before the boot. Open and Buy
/// carry the common path: tap the energy counter, let the shop appear, tap its button and measure
/// what left the purse.
/// </summary>
public class EnergyShopTests
{
    static ViewTiny_BuyCharge Open(Session game)
    {
        game.Tap(ViewInner_CommonTop.Instance.currEnergy.m_btnToEvt);
        game.Wait(0.6f);
        return ViewTiny_BuyCharge.Instance;
    }

    /// <summary>
    /// Returns the jewels that one tap really took, so a refused purchase yields 0. The wait also
    /// lets the guard against a double click run out, which makes calls in a row possible.
    /// </summary>
    static int Buy(Session game, ViewTiny_BuyCharge shop)
    {
        int jewels = Player.m_nJewel;
        game.Tap(shop.sure);
        game.Wait(1.1f);
        return jewels - Player.m_nJewel;
    }

    [Fact]
    public void The_price_climbs_through_the_day_and_starts_anew_the_next()
    {
        using var game = Session.Boot("rich");
        var shop = Open(game);
        int energy = Player.m_nEnergy;
        // ToList runs the nine purchases here and in order, since Select alone is lazy. The price
        // stays at 300 from the eighth on.
        Assert.Equal([10, 30, 50, 80, 100, 120, 150, 300, 300], Enumerable.Range(0, 9).Select(_ => Buy(game, shop)).ToList());
        Assert.Equal(energy + 9 * 50, Player.m_nEnergy);

        game.Restart();
        shop = Open(game);
        // The price is still 300 after the restart, so the day's count was saved and not merely
        // held by the shop.
        Assert.Equal("[FFB8AC]300[-]", shop.jewelLabel.Text);
        // Also in a shop that stays open, as in a window that was minimised.
        Clock.Now += TimeSpan.FromDays(1);
        game.Wait(2);
        Assert.Equal(10, Buy(game, shop));
        game.Escape();
        game.Wait(0.5f);
        Assert.True(ViewTiny_BuyCharge.Instance == null);
    }

    [Fact]
    public void Energy_that_the_day_s_quests_hold_is_named_before_any_is_sold()
    {
        using var game = Session.Boot("rich");
        // The progress has to be raised before EnergyThatWaits is read, as that sum is what the
        // label must name.
        RenwuSystemManager.Instance.GetQuestList_CurrDaily()!.ForEach(quest => quest.Progress = 1000);
        int waits = RenwuSystemManager.Instance.EnergyThatWaits, energy = Player.m_nEnergy;
        Assert.Equal(LocalizationFish.Get("_Energy_Waits", waits), Open(game).m_lblCosts.Text);
        game.ReturnToSpot();
        game.ClaimDailies();
        // A new level brings some too.
        Assert.True(waits > 0 && Player.m_nEnergy >= energy + waits);
        Assert.Equal(LocalizationFish.Get("_Energy_Costs"), Open(game).m_lblCosts.Text);
    }

    [Fact]
    public void One_store_also_gives_energy_for_a_video_of_its_own()
    {
        // Declared before the game and therefore disposed after it, so the partners outlast the
        // session that talks to them.
        using var partners = WithVideos.Partners(NuSdkManager.SDK_CHANNEL_ANDROID.OPPO);
        using var game = Session.Boot("rich", partners).Settle();
        var shop = Open(game);
        int energy = Player.m_nEnergy;
        game.Tap(shop.getBtn);
        game.Wait(1.5f);
        game.ReturnToSpot();
        Assert.Equal(energy + 20, Player.m_nEnergy);
    }

    [Fact]
    public void Too_few_jewels_buy_nothing_and_leave_the_price()
    {
        using var game = Session.Boot("rich");
        Player.m_nJewel = 9;
        var shop = Open(game);
        int energy = Player.m_nEnergy;
        // A tuple is evaluated from left to right: Buy runs first, and energy and label are read
        // after the attempt. With 9 jewels against a price of 10 it returns 0.
        Assert.Equal((0, energy, "[FFB8AC]10[-]"), (Buy(game, shop), Player.m_nEnergy, shop.jewelLabel.Text));
    }

    [Fact]
    public void The_point_comes_when_the_countdown_says()
    {
        using var game = Session.Boot("angler");
        Player.m_nEnergy = 0;
        game.Wait(100);
        var refill = game.OpenShop<EnergyValue, ViewTiny_BuyCharge>().m_lblRefill;
        // Stops at the text for 0 and 1 while the energy is still 0; 2.5 seconds later the point
        // has come and the label counts anew.
        game.Until(() => refill.Text == LocalizationFish.Get("_Energy_Next", 0, 1), UserInfo.SecondsPerEnergy);
        Assert.Equal(0, Player.m_nEnergy);
        game.Wait(2.5f);
        Assert.Equal(1, Player.m_nEnergy);
        Assert.Contains("2:5", refill.Text);
    }

    [Fact]
    public void The_countdown_outlives_a_request_for_the_time_that_fails()
    {
        using var partners = Partners.Start();
        using var game = Session.Boot("angler", partners);
        Player.m_nEnergy = 0;
        game.Wait(5);
        partners.Next("gettime", Fault.Read("status 500")!);
        var refill = game.OpenShop<EnergyValue, ViewTiny_BuyCharge>().m_lblRefill;
        game.Wait(15);
        string shown = refill.Text;
        game.Wait(2);
        // Two readings taken 2 seconds apart must differ, so a countdown frozen by the failed
        // request is caught.
        Assert.NotEqual(shown, refill.Text);
    }
}
