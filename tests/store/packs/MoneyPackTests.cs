/*
 * Buys packs for real money under several editions, carriers and channels, and checks the goods,
 * the product ID of the order and the reports to the statistics. Partners stands in for the
 * outside services and is started and set up before the Session that uses it. The main test opens
 * a pack through the packs table, buys it, waits until its popup is gone and compares what is
 * owned with what was shown. Reported turns the recorded calls into short texts that the data rows
 * can list.
 */
using System.Text.RegularExpressions;
using Partner;
using static GiftStatisPlace;

/// <summary>Every pack for money, from its button to the bag, by each road.</summary>
public class MoneyPackTests
{
    /// <summary>
    /// The keys are the first words of the cases below. The values are delegates, so an Instance is
    /// looked up only when its pack has its turn, after the game has booted.
    /// </summary>
    static readonly Dictionary<string, Action> packs = new()
    {
        ["starter"] = () => PackOffers.ShowNewHand(FailPress),
        ["taster"] = () => PackOffers.ShowExperience(FailPress),
        ["thrifty"] = () => PackOffers.ShowCheap(FailPress),
        ["monthly"] = () => SingleView<ViewTiny_UnionGift>.Instance.Show(),
        ["repair"] = () => SingleView<ViewTiny_SpecialRepairs>.Instance.Show(FailPress),
        ["lucky"] = () => PackOffers.ShowLucky(FailPress),
        ["summer"] = () => PackOffers.ShowFestival(FailPress),
        ["grand"] = () => PackOffers.ShowTyrant(FailPress),
        ["comeback"] = () => PackOffers.ShowFailed(FailPress),
    };

    /// <param name="edition">A SIM card may follow its name.</param>
    /// <param name="cases">For each pack what the statistics hear: the product and 10 when it is shown, 20 when its button is tapped.</param>
    [Theory]
    [InlineData("online", "starter gift_NewHandGift_ol:10 gift_NewHandGift_ol:20", "taster gift_Experience_ol:10 gift_Experience_ol:20",
        "thrifty gift_cheap_ol:10 gift_cheap_ol:20", "repair gift_SpecialRepairs_ol:10 gift_SpecialRepairs_ol:20",
        "lucky gift_Viruzizo_ol:10 gift_Viruzizo_ol:20", "summer gift_Viruzizo_ol:10", "grand gift_super_ol_15:10 gift_super_ol_15:20",
        "comeback gift_failed_1_ol:10 gift_failed_1_ol:20")]
    [InlineData("carrier", "starter gift_NewHandGift_ol:10 gift_NewHandGift_sms:20", "taster gift_Experience_ol:10 gift_Experience_sms:20",
        "thrifty", "repair gift_SpecialRepairs_ol:10 gift_SpecialRepairs_sms:20", "lucky gift_Viruzizo_ol:10 gift_Viruzizo_sms:20",
        "grand gift_super_ol_15:10 gift_super_sms_15:20", "comeback")]
    [InlineData("carrier 456", "monthly")]
    [InlineData("ios", "starter", "taster", "lucky *", "summer", "grand", "comeback")]
    public void A_pack_gives_what_it_shows_and_then_closes(string edition, params string[] cases)
    {
        using var partners = Partners.Start(edition.Split(' ')[0]);
        // The SIM is set before the boot, so the game meets it from its start. An edition of one
        // word leaves the SIM as it is.
        if (edition.Split(' ') is [_, var sim])
            partners.Party<Invokers>().Sim = sim;
        using var game = Session.Boot("rich", partners);
        game.ReturnToSpot();
        game.SetLevel(10);
        Player.m_nBagSlot = 99;
        foreach (string[] words in cases.Select(one => one.Split(' ')))
        {
            // Marks where this pack's reports begin, so that those of the packs before it are not
            // counted again.
            int heard = partners.HeardOf("giftUp").Length;
            packs[words[0]]();
            var pack = game.Popup<PackPopup>();
            // ToList fixes the expected totals before the purchase: with 3 owned and 5 in the
            // pack, 8 are due. The special rod and reel are left out of this comparison.
            var due = pack.m_listItemData.Where(item => item.m_strPropID is not (Packs.SpecialRod or Packs.SpecialReel))
                .Select(item => (words[0], item.m_strPropID, JewelPackTests.Owned(item.m_strPropID) + item.m_nBuyAmount)).ToList();
            game.Tap(pack.m_btnBuy);
            // The variable is not assigned again, so this becomes true through the popup's own ==,
            // which treats a destroyed object as null in the way of Unity.
            game.Until(() => pack == null, what: words[0] + " is delivered");
            game.ReturnToSpot();
            // Each entry is compared with a copy whose total is read anew, so a difference names
            // both the pack and the item.
            Assert.Equal(due, due.Select(goods => goods with { Item3 = JewelPackTests.Owned(goods.m_strPropID) }));
            // A star skips the statistics. A case of one word does not skip them: it expects that
            // nothing is reported. Reports whose process has 3 as its last digit but one, such as
            // 30, are dropped.
            if (words is not [_, "*"])
                Assert.Equal(words[1..], partners.HeardOf("giftUp")[heard..].Select(Reported).Where(line => line[^2] != '3'));
        }
    }

