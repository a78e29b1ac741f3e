public class ItemRuleTests : FreshStage
{
    public ItemRuleTests() => GameData.LoadData("""
        {
        "ItemRodData":[{"t3":"rod","t14":80,"t18":100,"t16":50},{"t3":"cheap","t14":99.9,"t18":70},{"t3":"Rod_0001_01","t16":50}],
        "ItemEtcData":[{"t2":"Drink_0001_01"}],
        "UpgradeData":[{"t1":1,"t2":0.25,"t3":1},{"t1":2,"t2":0.5,"t3":1.5},{"t1":3,"t2":0.25,"t3":2},{"t1":4,"t2":0,"t3":0.5}],
        "RodOptionData":[{"t1":"D_","t2":0.125,"t3":0.5,"t4":500},{"t1":"B_","t4":300},{"t1":"R_","t2":0.125,"t4":100},{"t1":"G_","t4":50},{"t1":"X_","t4":50},{"t1":"U_","t4":50},{"t1":"M1","t4":50}]
        }
        """);

    [Theory]
    [InlineData("rod", 2, 140, 495, 825)]
    [InlineData("rod", 3, 160, 660, 1485)]
    [InlineData("cheap", 0, 99, 0, 0)]
    [InlineData("cheap", 4, 199, 116, 1155)]
    [InlineData("Rod_0001_01", 1, 0, 0, 0)]
    public void Upgrades(string id, int level, int damage, int price, int spent)
    {
        var rod = PropCommon.GetPropRod(id);
        Assert.Equal((damage, price, spent),
            (PropCommon.CalcPropUpgDMG(rod, level), PropCommon.CalcUpgMoney(rod, level, UpgradeType.Normal), PropCommon.UpgToCurrNeedMoney(rod, level)));
        Assert.Equal(price > 0, PropCommon.IsAbleUpg(id, level));
    }

    [Theory]
    [InlineData("rod", PropType.PT_Rod, true)]
    [InlineData("cheap", PropType.PT_Rod, false)]
    [InlineData("Rod_0001_01", PropType.PT_Rod, false)]
    [InlineData("Drink_0001_01", PropType.PT_Other, true)]
    public void Kinds_and_wear(string id, PropType kind, bool wears)
    {
        PropCommon.TryData(id);
        Assert.Equal((kind, wears), (PropCommon.TryType(id), PropCommon.IsXiaoHaoPin(id)));
    }

    [Theory]
    [InlineData("D_O3/B_O/", "D_O4/B_O4/")]
    [InlineData("D_C3/B_O-1/ZZO1/", "D_C4/")]
    [InlineData("D_O3", "")]
    [InlineData(null, "")]
    public void An_upgrade_rewrites_the_attributes_that_can_be_read(string? text, string upgraded) => Assert.Equal(upgraded, PropCommon.UpgradeExtraAttr(text, 4));

    [Fact]
    public void A_damage_attribute_is_a_share_of_the_base_damage()
    {
        var rod = StoreBaseItem.CreateStoreItemData("rod");
        rod.m_strPropAttr = "D_O1/R_O1/";
        var attributes = PropCommon.AnalysisExtraAttr(rod.m_strPropAttr);

        Assert.Equal(["50", "12.5%"], attributes.Select(attribute => PropCommon.DisPlayPropAttr(WenbenType.WT_ShuZhi, attribute, rod)));
        Assert.EndsWith("150", PropCommon.AttrText_RodReel(PropType.PT_Rod, rod, 1, showTotal: true));
        Assert.EndsWith("100", PropCommon.AttrText_RodReel(PropType.PT_Rod, rod, 1, showTotal: false));
    }

    [Fact]
    public void A_draw_follows_the_weights_and_repeats_no_key()
    {
        int DamageIn1000(bool gift) => Enumerable.Range(0, 1000).Count(_ => PropCommon.GetRandomRodOption(1, 0, specialManage: gift) == "D_O0/");
        Assert.InRange(DamageIn1000(gift: false), 410, 500);
        Assert.InRange(DamageIn1000(gift: true), 950, 995);
        Assert.Equal(7, PropCommon.GetSafeOptionArr(PropCommon.GetRandomRodOption(9, 0)).Distinct().Count());
    }

    [Fact]
    public void A_refit_keeps_what_is_locked_and_changes_all_else()
    {
        for (int i = 0; i < 300; i++)
        {
            string[] entries = PropCommon.GetSafeOptionArr(PropCommon.GetPropBaptizeOption(3, "D_O2/B_O2/R_O2/", [false, true, false], 2));
            Assert.True(entries is [not "D_O2", "B_O2", not "R_O2"] && entries.Distinct().Count() == 3, string.Join('/', entries));
        }
    }
}
