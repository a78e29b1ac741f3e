/*
 * Redeems gift codes along three paths: the row in the settings and the standing client, which
 * both use the web call "xctg", and the sheet that talks over the game's socket with PEC0001 and
 * PEC0002. A test queues faults with partners.Next, redeems a code, then compares notices and
 * belongings, often after a restart to see what was saved. Use has to come before Start, since
 * Start boots the game with the chosen edition. Sent decodes what the web call carried, and
 * ExpectNotice reads and closes the notice box.
 */
using System.Text;
using Partner;

public class GiftCodeTests : AtTheServers
{
    const string Gold = "Ie_gold_01", Bait = "Bait_0011_01", Rod = "Rod_0010_01";

    static (int Gold, int Jewels) Purse => (Player.m_nGold, Player.m_nJewel);

    [Fact]
    public void A_code_gives_once_and_every_refusal_has_its_words()
    {
        var row = OpenRow();
        var before = Purse;
        game.Redeem(row, GiftCodeService.Welcome);
        var toast = SingleView<ViewTiny_ChargeShow>.Instance.m_lblCount;
        Assert.Equal("+100", toast.Text);
        // The toast shows the two rewards one after the other: 100 jewels, then 5,000 gold.
        game.Until(() => toast.Text == "+5,000");
        Assert.StartsWith("""{ "key":"welcome26","appId":"2764919","uid":"2""", Sent().Single());

        (string, string)[] refusals =
        [
            (GiftCodeService.Welcome, "激活码已使用"), ("WELCOME26", "没有此激活码"), ("a\",\"b\":\"\\鱼", "没有此激活码"), ("allgone", "激活码已用完"),
            ("oneeach", "该用户已使用过该批次激活码"), ("lastyear", "激活码过期"), ("", "_Friend_Message_34"),
            (partners.Edition.keys.debugWord + " 1 50", "没有此激活码"),
        ];
        // Case matters, so WELCOME26 is unknown, and quotes or a backslash in a code must not
        // break the JSON that carries it. The debug word is treated here like any unknown code.
        // After each refusal the typed text stays in the box.
        foreach (var (code, words) in refusals)
        {
            game.Redeem(row, code);
            ExpectNotice(words);
            Assert.Equal(code, row.m_Input.Text);
        }
        Device.HasNetwork = () => false;
        game.Redeem(row, "pack101");
        ExpectNotice("网络连接失败");
        game.Restart(quit: false);
        // Compared with the purse from before the first code, so neither the refusals nor the
        // restart may have given or lost anything.
        Assert.Equal((before.Gold + 5000, before.Jewels + 100), Purse);
    }

    [Theory]
    [InlineData("online", 5)]
    [InlineData("online", 31)]
    [InlineData("ios", 5)]
    public void In_every_build_a_pack_comes_once_closes_the_settings_and_counts_as_no_payment(string edition, int level)
    {
        Use(edition);
        Start();
        Player.m_nLevel = level;
        foreach (string code in (string[])["pack101", "pack102", "pack103", "pack104"])
        {
            var (before, payState) = (Wealth.Now, Player.m_eFirstPayState);
            // The row is opened anew for every pack, because a redeemed pack closes the settings
            // and leaves the notice as the one open view.
            game.Redeem(game.OpenGiftCodes(), code);
            Assert.IsType<ViewTiny_Common>(Assert.Single(Overseer.OpenViews()));
            Assert.NotEqual(before, Wealth.Now);
            Assert.Equal(payState, Player.m_eFirstPayState);
            game.ReturnToSpot();
        }
    }

    [Fact]
    public void Bad_answers_give_nothing_and_a_late_good_one_gives_after_the_settings_have_closed()
    {
        var row = OpenRow();
        var before = Wealth.Now;
        // These come in a properly signed envelope, so it is the contents that must be refused: a
        // negative amount, one beyond the int limit of 2,147,483,647, an empty pair, an unknown
        // state, no state, and a list in place of a record.
        string[] records = ["""{"state":1,"reward":"1;-5;2;99999999999;7;3;;1;2;x;1"}""", """{"state":9,"reward":"1;5"}""", """{"state":-2147483648}""", """{"reward":"1;5"}""", "[]"];
        Fault[] faults = [Fault.Refuse, Fault.Says("""{"result":"1","content":"*"}"""), Fault.Says("null"), .. records.Select(record => Fault.Says(SignedCall.Envelope(record)))];
        foreach (var fault in faults)
        {
            partners.Next("xctg", fault);
            game.Redeem(row, GiftCodeService.Welcome);
            // A good code closes the settings, so finding them still on top shows that the answer
            // was not accepted.
            Assert.IsType<ViewTiny_Setting>(OpenPopups.Top);
        }
        // The first redeem gets the failure and its notice. The second is answered four seconds
        // late, when the settings are already closed: the belongings are first unchanged, then the
        // jewels arrive.
        partners.Next("xctg", Fault.Status(500), Fault.Late(4));
        game.Redeem(row, GiftCodeService.Welcome);
        ExpectNotice("-1");
        game.Redeem(row, GiftCodeService.Welcome);
        game.ReturnToSpot();
        Assert.Equal(before, Wealth.Now);
        game.Until(() => Player.m_nJewel == before.Jewels + 100);
    }

