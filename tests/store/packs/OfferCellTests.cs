/// <summary>How the two cells of the packs write a count, a name and a damage.</summary>
public sealed class OfferCellTests : IDisposable
{
    readonly Session game = Session.Boot("rich");

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The path is made from the type's name, so a cell class and its resource under UI/Store must
    /// be named alike.
    /// </summary>
    static T Make<T>() where T : OfferCell => Resources.Make("UI/Store/" + typeof(T).Name, UI_Root.IViewTiny).Get<T>();

    /// <summary>
    /// A hidden label counts as empty, whatever text it still holds.
    /// </summary>
    static string Shown(Label label) => label.Node.Active ? label.Text : "";

    /// <summary>
    /// Ten thousands are cut, not rounded: 35000 gives 3万 and 9999 gives 0万. In both rows that gold
    /// count stands in the second place, whatever the two flags say. The other goods need a flag to
    /// show a count.
    /// </summary>
    [Theory]
    [InlineData("Ie_gold_01", 35000, false, false, true, "", "3万")]
    [InlineData("Ie_gold_01", 9999, true, true, true, "", "0万")]
    [InlineData("Ie_jewel_01", 35000, false, true, false, "x35,000", "")]
    [InlineData("Key_0101_11", 2, false, true, true, "", "x2")]
    [InlineData("Key_0101_11", 2, true, true, false, "x2", "")]
    [InlineData("Key_0101_11", 2, false, false, false, "", "")]
    public void The_small_cell_counts_in_one_of_two_places(string id, int count, bool first, bool second, bool inTenThousands, string one, string two)
    {
        var cell = Make<ViewTiny_GiftItem>();
        cell.Init("", PackGoods.ItemOf(id, count), first, second, inTenThousands);
        Assert.Equal((one, two), (Shown(cell.m_lblDurableOne), Shown(cell.m_lblDurableTwo)));
    }

    /// <summary>
    /// Only the special ID together with the flag swaps the name for the upgrade caption; either
    /// one alone keeps the name. The bait gets its count of 3 behind the name, tackle does not.
    /// </summary>
    [Theory]
    [InlineData("Rod_0016_01", true, "", "强化 +10")]
    [InlineData("Rod_0016_01", false, "name", "")]
    [InlineData("Sr_0016_01", true, "name", "")]
    [InlineData("Bait_0011_01", true, "name x3", "")]
    public void The_wide_cell_gives_the_special_rod_a_caption_of_its_own(string id, bool special, string name, string upgrade)
    {
        var cell = Make<ViewTiny_FailChestItem>();
        cell.Init("name", PackGoods.ItemOf(id, 3, upgrade: 10), bShowDamageSp: true, showCount: true, special, bAutoGet: true);
        Assert.Equal((name, upgrade), (Shown(cell.nameLabel), cell.specialLabel.Active ? cell.m_specialUpgrade.Text : ""));
        Assert.Equal(UserInfo.IsRodOrReel(id), cell.m_spDamage.Node.Active);
    }
}
