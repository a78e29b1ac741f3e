// How big the chosen fish is, and what it pays.
public partial class LocalMsg
{
    const float GoldFactor = 2.2f;
    const int GiantOdds = 100;
    const float ShortestChampionshipFish = 0.06f;
    const int LessonGrade = 2, LessonGold = 50, FirstLessonGold = 800, SkillLessonGold = 1200;

    /// <summary>
    /// Indexed by grade minus one, so a grade has to lie between 1 and 7; with any other,
    /// InitFishMainData throws.
    /// </summary>
    static readonly float[] GradeFactors = [0.1f, 0.5f, 1.2f, 2, 4, 7, 9];
    // By the spot within its page.
    static readonly float[] ExpFactors = [1.1f, 2.3f, 2.1f], ScoreFactors = [0.8f, 1.9f, 1.7f];
    /// <summary>Things whose weight does not follow from a length, by a word in their model's name.</summary>
    static readonly (string Word, float Weight)[] FixedWeights = [("popcan", 0.06f), ("boot", 0.66f), ("key", 0.06f)];

    /// <summary>
    /// RandomFishStrID grades the length that comes back, so a change here also moves the grade
    /// and, through it, the pay.
    /// </summary>
    static float RollLength(FishData fish, float sizeBonus)
    {
        if (TUI_WorldSphere.sm_bChallenge)
            return fish.m_fGrade5;
        float usual = fish.m_fGrade1;
        // The power bends the draw towards short fish: 0 gives 0.92 of the usual length, 12 about
        // 0.95, 24 about 1.06. The bonus then stretches it by a random part of sizeBonus. The swap
        // below turns a share of 1 into 1.46 and one of 1.5 into 1.02, and leaves 1.16 to 1.38
        // alone.
        float length = (MathF.Pow(Chance.Range(0, 25), 2.4f) / 15000 + 0.92f) * usual * (1 + Chance.Value * sizeBonus);
        // Once in a hundred casts a small fish turns out a giant, and a giant small.
        if (Chance.Range(0, GiantOdds) == 0)
            length = (length / usual) switch
            {
                < 1.16f and var share => (2.46f - share) * usual,
                > 1.38f and < 1.6f and var share => (2.521f - share) * usual,
                _ => length,
            };
        // A usual length of 0 makes the ratio above NaN, which fits no case, so 0 can arrive here.
        return length == 0 && TUI_WorldSphere.sm_bChampionshapes ? Math.Max(ShortestChampionshipFish, fish.m_fGrade5) : length;
    }

    ResData_TryFish Answer(string id, int grade, float length)
    {
        var lesson = LessonFish();
        if (lesson != null)
            (id, grade, length) = (lesson.Value.Id, LessonGrade, Chance.Range(0.5f, 0.7f));
        // The object replaces only the row: grade and length stay those rolled for the other id,
        // while weight, rarity and the answered id come from the object.
        var fish = FishRow(LessonObject() ?? id);
        var answer = new ResData_TryFish
        {
            m_iFishGrade = grade,
            m_fFishLength = length,
            m_fFishLengthForHP = lesson?.LengthForHP ?? fish.m_fGrade1,
            m_fFishWeight = WeightOf(fish, length),
        };
        // Reads the grade and length from the answer, so those have to be stored first.
        InitFishMainData(answer, fish);
        InitFishSubData(answer, fish);
        // Has to follow InitFishMainData, which sets both values. It replaces the autumn bonus
        // too, so a lesson pays exactly its fixed gold.
        if (lesson != null)
            (answer.m_iRewardGold, answer.m_iRewardExp) = (lesson.Value.Gold, 0);
        return answer;
    }

    /// <summary>
    /// Null outside the tutorial, and inside it when neither flag is set. RequestFish asks it as
    /// well, to look up the behaviour of the same fish.
    /// </summary>
    static (string Id, float LengthForHP, int Gold)? LessonFish()
    {
        if (!TUI_WorldSphere.sm_bTutorial)
            return null;
        bool first = TUI_WorldSphere.sm_BaseTutorial, skill = TUI_WorldSphere.sm_AngerTutorial;
        int gold = !PreStart.FirstGuide ? LessonGold
            : skill && UserInfo.VeMu_AngerTutOn ? SkillLessonGold
            : first && UserInfo.VeMu_BaseTutOn ? FirstLessonGold
            : LessonGold;
        return skill ? ("Fish_03_01_14", 450, gold) : first ? ("Fish_02_03_13", 150, gold) : null;
    }

