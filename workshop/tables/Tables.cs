/*
 * Turns the CSV files into the JSON that the game loads, and runs the rules over them. Jobs
 * describes the work: each job has a name, its input files and an action that writes its output,
 * and the last one only checks. Check loads the design into the game's own static tables, lets
 * each set of rules add its faults, and throws them together at the end. The small helpers below
 * build the JSON shapes that the packing methods share.
 */
namespace Workshop;

/// <summary>Packs content/tables and content/texts into what the game's loaders read, and refuses what the game could not live with.</summary>
public static class Tables
{
    /// <summary>
    /// TextFile is both packed and checked, while the files of nicknames and blocked words are read
    /// by PackNicknames alone.
    /// </summary>
    public const string Folder = "content/tables", TextFile = "content/texts/texts.csv";
    const string NicknameFile = "content/texts/nicknames.csv", BlockedFile = "content/texts/blocked-words.csv";

    /// <summary>Each language's column in the files, and in the packed text table.</summary>
    public static readonly (Language Language, string Column, string Packed)[] Languages =
        [(Language.Lan_Chinese, "zh", "t2"), (Language.Lan_English, "en", "t3"), (Language.Lan_Indonesia, "id_lang", "t5")];

    /// <summary>
    /// Packed is written as the JSON key exactly as it stands, FristName included; another spelling
    /// here would change what the output offers its reader.
    /// </summary>
    static readonly (string Part, string Packed)[] nicknameParts =
        [("first", "FirstName1"), ("middle", "MidName1"), ("last", "LastName1"), ("first2", "FristName"), ("last2", "LastName")];

    public static IEnumerable<Job> Jobs()
    {
        // The sources of the tool count as inputs of every job, because a change in the packing
        // code can change the output of unchanged tables.
        string[] makers = [.. House.Files("workshop/tables", "*.cs"), Sources.Csv, .. Sources.Json];
        string[] tables = House.Files(Folder, "*.csv");
        yield return new("design tables", [.. tables, .. makers, "game/data/GameData.Loading.cs"], output =>
            Write(output, "data", new Design(Folder).Packed()));
        yield return new("texts", [TextFile, .. makers], output => Write(output, "font", PackTexts(new Csv(TextFile))));
        yield return new("nicknames", [NicknameFile, BlockedFile, .. makers], PackNicknames);
        // These three tables are packed one by one into bundles of their own, each named after its
        // CSV file.
        yield return new("store tables", [.. tables, .. makers], output =>
        {
            foreach (string name in (string[])[TillRules.Points, TillRules.IosPoints, TillRules.GiftCodes])
                Write(output, name, Design.Packed(new Csv($"{Folder}/{name}.csv")));
        });
        // The rules run the game's loaders, so the code in game/data is an input of the check too.
        string[] loaders = House.Files("game/data", "*.cs");
        // The action ignores its output, as it writes nothing and can only succeed or throw.
        yield return new("rules of tables and texts", [.. tables, TextFile, .. makers, .. loaders], _ => Check(Folder, TextFile)) { Last = true };
    }

    /// <summary>Leaves the tables loaded in the game.</summary>
    /// <exception cref="AggregateException">Every <see cref="ContentError"/> found.</exception>
    public static void Check(string folder, string textFile)
    {
        var design = new Design(folder);
        // The checks look things up in the loaded tables, so these must load first.
        design.CheckCells();
        // Stops here if a cell is malformed, so that Load is not given tables that have already
        // failed.
        design.ThrowFaults();
        // From here on GameData and PropCommon hold these tables, and the rules below may look
        // things up in them.
        design.Load();
        new WaterRules(design).Check();
        new GoodsRules(design).Check();
        new QuestRules(design).Check();
        new TillRules(design, folder).Check();
        new WaterPromises(design).Check();
        new GoodsPromises(design).Check();
        new TextRules(design, new Csv(textFile)).Check();
        // Thrown only after all the rules have run, so a designer sees their faults in one go.
        design.ThrowFaults();
    }

    /// <summary>
    /// Each bundle has its own folder under Others, but the file inside is main.json for all, so
    /// the folder alone tells them apart.
    /// </summary>
    static void Write(Output output, string bundle, JSONObject content) => File.WriteAllText(output.InBundle("Others/" + bundle, "main.json"), content.ToString());

    static JSONObject PackTexts(Csv texts)
    {
        var rows = JSONObject.arr;
        foreach (var text in texts.Rows)
        {
            var row = JSONObject.obj;
            row.SetField("t1", text["key"]);
            // Columns are renamed for the game: zh becomes t2, en t3 and id_lang t5.
            foreach (var (_, column, packed) in Languages)
                row.SetField(packed, text[column]);
            rows.Add(row);
        }
        return Holding("StringData", rows);
    }

    static void PackNicknames(Output output)
    {
        var names = new Csv(NicknameFile);
        // A name may be typed in any language, so every language blocks all words.
        var blocked = Holding("Prohibite", ArrayOf(new Csv(BlockedFile).Rows.Select(row => row["word"])));
        // Builds one set of name parts for each language, then writes it with the shared blocked
        // words to each folder of that language.
        foreach (var (language, column, _) in Languages)
        {
            var parts = JSONObject.obj;
            foreach (var (part, packed) in nicknameParts)
            {
                var words = ArrayOf(names.Rows.Where(row => row["language"] == column && row["part"] == part).Select(row => row["text"]));
                parts.SetField(packed, words.list.Count > 0 ? words : throw new ContentError(NicknameFile, 0, $"no '{part}' in {column}"));
            }
            // Chinese goes to three folders, the other languages to one each.
            foreach (string folder in NicknameFolders(language))
            {
                File.WriteAllText(output.Resource(folder + "NickName.json"), parts.ToString());
                File.WriteAllText(output.Resource(folder + "ProhibiteWord.json"), blocked.ToString());
            }
        }
    }

    /// <summary>Both ways to write Chinese share their names, also with a build for a single language.</summary>
    static IEnumerable<string> NicknameFolders(Language language) => language == Language.Lan_Chinese
        ? ["NickName/", .. ((Language[])[language, Language.Lan_ChineseTrandition]).Select(FolderOf)]
        : [FolderOf(language)];

    static string FolderOf(Language language) => "Localization/NickName/" + Lang.FolderOf(language);

    /// <summary>
    /// MakeString wraps each word as a JSON string, so the words are not added as raw JSON.
    /// </summary>
    static JSONObject ArrayOf(IEnumerable<string> words)
    {
        var array = JSONObject.arr;
        array.list.AddRange(words.Select(JSONObject.MakeString));
        return array;
    }

    /// <summary>
    /// Puts an array under a single named key.
    /// </summary>
    static JSONObject Holding(string key, JSONObject member)
    {
        var holder = JSONObject.obj;
        holder.SetField(key, member);
        return holder;
    }
}
