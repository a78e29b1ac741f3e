using static QuestAndAchievementCommon;

/// <summary>One quest: its saved progress and its row.</summary>
public class RenwuItem(FishingQuestParam param)
{
    public readonly FishingQuestParam m_param = param;
    public RenwuType m_eQuestType;
    /// <summary>Runs when it is claimed.</summary>
    public ActionDefault? m_actQuestComplete;

    QuestData? m_dataQuest;

    /// <summary>Null when the table does not know the id. The manager lists no such quest.</summary>
    public QuestData Data
    {
        get
        {
            if (Id == "")
                Journal.Write("m_param.m_strQuestID.Length <= 0", Severity.Error);
            return m_dataQuest?.m_strID == Id ? m_dataQuest : m_dataQuest = GameData.GetQuest(Id);
        }
    }

    public string Id => m_param.m_strQuestID;
    public int Progress { get => Number(m_param.m_strParam); set => m_param.m_strParam = value.ToString(); }

    /// <summary>A report of this run has found it complete.</summary>
    public bool IsWaitReward { get; set; }

    public bool IsComplete => Judge.IsQuestComplete(this);
    public bool IsComplete_AtFlag => Judge.IsQuestComplete_AtFlag(this);
    public bool IsComplete_AtParam => Judge.IsQuestComplete_AtParam(this);
    public bool IsClaimable => IsComplete_AtParam && !IsComplete_AtFlag;

    static RenwuItemJudge Judge => RenwuItemJudge.Instance;

    public bool Is(string category, string condition) => Data.m_strCategory == category && Data.m_strPerformCondition == condition;

    public void GetDescAndGoal(bool complete, out string desc, out string goal) => Judge.GetDescAndGoal(this, complete, out desc, out goal);
    public string GetDesc_DailyQuest() => Judge.GetDesc_DailyQuest(this);

    public bool IsSame_PerformTarget(string target) => Alike(Data.m_strPerformTarget, target);

    /// <summary>Any target will do.</summary>
    public bool IsSame_TargetAll() => IsSame_TargetAll(Data.m_strPerformTarget);

    /// <summary>Any place will do.</summary>
    public static bool IsSame_TargetAll(RenwuItem quest) => quest.m_eQuestType == RenwuType.Daily || IsSame_TargetAll(quest.Data.m_strMap);

    public static bool IsSame_TargetAll(string text) => Alike(text, RenwuSystemManager.ExTarget_All) || Alike(text, RenwuSystemManager.ExTarget_None);

    /// <summary>Marks it claimed, for good. The caller pays and saves.</summary>
    public void ParamToCompleteFlag()
    {
        m_param.m_strParam = RenwuSystemManager.QuestComplete_Flag;
        m_actQuestComplete?.Invoke();
        RenwuSystemManager.Instance.RemoveByCompleteList(this);
    }
}
