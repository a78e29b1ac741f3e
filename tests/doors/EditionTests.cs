/// <summary>
/// Checks how strictly an edition's JSON is parsed and what an edition does to the game once it
/// runs. The parsing tests call EditionFile directly. The later ones start Partners or boot a
/// Session with a named edition and read the resulting switches, folders and addresses. The last
/// test boots the same edition twice and compares what the partners heard.
/// </summary>
public class EditionTests : FreshStage
{
    /// <summary>
    /// One fault a row. The key is searched for with its quotes, so a nested one has to be reported
    /// by its whole dotted path: "params.uc", not "uc".
    /// </summary>
    [Theory]
    [InlineData("""{ }""", "name")]
    [InlineData("""{ "name": "../up" }""", "name")]
    [InlineData("""{ "name": "a", "colour": 1 }""", "colour")]
    [InlineData("""{ "name": "a", "beta": "yes" }""", "beta")]
    [InlineData("""{ "name": "a", "store": "CORNER" }""", "store")]
    [InlineData("""{ "name": "a", "mode": "C_One, A_MergeOnly4" }""", "mode")]
    [InlineData("""{ "name": "a", "version": "1.x" }""", "version")]
    [InlineData("""{ "name": "a", "params": { "uc": null } }""", "params.uc")]
    [InlineData("""{ "name": "a", "channel": null }""", "channel")]
    [InlineData("""{ "name": "a", "gmTitles": [null] }""", "gmTitles")]
    [InlineData("""{ "name": "a", "ads": { "radio": "" } }""", "ads.radio")]
    [InlineData("""{ "name": "a", "addresses": { "reg": "ftp://host/" } }""", "addresses.reg")]
    [InlineData("""{ "name": "a", "keys": { "serviceSalt": 12345 } }""", "keys.serviceSalt")]
    public void A_bad_edition_is_refused_and_its_key_named(string json, string key) =>
        Assert.Contains($"\"{key}\"", Assert.Throws<InvalidDataException>(() => EditionFile.Parse(json)).Message);

    [Fact]
    public void A_file_that_is_refused_is_named_and_no_key_is_printed()
    {
        // Nothing has been written here yet, so the first Read fails for want of the file. The
        // same path is then filled with a valid edition.
        string file = Folder + "/edition.json";
        Assert.Contains(file, Assert.Throws<InvalidDataException>(() => EditionFile.Read(file)).Message);
        File.WriteAllText(file, """{ "name": "a", "keys": { "serviceSalt": "secret" } }""");
        Assert.DoesNotContain("secret", EditionFile.Read(file).ToString());
    }

    [Fact]
    public void An_edition_sets_the_switches_and_has_a_folder_of_its_own()
    {
        // Read before the boot, because booting the edition adds "-ios" to UsualFolder.
        string own = Launch.UsualFolder;
        using var game = Session.Boot("rich", Partners.ReadyMade("ios"));
        Assert.Equal((eSDKMode.C_IOS, PlayPlatform.IOS, 30001), (BetaMode.SDKMode, BuildManager.OnPlatform(), BuildManager.GetChannelId()));
        Assert.Equal(own + "-ios", Launch.UsualFolder);
    }

    [Fact]
    public void The_partners_fill_only_what_the_edition_leaves_empty()
    {
        // The whole addresses record is replaced, so rank is set and reg is left for Partners to
        // fill with a loopback address.
        using var partners = Partners.Start("online", edition => edition with { addresses = new() { rank = "ranks.invalid" } });
        Assert.Equal("ranks.invalid", partners.Edition.addresses.rank);
        Assert.StartsWith("http://127.0.0.1:", partners.Edition.addresses.reg);
        Assert.NotEqual("", partners.Edition.keys.serviceSalt);
    }

    /// <summary>
    /// Null means refused: a line break, a foreign scheme or no text. The "://" inside a query does
    /// not count as a scheme, and a host followed directly by a query gets its slash.
    /// </summary>
    [Theory]
    [InlineData("host.invalid/a?b=c+d", "https://host.invalid/a?b=c+d")]
    [InlineData("http://host.invalid?to=http://x", "http://host.invalid/?to=http://x")]
    [InlineData("http://host.invalid/?a=\r\nHost: other", null)]
    [InlineData("javascript://host.invalid/", null)]
    [InlineData("", null)]
    public void An_address_is_secure_unless_it_says_otherwise(string text, string? expected) => Assert.Equal(expected, Address.OfRequest(text)?.OriginalString);

    [Theory]
    [InlineData("online")]
    [InlineData("uc")]
    [InlineData("carrier")]
    [InlineData("ios")]
    [InlineData("beta")]
    public void Each_ready_made_edition_reaches_the_water_with_the_same_calls_at_the_same_steps(string name)
    {
        string[] History()
        {
            // Declared before the game, so the partners are disposed after it and outlast its
            // shutdown.
            using var partners = Partners.Start(name);
            using var game = Session.Boot("rich", partners);
            game.Wait(15);
            Assert.Equal(STATE_INGAME.Ready, Session.Match);
            return [.. partners.Heard.Select(call => call.ToString())];
        }
        Assert.Equal(History(), History());
    }
}
