/// <summary>
/// Exercises the small helpers for texts, dates, paths, hashes, files, nodes, drawing of fish and
/// observed values. Plain conversions are listed as Call.Gives with the expected result first,
/// while the others get a test with nodes or files of their own. Edition.Current and UserFolder are
/// static, so a test sets them before it calls the helpers that read them.
/// </summary>
public class HelperTests : FreshInterface
{
    /// <summary>
    /// Serves as the expected hash for a text, for two joined texts and for a file with the same
    /// three letters.
    /// </summary>
    const string Md5OfAbc = "900150983cd24fb0d6963f7d28e17f72";

    /// <summary>
    /// Month, day, minute and second have one digit, so a missing leading zero would show in the
    /// expected texts.
    /// </summary>
    static readonly DateTime evening = new(2026, 3, 7, 18, 5, 9);

    [Fact]
    public void Texts_and_numbers()
    {
        // The date has no kind, so DateTimeOffset takes it as local time. The helpers have to
        // convert in the same zone for the round trip to hold on every machine.
        long unix = new DateTimeOffset(evening).ToUnixTimeSeconds();
        // The content has a double underscore of its own, which must come through the split
        // unharmed.
        TCommonFunc.SplitMD5FileContent(TCommonFunc.MergeMD5FileContent("day", "a__b"), out string date, out string content);
        // Milliseconds are dropped, not rounded: 999 of them do not reach the next second.
        Call.Gives(evening, VemuUtil.ConvertUtcTime(unix * 1000 + 999));
        Call.Gives(unix * 1000, VemuUtil.CovertToUtcTime(evening.AddMilliseconds(700)));
        // A number too large for a date gives the default date and no exception.
        Call.Gives(VemuUtil.DefaultDate, VemuUtil.ConvertIntToDateTime(long.MaxValue));
        Call.Gives(18, VemuUtil.GetH(evening));
        Call.Gives("03月07日 18:05", VemuUtil.ConvertDateTimeToSpecil(unix));
        Call.Gives("2026-03-07  18:05", VemuUtil.ConvertIntToDateTimeAsString(unix));
        Call.Gives("03月07日", VemuUtil.ConvertDateTimeToGame(evening));
        Call.Gives("03-07-18:05", VemuUtil.SafeTimeFull(evening));
        Call.Gives("2026-03-07 21:00:00", VemuUtil.RareActiveEndTime(evening));
        Call.Gives("2026-03-07 14:00:00", VemuUtil.GoldActiveEndTime(evening));
        Call.Gives("[a,b,]", new JSONObject("""{"a":1,"b":2}""").LogAllKeys());
        Call.Gives("nokeys", JSONObject.arr.LogAllKeys());
        // The result stays inside the array: -5 lies below the first entry and gives 1, 25 lies
        // beyond the last and gives 2, and an empty array gives 0.
        Call.Gives(1, TCommonFunc.BinarySearch([0, 10, 20], -5));
        Call.Gives(2, TCommonFunc.BinarySearch([0, 10, 20], 25));
        Call.Gives(0, TCommonFunc.BinarySearch([], 1));
        Call.Gives(("day", "a__b"), (date, content));
        Call.Gives("Fishingmi1.0.apk", TCommonFunc.GetPacketName("mi", "1.0"));
        Call.Gives("z.txt", PathTools.GetFileName("x/y/z.txt"));
        Call.Gives("txt", PathTools.GetExtension("y.z.txt"));
        Call.Gives("", PathTools.GetExtension("z"));
        Call.Gives("y.z.csv", PathTools.ChangeExtension("y.z.txt", "csv"));
        Call.Gives(@"a\b", PathTools.ChangeToRight("a/b"));
        Call.Gives("Assets/a/b", PathTools.ChangeToAssetPath(PathTools.ChangeToFilePath("Assets/a/b")));
        Call.Gives(Md5OfAbc, NuUtil.HashToMD5Hex(NuUtil.CombineStr("a", "bc")));
        // The second argument tells whether the first is a path. With false the text itself is
        // hashed; with true a file that does not exist gives "err".
        Call.Gives(Md5OfAbc.ToUpperInvariant(), MD5_.getFileHash("abc", false));
        Call.Gives("err", MD5_.getFileHash("/no/such/file", true));
        Call.Gives("鱼", NuUtil.Decode(NuUtil.Encode("鱼")));
        Call.Gives("6bG8", SecurityString.ToBase64("鱼"));
        Call.Gives("鱼", SecurityString.FromBase64("6bG8"));
        Call.Gives(true, NuUtil.IsNumeric("12"));
        Call.Gives(false, NuUtil.IsNumeric("1.2"));
        Call.Gives(false, NuUtil.IsNumeric(""));
        Call.Gives(true, VemuUtil.bCompareToTime(evening, evening));
        Call.Gives("20260307", new JSONObject("""{"d":"2026/3/7 18:05:09"}""")["d"].safeDate8);
        Call.Gives(2.5, new JSONObject("[1,2.5]")[1].n);
        // Reading past the end gives a node with empty text. A missing field does the same on an
        // object, but gives null on an array.
        Call.Gives("", new JSONObject("[1,2.5]")[2].str);
        Call.Gives(null, JSONObject.arr.GetField("a"));
        Call.Gives("", JSONObject.obj.GetField("a")!.str);
        // The numbers after the first are widths laid end to end, here up to 50, 80 and 100. So 60
        // falls into the second, index 1, and 100.5 lies beyond them all and gives -1.
        Call.Gives(1, TCommonFunc.GetNumInRange(60, 50, 30, 20));
        Call.Gives(-1, TCommonFunc.GetNumInRange(100.5f, 50, 30, 20));
        Call.Gives("[7]", U.convert(U.parse<int[]>(" [ 7 ] ")!));
        Call.Gives("123", string.Concat(GameTools.GetArray([1], [2, 3])));
        // Plain letters are escaped as well, with capital hex digits.
        Call.Gives(@"\u65E5\u0041", SendOutLog.StringToUnicode("日A"));
    }

