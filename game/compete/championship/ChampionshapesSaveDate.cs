/// <summary>The championship being played, and the player's score in it.</summary>
public static class ChampionshapesSaveDate
{
    /// <summary>Null until one is tapped in the list.</summary>
    public static ChampionshapesDate? currentData;
    /// <summary>The rules have been shown in this visit.</summary>
    public static bool needShowDetail;

    public static bool isRightTime => currentData is { } row && ChampionshapesDate.IsRightTime(row.startTime, row.endTime);
    public static int CastsLeft => Math.Max((currentData?.times ?? 0) - Player.championshapeUsedTimes, 0);

    public static void ExitFromGame() => TUI_WorldSphere.sm_bChampionshapes = needShowDetail = ChipData.isChipUse = false;

    public static bool IsGettedAward(int index) => (Player.championshapeGettedAwards & 1 << index) != 0;

    public static void GetAward(int index) => Player.championshapeGettedAwards |= 1 << index;

    /// <summary>Kilograms in every language, as the thresholds are.</summary>
    public static string GetWeightStr(float weight) => $"{Math.Round(weight / 10.0) / 100} {LocalizationFish.KilogramUnit}";

    /// <summary>Counts a catch, and pays its points and those of every threshold that it passes first.</summary>
    public static (int Base, int Extra) Score(ChampionshapesDate row, float kilograms)
    {
        int points = Chance.Range(row.baseAward1, row.baseAward2), extra = 0;
        float grams = MathF.Round(kilograms * 1000);
        Player.championshapeWeight = row.cType == ChampionshapesDate.ChampionshapesType.SingleWeight
            ? Math.Max(Player.championshapeWeight, grams)
            : Player.championshapeWeight + grams;
        for (int tier = 0; tier < row.weightLevel.Length && row.weightLevel[tier] <= Player.championshapeWeight; tier++)
        {
            if (!IsGettedAward(tier))
                extra += row.awards[tier];
            GetAward(tier);
        }
        Player.championshapesIntegral += points + extra;
        UserInfo.SaveNow("Championshape");
        return (points, extra);
    }
}
