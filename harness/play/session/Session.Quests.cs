// Quests, daily quests and achievements, by pointer. The errands begin and end at the fishing spot.
public sealed partial class Session
{
    static bool QuestIsDue => SingleView<ViewTiny_Quest>.IsLifeOn(needRunning: false);

    /// <summary>Reads or claims the main quests that have popped up, and closes what follows them.</summary>
    public void AnswerQuests()
    {
        if (QuestIsDue)
            ClosePopups();
    }

    /// <summary>One that was finished among the tanks comes at its own place, or else over the bag.</summary>
    public void ClaimTankQuests()
    {
        if (!RenwuSystemManager.Instance.GetQuestList_MainComplete().Exists(quest => quest.Data.m_strCategory == QuestAndAchievementCommon.QuestType_Aquarium))
            return;
        Until(() => View_Loading.QuestTryShow);
        ReturnToSpot();
        OpenFromSpot(InGameUICtrl.InGameAction.m_btnShop, CurrUIView.Bag);
        Wait(SettleTime);
        ReturnToSpot();
    }

    public ViewTiny_Quest OpenQuest()
    {
        Wait(SettleTime);
        Tap(ViewX_QQQuest.Instance.m_btnMain);
        return Popup<ViewTiny_Quest>();
    }

    public DailyBoard OpenDailies()
    {
        OpenFromSpot(ViewX_QQQuest.Instance.m_btnDaily, CurrUIView.DailyQuest);
        return ViewTiny_DailyQuest.Instance.m_board;
    }

    public ViewTiny_Achievement OpenAchievements()
    {
        OpenFromSpot(InGameUICtrl.InGameAction.m_btnAch, CurrUIView.Achv);
        return ViewTiny_Achievement.Instance;
    }

    /// <summary>Every finished daily quest and every chest that is due. With none, or in a mode without the board, it stays at the spot.</summary>
    public void ClaimDailies()
    {
        var tiers = Enumerable.Range(0, DailyTiers.Thresholds.Length);
        bool waits = RenwuSystemManager.Instance.GetQuestList_CurrDaily()?.Exists(quest => quest.IsClaimable) == true || tiers.Any(DailyTiers.Waits);
        if (!waits || !ViewX_QQQuest.Instance.m_btnDaily.Node.Active)
            return;
        var board = OpenDailies();
        while (Array.Find(board._listDailyItem, row => row.Node.Active && row.CurrData.IsClaimable) is var due && due != null)
        {
            Tap(due._reward);
            CloseUpTo<ViewTiny_DailyQuest>();
        }
        foreach (int tier in tiers.Where(DailyTiers.Waits))
        {
            TapAndSettle(board.btns[tier]);
            TapAndSettle(board._dailyReward.m_CloseUI1);
        }
        ReturnToSpot();
    }

    /// <summary>Every achievement that waits. With none it stays at the spot.</summary>
    public void ClaimAchievements()
    {
        if (AchievementInfo.GetNeedGotRewardNum() == 0)
            return;
        var screen = OpenAchievements();
        foreach (var cell in screen.Cells.FindAll(cell => cell.receiveButton.Node.Active))
        {
            screen.scrollView.Reveal(cell.Node);
            Wait(SettleTime);
            Tap(cell.receiveButton);
        }
        ReturnToSpot();
    }

    /// <summary>Rigging: the place's chain stands at this quest, and the player has read it.</summary>
    public static RenwuItem BeginQuest(string id, int progress = 0)
    {
        var chain = RenwuSystemManager.Instance.TryGetQuestList_ByMapID(GameData.GetQuest(id).m_strMap);
        int index = chain.FindIndex(quest => quest.Id == id);
        chain[..index].ForEach(earlier => earlier.ParamToCompleteFlag());
        chain[index].Progress = progress;
        User.AppendFirstEnter(id);
        RenwuSystemManager.Instance._ToCompleteList([chain[index]]);
        return chain[index];
    }

    /// <summary>Rigging: every chain is done, so that no quest pops up, pays or lures its fish.</summary>
    public static void EndQuests()
    {
        foreach (var quest in MapInfo.Journey.SelectMany(RenwuSystemManager.Instance.TryGetQuestList_ByMapID))
            quest.ParamToCompleteFlag();
        RenwuSystemManager.Instance.TryMark();
    }

    void Answer(ViewTiny_Quest popup)
    {
        Tap(popup.m_btnMainReward.Node.Active ? popup.m_btnMainReward : popup.m_btnMainConfirm);
        Until(() => popup == null);
    }
}
