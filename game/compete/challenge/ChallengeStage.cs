/// <summary>One of the ten challenge places: its rows, and how far the player has come there.</summary>
/// <param name="Index">From 0.</param>
public readonly record struct ChallengeStage(int Index)
{
    public const int Count = ScenePlaceData.PlaceCount, FishCount = 5;

    public static ChallengeStage Selected => new(ViewTiny_ChallengeShow.m_sIPlace);

    public string Id => ScenePlaceData.GetChallengeMapName(Index / ScenePlaceData.SpotsInArea, Index % ScenePlaceData.SpotsInArea);
    public MapData Place => GameData.GetPlace(Id);
    public IEnumerable<MapFishData> Fish => Place.m_fishes.Take(FishCount);

    public FiveFishState State => User.m_listChallengeState[Index];
    public ResetPassState ResetState => User.m_listResetState[Index];
    public bool IsLocked => State == FiveFishState.NullFish;
    public bool IsUnderWay => State is >= FiveFishState.FishOne and <= FiveFishState.FishFive;
    public int Landed => Math.Clamp((int)State - 1, 0, FishCount);

    /// <summary>The fish that bites next; the last one once all are landed.</summary>
    public MapFishData Target => Place.m_fishes[Math.Min(Landed, FishCount - 1)];

    /// <summary>Makes it the current place, without going there.</summary>
    public void Select()
    {
        ViewTiny_ChallengeShow.m_sIPlace = ScenePlaceData.PlaceIndex = Index;
        TUI_WorldSphere._TransPlaceNum(Index, out AllPlaceSubData.nSelGPlaceIdx, out AllPlaceSubData.nSelLPlaceIdx);
        MapInfo.SetPlaceDataByID = Id;
        TUI_WorldSphere.sm_bNewYearActivities = false;
    }

    /// <summary>The target is landed and paid.</summary>
    public void MoveOn()
    {
        if (IsUnderWay)
            User.StateSaveChanllenge(Index, State + 1);
        UserInfo.SaveNow("ChallengeFish");
    }

    /// <summary>The prize is taken, and the next place opens, also for a new round. One under way keeps its progress, and a prize that waits stays.</summary>
    public void Collect()
    {
        User.StateSaveChanllenge(Index, FiveFishState.Reset);
        if (Index + 1 < Count && new ChallengeStage(Index + 1) is { ResetState: ResetPassState.FirstCant, State: FiveFishState.NullFish or FiveFishState.Reset })
            User.StateSaveChanllenge(Index + 1, FiveFishState.FishOne);
    }

    /// <summary>A new round, for the one reset of the day.</summary>
    public void _ResetPass()
    {
        User.StateSaveChanllenge(Index, FiveFishState.FishOne);
        User.ResetSaveChanllenge(Index, ResetState == ResetPassState.FirstCant ? ResetPassState.CanInto : ResetPassState.Extension);
        User.SaveAllResetTime(0, AllResetTime.NotTime);
        Player.m_strChallengeResetDate = VemuUtil.SafeDate8Seprate();
        UserInfo.SaveNow("ResetChallage");
    }
}
