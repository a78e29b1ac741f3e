/*
 * Tests the text file from two sides. CheckText takes each row and compares its languages in
 * arguments, braces, length and letters that the fonts can draw. The NeedKeys calls go the other
 * way: they build from the ids of a table the keys that must exist and look them up in the set
 * made from the texts. Faults go to the shared design, which the caller throws afterwards.
 */
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Workshop;

/// <summary>Every text speaks all languages alike and fits its place, and every key that the game builds from a table is there.</summary>
sealed class TextRules(Design design, Csv texts)
{
    /// <summary>By a word in the note of a one-line text: how many Chinese characters, how many letters.</summary>
    static readonly (string Note, int Characters, int Letters)[] longest = [("fish book", 35, 95), ("quest, ", 45, 125), ("toast", 40, 40), ("button", 5, 10)];
    /// <summary>
    /// The first finds the start of an argument, so {0} and {0:00} both count as {0. The second
    /// finds what takes no room on screen: "[ff0000]Hi {0}[-]" is measured as "Hi ", three letters.
    /// </summary>
    static readonly Regex argument = new(@"\{\d"), unseen = new(@"\[[0-9a-fA-F-]+\]|\{\d[^}]*\}");

    /// <summary>
    /// Keys that come from no table: numbered ones, and one for each kind of daily task.
    /// </summary>
    static readonly string[] countedKeys =
    [
        .. Counted("_TipLoading_", View_Loading.Tips), .. Counted("_ChallengeChapter_", 10), .. Counted("_ChallengePoint_", 5),
        .. "Strengthen ClickGold Challenge Fishing AngerSkill Energy Get".Split(' ').Select(kind => "Daily_" + kind),
    ];

    static readonly SKFont[] fonts = [.. House.Files("content/fonts", "*.ttf").Select(file => new SKFont(SKTypeface.FromFile(file)))];

    readonly HashSet<string> keys = [.. texts.Rows.Select(row => row["key"])];

    public void Check()
    {
        // The set of keys would hide a doubled key, so this is tested on the rows.
        design.NeedUnique(texts.Rows, "key");
        texts.Rows.ForEach(CheckText);
        // A drink needs a second text for its sale, other items just their name.
        foreach (var (row, id) in GoodsRules.Items(design))
            NeedKeys(row, id.StartsWith("Drink") ? [id, "_Shop_SellInfo_" + id] : [id]);
        // Ids that begin with Fish_71 are excused and need no text.
        NeedKeys("FishData", "t2", id => id.StartsWith("Fish_71") ? [] : [id]);
        NeedKeys("HandBookSubData", "t1", id => [id + "_BookDesc"]);
        // A place of the journey needs three texts, any other map only its description.
        NeedKeys("MapData", "t2", id => MapInfo.Journey.Contains(id) ? [id + "_Name", id + "_Desc", id + "_OpenName"] : [id + "_Desc"]);
        NeedKeys("QuestData", "t1", id => [$"_{id}", $"_{id}_INTR", $"_{id}_ACHIEVE"]);
        NeedKeys("AchvData", "c1", id => [id + "_01", id + "_02", id + "_04"]);
        NeedKeys("RodOptionData", "t1", key => ["_Shop_OptionJustName_" + key]);
        NeedKeys("AquariumData", "t1", id => [id]);
        NeedKeys("PayData", "t2", id => [id]);
        NeedKeys("SignData", "t3", day => [day]);
        foreach (string key in countedKeys)
            design.Need(keys.Contains(key), texts, $"the game asks for {key}");
    }

    /// <summary>
    /// Counts from 1 with two digits, so five points give _ChallengePoint_01 to _ChallengePoint_05.
    /// </summary>
    static IEnumerable<string> Counted(string stem, int count) => Enumerable.Range(1, count).Select(number => $"{stem}{number:00}");

    void NeedKeys(string table, string column, Func<string, string[]> keysOf) => design[table].ForEach(row => NeedKeys(row, keysOf(row[column])));

    void NeedKeys(Csv.Row row, string[] wanted)
    {
        foreach (string key in wanted)
            design.Need(keys.Contains(key), row, $"the texts lack {key}");
    }

    void CheckText(Csv.Row row)
    {
        // The first kind whose words occur in the note wins, so the order of longest matters. With
        // no match the tuple is all defaults, and a limit of 0 means no limit.
        var limit = longest.FirstOrDefault(kind => row["note"].Contains(kind.Note));
        foreach (var (language, column, _) in Tables.Languages)
        {
            string text = row[column];
            int most = language == Language.Lan_Chinese ? limit.Characters : limit.Letters;
            design.Need(text.Trim() != "", row, $"{row["key"]} is silent in {column}");
            design.Need(text.Count('{') == text.Count('}'), row, $"a brace in {column} has no partner");
            // Sets are compared, so a translation may reorder or repeat arguments but not drop or
            // add one.
            design.Need(Arguments(text).SetEquals(Arguments(row["zh"])), row, $"{column} and zh fill in different arguments");
            // Every font must have each letter. Runes keep a surrogate pair together, and control
            // characters such as a line break are skipped because they have no glyph.
            foreach (var font in fonts)
                design.Need(text.EnumerateRunes().All(letter => letter.Value < ' ' || font.ContainsGlyph(letter.Value)), row, $"a font cannot draw a letter in {column}");
            // A text with a line break is not a one-line text, so the limit does not apply to it.
            design.Need(most == 0 || text.Contains('\n') || unseen.Replace(text, "").Length <= most,
                row, $"{column} is longer than {most}, the most for a {limit.Note}");
        }
    }

    static HashSet<string> Arguments(string text) => [.. argument.Matches(text).Select(match => match.Value)];
}
