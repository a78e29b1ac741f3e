/// <summary>Opens the quest pop-up when one is due. There are no quests yet, so none ever is.</summary>
public class QuestUICtrl : Component
{
    public static bool m_bReEnterScene;

    public static void TryShow() { }
    public static void ClearCurrOnSceneLoad() { }
}
