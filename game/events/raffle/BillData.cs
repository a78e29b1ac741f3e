/// <summary>One award of a raffle box.</summary>
/// <param name="index">Its number at the service.</param>
/// <param name="cost">Raffle gold; that of a box's first row is the price of the box.</param>
public sealed record BillData(int index, int boxIndex, int awardType, float awardNum, int cost)
{
    public const int Credit = 1, Jewels = 2, Gold = 3;
    public const int Boxes = 4, AwardsInBox = 5;
    public const float LargestAward = 1e9f;
    const int MostRows = 100;

    public static readonly Dictionary<int, List<BillData>> allBillDatas = [];

    /// <summary>Null for a box that has not all its awards.</summary>
    public static List<BillData>? RowsOf(int box)
    {
        if (allBillDatas.GetValueOrDefault(box) is { Count: >= AwardsInBox } rows)
            return rows;
        Journal.Write("找不到宝箱：" + box);
        return null;
    }

    public static BillData? Read(OutsideJson row) =>
        row.WholeInText("boxindex") is >= 1 and <= Boxes and var box && row.WholeInText("cost") is >= 0 and var cost && ReadAward(row) is var (type, value)
            ? new(row.Whole("boxid") ?? 0, box, type, value, cost)
            : null;

    public static (int Type, float Value)? ReadAward(OutsideJson award) =>
        award.WholeInText("awardtype") is >= Credit and <= Gold and var type && award.NumberInText("awardval") is > 0 and <= LargestAward and var value
            ? (type, value)
            : null;

    /// <summary>Appends it to its box.</summary>
    public void InitInfo()
    {
        allBillDatas.TryAdd(boxIndex, []);
        if (allBillDatas[boxIndex].Count < MostRows)
            allBillDatas[boxIndex].Add(this);
    }
}
