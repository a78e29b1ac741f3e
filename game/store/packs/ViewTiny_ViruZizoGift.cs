/// <summary>Three packs in one pop-up: the lucky one for beginners, the captain's for jewels after that, and the festival's.</summary>
public class ViewTiny_ViruZizoGift : PackPopup
{
    public const int FestivalStyle = 1;

    public static bool bFromCallBoard;
    /// <summary>One of the first two was bought in this run.</summary>
    public static bool bBuySuccess;

    /// <summary>After actOut, and only for the first of these pop-ups in a run.</summary>
    public ActionDefault? CloseCallback;

    public override bool IsBought => Bought;

    protected override string? ShownProduct =>
        IsIos ? null : LevelBand.Pick<string?>(ProductCollection.Product_Gift_ViruZizo, ProductCollection.Product_Gift_ViruZizoTwo, null);

    /// <summary>A price below nothing would pay the buyer.</summary>
    protected override (float Old, float Now) Prices => Pack.ForJewels && Pack.Price < 0 ? (Pack.Data.Price, Pack.Data.PriceRatio) : base.Prices;

    protected virtual ref bool FromBoard => ref bFromCallBoard;
    protected virtual ref bool Bought => ref bBuySuccess;

    public static void End(out bool IsFromCallBoard, string Paytype = "")
    {
        (bBuySuccess, IsFromCallBoard) = (true, bFromCallBoard);
        Delivered();
    }

    /// <summary>Above the levels of the second pack there is nothing to show, and the opener's next step follows at once.</summary>
    public void Show(GiftStatisPlace type, bool isFromCallBorad, int style)
    {
        FromBoard = isFromCallBorad;
        if ((style == FestivalStyle ? Packs.Festival : Packs.Lucky) is { } pack)
            Open(pack, type);
        else
            PreStart.GoCoroutine(PreStart.WaitNet(PassOver, 0));
    }

    protected static void Delivered()
    {
        Player.m_bViruZizoGift = true;
        PackOffers.RefreshSpot();
        CloseIfOpen<ViewTiny_ViruZizoGift>();
        UserInfo.SaveNow("");
        User.firstInGame = false;
    }

    protected override int UpgradeOf(string itemId) => TurnsInto(PropCommon.TryType(itemId))?.m_nUpgrade ?? 0;

    protected override void Fill()
    {
        base.Fill();
        if (TurnsInto(PropType.PT_Rod) != null || TurnsInto(PropType.PT_Reel) != null)
            m_lblNote.Text = LocalizationFish.Get("_Pack_Evolves");
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        GameData.OpenViruZizoGiftTime++;
    }

    protected override void Buy()
    {
        if (Pack.ForJewels)
            BuyForJewels(new(ProductCollection.Product_Gift_ViruZizoTwo, Bought: 33, Short: 34), FromBoard, () => Bought = Player.m_bViruZizoTwoGift = true);
        else
            base.Buy();
    }

    protected override void OnClosing()
    {
        bool leadsOn = Pack != Packs.Festival && GameData.OpenViruZizoGiftTime == 1;
        base.OnClosing();
        PackOffers.RefreshSpot();
        if (UISceneManager.IsInGame && !Player.m_bViruZizoGift && User.bCanShowSessionGift)
            SpecialRepairsShow();
        if (leadsOn)
            CloseCallback?.Invoke();
    }

    /// <summary>The player's lucky rod or reel, if the pack turns it into its own. It keeps its upgrades.</summary>
    GeneralProp? TurnsInto(PropType kind) => !Recipes.Evolves(Pack.Kind, Player.m_nLevel) ? null : kind switch
    {
        PropType.PT_Rod => ViewTiny_SpecialRepairs.Owned(Packs.SpecialRod),
        PropType.PT_Reel => ViewTiny_SpecialRepairs.Owned(Packs.SpecialReel),
        _ => null,
    };

    static void SpecialRepairsShow()
    {
        if (ViewTiny_SpecialRepairs.IsSold && ViewTiny_SpecialRepairs.AnyLeft && ViewTiny_SpecialRepairs.IsPairWornOut)
            SingleView<ViewTiny_SpecialRepairs>.Instance.Show(GiftStatisPlace.CastingFailShow);
    }

    void PassOver()
    {
        Suicide();
        base.OnClosing();
    }
}
