/// <summary>What the pop-up of a single item tells.</summary>
public class PrizeTests : IDisposable
{
    /// <summary>
    /// xUnit builds a new instance for each test case, so every case gets its own session, and
    /// Dispose ends it.
    /// </summary>
    readonly Session game = Session.Boot("rich");

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Opens the pop-up for a count of 7, copies its texts into an array and closes it before
    /// returning, so nothing is read from a closed view. Empty labels are dropped, so indexes into
    /// Lines count filled lines, not label positions.
    /// </summary>
    static (string Name, string[] Lines) Describe(string id, ItemShow mode, string attr = "")
    {
        var view = SingleView<ViewTiny_ItemShow>.New;
        view.Init(id, 7, 0, attr, mode);
        var told = (view.m_lblItemName.Text, view.m_viewItemInfo.m_lblArr.Select(line => line.Text).Where(text => text != "").ToArray());
        view.Suicide();
        return told;
    }

    [Theory]
    [InlineData(ItemShow.Nil, false, "")]
    [InlineData(ItemShow.Bag, false, "")]
    [InlineData(ItemShow.Shop, true, "")]
    [InlineData(ItemShow.SpecialChest, true, "")]
    [InlineData(ItemShow.Gift, true, "")]
    [InlineData(ItemShow.UpgGift, true, "+10 ")]
    public void A_rod_keeps_its_traits_to_itself_until_it_is_the_players(ItemShow mode, bool hides, string level)
    {
        const string rod = "Rod_0008_01";
        string traits = PropCommon.GetRandomRodOption(3, 0);
        var item = StoreBaseItem.CreateStoreItemData(rod);

        var (name, lines) = Describe(rod, mode, traits);

        Assert.Equal(level + LocalizationFish.Get(rod), name);
        // The traits are the last three lines. A hiding mode shows the placeholders 0, 1 and 2
        // there; the others show each trait of the string as formatted for this rod.
        Assert.Equal(hides ? Enumerable.Range(0, 3).Select(i => "· " + ItemLines.HiddenOption(i))
            : PropCommon.AnalysisExtraAttr(traits).Select(trait => PropCommon.DisPlayPropAttr(WenbenType.WT_All, trait, item)), lines[^3..]);
    }

    [Fact]
    public void The_first_lines_tell_what_there_is_of_it()
    {
        Assert.Equal(LocalizationFish.Get("_Shop_Duration_Count", 7), Describe("Bait_0005_01", ItemShow.Gift).Lines[0]);
        // A chest shows the range 1~99 and ignores the 7 that Describe passes, while the gift
        // above shows that 7.
        Assert.Equal(LocalizationFish.Get("_ItemShow_Count", "1~99"), Describe("Bait_0005_01", ItemShow.SpecialChest).Lines[0]);
        Assert.Equal(LocalizationFish.Get("_CouponDiscount_Num", "8"), Describe("Coupon_refit_0001", ItemShow.Bag, "8").Lines[1]);

        Assert.Equal(LocalizationFish.Get("_Key_WishYou"), ItemLines.Description(new(BagSlotType.Item) { m_strPropID = "Key_0101_13" }));

        Player.m_nLevel = 1;
        // At player level 1, a rod that asks for more than level 1 is sure to be out of reach,
        // which brings up the level line.
        string fromChests = PropCommon.m_listPropRod.First(rod => rod is { m_bLinkChest: true, m_nGoldBuy: 0, m_nLv: > 1 }).m_strID;
        foreach (var offered in (ItemShow[])[ItemShow.Shop, ItemShow.Gift])
            Assert.Equal(ItemLines.NeedsLevel(StoreBaseItem.CreateStoreItemData(fromChests)), Describe(fromChests, offered).Lines[^1]);

        Assert.DoesNotContain(Describe("Coupon_refit_0001", ItemShow.Gift).Lines, line => line.StartsWith(StoreInfo.strDiffMinus));

        // Set after the checks above, so within this test only the two below run with it.
        TUI_WorldSphere.sm_bChallenge = true;
        Assert.Equal([LocalizationFish.Get("_CurrencyWorthOwn")], Describe("Ie_jewel_01", ItemShow.Nil).Lines);
        Assert.Equal(2, Describe("Bait_0005_01", ItemShow.Nil).Lines.Length);
    }

    [Fact]
    public void On_the_challenges_screen_a_rod_from_the_chests_promises_its_traits()
    {
        game.OpenChallenges();
        foreach (int grade in (int[])[4, 5])
        {
            string rod = PropCommon.m_listPropRod.First(rod => rod.m_bLinkChest && rod.m_nStar == grade).m_strID;
            // Placeholders count from 0, so the last line of a grade 4 rod is number 3 and that of
            // a grade 5 rod is number 4.
            Assert.Equal(ItemLines.HiddenOption(grade - 1), Describe(rod, ItemShow.Shop).Lines[^1]);
        }
    }
}
