/// <summary>What the server has said about the offers after a lost fish, and about how long coupons last.</summary>
public sealed class ActivityInfo : SingletonClass<ActivityInfo>
{
    /// <summary>For the levels below 31, and from there on.</summary>
    public FailGiftData m_dataGift16 = new(), m_dataGift31 = new();
    public readonly List<CouponVailed> m_listCouponVailed = [];
    public List<DataOfLimitShopItem> m_listDataOfItem = [];

    static string Path => UserInfo.SaveRootPath() + "LimitShopData.wtf";

    /// <summary>A file that is missing or unreadable changes nothing.</summary>
    public void ReadLimitShopData() => m_listDataOfItem = RecordJson.Read<List<DataOfLimitShopItem>>(SafeFile.Read(Path)) ?? m_listDataOfItem;

    public void SaveLimitShopData(string content) => SafeFile.Write(Path, content);
}

public sealed class DataOfLimitShopItem
{
    public string m_strItemIdx = "", m_strItemAttr = "";
    public bool m_bBuyOver;
}

public sealed class CouponVailed
{
    public string CouponID = "";
    /// <summary>In days.</summary>
    public int ValidTime;
}
