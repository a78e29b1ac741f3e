/// <summary>Saves that do not fit the tables.</summary>
public class TankRecordTests : LoadedPlayer
{
    const string Fish = """[{"t1":"Fish_01_01_02"}]""";

    /// <summary>
    /// In the second row the size 09 is brought down to 05 and the main tank follows. In the third,
    /// the unknown tank 0009 is dropped and the home passes to the other owned tank. In the fourth
    /// nothing is owned, so Aq_0001_01 is given.
    /// </summary>
    [Theory]
    [InlineData("Aq_0001_01,", "Aq_0001_01", "Aq_0001_01", "Aq_0001_01", "Aq_0001_01")]
    [InlineData("Aq_0001_01,Aq_0002_09,", "Aq_0002_09", "Aq_0002_09", "Aq_0001_01 Aq_0002_05", "Aq_0002_05")]
    [InlineData("Aq_0009_01,Aq_0003_02,", "Aq_0009_01", "Aq_0009_01", "Aq_0003_02", "Aq_0003_02")]
    [InlineData("", "", "Aq_0004_03", "Aq_0001_01", "Aq_0001_01")]
    public void No_fish_is_lost_and_every_tank_can_be_had(string owned, string main, string record, string ownedThen, string home)
    {
        Load();
        var tanks = new UserAquaData();
        tanks.DataSetFromJson(new JSONObject($$"""{"User":"{{owned}}","MainAqua":"{{main}}","Data":[{"t1":"{{record}}","t2":{{Fish}}}]}"""));
        tanks.FitToTables();

        Assert.Equal((ownedThen, home), (string.Join(' ', tanks.m_ListUser), tanks.m_strMainAquaID));
        // One record for each tank number from 1 to 7, in order, whatever the save held.
        Assert.Equal([1, 2, 3, 4, 5, 6, 7], tanks.m_ListData.Select(tank => TankId.Number(tank.m_strAquaID)));
        // The save's only fish must be in the home tank, even when its record named a tank that is
        // unknown or not owned.
        Assert.Single(tanks.GetAquaData(home)!);
    }

    [Fact]
    public void A_move_never_costs_growth_and_to_and_fro_brings_no_more_than_the_fastest_tank()
    {
        Load();
        var tanks = UserInfo.AquaData;
        string[] ids = [.. tanks.m_ListData.Select(tank => tank.m_strAquaID)];
        var kind = GameData.GetFish("Fish_01_01_02");
        // Minutes per step times the number of steps: 30 minutes and 10 steps would make 300.
        int full = kind.m_iGrowthMinute * kind.m_iGrowthMax;
        foreach (int minutes in (int[])[1, 10, 59, full / 2, full - 1, full])
            foreach (string from in ids)
                foreach (string to in ids)
                {
                    var fish = FishingAquaFish.Landed(kind, 1, 3, 100);
                    // The extra 20 seconds keep the age away from a whole minute, so the time the
                    // test itself takes does not tip it into the next one.
                    fish.m_strStartDate = fish.m_strFishMoveDate = VemuUtil.DateToStr(VemuUtil.ServerDateTime.AddMinutes(-minutes).AddSeconds(-20));
                    // One is the growth reached in the old tank, the other what the same age would
                    // give in the new one.
                    int before = GrowthIn(from, fish), whole = GrowthIn(to, fish);
                    Move(fish, from, to);
                    // The larger of the two must hold, with one percent allowed for rounding: 40
                    // before and 55 in the new tank may give 55 or 56.
                    Assert.InRange(GrowthIn(to, fish), Math.Max(before, whole), Math.Max(before, whole) + 1);
                    // Each trip ends in the same tank it began in. A gain of one percent per move
                    // would add up over the six moves and break the same limit.
                    for (int trip = 0; trip < 3; trip++)
                    {
                        UserAquaData.KeepGrowth(fish, to, from);
                        UserAquaData.KeepGrowth(fish, from, to);
                    }
                    Assert.InRange(GrowthIn(to, fish), Math.Max(before, whole), Math.Max(before, whole) + 1);
                }

        void Move(FishingAquaFish fish, string from, string to)
        {
            // Both tanks are emptied so that the fish is sure to be at place 0, where
            // ChangeFishPos is told to look.
            tanks.GetAquaData(from)!.Clear();
            tanks.GetAquaData(to)!.Clear();
            tanks.AddFish(from, fish);
            LocalMsg.Instance.ChangeFishPos(from, 0, to, out bool moved);
            Assert.True(moved);
        }

        static int GrowthIn(string tank, FishingAquaFish fish)
        {
            // GrowthPercent takes only the fish and depends on the current tank, so that shared ID
            // is set first, and it stays changed afterwards.
            Data_AquaCur.m_strCurAquaID = tank;
            return UserAquaData.GrowthPercent(fish);
        }
    }

    [Fact]
    public void An_older_release_s_keys_are_read_and_its_stars_renewed()
    {
        Load();
        var tanks = new UserAquaData();
        tanks.CompatibleHistoryJson(new JSONObject(
            """{"User":"Aq_0001_01,","Data":[{"m1":"Aq_0001_01","m2":[{"m1":"Fish_01_01_14","m19":70},{"m1":"Fish_01_01_2","m9":4}]}]}"""));
        tanks.JianRongStars();

        // The first fish came without m9 and ends with 5, while the second keeps its 4; m19
        // becomes m_iGoldFish, or 0 where it is absent.
        Assert.Equal([("Fish_01_01_14", 70, 5L), ("Fish_01_01_2", 0, 4L)],
            tanks.GetAquaData("Aq_0001_01")!.Select(fish => (fish.m_strFishID, fish.m_iGoldFish, fish.m_nAquaFishUID)));
    }

    [Fact]
    public void A_fish_is_known_by_a_short_number_and_by_stars_with_a_fraction()
    {
        var tank = new FishingAquarium();
        // The ID's last number is padded to two digits, 3.0 is read as 3, and the bare 7, which is
        // no fish record, is skipped.
        tank.DataSetFromJson(new JSONObject("""{"t1":"Aq_0001_01","t2":[{"t1":"X_a_b_1","t9":3.0},{"t1":"Fish_01_01_02","t9":4},7]}"""));

        Assert.Equal([("X_a_b_01", 3L), ("Fish_01_01_02", 4L)], tank.m_listAquaFish.Select(fish => (fish.m_strFishID, fish.m_nAquaFishUID)));
    }

    [Fact]
    public void What_is_asked_of_a_tank_or_a_place_that_is_not_there_changes_nothing()
    {
        Load();
        var tanks = UserInfo.AquaData;
        tanks.AddFish("Aq_0099_01", new());

        Assert.Equal(("", "Aq_0001_01"), (tanks.IncreaseAquaSize("Aq_0099_01"), tanks.m_strMainAquaID));
        // Both calls must return false; place 0 of the tank is empty here.
        Assert.False(tanks.GetFishMoney("Aq_0001_01", 0, out _, out _, out _) || tanks.GetCurTimeLeft("Aq_0001_01", 0, out _, out _));
        Assert.Equal("Texture/Aquarium/cj_1", Vray_AquaCamera.GetAquaBgName(""));
    }
}
