/// <summary>The smallest pack, for beginners who have never paid.</summary>
public class ViewTiny_ExperienceGift : PackPopup
{
    public static bool bFromCallBoard;
    /// <summary>It was delivered in this run.</summary>
    public static bool bBuySuccess;

    public override bool IsBought => bBuySuccess;

    public static void End(out bool IsFromCallBoard)
    {
        bBuySuccess = true;
        IsFromCallBoard = bFromCallBoard;
        CloseIfOpen<ViewTiny_ExperienceGift>();
        Withdraw();
        User.firstInGame = false;
    }

    /// <summary>Bought or run out, it is never offered again.</summary>
    public static void Withdraw()
    {
        Player.m_GiftBuy_ExperienceGift = true;
        Player.m_strExperiencePoppingDate = "";
        PackOffers.RefreshSpot();
    }

    public void Show(GiftStatisPlace type, bool isFromCallBoard)
    {
        bFromCallBoard = isFromCallBoard;
        Open(Packs.Experience, type);
    }
}