    /// <summary>
    /// The columns are the platform, the pattern for a packaged file and the prefix for the
    /// player's folder. Local and web addresses are the same on all three.
    /// </summary>
    [Theory]
    [InlineData(PlayPlatform.Android, "^jar:file://.+!/assets/Fishes/a$", "file://")]
    [InlineData(PlayPlatform.IOS, "^file://.+/Raw/Fishes/a$", "file://")]
    [InlineData(PlayPlatform.Editor, "^File:///.+/bundles/Fishes/a$", "File:///")]
    public void Each_platform_spells_its_addresses(PlayPlatform platform, string packaged, string scheme)
    {
        Edition.Current = new() { platform = platform };
        Assert.Matches(packaged, FilePath.GetFileURL(EFileVersion.Packet, FileType.Fishes, "a", false));
        Assert.Equal(scheme + UserFolder.Path, PathTools.Load_PersistentDataPath);
        Assert.Equal($"file:///{UserFolder.Path}/APK/a", FilePath.GetFileURL(EFileVersion.Local, FileType.APK, "a", false));
        Assert.Equal("a", FilePath.GetFileURL(EFileVersion.Web, FileType.APK, "a", false));
    }

    [Fact]
    public void Files_are_copied_but_deleted_only_in_the_players_folder()
    {
        string outside = Directory.CreateTempSubdirectory().FullName, own = outside + "/own";
        try
        {
            UserFolder.Open(own);
            File.WriteAllText(outside + "/a", "abc");
            TCommonFunc.CopyFile(outside + "/a", own + "/copy/old");
            // Copying a folder clears the target first. The file named old is gone afterwards,
            // which is why exactly one file is found.
            TCommonFunc.CopyFolder(outside + "/", own + "/copy/");
            Assert.Equal(Md5OfAbc, NuUtil.md5file(Assert.Single(Directory.GetFiles(own + "/copy"))));
            TCommonFunc.DeleteFolder(own + "/copy");
            // Assert.Throws wants this exact type, so a derived exception such as
            // DirectoryNotFoundException would fail the test.
            Assert.Throws<IOException>(() => NuUtil.md5file(own + "/copy/a"));
            // The path begins inside the player's folder but climbs out through the two dots, and
            // is refused even for a mere check. The folder itself cannot be deleted either.
            Assert.Throws<UnauthorizedAccessException>(() => TCommonFunc.CheckFileExist(own + "/../a"));
            Assert.Throws<UnauthorizedAccessException>(() => TCommonFunc.DeleteFolder(own + "/"));
        }
        finally { Directory.Delete(outside, recursive: true); }
    }

    [Fact]
    public void Nodes_are_found_and_changed()
    {
        var top = new Node("top", UI_Root.IViewTiny) { Position = new(10, 0, 0) }.Add<Label>().Node;
        var leaf = new Node("leaf", new Node("between", new Node("branch", top)));
        // The leaf has no label yet, so GetComponent has to add one.
        var label = NuUtil.GetComponent<Label>(leaf);
        TCommonFunc.SetLabelText(top, "branch/leaf", "found", localise: false);
        // A path that leads nowhere is passed over without an exception.
        TCommonFunc.SetLabelText(top, "none/leaf", "lost");
        // The top node has a label too, so this finds the right text only if it skips the node it
        // starts from.
        Assert.Equal("found", TCommonFunc.FindChildInObject<Label>(top, checkSelf: false).Text);
        Assert.True(VemuUtil.GetChild(top, "top", out _) && !TCommonFunc.GetChildTransform(top, "top", out _));
        // The middle of the screen lies 10 to the left of a node that stands at x = 10.
        Assert.Equal(-10, GameTools.ChangeGloboToLocalPoint(top, Screen.FromUi(Vector2.Zero)).X, 1);
        LocalizationFish.SetLabel(leaf, "{0} left", 3);
        FishUITools.SetUIAlpha(label, 0.5f);
        NuUtil.ChangeObjLayer(top, "Fish");
        TCommonFunc.SetGameOjbectPosY(leaf, 7);
        Assert.Equal(("3 left", 0.5f, VemuUtil.Layer_Fish, 7), (label.Text, label.Alpha, leaf.Layer, leaf.Position.Y));

        var button = leaf.Add<Sprite>();
        foreach (bool enabled in (bool[])[true, false])
        {
            TCommonFunc.EnableButton(button, enabled);
            Assert.NotEqual(Vector2.Zero, button.NaturalSize);
        }
        NuUtil.ChangeParent(leaf, NuUtil.RootParent);
        // The leaf stood at height 7, so a zero position shows that the change of parent resets
        // it.
        Assert.Equal((Vector3.Zero, label), (leaf.Position, NuUtil.GetComponentInChildren<Label>(NuUtil.RootParent)));
        NuUtil.ClearChildren(NuUtil.RootParent);
        // The leaf was already cleared with the other children, so Destroy has to bear a second
        // call.
        NuUtil.Destroy(leaf);
        NuUtil.DestroyImmediate(top);
        Assert.True(leaf == null && top == null);
    }