    /// <summary>
    /// The tutorial is excluded, so a lesson's fish is never swapped for an object. Boots go before
    /// the key when both switches are on.
    /// </summary>
    static string? LessonObject() => TUI_WorldSphere.InOtherMode || TUI_WorldSphere.sm_bTutorial ? null
        : UserInfo.VeMu_BootsOn ? "painEgg_01_01"
        : UserInfo.VeMu_BronzeKeyOn ? "Key_01_01_01"
        : null;

    /// <summary>
    /// The first listed word found anywhere in the model's name settles the weight. Otherwise it
    /// grows with the cube of the length: twice as long is eight times as heavy.
    /// </summary>
    public static float WeightOf(FishData fish, float length)
    {
        foreach (var (word, weight) in FixedWeights)
            if (fish.m_strModel.Contains(word, StringComparison.OrdinalIgnoreCase))
                return weight;
        return MathF.Pow(length * fish.m_fLengthAddition, 3) * fish.m_fWidthAddition;
    }

    /// <summary>Gold, experience and score, from the length and grade that the answer holds.</summary>
    public void InitFishMainData(ResData_TryFish answer, FishData fish)
    {
        // Picks from ExpFactors and ScoreFactors, so it has to be 0, 1 or 2.
        int spot = ScenePlaceData.nSelLocIndex;
        int place = ScenePlaceData.PlaceIndex + 1;
        // Rarity 1 to 3 gives 0.2, 0.4 and 0.6; 4 and 5 jump to 1 and 1.25.
        float rarityShare = fish.m_iRareRate / (fish.m_iRareRate < 4 ? 5f : 4f);
        float sizeShare = 2 * answer.m_fFishLength * GradeFactors[answer.m_iFishGrade - 1];
        // At place 1 the first bracket is 29.99. A fish of rarity 3, grade 3 and length 0.5 has
        // shares of 1.2 and 0.6, so it is worth 29.99 * 2.8, cut to 83, and its gold before
        // bonuses is 182.
        int worth = (int)((15.39f * place * place + 14.6f) * (sizeShare + rarityShare + 1));

        answer.m_iReturnCode = TradeAnswer.Success;
        answer.m_strFishID = fish.m_strID;
        answer.m_iRewardGoldBefore = (int)(worth * GoldFactor);
        answer.m_iRewardExpBefore = (int)(worth * ExpFactors[spot]);
        answer.m_iRewardScore = (int)(worth * ScoreFactors[spot]);
        (answer.m_iRewardGold, answer.m_iRewardExp) = Pay(answer, fish);
        if (AutumnActivityData.AO(AutumnActivityData.FishGUp))
            answer.m_iRewardGold += answer.m_iRewardGold / 2;
    }

    /// <summary>
    /// A challenge pays the two table numbers as they stand, other contests pay them per unit of
    /// length, and equipment counts in neither.
    /// </summary>
    static (int Gold, int Exp) Pay(ResData_TryFish answer, FishData fish)
    {
        if (TUI_WorldSphere.sm_bChallenge)
            return (fish.m_iGoldPerGrowthC, fish.m_iGoldPerGrowthD);
        if (TUI_WorldSphere.InContest)
            return ((int)(fish.m_iGoldPerGrowthC * answer.m_fFishLength), (int)(fish.m_iGoldPerGrowthD * answer.m_fFishLength));
        var loadout = EquipInfo.GetCurEquip;
        // The normal bonus is a fraction and the bread bonus a percentage: 200 gold with 0.25 and
        // 50 becomes 350.
        int gold = (int)(answer.m_iRewardGoldBefore * (1 + loadout.m_fNormalGold + loadout.m_fBreadGold / 100));
        if (TUI_WorldSphere.sm_bChristmasActivities)
            gold = (int)(gold + gold * GiftPriceData.ACTGOLD_ADD(GiftPriceData.ACTGOLDADD) * 0.01f);
        return (gold, (int)(answer.m_iRewardExpBefore * (1 + loadout.m_fNormalExp + loadout.m_fBreadExp / 100)));
    }

    static void InitFishSubData(ResData_TryFish answer, FishData fish)
    {
        if (AutumnActivityData.AO(AutumnActivityData.AutumnDrop) && GameEntryTime.IsGetNowTime)
            StandardTrade.Instance.RandomDropItem(fish, out answer.m_strDropItemID, out answer.m_iDropItemCount);
    }
}
