// The quest strip, and the marks on the tray that lead to what a quest wants.
public sealed partial class ViewInner_InGameAction
{
    const float fBarQuestOut_X = -640;
    const int HandDepth = 15;
    /// <summary>It sends the player to the shop for the first time.</summary>
    const string FirstPurchase = "Q01004";

    static readonly Vector3 Fingertip = new(-24, -12, 0), FromTheLeft = new(0, 0, 90), CellCorner = new(28, 30, 0);

    public Node m_tmBarQuest;
    public OnclickEnhance m_btnAch;

    readonly List<Node> questMarks = [];

    /// <summary>At the first places a mark and a hand stand on the cell whose tackle is to be bought or upgraded.</summary>
    public void TryMark()
    {
        ClearMarks();
        string place = MapInfo.CurPlace.m_strID;
        if (TUI_WorldSphere.sm_bChristmasActivities || !QuestMarkCtrl.IsGuided(place) || !(Asks(RenwuGoalState.buyit) || Asks(RenwuGoalState.upgradeit)))
            return;
        var kind = PropCommon.TryType(QuestMarkCtrl.Instance.RenwuId(place));
        int index = Array.FindIndex(tackleCells, cell => cell.Kind == kind);
        var target = m_equipArr[index < 0 ? ^1 : index].Node;
        var hand = VemuUtil.LoadGuideQuestMark(target, Fingertip, HandDepth);
        hand.Angles = FromTheLeft;
        questMarks.AddRange(hand, VemuUtil.LoadQuestMark(target, CellCorner));
        SlideTray(show: true);
    }

    /// <summary>A quest to buy something has been read. The very first one leads the player to the rod's cell.</summary>
    public void GuideInGameShow(string questId)
    {
        Player.m_bFirstShowGuideInGame |= questId != FirstPurchase;
        // Whatever the player has opened since leads him elsewhere, and the guide comes after another reading.
        if (Player.m_bFirstShowGuideInGame || OpenPopups.Top != null)
        {
            TryMark();
            return;
        }
        // The guide brings its own hand, and the copy of the cell must not get a second.
        ClearMarks();
        SetAddPanel();
        SingleView<ViewTiny_GuideInGame>.Instance.Show();
    }

    void SetAddPanel() => SingleView<ViewTiny_GuideInGame>.Instance.SetGo(m_equipArr[0].Node, m_equipArr[0].Node);

    static bool Asks(RenwuGoalState goal) => QuestMarkCtrl.AskCare_TypeAndGoal(RenwuTypeState.equip, goal, bIngame: true);

    void ClearMarks()
    {
        questMarks.ForEach(mark => mark.DestroyNow());
        questMarks.Clear();
    }

    void BindQuests()
    {
        m_btnAch.onClick = _ => _OnInGameAction(InGameActionEntry.EntryAch);
        SignBadge(NumMarkType.Achievement, m_btnAch);
    }

    void SlideQuests(bool show)
    {
        Slide(m_tmBarQuest, new(show ? 0 : fBarQuestOut_X, 0, 0), m_fActionEntriesDuration);
        if (!show)
            return;
        m_tmBarQuest.Active = !TUI_WorldSphere.InContest;
        RenwuSystemManager.Instance.TryMark();
        ViewX_QQQuest.Refresh();
        TryMark();
    }
}