    [Fact]
    public void Only_set_layer_recursively_reaches_what_is_switched_off()
    {
        var top = new Node("top");
        Node[] below = [new("awake", top), new("asleep", top)];
        VemuUtil.Hide(below[1].Add<Label>(), hide: true);
        (Action<Node> Change, int Layer, bool All)[] cases =
        [
            (VemuUtil.LayerToFish, VemuUtil.Layer_Fish, false), (VemuUtil.LayerToLight, VemuUtil.Layer_Light, false), (VemuUtil.LayerToUI, VemuUtil.Layer_UI, false),
            (node => VemuUtil.SetLayerRecursively(node, VemuUtil.Layer_Default), VemuUtil.Layer_Default, true),
        ];
        foreach (var (change, layer, all) in cases)
        {
            // The value -1 belongs to no case, so a node that was passed over can be told from one
            // that was changed.
            below[1].Layer = -1;
            change(top);
            Assert.Equal((layer, layer, all ? layer : -1), (top.Layer, below[0].Layer, below[1].Layer));
        }
        FishUITools.DestroyChildren(top);
        Assert.Empty(NuUtil.GetAllRenderers(top));
        Assert.True(top.Count == 0 && below[0] == null);
    }

    [Fact]
    public void A_gleam_is_drawn_once_beyond_its_end_and_starts_over()
    {
        var gleam = new Node("gleam").Add(new FlashMove { speed = 10 * Clock.StepsPerSecond, fromPos = new(20, 3, 0), toPos = new(5, 0, 0) });
        // Select is lazy, so the stage steps only while the comparison reads the places.
        var places = Enumerable.Range(0, 4).Select(_ =>
        {
            Stage.Step();
            return MathF.Round(gleam.Node.Position.X);
        });
        // At 10 a step the gleam goes from 20 to 10 and then to 0, past its end at 5. The next
        // step starts from 20 again and gives 10.
        Assert.Equal([10, 0, 10, 0], places);
    }

    [Fact]
    public void Three_fish_are_drawn_from_two_neighbouring_rarities()
    {
        for (int draw = 0; draw < 30; draw++)
        {
            // The draw blanks four entries of the array it is given, one more than it returns, so
            // the ids are made anew for every round.
            string[] ids = ["1a", "1b", "2a", "2b", "3a", "3b", "4a", "4b"];
            string[] drawn = TCommonFunc.GiveRandomFishArr(ids, [1, 1, 2, 2, 3, 3, 4, 4]);
            // Both fish of one rarity come first, then one of a neighbouring rarity, as in 2a2b1a.
            Assert.Matches("^(2a2b1|1a1b2|2a2b3|3a3b4)[ab]$", string.Concat(drawn));
            Assert.Equal(4, ids.Count(id => id == ""));
        }
    }

    [Fact]
    public void An_observer_reports_each_change_once()
    {
        var (buoy, heard) = (new Buoy(), new List<object>());
        var lookout = new Lookout(buoy);
        // The event is called after the observer's Name, and its second argument is the changed
        // member.
        U.L("lookout:valueChanged", args => heard.Add(args[1]));
        (buoy.Depth, buoy.Drift, buoy.Paint) = (1, 2, 3);
        lookout.Poll();
        // The second poll finds the values of the first and must stay silent.
        lookout.Poll();
        // The field is reported before the property, although it is declared after it. Paint has
        // no Observe attribute and is left out.
        Assert.Equal(["Drift", "Depth"], heard);
    }

    sealed class Buoy
    {
        [EventManager.Observe] public int Depth { get; set; }
        [EventManager.Observe] public int Drift;
        public int Paint;
    }

    sealed class Lookout(object watched) : EventManager.Observer(watched)
    {
        public override string Name => "lookout";
    }
}
