/// <summary>
/// Pins how dates, countdowns, amounts, avatars and versions turn into text or numbers, mostly
/// through tables of input and expected result. The converters are called directly, without a
/// session. Some read or leave static state, such as the loaded language, Edition.Current or
/// bCanGoFish, so the order of calls inside a test matters.
/// </summary>
public class DateAndAmountTests : FreshStage
{
    /// <summary>
    /// Outer spaces, single digits and both separators are accepted, and the fraction of a second
    /// is dropped. Month 13, a time without a date and null give the default date instead of an
    /// exception.
    /// </summary>
    [Theory]
    [InlineData("2026-03-04 15:06:07", "2026-03-04 15:06:07")]
    [InlineData(" 2026/3/4 5:06:07.250 ", "2026-03-04 05:06:07")]
    [InlineData("2026/03/04", "2026-03-04 00:00:00")]
    [InlineData("2026-13-04", "2010-01-01 00:00:00")]
    [InlineData("12:30", "2010-01-01 00:00:00")]
    [InlineData(null, "2010-01-01 00:00:00")]
    public void What_is_no_date_becomes_the_default(string? text, string date) => Assert.Equal(date, VemuUtil.SafeDateStr(VemuUtil.StringToDate(text)));

    /// <summary>
    /// The panel shows minutes and seconds: 3909 seconds are 65:09. From the rows, it counts the
    /// hours as 60 minutes even when there are two, so 7800 seconds (02:10:00) give 70:00. Whole
    /// days are dropped: 90000 seconds are 25 hours and show one.
    /// </summary>
    [Theory]
    [InlineData(309, "05:09", "00:05:09", "00:05:09", "0509")]
    [InlineData(3909, "65:09", "01:05:09", "01:05:09", "6509")]
    [InlineData(7800, "70:00", "02:10:00", "02:10:00", "7000")]
    [InlineData(90000, "60:00", "01:00:00", "01:00:00", "6000")]
    [InlineData(-5, "00:00", "00:00:00", "", "0000")]
    public void Countdowns(int seconds, string panel, string match, string offer, string digits)
    {
        var (now, end) = (Clock.Now, Clock.Now.AddSeconds(seconds));
        Assert.Equal((panel, match, offer), (VemuUtil.TimeLock(end, now, false), VemuUtil.TimeLock(end, now, true), VemuUtil.TimeLockPayATY(end, now)));
        // A tuple is evaluated from left to right, so bCanGoFish is read after the countdown
        // calls.
        Assert.Equal((digits, seconds > 0), (string.Concat(VemuUtil.TimeLockInChose(end, now)), VemuUtil.bCanGoFish));
    }

    /// <summary>
    /// The columns follow the order zh, en, id. Chinese counts in units of 10,000 and later of 100
    /// million, cutting off the rest: 999,999 gives 99万.
    /// </summary>
    [Theory]
    [InlineData(99_999, "99,999", "99,999", "99.999")]
    [InlineData(123_456, "12万", "123,456", "123.456")]
    [InlineData(999_999, "99万", "999,999", "999.999")]
    [InlineData(1_000_000, "100万", "1.0M", "1,0jt")]
    [InlineData(100_000_000, "10000万", "100.0M", "100,0jt")]
    [InlineData(250_000_000, "2亿", "250.0M", "250,0jt")]
    public void Large_amounts_are_shortened_in_each_language(ulong amount, params string[] shown)
    {
        foreach (var (code, text) in new[] { "zh", "en", "id" }.Zip(shown))
        {
            Content.Load(code);
            Assert.Equal(text, VemuUtil.GetMoney(amount));
        }
    }

    /// <summary>
    /// Each first number spans 3 groups of 14 pictures, 42 in all. So f15 opens the second group,
    /// f42 is the last of the third, and f43 begins the next first number.
    /// </summary>
    [Theory]
    [InlineData("f1", "Fish_01_01_01")]
    [InlineData("f15", "Fish_01_02_01")]
    [InlineData("f42", "Fish_01_03_14")]
    [InlineData("f43", "Fish_02_01_01")]
    public void Avatars_and_their_pictures(string id, string picture) => Assert.Equal((picture, id), (VemuUtil.AvatarToUse(id), VemuUtil.AvatarToSave(picture)));

    /// <summary>
    /// Major times 1,000,000 plus minor times 1,000, plus a third part. If the name has no third
    /// part, the mode supplies it: 2.5 with C_One gives 2,005,300. Four parts or a word give 0.
    /// </summary>
    [Theory]
    [InlineData("2.5", eSDKMode.C_One, 2_005_300)]
    [InlineData("2.5", eSDKMode.C_IOS, 2_005_900)]
    [InlineData("2.5", eSDKMode.A_MergeOne, 2_005_101)]
    [InlineData("2.5", eSDKMode.A_MergeAll, 2_005_700)]
    [InlineData("2.5", eSDKMode.A_MergeOnly3, 2_005_400)]
    [InlineData("2.5", eSDKMode.A_Only4, 2_005_500)]
    [InlineData("2.5", eSDKMode.A_MergeOnly4, 2_005_600)]
    [InlineData("12.5.7", eSDKMode.C_IOS, 12_005_007)]
    [InlineData("1.2.3.4", eSDKMode.C_One, 0)]
    [InlineData("1.beta", eSDKMode.C_One, 0)]
    public void The_version_as_a_number(string name, eSDKMode mode, int number)
    {
        Edition.Current = new() { mode = mode };
        BuildManager.InitConfig("cm", "cm", name, "1");
        CheckVersion.ParseVersion(name);
        Assert.Equal(number, CheckVersion.ApkVersion);
    }

    [Fact]
    public void A_loop_climbs_falls_and_tells_when_it_is_back()
    {
        List<float> values = [];
        int loops = 0;
        var loop = new LoopAnimation(2);
        loop.SetAni(values.Add, () => loops++);
        loop.Play();
        // Each round moves the value by 0.25: four up to 1, four down to 0, and the ninth opens
        // the next loop. The callback has run once by then.
        for (int i = 0; i < 9; i++)
        {
            Stage.Step(30);
            loop.Step();
        }
        Assert.Equal([0.25f, 0.5f, 0.75f, 1, 0.75f, 0.5f, 0.25f, 0, 0.25f], values);
        Assert.Equal(1, loops);

        loop.SetAni(values.Add);
        loop.Stop();
        // A stopped loop reports nothing, so the count stays at 9.
        loop.Step();
        loop.Reset();
        Assert.Equal((9, 0, 1), (values.Count, loop.Value, LoopAnimation.Empty.Max));
    }
}
