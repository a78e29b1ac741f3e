/*
 * Plays the game against partner servers and checks what it sends: registration, the servers'
 * time, and records that have to survive failed requests, a lost network and restarts. Faults are
 * given to the partners before Boot or Begin if the start is to meet them, otherwise before the
 * request they should hit. What arrived is read back with Records and Batches, so the tests judge
 * the requests heard besides the game's own state. Unconfirmed records lie in l_ files in the save
 * folder, and some tests write or damage these by hand.
 */
using Partner;

public class BackEndTests : AtTheServers
{
    /// <summary>
    /// One string for each request, with that member of its records joined by blanks: "b c" is a
    /// single request with two records.
    /// </summary>
    string[] Batches(string name, string member) =>
        [.. Records($"dataCollect/{name}").Select(batch => string.Join(' ', batch["List"]!.AsArray().Select(record => record![member])))];

    void Spend(string why)
    {
        GoUtil.Money(0, -30, why);
        game.Step(3);
    }

    [Fact]
    public void It_registers_once_and_what_waited_for_that_follows_in_order()
    {
        partners.Next("regv2", Fault.Late(12));
        Boot();
        GoUtil.Evt("first");
        GoUtil.LevelUp();
        GoUtil.GiftStatis("dropped", "MainPress", 10);
        game.Until(() => GoUtil.REGOK);
        // The evt and levelup reports are held until the login has gone. The gift made without an
        // id is not kept, so giftUp is missing from the list below.
        Assert.Empty(Records("evt"));
        game.Wait(10);
        var sent = partners.Heard.Where(call => call.Name is "login" or "evt" or "levelup" or "giftUp" && call.Door == Door.Web && call.Target is not ("social" or "points")).ToList();
        Assert.Equal(["login", "evt", "levelup"], sent.Select(call => call.Name));
        Assert.Equal(sent[0].Step + 1, sent[1].Step);

        game.Restart();
        Assert.Equal(BackEnd.FirstId, Regist.UID);
        Assert.Single(Records("regv2"));
        Assert.Equal(1, (int)Assert.Single(Records("logout"))["OnlineMinutes"]!);
    }

    [Fact]
    public void The_first_launch_registers_before_there_is_a_save()
    {
        // The answer comes 1 s late to leave time for a look between request and reply: the
        // new-player mark is 1 while it is open and 0 once the id is there.
        partners.Next("regv2", Fault.Late(1));
        Begin(SamplePlayer.Newcomer);
        game.Step(3);
        Assert.Equal((0, 1), ((int)Assert.Single(Records("regv2"))["Level"]!, Preferences.GetInt(Regist.NewPlayerKey)));
        game.Wait(1);
        Assert.Equal((BackEnd.FirstId, 0), (Regist.UID, Preferences.GetInt(Regist.NewPlayerKey)));
    }

    [Fact]
    public void An_edition_that_names_only_some_servers_hears_failed_of_the_others_and_recovers_without_a_clock()
    {
        const string Nobody = "http://127.0.0.1:9/";
        using var alone = Session.Boot("angler", new Edition { addresses = new() { social = Nobody, gameEntry = Nobody } });
        List<(bool, object?)> heard = [];
        GoUtil.TrySend(new() { p = GoProtocol.social, actEndJudge = (ok, reply) => heard.Add((ok, reply)) });
        GoUtil.UnCheckSend(new() { p = GoProtocol.gameEntry, actEndJudge = (ok, reply) => heard.Add((ok, reply)) });
        alone.Step(2);
        Assert.Equal([(false, null), (false, null)], heard);
        Assert.False(GoUtil.NETOK);
        // There is no time server to probe in this edition, so the connection has to come back
        // without one.
        alone.Until(() => GoUtil.NETOK, seconds: 11);
    }