    [Fact]
    public void The_plain_game_has_no_row_and_a_debug_edition_obeys_its_word()
    {
        using (var plain = Session.Boot("angler"))
        {
            plain.ClosePopups();
            // The plain game offers no row for codes, which the helper reports as null.
            Assert.Null(plain.OpenGiftCodes());
        }
        Use("beta");
        var row = OpenRow();
        var before = Purse;
        // After the word come a kind and an amount. Only " 2 700" is complete and gives 700 gold;
        // a missing, wordy or negative amount gives nothing. None of it reaches the server.
        foreach (string command in (string[])[" 2 700", " 1", " 1 many", " 1 -4"])
            game.Redeem(row, partners.Edition.keys.debugWord + command);
        Assert.Equal((before.Gold + 700, before.Jewels), Purse);
        Assert.Empty(Sent());
    }

    [Fact]
    public void The_standing_client_waits_for_a_slow_answer_and_gives_up_after_three_failures()
    {
        Start();
        var client = RequieServerListManager.Instance;
        int told = 0;
        // The first call uses up the three failures and gives up without calling back. The second
        // survives one failure and a wait of six seconds. That makes five requests and one
        // callback.
        partners.Next("xctg", Fault.Status(500), Fault.Status(500), Fault.Status(500), Fault.Status(502), Fault.Late(6));
        client.LoadURLContent(GiftCodeService.Welcome, _ => told++);
        ExpectNotice("服务器连接异常！请检查网络");
        client.LoadURLContent(GiftCodeService.Welcome, _ => told++);
        ExpectNotice("成功激活");
        Assert.Equal((1, 5), (told, Sent().Length));
        Assert.Equal($$"""{"key":"welcome26","appId":"2764919","uid":"{{Device.InstallId}}"}""", Sent()[0]);

        partners.Next("xctg", Fault.Says(SignedCall.Envelope("""[{"state":1,"reward":"8;5;99;30;4"}]""")));
        client.LoadURLContent("other", ViewTiny_CDK_2.Response);
        int gold = Player.m_nGold;
        game.Until(() => client.rewardDic.ContainsKey("8"));
        game.ReturnToSpot();
        // The 5 given for kind 8 arrives as a rod at upgrade 4.
        Assert.Equal((Rod, 4), (Player.m_listProp[^1].m_strPropID, Player.m_listProp[^1].m_nUpgrade));
        // Maps kind 99, for which the reply named 30, to gold. The two calls below bring no amount
        // of their own, yet the gold ends up 60 higher, twice that 30.
        GameData.CDK_DIC["99"] = Gold;
        ViewTiny_CDK_2.CDKResponse("code;elsewhere");
        ViewTiny_CDK_2.Response([]);
        game.Restart(quit: false);
        Assert.Equal(gold + 60, Player.m_nGold);
    }

