/// <summary>
/// Checks loading, saving and the rules of play against the static state behind Player, Slots and
/// UserInfo, with no screens involved. Load comes before the state is touched, since it fills the
/// objects that the tests then change directly. A restart is played as SaveNow followed by another
/// Load, so anything that was not written is lost. Where time matters, the tests move Clock.Now by
/// hand, and complaints of the rules are read from Errors.
/// </summary>
public class PlayerTests : LoadedPlayer
{
    [Fact]
    public void A_new_player_can_cast_and_is_the_same_after_a_restart()
    {
        Load();
        Assert.Equal((1, 0, 0, 75, 15), (Player.m_nLevel, Player.m_nGold, Player.m_nJewel, Player.m_nEnergy, Player.m_nBagSlot));
        // Starters carry negative UIDs, so they cannot be mistaken for an empty slot, which holds
        // 0.
        Assert.Equal((-1, -2, -3, -4), (Slots.m_nRodUID, Slots.m_nLineUID, Slots.m_nBaitUID, Slots.m_nReelUID));
        Assert.Equal("Aq_0001_01", MsgManager.Instance.GetPutAquaID());
        Assert.NotEmpty(UserInfo.SetData.m_strName);

        // Quotes, a backslash and characters beyond ASCII would break a save that did not escape
        // or encode its text properly.
        UserInfo.SetData.m_strName = "小\"鹿\\ 🐟";
        string before = Belongings();
        UserInfo.SaveNow();
        Load();
        Assert.Equal((before, "小\"鹿\\ 🐟"), (Belongings(), UserInfo.SetData.m_strName));
        // The files hold 32 hex digits, two decimal digits and then Base64, so no readable JSON.
        Assert.All(UserInfo.RecordFiles, file => Assert.Matches("^[0-9a-f]{32}[0-9]{2}[A-Za-z0-9+/=]+$", File.ReadAllText(SaveFile(file))));
    }

    [Fact]
    public void An_iPhone_asks_for_its_switches_from_the_second_start_on()
    {
        Edition.Current = new() { mode = eSDKMode.C_IOS };
        int asked = 0;
        // The first start finds no settings on disk and does not call back. The save at the end of
        // the round makes the second start call once, which takes the count from 0 to 1.
        foreach (int expected in (int[])[0, 1])
        {
            UserInfo.LoadSettingData(() => asked++);
            User.LoadX();
            UserInfo.SaveNow();
            Assert.Equal(expected, asked);
        }
    }

    [Theory]
    [InlineData("angler", 1, "Rod_0001_01", 0)]
    [InlineData("trader", 3, "Rod_0001_01", 0)]
    [InlineData("rich", 18, "Rod_0011_01", 5)]
    [InlineData("master", 60, "Rod_0024_01", 8)]
    public void The_samples_fit_the_tables(string sample, int level, string rod, int stage)
    {
        Load(sample);
        Assert.Equal((level, rod, stage), (Player.m_nLevel, EquipInfo.m_strLastRodID, User.MaxStageIdx()));
        // Even the poorest sample has four items, one for each tackle slot, and none has more
        // items than its bag holds.
        Assert.InRange(Player.m_listProp.Count, 4, Player.m_nBagSlot);
        Assert.All(Player.m_listProp, item => Assert.NotNull(PropCommon.TryData(item.m_strPropID)));
        // Every stored record must be a fish that the handbook knows, or the two counts would
        // differ.
        Assert.Equal(Player.m_listRecord.Count, HandBookInfo.Instance.GetCompleteNum());
    }

