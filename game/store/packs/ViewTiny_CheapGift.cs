/// <summary>The thrifty pack of the carrier builds.</summary>
public class ViewTiny_CheapGift : PackPopup
{
    /// <summary>It was delivered in this run.</summary>
    public static bool m_bGiftBuy;

    public override bool IsBought => m_bGiftBuy;

    protected override bool MaySayClaim => true;

    public static void End()
    {
        m_bGiftBuy = Player.m_bGiftCheap = true;
        CloseIfOpen<ViewTiny_CheapGift>();
    }

    public void Show(GiftStatisPlace type) => Open(Packs.Cheap, type);
}
