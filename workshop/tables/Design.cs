/*
 * Reads the tables named by GameData when constructed, checks them, and hands them to the game's
 * own loader. The Need methods collect faults instead of throwing, so one run can report many;
 * ThrowFaults must be called after the checks, or the faults go unreported. CheckCells tests
 * headers and cells against the columns dictionary, and other classes add their rules through
 * Need. Load packs the tables as JSON and passes the text to GameData.
 */
namespace Workshop;

/// <summary>The design tables as their files hold them, and the faults found in them. In a header the word before the blank is the loader's key.</summary>
sealed class Design(string folder)
{
    /// <summary>
    /// Shared by MapFishData and ChampionshipFishData; Spelled turns its ranges into single names.
    /// </summary>
    const string Fight = "t1 t4-t7 RD b1StepCtrl b23StepCtrl bJumpCtrl iRandomStepCtrl "
        + "fTenLoseSpeed fTenAddSpeed fEscapeSpeed fZoomInNormal fZoomInSpecial fZoomInDizzy fRageAddSpeed";

    /// <summary>The loader reads a missing column or a mistyped number as 0 without a word, so they are looked for here.</summary>
    static readonly Dictionary<string, (string Unique, string Texts, string Numbers)> columns = new()
    {
        ["FishData"] = ("t2", "t2 t14 t49", "t3-t6 t8 t11 t15-t46 t50-t62"),
        ["MapData"] = ("t2", "t2 t9 t10 WaterType", "t3 t5"),
        ["MapFishData"] = ("", "t2 t3", Fight),
        ["ChampionshipFishData"] = ("", "t2 t3", Fight),
        ["CreateFishRareData"] = ("t0", "", "t0-t9"),
        ["LevelData"] = ("t1", "", "t1-t5"),
        ["HandBookMainData"] = ("t1", "t1 t2", "t3 t6"),
        ["HandBookSubData"] = ("t1", "t1 t2", "t3"),
        ["AquariumData"] = ("t1", "t1 t5", "t2-t4 t7"),
        ["AquaFishData"] = ("t2", "t2", "t6-t9 t14 t16-t18 t20-t29"),
        ["ItemRodData"] = ("t3", "t3 t8 t9", "t4-t7 t10-t21 t26 t27 MaxUpgNum"),
        ["ItemReelData"] = ("t1", "t1 t5 t11 t12", "t2-t4 t6-t10 t13-t21 MaxUpgNum"),
        ["ItemBaitData"] = ("t2", "t2 t7 t8", "t1 t3-t6 t9-t11 t16-t18 t22"),
        ["ItemLineData"] = ("t2", "t2 t9 t10", "t3-t8 t11-t17"),
        ["ItemEtcData"] = ("t2", "t2 t7 t8", "t1 t3-t6 t9-t19"),
        ["RodOptionData"] = ("t1", "t1", "t2-t5"),
        ["UpgradeData"] = ("t1", "", "t1-t3"),
        ["InvenExtendData"] = ("t2", "t1", "t2-t5"),
        ["PresentData"] = ("t2", "t1 t2", "t3 t4"),
        ["GachaData"] = ("t1", "t1", "t2-t9"),
        ["GachaItemData"] = ("", "t1 t2", "t3-t6"),
        ["ItemCouponData"] = ("", "t1 t2", "t3-t5"),
        ["ChallengeSceneData"] = ("map", "map showReward Reward", ""),
        ["PropawardData"] = ("t1", "t1 t3 t6 t9 t12 t41", "t4 t5 t50 t7 t8 t80 t10 t11 t110 t13 t14 t140"),
        ["QuestData"] = ("t1", "t1 t7 t9 t11-t15 t19", "t2 t4-t6 t8 t10 t16 t17"),
        ["QuestDataPeck"] = ("t1", "t2 t4 t6", "t1 t5 t7 t14"),
        ["AchvData"] = ("c1", "c1-c4 c6", "c5 c7-c11"),
        ["SignData"] = ("", "t1 t3", "t2 t4"),
        ["LimitTheShop"] = ("", "t1 t3 t5", "t2 t4 t10-t13"),
        ["GiftData"] = ("ProductID", "t2-t4 t6 t8 t10 t22 t24", "ProductID t5 t7 t9 t11 t15 t16 t23 t25"),
        ["PayData"] = ("t2", "t2", "t0 t1 t3-t6"),
        ["Championship"] = ("t1", "t2 t8 t10 t12 t14", "t1 t3-t7 t11 t13"),
        ["ChampionshipBuy"] = ("t1", "", "t1-t3"),
        ["ChipProperties"] = ("", "", "t2-t8"),
        ["DailyQuestResetData"] = ("t1", "t1 t3", "t2 t4"),
        ["NpcDmgRank"] = ("t0", "", "t0-t10"),
        ["NpcDmgPARM"] = ("t1", "", "t1-t5"),
        ["GameEntryItemData"] = ("", "", "t0 t1"),
    };