    [Fact]
    public void A_load_repairs_what_an_old_save_holds()
    {
        // Nothing has been loaded yet, so the folder has to be made before files can be put into
        // it.
        Directory.CreateDirectory(UserInfo.SaveRootPath());
        File.WriteAllText(SaveFile("save2Real.txt"), "old");
        // Plain JSON is accepted in place of a scrambled file, which lets the test spell out the
        // damage.
        File.WriteAllText(SaveFile("d_main.wtf"), """
            {"t2":5000,"t6":3,"t72":500,"t73":-3,"t11":"unknown","t50":{"t5":99,"t12":5,"t8":98},
             "t55":[{"t1":"Sr_0002_01","t4":5.9,"t3":"D_1/B_2/","t5":3},{"t1":"Rod_0002_01","t4":5}],"t65":"soon","t80":[{"t1":"Coupon_box_0001","t4":0}],
             "t56":[{"t1":"Fish_03_03_1","t3":2},{"t1":"Fish_03_03_01","t3":9}]}
            """);
        Load();
        Assert.Equal((4, 81, 15), (Player.m_nLevel, UserInfo.DefaultEnergy, Player.m_nBagSlot));
        Assert.Equal((121, 1, 600), (Player.m_iSilverChestNum, Player.m_iKingChestNum, Player.chipBaseCd));
        // Of the equipped UIDs 99, 5 and 98 only 5 belongs to a saved item. That reel stays on,
        // while the rod slot holds the starter's -1 and the drink slot is empty.
        Assert.Equal((-1, "Sr_0002_01", 0), (Slots.m_nRodUID, Slots.m_strLastReelID, Slots.m_nDrugUID_Place1));
        // The old attribute text D_1/B_2/ is rewritten into the newer form, and the second item,
        // saved without a UID, must not come out with 5 as well.
        Assert.Equal("D_O3/B_O3/", Assert.Single(Player.m_listProp, item => item.Key == 5).m_strAttr);
        // The two records differ only in the padding of the last number. One is left, under the
        // padded ID.
        Assert.Equal("Fish_03_03_01", Assert.Single(Player.m_listRecord).Key);
        Assert.Equal(("2010-01-01", (int)CouponType.Coupon_Chest), (Player.m_strLastPlayAdDate, Player.m_listCouponData[0].m_iCouponType));
        Assert.False(File.Exists(SaveFile("save2Real.txt")));
    }

    [Fact]
    public void Settings_are_read_as_they_stand_and_only_real_changes_are_told()
    {
        // Has to be set before anything is saved, so that the settings file is plain text that the
        // test can read and replace.
        Edition.Current = new() { dataProtect = false };
        Load();
        UserInfo.SaveNow();
        Assert.StartsWith("{\"t1\":true", File.ReadAllText(SaveFile("d_set.wtf")));
        File.WriteAllText(SaveFile("d_set.wtf"), """{"t2":true,"t6":"F3"}""");
        UserInfo.LoadSettingData();
        var settings = UserInfo.SetData;
        // The new file names two fields only. The music flag is missing and reads as false, not as
        // the true of a new player, and the missing player ID as 0; the name alone must not stay
        // empty.
        Assert.Equal((false, true, "009", 0), (settings.m_bBgMusic, settings.m_bEffect, settings.m_strAvatar, settings.IPlayerID));
        Assert.NotEmpty(settings.m_strName);

        List<object> told = [];
        settings.OnNameChange += told.Add;
        settings.EvtOnPlayerIdChange += id => told.Add(id);
        // Giving the name its present value is no change and must not be told.
        settings.m_strName = settings.m_strName;
        settings.m_strName = "Ada";
        // The ID starts at 0, so the first 0 is silent. Both 12s are told, the repeated one too,
        // and -5 is not: for IDs a positive value counts, not a difference.
        foreach (int id in (int[])[0, 12, 12, -5])
            settings.IPlayerID = id;
        Assert.Equal(["Ada", 12, 12], told);
    }

    // Made once with another offset: whoever changes the mixing or its table locks every player out of their save.
    [Fact]
    public void An_earlier_save_still_unscrambles() => Assert.Equal("""{"t1":7,"t7":"鱼"}""", DataProtect.DecryptTextStr("cfd98f18167479871d3975e584ff732607WLanGjOHxLn84H8VDhG9+c6V/Q=="));

    /// <summary>
    /// A lighter fish leaves the record alone although it is longer: 1.9 against 2 keeps the length
    /// 0.5. With equal weight the newer one wins and brings its 0.6. The reward flag of the first
    /// stays set although the second fish has none.
    /// </summary>
    [Theory]
    [InlineData(1.9f, 0.5f)]
    [InlineData(2, 0.6f)]
    [InlineData(2.1f, 0.6f)]
    public void The_heaviest_catch_is_kept_with_the_flags_of_the_first(float weight, float keptLength)
    {
        Load();
        User.AppendFish(new() { m_strFishID = "Fish_01_01_01", m_fFishWeight = 2, m_fFishLength = 0.5f, m_bRewardDone = true });
        User.AppendFish(new() { m_strFishID = "Fish_01_01_01", m_fFishWeight = weight, m_fFishLength = 0.6f });
        var best = Assert.Single(Player.m_listRecord);
        Assert.Equal((Math.Max(weight, 2), keptLength, true), (best.m_fFishWeight, best.m_fFishLength, best.m_bRewardDone));
    }

