/*
 * Holds the tables of fish, waters, handbook and tanks to the measures in the constants below.
 * Check goes through fish and their places first, then leaves the pages and the tanks to CheckBook
 * and CheckTanks. Most tests read raw cells by column number, but those on homes and common fish
 * ask the loaded game data, so loading must come before. Faults are reported to the shared design
 * and do not stop the run.
 */
namespace Workshop;

/// <summary>What the design promises of fish, places, book and tanks: the game would run without it, but not as it is meant to.</summary>
sealed class WaterPromises(Design design)
{
    /// <summary>
    /// CommonFish is a minimum for each place; the other three are exact.
    /// </summary>
    const int FishOnPage = 14, CommonFish = 3, Tanks = 7, MoreRoom = 2;
    /// <summary>
    /// Both serve the test of hit points in CheckFish, where MostPoints itself is already too much.
    /// </summary>
    const double PointsPerVolume = 10_450_000, MostPoints = 4_879_909;
    /// <summary>Times its usual length, when the best cast, lure, tackle and drink meet the greatest luck.</summary>
    const double LongestFish = 1.81;

    static readonly string[] lessonFish = ["Fish_02_03_13", "Fish_03_01_14"];

    public void Check()
    {
        design["FishData"].ForEach(CheckFish);
        // Grouped by place first, so the same fish may live in several places but only once in
        // each.
        foreach (var rows in design["MapFishData"].GroupBy(row => row["t2"]))
            design.NeedUnique(rows, "t3");
        design["MapFishData"].ForEach(row => design.Need(row.Number("t7") >= 1, row, "another try has a price"));
        // Whoever tunes a water takes its contest along.
        foreach (var row in design["ChampionshipFishData"])
            design.Need(design["MapFishData"].Exists(home => home.Cells[2..].SequenceEqual(row.Cells[2..])), row, "at a contest a fish fights as in its own water");
        foreach (string id in lessonFish)
            design.Need(WaterRules.LivesAt(id, MapInfo.Place2_2), "MapFishData", $"the lessons need {id} at {MapInfo.Place2_2}");
        foreach (string place in MapInfo.Journey)
            design.Need(GameData.ListFish.Count(fish => fish is { m_iRareRate: <= 2, m_iLandingType: FishData.LandsAsFish } && fish.m_strHabitat.Contains(place)) >= CommonFish,
                "FishData", $"{place} needs {CommonFish} common fish");
        // Steps count from 0 without a gap, and each needs all nine weights from t1 to t9.
        foreach (var (step, row) in design["CreateFishRareData"].Index())
            design.Need(row.Number("t0") == step && Enumerable.Range(1, 9).All(column => row.Number($"t{column}") > 0), row, $"step {step} belongs here, with every weight above 0");
        CheckBook();
        CheckTanks();
    }

    void CheckFish(Csv.Row row)
    {
        // The smallest of the rising sizes, and the base for the tests of growth and hit points.
        double least = row.Number("t50");
        design.Need(row["t49"] is "0" or { Length: >= 8 }, row, "it lives at 0 or at places");
        // Compares neighbours from t50 up to t56, so seven values must rise strictly; two equal
        // ones fail.
        design.Need(Enumerable.Range(50, 6).All(column => row.Number($"t{column}") < row.Number($"t{column + 1}")), row, "the size classes do not rise");
        // Asked only of fish that live at a place of the journey. With t50 at 1, t54 has to stay
        // below 1.81 to be within reach.
        design.Need(!MapInfo.Journey.Any(row["t49"].Contains) || row.Number("t54") < LongestFish * least, row, $"{row["t2"]} never grows long enough for an SS");
        // Pairs 8 to 12 stand for the columns t16 and t17 up to t24 and t25; equal ends are
        // allowed.
        design.Need(Enumerable.Range(8, 5).All(pair => row.Number($"t{2 * pair}") <= row.Number($"t{2 * pair + 1}")), row, "a swimming range ends before it begins");
        // Length squared times t4 and t5 is scaled to points: a length of 0.5 with 0.2 and 0.2
        // gives 0.01 × 10,450,000 = 104,500, which is in range.
        design.Need(least * least * row.Number("t4") * row.Number("t5") * PointsPerVolume is > 0.01 and < MostPoints, row, "its hit points are out of range");
    }

    void CheckBook()
    {
        design["HandBookMainData"].ForEach(row => design.Need(row.Number("t3") == FishOnPage, row, $"a page holds {FishOnPage} fish"));
        foreach (var row in design["HandBookSubData"])
            design.Need(row["t2"] is not ("Ie_vit_01" or "Ie_exp_01") && row.Number("t3") >= 1, row, "the book gives neither energy nor experience, and one or more");
    }

    void CheckTanks()
    {
        // GroupBy keeps the order in which keys first appear, so tanks[0] is the tank at the top
        // of the table.
        var tanks = design["AquariumData"].GroupBy(row => row["t5"]).ToList();
        design.Need(tanks.Count == Tanks && tanks[0].Key == "Aq_0001_01", "AquariumData", $"there are {Tanks} tanks, and Aq_0001_01 is the first");
        // The index gives number and room: the third size of Aq_0001_01 must be Aq_0001_03 and
        // hold 4 more than the first.
        foreach (var sizes in tanks)
            foreach (var (size, row) in sizes.Index())
                design.Need(row["t1"] == $"{sizes.Key[..^2]}{size + 1:00}" && row.Number("t2") == sizes.First().Number("t2") + size * MoreRoom,
                    row, $"the sizes of a tank are counted, and each holds {MoreRoom} more");
        foreach (var row in design["AquaFishData"])
        {
            // Each pair is a range of headings, and the two may stand in either order as long as
            // they cover opposite sides.
            var (one, other) = ((row.Number("t6"), row.Number("t7")), (row.Number("t8"), row.Number("t9")));
            design.Need((Within(one, 45) && Within(other, 225)) || (Within(other, 45) && Within(one, 225)),
                row, "it swims away from the glass: t6 to t9 are headings, 45 to 135 and 225 to 315");
        }
    }

    /// <summary>
    /// The window is 90 degrees wide with both ends included, so least 45 allows 45 to 135, and
    /// From may not pass To.
    /// </summary>
    static bool Within((double From, double To) headings, int least) => least <= headings.From && headings.From <= headings.To && headings.To <= least + 90;
}