    /// <summary>The thrifty pack prefers the carrier, but for UC in the modes that leave a choice.</summary>
    [Theory]
    [InlineData(eSDKMode.A_MergeAll, "gift_cheap_ol")]
    [InlineData(eSDKMode.A_Only4, "gift_cheap_sms")]
    public void UC_sells_online_where_the_mode_allows(eSDKMode mode, string product)
    {
        using var partners = Partners.Start("uc", edition => edition with { mode = mode, channel = "uc" });
        using var game = Session.Boot("rich", partners);
        // Makes sure that both roads of payment are open in both modes, so that the product ID
        // below shows a choice and not the lack of one.
        Assert.True(SinglePay.Instance is { IsUc: true, IsCanDanjiPay: true });
        Assert.Equal(product, PackOffers.ShowCheap(FailPress).MakeOrder().m_strProductId);
        Assert.Equal(LocalizationFish.Get("_Gift_SuperBig"), PackOffers.ShowTyrant(FailPress).MakeOrder().m_strProductDesc);
    }

    /// <summary>
    /// The two words of products stand for the lucky and the grand pack, in that order, and a dash
    /// means not offered. For telcom the lucky pack is sold online with the OPPO store and is
    /// missing with EMPTY, while the grand pack goes by SMS in both.
    /// </summary>
    [Theory]
    [InlineData("telcom", NuSdkManager.SDK_CHANNEL_ANDROID.OPPO, "gift_Viruzizo_ol gift_super_sms_15")]
    [InlineData("telcom", NuSdkManager.SDK_CHANNEL_ANDROID.EMPTY, "- gift_super_sms_15")]
    [InlineData("union", NuSdkManager.SDK_CHANNEL_ANDROID.OPPO, "gift_Viruzizo_ol gift_super_sms_15")]
    [InlineData("hm", NuSdkManager.SDK_CHANNEL_ANDROID.EMPTY, "- gift_super_sms_15")]
    public void A_pack_for_which_the_carrier_has_no_code_is_sold_online_or_not_at_all(string carrier, NuSdkManager.SDK_CHANNEL_ANDROID store, string products)
    {
        using var partners = Partners.Start("carrier", edition => edition with { mode = eSDKMode.C_One, sdkType = carrier, store = store });
        partners.Party<Invokers>().Sim = "789";
        using var game = Session.Boot("rich", partners);
        game.SetLevel(10);
        Assert.Equal(products.Split(' '), new[] { (Packs.ViruZizo, packs["lucky"]), (Packs.Tyrant, packs["grand"]) }.Select(pack =>
        {
            // Asked before the pack is opened, because a pack that is not offered gives no popup
            // to take an order from.
            if (!PackOffers.IsOffered(pack.Item1))
                return "-";
            pack.Item2();
            return game.Popup<PackPopup>().MakeOrder().m_strProductId;
        }));
    }

