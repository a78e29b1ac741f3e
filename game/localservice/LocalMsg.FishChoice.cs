using static FishData;

// Which fish takes the lure.
public partial class LocalMsg
{
    const string FallbackFish = "Fish_01_01_01", FallbackChallengeFish = "Fish_71_01_01";
    /// <summary>The magnet: only keys take it.</summary>
    public const string KeyLure = "Bait_0014_01";
    const int BossRarity = 5, HighestRarityStep = 27;
    const int RecentFishKept = 6, RepeatsBeforeRedraw = 2;
    /// <summary>Until the fish book holds more than this, every cast brings an easy fish that is new.</summary>
    const int BeginnerRecords = 2;
    // A bias b comes true b * 1000 + 1 times in 10500.
    const float HighestBias = 10, BiasScale = 1000;
    const int BiasDraws = 10500;

    static readonly string[] OpeningFish = ["Fish_01_01_01", "Fish_01_01_02", "Fish_01_01_03"];

    /// <summary>What the nine weights of a rarity row stand for.</summary>
    static readonly (int Rarity, int Landing)[] RaritySlots =
    [
        (1, LandsAsFish), (2, LandsAsFish), (3, LandsAsFish), (4, LandsAsFish), (5, LandsAsFish),
        (3, LandsAsKey), (3, LandsAsKey), (3, LandsAsKey), (1, LandsAsLitter),
    ];

    public static FishAllCtrl s_facNormalCtrl, s_facChallengeCtrl;

    readonly Dictionary<string, float> _dicQuestTargetRatio = [];
    readonly Queue<string> recentFish = [];
    float _fCurrBossFishRatio;
    int m_ChristmasActivitiesIndex;

    /// <summary>At the start of every match.</summary>
    public void Init()
    {
        FishManager.Instance.Init();
        ClearQuestTargetRatio();
    }

    public void ClearQuestTargetRatio() => _dicQuestTargetRatio.Clear();

    /// <summary>After a landing: the quest's fish needs no more help once it is caught.</summary>
    public void CheckSuccessFish()
    {
        if (_dicQuestTargetRatio.ContainsKey(TargetFishInfo.CurFishData.m_strID))
            ClearQuestTargetRatio();
    }

    public void ClearBossRatio()
    {
        if (TargetFishInfo.CurFishData.m_strID == MapInfo.CurPlace.m_strBossFishID || BossRod() == null)
            _fCurrBossFishRatio = 0;
    }

    /// <summary>The fish that is shown in place of the chosen one at Christmas.</summary>
    public string GetChristmasFishID() => GameData.ListChristmas[m_ChristmasActivitiesIndex].m_strID;

    /// <summary>Answers one cast, before it returns.</summary>
    public void RequestFish(ReqFishData reqFishData, ActionGeneric<ResData_TryFish> callback)
    {
        string id = RandomFishStrID(reqFishData, out int grade, out float length);
        if (FishRow(id).m_iRareRate < BossRarity)
        {
            if (CompareFishID(id))
                id = RandomFishStrID(reqFishData, out grade, out length);
            SetNewFishList(id);
        }
        if (!TUI_WorldSphere.sm_bChallenge && !TUI_WorldSphere.sm_bChampionshapes
            && MapInfo.CurPlace.RowOf(LessonFish()?.Id ?? id) is { } behaviour)
            s_facNormalCtrl = new FishAllCtrl(behaviour);
        callback(Answer(id, grade, length));
    }

    /// <summary>The first rule that names a fish wins.</summary>
    public string RandomFishStrID(ReqFishData reqFishData, out int nGrade, out float fLength)
    {
        string id = TestFishForTopBar.ForcedFish ?? GetChallengeFishID() ?? GetChampionshapeFishID() ?? SpecialLureFish()
            ?? OpeningCastFish() ?? CheckQuestTarget() ?? CheckExperienceRod() ?? RolledFish(reqFishData);
        if (FishManager.Instance.GetOnlyFishList().IndexOf(id) is >= 0 and var position)
            m_ChristmasActivitiesIndex = position;
        var fish = FishRow(id);
        fLength = RollLength(fish, reqFishData.m_fTotalBig + CastingResultData.fAdjustWeightAddition);
        nGrade = GameData.GetFishGrade(fish.m_strID, fLength);
        return fish.m_strID;
    }

