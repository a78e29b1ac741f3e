/// <summary>A pack of jewels. Its type is the way to pay: 0 online, 1 carrier, 2 iOS.</summary>
public sealed class PayData(Json.Value row)
{
    public readonly bool m_bHot = row["t6"].b;
    public readonly int m_iIdx = row["t1"].i;
    public int m_iJewel = row["t4"].i;
    public readonly int m_iOrginalJewel = row["t5"].i;
    /// <summary>Price in yuan.</summary>
    public float m_iRMB = row["t3"].f;
    public readonly int m_iType = row["t0"].i;
    public readonly string m_strId = row["t2"].str;
}
