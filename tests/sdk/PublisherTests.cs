/*
 * Tests how the publisher's reply switches ads on and fills the allowance of videos for each
 * purpose, and how the request for it is signed. Ask starts the store layer, adds the
 * FishAdHelper, sends the request through InitConfig and waits for the outcome. Parameters in
 * Values and faults on partners must therefore be set before Ask. Allowances then reads HasVideo
 * for each target in the order of the enum, so a place in the array stands for one target.
 */
using Partner;
using static FishAdHelper.VideoTarget;

/// <summary>The publisher's parameters, and the allowances that come of them.</summary>
public class PublisherTests : OnAPhone
{
    static FishAdHelper Ads => FishAdHelper.instance;
    static int[] Allowances => [.. Enum.GetValues<FishAdHelper.VideoTarget>().Select(Ads.HasVideo)];
    Dictionary<string, object> Values => partners.Party<ServerParameters>().Values;

    void Ask(Func<Edition, Edition>? change = null)
    {
        // The caller's change runs last and so could also replace the plug-in set here.
        Start(edition => (change ?? (same => same))(edition with { plugins = [NuSdkManager.SDK_PLUGIN.BUAD] }));
        // Start has allowed ads. Taking that back leaves it to the reply to allow them.
        NuSdkManager.isShowAd = false;
        Sdk.Node.Add<FishAdHelper>();
        BuildManager.InitConfig("", "", Sdk.sdkVersionName, "");
        Wait(16);
    }

    [Fact]
    public void The_signature_covers_the_bare_base64_and_the_secret()
    {
        // The '+' and '=' of the base64 go into the address unescaped.
        Assert.Equal("h/p?content=eyJrIjoiPj4+XCIifQ==&sign=44efa51f210e021c3760ada3de512bab", Publisher.Signed("h", "/p", "salt", Publisher.Content(("k", ">>>\""))));
        Assert.Equal("", Publisher.Signed("h", "/p", "", "{}"));
    }

    [Fact]
    public void Allowances_are_filled_by_the_first_reply_of_a_day_only()
    {
        // The fourth number belongs to SellFish and drops from 5 to 4 with the video. A second
        // reply on the same day changes nothing, although it now carries 9. After a day has been
        // added the same reply counts: the second number becomes 9 and SellFish is back at 5.
        Ask();
        Assert.Equal([1, 3, 3, 5, 1, 3, 1], Allowances);
        Ads.ShowVideo(null, SellFish);
        Wait(1.1f);
        Values["AdChargeTimes"] = 9;
        string reply = SignedCall.Envelope(System.Text.Json.JsonSerializer.Serialize(Values));
        Ads.Responeload(reply);
        Assert.Equal([1, 3, 3, 4, 1, 3, 1], Allowances);
        Clock.Now = Clock.Now.AddDays(1);
        Ads.Responeload(reply);
        Assert.Equal([1, 9, 3, 5, 1, 3, 1], Allowances);
    }

    /// <summary>
    /// A row without a value is a whole fault for partners to obey; a row with one names the
    /// parameter that gets this value.
    /// </summary>
    [Theory]
    [InlineData("getServerParameter refuse")]
    [InlineData("getServerParameter silent")]
    [InlineData("getServerParameter cut")]
    [InlineData("getServerParameter twice")]
    [InlineData("getServerParameter status 500")]
    [InlineData("getServerParameter says <html>")]
    [InlineData("getServerParameter says {\"result\":\"1\",\"content\":\"???\"}")]
    [InlineData("isTapAd", 2)]
    [InlineData("AdChargeCount", "20")]
    [InlineData("isOpenAntiAddiction", 1e30)]
    public void Without_a_clear_yes_there_are_no_ads(string what, object? value = null)
    {
        if (value == null)
            Assert.True(partners.Obey(what));
        else
            Values[what] = value;
        Ask();
        Assert.All(Allowances, left => Assert.Equal(0, left));
        Assert.Equal("", CallsOf(Ads.ShowBanner));
        // Doubt works in opposite directions: it turns the ads off but leaves the protection
        // against addiction on.
        Assert.True(NuSdkManager.useAntiAddiction);
    }

    /// <summary>
    /// With debug, 1 gives 1000 videos even though isTapAd is 0. Without debug, overrideShowAd 0 is
    /// ignored and isTapAd 1 gives the usual 3.
    /// </summary>
    [Theory]
    [InlineData(true, 0, 0, 0)]
    [InlineData(true, 1, 0, 1000)]
    [InlineData(false, 0, 1, 3)]
    public void Only_a_debug_build_overrides_the_switch(bool debug, int overrideShowAd, int isTapAd, int left)
    {
        Values["isTapAd"] = isTapAd;
        Ask(edition => edition with { debug = debug, overrideShowAd = overrideShowAd });
        Assert.Equal(left, Ads.HasVideo(Charge));
    }

    [Fact]
    public void Without_the_salt_nothing_is_sent()
    {
        Ask(edition => edition with { keys = new() });
        // The missing key must stop the request itself, so the check is on what the web heard and
        // not on the allowances.
        Assert.DoesNotContain(partners.Heard, call => call.Door == Door.Web);
    }
}
