/// <summary>Sells one more cast when those of the day are used up. The price rises, up to a last one.</summary>
public class ViewTiny_ChampionshapeBuyChance : StorePopup
{
    const int Depth = 40;

    public OnclickEnhance btnSure, btnCancel;
    public Label textDesc, textTimes;

    /// <summary>Below 1: sold out.</summary>
    int buyCost;

    public static ViewTiny_ChampionshapeBuyChance Instance => SingleView<ViewTiny_ChampionshapeBuyChance>.Instance;

    protected override void OnCreated()
    {
        base.OnCreated();
        btnSure.onClick = _ => Buy();
        btnCancel.onClick = _ => Leave();
    }

    public void Show()
    {
        // The number of the purchase now on offer, from 1: after two purchases it is 3, and both
        // the price and the text go by it.
        int purchase = Player.championshapesBuyTimes + 1;
        buyCost = ChampionshapesBuyData.GetCost(purchase);
        if (buyCost < 1)
            textDesc.Text = LocalizationFish.Get("今日购买次数已用尽");
        else
            PriceLabel.Write(textDesc, buyCost, PriceTag.Jewels, price => LocalizationFish.Get("挑战次数已用尽，是否花费") + price + LocalizationFish.Get("钻石购买挑战次数？"));
        textTimes.Text = LocalizationFish.Get("当前为今日第") + purchase + LocalizationFish.Get("次购买");
        Appear(Depth);
    }

    public override void OnTinyEscape() => Leave();

    void Buy()
    {
        // Checked before leaving, so the pop-up stays open when jewels are short. With a price of
        // 50 and 30 jewels, the missing 20 are passed on.
        if (Player.m_nJewel < buyCost)
        {
            ViewTiny_Common.FastType_NotEnoughCash(buyCost - Player.m_nJewel);
            return;
        }
        // Nothing is bought when Leave returns false. When sold out, the button only closes.
        if (!Leave() || buyCost < 1)
            return;
        using var trade = UserInfo.OneTrade();
        Player.m_nJewel -= buyCost;
        // Gives a used cast back instead of raising the limit: 5 used of 5 becomes 4, and
        // CastsLeft goes from 0 to 1.
        Player.championshapeUsedTimes--;
        Player.championshapesBuyTimes++;
        UserInfo.SaveNow("ChampionshapeBuyChance");
    }
}