    [Theory]
    [InlineData("refuse")]
    [InlineData("says abc")]
    [InlineData("says 99999999999")]
    [InlineData("cut")]
    public void Without_an_id_the_queue_stays_short_no_contest_opens_and_the_game_asks_again(string fault)
    {
        partners.Obey($"regv2 {fault}");
        Boot();
        int refused = 0;
        for (int i = 0; i < 3 * GoUtil.MostUnsent; i++)
            GoUtil.Report("evt", "never sent", (ok, _) => refused += ok ? 0 : 1);
        game.Wait(11);
        // The first MostUnsent reports are kept and the other two thirds are refused through their
        // callback. An answer of 99999999999 is no id either, as it exceeds an int.
        Assert.Equal((0, 2 * GoUtil.MostUnsent), (Regist.UID, refused));
        game.ClosePopups();
        game.OpenContests();
        game.Tap(ViewTiny_Contests.Instance.m_tiers[0].m_btnGoIn);
        Assert.Equal(LocalizationFish.Get(Contest.NetError), game.Notice());
        Assert.Empty(Records("getUserInfo"));
        game.Until(() => Regist.UID == BackEnd.FirstId, seconds: 60);
    }

    [Fact]
    public void The_game_keeps_the_servers_time_and_lets_it_run_on()
    {
        var ahead = partners.Party<BackEnd>().Ahead = TimeSpan.FromHours(30);
        Boot();
        var expected = Clock.Now + ahead + TimeSpan.FromSeconds(20);
        Clock.Now -= TimeSpan.FromDays(400);
        game.Wait(20);
        // The server is 30 hours ahead and the device falls back 400 days; only the server's time
        // plus the 20 s played may count.
        Assert.Equal(expected, VemuUtil.StringToDate(GameEntryTime.Instance.GetTimeNow()), TimeSpan.FromSeconds(2));
        Assert.Equal(expected, VemuUtil.ServerDateTime, TimeSpan.FromSeconds(60));

        User.m_strGameTime = "2026-01-31 23:59:59";
        game.Wait(59.5f);
        Assert.Equal("2026-02-01 00:00:59", User.m_strGameTime);
    }

    [Theory]
    [InlineData("says -1")]
    [InlineData("says 0")]
    [InlineData("says 1e300")]
    [InlineData("says NaN")]
    [InlineData("twice")]
    [InlineData("silent")]
    public void A_time_that_is_none_is_never_taken(string fault)
    {
        partners.Obey($"always gettime {fault}");
        Boot();
        GoUtil.TryServerTime(_ => Assert.Fail("called back"));
        game.Wait(16);
        Assert.False(VemuUtil.isGetServerTime || GameEntryTime.IsGetNowTime);
        Assert.Equal("", GameEntryTime.Instance.GetTimeNow());

        int asked = partners.HeardOf("gettime").Length;
        game.ClosePopups();
        Assert.True(game.OpenDailies().m_goOnTheWay.Active);
        RenwuSystemManager.Instance.UpdateQuest_CollectGold(1);
        Assert.Equal(asked, partners.HeardOf("gettime").Length);
    }

    [Fact]
    public void After_a_cut_nothing_is_sent_until_a_probe_gets_through()
    {
        Boot();
        game.Wait(11);
        Device.HasNetwork = () => false;
        partners.Next("money", Fault.Cut);
        Spend("cut");
        Spend("unsent");
        int asked = partners.HeardOf("gettime").Length;
        game.Wait(20);
        Assert.Equal((false, asked), (GoUtil.NETOK, partners.HeardOf("gettime").Length));

        Device.HasNetwork = () => true;
        game.Until(() => GoUtil.NETOK, seconds: 10);
        Spend("again");
        Spend("alone");
        // The request that was cut was never confirmed, so its record goes out again, ahead of the
        // one that was only queued.
        Assert.Equal(["cut", "cut unsent again", "alone"], Batches("money", "UseWhy"));

        // The probe's time now serves whoever asks twice in a row, and is not stale.
        game.Wait(10);
        GoUtil.TryServerTime(null);
        string heard = "";
        GoUtil.TryServerTime(time => heard = time);
        Assert.Equal(Clock.Now, VemuUtil.StringToDate(heard), TimeSpan.FromSeconds(2));
    }

