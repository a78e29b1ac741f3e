// What the pop-up shows of its quest.
public partial class ViewTiny_Quest
{
    public Label _MainQuestTitle, _MainQuestName, _MainQuestDesc, m_lblGiver, m_lblThanks, m_lblProgress, m_lblSkipPrice;
    /// <summary>The giver, and beside him the fish or the item that he speaks of.</summary>
    public Sprite _NpcSprite, m_sprGuest;
    public Sprite m_sprProgress;
    public Node m_goRays;
    public RewardAtReward[] m_tmRewardItem = [];
    public Grid m_GridMainReward;

    /// <summary>
    /// Reads everything from CurrentQuest, which must be set first. It runs again after a skip, so
    /// that words, rewards and buttons follow the completed state.
    /// </summary>
    void _ViewSetOfMain()
    {
        _MainQuestTitle.Text = LocalizationFish.Get("_" + CurrentQuest.Id);
        _MainInfo(CurrentQuest.Data, CurrentQuest.IsComplete);
        _RewardInfo(CurrentQuest.Data);
        _BtnsInfo();
    }

    void _MainInfo(QuestData row, bool complete)
    {
        _NpcSprite.SpriteName = row.m_strNPCId;
        m_lblGiver.Text = LocalizationFish.Get(row.m_strNPCId);
        // Takes the name just written to m_lblGiver, so the giver's label has to be filled first.
        m_lblThanks.Text = LocalizationFish.Get("_Quest_Thanks", m_lblGiver.Text);
        _MainQuestDesc.Text = LocalizationFish.Get(complete ? row.m_strCompleteDialog : row.m_strAcceptDialog).Replace("#", "");
        string target = row.m_strPerformTarget;
        // An item is looked up before a fish, so an id known to both shows the item. A target that
        // is neither leaves the sprite name empty.
        m_sprGuest.SpriteName = PropCommon.TryData(target) != null ? "item/" + target : GameData.GetFish(target) != null ? "fish/" + target : "";
        m_goRays.Active = complete;

        CurrentQuest.GetDescAndGoal(complete, out string desc, out string goal);
        (_MainQuestName.Text, m_lblProgress.Text) = (desc, goal);
        m_sprProgress.FillAmount = RenwuItemJudge.Instance.Share(CurrentQuest);
    }

    void _RewardInfo(QuestData row)
    {
        // With two cells and the rewards A, B and C, index 1 is removed: A keeps the first cell
        // and C moves into the second.
        var rewards = row.Rewards;
        // A second item that finds no cell takes the first one's.
        if (rewards.Count > m_tmRewardItem.Length)
            rewards.RemoveAt(m_tmRewardItem.Length - 1);
        foreach (var (index, cell) in m_tmRewardItem.Index())
        {
            // Cells beyond the last reward are hidden and not filled.
            cell.Node.Active = index < rewards.Count;
            if (cell.Node.Active)
                cell.Reward(rewards[index].Count, rewards[index].Id, rewards[index].Grade);
        }
        m_GridMainReward.Columns = rewards.Count;
        m_GridMainReward.Arrange();
    }

    void _BtnsInfo()
    {
        bool running = !CurrentQuest.IsComplete;
        // Claim and confirm take turns: exactly one of the two shows. Close and skip are offered
        // only while the quest is unfinished.
        m_btnMainReward.Node.Active = CurrentQuest.IsClaimable;
        m_btnMainConfirm.Node.Active = !CurrentQuest.IsClaimable;
        m_btnClose.Node.Active = m_btnSkip.Node.Active = running;
        PriceLabel.Write(m_lblSkipPrice, CurrentQuest.Data.m_iCompleteByCash, PriceTag.Jewels);
    }
}