    /// <summary>
    /// A missing table throws here, while the object is being made, so the methods below find every
    /// table read.
    /// </summary>
    readonly Dictionary<string, Csv> files = GameData.TableNames.ToDictionary(name => name, name => Read(Path.Combine(folder, name + ".csv")));
    readonly List<ContentError> faults = [];

    public List<Csv.Row> this[string table] => files[table].Rows;

    /// <summary>
    /// The reason is put together even if the check holds, so building it must not fail for a good
    /// row.
    /// </summary>
    public void Need(bool holds, Csv.Row row, string reason)
    {
        if (!holds)
            faults.Add(row.Error(reason));
    }

    public void Need(bool holds, string table, string reason) => Need(holds, files[table], reason);

    public void Need(bool holds, Csv file, string reason)
    {
        if (!holds)
            faults.Add(new(file.File, 0, reason));
    }

    /// <summary>
    /// The first of a kind passes and each later one is a fault: three equal cells give two. Blank
    /// cells count as equal too.
    /// </summary>
    public void NeedUnique(IEnumerable<Csv.Row> rows, string column)
    {
        HashSet<string> seen = [];
        foreach (var row in rows)
            Need(seen.Add(row[column]), row, $"{row[column]} stands there twice");
    }

    public void ThrowFaults()
    {
        if (faults.Count > 0)
            throw new AggregateException(faults);
    }

    public JSONObject Packed()
    {
        var root = JSONObject.obj;
        foreach (var (name, file) in files)
            root.SetField(name, Packed(file));
        return root;
    }

    /// <summary>
    /// Keeps the rows in file order, which Load needs to find a row by its number.
    /// </summary>
    public static JSONObject Packed(Csv file)
    {
        var rows = JSONObject.arr;
        rows.list.AddRange(file.Rows.Select(Packed));
        return rows;
    }

    public void Load()
    {
        // DesignError names the table and the number of the row; the row then gives the fault its
        // place in the file. Other exceptions pass through unchanged.
        try { GameData.LoadData(Packed().ToString()); }
        catch (DesignError error) { throw new AggregateException(this[error.Table][error.Row].Error(error.InnerException!.Message)); }
    }

    public void CheckCells()
    {
        foreach (var (name, file) in files)
        {
            // Throws if a table has no entry in columns, so a new name in GameData.TableNames
            // needs one.
            var (unique, texts, numbers) = columns[name];
            foreach (string column in Spelled($"{texts} {numbers}"))
                Need(file.Header.Contains(column), file, $"there is no column {column}");
            // Missing columns were reported above and are left out here. A blank cell passes; 1.5
            // is a number whatever the machine's language, and 1,5 is not.
            foreach (string column in Spelled(numbers).Intersect(file.Header))
                foreach (var row in file.Rows)
                    Need(row[column] == "" || float.TryParse(row[column], System.Globalization.NumberStyles.Float, System.Globalization.CultureInfo.InvariantCulture, out _),
                        row, $"'{row[column]}' in {column} is no number");
            if (file.Header.Contains(unique))
                NeedUnique(file.Rows, unique);
        }
    }

    static Csv Read(string path)
    {
        var file = File.Exists(House.At(path)) ? new Csv(path) : throw new ContentError(path, 0, "the table is missing");
        // Cuts a header such as "t2 price" down to "t2", so lookups and the packed JSON use the
        // key alone.
        for (int i = 0; i < file.Header.Length; i++)
            file.Header[i] = file.Header[i].Split(' ')[0];
        return file;
    }

    /// <summary>
    /// Pairs cells with headers by position. Zip stops at the shorter, so the columns that a short
    /// row lacks are left out of its object.
    /// </summary>
    static JSONObject Packed(Csv.Row row)
    {
        var packed = JSONObject.obj;
        foreach (var (column, cell) in row.Table.Header.Zip(row.Cells))
            packed.SetField(column, cell);
        return packed;
    }

    /// <summary>"t1 t4-t6" is t1, t4, t5, t6.</summary>
    static IEnumerable<string> Spelled(string list) => list.Split(' ', StringSplitOptions.RemoveEmptyEntries).SelectMany(word =>
        word.Split('-') is [var first, var last]
            ? Enumerable.Range(0, int.Parse(last[1..]) + 1).Skip(int.Parse(first[1..])).Select(number => $"{first[0]}{number}")
            : [word]);
}