    [Fact]
    public void A_level_announces_its_farthest_place_until_that_is_opened_and_a_gap_ends_the_run()
    {
        Load();
        Assert.Null(MapInfo.NextOpenPlace);
        Player.m_nLevel = GameData.GetPlace("Map_0002_01").m_iRequireLv;
        Assert.Equal("Map_0002_01", MapInfo.NextOpenPlace?.m_strID);
        // Marking the place as opened ends its announcement.
        User.AppendEvent("Map_0002_01", "");
        User.AppendFirstEnter("Map_0001_02");
        Assert.Null(MapInfo.NextOpenPlace);
        // The far place is open too, but the run from the start breaks off before it, so the
        // farthest place is still the second one.
        Assert.Equal("Map_0001_02", User.MaxStageId());

        // An earlier release left such gaps. A place that was bought early is none.
        Player.m_iExp = GameData.GetMinExp(Player.m_nLevel);
        User.AppendEvent("Map_0003_01", "2026-01-01");
        UserInfo.SaveNow();
        Load();
        // The load has filled the gap up to the place that the level allows. The next place stays
        // closed, and the one with a date keeps it without moving the farthest place on.
        Assert.Equal(("Map_0002_01", null, "2026-01-01"), (User.MaxStageId(), User.GetFirstEnter("Map_0002_02"), User.GetFirstEnter("Map_0003_01")));

        // With a level that the start makes up for, the day's quests are those of its place.
        Player.m_iExp = GameData.GetMinExp(GameData.GetPlace("Map_0002_02").m_iRequireLv);
        UserInfo.SaveNow();
        Load();
        Assert.Equal("Map_0002_02", User.MaxStageId());
    }

    [Fact]
    public void Each_pack_is_doubled_once_and_the_first_is_remembered()
    {
        Load();
        // A mere check answers whether the doubling is still to be had and does not use it up.
        Assert.True(UserInfo._LoadDoublePay(AllJewelSign.DoubleSign_60, justCheck: true, canCollect: false));
        UserInfo._LoadDoublePay(AllJewelSign.DoubleSign_60, justCheck: false, canCollect: false);
        UserInfo._LoadDoublePay(AllJewelSign.DoubleSign_60_Ios, justCheck: false, canCollect: false);
        Load();
        // Asked after a load, so the answer comes from what was stored.
        Assert.False(UserInfo._LoadDoublePay(AllJewelSign.DoubleSign_60, justCheck: true, canCollect: false));
        Assert.Equal((7, 2), (Preferences.GetInt("FirstDoubleType"), Preferences.GetInt("jewel_60_ios")));
    }

    /// <summary>
    /// The stored number goes from 1, nothing bought, to 2, waiting, to 3, collected. Collecting at
    /// 1 changes nothing, a purchase makes it 2, another purchase leaves it there, and collecting
    /// then makes it 3. Checks answer true only at 2 and do not move it. The steps build on each
    /// other, so their order matters.
    /// </summary>
    [Fact]
    public void The_first_purchase_gift_waits_until_it_is_collected()
    {
        Load();
        (bool JustCheck, bool CanCollect, bool Waits, int Stored)[] steps =
        [
            (true, true, false, 1), (false, false, false, 1), (false, true, true, 2), (true, false, true, 2), (false, true, true, 2), (false, false, false, 3), (true, true, false, 3),
        ];
        foreach (var (justCheck, canCollect, waits, stored) in steps)
            Assert.Equal((waits, stored), (UserInfo._LoadDoublePay(AllJewelSign.PaySign, justCheck, canCollect), Preferences.GetInt("FirstPay")));
    }

    [Fact]
    public void Collection_rewards_are_taken_one_by_one()
    {
        Load();
        // A reward has to be exactly one above the last. 1 and 2 are taken; the second 2 is a
        // repeat and 4 skips one, so both are refused with an error and the record stays at 2.
        foreach (int count in (int[])[1, 2, 2, 4])
            User.BookCollectReward(new() { m_strMapID = MapInfo.Place1_1, m_iCollectionNum = count });
        Assert.Equal((2, 2), (Assert.Single(Player.m_listCollectReward).m_iCollectionNum, Errors.Count(error => error == "不可逆")));
    }

