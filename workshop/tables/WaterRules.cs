using System.Text.RegularExpressions;

namespace Workshop;

/// <summary>What the game relies on in the tables of fish, places, levels, book and tanks.</summary>
sealed class WaterRules(Design design)
{
    const int Fish = FishData.LandsAsFish, Object = FishData.LandsAsKey, Prize = FishData.LandsAsLitter;
    const int LuckSteps = 28, Levels = 50, ChallengeFish = 5, FullTank = 20;
    const float LargestSwimmer = 3.5f;

    /// <summary>The first casts, the lessons and the first quests name these.</summary>
    static readonly string[] namedFish =
        ["Fish_01_01_01", "Fish_01_01_02", "Fish_01_01_03", "Fish_02_03_13", "Fish_03_01_14", "Fish_71_01_01", "Key_01_01_01", "painEgg_01_01"];
    /// <summary>Everything that the draw of a bite can ask a place for.</summary>
    static readonly (int Stars, int Kind)[] bites = [(1, Fish), (2, Fish), (3, Fish), (4, Fish), (5, Fish), (3, Object), (4, Object), (5, Object), (1, Prize)];
    static readonly string[] fightSpeeds =
        ["t6", "fTenLoseSpeed", "fTenAddSpeed", "fEscapeSpeed", "fZoomInNormal", "fZoomInSpecial", "fZoomInDizzy", "fRageAddSpeed"];

    public static bool LivesAt(string fish, string place) => GameData.MakeMapFishArray(place).Exists(row => row.m_strFishID == fish);

    public void Check()
    {
        design["FishData"].ForEach(CheckFish);
        foreach (string id in namedFish)
            design.Need(GameData.IsFish(id), "FishData", $"the game asks for {id}");
        design["MapFishData"].ForEach(row => design.Need(GameData.IsPlace(row["t2"]), row, $"there is no place {row["t2"]}"));
        design["MapFishData"].ForEach(CheckFight);
        design["ChampionshipFishData"].ForEach(CheckFight);
        foreach (var (index, challenge) in ScenePlaceData.ChallengeIds.Index())
        {
            CheckPlace(index);
            CheckChallenge(challenge);
        }
        foreach (string id in ScenePlaceData.ContestIds)
            design.Need(GameData.IsPlace(id) && GameData.MakeMapFishArray(id).DistinctBy(row => row.m_fishData?.m_iRareRate).Count() == 5,
                "MapData", $"the contest at {id} needs its row, and fish of every rarity");
        design.Need(GameData.ListCreateFishRare.Count == LuckSteps, "CreateFishRareData", $"needs {LuckSteps} steps");
        CheckLevels();
        CheckBook();
        CheckTanks();
    }

    void CheckFish(Csv.Row row)
    {
        var fish = GameData.GetFish(row["t2"]);
        bool isFish = fish.m_strID.StartsWith("Fish");
        float[] grades = [0, fish.m_fGrade1, fish.m_fGrade2, fish.m_fGrade3, fish.m_fGrade4, fish.m_fGrade5];
        design.Need(!isFish || Regex.IsMatch(fish.m_strID, @"^Fish(_\d\d){3}$"), row, "saves know a fish only by an id with two digits in each part");
        design.Need(fish.m_iRareRate is >= 1 and <= 5, row, "rarity is 1 to 5");
        design.Need(isFish ? fish.m_iLandingType == Fish : fish.m_iLandingType is Object or Prize, row, "a fish is of kind 1, anything else of kind 2 or 3");
        design.Need(isFish != Regex.IsMatch(fish.m_strModel, "key|boot|popcan", RegexOptions.IgnoreCase),
            row, "the model of an object, and of no fish, has key, boot or popcan in its name");
        design.Need(grades.Zip(grades[1..]).All(pair => pair.First < pair.Second), row, "the size grades do not rise");
        design.Need(fish.m_fStamina >= 1 && fish.m_fHalfWidthRatio * fish.m_fHalfHeightRatio > 0, row, "it has no stamina or no hit points");
        design.Need(fish.m_iFightingPattern1 + fish.m_iFightingPattern2 <= 100, row, "the shares of its moods exceed 100");
        design.Need(fish.m_iLandingType != Prize || GameData.ListPropAward.Exists(award => award.PropID == fish.m_strID), row, "PropawardData has no prizes for it");
        // A fish of the feast is only the shape in which another one is shown.
        if (GameData.ListChristmas.Contains(fish))
            return;
        foreach (string place in fish.m_strHabitat.Split(',').Except(["0"]))
            design.Need(LivesAt(fish.m_strID, place), row, $"it lives at {place}, but MapFishData has no row for it there");
    }

    void CheckFight(Csv.Row row)
    {
        design.Need(GameData.IsFish(row["t3"]), row, $"there is no fish {row["t3"]}");
        design.Need(row.Number("iRandomStepCtrl") is 0 or 1 or 2, row, "the mood after a skill is 0, 1 or 2");
        foreach (string column in fightSpeeds)
            design.Need(row.Number(column) > 0, row, $"{column} must be above 0");
    }

