/// <summary>
/// Checks that JSONObject reads loosely written text, prints it again and converts values on
/// request. Small slips are forgiven, but a text that breaks off is an error, so a file cut short
/// is not taken for a whole one.
/// </summary>
public class JsonTests
{
    /// <summary>
    /// Numbers keep their spelling, as 1.50 does. Trailing commas and text after the end are
    /// ignored. A repeated key keeps its first place but takes the last value, and a missing colon
    /// ends the reading with what came before.
    /// </summary>
    [Theory]
    [InlineData("""{"a":1.50,"b":[true,"x",{}],"c":[]}""", """{"a":1.50,"b":[true,"x",{}],"c":[]}""")]
    [InlineData(""" { "a" : [ 1 , 2 , ] , } and more""", """{"a":[1,2]}""")]
    [InlineData("""{"a":1,"b":2,"a":3}""", """{"a":3,"b":2}""")]
    [InlineData("""{"a":1,"b" 2,"c":3}""", """{"a":1}""")]
    [InlineData("12", "")]
    public void A_text_reads_and_prints_again(string text, string printed) => Assert.Equal(printed, new JSONObject(text).ToString());

    [Fact]
    public void A_file_cut_anywhere_is_an_error()
    {
        const string whole = """{"name":"a\"b","bag":[{"n":12},{"n":3}],"gold":100}""";
        // The loop stops one short of the full length, so it tries each true beginning, the empty
        // text included.
        for (int length = 0; length < whole.Length; length++)
            Assert.Throws<FormatException>(() => new JSONObject(whole[..length]));
    }

    /// <summary>
    /// Whole numbers are cut, not rounded, and capped at int.MaxValue. Null reads as empty text and
    /// 0, yet as true.
    /// </summary>
    [Theory]
    [InlineData("12.7", "12.7", 12, 12.7f, true)]
    [InlineData("\"-3\"", "-3", -3, -3f, true)]
    [InlineData("0", "0", 0, 0f, false)]
    [InlineData("null", "", 0, 0f, true)]
    [InlineData("False", "False", 0, 0f, false)]
    [InlineData("\"1,500\"", "1,500", 1500, 1500f, true)]
    [InlineData("1e20", "1e20", int.MaxValue, 1e20f, true)]
    [InlineData("[7]", "", 0, 0f, false)]
    [InlineData("\"a\\r\\n\\q\\u9C7C\"", "a\n\\q鱼", 0, 0f, true)]
    public void Readers_forgive(string value, string text, int whole, float number, bool flag)
    {
        var node = new JSONObject($"{{\"v\":{value}}}")["v"];
        Assert.Equal((text, whole, number, flag), (node.str, node.i, node.f, node.b));
        Assert.Equal((text, text, whole, whole, number, number, flag, flag), (node.safeStr, node.asString, node.safeInt, node.asInt, node.safeFloat, node.asFloat, node.safeBool, node.asBool));
        Assert.Equal((node.l, node.n), (node.safeLong, node.safeDouble));
        Assert.Equal(VemuUtil.DefaultDate, node["missing"].safeDate);
    }

    [Fact]
    public void Values_are_written_in_the_form_of_the_save_files_and_come_back()
    {
        // Quote, backslash, line break and a character of two UTF-16 units each need escaping or
        // special care.
        const string name = "\"渔\\夫\"\n🐟";
        var record = new JSONObject();
        record.SetField("f", 12.3f);
        record.SetField("small", 0.00001);
        record.SetField("when", new DateTime(2026, 3, 4, 15, 6, 7));
        record.SetField("name", name);

        // A float is written through its double value, hence the extra digits after 12.3.
        Assert.StartsWith("""{"f":12.3000001907349,"small":1E-05,"when":"2026/03/04 15:06:07","name":"\"\u6e14\\""", record.ToString());
        foreach (var read in new JSONObject[] { new(record.ToString()), new(record.ToStringFormat()) })
            Assert.Equal((12.3f, new DateTime(2026, 3, 4, 15, 6, 7), name), (read["f"].f, read["when"].safeDate, read["name"].str));
    }
}