    [Fact]
    public void A_state_that_lost_experience_does_not_replace_the_save()
    {
        Load("rich");
        string before = Belongings();
        // Less experience than the save on disk holds is the sign of a broken state.
        Player.m_iExp = 1;
        // The sale changes the state and would normally be saved. Since the save is refused, the
        // following load brings back everything as it was, the sale undone as well.
        MsgManager.Instance.SaleAllFish("Aq_0001_01", [0], 700, 0);
        Load();
        Assert.Equal(before, Belongings());
        Assert.Contains("exBoom", Assert.Single(Errors));
    }

    // Each step moves the clock by so many seconds and refills once.
    [Theory]
    [InlineData(70, new[] { 400 }, 72, 40)]
    [InlineData(70, new[] { 179, 1 }, 71, 0)]
    [InlineData(74, new[] { 1000, 1 }, 75, 0)]
    [InlineData(120, new[] { 1000 }, 120, 0)]
    [InlineData(10, new[] { 100, -600, 550 }, 10, 50)]
    [InlineData(10, new[] { 100, -600, 680 }, 11, 0)]
    [InlineData(10, new[] { -31_536_000, 3600, 360 }, 12, 0)]
    public void Energy_comes_back_over_time_also_across_restarts(int energy, int[] steps, int expected, int carried)
    {
        // A point takes 180 seconds: 400 give two and carry 40. The refill stops at 75 and drops
        // the rest, but 120 stays 120. After 100, -600 and 550 seconds just 50 have passed in all,
        // so nothing is gained. After a jump of a year back the result is what the last 360
        // seconds alone give, two points.
        Load();
        Player.m_nEnergy = energy;
        foreach (int seconds in steps)
        {
            // Saved before the clock moves and loaded after it, so every step is time spent away
            // from the game.
            UserInfo.SaveNow();
            Clock.Now += TimeSpan.FromSeconds(seconds);
            Load();
            User.RefreshEnergy();
        }
        Assert.Equal((expected, carried), (Player.m_nEnergy, UserInfo.EnergySceond));
    }

    // Drinks are named by their UIDs 1 to 4; 5 is a second can of drink 2.
    [Theory]
    [InlineData(new long[] { 1, 2, 3 }, 4, new long[] { 4, 1, 2 }, new long[] { 1, 2, 3 })]
    [InlineData(new long[] { 1, 0, 3 }, 4, new long[] { 4, 1, 3 }, new long[] { 1 })]
    [InlineData(new long[] { 0, 2, 3 }, 4, new long[] { 4, 2, 3 }, new long[] { })]
    [InlineData(new long[] { 1, 2, 3 }, 1, new long[] { 2, 3, 0 }, new long[] { 1, 2 })]
    [InlineData(new long[] { 1, 2, 3 }, 2, new long[] { 1, 3, 0 }, new long[] { 1 })]
    [InlineData(new long[] { 1, 2, 3 }, 5, new long[] { 1, 5, 3 }, new long[] { 2 })]
    public void Drinks_share_three_slots(long[] before, long drink, long[] after, long[] refreshed)
    {
        // A new drink takes the first slot and pushes the others on up to the first empty slot;
        // with none empty the last falls out: 1, 2, 3 become 4, 1, 2. A drink that is already in a
        // slot is taken out and the rest close up. Another can of the same drink replaces it where
        // it stands, so 5 goes into the place of 2.
        Load();
        for (int uid = 1; uid <= 5; uid++)
            Player.m_listProp.Add(new GeneralProp { m_nPropUID = uid, m_strPropID = $"Drink_000{(uid == 5 ? 2 : uid)}_01", m_nCount = 1 });
        Slots.PutDrinks(before);
        Assert.Equal(refreshed, User.EquipItem(drink));
        Assert.Equal(after, Slots.DrinkUIDs);
    }

    [Theory]
    [InlineData(CouponType.Null, "", "掉落的啥玩意！！")]
    [InlineData(CouponType.Coupon_Refit, "9.8", "网络配置的为空？？")]
    [InlineData(CouponType.Coupon_Chest, "", null)]
    public void A_coupon_without_a_drop_record_is_still_given(CouponType kind, string discount, string? error)
    {
        Load("trader");
        (User.ECouponType, User.CurCouponData) = (kind, null);
        // There is no coupon data to read from at this point. Two of the three kinds report that,
        // but the coupon is added in every case.
        User._ToDoCoupon("Coupon_refit_0001");
        // The new coupon is the last in the list.
        Assert.Equal(discount, Player.m_listCouponData[^1].m_strDiscountNum);
        Assert.Equal(error is null ? [] : [error], Errors);
    }