    [Fact]
    public void The_socket_sheet_redeems_when_its_list_closes_and_a_doubled_reply_gives_once()
    {
        var sheet = OpenSheet();
        // Only the gold and the rod can be given. The two unknown items and the negative count
        // must drop out, so the list shows 2.
        partners.Party<GameSocket>().Gifts["ODD1"] = new(9, 1, (Gold, 50), (Rod, 5), ("Key_of_nothing_10", 1), ("Nothing", 3), (Bait, -2));
        int gold = Player.m_nGold;
        partners.Next("PEC0001", Fault.Twice);
        game.Redeem(sheet, "odd1");
        // The gold is unchanged while the list is open; it is paid when the list closes.
        Assert.Equal((2, gold), (game.Popup<ViewTiny_CDKShow>().m_count, Player.m_nGold));
        game.ClosePopups();
        Assert.Equal((gold + 50, 4), (Player.m_nGold, Player.m_listProp[^1].m_nUpgrade));
        // The reply came twice, but the gift was claimed once. The code went out in capitals
        // although it was typed in small letters.
        Assert.Equal("""{"exchangeCode":"ODD1","giftId":9}""", partners.HeardOf("PEC0002").Single().Text);

        (string, string)[] refusals = [("odd1", "_CDK_HadGive"), ("tooearly", "_CDK_DateNotCome"), ("toolate", "_CDK_OutDate"), ("broken", "_CDK_Exception"), ("鱼1", "_CDK_CheckInput")];
        foreach (var (code, words) in refusals)
        {
            game.Redeem(sheet, code);
            ExpectNotice(words);
        }
        foreach (var (input, words) in ((string, string)[])[("大鱼", "_CDK_CheckInput"), ("", "_Friend_Message_34")])
        {
            game.Redeem(sheet, input);
            ExpectNotice(words);
        }
        // The first redeem and the five refusals above it that the server answered. The input
        // without a letter or digit and the empty one are turned down before anything is sent.
        Assert.Equal(6, partners.HeardOf("PEC0001").Length);

        // The sheet reports a network error and empties its box before the reply is in, yet the
        // late reply still opens its list.
        partners.Next("PEC0001", Fault.Late(5));
        game.Redeem(sheet, "lake2026");
        ExpectNotice("_NetError_CDK");
        Assert.Equal("", sheet.m_Input.Text);
        game.Popup<ViewTiny_CDKShow>();
        game.ClosePopups();
        partners.Next("PEC0001", Fault.Says("""CEP0001&&{"gift":"OLD1","giftid":10,"itemList":[{"id":"Ie_gold_01","total":50}],"state":2}"""));
        game.Redeem(sheet, "old1");
        Assert.Equal(1, game.Popup<ViewTiny_CDKShow>().m_count);
        game.ClosePopups();
        partners.Next("PEC0001", Fault.Late(1.5f));
        game.Redeem(sheet, "odd1");
        // The sheet disappears while its reply is under way. The reply may then neither open a
        // popup nor leave the screen locked.
        sheet.Node.Destroy();
        game.Wait(3);
        Assert.Equal((null, false), (OpenPopups.Top, ViewMask.IsLock));
        game.Restart(quit: false);
        // 50 of this was seen after the first code, so the later ones add 5,000 between them.
        Assert.Equal(gold + 5050, Player.m_nGold);
    }

    [Fact]
    public void The_socket_sheet_redeems_the_fixed_code_without_its_rod_and_obeys_the_beta_words()
    {
        Use("beta");
        Start();
        var sheet = game.ShowSocketCodes();
        var (before, exp, energy, rods) = (Purse, Player.m_iExp, Player.m_nEnergy, Player.m_listProp.Count(item => item.m_strPropID == Rod));
        // The player may own no such bait yet, which counts as 0.
        int baits = User.FindItem(Bait)?.m_nCount ?? 0;
        // Zip pairs each beta word with its argument, as far as both lists go.
        foreach (var (word, rest) in partners.Edition.keys.betaWords.Zip(["3", "40", "5", "6", $" {Bait} 07"]))
        {
            game.Redeem(sheet, word + rest);
            game.Wait(2);
            game.ClosePopups();
        }
        // The words ask for 40 gold, 5 jewels, 3 experience and 7 baits. The other 800 gold and 2
        // baits are the fixed code's, whose rod must not appear.
        Assert.Equal(((before.Gold + 840, before.Jewels + 5), exp + 3, baits + 9), (Purse, Player.m_iExp, User.FindItem(Bait)!.m_nCount));
        Assert.InRange(Player.m_nEnergy - energy, 6, 7);
        Assert.Equal(rods, Player.m_listProp.Count(item => item.m_strPropID == Rod));
        Assert.Empty(partners.HeardOf("PEC0001"));
    }

    void Start()
    {
        Boot();
        game.ClosePopups();
    }

    ViewTiny_CDK_2 OpenRow()
    {
        Start();
        return game.OpenGiftCodes();
    }

    /// <summary>Without the fixed code, whose notices would come between.</summary>
    ViewTiny_CDK OpenSheet()
    {
        Start();
        // Changed after the boot but before the sheet is shown, so the sheet finds no fixed code
        // to redeem.
        Edition.Current = Edition.Current with { keys = Edition.Current.keys with { fixedGiftCode = "" } };
        return game.ShowSocketCodes();
    }

    /// <summary>
    /// Takes the first part of the form, cuts off "content=" and decodes the rest from Base64:
    /// "content=e30=" gives "{}".
    /// </summary>
    string[] Sent() => [.. partners.HeardOf("xctg").Select(call => Encoding.UTF8.GetString(Convert.FromBase64String(call.Text.Split('&')[0]["content=".Length..])))];

    void ExpectNotice(string key)
    {
        var box = game.Popup<ViewTiny_Common>();
        Assert.Equal(LocalizationFish.Get(key), box.m_lblContent.Text);
        // Closing the box belongs to the check, since a notice left open would cover the next one.
        game.TapAndSettle(box.m_btnA);
    }
}
