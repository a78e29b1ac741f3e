/// <summary>The purchase of more bag slots, from the bag and from the prompt of a full one.</summary>
public static class BagExtension
{
    /// <summary>Null when the bag has its largest size.</summary>
    public static InvenExtendData? Next => GameData.GetBuySlot(Player.m_nBagSlot);

    public static int FreeSlots => Player.m_nBagSlot - Player.m_listProp.Count;

    /// <summary>A shortage shows its prompt and calls nobody back.</summary>
    public static void Buy(InvenExtendData row, Action bought) => BagTrade.Pay(
        new() { m_strTradeType = "extensionBag", m_strItemID = row.m_strID, m_iJewelPrice = row.m_iCashPrice, m_iGoldPrice = row.m_iGoldPrice },
        _ => bought());

    /// <summary>The price that the trade will take.</summary>
    public static void ShowPrice(InvenExtendData row, Sprite currency, Label price)
    {
        bool inJewels = row.m_iCashPrice > 0;
        currency.SpriteName = inJewels ? PriceTag.Jewels : PriceTag.Gold;
        PriceLabel.Write(price, inJewels ? row.m_iCashPrice : row.m_iGoldPrice, currency.SpriteName);
    }

    /// <summary>"38/35", in a warning colour once no slot is free.</summary>
    public static void ShowSpace(Label label) =>
        label.Text = $"{(FreeSlots > 0 ? "" : StoreInfo.strDiffMinus)}{Player.m_listProp.Count}/{Player.m_nBagSlot}";
}
