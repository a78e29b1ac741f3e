// The road of a pack for money. It ends at the payment service; the pack stays open until the delivery closes it.
public abstract partial class PackPopup
{
    bool bCanDanji;

    /// <summary>What a tap on its button orders.</summary>
    public TPayMsg MakeOrder() => new() { m_strProductDesc = Description, m_iBuyRMB = shownPrice, m_nPayType = Route.Index, m_strProductId = Route.Product() };

    /// <summary>What the channel shows to the buyer. Titles in plain Chinese go out as they stand.</summary>
    protected virtual string Description => Pack.Title.StartsWith('_') ? LocalizationFish.Get(Pack.Title) : Pack.Title;

    /// <summary>The statistics leave out a pack that prefers the carrier, wherever it will not be sold online.</summary>
    protected bool IsCounted => !Pack.PrefersCarrier || !bCanDanji && !IsIos;

    Pack.Route Route => (Pack.Online, Pack.Carrier, Pack.Ios) switch
    {
        (_, _, { } ios) when IsIos => ios,
        ({ } online, { } carrier, _) => GoesByCarrier ? carrier : online,
        var (online, carrier, _) => online ?? carrier!,
    };

    /// <summary>The two packs that developers can try without a phone.</summary>
    IosPayType? Trial => !BuildManager.IsEditor() ? null : Pack == Packs.NewHand ? IosPayType.ChaoJi_6 : Pack == Packs.Experience ? IosPayType.TiYanGift : null;

    bool GoesByCarrier => BetaMode.SDKMode == eSDKMode.A_MergeOnly4 ? !Pack.LacksCarrierCode && !User.SwitchSmsAndOnline() : bCanDanji;

    static bool CanGoByCarrier(Pack pack) => !pack.LacksCarrierCode && (pack.PrefersCarrier
        ? SinglePay.Instance.IsOnlyDanjiPay || SinglePay.Instance.IsCanDanjiPay && !SinglePay.Instance.IsUc
            || BetaMode.SDKMode is eSDKMode.A_MergeOnly3 or eSDKMode.A_Only4
        : SinglePay.Instance.IsCanDanjiPay);

    void BuyForMoney()
    {
        var (route, order) = (Route, MakeOrder());
        bool counts = Pack.CountsAttempts;
        if (route == Pack.Online)
            HttpPaymentCtrl.Instance.Pay(order, PlaceType.ToString());
        else if (route == Pack.Carrier)
        {
            HttpPaymentCtrl.Instance.DanjiPay(order);
            counts &= !Pack.PrefersCarrier;
        }
        else
        {
            PayOnIos(order);
            counts = Pack == Packs.ViruZizo;
        }
        if (counts)
            Report(order.m_strProductId, Attempted);
    }

    void PayOnIos(TPayMsg order)
    {
        if (Trial is { } type)
            AppleTrade.Instance.PayResult_Test(type);
        if (BuildManager.OnPlatform() == PlayPlatform.IOS)
            IOSSDK.Buy(order, inTransaction: !Pack.ByIosTable);
    }
}
