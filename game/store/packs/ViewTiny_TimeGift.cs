/// <summary>A twin of the lucky packs' pop-up, with marks of its own.</summary>
public class ViewTiny_TimeGift : ViewTiny_ViruZizoGift
{
    public static new bool bFromCallBoard, bBuySuccess;

    protected override ref bool FromBoard => ref bFromCallBoard;
    protected override ref bool Bought => ref bBuySuccess;

    public static new void End(out bool IsFromCallBoard, string Paytype = "")
    {
        (bBuySuccess, IsFromCallBoard) = (true, bFromCallBoard);
        Delivered();
    }
}