    void CheckPlace(int index)
    {
        string id = MapInfo.Journey[index];
        var row = design["MapData"].Find(place => place["t2"] == id);
        design.Need(row != null, "MapData", $"the game asks for {id}");
        if (row == null)
            return;
        var place = GameData.GetPlace(id);
        var before = index == 0 ? null : MapInfo.PlaceAt(index - 1);
        design.Need(place.m_strWaterType is "Lake" or "River" or "Ocean", row, "the water is Lake, River or Ocean");
        design.Need(GameData.GetFish(place.m_strBossFishID)?.m_iRareRate == 5, row, "its boss is no fish of five stars");
        design.Need(index == 0 ? place.m_iRequireLv <= 1 : place.m_iRequireLv > before?.m_iRequireLv,
            row, "the first place is open at level 1, and each one later than the one before");
        design.Need(place.m_strPreOpenPlaceID == (before?.m_strID ?? ""), row, "it does not follow the place before it");
        var natives = GameData.ListFish.FindAll(fish => fish.m_strHabitat.Contains(id));
        design.Need(natives.Count(fish => fish.IsFish) <= GameData.ListChristmas.Count, row, "more fish live there than the Christmas feast has shapes for");
        foreach (var (stars, kind) in bites)
            design.Need(natives.Exists(fish => fish.m_iRareRate == stars && fish.m_iLandingType == kind),
                row, $"nothing of rarity {stars} and kind {kind} lives there");
    }

    void CheckChallenge(string id)
    {
        var numbers = GameData.MakeMapFishArray(id).Select(fish => fish.m_iNO).Take(ChallengeFish);
        design.Need(GameData.IsPlace(id), "MapData", $"the game asks for {id}");
        design.Need(numbers.SequenceEqual(Enumerable.Range(1, ChallengeFish)), "MapFishData", $"{id} must begin with its fish 1 to {ChallengeFish}");
        design.Need(GameData.m_DicRewardName.ContainsKey(id), "ChallengeSceneData", $"the game asks for {id}");
    }

    void CheckLevels()
    {
        design.Need(GameData.ListLevel.Count >= Levels, "LevelData", $"needs {Levels} levels or more");
        foreach (var (index, row) in design["LevelData"].Index())
        {
            design.Need(row.Number("t1") == index + 1, row, $"level {index + 1} belongs here");
            design.Need(row.Number("t3") == GameData.GetMaxExp(index), row, "a level starts where the one before ends");
            design.Need(index == GameData.ListLevel.Count - 1 ? row.Number("t2") == 0 : row.Number("t2") > row.Number("t3"),
                row, "a level ends later than it starts, and the last one never: 0");
        }
    }

    void CheckBook()
    {
        design.Need(GameData.ListHandBook.Count == MapInfo.MapNum, "HandBookMainData", "needs one page for each place");
        foreach (var (row, page, place) in design["HandBookMainData"].Zip(GameData.ListHandBook, MapInfo.Journey))
        {
            design.Need(page.m_strHandBookID.EndsWith(place[^5..]), row, $"the page of {place} belongs here");
            design.Need(page.m_iFishCount == page.m_subDataList.Count, row, $"the page holds {page.m_subDataList.Count} fish");
        }
        design["HandBookSubData"].ForEach(row => design.Need(GameData.IsFish(row["t1"]), row, $"there is no fish {row["t1"]}"));
        foreach (var row in design["FishData"].Where(row => GameData.GetFish(row["t2"]).IsFish))
            CheckMeeting(row);
    }

    /// <summary>A fish on a page that never bites leaves the page unfinished for good, and one without a page the book's badge lit.</summary>
    void CheckMeeting(Csv.Row row)
    {
        string id = row["t2"];
        bool bites = MapInfo.Journey.Any(GameData.GetFish(id).m_strHabitat.Contains);
        bool hasPage = GameData.ListHandBook.Exists(page => page.m_subDataList.Exists(entry => entry.m_strSubBookFishID == id));
        design.Need(bites || !hasPage, row, $"{id} has a page in the book, but never bites");
        design.Need(hasPage || !bites, row, $"{id} bites, but has no page in the book");
    }

    void CheckTanks()
    {
        design.Need(GameData.ListAquarium is [{ m_iGoldCount: 0, m_iCashCount: 0 }, ..], "AquariumData", "the first row is a new player's tank, and free");
        foreach (var row in design["AquariumData"])
        {
            design.Need(GameData.GetAquarium(row["t5"]) != null, row, $"there is no tank {row["t5"]}");
            bool largest = design["AquariumData"].FindLast(other => other["t5"] == row["t5"]) == row;
            design.Need(largest == (row.Number("t2") == FullTank), row, $"the last size of a tank, and only that, holds {FullTank}");
        }
        design.Need(GameData.ListAquaFish.Count > 0, "AquaFishData", "the first row stands in for fish without one");
        design["AquaFishData"].ForEach(CheckSwimmer);
        foreach (var row in design["FishData"].Where(row => row["t2"].StartsWith("Fish") && !GameData.ListChristmas.Contains(GameData.GetFish(row["t2"]))))
            design.Need(GameData.GetAquaFish(row["t2"]) != null, row, "it can be kept, but AquaFishData has no row for it");
    }

    void CheckSwimmer(Csv.Row row)
    {
        design.Need(GameData.IsFish(row["t2"]), row, $"there is no fish {row["t2"]}");
        design.Need(row.Number("t14") is > 0 and <= LargestSwimmer && row.Number("t29") is > 0 and <= LargestSwimmer,
            row, $"scale and base length are above 0 and at most {LargestSwimmer}, or it does not fit behind the glass");
        design.Need(row.Number("t16") > 0 && row.Number("t17") > 0, row, "range and speed times are above 0");
    }
}
