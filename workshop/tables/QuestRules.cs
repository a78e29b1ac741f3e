using static QuestAndAchievementCommon;

namespace Workshop;

/// <summary>Refuses a quest or an achievement that no player could complete.</summary>
sealed class QuestRules(Design design)
{
    /// <summary>The first lure lies this far out, and no fish is landed in less time.</summary>
    const int NearestMetres = 20, QuickestSeconds = 10;
    const int ChallengeLevel = 7, BossPlaces = 9;

    public void Check()
    {
        foreach (var (row, quest) in design["QuestData"].Zip(GameData.ListQuest))
            if (GameData.GetPlace(quest.m_strMap) is { } place)
                design.Need(CanBeDone(quest, place), row, $"nobody at {place.m_strID} can do this");
        foreach (var (row, goal) in design["AchvData"].Zip(GameData.m_listAchivData))
            design.Need(CanBeWon(goal), row, "nobody can win this");
    }

    static bool CanBeDone(QuestData quest, MapData place)
    {
        var fishes = place.m_fishes.Select(row => row.m_fishData).Where(fish => fish?.IsFish == true).ToList();
        string target = quest.m_strPerformTarget;
        int goal = Number(quest.m_strPerformParam);
        return (quest.m_strCategory, quest.m_strPerformCondition) switch
        {
            (QuestType_Item, QuestCondition_Buy or QuestCondition_Equip) => PropCommon.TryData(target)?.m_nLv <= LevelBy(quest, place),
            (QuestType_Aquarium, QuestCondition_Buy) => goal < Tanks,
            // Every cast of a challenge sets the count to one, and the marks know no such condition of a main quest.
            (QuestType_Fish, QuestType_Challenge) => goal == 1 && quest.m_iType == QuestData.DailyType && place.m_iRequireLv >= ChallengeLevel,
            (QuestType_FishSize, _) => fishes.Exists(fish => LocalMsg.WeightOf(fish, fish.m_fGrade1) >= Decimal(target)),
            (QuestType_RareUp, _) => fishes.Exists(fish => fish.m_iRareRate >= Number(target)),
            (QuestType_RareDown, _) => fishes.Exists(fish => fish.m_iRareRate <= Number(target)),
            (QuestType_MeterInside, _) => goal > NearestMetres,
            (QuestType_MeterOutside, _) => goal < PropCommon.m_listPropLine.Max(line => line.m_fLen),
            (QuestType_SecUnder, _) => goal > QuickestSeconds,
            _ => true,
        };
    }

    static bool CanBeWon(AchvData goal) => goal.m_strKind switch
    {
        QuestType_Item => goal is { m_strGoalPara: "3" or "4" or "5", m_nGoalNum: 1 },
        QuestType_Combo => goal.m_strGoalPara is "9" or "15" or "3",
        QuestType_Aquarium => goal.m_strGoalPara == "all" || goal.m_nGoalNum == 1 && MapInfo.Journey.Take(BossPlaces).Select(GameData.GetGPlaceBossID).Contains(goal.m_strGoalPara),
        AchvType_BuyAquarium => goal.m_nGoalNum <= Tanks,
        AchvType_LoginSecondDay => goal.m_nGoalNum == 1,
        _ => true,
    };

    static int Tanks => GameData.ListAquarium.DistinctBy(size => size.m_strAquaBaseID).Count();

    /// <summary>The level that opens the place, with what the chain has paid before this quest. A daily quest leaves a day for one level more.</summary>
    static int LevelBy(QuestData quest, MapData place) => quest.m_iType == QuestData.DailyType
        ? place.m_iRequireLv + 1
        : GameData.GetLevelByExp(GameData.GetMinExp(place.m_iRequireLv) + GameData.dicMapQuestList[place.m_strID].TakeWhile(other => other != quest).Sum(other => other.m_iRewardExp));
}
