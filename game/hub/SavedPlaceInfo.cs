/// <summary>The whole selection of a place, with the mode in which it was made.</summary>
public readonly record struct SavedPlaceInfo(
    MapData placeName, int iPlaceId, int iGplace, int iLplace, int Scene,
    bool NewYear, bool Challenge, bool Championship, GameEntryType Tier, GameEntrySessionType Session)
{
    /// <summary>
    /// Arguments go by position: area before spot, then the three flags in the record's order.
    /// Neighbours of one type can be swapped without a compile error.
    /// </summary>
    public static SavedPlaceInfo Now => new(
        MapInfo.CurPlace, User.m_iMapIdx, AllPlaceSubData.nSelGPlaceIdx, AllPlaceSubData.nSelLPlaceIdx, ScenePlaceData.PlaceIndex,
        TUI_WorldSphere.sm_bNewYearActivities, TUI_WorldSphere.sm_bChallenge, TUI_WorldSphere.sm_bChampionshapes,
        TUI_WorldSphere.m_GameEntryType, TUI_WorldSphere.m_GameEntrySessionType);

    /// <summary>
    /// Sets the statics directly, since TUI_WorldSphere.Select would end the challenge,
    /// championship or contest that is to be brought back.
    /// </summary>
    public void Restore()
    {
        MapInfo.CurPlace = placeName;
        // Counts from 1, while PlaceIndex counts from 0: Select(4) leaves 5 here and 4 there.
        User.m_iMapIdx = iPlaceId;
        (AllPlaceSubData.nSelGPlaceIdx, AllPlaceSubData.nSelLPlaceIdx) = (iGplace, iLplace);
        ScenePlaceData.PlaceIndex = Scene;
        (TUI_WorldSphere.sm_bNewYearActivities, TUI_WorldSphere.sm_bChallenge, TUI_WorldSphere.sm_bChampionshapes) = (NewYear, Challenge, Championship);
        (TUI_WorldSphere.m_GameEntryType, TUI_WorldSphere.m_GameEntrySessionType) = (Tier, Session);
    }
}
