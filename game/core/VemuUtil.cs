/// <summary>Small things that every screen needs. Here: amounts, ids and names.</summary>
public static partial class VemuUtil
{
    const int AvatarsInRow = 14, AvatarsOnPage = 3 * AvatarsInRow;

    /// <summary>An amount short enough for the counters: 1,260, 12万, 1.2Mil.</summary>
    public static string GetMoney(ulong amount)
    {
        const ulong tenThousand = 10_000, hundredThousand = 100_000, million = 1_000_000, hundredMillion = 100_000_000;
        // In tenths of a million a small fortune would stand still for weeks.
        if (amount < (LocalizationFish.IsChinese ? hundredThousand : million))
            return $"{amount:n0}";
        if (!LocalizationFish.IsChinese)
            return LocalizationFish.Get("{0}.{1}Mil", amount / million, amount % million / (million / 10));
        return amount <= hundredMillion ? $"{amount / tenThousand}万" : $"{amount / hundredMillion}亿";
    }

    public static string GetMoneyI32(int amount) => amount < 0 ? $"{amount:n0}" : GetMoney((ulong)amount);
    public static string GetJewel(ulong amount) => GetMoney(amount);
    public static string GetJewelI32(int amount) => GetMoneyI32(amount);

    /// <summary>How many of a thing: x3, x2,300.</summary>
    public static string Times(long count) => $"x{count:n0}";

    /// <summary>Whatever of that stretch the text has.</summary>
    public static string SafeSubstring(string? text, int start, int length) =>
        text == null || start >= text.Length ? "" : text.Substring(start, Math.Min(length, text.Length - start));

    /// <summary>The picture of an avatar id: "f15" is "Fish_01_02_01". Any other id shows the first one.</summary>
    public static string AvatarToUse(string? id)
    {
        int index = id is ['f', ..] ? Math.Max(U.i2s(id[1..]) - 1, 0) : 0;
        return $"Fish_{index / AvatarsOnPage + 1:00}_{index % AvatarsOnPage / AvatarsInRow + 1:00}_{index % AvatarsInRow + 1:00}";
    }

    public static string AvatarToSave(string spriteName) => spriteName.Split('_') is [_, var page, var row, var column]
        ? $"f{(U.i2s(page) - 1) * AvatarsOnPage + (U.i2s(row) - 1) * AvatarsInRow + U.i2s(column)}"
        : "f1";
}
