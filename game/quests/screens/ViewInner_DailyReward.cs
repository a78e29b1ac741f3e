/// <summary>The two rewards of a tier: a peek while its chest is held, and a receipt once it is claimed. A screen nests it in its view.</summary>
public class ViewInner_DailyReward : IViewInner
{
    public RewardAtReward[] m_arrReward = [];
    public Label[] m_lblNames = [];
    public Label m_lblTitle, m_lblPeek;
    public OnclickEnhance m_CloseUI1;
    /// <summary>What only the peek shows, and what only the receipt shows.</summary>
    public Node m_goModeA, m_goModeB;

    /// <summary>The receipt is up.</summary>
    public bool AwaitsAnswer => Node.Active && m_goModeB.Active;

    protected override void OnCreated()
    {
        base.OnCreated();
        m_CloseUI1.onClick = _ => Out();
    }

    public void InitData(QuestDataPeck tier, int factor = 1)
    {
        Fill(0, tier.taskRewardCount1 * factor, tier.taskRewardId1);
        Fill(1, tier.taskRewardCount2 * factor, tier.taskRewardId2);
    }

    public void PressCheck(bool isPress)
    {
        Lay(receipt: false);
        Node.Active = isPress;
    }

    public override void In()
    {
        Lay(receipt: true);
        Node.Active = true;
    }

    public override void Out() => Node.Active = false;

    void Fill(int cell, int count, string itemId)
    {
        m_arrReward[cell].Reward(count, itemId);
        m_lblNames[cell].Text = LocalizationFish.Get(itemId);
    }

    void Lay(bool receipt)
    {
        m_goModeA.Active = !receipt;
        m_goModeB.Active = receipt;
    }
}
