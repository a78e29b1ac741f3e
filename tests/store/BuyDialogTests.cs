/*
 * Drives the trade dialog by itself, with its buttons reporting into a list, and then asks for a
 * repair that must end in a notice with the purse unchanged. Both tests use the game that the base
 * class boots and disposes.
 */
using static ViewTiny_ShopBuy;

/// <summary>The question before a trade.</summary>
public class BuyDialogTests : AtTheShops
{
    [Fact]
    public void With_two_prices_it_waits_its_turn_and_reports_each_button_but_not_the_back_key()
    {
        var dialog = ForRepair(StoreBaseItem.Owned(User.GetProp(Player.m_EquipOnEquip.m_nRodUID)!));
        dialog.VeMu_OriginalText();
        Assert.All(dialog.m_lblRepair, line => Assert.Equal("", line.Text));

        (dialog.GoldPrice, dialog.CashPrice) = (1_234_567, 12);
        dialog.BtnGroupType(BtnTypeWithGroup.Between);
        List<ButtonType> pressed = [];
        dialog.ActJudge = pressed.Add;
        // The dialog is not shown yet right after this call, so the labels are read only once
        // Popup has returned.
        dialog.specialIn();
        Assert.False(dialog.isShow);

        game.Popup<ViewTiny_ShopBuy>();
        Assert.Equal(("1,234,567", "12"), (dialog.m_lblGoldPrice.Text, dialog.m_lblCashPrice.Text));
        foreach (var button in (OnclickEnhance[])[dialog.m_btnBuyCash, dialog.m_btnBuyGold, dialog.m_btnClose])
            TapAgain(button);
        Assert.Equal([ButtonType.UseCash, ButtonType.UseGold, ButtonType.Close], pressed);
        game.Escape();
        game.Hook();
        // Still three entries, so the back key did not even report Close.
        Assert.Equal(3, pressed.Count);
    }

    [Fact]
    public void A_trade_that_cannot_be_delivered_takes_nothing_and_says_so()
    {
        var before = Purse;
        BagTrade.Repair(new StoreBaseItem(BagSlotType.Item) { m_nPropUID = 1, m_nAllPriceGoldFix = 5 }, _ => Assert.Fail("was paid"));
        Assert.Equal((LocalizationFish.Get("_BuyFail"), before), (game.Notice(), Purse));
    }
}
