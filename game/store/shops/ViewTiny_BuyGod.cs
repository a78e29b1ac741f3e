/// <summary>The gold shop: jewels for gold. A lucky buy gives two or three times as much, and every plain one makes that likelier.</summary>
public class ViewTiny_BuyGod : StorePopup
{
    /// <summary>At the full price, and without luck.</summary>
    public const int GoldForJewel = _iGoldPriceUnit / Price;
    const int Depth = 50;
    const int _iGoldPriceUnit = 12000, TenBuyBonus = 36000;
    const int Price = 10, DiscountPrice = 8, DiscountPriceOfTen = 80;
    const int Plain = 1, Double = 2, Triple = 3;
    const int Ten = 10, SureLuckyBuy = 9;
    /// <summary>The dice: of a single buy, of each of ten, and for the size of the luck, where only a 1 triples.</summary>
    const int SidesOfOne = 100, SidesOfTen = 10000, SidesOfSize = 10;

    static readonly float[] CritProbability = [0.05f, 0.10f, 0.15f, 0.20f, 0.25f, 0.30f, 0.35f, 0.40f, 0.45f, 0.50f];

    public static ViewTiny_BuyGod Instance;

    public OnclickEnhance once, ten, close;
    public Label jewelCount, jewelCountTen, numLabel, amountLabel, m_lblHit;
    /// <summary>The exact sum, which the counters shorten.</summary>
    public Label m_lblOwned;
    public Node m_goDiscount_One, m_goDiscount_Ten;

    /// <summary>Plain buys since the last lucky one.</summary>
    int keyCrit;
    bool _bDisCount_One, _bDisCount_Ten;

    /// <summary>The preference that counts today's buys.</summary>
    static string key => VemuUtil.SafeDate8(VemuUtil.ServerDateTime) + "god1";

    /// <summary>What the player has, and what his jewels buy.</summary>
    public static long GoldInReach => Player.m_nGold + (long)(Player.m_nJewel / Price) * _iGoldPriceUnit;

    int jewelCountNum => _bDisCount_One ? DiscountPrice : Price;
    int PriceOfTen => _bDisCount_Ten ? DiscountPriceOfTen : jewelCountNum + (Ten - 1) * Price;

    protected override void OnCreated()
    {
        base.OnCreated();
        Instance = this;
        once.onClick = _ => OnceClick();
        ten.onClick = _ => TenClick();
        close.onClick = _ => CloseClick();
        once.SetText(LocalizationFish.Get("_Named_LandingFailInfo_Count", 1), fromLocalization: false);
        ten.SetText(LocalizationFish.Get("_Named_LandingFailInfo_Count", Ten), fromLocalization: false);
        amountLabel.Text = $"{_iGoldPriceUnit:n0}";
        string lucky = LocalizationFish.Get("_Gold_BuyHit");
        m_lblHit.Text = LocalizationFish.ELan == Language.Lan_English ? $"{lucky} 100% !!" : $"100%{lucky}!!";
    }

    /// <param name="depth">That of a panel which it must cover, or -1.</param>
    public void Show(int depth)
    {
        m_goDiscount_One.Active = _bDisCount_One = AutumnActivityData.AO(AutumnActivityData.BGold1);
        m_goDiscount_Ten.Active = _bDisCount_Ten = AutumnActivityData.AO(AutumnActivityData.BGold10);
        PriceLabel.Write(jewelCount, jewelCountNum, PriceTag.Jewels);
        PriceLabel.Write(jewelCountTen, PriceOfTen, PriceTag.Jewels);
        ShowCount();
        Appear(Math.Max(Depth, depth + 1), UI_SOUND.GoBuyGold);
        FishAdHelper.instance.ShowBanner();
    }

    public void CloseClick()
    {
        if (Leave())
            FishAdHelper.instance.HideBanner();
    }

    public override void Out()
    {
        base.Out();
        if (SingleView<ViewTiny_DailyQuest>.IsLifeOn(needRunning: true))
            ViewTiny_DailyQuest.Instance.UpdateGift();
    }

    public override void OnTinyEscape() => CloseClick();

    void OnceClick()
    {
        int luck = Roll(SidesOfOne);
        Buy(1, luck * _iGoldPriceUnit, jewelCountNum, gold =>
        {
            var prompt = SingleView<ViewTiny_promptGoldOnce>.New;
            prompt.Show();
            prompt.Init(gold, luck > Plain, luck == Triple);
        });
    }

    void TenClick()
    {
        int[] lucks = [.. Enumerable.Range(1, Ten).Select(buy => buy == SureLuckyBuy ? Double : Roll(SidesOfTen))];
        Buy(Ten, lucks.Sum() * _iGoldPriceUnit + TenBuyBonus, PriceOfTen, gold =>
        {
            var prompt = SingleView<ViewTiny_promptGold>.New;
            prompt.Show();
            // The bonus is told as one more triple.
            prompt.Init(gold, lucks.Count(luck => luck == Double), lucks.Count(luck => luck == Triple) + 1);
        });
    }

    /// <summary>How many times the plain amount one buy gives.</summary>
    int Roll(int sides)
    {
        bool lucky = Chance.Range(1, sides) / (float)sides < CritProbability[keyCrit % CritProbability.Length];
        keyCrit = lucky ? 0 : keyCrit + 1;
        return !lucky ? Plain : Chance.Range(1, SidesOfSize) == 1 ? Triple : Double;
    }

    void Buy(int buys, int gold, int price, Action<int> tell)
    {
        // What the purse cannot hold would be paid for and lost.
        if (LocalMsg.Gold + gold > LocalMsg.MostGold)
        {
            ViewTiny_Common.InstantiateSimple("_PurseFull");
            return;
        }
        MsgManager.Instance.BuyGold(gold, price, () =>
        {
            GoUtil.Money(gold, -price, $"dianjin-{buys}");
            int today = Preferences.GetInt(key) + buys;
            Preferences.Set(key, today);
            UserInfo.SaveNow("BuyGold");
            ShowCount();
            tell(gold);
            RenwuSystemManager.Instance.UpdateQuest_BuyGold(today, buys);
            AchievementInfo.RefreshAchvPlayGold(buys);
        });
    }

    void ShowCount()
    {
        numLabel.Text = LocalizationFish.Get("_Energy_BoughtToday", Preferences.GetInt(key));
        m_lblOwned.Text = LocalizationFish.Get("_Gold_Owned", Player.m_nGold);
    }
}
