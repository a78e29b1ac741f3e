/// <summary>The one way into the shops for energy, gold and jewels.</summary>
public class UIBuyManager : SingletonClass<UIBuyManager>
{
    /// <param name="strEventParam">For the gold shop: the depth of the panel that it must cover.</param>
    public void ShowChargeUI(BuyType eType, string? strEventParam = null)
    {
        // A shop follows its toast after a moment, and the counters take a moment to slide away: who has cast meanwhile is left to fish.
        if (ViewInner_InGameAction.IsCasting)
            return;
        if (eType == BuyType.Energy)
            SingleView<ViewTiny_BuyCharge>.Instance.Show();
        else if (eType == BuyType.Gold)
            SingleView<ViewTiny_BuyGod>.Instance.Show(int.TryParse(strEventParam, out int depth) ? depth : -1);
        else if (HttpPaymentCtrl.HasStore)
            SingleView<ViewTiny_BuyJewel>.Instance.Show();
        else
            ViewTiny_LimitShop.Open();
    }
}
