/// <summary>The price on a two-line button: red when the player cannot pay it, with a ribbon and the full price when it is lowered.</summary>
public class PriceTag : Component
{
    public const string Gold = "gold_img", Jewels = "dia_img";
    const float ActivityShare = 0.8f;
    const string TooDear = "[FFA08F]";

    public OnclickEnhance m_btn;
    public Sprite m_sprCurrency;
    public Label m_lblPrice, m_lblOriginalPrice;
    public Node m_goDiscount;
    public Colour shortColour;

    /// <summary>What a craft costs while its activity runs. In single precision, or 1000 would come to 801.</summary>
    public static int OnActivity(int price) => (int)MathF.Ceiling(price * ActivityShare);

    /// <summary>How a price is written wherever one can pay: red when the purse does not hold it.</summary>
    /// <param name="currency">Its sprite.</param>
    public static string Written(int price, string currency) => $"{((currency == Jewels ? Player.m_nJewel : Player.m_nGold) < price ? TooDear : "")}{LocalizationFish.GetRealCurrency(price)}";

    /// <param name="currency">Its sprite.</param>
    /// <param name="held">How much of it the player has.</param>
    public void Show(string currency, int price, int fullPrice, int held)
    {
        ShowWords(currency, $"{price:n0}");
        m_goDiscount.Active = price < fullPrice;
        m_lblOriginalPrice.Text = LocalizationFish.Get("_Baptize_OriginalPrice", $"{fullPrice:n0}");
        m_lblPrice.Colour = held < price ? shortColour : Colour.White;
    }

    public void ShowWords(string currency, string words)
    {
        m_sprCurrency.SpriteName = currency;
        m_lblPrice.Text = words;
        m_lblPrice.Colour = Colour.White;
        m_goDiscount.Active = false;
    }
}
