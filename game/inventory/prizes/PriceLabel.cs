/// <summary>A price in a label: red for as long as the purse does not hold it, also when the purse changes while it is shown.</summary>
public sealed class PriceLabel : Component
{
    const string RedOnPaper = "[B8321F]", End = "[-]";

    Label label;
    Func<string, string>? sentence;
    string currency = "", written = "";
    int amount;
    bool tooDear;

    // Only letters on paper go without an outline.
    string Warning => label.OutlineWidth > 0 ? StoreInfo.strDiffMinus : RedOnPaper;
    bool IsTooDear => amount > Held(currency);
    /// <summary>The label may say something else by now.</summary>
    bool IsShown => label.Text == written;

    /// <summary>False where it is free.</summary>
    public bool AsksForPayment => amount > 0 && IsShown;

    /// <param name="currency">Its sprite.</param>
    public static int Held(string currency) => currency switch
    {
        PriceTag.Jewels => Player.m_nJewel,
        PriceTag.Points => Player.championshapesIntegral,
        GameData.CopperKey => Player.m_iBoxKey_Copper,
        GameData.SilverKey => Player.m_iBoxKey_Silver,
        GameData.KingKey => Player.m_iBoxKey_King,
        _ => Player.m_nGold,
    };

    /// <param name="currency">Its sprite.</param>
    /// <param name="sentence">What is said around it.</param>
    public static void Write(Label label, int amount, string currency, Func<string, string>? sentence = null)
    {
        var price = label.Node.GetOrAdd<PriceLabel>();
        (price.label, price.amount, price.currency, price.sentence) = (label, amount, currency, sentence);
        price.Write();
    }

    protected override void OnLate()
    {
        if (tooDear != IsTooDear && IsShown)
            Write();
    }

    void Write()
    {
        tooDear = IsTooDear;
        string price = amount > 0 || sentence != null ? LocalizationFish.GetRealCurrency(amount) : LocalizationFish.Get("_Free");
        if (tooDear)
            price = Warning + price + End;
        label.Text = written = sentence?.Invoke(price) ?? price;
    }
}
