/// <summary>The offer after a lost fish, as the server has tuned it.</summary>
public class FailGiftData
{
    public int m_iNowPrice, m_iOldPrice;
    public List<FailGiftItemData>? m_listOfGiftData;
}
