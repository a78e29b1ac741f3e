/// <summary>The one place where paid goods are given. Whoever calls it has seen to it that he does so once.</summary>
public sealed partial class FaHuoXiTong : SingletonComponent<FaHuoXiTong>
{
    public const string CodeReason = "CDKReward";
    const int HighestRewardLevel = 30;

    /// <summary>One product on its way to the player.</summary>
    /// <param name="IsLate">A make-up, which opens no dialog.</param>
    sealed record Parcel(string Id, ProductKind Kind, List<RewardItem> Goods, bool IsLate);

    public void LoadPayData()
    {
        ProductCollection.InitDanji(ProductCollection.CarrierIds);
        ProductCollection.InitOnline(ProductCollection.OnlineIds);
    }

    /// <summary>Delivers at once.</summary>
    /// <param name="order">It knows the price and what the shop has shown, also after a restart. None only in a trial.</param>
    /// <returns>Whether it could.</returns>
    public bool DanjiFahuo(string productId, bool isBuDan, HttpOrderInfo? order = null) => Deliver(productId, isBuDan, paid: true, order);

    /// <summary>Delivers an order, and marks it in the same save.</summary>
    /// <inheritdoc cref="DanjiFahuo"/>
    public bool DeliverMarked(HttpOrderInfo order, bool isBuDan)
    {
        bool given = false;
        Ledger.AsOne(() =>
        {
            given = DanjiFahuo(order.productId, isBuDan, order);
            if (given)
                Ledger.MarkDelivered(order.orderId);
        });
        return given;
    }

    /// <summary>Delivers as a routine, which ends in its first step.</summary>
    /// <param name="paid">False for the pack of a gift code: it counts as no payment.</param>
    public Steps GivePayResult(string productId, string? orderId = null, bool isBuDan = false, bool paid = true)
    {
        Deliver(productId, isBuDan, paid, null);
        yield break;
    }

    public Steps GivePayResult_Ios(string productId) => GivePayResult(productId);

    /// <summary>
    /// Gives the prizes of codes and draws, without a dialog. The count of a rod or reel is its upgrade, from 1.
    /// What they have cost is spent, so they are saved at once.
    /// </summary>
    public void GetRewardItem(List<exchangeitem> items)
    {
        using var trade = UserInfo.OneTrade();
        items.ForEach(Give);
        UserInfo.SaveNow(CodeReason);
        ShowInBag(items.Select(line => line.id));
    }

    public static bool CanGive(exchangeitem line) => line is { id: var id, total: > 0 }
        && (IsChestKey(id) || GameData.IsExp(id) || GameData.IsEnergy(id) || GameData.IsGold(id) || GameData.IsCash(id) || IsTackle(id));

    bool Deliver(string productId, bool isBuDan, bool paid, HttpOrderInfo? order)
    {
        string id = ProductCollection.WithoutPrefix(productId);
        var promise = Ledger.Open.promises.GetValueOrDefault(order?.orderId ?? "") ?? Promise.Of(id);
        CloseWaitService();
        HttpPaymentCtrl.bFahuoSuccess = false;
        if (!ProductCollection.CanDeliver(id, promise))
        {
            Journal.Write("发货 . productId wei kong" + id, Severity.Warning);
            return false;
        }
        Ledger.AsOne(() =>
        {
            var parcel = Pack(id, isBuDan, promise, order?.addCash ?? 0);
            // The goods go first: no screen that fails can keep them back.
            S_Reward.Judge(parcel.Goods);
            HttpPaymentCtrl.bFahuoSuccess = true;
            Journal.Guard(() => Conclude(parcel));
            Report(parcel, paid, order);
        });
        if (DebugSwitch.PayLog)
            Journal.Write("发货. productId:" + id);
        return HttpPaymentCtrl.bFahuoSuccess;
    }

    static Parcel Pack(string id, bool isLate, Promise promise, int promisedJewels)
    {
        List<exchangeitem> exchanges;
        List<RewardItem> goods;
        if (BetaMode.SDKMode == eSDKMode.C_IOS)
            AppleTrade.ParsePaymentInfo_Ios(id, promise, out exchanges, out goods);
        else
            ProductCollection.ParsePaymentInfo(id, promise, out exchanges, out goods);
        // A promotion may have ended, or not be known again, since the pack was paid for.
        if (exchanges is [var jewels] && jewels.total < promisedJewels)
        {
            goods = [Recipes.Jewels(promisedJewels)];
            if (BetaMode.SDKMode == eSDKMode.C_IOS)
                AppleTrade.EndBonus(id);
        }
        return new(id, ProductCollection.KindOf(id), goods, isLate);
    }

    static void Report(Parcel parcel, bool paid, HttpOrderInfo? order)
    {
        if (paid)
            CountPayment(parcel.Id, order is { price: > 1 } ? (float)order.price / ProductCollection.FenInAYuan : TPayMsg.TryRmb(parcel.Id));
        int Sum(string id) => parcel.Goods.Where(line => line.m_strItemId == id).Sum(line => line.m_iCount);
        var (gold, jewels) = (Sum(Recipes.GoldId), Sum(Recipes.JewelId));
        if (gold != 0 || jewels != 0)
            GoUtil.Money(gold, jewels, parcel.Goods.Count > 1 ? "RmbBuyGift" : "RmbBuyJewel");
    }

    static void CountPayment(string id, float yuan)
    {
        GoUtil.Pay(id, yuan);
        AchievementInfo.RefreshAchvPayMoney();
        if (Player.m_eFirstPayState is ViewTiny_FirstPayGift.NotPaid or ViewTiny_FirstPayGift.HeldOver)
            Player.m_eFirstPayState++;
        // Writing 0 would clear the sum.
        if (UserInfo.IsFullGiftActivity && yuan > 0)
            User.RechargeAmount = yuan;
    }

    static void Give(exchangeitem line)
    {
        var (id, count) = (line.id, line.total);
        if (!CanGive(line))
        {
            Journal.Write("奖励物品不在允许范围,GG.", Severity.Warning);
            return;
        }
        if (UserInfo.IsRodOrReel(id))
            User.AddItem_Enhance(NewRodOrReel(id, Math.Min(count, HighestRewardLevel) - 1));
        else
            S_Reward.Judge(S_Reward.Line(id, count));
        if (GameData.IsGold(id) || GameData.IsCash(id))
            GoUtil.Money(GameData.IsGold(id) ? count : 0, GameData.IsCash(id) ? count : 0, CodeReason);
    }

    /// <summary>Any text may begin as a key does.</summary>
    static bool IsChestKey(string id) =>
        GameData.IsKey(id) && LocalizationFish.IsExists(id) && (GameData.IsKey_Copper(id) || GameData.IsKey_Silver(id) || GameData.IsKey_King(id));

    static bool IsTackle(string id) =>
        UserInfo.IsRodOrReel(id) || ((PropType[])[PropType.PT_Drug, PropType.PT_Lure, PropType.PT_Line]).Any(kind => PropCommon.IsExistProp(kind, id));

    static GeneralProp NewRodOrReel(string id, int upgrade)
    {
        var row = StoreBaseItem.CreateStoreItemData(id);
        return new() { m_strPropID = id, m_nUpgrade = upgrade, m_nCount = row.m_nMaxNaiJiu, m_strAttr = PropCommon.GetRandomRodOption(row.m_nGrade, 0) };
    }
}
