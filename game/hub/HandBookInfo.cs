/// <summary>The fish book's counts. It saves nothing: all of it follows from the catch records.</summary>
public class HandBookInfo : SingletonClass<HandBookInfo>
{
    public const int FISH_COUNT_PER_MAP = 14;
    // Where the place key ("01_02") stands in a fish's and in a page's id.
    const int KeyInFishId = 5, KeyInPageId = 8, KeyLength = 5;
    const int Grades = (int)FishGrade.FishGrade_SS;

    static readonly string[] _arrPlaceFlagStr = [.. MapInfo.Journey.Select(id => id[^KeyLength..])];

    /// <summary>By place key: how many of its fish have been caught at grade D or better, C or better, and so on.</summary>
    public readonly Dictionary<string, int[]> m_dicPlacesGradeInfo = [];
    /// <summary>The match announces it when it is next ready.</summary>
    public bool m_bNewCompletePokedex;

    static List<FishingRecord> Records => Player.m_listRecord;

    /// <summary>By fish id: where each fish of the book stands. Worked out when it is asked for.</summary>
    public Dictionary<string, HandBookDataParam> m_dicHBParamInfo => GameData.ListHandBook
        .SelectMany(page => page.m_subDataList, StateOf).ToDictionary(state => state.Fish, state => state.Param);

    public void Init() => InitHandBookDataInfo();

    public void ResetComplete() => m_bNewCompletePokedex = false;

    public void InitHandBookDataInfo()
    {
        _ResetPlaceGradeDic();
        _InitPlaceGradeDic();
    }

    /// <summary>After a landing. The whole book is counted anew, whatever fish it was.</summary>
    public void UpdateHandBook(string strTargetFishId, float fTargetFishLength)
    {
        if (InGameInfo.IsNormalMode())
            InitHandBookDataInfo();
    }

    public FishGrade GetFishGradeInSub(HandBookSubData data, out bool bReward)
    {
        var record = Records.Find(record => record.m_strFishID.Equals(data.m_strSubBookFishID, StringComparison.OrdinalIgnoreCase));
        bReward = record is { m_bRewardDone: true };
        return record == null ? FishGrade.FishGrade_Null : (FishGrade)GameData.GetFishGrade(record.m_strFishID, record.m_fFishLength);
    }

    /// <summary>How many fish of a page have been caught.</summary>
    public int GetPlaceDGradeComplete(string strPlaceId, out FishGrade fishGrade)
    {
        fishGrade = FishGrade.FishGrade_D;
        return GradesAt(strPlaceId, KeyInPageId)?[0] ?? 0;
    }

    public int GetPlacesTotalCompleteNum() => m_dicPlacesGradeInfo.Values.Sum(counts => counts[0]);

    public int GetCompleteNum() => GetPlacesTotalCompleteNum();

    public int GetAllCompleteAmount() => GameData.GetDicHandBookCount();

    (string Fish, HandBookDataParam Param) StateOf(HandBookMainData page, HandBookSubData row)
    {
        var grade = GetFishGradeInSub(row, out bool rewardTaken);
        return (row.m_strSubBookFishID, new HandBookDataParam
        {
            m_strMainBookID = page.m_strHandBookID,
            m_eFishGrade = grade,
            m_bHBComplete = grade != FishGrade.FishGrade_Null,
            m_bRewardComplete = rewardTaken,
        });
    }

    /// <summary>A fish counts for its own grade and for all below.</summary>
    static void _SelectGrade(int[] counts, int grade)
    {
        for (int i = 0; i < grade; i++)
            counts[i]++;
    }

    void _ResetPlaceGradeDic()
    {
        foreach (string key in _arrPlaceFlagStr)
            m_dicPlacesGradeInfo[key] = new int[Grades];
    }

    void _InitPlaceGradeDic()
    {
        foreach (var record in Records)
            if (GradesAt(record.m_strFishID, KeyInFishId) is { } counts)
                _SelectGrade(counts, GameData.GetFishGrade(record.m_strFishID, record.m_fFishLength));
    }

    int[]? GradesAt(string id, int start) => id.Length < start + KeyLength ? null : m_dicPlacesGradeInfo.GetValueOrDefault(id.Substring(start, KeyLength));
}
