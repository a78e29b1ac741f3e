/// <summary>What one size of a tank costs: gold, else jewels, else nothing.</summary>
public readonly struct TankPrice(Data_Aquarium size)
{
    public bool InJewels { get; } = size.m_iGoldCount < 1;
    public int Amount { get; } = size.m_iGoldCount >= 1 ? size.m_iGoldCount : Math.Max(size.m_iCashCount, 0);

    public static string Currency(bool inJewels) => inJewels ? PriceTag.Jewels : PriceTag.Gold;

    public void Show(Label amount, Sprite currency)
    {
        currency.SpriteName = Currency(InJewels);
        PriceLabel.Write(amount, Amount, currency.SpriteName);
    }
}
