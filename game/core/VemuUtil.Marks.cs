// The marks that lead the player to what a quest wants.
public static partial class VemuUtil
{
    public const string QuestMark = "QuestMark";

    public static Node LoadQuestMark(Node parent, Vector3 position) => LoadMark(QuestMark, parent, position);

    public static RenwuMarkDetail LoadMarkOfQuest(RenwuMarkDetail detail)
    {
        detail.m_goMark = LoadQuestMark(detail.m_goTarget, detail.m_vMarkOffset);
        return detail;
    }

    /// <summary>A pointing hand on a panel of its own.</summary>
    public static Node LoadGuideQuestMark(Node parent, Vector3 position, int depth)
    {
        var hand = LoadMark("BlueHand", parent, position);
        hand.Get<Panel>().Depth = depth;
        return hand;
    }

    static Node LoadMark(string view, Node parent, Vector3 position)
    {
        var mark = Resources.Make("UI/Common/" + view, parent);
        mark.Name = view;
        mark.Position = position;
        return mark;
    }
}
