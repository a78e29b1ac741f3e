/// <summary>An order as it is delivered.</summary>
public class HttpOrderInfo
{
    const int Fields = 4;

    public string orderId = "";
    /// <summary>In fen.</summary>
    public int price;
    public string productId = "";
    /// <summary>The jewels that the shop has promised.</summary>
    public int addCash;

    public static HttpOrderInfo Of(PayAttr order) =>
        new() { orderId = order.strOrderId, price = order.price, productId = order.strProductId, addCash = order.m_nAddCash };

    /// <summary>An id from outside must not be able to break the line in which it is kept.</summary>
    public static bool IsSoundId(string id) => id != "" && !id.Any(c => c == '|' || char.IsControl(c));

    /// <summary>Null for a line that is broken.</summary>
    public static HttpOrderInfo? FromLine(string line) =>
        line.Split('|') is { Length: Fields } field && int.TryParse(field[1], out int price) && int.TryParse(field[3], out int addCash)
            ? new() { orderId = field[0], price = price, productId = field[2], addCash = addCash }
            : null;

    public string ToLine() => $"{orderId}|{price}|{productId}|{addCash}";
}
