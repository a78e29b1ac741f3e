/// <summary>The small cell of a pack: an item and its count.</summary>
public class ViewTiny_GiftItem : OfferCell
{
    const int TenThousand = 10000;

    /// <summary>Two places for the count: at the foot of the frame, and in its upper corner.</summary>
    public Label m_lblDurableOne, m_lblDurableTwo;

    /// <param name="tenglong">Gold and jewels are counted in whole ten thousands.</param>
    public void Init(string name, StoreBaseItem sData, bool bDurableStyleOne, bool bDurableStyleTwo, bool tenglong)
    {
        ShowItem(sData, glows: true);
        bool isMoney = sData.m_strPropID is "Ie_gold_01" or "Ie_jewel_01";
        m_lblDurableOne.Node.Active = isMoney ? !tenglong : bDurableStyleOne;
        m_lblDurableTwo.Node.Active = isMoney ? tenglong : bDurableStyleTwo && !bDurableStyleOne;
        m_lblDurableOne.Text = VemuUtil.Times(sData.m_nBuyAmount);
        m_lblDurableTwo.Text = isMoney ? sData.m_nBuyAmount / TenThousand + LocalizationFish.Get("万") : m_lblDurableOne.Text;
    }
}
