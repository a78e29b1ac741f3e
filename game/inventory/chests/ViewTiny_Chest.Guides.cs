// Hands and badges that show the way to a chest, and then to the button: for the first copper key, and for quests.
public partial class ViewTiny_Chest
{
    const int CopperLesson = 3, HandAbove = 3;
    const float GuideSeconds = 0.2f;

    /// <summary>What quests call the chests.</summary>
    static readonly string[] m_strBoxName = ["boxjewel", "boxgold", "boxkey"];

    /// <summary>Where the fingertip stands, from the copper chest and from the button.</summary>
    public Vector3 m_vHandAtChest, m_vHandAtButton;
    /// <summary>On the button for one draw.</summary>
    public Node _goMarkGuide, _goBoxBtnMark2;

    /// <summary>Marks the chest that a quest asks for.</summary>
    public void TryMark()
    {
        var asked = (ChestType)Array.IndexOf(m_strBoxName, Player.m_strOpenChestId);
        // Only a key opens it, and that is still to be fished for.
        if (asked == ChestType.Copper && Player.m_iBoxKey_Copper == 0)
            asked = ChestType.Nil;
        bool wantsCopper = QuestMarkCtrl.AskCare_TypeAndGoal(RenwuTypeState.box, RenwuGoalState.boxkey, false);
        foreach (var chest in m_goArrBoxBtn)
        {
            chest.guide.Active = chest.type == asked && asked != m_CurrChestType;
            chest.questMark.Active = wantsCopper && chest.type == ChestType.Copper;
        }
        _goMarkGuide.Active = asked != ChestType.Nil && asked == m_CurrChestType;
        _goBoxBtnMark2.Active = wantsCopper && m_CurrChestType == ChestType.Copper;
    }

    /// <summary>The quest's hands stay away while the panel changes.</summary>
    void FadeGuides(float alpha, float seconds)
    {
        foreach (var hand in m_goArrBoxBtn.Select(chest => chest.guide).Append(_goMarkGuide).Select(guide => guide.Get<Sprite>("icon")))
        {
            Tween.KillAll(hand);
            hand.FadeTo(alpha, seconds);
        }
    }

    void HideHands()
    {
        FadeGuides(0, GuideSeconds);
        if (UserInfo.VeMu_BronzeChestOn)
            VeMu_LeadTutorial.Instance.VeMu_OriginalSimple();
    }

    void BeginLesson()
    {
        if (Player.m_iBoxKey_Copper > 0 && !UserInfo.VeMu_BronzeChestOwarida)
            PointAt(LessonLifeCycle.Begin, m_goArrBoxBtn[(int)ChestType.Copper].Node, m_vHandAtChest);
    }

    void FollowLesson()
    {
        if (!UserInfo.VeMu_BronzeChestOn)
            return;
        if (m_CurrChestType == ChestType.Copper)
            PointAt(LessonLifeCycle.Ready, m_btnBuy1.Node, m_vHandAtButton);
        else
            BeginLesson();
    }

    static void EndLesson(LessonLifeCycle state)
    {
        if (!UserInfo.VeMu_BronzeChestOn)
            return;
        User.SaveTutorialAqua(CopperLesson, state);
        VeMu_LeadTutorial.Instance.VeMu_OriginalSimple();
    }

    void PointAt(LessonLifeCycle state, Node target, Vector3 tip)
    {
        User.SaveTutorialAqua(CopperLesson, state);
        VeMu_LeadTutorial.Instance.VeMu_InitBlueHand(0, tip, target, mPanel.Depth + HandAbove);
    }
}
