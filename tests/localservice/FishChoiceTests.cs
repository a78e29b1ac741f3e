/// <summary>
/// Checks which fish the local service answers to a cast, and its length, grade and pay. Each test
/// calls Load first, then sets its tackle, tables or static flags and draws. Most draw through
/// Casts, which sets the place, initialises LocalMsg and gathers the answers of
/// MsgManager.RequestFish; RowOf leads from an answer back to its table row. Chances are tested by
/// counting many draws, with bounds that leave room for scatter.
/// </summary>
public class FishChoiceTests : LoadedPlayer
{
    [Theory]
    [InlineData("Bait_0011_01", 3, 3, 1)]
    [InlineData("Bait_0012_01", 4, 4, 1)]
    [InlineData("Bait_0013_01", 5, 5, 1)]
    [InlineData("Bait_0014_01", 3, 5, 2)]
    public void A_special_lure_keeps_its_promise_at_every_place(string lure, int lowest, int highest, int landing)
    {
        Load("master");
        User.EquipItem((User.FindItem(lure) ?? Give(lure)).Key);
        for (int place = 0; place < 10; place++)
            Assert.All(Casts(place, 40).Select(RowOf), fish =>
            {
                Assert.InRange(fish.m_iRareRate, lowest, highest);
                Assert.Equal(landing, fish.m_iLandingType);
            });
    }

    [Fact]
    public void Every_place_gives_all_its_fish_and_no_others()
    {
        Load("master");
        for (int place = 0; place < 10; place++)
        {
            var casts = Casts(place, 1500);
            // The expected list is read after Casts has set the place. A fish that bites once in a
            // hundred casts is missed by all 1500 with a chance of about 3 in ten million. Catches
            // whose id does not begin with Fish are left out here but still have to pass the
            // checks below.
            Assert.Equal(FishManager.Instance.GetOnlyFishList().Order(),
                casts.Select(cast => cast.m_strFishID).Where(id => id.StartsWith("Fish")).Distinct().Order());
            Assert.All(casts, cast =>
                Assert.True(cast is { IsCodeFail: false, m_iRewardGold: > 0, m_iRewardExp: > 0, m_fFishWeight: > 0, m_iFishGrade: >= 1 and <= 6 }));
        }
    }

    [Fact]
    public void A_beginner_gets_the_opening_fish_and_then_easy_new_ones()
    {
        Load();
        for (int cast = 1; cast <= 2; cast++)
        {
            UserInfo.PlayData.m_nCastingCnt = cast;
            string id = Casts(0, 1)[0].m_strFishID;
            Assert.Equal($"Fish_01_01_0{cast + 1}", id);
            // Once recorded, the catch is no longer new, so the IsNewFish check below would fail
            // if an opening fish came again.
            User.AppendFish(new FishingRecord { m_strFishID = id });
        }
        UserInfo.PlayData.m_nCastingCnt = 3;
        Assert.All(Casts(0, 100).Select(RowOf), fish => Assert.True(fish.m_iRareRate <= 2 && fish.m_iLandingType == 1 && User.IsNewFish(fish.m_strID)));
    }

    [Fact]
    public void A_spot_without_the_rolled_kind_still_answers()
    {
        Load("master");
        GameData.ListFish.RemoveAll(fish => fish.m_strID != "Fish_01_02_05");
        Assert.All(Casts(1, 50), cast => Assert.Equal("Fish_01_02_05", cast.m_strFishID));
        // Fish_01_01_01 answers here although its row has just been removed: where the remaining
        // row does not bite, the service falls back on this id.
        Assert.All(Casts(2, 50), cast => Assert.Equal("Fish_01_01_01", cast.m_strFishID));
    }

    [Fact]
    public void A_boss_rod_draws_the_boss()
    {
        Load("master");
        int Bosses() => Casts(0, 500).Count(cast => cast.m_strFishID == "Fish_01_01_14");
        int usual = Bosses();
        User.EquipItem(Give(GameData.dicPresent.Keys.First(), 50).Key);
        // The margin of 50 keeps mere scatter from passing when the boss is rare: with 10 bosses
        // usually, more than 70 of 500 must come.
        Assert.True(Bosses() > 2 * usual + 50);
    }

