// What a chest gives and what it costs. The items are drawn here, before the trade authority is asked to take the price.
public partial class ViewTiny_Chest
{
    const int TenDraws = StandardTrade.TenDraws;
    const float DiscountShare = 0.8f;
    /// <summary>Ten draws of the king chest hold at least one rod or reel of this grade or above.</summary>
    const int PromisedGrade = 4;

    /// <summary>Discounts that the view file may switch on: "Gold" is the king chest.</summary>
    public bool _bGold_One, _bGold_Ten, _bSilver_One, _bSilver_Ten;

    GachaData _CurrBoxData = null!;

    /// <summary>One draw, ten, and ten more from the list of results.</summary>
    public int iPrice1 { get; private set; }
    public int iPrice10 { get; private set; }
    public int iPrice10_Dis { get; private set; }
    /// <summary>The voucher that lowers the price of the king's ten draws; the trade uses it up.</summary>
    public PropData_Other? m_currCouponBoxData { get; private set; }

    ChestKind Chest => ChestKind.Of(m_CurrChestType);
    List<GachaItemData> m_listCurrBoxChest => _CurrBoxData.m_listItem;
    bool IsKing => m_CurrChestType == ChestType.King;
    int FullPrice1 => Chest.PaysWithKey ? _CurrBoxData.m_iKeyPrice : IsKing ? _CurrBoxData.m_iJewelPrice : _CurrBoxData.m_iGoldPrice;
    int FullPrice10 => IsKing ? _CurrBoxData.m_iJewelPriceTen : _CurrBoxData.m_iGoldPriceTen;

    /// <summary>How many more paid draws the player's level band allows. Those left over from a lower band lapse here.</summary>
    public static int ChestOpenNum(ChestType chestType)
    {
        int top = StandardTrade.OpenCounterTop, bottom = top - StandardTrade.OpensPerBand;
        switch (chestType)
        {
            case ChestType.King:
                return (Player.m_iKingChestNum = Math.Min(Player.m_iKingChestNum, top)) - bottom;
            case ChestType.Silver:
                return (Player.m_iSilverChestNum = Math.Min(Player.m_iSilverChestNum, top)) - bottom;
            default:
                Journal.Write("异常的宝箱类型", Severity.Warning);
                return 0;
        }
    }

    /// <summary>One weighted pick. A single draw leaves out the best tackle; any other comes from the luck pool once that is due.</summary>
    public GachaItemData IFeelLucky(bool bOnlyOne)
    {
        var entries = bOnlyOne ? m_listCurrBoxChest.FindAll(entry => !Chest.ComesOnlyInTens(entry.m_strItemID))
            : Chest.Luck > _CurrBoxData.m_fPcount ? GetNewGachaList()
            : m_listCurrBoxChest;
        if (!entries.Exists(entry => entry.m_fRatio > 0))
        {
            if (bOnlyOne)
                return IFeelLucky(bOnlyOne: false);
            entries = m_listCurrBoxChest;
        }
        var pick = entries[Chance.Weighted([.. entries.Select(entry => entry.m_fRatio)])];
        Chest.Luck += pick.m_fPoint;
        return pick;
    }

    public FishingReqGacha GetNewReq()
    {
        var draw = RequestFor(IFeelLucky(bOnlyOne: true));
        _ = (m_CurrChestType, Chest.PaysWithKey) switch
        {
            (ChestType.King, true) => draw.m_iJewelKeyPrice = iPrice1,
            (ChestType.King, false) => draw.m_iCashPrice = iPrice1,
            (ChestType.Silver, true) => draw.m_iGoldKeyPrice = iPrice1,
            (ChestType.Silver, false) => draw.m_iGoldPrice = iPrice1,
            _ => draw.m_iCopperKeyPrice = iPrice1,
        };
        return draw;
    }

    /// <summary>One of the king chest's ten draws. Each of them carries the whole price.</summary>
    public FishingReqGacha GetNewReq_ForKing10(int price)
    {
        var draw = RequestFor(IFeelLucky(bOnlyOne: false));
        draw.m_iCashPrice = price;
        return draw;
    }

