/// <summary>An order as a channel gets it.</summary>
public class PayAttr
{
    public int amount;
    public PayType_Online ePayType;
    public PayType_SanWang ePayTypeSanWang;
    /// <summary>In yuan, as the vivo order server has answered it.</summary>
    public float fPrice;
    /// <summary>The product's place in the channel's table of pay codes.</summary>
    public int index;
    public int m_nAddCash;
    /// <summary>In fen.</summary>
    public int price;
    public string productDescription = "", productTitle = "", strGiftPayCode = "", strOrderId = "", strProductId = "";
    public string strTransId = "", strVivoOrderId = "", strVivoSignature = "";

    public void LogIt() => Journal.Write($"PayInfo↓↓↓ \n productid:{strProductId} \n idx:{index} \n price:{price} \n desc:{productDescription} ");
}
