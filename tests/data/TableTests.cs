public class TableTests : FreshStage
{
    const string Design = """
        {
        "FishData":[{"t2":"Fish_01_01_01","t49":"Map_0191_01","t50":1,"t51":2,"t52":3,"t53":4,"t54":5}],
        "MapData":[{"t2":"Map_0001_01"},{"t2":"Map_0001_02"},{"t2":"Map_0081_01"}],
        "ChampionshipFishData":[{"t2":"Map_0081_01","t3":"Fish_01_01_01"}],
        "LevelData":[{"t1":1,"t2":100,"t3":0,"t4":8},{"t1":2,"t2":300,"t3":100,"t4":16}],
        "GachaData":[{"t1":"late","t2":1,"t3":16},{"t1":"a","t2":1,"t3":1},{"t1":"b","t2":1,"t3":1},{"t1":"silver","t2":2,"t3":2}],
        "ChampionshipBuy":[{"t2":1,"t3":10},{"t2":3,"t3":20},{"t2":5,"t3":40}],
        "QuestData":[{"t1":"q1","t12":"A","t19":"q3"},{"t1":"q2","t12":"A","t19":"q4"},{"t1":"q3","t12":"A","t19":"q2"},{"t1":"q4","t12":"ALL","t19":"q4"}],
        "PayData":[{"t0":0,"t1":0},{"t0":10,"t1":1}]
        }
        """;

    public TableTests() => GameData.LoadData(Design);

    [Theory]
    [InlineData(1, 1)]
    [InlineData(3, 3)]
    [InlineData(3.01f, 4)]
    [InlineData(9, 6)]
    public void A_grade_includes_its_limit(float length, int grade) => Assert.Equal(grade, GameData.GetFishGrade("Fish_01_01_01", length));

    [Theory]
    [InlineData(0, 1, 0, 8)]
    [InlineData(100, 2, 0, 16)]
    [InlineData(150, 2, 0.25f, 16)]
    [InlineData(9000, 2, 1, 16)]
    public void Levels(int exp, int level, float done, float damage) =>
        Assert.Equal((level, done, damage), (GameData.GetLevelByExp(exp), GameData.GetExpPercent(level, exp), GameData.GetLevelBonusDamage(level)));

    [Theory]
    [InlineData(0, null)]
    [InlineData(15, "b")]
    [InlineData(16, "late")]
    public void The_chest_of_a_level_is_the_last_of_the_highest_band(int level, string? id) => Assert.Equal(id, GameData.GetBoxData_King(level)?.m_strID);

    [Fact]
    public void Extra_casts_cost_by_steps() => Assert.Equal([10, 10, 10, 20, 20, 40, -1], Enumerable.Range(0, 7).Select(ChampionshapesBuyData.GetCost));

    [Fact]
    public void Rows_are_linked_and_a_second_load_replaces_the_first()
    {
        GameData.LoadData(Design);
        Assert.Same(Assert.Single(GameData.ListChristmas), Assert.Single(GameData.GetPlace("Map_0081_01").m_fishes).m_fishData);
        Assert.Equal(["q1", "q3", "q2"], GameData.dicMapQuestList["A"].Select(quest => quest.m_strID));
        Assert.Equal(("q2", "all"), (GameData.GetQuestPrev("q4").m_strID, GameData.GetQuest("q4").m_strMap));
        Assert.NotSame(Assert.Single(GameData.DicPayOnline).Value, GameData.DicPayOnline_Ori[0]);
    }

    [Fact]
    public void A_championship_without_both_base_awards_is_reported_and_its_catches_bring_nothing()
    {
        GameData.LoadData("""{"Championship":[{"t1":3,"t2":"cup","t8":"10","t10":"5,6","t14":"7"},{"t8":"10","t10":"5","t14":"2,4"}]}""");
        Assert.Equal([(0, 0), (2, 4)], GameData.ListChampionshapes.Select(row => (row.baseAward1, row.baseAward2)));
        Assert.Equal(["3 => cup .. 7"], Errors);
    }

    [Fact]
    public void An_unknown_place_leaves_the_player_at_the_first()
    {
        MapInfo.SetPlaceDataByID = "Map_0009_09";
        Assert.Equal(("Map_0001_01", "Map_0001_02"), (MapInfo.CurPlace.m_strID, MapInfo.NextPlaceLevel?.m_strID));
    }

    [Fact]
    public void A_repeated_id_stops_the_load_but_only_costs_a_rod_its_row()
    {
        var error = Assert.Throws<DesignError>(() => GameData.LoadData("""{"ItemRodData":[{"t3":"r"},{"t3":"r"}],"MapData":[{"t2":"p"},{"t2":"p"}]}"""));
        Assert.Equal(("MapData", 1), (error.Table, error.Row));
        Assert.Single(PropCommon.m_listPropRod);
        Assert.Equal(["ItemRodData m_strId error: r"], Errors);
    }

    [Fact]
    public void A_load_that_fails_still_answers()
    {
        List<object?> answers = [];
        CreateFish.Instance.LoadFish("Fish_99_99_99", answers.Add);
        OtherBundle.TryWater(999, textures => answers.Add(textures.Length));
        new SoundBank(["none"]).Load("Nothing", () => answers.Add("silence"));
        Stage.Step();
        Assert.Equal([null, 0, "silence"], answers);
    }
}
