/// <summary>A jewel pack as it is shown. It costs and gives just that, also if the server changes it while it stands there.</summary>
public sealed record JewelOffer(PayData Pack, float Price, int Jewels)
{
    public string PriceText => $"¥{Price:G7}";
}
