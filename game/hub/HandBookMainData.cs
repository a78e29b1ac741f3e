/// <summary>A page of the fish book.</summary>
public sealed class HandBookMainData(Json.Value row)
{
    public readonly string m_strHandBookID = row["t1"].str;
    public readonly string m_strIconID = row["t2"].str;
    public readonly int m_iFishCount = row["t3"].i;
    public readonly int m_iOpenLevel = row["t6"].i;

    /// <summary>
    /// Empty after construction. HandBookInfo flattens the lists of all pages into one dictionary,
    /// so a fish id may stand only once in the book.
    /// </summary>
    public readonly List<HandBookSubData> m_subDataList = [];
}
