/// <summary>A product and its id in the iOS store.</summary>
public sealed class BillingPointData_Ios(Json.Value row)
{
    public readonly string _productId = row["productId"].str;
    public readonly string _productId_ios = row["productId_ios"].str;
}
