// What the older road asks of servers, and what of their answers it reads. None of these travels in an envelope.

public class HttpOrderReqVivo : ReqRes
{
    public string notifyUrl = "";
    /// <summary>In yuan.</summary>
    public float orderAmount;
    public string orderDesc = "", orderTitle = "";
    /// <summary>The game's own id of the order.</summary>
    public string storeOrder = "";
}

public class HttpOrderResVivo : ReqRes
{
    public string orderAmount = "0";
    public int respCode;
    public string signature = "", vivoOrder = "", vivoSignature = "";
}

public class HttpLoginCheckMZReq : ReqRes
{
    public string sessionId = "", uid = "";
}

public class HttpLoginCheckMZRes : ReqRes
{
    /// <summary>"true" or "false", in any case.</summary>
    public string check = "";
}

public class HttpLoginCheckMzwReq : ReqRes
{
    public string appkey = "", token = "";
}

public class HttpLoginCheckMzwRes : ReqRes
{
    public int code;
}
