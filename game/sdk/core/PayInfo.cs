/// <summary>An order as the store layer sees it. A value: every hand-over keeps its own copy.</summary>
public struct PayInfo
{
    public const int Paid = 0, Failed = 1, Cancelled = 2;

    public int amount;
    /// <summary>The catalogue's price in fen.</summary>
    public int _price;
    public string description, productName;
    /// <summary>The id of the order, not of the product: that is goodsId.</summary>
    public string productId;
    public string goodsId;
    /// <summary>Gets the state and the id of the order.</summary>
    public Action<int, string>? callBack;

    /// <summary>What is charged, in fen: a single one while payments are being tried out.</summary>
    public int price
    {
        readonly get => NuSdkManager.Instance.isDebug && NuSdkManager.Instance.payCent ? 1 : _price;
        set => _price = value;
    }

    public readonly float Yuan => InYuan(price);
    /// <summary>With two decimals: "6.00".</summary>
    public readonly string YuanText => (price / 100m).ToString("0.00", System.Globalization.CultureInfo.InvariantCulture);

    public static float InYuan(int fen) => fen / 100f;
}
