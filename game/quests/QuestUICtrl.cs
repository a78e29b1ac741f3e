/// <summary>Opens the quest pop-up when one is due. There are no quests yet, so none ever is.</summary>
public class QuestUICtrl : Component
{
    public static void TryShow() { }
}