    [Theory]
    [InlineData(FiveFishState.FishThree, 2)]
    [InlineData(FiveFishState.FishFive, 4)]
    [InlineData(FiveFishState.Reset, -1)]
    public void A_challenge_brings_the_fish_that_it_has_come_to(FiveFishState state, int row)
    {
        Load("master");
        var place = MapInfo.CurPlace = GameData.GetPlace(ScenePlaceData.GetChallengeMapName(0, 1));
        (TUI_WorldSphere.sm_bChallenge, ViewTiny_ChallengeShow.m_sIPlace, User.m_listChallengeState) = (true, 1, [FiveFishState.Complete, state]);
        // Rows count from 0, so FishThree at row 2 is the third fish of the place. Reset has no
        // row and brings a fixed id.
        string expected = row < 0 ? "Fish_71_01_01" : place.m_fishes[row].m_strFishID;
        MsgManager.Instance.RequestFish(cast =>
        {
            Assert.Equal((expected, RowOf(cast).m_fGrade5), (cast.m_strFishID, cast.m_fFishLength));
            Assert.Equal((RowOf(cast).m_iGoldPerGrowthC, RowOf(cast).m_iGoldPerGrowthD), (cast.m_iRewardGold, cast.m_iRewardExp));
        });
    }

    [Fact]
    public void A_finished_challenge_is_fished_like_any_other_place()
    {
        Load("master");
        MapInfo.CurPlace = GameData.GetPlace(ScenePlaceData.GetChallengeMapName(0, 0));
        (TUI_WorldSphere.sm_bChallenge, ViewTiny_ChallengeShow.m_sIPlace, User.m_listChallengeState) = (true, 0, [FiveFishState.Complete]);
        for (int cast = 0; cast < 50; cast++)
            MsgManager.Instance.RequestFish(fish => Assert.NotNull(GameData.GetFish(fish.m_strFishID)));
    }

    [Theory]
    [InlineData(true, false, "Fish_02_03_13", 150)]
    [InlineData(true, true, "Fish_03_01_14", 450)]
    public void A_lesson_brings_its_own_fish(bool basic, bool skill, string id, float lengthForHP)
    {
        // With both flags set the skill lesson wins: the second row expects its fish, not the one
        // of the basic lesson.
        Load();
        (TUI_WorldSphere.sm_bTutorial, TUI_WorldSphere.sm_BaseTutorial, TUI_WorldSphere.sm_AngerTutorial) = (true, basic, skill);
        var fish = Casts(0, 1)[0];
        Assert.Equal((id, 2, lengthForHP, 50, 0), (fish.m_strFishID, fish.m_iFishGrade, fish.m_fFishLengthForHP, fish.m_iRewardGold, fish.m_iRewardExp));
    }

    [Fact]
    public void A_fish_is_of_its_usual_length_but_once_in_a_hundred_casts()
    {
        Load();
        // Dividing by m_fGrade1 makes fish of different kinds comparable. The shares fall into two
        // bands, and 1.06 lies in the gap between them.
        var shares = Casts(1, 4000).Select(cast => cast.m_fFishLength / RowOf(cast).m_fGrade1).ToLookup(share => share > 1.06f);
        Assert.All(shares[false], share => Assert.InRange(share, 0.919f, 1.058f));
        Assert.All(shares[true], share => Assert.InRange(share, 1.4f, 1.541f));
        // One in a hundred of 4000 casts is 40, with a standard deviation of about 6.3, so both
        // bounds lie over three deviations away.
        Assert.InRange(shares[true].Count(), 20, 65);
    }

    [Theory]
    [InlineData(0, 1, 1, 90, 45, 32)]
    [InlineData(0, 4, 1, 143, 71, 52)]
    [InlineData(4, 3, 3, 3513, 3673, 3034)]
    public void A_fish_of_one_metre_pays(int place, int rarity, int grade, int gold, int exp, int score)
    {
        Load();
        ScenePlaceData.PlaceIndex = place;
        var answer = new ResData_TryFish { m_fFishLength = 1, m_iFishGrade = grade };
        // Calling this directly leaves out the random draw of length and grade, so the pay can be
        // compared exactly.
        LocalMsg.Instance.InitFishMainData(answer, GameData.ListFish.First(fish => fish.m_iRareRate == rarity));
        Assert.Equal((gold, exp, score), (answer.m_iRewardGold, answer.m_iRewardExp, answer.m_iRewardScore));
    }

