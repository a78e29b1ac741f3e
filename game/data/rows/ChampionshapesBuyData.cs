/// <summary>The price of another championship cast, from so many purchases on.</summary>
public sealed class ChampionshapesBuyData(Json.Value row)
{
    public readonly int index = row["t1"].i;
    public readonly int times = row["t2"].i;
    public readonly int cost = row["t3"].i;

    /// <summary>-1 beyond the last step.</summary>
    public static int GetCost(int times)
    {
        var steps = GameData.ListChampionshapesBuyData;
        int next = steps.FindIndex(step => step.times > times);
        if (next >= 0)
            return steps[Math.Max(next - 1, 0)].cost;
        return steps.Count == 0 || steps[^1].times < times ? -1 : steps[^1].cost;
    }
}