    /// <summary>Whether it has bitten so often of late that another fish may have its turn.</summary>
    bool CompareFishID(string id) => recentFish.Count(recent => recent == id) >= RepeatsBeforeRedraw;

    void SetNewFishList(string id)
    {
        recentFish.Enqueue(id);
        if (recentFish.Count > RecentFishKept)
            recentFish.Dequeue();
    }

    static string? GetChallengeFishID()
    {
        if (!TUI_WorldSphere.sm_bChallenge)
            return null;
        var state = ChallengeStage.Selected.State;
        if (state == FiveFishState.Complete)
            return null;
        var row = MapInfo.CurPlace.m_fishes.Take(ChallengeStage.FishCount).FirstOrDefault(row => row.m_iNO == (int)state);
        if (row == null)
            return FallbackChallengeFish;
        s_facChallengeCtrl = new FishAllCtrl(row);
        return row.m_strFishID;
    }

    static string? GetChampionshapeFishID()
    {
        if (!TUI_WorldSphere.sm_bChampionshapes)
            return null;
        if (Chance.OneOf(MapInfo.CurPlace.m_fishes.FindAll(row => FishRow(row.m_strFishID).m_iLandingType == LandsAsFish)) is not { m_strFishID: not "" } row)
            return FallbackChallengeFish;
        s_facNormalCtrl = new FishAllCtrl(row);
        return row.m_strFishID;
    }

    /// <summary>No fish can bite at the next cast.</summary>
    public static bool OnlyKeysBite => EquipInfo.m_strLastLureID == KeyLure && !TUI_WorldSphere.InOtherMode;

    static string? SpecialLureFish() => EquipInfo.m_strLastLureID switch
    {
        "Bait_0011_01" => FishOfKind(3, LandsAsFish),
        "Bait_0012_01" => FishOfKind(4, LandsAsFish),
        "Bait_0013_01" => FishOfKind(5, LandsAsFish),
        // Copper, silver and king keys are the objects of rarity 3, 4 and 5.
        KeyLure => FishOfKind(Chance.Range(0, 10000) switch { < 7000 => 3, < 9000 => 4, _ => 5 }, LandsAsKey),
        _ => null,
    };

    static string? OpeningCastFish() =>
        !TUI_WorldSphere.InContest && MapInfo.CurPlace.m_strID == MapInfo.Place1_1 ? OpeningFish.ElementAtOrDefault(UserInfo.PlayData.m_nCastingCnt) : null;

    /// <summary>The fish that the running quest asks for becomes likelier with every cast.</summary>
    string? CheckQuestTarget()
    {
        if (TUI_WorldSphere.InContest || TUI_WorldSphere.sm_bChristmasActivities)
            return null;
        if (RenwuSystemManager.Instance.TryGetQuestRunning_AtMapId(MapInfo.CurPlace.m_strID) is not { IsComplete: false, Data: { } quest }
            || quest.m_strCategory is not ("fishing" or "fishsize" or "aquarium")
            || quest.m_strPerformCondition is "buyit" or "extensionit"
            || !GameData.IsFish(quest.m_strPerformTarget))
            return null;

        string target = quest.m_strPerformTarget;
        int rarity = FishRow(target).m_iRareRate;
        float bias = _dicQuestTargetRatio.TryGetValue(target, out float last)
            ? Math.Min(last + GetRatio_Add(rarity), HighestBias)
            : GetRatio_Original(rarity);
        _dicQuestTargetRatio[target] = bias;
        return ComesTrue(bias) ? target : null;
    }

    /// <summary>The bias of a quest's fish at its first cast.</summary>
    static float GetRatio_Original(int rare) => QuestBiases().Starts[rare - 1];

    /// <summary>What each further cast adds to it.</summary>
    static float GetRatio_Add(int rare) => QuestBiases().Steps[rare - 1];

