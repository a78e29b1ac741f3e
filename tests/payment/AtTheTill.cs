using Partner;

/// <summary>A game with partners, and one purchase by each of the roads that money takes.</summary>
public abstract class AtTheTill : IDisposable
{
    public enum Road { Online, Signed, Pool, Sms, Receipt, Transaction, Beta }

    protected const string PoolCall = "PP0001", ReportCall = "PP0003", StateCall = "PP0004", ListCall = "PP0005";
    /// <summary>By then a start has asked all that it asks, and heard what waited for it.</summary>
    protected const float StartSeconds = 9;

    protected Partners partners = null!;
    protected Session game = null!;
    Road road;
    (int Stock, int Charges, int Records) atStart;

    protected static HttpPaymentCtrl Till => HttpPaymentCtrl.Instance;
    protected OrderBook Book => partners.Party<OrderBook>();
    protected IosStore Ios => partners.Party<IosStore>();

    /// <summary>The call in which the phone takes the money.</summary>
    protected string PayCall => road switch
    {
        Road.Online => "Android_Huawei/pay",
        Road.Signed => "Android_Uc/pay",
        Road.Pool => "Android_Oppo/pay",
        Road.Sms => "activity/pay",
        _ => "ios/pay",
    };

    protected int Charges => AllCharges - atStart.Charges;

    int AllCharges => road switch
    {
        Road.Sms => partners.Party<Carriers>().Charged.Count,
        Road.Receipt or Road.Transaction => Ios.Purchases.Count,
        _ => Book.Orders.Values.Count(order => order.IsPaid),
    };

    /// <summary>How many times the goods of <see cref="Buy"/> have come.</summary>
    protected float Deliveries => (float)(Stock - atStart.Stock) / (SellsJewels ? 690 : Goods.Single(line => line.m_strItemId == StockedLine).m_iCount);

    const string StockedLine = "Line_0012_01";

    bool SellsJewels => road is Road.Online or Road.Signed or Road.Receipt or Road.Beta;
    int Stock => SellsJewels ? Player.m_nJewel : User.FindItem(StockedLine)?.m_nCount ?? 0;
    static int Records => Ledger.Orders.listEnd.Count + Ledger.CarrierOrders.m_ListDanji.Count;
    static List<RewardItem> Goods => ProductCollection.Contents(ProductKind.NewHand);

    public void Dispose()
    {
        game?.Dispose();
        partners?.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Open(Road by, Action? beforeBoot = null, Func<Edition, Edition>? change = null)
    {
        Dispose();
        road = by;
        partners = Partners.Start(by switch
        {
            Road.Online => "online",
            Road.Signed => "uc",
            Road.Pool or Road.Sms => "carrier",
            Road.Beta => "beta",
            _ => "ios",
        }, change);
        // A server that issues no ids leaves the carrier only its SMS.
        if (by == Road.Sms)
            partners.Always(PoolCall, Fault.Says("""{"content":{"payId":7001}}"""));
        beforeBoot?.Invoke();
        game = Session.Boot("angler", partners);
        game.Wait(3);
        game.ClosePopups();
        atStart = (Stock, 0, 0);
    }

    /// <summary>The next case in the same game, which saves a boot: all counts begin again, and the purchase is a first one.</summary>
    protected void StartOver()
    {
        game.ClosePopups();
        PersistentManager.GetContents()?.ForEach(PersistentManager.DelContent);
        UserInfo.RevertPaySign();
        Preferences.Delete(FaHuoXiTong.NewHandMark);
        Player.m_nBagSlot += Goods.Count;
        UserInfo.SaveNow();
        atStart = (Stock, AllCharges, Records);
    }

    /// <summary>With the player's hand: the jewels for 60 yuan, or where a road sells only gifts, the beginner's pack.</summary>
    protected void Buy()
    {
        if (SellsJewels)
            game.Tap(game.OpenShop<JewelValue, ViewTiny_BuyJewel>().m_packs[2].bgBtn);
        else
        {
            PackOffers.ShowNewHand(GiftStatisPlace.InGamePress);
            game.Tap(game.Popup<ViewTiny_NewHandGift>().m_btnBuy);
        }
    }

    /// <summary>Pulls the plug, and gives the next start its time.</summary>
    protected void Kill()
    {
        game.Restart(quit: false);
        game.Wait(StartSeconds);
    }

    /// <summary>Until it is deleted, no save can be written.</summary>
    protected DirectoryInfo BlockTheDisk()
    {
        game.ExpectsErrors = true;
        return Directory.CreateDirectory(UserInfo.SaveRootPath() + FileSet.Pending + ".tmp");
    }

    /// <summary>Goods, marks, the game's files and the partners' books all tell of so many purchases.</summary>
    protected void AssertSettled(int purchases)
    {
        Assert.Equal((purchases, purchases), (Charges, Deliveries));
        Assert.Equal(purchases > 0, SellsJewels ? !UserInfo._LoadDoublePay(AllJewelSign.DoubleSign_60, true, true) : Preferences.Has(FaHuoXiTong.NewHandMark));
        Assert.Equal(purchases, Records - atStart.Records);
        Assert.Null(PersistentManager.GetContents());
        Assert.Empty(Ledger.Open.receipts);
        Assert.DoesNotContain(Ios.Purchases, purchase => purchase.IsOpen);
        Assert.All(Book.Orders, order => Assert.True(order.Value.Reported > 0 && Ledger.IsDelivered(order.Key)));
    }
}
