/// <summary>The grand pack, with a rod to look at: the first purchase on iOS, and at the spot.</summary>
public class ViewTiny_TyrantGift : PackPopup
{
    /// <summary>It was delivered in this run.</summary>
    public static bool m_bGiftBuy;

    public RodOnShow m_Reality;

    public static ViewTiny_TyrantGift Instance => SingleView<ViewTiny_TyrantGift>.Instance;

    public override bool IsBought => m_bGiftBuy;

    protected override bool MaySayClaim => true;

    /// <summary>
    /// The "or" joins patterns after "is", so C_One is required with each of the four pay types; in
    /// other cases the base text stands.
    /// </summary>
    protected override string Description => BetaMode.SDKMode == eSDKMode.C_One
        && SinglePay.Instance.OnlinePayType is PayType_Online.baidu or PayType_Online.qihoo or PayType_Online.oppo or PayType_Online.vivo ? "橙装礼包" : base.Description;

    public static void End(string Paytype = "")
    {
        // ViewTiny_NewHandGift.End sets the same saved flag, so the flag alone does not tell which
        // of the two packs was bought.
        m_bGiftBuy = Player.m_GiftBuy_FristGift = true;
        CloseIfOpen<ViewTiny_TyrantGift>();
    }

    public static void EndMi(string Paytype = "")
    {
        CloseIfOpen<ViewTiny_TyrantGift>();
        Player.m_GiftBuy_TyrantGift = true;
        PackOffers.RefreshSpot();
    }

    public void Show(GiftStatisPlace type, bool isopenfromcallboard)
    {
        // When the pack gives way, neither the pop-up nor the rod is shown.
        if (GivesWay(automatic: isopenfromcallboard))
            return;
        Open(Packs.Tyrant, type);
        m_Reality.Show(m_listItemData);
    }

    public void CloseIt() => Close();
}
