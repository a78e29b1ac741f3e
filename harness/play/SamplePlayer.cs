using Workshop;

/// <summary>
/// Where tests, pictures and benches get their player: a fresh one who has just finished the lessons, a newcomer,
/// or one of content/players (one JSON file each, with a member for every save file that it has).
/// </summary>
public static class SamplePlayer
{
    /// <summary>An empty folder: he meets the lessons, and the sign-in of every day.</summary>
    public const string Newcomer = "newcomer";
    const string Folder = "content/players";

    public static IEnumerable<string> Names => House.Files(Folder, "*.json").Select(file => Path.GetFileNameWithoutExtension(file));

    /// <summary>Before the boot: replaces the save in the open user folder, which should be a scratch one.</summary>
    /// <param name="name">None for the fresh player.</param>
    public static void Install(string? name)
    {
        string saves = UserInfo.SaveRootPath();
        if (Directory.Exists(saves))
            Directory.Delete(saves, recursive: true);
        if (name == Newcomer)
            return;
        var sample = name == null ? Fresh() : Read(name);
        // The energy stands as written, on whatever day the sample is used.
        sample[UserInfo._strSaveFileName_Main].SetField("t10", Clock.Now);
        new FileSet(saves).Write(UserInfo.RecordFiles.Where(sample.IsExists).ToDictionary(file => file, file => sample[file].ToString()));
    }

    /// <summary>The record in a file of a save, as it stands on disk.</summary>
    /// <param name="path">The whole path: the save may be another home's.</param>
    public static T Saved<T>(string path) where T : StandardDataBase, new()
    {
        var record = new T();
        record.DataSetFromJson(new JSONObject(DataProtect.DecryptTextStr(File.ReadAllText(path))!));
        return record;
    }

    static JSONObject Read(string name) => Names.Contains(name)
        ? new JSONObject(File.ReadAllText(House.At($"{Folder}/{name}.json")))
        : throw new ArgumentException($"There is no sample player '{name}'. There are: {string.Join(", ", Names)}.");

    static JSONObject Fresh()
    {
        var player = new SaveData_UserInfo();
        player.SetDefaultData();
        (player.m_nGold, player.m_nJewel) = (ViewTiny_TutComplete.Gold, ViewTiny_TutComplete.Jewels);
        foreach (string lesson in (string[])["basetut", "angertut", "tutcomplete"])
            player.m_listFirstEnter.Add(new() { m_strID = lesson, m_strValue = "1" });
        player.m_listFirstEnter.Add(new() { m_strID = MapInfo.Place1_1 });

        var (main, sample) = (JSONObject.obj, JSONObject.obj);
        player.DataToJson(main);
        sample.SetField(UserInfo._strSaveFileName_Main, main);
        return sample;
    }
}
