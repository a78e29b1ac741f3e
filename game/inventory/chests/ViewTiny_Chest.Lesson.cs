// The first copper key: a hand shows the way to its chest, and then to the button.
public partial class ViewTiny_Chest
{
    const int CopperLesson = 3, HandAbove = 3;

    /// <summary>Where the fingertip stands, from the copper chest and from the button.</summary>
    public Vector3 m_vHandAtChest, m_vHandAtButton;

    void BeginLesson()
    {
        if (Player.m_iBoxKey_Copper > 0 && !UserInfo.VeMu_BronzeChestOwarida)
            PointAt(LessonLifeCycle.Begin, m_chests[(int)ChestType.Copper].Node, m_vHandAtChest);
    }

    void FollowLesson()
    {
        if (!UserInfo.VeMu_BronzeChestOn)
            return;
        if (m_CurrChestType == ChestType.Copper)
            PointAt(LessonLifeCycle.Ready, m_buy1.Node, m_vHandAtButton);
        else
            BeginLesson();
    }

    static void EndLesson(LessonLifeCycle state)
    {
        if (!UserInfo.VeMu_BronzeChestOn)
            return;
        UserInfo.Instance.SaveTutorialAqua(CopperLesson, state);
        VeMu_LeadTutorial.Instance.VeMu_OriginalSimple();
    }

    void PointAt(LessonLifeCycle state, Node target, Vector3 tip)
    {
        UserInfo.Instance.SaveTutorialAqua(CopperLesson, state);
        VeMu_LeadTutorial.Instance.VeMu_InitBlueHand(0, tip, target, mPanel.Depth + HandAbove);
    }
}
