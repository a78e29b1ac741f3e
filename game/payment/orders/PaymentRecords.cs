// What goes to the payment server and comes back. The fields, in their order, are the JSON.

public class ReqRes;

public class HttpReq
{
    public string code = "";
    /// <summary>A <see cref="ReqRes"/>; as an object it is written with the fields of its own class.</summary>
    public object? content;
    public int status = 1;
}

public class HttpRes<T> where T : ReqRes
{
    public T? content;
}

/// <summary>PP0001: order ids in advance, and the pay id of this installation.</summary>
public class HttpPayReq01 : ReqRes
{
    public string channelId = "";
    public int count;
    public string imei = "";
    public int payId;
    public string realImei = "";
    public int type = 1;
    public long userId;
}

public class HttpPayRes01 : ReqRes
{
    public List<string> orderIds = [];
    public int payId;
}

/// <summary>PP0003: an order has been delivered.</summary>
public class HttpPayReq03 : ReqRes
{
    public const int OnChannelsWord = 1, OnServersWord = 2;

    public int appVersion, level;
    public string orderId = "";
    public int price;
    public string productId = "";
    public int smsId, state;
}

public class HttpPayRes03 : ReqRes;

/// <summary>PP0004: how an order stands.</summary>
public class HttpPayReq04 : ReqRes
{
    public string orderId = "";
    public int payId;
}

public class HttpPayRes04 : ReqRes
{
    public const int Unsettled = 6, Paid = 7;

    public string orderId = "";
    public int state;
}

/// <summary>PP0005: the orders that are paid and not reported as delivered.</summary>
public class HttpPayReq05 : ReqRes
{
    public int payId;
}

public class HttpPayRes05 : ReqRes
{
    public List<HttpOrderInfo> orderInfos = [];
}
