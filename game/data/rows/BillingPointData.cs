/// <summary>A product and its pay codes in the stores that want their own.</summary>
public sealed class BillingPointData(Json.Value row)
{
    public readonly string _productId = row["productId"].str;
    public readonly string _mi = row["mi"].str;
    public readonly string _baidu = row["baidu"].str;
    public readonly string _samsung = row["samsung"].str;
}
