// What is said of the chosen chest and its awards before anything is paid.
public partial class ViewTiny_Chest
{
    static string InTens => LocalizationFish.Get("_Chest_PlayTime", TenDraws);

    /// <summary>The level from which the player can use everything in it.</summary>
    int UsableFrom => _GetCurrData().Max(award => award.m_nLv);

    string LevelNote() => UsableFrom > Player.m_nLevel
        ? LocalizationFish.Get("_Chest_Locked", UsableFrom)
        : LocalizationFish.Get("_Chest_Level", _CurrBoxData.m_iMinLevel);

    string OpensNote()
    {
        int left = ChestOpenNum(m_CurrChestType);
        int nextOpens = LevelBand.Pick(LevelBand.Middle, LevelBand.Top, 0);
        return (left, nextOpens) switch
        {
            (0, _) when StandardTrade.Sells(m_CurrChestType, TenDraws) => LocalizationFish.Get("_Chest_FirstTen"),
            (0, 0) => LocalizationFish.Get("_Chest_SoldOut"),
            (0, _) => LocalizationFish.Get("_Chest_SoldOutUntil", nextOpens),
            (_, 0) => LocalizationFish.Get("_Chest_LastOpens", left),
            _ => LocalizationFish.Get(IsKing ? "_Chest_TypeLuxury_GetReward" : "_Chest_TypeSliver_GetReward", left, nextOpens),
        };
    }

    /// <summary>How many of an award one draw gives, like 10-20.</summary>
    public string CountOf(string itemId)
    {
        var entry = m_listCurrBoxChest.Find(entry => entry.m_strItemID == itemId)!;
        int most = entry.m_iMaxCount - 1;
        return most > entry.m_iMinCount ? $"{entry.m_iMinCount}-{most}" : $"{entry.m_iMinCount}";
    }

    /// <summary>For the list of awards: how it comes, and from which level it is of use. One store demands the odds there.</summary>
    string NoteOn(GachaItemData entry)
    {
        var award = StoreBaseItem.CreateStoreItemData(entry.m_strItemID);
        bool showsOdds = NuSdkManager.Instance.sdkChannelAndroid == NuSdkManager.SDK_CHANNEL_ANDROID.HUAWEI;
        string[] notes =
        [
            showsOdds ? $"{entry.m_fRatio / 10000 * 100:G7}%" : "",
            Chest.ComesOnlyInTens(award.m_strPropID) ? InTens : "",
            showsOdds ? ShortLevelOf(award) : ItemLines.NeedsLevel(award),
        ];
        return string.Join(" · ", notes.Where(note => note != ""));
    }

    /// <summary>A preview has room for one of them.</summary>
    string ShortNoteOn(StoreBaseItem award) => Chest.ComesOnlyInTens(award.m_strPropID) ? InTens : ShortLevelOf(award);

    static string ShortLevelOf(StoreBaseItem award) => award.m_nLv > Player.m_nLevel ? LocalizationFish.Get("_LvShow", award.m_nLv) : "";
}
