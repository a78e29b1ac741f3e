/*
 * Loses a fight on purpose and checks what the loss screen advises and where its buttons lead.
 * Most cases set level, gold and bag first, because the advice is drawn from them, then follow a
 * button into the bag and look at the item shown there. The long test repeats this at each level:
 * Follow reads the advised item, TakeInHand equips it without buying, and LookAgain has the screen
 * judge anew. Each test boots its own session, but the helpers reach the game through static
 * instances, so they work only while that session runs.
 */
using static Endings;

/// <summary>Where the buttons of the loss screen lead.</summary>
public class AdviceTests
{
    static readonly BagViewItemType[] kinds = [BagViewItemType.Rod, BagViewItemType.Reel, BagViewItemType.Line];

    static ViewTiny_Bag Bag => ViewTiny_Bag.Instance;

    /// <summary>
    /// The cast relies on both enums giving rod, reel and line the same values.
    /// </summary>
    static GeneralProp InHand(BagViewItemType kind) => User.GetProp(Player.m_EquipOnEquip.UidOf((PropType)kind))!;

    /// <summary>
    /// Lines are compared by length, cut to a whole number and without regard to upgrades, the rest
    /// by damage at the given upgrade. The figures thus compare only within one kind.
    /// </summary>
    static int Worth(string id, int upgrade = 0) => PropCommon.TryData(id) switch
    {
        PropData_Line line => (int)line.m_fLen,
        var tackle => PropCommon.CalcPropUpgDMG(tackle, upgrade),
    };

    /// <summary>The player takes every advice, as long as there is one.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void At_every_level_advice_leads_to_what_is_better_and_for_sale_until_nothing_is(bool upgradesToTheTop)
    {
        // Too strong for most tackle: the words and the warm button must follow what there is.
        using var game = Session.Boot(place: MapInfo.Place4_1);
        // So much that the price never holds back an advice; level and worth alone decide.
        Player.m_nGold = 10_000_000;
        game.Lose("Fish_04_01_14");
        string weak = LocalizationFish.Get("_Lost_Weak_Advice");
        OnclickEnhance[] buttons = [Loss.btn_equip, Loss.btn_line];
        foreach (var row in GameData.ListLevel)
        {
            game.SetLevel(row.m_iLevel);
            LookAgain(game);
            // Ends when neither button is active, as FirstOrDefault then gives null. Each round
            // has to equip the advised item and judge again, or the same advice would stand
            // forever.
            while (buttons.FirstOrDefault(button => button.Node.Active) is var advice && advice != null)
            {
                // The words for weak tackle and a warm button must come together or not at all.
                Assert.Equal(Loss.m_lblAdvice.Text == weak, buttons.Any(button => button.Sprite.SpriteName == "parts/btn-x-primary"));
                TakeInHand(Follow(game, advice), upgradesToTheTop);
                LookAgain(game);
            }

            // Worth counts the upgrade in hand, so a fully upgraded old rod may rightly leave a
            // newer one unadvised. Items with m_bLinkBox are passed over.
            Assert.All(kinds, kind => Assert.DoesNotContain(ViewTiny_Bag.GetItemDataFromShop(kind), item => !item.m_bLinkBox && item.m_nLv <= row.m_iLevel
                && Worth(item.m_strPropID) > Worth(InHand(kind).m_strPropID, InHand(kind).m_nUpgrade)));
            Assert.NotEqual(weak, Loss.m_lblAdvice.Text);
            // With nothing left to advise, the warm colour moves to the button for another try.
            Assert.Equal("parts/btn-x-primary", Loss.m_btnAgain.Sprite.SpriteName);
        }
    }

    static StoreBaseItem Follow(Session game, Component advice)
    {
        game.Tap(advice);
        // The item may be set while the rows still move or the mask is on, so all of these are
        // awaited before the details are read.
        game.Until(() => UISceneManager.IsBagOrStore && Bag.goItemCache != null && !Bag.RowsAreMoving && !ViewMask.IsLock);
        var detail = Bag.m_BagItemDetailInfo;
        Assert.StartsWith(StoreInfo.strDiffPlus, detail.m_viewInnerInfo.m_lblDifferences[0].Text);
        Assert.True(detail.m_btnBuyGold.Node.Active);
        game.Escape();
        game.Until(() => OpenPopups.Top == Loss && !ViewMask.IsLock);
        // Nothing was bought; the item is returned so that the caller can compare it or put it on.
        return detail.m_data;
    }

