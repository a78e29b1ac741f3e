/// <summary>One award in the row of a box.</summary>
public sealed class BillAwards : Component
{
    const float Thousand = 1e3f, TenThousand = 1e4f, HundredThousand = 1e5f, Million = 1e6f, HundredMillion = 1e8f;

    public Node iconGold, iconDiamond, iconBill;
    public Label lblCount;
    public Sprite bg;

    /// <summary>Up to seven digits, and never with an exponent.</summary>
    public static string Plain(float number) => $"{number:#,0.######}";

    /// <summary>
    /// Credit goes to Yuan with its fraction; other awards lose theirs, so 2.9 jewels read "x2".
    /// </summary>
    public static string Amount(int type, float num) => type == BillData.Credit ? FishBillManager.Yuan(num) : "x" + GetMoney(MathF.Truncate(num));

    /// <summary>
    /// The first arm that fits wins, so the order matters. In Chinese 250000 gives "25万", and
    /// exactly 100000000 still counts in 万, as the bound is exclusive. Elsewhere 250000 puts 250
    /// into the thousands text, and 1500000 puts 1.5 into the millions text.
    /// </summary>
    public static string GetMoney(float money) => (money, LocalizationFish.IsChinese) switch
    {
        ( < HundredThousand, _) => Plain(money),
        ( > HundredMillion, true) => Plain(money / HundredMillion) + "亿",
        (_, true) => Plain(money / TenThousand) + "万",
        ( >= Million, false) => LocalizationFish.Get("_Bill_Millions", Plain(money / Million)),
        _ => LocalizationFish.Get("_Bill_Thousands", Plain(money / Thousand)),
    };

    /// <param name="index">The type of the award.</param>
    public void SetContent(int index, float num)
    {
        (iconBill.Active, iconDiamond.Active, iconGold.Active) = (index == BillData.Credit, index == BillData.Jewels, index == BillData.Gold);
        // Sprites are numbered against the types: type 1 takes "ic3", type 3 takes "ic1".
        bg.SpriteName = $"ic{4 - index}";
        lblCount.Text = Amount(index, num);
    }
}
