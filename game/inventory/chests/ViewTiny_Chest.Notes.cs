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
        string key = left == 0 ? Sells(TenDraws) ? "_Chest_FirstTen" : "宝箱购买次数耗尽!"
            : Player.m_nLevel >= LevelBand.Top ? "_Chest_LastOpens"
            : IsKing ? "_Chest_TypeLuxury_GetReward" : "_Chest_TypeSliver_GetReward";
        return LocalizationFish.Get(key, left);
    }

    /// <summary>How an award comes and from which level it is of use. One store also demands the odds.</summary>
    string NoteOn(GachaItemData entry)
    {
        var award = StoreBaseItem.CreateStoreItemData(entry.m_strItemID);
        string[] notes =
        [
            ComesOnlyInTens(award.m_strPropID) ? InTens : "",
            NuSdkManager.Instance.sdkChannelAndroid == NuSdkManager.SDK_CHANNEL_ANDROID.HUAWEI ? $"{entry.m_fRatio / 10000 * 100:G7}%" : "",
            award.m_nLv > Player.m_nLevel ? ItemLines.NeedsLevel(award) : "",
        ];
        return string.Join("  ", notes.Where(note => note != ""));
    }

    /// <summary>The same for a preview, which has room for one of them.</summary>
    string ShortNoteOn(StoreBaseItem award) => ComesOnlyInTens(award.m_strPropID) ? InTens
        : award.m_nLv > Player.m_nLevel ? LocalizationFish.Get("_LvShow", award.m_nLv)
        : "";
}
