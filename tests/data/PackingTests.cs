using Workshop;

public class PackingTests : FreshStage
{
    [Theory]
    [InlineData("MapData.csv", "2,Map_0001_02,20,", "2,Map_0001_02,2o,", "MapData.csv:3: '2o' in t3 is no number")]
    [InlineData("LevelData.csv", "t4 damage", "t44 damage", "LevelData.csv: there is no column t4")]
    [InlineData("ItemRodData.csv", "\nRod_0016_01,", "\nRod_0001_01,", "ItemRodData.csv:3: Rod_0001_01 stands there twice")]
    [InlineData("ChipProperties.csv", "\n1,1,", "\n1,4,", "ChipProperties.csv:2: ")]
    [InlineData("MapFishData.csv", "1,Map_0001_01,Fish_01_01_01", "1,Map_0001_01,Fish_01_01_99", "MapFishData.csv:2: there is no fish Fish_01_01_99")]
    [InlineData("ChampionshipFishData.csv", "Fish_01_02_01,0.114,0.2,1,1,675,", "Fish_01_02_01,0.114,0.2,1,1,800,", "ChampionshipFishData.csv:2: at a contest a fish fights as in its own water")]
    [InlineData("AquariumData.csv", "\nAq_0001_02,14,", "\nAq_0001_02,15,", "each holds 2 more")]
    [InlineData("FishData.csv", ",Map_0001_01,0.1116,", ",0,0.1116,", "Fish_01_01_04 has a page in the book, but never bites")]
    [InlineData("FishData.csv", ",0.1428,0.154,", ",0.1428,0.21,", "Fish_01_01_04 never grows long enough for an SS")]
    [InlineData("HandBookSubData.csv", "\nFish_01_01_04,", "\nFish_72_03_01,", "Fish_01_01_04 bites, but has no page in the book")]
    [InlineData("QuestData.csv", "Q01003,1,280,", "Q01003,1,100,", "QuestData.csv:5: nobody at Map_0001_01 can do this")]
    [InlineData("QuestData.csv", "fishsize,capture,4,", "fishsize,capture,4000,", "nobody at Map_0001_03 can do this")]
    [InlineData("AchvData.csv", "Fish_03_01_13", "Fish_03_01_14", "nobody can win this")]
    [InlineData("GachaItemData.csv", ",Line_0011_01,", ",Ie_gold_01,", "a chest holds no money")]
    [InlineData("texts.csv", "\n_Confirm,", "\n_New,\U0001F41F,fish,ikan,\n_Confirm,", "a font cannot draw a letter in zh")]
    [InlineData("texts.csv", "\nRod_0001_01,", "\nRod_1,", "ItemRodData.csv:2: the texts lack Rod_0001_01")]
    [InlineData("texts.csv", "\n_Confirm,", "\n_New,好,OK,,\n_Confirm,", "_New is silent in id_lang")]
    [InlineData("texts.csv", "\n_Confirm,", "\n_New,{0}条,fish,{0} ikan,\n_Confirm,", "en and zh fill in different arguments")]
    [InlineData("PayData.csv", "0,0,jewel_29_ol", "0,6,jewel_29_ol", "for 29, 128, 6, 60, 328, 558 yuan, in this order")]
    [InlineData("PayData.csv", "jewel_6_sms,6,60", "jewel_6_sms,6,61", "a carrier pack gives the jewels of the online pack")]
    [InlineData("GiftData.csv", ",Bait_0014_01,5,", ",Ie_gold_01,5,", "would show 'Ie_gold_01' × 5 and not give it")]
    [InlineData("BillingPoint_ios.csv", "gift_super_ios,", "gift_other,", "needs one row for each product")]
    public void Content_that_breaks_a_rule_is_refused_with_file_line_and_reason(string file, string sound, string broken, string told)
    {
        foreach (string source in House.Files(Tables.Folder).Append(House.At(Tables.TextFile)))
        {
            string text = File.ReadAllText(source);
            File.WriteAllText(Path.Combine(Folder, Path.GetFileName(source)), source.EndsWith(file) ? text.Replace(sound, broken) : text);
        }
        var refusal = Assert.Throws<AggregateException>(() => Tables.Check(Folder, Path.Combine(Folder, "texts.csv")));
        Assert.Contains(refusal.InnerExceptions, error => error is ContentError && error.Message.Contains(told));
    }
}
