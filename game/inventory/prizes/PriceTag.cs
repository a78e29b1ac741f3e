/// <summary>The price on a two-line button, with a ribbon and the full price when it is lowered.</summary>
public class PriceTag : Component
{
    public const string Gold = "gold_img", Jewels = "dia_img", Points = "icons/medal";
    const float ActivityShare = 0.8f;

    public OnclickEnhance m_btn;
    public Sprite m_sprCurrency;
    public Label m_lblPrice, m_lblOriginalPrice;
    public Node m_goDiscount;

    /// <summary>What a craft costs while its activity runs. In single precision, or 1000 would come to 801.</summary>
    public static int OnActivity(int price) => (int)MathF.Ceiling(price * ActivityShare);

    /// <param name="currency">Its sprite.</param>
    public void Show(string currency, int price, int fullPrice)
    {
        m_sprCurrency.SpriteName = currency;
        PriceLabel.Write(m_lblPrice, price, currency);
        m_goDiscount.Active = price < fullPrice;
        m_lblOriginalPrice.Text = LocalizationFish.Get("_Baptize_OriginalPrice", $"{fullPrice:n0}");
    }

    public void ShowWords(string currency, string words)
    {
        m_sprCurrency.SpriteName = currency;
        m_lblPrice.Text = words;
        m_goDiscount.Active = false;
    }
}
