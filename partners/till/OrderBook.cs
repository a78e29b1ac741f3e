using System.Text.Json;

namespace Partner;

/// <summary>The payment server and the order query. They keep one book of orders, into which the phone's stores write what they have charged.</summary>
public sealed class OrderBook : Party
{
    public const int PayId = 7001;
    const int Unsettled = 6, Paid = 7;

    static readonly Dictionary<string, string> requests = new()
    {
        ["PP0001"] = "channelId:text,count:0,imei:text,payId:0,realImei:text,type:0,userId:0",
        ["PP0003"] = "appVersion:0,level:0,orderId:text,price:0,productId:text,smsId:0,state:0",
        ["PP0004"] = "orderId:text,payId:0",
        ["PP0005"] = "payId:0",
    };

    public sealed class Order
    {
        public int Fen;
        /// <summary>Most stores pass on only the id and the price; then it is empty until the game reports.</summary>
        public string ProductId = "";
        public bool IsPaid;
        /// <summary>0 until the game has reported its delivery; then 1 on the store's word, 2 on a server's.</summary>
        public int Reported;
        public int Carrier;
    }

    public sealed class Book
    {
        public Dictionary<string, Order> Orders = [];
        public int Issued;
    }

    public Dictionary<string, Order> Orders => Partners.Memory<Book>().Orders;

    public bool IsPaid(string orderId) => Orders.GetValueOrDefault(orderId) is { IsPaid: true };

    /// <summary>The player's money is gone.</summary>
    public void Charge(string orderId, int fen, string productId = "")
    {
        Require(!Orders.ContainsKey(orderId));
        Orders[orderId] = new() { Fen = fen, ProductId = productId, IsPaid = true };
    }

    protected internal override void Open()
    {
        Partners.NameCalls("payment", call => call.Path == "androidPayment/order/api.htm"
            ? JsonSerializer.Deserialize<JsonElement>(call.Body).GetProperty("code").GetString()!
            : call.Path.Split('/')[^1]);
        On("PP0001", Issue);
        On("PP0003", TakeReport);
        On("PP0004", request => StateOf(request.GetProperty("orderId").GetString()!));
        On("PP0005", _ => new
        {
            orderInfos = Orders.Where(one => one.Value is { IsPaid: true, Reported: 0 })
                .Select(one => new { orderId = one.Key, price = one.Value.Fen, productId = one.Value.ProductId, addCash = 0 }),
        });
        Partners.NameCalls("orderQuery", call => call.Path.Split('/') is ["hwpn_single", var name, _] ? name : call.Path);
        Partners.OnWeb("orderQuery", "orderquery", Query);
    }

    void On(string code, Func<JsonElement, object> answer) => Partners.OnWeb("payment", code, call =>
    {
        var request = Shape.OfPost(call, call.Body, $"code:text content:{{{requests[code]}}} status:0").GetProperty("content");
        return JsonSerializer.Serialize(new { code, content = call.Refuses ? null : answer(request), status = call.Refuses ? 0 : 1 });
    });

    object Issue(JsonElement request) => new
    {
        orderIds = Enumerable.Range(0, request.GetProperty("count").GetInt32()).Select(_ => $"9{++Partners.Memory<Book>().Issued:00000000}").ToList(),
        payId = PayId,
    };

    // A purchase by SMS, like one of a beta build, is new to the book when it is reported.
    object TakeReport(JsonElement report)
    {
        string id = report.GetProperty("orderId").GetString()!;
        var order = Orders[id] = Orders.GetValueOrDefault(id) ?? new() { Fen = report.GetProperty("price").GetInt32() };
        order.ProductId = report.GetProperty("productId").GetString()!;
        order.Carrier = report.GetProperty("smsId").GetInt32();
        order.Reported = report.GetProperty("state").GetInt32();
        Require(order.Reported is 1 or 2);
        return new { state = 1 };
    }

    object StateOf(string orderId) => new { orderId, state = IsPaid(orderId) ? Paid + Orders[orderId].Reported : Unsettled };

    WebReply Query(WebCall call)
    {
        var asked = SignedCall.Content(call, Partners.Edition.keys.serviceSalt, "gameName orderId");
        Require(asked["gameName"] == SignedCall.GameId);
        return $$"""{"resultCode":{{(!call.Refuses && IsPaid(asked["orderId"]) ? 1 : 0)}}}""";
    }
}
