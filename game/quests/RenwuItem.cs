/// <summary>One quest: its saved progress and its row. No quest runs yet, so none is ever complete.</summary>
public class RenwuItem(FishingQuestParam param)
{
    public readonly FishingQuestParam m_param = param;

    public QuestData? Data => GameData.GetQuest(m_param.m_strQuestID);
    public bool IsComplete => false;
}