    [Fact]
    public void Bonuses_of_tackle_and_cast_add_up_to_whole_steps_of_luck()
    {
        Load("master");
        // From here on the best fish bite only at the fifth step.
        for (int step = 0; step < GameData.ListCreateFishRare.Count; step++)
            GameData.ListCreateFishRare[step] = new(new Json.Value(step == 5 ? """{"t5":1}""" : """{"t1":1}"""));
        // Zero casts only set the place and initialise the service, which the direct calls of
        // RandomFishStrID below rely on.
        Casts(0, 0);
        // Each pair adds up to 0.05, five steps of 0.01. A float sum can come out a hair below
        // that, and cutting it down would give step 4, whose row yields rarity 1 only.
        foreach (var (tackle, cast) in ((float, float)[])[(0.02f, 0.03f), (0.04f, 0.01f), (0.05f, 0)])
        {
            CastingResultData.fAdjustAddition = cast;
            string fish = LocalMsg.Instance.RandomFishStrID(new(0, 0, 0, tackle, 0), out _, out _);
            Assert.Equal(5, GameData.GetFish(fish).m_iRareRate);
        }
    }

    [Fact]
    public void The_fish_of_a_quest_is_likelier_with_every_cast_until_it_is_caught()
    {
        Load("master");
        RenwuSystemManager.Instance.Load();
        Session.BeginQuest("Q01002");
        // The chance grows by 19 points a cast from 29 to 86 and is then held at 95, as another
        // step would make 105.
        Comes("Fish_01_01_02", 29, 48, 67, 86, 95, 95);
    }

    [Fact]
    public void The_bias_of_a_boss_rod_peaks_for_one_cast_and_begins_anew()
    {
        Load("master");
        GameData.dicPresent["Rod_0016_01"] = new PresentData(new Json.Value("""{"t3":1,"t4":4}"""));
        User.EquipItem(Give("Rod_0016_01", 50).Key);
        // Steps of 38 lead from 10 to 48 and 86; the next would reach 124 and is cut to 95. After
        // that one cast the bias drops back to 10 even without a catch.
        Comes("Fish_01_01_14", 10, 48, 86, 95, 10, 48);
    }

    /// <param name="percent">How often the fish bites where it does not live, cast by cast after it was last caught.</param>
    static void Comes(string fishId, params int[] percent)
    {
        const int Matches = 4000;
        // With its row gone the fish cannot come from the ordinary draw, so the hits measure the
        // bias alone.
        GameData.ListFish.RemoveAll(fish => fish.m_strID == fishId);
        Casts(0, 0);
        var service = LocalMsg.Instance;
        var hits = new int[percent.Length];
        for (int match = 0; match < Matches; match++)
        {
            for (int cast = 0; cast < hits.Length; cast++)
                if (service.RandomFishStrID(new(0, 0, 0, 0, 0), out _, out _) == fishId)
                    hits[cast]++;
            // Each match must begin at the first percentage again. CheckSuccessFish takes no
            // argument, so the caught fish is set as the target before it.
            TargetFishInfo.SetFishData(fishId);
            service.CheckSuccessFish();
            service.ClearBossRatio();
        }
        // At 4000 matches the standard deviation is at most 0.8 points, which the tolerance of 3
        // covers more than three times.
        Assert.All(hits.Zip(percent), cast => Assert.Equal(cast.Second, cast.First * 100f / Matches, tolerance: 3));
    }

    static FishData RowOf(ResData_TryFish cast) => GameData.GetFish(cast.m_strFishID);

    static List<ResData_TryFish> Casts(int place, int count)
    {
        ScenePlaceData.PlaceIndex = place;
        MapInfo.CurPlace = GameData.m_listPlace[place];
        LocalMsg.Instance.Init();
        List<ResData_TryFish> answers = [];
        for (int cast = 0; cast < count; cast++)
            MsgManager.Instance.RequestFish(answers.Add);
        return answers;
    }
}
