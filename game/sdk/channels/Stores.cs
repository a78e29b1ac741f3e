// The stores, one a row: which methods their handlers have, and what they want to know of an order.

public sealed class Default_Android() : Sdk_Channel_Android("Default");

/// <summary>
/// Price goes out in fen. Because an exit method is named, Exit answers true even when the
/// handler's call fails.
/// </summary>
public sealed class Oppo_Android() : Sdk_Channel_Android("Oppo", login: "doLogin", exit: "doExit", age: "getPlayerAge",
    pay: ("pay", o => [o.price, o.productId, o.description, o.productName]));

public sealed class Vivo_Android() : Sdk_Channel_Android("Vivo", login: "doLogin", exit: "doExit", age: "getPlayerAge",
    pay: ("pay", o => [o.price, o.productId, o.description, o.productName]));

/// <summary>
/// At least 100 fen goes to the handler: an order of 1 fen is sent as 100, one of 600 as 600. The
/// waiting order is not changed, so PaySuccess still answers its own _price.
/// </summary>
public sealed class Mi_Android() : Sdk_Channel_Android("Mi", login: "login", exit: "doExit", age: "getPlayerAge",
    pay: ("pay", o => [Math.Max(o.price, 100), o.productId, o.description, o.productName]));

/// <summary>
/// With no exit method, Exit answers false and the asking is left to the caller. With no age method
/// nothing is asked, and SetDefaultAge settles the age as unknown.
/// </summary>
public sealed class Taptap_Android() : Sdk_Channel_Android("Taptap", login: "login",
    pay: ("pay", o => [o.price, o.productId, o.description, o.productName]));

public sealed class Hykb_Android() : Sdk_Channel_Android("Hykb",
    pay: ("pay", o => [o.price, o.productId, o.description, o.productName]));

public sealed class Tencent_Android() : Sdk_Channel_Android("Tencent",
    pay: ("pay", o => [o.price, o.productId, o.description, o.productName]));

public sealed class M4399_Android() : Sdk_Channel_Android("M4399", exit: "doExit", age: "getPlayerAge",
    pay: ("pay", o => [o.price, o.productId, o.description, o.productName]));

/// <summary>
/// The fifth argument is needed because productId is the id of the order; goodsId names the
/// product.
/// </summary>
public sealed class Qihoo_Android() : Sdk_Channel_Android("Qihoo", login: "doLogin", exit: "doExit", age: "getPlayerAge",
    pay: ("pay", o => [o.price, o.productId, o.description, o.productName, o.goodsId]));

/// <summary>
/// The price goes as text in yuan, "6.00" for 600 fen, and the name comes before the id.
/// </summary>
public sealed class Huawei_Android() : Sdk_Channel_Android("Huawei", login: "doLogin", age: "getPlayerAge",
    pay: ("sdkPay", o => [o.YuanText, o.productName, o.description, o.productId]))
{
    public override void Login()
    {
        base.Login();
        CallJavaMethod("SetNeedLimitTime", NuSdkManager.useAntiAddiction ? 1 : 0);
    }
}

/// <summary>It takes no orders, so none ever waits.</summary>
public sealed class GooglePlay_Android() : Sdk_Channel_Android("GooglePlay")
{
    /// <summary>
    /// The inherited Pay would enter the order and fail it at once, since no method is named.
    /// </summary>
    public override void Pay(PayInfo info) { }
}

/// <summary>On iOS purchases take a road of their own.</summary>
public sealed class IosPay : SdkBase_Channel
{
    public override string paramName => "iOS/IosPay";

    public override void OnInit() { }
}