    [Fact]
    public void The_shops_clock_catches_up_with_hours_in_which_no_step_was_made()
    {
        Boot();
        GoUtil.TryServerTime(time => GameEntryTime.Instance.m_strNowTime = time);
        game.Wait(1);
        Clock.Now += TimeSpan.FromHours(3);
        // The 3 hours pass without a step, so counted steps cannot supply them; the time has to be
        // corrected within the next minute.
        game.Wait(61);
        Assert.Equal(Clock.Now, VemuUtil.StringToDate(GameEntryTime.Instance.GetTimeNow()), TimeSpan.FromSeconds(2));
    }

    [Fact]
    public void A_record_is_kept_until_it_is_confirmed_itself_also_over_a_restart()
    {
        Boot();
        partners.Next("money", Fault.Late(1), Fault.Says("OK"));
        Spend("a");
        Spend("b");
        GoUtil.Money(0, 0, "nothing");
        game.Wait(2);
        File.WriteAllText(UserInfo.SaveRootPath() + "l_pay.json", "{");
        partners.Next("dataCollect/pay", Fault.Refuse);
        GoUtil.Pay("pack", 6.01f);
        game.Step(3);
        game.Restart();
        Spend("c");
        GoUtil.Pay("other", 0.5f);
        game.Step(3);
        // The answer OK does not confirm b, which therefore returns after the restart together
        // with c. A change of 0 leaves no record.
        Assert.Equal(["a", "b", "b c"], Batches("money", "UseWhy"));
        // Amounts are rounded up, 6.01 to 7 and 0.5 to 1. The refused 7 is sent again with the
        // next one, in spite of the damaged file.
        Assert.Equal(["7", "7 1"], Batches("pay", "RMB"));
    }

    /// <summary>
    /// 100 cached records are still taken, and with the new one the request is 100 long. At 101 the
    /// whole cache goes and only the new record is sent, as with a damaged file, for which -1
    /// stands.
    /// </summary>
    [Theory]
    [InlineData(100, 100)]
    [InlineData(101, 1)]
    [InlineData(-1, 1)]
    public void A_cache_that_is_too_long_or_damaged_is_dropped(int cached, int sent)
    {
        Begin();
        var change = new Go.DataCollect.MoneyChange(0, 1, "2026-01-01 09:00:00", 0, 0, "old");
        var cache = new Go.DataCollect.MoneyChangeList { List = [.. Enumerable.Repeat(change, Math.Max(cached, 0))] };
        File.WriteAllText(UserInfo.SaveRootPath() + "l_money.json", cached < 0 ? "{\"List\":[" : RecordJson.Write(cache));
        game.UntilPlayable();
        Spend("new");
        Assert.Equal(sent, Assert.Single(Records("money"))["List"]!.AsArray().Count);
    }

    [Fact]
    public void Fights_tackle_offers_and_damaged_saves_are_reported()
    {
        Boot();
        game.Restart();
        game.ClosePopups();
        game.Land(Angling.EasyFish);
        game.Step(3);
        var fight = Assert.Single(Records("fr"))["List"]![0]!;
        Assert.Equal((Angling.EasyFish, true), ((string)fight["FishID"]!, (bool)fight["IsWin"]!));

        Assert.Empty(Records("equip"));
        foreach (string options in new[] { "a/b", "a", "" })
            GoUtil.EquipChange(new() { m_strPropID = "Rod", m_strAttr = options });
        GoUtil.Refit("Rod", "a/b/c", [false, true], 3);
        GoUtil.GiftStatis("pack", "MainPress", 20);
        game.Step(2);
        // Two options are listed, a single one gives an empty list and an empty text gives none at
        // all.
        Assert.Equal(["""["a","b"]""", "[]", null], Records("equip").Select(record => record["Attrs"]?.ToJsonString()));
        // A true flag puts its option in brackets; c has no flag and stays bare.
        Assert.Equal("""["a","(b)","c"]""", Assert.Single(Records("refit"))["Attrs"]!.ToJsonString());
        Assert.Equal(BackEnd.FirstId, (int)Records("giftUp")[^1]["UID"]!);

        File.WriteAllText(UserInfo.SaveRootPath() + UserInfo._strSaveFileName_Sub, "");
        game.Restart(quit: false);
        Assert.Equal("Load:Read-Nil>d_sub.wtf\n", (string)Assert.Single(Records("ex"))["ExWhy"]!);
    }
}
