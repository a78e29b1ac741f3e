/// <summary>What the server's price list turns, and the colours of the grades.</summary>
public sealed class PriceListTests : IDisposable
{
    readonly Session game = Session.Boot("rich");

    public void Dispose() => game.Dispose();

    [Fact]
    public void An_entry_replaces_the_built_in_value_and_the_first_of_a_name_counts()
    {
        // The null case comes first, because it needs the list as booted and the later cases
        // replace it. The listed 2.1 stays as it is in the first three and in GP, while the others
        // round up to 3. The listed -1.5 becomes 0 except in SPT, which rounds up to -1, and in
        // GP, which keeps it. The second entry's 50 must never appear.
        foreach (var (listed, values) in ((float?, float[])[])[(null, [3, 2, 1, 3, 2, 1, 10, 30, 5, 0, 0]),
            (2.1f, [2.1f, 2.1f, 2.1f, 3, 3, 3, 3, 3, 3, 3, 2.1f]), (-1.5f, [0, 0, 0, 0, 0, 0, 0, 0, 0, -1, -1.5f])])
        {
            if (listed is { } price)
                User.m_ListGiftPrice = [new() { name = "x", price = price }, new() { name = "x", price = 50 }];
            float[] found = [GiftPriceData.DPCV1("x"), GiftPriceData.DPCV2("x"), GiftPriceData.DPCV3("x"),
                GiftPriceData.ACTDPCV1("x"), GiftPriceData.ACTDPCV2("x"), GiftPriceData.ACTDPCV3("x"), GiftPriceData.ACTGOLD_ADD("x"),
                GiftPriceData.FGC100("x"), GiftPriceData.FGC200("x"), GiftPriceData.SPT("x"), GiftPriceData.GP("x", bOld: false)];
            Assert.Equal(values, found);
        }
    }

    [Fact]
    public void A_grade_that_does_not_exist_looks_like_the_first()
    {
        // The boxed tuple compares by value, so two grades look alike only if all five lookups
        // agree.
        static object Look(int grade) => (StoreInfo.GradeColor(grade), StoreInfo.GradeColorOutline(grade),
            StoreInfo.GradeColorStr(grade), StoreInfo.GradeColorOnBrightStr(grade), StoreInfo.GradeSprite(grade));
        Assert.All([-1, 0, 6], grade => Assert.Equal(Look(1), Look(grade)));
        Assert.Equal(5, Enumerable.Range(1, 5).Select(Look).Distinct().Count());
    }
}
