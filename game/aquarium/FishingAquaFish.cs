/// <summary>A kept fish, with all that is needed to tell how far it has grown and what it is worth.</summary>
public class FishingAquaFish : StandardDataBase
{
    public const int Grade_D = 1, Grade_C = 2, Grade_B = 3, Grade_A = 4, Grade_S = 5, Grade_SS = 6, Grade_SSS = 7;

    public string m_strFishID = "", m_strAquaID = "";
    /// <summary>Where it was caught.</summary>
    public string m_strWordMapID = "";
    public float m_fFishWeight;
    public int m_iGradeFish;
    /// <summary>Its rarity, whatever the name says.</summary>
    public long m_nAquaFishUID;
    public bool m_bIsStampBoss, m_bIsStampBigFish, m_bIsStampSpecial, m_bIsStampNewFish, m_bIsStampNewRecord;

    /// <summary>When it was kept, from when it grows, and when a tap on it last paid.</summary>
    public string m_strStartDate = "", m_strFishMoveDate = "", m_strUpdateDate = "";
    /// <summary>Minutes and gold of one step of growth, and the number of steps.</summary>
    public int m_iTimeFishNeedGrow, m_iGoldFishNeedGrow, m_iGrowMax;
    public int m_iGoldFish;
    /// <summary>It pays gold also when fully grown.</summary>
    public bool m_bIsGoldBoos;
    /// <summary>A tap on it pays.</summary>
    public bool m_bForward;

    (string? Text, DateTime Date) parsed;

    /// <summary>Asked for in every frame, so the text is read only once.</summary>
    public DateTime GrowsSince
    {
        get
        {
            if (parsed.Text != m_strFishMoveDate || parsed.Date > VemuUtil.ServerDateTime)
            {
                m_strFishMoveDate = PastDate.Mended(m_strFishMoveDate);
                parsed = (m_strFishMoveDate, VemuUtil.StringToDate(m_strFishMoveDate));
            }
            return parsed.Date;
        }
    }

    /// <summary>The day of its catch. After a move it may grow from an earlier one.</summary>
    public DateTime KeptSince => VemuUtil.StringToDate(m_strStartDate) is var kept && kept <= VemuUtil.ServerDateTime ? kept : GrowsSince;

    public int MinutesToGrow => m_iTimeFishNeedGrow * m_iGrowMax;

    /// <summary>The record of a fish that has just been landed at the current place.</summary>
    public static FishingAquaFish Landed(FishData fish, float weight, int grade, int gold) => new()
    {
        m_strFishID = fish.m_strID,
        m_strWordMapID = MapInfo.CurPlace.m_strID,
        m_fFishWeight = weight,
        m_iGradeFish = grade,
        m_iGoldFish = gold,
        m_nAquaFishUID = fish.m_iRareRate,
        m_bIsGoldBoos = fish.m_iGrowthCompleteCash < 1,
        m_strStartDate = VemuUtil.GetDate8Now(),
        m_strFishMoveDate = VemuUtil.GetDate8Now(),
        m_iTimeFishNeedGrow = fish.m_iGrowthMinute,
        m_iGrowMax = fish.m_iGrowthMax,
        m_iGoldFishNeedGrow = GameData.GetGrowthGoldPerGrade(grade, fish),
    };

    public override void CompatibleHistoryJson(JSONObject json) => Map(SavedKeys.ReadingOld(json));

    protected override void Map(SavedKeys keys)
    {
        keys.MapFishId("t1", ref m_strFishID);
        keys.Map("t2", ref m_fFishWeight);
        keys.Map("t3", ref m_strStartDate);
        keys.Map("t8", ref m_strAquaID);
        keys.MapNumber("t9", ref m_nAquaFishUID);
        keys.Map("t12", ref m_strWordMapID);
        keys.Map("t13", ref m_bIsStampBoss);
        keys.Map("t14", ref m_bIsStampBigFish);
        keys.Map("t15", ref m_bIsStampSpecial);
        keys.Map("t16", ref m_bIsStampNewFish);
        keys.Map("t17", ref m_bIsStampNewRecord);
        keys.Map("t18", ref m_bIsGoldBoos);
        keys.Map("t19", ref m_iGoldFish);
        keys.Map("t20", ref m_iGradeFish);
        keys.Map("t21", ref m_strFishMoveDate);
        keys.Map("t22", ref m_iTimeFishNeedGrow);
        keys.Map("t23", ref m_iGoldFishNeedGrow);
        keys.Map("t24", ref m_iGrowMax);
        keys.Map("t25", ref m_bForward);
        keys.Map("t26", ref m_strUpdateDate);
    }
}
