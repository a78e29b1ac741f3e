public partial class UserInfo
{
    /// <summary>Keeps the heaviest catch of each species.</summary>
    public void AppendFish(FishingRecord caught)
    {
        var best = GetMyBestRecord(caught.m_strFishID);
        if (best == null)
        {
            // The list takes the caller's object itself, and later catches of the species are
            // written into it, so the caller must not reuse it for another fish.
            UserData.m_listRecord.Add(caught);
            if (UI_FishBook.PopBookNew() > 0 && MarkMgr.Instance != null)
                MarkMgr.Instance.ShowMarkNew_Yes(NumMarkType.HandBook);
        }
        else if (best.m_fFishWeight <= caught.m_fFishWeight)
        {
            // A tie counts too: 2.5 after 2.5 takes the newer length and date, while 2.4 changes
            // nothing.
            best.m_fFishLength = caught.m_fFishLength;
            best.m_fFishWeight = caught.m_fFishWeight;
            best.m_strDate = caught.m_strDate;
        }
    }

    public FishingRecord? GetMyBestRecord(string fishId) => UserData.m_listRecord.Find(record => record.m_strFishID == fishId);

    public float GetMyBestFish(string fishId) => GetFishMaxWeight(fishId);
    public float GetFishMaxWeight(string fishId) => GetMyBestRecord(fishId)?.m_fFishWeight ?? 0;

    /// <summary>
    /// Ask before AppendFish, which adds the record and so turns the answer to false.
    /// </summary>
    public bool IsNewFish(string fishId) => GetMyBestRecord(fishId) == null;

    /// <summary>Notes a place's collection reward. They are taken one by one, in order.</summary>
    public void BookCollectReward(BookCollectReward taken)
    {
        // The first reward of a place is stored with whatever number it carries. After that only
        // the next step passes: with 2 stored, 3 is taken, while 2 or 4 is logged and changes
        // nothing.
        var stored = UserData.m_listCollectReward.Find(reward => reward.m_strMapID == taken.m_strMapID);
        if (stored == null)
            UserData.m_listCollectReward.Add(taken);
        else if (taken.m_iCollectionNum == stored.m_iCollectionNum + 1)
            stored.m_iCollectionNum = taken.m_iCollectionNum;
        else
            Journal.Write("不可逆", Severity.Error);
    }
}
