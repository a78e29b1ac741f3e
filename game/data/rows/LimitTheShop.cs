/// <summary>Something that the pedlar may have in his bag.</summary>
public sealed class LimitTheShop(Json.Value row)
{
    /// <summary>
    /// The group is text, whereas the level beside it is a number.
    /// </summary>
    public readonly string m_strGroup = row["t1"].str;
    public readonly int m_iLevel = row["t2"].i;
    public readonly string m_strItemIdx = row["t3"].str;
    public readonly int m_iUpGradeLev = row["t4"].i;
    public readonly string m_strAttrBute1 = row["t5"].str;
    public readonly int m_iItemCnt = row["t10"].i;
    public readonly int m_iItemType = row["t11"].i;
    public readonly int m_iItemPrice = row["t12"].i;
    public readonly float m_fWeight = row["t13"].f;

    /// <summary>
    /// Type 1 alone means cash; every other value, 0 included, gives false.
    /// </summary>
    public bool GetIsCash => m_iItemType == 1;
    /// <summary>
    /// Turns percent points into a share: a weight of 25 gives 0.25, since the float division keeps
    /// the fraction.
    /// </summary>
    public float GetWeigth => m_fWeight / 100;
}
