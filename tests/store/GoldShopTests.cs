/// <summary>
/// Buys gold for jewels, once or ten at a time, and compares the purse with what the prompt and the
/// shop's labels say. A single buy brings 12000 gold, or two or three times that by luck. The
/// refusals, for too few jewels or too little room, must leave the purse as it was. Tests that tap
/// a button repeatedly go through TapAgain, since a quick second tap is ignored.
/// </summary>
public class GoldShopTests : AtTheShops
{
    [Fact]
    public void Buys_pay_what_their_prompt_says_and_luck_comes_about_every_fifth_time()
    {
        const int buys = 100;
        // Exactly enough for a hundred buys at 10 jewels, so the purse must end at 0.
        Player.m_nJewel = 10 * buys;
        var shop = game.OpenShop<GoldValue, ViewTiny_BuyGod>();
        var gains = new List<int>();
        for (int i = 0; i < buys; i++)
        {
            int before = Player.m_nGold;
            TapAgain(shop.once);
            var prompt = game.Popup<ViewTiny_promptGoldOnce>();
            // The gain is taken from the purse and only then compared with the prompt, so the two
            // check each other.
            gains.Add(Player.m_nGold - before);
            Assert.Equal(($"+{gains[^1]:n0}", gains[^1] > 12000), (prompt.countLabel.Text, prompt.criteLabel.Node.Active));
            Assert.Equal(gains[^1] == 36000, prompt.CriteSprite.SpriteName == "img_third");
            game.Tap(prompt.btnClose);
        }

        Assert.Subset(new HashSet<int> { 12000, 24000, 36000 }, gains.ToHashSet());
        // Twenty lucky buys are expected in a hundred; the range leaves room for chance.
        Assert.InRange(gains.Count(gain => gain > 12000), 10, 28);
        Assert.Equal((0, "Bought today: 100"), (Player.m_nJewel, shop.numLabel.Text));
    }

    [Theory]
    [InlineData("", 100)]
    [InlineData("BGoldOne", 98)]
    [InlineData("BGoldTen", 80)]
    public void Ten_buys_cost_what_the_button_says_and_survive_a_pulled_plug(string activity, int price)
    {
        User.m_ListAutumnAc.Add(new() { name = activity, button = true });
        var (gold, jewels) = Purse;
        var shop = game.OpenShop<GoldValue, ViewTiny_BuyGod>();
        Assert.Equal($"{price}", shop.jewelCountTen.Text);

        // A seed that brings a triple.
        Chance.Seed(4);
        game.Tap(shop.ten);
        var prompt = game.Popup<ViewTiny_promptGold>();
        // The bonus of ten is told as one more triple.
        int doubles = int.Parse(prompt.Count.Text), triples = int.Parse(prompt.Count1.Text) - 1;
        // Restarting without quitting shows that the trade was already saved while its prompt was
        // still open.
        game.Restart(quit: false);

        Assert.True(doubles >= 1 && triples >= 1);
        // A double adds one extra share of 12000 and a triple two. With 2 doubles and 1 triple
        // that is 12000 * 14 + 36000 = 204000 gold.
        Assert.Equal((gold + 12000 * (10 + doubles + 2 * triples) + 36000, jewels - price), Purse);
    }

    [Fact]
    public void Too_few_jewels_buy_nothing_and_the_toast_tells_how_many_are_missing()
    {
        Player.m_nJewel = 5;
        var before = Purse;
        var shop = game.OpenShop<GoldValue, ViewTiny_BuyGod>();

        game.Tap(shop.once);

        Assert.StartsWith("Jewels short: 5.", Session.Toast);
        Assert.Equal((before, "Bought today: 0"), (Purse, shop.numLabel.Text));
    }

    [Fact]
    public void A_purse_without_room_for_the_gold_costs_no_jewels()
    {
        // One below the limit, so not even the smallest gain of 12000 fits.
        Player.m_nGold = LocalMsg.MostGold - 1;
        var before = Purse;
        var shop = game.OpenShop<GoldValue, ViewTiny_BuyGod>();
        foreach (var button in (Component[])[shop.once, shop.ten])
        {
            TapAgain(button);
            Assert.Equal(LocalizationFish.Get("_PurseFull"), game.Notice());
            // The notice has to be gone before the next button is tapped, and the shop must then
            // be on top again.
            game.TapAndSettle(game.Popup<ViewTiny_Common>().m_btnA);
            Assert.Equal((before, shop), (Purse, OpenPopups.Top));
        }
    }

    [Fact]
    public void The_count_starts_again_after_midnight_and_a_shop_asked_for_while_it_fades_stays()
    {
        var shop = game.OpenShop<GoldValue, ViewTiny_BuyGod>();
        game.Tap(shop.once);
        game.Tap(game.Popup<ViewTiny_promptGoldOnce>().btnClose);
        Clock.Now += TimeSpan.FromDays(1);
        game.Wait(61);

        game.Tap(shop.close);
        // Asked for directly after the tap on close, with no wait between, so the request meets a
        // shop that is still leaving.
        UIBuyManager.Instance.ShowChargeUI(BuyType.Gold);
        game.Wait(1);

        Assert.Equal("Bought today: 0", game.Popup<ViewTiny_BuyGod>().numLabel.Text);
    }
}