    [Fact]
    public void Four_channels_know_the_grand_pack_by_another_name()
    {
        using var game = Session.Boot("rich", new Edition { name = "test", beta = true, sdkType = "qihoo" });
        // Here the order carries a fixed description, where the UC test above expects the
        // localized text for the same pack.
        Assert.True(PackOffers.ShowTyrant(FailPress).MakeOrder() is { m_strProductDesc: "橙装礼包", m_iBuyRMB: 18, m_nPayType: 6 });
        Assert.Equal(Packs.NewHand.Data.PriceRatio, Packs.NewHand.Price);
    }

    [Fact]
    public void Shops_ask_for_the_time_that_their_promotions_need_and_refuse_a_row_without_an_index()
    {
        using var partners = Partners.Start();
        using var game = Session.Boot("rich", partners);
        game.ReturnToSpot();
        foreach (var look in (Action[])[SingleView<ViewTiny_BuyJewel>.Instance.Show, () => StoreGiftInfo.TimeLimitMinutes("")])
        {
            // Cleared in each round, so that the second look cannot live on the time that the
            // first one fetched.
            GameEntryTime.Instance.m_strNowTime = "";
            look();
            game.Step(3);
            Assert.True(GameEntryTime.IsGetNowTime);
        }
        game.ExpectsErrors = true;
        // The row has the index -1, and the purchase must end in the notice of a failed request.
        JewelOffers.Buy(JewelOffers.Of(new(new("{\"t1\":-1}"))));
        Assert.Equal(LocalizationFish.Get("_PayError_Request"), game.Notice());
    }

    [Fact]
    public void On_iOS_a_boss_has_no_badge_and_its_loss_brings_the_summer_pack()
    {
        using var partners = Partners.Start("ios");
        using var game = Session.Boot("rich", partners);
        game.ReturnToSpot();
        // Must be set before the popup of the strike is raised, since the check is that a boss,
        // too, shows the popup without its badge.
        TargetFishInfo.m_bBoss = true;
        var effects = UI_InGame_SomeEffectCtrl.Instance;
        effects.Action_Popup_FishStrike();
        Assert.Equal((true, false), (effects.m_popupX_FishStrike.Active, effects.m_sprStrikeBoss.Node.Active));

        // Keeps the beginner's pack out of the way, so that the loss can bring the summer pack.
        Player.m_GiftCanPop_NewPlayerGift = false;
        game.LoseARareFish();
        // The festival pack opens in the same view class as the lucky one, so only its Pack tells
        // them apart.
        Assert.Equal(Packs.Festival, Assert.IsType<ViewTiny_ViruZizoGift>(OpenPopups.Top).Pack);

        // The rod on show is the one inside, also above the levels that it is made for.
        PackOffers.ShowTyrant(FailPress);
        Assert.StartsWith(Packs.Tyrant.Data.ItemRodId, ViewTiny_TyrantGift.Instance.m_Reality.m_tmRod[0].Name);
    }

    /// <summary>
    /// Gives "product:process", so a report of gift_cheap_ol with process 10 reads
    /// "gift_cheap_ol:10". The text is unescaped first, and the pattern needs the place FailPress
    /// and this order of the fields. Without a match both groups are empty and only ":" is left,
    /// which is too short for the filter in the main test.
    /// </summary>
    static string Reported(Heard call)
    {
        var record = Regex.Match(Uri.UnescapeDataString(call.Text), "\"Place\":\"FailPress\",\"Process\":(\\d+),\"ProductID\":\"([^\"]*)\"");
        return $"{record.Groups[2]}:{record.Groups[1]}";
    }
}
