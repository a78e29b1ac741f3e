/// <summary>The beginner's pack: the first purchase everywhere but on iOS.</summary>
public class ViewTiny_NewHandGift : PackPopup
{
    public static bool bFromCallBoard;
    /// <summary>It was delivered in this run.</summary>
    public static bool m_bGiftBuy;

    public override bool IsBought => m_bGiftBuy;

    protected override bool MaySayClaim => true;

    public static void End(out bool IsFromCallBoard)
    {
        m_bGiftBuy = Player.m_GiftBuy_FristGift = true;
        // A lost fish need not bring it up any more.
        Player.m_GiftCanPop_NewPlayerGift = false;
        IsFromCallBoard = bFromCallBoard;
        CloseIfOpen<ViewTiny_NewHandGift>();
        PackOffers.RefreshSpot();
        User.firstInGame = false;
    }

    public void Show(GiftStatisPlace type, bool isFromCallBoard)
    {
        bFromCallBoard = isFromCallBoard;
        m_goods.specialManage = true;
        if (!GivesWay(automatic: isFromCallBoard))
            Open(Packs.NewHand, type);
    }
}