    [Fact]
    public void Casting_uses_up_all_but_the_starters()
    {
        Load("trader");
        Assert.Null(User.EquipItem(Give("Rod_0005_01", 45).Key));
        // Given with a single use, like the line and the drink, so the first of the two casts uses
        // them up and the second finds nothing left.
        var rod = Give("Rod_0002_01");
        foreach (var item in new[] { rod, Give("Line_0003_01"), Give("Drink_0001_01") })
            User.EquipItem(item.Key);

        StandardTrade.Instance.Consumble();
        StandardTrade.Instance.Consumble();
        User.DestroyItemDurationZero();
        User.CheckCastingEquip(out bool noRod, out bool noLine, out bool noLure, out bool noReel);
        Assert.Equal((true, true, false, false), (noRod, noLine, noLure, noReel));
        // What is used up is treated in two ways: the rod stays in the bag with a count of 0,
        // where it can be repaired, while the line and the drink leave their slots empty.
        Assert.Equal((77, 0, 0, 0), (Player.m_nEnergy, User.GetProp(rod.Key)!.m_nCount, Slots.m_nLineUID, Slots.m_nDrugUID_Place1));

        EquipUtil.SetEquipInfo();
        // The loadout must still come out usable when rod and line are missing.
        Assert.True(EquipInfo.m_fTensCount > 0);
    }

    [Fact]
    public void The_loadout_follows_its_slots()
    {
        Load("master");
        User.EquipItem(Give("Sr_0002_01", 40, "M1O3/R_O0/R_O5/??O1/").Key);
        var loadout = EquipInfo.GetCurEquip;
        Assert.Equal(122, loadout.m_nReelBaseDMG);
        Assert.Equal(0.118f, loadout.m_fReelOceanDMG, 1e-5f);
        Assert.Equal(0.015f, loadout.m_fReelRareAdd, 1e-5f);
        // The first value covers rod and reel together; taking off the rod's share leaves what the
        // reel adds.
        Assert.Equal(0.025f, loadout.m_fRodReelRareAdd - loadout.m_fRodRareAdd, 1e-5f);
        // The loadout is kept as long as the slots are unchanged, so asking again gives the same
        // object. Writing to a slot directly is enough to have it built anew.
        Assert.Same(loadout, EquipInfo.GetCurEquip);
        Slots.m_nDrugUID_Place3 = User.FindItem("Drink_0007_01")!.Key;
        Assert.NotSame(loadout, EquipInfo.GetCurEquip);
    }

    [Fact]
    public void Lessons_and_challenges_come_back_as_stored()
    {
        Load("rich");
        User.LoadFishState();
        User.SaveTutorialAqua(1, LessonLifeCycle.Ready2);
        User.SaveTutorialKBK(4, LessonLifeCycle.Owarida);
        // Two stages are saved for lesson 5 one after the other, and it comes back as Begin, not
        // as the later Ready.
        User.SaveTutorialKBK(5, LessonLifeCycle.Begin);
        User.SaveTutorialKBK(5, LessonLifeCycle.Ready);
        User.StateSaveChanllenge(2, FiveFishState.Complete);
        User.StateSaveChanllenge(9, FiveFishState.Reset);
        User.StateSaveChanllenge(2, FiveFishState.NullFish);
        Player.m_listChallengeCtrl.Add(new() { m_strID = "onePass", m_strValue = "7" });
        UserInfo.SaveNow();

        Load();
        // The load alone is not relied on for lessons and challenges; their own loaders are called
        // after it.
        User.LoadTutorialKBK();
        User.LoadTutorialAqua();
        User.LoadFishState();
        Assert.Equal(
            (LessonLifeCycle.Ready2, LessonLifeCycle.Owarida, LessonLifeCycle.Begin, LessonLifeCycle.Nil),
            (UserInfo.VeMu_AquaTutLife, UserInfo.VeMu_BaseTutLife, UserInfo.VeMu_AngerTutLife, UserInfo.VeMu_BootsLife));
        // The numbers are the stored values of the ten challenges in order. The third and the
        // tenth were changed above; the first reads 1 in spite of the 7 added under onePass.
        Assert.Equal([1, 0, 6, 0, 0, 0, 0, 0, 0, 7], User.m_listChallengeState.Select(state => (int)state));
    }

