/// <summary>One line of a <see cref="FailGiftData"/>.</summary>
public class FailGiftItemData
{
    public int m_iItemCnt, m_iUpGradeCnt;
    public string? m_strItemIdx;
    /// <summary>A <see cref="PropType"/>.</summary>
    public int m_typeProp;
}
