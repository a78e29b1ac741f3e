using Workshop;

/// <summary>The players of content/players: one JSON file each, with a member for every save file that it has.</summary>
public static class SamplePlayer
{
    const string Folder = "content/players";

    public static IEnumerable<string> Names => House.Files(Folder, "*.json").Select(file => Path.GetFileNameWithoutExtension(file));

    /// <summary>Before the boot: replaces the save in the open user folder, which should be a scratch one.</summary>
    public static void Install(string name)
    {
        if (!Names.Contains(name))
            throw new ArgumentException($"There is no sample player '{name}'. There are: {string.Join(", ", Names)}.");
        var sample = new JSONObject(File.ReadAllText(House.At($"{Folder}/{name}.json")));
        // The energy stands as written, on whatever day the sample is used.
        sample[UserInfo._strSaveFileName_Main].SetField("t10", Clock.Now);

        string saves = UserInfo.SaveRootPath();
        if (Directory.Exists(saves))
            Directory.Delete(saves, recursive: true);
        new FileSet(saves).Write(UserInfo.RecordFiles.Where(sample.IsExists).ToDictionary(file => file, file => sample[file].ToString()));
    }
}
