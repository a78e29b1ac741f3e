/// <summary>What the server has said about the offers after a lost fish, and about how long coupons last.</summary>
public sealed class ActivityInfo : SingletonClass<ActivityInfo>
{
    /// <summary>For the levels below 31, and from there on.</summary>
    public FailGiftData m_dataGift16 = new(), m_dataGift31 = new();
    public readonly List<CouponVailed> m_listCouponVailed = [];
}

public sealed class CouponVailed
{
    public string CouponID = "";
    /// <summary>In days.</summary>
    public int ValidTime;
}
