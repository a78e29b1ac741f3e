/// <summary>A purchase of the iOS store on its way to the server that checks it.</summary>
/// <param name="iProductId">The key of its transaction.</param>
/// <param name="strEncode">The receipt.</param>
public sealed record IosVerifyReq(int iProductId, string strEncode, string strProductId, int iAmount)
{
    public string ToJson() => RecordJson.Write(new
    {
        status = 1,
        userId = UserInfo.SetData.IPlayerID,
        payVersion = UserInfo.SetData.m_iPayVersion,
        apkVersion = BuildManager.GetVersion(),
        amount = iAmount,
        productId = strProductId,
        encode = strEncode,
    });
}