    static void TakeInHand(StoreBaseItem bought, bool upgraded)
    {
        int top = PropCommon._GetMaxUpgradeNum(PropCommon.TryData(bought.m_strPropID));
        var item = new GeneralProp { m_strPropID = bought.m_strPropID, m_nCount = 50, m_nUpgrade = upgraded ? top : 0 };
        // Added before it is equipped, because equipping goes by the uid and looks for the item
        // among those the player owns.
        User.AddItem_Enhance(item);
        User.EquipItem(item.m_nPropUID);
    }

    /// <summary>As after a visit to the bag.</summary>
    static void LookAgain(Session game)
    {
        Loss.JudgeRefreshEquipInfo();
        game.Step(2);
    }

    /// <summary>For 3,400 gold the line gives eight times the power that a rod for 69,000 gives.</summary>
    [Fact]
    public void Who_fishes_with_twine_is_warmly_advised_a_line()
    {
        using var game = Session.Boot(place: MapInfo.Place2_3);
        game.SetLevel(18);
        Player.m_nGold = 100_000;
        // Rod and Sr are replaced but the line stays the one from the start, which makes it the
        // weak part. The gold covers either advice, so price does not explain the choice.
        foreach (string id in (string[])["Rod_0011_01", "Sr_0011_01"])
            TakeInHand(StoreBaseItem.CreateStoreItemData(id), upgraded: false);
        game.Lose("Fish_02_03_14");
        Assert.Equal(("parts/card", "parts/btn-x-primary", true), (Loss.btn_equip.Sprite.SpriteName, Loss.btn_line.Sprite.SpriteName, Loss.btn_equip.Node.Active));
    }

    [Theory]
    [InlineData(450, "Sr_0002_01")]
    [InlineData(500, "Rod_0002_01")]
    [InlineData(0, "Rod_0002_01")]
    public void What_the_purse_can_pay_is_advised_first(int gold, string advised)
    {
        using var game = Session.Boot(place: MapInfo.Place1_1);
        game.SetLevel(2);
        // At 450 the rod is still too dear and Sr_0002_01 goes first; at 500 the rod can be paid.
        // With 0 nothing can, and the rod leads again.
        Player.m_nGold = gold;
        game.Lose("Fish_01_01_01");
        Assert.Equal(advised, Follow(game, Loss.btn_equip).m_strPropID);
    }

    [Theory]
    [InlineData(0, "Sr_0002_01")]
    [InlineData(1, "Rod_0002_01")]
    public void A_worn_rod_in_the_bag_costs_its_repair(int uses, string advised)
    {
        using var game = Session.Boot(place: MapInfo.Place1_1);
        game.SetLevel(2);
        Player.m_nGold = 0;
        // With no uses left the rod needs a repair that an empty purse cannot pay, so Sr_0002_01
        // goes first. A single use left makes the rod free to put on.
        User.AddItem_Enhance(new GeneralProp { m_strPropID = "Rod_0002_01", m_nCount = uses });
        User.AddItem_Enhance(new GeneralProp { m_strPropID = "Sr_0002_01", m_nCount = 1 });
        game.Lose("Fish_01_01_01");
        game.Tap(Loss.btn_equip);
        game.Until(() => UISceneManager.IsBagOrStore && Bag.goItemCache != null);
        Assert.Equal(advised, Bag.goItemCache.m_data.m_strPropID);
    }

    [Fact]
    public void What_lies_in_the_bag_is_put_on_and_not_bought_again()
    {
        using var game = Session.Boot(place: MapInfo.Place1_1);
        game.SetLevel(11);
        User.AddItem_Enhance(new GeneralProp { m_strPropID = "Line_0005_01", m_nCount = 3 });
        game.Lose("Fish_01_01_01");
        game.Tap(Loss.btn_line);
        game.Until(() => UISceneManager.IsBagOrStore && Bag.goItemCache != null);
        // The view must be the bag and not the shop, with the owned line already chosen.
        Assert.Equal((BagViewType.Bag, "Line_0005_01"), (ViewTiny_Bag.VIEWTYPE, Bag.goItemCache.m_data.m_strPropID));
    }
}
