/// <summary>A cell with one reward: picture, grade and count.</summary>
public class RewardAtReward : Component
{
    public ItemTile m_tile;
    public Label m_lblCount;

    public void Reward(string count, string itemId)
    {
        m_tile.SetIcon(itemId);
        m_tile.SetStarAndGradeBg(PropCommon.GetPropStar(itemId));
        m_lblCount.Text = $"x{count}";
    }
}