    static (float[] Starts, float[] Steps) QuestBiases() => MapInfo.CurPlace.m_strID switch
    {
        MapInfo.Place1_1 => ([3, 3, 3, 2, 2], [2, 2, 3, 2, 2]),
        MapInfo.Place1_2 => ([5, 5, 2, 1, 1], [5, 4, 2, 2, 2]),
        _ => ([3, 2.5f, 2, 1.5f, 1.2f], [3, 2.5f, 2, 1.5f, 1.2f]),
    };

    /// <summary>Some rods draw the place's boss: the bias grows with every cast, peaks for one, and starts again.</summary>
    string? CheckExperienceRod()
    {
        if (TUI_WorldSphere.InContest || BossRod() is not { } rod)
            return null;
        _fCurrBossFishRatio = _fCurrBossFishRatio is 0 or >= HighestBias
            ? rod.m_BossRatioOriginal
            : Math.Min(_fCurrBossFishRatio + rod.m_BossRatioAddition, HighestBias);
        string boss = MapInfo.CurPlace.m_strBossFishID;
        return ComesTrue(_fCurrBossFishRatio) && GameData.IsFish(boss) ? boss : null;
    }

    static PresentData? BossRod() => EquipInfo.GetCurProp(PropType.PT_Rod) is { } rod ? GameData.GetPresent_ByItemId(rod.m_strID) : null;

    static bool ComesTrue(float bias) => Chance.Range(0, BiasDraws) <= bias * BiasScale;

    static string RolledFish(ReqFishData request)
    {
        GetRate(request.m_fTotalRare + CastingResultData.fAdjustAddition, out int rarity, out int landing);
        bool isBeginner = !TUI_WorldSphere.InContest && Player.m_listRecord.Count <= BeginnerRecords;
        return (isBeginner ? EasyNewFish() : null) ?? FishOfKind(rarity, landing);
    }

    static string? EasyNewFish() => Chance.OneOf(GetDefFishList().FindAll(fish => User.IsNewFish(fish.m_strID)))?.m_strID;

    /// <summary>The easy fish of the spot.</summary>
    static List<FishData> GetDefFishList() => Candidates().FindAll(fish => fish is { m_iRareRate: <= 2, m_iLandingType: LandsAsFish });

    static void GetRate(float fKey, out int rare, out int eLandingType)
    {
        // The last bit of a float must not cost a step of luck.
        var row = GameData.GetCreateFishRare(Math.Clamp((int)(fKey * 100 + 0.001f), 0, HighestRarityStep))!;
        float[] fishes = [row.m_fRare1, row.m_fRare2, row.m_fRare3, row.m_fRare4, row.m_fRare5];
        float[] weights = TUI_WorldSphere.InContest ? fishes : [.. fishes, row.m_fRare6, row.m_fRare7, row.m_fRare8, row.m_fRare9];
        int slot = TCommonFunc.GetNumInRange(Chance.Range(0, TUI_WorldSphere.InContest ? row.GameWeight() : row.Weight()), weights);
        // Rounding may carry the draw past the last weight.
        (rare, eLandingType) = RaritySlots[slot < 0 ? weights.Length - 1 : slot];
        if (TUI_WorldSphere.sm_bChristmasActivities)
            eLandingType = LandsAsFish;
    }

    /// <summary>Where the spot has nothing of the kind, the nearest thing bites: a cast is always answered.</summary>
    static string FishOfKind(int rarity, int landing)
    {
        var all = Candidates();
        var alike = all.FindAll(fish => fish.m_iLandingType == (TUI_WorldSphere.InContest ? LandsAsFish : landing));
        return (Chance.OneOf(alike.FindAll(fish => fish.m_iRareRate == rarity)) ?? Chance.OneOf(alike) ?? Chance.OneOf(all))?.m_strID ?? FallbackFish;
    }

    static List<FishData> Candidates() =>
        [.. (TUI_WorldSphere.InContest ? MapInfo.CurPlace.m_fishes.Select(row => row.m_strFishID) : FishManager.Instance.GetFishList()).Select(FishRow)];

    static FishData FishRow(string id) => GameData.GetFish(id) ?? GameData.GetFish(FallbackFish)!;
}
