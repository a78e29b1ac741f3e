/// <summary>The one way into the shops for energy, gold and jewels.</summary>
public class UIBuyManager : SingletonClass<UIBuyManager>
{
    /// <param name="strEventParam">For the gold shop: the depth of the panel that it must cover.</param>
    public void ShowChargeUI(BuyType eType, string? strEventParam = null)
    {
        if (eType == BuyType.Energy)
            SingleView<ViewTiny_BuyCharge>.Instance.Show();
        // SOON: Gold => ViewTiny_BuyGod.Show(strEventParam as a number, else -1), Jewel => ViewTiny_BuyJewel.Show(0)
    }
}