    [Fact]
    public void The_passed_fifth_challenge_opens_the_sixth_and_what_is_not_stored_is_passed_over()
    {
        Load("trader");
        Player.m_listChallengeCtrl.AddRange([new() { m_strID = "fiveReset", m_strValue = "0" }, new() { m_strID = "TenReset", m_strValue = "7" }]);
        User.LoadFishState();
        User.LoadPassReset();
        User.LoadLevelOpenChallenge();
        User.ResetSaveChanllenge(0, ResetPassState.Extension);
        // The challenges are numbered 0 to 9, so 10 has no entry and must be passed over without
        // an exception.
        User.StateSaveChanllenge(10, FiveFishState.Reset);
        Assert.Equal((FiveFishState.FishOne, "1"), (User.m_listChallengeState[5], UserInfo.ChallengeValue("sixPass")));
        // The reset of the first challenge is seen in the list but not in the stored values,
        // because the player has no entry for it and none is created.
        Assert.Equal((ResetPassState.FirstCant, ResetPassState.Extension, null), (User.m_listResetState[9], User.m_listResetState[0], UserInfo.ChallengeValue("oneReset")));
    }

    [Theory]
    [InlineData("AquaTut")]
    [InlineData("AquaTutBuy")]
    [InlineData("BronzeChest")]
    [InlineData("BronzeKey")]
    [InlineData("Boots")]
    [InlineData("Kiosk")]
    [InlineData("BaseTut")]
    [InlineData("AngerTut")]
    [InlineData("TutComplete")]
    public void A_lesson_tells_whether_it_runs_or_is_over(string lesson)
    {
        // Builds the property names from the lesson: Kiosk gives VeMu_KioskLife, VeMu_KioskOn and
        // VeMu_KioskOwarida. A name that does not exist fails the test.
        System.Reflection.PropertyInfo About(string what) => typeof(UserInfo).GetProperty($"VeMu_{lesson}{what}")!;
        var told = Enum.GetValues<LessonLifeCycle>().Select(state =>
        {
            About("Life").SetValue(null, state);
            return (bool)About("On").GetValue(null)! ? 'r' : (bool)About("Owarida").GetValue(null)! ? 'o' : '-';
        });
        // Select is lazy, so the states are set and read one at a time here. In the order of their
        // values the first is neither, the next three run, the fifth is over and the sixth is
        // neither again.
        Assert.Equal("-rrro-", string.Concat(told));
    }

    /// <summary>
    /// Ten times 30 minutes, divided by the 1.5 of the tank, make 200 minutes to full size. After
    /// 125 the fish is at 62 percent and worth 200 + 93 gold of the 150 it can gain. A clock set
    /// back by an hour counts as no growth. A gold of -1 marks a fish that is paid in jewels, and
    /// an unknown ID still grows and is paid in gold.
    /// </summary>
    [Theory]
    [InlineData("Fish_01_01_01", 125, 62, 293, 74)]
    [InlineData("Fish_01_01_01", -60, 0, 200, 199)]
    [InlineData("Fish_01_01_14", 200, 100, -1, -1)]
    [InlineData("Fish_gone", 200, 100, 350, -1)]
    public void A_kept_fish_grows(string id, int minutes, int percent, int gold, int minutesLeft)
    {
        Load();
        Data_AquaCur.m_CurrData = new Data_Aquarium(new Json.Value("""{"t7":1.5}"""));
        var fish = new FishingAquaFish { m_strFishID = id, m_iTimeFishNeedGrow = 30, m_iGrowMax = 10, m_iGoldFish = 200, m_iGoldFishNeedGrow = 15 };
        // Growth is counted from this date, so it must be taken before the clock moves.
        fish.m_strFishMoveDate = VemuUtil.GetDate8Now();
        MsgManager.Instance.RequesetPutAqua("Aq_0001_01", fish);
        Clock.Now += TimeSpan.FromMinutes(minutes);
        // Nothing is saved by hand before this load, so putting the fish into the tank must have
        // saved it.
        Load();
        UserInfo.AquaData.GetFishMoney("Aq_0001_01", 0, out bool inJewels, out int worth, out int grown);
        UserInfo.AquaData.GetCurTimeLeft("Aq_0001_01", 0, out int left, out _);
        Assert.Equal((percent, gold, minutesLeft), (grown, inJewels ? -1 : worth, left));
    }
}