    /// <inheritdoc cref="GetNewReq_ForKing10"/>
    public FishingReqGacha GetNewReq_ForSilver10(int price)
    {
        var draw = RequestFor(IFeelLucky(bOnlyOne: false));
        draw.m_iGoldPrice = price;
        return draw;
    }

    /// <summary>Ten draws of the chosen chest. Among those of the king there is always a good rod or reel.</summary>
    public FishingReqGacha[] GetNewReq_Ten(int price)
    {
        if (!IsKing)
            return [.. Enumerable.Range(0, TenDraws).Select(_ => GetNewReq_ForSilver10(price))];
        var draws = Enumerable.Range(0, TenDraws).Select(_ => GetNewReq_ForKing10(price)).ToArray();
        if (draws.All(draw => TackleGrade(draw.m_strItemID) < PromisedGrade) && GetNewReq_SpecialAdd() is { } promised)
            draws[0] = promised;
        return draws;
    }

    /// <summary>The key of the chest that a request pays for, also where it pays with money.</summary>
    public static string GetOpenKeyId(FishingReqGacha request) => request switch
    {
        { m_iJewelKeyPrice: > 0 } or { m_iCashPrice: > 0 } => GameData.KingKey,
        { m_iGoldKeyPrice: > 0 } or { m_iGoldPrice: > 0 } => GameData.SilverKey,
        { m_iCopperKeyPrice: > 0 } => GameData.CopperKey,
        _ => "",
    };

    /// <summary>0 for what is neither rod nor reel.</summary>
    static int TackleGrade(string itemId) => UserInfo.IsRodOrReel(itemId) ? PropCommon.GetPropStar(itemId) : 0;

    static int Discounted(int price, bool applies = true) => applies ? (int)(price * DiscountShare) : price;

    static PropData_Other? BestVoucher() => User.DirtyData()
        .Where(held => GameEntryTime.IsGetNowTime && held.m_iCouponType == (int)CouponType.Coupon_Chest)
        .Select(held => PropCommon.GetPropOther(held.m_strCouponID))
        .MaxBy(row => row?.m_nJewelBuy);

    /// <summary>The luck pool: the entries that use luck up.</summary>
    List<GachaItemData> GetNewGachaList() => m_listCurrBoxChest.FindAll(entry => entry.m_fPoint < 0);

    /// <summary>The promised rod or reel of ten king draws.</summary>
    FishingReqGacha? GetNewReq_SpecialAdd() => IFeelLucky_Cash() is { } entry ? RequestFor(entry) : null;

    GachaItemData? IFeelLucky_Cash() =>
        Chance.OneOf(m_listCurrBoxChest.FindAll(entry => entry.m_iMaxCount == 1 && TackleGrade(entry.m_strItemID) == PromisedGrade));

    FishingReqGacha RequestFor(GachaItemData entry)
    {
        int grade = TackleGrade(entry.m_strItemID);
        return new()
        {
            m_strItemID = entry.m_strItemID,
            m_strItemAttr = PropCommon.GetRandomRodOption(grade, 0),
            m_iItemCount = grade > 0 ? StoreBaseItem.CreateStoreItemData(entry.m_strItemID).m_nBuyAmount : Chance.Range(entry.m_iMinCount, entry.m_iMaxCount),
        };
    }

    void ReckonPrices()
    {
        bool tenLowered = IsKing ? _bGold_Ten : _bSilver_Ten;
        m_currCouponBoxData = IsKing ? BestVoucher() : null;
        int voucher = m_currCouponBoxData?.m_nJewelBuy ?? 0;
        iPrice1 = Discounted(FullPrice1, !Chest.PaysWithKey && (IsKing ? _bGold_One : _bSilver_One));
        iPrice10 = Math.Max(Discounted(FullPrice10, tenLowered) - voucher, 0);
        iPrice10_Dis = IsKing ? Math.Max(Discounted(Discounted(FullPrice10), tenLowered) - voucher, 0) : iPrice10;
    }
}
