/// <summary>
/// Prizes on their way to the player: the wheel still turns, the card lies face down, the list of them is open.
/// The ledger keeps them from the draw on, so that no sudden end of the game loses one or gives it twice.
/// </summary>
public static class Winnings
{
    static List<exchangeitem> Kept => Ledger.Open.winnings;

    /// <param name="spend">Takes what the draw costs. Both reach the disk together.</param>
    public static void Keep(List<exchangeitem> won, Action? spend = null) => Ledger.AsOne(() =>
    {
        spend?.Invoke();
        Kept.AddRange(won);
    });

    /// <summary>Lists them, and gives them when that list closes.</summary>
    public static void Show(List<exchangeitem> won) =>
        ViewTiny_CDKShow.Instance.Show(won.FindAll(FaHuoXiTong.CanGive), () => Settle(won, () => FaHuoXiTong.Instance.GetRewardItem(won)));

    /// <summary>The last that is done for them.</summary>
    public static void Settle(List<exchangeitem> won, Action by) => Ledger.AsOne(() =>
    {
        Kept.RemoveAll(won.Contains);
        by();
    });

    /// <summary>At the start: what the last run has not come to give.</summary>
    public static void GiveLeft()
    {
        if (Kept.Count == 0)
            return;
        var left = Kept.ToList();
        Settle(left, () => FaHuoXiTong.Instance.GetRewardItem(left));
        FaHuoXiTong.Instance.WhenAtEase(() => ViewTiny_CDKShow.Instance.Show(left.FindAll(FaHuoXiTong.CanGive)));
    }
}
